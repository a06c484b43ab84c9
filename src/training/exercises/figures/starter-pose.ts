/*
 * Computes the joints of a starter figure at a moment t, from 0 at the start pose to 1 at the end
 * pose. `draw` picks fixed points and angles by kind and moves them along with t; `limb` and
 * `joint` then work out the elbow or knee between two known ends. `starterPose` completes the
 * result by giving a far arm or leg to the kinds that set none. Nothing is kept between calls, so
 * any phase can be asked for in any order.
 */
import { mix, off, type Point } from './pose';
import type { MotionKind } from './starter-motions';

/** Three joints of an arm or a leg, from the trunk outwards. */
export type Limb = readonly [Point, Point, Point];

/** In a drawing space of 360 by 232; y grows downwards. */
export interface StarterPose {
  hip: Point;
  shoulder: Point;
  head: Point;
  /**
   * Starts at the hip, as `arm` starts at the shoulder.
   */
  leg: Limb;
  arm: Limb;
  backLeg: Limb;
  backArm: Limb;
  /**
   * Where the cable comes from: low at the left for the rows, high up for the pulldowns.
   */
  cable?: Point;
  /**
   * Left end, height and width: x 248 with w 73 runs to 321.
   */
  bench?: { x: number; y: number; w: number };
  mat?: true;
  machine?: 'curl' | 'extension';
}

/** 0 degrees points right and 90 degrees down. */
function polar([x, y]: Point, length: number, degrees: number): Point {
  // With y downwards a negative angle points up: length 57 at -90 degrees ends 57 straight above
  // the point.
  const angle = (degrees * Math.PI) / 180;
  return [x + length * Math.cos(angle), y + length * Math.sin(angle)];
}

/**
 * The elbow or knee between two ends. `side` 1 bends it clockwise from the direction a to b as seen
 * on screen. Out of reach the limb is drawn straight and stretched.
 */
export function joint(a: Point, b: Point, upper: number, lower: number, side: 1 | -1): Point {
  const [dx, dy] = [b[0] - a[0], b[1] - a[1]];
  // Keeps the divisions below finite when both ends coincide.
  const distance = Math.max(0.001, Math.hypot(dx, dy));
  // The law of cosines gives how far along the line from a to b the joint's foot lies. For [0, 0]
  // to [60, 0] with two parts of 50 it is 3600 / 120 = 30.
  const along = (upper ** 2 - lower ** 2 + distance ** 2) / (2 * distance);
  // The distance from that line, 40 in the same example. Out of reach the root would be of a
  // negative number, so it is held at 0 and the joint stays on the line.
  const height = side * Math.sqrt(Math.max(0, upper ** 2 - along ** 2));
  return [
    a[0] + (along * dx - height * dy) / distance,
    a[1] + (along * dy + height * dx) / distance,
  ];
}

/**
 * The end b is kept as given even out of reach, so a hand or foot stays where it was put.
 */
const limb = (a: Point, b: Point, upper: number, lower: number, side: 1 | -1): Limb => [
  a,
  joint(a, b, upper, lower, side),
  b,
];

type Drawn = Omit<StarterPose, 'backLeg' | 'backArm'> & Partial<StarterPose>;

