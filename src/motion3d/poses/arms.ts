/*
 * Sets the pose of a draft for exercises of the arms, shoulders, chest and trunk. armWork first
 * lets settle place the trunk and legs, because the arm functions measure directions and points
 * from that trunk. Curls and triceps work mostly give the directions of the upper arm and forearm;
 * the other families give a wrist position, often with a hint for the elbow. A few variants then
 * replace the body, props or arms that the general path made, so they have to come last. The cable
 * chop follows a path of its own and ends early.
 */
import { type Draft, type Reach, type Rule, tilt } from './draft';
import { type Arm, body, type Side } from './record';
import {
  across,
  add,
  clamp,
  cross,
  dot,
  joint,
  len,
  mix,
  mul,
  ramp,
  sub,
  unit,
  type Vec,
} from './vectors';

const upward: Vec = [0, 1, 0];
const { ankle } = body;
const { sin, cos, PI, min } = Math;

/** The forearm turned away from the upper arm, in the plane that `toward` opens. */
const folded = (upper: Vec, toward: Vec, angle: number): Vec =>
  add(mul(unit(upper), cos(angle)), mul(toward, sin(angle)));
/** Across the upper arm, the way the trunk faces. */
const forward = (draft: Draft, upper: Vec): Vec => unit(across(draft.front, unit(upper)));
const onHip = (draft: Draft, s: Side): Arm => draft.arm(s, draft.fromHip(0.26 * s, 0.06, 0.06));

// --- Curls ------------------------------------------------------------------

/** Up with the palms up, a turn at the top, down with the palms down, and a turn back. */
function zottman(draft: Draft, s: Side): Arm {
  const { t } = draft;
  // For t from 0 to 1 the arm rises, holds, sinks and waits, while the palm turns only in the two
  // pauses. At t 0.17 fold is 0.5 with supination 1; at 0.41 they are 1 and 0.5; at 0.67 they are
  // 0.5 and 0. At 1 both are back at their values for 0, so a repeat doesn't jump.
  const fold = t < 0.34 ? t / 0.34 : t < 0.48 ? 1 : t < 0.86 ? 1 - (t - 0.48) / 0.38 : 0;
  draft.supination =
    t < 0.34 ? 1 : t < 0.48 ? 1 - (t - 0.34) / 0.14 : t < 0.86 ? 0 : (t - 0.86) / 0.14;
  const upper = draft.local(0.4 * s, -1, 0.05);
  return draft.armAlong(s, upper, folded(upper, forward(draft, upper), 2.1 * fold), draft.front);
}

function curl(draft: Draft, s: Side): Arm {
  const { has, is } = draft;
  const q = draft.phase(s);
  const high = is('Hoge');
  const behind = is('arm achter');
  if (!draft.active(s) && (high || behind)) return onHip(draft, s);
  if (is('Zottman')) return zottman(draft, s);
  if (high) {
    // The upper arms point straight out to the sides. The forearm starts outward and up, and at
    // 2.1 radians it has passed the vertical toward the head, with a sideways part of -0.5.
    const angle = 0.55 + 1.55 * q;
    return draft.armAlong(
      s,
      draft.local(s, 0, 0),
      draft.local(cos(angle) * s, sin(angle), 0),
      draft.up,
    );
  }
  const shared = has('bar', 'ez', 'rope') || (has('low') && has('handle') && !draft.one);
  const out = shared ? (is('Smalle') ? -0.15 : is('Brede') ? 0.45 : 0) : 0.48;
  // The incline direction doesn't go through draft.local, so the upper arm hangs down in the room
  // and not along the leaning trunk.
  const upper = has('incline')
    ? ([0.42 * s, -1, 0] as Vec)
    : draft.local(s * out, -1, behind ? -0.25 : shared ? 0.38 : 0);
  // The forearm starts straight down and ends up, ahead and inward. The last sine term is 0 at
  // both ends and 0.6 halfway, which swings the hand round the front of the trunk.
  if (is('Cross-body'))
    return draft.armAlong(
      s,
      upper,
      draft.local(-0.62 * q * q * s, -cos(2.1 * q), sin(2.1 * q) + 0.6 * sin(PI * q)),
    );
  const toward = forward(draft, upper);
  if (!shared) return draft.armAlong(s, upper, folded(upper, toward, 2.1 * q), toward);
  const wide = is('Smalle')
    ? -0.15
    : is('Brede')
      ? 0.42
      : has('rope')
        ? -0.1
        : has('handle')
          ? -0.06
          : 0;
  // The forearm keeps a constant sideways share while it folds, so the hands hardly shift along
  // the bar. Scaling the rest by the root keeps the length near 1: for 0.42 the rest is multiplied
  // by 0.908.
  const forearm = mul(folded(upper, toward, 0.3 + 1.8 * q), Math.sqrt(1 - wide * wide));
  return draft.armAlong(s, upper, add(forearm, draft.local(wide * s, 0, 0)), toward);
}

