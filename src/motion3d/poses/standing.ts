import { hipThrust, squat } from './built-in';
import { ballPivot, type Draft, heelPivot, pitched, type Rule, tilt } from './draft';
import { body, type Side } from './record';
import { add, dot, len, mid, mix, mul, ramp, sub, turnX, unit, type Vec } from './vectors';

const ahead: Vec = [0, 0, 1];
const upward: Vec = [0, 1, 0];
const { ankle } = body;

/** How high a stepping foot is: it leaves the floor at once and comes straight down on it. */
const hop = (share: number): number => Math.sqrt(Math.max(0, Math.sin(Math.PI * share)));

/** A bar across the upper back. */
export function barOnBack(draft: Draft): void {
  const at = draft.fromShoulder(0, -0.05, -0.1);
  draft.hands((s) => ({
    wrist: add(at, [0.4 * s, -0.02, -0.01]),
    hint: draft.local(0.25 * s, -0.55, -0.8),
  }));
  draft.load = { kind: 'bar', at, fixed: true };
}

export const squats: Rule = (draft) => {
  const { t, has, is } = draft;
  Object.assign(draft, squat(has('bench') ? 0.82 * t : t));
  if (has('bench')) draft.bench([0, 0.545, -0.63], [0, 0.545, -0.2], 0.5);
  if (has('step'))
    draft.props.push({ kind: 'step', at: [0, 0.018, -0.135], size: [0.65, 0.035, 0.16] });

  if (has('bar') && is('back squat')) barOnBack(draft);
  else if (has('bar')) {
    const at = draft.fromShoulder(0, 0.04, 0.115);
    draft.hands((s) => ({
      wrist: add(at, [0.22 * s, 0.015, 0.015]),
      hint: draft.local(0.35 * s, -0.3, 1),
    }));
    draft.load = { kind: 'bar', at, fixed: true, hold: 'rack' };
  } else if (has('db') && is('front squat')) {
    draft.hands((s) => ({
      wrist: draft.fromShoulder(0.18 * s, -0.01, 0.215),
      hint: draft.local(0.1 * s, -0.35, 1),
    }));
    draft.load = { kind: 'pair', axis: draft.front };
  } else if (has('db')) {
    const at = draft.fromShoulder(0, -0.13, 0.205);
    draft.hands((s) => draft.at(at, 0.052 * s, 0.06, 0));
    draft.load = { kind: 'db', at, axis: upward, hold: 'cup', fingers: draft.front };
  }
};

/** In the crease of the hips, which opens on the way up, with a hand against either end. */
function dumbbellOnHips(draft: Draft): void {
  const { hip, knee } = draft.legs[1];
  const thigh = sub(knee, hip);
  const bent = Math.atan2(dot(thigh, draft.front), -dot(thigh, draft.up));
  // As far from the belly as from the thighs.
  const at = draft.fromHip(0, 0.175 * Math.tan(bent / 2), 0.19);
  draft.bar = at;
  const fingers = unit(draft.local(0, -1, 0.45));
  draft.hands((s) => ({
    wrist: add(sub(at, mul(fingers, 0.08)), [0.172 * s, 0, 0]),
    hint: draft.local(s, 0, -0.6),
  }));
  for (const arm of draft.arms)
    Object.assign(arm, { palm: [-arm.sign, 0, 0], fingers, curl: 0.35 });
  draft.load = { kind: 'db', at, pad: true, fixed: true };
}

