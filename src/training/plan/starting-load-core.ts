import { addDays, type DayString } from '../../ground/days';
import type { LoadEstimate, Logbook } from '../../logbook/types';
import { TavoCalorieTarget } from '../../nutrition/energy';
import { type EquipmentKey, type Exercise, type FamilyKey, PelaLibrary } from '../exercises';
import type { Experience, Intake, Sex } from './coach-core/types';

/** The lifts in which every other one is expressed. */
type AnchorLift = 'bench' | 'row' | 'pulldown' | 'overhead' | 'squat' | 'hinge';
/** How a weight is logged: one dumbbell, a bar with its plates, the setting of a machine. */
type LoadUnit = 'bar' | 'db' | 'stack' | 'landmine' | 'plate' | 'kb' | 'ez';

interface LoadProfile {
  anchor: AnchorLift | null;
  /** The exercise's one-rep maximum as a share of the anchor's. */
  factor: number;
  unit: LoadUnit | 'body';
}

type LoadLogbook = Pick<Logbook, 'sessions' | 'weights' | 'coaching'>;

/**
 * One-rep maxima as multiples of `REF` for someone of that weight: untrained, novice and trained.
 * These are our own choice. The untrained, novice and intermediate classes of the strength standards
 * in Rippetoe and Kilgore, "Practical Programming for Strength Training", gave the proportions; the
 * values are set well below them, not copied, because someone who calls themselves experienced may
 * still do an exercise for the first time. For rows and pulldowns, which those standards lack, no
 * more than the bench press is assumed.
 */
const ANCHORS: Readonly<Record<AnchorLift, Record<'male' | 'female', readonly number[]>>> = {
  bench: { male: [0.5, 0.65, 0.8], female: [0.3, 0.4, 0.5] },
  row: { male: [0.45, 0.6, 0.75], female: [0.28, 0.38, 0.46] },
  pulldown: { male: [0.45, 0.6, 0.75], female: [0.28, 0.38, 0.46] },
  overhead: { male: [0.32, 0.45, 0.55], female: [0.18, 0.25, 0.3] },
  squat: { male: [0.48, 0.85, 1.1], female: [0.32, 0.55, 0.7] },
  hinge: { male: [0.6, 1.1, 1.35], female: [0.4, 0.7, 0.85] },
};
const LEVELS: Readonly<Record<Experience, number>> = { beginner: 0, regular: 1, experienced: 2 };
/** Kilograms. */
const REF = 80;
/** Strength follows the cross-section of muscle, and that grows slower than body weight. */
const EXP = 2 / 3;
/** Weight beyond this is seldom muscle, and would only make a first load heavier than it should be. */
const HEAVIEST_BODY = 120;
const HISTORY_DAYS = 84;
/** What is learned from an exercise with a smaller share than this would be made far too large. */
const LEAST_TELLING = 0.2;
const HEAVIEST = 500;
/** The strongest lift about this many times what the standards above give someone experienced. */
const STRONGEST = 2;
/** The shares of a maximum that are proposed. */
const RELATED_MARGIN = 0.95;
const PROFILE_MARGIN = 0.9;

/** Down to a weight that can be set, from the lightest one on; 0 below that. */
const steps =
  (lightest: number, step: number) =>
  (kg: number): number =>
    kg < lightest ? 0 : Math.min(HEAVIEST, Math.floor(kg / step + 1e-9) * step);
const lightDumbbell = steps(1, 1);
const heavyDumbbell = steps(10, 2);
const plates = [25, 20, 15, 10, 5, 2.5, 1.25];
/** An empty bar of 20 kg is part of what is logged. */
const barbell = steps(20, 2.5);

const ROUND: Readonly<Record<LoadUnit, (kg: number) => number>> = {
  bar: barbell,
  landmine: barbell,
  ez: steps(10, 2.5),
  db: (kg) => (kg < 10 ? lightDumbbell(kg) : heavyDumbbell(kg)),
  stack: steps(5, 5),
  kb: steps(4, 4),
  plate: (kg) => plates.find((plate) => plate <= kg) ?? 0,
};

