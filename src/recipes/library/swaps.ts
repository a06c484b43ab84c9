import { type LibraryRecipe, RecipeBook } from './book';
import { type CookedLine, foodsOf } from './nutrition-core';

/** An ingredient that can take the place of another. */
export interface SwapFood {
  food: string;
  /** In Dutch. */
  name: string;
}

/** Foods that do the same in a dish. */
const groups = [
  'whitebean kidney chickpea lentil',
  'walnut almond cashew hazel pistachio',
  'sunflower pumpkinseed sesame',
  'lemon lime',
  'oliveoil sunfloweroil',
  'yoghurt greek quark',
  'raspberry blueberry strawberry',
  'broccoli cauliflower',
  'potato sweetpotato',
  'zucchini pepper',
  'spinach kale',
  'rice bulgur couscous',
  'peanut almondbutter tahini',
  'date apricot raisin',
].map((foods) => foods.split(' '));

/** Where the label of a line says too little, or something of that one dish. */
const names: ReadonlyMap<string, string> = new Map([
  ['whitebean', 'witte bonen uit blik, uitgelekt'],
  ['kidney', 'kidneybonen, uitgelekt'],
  ['chickpea', 'kikkererwten uit blik, uitgelekt'],
  ['lentil', 'linzen, gekookt'],
  ['milk', 'halfvolle melk'],
  ['cucumber', 'komkommer'],
  ['pepper', 'paprika'],
  ['carrot', 'wortel'],
]);

const withoutBrackets = (name: string): string => name.replace(/\s*\([^)]*\)$/, '');

export function catalogueOf(recipes: readonly Pick<LibraryRecipe, 'ingredients'>[]): SwapFood[] {
  const known = new Map<string, string>();
  for (const line of recipes.flatMap(({ ingredients }) => ingredients)) {
    const [food, other] = foodsOf(line);
    if (food && !other && !known.has(food))
      known.set(food, names.get(food) ?? withoutBrackets(line.name));
  }
  return [...known].map(([food, name]) => ({ food, name }));
}

let catalogue: readonly SwapFood[] = [];

/** Every ingredient of the recipes once, by the name that it first has. */
export function swapFoods(): readonly SwapFood[] {
  if (catalogue.length === 0) catalogue = catalogueOf(RecipeBook.originals());
  return catalogue;
}

/** What does the same in a dish as a line. */
export function suggestions(line: CookedLine, foods: readonly SwapFood[]): SwapFood[] {
  const own = foodsOf(line);
  const alike = groups.filter((group) => group.some((food) => own.includes(food))).flat();
  return [...new Set(alike)]
    .filter((food) => !own.includes(food))
    .flatMap((food) => foods.find((one) => one.food === food) ?? []);
}
