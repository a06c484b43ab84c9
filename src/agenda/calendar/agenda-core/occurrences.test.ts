/*
 * Checks what the agenda gives for a run of days, from the weekly slots, dated trainings and meals
 * in a logbook. Most cases build a logbook with `logbook`, change the one part they are about, and
 * compare the short rows that `told` makes of the occurrences. The rest try the tasks, the
 * reminders and the recipe search, which share the same rules.
 */
import { describe, expect, it } from 'vitest';
import { TrainingCore } from '../../../logbook';
import type { Logbook } from '../../../logbook/types';
import { TavoModules } from '../../../modules/registry';
import { PelaCoachCore } from '../../../training/plan/coach-core';
import { type Agenda, PelaAgendaCore } from '.';

const { fresh, occurrences, notifications, recipesFor, tasks } = PelaAgendaCore;
/**
 * Weekday 0 is this day, so weekday 2 falls on 7 January, the date of the meal and the moved
 * training.
 */
const MONDAY = '2026-01-05';
/**
 * Has no slot, so it counts as dinner.
 */
const meal = { id: 'm', recipe: 'soep', date: '2026-01-07', time: '18:00', adults: 2, children: 0 };
const slot = { task: 'A', weekday: 0, time: '18:00' };
const moved = { task: 'A', date: '2026-01-07', time: '07:30' };

/**
 * `agenda` replaces single fields of the sample agenda, `more` whole fields of the logbook. All
 * modules are on unless a case says otherwise.
 */
const logbook = (agenda: Partial<Agenda> = {}, more: Partial<Logbook> = {}): Logbook => ({
  ...TrainingCore.fresh(),
  modulePreferences: TavoModules.preferences(TavoModules.ids),
  agenda: { ...fresh(), slots: [slot], dates: [moved], meals: [meal], ...agenda },
  ...more,
});
/**
 * Keeps the order of the result, so comparing these rows also checks the sorting.
 */
const told = (state: Logbook, days = 7) =>
  occurrences(state, MONDAY, days).map((item) => [
    item.kind === 'meal' ? item.slot : item.task,
    item.date,
    item.time,
  ]);

it('moves a training for one week only', () => {
  // The date on 7 January hides the slot of Monday 5 January, as both lie in one week. The week
  // after has no such date, so the slot returns on the 12th.
  expect(told(logbook(), 14)).toEqual([
    ['A', '2026-01-07', '07:30'],
    ['dinner', '2026-01-07', '18:00'],
    ['A', '2026-01-12', '18:00'],
  ]);
  // The key follows the day it was moved to, not the weekly day.
  expect(occurrences(logbook(), MONDAY)[0]).toMatchObject({ moved: true, key: 'A-2026-01-07' });
});

it('puts training before a meal at the same time, and forgets what is no task any more', () => {
  // Both stand on 7 January at 18:00. Equal moments keep the order in which a day is built,
  // trainings before meals. Without an intake the yoga task is unknown, so its slot gives nothing.
  const slots = [
    { ...slot, weekday: 2 },
    { task: 'sport_yoga_0', weekday: 1, time: '09:00' },
  ];
  expect(told(logbook({ slots, dates: [] })).map(([what]) => what)).toEqual(['A', 'dinner']);
});

