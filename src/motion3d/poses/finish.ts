/*
 * Turns a posed draft into one with equipment: it corrects the feet for a step, brings the hands
 * to a shared load, then adds weights, landmine, cables, bands and cuff to draft.props. The choice
 * depends on the exercise's equipment, its family and sometimes words in its name. Each stage
 * reads the limbs as the previous one left them, so anything that moves a hand or foot must come
 * before the props attached to it. The draft is changed in place and nothing is returned.
 */
import { ballPivot, type Draft, pitched } from './draft';
import { stepHeight } from './isolation';
import { body, type Load, type Prop } from './record';
import { add, cross, mid, mix, mul, sub, unit, type Vec } from './vectors';

const ahead: Vec = [0, 0, 1];
const upward: Vec = [0, 1, 0];

/**
 * A calf raise lifts the whole figure, hands included. The other two cases move only the ankles
 * and solve the knees again, so the hip stays where the rule put it.
 */
function standOnStep(draft: Draft): void {
  if (draft.family('calf')) draft.shift([0, stepHeight, 0]);
  else if (draft.family('seatedcalf'))
    for (const leg of draft.legs) {
      leg.ankle = add(leg.ankle, [0, stepHeight, 0]);
      draft.bendKnee(leg);
    }
  else if (draft.family('squat')) {
    // The heels stand on the wedge.
    const pitch = Math.asin(0.0355 / 0.2145);
    for (const leg of draft.legs) {
      // Height and depth start afresh from a flat foot and only x is kept, so a lift the rule gave
      // the ankle does not add to the pivot.
      leg.ankle = add([leg.ankle[0], body.ankle, 0], ballPivot(pitch));
      draft.bendKnee(leg);
      Object.assign(leg, pitched(pitch), { toeUp: upward });
    }
  }
}

/** One dumbbell or plate in both hands. */
function holdTogether(draft: Draft): void {
  const { t, has, family } = draft;
  const between = draft.wrists;
  // A function rather than a value, because it must read the arms after draft.hands has replaced
  // them.
  const forearms = (): Vec => {
    const [right, left] = draft.arms.map(({ wrist, elbow }) => sub(wrist, elbow));
    return unit(add(right!, left!));
  };
  if (family('overtri') && has('db') && !draft.one) {
    draft.hands((s) => ({
      wrist: draft.at(between, 0.045 * s, 0, 0),
      hint: draft.local(0.45 * s, 1, 0),
    }));
    for (const arm of draft.arms) arm.crease = draft.local(-0.45 * arm.sign, 0, -1);
    const fingers = mul(draft.front, -1);
    // The midpoint is read again here, since arm() may have pulled a wrist back to within its
    // reach.
    draft.load = { kind: 'db', at: draft.wrists, axis: forearms(), hold: 'cup', fingers };
  } else if (family('pullover') && has('db')) {
    draft.hands((s) => draft.at(between, 0.045 * s, 0, 0));
    draft.load = { kind: 'db', at: between, axis: forearms(), hold: 'cup', fingers: draft.up };
  } else if (family('front') && has('plates')) {
    const angle = 1.5 * t;
    // The plate swings up before the trunk: at t = 0 it is 0.42 below the shoulders and 0.2 ahead,
    // at t = 1 only 0.03 below and 0.5 ahead.
    const at = draft.fromShoulder(0, -0.42 * Math.cos(angle), 0.2 + 0.3 * Math.sin(angle));
    draft.hands((s) => draft.at(at, 0.175 * s, 0, -0.11));
    draft.load = { kind: 'plate', at, axis: draft.front, hold: 'rim' };
  } else if (family('crunch') && has('db')) {
    const at = draft.fromShoulder(0, -0.13, 0.245);
    draft.hands((s) => draft.at(at, 0.055 * s, 0, 0));
    draft.load = { kind: 'db', at, axis: draft.right };
  }
}

/**
 * The order decides when an exercise lists several items: a bar comes before dumbbells, and
 * dumbbells before plates. A landmine's bar is left to placeLandmine.
 */
