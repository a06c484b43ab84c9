// Goes over every exercise at twenty moments of its movement, on the character that people see, and
// says what no coach would let pass: npx tsx scripts/checks/figures.ts [id…]
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { Bone, Matrix4, Object3D, Vector3 } from 'three';
import { foot, footForward } from '../../src/motion3d/characters/foot';
import { palmsUp } from '../../src/motion3d/characters/palms';
import { Rig, shoeFrame } from '../../src/motion3d/characters/rig';
import { turned, vec } from '../../src/motion3d/characters/turns';
import { TavoMotion3DCore } from '../../src/motion3d/poses';
import type { Leg, PoseRecord, Prop } from '../../src/motion3d/poses/record';
import {
  across,
  add,
  clamp,
  cross,
  distance,
  dot,
  len,
  mul,
  sub,
  unit,
  type Vec,
} from '../../src/motion3d/poses/vectors';

/**
 * Dividing by 19 makes the twenty moments include both ends: 0, 0.053 and so on up to exactly 1,
 * which checkSteps asks for.
 */
const moments = Array.from({ length: 20 }, (_, index) => index / 19);
const degrees = 180 / Math.PI;

// --- The character, without a browser ---------------------------------------

interface Node {
  name: string;
  translation?: Vec;
  rotation?: [number, number, number, number];
  children?: number[];
}

/**
 * Rebuilds the skeleton from the model file and moves a sample of its skin on the processor, so
 * that the checks measure the body without drawing it. Pose it through `rig` first; `bone` and
 * `skin` then read where that pose left the bones.
 */
class Person {
  readonly scene = new Object3D();
  readonly rig: Rig;
  readonly #bones: Bone[] = [];
  readonly #inverse: Matrix4[];
  /** Every few points of the skin and the clothes. */
  readonly #points: { at: Vector3; joints: number[]; weights: number[]; part: string }[] = [];

  constructor(sex: 'female' | 'male') {
    const path = `../../public/assets/motion3d/human-${sex}.glb`;
    const file = readFileSync(fileURLToPath(new URL(path, import.meta.url)));
    // A GLB file has a header of 12 bytes, then the length and kind of the JSON chunk, then the
    // JSON from byte 20. The binary chunk has 8 such bytes of its own, so its data starts at 20 +
    // length + 8.
    const length = file.readUInt32LE(12);
    const gltf = JSON.parse(file.toString('utf8', 20, 20 + length));
    const data = file.subarray(28 + length);
    // Gives a view from the start of the accessor's buffer view. Offsets and strides of the
    // accessor itself aren't read, so the model must keep each table at the start of its view and
    // closely packed.
    const table = (index: number): DataView => {
      const { byteOffset = 0 } = gltf.bufferViews[gltf.accessors[index].bufferView];
      return new DataView(data.buffer, data.byteOffset + byteOffset);
    };
    const nodes: Node[] = gltf.nodes;
    const joints: number[] = gltf.skins[0].joints;
    // All nodes are made before any is hung under another, as children are named by index and may
    // come later in the list.
    const made = nodes.map((node, index) => {
      const part = joints.includes(index) ? new Bone() : new Object3D();
      part.name = node.name;
      if (node.translation) part.position.set(...node.translation);
      if (node.rotation) part.quaternion.set(...node.rotation);
      return part;
    });
    nodes.forEach(({ children = [] }, index) => {
      for (const child of children) made[index]!.add(made[child]!);
    });
    for (const root of gltf.scenes[0].nodes) this.scene.add(made[root]!);
    this.#bones = joints.map((index) => made[index] as Bone);
    const inverse = table(gltf.skins[0].inverseBindMatrices);
    // Each matrix is 16 floats of 4 bytes, column after column, which is also the order that
    // fromArray takes. Joint 2 thus starts at byte 128.
    this.#inverse = joints.map((_, joint) =>
      new Matrix4().fromArray(
        Array.from({ length: 16 }, (__, cell) => inverse.getFloat32((joint * 16 + cell) * 4, true)),
      ),
    );
    const body = gltf.meshes.find(({ name }: Node) => name === 'body').primitives[0].attributes;
    const [places, bones, weights] = [body.POSITION, body.JOINTS_0, body.WEIGHTS_0].map(table);
    // One point in five is enough to find a collision and keeps the run short; a smaller step is
    // more precise and slower.
    for (let point = 0; point < gltf.accessors[body.POSITION].count; point += 5) {
      const four = [0, 1, 2, 3];
      const own = four.map((place) => bones!.getUint8(point * 4 + place));
      // A point belongs to the part of its first joint, without the side: `hand_l` becomes `hand`.
      // The patterns in `hands`, `ignores` and checkResting count on these names. Weights are
      // stored as bytes, so 255 means 1.
      this.#points.push({
        at: new Vector3(
          ...([0, 4, 8].map((byte) => places!.getFloat32(point * 12 + byte, true)) as [
            number,
            number,
            number,
          ]),
        ),
        joints: own,
        weights: four.map((place) => weights!.getUint8(point * 4 + place) / 255),
        part: this.#bones[own[0]!]!.name.replace(/_[lr]$/, ''),
      });
    }
    this.rig = new Rig(this.scene);
  }

  bone(name: string): Bone {
    return this.#bones.find((bone) => bone.name === name)!;
  }

  /**
   * Places each point as the skin follows the bones: every joint carries the point from its rest
   * position to its present one, and the results are added up by weight. The world matrices are
   * renewed first, since stale ones would give the previous pose.
   */
  skin(): { at: Vec; part: string }[] {
    this.scene.updateMatrixWorld(true);
    const moves = this.#bones.map((bone, index) =>
      new Matrix4().multiplyMatrices(bone.matrixWorld, this.#inverse[index]!),
    );
    // One scratch vector serves all points; its value is added to `sum` before the next joint
    // overwrites it.
    const moved = new Vector3();
    return this.#points.map(({ at, joints, weights, part }) => {
      const sum = new Vector3();
      joints.forEach((joint, place) => {
        if (weights[place]! > 0)
          sum.addScaledVector(moved.copy(at).applyMatrix4(moves[joint]!), weights[place]!);
      });
      return { at: [sum.x, sum.y, sum.z], part };
    });
  }
}

