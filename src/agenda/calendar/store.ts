import { day } from '../../ground/days';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { TavoTrainingWeek } from '../../training/week/week-core';
import { type Agenda, PelaAgendaCore, type PlannedMeal } from './agenda-core';

const MOST_MEALS = 2000;

/** The agenda as it is now; never to be edited. */
export const agendaNow = (): Agenda => app.logbook().agenda ?? PelaAgendaCore.fresh();

/** Room for new meals is made by the oldest that are past. */
function withRoom(meals: PlannedMeal[]): PlannedMeal[] {
  const excess = meals.length - MOST_MEALS;
  if (excess <= 0) return meals;
  const past = meals
    .filter(({ date }) => date < day())
    .sort((a, b) => (a.date + a.time < b.date + b.time ? -1 : 1))
    .slice(0, excess);
  return meals.filter((meal) => !past.includes(meal));
}

/**
 * Changes the planning of one module, and answers whether it did: not while the agenda or that
 * module is off. A changed weekly rhythm also counts for the training plan. Throws the sentence to
 * show when the change can't be taken.
 */
export function changeAgenda(
  module: 'recipes' | 'training',
  change: (agenda: Agenda) => void,
): boolean {
  if (!TavoModules.active('agenda') || !TavoModules.active(module)) return false;
  return app.commit((next) => {
    const agenda = structuredClone(next.agenda ?? PelaAgendaCore.fresh());
    const { slots } = structuredClone(agenda);
    change(agenda);
    agenda.meals = withRoom(agenda.meals);
    PelaAgendaCore.validate(agenda);
    if (next.coaching && JSON.stringify(slots) !== JSON.stringify(agenda.slots))
      TavoTrainingWeek.mergeAgenda(next.coaching.intake, slots, agenda.slots);
    next.agenda = agenda;
  });
}
