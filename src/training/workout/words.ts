import { say, TavoI18n } from '../../language';
import { TrainingCore } from '../../logbook';
import type { ExerciseSet, Filled, SetRow } from '../../logbook/types';

/** A weight as people write it: "22,5" or "22.5". */
export const decimal = (value: number): string =>
  value.toLocaleString(TavoI18n.locale(), { maximumFractionDigits: 2, useGrouping: false });

export const filled = (value: Filled): string => (value === '' ? '' : decimal(value));

export const nameOf = ({ exercise, name }: ExerciseSet): string =>
  TavoI18n.t(TrainingCore.exercises.get(exercise)?.name ?? name);

/** "10 herhalingen per kant" */
export function aimOf({ exercise, target, timed }: ExerciseSet): string {
  const unit = timed ? say('seconden', 'seconds') : say('herhalingen', 'reps');
  const side = TrainingCore.exercises.get(exercise)?.perSide ? say(' per kant', ' per side') : '';
  return `${target} ${unit}${side}`;
}

/** "16 kg × 10", "30 s", or a dash when nothing was noted. */
export function resultOf(row: SetRow | undefined, timed = false): string {
  if (!row || row.reps === '') return '—';
  if (timed) return `${row.reps} s`;
  return `${decimal(Number(row.kg))} kg × ${row.reps}`;
}

export const setOf = (row: number, rows: number): string =>
  `Set ${row + 1} ${say('van', 'of')} ${rows}`;
