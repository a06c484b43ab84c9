import { beforeAll, expect, it } from 'vitest';
import { loadFoods, PelaDiaryFoods } from '.';
import type { Product } from './product';
import { corrected } from './typos';

beforeAll(loadFoods);

it.each([
  ['komkomer', 'komkommer'],
  ['Aardapelen gekookt', 'aardappelen gekookt'],
  ['jogurt', 'yogurt'],
  ['kipfilte', 'kipfilet'],
  ['knakworts', 'knakworst'],
  // Known words stay, and a word that nothing comes near is no other food.
  ['komkommer', undefined],
  ['xyzzyq komkomer', undefined],
])('takes "%s" for %s', (typed, meant) => {
  expect(corrected(typed, PelaDiaryFoods as readonly Product[])).toBe(meant);
});
