import type { ExerciseSet, SetRow } from '../../logbook/types';
import { TavoStrengthIndex } from '../strength-index';

type Values = Pick<SetRow, 'kg' | 'reps'>;

const nothing: Values = { kg: '', reps: '' };

/** What a row of a new draft was filled with. */
function preparedRow({ exercise, carry, estimate, benchmarkPeriod }: ExerciseSet, index: number) {
  const given: Values = carry?.rows[index] ?? (index === 0 ? estimate : undefined) ?? nothing;
  if (benchmarkPeriod === undefined) return given;
  const { weightIn, autoMode } = TavoStrengthIndex;
  return { kg: weightIn(autoMode(exercise), given.kg), reps: given.reps };
}

/**
 * Whether nothing was ticked or typed in an exercise of a draft. A row that was given back after a
 * lighter workout is empty, and holds nothing either.
 */
export const asPrepared = (set: ExerciseSet): boolean =>
  set.rows.every(({ done, kg, reps }, index) => {
    if (done) return false;
    const prepared = preparedRow(set, index);
    return (kg === '' && reps === '') || (kg === prepared.kg && reps === prepared.reps);
  });
