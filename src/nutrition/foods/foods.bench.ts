/*
 * Measures how long it takes to prepare the product list, and to answer one keystroke from
 * filtering the products to the icons of the results.
 */
import { bench, describe } from 'vitest';
import { loadFoods, PelaDiaryFoods } from '.';
import { prepare } from './data';
import { TavoFoodIcons } from './icons';
import { inSearchOrder, PelaProductSearch } from './search';

// Waiting here keeps the loading out of the measured times.
await loadFoods();

bench('prepare the product list (aim: under 60 ms)', () => {
  prepare();
});

describe('one keystroke over the full list (aim: under 10 ms)', () => {
  // The diary searches through copies of the products that it makes anew each time.
  const type = (query: string): void => {
    const pool = PelaDiaryFoods.filter((food) => !food.hidden).map((food) => ({ ...food }));
    const matches = pool.filter((food) => PelaProductSearch(food, query, food.name));
    // The cut comes after the ordering, so at most twelve icons are made.
    inSearchOrder(matches, query, (food) => food.name)
      .slice(0, 12)
      .map(TavoFoodIcons.markup);
  };
  for (const query of ['a', 'kip', 'gekookte rijst']) bench(`"${query}"`, () => type(query));
});