function usualLoad({ has, family, wrists, emptyHanded }: Draft): Load | undefined {
  if (emptyHanded) return undefined;
  if (has('bar', 'ez') && !has('landmine'))
    return { kind: has('ez') ? 'ezbar' : 'bar', at: wrists };
  if (has('db')) return { kind: 'pair' };
  if (has('plates') && !family('legext', 'legcurl', 'calf')) return { kind: 'plate', at: wrists };
  return undefined;
}

/**
 * The first match wins. Names are compared with their case, hence both spellings of hammer. The
 * rows named first get the world's ahead, which stays level while draft.front tips with the trunk.
 */
function handleAxis(draft: Draft): Vec {
  if (draft.is('Single-arm dumbbell row', 'Chest-supported')) return ahead;
  const forward =
    draft.is('hammer', 'Hammer', 'Neutrale', 'squeeze') ||
    draft.family('raise', 'hinge', 'triceps', 'reversefly', 'lunge', 'stepup');
  if (forward) return draft.front;
  return draft.family('fly', 'skull', 'rotation') ? draft.up : draft.right;
}

function placeLoad(draft: Draft): void {
  const load = draft.load ?? usualLoad(draft);
  if (!load) return;
  const { kind, ...more } = load;
  if (kind !== 'pair') {
    // The spread comes last, so an axis given by the load replaces the default.
    draft.props.push({ kind, axis: draft.right, ...more });
    return;
  }
  const axis = load.axis ?? handleAxis(draft);
  // A pair becomes one dumbbell per working hand; a resting side gets none.
  for (const { sign, wrist } of draft.arms)
    if (draft.active(sign)) draft.props.push({ kind: 'db', ...more, at: wrist, axis });
}

function placeLandmine(draft: Draft): void {
  // Drops what placeLoad or the rule added, since the landmine brings its own bar and plates.
  // Dumbbells stay. This assigns a new array, so a reference to draft.props taken earlier goes
  // stale.
  draft.props = draft.props.filter(({ kind }) => kind !== 'plate' && kind !== 'bar');
  if (draft.family('bentrow')) {
    const pivot: Vec = [0, 0.06, -1.3];
    const length = 1.85;
    const angle = 0.34 + 0.2 * draft.t;
    const along: Vec = [0, Math.sin(angle), Math.cos(angle)];
    // The bar leads and the hands follow. At 1.65 from the pivot the grip rises from about 0.61 at
    // t = 0 to 0.91 at t = 1, while it swings back from z 0.26 to 0.12.
    const collar = add(pivot, mul(along, length - 0.2));
    draft.plant(0.27, 0, ahead);
    draft.hands((s) => ({
      wrist: add(collar, [0.09 * s, 0.06, 0]),
      hint: draft.local(0.15 * s, -0.6, -1),
    }));
    const [a, b] = draft.arms.map(({ wrist }) => wrist);
    draft.props.push(
      { kind: 'landmine', a: pivot, b: add(pivot, mul(along, length)), length, plates: 'end' },
      { kind: 'lmhandle', at: collar, axis: along, drop: -0.06 },
      { kind: 'handle', a: a!, b: b! },
    );
    return;
  }
  const pivot: Vec = [0, 0.06, 1.3];
  let end = draft.has('db') ? draft.arms[1].wrist : draft.wrists;
  if (!draft.one && !draft.has('db')) {
    // One hand behind the other along the bar.
    const along = unit(sub(end, pivot));
    const held = end;
    draft.hands((s) => add(held, mul(along, 0.03 * s)));
    // Read again so that the bar ends between the hands as they were really placed.
    end = draft.wrists;
  }
  draft.props.push({ kind: 'landmine', a: pivot, b: end });
}

/**
 * Where the cable starts. Special cases come first, then pulleys at the side, then those in the
 * middle, behind or ahead. The order matters: a one-sided press returns early, so press further
 * down means both arms.
 */
