import type { EquipmentKey, Exercise } from '..';

/** In a drawing space of 330 by 245 with the floor at 225; y grows downwards. */
export type Point = readonly [x: number, y: number];

export type LoadKind = 'bar' | 'db' | 'plate' | 'kettlebell' | 'none';

/** Names the colour of a piece; the style sheet knows which. */
type Role =
  | 'support'
  | 'block'
  | 'bench'
  | 'wall'
  | 'footing'
  | 'band'
  | 'assist'
  | 'cable'
  | 'pad'
  | 'pivot'
  | 'weight'
  | 'landmine'
  | 'wheel'
  | 'ball'
  | 'panel'
  | 'chest-pad'
  | 'label';

export type Shape =
  | { kind: 'line'; from: Point; to: Point; width: number; role: Role }
  | { kind: 'disc'; at: Point; radius: number; rim?: number; role: Role }
  | { kind: 'ring'; at: Point; radius: number; width: number; role: Role }
  | { kind: 'box'; at: Point; size: Point; radius: number; role: Role }
  | { kind: 'text'; at: Point; text: string; role: Role };

/** The near side of the body and, as `other…`, the far side. */
export interface Pose {
  head: Point;
  shoulder: Point;
  hip: Point;
  elbow: Point;
  hand: Point;
  knee: Point;
  /** The ankle; the foot is drawn from it. */
  foot: Point;
  otherKnee?: Point;
  otherFoot?: Point;
  otherElbow?: Point;
  otherHand?: Point;
  /** Apparatus, drawn behind the figure in this order. */
  equipment: Shape[];
  /** Where a cable comes from. */
  anchor?: Point;
  loadAt?: Point;
  loadKind?: LoadKind;
  /** Where the near foot ends, when the foot itself moves in the air. */
  toe?: Point;
  /** Which way the near toes point; right when not given. */
  toes?: 'left';
}

/** What the rules of a family look at. */
export interface Setting {
  /** 0 is the start, 1 the end of the movement. */
  t: number;
  family: Exercise['family'];
  has: (...keys: EquipmentKey[]) => boolean;
  /** Whether the name has one of these, letter case as written. */
  named: (...texts: string[]) => boolean;
  /** A point on its way from the start pose to the end pose. */
  go: (from: Point, to: Point) => Point;
}

export type FamilyPose = (pose: Pose, setting: Setting) => void;

export const mix = ([ax, ay]: Point, [bx, by]: Point, part: number): Point => [
  ax + part * (bx - ax),
  ay + part * (by - ay),
];
export const mid = (a: Point, b: Point): Point => mix(a, b, 0.5);
export const off = ([x, y]: Point, dx: number, dy: number): Point => [x + dx, y + dy];
/** The same point on the other side of a figure seen from the front. */
export const mirror = ([x, y]: Point, axis: number): Point => [2 * axis - x, y];

export const line = (from: Point, to: Point, width = 5, role: Role = 'support'): Shape => ({
  kind: 'line',
  from,
  to,
  width,
  role,
});
export const seat = (x: number, y: number, width: number): Shape[] => [
  line([x, y], [x + width, y], 8),
  line([x + 12, y + 3], [x + 12, 224]),
  line([x + width - 12, y + 3], [x + width - 12, 224]),
];
export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  role: Role = 'block',
  radius = 4,
): Shape => ({ kind: 'box', at: [x, y], size: [width, height], radius, role });
export const longBench = (): Shape[] => [
  line([84, 166], [247, 166], 8, 'bench'),
  line([105, 166], [105, 220], 8, 'bench'),
  line([228, 166], [228, 220], 8, 'bench'),
];
export const lever = (knee: Point, foot: Point): Shape[] => [
  line(knee, foot),
  { kind: 'disc', at: foot, radius: 8, role: 'pad' },
  { kind: 'disc', at: knee, radius: 5, role: 'pivot' },
  { kind: 'disc', at: off(mix(knee, foot, 0.7), 12, 5), radius: 12, rim: 3, role: 'weight' },
];
export const band = (from: Point, to: Point, width = 3): Shape => line(from, to, width, 'band');
export const label = (at: Point, text: string): Shape => ({
  kind: 'text',
  at,
  text,
  role: 'label',
});

/** Facing right with the near hand before the thigh; every pose begins as this one. */
export const standing = (): Pose => ({
  head: [155, 48],
  shoulder: [155, 77],
  hip: [155, 137],
  elbow: [138, 112],
  hand: [145, 145],
  knee: [141, 177],
  foot: [137, 216],
  equipment: [],
});
export const sit = (pose: Pose): void => {
  Object.assign(pose, {
    head: [155, 66],
    shoulder: [155, 95],
    hip: [155, 164],
    knee: [207, 166],
    foot: [211, 222],
    equipment: seat(128, 165, 85),
  } satisfies Partial<Pose>);
};
/** Hips back, trunk forward, leaning to the left. */
export const bendOver = (pose: Pose): void => {
  Object.assign(pose, {
    hip: [175, 137],
    shoulder: [121, 114],
    head: [106, 92],
    knee: [148, 177],
    foot: [137, 216],
    toes: 'left',
  } satisfies Partial<Pose>);
};
/** Chest down on a bench that stands at an angle. */
export const lieOnIncline = (pose: Pose): void => {
  Object.assign(pose, {
    hip: [185, 155],
    shoulder: [138, 112],
    head: [119, 90],
    knee: [192, 190],
    foot: [211, 222],
    equipment: [line([119, 111], [191, 174], 9), line([157, 145], [157, 224])],
  } satisfies Partial<Pose>);
};
