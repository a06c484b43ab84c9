/*
 * Turns a pose, given as points and directions in world space, into local turns and positions for
 * the bones of a loaded skeleton. The constructor records the skeleton at rest; `apply` then
 * places the trunk, the arms and the legs, parent before child, and keeps world placings in
 * `#posed` for the bones below. Once an arm is laid along its pose, its hand is pulled step by
 * step to what it grips or rests on. The solved arms stay in `#arms`, from which `missing` and
 * `props` read, so both depend on the last pose applied.
 */
import { Bone, type Object3D, Quaternion, Vector3 } from 'three';
import type { Arm, Leg, PoseRecord, Prop } from '../poses/record';
import {
  across,
  add,
  clamp,
  cross,
  distance,
  dot,
  joint,
  len,
  mid,
  mul,
  ramp,
  sub,
  unit,
  type Vec,
} from '../poses/vectors';
import { foot, footForward } from './foot';
import { type Grip, type Pin, solveGrip } from './grip';
import {
  about,
  aimed,
  bendOf,
  bodyFrame,
  closestOn,
  exactly,
  ezBarRise,
  frame,
  rollBetween,
  rolled,
  times,
  turned,
  undone,
  upward,
  vec,
} from './turns';

const trunk = ['root', 'pelvis', 'spine_01', 'spine_02', 'spine_03', 'neck_01', 'Head'];
const limbs = ['clavicle', 'upperarm', 'lowerarm', 'hand', 'thigh', 'calf', 'foot', 'ball'];
const needed = [...trunk, ...limbs.flatMap((name) => [`${name}_l`, `${name}_r`])];

/** How far the joints of a finger bend in a fist, and how much each finger bends of that. */
const bends = { finger: [0.65, 1.25, 0.85], thumb: [0.5, 0.6, 0.4] } as const;
const fingers = { index: 0.92, middle: 1, ring: 1, pinky: 1.05 } as const;
/** More than this no forearm turns; the shoulder does the rest. */
const mostTwist = 1.65;
const ahead: Vec = [0, 0, 1];

interface Placed {
  turn: Quaternion;
  at: Vec;
}
/**
 * `turn` and `at` are the bone's rest in world space; `local` and `offset` are the same relative
 * to its parent.
 */
interface Rest extends Placed {
  bone: Bone;
  local: Quaternion;
  offset: Vec;
  parent: string;
}
/**
 * `arm` is the arm as it was last laid, which after a pull differs from the one in the pose.
 */
interface Solved {
  grip: Grip;
  hand: Vec;
  arm: Arm;
}

const letter = (sign: number): 'l' | 'r' => (sign < 0 ? 'r' : 'l');

/** Puts the poses on the skeleton of a character. */
export class Rig {
  readonly #rest = new Map<string, Rest>();
  readonly #posed = new Map<string, Placed>();
  readonly #above: Object3D;
  readonly #hips: Vec;
  /** Directions that are fixed to a bone, at rest facing the world's. */
  readonly #marks = new Map<string, Vec>();
  readonly #fists = new Map<string, Vec>();
  readonly #twists: boolean;
  readonly #arms: [Solved?, Solved?] = [];

