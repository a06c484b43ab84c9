/*
 * Decides how one hand lies in the world for a given pose, how far its fingers curl and, where it
 * applies, what the rig pins it to. The entry point at the end wraps pose and arm in a Hand and
 * tries three solvers in turn: something that pulls, something that is held, and last a hand that
 * rests or hangs free. The first two answer undefined when they find nothing, the last one always
 * answers. Most steps build a direction across the palm, take out what runs along the forearm, and
 * turn the result into a rotation. Nothing is kept between calls.
 */
import type { Quaternion } from 'three';
import type { Arm, PoseRecord, Prop, PropKind } from '../poses/record';
import {
  across,
  add,
  clamp,
  cross,
  distance,
  dot,
  len,
  mid,
  mul,
  ramp,
  sub,
  unit,
  type Vec,
} from '../poses/vectors';
import {
  about,
  closestOn,
  ezBarPiece,
  ezBarPoints,
  facing,
  frame,
  handFrame,
  times,
  turned,
  upward,
} from './turns';

/** Where the rig pulls a hand: on a straight piece, a circle, a bent bar or a flat surface. */
export type Pin =
  | { line: { at: Vec; axis: Vec; half: number } }
  | {
      /**
       * With an arc, just a part of the circle counts: two directions that span its plane, then
       * the first and the last angle.
       */
      circle: {
        centre: Vec;
        normal: Vec;
        radius: number;
        arc?: readonly [Vec, Vec, number, number];
      };
    }
  | { path: readonly Vec[] }
  | { plane: { point: Vec; normal: Vec } };

/**
 * Without a hand the forearm's direction is kept, and without a pin nothing pulls the hand into
 * place.
 */
export interface Grip {
  /** How the hand lies in the world; a free hand goes on from the forearm. */
  hand?: Quaternion;
  curl: number;
  kind: PropKind | 'support' | 'free';
  /** Across the palm. */
  axis?: Vec;
  pin?: Pin;
}

/**
 * Curl goes from 0, an open hand, to 1, a closed one. Hooked, cupped and racked holds use values
 * in between.
 */
const fist = 1;
const relaxed = 0.3;
const flat = 0;
const ahead: Vec = [0, 0, 1];
/**
 * A squared length: a limit of 0.04 means a length of 0.2. It is tested before a direction is
 * normalised, because a vector close to zero has no usable direction.
 */
const square = (v: Vec): number => dot(v, v);
const level = ([x, , z]: Vec): Vec => [x, 0, z];

/** What every way of holding looks at. */
class Hand {
  readonly wrist: Vec;
  /**
   * The midpoint of both wrists, the same for either hand, by which a weight held by two hands is
   * recognised.
   */
  readonly middle: Vec;
  constructor(
    readonly pose: PoseRecord,
    readonly index: number,
    readonly arm: Arm,
    readonly upper: Vec,
    readonly forearm: Vec,
    readonly palmsUp: boolean,
  ) {
    this.wrist = arm.wrist;
    this.middle = mid(pose.arms[0].wrist, pose.arms[1].wrist);
  }
  get sign(): number {
    return this.arm.sign;
  }
  /**
   * These three are arrow fields, not methods, so that they still work when the solvers
   * destructure them from a hand.
   */
  is = (...families: PoseRecord['family'][]): boolean => families.includes(this.pose.family);
  isNear = (point: Vec | undefined, most: number): boolean =>
    point !== undefined && distance(point, this.wrist) < most;
  find = (test: (prop: Prop) => boolean): Prop | undefined => this.pose.props.find(test);
  /** The palm faces `palm`; the fingers go on from the forearm unless they are told otherwise. */
  palmTo(palm: Vec, fingers = this.forearm): Quaternion {
    return handFrame(this.sign, this.across(palm, fingers), fingers);
  }
  across(palm: Vec, fingers = this.forearm): Vec {
    // Not the imported across, which takes the part along a direction out of a vector. This one is
    // the cross product that gives the axis through the fist, mirrored by the sign. Palm and
    // fingers must not be parallel, or it vanishes.
    return unit(cross(mul(palm, this.sign), fingers));
  }
}

// --- Cables, ropes, bands and straps ----------------------------------------

