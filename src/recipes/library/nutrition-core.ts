import { isWhole } from '../../ground/checks';
import type { NutrientSet } from '../../nutrition/diary/diary-core';
import { type IngredientProfile, PelaFoods } from '../../nutrition/foods/ingredients';
import type { IngredientLine } from '../catalogue/recipe';
import type { ProductSnapshot } from './replacements-core';

/** An ingredient line of a recipe as somebody cooks it: a line may be swapped for another product. */
export interface CookedLine extends IngredientLine {
  product?: ProductSnapshot;
  /** Swapped for something of which nothing is known. */
  customUnknown?: boolean;
}

interface Household {
  adults: number;
  children: number;
  /** Share of an adult portion that a child eats. */
  childPortion: number;
}

const keys = [
  'kcal',
  'protein',
  'carbs',
  'sugars',
  'fat',
  'saturated',
  'fiber',
  'salt',
] as const satisfies readonly (keyof NutrientSet)[];

const mixed: Readonly<Record<string, readonly string[]>> = {
  'wortel en komkommer': ['carrot', 'cucumber'],
  'komkommer en paprika': ['cucumber', 'pepper'],
  'paprika en wortel': ['pepper', 'carrot'],
};

/** The first that matches a name tells the food: the more specific word stands first. */
const rules: readonly (readonly [name: string | RegExp, food: string])[] = [
  ['dadels', 'date'],
  ['pindakaas', 'peanut'],
  ['walnoten', 'walnut'],
  ['havermout', 'oat'],
  ['chocolade', 'chocolate'],
  ['honing', 'honey'],
  ['abrikozen', 'apricot'],
  ['amandelpasta', 'almondbutter'],
  ['amandelen', 'almond'],
  ['kokosrasp', 'coconut'],
  ['hazelnoten', 'hazel'],
  ['cacaopoeder', 'cocoa'],
  ['kaneel', 'cinnamon'],
  ['cashewnoten', 'cashew'],
  ['citroenschil', 'lemonpeel'],
  ['citroensap', 'lemon'],
  ['tahin', 'tahini'],
  ['sesamzaad', 'sesame'],
  ['banaan', 'banana'],
  ['rozijnen', 'raisin'],
  ['appelmoes', 'applesauce'],
  [/^appel,/, 'apple'],
  ['olijfolie', 'oliveoil'],
  [/^peer,/, 'pear'],
  ['losgeklopt ei', 'egg'],
  ['yoghurt', 'yoghurt'],
  ['bakpoeder', 'baking'],
  ['tarwemeel', 'flour'],
  ['frambozen', 'raspberry'],
  ['pistachenoten', 'pistachio'],
  ['kwark', 'quark'],
  ['blauwe bessen', 'blueberry'],
  ['chiazaad', 'chia'],
  ['halfvolle melk', 'milk'],
  ['mango', 'mango'],
  ['kikkererwten', 'chickpea'],
  ['boerenkool', 'kale'],
  ['paprikapoeder', 'paprika'],
  ['komijn', 'cumin'],
  ['zoete aardappel', 'sweetpotato'],
  ['pitabrood', 'pita'],
  ['oregano', 'oregano'],
  ['pofmais', 'popcorn'],
  ['zonnebloemolie', 'sunfloweroil'],
  ['rozemarijn', 'rosemary'],
  ['lijnzaad', 'flax'],
  ['zonnebloempitten', 'sunflower'],
  ['pompoenpitten', 'pumpkinseed'],
  ['geroosterde paprika', 'pepperjar'],
  ['cottagecheese', 'cottage'],
  ['bieslook', 'chives'],
  ['tonijn', 'tuna'],
  ['edamame', 'edamame'],
  ['limoensap', 'lime'],
  ['witte bonen', 'whitebean'],
  ['tomatenpuree', 'tomatopaste'],
  ['basilicum', 'basil'],
  ['spinazie', 'spinach'],
  ['courgette', 'zucchini'],
  ['30+ kaas', 'cheese'],
  ['volkoren wraps', 'wrap'],
  ['hummus', 'hummus'],
  [/^water$/, 'water'],
  ['wortel', 'carrot'],
  ['komkommer', 'cucumber'],
  [/^paprika$/, 'pepper'],
];

