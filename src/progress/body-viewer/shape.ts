import { type BodyPoint, TavoBodyCore } from '../body/body-core';
import type { BodyMesh, BodyModel } from './mesh';

// Every figure is shaped at one height, in metres, and scaled to its own when it is drawn.
const HEIGHT = 1.72;
const ownHeight = { female: 1.605_42, male: 1.748_13 };

/** Where a tape goes round. */
const rings: Readonly<Record<BodyPoint, number>> = {
  chest: 1.27,
  waist: 1.08,
  hips: 0.88,
  thigh: 0.74,
  arm: 1.24,
};

/** Half the width between the shoulders, and their height: where the arms begin. */
const shoulders = {
  female: { half: 0.1665, height: 1.3659 },
  male: { half: 0.185_15, height: 1.377 },
};
/** The arms hang this much outwards for each metre down. */
const SLOPE = 0.42;
/** Before anything is measured no trunk reaches further out than this, and no arm comes nearer. */
const widest = (y: number): number => 0.17 + 0.05 * (1 - smooth(y, 0.94, 1.06));
/** Radians by which they are brought to the sides; they stay clear of a body that is wide below. */
const lowered = ({ waist, hips, chest }: Growth): number =>
  -0.25 + 0.4 * clamp(Math.max(waist, hips) - Math.max(0.5, chest), 0, 0.7);

const fatOf = {
  female: { fit: 18, average: 27, heavy: 40 },
  male: { fit: 10, average: 19, heavy: 32 },
};

const clamp = (value: number, least: number, most: number): number =>
  Math.min(most, Math.max(least, value));

const smooth = (value: number, from: number, to: number): number => {
  const t = clamp((value - from) / (to - from), 0, 1);
  return t * t * (3 - 2 * t);
};
const bump = (value: number, centre: number, width: number): number =>
  Math.exp(-(((value - centre) / width) ** 2));

/** From lean (-1) over average (0) to heavy (1) and somewhat beyond. */
export function buildOf(fat: number | null, model: BodyModel): number {
  if (fat === null) return 0.24;
  const { fit, average, heavy } = fatOf[model];
  const build = (fat - average) / (fat < average ? average - fit : heavy - average);
  return Math.round(100 * clamp(build, -1, 1.3)) / 100;
}

/** A part of the figure of this build, before anything measured. */
export function blend({ positions }: BodyMesh, model: BodyModel, build: number): Float32Array {
  const average = positions[`${model}Average` as const];
  const other = positions[`${model}${build < 0 ? 'Fit' : 'Heavy'}` as const];
  const share = Math.abs(build);
  const scale = HEIGHT / ownHeight[model];
  return average.map((value, at) => (value + (other[at]! - value) * share) * scale);
}

/** By how much each ring grows, as a share of itself: 0 leaves it alone. */
type Growth = Record<BodyPoint, number>;
export const noGrowth: Growth = { chest: 0, arm: 0, waist: 0, hips: 0, thigh: 0 };

/** How far a thigh may come to the other one without touching it. */
const GAP = 0.006;

/** Moves the vertices `chosen` (all when left out) of a blended part to what was measured. */
export function deform(
  blended: Float32Array,
  growth: Growth,
  model: BodyModel,
  into: Float32Array,
  chosen?: Iterable<number>,
): void {
  const { half, height } = shoulders[model];
  const torso = (y: number) =>
    growth.waist * bump(y, rings.waist, 0.12) +
    growth.hips * bump(y, rings.hips, 0.12) +
    growth.chest * bump(y, rings.chest, 0.12);
  // A wider chest takes the arms along.
  const aside = (half + 0.005) * torso(rings.chest);

  const down = lowered(growth);

  const move = (vertex: number): void => {
    const at = 3 * vertex;
    let x = blended[at]!;
    let y = blended[at + 1]!;
    let z = blended[at + 2]!;
    const side = x < 0 ? -1 : 1;
    const below = height - y;
    const inner = Math.min(
      widest(y),
      half - 0.02 - 0.015 * smooth(below, 0, 0.08) + SLOPE * Math.max(0, below),
    );
    const arm =
      smooth(Math.abs(x), inner, inner + 0.04) *
      smooth(y, 0.64, 0.72) *
      (1 - smooth(y, 1.33, 1.42));

    const trunk = (1 - smooth(Math.abs(x), 0.19, 0.3)) * smooth(y, 0.73, 0.89) * (1 - arm);
    const wider = 1 + torso(y) * trunk;
    x *= wider;
    z *= wider;

    const thigh =
      bump(y, rings.thigh, 0.15) *
      smooth(y, 0.5, 0.62) *
      (1 - smooth(y, 0.8, 0.95)) *
      (1 - arm) *
      growth.thigh;
    if (thigh !== 0) {
      const axis = 0.1 * side;
      const next = axis + (x - axis) * (1 + thigh * smooth(Math.abs(x), 0, 0.035));
      if (next * side < x * side) {
        const room = (Math.abs(x) - GAP) / 2;
        if (room > 0) x = side * (Math.abs(x) - room * (1 - Math.exp(-Math.abs(x - next) / room)));
      } else x = next;
      z *= 1 + thigh;
    }

    if (arm > 0) {
      const thicker = 1 + growth.arm * bump(y, rings.arm, 0.11) * arm;
      const axis = half + 0.045 + SLOPE * Math.max(0, height - y);
      const out = axis + (Math.abs(x) - axis) * thicker - half + aside * arm;
      const up = y - height;
      const turn = down * arm;
      x = side * (half + out * Math.cos(turn) - up * Math.sin(turn));
      y = height + out * Math.sin(turn) + up * Math.cos(turn);
      z *= thicker;
    }
    into[at] = x;
    into[at + 1] = y;
    into[at + 2] = z;
  };
  if (chosen) for (const vertex of chosen) move(vertex);
  else for (let vertex = 0; 3 * vertex < blended.length; vertex++) move(vertex);
}

