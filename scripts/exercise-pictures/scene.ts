import type { Arm, Leg, Point } from './skeleton';

export type Held = 'db' | 'db-upright' | 'bar' | 'ez' | 'plate' | 'kettlebell' | 'handle' | 'rope';

/** Things around the body. Those in front are drawn over it. */
export type Prop = (
  | { kind: 'bench'; from: Point; to: Point; legs?: readonly number[] }
  | { kind: 'box'; at: Point; size: Point }
  | { kind: 'post'; x: number; from?: number; to?: number }
  | { kind: 'bar'; at: Point }
  | { kind: 'rail'; from: Point; to: Point }
  | { kind: 'pulley'; x: number; y: number; side?: 1 | -1 }
  | { kind: 'cable'; from: Point; to: Point }
  | { kind: 'band'; from: Point; to: Point; width?: number }
  | { kind: 'ball'; at: Point; radius: number }
  | { kind: 'wheel'; at: Point; radius: number }
  | { kind: 'roller'; at: Point }
  | { kind: 'load'; what: Held; at: Point; turn?: number }
  | { kind: 'mat'; from: number; to: number }
) & { front?: boolean };

export interface SidePose {
  view: 'side';
  hip: Point;
  /** Direction from hip to shoulder. */
  trunk: number;
  /** How far the head bends forwards from the line of the trunk. */
  nod?: number;
  arms: readonly [near: Arm, far: Arm];
  legs: readonly [near: Leg, far: Leg];
  /** Arms that turn about their own axis, as in a rotation. */
  free?: boolean;
  props: Prop[];
}

/** Seen from the front or from behind; the first arm and leg stand at the right of the picture. */
export interface FrontPose {
  view: 'front' | 'rear';
  hip: Point;
  /** Direction from hip to neck, and how much of the trunk is seen when it leans towards us. */
  trunk?: number;
  depth?: number;
  arms: readonly [Arm, Arm];
  legs: readonly [Leg, Leg];
  props: Prop[];
}

export type Pose = SidePose | FrontPose;
export type Picture = readonly [start: Pose, end: Pose];
