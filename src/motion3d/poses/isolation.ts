/*
 * Poses the figure for leg extensions and curls, calf raises, and hip work on all fours, on the
 * side or at a cable. A rule places the body in the draft, works out legs and hands from its
 * joints, and measures many props from those results, so a step moved earlier can read old
 * positions. Legs and arms are kept in pairs, index 0 for side -1 and index 1 for side 1. In
 * one-legged calf raises, all-fours and cable work, index 1 is the working leg.
 */
import { ballPivot, type Draft, heelPivot, pitched, proneFoot, type Rule, tilt } from './draft';
import { type Arm, body, type Leg, type Side } from './record';
import { barOnBack } from './standing';
import {
  across,
  add,
  clamp,
  len,
  mid,
  mix,
  mul,
  sub,
  turnX,
  turnZ,
  unit,
  type Vec,
} from './vectors';

const ahead: Vec = [0, 0, 1];
const upward: Vec = [0, 1, 0];
const { ankle } = body;
/** What calf raises are done on. */
export const stepHeight = 0.1;

export const legMachines: Rule = (draft) => {
  const extends_ = draft.family('legext');
  if (extends_) {
    draft.sit(0.57);
    const leg = (side: Side): Leg => {
      const q = draft.phase(side);
      // The shin swings from straight down at q = 0 to 1.4 radians forward, about 80 degrees, at q
      // = 1.
      const shin: Vec = [0, -Math.cos(1.4 * q), Math.sin(1.4 * q)];
      // The sole stays level until q = 0.25, then the foot gradually joins the shin and is square
      // to it from q = 0.85 on.
      const footUp = unit(mix(upward, mul(shin, -1), clamp((q - 0.25) / 0.6)));
      return { ...draft.legAlong(side, ahead, shin), footUp, footFront: ahead };
    };
    draft.legs = [leg(-1), leg(1)];
  } else {
    draft.body([0, 0.63, 0], { up: [0, 0, -1], front: [0, -1, 0] });
    draft.bench([0, 0.51, -0.67], [0, 0.51, 0.33]);
    const leg = (side: Side) => draft.floorLeg(side, 0, -1.72 * draft.phase(side));
    draft.legs = [leg(-1), leg(1)];
    draft.hands((s) => draft.fromShoulder(0.22 * s, -0.03, 0.38));
  }
  draft.emptyHanded = true;

  // Needs the finished legs. The pad lies 0.085 from the ankle, on the front for an extension and
  // on the opposite side for a curl. Setting x to 0 puts one lever on the centre line for both
  // legs.
  const { knee, ankle: end } = draft.legs[1];
  const along = unit(sub(end, knee));
  const out = unit(across(draft.front, along));
  const pad = extends_
    ? add(end, mul(out, 0.085))
    : sub(sub(end, mul(out, 0.085)), mul(along, 0.05));
  draft.props.push({
    kind: 'lever',
    a: [0, knee[1], knee[2]],
    b: [0, pad[1], pad[2]],
    width: 0.63,
  });
};

export const slidingCurls: Rule = (draft) => {
  const { t } = draft;
  const ball = draft.has('ball');
  draft.lie(true);
  draft.body(
    [0, ball ? 0.4 : 0.3, 0],
    ball
      ? { up: [0, -0.55, -0.835], front: [0, 0.835, -0.55] }
      : { up: [0, -0.11, -0.49], front: [0, 0.49, -0.11] },
  );
  // The hips keep their place while the heels come in, z from 0.81 to 0.37 on the ball or from
  // 0.79 to 0.38 on sliders, so the knees have to bend.
  draft.feet(
    (s) => (ball ? [0.09 * s, 0.618, 0.81 - 0.44 * t] : [0.17 * s, 0.113, 0.79 - 0.41 * t]),
    upward,
  );
  if (ball) {
    // The heels press on the ball.
    for (const leg of draft.legs) draft.hangFoot(leg, -0.05);
    draft.headUp = [0, 0, -1];
    draft.headFront = upward;
    draft.hands((s) => ({ wrist: [0.3 * s, 0.03, -0.08], hint: [s, 0, 0] }));
    const between = mid(draft.legs[0].ankle, draft.legs[1].ankle);
    // Height equals radius, so the ball rests on the floor, and z follows the ankles, which makes
    // it travel with the feet.
    draft.props.push({ kind: 'ball', at: [between[0], 0.275, between[2]], radius: 0.275 });
    return;
  }
  draft.hands((s) => draft.fromShoulder(0.25 * s, -0.48, 0));
  for (const leg of draft.legs)
    draft.props.push({ kind: 'slider', at: add(leg.ankle, [0, -0.104, 0]) });
};

