import type { EquipmentKey, Exercise, FamilyKey } from '../../training/exercises';
import { squat } from './built-in';
import {
  type Arm,
  type Axes,
  body,
  type Leg,
  type Load,
  type PoseRecord,
  type Prop,
  type Side,
} from './record';
import {
  across,
  add,
  clamp,
  cross,
  distance,
  joint,
  len,
  mix,
  mul,
  sub,
  turnZ,
  unit,
  type Vec,
} from './vectors';

export type Rule = (draft: Draft) => void;

/** A wrist with the way its elbow points. */
export interface Reach {
  wrist: Vec;
  hint?: Vec;
}

const ahead: Vec = [0, 0, 1];
const upward: Vec = [0, 1, 0];
/** Their rules know both sides, so neither of them rests. */
const useBothSides: readonly FamilyKey[] = [
  'lunge',
  'stepup',
  'lateral',
  'chop',
  'carry',
  'pallof',
  'bridge',
];

/** How the ankle moves while the foot rolls over the ball, the heel rising by `pitch`. */
export const ballPivot = (pitch: number): Vec => [
  0,
  body.ankle * (Math.cos(pitch) - 1) + body.ball * Math.sin(pitch),
  body.ankle * Math.sin(pitch) + body.ball * (1 - Math.cos(pitch)),
];
/** How the ankle moves while the foot rolls over the heel, the toes rising by `pitch`. */
export const heelPivot = (pitch: number): Vec => [
  0,
  body.ankle * (Math.cos(pitch) - 1) + body.heel * Math.sin(pitch),
  -body.ankle * Math.sin(pitch) + body.heel * (Math.cos(pitch) - 1),
];

/** The axes of a foot whose heel has risen by `pitch`. */
export const pitched = (pitch: number): Pick<Leg, 'footUp' | 'footFront'> => ({
  footUp: [0, Math.cos(pitch), Math.sin(pitch)],
  footFront: [0, -Math.sin(pitch), Math.cos(pitch)],
});

/** The axes of a trunk that leans forward. */
export const tilt = (angle: number): Axes => ({
  up: [0, Math.cos(angle), Math.sin(angle)],
  front: [0, -Math.sin(angle), Math.cos(angle)],
});

/** The foot of a shin that lies on the floor or close to it: the toes touch it. */
export function proneFoot(shin: Vec): Pick<Leg, 'footUp' | 'footFront'> {
  const [c, n, along] = [Math.cos(1.21), Math.sin(1.21), unit(shin)];
  return {
    footFront: unit([n * along[0], n * along[1] - c, n * along[2]]),
    footUp: unit([-c * along[0], -n - c * along[1], -c * along[2]]),
  };
}

/** A pose in the making. It begins upright with hanging arms; the rules change what they need. */
export class Draft {
  hip: Vec = [0, 0, 0];
  up: Vec = upward;
  front: Vec = ahead;
  right: Vec = [1, 0, 0];
  shoulder: Vec = [0, 0, 0];
  legs: [Leg, Leg];
  arms: [Arm, Arm];
  props: Prop[] = [];
  load: Load | undefined;
  bar: Vec | null = null;
  hipThrust = false;
  headUp: Vec | null = null;
  headFront: Vec | null = null;
  pelvis: Axes | undefined;
  curve = 0;
  supination: number | undefined;
  arnold = false;
  crossBody = false;
  /** The working shoulder slides while the arm stays as it is. */
  scapular = false;
  /** Nothing is held. */
  emptyHanded = false;
  /** Where the cable of a chop comes from. */
  chopAnchor: Vec | undefined;
  /** Only the left side works. */
  readonly one: boolean;

  constructor(
    readonly exercise: Exercise,
    readonly t: number,
  ) {
    this.one = exercise.perSide && !useBothSides.includes(exercise.family);
    const { legs, arms } = squat(0);
    this.legs = legs;
    this.arms = arms;
    this.stand();
  }