/** One way of loading a movement family; the first that the exercise's equipment allows counts. */
interface Loading {
  /** "cable" is any pulley, "pair" two dumbbells; without it the loading always applies. */
  with?: EquipmentKey | 'cable' | 'pair';
  anchor: AnchorLift;
  factor: number;
  unit: LoadUnit;
  /** Exercises whose name says that they are heavier or lighter; the first match counts. */
  named?: readonly (readonly [name: RegExp, factor: number])[];
  /** For one side at a time. */
  perSide?: number;
}

const lunges: readonly Loading[] = [
  { with: 'bar', anchor: 'squat', factor: 0.5, unit: 'bar' },
  { with: 'db', anchor: 'squat', factor: 0.2, unit: 'db' },
];
const legCable: readonly Loading[] = [
  { with: 'cable', anchor: 'squat', factor: 0.1, unit: 'stack' },
];
const lightCurl = /^(?!.*EZ).*(Reverse|Onderhandse)/i;

/** Families that aren't here are done with body weight. */
const loadings: Partial<Record<FamilyKey, readonly Loading[]>> = {
  press: [
    {
      with: 'bar',
      anchor: 'bench',
      factor: 1,
      unit: 'bar',
      named: [
        [/incline/i, 0.85],
        [/decline/i, 1.05],
        [/close-grip/i, 0.9],
      ],
    },
    {
      with: 'db',
      anchor: 'bench',
      factor: 0.4,
      unit: 'db',
      named: [
        [/squeeze/i, 0.3],
        [/incline/i, 0.34],
        [/floor/i, 0.36],
        [/decline/i, 0.42],
      ],
    },
    { with: 'cable', anchor: 'bench', factor: 0.25, unit: 'stack' },
  ],
  fly: [
    { with: 'db', anchor: 'bench', factor: 0.15, unit: 'db' },
    { with: 'cable', anchor: 'bench', factor: 0.12, unit: 'stack' },
  ],
  pullover: [
    { with: 'cable', anchor: 'pulldown', factor: 0.45, unit: 'stack', perSide: 0.25 },
    { anchor: 'bench', factor: 0.3, unit: 'db' },
  ],
  landpress: [{ anchor: 'overhead', factor: 0.55, unit: 'landmine' }],
  row: [{ anchor: 'row', factor: 0.8, unit: 'stack', perSide: 0.45 }],
  bentrow: [
    { with: 'landmine', anchor: 'row', factor: 0.8, unit: 'landmine' },
    { with: 'bar', anchor: 'row', factor: 1, unit: 'bar' },
    {
      with: 'db',
      anchor: 'row',
      factor: 0.45,
      unit: 'db',
      named: [[/steun|supported|incline/i, 0.4]],
    },
  ],
  pulldown: [
    { with: 'rope', anchor: 'pulldown', factor: 0.9, unit: 'stack' },
    { anchor: 'pulldown', factor: 1, unit: 'stack', perSide: 0.5 },
  ],
  overhead: [
    { with: 'bar', anchor: 'overhead', factor: 1, unit: 'bar' },
    { with: 'db', anchor: 'overhead', factor: 0.4, unit: 'db', named: [[/Arnold/i, 0.35]] },
    { with: 'cable', anchor: 'overhead', factor: 0.5, unit: 'stack' },
  ],
  raise: [
    { with: 'db', anchor: 'overhead', factor: 0.12, unit: 'db' },
    { with: 'cable', anchor: 'overhead', factor: 0.1, unit: 'stack' },
  ],
  front: [
    { with: 'plates', anchor: 'overhead', factor: 0.3, unit: 'plate' },
    { with: 'db', anchor: 'overhead', factor: 0.15, unit: 'db' },
    { with: 'cable', anchor: 'overhead', factor: 0.12, unit: 'stack' },
  ],
  reversefly: [
    { with: 'db', anchor: 'row', factor: 0.12, unit: 'db' },
    { with: 'cable', anchor: 'row', factor: 0.1, unit: 'stack' },
  ],
  facepull: [{ anchor: 'row', factor: 0.35, unit: 'stack' }],
  rotation: [
    { with: 'db', anchor: 'overhead', factor: 0.08, unit: 'db' },
    { with: 'cable', anchor: 'overhead', factor: 0.06, unit: 'stack' },
  ],
  squat: [
    { with: 'bar', anchor: 'squat', factor: 1, unit: 'bar', named: [[/front/i, 0.8]] },
    { with: 'pair', anchor: 'squat', factor: 0.2, unit: 'db' },
    { with: 'db', anchor: 'squat', factor: 0.3, unit: 'db' },
  ],
  lunge: lunges,
  stepup: lunges,
  legext: [{ anchor: 'squat', factor: 0.45, unit: 'stack', perSide: 0.22 }],
  legcurl: [{ anchor: 'hinge', factor: 0.4, unit: 'stack', perSide: 0.2 }],
  hinge: [
    { with: 'kettlebell', anchor: 'hinge', factor: 0.35, unit: 'kb' },
    { with: 'cable', anchor: 'hinge', factor: 0.4, unit: 'stack' },
    { with: 'bar', anchor: 'hinge', factor: 1, unit: 'bar', named: [[/Romanian|RDL/i, 0.8]] },
    {
      with: 'db',
      anchor: 'hinge',
      factor: 0.3,
      unit: 'db',
      named: [[/Sumo/i, 0.45]],
      perSide: 0.2,
    },
  ],
  bridge: [
    { with: 'bar', anchor: 'hinge', factor: 0.8, unit: 'bar', named: [[/hip thrust/i, 1]] },
    { with: 'db', anchor: 'hinge', factor: 0.5, unit: 'db' },
  ],
  kickback: legCable,
  abduct: legCable,
  calf: [
    { with: 'legpress', anchor: 'squat', factor: 0.9, unit: 'stack' },
    { with: 'calfmachine', anchor: 'squat', factor: 0.6, unit: 'stack' },
    { with: 'bar', anchor: 'squat', factor: 1, unit: 'bar' },
    { with: 'db', anchor: 'squat', factor: 0.25, unit: 'db' },
  ],
  seatedcalf: [
    { with: 'plates', anchor: 'squat', factor: 0.3, unit: 'plate' },
    { with: 'db', anchor: 'squat', factor: 0.25, unit: 'db' },
  ],
  biceps: [
    { with: 'bar', anchor: 'bench', factor: 0.38, unit: 'bar', named: [[lightCurl, 0.3]] },
    { with: 'ez', anchor: 'bench', factor: 0.38, unit: 'ez', named: [[lightCurl, 0.3]] },
    {
      with: 'db',
      anchor: 'bench',
      factor: 0.14,
      unit: 'db',
      named: [
        [/hammer|Cross-body/i, 0.15],
        [/Reverse/i, 0.1],
        [/Incline|Concentration|Spider|Preacher|Zottman/i, 0.12],
      ],
    },
    { with: 'cable', anchor: 'bench', factor: 0.35, unit: 'stack', perSide: 0.18 },
  ],
  triceps: [
    { with: 'db', anchor: 'bench', factor: 0.1, unit: 'db' },
    {
      with: 'cable',
      anchor: 'bench',
      factor: 0.4,
      unit: 'stack',
      named: [
        [/kickback/i, 0.12],
        [/Cross-body/i, 0.18],
        [/Onderhandse/i, 0.3],
      ],
      perSide: 0.2,
    },
  ],
  overtri: [
    { with: 'ez', anchor: 'bench', factor: 0.3, unit: 'ez' },
    { with: 'db', anchor: 'bench', factor: 0.25, unit: 'db', perSide: 0.12 },
    { with: 'cable', anchor: 'bench', factor: 0.3, unit: 'stack', perSide: 0.15 },
  ],
  skull: [
    { with: 'ez', anchor: 'bench', factor: 0.35, unit: 'ez' },
    { with: 'db', anchor: 'bench', factor: 0.15, unit: 'db' },
    { with: 'cable', anchor: 'bench', factor: 0.3, unit: 'stack' },
  ],
  crunch: [
    { with: 'db', anchor: 'bench', factor: 0.08, unit: 'db' },
    { with: 'cable', anchor: 'pulldown', factor: 0.35, unit: 'stack' },
  ],
  pallof: [{ with: 'cable', anchor: 'row', factor: 0.15, unit: 'stack' }],
  chop: [{ anchor: 'row', factor: 0.2, unit: 'stack' }],
};

