/*
 * Works out from a recipe's ingredient lines which diet it suits, which allergens it holds and
 * which meat or fish weighs most in it. Each line is turned into food ids, which are looked up in
 * tables built once when the module loads. The results are remembered per recipe object, so a
 * recipe must not be changed after somebody asked about it: a changed dish has to be a new object.
 * The filter and preference checks at the end only combine those results into a yes or no. As soon
 * as an allergen is avoided, a dish with a food missing from the tables is turned down.
 */
import type { Recipe } from '../catalogue/recipe';
import { type CookedLine, foodsOf, PelaNutrition } from './nutrition-core';

/** A recipe as somebody cooks it: lines may be swapped. */
export type CookedRecipe = Pick<Recipe, 'allergens' | 'reviewStatus'> & {
  ingredients: readonly CookedLine[];
};

/**
 * The keys are the valid allergen ids: the `Allergen` type, the `allergens` rows and the check in
 * `isAllergen` all follow from them. The text in `details` speaks of 14 allergens, so it has to
 * change along with this list.
 */
const allergenNames = {
  gluten: ['Glutenbevattende granen', 'Cereals containing gluten'],
  crustaceans: ['Schaaldieren', 'Crustaceans'],
  eggs: ['Ei', 'Egg'],
  fish: ['Vis', 'Fish'],
  peanuts: ['Pinda', 'Peanuts'],
  soy: ['Soja', 'Soy'],
  milk: ['Melk', 'Milk'],
  nuts: ['Noten', 'Tree nuts'],
  celery: ['Selderij', 'Celery'],
  mustard: ['Mosterd', 'Mustard'],
  sesame: ['Sesam', 'Sesame'],
  sulphites: ['Sulfieten', 'Sulphites'],
  lupin: ['Lupine', 'Lupin'],
  molluscs: ['Weekdieren', 'Molluscs'],
} as const;
export type Allergen = keyof typeof allergenNames;

const sourceNames = {
  all: ['Alles', 'All'],
  kip: ['Kip', 'Chicken'],
  rund: ['Rund', 'Beef'],
  varken: ['Varken', 'Pork'],
  vis: ['Vis', 'Fish'],
  vega: ['Vega', 'Vegetarian'],
  vegan: ['Vegan', 'Vegan'],
} as const;
type ProteinSource = keyof typeof sourceNames;
type MeatSource = Extract<ProteinSource, 'kip' | 'rund' | 'varken' | 'vis'>;

/**
 * Puts the id in front of its two names, in the order of the keys: `eggs` becomes ['eggs', 'Ei',
 * 'Egg']. `Object.keys` only promises strings, hence the cast.
 */
const rows = <Id extends string>(names: Record<Id, readonly [string, string]>) =>
  (Object.keys(names) as Id[]).map((id) => [id, ...names[id]] as const);

/** Id, Dutch and English name. */
export const allergens = rows<Allergen>(allergenNames);
export const sources = rows<ProteinSource>(sourceNames);
export const meatSources: readonly MeatSource[] = ['kip', 'rund', 'varken', 'vis'];

/**
 * Gives each food of a group the same value. The names are split at single spaces, so long lists
 * joined with + need the space at the end of each piece, or two foods melt into one. A food named
 * twice in one table keeps the value of its last group.
 */
const table = <Value>(...groups: readonly (readonly [foods: string, value: Value])[]) =>
  new Map(groups.flatMap(([foods, value]) => foods.split(' ').map((food) => [food, value])));

/**
 * Holds the same foods that `dietOf` calls animal. A new one belongs in both: missing here, a dish
 * of it would get 'vega' from `proteinSource` although `classify` denies that it is vegetarian.
 */
const groupOf = table<MeatSource>(
  ['chicken chickenmeat turkey', 'kip'],
  ['beef steak ribeye entrecote stewbeef lambmince', 'rund'],
  ['porkfillet porkchop porkfilletlap bacon chorizo ham', 'varken'],
  ['salmon cod tuna shrimp smokedsalmon tilapia mackerel', 'vis'],
);

