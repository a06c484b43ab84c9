/*
 * Works out which joints each library exercise moves and which it merely loads. The family of an
 * exercise gives the direct joints, and lists of exercise ids then correct for posture, grip and
 * support. `jointLoad` combines these for one exercise, and `jointLoads` does so for the whole
 * library once and keeps the map.
 */
import { type Exercise, type FamilyKey, type GroupKey, PelaLibrary } from '../exercises';

export type Joint = 'shoulder' | 'elbow' | 'wrist' | 'back' | 'hip' | 'knee' | 'ankle' | 'neck';

/** The joints an exercise moves, and those it loads by posture, by holding or by leaning. */
export interface JointLoad {
  readonly direct: readonly Joint[];
  /** Never repeats a direct joint. */
  readonly support: readonly Joint[];
}

const arm: readonly Joint[] = ['shoulder', 'elbow', 'wrist'];
const leg: readonly Joint[] = ['hip', 'knee', 'ankle'];
/**
 * The support of each exercise starts from these two, whatever its posture.
 */
const trunk: readonly Joint[] = ['back', 'neck'];

/**
 * Typed over all family keys, so a new family does not compile until its joints are given here.
 */
const directByFamily: Readonly<Record<FamilyKey, readonly Joint[]>> = {
  press: arm,
  pushup: arm,
  wallpush: arm,
  scapula: arm,
  fly: arm,
  row: arm,
  pulldown: arm,
  pullover: arm,
  bentrow: arm,
  pullup: arm,
  inverted: arm,
  overhead: arm,
  landpress: arm,
  raise: arm,
  front: arm,
  reversefly: arm,
  facepull: arm,
  rotation: arm,
  biceps: arm,
  triceps: arm,
  overtri: arm,
  skull: arm,
  yraise: ['shoulder'],
  birddog: [...arm, 'hip', 'knee'],
  rollout: [...arm, 'hip', 'knee'],
  squat: leg,
  lunge: leg,
  lateral: leg,
  stepup: leg,
  hinge: leg,
  legext: ['knee'],
  legcurl: ['knee', 'hip'],
  slidecurl: [...leg, 'shoulder'],
  bridge: [...leg, 'shoulder'],
  kickback: ['hip'],
  abduct: ['hip'],
  clam: ['hip'],
  calf: ['ankle', 'knee'],
  seatedcalf: ['ankle', 'knee'],
  tibialis: ['ankle'],
  deadbug: ['hip', 'knee'],
  crunch: ['back'],
  reversecrunch: ['back', 'hip', 'knee'],
  legraise: ['back', 'hip', 'knee'],
  situp: ['back', 'hip', 'knee'],
  plank: ['shoulder', 'elbow', ...leg],
  sideplank: ['shoulder', 'elbow', ...leg],
  sidebridge: ['shoulder', 'elbow', 'hip', 'knee'],
  pallof: [...arm, ...leg],
  chop: [...arm, ...leg],
  carry: [...arm, ...leg],
};

/** Exercise ids from the numbers of each group. */
const idsOf = (numbers: Partial<Record<GroupKey, readonly number[]>>): ReadonlySet<string> =>
  new Set(
    Object.entries(numbers).flatMap(([group, list]) =>
      list.map((number) => `${group}_${String(number).padStart(2, '0')}`),
    ),
  );
/**
 * Both ends are included: `upTo(18, 21)` gives 18, 19, 20 and 21.
 */
const upTo = (first: number, last: number): number[] =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** Seated or lying, so the legs carry nothing. */
const supportedPosture = idsOf({
  chest: [...upTo(1, 10), 21, 22, 23],
  back: [11, 16, 23, 24],
  shoulders: [2, 3, 7, 12, 21, 24],
  thighs: upTo(18, 21),
  glutes: [15, 16, 17],
  calves: [...upTo(9, 14), 21, 24, 25],
  biceps: [3, 4, 8, 9, 10],
  triceps: [8, 10, 13, 14, 15, 16, 24],
  abs: [...upTo(1, 5), ...upTo(7, 13)],
});
/** On a bench, pushing with the feet all the same. */
const benchDrive = idsOf({
  chest: [...upTo(1, 6), 9, 10, 21, 22],
  back: [11, 16],
  shoulders: [21],
  biceps: [9, 10],
  triceps: [8, 13, 14, 16, 24],
});
const armSupport = idsOf({
  back: [9, 25],
  shoulders: [13],
  thighs: [20, 21],
  glutes: [11, 12, 13, 14, 18, 25],
  calves: [1, 2, 5, 6, ...upTo(15, 20)],
  triceps: [18],
  abs: [6],
});
/** Its load hangs on a machine, or on a band around the legs. */
const nothingHeld = idsOf({ thighs: upTo(18, 21), glutes: [10, 17, 19, 20], calves: [25] });
const heldEquipment: ReadonlySet<string> = new Set([
  'db',
  'bar',
  'ez',
  'plates',
  'kettlebell',
  'band',
  'handle',
  'rope',
]);
const sideLying = idsOf({ glutes: [15, 16, 17], shoulders: [24] });
const kneeling = idsOf({ glutes: [12, 13, 14, 25], shoulders: [6] });
const armReach = idsOf({ abs: [4, 5] });
const shoulderSupport = idsOf({ abs: [7, 9], calves: [20] });

function jointLoad(exercise: Exercise): JointLoad {
  const { id, family, equipment } = exercise;
  // A copy, because many families share the same `arm` or `leg` array and adding to that would
  // change them all.
  const direct = new Set(directByFamily[family]);
  if (armReach.has(id)) direct.add('shoulder');
  const support = new Set(trunk);
  const add = (joints: readonly Joint[]): void => {
    for (const joint of joints) support.add(joint);
  };
  // Legs count unless the posture spares them, and bench drive brings them back. So chest_07,
  // seated or lying, adds no legs; chest_01 is on both lists and does; chest_11 is on neither and
  // does as well.
  if ((!supportedPosture.has(id) && family !== 'pullup') || benchDrive.has(id)) add(leg);
  // Equipment alone does not prove a grip, so `nothingHeld` overrules it. Arm support still counts
  // by itself: thighs_20 is on both lists and gets the arm joints.
  const holds = equipment.some((key) => heldEquipment.has(key)) && !nothingHeld.has(id);
  if (armSupport.has(id) || holds) add(arm);
  if (sideLying.has(id) || shoulderSupport.has(id)) add(['shoulder']);
  if (kneeling.has(id)) add(['knee']);
  // Direct wins over support. For abs_07 the back is direct, so of back, neck and shoulder only
  // neck and shoulder remain as support.
  return { direct: [...direct], support: [...support].filter((joint) => !direct.has(joint)) };
}

let loads: ReadonlyMap<string, JointLoad> | undefined;

/** By exercise id; made when an injury first asks for it. */
export function jointLoads(): ReadonlyMap<string, JointLoad> {
  // Later calls get the same map with the same load objects, so callers can compare loads by
  // identity.
  loads ??= new Map(PelaLibrary.all.map((exercise) => [exercise.id, jointLoad(exercise)]));
  return loads;
}