/** Behind the slanted pad, the left upper arm on it. */
function preacher(draft: Draft): void {
  // Drops the earlier props, since the pad is placed from the elbow and the elbow from the trunk:
  // body, then arm, then bench.
  draft.props = [];
  draft.body([0, 0.93, -0.12], tilt(0.3));
  draft.legs = [draft.leg(-1, [-0.2, ankle, -0.22]), draft.leg(1, [0.2, ankle, -0.02])];
  const slope: Vec = [0, -0.8, 0.6];
  const normal: Vec = [0, 0.6, 0.8];
  const upper = unit(add(slope, [0, 0.03, 0]));
  const toward = unit(across(normal, upper));
  const arm = draft.armAlong(1, upper, folded(upper, toward, 0.12 + 1.95 * draft.t), toward);
  // The pad's line lies 0.055 from the elbow, against the normal, and runs 0.22 up and 0.4 down
  // the slope from there. The second bench is the level seat.
  const line = sub(arm.elbow, mul(normal, 0.055));
  const top = sub(line, mul(slope, 0.22));
  const low = add(line, mul(slope, 0.4));
  draft.bench([0.12, top[1], top[2]], [0.12, low[1], low[2]], 0.32);
  draft.bench([0.12, low[1] - 0.16, low[2] + 0.08], [0.12, low[1] - 0.16, low[2] + 0.45], 0.3);
  const holding = draft.arm(
    -1,
    [0.02, top[1] + 0.03, top[2] - 0.03],
    draft.local(-0.7, -0.8, -0.1),
  );
  draft.arms = [{ ...holding, palm: mul(normal, -1), curl: 0.6 }, arm];
}

/** Seated, the upper arm against the inside of the thigh. */
function concentration(draft: Draft): void {
  // The trunk leans by 0.6 and is then turned 0.4 radians about its own up direction, toward the
  // side of the working arm.
  const { up, front } = tilt(0.6);
  draft.curve = 0.5;
  draft.body(draft.hip, {
    up,
    front: add(mul(front, cos(0.4)), mul(cross(up, front), sin(0.4))),
  });
  draft.plant(0.27, 0.42, (s) => [0.5 * s, 0, 1]);
  const upper = unit([-0.04, -0.96, 0.27]);
  const toward = unit(across([-0.3, 0, 1], upper));
  draft.arms = [
    draft.arm(-1, [-0.24, 0.585, 0.32]),
    draft.armAlong(1, upper, folded(upper, toward, 0.35 + 1.55 * draft.t), toward),
  ];
}

// --- Triceps ----------------------------------------------------------------

function extension(draft: Draft, s: Side): Arm {
  const { has, is } = draft;
  const q = draft.phase(s);
  const kickback = has('db', 'low');
  if (is('Cross-body')) {
    draft.crossBody = true;
    if (!draft.active(s)) return draft.arm(s, draft.fromHip(0.24 * s, 0.04, 0.03));
    const k = 0.1 + 0.8 * q;
    return draft.armAlong(
      s,
      draft.local(0.05 * s, -1, 0.08),
      draft.local((-0.7 + 1.05 * k) * s, 0.55 - 1.35 * k, 0.45 - 0.2 * k),
      draft.front,
    );
  }
  if (kickback) {
    if (!draft.active(s)) return draft.onThigh(s, 0.5);
    // The trunk is bent forward here, so the upper arm points back in room directions. The forearm
    // hangs straight down at q 0 and at 1.45 radians is almost in line with it.
    const upper: Vec = [(is('Cable') ? 0.15 : 0.46) * s, -0.1, -1];
    return draft.armAlong(s, upper, [0, -cos(1.45 * q), -sin(1.45 * q)], [0, -1, 0]);
  }
  const upper = draft.local(0.03 * s, -0.95, 0.3);
  const toward = forward(draft, upper);
  return draft.armAlong(s, upper, folded(upper, toward, 1.45 - 1.35 * q), toward);
}

