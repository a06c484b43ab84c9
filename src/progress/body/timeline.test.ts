/*
 * Pins how a body is read at a fractional place on the timeline, and how logged sets are grouped
 * and compared. The three moments have gaps, so that holding a value can be told from moving it.
 * The groups that `training` returns are handed to `series`.
 */
import { expect, it } from 'vitest';
import type { ExerciseSet, StrengthSession } from '../../logbook/types';
import type { Moment } from './body-core';
import { series, training } from './strength-core';
import { snapshot } from './timeline-core';

const moments: Moment[] = [
  { date: '2026-01-01', kg: 80, values: { chest: 100, waist: 90 }, fat: 30 },
  { date: '2026-02-01', kg: 79, values: { waist: 86 } },
  { date: '2026-03-01', kg: null, values: { chest: 96, arm: 31 }, fat: 26 },
];

// At 0.5 the waist is halfway from 90 to 86, so 88, while the chest holds 100 because February has
// none. The date is that of the rounded place: 0.5 gives February, 0.4 January.
it.each([
  ['between measured moments', 0.5, { chest: 100, waist: 88 }, 30, '2026-02-01'],
  ['towards a moment without the value', 0.4, { chest: 100, waist: 88.4 }, 30, '2026-01-01'],
  ['before a first value', 1.5, { chest: 98, waist: 86 }, 28, '2026-03-01'],
  ['past the end', 7.4, { chest: 96, waist: 86, arm: 31 }, 26, '2026-03-01'],
  ['at no number', Number.NaN, { chest: 100, waist: 90 }, 30, '2026-01-01'],
])('knows the body %s', (_, time, values, fat, date) => {
  const found = snapshot(moments, time);
  expect(found).toMatchObject({ fat, date, fatBaseline: 30 });
  // Until March is reached the arm must be absent, not undefined; the keys follow the order of
  // `TavoBodyCore.ids`.
  expect(Object.keys(found.values)).toEqual(['chest', 'arm', 'waist'].filter((id) => id in values));
  for (const [id, value] of Object.entries(values))
    expect(found.values[id as 'chest']).toBeCloseTo(value);
});

it('knows nothing without moments', () => {
  expect(snapshot([], 3)).toMatchObject({ values: {}, baseline: {}, date: null, fat: null });
});

const session = (date: string, sets: object[], more = {}) =>
  ({ date, sets: sets as ExerciseSet[], ...more }) as StrengthSession;
const row = (kg: number | '', reps: number, done = true) => ({ kg, reps, done });

it('compares the same exercise and variant only', () => {
  const sessions = [
    session('2026-02-10', [
      { exercise: 'birddog', name: 'Bird dog', variant: '', rows: [row(0, 12), row(0, 14)] },
      { exercise: 'pulldown_single', name: 'Pulldown', variant: 'zittend', rows: [row(30, 8)] },
      { exercise: 'abs_01', name: 'Plank', variant: '', rows: [row(0, 12)] },
    ]),
    session('2026-02-03', [
      {
        exercise: 'pulldown_single',
        name: 'Pulldown',
        variant: '',
        rows: [row(25, 8), row(27.5, 8), row(40, 8, false), row(30, 6), row('', 8), row(0, 9)],
      },
    ]),
    session('2026-02-04', [{ exercise: 'birddog', variant: '', rows: [row(0, 99)] }], {
      devSample: 'x',
    }),
    session('2026-04-01', [{ exercise: 'birddog', variant: '', rows: [row(0, 99)] }]),
  ];
  // The sample session and the one after today carry 99 repetitions, so letting either in would
  // spoil the birddog result of 14. Groups stand in order of first use by date, although 10
  // February is listed first.
  const groups = training({ sessions }, null, '2026-03-01');
  expect(groups.map(({ id, variant }) => [id, variant])).toEqual([
    ['pulldown_single', ''],
    ['birddog', ''],
    ['pulldown_single', 'zittend'],
  ]);
  // 27.5 beats 25 at 8 repetitions; the 40 was not done and the 30 has 6.
  expect(series(groups[0], 8)).toEqual([{ date: '2026-02-03', kg: 27.5, reps: 8, value: 27.5 }]);
  expect(series(groups[0], 'bodyweight')).toMatchObject([{ value: 9 }]);
  expect(series(groups[1], 'bodyweight')).toMatchObject([{ value: 14 }]);
  expect(training({ sessions }, 'waist', '2026-03-01')).toEqual([]);
});