function puller(hand: Hand): { rope: boolean; strap: boolean; from: Vec } | undefined {
  // A rope counts by its end b, a strap by either end. A cable or an open band counts by b, and a
  // band that isn't anchored also by a.
  const { find, isNear } = hand;
  const rope = find(({ kind, b }) => kind === 'rope' && isNear(b, 0.02));
  const line = find(
    ({ kind, a, b, loop, anchored }) =>
      (kind === 'cable' || (kind === 'band' && !loop)) &&
      (isNear(b, 0.02) || (kind === 'band' && !anchored && isNear(a, 0.02))),
  );
  const strap = find(
    ({ kind, a, b }) => kind === 'suspension' && (isNear(a, 0.02) || isNear(b, 0.02)),
  );
  // Where the pull comes from: the strap's anchor, else the far end of the rope, else the end of
  // the line that is not in this hand.
  const from = strap?.anchor ?? rope?.a ?? (isNear(line?.b, 0.02) ? line?.a : line?.b);
  return from && { rope: Boolean(rope), strap: Boolean(strap), from };
}

/**
 * The palm of a curl faces the shoulder. With the arm nearly straight that direction runs along
 * the forearm and fades, so between lengths of 0.5 and 0.2 a second one, taken from the upper arm,
 * replaces it.
 */
function palmOfCurl({ pose, arm, upper, forearm }: Hand): Vec {
  const shoulder = across(mul(unit(sub(arm.elbow, arm.shoulder)), -1), forearm);
  const bent = ramp(0.2, 0.5, len(shoulder));
  let straight = across(cross(upper, pose.right), forearm);
  if (square(straight) < 0.04) straight = across(pose.up, forearm);
  return add(mul(unit(shoulder), bent), mul(unit(straight), 1 - bent));
}

function pulled(hand: Hand): Grip | undefined {
  const line = puller(hand);
  if (!line) return undefined;
  const { pose, arm, forearm, sign, is, palmsUp } = hand;
  let palm: Vec;
  if (is('biceps') && !/hammer/i.test(pose.name)) palm = palmOfCurl(hand);
  else if (is('fly')) palm = mul(cross(pose.up, unit(sub(arm.wrist, arm.shoulder))), -sign);
  else {
    // The default palm, which the exercises below replace. It is also the first fallback when
    // their own direction runs along the forearm.
    const inward = across(mul(pose.right, -sign), forearm);
    let usual = inward;
    if (is('pullover')) usual = across([0, -1, 0], forearm);
    else if (is('overtri')) usual = across(pose.front, forearm);
    else if (is('triceps') && !line.rope)
      usual = pose.crossBody
        ? across(sub(mul(inward, 0.6), mul(upward, 0.8)), forearm)
        : across(mul(pose.front, -1), forearm);
    // Two fallbacks in a row, since the forearm can run along one of these directions but not
    // along both.
    if (square(usual) < 1e-4) usual = inward;
    if (square(usual) < 1e-4) usual = across(pose.front, forearm);
    // In these the palm keeps its usual direction wherever the line comes from.
    const steady =
      line.rope ||
      line.strap ||
      is('row', 'pulldown', 'press', 'overhead', 'facepull', 'carry', 'biceps');
    // Here the hand pushes against the line, so the palm turns its back to the pull.
    const away = is('pullover', 'overtri') || (is('triceps') && !palmsUp);
    const pull = across(unit(sub(line.from, hand.wrist)), forearm);
    // The length of pull is the sine of the angle between line and forearm. A line at right angles
    // gives 1 and decides the palm alone; below 0.25 it says too little and the usual palm stays.
    const share = steady ? 0 : ramp(0.25, 0.6, len(pull));
    palm = add(mul(unit(pull), away ? -share : share), mul(unit(usual), 1 - share));
  }
  // The two blended directions can cancel each other out.
  if (square(palm) < 1e-6) palm = pose.front;
  palm = unit(across(palm, forearm));
  return {
    hand: hand.palmTo(palm),
    axis: hand.across(palm),
    curl: fist,
    kind: line.rope ? 'rope' : 'handle',
  };
}

// --- Weights, bars and handles ----------------------------------------------

const weights: readonly PropKind[] = ['db', 'kettlebell', 'plate'];

