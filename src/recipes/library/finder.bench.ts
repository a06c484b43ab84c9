/*
 * Measures how long `find` takes over the whole catalogue, once with a text query and once with
 * several filters together.
 */
import { bench, describe } from 'vitest';
import { loadRecipes, PelaMealsData, PelaSnacksData } from '../catalogue';
import type { LibraryRecipe } from './book';
import { type Filters, find, noFilters } from './finder';

// The lists are read right below, so the recipes must have arrived first.
await loadRecipes();

/**
 * The type comes before the spread, so a recipe that has its own keeps it.
 */
const recipes = [...PelaSnacksData.recipes, ...PelaMealsData.recipes].map((recipe) => ({
  type: 'snacks',
  ...recipe,
})) as LibraryRecipe[];
const preferences = {
  version: 1 as const,
  introduced: true,
  diet: 'all' as const,
  exclude: ['varken' as const, 'nuts' as const],
};

describe('one filter over all recipes (aim: under 8 ms, to answer within a frame)', () => {
  // Returns a function, so that each round runs the search anew.
  const filter = (more: Partial<Filters>) => () =>
    void find(recipes, { ...noFilters, kind: 'all', ...more }, { favourites: [], preferences });
  bench('a word', filter({ query: 'kip rijst' }));
  bench(
    'everything at once',
    filter({ kcal: 600, time: 45, avoided: ['gluten'], order: 'protein' }),
  );
});
