/*
 * Turns short calls into poses for a jointed figure and adds props that follow its limbs. Angles
 * are in degrees, anticlockwise from the positive x axis with y upwards, so an upright trunk is
 * 90. side and front make a pose; hold, pull, stretch and bandAroundThighs then work out where a
 * hand, ankle or thigh ends up and return a copy with more props. Those props store fixed points,
 * so the limbs must be final before a prop is added.
 */
import type { FrontPose, Held, Pose, Prop, SidePose } from './scene';
import { type Arm, along, bones, type Leg, type Point, placeArm, placeLeg } from './skeleton';

export const arm = (upper: number, fore = upper + 6, scale?: readonly [number, number]): Arm => ({
  upper,
  fore,
  ...(scale && { scale }),
});
export const hand = (x: number, y: number): Arm => ({ hand: [x, y] });
export const foot = (x: number, y = bones.ankle, sole = 0): Leg => ({ foot: [x, y], sole });
/**
 * The defaults chain: shin follows thigh and sole follows shin. leg(-90) hangs straight down with
 * shin -90 and sole -10, so the toes dip a little.
 */
export const leg = (
  thigh: number,
  shin = thigh,
  sole = shin + 80,
  scale?: readonly [number, number],
): Leg => ({ thigh, shin, sole, ...(scale && { scale }) });

/** The far limb shows a little behind the near one. */
const farArm = (one: Arm): Arm =>
  'hand' in one
    ? { hand: [one.hand[0] + 3, one.hand[1] + 1] }
    : { ...one, upper: one.upper + 5, fore: one.fore + 4 };
const farLeg = (one: Leg): Leg =>
  'foot' in one
    ? { ...one, foot: [one.foot[0] + 5, one.foot[1]] }
    : { ...one, thigh: one.thigh + 4, shin: one.shin + 3 };

type Pair<T> = T | readonly [near: T, far: T];
/**
 * A single limb is passed to far to make its partner; two limbs in an array are kept as given,
 * with no shift or mirroring. Index 0 is near, 1 is far.
 */
const pair = <T extends object>(one: Pair<T>, far: (one: T) => T): readonly [T, T] =>
  Array.isArray(one) ? (one as unknown as readonly [T, T]) : [one as T, far(one as T)];

export const side = (
  hip: Point,
  trunk: number,
  arms: Pair<Arm>,
  legs: Pair<Leg>,
  props: Prop[] = [],
  more: Partial<Pick<SidePose, 'nod' | 'free'>> = {},
): SidePose => ({
  view: 'side',
  hip,
  trunk,
  arms: pair(arms, farArm),
  legs: pair(legs, farLeg),
  props,
  ...more,
});

const flip = (degrees: number) => 180 - degrees;
/**
 * A fixed hand is reflected across x = 0, not across the hip, so both sides match only when the
 * hip sits at x = 0. The same goes for a fixed foot.
 */
const mirrorArm = (one: Arm): Arm =>
  'hand' in one
    ? { hand: [-one.hand[0], one.hand[1]] }
    : { ...one, upper: flip(one.upper), fore: flip(one.fore) };
const mirrorLeg = (one: Leg): Leg =>
  'foot' in one
    ? { ...one, foot: [-one.foot[0], one.foot[1]] }
    : { ...one, thigh: flip(one.thigh), shin: flip(one.shin) };

export const front = (
  hip: Point,
  arms: Pair<Arm>,
  legs: Pair<Leg>,
  props: Prop[] = [],
  more: Partial<Pick<FrontPose, 'trunk' | 'depth' | 'view'>> = {},
): FrontPose => ({
  view: 'front',
  hip,
  arms: pair(arms, mirrorArm),
  legs: pair(legs, mirrorLeg),
  props,
  ...more,
});

/** Where the hands, and with them the loads, are. */
export function hands(pose: Pose): readonly [Point, Point] {
  if (pose.view === 'side') {
    const shoulder = along(pose.hip, bones.trunk, pose.trunk);
    return [
      placeArm(shoulder, pose.arms[0], pose.free).end,
      placeArm(shoulder, pose.arms[1], pose.free).end,
    ];
  }
  // The shoulders 17 to each side of the neck and the -1 for the first arm repeat what drawFront
  // does. Change one without the other and loads leave the drawn hands.
  const trunk = pose.trunk ?? 90;
  const neck = along(pose.hip, bones.trunk * (pose.depth ?? 1), trunk);
  return [
    placeArm(along(neck, 17, trunk - 90), pose.arms[0], true, -1).end,
    placeArm(along(neck, -17, trunk - 90), pose.arms[1], true).end,
  ];
}