// --- What is checked --------------------------------------------------------

type Report = (fault: string, by: number) => void;

/**
 * Rounding can bring the product of two equal directions just above 1, where acos gives NaN and no
 * limit would ever be exceeded; hence the clamp.
 */
const angle = (a: Vec, b: Vec): number => Math.acos(clamp(dot(unit(a), unit(b)), -1, 1)) * degrees;

/**
 * Angles are between one limb's direction and the next, so 0 is a straight limb and an elbow at
 * 152 has 28 degrees left between its halves. What is reported is the excess over the limit, not
 * the angle.
 */
function checkJoints(pose: PoseRecord, person: Person, report: Report): void {
  const limit = (name: string, value: number, most: number) => {
    if (value > most) report(name, value - most);
  };
  for (const { shoulder, elbow, wrist } of pose.arms)
    limit('elbow too bent', angle(sub(elbow, shoulder), sub(wrist, elbow)), 152);
  for (const leg of pose.legs) {
    const thigh = sub(leg.knee, leg.hip);
    const shin = sub(leg.ankle, leg.knee);
    limit('knee too bent', angle(thigh, shin), 150);
    const pelvis = pose.pelvis ?? pose;
    // A thigh in line with the trunk gives 0 and one straight ahead gives 90; negative is behind
    // the body. Half the curve of the back is taken off, so that a rounded back doesn't count
    // wholly as hip bend.
    const ahead =
      (Math.atan2(dot(thigh, pelvis.front), -dot(thigh, pelvis.up)) - pose.curve / 2) * degrees;
    limit('hip too bent', ahead, 135);
    limit('hip too far back', -ahead, 45);
    // The hip never comes ahead of a knee that the foot stands under.
    const along = unit(shin);
    const toes = footForward(leg);
    // Takes the part along the shin out of the direction of the toes; what remains points out of
    // the front of the knee.
    const kneecap = unit(sub(toes, mul(along, dot(toes, along))));
    // This is a sine and not an angle: 0.15 allows about 8.6 degrees of bending the wrong way.
    limit('knee bends forward', -dot(unit(thigh), kneecap), 0.15);
    // A foot square to the shin gives 0. Toes at 30 degrees from the line of the shin give 60,
    // pointed down; toes pulled up give a negative number.
    const pointed = 90 - angle(toes, shin);
    limit('foot too far down', pointed, 80);
    limit('foot too far up', -pointed, 45);
  }
  for (const side of ['l', 'r']) {
    const long = (name: string): Vec =>
      turned([0, 1, 0], person.bone(`${name}_${side}`).getWorldQuaternion(quaternion()));
    limit(`wrist ${side} too bent`, angle(long('lowerarm'), long('hand')), 85);
  }
}
const quaternion = () => new Object3D().quaternion.clone();

