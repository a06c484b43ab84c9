import type { FamilyKey } from '../../training/exercises';
import type { Vec } from './vectors';

/** -1 is the figure's right, +1 its left; one-sided exercises work the left side. */
export type Side = -1 | 1;
export const sides = [-1, 1] as const;

/** The body that every pose is built for, in metres. */
export const body = {
  hip: 0.135,
  shoulder: 0.193,
  trunk: 0.49,
  neck: 0.045,
  head: 0.17,
  thigh: 0.43,
  shin: 0.43,
  upperArm: 0.285,
  forearm: 0.255,
  /** Above the sole. */
  ankle: 0.095,
  /** Ahead of the ankle, where the toes bend. */
  ball: 0.135,
  /** Behind the ankle, where the sole ends. */
  heel: 0.062,
} as const;

export interface Leg {
  sign: Side;
  hip: Vec;
  knee: Vec;
  ankle: Vec;
  /** Away from the sole; straight up when left out. */
  footUp?: Vec;
  /** Where the toes point. */
  footFront?: Vec;
  /** Up for the toes, when the foot bends at the ball. */
  toeUp?: Vec;
  /** Where the foot presses on the plate of the leg press. */
  plate?: Vec;
}

export interface Arm {
  sign: Side;
  shoulder: Vec;
  elbow: Vec;
  wrist: Vec;
  /** Where the inside of the elbow faces. */
  crease?: Vec;
  /** Where the palm of a free hand faces. */
  palm?: Vec;
  /** Where its fingers point, when they don't go on from the forearm. */
  fingers?: Vec;
  /** Of the fingers: 0 is flat, 1 a fist. */
  curl?: number;
}

export interface Axes {
  up: Vec;
  front: Vec;
}

/** How hands hold something in another way than round its handle. */
type Hold = 'rack' | 'cup' | 'arch' | 'hook' | 'rim';

export interface Load {
  kind: 'bar' | 'ezbar' | 'db' | 'pair' | 'plate' | 'kettlebell';
  at?: Vec;
  axis?: Vec;
  /** It stays where it is and the hands go to it. */
  fixed?: boolean;
  hold?: Hold;
  fingers?: Vec;
  pad?: boolean;
  vertical?: boolean;
  /** Of the weights on a bar. */
  radius?: number;
}

export type PropKind =
  | Exclude<Load['kind'], 'pair'>
  | 'bench'
  | 'step'
  | 'mat'
  | 'wall'
  | 'wheel'
  | 'ball'
  | 'slider'
  | 'post'
  | 'rackbar'
  | 'suspension'
  | 'lever'
  | 'calfmachine'
  | 'footplate'
  | 'legpress'
  | 'landmine'
  | 'lmhandle'
  | 'handle'
  | 'cable'
  | 'stirrup'
  | 'rope'
  | 'band'
  | 'cuff';

/** A piece of apparatus; which fields it has depends on its kind. */
export interface Prop extends Omit<Load, 'kind'> {
  kind: PropKind;
  a?: Vec;
  b?: Vec;
  width?: number;
  size?: Vec;
  radius?: number;
  up?: Vec;
  front?: Vec;
  seat?: Vec;
  anchor?: Vec;
  toward?: Vec;
  length?: number;
  plates?: 'end';
  drop?: number;
  loop?: boolean;
  anchored?: boolean;
  /** Of the two handles of a suspension trainer, once the hands are known. */
  aAxis?: Vec;
  bAxis?: Vec;
}

/** A figure at one moment of an exercise; both lists hold the right side first. */
export interface PoseRecord extends Axes {
  id: string;
  name: string;
  family: FamilyKey;
  target: string;
  /** The phase, 0..1. */
  t: number;
  hipThrust: boolean;
  hip: Vec;
  shoulder: Vec;
  neck: Vec;
  head: Vec;
  right: Vec;
  headUp: Vec | null;
  headFront: Vec | null;
  /** When the pelvis turns apart from the trunk. */
  pelvis?: Axes;
  /** How far the back rounds between pelvis and chest, in radians. */
  curve: number;
  legs: [Leg, Leg];
  arms: [Arm, Arm];
  bar: Vec | null;
  props: Prop[];
  supination?: number;
  arnold?: boolean;
  crossBody?: boolean;
}