export function ankles(pose: Pose): readonly [Point, Point] {
  const roots: readonly [Point, Point] =
    pose.view === 'side'
      ? [pose.hip, pose.hip]
      : [
          along(pose.hip, 8.5, (pose.trunk ?? 90) - 90),
          along(pose.hip, -8.5, (pose.trunk ?? 90) - 90),
        ];
  return [placeLeg(roots[0], pose.legs[0], true).end, placeLeg(roots[1], pose.legs[1], true).end];
}

/** A leg through these joints, shortened where it points towards or away from us. */
export function through(hip: Point, knee: Point, ankle: Point, sole = 0): Leg {
  const way = (a: Point, b: Point) => (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI;
  // The visible length over the real one: a thigh seen at half its bone length gets 0.5. Two
  // joints on the same spot give 0, and their angle is then 0 as well.
  const part = (a: Point, b: Point, whole: number) => Math.hypot(b[0] - a[0], b[1] - a[1]) / whole;
  return {
    thigh: way(hip, knee),
    shin: way(knee, ankle),
    sole,
    scale: [part(hip, knee, bones.thigh), part(knee, ankle, bones.shin)],
  };
}

/** A band around both thighs, just above the knees. */
export function bandAroundThighs<T extends Pose>(pose: T): T {
  const roots: readonly [Point, Point] =
    pose.view === 'side'
      ? [pose.hip, pose.hip]
      : [
          along(pose.hip, 8.5, (pose.trunk ?? 90) - 90),
          along(pose.hip, -8.5, (pose.trunk ?? 90) - 90),
        ];
  const [near, far] = roots.map((root, index): Point => {
    const { joint } = placeLeg(
      root,
      pose.legs[index]!,
      true,
      pose.view === 'front' && index === 1 ? -1 : 1,
    );
    return [root[0] + 0.74 * (joint[0] - root[0]), root[1] + 0.74 * (joint[1] - root[1])];
  }) as [Point, Point];
  const { joint } = placeLeg(roots[0], pose.legs[0], true);
  // At right angles to the near thigh: one pointing down at -90 gives 0, so its loop runs level,
  // 6.4 to each side.
  const across = (Math.atan2(joint[1] - roots[0][1], joint[0] - roots[0][0]) * 180) / Math.PI + 90;
  const apart = Math.hypot(near[0] - far[0], near[1] - far[1]) > 12;
  return add(
    pose,
    ...(apart ? [{ kind: 'band', from: near, to: far, width: 4.6, front: true } as const] : []),
    {
      kind: 'band',
      from: along(near, 6.4, across),
      to: along(near, -6.4, across),
      width: 4.6,
      front: true,
    },
  );
}

/**
 * Leaves the given pose as it was, so one pose can be the base for several. Of two props in the
 * same layer, the later one is painted on top.
 */
const add = <T extends Pose>(pose: T, ...props: Prop[]): T => ({
  ...pose,
  props: [...pose.props, ...props],
});

/** Puts a load in one hand, or in both. */
export function hold<T extends Pose>(pose: T, what: Held, turn = 0, both = false): T {
  const [near, far] = hands(pose);
  const nearLoad: Prop = { kind: 'load', what, at: near, turn, front: true };
  if (!both) return add(pose, nearLoad);
  return add(pose, { kind: 'load', what, at: far, turn, front: pose.view !== 'side' }, nearLoad);
}

/** Runs a cable from a pulley to a hand or an ankle. */
export function pull<T extends Pose>(
  pose: T,
  x: number,
  y: number,
  what: 'handle' | 'rope' | 'ankle' = 'handle',
  which: 0 | 1 = 0,
): T {
  const end = (what === 'ankle' ? ankles(pose) : hands(pose))[which];
  // The cable's direction as it reaches the limb. A rope hangs down at turn 0, so it gets 90 less:
  // with the pulley straight above, -90 becomes -180 and the rope's steel end points up at the
  // pulley.
  const turn = (Math.atan2(end[1] - y, end[0] - x) * 180) / Math.PI;
  const pulley: Prop = { kind: 'pulley', x, y, side: x > 0 ? 1 : -1 };
  const cable: Prop = { kind: 'cable', from: [x, y], to: end, front: true };
  return what === 'ankle'
    ? add(pose, pulley, cable)
    : add(pose, pulley, cable, {
        kind: 'load',
        what,
        at: end,
        turn: what === 'rope' ? turn - 90 : turn,
        front: true,
      });
}

export function stretch<T extends Pose>(pose: T, from: Point, which: 0 | 1 = 0): T {
  return add(pose, { kind: 'band', from, to: hands(pose)[which], front: true });
}
export { add };
