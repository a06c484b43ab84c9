import { expect, it } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { followMilestones } from './milestones';

const planFor = (goal: string): Logbook =>
  ({
    ...TrainingCore.fresh(),
    coaching: { intake: { goal, targetWeight: 60, targetDate: '2026-12-01' } },
  }) as unknown as Logbook;
const target = (logbook: Logbook) => {
  const { targetWeight, targetDate } = logbook.coaching!.intake;
  return [targetWeight, targetDate];
};
const route = [
  { date: '2026-10-01', kg: 80 },
  { date: '2026-11-01', kg: 75 },
  { date: '2027-01-01', kg: 75 },
  { date: '2027-02-01', kg: 80 },
];

it.each([
  ['loss', route, [75, '2026-11-01']],
  ['muscle', route, [80, '2026-10-01']],
  ['loss', [], [60, null]],
  ['health', route, [60, '2026-12-01']],
])('leads a plan for %s to the end of the route', (goal, milestones, expected) => {
  const logbook = planFor(goal);
  followMilestones(logbook, milestones);
  expect(target(logbook)).toEqual(expected);
});