/** The corners of a sole: heel, ball and tip of the toes. */
function sole(leg: Leg): Record<'heel' | 'ball' | 'toes', Vec> {
  // Without a direction of its own the foot stands flat. The corners are laid out in the frame of
  // the shoe, height first and then length, from the place under the ankle.
  const normal = unit(leg.footUp ?? [0, 1, 0]);
  const turn = shoeFrame(leg.sign, normal, footForward(leg));
  const from = sub(leg.ankle, mul(normal, foot.sole));
  const at = (y: number, z: number) => add(from, turned([0, y, z], turn));
  const ball = at(foot.flexHeight, foot.flex);
  // With `toeUp` the toes lie level with the ball, along the z axis of the world, instead of
  // following the tilt of the sole.
  const toes = leg.toeUp ? add(ball, [0, 0, 0.06]) : at(0.008, 0.2);
  return { heel: at(0.006, -0.05), ball, toes };
}

/**
 * Depth is positive inside and negative outside, in metres, so one comparison serves every shape.
 */
interface Solid {
  name: string;
  /** How deep a point lies in it. */
  depth(point: Vec): number;
  /**
   * Parts of the body that may be inside, such as the hands around a grip.
   */
  ignores?: RegExp;
}

const hands = /^(hand|thumb|index|middle|ring|pinky|lowerarm)/;

function disc(name: string, at: Vec, axis: Vec, radius: number, half: number): Solid {
  const along = unit(axis);
  return {
    name,
    ignores: hands,
    depth(point) {
      const away = sub(point, at);
      const far = dot(away, along);
      // The nearest surface decides: a point 0.01 from the middle and 0.06 from the axis of a
      // dumbbell head lies min(0.0175, 0.01) = 0.01 deep. If either number is negative the point
      // is outside.
      return Math.min(half - Math.abs(far), radius - len(sub(away, mul(along, far))));
    },
  };
}

/** What a body can't be inside of. */
function solids(props: readonly Prop[]): Solid[] {
  // Turns each prop into simple shapes; a weight may need several. The names matter: `soft` is
  // looked up by them, and they appear in the report.
  return props
    .flatMap((prop): Solid[] => {
      const { kind, at, a, b, vertical } = prop;
      const axis = vertical ? ([0, 1, 0] as Vec) : (prop.axis ?? [1, 0, 0]);
      const ends = (far: number) => [-far, far].map((x) => add(at!, mul(unit(axis), x)));
      switch (kind) {
        case 'db':
          // The two heads only. A padded dumbbell gets another name because it may press deeper
          // into the body, 0.03 instead of the usual 0.015.
          return ends(0.095).map((end) =>
            disc(prop.pad ? 'resting dumbbell' : 'dumbbell', end, axis, 0.07, 0.0275),
          );
        case 'bar':
        case 'ezbar':
          return [
            ...ends(kind === 'bar' ? 0.64 : 0.5).map((end) =>
              disc('plate', end, axis, prop.radius ?? 0.14, 0.03),
            ),
            ...(kind === 'bar' && !prop.pad ? [disc('bar', at!, axis, 0.014, 0.6)] : []),
          ];
        case 'plate':
          return [disc('plate', at!, axis, 0.14, 0.02)];
        case 'kettlebell':
          return [
            {
              name: 'kettlebell',
              ignores: hands,
              // The ball of the weight hangs under the grip at `at`. Its lowest point is 0.075 +
              // 0.09 = 0.165 below, the number that `clearance` uses; change them together.
              depth: (p) => 0.09 - distance(p, add(at!, [0, -0.075, 0])),
            },
          ];
        case 'ball':
          return [{ name: 'ball', depth: (p) => prop.radius! - distance(p, at!) }];
        case 'step':
          return [
            {
              name: 'step',
              // A box: half its size less the distance from the centre, on the axis where the
              // least is left.
              depth: (p) =>
                Math.min(...[0, 1, 2].map((i) => prop.size![i]! / 2 - Math.abs(p[i]! - at![i]!))),
            },
          ];
        case 'bench': {
          // `side` is kept level, so `top` stands square on the surface and points upward, also
          // when the bench slopes.
          const along = unit(sub(b!, a!));
          const side = unit([along[2], 0, -along[0]]);
          const top = cross(along, side);
          return [
            {
              name: 'bench',
              depth(p) {
                const away = sub(p, a!);
                const far = dot(away, along);
                const down = -dot(away, top);
                const length = distance(a!, b!);
                // The pad is 0.13 thick and reaches 0.06 past both ends. On a flat bench, a point
                // 0.04 under the surface and 0.1 from the centre line is min(0.04, 0.09, 0.1) =
                // 0.04 deep, ends aside.
                return Math.min(
                  down,
                  0.1 - down + 0.03,
                  (prop.width ?? 0.4) / 2 - Math.abs(dot(away, side)),
                  far + 0.06,
                  length + 0.06 - far,
                );
              },
            },
          ];
        }
        // Other kinds take no room here; a cable is looked at in checkSteps.
        default:
          return [];
      }
    })
    .concat({
      name: 'floor',
      depth: (p) => -p[1],
      // The shoes are checked by their soles.
      ignores: /^(foot|ball)/,
    });
}

