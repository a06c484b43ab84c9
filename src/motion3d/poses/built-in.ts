/*
 * Computes two whole stances from a phase t that runs from 0 at the start to 1 at the end pose.
 * The squat builds upward from fixed ankles, so the knees decide where the hip ends up. The hip
 * thrust starts at the shoulder on the bench and works back to the hip. Arms and legs are then
 * laid out per side from those trunk points.
 */
import { type Arm, type Axes, body, type Leg, type Side, sides } from './record';
import { add, joint, mul, sub, type Vec } from './vectors';

/** The two movements that others are made from. */
interface Stance extends Axes {
  hip: Vec;
  shoulder: Vec;
  legs: [Leg, Leg];
  arms: [Arm, Arm];
  bar: Vec | null;
}

const both = <Entry>(make: (side: Side) => Entry): [Entry, Entry] => [
  make(sides[0]),
  make(sides[1]),
];

/** A free squat, whose knees travel outward over the toes. */
export function squat(t: number): Stance {
  const shin = 0.46 * t;
  const lean = 0.59 * t;
  const outward = 0.0375 - 0.0625 * t;
  // The shin leans forward and sideways at once. Taking outward, the gap between the ankle's 0.21
  // and the knee's 0.1725 + 0.0625t, out of the height keeps the bone at body.shin for every t.
  const kneeY = body.ankle + Math.sqrt((body.shin * Math.cos(shin)) ** 2 - outward ** 2);
  const kneeZ = body.shin * Math.sin(shin);
  const dz = 0.414 * Math.sin(1.48 * t);
  // This is the knee's x less 0.135, so the thigh keeps its length only while body.hip has that
  // value.
  const dx = 0.0375 + 0.0625 * t;
  const hip: Vec = [0, kneeY + Math.sqrt(body.thigh ** 2 - dz ** 2 - dx ** 2), kneeZ - dz];
  const up: Vec = [0, Math.cos(lean), Math.sin(lean)];
  const front: Vec = [0, -Math.sin(lean), Math.cos(lean)];
  const shoulder = add(hip, mul(up, body.trunk));
  const reach = 0.62 + 0.95 * t;
  const forward = add(mul(up, -Math.cos(reach)), mul(front, Math.sin(reach)));
  return {
    hip,
    up,
    front,
    shoulder,
    legs: both((s) => ({
      sign: s,
      hip: [body.hip * s, hip[1], hip[2]],
      knee: [s * (0.1725 + 0.0625 * t), kneeY, kneeZ],
      ankle: [0.21 * s, body.ankle, 0],
    })),
    arms: both((s) => {
      const from = add(shoulder, [body.shoulder * s, 0, 0]);
      const wrist = add(add(from, [-0.03 * s, 0, 0]), mul(forward, 0.51));
      const elbow = joint(from, wrist, body.upperArm, body.forearm, sub([0.4 * s, 0, 0], up));
      return { sign: s, shoulder: from, elbow, wrist };
    }),
    bar: null,
  };
}

/** A hip thrust with the shoulder blades on the edge of a bench. */
export function hipThrust(t: number): Stance {
  const lean = (1 - t) * 0.66;
  const up: Vec = [0, Math.sin(lean), -Math.cos(lean)];
  const front: Vec = [0, Math.cos(lean), Math.sin(lean)];
  const shoulder: Vec = [0, 0.43 + 0.075 * Math.cos(lean), -0.49];
  // With the shoulder on the bench, the hip rises as lean falls from 0.66 to 0, where the trunk is
  // level.
  const hip = sub(shoulder, mul(up, body.trunk));
  const bar = add(hip, mul(front, 0.155));
  return {
    hip,
    up,
    front,
    shoulder,
    legs: both((s) => {
      const from: Vec = [body.hip * s, hip[1], hip[2]];
      const ankle: Vec = [0.21 * s, body.ankle, 0.45];
      const knee = joint(from, ankle, body.thigh, body.shin, [0.1 * s, 1, 0.2]);
      return { sign: s, hip: from, knee, ankle };
    }),
    arms: both((s) => {
      const from = add(shoulder, [body.shoulder * s, 0, 0]);
      const wrist = add(bar, [0.3 * s, 0, 0]);
      const elbow = joint(from, wrist, body.upperArm, body.forearm, [s, -0.2, -0.1]);
      return { sign: s, shoulder: from, elbow, wrist };
    }),
    bar,
  };
}