export const bridges: Rule = (draft) => {
  const { t, has, is } = draft;
  const raised = /hip thrust/i.test(draft.exercise.name);
  draft.hipThrust = raised;
  Object.assign(draft, hipThrust(t));
  if (raised) draft.bench([0, 0.43, -0.89], [0, 0.43, -0.49], 1.12);
  else {
    const height = 0.14 + 0.2 * t;
    // The shoulders stay on the floor.
    const slope = (0.13 - height) / body.trunk;
    const flat = Math.sqrt(1 - slope * slope);
    draft.body([0, height, 0], { up: [0, slope, -flat], front: [0, flat, slope] });
    draft.plant(0.2, 0.36, upward);
  }
  if (is('Eénbenige')) draft.legs[0] = draft.floorLeg(-1, 0.8 - 0.35 * t, 0.15);
  if (is('B-stance')) {
    // One foot farther ahead, on its heel.
    const pitch = 0.6435;
    draft.legs[0] = {
      ...draft.leg(-1, add([-0.2, ankle, 0.56], heelPivot(pitch)), upward),
      ...pitched(-pitch),
    };
  }
  if (is('Frog')) {
    draft.feet(
      (s) => [0.06 * s, 0.1, 0.34],
      (s) => [s, 1, 0],
    );
    for (const leg of draft.legs)
      Object.assign(leg, { footUp: unit([0.85 * leg.sign, 0.5, 0]), footFront: ahead });
  }

  if (has('db')) dumbbellOnHips(draft);
  else if (has('bar')) {
    const at = draft.fromHip(0, 0.055, 0.18);
    draft.bar = at;
    draft.hands((s) => add(at, [0.3 * s, 0, 0]));
    draft.load = { kind: 'bar', at, pad: true, fixed: true };
  } else {
    draft.bar = null;
    if (raised) draft.arms = [draft.onThigh(-1, 0, 1), draft.onThigh(1, 0, 1)];
    else draft.hands((s) => [0.24 * s, 0.035, -0.06]);
  }
};

const stepUp: Rule = (draft) => {
  const { t } = draft;
  draft.body([0, 0.9 + 0.315 * t, 0.4 * t], tilt(0.22 * (1 - t)));
  draft.legs = [
    draft.leg(-1, [-0.15, ankle + 0.28 * t + 0.22 * Math.sin(Math.PI * t), -0.22 + 0.62 * t]),
    draft.leg(1, [0.15, 0.375, 0.4]),
  ];
  // In the air it hangs; it leaves the floor and reaches the step flat.
  const [trailing] = draft.legs;
  draft.hangFoot(trailing);
  const hangs = ramp(0.08, 0.35, t) * ramp(1, 0.8, t);
  trailing.footUp = unit(mix(upward, trailing.footUp!, hangs));
  trailing.footFront = unit(mix(ahead, trailing.footFront!, hangs));
  draft.props.push({ kind: 'step', at: [0, 0.14, 0.44], size: [0.7, 0.28, 0.46] });
  draft.hang();
};

/** The left foot is in front; the right one is behind, on its toes or on a bench. */
const lunge: Rule = (draft) => {
  const { t, exercise } = draft;
  const backward = /reverse/i.test(exercise.name);
  const forward = /forward/i.test(exercise.name);
  const raised = draft.is('Bulgarian');
  const steps = backward || forward;
  // The foot lands halfway; then the body sinks.
  const step = steps ? ramp(0, 1, 2 * t) : 1;
  const landed = steps ? ramp(0, 1, 2 * t - 1) : t;
  const lift = steps ? 0.08 * hop(step) : 0;
  const front = forward ? 0.78 * step : backward ? 0 : raised ? 0.4 : 0.43;
  const rear = backward ? 0.78 * step : forward ? 0 : raised ? 0.62 : 0.43;
  // The heel rises as the shin comes down to the floor.
  const pitch = backward ? 0.65 * step + 0.35 * landed : forward ? t : 0.55 + 0.5 * t;
  const height = steps ? 0.935 - 0.375 * t : (raised ? 0.86 : 0.85) - 0.3 * t;
  const depth = forward
    ? 0.48 * Math.max(t, 0.6 * step)
    : backward
      ? -0.42 * Math.max(t, 0.5 * step)
      : 0.03 - 0.05 * t;

  draft.body([0, height, depth]);
  const ahead = draft.leg(1, [0.16, ankle + (forward ? lift : 0), front]);
  if (raised) {
    const behind = draft.leg(-1, [-0.16, 0.44, -rear]);
    draft.legs = [{ ...behind, footUp: [0, -0.95, 0.3], footFront: [0, -0.3, -0.95] }, ahead];
    draft.bench([0, 0.42, -0.85], [0, 0.42, -0.5], 0.7);
  } else {
    const raise = backward ? lift : 0;
    const at = add(add([-0.16, ankle, -rear], ballPivot(pitch)), [0, raise, 0]);
    const behind = { ...draft.leg(-1, at), ...pitched(pitch) };
    draft.legs = [{ ...behind, toeUp: upward }, ahead];
  }
  draft.hang();
};

