/*
 * Checks which point goalPoints puts before the milestones, by changing one state step by step
 * under a fixed clock.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { TrainingCore } from '.';

afterEach(() => vi.useRealTimers());

test('the weight route starts at the first weigh-in of the plan, else at the start weight', () => {
  vi.useFakeTimers({ now: new Date('2025-02-01T12:00:00') });
  const state = TrainingCore.fresh();
  state.profile.startDate = '2025-01-06';
  const goal = { date: '2025-06-01', kg: 75 };
  state.profile.milestones = [goal];
  // One day before startDate, so it does not count.
  state.weights = [{ date: '2025-01-05', kg: 84 }];
  expect(TrainingCore.goalPoints(state)).toEqual([goal]);
  state.profile.startWeight = 83;
  expect(TrainingCore.goalPoints(state)[0]).toEqual({
    date: '2025-01-06',
    kg: 83,
    measured: false,
  });
  // The first lies after the faked today, so the second, pushed last, becomes the start.
  state.weights.push({ date: '2025-02-02', kg: 80 }, { date: '2025-01-20', kg: 82 });
  expect(TrainingCore.goalPoints(state)).toEqual([
    { date: '2025-01-20', kg: 82, measured: true },
    goal,
  ]);
});
