/*
 * Tries changeAgenda on a logbook kept in memory: making room for meals, passing a weekly rhythm
 * on to the training plan, and refusing while a module is off. Each test begins with a new logbook
 * that has every module on, and reads the result from the same variable the replaced commit writes
 * to.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { addDays, day } from '../../ground/days';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { PelaCoachCore } from '../../training/plan/coach-core';
import { TavoTrainingWeek } from '../../training/week/week-core';
import { PelaAgendaCore, type PlannedMeal } from './agenda-core';
import { changeAgenda } from './store';

vi.mock('../../kit/controls', () => ({ TavoControls: {} }));

let logbook: Logbook;
const meal = (index: number, date: string): PlannedMeal => ({
  id: `m${index}`,
  recipe: 'soep',
  date,
  time: '18:00',
  adults: 1,
  children: 0,
});

beforeEach(() => {
  logbook = {
    ...TrainingCore.fresh(),
    modulePreferences: TavoModules.preferences(TavoModules.ids),
    coaching: PelaCoachCore.generate(PelaCoachCore.defaults(), day()),
  };
  // Passed as a function, because commit puts a new object in the variable and the registry must
  // see that one.
  TavoModules.configure(
    () => logbook,
    () => false,
  );
  Object.assign(app, {
    logbook: () => logbook,
    commit(change: (next: Logbook) => void) {
      // The change works on a copy that takes over only afterwards, so a change that throws leaves
      // the logbook as it was.
      const next = structuredClone(logbook);
      change(next);
      logbook = next;
      return true;
    },
  });
});

it('makes room for a meal by dropping the oldest that is past', () => {
  // Index 0 falls 1999 days ago and index 1999 today, so m0 is the oldest.
  const old = Array.from({ length: 2000 }, (_, index) => meal(index, addDays(day(), index - 1999)));
  // Reversed, so that dropping whatever comes first in the list would fail the test.
  logbook.agenda = { ...PelaAgendaCore.fresh(), meals: [...old].reverse() };
  const added = meal(2000, addDays(day(), 3));
  changeAgenda('recipes', (agenda) => agenda.meals.push(added));
  expect(logbook.agenda.meals).toHaveLength(2000);
  expect(logbook.agenda.meals).toContainEqual(added);
  expect(logbook.agenda.meals.some(({ id }) => id === 'm0')).toBe(false);
});

it('lets a new weekly rhythm count for the training plan', () => {
  const { intake } = logbook.coaching!;
  // Starts as flexible, so the fixed mode expected below can only come from the changed slots.
  intake.weekPreferences = { ...TavoTrainingWeek.defaults(), mode: 'flexible' };
  changeAgenda('training', (agenda) => agenda.slots.push({ task: 'A', weekday: 6, time: '09:00' }));
  expect(logbook.coaching!.intake.weekPreferences).toMatchObject({
    mode: 'fixed',
    fixed: [{ task: 'A', weekday: 6 }],
  });
});

it.each(['agenda', 'recipes'])('says that nothing changed while %s is off', (off) => {
  const on = TavoModules.ids.filter((id) => id !== off);
  logbook.modulePreferences = TavoModules.preferences(on);
  expect(changeAgenda('recipes', (agenda) => agenda.meals.push(meal(1, day())))).toBe(false);
  expect(logbook.agenda).toBeUndefined();
});
