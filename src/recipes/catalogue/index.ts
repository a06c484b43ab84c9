import { loadOnce } from '../../ground/load-once';
import { TavoI18n } from '../../language';
import { loadFoods } from '../../nutrition/foods';
import type { Recipe } from './recipe';
import { sources } from './sources';

// The recipes are large and nobody needs them for the first screen, so they arrive a little later.
// They fill these same lists: who holds one sees the recipes as soon as they are there.

const meals: Recipe[] = [];
const snacks: Recipe[] = [];

/** Breakfasts, lunches and dinners; empty until `loadRecipes` is done. Only for reading. */
export const PelaMealsData: { readonly recipes: readonly Recipe[] } = { recipes: meals };

/** Snacks, and the outside pages that recipes name as their source. */
export const PelaSnacksData: {
  readonly recipes: readonly Recipe[];
  readonly sources: typeof sources;
} = { recipes: snacks, sources };

async function load(): Promise<void> {
  // Some foods of the national table have the name of an ingredient: the recipes' English counts.
  const [data, { dutch }] = await Promise.all([import('./data'), import('./writing'), loadFoods()]);
  for (const [text, twin] of data.recipePhrases()) TavoI18n.add(text, twin);
  meals.push(...data.writtenMeals.map(dutch));
  snacks.push(...data.writtenSnacks.map(dutch));
}

/** Fills the lists. */
export const loadRecipes = loadOnce(load);
