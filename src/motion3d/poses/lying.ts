/*
 * Poses figures that lie on a bench or the floor, and figures whose body makes one line on hands,
 * forearms, knees or heels. The lying rules set the trunk first and then place most hands in its
 * own frame, so the arms follow the trunk. The supported rule works the other way round: lineOf
 * turns the phase into an angle of the body, the hands are mostly given in room coordinates, and
 * the arms have to adapt as the trunk moves. Weights and props that copy wrist positions are added
 * after the hands are set.
 */
import { ballPivot, type Draft, pitched, proneFoot, type Rule, tilt } from './draft';
import { type Arm, body, type Side } from './record';
import { add, mul, sub, unit, type Vec } from './vectors';

const upward: Vec = [0, 1, 0];
const headAway = { up: [0, 0, -1], front: [0, 1, 0] } as const;

/** Presses: the hands from the chest to above the shoulders. */
function press(draft: Draft, side: Side): Arm {
  const { has, is } = draft;
  const q = draft.phase(side);
  if (!draft.active(side)) return draft.arm(side, draft.fromShoulder(-0.32, -0.45, -0.07));
  if (is('squeeze'))
    return draft.arm(
      side,
      draft.fromShoulder(0.075 * side, -0.16 + 0.12 * q, 0.23 + 0.3 * q),
      draft.local(0.9 * side, -0.45, -0.3),
    );
  if (is('Close-grip'))
    return draft.arm(
      side,
      draft.fromShoulder(0.15 * side, -0.2 + 0.15 * q, 0.1 + 0.42 * q),
      draft.local(0.1 * side, -0.7, -1),
    );
  const onFloor = !has('bench', 'incline', 'decline');
  const half = is('Neutrale') ? 0.36 : onFloor ? 0.45 : has('bar') ? 0.44 : 0.42;
  // Dumbbells come together on their way up; hands on a bar stay where they are.
  const wide = has('bar') ? half : half - (half - 0.28) * q;
  // Whatever the start, the hands end at 0.52 for q = 1; on the floor they begin higher, at 0.165
  // against 0.1 on a flat bench. Dumbbells that start 0.42 out meanwhile close to 0.28.
  const start = onFloor ? 0.165 : has('decline') ? 0.13 : 0.1;
  const lift = start + (0.52 - start) * q;
  const toHead = -0.06 + 0.06 * q;
  if (!has('incline', 'decline'))
    return draft.arm(
      side,
      draft.fromShoulder(wide * side, toHead, lift),
      draft.local(0.1 * side, -0.3, -1),
    );
  // Plumb, however the bench slopes.
  const plumb = add(draft.fromShoulder(wide * side, 0, 0), [0, lift, -toHead]);
  // Here lift is added along world y and toHead along world z, negated because the head points to
  // -z.
  return draft.arm(side, plumb, [0.1 * side, -1, 0.3]);
}

function skullCrusher(draft: Draft, side: Side): Arm {
  const from = draft.fromShoulder(body.shoulder * side, 0, 0);
  // The upper arm doesn't depend on the phase; only the forearm turns, from pointing past the head
  // at t = 0 to nearly upright from the chest at 1.48 radians.
  const upper = sub(draft.fromShoulder(0.2 * side, 0.03, 0.28), from);
  const angle = 1.48 * draft.t;
  return draft.armAlong(side, upper, draft.local(0, Math.cos(angle), Math.sin(angle)), draft.up);
}

export const lyingWork: Rule = (draft) => {
  const { has, family } = draft;
  draft.lie(
    !has('bench', 'incline', 'decline'),
    has('incline') ? 0.48 : has('decline') ? -0.26 : 0,
  );
  if (family('skull')) {
    if (has('low')) {
      // Makes room for the cable behind the head.
      const room: Vec = [0, 0, 0.3];
      // Shifting the draft leaves the props added so far where they were, so their end points are
      // moved by the same amount. The arms come after, from the new shoulders.
      draft.shift(room);
      for (const prop of draft.props) {
        if (prop.a) prop.a = add(prop.a, room);
        if (prop.b) prop.b = add(prop.b, room);
      }
    }
    draft.arms = [skullCrusher(draft, -1), skullCrusher(draft, 1)];
  } else if (family('press')) draft.arms = [press(draft, -1), press(draft, 1)];
  else if (family('fly')) {
    draft.hands((s) => {
      // The hands run on an arc of radius 0.52: 0.517 sideways and 0.052 up at phase 0, 0.088
      // sideways and 0.512 up at phase 1.
      const angle = 0.1 + 1.3 * draft.phase(s);
      return {
        wrist: draft.fromShoulder(0.52 * Math.cos(angle) * s, 0.035, 0.52 * Math.sin(angle)),
        hint: draft.local(s, -0.5, -0.15),
      };
    });
  } else {
    draft.hands((s) => {
      const angle = 0.3 + 1.2 * draft.phase(s);
      return {
        wrist: draft.fromShoulder(0.045 * s, 0.5 * Math.cos(angle), 0.5 * Math.sin(angle) + 0.02),
        hint: draft.local(0.6 * s, 0, 1),
      };
    });
    draft.load = { kind: 'db', at: draft.wrists };
  }
};