const pulleys: readonly EquipmentKey[] = ['low', 'high', 'adjustable', 'double'];

function applies({ with: need }: Loading, { equipment, dumbbells }: Exercise): boolean {
  if (need === undefined) return true;
  if (need === 'pair') return dumbbells === 2;
  if (need === 'cable') return equipment.some((key) => pulleys.includes(key));
  return equipment.includes(need);
}

/** How the load of an exercise follows from an anchor lift; null for a timed exercise. */
function profile(exercise: Exercise): LoadProfile | null {
  if (exercise.timed) return null;
  const loading = loadings[exercise.family]?.find((one) => applies(one, exercise));
  if (!loading) return { anchor: null, factor: 0, unit: 'body' };
  const { anchor, unit, named, perSide, factor } = loading;
  const special = named?.find(([name]) => name.test(exercise.name))?.[1];
  const usual = exercise.perSide ? (perSide ?? factor) : factor;
  return { anchor, unit, factor: special ?? usual };
}

/** The share of a one-rep maximum that can be lifted so many times. */
const pct = (reps: number): number => 1 / (1 + Math.min(30, Math.max(1, reps)) / 30);

/** Epley's estimate, which loses its meaning beyond 20 repetitions. */
const oneRepMax = (kg: number, reps: number): number => kg * (1 + Math.min(20, reps) / 30);