function heldThing(hand: Hand): { prop: Prop; shared: boolean } | undefined {
  const { wrist, middle, pose, find, isNear } = hand;
  // On the bar means less than 0.9 along it from its centre and less than 0.06 away from its line.
  const onBar = ({ at, axis = pose.right }: Prop): boolean => {
    if (!at) return false;
    const along = unit(axis);
    const away = sub(wrist, at);
    return Math.abs(dot(away, along)) < 0.9 && len(across(away, along)) < 0.06;
  };
  const onPiece = ({ a, b }: Prop, most: number): boolean =>
    a !== undefined && b !== undefined && distance(closestOn(a, b, wrist), wrist) <= most;
  // Without a stated hold, a weight is shared when it is centred between the wrists but not in
  // this hand. With wrists 0.2 apart it is 0.1 from each, inside the range of 0.03 to 0.16. A
  // stated hold allows 0.4 from the middle.
  const shared = find(({ kind, at, hold }) => {
    if (!at || !weights.includes(kind)) return false;
    const off = distance(at, middle);
    return hold ? off < 0.4 : !isNear(at, 0.03) && isNear(at, 0.16) && off < 0.05;
  });
  if (shared) return { prop: shared, shared: true };
  // The order is the priority: each test goes through all props before the next one starts, so a
  // weight or bar wins over a handle wherever they stand in the list.
  const tests: ((prop: Prop) => boolean)[] = [
    (prop) =>
      ([...weights, 'bar', 'ezbar', 'wheel'].includes(prop.kind) && isNear(prop.at, 0.08)) ||
      (['bar', 'ezbar', 'wheel', 'plate'].includes(prop.kind) && onBar(prop)),
    (prop) =>
      (prop.kind === 'handle' && (isNear(prop.a, 0.02) || isNear(prop.b, 0.02))) ||
      (prop.kind === 'post' && onPiece(prop, 0.08)),
    ({ kind, at }) =>
      kind === 'rackbar' &&
      at !== undefined &&
      at[1] - wrist[1] > -0.05 &&
      at[1] - wrist[1] < 0.17 &&
      Math.abs(at[2] - wrist[2]) < 0.08,
    (prop) =>
      prop.kind === 'landmine' &&
      (isNear(prop.b, 0.06) || (prop.length !== undefined && onPiece(prop, 0.06))),
  ];
  for (const test of tests) {
    const prop = find(test);
    if (prop) return { prop, shared: false };
  }
  return undefined;
}

/**
 * The direction along the handle, of length one. Which way it points is arbitrary for most props,
 * so callers settle the sign themselves.
 */
function handleOf(prop: Prop, { pose, wrist }: Hand): Vec {
  const { kind, a, b, at, axis = pose.right } = prop;
  if (kind === 'landmine') return unit(sub(a!, b!));
  if (prop.vertical || kind === 'rackbar') return pose.right;
  if (a && b) return unit(sub(b, a));
  if (kind !== 'ezbar') return unit(axis);
  const [from, to] = ezBarPiece(at!, unit(axis), wrist);
  const piece = unit(sub(to, from));
  // Keeps the bent piece pointing the way the whole bar does, whichever of its ends comes first.
  return dot(piece, axis) < 0 ? mul(piece, -1) : piece;
}

function pinOf(prop: Prop, handle: Vec, { pose }: Hand): Pin | undefined {
  const { kind, a, b, at, axis, hold } = prop;
  // Measured from the end a, not from the middle, so the reach goes 0.12 past b.
  if (kind === 'landmine')
    return { line: { at: a!, axis: unit(sub(b!, a!)), half: distance(a!, b!) + 0.12 } };
  // Comes before the holds, so a kettlebell gets this upright arc over its top whatever its hold
  // is.
  if (kind === 'kettlebell')
    return {
      circle: {
        centre: add(at!, [0, 0.02, 0]),
        normal: ahead,
        radius: 0.06,
        arc: [[1, 0, 0], upward, 0.35, Math.PI - 0.35],
      },
    };
  if (hold === 'hook')
    return { circle: { centre: add(at!, [0, 0.095, 0]), normal: upward, radius: 0.07 } };
  if (hold === 'rim') return { circle: { centre: at!, normal: axis ?? pose.front, radius: 0.14 } };
  if (kind === 'ezbar') return { path: ezBarPoints(at!, axis ?? pose.right) };
  // A loose dumbbell or bar gets no pin; what is left below is fixed or a rack bar.
  if (!prop.fixed && kind !== 'rackbar') return undefined;
  const half =
    kind === 'rackbar'
      ? 0.68
      : kind === 'bar'
        ? 0.6
        : kind === 'post'
          ? distance(a!, b!) / 2
          : 0.06;
  return {
    line: { at: at ?? mid(a!, b!), axis: kind === 'rackbar' ? [1, 0, 0] : handle, half },
  };
}

