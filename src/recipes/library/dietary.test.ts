// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { PelaFoods } from '../../nutrition/foods/ingredients';
import { TavoRecipeDietary } from './dietary';
import type { CookedRecipe } from './dietary-core';

const { badge, classify, details, hiddenBy, matches, matchesSource, proteinSource, sourcesIn } =
  TavoRecipeDietary;

/** A dish of foods with their grams. */
const dish = (foods: Record<string, number>, more: Partial<CookedRecipe> = {}): CookedRecipe => ({
  ingredients: Object.entries(foods).map(([food, amount]) => ({
    amount,
    unit: 'g',
    name: food,
    food,
  })),
  allergens: [],
  ...more,
});
/**
 * A line with a name but no `food`, so that what it holds has to be found in its text.
 */
const named = (name: string): CookedRecipe => ({
  ingredients: [{ amount: 1, unit: 'g', name }],
  allergens: [],
});

test('every ingredient has a diet', () => {
  // Collects the ids that are missing from the diet table, so a failure names the foods that still
  // need an entry.
  const unknown = Object.keys(PelaFoods).filter((food) => !classify(dish({ [food]: 1 })).known);
  expect(unknown).toEqual([]);
});

test('tells what a pesto pasta with chicken and bacon holds', () => {
  const pasta = dish({ pasta: 160, chicken: 300, bacon: 50, pesto: 40 });
  // The order of the lists counts here. Pasta brings gluten and possibly eggs before pesto brings
  // milk and possibly nuts.
  expect(classify(pasta)).toMatchObject({
    known: true,
    vegetarian: false,
    contains: ['gluten', 'milk'],
    possible: ['eggs', 'nuts'],
  });
  expect(proteinSource(pasta)).toBe('kip');
  expect(sourcesIn(pasta)).toEqual(['kip', 'varken']);
  // Bacon, at 50 g against 300 g of chicken, isn't the main source, yet excluding pork hides the
  // dish.
  expect(matchesSource(pasta, 'varken')).toBe(false);
  expect(hiddenBy(pasta, { diet: 'all', exclude: ['varken'] })).toBe(true);
  // There is no `exclude` here, so the diet alone hides nothing.
  expect(hiddenBy(pasta, { diet: 'vegan' })).toBe(false);
  expect(hiddenBy(pasta, null)).toBe(false);
});

test('cheese is neither labelled vegetarian nor hidden from vegetarians', () => {
  const gratin = dish({ potato: 300, cheese: 50 });
  expect(classify(gratin)).toMatchObject({ vegan: false, vegetarian: false, known: true });
  expect(String(badge(gratin))).toBe('');
  // Cheese leaves the dish without a vegetarian label, but it still counts as 'vega' because it
  // holds no meat or fish.
  expect(matchesSource(gratin, 'vega')).toBe(true);
  expect(hiddenBy(gratin, { diet: 'vegetarian', exclude: [] })).toBe(false);
  expect(hiddenBy(gratin, { diet: 'vegan', exclude: [] })).toBe(true);
});

test('the first of two equal sources counts, and lamb and shrimps have a place', () => {
  expect(proteinSource(dish({ salmon: 100, chicken: 100 }))).toBe('vis');
  expect(proteinSource(dish({ lambmince: 100 }))).toBe('rund');
  expect(proteinSource(dish({ shrimp: 100 }))).toBe('vis');
  expect(proteinSource(dish({ rice: 100 }))).toBe('vegan');
  // A dish without ingredients isn't vegan, so it falls back to 'vega'.
  expect(proteinSource(dish({}))).toBe('vega');
});

test('a choice, an optional food and a note are possible allergens', () => {
  // The word 'of' has the whole name searched, which finds both milk and soy. Milk is already
  // contained, so only soy remains possible.
  const milk = classify(named('halfvolle melk of ongezoete sojadrink'));
  expect([milk.contains, milk.possible]).toEqual([['milk'], ['soy']]);
  // 'optioneel' starts the same search, but the name mentions no allergen.
  expect(classify(named('honing (optioneel)')).possible).toEqual([]);
  const noted = (food: string, note: string) =>
    classify(dish({ [food]: 1 }, { allergens: [note] })).possible;
  // Oat itself contains gluten, so the note adds nothing; with rice the same note is the only
  // source of it.
  expect(noted('oat', 'Haver (mogelijk gluten)')).toEqual([]);
  expect(noted('rice', 'Haver (mogelijk gluten)')).toEqual(['gluten']);
  // Soy comes first because the order is that of the word list, not of the note.
  expect(noted('rice', 'Controleer chocolade op melk/soja')).toEqual(['soy', 'milk']);
});

test('stock and ketchup hide a dish from whom their usual brands would harm', () => {
  const risotto = dish({ whiterice: 160, stock: 600 });
  // Stock only possibly holds gluten, and that is enough to turn the dish down.
  expect(matches(risotto, 'all', ['gluten'])).toBe(false);
  expect(matches(risotto, 'all', ['milk'])).toBe(true);
  expect(matches(dish({ potato: 300, ketchup: 20 }), 'all', ['celery'])).toBe(false);
});

test('an unknown ingredient hides a dish from everybody who avoids an allergen', () => {
  const swapped = dish({ rice: 100 });
  // The second line still says rice, but `customUnknown` makes it count as an unknown food.
  const free = {
    ...swapped,
    ingredients: [...swapped.ingredients, { ...swapped.ingredients[0]!, customUnknown: true }],
  };
  expect(classify(free)).toMatchObject({ known: false, vegan: false });
  // Nothing in the dish points to milk; it is turned down only because not every food is known.
  expect(matches(free, 'all', ['milk'])).toBe(false);
  expect(matches(swapped, 'all', ['milk'])).toBe(true);
  // 'chocolate' is a food and not an allergen id, and 'raw' isn't a diet: neither request can be
  // vouched for, so both are refused.
  expect(matches(swapped, 'all', ['chocolate'])).toBe(false);
  expect(matches(swapped, 'raw')).toBe(false);
  expect(String(details(free))).toContain('Niet volledig bekend');
  expect(classify(dish({}))).toMatchObject({ known: false, vegan: false, vegetarian: false });
});

test('an open recipe tells its diet, its allergens and that this is no guarantee', () => {
  const toast = String(details(dish({ brioche: 50 }, { reviewStatus: 'pending' })));
  // Brioche holds milk and eggs, which makes it vegetarian but not vegan. The allergens below are
  // named in the order of its row in the table.
  expect(toast).toContain('is-vega');
  expect(toast).toContain('nog te controleren');
  expect(toast).toContain('Melk, Ei, Glutenbevattende granen');
  expect(toast).toContain('geen vega-label');
  const rice = String(details(dish({ rice: 100 })));
  expect(rice).toContain('is-vegan');
  expect(rice).toContain('Geen van de 14 allergenen');
  expect(rice).toContain('garanderen niet');
});