// --- Calves -----------------------------------------------------------------

/** The free foot: flat on the floor of somebody who sits, clear of it behind or before who stands. */
function restingLeg(draft: Draft, seated: boolean): Leg {
  const leg = seated
    ? draft.legAlong(-1, [0, 0.09, 1], [0, -1, 0])
    : draft.family('tibialis')
      ? draft.legAlong(-1, [0, -0.8, 0.6], [0, -0.93, 0.37])
      : draft.legAlong(-1, [0, -0.98, 0.2], [0, -0.35, -0.94]);
  if (!seated) draft.hangFoot(leg);
  return leg;
}

function loadThighs(draft: Draft): void {
  // Leans the trunk over hips that stay put. The knees come from legs that are already posed, so
  // hands and weight ride up with them as the heels rise.
  draft.body(draft.hip, tilt(0.2));
  const knees = draft.legs.map(({ knee }) => knee);
  if (draft.has('db')) {
    draft.hands((s) => add(knees[s < 0 ? 0 : 1]!, [0, 0.115, -0.03]));
    draft.load = { kind: 'pair', fixed: true };
    return;
  }
  const between = mid(knees[0]!, knees[1]!);
  draft.hands((s) => add(between, [0.09 * s, 0.13, 0]));
  draft.load = { kind: 'plate', at: add(between, [0, 0.075, 0]), axis: upward, fixed: true };
}

/**
 * Hips and legs stay still here; the ankle turns and drives the plate away. At t = 0 the sole is
 * square to the leg. At t = 1 the pitch is 0.34 and the ball of the foot, carried round the ankle,
 * lies farther out along the leg's line, with the plate kept 0.0275 beyond it.
 */
function calfPress(draft: Draft): void {
  draft.lie(false, 0.9);
  const push = 0.85;
  const pitch = 0.34 * draft.t;
  const up: Vec = [0, -Math.sin(push), -Math.cos(push)];
  const front: Vec = [0, Math.cos(push), -Math.sin(push)];
  const [sin, cos] = [Math.sin(pitch), Math.cos(pitch)];
  const leg = (side: Side): Leg & { plate: Vec } => {
    const straight = draft.floorLeg(side, push);
    const footUp = unit(add(mul(up, cos), mul(front, sin)));
    const footFront = unit(add(mul(up, -sin), mul(front, cos)));
    const sole = add(sub(straight.ankle, mul(footUp, 0.101)), mul(footFront, body.ball));
    return { ...straight, footUp, footFront, toeUp: up, plate: sub(sole, mul(up, 0.0275)) };
  };
  const [right, left] = [leg(-1), leg(1)];
  draft.legs = [right, left];
  const at = mid(right.plate, left.plate);
  draft.props.push({ kind: 'footplate', at, up }, { kind: 'legpress', at, up, seat: draft.hip });
}

/** Leaning back on a wall. */
function againstWall(draft: Draft): void {
  draft.body([draft.hip[0], draft.hip[1] - 0.01, -0.06], {
    up: [0, 0.97, -0.24],
    front: [0, 0.24, 0.97],
  });
  draft.hands((s) => draft.fromShoulder(0.24 * s, -0.49, 0.04));
  // The trunk has moved, so the hips are taken anew and the knees bent again over ankles that
  // stay. A resting leg is then rebuilt, since the one made earlier hung from the old hip.
  for (const leg of draft.legs) {
    leg.hip = draft.hipJoint(leg.sign);
    draft.bendKnee(leg);
  }
  if (draft.one) draft.legs[0] = restingLeg(draft, false);
  draft.props.push({ kind: 'wall', at: [0, 0.9, -0.28] });
}

