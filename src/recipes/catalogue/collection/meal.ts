/*
 * Builds a dinner for two from a family and five foods. The place of a food decides its amount:
 * protein, base and flavouring are looked up in tables, while the two vegetables and the oil are
 * fixed. The family then adds its own ingredients, and a check on the merged amounts refuses a
 * food that occurs twice before everything goes on to become a recipe. The keys of the tables also
 * form the types of the places, so adding a food to a table is what allows it there.
 */
import type { Food } from '../labels';
import type { Category, Method } from '../words';
import type { Amounts, Text, WrittenRecipe } from '../writing';
import { entry, foodName } from './entry';

// A dish is a family with one food in each of five places; the amounts follow from the places.

const proteins = {
  chicken: 300,
  beef: 300,
  cod: 300,
  salmon: 300,
  tofu: 300,
  cottage: 300,
  tuna: 240,
  edamame: 240,
  lentil: 360,
  chickpea: 360,
  whitebean: 360,
  egg: 4,
} as const;

/**
 * The same food can weigh differently per place: chickpea counts for 200 as a base and 360 as a
 * protein.
 */
const bases = {
  rice: 100,
  bulgur: 100,
  couscous: 100,
  pasta: 100,
  soba: 100,
  bread: 100,
  wrap: 100,
  pita: 100,
  potato: 300,
  sweetpotato: 300,
  whitebean: 200,
  chickpea: 200,
  lentil: 200,
  kidney: 200,
} as const;

/**
 * Takes everything the second place takes and more. The types allow the same vegetable in both
 * places; the check in meal is what stops that.
 */
type FirstVegetable =
  | SecondVegetable
  | 'broccoli'
  | 'corn'
  | 'edamame'
  | 'kale'
  | 'kidney'
  | 'mango'
  | 'pepperjar'
  | 'pumpkin'
  | 'tofu';
type SecondVegetable =
  | 'apple'
  | 'carrot'
  | 'cauliflower'
  | 'cucumber'
  | 'greenbean'
  | 'onion'
  | 'peas'
  | 'pepper'
  | 'spinach'
  | 'tomato'
  | 'tomatocan'
  | 'zucchini';

/**
 * Cottage stands here at 100 and among the proteins at 300, so its place decides which amount a
 * dish gets.
 */
const flavourings = {
  rosemary: 1,
  oregano: 2,
  cumin: 3,
  paprika: 3,
  curry: 4,
  basil: 10,
  sesame: 10,
  tahini: 20,
  pesto: 20,
  walnut: 20,
  cashew: 20,
  peanut: 25,
  raisin: 25,
  lemon: 25,
  lime: 25,
  cheese: 40,
  feta: 50,
  hummus: 60,
  ricotta: 80,
  yoghurt: 100,
  greek: 100,
  cottage: 100,
} as const;

interface Family {
  method: Method;
  time: readonly [active: number, wait: number];
  /** The kind of dish, as its description begins. */
  lead: Text;
}

/**
 * The satisfies clause checks each entry against Family but keeps the literal keys, from which
 * MealFamily is made. A plain Record annotation would widen those keys to string, and a misspelled
 * family would compile.
 */
const families = {
  salad: { method: 'Pan', time: [20, 10], lead: ['Maaltijdsalade', 'Main-course salad'] },
  stew: {
    method: 'Stoofpan',
    time: [30, 20],
    lead: ['Zacht gegaarde stoofpot', 'Gently simmered stew'],
  },
  bowl: { method: 'Pan', time: [25, 15], lead: ['Kleurrijke kom', 'Colourful bowl'] },
  pasta: { method: 'Pan', time: [25, 15], lead: ['Volkoren pasta', 'Wholewheat pasta'] },
  bake: { method: 'Pan & oven', time: [30, 25], lead: ['Ovenschotel', 'Oven bake'] },
  curry: { method: 'Stoofpan', time: [30, 20], lead: ['Milde curry', 'Mild curry'] },
  soup: { method: 'Soeppan', time: [30, 20], lead: ['Goedgevulde soep', 'Filling soup'] },
  wrap: { method: 'Pan', time: [25, 15], lead: ['Gevuld platbrood', 'Filled flatbread'] },
  wok: { method: 'Pan', time: [25, 15], lead: ['Roerbakschotel', 'Stir-fry'] },
  mash: { method: 'Pan', time: [25, 15], lead: ['Stamppot', 'Coarse mash'] },
  fish: { method: 'Pan', time: [25, 15], lead: ['Gebakken vis', 'Pan-fried fish'] },
  stuffed: {
    method: 'Pan & oven',
    time: [30, 30],
    lead: ['Gevulde groente uit de oven', 'Stuffed vegetables from the oven'],
  },
  tray: {
    method: 'Pan & oven',
    time: [30, 25],
    lead: ['Geroosterd van de bakplaat', 'Roasted on a tray'],
  },
  burger: { method: 'Pan', time: [30, 15], lead: ['Zelfgemaakte burger', 'Home-made burger'] },
  frittata: { method: 'Pan & oven', time: [25, 25], lead: ['Frittata', 'Frittata'] },
  pan: { method: 'Pan', time: [25, 15], lead: ['Panschotel', 'One-pan dish'] },
  balls: { method: 'Pan', time: [25, 15], lead: ['Gehaktballetjes', 'Meatballs'] },
} as const satisfies Record<string, Family>;

