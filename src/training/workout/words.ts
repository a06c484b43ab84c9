/*
 * Turns sets and their results into short texts in the chosen language. What a set does not say
 * itself, such as the side, is looked up in the exercises of TrainingCore.
 */
import { numberText } from '../../kit/numbers';
import { breakable } from '../../kit/soft-breaks';
import { say, TavoI18n } from '../../language';
import { TrainingCore } from '../../logbook';
import type { ExerciseSet, SetRow } from '../../logbook/types';

/**
 * An exercise that is not found there keeps the name stored in its set.
 */
export const nameOf = ({ exercise, name }: ExerciseSet): string =>
  TavoI18n.t(TrainingCore.exercises.get(exercise)?.name ?? name);

/** The name for a narrow place in large letters. */
export const titleOf = (set: ExerciseSet): string => breakable(nameOf(set));

/** "10 herhalingen per kant" */
export function aimOf({ exercise, target, timed }: ExerciseSet): string {
  const one = timed ? say('seconde', 'second') : say('herhaling', 'rep');
  const more = timed ? say('seconden', 'seconds') : say('herhalingen', 'reps');
  const side = TrainingCore.exercises.get(exercise)?.perSide ? say(' per kant', ' per side') : '';
  // A target of 1 gives "1 herhaling", 10 gives "10 herhalingen".
  return `${target} ${target === 1 ? one : more}${side}`;
}

/** "16 kg × 10", "30 s"; a dash stands for what was not noted. */
export function resultOf(row: SetRow | undefined, timed = false): string {
  // Without reps there is no result, even if a weight was noted.
  if (!row || row.reps === '') return '—';
  // A timed set keeps its seconds in reps.
  if (timed) return `${row.reps} s`;
  return `${numberText(row.kg) || '—'} kg × ${row.reps}`;
}

/**
 * Rows count from 0: row 0 of 3 reads "Set 1 van 3".
 */
export const setOf = (row: number, rows: number): string =>
  `Set ${row + 1} ${say('van', 'of')} ${rows}`;