function pulley(draft: Draft): Vec {
  const { has, is, family, one } = draft;
  const shoulder = draft.shoulder[1];
  if (draft.chopAnchor) return draft.chopAnchor;
  if (family('press') && one) return [0.55, shoulder - 0.12, -1];
  if (family('pulldown') && has('rope')) return [0, 2.3, 0.7];
  if (family('triceps') && has('low') && one) return [0.32, 0.1, 0.95];
  const beside =
    family('pallof', 'rotation', 'abduct', 'raise', 'overhead') ||
    (family('biceps') && is('Hoge')) ||
    (family('triceps') && is('Cross-body'));
  if (beside) {
    // High wins over low, and without either the pulley sits a little under the shoulder. A
    // rotation at mid height, for example, gets x -1, shoulder less 0.28 and z 0.5.
    const height = has('high')
      ? family('biceps')
        ? shoulder
        : 1.9
      : has('low')
        ? 0.1
        : shoulder - (family('rotation') ? 0.28 : 0.15);
    return [
      family('biceps', 'overhead') ? 1 : family('abduct') ? -0.42 : -1,
      height,
      family('abduct') ? 0.3 : family('overhead') ? 0 : family('rotation') ? 0.5 : 0.22,
    ];
  }
  const behind = family('overtri', 'press', 'fly', 'skull') || is('arm achter', 'pull-through');
  const depth = behind
    ? -1.05
    : family('kickback')
      ? 0.48
      : family('triceps')
        ? 0.45
        : family('crunch')
          ? 0.9
          : 1.25;
  return [0, has('high') ? 2.1 : has('low') ? 0.1 : shoulder, depth];
}

function placeCables(draft: Draft): void {
  const { has, family } = draft;
  const { props, arms } = draft;
  const from = pulley(draft);
  const [{ wrist: right }, { wrist: left }] = arms;
  // Tested first, because here the cable pulls on the left leg and the hands hold nothing of it.
  if (has('ankle')) {
    const [, leg] = draft.legs;
    const b = add(leg.ankle, mul(leg.footFront ?? draft.front, 0.036));
    props.push({ kind: 'cable', a: from, b });
  } else if (draft.one || (family('raise') && has('low'))) {
    props.push({ kind: 'cable', a: from, b: left }, { kind: 'stirrup', at: left, toward: from });
  } else if (has('double')) {
    for (const { sign, wrist } of arms) {
      // Each hand has its own pulley on its own side, so the shared starting point goes unused.
      const a: Vec = [1.1 * sign, 1.4, -0.35];
      props.push({ kind: 'cable', a, b: wrist }, { kind: 'stirrup', at: wrist, toward: a });
    }
  } else if (has('rope')) {
    // Hands beside the ears leave the middle of the rope before the forehead.
    const far = family('facepull') ? 0.22 : 0.1;
    const junction = add(draft.wrists, mul(unit(sub(from, draft.wrists)), far));
    props.push({ kind: 'cable', a: from, b: junction });
    for (const { wrist } of arms) props.push({ kind: 'rope', a: junction, b: wrist });
  } else {
    props.push({ kind: 'cable', a: from, b: draft.wrists }, { kind: 'handle', a: right, b: left });
  }
}

const isHipBand = (draft: Draft): boolean =>
  draft.family('bridge', 'kickback', 'lateral', 'clam', 'abduct');

/** A closed band round both legs, above the knees or below them. */
function hipBand(draft: Draft): Prop {
  const below = draft.is('Monster');
  // Seven tenths down the thigh, or three tenths down the shin.
  const [right, left] = draft.legs.map(({ hip, knee, ankle }) =>
    below ? mix(knee, ankle, 0.3) : mix(hip, knee, 0.7),
  );
  const { hip, knee, ankle } = draft.legs[1];
  const along = unit(below ? sub(ankle, knee) : sub(knee, hip));
  const front = unit(cross(draft.right, along));
  return { kind: 'band', a: right!, b: left!, loop: true, front, radius: 0.082 };
}