// --- On the back, on the floor ----------------------------------------------

const reachBack = (draft: Draft): Arm =>
  draft.arm(
    -1,
    draft.fromShoulder(-0.2, 0.52 * Math.sin(1.48 * draft.t), 0.52 * Math.cos(1.48 * draft.t)),
  );

function deadBug(draft: Draft): void {
  const { t } = draft;
  const bent = (s: Side, lift = 0, out = 0) =>
    draft.leg(s, [0.16 * s, body.ankle + lift, 0.48 + out], upward);
  // Start position for both arms and legs; the cases below replace only what differs. In the
  // default case the leg on side 1 stretches from angle 1.15 and bend 1.7 to 0.15 and 0, while the
  // opposite arm reaches back.
  draft.legs = [draft.floorLeg(-1, 1.15, 1.7), draft.floorLeg(1, 1.15, 1.7)];
  draft.hands((s) => draft.fromShoulder(0.2 * s, 0, 0.51));
  switch (draft.exercise.id) {
    case 'abs_01':
    case 'abs_02':
      draft.legs = [
        bent(-1),
        draft.exercise.id === 'abs_01' ? bent(1, 0, 0.34 * t) : bent(1, 0.4 * t, -0.1 * t),
      ];
      draft.hands((s) => draft.fromShoulder(0.25 * s, -0.5, 0.02));
      break;
    case 'abs_03':
      draft.legs[1] = draft.floorLeg(1, 1.15 - 0.51 * t, 1.5 - 0.13 * t);
      break;
    case 'abs_04':
      draft.legs = [bent(-1), bent(1)];
      draft.arms[0] = reachBack(draft);
      break;
    default:
      draft.legs[1] = draft.floorLeg(1, 1.15 - t, 1.7 * (1 - t));
      draft.arms[0] = reachBack(draft);
  }
}

function crunch(draft: Draft): void {
  const { has, is, t } = draft;
  // A crunch only rounds the back; a sit-up goes on until the trunk is upright.
  const short = draft.family('crunch');
  const curl = (short ? 0.24 : 1.12) * t;
  // The sit-up rounds most on its way, 0.65 at t = 0.5 but 0.3 at the end, while a crunch keeps
  // rounding up to 0.75.
  draft.curve = short ? 0.75 * t : 0.3 * t + 0.5 * Math.sin(Math.PI * t);
  draft.body([0, 0.14, 0], {
    up: [0, Math.sin(curl), -Math.cos(curl)],
    front: [0, Math.cos(curl), Math.sin(curl)],
  });
  draft.plant(0.18, 0.53, upward);
  if (is('gekruist')) {
    draft.hands((s) => ({
      wrist: draft.fromShoulder(-0.09 * s, -0.12, s < 0 ? 0.19 : 0.165),
      hint: draft.local(0.7 * s, -1, 0.35),
    }));
    for (const arm of draft.arms) Object.assign(arm, { palm: mul(draft.front, -1), curl: 0 });
  } else if (has('db')) {
    draft.hands((s) => draft.fromShoulder(0.12 * s, -0.15, 0.12));
    draft.load = { kind: 'db', at: draft.wrists };
  } else {
    draft.hands((s) => ({
      wrist: draft.fromShoulder(0.1 * s, 0.18, -0.13),
      hint: draft.local(s, 0.3, 0),
    }));
    for (const arm of draft.arms) Object.assign(arm, { palm: draft.front, curl: 0 });
  }
}

