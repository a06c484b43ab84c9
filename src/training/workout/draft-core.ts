import { type DayString, day } from '../../ground/days';
import { TrainingCore } from '../../logbook';
import type { ExerciseSet, Filled, Logbook, PlanLetter, StrengthDraft } from '../../logbook/types';
import { TavoInjuryCore } from '../safety/injury-core';
import { hasRun, type WorkoutClock } from './clock-core';
import { asPrepared, preparedRow } from './untouched-rows';

const MOST_ROWS = 5;
export const HEAVIEST = 500;
export const MOST_REPS = 100;
const GREATEST_STEP = 20;

type Sets = Pick<StrengthDraft, 'sets'>;

const rowsOf = ({ sets }: Sets) => sets.flatMap(({ rows }) => rows);
export const total = (draft: Sets): number => rowsOf(draft).length;
export const completed = (draft: Sets): number => rowsOf(draft).filter(({ done }) => done).length;
export const doneRows = ({ rows }: ExerciseSet): number => rows.filter(({ done }) => done).length;
export const isComplete = ({ rows }: ExerciseSet): boolean => rows.every(({ done }) => done);

/** The first row that is not done, or the first when all are. */
export const openRow = ({ rows }: ExerciseSet): number =>
  Math.max(
    0,
    rows.findIndex(({ done }) => !done),
  );

/** Whether anything would be lost with the draft; weights that were filled in count too. */
export const hasEntries = (draft: StrengthDraft): boolean =>
  draft.notes !== '' ||
  rowsOf(draft).some(({ done, kg, reps }) => done || kg !== '' || reps !== '');

/** Whether something would be lost with an exercise. */
export const hasInput = (set: ExerciseSet, draft: StrengthDraft): boolean =>
  !asPrepared(set, draft);

export const isStarted = (draft: StrengthDraft, clock: WorkoutClock | undefined): boolean =>
  TrainingCore.hasDraftInput(draft) || hasRun(clock) || (draft.pausedSeconds ?? 0) > 0;

/** Whether a draft no longer is what today's plan, injuries and earlier workouts would make of it. */
function isOutdated(draft: StrengthDraft, state: Logbook, today: DayString): boolean {
  if ((draft.injuryContext ?? '') !== TavoInjuryCore.signature(state) || draft.date !== today)
    return true;
  // A lighter workout has fewer rows than the plan because its person wanted so.
  if (draft.checkIn?.choice === 'lighter') return false;
  const { exercises } = TrainingCore.planFor(state, draft.plan, today);
  return (
    draft.sets.length !== exercises.length ||
    draft.sets.some((set, index) => {
      const { id, sets = 3 } = exercises[index]!;
      return !set.swapped && (id !== set.exercise || sets !== set.rows.length);
    }) ||
    TrainingCore.carryChanged(draft, state)
  );
}

/**
 * The workout to show for a plan: the stored one once something was done in it, else one that matches
 * today. It may have no exercises, when injuries leave none.
 */
export function draftFor(
  state: Logbook,
  letter: PlanLetter,
  clock: (draft: StrengthDraft) => WorkoutClock | undefined,
  today: DayString = day(),
): StrengthDraft {
  const stored = state.drafts[letter];
  if (stored && (isStarted(stored, clock(stored)) || !isOutdated(stored, state, today)))
    return stored;
  const fresh = TrainingCore.draft(letter, state, today);
  return stored && fresh.sets.length === 0 ? stored : fresh;
}

/** Weight is up to the exercise: without any, the tick alone says everything. */
const needsNoWeight = (set: ExerciseSet): boolean => !TrainingCore.canIncrease(set);

/**
 * What an empty field of a row proposes, and what a tick then notes: the set before it first. A weight
 * that was not taken over, as after an injury, is no proposal.
 */
export function proposed(set: ExerciseSet, index: number, field: 'kg' | 'reps'): Filled {
  const before = set.rows.slice(0, index).findLast((row) => row[field] !== '')?.[field];
  if (before !== undefined) return before;
  if (field === 'reps') return Math.round(set.target);
  if (needsNoWeight(set)) return 0;
  return set.carry || set.estimate ? set.previousKg : '';
}

/** Ticks a row or opens it again; what was done is proposed for the empty rows that follow. */
export function setDone(set: ExerciseSet, index: number, done: boolean): void {
  const row = set.rows[index]!;
  row.done = done;
  if (!done) {
    set.nextIncrease = 0;
    return;
  }
  // What stands there in large is what was done.
  for (const field of ['kg', 'reps'] as const)
    if (row[field] === '') row[field] = proposed(set, index, field);
  for (const later of set.rows.slice(index + 1)) {
    if (later.done) continue;
    if (later.kg === '') later.kg = row.kg;
    if (later.reps === '') later.reps = row.reps;
  }
}

/**
 * Enters a value. Whoever mends a set that is done mends what it proposed for the sets after it too:
 * one slip of 240 for 24 kg would otherwise stand there again at the next set.
 */
export function enterValue(
  set: ExerciseSet,
  index: number,
  field: 'kg' | 'reps',
  value: Filled,
): void {
  const row = set.rows[index]!;
  const before = row[field];
  row[field] = value;
  if (!row.done) return;
  for (const [at, later] of set.rows.entries()) {
    const wasProposed = later[field] === before && preparedRow(set, at)[field] === '';
    if (at > index && !later.done && wasProposed) later[field] = value;
  }
}

export const canAddRow = ({ rows }: ExerciseSet): boolean => rows.length < MOST_ROWS;

/** One more set, like the one before it. */
export function addRow(set: ExerciseSet): void {
  const { kg, reps } = set.rows.at(-1)!;
  set.rows.push({ kg, reps, done: false });
  set.added = (set.added ?? 0) + 1;
}

const isFilled = ({ kg, reps }: { kg: Filled; reps: Filled }): boolean => kg !== '' && reps !== '';

/** Whether every row can be taken over next time. */
export const isUsable = ({ rows }: ExerciseSet): boolean =>
  rows.every((row) => isFilled(row) && Number.isInteger(row.reps) && Number(row.reps) > 0);

/** Whether more weight may be chosen for the next time. */
export const mayIncrease = (state: Logbook, set: ExerciseSet): boolean =>
  isComplete(set) &&
  set.rows.every(isFilled) &&
  !TavoInjuryCore.cautious(state, set.exercise) &&
  TrainingCore.canIncrease(set);

export const isStep = (kg: number): boolean => kg >= 0 && kg <= GREATEST_STEP;

export const raised = (kg: number, step: number): number =>
  Math.min(HEAVIEST, Math.round((kg + step) * 100) / 100);

/** Advice of an earlier version, in the words of today. */
export const hintOf = ({ hint }: ExerciseSet): string =>
  hint === 'Start licht. Vul zelf een passend gewicht in; lichaamsgewicht is 0 kg.'
    ? 'Start licht. Train je alleen met je lichaamsgewicht? Vul dan 0 kg in.'
    : hint;

/** "Hele lichaam · extra triceps" is a title and a subtitle; a number belongs to the title. */
export function splitTitle(title: string): [title: string, subtitle?: string] {
  const at = title.indexOf(' · ');
  const rest = at < 0 ? '' : title.slice(at + 3).trim();
  if (!rest || /^\d+$/.test(rest)) return [title];
  return [title.slice(0, at), rest.charAt(0).toLocaleUpperCase('nl') + rest.slice(1)];
}
