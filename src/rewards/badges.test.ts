/*
 * Checks how trainings, water, goals and planned weeks turn into badges, and how the record behind
 * them is kept, filled and shortened. Small builders make logbooks around one fixed Wednesday, so
 * each expected date can be worked out by hand. Most tests go through TavoRewardsCore.analyze,
 * often by way of the badge helper; the last three look at the record that keep and prepare
 * return.
 */
import { expect, test } from 'vitest';
import { addDays } from '../ground/days';
import { TrainingCore } from '../logbook';
import type { Activity, Logbook, Run, StrengthSession } from '../logbook/types';
import { TavoRewardsCore } from './rewards-core';

/** A Wednesday. */
const today = '2026-03-11';
/**
 * The Monday of the week of today; weeks in the record and in weekly are keyed by their Monday.
 */
const monday = '2026-03-09';
/**
 * Given fields replace the fresh ones as a whole; they aren't merged.
 */
const fresh = (more: Partial<Logbook> = {}): Logbook => ({ ...TrainingCore.fresh(), ...more });
/**
 * The first row is done in any case, so passing false gives a workout that was left halfway rather
 * than one never begun.
 */
const strength = (date: string, plan = 'A', done = true) =>
  ({
    id: `${date}${plan}`,
    date,
    plan,
    sets: [{ rows: [{ done: true }, { done }] }],
  }) as Readonly<StrengthSession>;
/**
 * The id can be set apart from the date, which lets a run be tied to an activity.
 */
const run = (date: string, id = date): Run => ({
  id,
  date,
  minutes: 30,
  notes: '',
  symptoms: false,
});
const activity = (date: string, sport: string): Activity => ({
  id: `${sport}${date}`,
  task: `sport_${sport}_0`,
  sport,
  date,
  minutes: 30,
  distance: null,
  effort: 'goed',
  notes: '',
});
/**
 * One entry a day, with the date as its id.
 */
const watered = (amounts: Record<string, number>): Logbook => {
  const logbook = fresh();
  logbook.tracker.water = Object.entries(amounts).map(([date, ml]) => ({ id: date, date, ml }));
  return logbook;
};
/**
 * Judged on today unless another day is given. The id must be in the catalogue, or the result is
 * undefined despite the assertion.
 */
const badge = (logbook: Logbook, id: string, on = today) =>
  TavoRewardsCore.analyze(logbook, on).badges.find((one) => one.id === id)!;

test('a run of the sport clock stands in two lists and is one training', () => {
  const made = activity('2026-03-10', 'running');
  const logbook = fresh({ activities: [made], runs: [run(made.date, `activity-${made.id}`)] });
  expect(TavoRewardsCore.training(logbook, today)).toEqual([
    expect.objectContaining({ tasks: ['sport_running_0', 'run'] }),
  ]);
  // The run on the 11th is today and counts; the one on the 12th is still to come. With the
  // training of the 10th that makes 2.
  logbook.runs.push(run('2026-03-11'), run('2026-03-12'));
  expect(TavoRewardsCore.analyze(logbook, today).training).toBe(2);
});

test('only a workout of which every set was done counts', () => {
  const logbook = fresh({ sessions: [strength('2026-03-02'), strength('2026-03-03', 'B', false)] });
  expect(badge(logbook, 'training-total-1').earnedOn).toBe('2026-03-02');
  // The unfinished workout of the 3rd adds nothing to the progress either.
  expect(badge(logbook, 'training-total-10').progress).toBe(1);
});

test('water days in a row: an earned badge stays, a row that broke begins anew', () => {
  const logbook = watered({ '2026-03-01': 2000, '2026-03-02': 2500, '2026-03-03': 2000 });
  const on = (date: string) => TavoRewardsCore.analyze(logbook, date).water;
  expect(on('2026-03-04')).toMatchObject({ current: 3, best: 3, total: 3 });
  expect(on('2026-03-05')).toMatchObject({ current: 0, best: 3 });
  // Judged on the 11th, long after the row ended: the best row keeps the first badge, while
  // progress towards the seven days is back at 0.
  expect(badge(logbook, 'water-streak-1')).toMatchObject({ earned: true, earnedOn: '2026-03-01' });
  expect(badge(logbook, 'water-streak-7')).toMatchObject({ earned: false, progress: 0 });
});