describe('with a personal plan', () => {
  const coaching = PelaCoachCore.generate(PelaCoachCore.defaults(), MONDAY);
  it('shows no weekly slots in a flexible week', () => {
    const intake = structuredClone(coaching.intake);
    intake.weekPreferences = { ...intake.weekPreferences!, mode: 'flexible' };
    const state = logbook({}, { coaching: { ...coaching, intake } });
    // Only the dated training and the meal remain; the slot on 12 January is gone, though its task
    // still exists.
    expect(told(state, 14).map(([, date]) => date)).toEqual(['2026-01-07', '2026-01-07']);
  });
  it('shows of the training only what somebody planned, while a plan needs advice first', () => {
    const sports = { strength: [30], walk: [30, 30] };
    // With this intake no plan may be followed, which drops every weekly slot and every task whose
    // id does not start with `sport_`.
    const intake = { ...coaching.intake, age: 16, sports };
    const walks = ['sport_walk_0', 'sport_walk_1'] as const;
    const state = logbook(
      {
        slots: [slot, { ...slot, task: walks[0] }],
        dates: [moved, { ...moved, task: walks[1] }],
      },
      { coaching: { ...coaching, intake } },
    );
    // The first walk is lost because it is a weekly slot, the strength training because it is no
    // longer plannable, even with a date. The second walk has both a date and a permitted task.
    expect(told(state).map(([what]) => what)).toEqual([walks[1], 'dinner']);
    expect(PelaAgendaCore.plannable(state).map(({ id }) => id)).toEqual(walks);
  });
  it('knows every session of every sport', () => {
    const intake = {
      ...coaching.intake,
      sports: { strength: [30], boxing: [45] },
      openTime: ['boxing'],
    };
    // The strength training comes first and is skipped here, as its name depends on the generated
    // plan.
    expect(tasks(intake, coaching.plans).slice(1)).toEqual([
      { id: 'sport_boxing_0', name: 'Boksen', minutes: 45, open: true },
    ]);
  });
});

it('tells what is skipped and what is done in that week', () => {
  // The run was on Sunday, the last day of the week, yet it completes the one planned on Tuesday:
  // status goes by week, not by day.
  const state = logbook(
    { slots: [{ task: 'run', weekday: 1, time: '09:00' }, slot], dates: [], meals: [] },
    {
      runs: [{ date: '2026-01-11' }] as Logbook['runs'],
      weekly: { [MONDAY]: { extra: false, skipped: ['A'] } },
    },
  );
  expect(occurrences(state, MONDAY)).toMatchObject([
    { task: 'A', done: false, skipped: true },
    { task: 'run', done: true, skipped: false },
  ]);
});

// The event has the same task and day as the weekly slot but another time. Only one row may
// remain, with the time of the event.
it('puts a training of the sample data in place of the planned one', () => {
  const event = {
    id: 'h',
    date: MONDAY,
    time: '18:30',
    task: 'A',
    name: 'Kracht',
    minutes: 30,
    done: true,
    skipped: false,
  };
  expect(told(logbook({ dates: [], meals: [], history: [event] }))).toEqual([
    ['A', MONDAY, '18:30'],
  ]);
});

// Without the agenda module nothing shows, even when both others are on.
it.each([
  [['agenda', 'training'], ['A']],
  [['agenda', 'recipes'], ['dinner']],
  [['training', 'recipes'], []],
])('shows with %s what belongs to it', (modules, shown) => {
  const modulePreferences = TavoModules.preferences(modules as never);
  expect(told(logbook({}, { modulePreferences })).map(([what]) => what)).toEqual(shown);
});

// The moved training at 07:30 is announced at 07:00, so one minute past that it is left out. The
// meal gets no reminder. Seven days from 7 January still include the slot on the 12th.
it.each([
  ['2026-01-07T06:59', ['2026-01-07T07:00', '2026-01-12T17:30']],
  ['2026-01-07T07:01', ['2026-01-12T17:30']],
])('reminds half an hour before: at %s', (now, moments) => {
  const found = notifications(logbook(), new Date(now), 7).map(({ at }) => at);
  expect(found).toEqual(moments.map((moment) => new Date(moment)));
});

it('finds a recipe by an ingredient, whatever its accents and capitals', () => {
  const dish = (name: string, type: string, more = {}) => ({
    name,
    type,
    ingredients: [{ name: 'Crème fraîche' }],
    ...more,
  });
  const all = [
    dish('Soep', 'meals'),
    dish('Pap', 'meals', { meal: 'breakfast' }),
    dish('Dip', 'snacks'),
  ];
  // Every dish holds the ingredient, so the meal decides: one without a `meal` field counts as
  // dinner, and a snack belongs to none. The space before the query is trimmed.
  expect(recipesFor(all, 'dinner', ' CREME')).toEqual([all[0]]);
  // An empty query fits every text, which leaves only the choice by meal.
  expect(recipesFor(all, 'breakfast')).toEqual([all[1]]);
});
