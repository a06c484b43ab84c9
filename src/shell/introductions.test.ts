import { expect, it } from 'vitest';
import { TrainingCore } from '../logbook';
import { establishedAccount } from './introductions';

it('takes nobody for an old hand after the one weight that everybody starts with', () => {
  const weighed = (...days: string[]) =>
    establishedAccount({
      ...TrainingCore.fresh(),
      weights: days.map((date) => ({ date, kg: 80 })),
    });
  expect(weighed()).toBe(false);
  expect(weighed('2026-03-01')).toBe(false);
  expect(weighed('2026-03-01', '2026-03-08')).toBe(true);
});