/** `unknown`: cheese and pesto, of which the rennet may be animal. */
const dietOf = table<'vegan' | 'vegetarian' | 'unknown' | 'animal'>(
  [
    'almond almondbutter apple applesauce apricot avocado baking banana basil blackbean blueberry ' +
      'bread breadcrumbs broccoli bulgur bun capers carrot cashew cauliflower chia chickpea ' +
      'chives ciabatta cinnamon cocoa coconut coconutmilk corn cornstarch couscous cucumber cumin ' +
      'curry date edamame flax flour garlic ginger gnocchi granola greenbean hazel hummus jam ' +
      'kale ketchup ketjap kidney kiwi lemon lemonpeel lentil lettuce lime mango mushroom mustard ' +
      'oat oliveoil olives onion orange oregano paprika parsley pasta peach peanut pear peas ' +
      'pepper pepperjar pistachio pita popcorn potato pumpkin pumpkinseed quinoa raisin raspberry ' +
      'redlentil redwine rice rosemary sambal sesame soba sourdough soysauce spinach stock ' +
      'strawberry sunflower sunfloweroil sweetpotato tahini tofu tomato tomatocan tomatopaste ' +
      'tomatopuree tortilla walnut water whitebean whiterice whitewine wrap zucchini',
    'vegan',
  ],
  [
    'brioche butter chocolate cream creamcheese cremefraiche egg greek hazelspread honey ' +
      'hotchocolate mayonnaise milk quark skyr sourcream spread whey yoghurt',
    'vegetarian',
  ],
  ['cheddar cheese cottage feta mozzarella parmesan pesto ricotta', 'unknown'],
  [
    'bacon beef chicken chickenmeat chorizo cod entrecote ham lambmince mackerel porkchop ' +
      'porkfillet porkfilletlap ribeye salmon shrimp smokedsalmon steak stewbeef tilapia tuna turkey',
    'animal',
  ],
);

/**
 * A food without a row brings no allergens. Whether a food is known depends on `dietOf` alone, so
 * a new food that holds an allergen needs a row in the table below as well.
 */
interface Brings {
  contains?: readonly Allergen[];
  /** Depends on the product or the brand. */
  possible?: readonly Allergen[];
}
const allergensOf = table<Brings>(
  ['egg', { contains: ['eggs'] }],
  [
    'greek milk quark yoghurt skyr cottage cheese feta ricotta butter creamcheese cremefraiche ' +
      'sourcream cream cheddar mozzarella parmesan',
    { contains: ['milk'] },
  ],
  ['whey hotchocolate', { contains: ['milk'], possible: ['soy'] }],
  ['pesto', { contains: ['milk'], possible: ['nuts', 'eggs'] }],
  ['hazelspread', { contains: ['milk', 'nuts'], possible: ['soy'] }],
  ['brioche', { contains: ['milk', 'eggs', 'gluten'] }],
  ['mayonnaise', { contains: ['eggs'], possible: ['mustard'] }],
  ['salmon cod tuna smokedsalmon tilapia mackerel', { contains: ['fish'] }],
  ['shrimp', { contains: ['crustaceans'] }],
  ['peanut', { contains: ['peanuts'] }],
  ['almond almondbutter cashew hazel pistachio walnut', { contains: ['nuts'] }],
  ['tofu edamame', { contains: ['soy'] }],
  ['soysauce ketjap', { contains: ['soy', 'gluten'] }],
  ['tahini sesame hummus', { contains: ['sesame'] }],
  ['bulgur couscous flour oat breadcrumbs tortilla', { contains: ['gluten'] }],
  [
    'bread pita wrap bun ciabatta sourdough',
    { contains: ['gluten'], possible: ['milk', 'eggs', 'soy', 'sesame', 'lupin'] },
  ],
  ['pasta soba gnocchi', { contains: ['gluten'], possible: ['eggs'] }],
  ['granola', { contains: ['gluten', 'nuts'], possible: ['milk', 'soy', 'sesame', 'peanuts'] }],
  ['mustard', { contains: ['mustard'] }],
  ['redwine whitewine', { contains: ['sulphites'] }],
  ['chocolate', { possible: ['milk', 'soy', 'nuts'] }],
  ['chorizo', { possible: ['sulphites', 'milk'] }],
  ['curry', { possible: ['celery', 'mustard'] }],
  // Many cubes hold wheat or barley, many ketchups a celery extract.
  ['stock', { possible: ['celery', 'gluten'] }],
  ['ketchup', { possible: ['sulphites', 'celery'] }],
  ['spread', { possible: ['milk'] }],
  ['sambal apricot raisin pepperjar', { possible: ['sulphites'] }],
);