function overheadExtension(draft: Draft, s: Side): Arm {
  if (!draft.active(s)) return onHip(draft, s);
  // The forearm points back behind the head at 1.55 radians and straight up at 0.
  const angle = 1.55 * (1 - draft.t);
  return draft.armAlong(
    s,
    draft.local(0.03 * s, 1, 0.05),
    draft.local(0, cos(angle), -sin(angle)),
    mul(draft.front, -1),
  );
}

// --- Shoulders, chest and trunk ---------------------------------------------

function overhead(draft: Draft, s: Side): Vec | Reach {
  const { has } = draft;
  const q = draft.phase(s);
  if (draft.is('Arnold')) {
    draft.arnold = true;
    // The wrist goes from 0.27 ahead of the shoulder line to 0.03, while rising from 0.06 to 0.51.
    // The hint turns from ahead to the side along with it, so the elbow opens outward gradually.
    return {
      wrist: draft.fromShoulder((0.14 + 0.22 * q) * s, 0.06 + 0.45 * q, 0.27 - 0.24 * q),
      hint: draft.local((0.3 + 0.7 * q) * s, -0.6, 0.8 * (1 - q)),
    };
  }
  if (!draft.active(s)) return draft.fromHip(0.24 * s, 0, 0.02);
  const hint = draft.local(0.2 * s, -1, 0.1);
  // The bar passes before the face and only then moves over the head.
  if (has('bar')) {
    const depth = 0.18 - 0.12 * ramp(0.55, 1, q);
    return { wrist: draft.fromShoulder(0.28 * s, 0.03 + 0.48 * q, depth), hint };
  }
  const wide = (0.35 - 0.09 * q) * s;
  return {
    wrist: has('incline')
      ? add(draft.fromShoulder(wide, 0.03, 0.035), [0, 0.48 * q, 0])
      : draft.fromShoulder(wide, 0.03 + 0.48 * q, 0.035),
    hint,
  };
}

/** Where the hands of the other families are, and which way their elbows point. */
function reach(draft: Draft, s: Side): Vec | Reach {
  const { t } = draft;
  const q = draft.phase(s);
  const from = (x: number, y: number, z: number): Vec => draft.fromShoulder(x * s, y, z);
  const hint = (x: number, y: number, z: number): Vec => draft.local(x * s, y, z);
  const own = body.shoulder;
  switch (draft.exercise.family) {
    case 'overhead':
      return overhead(draft, s);
    case 'raise': {
      if (draft.has('low') && s < 0) return draft.fromHip(-0.22, 0.06, 0.05);
      // The hand moves on a circle of 0.5 round its own shoulder, from 0.25 to 1.42 radians away
      // from hanging, which ends just below shoulder height.
      const angle = 0.25 + 1.17 * q;
      return {
        wrist: from(own + 0.5 * sin(angle), -0.5 * cos(angle), 0.075),
        hint: hint(0, 0.6, -1),
      };
    }
    case 'front': {
      const angle = 0.28 + 1.25 * q;
      return {
        wrist: from(own + 0.11, -0.5 * cos(angle), 0.5 * sin(angle)),
        hint: hint(0.4, -0.1, -1),
      };
    }
    case 'reversefly': {
      const angle = 0.36 + 0.94 * q;
      return { wrist: from(0.52 * sin(angle), 0, 0.52 * cos(angle)), hint: hint(0, -0.6, -0.3) };
    }
    case 'facepull':
      // To beside the ears, with the elbows wide and as high as the shoulders.
      return {
        wrist: from(0.16 + 0.14 * q, 0.09 + 0.11 * q, 0.5 - 0.47 * q),
        hint: hint(1, -0.2, 0),
      };
    // A resting place for both hands; armWork then replaces the arm that works.
    case 'rotation':
      return draft.fromHip(0.22 * s, 0.06, 0.05);
    case 'landpress':
      return from(0.045, 0.01 + 0.26 * q, 0.15 + 0.28 * q);
    case 'press':
      if (!draft.active(s)) return draft.fromHip(0.24 * s, 0, 0.05);
      return { wrist: from(0.36 - 0.14 * q, -0.12 + 0.06 * q, 0.5 * q), hint: hint(0.5, -0.5, -1) };
    case 'fly': {
      const angle = 0.12 + 1.3 * q;
      return {
        wrist: from(0.52 * cos(angle), -0.04, 0.52 * sin(angle)),
        hint: hint(0.6, -0.4, -0.7),
      };
    }
    case 'pallof':
      return {
        wrist: draft.fromShoulder(0, -0.12 + 0.045 * s, 0.16 + 0.3 * t),
        hint: hint(1, -0.5, -0.4),
      };
    case 'pullover':
      return from(0.17, 0.25 - 0.72 * q, 0.44 - 0.22 * q);
    default:
      return from(0.38, -0.49, 0.07);
  }
}