/** On the floor with straight legs, the hands behind. */
function onFloorWithBand(draft: Draft, pitch: number): void {
  draft.body([0, 0.1225, -0.35], { up: [0, 0.9, -0.44], front: [0, 0.44, 0.9] });
  const leg = (side: Side): Leg => {
    const hip = draft.hipJoint(side);
    const drop = 0.0725 - hip[1];
    // Pythagoras keeps hip and ankle 0.855 apart: with a drop of 0.05 the ankle comes 0.8535 ahead
    // of the hip.
    const end: Vec = [hip[0], 0.0725, hip[2] + Math.sqrt(0.855 ** 2 - drop ** 2)];
    return {
      ...draft.leg(side, end, upward),
      footUp: [0, -Math.sin(pitch), -Math.cos(pitch)],
      footFront: [0, Math.cos(pitch), -Math.sin(pitch)],
    };
  };
  draft.legs = [leg(-1), leg(1)];
  draft.hands((s) => ({ wrist: [0.3 * s, 0.03, -0.7], hint: [0.5 * s, 0, -1] }));
  draft.props.push({ kind: 'mat', at: [0, 0.004, -0.05] });
}

export const calves: Rule = (draft) => {
  const { t, has, family } = draft;
  const onHeels = family('tibialis');
  const seated = has('bench');
  // On a step the heels begin lower than the toes.
  const low = has('step') ? -0.3 : 0;
  // On the toes, a step gives -0.3 to 0.58 and the floor 0 to 0.58; halfway that is 0.14 against
  // 0.29.
  const pitch = onHeels ? 0.42 * t : low + (0.58 - low) * t;
  if (has('legpress')) return calfPress(draft);
  if (onHeels && has('band')) return onFloorWithBand(draft, pitch);

  // How far the ankle moves as the foot pivots on its heel or ball. Standing, the body gets the
  // same rise, so the knees keep their angle; seated, the hips stay and the knees go up.
  const shift = onHeels ? heelPivot(pitch) : ballPivot(pitch);
  if (seated) draft.sit();
  else {
    const bent = family('seatedcalf') ? 0.15 : 0;
    draft.stand(0.948408785926792 - bent + shift[1], shift[2]);
  }
  for (const leg of draft.legs) {
    leg.ankle = add(seated ? [leg.hip[0], ankle, 0.48] : [leg.ankle[0], ankle, 0], shift);
    draft.bendKnee(leg, seated ? [0, 1, 0.4] : ahead);
    // For work on the heels the last argument is false, which Object.assign ignores, so toeUp is
    // set only when the toes stay flat.
    Object.assign(leg, pitched(onHeels ? -pitch : pitch), !onHeels && { toeUp: upward });
  }
  if (draft.one) {
    if (!seated) {
      // Over the foot that stands.
      const { ankle: foot } = draft.legs[1];
      // The shift carries the foot along too, so its ankle is saved before and put back after, and
      // the knee is bent to suit.
      draft.shift([0.075, 0, 0]);
      draft.legs[1].ankle = foot;
      draft.bendKnee(draft.legs[1]);
    }
    draft.legs[0] = restingLeg(draft, seated);
  }
  if (has('step'))
    draft.props.push({
      kind: 'step',
      at: [0, stepHeight / 2, seated ? 0.67 : 0.19],
      size: [0.65, stepHeight, 0.18],
    });
  if (seated && has('db', 'plates')) loadThighs(draft);
  if (has('bar')) barOnBack(draft);
  if (has('calfmachine')) {
    const pads = draft.shoulder[1] + 0.085;
    draft.props.push({ kind: 'calfmachine', at: [0, pads, 0] });
    draft.hands((s) => [0.19 * s, pads - 0.02, 0.23]);
    for (const x of [-0.19, 0.19])
      draft.props.push({
        kind: 'post',
        a: [x, pads - 0.02, 0.14],
        b: [x, pads - 0.02, 0.32],
        fixed: true,
      });
  }
  // Must come last: it moves the trunk and solves the legs again from the ankles set above.
  if (onHeels && !seated) againstWall(draft);
};

// --- Hips -------------------------------------------------------------------

