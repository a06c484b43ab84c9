import { addDays, day, monday, validDate } from '../../../ground/days';
import { mealSlot, mealSlots, recipeSlot, recipesFor } from './meals';
import { followsPlan, notifications, occurrences, plannable, tasks } from './occurrences';
import { fresh, taskOK, validate, validTime } from './record';

export type { AgendaOccurrence, AgendaTask, MealMoment, SportMoment } from './occurrences';
export type { Agenda, AgendaEvent, MealSlot, PlannedMeal } from './record';

/** The rules of the agenda: its record, and what it gives for any run of days. */
export const PelaAgendaCore = {
  fresh,
  validate,
  validDate,
  validTime,
  taskOK,
  dateKey: day,
  addDays,
  monday,
  tasks,
  plannable,
  followsPlan,
  occurrences,
  notifications,
  mealSlots,
  mealSlot,
  recipeSlot,
  recipesFor,
};