function median(sorted: readonly number[]): number {
  const middle = Math.floor(sorted.length / 2);
  const upper = sorted[middle] ?? 0;
  return sorted.length % 2 ? upper : ((sorted[middle - 1] ?? 0) + upper) / 2;
}

interface Implied {
  exercise: Exercise;
  anchor: AnchorLift;
  /** The anchor's maximum. */
  kg: number;
}

/** What the best set of every recent exercise says about its anchor lift. */
function impliedMaxima({ sessions }: Pick<Logbook, 'sessions'>, day: DayString): Implied[] {
  const since = addDays(day, -HISTORY_DAYS);
  const best = new Map<Exercise, Implied>();
  for (const session of sessions) {
    if (session.devSample || session.date < since || session.date > day) continue;
    for (const { legacy, exercise: id, rows } of session.sets) {
      const exercise = legacy ? undefined : PelaLibrary.byId.get(id);
      const load = exercise && profile(exercise);
      if (!exercise || !load?.anchor || load.factor < LEAST_TELLING) continue;
      for (const { done, kg, reps } of rows) {
        if (!done || typeof kg !== 'number' || typeof reps !== 'number') continue;
        if (!(kg > 0) || !(reps > 0) || !Number.isInteger(reps)) continue;
        const implied = oneRepMax(kg, reps) / load.factor;
        if (implied > (best.get(exercise)?.kg ?? 0))
          best.set(exercise, { exercise, anchor: load.anchor, kg: implied });
      }
    }
  }
  return [...best.values()];
}

/** The anchor's maximum that recent related lifts imply; one odd exercise can't set it alone. */
function anchorFromHistory(
  anchor: AnchorLift,
  logbook: Pick<Logbook, 'sessions'>,
  day: DayString,
): { kg: number; from: string[] } | null {
  const related = impliedMaxima(logbook, day)
    .filter((one) => one.anchor === anchor)
    .sort((a, b) => a.kg - b.kg);
  if (!related.length) return null;
  return {
    kg: median(related.map(({ kg }) => kg)),
    from: related.map(({ exercise }) => exercise.name),
  };
}

const bodyWeight = (
  logbook: Pick<Logbook, 'weights' | 'coaching'>,
  day: DayString,
): number | null =>
  TavoCalorieTarget.latestWeight(logbook, day) || logbook.coaching?.intake.weight || null;

const ageFactor = (age: number): number => {
  if (age >= 60) return 0.85;
  return age >= 50 ? 0.92 : 1;
};

/** The anchor's maximum to expect of someone of this sex, age, experience and weight. */
function standard(
  anchor: AnchorLift,
  { sex = 'female', age = 30 }: Partial<Intake>,
  level: Experience,
  weight: number,
): number {
  const share = ANCHORS[anchor][sex === 'male' ? 'male' : 'female'][LEVELS[level] ?? 0] ?? 0;
  return share * REF * (Math.min(weight, HEAVIEST_BODY) / REF) ** EXP * ageFactor(age);
}

