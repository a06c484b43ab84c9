import { type Fields, hasKey, isRecord } from '../ground/checks';
import { settle, trust } from '../ground/settled';
import type { Logbook } from './types';
import { fresh, validate } from './validate';

const firstNames = {
  squat: 'Opstaan van een stoel',
  row: 'Staande cable row',
  push: 'Push-up tegen een muur',
  bridge: 'Glute bridge',
  deadbug: 'Dead bug',
  hinge: 'Heupbuiging naar de muur',
  pulldown: 'Cable lat pulldown',
  split: 'Split squat met steun',
  pushB: 'Push-up tegen een muur',
  pallof: 'Pallof press',
};

function convertSet(set: unknown): unknown {
  if (!isRecord(set)) return set;
  const { exercise, rows } = set;
  return {
    exercise: typeof exercise === 'string' ? `legacy_${exercise}` : undefined,
    name: hasKey(firstNames, exercise) ? firstNames[exercise] : 'Eerdere oefening',
    legacy: true,
    variant: 'oud schema',
    min: 1,
    max: 100,
    target: 10,
    hint: 'Bewaard uit versie 1. Start een nieuwe training voor het nieuwe schema.',
    previousKg: '',
    rows,
  };
}

/** A workout of the first version; what is not well formed is left for the check to refuse. */
function convertWorkout(workout: unknown): unknown {
  if (!isRecord(workout)) return workout;
  const { id, plan, date, effort, notes, duration, sets } = workout;
  return {
    id,
    plan,
    date,
    effort,
    notes,
    duration,
    week: 1,
    createdAt: 0,
    symptoms: false,
    sets: Array.isArray(sets) ? sets.map(convertSet) : sets,
  };
}

function convert(first: { sessions: unknown[]; weights: unknown[]; drafts: Fields }): Fields {
  const drafts: Fields = {};
  for (const letter of ['A', 'B']) {
    if (first.drafts[letter]) drafts[letter] = convertWorkout(first.drafts[letter]);
  }
  return {
    ...fresh(),
    weights: first.weights,
    sessions: first.sessions.map(convertWorkout),
    drafts,
  };
}

function current(value: unknown): unknown {
  if (isRecord(value)) {
    const { version, sessions, weights, drafts } = value;
    if (version === 2) return value;
    if (version === 1 && Array.isArray(sessions) && Array.isArray(weights) && isRecord(drafts))
      return convert({ sessions, weights, drafts });
  }
  // No logbook of any version.
  throw Object.assign(new Error('Onbekend back-upformaat.'), { code: 'unknown_format' });
}

/**
 * A checked current logbook from whatever a file, the cloud or the device held. The parsed value is
 * taken over, its history settled.
 */
export const migrate = (value: unknown): Logbook => settle(() => validate(current(value)));

/** The same for a value that this version wrote exactly so, after it had passed. */
export const takeOver = (value: unknown): Logbook => trust(value as Logbook, validate);