/** No wrist bends back farther than this. */
const mostBent = 1.3;

function eased(hand: Quaternion, forearm: Vec): Quaternion {
  const fingers = turned(upward, hand);
  // Rounding can push the product just past 1, where acos gives NaN.
  const bend = Math.acos(clamp(dot(fingers, forearm), -1, 1));
  if (bend <= mostBent) return hand;
  // Turns back by the excess alone: a bend of 1.5 is turned by 0.2 and ends at 1.3.
  return times(about(unit(cross(fingers, forearm)), bend - mostBent), hand);
}

/** Under the head of a dumbbell, round the rim of a plate, or side by side. */
function heldTogether(hand: Hand, prop: Prop, pin: Pin | undefined): Grip {
  const { pose, sign, forearm, wrist, middle } = hand;
  const { kind, at, hold } = prop;
  if (hold === 'cup') {
    const handle = unit(prop.axis ?? pose.up);
    let fingers = across(prop.fingers ?? sub(at!, pose.shoulder), handle);
    // Fingers that would run along the handle give no direction. The front replaces them, and up
    // replaces the front when that runs along the handle too.
    for (const other of [pose.front, pose.up])
      if (square(fingers) < 1e-4) fingers = across(other, handle);
    const axis = unit(cross(mul(handle, sign), unit(fingers)));
    const turn = hand.is('pullover')
      ? facing(handFrame(sign, axis, forearm), sign, axis, handle, 1.05)
      : handFrame(sign, axis, undefined, handle);
    return { hand: eased(turn, forearm), curl: 0.62, kind, axis, ...(pin && { pin }) };
  }
  if (hold === 'rim') {
    const normal = unit(prop.axis ?? pose.front);
    const inward = unit(across(sub(at!, wrist), normal));
    // The tangent of the rim where the hand is. It has two directions, and the check below takes
    // the one that lets the fingers point to the front.
    let axis = unit(cross(normal, inward));
    let turn = handFrame(sign, axis, undefined, inward);
    if (dot(turned(upward, turn), pose.front) < 0) {
      axis = mul(axis, -1);
      turn = handFrame(sign, axis, undefined, inward);
    }
    return { hand: turn, curl: fist, kind, axis, ...(pin && { pin }) };
  }
  let axis = across(sub(middle, wrist), forearm);
  if (hold === 'hook') {
    const out = level(sub(wrist, at!));
    // Round a hook the axis follows the circle. A wrist right above or below the centre has no
    // outward direction and keeps the axis toward the other hand.
    if (square(out) > 1e-4) axis = cross(upward, unit(out));
    if (dot(axis, pose.front) < 0) axis = mul(axis, -1);
  }
  return finished(hand, prop, axis, pin, hold === 'hook' ? 0.8 : fist);
}

/** Lays the palm round the handle, with the fingers going on from the forearm where they can. */
function finished(hand: Hand, prop: Prop, across_: Vec, pin: Pin | undefined, curl: number): Grip {
  const { pose, sign, forearm, palmsUp, is } = hand;
  // An axis that ran along the forearm has vanished by now, so one square to forearm and front
  // stands in.
  const axis = unit(square(across_) < 1e-6 ? cross(forearm, pose.front) : across_);
  const plain = handFrame(sign, axis, forearm);
  const dumbbell = prop.kind === 'db' || prop.kind === 'kettlebell';
  // A bar pushed down by the triceps is the one case that ignores the forearm: the palm is told to
  // face down the body, and no fingers are given.
  const turn =
    prop.kind === 'landmine' || is('pullover')
      ? facing(plain, sign, axis, forearm, 0.87)
      : is('triceps') && !dumbbell && !palmsUp
        ? handFrame(sign, axis, undefined, mul(pose.up, -1))
        : plain;
  return { hand: turn, curl, kind: prop.kind, axis, ...(pin && { pin }) };
}

