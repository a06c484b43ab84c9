/*
 * Answers each request for a starting load with null, whatever logbook, exercise, day or
 * repetitions it gets.
 */
import type { DayString } from '../app/logbook/days';
import type { LoadEstimate, Logbook } from '../app/logbook/types';

/** No estimate is known yet. */
const estimate = (
  _state: Logbook,
  _exercise: string,
  _on: DayString,
  _reps: number,
): LoadEstimate | null => null;

export const TavoStartingLoad = { estimate };