type Spot = readonly [x: number, y: number, z: number];
type Flat = readonly [number, number];

/** The length of a tape that is pulled tight round some points. */
function tape(points: readonly Flat[]): number {
  const sorted = points.toSorted((one, other) => one[0] - other[0] || one[1] - other[1]);
  const chain = (along: readonly Flat[]): Flat[] => {
    const hull: Flat[] = [];
    for (const point of along) {
      for (;;) {
        const [a, b] = [hull.at(-2), hull.at(-1)];
        if (!a || !b) break;
        const turn = (b[0] - a[0]) * (point[1] - a[1]) - (b[1] - a[1]) * (point[0] - a[0]);
        if (turn > 0) break;
        hull.pop();
      }
      hull.push(point);
    }
    return hull;
  };
  let length = 0;
  for (const half of [chain(sorted), chain(sorted.toReversed())])
    for (const [at, point] of half.slice(1).entries())
      length += Math.hypot(point[0] - half[at]![0], point[1] - half[at]![1]);
  return length;
}

/** A ring may become so much smaller or larger than that of the build; then a body stays a body. */
const [least, most] = [0.65, 1.8];
/**
 * Rings above each other that differ by more than a body can are drawn nearer to each other. One that
 * was not measured goes along by itself.
 */
const CONTRAST = 0.55;
const neighbours = [
  ['chest', 'waist'],
  ['waist', 'hips'],
  ['hips', 'thigh'],
] as const;

function soften(shares: Growth, measured: ReadonlySet<BodyPoint>): void {
  for (const [one, other] of [...neighbours, ...neighbours]) {
    const difference = shares[one] - shares[other];
    const excess = Math.sign(difference) * Math.max(0, Math.abs(difference) - CONTRAST);
    const part = measured.has(one) === measured.has(other) ? 0.5 : measured.has(one) ? 0 : 1;
    shares[one] -= part * excess;
    shares[other] += (1 - part) * excess;
  }
}

/** Measures a body as one does it with a tape: straight through the trunk and across an arm. */
export class Tape {
  readonly #corners: Record<BodyPoint, number[]>;
  readonly #vertices: Record<BodyPoint, Set<number>>;

  constructor(
    readonly blended: Float32Array,
    { indices }: Pick<BodyMesh, 'indices'>,
    readonly model: BodyModel,
  ) {
    const { half } = shoulders[model];
    const belongs: Record<BodyPoint, (x: number) => boolean> = {
      chest: (x) => Math.abs(x) < half - 0.005,
      waist: (x) => Math.abs(x) < 0.25,
      hips: (x) => Math.abs(x) < 0.25,
      thigh: (x) => x > 0.001 && x < 0.3,
      arm: (x) => x > half + 0.02,
    };
    const corners = (id: BodyPoint): number[] => {
      const found: number[] = [];
      const reach = id === 'arm' ? 0.09 : 0.03;
      const isNear = (vertex: number) =>
        Math.abs(blended[3 * vertex + 1]! - rings[id]) < reach && belongs[id](blended[3 * vertex]!);
      for (let at = 0; at < indices.length; at += 3) {
        const triangle = [indices[at]!, indices[at + 1]!, indices[at + 2]!];
        if (triangle.every(isNear)) found.push(...triangle);
      }
      return found;
    };
    const each = <Value>(make: (id: BodyPoint) => Value) =>
      Object.fromEntries(TavoBodyCore.ids.map((id) => [id, make(id)])) as Record<BodyPoint, Value>;
    this.#corners = each(corners);
    this.#vertices = each((id) => new Set(this.#corners[id]));
  }