  has = (...keys: EquipmentKey[]): boolean =>
    keys.some((key) => this.exercise.equipment.includes(key));
  is = (...names: string[]): boolean => names.some((name) => this.exercise.name.includes(name));
  family = (...names: FamilyKey[]): boolean => names.includes(this.exercise.family);
  active = (side: Side): boolean => !this.one || side === 1;
  /** The phase of one side, which stays 0 on the side that rests. */
  phase = (side: Side): number => (this.active(side) ? this.t : 0);

  /** A direction of the trunk: to its left, toward the head, ahead. */
  local(x: number, y: number, z: number): Vec {
    return add(add(mul(this.right, x), mul(this.up, y)), mul(this.front, z));
  }
  at(from: Vec, x: number, y: number, z: number): Vec {
    return add(from, this.local(x, y, z));
  }
  fromHip = (x: number, y: number, z: number): Vec => this.at(this.hip, x, y, z);
  /** A rounded back turns the chest, and all that is measured from it. */
  fromShoulder = (x: number, y: number, z: number): Vec => {
    const [c, s] = [Math.cos(this.curve / 2), Math.sin(this.curve / 2)];
    return this.at(this.shoulder, x, y * c - z * s, y * s + z * c);
  };
  hipJoint = (side: Side): Vec => this.fromHip(body.hip * side, 0, 0);

  // --- Trunk and legs -------------------------------------------------------

  body(hip: Vec, { up, front }: Axes = { up: upward, front: ahead }): void {
    this.hip = hip;
    this.up = unit(up);
    this.front = unit(front);
    this.right = unit(cross(this.up, this.front));
    this.shoulder = this.at(hip, 0, body.trunk, 0);
  }

  leg(side: Side, ankle: Vec, hint: Vec = ahead): Leg {
    const hip = this.hipJoint(side);
    const goal: Vec = this.right[0] < -0.5 ? [-ankle[0], ankle[1], ankle[2]] : ankle;
    const reach = distance(hip, goal);
    const end = reach > 0.858 ? mix(hip, goal, 0.858 / reach) : goal;
    return { sign: side, hip, knee: joint(hip, end, body.thigh, body.shin, hint), ankle: end };
  }

  /** Both ankles, from one place or one for each side. */
  feet(ankle: (side: Side) => Vec, hint: Vec | ((side: Side) => Vec) = this.front): void {
    const make = (side: Side) =>
      this.leg(side, ankle(side), typeof hint === 'function' ? hint(side) : hint);
    this.legs = [make(-1), make(1)];
  }

  /** Both feet flat on the floor. */
  plant(x: number, z = 0, hint?: Vec | ((side: Side) => Vec)): void {
    this.feet((side) => [x * side, body.ankle, z], hint);
  }

  /** Puts the knee where the hip and the ankle want it. */
  bendKnee(leg: Leg, hint: Vec = ahead): void {
    leg.knee = joint(leg.hip, leg.ankle, body.thigh, body.shin, hint);
  }

  /** Thigh and shin by their directions. */
  legAlong(side: Side, thigh: Vec, shin: Vec): Leg {
    const hip = this.hipJoint(side);
    const knee = add(hip, mul(unit(thigh), body.thigh));
    return { sign: side, hip, knee, ankle: add(knee, mul(unit(shin), body.shin)) };
  }

  /** A leg of somebody who lies down, raised by `angle` and bent by `bend`. */
  floorLeg(side: Side, angle: number, bend = 0): Leg {
    const shin: Vec = [0, Math.sin(angle - bend), Math.cos(angle - bend)];
    const leg = this.legAlong(side, [0, Math.sin(angle), Math.cos(angle)], shin);
    return { ...leg, footUp: mul(shin, -1), footFront: this.front };
  }