type MealFamily = keyof typeof families;

/**
 * Order matters: ['beef', 'potato', 'greenbean', 'tomatocan', 'cheese'] gives 300, 300, 220, 180
 * and 40. Swapping the two vegetables changes their amounts and their order in the description.
 */
type Foods = readonly [
  protein: keyof typeof proteins,
  base: keyof typeof bases,
  first: FirstVegetable,
  second: SecondVegetable,
  flavouring: keyof typeof flavourings,
];

const pulses: readonly Food[] = ['chickpea', 'lentil', 'whitebean'];

/** What a family adds to the six lines that every dish has. */
function additions(family: MealFamily, foods: readonly Food[]): Amounts {
  // True when the dish already names tomatocan, so that a stew doesn't add it a second time.
  const tinned = foods.includes('tomatocan');
  // Curry, stew and soup bring their own onion, so a dish of those families can't also name onion
  // as a vegetable: the key would coincide and meal would throw.
  const aromatics = { onion: 80, garlic: 2 };
  // Tomatocan is added here without a condition, so a curry can't name it among its foods. The 3
  // of curry is left out when curry is already the flavouring, which brings 4; spreading false
  // adds nothing.
  if (family === 'curry')
    return {
      ...aromatics,
      water: 200,
      tomatocan: 250,
      ...(!foods.includes('curry') && { curry: 3 }),
    };
  if (family === 'stew') return { ...aromatics, water: 200, ...(!tinned && { tomatocan: 250 }) };
  if (family === 'soup') return { ...aromatics, water: 700 };
  // The protein is the first food. The egg and oat added here reach the allergen notes too, since
  // those are derived from the merged amounts.
  if (family === 'burger' && pulses.includes(foods[0]!)) return { oat: 30, egg: 1 };
  // An egg frittata already has its 4 eggs from the protein table; adding them again would trip
  // the check for double foods.
  if (family === 'frittata' && foods[0] !== 'egg') return { egg: 4 };
  if (family === 'stuffed' && !tinned) return { water: 50 };
  return {};
}

/**
 * A protein without an entry here ends up as 'Vega', so a new kind of meat or fish has to be
 * listed as well.
 */
const categories: Readonly<Partial<Record<Food, Category>>> = {
  chicken: 'Kip',
  beef: 'Vlees',
  cod: 'Vis',
  salmon: 'Vis',
  tuna: 'Vis',
};

interface Dish {
  name: Text;
  steps: readonly Text[];
  /** Only for the salads that need no cooking of their own: 15 and 5 minutes. */
  time?: readonly [active: number, wait: number];
}

/** A dinner for two of the collection. */
export function meal(family: MealFamily, foods: Foods, dish: Dish): WrittenRecipe {
  const [protein, base, first, second, flavouring] = foods;
  const { lead, method, time } = families[family];
  // The cast restores the length of three that map loses in the types. Protein and base are left
  // out, so the description names just the vegetables and the flavouring.
  const [one, two, three] = [first, second, flavouring].map(foodName) as [Text, Text, Text];
  // Computed keys that coincide overwrite each other without an error, so a repeated food would
  // lose one of its amounts. The count further down notices that.
  const core: Amounts = {
    [protein]: proteins[protein],
    [base]: bases[base],
    [first]: 220,
    [second]: 180,
    [flavouring]: flavourings[flavouring],
    oliveoil: 10,
  };
  const added = additions(family, foods);
  const all = Object.keys({ ...core, ...added }).length;
  // Five places and the oil make 6 keys, plus what the family adds. A stew of beef, potato,
  // carrot, onion and rosemary adds onion, garlic, water and tomatocan, so 10 are expected; onion
  // coincides and 9 remain, which throws. The lists of dishes call meal while their module loads,
  // so a double food already fails on import.
  if (all !== 6 + Object.keys(added).length) throw new Error(`Twice the same food: ${dish.name}`);
  return entry({
    name: dish.name,
    type: 'meals',
    category: categories[protein] ?? 'Vega',
    visual: family,
    yield: 2,
    method,
    time: dish.time ?? time,
    ingredients: { ...core, ...added },
    steps: dish.steps,
    description: [
      `${lead[0]} met ${one[0]}, ${two[0]} en ${three[0]}.`,
      `${lead[1]} with ${one[1]}, ${two[1]} and ${three[1]}.`,
    ],
  });
}
