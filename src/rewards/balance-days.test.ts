/*
 * Checks the verdict that balanceDays gives on the calories of each day: hit, miss, empty or
 * today. One test probes the lowest target that can be met, the other a goal that changes halfway
 * through the week.
 */
import { expect, test } from 'vitest';
import { PelaDiaryCore } from '../nutrition/diary/diary-core';
import type { Coaching } from '../training/plan/coach-core';
import { type Rewards, TavoRewardsCore } from './rewards-core';

const today = '2026-03-08';
/**
 * One kcal per unit, so the quantity of an entry is its calories.
 */
const perUnit = {
  kcal: 1,
  protein: 0,
  carbs: 0,
  sugars: 0,
  fat: 0,
  saturated: 0,
  fiber: 0,
  salt: 0,
};

test('no day is told good on a target under what is ever proposed, or for who is left in peace', () => {
  const status = (kcal: number, intake = {}) => {
    const tracker = PelaDiaryCore.fresh();
    // Exactly the target is eaten, so a miss can't come from the amount.
    tracker.goals.kcal = kcal;
    const date = '2026-03-07';
    tracker.entries = [
      { ...PelaDiaryCore.entry({ name: 'Alles', perUnit }), date, quantity: kcal },
    ];
    const coaching = { intake } as Coaching;
    return TavoRewardsCore.balanceDays({ tracker, coaching }, today, 2)[0]!.status;
  };
  expect([status(1200), status(1199), status(2000, { medical: true })]).toEqual([
    'hit',
    'miss',
    'miss',
  ]);
});

test('each day is held against the goal that was in force', () => {
  const tracker = PelaDiaryCore.fresh();
  tracker.goals.kcal = 2500;
  // Held against 2000, 1850 is a hit while 2101 and 1799 are misses, one on either side.
  const eaten = { '2026-03-04': 1850, '2026-03-05': 2101, '2026-03-07': 1799, [today]: 1900 };
  for (const [date, quantity] of Object.entries(eaten))
    tracker.entries.push({ ...PelaDiaryCore.entry({ name: 'Alles', perUnit }), date, quantity });
  const goal = { kcal: 2000, water: 2000 };
  const rewards = {
    goals: [
      { ...goal, date: '2026-03-06' },
      { ...goal, date: today, kcal: 2500 },
    ],
  };
  // Seven days, the 2nd up to the 8th; days without entries are empty, and today gets no verdict
  // yet.
  const days = TavoRewardsCore.balanceDays({ tracker, rewards: rewards as Rewards }, today);
  expect(days.map(({ status }) => status)).toEqual([
    'empty',
    'empty',
    'hit',
    'miss',
    'empty',
    'miss',
    'today',
  ]);
  expect(days.at(-1)).toMatchObject({ kcal: 1900, goal: 2500 });
  // Without a record the tracker's own goal is used.
  expect(TavoRewardsCore.balanceDays({ tracker }, today, 1)[0]?.goal).toBe(2500);
});