/** Both hands on one handle, turning with the trunk away from where the cable comes from. */
function chop(draft: Draft): void {
  const { t } = draft;
  const high = draft.has('high');
  const anchor: Vec = high ? [-0.95, 2, 0.35] : [-0.95, 0.1, -0.2];
  draft.chopAnchor = anchor;
  const yaw = (high ? -0.75 : -0.7) + 1.2 * t;
  const lean = high ? 0.1 + 0.15 * t : 0.35 - 0.2 * t;
  draft.body([0, high ? 0.91 - 0.04 * t : 0.85 + 0.06 * t, 0], {
    up: [0, cos(lean), sin(lean)],
    front: [sin(yaw) * cos(lean), -sin(lean), cos(yaw) * cos(lean)],
  });
  draft.feet(
    (s) => [0.23 * s, ankle, 0.04 * s],
    (s) => [0.4 * s, 0, 1],
  );

  // The eyes follow the handle from where it comes from to where it goes.
  const { up, front } = draft;
  const away = sub(anchor, draft.fromShoulder(0, body.head, 0));
  const look = unit(add(across(away, up), mul(up, (high ? 0.45 : 0.28) * dot(away, up))));
  // From above, the eyes have left the anchor by t 0.625; from below they stay on it until 0.375
  // and reach the front at the end.
  const turned = high ? min(1, 1.6 * t) : clamp(1.6 * t - 0.6);
  draft.headFront = unit(mix(look, front, turned));
  draft.headUp = unit(across(up, draft.headFront));

  const wanted = high
    ? draft.local(-0.08 + 0.24 * t, 0.22 - 0.46 * t, 0.36 + 0.04 * t)
    : draft.local(-0.06 + 0.22 * t, -0.26 + 0.48 * t, 0.38);
  // Within reach of the far shoulder.
  const square = dot(wanted, wanted);
  // The positive root k of square × k² + 0.386 × |x| × k = 0.2128, used as the largest scale for
  // the offset. With x 0 and a length of 0.38 it is 1.21, and min keeps the offset as wanted; a
  // root below 1 pulls the hands in.
  const most =
    (-0.386 * Math.abs(wanted[0]) + Math.sqrt(0.149 * wanted[0] ** 2 + 0.8512 * square)) /
    (2 * square);
  const centre = add(draft.shoulder, mul(wanted, min(1, most)));
  const hint = (s: Side) => draft.local(0.5 * s, -0.8, -0.2);
  const forearm = (s: Side): Vec => {
    const elbow = joint(draft.shoulderPoint(s), centre, body.upperArm, body.forearm, hint(s));
    return unit(sub(centre, elbow));
  };
  // The handle stands at right angles to both forearms and is flipped to point up, so the hands
  // don't swap ends. Nearly parallel forearms give no usable direction, so upward takes over.
  // Taking out the part along the cable can leave almost nothing too, hence the second check.
  const between = cross(forearm(-1), forearm(1));
  const pull = unit(sub(anchor, centre));
  let axis = len(between) > 0.05 ? mul(between, between[1] < 0 ? -1 : 1) : upward;
  axis = across(axis, pull);
  if (len(axis) < 0.05) axis = across(upward, pull);
  // The hand that leads is on top when the handle comes down, and below when it goes up.
  const order = high ? 0.04 : -0.04;
  draft.hands((s) => ({ wrist: add(centre, mul(unit(axis), order * s)), hint: hint(s) }));
}