function anchorFromProfile(
  anchor: AnchorLift,
  logbook: Pick<Logbook, 'weights' | 'coaching'>,
  day: DayString,
): { kg: number; weight: number; level: Experience; sex: Sex } | null {
  const intake = logbook.coaching?.intake;
  const weight = bodyWeight(logbook, day);
  if (!intake || !weight) return null;
  const { sex = 'female', experience: level = 'beginner' } = intake;
  return { kg: standard(anchor, intake, level, weight), weight, level, sex };
}

/**
 * Whether its weight can be noted in one way only. Two dumbbells may be noted together, and the number on a
 * machine may be pounds, or plates whose lever does half of the work.
 */
const isCertain = (exercise: Exercise): boolean =>
  exercise.dumbbells !== 2 && profile(exercise)?.unit !== 'stack';

/**
 * The most to expect of an anchor lift, whatever was logged. One exercise, which may be a slip, never makes a
 * first weight heavier than the profile does; two that agree do, for every lift.
 */
function mostFor(anchor: AnchorLift, logbook: LoadLogbook, day: DayString): number {
  const intake = logbook.coaching?.intake;
  if (!intake) return Infinity;
  const weight = bodyWeight(logbook, day) ?? REF;
  const expected = (lift: AnchorLift, level = intake.experience): number =>
    standard(lift, intake, level, weight);
  const times = impliedMaxima(logbook, day)
    .filter(({ exercise }) => isCertain(exercise))
    .map((one) => one.kg / expected(one.anchor))
    .sort((a, b) => a - b);
  const shown = times.length > 1 ? times[Math.floor((times.length - 1) / 2)]! : 1;
  return Math.min(
    Math.max(1, shown) * expected(anchor),
    STRONGEST * expected(anchor, 'experienced'),
  );
}

/** Whether nobody of that size lifts this by far, so that it must be a slip. */
function isImpossible(
  logbook: LoadLogbook,
  id: string,
  day: DayString,
  { kg, reps }: { kg: number; reps: number },
): boolean {
  const exercise = PelaLibrary.byId.get(id);
  const load = exercise && profile(exercise);
  const intake = logbook.coaching?.intake;
  if (!load?.anchor || !intake) return false;
  const weight = bodyWeight(logbook, day) ?? REF;
  // Who didn't tell may be a strong man.
  const person = { ...intake, sex: intake.sex === 'female' ? intake.sex : 'male' } as const;
  const strongest = STRONGEST * standard(load.anchor, person, 'experienced', weight);
  return oneRepMax(kg, reps) > 2 * strongest * load.factor;
}

/** A first weight for an exercise that was never logged, on the safe side; null without a basis. */
function estimate(
  logbook: LoadLogbook,
  id: string,
  day: DayString,
  repetitions?: number,
): LoadEstimate | null {
  const exercise = PelaLibrary.byId.get(id);
  const load = exercise && profile(exercise);
  if (!exercise || !load?.anchor || load.unit === 'body' || !load.factor) return null;
  const { anchor, factor, unit } = load;
  const reps =
    repetitions && Number.isInteger(repetitions) && repetitions > 0 ? repetitions : exercise.min;

  const most = PROFILE_MARGIN * mostFor(anchor, logbook, day);
  const weightFor = (maximum: number): number =>
    ROUND[unit](Math.min(maximum, most) * factor * pct(reps));

  const related = anchorFromHistory(anchor, logbook, day);
  if (related) {
    const kg = weightFor(RELATED_MARGIN * related.kg);
    const basis = { from: related.from };
    return kg > 0 ? { kg, reps, unit, anchor, source: 'related', basis } : null;
  }
  const expected = anchorFromProfile(anchor, logbook, day);
  if (!expected) return null;
  const kg = weightFor(PROFILE_MARGIN * expected.kg);
  const { sex, level, weight } = expected;
  return kg > 0
    ? { kg, reps, unit, anchor, source: 'profile', basis: { sex, level, weight } }
    : null;
}

export const TavoStartingLoad = {
  estimate,
  isImpossible,
  profile,
  anchorFromHistory,
  anchorFromProfile,
  bodyWeight,
  ANCHORS,
  ROUND,
  pct,
};
