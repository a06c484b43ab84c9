import { mealSlot, mealSlots, recipeSlot, recipesFor } from './meals';
import { notifications, occurrences, tasks } from './occurrences';
import { fresh, validate, validTime } from './record';

export type { AgendaOccurrence, AgendaTask, MealMoment, SportMoment } from './occurrences';
export type { Agenda, AgendaEvent, MealSlot, PlannedMeal, TimeString } from './record';

/** The rules of the agenda: its record, and what it gives for any run of days. */
export const PelaAgendaCore = {
  fresh,
  validate,
  validTime,
  tasks,
  occurrences,
  notifications,
  mealSlots,
  mealSlot,
  recipeSlot,
  recipesFor,
};
