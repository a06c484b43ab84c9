import { later } from '../../kit/later';
import type { Household } from '../../logbook/types';
import { app } from '../../modules/app';
import { loadRecipes, PelaMealsData, PelaSnacksData } from '../catalogue';
import type { Recipe } from '../catalogue/recipe';
import { type Resolved, TavoRecipeReplacementsCore } from './replacements-core';

type Written = Recipe & { type: 'meals' | 'snacks' };

/** A recipe as somebody cooks it: with what they replaced in it. */
export type LibraryRecipe = Resolved<Written>;

let originals: readonly Written[] = [];

const dietary = later(() => import('./dietary-core'));

/** Every recipe as it was written, the snacks first; empty until the recipes have arrived. */
function all(): readonly Written[] {
  const [snacks, meals] = [PelaSnacksData.recipes, PelaMealsData.recipes];
  if (originals.length !== snacks.length + meals.length)
    originals = [
      ...snacks.map((recipe) => ({ ...recipe, type: 'snacks' as const })),
      ...(meals as readonly Written[]),
    ];
  return originals;
}

let resolved: {
  from: readonly Written[];
  swaps: string;
  list: readonly LibraryRecipe[];
  byId: ReadonlyMap<string, LibraryRecipe>;
} = { from: [], swaps: '', list: [], byId: new Map() };

/**
 * What is known of a recipe is remembered by the recipe itself, so a list only becomes another one
 * when somebody replaced something; and a recipe in which nothing is replaced always stays the same.
 */
function current(): typeof resolved {
  // No dish is named before it can be told whether somebody avoids it.
  const from = dietary.part ? all() : [];
  const replacements = app.logbook().recipeReplacements ?? [];
  const swaps = JSON.stringify(replacements);
  if (resolved.from === from && resolved.swaps === swaps) return resolved;
  const list = from.map((recipe) => TavoRecipeReplacementsCore.resolve(recipe, replacements));
  resolved = { from, swaps, list, byId: new Map(list.map((recipe) => [recipe.id, recipe])) };
  return resolved;
}

/** The recipes of the library, for every screen that speaks of them. */
export const RecipeBook = {
  /** Fetches them, once. */
  load: async (): Promise<void> => {
    await Promise.all([dietary.load(), loadRecipes()]);
  },
  /** For whom somebody cooks a recipe this time, by its id. */
  households: new Map<string, Household>(),
  originals: all,
  recipes: (): readonly LibraryRecipe[] => current().list,
  find: (id: string): LibraryRecipe | undefined => current().byId.get(id),
  /** Whether somebody never wants to see this dish; it may be an allergy. */
  isExcluded: (recipe: LibraryRecipe): boolean =>
    dietary.part?.hiddenBy(recipe, app.logbook().recipePreferences) === true,
};
