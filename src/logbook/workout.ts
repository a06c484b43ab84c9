/*
 * Checks the shape and ranges of a strength workout, as a draft or as a finished session, and
 * trims untouched surplus rows from drafts. The predicates build on each other, from row to set to
 * workout; a session is a workout with a duration and at least one done row. Trimming works in
 * place and passes over malformed input, so it can run before the checks.
 */
import {
  all,
  type Fields,
  isBoolean,
  isList,
  isNumber,
  isRecord,
  isText,
  isWhole,
} from '../ground/checks';
import { validDate } from '../ground/days';
import { once } from '../ground/settled';
import { hasOldSetCounts, MOST_GENERATED_SETS } from '../training/plan/old-set-counts';
import { TavoCheckInCore } from '../training/safety/check-in-core';

const LETTER = /^[A-F]$/;
export const isLetter = (value: unknown): boolean =>
  typeof value === 'string' && LETTER.test(value);

/**
 * A field that is not filled in holds an empty text, so 0 kg is a real entry.
 */
const isEmpty = (value: unknown): boolean => value === '';
const isWeight = (value: unknown): boolean => isNumber(value, 0, 500);
const absentOr = (value: unknown, valid: (value: unknown) => boolean): boolean =>
  value === undefined || valid(value);

/**
 * Weight and repetitions are judged apart: a row with 60 kg and no repetitions yet is valid.
 */
const validRow = (row: unknown): boolean =>
  isRecord(row) &&
  isBoolean(row.done) &&
  absentOr(row.warmup, isBoolean) &&
  (isEmpty(row.kg) || isWeight(row.kg)) &&
  (isEmpty(row.reps) || isWhole(row.reps, 0, 100));

const validRows = (rows: unknown, valid: (row: unknown) => boolean): boolean =>
  isList(rows, 5) && rows.length > 0 && all(rows, valid);

/**
 * Stricter than validRow: a carried row needs both numbers, and at least one repetition.
 */
const validCarriedRow = (row: unknown): boolean =>
  isRecord(row) && isWeight(row.kg) && isWhole(row.reps, 1, 100);

const validCarry = (carry: unknown): boolean =>
  isRecord(carry) &&
  isText(carry.sessionId, 100) &&
  isText(carry.variant, 100) &&
  isNumber(carry.increase, 0, 20) &&
  validRows(carry.rows, validCarriedRow);

/**
 * The bounds lean on each other, so min comes first. With min 8 and max 12 a target of 10 passes
 * and 13 fails; a max of 6 fails already.
 */
const validSet = (set: unknown): boolean =>
  isRecord(set) &&
  isText(set.exercise, 50) &&
  isText(set.name, 100) &&
  isText(set.variant, 100) &&
  isText(set.hint, 2000) &&
  isNumber(set.min, 1, 100) &&
  isNumber(set.max, set.min, 100) &&
  isNumber(set.target, set.min, set.max) &&
  (isEmpty(set.previousKg) || isWeight(set.previousKg)) &&
  absentOr(set.nextIncrease, (kg) => isNumber(kg, 0, 20)) &&
  absentOr(set.added, (count) => isWhole(count, 1, 5)) &&
  absentOr(set.carry, validCarry) &&
  validRows(set.rows, validRow);

/** The check that every strength draft and every saved session must pass. */
export const validWorkout = (workout: unknown): workout is Fields =>
  isRecord(workout) &&
  absentOr(workout.injuryPreparedAt, (at) => isNumber(at, 0, 1e15)) &&
  absentOr(workout.injuryContext, (text) => isText(text, 10_000)) &&
  absentOr(workout.title, (text) => isText(text, 80)) &&
  TavoCheckInCore.validate(workout.checkIn) &&
  isText(workout.id, 100) &&
  isLetter(workout.plan) &&
  validDate(workout.date) &&
  isWhole(workout.week, 1, 52) &&
  isNumber(workout.createdAt, 0, 1e14) &&
  (workout.effort === 'goed' || workout.effort === 'licht' || workout.effort === 'zwaar') &&
  isBoolean(workout.symptoms) &&
  isText(workout.notes, 2000) &&
  isList(workout.sets, 18) &&
  workout.sets.length > 0 &&
  all(workout.sets, validSet);

/**
 * The cast holds only after validWorkout has accepted the sets, which is why validSession asks
 * that first.
 */
const hasDoneRow = (set: unknown): boolean =>
  (set as { rows: { done: boolean }[] }).rows.some((row) => row.done);

export const validSession = once(
  (session) =>
    validWorkout(session) &&
    isNumber(session.duration, 0, 86_400) &&
    (session.sets as unknown[]).some(hasDoneRow),
);

const blank = (row: unknown): boolean =>
  isRecord(row) && row.done === false && isEmpty(row.kg) && isEmpty(row.reps);

/**
 * Takes away the fourth and fifth rows that an earlier plan builder gave, where they are still
 * untouched. What is not well formed is left for the check.
 */
export function normalizeDraftSets(drafts: unknown): void {
  if (!isRecord(drafts)) return;
  for (const draft of Object.values(drafts)) {
    if (!isRecord(draft) || !Array.isArray(draft.sets)) continue;
    // The list is new, but the rows in it are the draft's own arrays, so the splice below changes
    // the draft itself.
    const sets = draft.sets.filter(
      (set): set is { exercise: unknown; rows: unknown[] } => isRecord(set) && isList(set.rows, 5),
    );
    // The exercises and row counts of the whole draft decide together whether anything is trimmed.
    if (!hasOldSetCounts(sets.map(({ exercise, rows }) => [exercise, rows.length]))) continue;
    // The surplus rows go together or not at all: with five rows, an entry in the fourth also
    // keeps a blank fifth. A set without surplus rows loses nothing.
    for (const { rows } of sets)
      if (rows.slice(MOST_GENERATED_SETS).every(blank)) rows.splice(MOST_GENERATED_SETS);
  }
}
