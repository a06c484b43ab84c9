/**
 * A body with real proportions, in centimetres: x to the right, y up, the floor at 0. Seen from the
 * side it always faces right when it stands; lying on the back it has its head at the left, face
 * down at the right. So every joint bends the way a body bends, whatever the posture.
 */
export type Point = readonly [x: number, y: number];

export const bones = {
  trunk: 50,
  neck: 21.5,
  upperArm: 28,
  forearm: 31,
  thigh: 42,
  shin: 42,
  /** Ankle above the sole. */
  ankle: 8,
};

/** Directions in degrees, 0 to the right and 90 up; `scale` shortens what points at the viewer. */
export type Arm =
  { upper: number; fore: number; scale?: readonly [number, number] } | { hand: Point };
export type Leg =
  | { thigh: number; shin: number; sole?: number; scale?: readonly [number, number] }
  | { foot: Point; sole?: number };

export interface Limb {
  root: Point;
  joint: Point;
  end: Point;
  /** Direction of the sole from heel to toe; legs only. */
  sole: number;
}

export const along = ([x, y]: Point, length: number, degrees: number): Point => [
  x + length * Math.cos((degrees * Math.PI) / 180),
  y + length * Math.sin((degrees * Math.PI) / 180),
];

/** `side` 1 puts the joint to the left of the way from a to b. */
function bend(a: Point, b: Point, first: number, second: number, side: 1 | -1): Point {
  const [dx, dy] = [b[0] - a[0], b[1] - a[1]];
  const distance = Math.max(0.001, Math.hypot(dx, dy));
  const part = (first ** 2 - second ** 2 + distance ** 2) / (2 * distance);
  const height = side * Math.sqrt(Math.max(0, first ** 2 - part ** 2));
  return [a[0] + (part * dx - height * dy) / distance, a[1] + (part * dy + height * dx) / distance];
}

/** An end out of reach comes back to where the limb can go. */
function within(root: Point, end: Point, length: number, what: string): Point {
  const distance = Math.hypot(end[0] - root[0], end[1] - root[1]);
  if (distance <= length) return end;
  if (distance > length + 4) {
    throw new Error(`${what} misses its place by ${Math.round(distance - length)} cm`);
  }
  const part = length / distance;
  return [root[0] + part * (end[0] - root[0]), root[1] + part * (end[1] - root[1])];
}

/** Elbows turn forwards only, knees backwards only. */
function checkTurn(turn: number, limit: number, what: string): void {
  const degrees = ((turn % 360) + 360) % 360;
  if (degrees > limit && degrees < 352) throw new Error(`${what} bends the wrong way or too far`);
}

export function placeArm(shoulder: Point, arm: Arm, free = false, turn: 1 | -1 = 1): Limb {
  if ('hand' in arm) {
    const end = within(shoulder, arm.hand, bones.upperArm + bones.forearm, 'hand');
    return {
      root: shoulder,
      joint: bend(shoulder, end, bones.upperArm, bones.forearm, -turn as 1 | -1),
      end,
      sole: 0,
    };
  }
  const [upper, fore] = arm.scale ?? [1, 1];
  if (!free && !arm.scale) checkTurn(arm.fore - arm.upper, 155, 'elbow');
  const joint = along(shoulder, bones.upperArm * upper, arm.upper);
  return { root: shoulder, joint, end: along(joint, bones.forearm * fore, arm.fore), sole: 0 };
}

export function placeLeg(hip: Point, leg: Leg, free = false, turn: 1 | -1 = 1): Limb {
  if ('foot' in leg) {
    const end = within(hip, leg.foot, bones.thigh + bones.shin, 'foot');
    return {
      root: hip,
      joint: bend(hip, end, bones.thigh, bones.shin, turn),
      end,
      sole: leg.sole ?? 0,
    };
  }
  const [thigh, shin] = leg.scale ?? [1, 1];
  if (!free && !leg.scale) checkTurn(leg.thigh - leg.shin, 155, 'knee');
  const joint = along(hip, bones.thigh * thigh, leg.thigh);
  return { root: hip, joint, end: along(joint, bones.shin * shin, leg.shin), sole: leg.sole ?? 0 };
}