/** How far skin and clothes give way, in metres. */
const soft: Record<string, number> = {
  bench: 0.065,
  floor: 0.025,
  bar: 0.025,
  'resting dumbbell': 0.03,
  ball: 0.05,
  step: 0.02,
};

/** The sides whose hand lies on the thigh. */
const onThigh: Record<string, readonly string[]> = {
  back_02: ['r'],
  glutes_04: ['l', 'r'],
  triceps_17: ['r'],
  triceps_19: ['r'],
};

/** What lies on the body neither floats above it nor goes through it. */
function checkResting(
  id: string,
  person: Person,
  skin: ReturnType<Person['skin']>,
  props: readonly Prop[],
  report: Report,
): void {
  const points = (parts: RegExp) => skin.filter(({ part }) => parts.test(part)).map(({ at }) => at);
  const joint = (name: string) => vec(person.bone(name).getWorldPosition(new Vector3()));
  for (const side of onThigh[id] ?? []) {
    const [hip, knee] = [joint(`thigh_${side}`), joint(`calf_${side}`)];
    // Measures from the line between hip and knee, the core of the thigh: a hand point nearer than
    // 0.055 is in the flesh. The difference is reported in centimetres.
    const near = Math.min(...points(hands).map((at) => closest(at, hip, knee)));
    if (near < 0.055) report('hand through the thigh', (0.055 - near) * 100);
  }
  for (const { kind, at, pad } of props) {
    if (kind !== 'db' || !pad) continue;
    // Its heads lie against the belly as well as the thighs.
    const far = points(/^(pelvis|spine)/).map(([, y, z]) => Math.hypot(y - at![1], z - at![2]));
    // Takes off the radius of a head, so a nearest point at 0.11 leaves a gap of 0.04, reported as
    // 4.0.
    const gap = Math.min(...far) - 0.07;
    if (gap > 0.025) report('dumbbell off the hips', gap * 100);
  }
}

function checkBody(id: string, person: Person, props: readonly Prop[], report: Report): void {
  const skin = person.skin();
  checkResting(id, person, skin, props, report);
  // Reports one fault for each shape, at its deepest point, and only what exceeds the allowance:
  // skin 0.05 under the floor, with 0.025 allowed, counts as 2.5 centimetres.
  for (const { name, depth, ignores } of solids(props)) {
    let most = 0;
    let where = '';
    for (const { at, part } of skin) {
      if (ignores?.test(part) || /^(foot|ball)/.test(part)) continue;
      const deep = depth(at);
      if (deep > most) {
        most = deep;
        where = part;
      }
    }
    const allowed = soft[name] ?? 0.015;
    if (most > allowed) report(`${name} in ${where}`, (most - allowed) * 100);
  }
}

/** Feet that are meant to slide. */
const slides = (id: string): boolean => /^(abs_01|thighs_24|thighs_25)$/.test(id);

/**
 * Needs the poses in order of time, as each sole is compared with the one before.
 */
