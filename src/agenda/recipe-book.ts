import { RecipeBook } from '../recipes/library/book';

/** What cooking, the agenda and Home read of a recipe; its texts are Dutch. */
export interface BookRecipe {
  id: string;
  name: string;
  type?: 'meals' | 'snacks';
  /** A meal without it is a dinner. */
  meal?: 'breakfast' | 'lunch';
  nameEn?: string;
  category: string;
  /** Minutes of work, and of waiting. */
  active: number;
  wait: number;
  steps: readonly string[];
  ingredients: readonly { name: string; unit?: string }[];
  /** What the user replaced in it. */
  ingredientChanges?: readonly { from: string; to: string }[];
}

/** The recipes, which arrive later than everything that speaks of them; empty until then. */
export const recipeBook: {
  /** Fetches them, once. */
  load(): Promise<void>;
  recipes(): readonly BookRecipe[];
  find(id: string): BookRecipe | undefined;
} = RecipeBook;
