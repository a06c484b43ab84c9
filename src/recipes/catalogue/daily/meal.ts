/*
 * Expands briefly written breakfasts and lunches into full recipe records for two adults. `at`
 * takes the meal first, which gives `breakfast` and `lunch`; these then take an id and a dish. The
 * amounts pass through `toLines`, and the other fields are copied or fixed.
 */
import { dailyLabels } from '../labels';
import type { AllergenNote, Category, Method } from '../words';
import { type Amounts, cloves, lines, liquids, type Text, type WrittenRecipe } from '../writing';

interface Meal {
  category: Extract<Category, 'Vega' | 'Vegan' | 'Kip' | 'Vis'>;
  method: Extract<Method, 'Zonder koken' | 'Pan' | 'Oven'>;
  time: readonly [active: number, wait: number];
  visual?: 'wrap' | 'salad' | 'soup';
  name: Text;
  about: Text;
  /** Grams, millilitres of what is poured, pieces of egg, wrap and ciabatta, slices of bread. */
  ingredients: Amounts;
  steps: readonly Text[];
  tip: Text;
  allergens?: readonly AllergenNote[];
}

/**
 * Entries written out here win over a spread with the same key only because they come after it.
 */
const toLines = lines(dailyLabels, {
  ...liquids,
  ...cloves,
  soysauce: ['ml', 1.1],
  egg: ['stuks', 50],
  wrap: ['stuks', 40],
  ciabatta: ['stuks', 90],
  bread: ['sneetjes', 35],
  sourdough: ['sneetjes', 40],
});

/**
 * The meal becomes part of the id: `breakfast('x', dish)` gives `meal-breakfast-x`. A dish without
 * a visual gets no `visual` key.
 */
const at =
  (meal: 'breakfast' | 'lunch') =>
  (id: string, dish: Meal): WrittenRecipe => ({
    id: `meal-${meal}-${id}`,
    meal,
    name: dish.name,
    nameEn: dish.name[1],
    type: 'meals',
    category: dish.category,
    art: 'custom',
    ...(dish.visual && { visual: dish.visual }),
    description: dish.about,
    yield: 2,
    unit: 'volwassen porties',
    active: dish.time[0],
    wait: dish.time[1],
    method: dish.method,
    ingredients: toLines(dish.ingredients),
    steps: dish.steps,
    tip: dish.tip,
    allergens: dish.allergens ?? [],
    source: null,
    reviewStatus: 'reviewed',
  });

export const breakfast = at('breakfast');
export const lunch = at('lunch');