/**
 * Dutch words looked for in free text. Most may stand inside a longer word, as in 'sojadrink', but
 * `ei` has to stand alone because those two letters occur in many other words. The patterns carry
 * no `g` flag, so `test` keeps no position between texts.
 */
const words: readonly (readonly [RegExp, Allergen])[] = [
  [/gluten|haver|tarwe|boekweit/i, 'gluten'],
  [/\bei\b|eieren/i, 'eggs'],
  [/vis/i, 'fish'],
  [/pinda/i, 'peanuts'],
  [/soja/i, 'soy'],
  [/melk|lactose/i, 'milk'],
  [/noten/i, 'nuts'],
  [/sesam/i, 'sesame'],
  [/selderij/i, 'celery'],
  [/mosterd/i, 'mustard'],
  [/sulfiet/i, 'sulphites'],
  [/lupine/i, 'lupin'],
  [/schaaldier/i, 'crustaceans'],
  [/weekdier/i, 'molluscs'],
];
/**
 * Gives an allergen at most once per row, in the order of the rows and not of the text:
 * 'melk/soja' gives soy, then milk.
 */
const named = (text: string): Allergen[] =>
  words.flatMap(([word, allergen]) => (word.test(text) ? allergen : []));

interface Classification {
  /** Whether every line is a known food. */
  known: boolean;
  /**
   * Like `vegetarian`, this is false as soon as one food is unknown, so false doesn't prove that
   * the dish holds something animal.
   */
  vegan: boolean;
  vegetarian: boolean;
  contains: readonly Allergen[];
  /**
   * Leaves out what `contains` already names, so the two lists never overlap.
   */
  possible: readonly Allergen[];
}

/** Lists ask for every recipe at each keystroke; a swapped line makes another recipe. */
const classified = new WeakMap<CookedRecipe, Classification>();

/** What a recipe is made of, by its ingredients and never by its category. */
export function classify(recipe: CookedRecipe): Classification {
  // The key is the object itself, not its id or contents, and a weak map lets a result go together
  // with its recipe.
  let found = classified.get(recipe);
  if (!found) {
    found = examine(recipe);
    classified.set(recipe, found);
  }
  return found;
}

function examine({ ingredients, allergens: remarks }: CookedRecipe): Classification {
  // A dish without lines would otherwise pass every test below and count as vegan.
  let known = ingredients.length > 0;
  let vegan = known;
  let vegetarian = known;
  const contains = new Set<Allergen>();
  const possible = new Set<Allergen>();
  for (const line of ingredients) {
    const foods = foodsOf(line);
    // A line in which no food is recognised still takes one turn, with a placeholder, so that it
    // makes the dish unknown instead of being passed over.
    for (const food of foods.length ? foods : ['']) {
      const diet = dietOf.get(food);
      // These flags can only go from true to false, so one food settles it for the whole dish.
      // Cheese has the diet 'unknown', which is still an entry: it leaves `known` true but ends
      // both `vegan` and `vegetarian`.
      known &&= diet !== undefined;
      vegan &&= diet === 'vegan';
      vegetarian &&= diet === 'vegan' || diet === 'vegetarian';
      const brings = allergensOf.get(food);
      for (const each of brings?.contains ?? []) contains.add(each);
      for (const each of brings?.possible ?? []) possible.add(each);
    }
    // Choosing one product must not hide what the other one holds.
    if (/\bof\b|optioneel/i.test(line.name))
      for (const each of named(line.name)) possible.add(each);
  }
  // Remarks are loose text, so they only make an allergen possible, never certain.
  for (const each of remarks.flatMap(named)) possible.add(each);
  // The overlap is removed only now, since a later line may contain what an earlier one made
  // possible. Pasta with pesto ends with gluten and milk contained, and eggs and nuts possible.
  return {
    known,
    vegan,
    vegetarian,
    contains: [...contains],
    possible: [...possible].filter((each) => !contains.has(each)),
  };
}

const weighed = new WeakMap<CookedRecipe, ReadonlyMap<MeatSource, number>>();