export const lunges: Rule = (draft) => (draft.family('stepup') ? stepUp : lunge)(draft);

export const lateralSteps: Rule = (draft) => {
  const { t, has } = draft;
  if (has('band')) {
    const monster = draft.is('Monster') ? 1 : 0;
    draft.body([0.1 * t, 0.86, 0.1 * t * monster], tilt(0.16));
    draft.legs = [
      draft.leg(-1, [-0.26, ankle, -0.12 * monster], [-0.7, 0, 1]),
      draft.leg(
        1,
        [0.26 + 0.26 * t, ankle + 0.1 * Math.sin(Math.PI * t), (0.16 + 0.18 * t) * monster],
        [0.7, 0, 1],
      ),
    ];
    draft.hands((s) => draft.fromShoulder(0.12 * s, -0.26, 0.26));
    return;
  }
  // The foot lands halfway; then the body sinks over it.
  const step = ramp(0, 1, 2 * t);
  draft.body([0.55 * t, 0.94 - 0.22 * t, -0.12 * t], tilt(0.42 * t));
  draft.legs = [
    draft.leg(-1, [-0.14, ankle, 0]),
    draft.leg(1, [0.14 + 0.62 * step, ankle + 0.06 * hop(step), 0]),
  ];
  draft.hands((s) => ({
    wrist: draft.fromShoulder(-0.1 * s, -0.13, 0.19),
    hint: draft.local(s, -0.5, 0.3),
  }));
};

/** The right leg swings back and up while the trunk comes down. */
function swingBack(draft: Draft): void {
  const { t } = draft;
  const hip = draft.hipJoint(-1);
  const rest = sub([-0.21, ankle, 0], hip);
  const angle = 1.7 * t;
  // Bent to leave the floor, straight again behind the body.
  const reach = len(rest) + (0.857 - len(rest)) * t - 0.1 * Math.min(1, 8 * t) * (1 - t);
  draft.legs[0] = {
    ...draft.leg(-1, add(hip, mul(turnX(unit(rest), angle), reach))),
    footUp: turnX(upward, angle),
    footFront: turnX(ahead, angle),
  };
}

export const hinges: Rule = (draft) => {
  const { t, has, is } = draft;
  const sumo = is('Sumo');
  const lifts = sumo || is('Kettlebell');
  const pullThrough = is('pull-through');
  if (lifts) {
    // Upright with straight legs, then down until the weight stands on the floor.
    const top = sumo ? 0.915 : 0.935;
    const low = sumo ? 0.56 : 0.58;
    draft.body([0, top + (low - top) * t, -0.02 - 0.28 * t], tilt(0.98 * t));
    draft.plant(sumo ? 0.36 : 0.26, sumo ? 0.02 : 0, ahead);
  } else {
    const [sink, back, lean] = pullThrough ? [0.08, 0.3, 1] : [0.04, 0.24, 1.1];
    draft.body([0, 0.925 - sink * t, -0.03 - back * t], tilt(lean * t));
    const oneLeg = is('Eénbenige');
    draft.feet((s) => [oneLeg && s === 1 ? 0.1 : 0.21 * s, ankle, 0]);
    if (oneLeg) swingBack(draft);
  }

  // The arms hang plumb from the shoulders.
  const [wide, down, forward] = lifts
    ? [sumo ? 0.085 : 0.045, -0.52, 0.235 * (1 - t)]
    : pullThrough
      ? [0.06, -0.47, 0.14 - 0.1 * t]
      : [has('db') ? 0.38 : 0.24, -0.47, 0.13 - 0.24 * t];
  draft.hands((s: Side) => add(draft.fromShoulder(wide * s, 0, 0), [0, down, forward]));

  const between = mid(draft.arms[0].wrist, draft.arms[1].wrist);
  if (has('kettlebell'))
    draft.load = {
      kind: 'kettlebell',
      at: add(between, [0, -0.17, 0]),
      vertical: true,
      hold: 'arch',
    };
  else if (sumo)
    draft.load = { kind: 'db', at: add(between, [0, -0.16, 0]), vertical: true, hold: 'hook' };
};