  /** The place and the direction of the arm, after it moved with everything else. */
  #armAxis(growth: Growth): [Spot, Spot] {
    const { half, height } = shoulders[this.model];
    const axis = [rings.arm, rings.arm - 0.04].flatMap((y) => [
      half + 0.045 + SLOPE * (height - y),
      y,
      0,
    ]);
    const moved = new Float32Array(6);
    deform(Float32Array.from(axis), growth, this.model, moved);
    const [x, y, , lowerX, lowerY] = moved as unknown as [number, number, number, number, number];
    const length = Math.hypot(lowerX - x, lowerY - y);
    return [
      [x, y, 0],
      [(lowerX - x) / length, (lowerY - y) / length, 0],
    ];
  }

  /** Metres round one ring of the body in these positions. */
  measure(id: BodyPoint, positions: Float32Array, growth: Growth = noGrowth): number {
    const [from, along]: [Spot, Spot] =
      id === 'arm'
        ? this.#armAxis(growth)
        : [
            [0, rings[id], 0],
            [0, 1, 0],
          ];
    const above = (vertex: number) =>
      (positions[3 * vertex]! - from[0]) * along[0] +
      (positions[3 * vertex + 1]! - from[1]) * along[1];
    // Across the direction: its own perpendicular in the plane of the chest, and depth.
    const flat = (vertex: number): Flat => [
      (positions[3 * vertex]! - from[0]) * along[1] -
        (positions[3 * vertex + 1]! - from[1]) * along[0],
      positions[3 * vertex + 2]!,
    ];
    const cut: Flat[] = [];
    const corners = this.#corners[id];
    for (let at = 0; at < corners.length; at++) {
      const one = corners[at]!;
      const other = corners[at % 3 === 2 ? at - 2 : at + 1]!;
      const [low, high] = [above(one), above(other)];
      if (low < 0 === high < 0) continue;
      const share = low / (low - high);
      const [a, b] = [flat(one), flat(other)];
      cut.push([a[0] + (b[0] - a[0]) * share, a[1] + (b[1] - a[1]) * share]);
    }
    return cut.length < 3 ? 0 : tape(cut);
  }

  /**
   * The growth that brings every ring to what was measured. The rings pull at each other, so it is
   * found step by step.
   */
  follow(values: Partial<Record<BodyPoint, number>>, scale: number): Growth {
    const growth = { ...noGrowth };
    const shares: Growth = { chest: 1, arm: 1, waist: 1, hips: 1, thigh: 1 };
    const own = { ...noGrowth };
    const measured = new Set<BodyPoint>();
    for (const id of TavoBodyCore.ids) {
      own[id] = this.measure(id, this.blended);
      const value = values[id];
      if (value === undefined || own[id] === 0) continue;
      measured.add(id);
      shares[id] = clamp(value / (100 * own[id] * scale), least, most);
    }
    soften(shares, measured);
    const wanted = TavoBodyCore.ids
      .filter((id) => measured.has(id) || shares[id] !== 1)
      .map((id) => ({ id, metres: own[id] * shares[id] }));
    const moved = new Float32Array(this.blended.length);
    for (let step = 0; step < 12; step++) {
      let worst = 0;
      for (const { id, metres } of wanted) {
        deform(this.blended, growth, this.model, moved, this.#vertices[id]);
        const off = metres / this.measure(id, moved, growth) - 1;
        worst = Math.max(worst, Math.abs(off));
        growth[id] += off * (1 + growth[id]);
      }
      if (worst < 0.001) break;
    }
    return growth;
  }
}

/** Metres on the figure for a metre of the person; a tape is compared within other bounds. */
export const drawnScale = (height: number | null): number =>
  clamp((height ?? 172) / 172, 0.85, 1.12);
export const tapeScale = (height: number | null): number => clamp((height ?? 172) / 172, 0.8, 1.2);

/** The direction of the surface at every vertex; a seam of the texture does not show. */
export function normals(
  positions: Float32Array,
  { indices, sourceVertex }: Pick<BodyMesh, 'indices' | 'sourceVertex'>,
  into: Float32Array,
  sums: Float32Array,
): void {
  sums.fill(0);
  for (let at = 0; at < indices.length; at += 3) {
    const a = 3 * indices[at]!;
    const b = 3 * indices[at + 1]!;
    const c = 3 * indices[at + 2]!;
    const ux = positions[b]! - positions[a]!;
    const uy = positions[b + 1]! - positions[a + 1]!;
    const uz = positions[b + 2]! - positions[a + 2]!;
    const vx = positions[c]! - positions[a]!;
    const vy = positions[c + 1]! - positions[a + 1]!;
    const vz = positions[c + 2]! - positions[a + 2]!;
    const x = uy * vz - uz * vy;
    const y = uz * vx - ux * vz;
    const z = ux * vy - uy * vx;
    for (let corner = at; corner < at + 3; corner++) {
      const place = 3 * sourceVertex[indices[corner]!]!;
      sums[place]! += x;
      sums[place + 1]! += y;
      sums[place + 2]! += z;
    }
  }
  for (let vertex = 0; vertex < sourceVertex.length; vertex++) {
    const place = 3 * sourceVertex[vertex]!;
    const [x, y, z] = [sums[place]!, sums[place + 1]!, sums[place + 2]!];
    const length = Math.hypot(x, y, z) || 1;
    into[3 * vertex] = x / length;
    into[3 * vertex + 1] = y / length;
    into[3 * vertex + 2] = z / length;
  }
}
