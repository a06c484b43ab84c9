// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import type { DishDraft } from './draft';

let account = 'ada';
vi.mock('../../../modules/app', () => ({ accountId: () => account }));

/** The module as a page finds it that was just opened. */
const page = () => {
  vi.resetModules();
  return import('./draft');
};

test('a dish halfway outlives its page, for the same person and dish, until it is left', async () => {
  const dish: DishDraft = {
    ...{ id: undefined, name: 'Ovenschotel', portions: 4 },
    ...{ ingredients: [], picking: false },
  };
  const first = await page();
  first.setDraft(dish);
  first.keepDraft();

  const next = await page();
  expect(next.leftDraft('soep')).toBeUndefined();
  account = 'bob';
  expect(next.leftDraft(undefined)).toBeUndefined();
  account = 'ada';
  // The dialog opens and closes for something else.
  next.setDraft(undefined);
  expect(next.leftDraft(undefined)).toEqual(dish);
  next.setDraft(dish);
  next.setDraft(undefined);
  expect(next.leftDraft(undefined)).toBeUndefined();
});
