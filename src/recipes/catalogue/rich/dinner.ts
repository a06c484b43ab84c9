/*
 * Turns a short bilingual description of a dinner into a full recipe record, filling in what is
 * the same for each dinner built here, such as a yield of 2, and working out the rest from the
 * ingredients. One amounts object drives three results: the ingredient lines, the allergen notes
 * and the wine advice added to the tip. They therefore follow a changed ingredient by themselves,
 * while the steps are plain text and have to be edited by hand. The unit table is bound once when
 * the module loads and shared by all dishes.
 */
import { foodLabels } from '../labels';
import type { AllergenNote, Category, Method } from '../words';
import { type Amounts, cloves, lines, liquids, type Text, type WrittenRecipe } from '../writing';

/**
 * What an author writes for one dish. Allergens, yield and id prefix are absent because dinner
 * supplies them. Texts are pairs with Dutch at index 0 and English at index 1, and the code picks
 * languages by index, so a swapped pair would still compile but show the wrong language.
 */
interface Dinner {
  /**
   * Extract keeps only those names that also exist in Category, so a name renamed there silently
   * drops out of this union, and the dishes still using it stop compiling.
   */
  category: Extract<Category, 'Vlees' | 'Kip' | 'Vis' | 'Vega' | 'Vegan'>;
  method: Method;
  /**
   * Split by position into the recipe's active and wait fields: [15, 35] gives active 15 and wait
   * 35. A dish without waiting still needs the 0.
   */
  time: readonly [active: number, wait: number];
  /**
   * The whole pair becomes the recipe name, and its English half is also copied to nameEn.
   */
  name: Text;
  about: Text;
  /** Grams, millilitres of what is poured, cloves of garlic, pieces of egg, rolls and wraps. */
  ingredients: Amounts;
  /**
   * Passed on unchanged and in this order. Nothing compares the text with the amounts, so a food
   * added to or removed from the ingredients must be worked into both languages here.
   */
  steps: readonly Text[];
  /**
   * Write it without advice on replacing wine, because tipOf appends that when the ingredients
   * hold wine.
   */
  tip: Text;
}

/**
 * Foods counted in pieces are set here, next to the shared tables for liquids and cloves. The
 * order matters: with object spread the later key wins, so an entry written here overrides one of
 * the same name from either shared table.
 */
const toLines = lines(foodLabels, {
  ...liquids,
  ...cloves,
  egg: ['stuks', 50],
  tortilla: ['stuks', 40],
  bun: ['stuks', 50],
  pita: ['stuks', 60],
  wrap: ['stuks', 40],
  brioche: ['stuks', 50],
});

/** The note that each food brings; what only some brands contain is told with the recipe. */
const foodsOf: readonly (readonly [AllergenNote, string])[] = [
  [
    'Gluten (tarwe)',
    'pasta soba gnocchi couscous bulgur bun brioche ciabatta tortilla pita wrap bread breadcrumbs flour soysauce ketjap',
  ],
  ['Gluten (haver)', 'oat'],
  [
    'Melk',
    'brioche butter cremefraiche sourcream cream yoghurt greek cheese cheddar mozzarella parmesan feta ricotta creamcheese milk pesto',
  ],
  ['Ei', 'egg mayonnaise brioche'],
  ['Soja', 'tofu edamame soysauce ketjap'],
  ['Mosterd', 'mustard'],
  ['Sesam', 'sesame tahini hummus'],
  ['Vis', 'salmon smokedsalmon cod tilapia mackerel tuna'],
  ['Schaaldieren', 'shrimp'],
  ['Noten', 'cashew walnut almond pesto'],
  ['Pinda', 'peanut'],
  ['Sulfieten (wijn)', 'redwine whitewine'],
];

/**
 * Matches on the presence of a key, not on its amount, so a food listed with 0 still brings its
 * note. Splitting on spaces compares whole names, which keeps cream from matching creamcheese.
 * Each row passes the filter at most once, so two foods from one row give one note, and the result
 * keeps the table's order. For example, soba, edamame, soysauce, sesame and shrimp give Gluten
 * (tarwe), Soja, Sesam, Schaaldieren. A food missing from the table adds nothing and raises no
 * error, so a new allergenic food needs an entry there first.
 */
const notesOf = (amounts: Amounts): AllergenNote[] =>
  foodsOf
    .filter(([, foods]) => foods.split(' ').some((food) => food in amounts))
    .map(([note]) => note);

/** Not all of the alcohol boils away. */
const withoutWine: Text = [
  'Ben je zwanger of eten er kinderen mee? Neem dan bouillon met een scheutje citroensap in plaats van wijn.',
  'Pregnant, or are children eating too? Use stock with a squeeze of lemon juice in place of the wine.',
];

/**
 * Returns the dish's own pair untouched when neither wine key is present. Otherwise it builds a
 * new pair, joining Dutch to Dutch and English to English with a space, so the dish's tip comes
 * first and should end as a full sentence. The check looks at ingredient keys only: wine mentioned
 * just in a step does not trigger the advice.
 */
function tipOf({ tip, ingredients }: Dinner): Text {
  if (!('redwine' in ingredients || 'whitewine' in ingredients)) return tip;
  return [`${tip[0]} ${withoutWine[0]}`, `${tip[1]} ${withoutWine[1]}`];
}

/** A fuller dinner for two, by the name in its address. */
export const dinner = (id: string, dish: Dinner): WrittenRecipe => ({
  id: `meal-rich-${id}`,
  name: dish.name,
  nameEn: dish.name[1],
  type: 'meals',
  category: dish.category,
  art: 'custom',
  description: dish.about,
  yield: 2,
  unit: 'volwassen porties',
  active: dish.time[0],
  wait: dish.time[1],
  method: dish.method,
  ingredients: toLines(dish.ingredients),
  steps: dish.steps,
  tip: tipOf(dish),
  allergens: notesOf(dish.ingredients),
  source: null,
  reviewStatus: 'reviewed',
});