export const floorCore: Rule = (draft) => {
  const { t, family } = draft;
  draft.lie(true);
  if (family('crunch', 'situp')) crunch(draft);
  else if (family('legraise')) {
    const [angle, bend] = draft.is('Bent') ? [0.58 + 0.95 * t, 1.05] : [0.19 + 1.06 * t, 0.035];
    draft.legs = [draft.floorLeg(-1, angle, bend), draft.floorLeg(1, angle, bend)];
  } else if (family('reversecrunch')) {
    draft.body([0, 0.14, 0], headAway);
    // The pelvis gets its own frame and rolls up to 0.55 radians while the trunk stays flat, so
    // the hips curl without the shoulders.
    const roll = 0.55 * t;
    draft.pelvis = {
      up: [0, -Math.sin(roll), -Math.cos(roll)],
      front: [0, Math.cos(roll), -Math.sin(roll)],
    };
    draft.legs = [
      draft.floorLeg(-1, 1.25 + 0.35 * t, 1.35),
      draft.floorLeg(1, 1.25 + 0.35 * t, 1.35),
    ];
  } else deadBug(draft);
};

// --- On the side ------------------------------------------------------------

/** The upper knee rests on the lower one. */
function stackKnees(draft: Draft, lower: Side, thigh: Vec): [lower: Vec, upper: Vec] {
  const knee = add(draft.hipJoint(lower), mul(thigh, body.thigh));
  const hip = draft.hipJoint(lower === 1 ? -1 : 1);
  // Aims at a point 0.14 above the lower knee, then goes exactly one thigh length that way, so the
  // leg doesn't stretch. The thigh passed in must have length 1.
  const above = unit(sub(add(knee, [0, 0.14, 0]), hip));
  return [knee, add(hip, mul(above, body.thigh))];
}

export const sidePlanks: Rule = (draft) => {
  const knees = draft.is('knie');
  // So high that the upper arm stands upright on the forearm.
  const slope = knees ? 0.328 : 0.324;
  const contact = knees ? 0.42 : 0.84;
  const [sin, cos] = [Math.sin(slope), Math.cos(slope)];
  const up: Vec = [0, sin, -cos];
  const facing: Vec = [1, 0, 0];
  // The hip is found from the point of contact upward. With straight legs its height is 0.085 +
  // 0.844 * 0.318, about 0.354.
  const hip: Vec = knees
    ? add(add([0, 0.085, contact], mul(up, body.thigh)), mul([0, cos, sin], body.hip))
    : [0, 0.085 + 0.844 * sin, contact - 0.844 * cos];
  draft.body(hip, { up, front: facing });

  // The left forearm carries, flat on the floor.
  const support = draft.armAlong(1, [0, -1, 0], [1, -0.04, -0.2]);

  // The supporting arm and the knees are taken at the top of the move, before the hips are lowered
  // below, and so serve as fixed points.
  const [lower, above] = stackKnees(draft, 1, mul(draft.up, -1));
  if (draft.family('sidebridge')) {
    // At t = 0 the hips hang 0.12 lower and at t = 1 they are back on the line. Aiming the trunk
    // at the saved shoulder keeps it over the forearm, so the support still fits.
    const held = draft.shoulder;
    const rest = 1 - draft.t;
    const low = add(hip, [0, -0.12 * rest, 0.02 * rest]);
    draft.body(low, { up: unit(sub(held, low)), front: facing });
  }

  if (knees) {
    // They stay where they are while the hips sink.
    const shin = unit([-0.8, -0.045, 0.6]);
    draft.legs = [
      draft.legAlong(-1, sub(above, draft.hipJoint(-1)), shin),
      draft.legAlong(1, sub(lower, draft.hipJoint(1)), shin),
    ];
    for (const leg of draft.legs) draft.hangFoot(leg, 0.7);
  } else {
    draft.feet((s) => [0.012 * s, 0.068, contact]);
    for (const leg of draft.legs) Object.assign(leg, { footUp: [0, 0, -1], footFront: facing });
  }
  draft.arms = [draft.arm(-1, draft.fromHip(-0.245, 0.05, 0.05), mul(draft.right, -1)), support];
  draft.props.push({ kind: 'mat', at: [0, 0.004, -0.05] });
};

/** On the right side, the head on the lower hand. */
export const sideRotation: Rule = (draft) => {
  draft.body([0, 0.25, 0], { up: [0, 0, 1], front: [1, 0, 0] });
  const shin: Vec = [-Math.sin(0.35), 0, -Math.cos(0.35)];
  const [lower, above] = stackKnees(draft, -1, [Math.sin(0.7), 0, -Math.cos(0.7)]);
  const leg = (sign: Side, knee: Vec) => ({
    sign,
    hip: draft.hipJoint(sign),
    knee,
    ankle: add(knee, mul(shin, body.shin)),
  });
  draft.legs = [leg(-1, lower), leg(1, above)];
  for (const one of draft.legs) draft.hangFoot(one);
  const angle = 1.55 * draft.t;
  const forearm: Vec = [Math.cos(angle), Math.sin(angle), 0];
  draft.arms = [
    {
      ...draft.armAlong(-1, [0.19, -0.025, 0.98], [0, 0.6, -0.8], upward),
      palm: upward,
      curl: 0.35,
    },
    draft.armAlong(1, [0.1, -0.06, -0.99], forearm, forearm),
  ];
};

