/*
 * Pins down what a stored rewards record must look like: `validate` hands a good record back as
 * the very same object, lets a missing one through and throws on the rest.
 */
import { expect, test } from 'vitest';
import { TavoRewardsCore } from './rewards-core';

const goal = { date: '2026-03-01', kcal: null, water: 2000, kcalSource: 'profile' };
const week = { week: '2026-03-02', tasks: ['A', 'run', 'sport_yoga_0'] };
const rewards = (changes: object = {}) => ({
  version: 1,
  started: '2026-03-01',
  celebrations: true,
  seen: ['comeback'],
  goals: [goal],
  weeks: [week],
  ...changes,
});

test('a record passes as it is', () => {
  const record = rewards();
  expect(TavoRewardsCore.validate(record)).toBe(record);
  expect(TavoRewardsCore.validate(undefined)).toBeUndefined();
});

// Apart from null, which unlike undefined is refused, each case breaks one rule: 2026 has no 29
// February, 249 is one below the least water goal, 3 March 2026 is a Tuesday.
test.each([
  null,
  rewards({ started: '2026-02-29' }),
  rewards({ seen: ['Comeback'] }),
  rewards({ seen: ['comeback', 'comeback'] }),
  rewards({ goals: [] }),
  rewards({ goals: [goal, goal] }),
  rewards({ goals: [{ ...goal, water: 249 }] }),
  rewards({ weeks: [{ ...week, week: '2026-03-03' }] }),
  rewards({ weeks: [{ ...week, tasks: ['A', 'A'] }] }),
])('%j is refused', (record) => {
  expect(() => TavoRewardsCore.validate(record)).toThrow('Ongeldige beloningsgegevens.');
});