test('water is held against the goal of its own day', () => {
  const logbook = watered({ '2026-03-01': 1500, '2026-03-05': 1500 });
  logbook.rewards = {
    ...TavoRewardsCore.keep(logbook, today, []),
    goals: [
      { date: '2026-03-02', kcal: null, water: 1500 },
      { date: '2026-03-04', kcal: null, water: 2000 },
    ],
  };
  // Both days have 1500 ml. The 1st lies before the first entry and borrows its goal of 1500,
  // which is just met; on the 5th the goal of 2000 holds, so it falls short.
  expect(TavoRewardsCore.analyze(logbook, today).water.dates).toEqual(['2026-03-01']);
});

// Seven days apart is the least that counts; six is too few.
test.each([
  ['2026-03-08', '2026-03-08'],
  ['2026-03-07', null],
])('after a training on the 1st one on %s is a comeback on %s', (date, earnedOn) => {
  const logbook = fresh({ runs: [run('2026-03-01'), run(date)] });
  expect(badge(logbook, 'comeback').earnedOn).toBe(earnedOn);
});

test('the third sport earns variety', () => {
  // The sports first appear on the 1st, 2nd and 3rd, each from another list, so the run completes
  // the three.
  const logbook = fresh({
    sessions: [strength('2026-03-01')],
    runs: [run('2026-03-03')],
    activities: [activity('2026-03-02', 'cycling')],
  });
  expect(badge(logbook, 'variety').earnedOn).toBe('2026-03-03');
});

test('goals that were reached count, each on its day', () => {
  const logbook = fresh();
  // The missed goal on the 2nd must not count, which leaves 2 of the 3 that the larger badge asks.
  logbook.profile.routeEvents = (['reached', 'missed', 'reached'] as const).map(
    (outcome, index) => ({ kg: 80 - index, date: null, outcome, on: `2026-03-0${index + 1}` }),
  );
  expect(badge(logbook, 'goal-reached-1').earnedOn).toBe('2026-03-01');
  expect(badge(logbook, 'goal-reached-3')).toMatchObject({ earned: false, progress: 2 });
});

test('weeks in a row: a pause neither breaks nor adds, a second run makes the extra one', () => {
  // Five Mondays, from four weeks ago up to the current week.
  const weeks = [-28, -21, -14, -7, 0].map((ago) => addDays(monday, ago));
  const logbook = fresh({
    sessions: [weeks[0]!, weeks[1]!, weeks[3]!].map((week) => strength(week)),
    runs: [run(addDays(weeks[3]!, 1)), run(addDays(weeks[3]!, 3))],
    weekly: { [weeks[2]!]: { extra: false, skipped: ['A'] } },
  });
  // Just the fourth week asks for the extra run. Its runs on Tuesday and Thursday follow the
  // workout on Monday, so it is complete until one of them is taken away.
  const plan = (week: string) => ({ week, tasks: week === weeks[3] ? ['A', 'extra'] : ['A'] });
  logbook.rewards = { ...TavoRewardsCore.keep(logbook, today, []), weeks: weeks.map(plan) };
  const statuses = () => TavoRewardsCore.analyze(logbook, today).weeks.map(({ status }) => status);
  expect(statuses()).toEqual(['complete', 'complete', 'paused', 'complete', 'pending']);
  expect(TavoRewardsCore.analyze(logbook, today)).toMatchObject({
    weekStreak: 3,
    currentWeek: { done: 0, total: 1 },
  });
  // Without the Thursday run the extra task is undone. The week turns from complete to missed, so
  // the current row drops to 0, but the first week's badge keeps its date.
  logbook.runs.pop();
  expect(statuses()[3]).toBe('missed');
  expect(badge(logbook, 'training-weeks-1').earnedOn).toBe(weeks[0]);
  expect(badge(logbook, 'training-weeks-4').progress).toBe(0);
});

