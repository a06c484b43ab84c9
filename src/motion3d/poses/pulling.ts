import { type Draft, proneFoot, type Rule, tilt } from './draft';
import { type Arm, body, type Side } from './record';
import { add, mix, mul, sub, unit, type Vec } from './vectors';

const ahead: Vec = [0, 0, 1];
const { ankle } = body;
/** The radius of the largest weights, with which a bar lies at half the height of a shin. */
const fullPlate = 0.225;

export const pullUps: Rule = (draft) => {
  const { t, has, is } = draft;
  const scapular = is('Scapular');
  const banded = has('band');
  const rise = 0.46 * t;
  draft.emptyHanded = true;
  draft.props.push({ kind: 'rackbar', at: [0, 2.03, 0.015] });
  if (scapular) {
    // The arms stay as they are; the trunk rises between them.
    draft.body([0, 0.914 + 0.04 * t, 0]);
    draft.feet((s) => [0.15 * s, 0.3 + 0.04 * t, -0.3]);
    for (const leg of draft.legs) draft.hangFoot(leg);
    const arm = (sign: Side): Arm => ({
      sign,
      shoulder: [0.22 * sign, 1.404, 0.015],
      elbow: [0.22 * sign, 1.689, 0.015],
      wrist: [0.22 * sign, 1.944, 0.015],
    });
    draft.arms = [arm(-1), arm(1)];
    return;
  }
  // Leaning back a little, so that the chin passes the bar.
  draft.body([0, 0.97 + rise, (banded ? -0.15 : -0.13) - 0.02 * t], tilt(-0.22 * t));
  draft.feet((s) => (banded ? [0.07 * s, 0.2 + rise, 0.22] : [0.15 * s, 0.26 + rise, -0.24]));
  for (const leg of draft.legs)
    if (banded)
      Object.assign(leg, { footUp: unit([0, 0.95, 0.3]), footFront: unit([0, -0.3, 0.95]) });
    else draft.hangFoot(leg);
  const chin = is('Chin');
  draft.hands((s) => ({
    wrist: [(chin ? 0.2 : 0.34) * s, 1.92, 0.015],
    ...(chin && { hint: draft.local(0.15 * s, -0.5, 1) }),
  }));
};

export const kneelingPulldowns: Rule = (draft) => {
  const { t, has } = draft;
  const rope = has('rope');
  draft.body([0, 0.49, 0], tilt(rope ? -0.18 : 0));
  draft.legs = [draft.kneel(-1), draft.kneel(1)];
  draft.hands((s) => {
    if (!draft.active(s)) return draft.fromHip(0.2 * s, 0.05, 0.08);
    if (!rope)
      return {
        wrist: draft.fromShoulder((0.27 + 0.03 * t) * s, 0.47 - 0.56 * t, 0.08 + 0.09 * t),
        hint: draft.local(0.3 * s, -1, -0.25),
      };
    const from = draft.shoulderPoint(s);
    const start = add(from, mul(unit(sub([0.07 * s, 2.3, 0.7], from)), 0.5));
    return {
      wrist: mix(start, draft.fromShoulder(0.13 * s, -0.05, 0.21), t),
      hint: draft.local(0.2 * s, -1, 0.45),
    };
  });
};

export const seatedRows: Rule = (draft) => {
  const { t } = draft;
  draft.scapular = true;
  draft.body([0, 0.15, 0]);
  draft.plant(0.18, 0.78, [0, 1, 0]);
  draft.hands((s) => ({
    wrist: draft.fromShoulder(0.2 * s, -0.19 - 0.04 * t, 0.52 - 0.35 * t),
    hint: draft.local(0.12 * s, -0.8, -1),
  }));
  if (draft.one) draft.arms[0] = draft.onThigh(-1, 0.5);
};

/** One knee and one hand on a long bench. */
function kneelOnBench(draft: Draft): void {
  draft.body([-0.12, 0.88, -0.02], tilt(1.35));
  draft.bench([-0.38, 0.45, -0.5], [-0.38, 0.45, 0.5], 0.32);
  const leg = draft.legAlong(-1, [-0.1, -0.38, 0.175], [0, 0.016, -0.43]);
  draft.legs = [
    { ...leg, ...proneFoot(sub(leg.ankle, leg.knee)) },
    draft.leg(1, [0.22, ankle, -0.02]),
  ];
}