// --- Where the body is ------------------------------------------------------

function settle(draft: Draft): void {
  const { has, is, family } = draft;
  if (has('bench', 'incline'))
    draft.sit(0.485, has('incline') ? (family('biceps') && is('Incline') ? -0.6 : -0.25) : 0);
  if (family('press') && draft.one) {
    draft.body([0, 0.92, 0], { up: upward, front: [sin(0.18), 0, cos(0.18)] });
    draft.legs = [draft.leg(-1, [-0.2, ankle, 0.22]), draft.leg(1, [0.2, ankle, -0.16])];
  } else if (family('triceps') && has('db', 'low')) {
    draft.hinge(0.92);
    // One foot ahead, to lean on that thigh.
    if (draft.one && !has('bench'))
      draft.legs = [draft.leg(-1, [-0.2, ankle, 0.24]), draft.leg(1, [0.2, ankle, -0.02])];
  } else if (family('triceps') && has('band')) draft.body([0, 0.93, -0.03], tilt(0.22));
  else if (is('Halfknielende')) {
    draft.body([0, 0.49, 0]);
    draft.legs = [draft.kneel(-1), draft.leg(1, [0.17, ankle, 0.4])];
  } else if (family('overtri') && has('rope', 'handle')) {
    draft.body([0, 0.92, -0.03], tilt(0.28));
    draft.legs = [draft.leg(-1, [-0.19, ankle, 0.16]), draft.leg(1, [0.19, ankle, -0.14])];
  }
}

export const armWork: Rule = (draft) => {
  const { t, has, is, family } = draft;
  settle(draft);
  if (family('chop')) return chop(draft);
  const by = (make: (draft: Draft, s: Side) => Arm): void => {
    // Order matters: index 0 is the arm of side -1 and index 1 that of side 1, which later steps
    // rely on.
    draft.arms = [make(draft, -1), make(draft, 1)];
  };
  if (family('biceps')) by(curl);
  else if (family('triceps')) by(extension);
  else if (family('overtri')) by(overheadExtension);
  else draft.hands((s) => reach(draft, s));

  if (family('rotation'))
    draft.arms = draft.arms.map((arm) => {
      if (!draft.active(arm.sign)) return arm;
      // The elbow stays at the side while the forearm swings level from straight ahead to 1.52
      // radians outward, nearly 90 degrees.
      const forearm = draft.local(sin(1.52 * t) * arm.sign, 0, cos(1.52 * t));
      return draft.armAlong(arm.sign, draft.local(0.03 * arm.sign, -1, 0), forearm, forearm);
    }) as [Arm, Arm];
  if (family('biceps') && is('arm achter')) {
    // The arms were worked out from the earlier stance and are put back after the new one, so they
    // stay where curl placed them.
    const { arms } = draft;
    draft.body([0, 0.925, 0]);
    draft.legs = [draft.leg(-1, [-0.21, ankle, 0.18]), draft.leg(1, [0.21, ankle, -0.08])];
    draft.arms = arms;
  }
  if (is('Preacher')) preacher(draft);
  if (is('Concentration')) concentration(draft);
  if (family('triceps') && has('bench')) {
    draft.props = [];
    draft.bench([-0.38, 0.7, -0.12], [-0.38, 0.7, 0.54], 0.3);
    draft.arms[0] = draft.arm(-1, [-0.38, 0.735, 0.37]);
  }
  if (family('carry')) {
    // Walking on the spot: each foot in turn comes off the floor.
    const lift = sin(2 * PI * t);
    // Each foot is lifted in its own half: at t 0.25 the foot of side 1 is 0.1 up and 0.06 ahead,
    // at 0.75 the other. At 0, 0.5 and 1 both are on the floor.
    draft.feet((s) => [
      0.17 * s,
      ankle + 0.1 * Math.max(0, lift * s),
      0.06 * Math.max(0, lift * s),
    ]);
    // Set after the hands, since the weight is placed at the wrist of side 1.
    draft.load = { kind: 'db', at: draft.arms[1].wrist, axis: draft.front };
  }
};
