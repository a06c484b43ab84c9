import { expect, it } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { Activity, Logbook, Run } from '../../logbook/types';
import { intakeDays, intakeStatus } from './intake';
import { chartsOf, sportSeries, weightSeries, windowRows } from './series';

const activity = (more: Partial<Activity>): Activity => ({
  id: 'one',
  task: 'sport_swimming_0',
  sport: 'swimming',
  date: '2026-03-03',
  minutes: 30,
  distance: null,
  effort: 'goed',
  notes: '',
  ...more,
});
const run = (more: Partial<Run>): Run => ({
  id: 'run',
  date: '2026-03-04',
  minutes: 30,
  notes: '',
  symptoms: false,
  ...more,
});
const today = '2026-03-20';

it('sums up the swims of a week, in metres', () => {
  const activities = [activity({ distance: 1.5 }), activity({ id: 'two' })];
  expect(sportSeries({ activities, runs: [] }, 'swimming', today)).toEqual([
    {
      date: '2026-03-02',
      count: 2,
      distanceCount: 1,
      totalMinutes: 60,
      minutes: 30,
      distance: 1500,
      speed: 3,
      pace: 2,
    },
  ]);
});

it('counts a run that is kept twice once, and leaves out what is still to come', () => {
  const activities = [activity({ sport: 'running', distance: 4 })];
  const runs = [
    run({ id: 'activity-one', distanceKm: 5 }),
    run({ id: 'later', date: '2026-03-21', distanceKm: 9 }),
  ];
  const weeks = sportSeries({ activities, runs }, 'running', today);
  expect(weeks.map(({ count, distance }) => [count, distance])).toEqual([[1, 5]]);
});

it('takes the mean of what somebody weighed in a week', () => {
  const weighed = ['2026-03-01', '2026-03-02', '2026-03-08', '2026-03-20'];
  expect(weightSeries(weighed.map((date, index) => ({ date, kg: 80 + index })))).toEqual([
    { date: '2026-02-23', kg: 80 },
    { date: '2026-03-02', kg: 81.5 },
    { date: '2026-03-16', kg: 83 },
  ]);
});

it('shows every week from the first one on, at most as many as asked', () => {
  const rows = [{ date: '2026-02-23', value: 1 }];
  expect(windowRows(rows, today, 12)).toEqual([
    rows[0],
    { date: '2026-03-02' },
    { date: '2026-03-09' },
    { date: '2026-03-16' },
  ]);
  expect(windowRows(rows, today, 2)).toHaveLength(2);
  expect(windowRows([], today, 'all')).toEqual([{ date: '2026-03-16' }]);
});

it('offers the charts of what somebody does', () => {
  const logbook = TrainingCore.fresh();
  expect(chartsOf(logbook)).toEqual(['calories', 'water', 'strength', 'running', 'weight']);
  const paused = { ...logbook, trainingPause: { active: true } } as unknown as Logbook;
  expect(chartsOf(paused)).toEqual(['calories', 'water', 'weight']);
});

it.each([
  ['calories', 1799, 'low'],
  ['calories', 1800, 'good'],
  ['calories', 2200, 'good'],
  ['calories', 2201, 'high'],
  ['calories', 2501, 'excess'],
  ['water', 1999, 'low'],
  ['water', 9000, 'good'],
] as const)('compares %s of %d with a goal of 2000', (kind, value, status) => {
  expect(intakeStatus(kind, value, 2000)).toBe(status);
});

it('knows a day without entries from a day of nothing', () => {
  const water = [{ id: 'sip', date: today, ml: 250 }];
  expect(intakeDays({ entries: [], water }, 'water', 2, today)).toEqual([
    { date: '2026-03-19' },
    { date: today, value: 250 },
  ]);
});
