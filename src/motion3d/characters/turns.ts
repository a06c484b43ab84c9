import { Matrix4, Quaternion, Vector3 } from 'three';
import {
  across,
  add,
  clamp,
  cross,
  dot,
  len,
  mul,
  ramp,
  sub,
  unit,
  type Vec,
} from '../poses/vectors';

export const upward: Vec = [0, 1, 0];
const ahead: Vec = [0, 0, 1];

/** Edges between which a limb begins to turn toward something. */
type Edges = readonly [from: number, to: number];
export const exactly: Edges = [0, 1e-6];

const scratch = new Vector3();
const matrix = new Matrix4();
const axes = [new Vector3(), new Vector3(), new Vector3()] as const;

export const vec = ({ x, y, z }: { x: number; y: number; z: number }): Vec => [x, y, z];
export const turned = (v: Vec, by: Quaternion): Vec => vec(scratch.set(...v).applyQuaternion(by));
/** First `second`, then `first`. */
export const times = (first: Quaternion, second: Quaternion): Quaternion =>
  first.clone().multiply(second);
export const undone = (turn: Quaternion): Quaternion => turn.clone().invert();
export const about = (axis: Vec, angle: number): Quaternion =>
  new Quaternion().setFromAxisAngle(scratch.set(...axis), angle);

const signedAngle = (a: Vec, b: Vec, axis: Vec): number =>
  Math.atan2(dot(cross(a, b), axis), dot(a, b));

export function frame(x: Vec, y: Vec, z: Vec): Quaternion {
  matrix.makeBasis(axes[0].set(...x), axes[1].set(...y), axes[2].set(...z));
  return new Quaternion().setFromRotationMatrix(matrix);
}

/** Y along `up`, and Z as near `front` as it can. */
export function bodyFrame(up: Vec, front: Vec): Quaternion {
  const y = unit(up);
  let z = across(front, y);
  if (dot(z, z) < 1e-8) z = across(ahead, y);
  z = unit(z);
  return frame(unit(cross(y, z)), y, z);
}

/** The shortest turn that lays a bone along a direction. */
export function aimed(turn: Quaternion, along: Vec): Quaternion {
  const now = new Vector3(...turned(upward, turn));
  return new Quaternion().setFromUnitVectors(now, scratch.set(...along)).multiply(turn);
}

/** Rolls a bone about its length until `mark`, which is fixed to the bone, faces `target`. */
export function rolled(
  turn: Quaternion,
  axis: Vec,
  mark: Vec,
  target: Vec,
  edges: Edges = [0.05, 0.3],
): Quaternion {
  const now = across(turned(mark, turn), axis);
  const goal = across(target, axis);
  const [a, b] = [len(now), len(goal)];
  if (a < 1e-5 || b < 1e-5) return turn;
  const weight = ramp(0.05, 0.3, a) * ramp(...edges, b);
  return times(about(axis, weight * signedAngle(now, goal, axis)), turn);
}

/** How far the second turn is rolled about `axis`, seen from the first. */
export function rollBetween(from: Quaternion, to: Quaternion, axis: Vec, mark: Vec): number {
  const a = across(turned(mark, from), axis);
  const b = across(turned(mark, to), axis);
  return dot(a, a) < 1e-8 || dot(b, b) < 1e-8 ? 0 : signedAngle(a, b, axis);
}

/** Turns a hand about what it holds until the palm faces `target`, within limits. */
export function facing(
  hand: Quaternion,
  sign: number,
  axis: Vec,
  target: Vec,
  limit: number,
): Quaternion {
  const around = unit(axis);
  const palm = across(turned([sign, 0, 0], hand), around);
  const goal = across(target, around);
  if (dot(palm, palm) < 1e-6 || dot(goal, goal) < 1e-6) return hand;
  return times(about(around, clamp(signedAngle(palm, goal, around), -limit, limit)), hand);
}

/** A hand whose palm lies across `held`, by where its fingers or its palm should point. */
export function handFrame(
  sign: number,
  held: Vec,
  fingers: Vec | undefined,
  palm?: Vec,
): Quaternion {
  const z = unit(held);
  if (palm) {
    let x = across(mul(palm, sign), z);
    if (dot(x, x) < 1e-6 && fingers) x = cross(across(fingers, z), z);
    x = unit(x);
    return frame(x, unit(cross(z, x)), z);
  }
  let y = across(fingers ?? upward, z);
  if (dot(y, y) < 1e-6) y = cross(z, [sign, 0, 0]);
  y = unit(y);
  return frame(unit(cross(y, z)), y, z);
}

/** Where the second part of a limb goes across the first; as long as the limb is bent. */
export function bendOf(first: Vec, second: Vec): Vec {
  const side = across(second, first);
  return mul(unit(side), Math.hypot(len(side), Math.max(0, -dot(first, second))));
}

// --- The cambered curl bar --------------------------------------------------

/** Distance from the middle, and how far the bar rises there. */
const camber = [
  [0, 0],
  [0.04, 0],
  [0.13, 0.05],
  [0.22, 0],
  [0.27, 0],
  [0.6, 0],
] as const;

export function ezBarPoints(centre: Vec, axis: Vec): Vec[] {
  const along = unit(axis);
  let rise = across(upward, along);
  if (dot(rise, rise) < 1e-4) rise = across(ahead, along);
  rise = unit(rise);
  const point = (side: number, [far, high]: (typeof camber)[number]): Vec =>
    add(centre, add(mul(along, side * far), mul(rise, high)));
  return [
    ...camber
      .slice(1)
      .reverse()
      .map((station) => point(-1, station)),
    ...camber.map((station) => point(1, station)),
  ];
}

export function ezBarRise(distance: number): number {
  const far = Math.abs(distance);
  const index = camber.findIndex(([end], place) => place > 0 && far <= end);
  if (index < 0) return 0;
  const [[from, low], [to, high]] = [camber[index - 1]!, camber[index]!];
  return low + ((high - low) * (far - from)) / (to - from);
}

export function closestOn(a: Vec, b: Vec, point: Vec): Vec {
  const along = sub(b, a);
  return add(a, mul(along, clamp(dot(sub(point, a), along) / (dot(along, along) || 1))));
}

/** The straight piece of the bar nearest to a point. */
export function ezBarPiece(centre: Vec, axis: Vec, point: Vec): [Vec, Vec] {
  const points = ezBarPoints(centre, axis);
  let best: [Vec, Vec] = [points[0]!, points[1]!];
  let least = Number.POSITIVE_INFINITY;
  for (let index = 1; index < points.length; index++) {
    const piece: [Vec, Vec] = [points[index - 1]!, points[index]!];
    const away = len(sub(point, closestOn(...piece, point)));
    if (away >= least) continue;
    best = piece;
    least = away;
  }
  return best;
}