/** Face down, the hands rising in a Y or a W. */
export const proneRaises: Rule = (draft) => {
  draft.body([0, 0.14, 0], { up: [0, 0, -1], front: [0, -1, 0] });
  const foot = proneFoot([0, -Math.sin(0.131), Math.cos(0.131)]);
  draft.legs = [
    { ...draft.floorLeg(-1, -0.131), ...foot },
    { ...draft.floorLeg(1, -0.131), ...foot },
  ];
  draft.scapular = true;
  const bent = draft.is('W-');
  // Face down, a negative distance in front is upward: the hands rise from 0.05 to 0.26 above
  // shoulder level.
  draft.hands((s) => ({
    wrist: draft.fromShoulder((bent ? 0.4 : 0.46) * s, bent ? 0.07 : 0.38, -0.05 - 0.21 * draft.t),
    hint: bent ? draft.local(s, -0.3, -0.4) : draft.local(s, 0.2, -0.4),
  }));
};

// --- One straight line on hands, forearms, knees or heels -------------------

/** The heels of somebody who carries the body on the toes. */
const onToesPitch = 1.15;

interface Line {
  /** Of the body above the floor. */
  angle: number;
  /** Where the hands are. */
  height: number;
  depth: number;
}

function lineOf(draft: Draft): Line {
  // Order matters: the families return first, and what is left is treated as a push-up, with feet
  // raised, hands raised or on the floor. With raised feet the angle goes from -0.01 to -0.21,
  // below 0 because the shoulders are then lower than the feet.
  const { t, has, is, family } = draft;
  const line = (angle: number, height: number, depth: number): Line => ({ angle, height, depth });
  if (family('wallpush')) return line(1.22 - 0.17 * t, 1.36, 0.5);
  if (family('overtri')) return line(0.78 - 0.38 * t, 0.95, 0.44);
  if (family('inverted'))
    return has('suspension') ? line(0.66 + 0.28 * t, 0.86, 0.5) : line(0.2 + 0.28 * t, 0.86, 0.5);
  // The sway is a whole sine period, so it ends where it began and the move can repeat without a
  // jump.
  if (family('plank'))
    return line((is('knie') ? 0.31 : 0.185) + 0.005 * Math.sin(2 * Math.PI * t), 0, 0);
  if (family('scapula')) return line(0.34 - 0.035 * t, 0, 0);
  if (family('rollout')) return line(0.6 - 0.42 * t, 0.105, 0.47 + 0.44 * t);
  if (is('voeten')) return line(-0.01 - 0.2 * t, 0.03, 0.66);
  if (has('bench')) return line(0.56 - 0.2 * t, 0.43, 0.66);
  return is('knie') ? line(0.5 - 0.27 * t, 0.03, 0.3) : line(0.3 - 0.19 * t, 0.03, 0.66);
}

function kneelOnLine(draft: Draft): void {
  const shin: Vec = [0, -0.036, -body.shin];
  const leg = (side: Side) => ({
    ...draft.legAlong(side, mul(draft.up, -1), shin),
    ...proneFoot(shin),
  });
  draft.legs = [leg(-1), leg(1)];
  // Thighs carry on the line of the trunk, so the knees land at a height of their own; the whole
  // figure is then moved until the lower knee is at 0.066.
  draft.shift([0, 0.066 - Math.min(...draft.legs.map(({ knee }) => knee[1])), 0]);
}

function standOnHeels(draft: Draft, depth: number, angle: number): void {
  const foot = tilt(Math.PI / 2 - angle);
  for (const leg of draft.legs) {
    leg.footUp = foot.up;
    leg.footFront = mul(foot.front, -1);
    // The heel is the fixed point on the floor; the ankle is built back from it along the tilted
    // foot, and the knee is solved again because the ankle moved.
    const heel: Vec = [leg.ankle[0], 0, depth];
    leg.ankle = add(add(heel, mul(leg.footUp, body.ankle)), mul(leg.footFront, body.heel));
    draft.bendKnee(leg, draft.front);
  }
}