  constructor(scene: Object3D) {
    const bones = new Map<string, Bone>();
    scene.traverse((node) => {
      if (node instanceof Bone) bones.set(node.name, node);
    });
    for (const name of needed)
      if (!bones.has(name)) throw new Error(`Skeleton misses bone ${name}`);
    // The feet are scaled before the world matrices are taken, so the rest positions below them
    // already include it.
    for (const name of ['foot_l', 'foot_r']) bones.get(name)!.scale.setScalar(foot.scale);
    scene.updateWorldMatrix(true, true);
    for (const [name, bone] of bones)
      this.#rest.set(name, {
        bone,
        local: bone.quaternion.clone(),
        offset: vec(bone.position),
        turn: bone.getWorldQuaternion(new Quaternion()),
        at: vec(bone.getWorldPosition(new Vector3())),
        parent: bone.parent!.name,
      });
    this.#above = bones.get('root')!.parent!;
    this.#hips = mid(this.#rest.get('thigh_l')!.at, this.#rest.get('thigh_r')!.at);
    this.#twists = bones.has('lowerarm_twist_01_l') && bones.has('lowerarm_twist_01_r');
    const faces: [string, Vec][] = [
      ['upperarm', ahead],
      ['thigh', [0, 0, -1]],
      ['foot', upward],
      ['hand', ahead],
    ];
    // Taking the rest turn off a world direction gives it as the bone sees it. Turned with the
    // bone's present turn, it then tells which way that face points now.
    for (const side of ['l', 'r'])
      for (const [name, way] of faces)
        this.#marks.set(
          `${name}_${side}`,
          turned(way, undone(this.#restOf(`${name}_${side}`).turn)),
        );
  }

  /** Poses every bone; hands go to what they hold. */
  apply(pose: PoseRecord, palmsUp: boolean): void {
    this.#posed.clear();
    this.#posed.set(this.#above.name, {
      turn: this.#above.getWorldQuaternion(new Quaternion()),
      at: vec(this.#above.getWorldPosition(new Vector3())),
    });
    this.#trunk(pose);
    for (const index of [0, 1] as const) {
      this.#arm(pose, index, pose.arms[index], palmsUp);
      const pin = this.#arms[index]!.grip.pin;
      // `#arm` has to run first: the pin comes from its grip, and the distance is measured from
      // the hand it placed.
      if (pin) this.#pull(pose, index, pin, palmsUp);
    }
    for (const leg of pose.legs) this.#leg(pose, leg);
  }

  /** How far each hand is from what it should hold or rest on. */
  missing(pose: PoseRecord): [right: number, left: number] {
    const far = (index: 0 | 1): number => {
      const pin = this.#arms[index]?.grip.pin;
      return pin ? len(this.#missing(pose, index, pin)) : 0;
    };
    return [far(0), far(1)];
  }

  #restOf = (name: string): Rest => this.#rest.get(name)!;
  #at = (name: string): Placed => this.#posed.get(name)!;

  /** How a bone would lie if it only followed its parent. */
  #natural(name: string): Placed {
    const { parent, local, offset } = this.#restOf(name);
    // `#posed` is emptied at each `apply`, so the parent must have been put first.
    const above = this.#at(parent);
    return { turn: times(above.turn, local), at: add(above.at, turned(offset, above.turn)) };
  }

  /**
   * Takes a turn and a position in world space and stores them on the bone relative to its parent.
   * Without `at` the bone keeps its rest offset, so its distance from the parent does not change.
   */
  #put(name: string, turn: Quaternion, at?: Vec): void {
    const { bone, parent, offset } = this.#restOf(name);
    const above = this.#at(parent);
    const back = undone(above.turn);
    bone.quaternion.copy(times(back, turn));
    const local = at ? turned(sub(at, above.at), back) : offset;
    bone.position.set(...local);
    this.#posed.set(name, { turn, at: at ?? add(above.at, turned(offset, above.turn)) });
  }

  // --- Trunk ----------------------------------------------------------------

  #trunk(pose: PoseRecord): void {
    const { up, front, hip, right, curve } = pose;
    const whole = bodyFrame(up, front);
    const rested = (name: string, turn: Quaternion) => times(turn, this.#restOf(name).turn);
    const place = (name: string, turn: Quaternion) =>
      add(hip, turned(sub(this.#restOf(name).at, this.#hips), turn));
    // Spreads the curve from -0.5 at the pelvis to 0.5 at the chest: with a curve of 0.4 the
    // pelvis turns by -0.2, the two lower spine bones by -0.08 and 0.08, and the chest by 0.2, so
    // the ends differ by the full 0.4.
    const rounded = (share: number) => times(about(right, curve * share), whole);
    this.#put('root', this.#natural('root').turn);
    if (pose.pelvis) {
      // It rolls about the lower end of the back.
      const turn = rested('pelvis', bodyFrame(pose.pelvis.up, pose.pelvis.front));
      const back = place('spine_01', whole);
      // Chosen so that the pelvis plus its turned offset lands on `back` again; the spine above
      // does not shift when the pelvis rolls.
      this.#put('pelvis', turn, sub(back, turned(this.#restOf('spine_01').offset, turn)));
    } else {
      const low = rounded(-0.5);
      this.#put('pelvis', rested('pelvis', low), place('pelvis', low));
    }
    this.#put('spine_01', rested('spine_01', rounded(-0.2)));
    this.#put('spine_02', rested('spine_02', rounded(0.2)));
    const chest = rounded(0.5);
    this.#put('spine_03', rested('spine_03', chest));
    // Without a direction of its own the head rises a little toward upright: when the chest's up
    // direction lies level, the shares 0.72 and 0.28 lift it by about 21 degrees.
    const head = bodyFrame(
      pose.headUp ?? unit(add(mul(turned(upward, chest), 0.72), mul(upward, 0.28))),
      pose.headFront ?? turned(ahead, chest),
    );
    this.#put('neck_01', rested('neck_01', chest.clone().slerp(head, 0.5)));
    this.#put('Head', rested('Head', head));
    if (this.#rest.has('ponytail')) this.#hangHair();
  }

  /** It hangs down as far as the head lets it. */
  #hangHair(): void {
    const { turn } = this.#natural('ponytail');
    const up = turned(upward, turn);
    // The length of the cross product is the sine of the tilt and `up[1]` its cosine, so `atan2`
    // gives the whole angle, and the hair swings 62% of it. With the sine near zero, upright or
    // upside down, there is no clear axis and the hair just follows the head.
    const axis = cross(up, upward);
    const lean = len(axis);
    const swing =
      lean > 0.01 ? about(unit(axis), 0.62 * Math.atan2(lean, up[1])) : new Quaternion();
    this.#put('ponytail', times(swing, turn));
  }

  // --- Arms -----------------------------------------------------------------

  #arm(pose: PoseRecord, index: 0 | 1, arm: Arm, palmsUp: boolean): void {
    const { up, front, right, hip } = pose;
    const own = pose.arms[index];
    const side = letter(arm.sign);
    const name = (bone: string) => `${bone}_${side}`;

    // The collarbone follows a shoulder that slides.
    const slid = sub(own.shoulder, add(pose.shoulder, mul(right, arm.sign * 0.193)));
    const upperRest = sub(this.#restOf(name('upperarm')).at, this.#hips);
    const shoulder = add(add(hip, turned(upperRest, bodyFrame(up, front))), slid);
    const collar = this.#natural(name('clavicle'));
    this.#put(name('clavicle'), aimed(collar.turn, unit(sub(shoulder, collar.at))));

    const along = unit(sub(arm.elbow, arm.shoulder));
    const forearm = unit(sub(arm.wrist, arm.elbow));
    const inside = arm.crease && across(arm.crease, along);
    const crease = inside && dot(inside, inside) > 1e-4 ? inside : undefined;
    const mark = this.#marks.get(name('upperarm'))!;
    const swung = aimed(this.#natural(name('upperarm')).turn, along);
    let upper = swung;
    if (crease) upper = rolled(upper, along, mark, crease, exactly);
    else {
      // A straight arm has no bend to roll by, so the roll starts from a steady direction. For a
      // hanging arm the cross product points forward; where the arm runs along `right` and the
      // product vanishes, `front` takes over.
      const plain = add(cross(along, right), mul(front, Math.abs(dot(along, right))));
      upper = rolled(upper, along, mark, plain, exactly);
      upper = rolled(upper, along, mark, bendOf(along, forearm), [0.2, 0.5]);
    }

    const grip = solveGrip(pose, index, along, forearm, palmsUp);
    const fold = crease && unit(cross(along, unit(crease)));
    const lower = (): { low: Quaternion; hand: Quaternion; twist: number } => {
      // `#natural` reads the placed upper arm, so that must be put before the forearm is worked
      // out, and again after it has rolled.
      this.#put(name('upperarm'), upper);
      let low = this.#natural(name('lowerarm')).turn;
      // Bends about the hinge of the crease first, which leaves `aimed` only the remainder. The
      // clamp keeps rounding from pushing the cosine past 1, where `acos` gives NaN.
      if (fold) low = times(about(fold, Math.acos(clamp(dot(along, forearm), -1, 1))), low);
      low = aimed(low, forearm);
      const hand = times(low, this.#restOf(name('hand')).local);
      const twist = grip.hand
        ? rollBetween(hand, grip.hand, forearm, this.#marks.get(name('hand'))!)
        : 0;
      return { low, hand, twist };
    };
    let solved = lower();
    // A twist of 2 leaves 0.35 for the upper arm, which rolls about its own length; the forearm
    // and the hand are then solved anew on it.
    if (Math.abs(solved.twist) > mostTwist) {
      const rest = solved.twist - Math.sign(solved.twist) * mostTwist;
      upper = times(about(along, rest), upper);
      solved = lower();
    }
    if (this.#rest.has(name('upperarm_root'))) {
      // The skin of the shoulder shows half of the arm's roll.
      const roll = rollBetween(swung, upper, along, mark);
      this.#put(name('upperarm_root'), times(about(along, roll / 2), swung));
    }
    const twist = clamp(solved.twist, -mostTwist, mostTwist);
    // With twist bones the forearm itself stays unturned and the twist bone takes the whole twist.
    // Without them the forearm takes 55% and the wrist makes up the rest.
    if (this.#twists) {
      this.#put(name('lowerarm'), solved.low);
      this.#put(name('lowerarm_twist_01'), times(about(forearm, twist), solved.low));
    } else this.#put(name('lowerarm'), times(about(forearm, 0.55 * twist), solved.low));
    this.#put(name('hand'), grip.hand ?? solved.hand);
    this.#arms[index] = { grip, hand: this.#at(name('hand')).at, arm };
    this.#close(side, grip);
  }

  #close(side: string, { curl, kind }: Grip): void {
    const bend = (finger: string, angles: readonly number[], share: number) => {
      angles.forEach((angle, place) => {
        const rest = this.#rest.get(`${finger}_0${place + 1}_${side}`);
        rest?.bone.quaternion.copy(times(rest.local, about([1, 0, 0], angle * share)));
      });
    };
    for (const [finger, share] of Object.entries(fingers)) bend(finger, bends.finger, curl * share);
    // It lies flat beside a hand that carries the body.
    bend('thumb', bends.thumb, kind === 'support' ? -0.9 : curl);
  }

  /** The middle of what the closing fingers hold, as the hand sees it. */
  #fist(side: 'l' | 'r', curl: number): Vec {
    const key = `${side}${curl.toFixed(3)}`;
    const known = this.#fists.get(key);
    if (known) return known;
    const centres = (['index', 'middle', 'ring'] as const).map((finger) => {
      let turn = new Quaternion();
      let at: Vec = [0, 0, 0];
      // Walks through the same joint turns as `#close`, but from a hand at the origin without a
      // turn, so the result holds wherever the hand is. The tip has no bend of its own, hence the
      // 0.
      const points = ['01', '02', '03', '04_leaf'].map((part, place) => {
        const { local, offset } = this.#restOf(`${finger}_${part}_${side}`);
        at = add(at, turned(offset, turn));
        const angle = curl * (bends.finger[place] ?? 0) * fingers[finger];
        turn = times(times(turn, local), about([1, 0, 0], angle));
        return at;
      });
      return roundCentre(points[0]!, points[1]!, points[3]!);
    });
    const centre = mul(centres.reduce(add), 1 / centres.length);
    this.#fists.set(key, centre);
    return centre;
  }

  #gripPoint(index: 0 | 1): Vec {
    const { grip, arm, hand } = this.#arms[index]!;
    const side = letter(arm.sign);
    return add(hand, turned(this.#fist(side, grip.curl), this.#at(`hand_${side}`).turn));
  }

  #palmPoint(index: 0 | 1): Vec {
    const { arm, hand } = this.#arms[index]!;
    const side = letter(arm.sign);
    const long = len(this.#restOf(`middle_01_${side}`).offset);
    // With 0.1 from the wrist to the middle knuckle this is 0.06 along the hand and 0.028
    // sideways, mirrored by the arm's sign.
    const palm: Vec = [arm.sign * 0.28 * long, 0.6 * long, 0];
    return add(hand, turned(palm, this.#at(`hand_${side}`).turn));
  }

  /** What is missing between a hand and where it must be. */
  #missing(pose: PoseRecord, index: 0 | 1, pin: Pin): Vec {
    if ('plane' in pin) {
      const { point, normal } = pin.plane;
      // Only the part along the normal counts, so the hand may rest anywhere on the plane.
      return mul(normal, -dot(sub(this.#palmPoint(index), point), normal));
    }
    const grip = this.#gripPoint(index);
    if ('line' in pin) {
      const { at, axis, half } = pin.line;
      const along = unit(axis);
      // The hand may hold the bar anywhere up to `half` from its middle; beyond that, the end of
      // the bar is the goal.
      const far = clamp(dot(sub(grip, at), along), -half, half);
      return sub(add(at, mul(along, far)), grip);
    }
    if ('path' in pin) {
      const { path } = pin;
      // Each point is paired with the next, so a path needs at least two points: `reduce` has no
      // starting value.
      const nearest = path
        .slice(1)
        .map((end, place) => closestOn(path[place]!, end, grip))
        .reduce((best, next) => (distance(next, grip) < distance(best, grip) ? next : best));
      return sub(nearest, grip);
    }
    const { centre, normal, radius, arc } = pin.circle;
    const around = unit(normal);
    let out = across(sub(grip, centre), around);
    if (dot(out, out) < 1e-8) out = across(pose.front, around);
    out = unit(out);
    if (arc) {
      const [from, to, least, most] = arc;
      // The angle is measured from `from` toward `to`: with limits 0 and 1, a hand at -0.3 goes to
      // `from` itself.
      const angle = clamp(Math.atan2(dot(out, to), dot(out, from)), least, most);
      out = add(mul(from, Math.cos(angle)), mul(to, Math.sin(angle)));
    }
    return sub(add(centre, mul(out, radius)), grip);
  }

  /** Brings the hand there step by step: as the arm turns, so does the hand. */
  #pull(pose: PoseRecord, index: 0 | 1, pin: Pin, palmsUp: boolean): void {
    const own = pose.arms[index];
    const upper = distance(own.shoulder, own.elbow);
    const lower = distance(own.elbow, own.wrist);
    // Just short of the full length, so the elbow keeps a slight bend and a side to bend to.
    const reach = 0.998 * (upper + lower);
    let stretched = false;
    for (let pass = 0; pass < 12; pass++) {
      const missing = this.#missing(pose, index, pin);
      if (len(missing) < 0.001) return;
      const { hand, arm } = this.#arms[index]!;
      const { at: shoulder } = this.#at(`upperarm_${letter(own.sign)}`);
      // The first pass goes the whole way; later ones go 70%, as each new arm also turns the hand
      // and so moves its grip point.
      let wrist = add(hand, mul(missing, pass === 0 ? 1 : 0.7));
      const away = sub(wrist, shoulder);
      if (len(away) > reach) {
        // A goal out of reach gets the arm stretched toward it once; if the next step is out of
        // reach again, the search ends.
        if (stretched) return;
        stretched = true;
        wrist = add(shoulder, mul(away, reach / len(away)));
      }
      const line = unit(away);
      // The elbow goes opposite the crease if the pose gives one, otherwise to the side where it
      // is now. A hint along the line of the arm gives no side, so then the elbow of the pose
      // decides, and after that the front of the body.
      let hint = own.crease ? mul(own.crease, -1) : across(sub(arm.elbow, shoulder), line);
      if (dot(hint, hint) < 1e-6) hint = across(sub(own.elbow, own.shoulder), line);
      if (dot(hint, hint) < 1e-6) hint = pose.front;
      const elbow = joint(shoulder, wrist, upper, lower, hint);
      this.#arm(pose, index, { ...arm, shoulder, elbow, wrist }, palmsUp);
    }
  }

  // --- Legs -----------------------------------------------------------------

  #leg({ right, front }: PoseRecord, leg: Leg): void {
    const side = letter(leg.sign);
    const name = (bone: string) => `${bone}_${side}`;
    const along = unit(sub(leg.knee, leg.hip));
    const shin = unit(sub(leg.ankle, leg.knee));
    const back = this.#marks.get(name('thigh'))!;
    // For a standing leg this points straight back, as the thigh's mark does at rest. Where the
    // leg runs along `right` the product vanishes and `front` decides.
    const plain = sub(cross(right, along), mul(front, Math.abs(dot(along, right))));
    let thigh = aimed(this.#natural(name('thigh')).turn, along);
    thigh = rolled(thigh, along, back, plain, exactly);
    thigh = rolled(thigh, along, back, bendOf(along, shin));
    this.#put(name('thigh'), thigh);
    const calf = aimed(this.#natural(name('calf')).turn, shin);

    const normal = unit(leg.footUp ?? upward);
    const forward = footForward(leg);
    const { turn: foot0 } = this.#restOf('foot_l');
    // Keeps the slope that the foot's bone has at rest, whatever the sole stands on: with a slope
    // of 0.8 level and 0.6 down, `toes` is 0.8 of `forward` minus 0.6 of the normal.
    const slope = turned(upward, foot0);
    const run = Math.hypot(slope[0], slope[2]);
    const toes = unit(add(mul(forward, run), mul(normal, slope[1])));
    const mark = this.#marks.get(name('foot'))!;
    const following = times(calf, this.#restOf(name('foot')).local);
    const planted =
      footFrame(mark, toes, normal) ?? rolled(aimed(following, toes), toes, mark, normal);
    const twist = rollBetween(following, planted, shin, turned([1, 0, 0], undone(foot0)));
    // The calf takes up to half of the foot's twist. Twists of π and -π are the same turn but
    // their halves are opposite, so the share is weighed by a ramp between 2 and π.
    const share = 0.5 * twist * ramp(Math.PI, 2, Math.abs(twist));
    this.#put(name('calf'), times(about(shin, share), calf));
    this.#put(
      name('foot'),
      times(about(normal, leg.sign * foot.yaw), planted),
      sub(leg.ankle, mul(normal, foot.drop)),
    );
    this.#toes(leg, normal, forward);
  }

  /** Its parent is scaled, so it is placed here. */
  #toes(leg: Leg, normal: Vec, forward: Vec): void {
    const side = letter(leg.sign);
    const { bone, local, offset } = this.#restOf(`ball_${side}`);
    const above = this.#at(`foot_${side}`);
    // three.js multiplies a child's position by its parent's scale, which `#natural` leaves out.
    // The scale therefore goes in here and is divided out again where the position is written.
    let at = add(above.at, turned(mul(offset, foot.scale), above.turn));
    let turn = times(above.turn, local);
    if (leg.toeUp) {
      const shoe = shoeFrame(leg.sign, normal, forward);
      const up = turned(leg.toeUp, undone(shoe));
      const bend = Math.atan2(up[2], up[1]);
      const crease = add(
        sub(leg.ankle, mul(normal, foot.sole)),
        turned([0, foot.flexHeight, foot.flex], shoe),
      );
      const hinge = about(turned([1, 0, 0], shoe), bend);
      turn = times(hinge, turn);
      // The toes hinge at the crease of the shoe and not at their own joint, so their position
      // moves along with their turn.
      at = add(crease, turned(sub(at, crease), hinge));
    }
    const back = undone(above.turn);
    bone.quaternion.copy(times(back, turn));
    bone.position.set(...mul(turned(sub(at, above.at), back), 1 / foot.scale));
    this.#posed.set(`ball_${side}`, { turn, at });
  }

  // --- What the hands hold --------------------------------------------------

  /** The apparatus of the pose that was put on last, moved to where the hands are. */
  props({ arms, up, props }: PoseRecord): Prop[] {
    const wrists = arms.map(({ wrist }) => wrist) as [Vec, Vec];
    const grips = this.#arms.map((solved) => solved?.grip) as [Grip?, Grip?];
    const grasps = grips.map((grip) => grip && grip.kind !== 'free' && grip.kind !== 'support');
    // A hand that grasps counts from the middle of its fist, another from its wrist joint. Before
    // the first `apply` the pose's own wrists are used, so the props keep their places.
    const hands = ([0, 1] as const).map((index) =>
      grasps[index] ? this.#gripPoint(index) : (this.#arms[index]?.hand ?? wrists[index]),
    ) as [Vec, Vec];
    const between = mid(...wrists);
    const middle = mid(...hands);
    const same = (a: Vec | undefined, b: Vec | undefined): boolean =>
      a !== undefined && b !== undefined && distance(a, b) < 1e-6;
    const handAt = (point: Vec | undefined): 0 | 1 | undefined =>
      same(point, wrists[0]) ? 0 : same(point, wrists[1]) ? 1 : undefined;
    // A point at a wrist goes with that hand; one within 0.12 of the middle between the wrists
    // moves as that middle does. The wrists are tested first, since in a close grip they lie
    // within 0.12 too.
    const follow = (point: Vec): Vec => {
      const index = handAt(point);
      if (index !== undefined) return hands[index];
      return distance(point, between) < 0.12 ? add(point, sub(middle, between)) : point;
    };
    const both = Boolean(grasps[0] && grasps[1]);

    return props.map((prop) => {
      const { kind, a, b, at, hold } = prop;
      if (kind === 'landmine' && !prop.length && (grasps[0] || grasps[1])) {
        // The sleeve ends just past the farther hand.
        const along = unit(sub(b!, a!));
        const far = Math.max(
          ...hands.map((hand, index) => (grasps[index] ? dot(sub(hand, a!), along) : 0)),
        );
        return { ...prop, b: add(a!, mul(along, far + 0.06)) };
      }
      const stays =
        prop.fixed ||
        ['rackbar', 'wall', 'landmine', 'kettlebell'].includes(kind) ||
        (hold && hold !== 'cup' && hold !== 'arch');
      if (stays) return prop;

      const moved: Prop = {
        ...prop,
        ...(at && { at: follow(at) }),
        ...(a && { a: follow(a) }),
        ...(b && { b: follow(b) }),
      };
      const holder = handAt(at);
      const axis = holder === undefined ? undefined : grips[holder]?.axis;
      if (kind === 'ezbar' && both) {
        const along = unit(prop.axis ?? [1, 0, 0]);
        const rise = across(upward, along);
        // Half the distance between the hands, measured along the bar, sets how far its middle is
        // shifted from theirs. A vertical bar has no `rise` and keeps the place it got from
        // `follow`.
        const half = Math.abs(dot(sub(hands[1], hands[0]), along)) / 2;
        if (dot(rise, rise) > 1e-4) moved.at = sub(middle, mul(unit(rise), ezBarRise(half)));
      } else if (hold === 'cup' && both) {
        const along = unit(prop.axis ?? up);
        moved.at = sub(mid(this.#palmPoint(0), this.#palmPoint(1)), mul(along, 0.0715));
        moved.axis = along;
      } else if (kind === 'suspension') {
        if (same(a, wrists[0]) && grips[0]?.axis) moved.aAxis = grips[0].axis;
        if (same(b, wrists[1]) && grips[1]?.axis) moved.bAxis = grips[1].axis;
      } else if (axis && ((kind === 'db' && !hold && !prop.vertical) || kind === 'stirrup')) {
        moved.axis = axis;
      } else if (kind === 'cable' && handAt(b) !== undefined) {
        const grip = props.some((other) => other.kind === 'stirrup' && same(other.at, b));
        // With a stirrup in that hand the cable ends 0.075 short of it, on the line back to `a`.
        if (grip) moved.b = add(moved.b!, mul(unit(sub(a!, moved.b!)), 0.075));
      }
      return moved;
    });
  }
}

/** The middle of the circle through three points; halfway when they lie in a line. */
function roundCentre(a: Vec, b: Vec, c: Vec): Vec {
  const [ab, ac] = [sub(b, a), sub(c, a)];
  const normal = cross(ab, ac);
  const size = 2 * dot(normal, normal);
  if (size < 1e-12) return mid(a, c);
  // For (0,0,0), (2,0,0) and (0,2,0) the normal is (0,0,4), `size` is 32 and `toward` is
  // (32,32,0), which puts the centre at (1,1,0).
  const toward = add(mul(cross(normal, ab), dot(ac, ac)), mul(cross(ac, normal), dot(ab, ab)));
  return add(a, mul(toward, 1 / size));
}

/** The shoe round a foot: its toes point a little farther outward. */
export const shoeFrame = (sign: number, normal: Vec, forward: Vec): Quaternion =>
  times(bodyFrame(normal, forward), about(upward, sign * foot.toeOut));

/** Lays a foot's bone along `toes` and its upper side along the sole's normal. */
function footFrame(mark: Vec, toes: Vec, normal: Vec): Quaternion | undefined {
  const top = unit(across(mark, upward));
  const over = unit(across(normal, toes));
  // A square far below 1 means that no direction was left: the mark runs along the bone, or the
  // normal along the toes. The caller then aims and rolls the foot instead.
  if (dot(top, top) < 0.5 || dot(over, over) < 0.5) return undefined;
  return times(
    frame(cross(toes, over), toes, over),
    undone(frame(cross(upward, top), upward, top)),
  );
}