function held(hand: Hand): Grip | undefined {
  const thing = heldThing(hand);
  if (!thing) return undefined;
  const { prop } = thing;
  const { pose, sign, forearm, upper, is, palmsUp } = hand;
  const { right, up, front } = pose;
  const handle = handleOf(prop, hand);
  const pin = pinOf(prop, handle, hand);
  // Zero counts as positive, so a product with it can't wipe out an axis.
  const side = (value: number): number => (value < 0 ? -1 : 1);
  if (prop.hold === 'rack') {
    // The handle's own direction cancels out here. A handle along right gives minus right for sign
    // 1 and plus right for sign -1, so both hands mirror each other.
    const axis = mul(handle, -side(dot(handle, right)) * sign);
    return {
      hand: handFrame(sign, axis, upward),
      curl: 0.9,
      kind: prop.kind,
      axis,
      ...(pin && { pin }),
    };
  }
  if (thing.shared) return heldTogether(hand, prop, pin);
  if (pose.arnold) {
    // Half a turn over the lift: at t 0 the axis is right times sign, at 0.5 it is minus front, at
    // 1 it is the opposite of the start.
    const angle = Math.PI * pose.t;
    const axis = sub(mul(right, sign * Math.cos(angle)), mul(front, Math.sin(angle)));
    return finished(hand, prop, across(axis, forearm), pin, fist);
  }

  // A handle that is neither across nor upright is treated as pointing to the front.
  const isAcross = Math.abs(dot(handle, right)) >= 0.6;
  const isUpright = !isAcross && Math.abs(dot(handle, up)) >= 0.6;
  const dumbbell = (prop.kind === 'db' || prop.kind === 'kettlebell') && !prop.vertical;
  if (dumbbell && !isAcross) {
    if (is('press', 'overhead'))
      return finished(hand, prop, across(is('overhead') ? front : up, forearm), pin, fist);
    const along = isUpright ? up : front;
    const way = side(dot(handle, along));
    // A hanging arm has both near 0, and the cross product alone gives the axis. A forearm
    // pointing sideways makes that product vanish, but beside is then near 1 and the handle's
    // direction takes over.
    const [beside, turn] = [Math.abs(dot(forearm, right)), Math.abs(dot(along, upper))];
    const axis = add(
      mul(cross(forearm, right), way * (1 - turn)),
      mul(along, way * (beside + turn)),
    );
    return finished(hand, prop, axis, pin, fist);
  }

  let way = side(dot(handle, isUpright ? up : front));
  if (is('chop')) way = side(handle[1]);
  else if (isAcross) way = side(dot(handle, right)) * -sign * (palmsUp ? -1 : 1);
  let axis = mul(handle, way);
  if (pose.supination !== undefined && isAcross) {
    // From palms up to palms down by way of the thumb.
    const from = unit(across(axis, forearm));
    // Picks the sense of rotation that passes the halfway direction. Supination 1 turns nothing,
    // 0.5 a quarter and 0 a half turn.
    const turn = side(dot(cross(from, unit(cross(forearm, right))), forearm));
    axis = turned(from, about(forearm, turn * (1 - pose.supination) * Math.PI));
  }
  const along = dot(axis, forearm);
  // How much of the handle's slant along the forearm survives: all of it for a bar, none for a
  // landmine. A dumbbell keeps it up to 0.4 and loses it by 0.8.
  const share = dumbbell ? ramp(0.8, 0.4, Math.abs(along)) : prop.kind === 'landmine' ? 0 : 1;
  axis = add(across(axis, forearm), mul(forearm, along * share));
  return finished(hand, prop, axis, pin, fist);
}

// --- Hands that carry the body, and free ones -------------------------------

