import type { Household } from '../logbook/types';
import { app } from '../modules/app';
import { RecipeBook } from '../recipes/library/book';

/** Shows a recipe, for those who eat along. */
export function openRecipe(
  id: string,
  { adults, children }: Omit<Household, 'childPortion'>,
): void {
  RecipeBook.households.set(id, { adults, children, childPortion: 0.5 });
  app.navigate('snacks', { place: { snack: id } });
}

/** The list of the recipes for one moment of the day, or of the snacks. */
export const browseRecipes = (moment: string): void =>
  app.navigate('snacks', { place: { recipeKind: moment === 'dinner' ? 'meals' : moment } });