function barbellRow(draft: Draft, s: Side): { wrist: Vec; hint: Vec } {
  const under = draft.is('Onderhandse');
  const pendlay = draft.is('Pendlay');
  const wide = (under ? 0.2 : 0.27) * s;
  // Between two pulls its weights rest on the floor.
  const hanging: Vec = pendlay
    ? [wide, fullPlate + 0.115, draft.fromShoulder(0, 0, 0)[2] + 0.02]
    : add(draft.fromShoulder(wide, 0, 0), [0, -0.5, 0]);
  const [y, z] = under ? [-0.31, 0.14] : pendlay ? [-0.1, 0.17] : [-0.25, 0.15];
  return {
    wrist: mix(hanging, draft.fromShoulder(wide, y, z), draft.t),
    hint: under ? draft.local(0.3 * s, -0.7, -0.5) : draft.local(0.15 * s, -0.6, -1),
  };
}

export const bentOver: Rule = (draft) => {
  const { t, has, is, family } = draft;
  draft.scapular = family('bentrow');
  draft.hinge(is('Pendlay') ? 1.5 : is('Onderhandse') ? 0.78 : is('Landmine') ? 0.85 : 0.92);
  const kneeling = is('Single-arm dumbbell row');
  if (is('Pendlay')) {
    draft.body([0, 0.81, -0.25], draft);
    draft.plant(0.21, 0.03, ahead);
  } else if (has('incline')) {
    draft.body([0, 0.74, -0.06], tilt(0.8));
    draft.plant(0.22, -0.42, ahead);
    for (const leg of draft.legs) draft.raiseHeel(leg, 0.75);
    draft.bench(draft.fromHip(0, -0.18, 0.115), draft.fromHip(0, 0.52, 0.115), 0.34);
    draft.bench([0, 0.34, -0.42], [0, 0.34, -0.16], 0.28);
  } else if (kneeling) kneelOnBench(draft);
  else if (draft.one && has('bench')) draft.bench([-0.38, 0.7, -0.12], [-0.38, 0.7, 0.54], 0.3);

  if (family('biceps')) {
    const angle = 2 * t;
    const forearm: Vec = [0, -Math.cos(angle), Math.sin(angle)];
    draft.arms = [
      draft.armAlong(-1, [0, -1, 0], forearm, ahead),
      draft.armAlong(1, [0, -1, 0], forearm, ahead),
    ];
    return;
  }
  draft.hands((s) => {
    if (!draft.active(s))
      return kneeling
        ? [-0.38, 0.47, 0.43]
        : has('bench')
          ? [-0.38, 0.735, 0.37]
          : draft.fromHip(-0.25, 0, 0);
    if (family('reversefly')) {
      const angle = 1.4 * t;
      const from = draft.fromShoulder(body.shoulder * s, 0, 0);
      const reach: Vec = [0.52 * Math.sin(angle) * s, -0.52 * Math.cos(angle), 0.06];
      return { wrist: add(from, reach), hint: draft.local(0, 0.35, -1) };
    }
    if (has('bar')) return barbellRow(draft, s);
    return {
      wrist: add(draft.fromShoulder(0.24 * s, 0, 0), [0, -0.5 + 0.33 * t, -0.13 * t]),
      hint: draft.local(0.15 * s, -0.6, -1),
    };
  });
  if (is('Pendlay')) draft.load = { kind: 'bar', at: draft.wrists, radius: fullPlate };
};

export const cableCrunch: Rule = (draft) => {
  const { t } = draft;
  // The back rounds, the hips stay where they are.
  draft.body([0, 0.49, 0], tilt(0.3 + 0.8 * t));
  draft.curve = 0.1 + 1.1 * t;
  draft.legs = [draft.kneel(-1), draft.kneel(1)];
  draft.hands((s) => ({
    wrist: draft.fromShoulder(0.15 * s, 0.13, 0.03),
    hint: draft.local(0.3 * s, -1, 0.3),
  }));
};

export const straightArmPulldowns: Rule = (draft) => {
  draft.body([0, 0.925, -0.05], tilt(0.62));
  draft.plant(0.21, 0, ahead);
  draft.hands((s) => {
    if (!draft.active(s)) return draft.fromHip(0.22 * s, 0.06, 0.05);
    const angle = 0.24 - 1.95 * draft.phase(s);
    const from = draft.fromShoulder((draft.one ? 0.16 : 0.22) * s, 0, 0);
    const reach: Vec = [0, 0.53 * Math.sin(angle), 0.53 * Math.cos(angle)];
    return { wrist: add(from, reach), hint: draft.local(s, 0.25, 0) };
  });
};