test('a new record holds what was earned before it as told', () => {
  // Twelve workouts on twelve days in a row, the last one today: enough for the targets 1 and 10,
  // not for 25.
  const logbook = fresh({
    sessions: Array.from({ length: 12 }, (_, index) => strength(addDays(today, -index))),
  });
  logbook.tracker.water.push({ id: 'w', date: '2026-01-02', ml: 200 });
  const { meta, first } = TavoRewardsCore.prepare(logbook, today, ['A', 'A', 'run']);
  expect(first).toBe(true);
  expect(meta.seen).toEqual(['training-total-1', 'training-total-10']);
  // The goals are dated from the earliest day in the logbook, here that of the water, not from
  // today.
  expect(meta.goals).toEqual([{ ...logbook.tracker.goals, date: '2026-01-02' }]);
  // A task that is planned twice is noted once.
  expect(meta.weeks).toEqual([{ week: monday, tasks: ['A', 'run'] }]);
  // The record is returned, not written into the logbook.
  expect(logbook.rewards).toBeUndefined();
});

test('goals and plans are kept as they change, at most one a day and a week', () => {
  const logbook = fresh();
  // Stores each result back, so the next call builds on it as successive saves would. Passing it
  // through validate checks that what keep makes is also accepted when read.
  const keep = (on: string, tasks: string[], idle = false) => {
    logbook.rewards = TavoRewardsCore.validate(TavoRewardsCore.keep(logbook, on, tasks, idle))!;
    return logbook.rewards;
  };
  keep(today, ['A']);
  // Two changes on one day: the second takes the place of the first, so 2200 remains and 1800
  // leaves no trace.
  for (const water of [1800, 2200]) {
    logbook.tracker.goals = { ...logbook.tracker.goals, water };
    keep('2026-03-12', ['A']);
  }
  expect(logbook.rewards!.goals.map(({ date, water }) => [date, water])).toEqual([
    [today, 2000],
    ['2026-03-12', 2200],
  ]);
  // Three weeks on, the two weeks in between were never saved and take over the last known plan,
  // A.
  const later = addDays(monday, 21);
  expect(keep(later, ['B']).weeks.map(({ tasks }) => tasks)).toEqual([['A'], ['A'], ['A'], ['B']]);
  // With idle set, the week in between gets no tasks, so it will count as a pause rather than a
  // miss.
  expect(keep(addDays(later, 14), ['B'], true).weeks.slice(-2)).toEqual([
    { week: addDays(later, 7), tasks: [] },
    { week: addDays(later, 14), tasks: ['B'] },
  ]);
});

test('a record of half a life makes room for what is new', () => {
  const logbook = fresh();
  const record = TavoRewardsCore.keep(logbook, today, ['A']);
  // Both lists end just before the present, at yesterday and last week, so prepare has to add a
  // new goal and a new week.
  logbook.rewards = {
    ...record,
    goals: Array.from({ length: 5000 }, (_, ago) => ({
      date: addDays(today, ago - 5000),
      kcal: null,
      water: 1500,
    })),
    weeks: Array.from({ length: 1500 }, (_, ago) => ({
      week: addDays(monday, 7 * (ago - 1500)),
      tasks: ['A'],
    })),
  };
  const { meta } = TavoRewardsCore.prepare(logbook, today, ['B']);
  // The same object comes back, so the lengthened record passes without being rebuilt; the check
  // after it shows that the newest entries weren't the ones dropped.
  expect(TavoRewardsCore.validate(meta)).toBe(meta);
  expect([meta.goals.at(-1)!.date, meta.weeks.at(-1)!.week]).toEqual([today, monday]);
});
