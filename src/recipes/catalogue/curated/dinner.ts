import { curatedLabels, type Labels } from '../labels';
import type { AllergenNote, Category, Method } from '../words';
import {
  type Amounts,
  cloves,
  lines,
  liquids,
  type Measures,
  type Text,
  type WrittenRecipe,
} from '../writing';

interface Dinner {
  category: Extract<Category, 'Kip' | 'Vis' | 'Vega' | 'Vlees'>;
  method?: Method;
  /** Minutes of work and of cooking without you. */
  time: readonly [active: number, wait: number];
  name: Text;
  about: Text;
  /** Grams, millilitres of what is poured, teaspoons of the four spices, cloves of garlic. */
  ingredients: Amounts;
  /** Foods that this dish takes in another form. */
  labels?: Partial<Labels>;
  steps: readonly Text[];
  tip?: Text;
  /** Adult servings, when it is not for two. */
  serves?: number;
}

const spoons: Measures = {
  paprika: ['tl', 2.3],
  cumin: ['tl', 2.1],
  curry: ['tl', 2],
  oregano: ['tl', 1],
};
const measures = { ...liquids, ...cloves, ...spoons };

const wheat = 'Gluten (tarwe)';
const notes: Readonly<Record<string, AllergenNote>> = {
  pasta: wheat,
  bulgur: wheat,
  couscous: wheat,
  bread: wheat,
  wrap: wheat,
  greek: 'Melk',
  feta: 'Melk',
  ricotta: 'Melk',
  milk: 'Melk',
  yoghurt: 'Melk',
  cheese: 'Melk',
  salmon: 'Vis',
  tuna: 'Vis',
  tofu: 'Soja',
  egg: 'Ei',
  hummus: 'Sesam',
  sesame: 'Sesam',
  pesto: 'Melk, noten (afhankelijk van merk ook ei)',
};

const mild: Text = [
  'Serveer mild; zet extra kruiden voor volwassenen apart op tafel.',
  'Keep seasoning mild; offer extra seasoning separately for adults.',
];

/** One of the first home-cooked dinners, by the name in its address. */
export const dinner = (id: string, dish: Dinner): WrittenRecipe => ({
  id: `meal-${id}`,
  name: dish.name,
  category: dish.category,
  art: 'bowl',
  description: dish.about,
  yield: dish.serves ?? 2,
  unit: 'volwassen porties',
  active: dish.time[0],
  wait: dish.time[1],
  method: dish.method ?? 'Pan',
  ingredients: lines({ ...curatedLabels, ...dish.labels }, measures)(dish.ingredients),
  steps: dish.steps,
  tip: dish.tip ?? mild,
  allergens: [...new Set(Object.keys(dish.ingredients).flatMap((food) => notes[food] ?? []))],
  type: 'meals',
});