/** Grams of each meat or fish in a recipe. */
function sourceGrams(recipe: CookedRecipe): ReadonlyMap<MeatSource, number> {
  const known = weighed.get(recipe);
  if (known) return known;
  const sum = new Map<MeatSource, number>();
  for (const line of recipe.ingredients) {
    const foods = foodsOf(line);
    for (const food of foods) {
      const group = groupOf.get(food);
      if (!group) continue;
      let grams = 0;
      try {
        // A line that stands for several foods is shared out evenly: with two foods, each counts
        // for half of its grams.
        grams = PelaNutrition.grams(line, food) / foods.length;
      } catch {
        // The dish holds it all the same.
      }
      // The group is entered even at 0 grams, because `sourcesIn` reads the keys and must name
      // meat of unknown weight. A NaN would spoil the sum and every comparison after it.
      sum.set(group, (sum.get(group) ?? 0) + (Number.isFinite(grams) ? grams : 0));
    }
  }
  weighed.set(recipe, sum);
  return sum;
}

const mainSources = new WeakMap<CookedRecipe, ProteinSource>();

/** The heaviest meat or fish of a recipe, or the kind of dish without any. */
export function proteinSource(recipe: CookedRecipe): ProteinSource {
  let source = mainSources.get(recipe);
  if (!source) {
    const [first, ...others] = sourceGrams(recipe);
    // Only a strictly heavier source takes over, so of two equal ones the first in the ingredients
    // wins: 100 g of salmon before 100 g of chicken gives 'vis'. Without meat or fish `first` is
    // undefined, and anything not surely vegan becomes 'vega', a dish with cheese or an unknown
    // food included.
    if (first) source = others.reduce((most, next) => (next[1] > most[1] ? next : most), first)[0];
    else source = classify(recipe).vegan ? 'vegan' : 'vega';
    mainSources.set(recipe, source);
  }
  return source;
}

/**
 * Names every source however little there is of it, where `proteinSource` names only the heaviest.
 */
export const sourcesIn = (recipe: CookedRecipe): MeatSource[] => [...sourceGrams(recipe).keys()];

/** Whether a recipe stands under a protein chip. */
export function matchesSource(recipe: CookedRecipe, source: string = 'all'): boolean {
  if (source === 'all') return true;
  if (source === 'vegan') return classify(recipe).vegan;
  const own = proteinSource(recipe);
  // Vegan dishes stand under 'vega' too, but not the other way round. Only the main source counts:
  // 300 g of chicken with 50 g of bacon isn't found under 'varken'.
  return own === source || (source === 'vega' && own === 'vegan');
}

/**
 * `hasOwn` keeps inherited names such as 'constructor' from passing as an allergen.
 */
const isAllergen = (id: string): id is Allergen => Object.hasOwn(allergenNames, id);

/** Whether a recipe suits a diet and surely holds none of the avoided allergens. */
export function matches(
  recipe: CookedRecipe,
  diet: string = 'all',
  avoided: readonly string[] = [],
): boolean {
  if (diet === 'all' && !avoided.length) return true;
  const found = classify(recipe);
  // A diet other than these two, such as 'raw', suits no recipe. The comparison also has to come
  // before `found[diet]`, as it narrows the text to a key of the result.
  if (diet !== 'all' && !((diet === 'vegan' || diet === 'vegetarian') && found[diet])) return false;
  return (
    !avoided.length ||
    (found.known &&
      avoided.every(
        (id) => isAllergen(id) && !found.contains.includes(id) && !found.possible.includes(id),
      ))
  );
}

/** Whether the account's "never show" choices hide a recipe. */
export function hiddenBy(
  recipe: CookedRecipe,
  preferences?: { diet?: string; exclude?: readonly string[] } | null,
): boolean {
  // Without a list of exclusions nothing is hidden, even when a diet is set.
  if (!preferences?.exclude) return false;
  const { diet, exclude } = preferences;
  // The exclusions mix meat sources with allergens, as in ['varken', 'nuts']. `matches` turns down
  // every dish for an id that isn't an allergen, so 'varken' must be taken out first.
  const avoided = exclude.filter(isAllergen);
  // Any amount of an excluded meat hides the dish, not just the main source. Vegetarians are
  // judged by the absence of meat and fish, so potato with cheese stays visible to them; vegans
  // are judged by `classify`, which hides that same dish.
  return (
    sourcesIn(recipe).some((source) => exclude.includes(source)) ||
    (diet === 'vegetarian' && !matchesSource(recipe, 'vega')) ||
    (diet === 'vegan' && !classify(recipe).vegan) ||
    (avoided.length > 0 && !matches(recipe, 'all', avoided))
  );
}