  /** On that knee, with the shin back along the floor. */
  kneel(side: Side): Leg {
    const drop = -Math.sqrt(body.thigh ** 2 - 0.025 ** 2);
    const back = -Math.sqrt(body.shin ** 2 - 0.036 ** 2);
    return {
      ...this.legAlong(side, [0.025 * side, drop, 0], [0, -0.036, back]),
      ...proneFoot([0, -0.036, -1]),
    };
  }

  /** Rolls a planted foot over its ball: the heel rises, the toes stay where they are. */
  raiseHeel(leg: Leg, pitch: number, hint?: Vec): void {
    leg.ankle = add(leg.ankle, ballPivot(pitch));
    Object.assign(leg, pitched(pitch), { toeUp: upward });
    this.bendKnee(leg, hint);
  }

  /** A foot that touches nothing hangs from its shin, the toes a little down. */
  hangFoot(leg: Leg, down = 0.35): void {
    const shin = unit(sub(leg.ankle, leg.knee));
    const thigh = unit(sub(leg.knee, leg.hip));
    const bent = across(thigh, shin);
    const ahead = unit(len(bent) > 0.1 ? bent : across(this.front, shin));
    leg.footFront = add(mul(ahead, Math.cos(down)), mul(shin, Math.sin(down)));
    leg.footUp = add(mul(ahead, Math.sin(down)), mul(shin, -Math.cos(down)));
  }

  // --- Arms -----------------------------------------------------------------

  shoulderPoint(side: Side): Vec {
    const slides = this.scapular && this.active(side);
    const out = slides ? 0.007 - 0.012 * this.t : 0;
    const forward = slides ? 0.035 - 0.07 * this.t : 0;
    return this.fromShoulder(side * (body.shoulder + out), 0, forward);
  }

  arm(side: Side, wrist: Vec, hint: Vec = this.local(side, -0.6, 0)): Arm {
    const shoulder = this.shoulderPoint(side);
    const reach = distance(shoulder, wrist);
    const end = mix(shoulder, wrist, clamp(reach, 0.06, 0.537) / reach);
    const elbow = joint(shoulder, end, body.upperArm, body.forearm, hint);
    const upper = unit(sub(elbow, shoulder));
    const fold = across(unit(sub(end, elbow)), upper);
    const crease = unit(len(fold) > 0.02 ? fold : across(mul(hint, -1), upper));
    return { sign: side, shoulder, elbow, wrist: end, crease };
  }

  hands(reach: (side: Side) => Vec | Reach): void {
    const make = (side: Side): Arm => {
      const to = reach(side);
      return 'wrist' in to ? this.arm(side, to.wrist, to.hint) : this.arm(side, to);
    };
    this.arms = [make(-1), make(1)];
  }

  /** Upper arm and forearm by their directions. */
  armAlong(side: Side, upper: Vec, forearm: Vec, crease?: Vec): Arm {
    const shoulder = this.shoulderPoint(side);
    const along = unit(upper);
    const elbow = add(shoulder, mul(along, body.upperArm));
    const wrist = add(elbow, mul(unit(forearm), body.forearm));
    const fold = across(unit(forearm), along);
    const inside = crease ?? (len(fold) > 0.15 ? unit(fold) : undefined);
    return { sign: side, shoulder, elbow, wrist, ...(inside && { crease: inside }) };
  }

  /** A hand flat on its thigh, the wrist `share` of the way to the knee; `out` turns it to the side. */
  onThigh(side: Side, share: number, out = 0): Arm {
    const { hip, knee } = this.legs[side < 0 ? 0 : 1];
    const fingers = unit(sub(knee, hip));
    const above = unit(add(cross(fingers, this.right), mul(this.right, out * side)));
    const wrist = add(mix(hip, knee, share), mul(above, 0.11));
    const arm = this.arm(side, wrist, this.local(side, -0.3, -0.6));
    return { ...arm, palm: mul(above, -1), fingers, curl: 0.15 };
  }

  get wrists(): Vec {
    return mix(this.arms[0].wrist, this.arms[1].wrist, 0.5);
  }

  // --- Positions ------------------------------------------------------------