function checkFeet(poses: readonly PoseRecord[], report: Report): void {
  for (const index of [0, 1] as const) {
    const soles = poses.map(({ legs }) => sole(legs[index]));
    for (const corner of ['heel', 'ball', 'toes'] as const) {
      soles.forEach((now, moment) => {
        const low = now[corner][1];
        if (low < -0.006) report(`${corner} through the floor`, -low * 100);
        const before = soles[moment - 1];
        // Comes after the floor test, so the first moment and the sliding exercises are still
        // checked for going through the floor.
        if (!before || slides(poses[0]!.id)) return;
        const [a, b] = [before[corner], now[corner]];
        const slid = Math.hypot(a[0] - b[0], a[2] - b[2]);
        // Only a corner that is down at both moments can slide; a step through the air between
        // them is no fault.
        if (a[1] < 0.008 && b[1] < 0.008 && slid > 0.004) report(`${corner} slides`, slid * 100);
      });
    }
  }
}

function checkEnds(id: string, poses: readonly PoseRecord[], report: Report): void {
  const { exercise } = TavoMotion3DCore.demos.get(id)!;
  const first = poses[0]!;
  // The greatest distance that any of the followed points travels between two poses.
  const move = (a: PoseRecord, b: PoseRecord) =>
    Math.max(
      distance(a.hip, b.hip),
      distance(a.head, b.head),
      ...[0, 1].flatMap((i) => [
        distance(a.arms[i]!.wrist, b.arms[i]!.wrist),
        distance(a.legs[i]!.ankle, b.legs[i]!.ankle),
        distance(a.legs[i]!.knee, b.legs[i]!.knee),
        distance(sole(a.legs[i]!).toes, sole(b.legs[i]!).toes),
      ]),
    );
  // Measured against the start rather than from start to end, so a movement that returns to where
  // it began still counts.
  const most = Math.max(...poses.map((pose) => move(first, pose)));
  if (!exercise.timed && most < 0.03) report('hardly moves', 0);
  // The height of `front` is 1 for a chest that faces straight up; 0.5 allows a trunk raised by 60
  // degrees from lying flat.
  if (exercise.supine && first.front[1] < 0.5 && exercise.apparatus === 'free')
    report('does not lie on the back', 0);
  if (exercise.prone && first.front[1] > -0.5) report('does not lie face down', 0);
  // The number passed is the index of the moment, not a distance. As `report` keeps the largest,
  // the line shows the last jump.
  for (let moment = 1; moment < poses.length; moment++)
    if (move(poses[moment - 1]!, poses[moment]!) > 0.2) report('jumps', moment);
}

/**
 * Drops the point onto the line and measures from there. The two ends must differ, or the share
 * becomes zero divided by zero.
 */
const closest = (point: Vec, from: Vec, to: Vec): number => {
  const line = sub(to, from);
  const share = clamp(dot(sub(point, from), line) / dot(line, line));
  return distance(point, add(from, mul(line, share)));
};

/** Movements whose weight comes from the floor and goes back to it. */
const fromFloor = new Set(['glutes_22', 'glutes_23', 'back_14']);

/** How far the lowest point of a weight is above the floor. */
function clearance({ kind, at, vertical, radius = 0.16 }: Prop): number {
  if (kind === 'bar') return at![1] - radius;
  if (kind === 'kettlebell') return at![1] - 0.165;
  if (kind === 'db') return at![1] - (vertical ? 0.14 : 0.07);
  // Infinity drops out of the Math.min in faultsOf, so props without a height here don't count.
  return Number.POSITIVE_INFINITY;
}

