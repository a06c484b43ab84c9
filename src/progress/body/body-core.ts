/*
 * Holds the rules for body measurements: which points exist, within what ranges, and how a day's
 * values are checked, joined with weigh-ins and stored. Storing works on a copy of the logbook,
 * merges the new values into it and validates the result before handing it back, so a refused
 * change leaves the given logbook as it was. Reading goes through a filter on the day and a sort
 * by date. The list of points drives the checks, so a new point needs an entry there as well as in
 * its type.
 */
import { distinct, isBoolean, isList, isNumber, isRecord } from '../../ground/checks';
import { byDate, type DayString, validDate } from '../../ground/days';
import { copy } from '../../ground/settled';
import type { Logbook } from '../../logbook/types';

export type BodyPoint = 'chest' | 'arm' | 'waist' | 'hips' | 'thigh';

export interface BodyMeasurement {
  date: DayString;
  /** Centimetres. */
  values: Partial<Record<BodyPoint, number>>;
  /** Percent. */
  fat?: number;
  id?: string;
  /**
   * When filled, the record counts as a sample: storing does not carry its values over to a real
   * measurement.
   */
  devSample?: string;
}

export interface BodyProgress {
  version: 1;
  /** The 3D view is on. */
  enabled: boolean;
  model: 'female' | 'male' | null;
  /** The invitation to the 3D view was put away. */
  offerHidden?: boolean;
  /** Centimetres. */
  height?: number;
  /**
   * One per day and at most 1200, which validation enforces.
   */
  measurements: BodyMeasurement[];
}

type Maybe<T> = T | null | undefined;
/**
 * The order matters: instructions are spread as the two arguments of the language function.
 */
type Pair = readonly [dutch: string, english: string];

/** What can be measured: centimetres, or percent for body fat. */
export interface Measure<Id extends string = string> {
  id: Id;
  nl: string;
  en: string;
  min: number;
  max: number;
  instruction: Pair;
}

/**
 * The form and the one-line description follow this order. The limits are in centimetres.
 */
const points: readonly Measure<BodyPoint>[] = [
  {
    id: 'chest',
    nl: 'Borst',
    en: 'Chest',
    min: 30,
    max: 220,
    instruction: [
      'Meet rond het breedste deel van je borst. Houd het lint horizontaal en adem rustig uit.',
      'Measure around the fullest part of your chest. Keep the tape level and breathe out gently.',
    ],
  },
  {
    id: 'arm',
    nl: 'Bovenarm',
    en: 'Upper arm',
    min: 10,
    max: 90,
    instruction: [
      'Laat je arm ontspannen hangen. Meet halverwege je schouder en elleboog, steeds aan dezelfde kant.',
      'Relax your arm. Measure halfway between shoulder and elbow, always on the same side.',
    ],
  },
  {
    id: 'waist',
    nl: 'Taille',
    en: 'Waist',
    min: 30,
    max: 220,
    instruction: [
      'Meet halverwege je onderste rib en de bovenkant van je heupbot, zonder het lint strak te trekken.',
      'Measure halfway between your lowest rib and hip bone, without pulling the tape tight.',
    ],
  },
  {
    id: 'hips',
    nl: 'Heupen',
    en: 'Hips',
    min: 30,
    max: 240,
    instruction: [
      'Zet je voeten bij elkaar en meet rond het breedste deel van je heupen en billen.',
      'Stand with your feet together and measure around the fullest part of your hips and buttocks.',
    ],
  },
  {
    id: 'thigh',
    nl: 'Bovenbeen',
    en: 'Thigh',
    min: 15,
    max: 140,
    instruction: [
      'Meet rond het breedste deel van je bovenbeen. Gebruik steeds hetzelfde been en dezelfde plek.',
      'Measure around the fullest part of your thigh. Use the same leg and position each time.',
    ],
  },
];

const fat: Measure<'fat'> = {
  id: 'fat',
  nl: 'Vetpercentage',
  en: 'Body fat',
  min: 3,
  max: 70,
  instruction: [
    'Alleen invullen als je het weet, bijvoorbeeld van een slimme weegschaal of een meting bij de sportschool. Gebruik steeds dezelfde methode.',
    'Only enter this if you know it, for example from a smart scale or a gym measurement. Use the same method each time.',
  ],
};

const ids: readonly BodyPoint[] = points.map(({ id }) => id);
const heightRange = { min: 130, max: 220 } as const;

/** Everything measured on one day: the weigh-in and the body measurement are stored apart. */
export interface Moment {
  date: DayString;
  /**
   * Null when the body was measured on this day but no weight is known.
   */
  kg: number | null;
  values: BodyMeasurement['values'];
  fat?: number;
}

/**
 * Throws on the first thing that is wrong. A measurement needs at least one circumference or a fat
 * percentage, and a key outside the known points is refused.
 */
function checkMeasurement(one: unknown): void {
  if (
    !isRecord(one) ||
    !validDate(one.date) ||
    !isRecord(one.values) ||
    (Object.keys(one.values).length === 0 && one.fat === undefined) ||
    !Object.keys(one.values).every((key) => (ids as readonly string[]).includes(key))
  )
    throw new Error('Controleer de meetdatum en meetpunten.');
  for (const { id, nl, min, max } of points) {
    const value = one.values[id];
    // A missing point is fine, as each one is optional.
    if (value !== undefined && !isNumber(value, min, max))
      throw new Error(`Controleer de omtrek van ${nl.toLowerCase()}.`);
  }
  if (one.fat !== undefined && !isNumber(one.fat, fat.min, fat.max))
    throw new Error('Controleer het vetpercentage.');
}

/**
 * No record at all is valid and gives undefined. Otherwise the very object that came in is
 * returned, not a copy.
 */