export const supported: Rule = (draft) => {
  const { t, has, is, family } = draft;
  const { angle, height, depth } = lineOf(draft);
  const inverted = family('inverted');
  const onKnees = is('knie') || family('rollout');
  const kneePush = family('pushup') && onKnees;
  const feetUp = family('pushup') && is('voeten');
  const footDepth = family('wallpush') ? -0.4 : family('overtri') ? -1.02 : -0.7;
  const onToes = !onKnees && !inverted && !family('wallpush');
  // Height of the bench under the toes; the bench added below uses the same 0.44 and has to change
  // with it.
  const floor = feetUp ? 0.44 : 0;
  const pitch = onToesPitch + (feetUp ? 0.2 : 0);
  const toeLift = ballPivot(pitch);
  const base = kneePush ? 0.066 : onToes ? floor + body.ankle + toeLift[1] : body.ankle;
  const long = kneePush ? 0.43 : onKnees ? 0.47 : 0.845;
  // Feet on their toes are higher than flat ones; the shoulders stay where they are.
  const sin = Math.sin(angle) - (onToes ? toeLift[1] / (long + body.trunk) : 0);
  // Taken from the corrected sine, so that the direction keeps length 1. The base rises by
  // toeLift[1] and the sine loses toeLift[1] / (long + body.trunk); over that full length the two
  // cancel out, which leaves the shoulder height unchanged.
  const cos = Math.sqrt(1 - sin * sin);
  draft.body([0, base + long * sin, footDepth + long * cos], {
    up: [0, sin, cos],
    front: inverted ? [0, cos, -sin] : [0, -cos, sin],
  });
  draft.feet((s) => [0.14 * s, base, footDepth], inverted ? draft.front : [0, -1, 0]);
  if (inverted && has('suspension'))
    for (const leg of draft.legs) Object.assign(leg, { footUp: upward, footFront: [0, 0, -1] });
  else if (inverted) standOnHeels(draft, footDepth, angle + 0.25);
  if (onToes) for (const leg of draft.legs) Object.assign(leg, pitched(pitch), { toeUp: upward });
  // Needs the trunk's direction and moves the figure, so it comes after the body and before the
  // arms are solved.
  if (onKnees) kneelOnLine(draft);

  const apart = is('Diamond') ? 0.055 : is('Smalle') ? 0.12 : is('Brede') ? 0.36 : 0.25;
  // Facing up instead of down swaps left and right in x; without this sign the arms would cross.
  const mirrored = draft.right[0] < 0 ? -1 : 1;
  const beside = is('Smalle', 'Diamond');
  draft.hands((s) => {
    const wrist: Vec = [apart * s * mirrored, height, depth];
    if (beside) return { wrist, hint: draft.local(0.3 * s, -1, 0) };
    if (!family('overtri')) return wrist;
    const along = unit(sub(wrist, draft.shoulderPoint(s)));
    return { wrist, hint: [0.1 * s, -along[2], along[1]] };
  });

  if (family('overtri')) Object.assign(draft, { headUp: draft.up, headFront: draft.front });
  else if (family('plank'))
    draft.arms = [
      draft.armAlong(-1, [0, -1, 0], [0, 0, 1]),
      draft.armAlong(1, [0, -1, 0], [0, 0, 1]),
    ];
  else if (family('scapula')) {
    draft.scapular = true;
    draft.hands((s) => ({ wrist: [0.24 * s, 0.055, 0.63], hint: draft.local(0.2 * s, -1, 0) }));
  } else if (family('rollout')) draft.props.push({ kind: 'wheel', at: draft.wrists });
  else if (feetUp) draft.bench([0, 0.44, -0.84], [0, 0.44, -0.56], 0.8);
  else if (family('pushup') && has('bench')) draft.bench([0, 0.4, 0.48], [0, 0.4, 0.8], 1);
  else if (family('wallpush')) draft.props.push({ kind: 'wall', at: [0, 1.1, 0.5825] });

  if (has('suspension')) {
    const anchor: Vec = [0, 2.1, -1];
    // At t = 0 the hands are 0.52 from the shoulders, straight toward the anchor; at t = 1 they
    // have been pulled in close to the chest. The strap ends are read from the wrists after this.
    draft.hands((s) => {
      const from = draft.shoulderPoint(s);
      const start = add(from, mul(unit(sub(anchor, from)), 0.52));
      return add(start, mul(sub(draft.fromShoulder(0.2 * s, -0.06, 0.15), start), t));
    });
    const [a, b] = draft.arms.map(({ wrist }) => wrist);
    draft.props.push({ kind: 'suspension', a: a!, b: b!, anchor });
  } else if (has('rack')) {
    draft.props.push({ kind: 'rackbar', at: [0, inverted ? 0.97 : height, depth] });
  }
  draft.emptyHanded = true;
};
