import { expect, test } from 'vitest';
import { addDays } from '../../ground/days';
import { TrainingCore } from '../../logbook';
import { PelaCoachCore } from '../plan/coach-core';

const startedOn = (startDate: string) => {
  const state = TrainingCore.fresh();
  state.profile.startDate = startDate;
  return state;
};

test.each([
  ['2024-12-31', 1],
  ['2025-01-06', 1],
  ['2025-01-12', 1],
  ['2025-01-13', 2],
  ['2025-03-02', 8],
  ['2025-03-03', 9],
  ['2025-12-28', 51],
  ['2025-12-29', 52],
  ['2027-01-01', 52],
])('%s is in week %i of a plan from 2025-01-06', (day, week) => {
  expect(TrainingCore.week(startedOn('2025-01-06'), day)).toBe(week);
});

test('recovery weeks follow the fixed plan, or the cycle of the personal one', () => {
  const state = startedOn('2025-01-06');
  const recovery = (weeks: number[]) =>
    weeks.filter(
      (week) => TrainingCore.stage(state, addDays('2025-01-06', (week - 1) * 7)).recovery,
    );
  const weeks = [1, 8, 10, 16, 20, 48, 52];
  expect(recovery(weeks)).toEqual([8, 16, 48]);
  const intake = { ...PelaCoachCore.defaults(), cycleWeeks: 10 as const };
  state.coaching = PelaCoachCore.generate(intake, '2025-01-06');
  expect(recovery(weeks)).toEqual([10, 20]);
});

test('a stage names its block', () => {
  const blockOn = (day: string) => TrainingCore.stage(startedOn('2025-01-06'), day).block[2];
  expect(blockOn('2025-03-31')).toBe('Controle onder belasting');
  expect(blockOn('2026-06-01')).toBe('Jouw jaar afronden');
});

test('a week counts from Monday to Sunday', () => {
  const sessions = ['2024-03-24', '2024-03-25', '2024-03-31', '2024-04-01'].map((date) => ({
    date,
  }));
  expect(TrainingCore.weekCount(sessions, '2024-03-31')).toBe(2);
});