const teaspoons: Readonly<Record<string, number>> = {
  cinnamon: 2.6,
  lemonpeel: 2,
  baking: 4.6,
  paprika: 2.3,
  cumin: 2.1,
  oregano: 1,
  rosemary: 1.2,
};
const densities: Readonly<Record<string, number>> = {
  oliveoil: 0.91,
  sunfloweroil: 0.91,
  milk: 1.03,
};

/** The foods of a line: none when nothing is known of it, two for a mix of vegetables. */
function components({ name, food, product, customUnknown }: CookedLine): readonly string[] {
  if (customUnknown || product) return [];
  if (food) return [food];
  if (Object.hasOwn(mixed, name)) return mixed[name]!;
  const rule = rules.find(([text]) =>
    typeof text === 'string' ? name.includes(text) : text.test(name),
  );
  if (!rule) throw new Error(`Voedingsmiddel ontbreekt: ${name}`);
  return [rule[1]];
}

/** Grams of the whole line, also when it is a mix. */
function grams({ amount, unit, name, gramsPerUnit }: CookedLine, food: string): number {
  if (gramsPerUnit) return amount * gramsPerUnit;
  if (unit === 'g') return amount;
  if (unit === 'ml') return amount * (densities[food] ?? 1);
  const spoon = unit === 'tl' && teaspoons[food];
  if (!spoon) throw new Error(`Onbekende maat: ${name}`);
  return amount * spoon;
}

function profile(food: string): IngredientProfile {
  const found = Object.hasOwn(PelaFoods, food) && PelaFoods[food];
  if (!found) throw new Error(`Profiel ontbreekt: ${food}`);
  return found;
}

/** Nutrients of a recipe; one unknown value makes that nutrient unknown for the whole. */
function totals(
  { ingredients }: { ingredients: readonly CookedLine[] },
  multiplier = 1,
): Record<keyof NutrientSet, number | null> {
  if (!(multiplier >= 0 && multiplier < Number.POSITIVE_INFINITY))
    throw new Error('Ongeldige hoeveelheid');
  const sum: Record<string, number | null> = Object.fromEntries(keys.map((key) => [key, 0]));
  const add = (per100: Partial<Record<string, number | null>>, factor: number): void => {
    for (const key of keys) {
      const value = per100[key];
      const sofar = sum[key];
      sum[key] = value == null || sofar == null ? null : sofar + value * factor;
    }
  };
  for (const line of ingredients) {
    if (line.customUnknown) {
      add({}, 0);
    } else if (line.product) {
      add({ ...line.product.per100 }, (line.amount / 100) * multiplier);
    } else {
      const foods = components(line);
      for (const food of foods)
        add({ ...profile(food).per100 }, (grams(line, food) / 100 / foods.length) * multiplier);
    }
  }
  return sum as Record<keyof NutrientSet, number | null>;
}

/** How many adult portions a household eats. */
function familyUnits(household: Household | null | undefined): number {
  const { adults, children, childPortion } = household ?? {};
  if (
    !isWhole(adults, 0, 12) ||
    !isWhole(children, 0, 12) ||
    ![0.25, 0.5, 0.75, 1].includes(childPortion!) ||
    adults! + children! < 1
  )
    throw new Error('Kies minstens één eter, met maximaal 12 volwassenen en 12 kinderen.');
  return adults! + children! * childPortion!;
}

/** Remarks on approximated foods, each once. */
const notes = ({ ingredients }: { ingredients: readonly CookedLine[] }): string[] => [
  ...new Set(ingredients.flatMap(components).flatMap((food) => profile(food).note ?? [])),
];

/** The foods of a line; one with a fault counts as one of which nothing is known. */
export function foodsOf(line: CookedLine): readonly string[] {
  try {
    return components(line);
  } catch {
    return [];
  }
}

export const PelaNutrition = { keys, components, grams, totals, familyUnits, notes };
