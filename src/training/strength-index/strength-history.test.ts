import { expect, test } from 'vitest';
import type { SetRow, StrengthSession } from '../../logbook/types';
import { strengthHistory } from './strength-history';

const session = (date: string, sets: [exercise: string, kg: SetRow['kg'], reps: number][]) =>
  ({
    date,
    sets: sets.map(([exercise, kg, reps]) => ({
      exercise,
      variant: 'standaard',
      rows: [{ kg, reps, done: true }],
    })),
  }) as StrengthSession;

test('an exercise that is not repeated counts as unchanged', () => {
  const sessions = [
    session('2026-03-18', [['curl', 0, 15]]),
    session('2026-03-02', [['row', 50, 10]]),
    session('2026-03-12', [
      ['row', 55, 10],
      ['curl', 0, 12],
    ]),
    // With weight it is another measure: nothing to compare with.
    session('2026-03-25', [['curl', 5, 15]]),
    session('2026-03-26', [['row', '', 15]]),
    session('2026-04-02', [['row', 500, 10]]),
  ];
  expect(strengthHistory({ sessions }, '2026-04-01')).toEqual([
    { date: '2026-03-02', strength: 100 },
    { date: '2026-03-09', strength: expect.closeTo(110) },
    { date: '2026-03-16', strength: expect.closeTo(110 * Math.sqrt(15 / 12)) },
  ]);
});
