import { app } from '../modules/app';
import { RecipeBook } from '../recipes/library/book';

interface Eaters {
  adults: number;
  children: number;
}

/** Opens a recipe for those who eat along. */
export function openRecipe(id: string, { adults, children }: Eaters): void {
  RecipeBook.households.set(id, { adults, children, childPortion: 0.5 });
  app.navigate('snacks', { place: { snack: id } });
}

/** The list of the recipes for one moment, or of the snacks. */
export function browseRecipes(moment: string): void {
  app.navigate('snacks', { place: { recipeKind: moment === 'dinner' ? 'meals' : moment } });
}
