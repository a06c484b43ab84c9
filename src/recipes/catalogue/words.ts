/*
 * Keeps the words a recipe may use in one Dutch-to-English table and derives two things from it.
 * The types take the Dutch keys of each group, so a word outside the table fails to compile where
 * such a type is asked for. The list at the end takes keys and twins together, so a new entry
 * reaches both.
 */
import type { PhrasePair } from '../../language/english';

/** The words that every recipe chooses from, each with its English twin. */
const twins = {
  categories: {
    Kip: 'Chicken',
    Vis: 'Fish',
    Vlees: 'Meat',
    Vega: 'Vegetarian',
    Vegan: 'Vegan',
    Zoet: 'Sweet',
    Hartig: 'Savoury',
    Fris: 'Fresh',
  },
  methods: {
    Pan: 'Pan',
    Oven: 'Oven',
    Stoofpan: 'Stew pot',
    'Pan & oven': 'Pan & oven',
    'Oven & pan': 'Oven & pan',
    'Zonder oven': 'No oven',
    Soeppan: 'Soup pot',
    Wok: 'Wok',
    Koelkast: 'Refrigerator',
    Vriezer: 'Freezer',
    'Zonder koken': 'No cooking',
    'Geen oven': 'No oven',
    Koekenpan: 'Frying pan',
    Salade: 'Salad',
    Kookpan: 'Saucepan',
    Blender: 'Blender',
    'Pan & wok': 'Pan & wok',
  },
  units: {
    'volwassen porties': 'adult servings',
    porties: 'portions',
    'stukken / porties': 'pieces / servings',
    koekjes: 'cookies',
    bites: 'bites',
    balletjes: 'balls',
    muffins: 'muffins',
    potjes: 'jars',
    truffels: 'truffles',
    dadels: 'dates',
    broodjes: 'rolls',
    stukken: 'pieces',
    glaasjes: 'glasses',
    crackers: 'crackers',
    hapjes: 'bites',
    rolletjes: 'rolls',
  },
  notes: {
    'Gluten (tarwe)': 'Gluten (wheat)',
    'Gluten (haver)': 'Gluten (oats)',
    'Haver (controleer gluten)': 'Oats (check for gluten)',
    'Haver (mogelijk gluten)': 'Oats (may contain gluten)',
    'Boekweit; vaak ook tarwe': 'Buckwheat; often also wheat',
    Melk: 'Milk',
    'Melk, noten (afhankelijk van merk ook ei)': 'Milk, nuts (egg too, depending on the brand)',
    Ei: 'Egg',
    Soja: 'Soya',
    'Soja bij sojadrink': 'Soya if you use soya drink',
    Vis: 'Fish',
    Schaaldieren: 'Crustaceans',
    Sesam: 'Sesame',
    'Sesam in hummus': 'Sesame in the hummus',
    Noten: 'Nuts',
    Pinda: 'Peanut',
    Mosterd: 'Mustard',
    'Sulfieten (wijn)': 'Sulphites (wine)',
    'Controleer chocolade op melk/soja': 'Check the chocolate for milk/soya',
  },
} as const;

export type Category = keyof typeof twins.categories;
export type Method = keyof typeof twins.methods;
/**
 * The key counts, not its twin: 'porties' is a unit and 'portions' is not. 'bites' and 'hapjes'
 * share one twin, so the English can't be turned back into a single key.
 */
export type YieldUnit = keyof typeof twins.units;
export type AllergenNote = keyof typeof twins.notes;

/**
 * The group names fall away: 'categories' gives ['Kip', 'Chicken'] and so on. A key in two groups
 * comes twice, as 'Vis' does from categories and notes, both times with 'Fish'.
 */
export const wordPairs: readonly PhrasePair[] = Object.values(twins).flatMap((words) =>
  Object.entries(words),
);