/** The height of what is under the hand, unless that is the floor. */
function surface({ pose, wrist, is }: Hand): number | undefined {
  const bench =
    !is('bridge') &&
    pose.props.find(({ kind, a, b, width = 0.4 }) => {
      if (kind !== 'bench' || !a || !b) return false;
      const under = closestOn(a, b, wrist);
      // The wrist may be slightly below the surface, by less than 0.01, and still count as on it.
      // The default width of 0.4 allows 0.23 to either side.
      const above = wrist[1] - under[1];
      return above > -0.01 && above < 0.08 && len(level(sub(wrist, under))) < width / 2 + 0.03;
    });
  if (bench) return bench.a![1];
  const plate = pose.props.find(({ kind, at, axis }) => {
    // Just a plate lying flat can carry a hand; one without an axis is passed over.
    if (kind !== 'plate' || !at || Math.abs(axis?.[1] ?? 0) <= 0.8) return false;
    const above = wrist[1] - at[1];
    return len(level(sub(wrist, at))) < 0.16 && above > -0.01 && above < 0.1;
  });
  return plate && plate.at![1] + 0.02;
}

function floorUnder({ pose, wrist }: Hand): number {
  const mat = pose.props.find(
    ({ kind, at }) =>
      kind === 'mat' && Math.abs(wrist[0] - at![0]) < 0.36 && Math.abs(wrist[2] - at![2]) < 0.92,
  );
  // The bare floor is at height 0.
  return mat ? mat.at![1] + 0.006 : 0;
}

function resting(hand: Hand): Grip {
  const { pose, arm, forearm, sign, is, index, wrist } = hand;
  const height = surface(hand);
  const wall = is('wallpush') ? hand.find(({ kind }) => kind === 'wall') : undefined;
  const alongBody = is('pushup', 'scapula', 'plank');
  const supports =
    alongBody ||
    is('wallpush') ||
    (is('sideplank', 'sidebridge') && index === 1) ||
    wrist[1] < 0.13 ||
    height !== undefined;
  const along = arm.fingers ?? forearm;
  const palm = arm.palm && across(arm.palm, along);
  // A palm given by the pose goes before all support rules, unless it runs along the fingers and
  // says nothing.
  if (palm && square(palm) > 1e-4)
    return { hand: hand.palmTo(unit(palm), along), curl: arm.curl ?? relaxed, kind: 'free' };
  // In a bird dog the hand with the negative sign starts on the floor and counts as reaching as
  // soon as the movement begins.
  const reaches = is('birddog') && (!supports || (sign < 0 && pose.t > 0.001));
  if (!supports && !reaches) return { curl: relaxed, kind: 'free' };

  const down: Vec = wall ? ahead : [0, -1, 0];
  let fingers = wall ? upward : across(alongBody || reaches ? pose.up : forearm, down);
  // Fingers must lie in the surface. A forearm standing nearly upright leaves too little of itself
  // there, so the front is used, and then a fixed direction.
  if (square(fingers) < 0.04) fingers = across(pose.front, down);
  if (square(fingers) < 1e-6) fingers = ahead;
  const x = mul(down, sign);
  const y = unit(fingers);
  const flatHand = frame(x, y, unit(cross(x, y)));
  if (reaches) {
    // The flat hand turns gradually to follow the arm as it lifts. No pin is returned, as it would
    // hold the hand to the floor.
    const share = ramp(0.08, 0.45, pose.t);
    const free = across(down, forearm);
    const turn =
      share > 0 && square(free) > 1e-4
        ? flatHand.clone().slerp(hand.palmTo(unit(free)), share)
        : flatHand;
    return { hand: turn, curl: flat, kind: 'free' };
  }
  // A hand on the wall is held 0.0125 in front of it. Otherwise the bench or plate found above
  // sets the height, and the mat or floor is asked when there is none.
  const plane = wall
    ? { point: [0, 0, wall.at![2] - 0.0125] as Vec, normal: [0, 0, -1] as Vec }
    : { point: [0, height ?? floorUnder(hand), 0] as Vec, normal: upward };
  return { hand: flatHand, curl: flat, kind: 'support', pin: { plane } };
}

/** How a hand holds what is under it, while its arm points as given. */
export function solveGrip(
  pose: PoseRecord,
  index: 0 | 1,
  upper: Vec,
  forearm: Vec,
  palmsUp: boolean,
): Grip {
  // The order matters: a hand at the end of a cable is settled by the pull, even when a handle is
  // also within reach.
  const hand = new Hand(pose, index, pose.arms[index], upper, forearm, palmsUp);
  return pulled(hand) ?? held(hand) ?? resting(hand);
}
