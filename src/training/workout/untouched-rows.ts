import type { ExerciseSet, SetRow, StrengthDraft } from '../../logbook/types';
import { TavoStrengthIndex } from '../strength-index';

type Values = Pick<SetRow, 'kg' | 'reps'>;

const nothing: Values = { kg: '', reps: '' };

/** What a row of a new draft was filled with. */
export function preparedRow(
  { exercise, carry, estimate, benchmarkPeriod }: ExerciseSet,
  index: number,
): Values {
  const given: Values = carry?.rows[index] ?? (index === 0 ? estimate : undefined) ?? nothing;
  if (benchmarkPeriod === undefined) return given;
  const { weightIn, autoMode } = TavoStrengthIndex;
  return { kg: weightIn(autoMode(exercise), given.kg), reps: given.reps };
}

/** How many rows an exercise kept in a lighter workout; those after them were given back empty. */
function keptRows(set: ExerciseSet, checkIn: StrengthDraft['checkIn']): number {
  const before = checkIn?.original?.find(({ id }) => id === set.exercise);
  return before ? Math.max(1, before.count - 1) : set.rows.length;
}

/** Whether nothing was ticked, typed or emptied in an exercise of a draft. */
export function asPrepared(set: ExerciseSet, { checkIn }: Pick<StrengthDraft, 'checkIn'>): boolean {
  const kept = keptRows(set, checkIn);
  return set.rows.every(({ done, kg, reps }, index) => {
    const prepared = index < kept ? preparedRow(set, index) : nothing;
    return !done && kg === prepared.kg && reps === prepared.reps;
  });
}
