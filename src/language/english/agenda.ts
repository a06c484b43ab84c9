/*
 * Pairs the Dutch texts of the agenda, first in each pair, with their English wording; a word such
 * as 'Lunch' is the same in both.
 */
import type { PhrasePair } from '.';

export const agendaPhrases: readonly PhrasePair[] = [
  ['Je trainingen en maaltijden, dag voor dag.', 'Your workouts and meals, day by day.'],
  ['Je maaltijden, dag voor dag.', 'Your meals, day by day.'],
  ['Je trainingen, dag voor dag.', 'Your workouts, day by day.'],
  ['Agenda', 'Calendar'],
  ['Ontbijt', 'Breakfast'],
  ['Lunch', 'Lunch'],
  ['Avondeten', 'Dinner'],
  ['Kies vandaag of een toekomstige datum.', 'Choose today or a date in the future.'],
  ['Kies ook een tijd.', 'Also choose a time.'],
];
