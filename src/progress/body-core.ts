/*
 * Decides whether a value of unknown shape may pass as a BodyProgress. The outer record is checked
 * first, then that no day occurs twice, then the measurements one by one. The first thing wrong
 * throws an Error with a Dutch text, and nothing is corrected on the way. A record that passes is
 * returned as the same object, not a copy.
 */
import { distinct, hasKey, isBoolean, isList, isNumber, isRecord } from '../app/logbook/checks';
import { type DayString, validDate } from '../app/logbook/days';

export type BodyPoint = 'chest' | 'arm' | 'waist' | 'hips' | 'thigh';

export interface BodyMeasurement {
  date: DayString;
  /** Centimetres. */
  values: Partial<Record<BodyPoint, number>>;
  /** Percent. */
  fat?: number;
  id?: string;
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
  measurements: BodyMeasurement[];
}

/**
 * The keys are also the names a measurement may use: checkMeasurement refuses a point that isn't
 * here. The bounds are centimetres.
 */
const points: Record<BodyPoint, { nl: string; min: number; max: number }> = {
  chest: { nl: 'Borst', min: 30, max: 220 },
  arm: { nl: 'Bovenarm', min: 10, max: 90 },
  waist: { nl: 'Taille', min: 30, max: 220 },
  hips: { nl: 'Heupen', min: 30, max: 240 },
  thigh: { nl: 'Bovenbeen', min: 15, max: 140 },
};

/**
 * A measurement has to hold something: empty values pass with a fat of 20, but not without any
 * fat.
 */
function checkMeasurement(one: unknown): void {
  if (
    !isRecord(one) ||
    !validDate(one.date) ||
    !isRecord(one.values) ||
    (Object.keys(one.values).length === 0 && one.fat === undefined) ||
    !Object.keys(one.values).every((key) => hasKey(points, key))
  )
    throw new Error('Controleer de meetdatum en meetpunten.');
  for (const [key, { nl, min, max }] of Object.entries(points)) {
    const value = one.values[key];
    if (value !== undefined && !isNumber(value, min, max))
      throw new Error(`Controleer de omtrek van ${nl.toLowerCase()}.`);
  }
  if (one.fat !== undefined && !isNumber(one.fat, 3, 70))
    throw new Error('Controleer het vetpercentage.');
}

function validate(record: unknown): BodyProgress | undefined {
  // Having no record at all is valid, and stays undefined.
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
  if (record.height !== undefined && !isNumber(record.height, 130, 220))
    throw new Error('Controleer je lengte.');
  const measurements = record.measurements as (BodyMeasurement | null)[];
  // The list may still hold null here, as its entries are checked only below. The optional
  // chaining lets such an entry through to checkMeasurement, which refuses it with a proper text.
  if (!distinct(measurements, (one) => one?.date ?? one))
    throw new Error('Er kan maar één lichaamsmeting per dag zijn.');
  for (const one of measurements) checkMeasurement(one);
  return record as unknown as BodyProgress;
}

export const TavoBodyCore = { validate };
