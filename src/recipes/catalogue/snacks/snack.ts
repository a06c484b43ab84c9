import type { Unit } from '../recipe';
import type { sources } from '../sources';
import type { AllergenNote, Category, Method, YieldUnit } from '../words';
import type { Text, WrittenRecipe } from '../writing';

interface Snack {
  category: Extract<Category, 'Zoet' | 'Hartig' | 'Fris'>;
  /** Shape of the drawn picture. */
  art: string;
  makes: readonly [number, YieldUnit];
  time: readonly [active: number, wait: number];
  method: Method;
  name: Text;
  about: Text;
  /** Each name leads to its profile by the name rules, so its wording matters. */
  ingredients: readonly (readonly [amount: number, unit: Unit, name: Text])[];
  steps: readonly Text[];
  tip: Text;
  allergens?: readonly AllergenNote[];
  source?: keyof typeof sources;
}

/** One of the first snacks, by the name in its address. */
export const snack = (id: string, dish: Snack): WrittenRecipe => ({
  id,
  name: dish.name,
  category: dish.category,
  art: dish.art,
  description: dish.about,
  yield: dish.makes[0],
  unit: dish.makes[1],
  active: dish.time[0],
  wait: dish.time[1],
  method: dish.method,
  ingredients: dish.ingredients.map(([amount, unit, name]) => ({ amount, unit, name })),
  steps: dish.steps,
  tip: dish.tip,
  allergens: dish.allergens ?? [],
  source: dish.source ?? null,
});