  hang(): void {
    const wide = this.has('db') ? 0.38 : 0.26;
    this.hands((side) => this.fromShoulder(side * wide, -0.49, 0.045));
  }

  stand(height = 0.948408785926792, z = 0): void {
    this.body([0, height, z]);
    this.plant(0.21);
    this.hang();
  }

  bench(a: Vec, b: Vec, width = 0.4): void {
    this.props.push({ kind: 'bench', a, b, width });
  }

  sit(seat = 0.485, recline = 0): void {
    this.body([0, seat, 0], tilt(recline));
    this.plant(0.2, 0.4);
    this.bench([0, seat - 0.085, -0.3], [0, seat - 0.085, 0.17]);
    if (recline !== 0) this.bench([0, seat - 0.045, -0.16], this.fromHip(0, 0.48, -0.11), 0.38);
    this.hang();
  }

  /** On the back, the head toward -Z. */
  lie(onFloor: boolean, angle = 0): void {
    this.body([0, onFloor ? 0.14 : 0.54, 0], {
      up: [0, Math.sin(angle), -Math.cos(angle)],
      front: [0, Math.cos(angle), Math.sin(angle)],
    });
    this.plant(0.22, 0.48, upward);
    if (!onFloor) this.bench(this.fromHip(0, -0.13, -0.1), this.fromHip(0, 0.71, -0.1));
    this.hang();
  }

  hinge(angle = 0.65): void {
    this.body([0, 0.87, -0.16], tilt(angle));
    this.plant(0.21);
    this.hang();
  }

  /** Moves the whole figure, without its apparatus. */
  shift(by: Vec): void {
    this.hip = add(this.hip, by);
    this.shoulder = add(this.shoulder, by);
    for (const leg of this.legs)
      for (const point of ['hip', 'knee', 'ankle'] as const) leg[point] = add(leg[point], by);
    this.shiftArms(by);
  }
  shiftArms(by: Vec): void {
    for (const arm of this.arms)
      for (const point of ['shoulder', 'elbow', 'wrist'] as const) arm[point] = add(arm[point], by);
  }

  /** Turns somebody who lies on the back onto the right side. */
  rollOver(): void {
    const old = this.hip;
    const turned = (v: Vec): Vec => turnZ(v, Math.PI / 2);
    const moved = (v: Vec): Vec => add(turned(sub(v, old)), [0, 0.25, old[2]]);
    for (const key of ['hip', 'shoulder'] as const) this[key] = moved(this[key]);
    for (const key of ['up', 'front', 'right'] as const) this[key] = turned(this[key]);
    for (const leg of this.legs) {
      for (const key of ['hip', 'knee', 'ankle'] as const) leg[key] = moved(leg[key]);
      leg.footUp = turned(leg.footUp ?? upward);
      leg.footFront = turned(leg.footFront ?? ahead);
    }
    for (const arm of this.arms) {
      for (const key of ['shoulder', 'elbow', 'wrist'] as const) arm[key] = moved(arm[key]);
      if (arm.crease) arm.crease = turned(arm.crease);
    }
  }

  record(id: string): PoseRecord {
    const { exercise, pelvis, supination } = this;
    return {
      id,
      name: exercise.name,
      family: exercise.family,
      target: exercise.target,
      t: this.t,
      hipThrust: this.hipThrust,
      hip: this.hip,
      shoulder: this.shoulder,
      neck: add(this.shoulder, mul(this.up, body.neck)),
      head: add(this.shoulder, mul(this.up, body.head)),
      up: this.up,
      front: this.front,
      right: this.right,
      headUp: this.headUp,
      headFront: this.headFront,
      curve: this.curve,
      legs: this.legs,
      arms: this.arms,
      bar: this.bar,
      props: this.props,
      ...(pelvis && { pelvis }),
      ...(supination !== undefined && { supination }),
      ...(this.arnold && { arnold: true }),
      ...(this.crossBody && { crossBody: true }),
    };
  }
}