function validate(record: unknown): BodyProgress | undefined {
  if (record === undefined) return undefined;
  if (
    !isRecord(record) ||
    record.version !== 1 ||
    !isBoolean(record.enabled) ||
    !(record.model === null || record.model === 'female' || record.model === 'male') ||
    !isList(record.measurements, 1200) ||
    !(record.offerHidden === undefined || isBoolean(record.offerHidden))
  )
    throw new Error('Ongeldige lichaamsmetingen.');
  if (record.height !== undefined && !isNumber(record.height, heightRange.min, heightRange.max))
    throw new Error('Controleer je lengte.');
  const measurements = record.measurements as (BodyMeasurement | null)[];
  // The entries have not been checked yet, so this must survive null; such an entry is refused by
  // the check that follows.
  if (!distinct(measurements, (one) => one?.date ?? one))
    throw new Error('Er kan maar één lichaamsmeting per dag zijn.');
  for (const one of measurements) checkMeasurement(one);
  return record as unknown as BodyProgress;
}

/**
 * An own choice goes before the sex in the training profile. Anything but the two known values
 * becomes null.
 */
function model({ bodyProgress, coaching }: Partial<Logbook>): BodyProgress['model'] {
  const sex = bodyProgress?.model ?? coaching?.intake.sex;
  return sex === 'female' || sex === 'male' ? sex : null;
}

const fresh = (state: Partial<Logbook>): BodyProgress => ({
  version: 1,
  enabled: false,
  model: model(state),
  measurements: [],
});

/** The height of the person in centimetres: their own entry first, then that of the training profile. */
function height({ bodyProgress, coaching }: Partial<Logbook>): number | null {
  return bodyProgress?.height ?? coaching?.intake.height ?? null;
}

/**
 * Days are compared as text, which works because year, month and day stand in that order with
 * fixed widths. Without a today every day passes.
 */
const upTo =
  (today?: DayString) =>
  ({ date }: { date: DayString }): boolean =>
    today === undefined || date <= today;

/**
 * Filtering makes a new array, so sorting it leaves the order in the logbook untouched.
 */
const records = (state: Partial<Logbook>, today?: DayString): BodyMeasurement[] =>
  (state.bodyProgress?.measurements ?? []).filter(upTo(today)).sort(byDate);

/** One row for every day on which something was measured, oldest first. */
function moments(state: Pick<Logbook, 'weights' | 'bodyProgress'>, today?: DayString): Moment[] {
  const rows = new Map<DayString, Moment>();
  for (const { date, kg } of state.weights.filter(upTo(today))) {
    rows.set(date, { date, kg, values: {} });
  }
  // A body measurement replaces the row of its day, so the weight found there is carried over
  // first. A weigh-in of 80 kg and hips of 100 on one day become one row with both.
  for (const { date, values, fat } of records(state, today)) {
    const kg = rows.get(date)?.kg ?? null;
    rows.set(date, { date, kg, values, ...(fat !== undefined && { fat }) });
  }
  return [...rows.values()].sort(byDate);
}

/**
 * A copy of the logbook with this measurement. It moves the one that is being edited, of which it lacks
 * what was emptied; of any other on its day, what wasn't measured again stays. A height of null is
 * removed, an absent one stays.
 */
function store(
  state: Logbook,
  { date, values, fat }: BodyMeasurement,
  edited: Maybe<DayString>,
  today: DayString,
  newHeight?: number | null,
): Logbook {
  // Checked before anything is copied. An impossible date is refused as well as one after today.
  if (!validDate(date) || date > today) throw new Error('Kies vandaag of een eerdere meetdatum.');
  const next = copy(state);
  const record = next.bodyProgress ?? fresh(next);
  // Sample data may go again; what is kept here stays.
  const of = (on: Maybe<DayString>) =>
    record.measurements.find((one) => one.date === on && !one.devSample);
  // The old values and fat are dropped on purpose: a field that was emptied would otherwise come
  // back. Only the other properties, such as the id, move along.
  const { values: _, fat: __, ...rest } = of(edited) ?? {};
  // Left undefined when the day does not change, since the old values of that same day must not be
  // merged in again.
  const there = date === edited ? undefined : of(date);
  // Later spreads win. Moving waist 88 onto a day with waist 91, hips 99 and fat 20 gives waist
  // 88, hips 99 and fat 20. The id of the target day also goes before that of the edited one.
  const stored: BodyMeasurement = {
    ...rest,
    ...there,
    date,
    values: { ...there?.values, ...values },
    ...(fat !== undefined && { fat }),
  };
  // Both the old and the new day are cleared, samples included, which keeps one measurement per
  // day.
  record.measurements = record.measurements.filter(
    (one) => one.date !== date && one.date !== edited,
  );
  // With nothing left to keep, the measurement is not put back, so emptying every field deletes
  // it.
  if (Object.keys(stored.values).length > 0 || stored.fat !== undefined) {
    record.measurements.push(stored);
    record.measurements.sort(byDate);
  }
  if (newHeight === null) delete record.height;
  else if (newHeight !== undefined) record.height = newHeight;
  // The ranges of the new values and height are checked here; a failure throws while only the copy
  // has changed.
  validate(record);
  // A record made just now is attached only if it holds something. One that existed already is
  // part of the copy and stays, even when emptied.
  if (record.measurements.length > 0 || record.height !== undefined) next.bodyProgress = record;
  return next;
}

/** The rules of body measurements, which are kept per day beside the weigh-ins. */
export const TavoBodyCore = {
  points,
  fat,
  ids,
  heightRange,
  model,
  fresh,
  height,
  validate,
  records,
  moments,
  store,
};
