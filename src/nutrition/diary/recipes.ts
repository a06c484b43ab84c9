import type { RecipeProduct } from '../foods/product';

/** What the diary needs of a recipe to log a portion of it. */
export interface DiaryRecipe {
  id: string;
  name: string;
  nameEn?: string | undefined;
  /** Portions of meals come in four sizes. */
  type: 'meals' | 'snacks';
  /** The nutrients of one serving; unknown ones are null. */
  perServing(): RecipeProduct['perUnit'];
  /** The address of its picture. */
  picture?: string | undefined;
}

/** Where recipes come from, with what the person replaced in them. */
interface RecipeSource {
  /** Ends once the recipes are there; asking again costs nothing. */
  load(): Promise<unknown>;
  /** In the library's order; the same list as long as no recipe changes. */
  all(): readonly DiaryRecipe[];
}

let source: RecipeSource = { load: async () => {}, all: () => [] };

/** The recipe library tells once, when it starts, how the diary finds its recipes. */
export const provideRecipes = (given: RecipeSource): void => {
  source = given;
};

export const diaryRecipes: RecipeSource = {
  load: () => source.load(),
  all: () => source.all(),
};

/** A recipe as the diary offers it; nothing when the library does not have it. */
export function recipeProduct(id: string): RecipeProduct | undefined {
  const recipe = source.all().find((one) => one.id === id);
  return recipe && asProduct(recipe);
}

const products = new WeakMap<DiaryRecipe, RecipeProduct>();

export function asProduct(recipe: DiaryRecipe): RecipeProduct {
  const known = products.get(recipe);
  if (known) return known;
  const { id, name, nameEn, type, picture } = recipe;
  const made: RecipeProduct = {
    id,
    name,
    ...(nameEn && { nameEn }),
    ...(picture && { picture }),
    recipe: true,
    perUnit: recipe.perServing(),
    unit: type === 'meals' ? mealPortion : 'stuk / portie',
  };
  products.set(recipe, made);
  return made;
}

/** The unit of a portion that comes in sizes. */
export const mealPortion = 'volwassen portie';