export const onAllFours: Rule = (draft) => {
  const { t, is, family } = draft;
  const level = Math.sqrt(1 - 0.12 ** 2);
  draft.body([0, 0.475, 0], { up: [0, 0.12, level], front: [0, -level, 0.12] });
  const leg = (side: Side): Leg => {
    const a = side === 1 ? t : 0;
    const back = (angle: number): Vec => [0, -Math.cos(angle), -Math.sin(angle)];
    let thigh = back(1.55 * a);
    let shin: Vec = [0, -0.05 + 0.25 * a, -1];
    if (is('Fire hydrant')) {
      // The knee moves out evenly, up to 0.32, and the square root keeps the direction at length
      // 1.
      const out = (0.32 * a) / body.thigh;
      thigh = [out, -Math.sqrt(1 - out * out), 0];
    } else if (is('Donkey')) {
      shin = [0, Math.sin(1.55 * a) - 0.05 * (1 - a), -Math.cos(1.55 * a)];
    } else if (is('crunch') && side === 1) {
      // The thigh swings from 0.64 radians ahead of plumb, under the trunk, to 1.55 behind it.
      thigh = back(-0.64 + 2.19 * t);
      shin = [0, 0.1 + 0.1 * t, -1];
    }
    return { ...draft.legAlong(side, thigh, shin), ...proneFoot(shin) };
  };
  draft.legs = [leg(-1), leg(1)];
  draft.hands((s) => {
    if (s === 1 || !family('birddog')) return draft.fromShoulder(0.2 * s, 0, 0.45);
    const angle = 1.45 * t;
    const long = 0.46 - 0.13 * Math.sin(Math.PI * t);
    return {
      // The elbow bends to bring the hand clear of the floor.
      wrist: draft.fromShoulder(-0.2, long * Math.sin(angle), long * Math.cos(angle)),
      hint: draft.local(-0.3, -0.2, -1),
    };
  });
};

export const sideLyingHips: Rule = (draft) => {
  const { t } = draft;
  draft.lie(true);
  if (draft.family('clam')) {
    // The heels stay together; only the upper knee turns away.
    const leg = (side: Side): Leg =>
      draft.leg(
        side,
        [side === 1 ? -0.1 : -0.19, 0.14, 0.67],
        [side === 1 ? 0.24 * t : 0, 0.12, 0],
      );
    draft.legs = [leg(-1), leg(1)];
  } else draft.legs = [draft.floorLeg(-1, 0), draft.floorLeg(1, 0)];
  draft.hands((s) => draft.fromShoulder(0.2 * s, -0.35, 0.02));
  // The pose so far is laid out on the back and turned here; the pillow arm and the raised leg
  // come after it, given for the turned body.
  draft.rollOver();

  // The lower arm is a pillow.
  const pillow: Arm = draft.armAlong(-1, [-0.14, 0, -0.25], [-0.1, 0.04, -0.23], [-1, 0, 0]);
  draft.arms[0] = pillow;
  if (draft.family('abduct')) {
    const raised: Vec = [0, Math.sin(0.6 * t), Math.cos(0.6 * t)];
    draft.legs[1] = { ...draft.legs[1], ...draft.legAlong(1, raised, raised) };
  }
};

export const standingCableLeg: Rule = (draft) => {
  const { t } = draft;
  const back = draft.family('kickback');
  draft.stand(back ? 0.9 : 0.935, back ? -0.08 : 0);
  if (back) draft.body(draft.hip, tilt(0.3));
  draft.plant(0.21);
  const { hip, ankle: rest } = draft.legs[1];
  // Draws the foot 0.04 toward the hip within the first eighth of the move, so it leaves the floor
  // before it swings far.
  const reach = len(sub(rest, hip)) - 0.04 * Math.min(1, 8 * t);
  const angle = (back ? 0.65 : 0.55) * t;
  const along = (back ? turnX : turnZ)(unit(sub(rest, hip)), angle);
  draft.legs[1] = {
    ...draft.leg(1, add(hip, mul(along, reach))),
    footUp: back ? turnX(upward, 0.4 * angle) : unit(turnZ(upward, angle)),
    footFront: back ? turnX(ahead, 0.4 * angle) : ahead,
  };
  if (back) {
    draft.hands((s) => [0.05 * s, 1.14 + 0.05 * s, 0.46]);
    draft.props.push({ kind: 'post', a: [0, 0.9, 0.48], b: [0, 1.4, 0.48], fixed: true });
    return;
  }
  draft.hands((s) => (s === 1 ? draft.fromHip(0.22, 0.06, 0.05) : [-0.4, 1.18, 0.28]));
  draft.props.push({ kind: 'post', a: [-0.42, 0.9, 0.3], b: [-0.42, 1.45, 0.3], fixed: true });
};