/** From the bar to a loop under the feet. */
function assistingBand(draft: Draft): Prop[] {
  // Feet without axes of their own count as flat. The points lie 0.08 ahead of the ankle, one
  // under the sole and one on top of the foot.
  const points = draft.legs.map(({ ankle, footUp = upward, footFront = ahead }) => {
    const over = add(ankle, mul(footFront, 0.08));
    return { sole: sub(over, mul(footUp, 0.1)), top: add(over, mul(footUp, 0.045)) };
  });
  const [right, left] = [points[0]!, points[1]!];
  const tops = mid(right.top, left.top);
  return [
    { kind: 'band', a: [0, 2.03, 0.045], b: tops },
    {
      kind: 'band',
      loop: true,
      a: sub(right.top, mul(draft.right, 0.03)),
      b: add(left.top, mul(draft.right, 0.03)),
      front: unit(sub(mid(right.sole, left.sole), tops)),
      radius: 0.075,
    },
  ];
}

/** From a post to a loop round both forefeet. */
function toeBands(draft: Draft): Prop[] {
  const post: Vec = [0, 0.1, 1.35];
  const [right, left] = draft.legs.map(({ ankle, footUp = upward, footFront = ahead }) =>
    add(sub(ankle, mul(footUp, 0.03)), mul(footFront, 0.13)),
  );
  // Carries the two strands 0.09 beyond the feet on the outside, so they run past the loop's ends.
  const apart = mul(unit(sub(left!, right!)), 0.09);
  const front = unit(draft.legs[1].footUp ?? upward);
  return [
    { kind: 'band', a: post, b: sub(right!, apart), anchored: true },
    { kind: 'band', a: post, b: add(left!, apart), anchored: true },
    { kind: 'band', loop: true, a: right!, b: left!, front, radius: 0.062 },
  ];
}

function bands(draft: Draft): Prop[] {
  const { family } = draft;
  const [{ wrist: right }, { wrist: left }] = draft.arms;
  // Comes before the families below, so these exercises never get a band in the hands.
  if (isHipBand(draft)) return [hipBand(draft)];
  if (family('reversefly')) return [{ kind: 'band', a: right, b: left }];
  if (family('pullup')) return assistingBand(draft);
  if (family('tibialis')) return toeBands(draft);
  if (family('pallof'))
    return [
      { kind: 'band', a: [-1, draft.shoulder[1] - 0.15, 0.16], b: draft.wrists, anchored: true },
      { kind: 'handle', a: right, b: left },
    ];
  // Both strands start from the same point behind the figure, and only the one with the negative
  // sign is marked as anchored.
  if (family('overtri'))
    return draft.arms.map(({ sign, wrist }) => ({
      kind: 'band',
      a: [0, 0.1, -0.85],
      b: wrist,
      ...(sign < 0 && { anchored: true }),
    }));
  const fromBar = family('triceps');
  const held = draft.arms.filter(({ sign }) => draft.active(sign));
  return [
    ...(fromBar ? [{ kind: 'rackbar', at: [0, 2.03, 0.3] } as const] : []),
    ...held.map(({ sign, wrist }): Prop => {
      // Triceps bands hang from the bar overhead; the remaining ones come up from the floor beside
      // the feet.
      const a: Vec = fromBar ? [0.06 * sign, 2.03, 0.3] : [0.18 * sign, 0.05, 0];
      return { kind: 'band', a, b: wrist };
    }),
  ];
}

/** Puts the load and the apparatus where the body of a finished rule wants them. */
export function finish(draft: Draft): void {
  const { has } = draft;
  if (has('step')) standOnStep(draft);
  holdTogether(draft);
  placeLoad(draft);
  if (has('landmine')) placeLandmine(draft);
  if (has('low', 'high', 'adjustable')) placeCables(draft);
  if (has('band')) draft.props.push(...bands(draft));
  if (has('ankle')) {
    const { ankle, footUp } = draft.legs[1];
    draft.props.push({ kind: 'cuff', at: ankle, axis: footUp ?? upward });
  }
}
