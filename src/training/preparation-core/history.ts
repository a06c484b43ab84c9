import { type DayString, day } from '../../ground/days';
import type { ExerciseSet, Logbook, SetRow, StrengthSession } from '../../logbook/types';

export interface Performance {
  session: StrengthSession;
  exercise: ExerciseSet;
}

/** A row that can be taken over: done, with a weight and repetitions. */
type UsableRow = SetRow & { kg: number; reps: number };

export const isUsable = (row: SetRow | undefined): row is UsableRow =>
  !!row?.done &&
  typeof row.kg === 'number' &&
  row.kg >= 0 &&
  row.kg <= 500 &&
  Number.isInteger(row.reps) &&
  (row.reps as number) > 0;

const isLater = (one: StrengthSession, other: StrengthSession): boolean =>
  one.date === other.date ? one.createdAt > other.createdAt : one.date > other.date;

/**
 * The latest two times an exercise was trained up to a day, latest first. Sample sessions and sets
 * of the first version never count.
 */
export function latest(
  { sessions }: Pick<Logbook, 'sessions'>,
  id: string,
  on: DayString,
  counts: (set: ExerciseSet) => boolean = () => true,
): [last?: Performance, previous?: Performance] {
  let last: Performance | undefined;
  let previous: Performance | undefined;
  for (const session of sessions) {
    if (session.devSample || session.date > on) continue;
    if (previous && !isLater(session, previous.session)) continue;
    const exercise = session.sets.find((set) => set.exercise === id && !set.legacy && counts(set));
    if (!exercise) continue;
    const found = { session, exercise };
    if (last && !isLater(session, last.session)) previous = found;
    else [last, previous] = [found, last];
  }
  return [last, previous];
}

/** The latest time the exercise was done with at least one row that can be taken over. */
export function lastExercise(
  state: Pick<Logbook, 'sessions'>,
  id: string,
  on: DayString = day(),
): Performance | null {
  return latest(state, id, on, (set) => set.rows.some(isUsable))[0] ?? null;
}
