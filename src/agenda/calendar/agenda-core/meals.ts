import { plain } from '../../../ground/text';
import type { IconName } from '../../../kit/icons';
import type { MealSlot, PlannedMeal, TimeString } from './record';

/** The meals of a day, in their order; names are Dutch. */
export const mealSlots: Readonly<
  Record<MealSlot, { time: TimeString; name: string; icon: IconName }>
> = {
  breakfast: { time: '08:00', name: 'Ontbijt', icon: 'coffee' },
  lunch: { time: '12:30', name: 'Lunch', icon: 'sandwich' },
  dinner: { time: '18:00', name: 'Avondeten', icon: 'fork' },
};

export const isSlot = (value: unknown): value is MealSlot =>
  typeof value === 'string' && Object.hasOwn(mealSlots, value);

/** Meals from before there were slots count as dinner. */
export const mealSlot = ({ slot }: Pick<PlannedMeal, 'slot'>): MealSlot =>
  isSlot(slot) ? slot : 'dinner';

interface Dish {
  name: string;
  nameEn?: string;
  type?: string;
  meal?: string;
  ingredients: readonly { name: string }[];
}

/** The meal that a recipe is for; none for a snack. */
export function recipeSlot({ type, meal }: Pick<Dish, 'type' | 'meal'>): MealSlot | undefined {
  if (type !== 'meals') return undefined;
  return meal === 'breakfast' || meal === 'lunch' ? meal : 'dinner';
}

const fold = (text: string): string => plain(text).trim();

/** The recipes for a meal that hold the text in their name or an ingredient. */
export function recipesFor<Recipe extends Dish>(
  recipes: readonly Recipe[] | undefined,
  slot: MealSlot,
  query = '',
): Recipe[] {
  const wanted = fold(query);
  return (recipes ?? []).filter(
    (recipe) =>
      recipeSlot(recipe) === slot &&
      [recipe.name, recipe.nameEn ?? '', ...recipe.ingredients.map(({ name }) => name)].some(
        (text) => fold(text).includes(wanted),
      ),
  );
}