/** What the written steps ask: where somebody leans, what lies where, and what touches the floor. */
function checkSteps(pose: PoseRecord, props: readonly Prop[], report: Report): void {
  // The numbers reported here are the measured distances in centimetres, not the excess over a
  // limit as in checkJoints.
  const { exercise } = TavoMotion3DCore.demos.get(pose.id)!;
  const { family } = exercise;
  const [right, left] = pose.arms;
  const [rightLeg, leftLeg] = pose.legs;
  if (['sideplank', 'sidebridge', 'plank'].includes(family) && left.elbow[1] > 0.07)
    report('elbow above the floor', left.elbow[1] * 100);
  if (family === 'clam' && distance(rightLeg.ankle, leftLeg.ankle) > 0.11)
    report('heels apart', distance(rightLeg.ankle, leftLeg.ankle) * 100);
  if (family === 'triceps' && exercise.perSide && /kickback/i.test(exercise.name)) {
    const far = closest(right.wrist, rightLeg.hip, rightLeg.knee);
    const onBench = props.some(({ kind }) => kind === 'bench');
    if (!onBench && far > 0.13) report('free hand beside the thigh', far * 100);
  }
  if (family === 'facepull' && pose.t === 1) {
    const low = left.shoulder[1] - left.elbow[1];
    if (low > 0.03) report('elbows below the shoulders', low * 100);
    // Only height and depth count, since the hands belong beside the head and not in its middle.
    const short = Math.hypot(left.wrist[1] - pose.head[1], left.wrist[2] - pose.head[2]);
    if (short > 0.06) report('hands short of the ears', short * 100);
  }
  for (const { kind, at, a, b } of props) {
    if (family === 'bridge' && (kind === 'db' || kind === 'bar')) {
      // The crease lies halfway between trunk and thighs, however far the hips are bent.
      const thigh = unit(across(sub(leftLeg.knee, leftLeg.hip), pose.right));
      // The distance to the plane halfway between trunk and thighs, whose normal is the difference
      // of their directions. For a body stretched out flat, this is how far the weight lies from
      // the hip towards head or feet.
      const off = Math.abs(dot(sub(at!, pose.hip), unit(sub(pose.up, thigh))));
      if (off > 0.08) report('weight away from the hip crease', off * 100);
    }
    if (kind !== 'cable') continue;
    // The last stretch belongs to the hands.
    const steps = Array.from({ length: 20 }, (_, step) => add(a!, mul(sub(b!, a!), step / 24)));
    const near = Math.min(...steps.map((point) => closest(point, pose.hip, pose.neck)));
    if (near < 0.12) report('cable through the trunk', near * 100);
  }
}

/**
 * Loaded once on import and posed anew for each moment, so a check must not keep anything of a
 * person for later.
 */
const people = { female: new Person('female'), male: new Person('male') };

/** What is wrong with an exercise, each fault once with the moments at which it shows. */
export function faultsOf(id: string, sex: 'female' | 'male'): string[] {
  const { exercise } = TavoMotion3DCore.demos.get(id)!;
  const person = people[sex];
  const faults = new Map<string, { from: number; to: number; worst: number }>();
  let moment = 0;
  // Reads `moment` from outside, which the loop must set before each check. A fault at 0.2 and
  // again at 0.8 shows as 0.20–0.80, even if it is absent in between.
  const report: Report = (fault, by) => {
    const known = faults.get(fault) ?? { from: moment, to: moment, worst: 0 };
    faults.set(fault, { from: known.from, to: moment, worst: Math.max(known.worst, by) });
  };
  const poses = moments.map((phase) => TavoMotion3DCore.pose(id, phase));
  let lowest = Number.POSITIVE_INFINITY;
  for (const pose of poses) {
    moment = pose.t;
    // The order matters: the bones take the pose, their matrices follow, and only then can the
    // checks read places.
    person.rig.apply(pose, palmsUp(exercise));
    person.scene.updateMatrixWorld(true);
    checkJoints(pose, person, report);
    for (const [index, far] of person.rig.missing(pose).entries())
      if (far > 0.02) report(`${index ? 'left' : 'right'} hand off its grip`, far * 100);
    const props = person.rig.props(pose);
    checkBody(id, person, props, report);
    checkSteps(pose, props, report);
    lowest = Math.min(lowest, ...props.map(clearance));
  }
  // What follows judges the movement as a whole, so its faults all carry 0.00–0.00.
  moment = 0;
  if (fromFloor.has(id) && Math.abs(lowest) > 0.03)
    report('weight away from the floor', Math.abs(lowest) * 100);
  checkFeet(poses, report);
  checkEnds(id, poses, report);
  return [...faults].map(
    ([fault, { from, to, worst }]) =>
      `${id} ${exercise.name}: ${fault} by ${worst.toFixed(1)} (${from.toFixed(2)}–${to.toFixed(2)})`,
  );
}

// Only a direct start goes over the exercises here; the test imports `faultsOf` without setting
// this off.
if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const asked = process.argv.slice(2);
  // Matches the start of an id: `thighs_2` takes both `thighs_24` and `thighs_25`. Without
  // arguments all are checked.
  const ids = [...TavoMotion3DCore.demos.keys()].filter(
    (id) => asked.length === 0 || asked.some((name) => id.startsWith(name)),
  );
  let count = 0;
  for (const sex of ['male', 'female'] as const)
    for (const fault of ids.flatMap((id) => faultsOf(id, sex))) {
      console.log(sex, fault);
      count++;
    }
  console.log(`${count} faults in ${ids.length} exercises`);
}