function draw(kind: MotionKind, t: number): Drawn {
  // `to` moves a number, mostly an angle, and `go` a point, both linearly with t.
  const to = (from: number, end: number) => from + t * (end - from);
  const go = (from: Point, end: Point) => mix(from, end, t);
  switch (kind) {
    case 'squat': {
      // The ankle is fixed at [184, 207], so lowering the hip from y 117 to 155 is what bends the
      // knee. Side -1 brings it out to the right, the way the figure faces, at about [193, 162] in
      // the deepest pose.
      const hip = go([180, 117], [148, 155]);
      const shoulder = polar(hip, 57, to(-90, -64));
      return {
        hip,
        shoulder,
        head: polar(shoulder, 23, -79),
        leg: limb(hip, [184, 207], 46, 46, -1),
        arm: limb(shoulder, go([207, 109], [238, 112]), 35, 35, 1),
      };
    }
    case 'row':
    case 'row_single': {
      const [hip, shoulder]: [Point, Point] = [
        [225, 200],
        [220, 140],
      ];
      return {
        hip,
        shoulder,
        head: [219, 116],
        leg: [hip, [173, 183], [123, 202]],
        arm: limb(shoulder, go([155, 164], [213, 182]), 37, 36, -1),
        // The other hand lies on the thigh.
        ...(kind === 'row_single' && { backArm: limb(shoulder, [191, 187], 31, 30, -1) }),
        cable: [55, 197],
        mat: true,
      };
    }
    case 'pulldown':
    case 'pulldown_single': {
      const [hip, shoulder]: [Point, Point] = [
        [218, 160],
        [211, 104],
      ];
      return {
        hip,
        shoulder,
        head: [213, 80],
        leg: [hip, [194, 199], [246, 207]],
        arm: limb(shoulder, go([188, 40], [193, 116]), 36, 35, -1),
        ...(kind === 'pulldown_single' && {
          backArm: limb(off(shoulder, 5, 0), [225, 159], 31, 30, -1),
        }),
        cable: [176, 22],
        mat: true,
      };
    }
    case 'incline': {
      const ankle: Point = [95, 207];
      // The body is one straight line that turns about the ankle. Hip and knee are fractions of
      // that line, so they stay on it, while the hand is fixed on the bench and the arm folds
      // between.
      const shoulder = polar(ankle, 179, to(-39, -25));
      const hip = mix(ankle, shoulder, 0.58);
      return {
        hip,
        shoulder,
        head: polar(shoulder, 24, to(-39, -25)),
        leg: [hip, mix(ankle, hip, 0.48), ankle],
        arm: limb(shoulder, [258, 145], 32, 30, 1),
        bench: { x: 248, y: 150, w: 73 },
      };
    }
    case 'curl': {
      const [hip, shoulder, knee]: [Point, Point, Point] = [
        [189, 143],
        [126, 143],
        [244, 150],
      ];
      // The lower leg turns about a fixed knee, from flat to nearly upright.
      return {
        hip,
        shoulder,
        head: [100, 147],
        arm: [shoulder, [111, 178], [138, 179]],
        leg: [hip, knee, polar(knee, 56, to(0, -80))],
        bench: { x: 108, y: 157, w: 136 },
        machine: 'curl',
      };
    }
    case 'extension': {
      const [hip, shoulder, knee]: [Point, Point, Point] = [
        [173, 150],
        [170, 91],
        [223, 152],
      ];
      return {
        hip,
        shoulder,
        head: [169, 67],
        arm: [shoulder, [149, 125], [166, 149]],
        leg: [hip, knee, polar(knee, 54, to(84, 3))],
        bench: { x: 142, y: 157, w: 81 },
        machine: 'extension',
      };
    }
    case 'kneelift':
    case 'deadbug_taps':
    case 'deadbug_reach': {
      const [hip, shoulder]: [Point, Point] = [
        [179, 193],
        [112, 193],
      ];
      // The three kinds share a body lying down. For 'kneelift' both feet start on the mat; the
      // other two start with the thigh upright and the shin level, and lower the heel to about y
      // 200.
      const lift = kind === 'kneelift';
      const knee = polar(hip, 51, lift ? to(-44, -82) : to(-90, -60));
      // Uses the start angles of the near leg, so the far leg shows where the movement began.
      const backKnee = polar(hip, 51, lift ? -44 : -90);
      return {
        hip,
        shoulder,
        head: [88, 188],
        leg: [hip, knee, polar(knee, 55, lift ? to(53, 27) : to(0, 69))],
        backLeg: [hip, backKnee, polar(backKnee, 55, lift ? 53 : 0)],
        ...(kind === 'deadbug_reach'
          ? {
              arm: limb(shoulder, polar(shoulder, 70, to(-90, -165)), 36, 36, 1),
              backArm: [shoulder, [116, 157], [116, 120]] as const,
            }
          : { arm: [shoulder, [143, 200], [172, 201]] as const }),
        mat: true,
      };
    }
    case 'birddog': {
      const [hip, shoulder]: [Point, Point] = [
        [208, 133],
        [135, 133],
      ];
      // Starts kneeling, with the thigh near upright, and ends with thigh and shin both at 0
      // degrees: one straight leg behind the hip.
      const knee = polar(hip, 61, to(87, 0));
      return {
        hip,
        shoulder,
        head: [114, 115],
        arm: limb(shoulder, polar(shoulder, 71, to(90, 180)), 37, 36, -1),
        backArm: [shoulder, [136, 169], [135, 205]],
        leg: [hip, knee, polar(knee, 49, to(9, 0))],
        backLeg: [hip, [211, 194], [260, 202]],
        mat: true,
      };
    }
    case 'sidebridge': {
      // Elbow and knees stay on the mat at y 204; the rising hip and the shifting shoulder make
      // the movement.
      const shoulder = go([129, 157], [113, 155]);
      const hip = go([197, 192], [188, 179]);
      return {
        hip,
        shoulder,
        head: off(shoulder, -17, -21),
        arm: [shoulder, [118, 204], [151, 204]],
        backArm: limb(shoulder, off(hip, -7, -4), 40, 40, -1),
        leg: [hip, [251, 204], [282, 181]],
        mat: true,
      };
    }
    default:
      // `satisfies never` reports a missing kind when compiling; the throw is for a value that got
      // round the types.
      throw new Error(`Unknown motion ${kind satisfies never}`);
  }
}

const behind = ([a, b, c]: Limb, dx: number, dy: number): Limb => [
  off(a, dx, dy),
  off(b, dx, dy),
  off(c, dx, dy),
];

/**
 * The defaults follow the near limbs, a little up and to the left, so the far side moves along and
 * stays visible.
 */
export function starterPose(kind: MotionKind, t: number): StarterPose {
  const pose = draw(kind, t);
  return {
    ...pose,
    backLeg: pose.backLeg ?? behind(pose.leg, -7, -3),
    backArm: pose.backArm ?? behind(pose.arm, -5, -3),
  };
}
