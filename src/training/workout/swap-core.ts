import { TrainingCore } from '../../logbook';
import type { ExerciseSet, Logbook, StrengthDraft } from '../../logbook/types';
import { type Exercise, PelaLibrary } from '../exercises';
import { PelaCoachCore } from '../plan/coach-core';
import { experienceLevels, type Intake } from '../plan/coach-core/types';
import { TavoInjuryCore } from '../safety/injury-core';
import { TavoStrengthIndex } from '../strength-index';

interface SwapCandidates {
  current: Exercise;
  /** The same movement, best first. */
  similar: Exercise[];
  /** Other movements for the same muscles. */
  others: Exercise[];
  /** A benchmark exercise, which is changed elsewhere. */
  fixed: boolean;
}

const intakeOf = ({ coaching }: Logbook): Intake => coaching?.intake ?? PelaCoachCore.defaults();

const isBenchmark = (state: Logbook, id: string): boolean =>
  TavoStrengthIndex.current(state)?.anchors.some((anchor) => anchor.id === id) === true;

const suits = (state: Logbook, exercise: Exercise): boolean =>
  PelaCoachCore.availability(exercise, intakeOf(state)).ok &&
  TavoInjuryCore.conflicts(state, exercise.id).length === 0;

/** What may take the place of an exercise; nothing for one of the older fixed plans. */
export function swapCandidates(
  state: Logbook,
  { sets }: Pick<StrengthDraft, 'sets'>,
  index: number,
): SwapCandidates | undefined {
  const current = PelaLibrary.byId.get(sets[index]?.exercise ?? '');
  if (!current) return undefined;
  const own = experienceLevels[intakeOf(state).experience];
  const rank = (one: Exercise): number[] => [
    one.pattern === current.pattern ? 0 : 1,
    one.family === current.family ? 0 : 1,
    one.level > own ? 1 : 0,
    Math.abs(one.level - current.level),
    one.equipment.length,
  ];
  const ranked = PelaLibrary.all
    .filter(
      (one) =>
        one.group === current.group &&
        one.timed === current.timed &&
        !sets.some(({ exercise }) => exercise === one.id) &&
        suits(state, one),
    )
    .map((exercise) => ({ exercise, rank: rank(exercise) }))
    // The library is in the order of the ids, which decides between equals.
    .sort((a, b) => a.rank.map((value, place) => value - b.rank[place]!).find(Boolean) ?? 0)
    .map(({ exercise }) => exercise);
  const isSimilar = ({ pattern }: Exercise) => pattern === current.pattern;
  return {
    current,
    similar: ranked.filter(isSimilar),
    others: ranked.filter((one) => !isSimilar(one)),
    fixed: isBenchmark(state, current.id),
  };
}

function changePlan(
  state: Logbook,
  { plan, date }: StrengthDraft,
  origin: string,
  { id }: Exercise,
  reps: number,
): void {
  const item =
    state.coaching?.complete && PelaCoachCore.storedItem(state.coaching, plan, date, origin);
  if (!item)
    throw new Error('Deze oefening is een tijdelijke vervanging; kies ‘Alleen deze training’.');
  const { items } = state.coaching!.plans[plan]!;
  if (items.some((other) => other !== item && other.id === id))
    throw new Error('Deze oefening zit al in het schema.');
  // From now on it stays when the others rotate.
  Object.assign(item, { id, reps, locked: true });
}

/**
 * Puts another exercise in the place of one, in this workout or also in the plan. Changes the logbook
 * it is given, and throws the sentence that tells why it can't.
 */
export function swapExercise(
  state: Logbook,
  draft: StrengthDraft,
  index: number,
  id: string,
  permanent: boolean,
): void {
  const old = draft.sets[index];
  const exercise = PelaLibrary.byId.get(id);
  if (!old || !exercise || old.exercise === id) return;
  if (isBenchmark(state, old.exercise))
    throw new Error('Een meetoefening wissel je via je meetoefeningen.');
  if (!suits(state, exercise)) throw new Error('Deze oefening past niet bij je huidige profiel.');
  if (draft.sets.some((set) => set.exercise === id))
    throw new Error('Deze oefening zit al in de training.');

  const reps = PelaCoachCore.repTarget(exercise, intakeOf(state));
  const origin = old.swappedFrom ?? old.exercise;
  if (permanent) changePlan(state, draft, origin, exercise, reps);
  const set: ExerciseSet = TrainingCore.exerciseSet(
    state,
    {
      ...TrainingCore.exercises.get(id)!,
      sets: old.rows.length,
      initialReps: reps,
      min: Math.min(exercise.min, reps),
      max: Math.max(exercise.max, reps),
    },
    draft.date,
  );
  draft.sets[index] = permanent ? set : { ...set, swapped: true, swappedFrom: origin };
}

/** The easier exercise that an older fixed plan names for one. */
export function fallbackOf({ exercise }: ExerciseSet): string | undefined {
  const fallback = TrainingCore.exercises.get(exercise)?.fallback;
  return fallback && TrainingCore.exercises.has(fallback) ? fallback : undefined;
}

export function takeFallback(state: Logbook, draft: StrengthDraft, index: number): void {
  const id = draft.sets[index] && fallbackOf(draft.sets[index]);
  if (!id) return;
  const set = TrainingCore.exerciseSet(state, TrainingCore.exercises.get(id)!, draft.date);
  draft.sets[index] = { ...set, variant: 'alternatief gekozen' };
}
