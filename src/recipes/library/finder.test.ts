/*
 * Tests finding, replacing and suggesting on four small dishes. Replacements are made with
 * `update`, applied with `resolve`, and the resulting recipe then goes through the same search as
 * any other. That shows whether filters, nutrients and orders follow what somebody really cooks.
 * The dishes differ in time, source and allergens, so changing one of them can shift the expected
 * results of several tests.
 */
import { expect, test } from 'vitest';
import type { RecipePreferences } from '../../logbook/types';
import type { LibraryRecipe } from './book';
import { type Filters, find, noFilters, perServing, sourcesOf } from './finder';
import type { CookedLine } from './nutrition-core';
import { type Swap, TavoRecipeReplacementsCore } from './replacements-core';
import { catalogueOf, suggestions } from './swaps';

const { resolve, update } = TavoRecipeReplacementsCore;

const line = (food: string, amount: number, more: Partial<CookedLine> = {}): CookedLine => ({
  food,
  amount,
  unit: 'g',
  name: food,
  ...more,
});
/**
 * Unless a test says otherwise, a dish takes 10 minutes of work and 40 of waiting, 50 together,
 * and serves two.
 */
const recipe = (id: string, foods: CookedLine[], more: Partial<LibraryRecipe> = {}) =>
  ({
    id,
    name: id,
    type: 'meals',
    category: 'Vega',
    description: '',
    yield: 2,
    unit: 'porties',
    active: 10,
    wait: 40,
    method: 'Pan',
    art: '',
    steps: [],
    tip: '',
    allergens: [],
    ingredients: foods,
    ...more,
  }) as LibraryRecipe;

const pasta = recipe('Pasta', [line('pasta', 200), line('chicken', 300)], {
  description: 'Met crème fraîche',
});
const rice = recipe('Rijst', [line('rice', 150), line('tofu', 200)], { wait: 0 });
const salmon = recipe('Zalm', [line('salmon', 300), line('potato', 400)], { active: 20, wait: 5 });
const snack = recipe('Noten', [line('walnut', 30)], { type: 'snacks', category: 'Hartig' });
const all = [pasta, rice, salmon, snack];

const nobody = { favourites: [], preferences: undefined };
/**
 * Searches meals and snacks alike, unless the filters name another kind.
 */
const names = (filters: Partial<Filters>, recipes = all, person = nobody): string[] =>
  find(recipes, { ...noFilters, kind: 'all', ...filters }, person).found.map(({ id }) => id);

// The words of the first query lie apart, one in an ingredient and one in the description. A limit
// counts itself in: with 25 minutes the salmon, 20 + 5, still fits, and `slice(1)` takes the snack
// of 50 minutes out of the expected list. Without an order the dishes come as Noten, Pasta, Rijst,
// Zalm, although `all` has the snack last.
test.each<[string, Partial<Filters>, string[]]>([
  ['every word, in any order and without accents', { query: '  chicken  CREME ' }, [pasta.id]],
  ['a kind', { kind: 'snacks' }, [snack.id]],
  ['the whole time', { time: 25 }, [snack, rice, salmon].map(({ id }) => id).slice(1)],
  ['only the work', { time: 10, basis: 'active' }, [snack.id, pasta.id, rice.id]],
  ['a source of protein', { source: 'vis' }, [salmon.id]],
  ['vegan dishes as vegetarian ones too', { source: 'vega' }, [snack.id, rice.id]],
  ['no gluten', { avoided: ['gluten'] }, [snack.id, rice.id, salmon.id]],
  ['the most protein first', { kind: 'meals', order: 'protein' }, [pasta.id, salmon.id, rice.id]],
  ['no favourites when there are none', { favourites: true }, []],
])('finds by %s', (_, filters, found) => {
  expect(names(filters)).toEqual(found);
});

test('counts what somebody never wants to see, and offers no filter for it', () => {
  const preferences: RecipePreferences = {
    version: 1,
    introduced: true,
    diet: 'vegetarian',
    exclude: ['nuts'],
  };
  // Pasta falls away for its chicken, salmon for its fish and the snack for its walnuts, which
  // makes three hidden.
  const { found, hidden } = find(
    all,
    { ...noFilters, kind: 'all' },
    { favourites: [], preferences },
  );
  expect([found.map(({ id }) => id), hidden]).toEqual([[rice.id], 3]);
  // The sources are taken from what remains, so neither 'kip' nor 'vis' is offered.
  expect([...sourcesOf(all, 'all', preferences)].sort()).toEqual(['all', 'vega', 'vegan']);
});

/**
 * Null means that the label doesn't tell, which is something else than 0.
 */
const per100 = {
  kcal: 40,
  protein: 1,
  carbs: 8,
  sugars: null,
  fat: 0,
  saturated: 0,
  fiber: 0,
  salt: 0,
};
/**
 * The spaces around the name are there to be trimmed: the resolved line has to read 'Sap'.
 */
const juice: Swap = {
  name: ' Sap ',
  food: null,
  amount: 150,
  unit: 'ml',
  product: { unit: 'ml', source: 'label', per100 },
};
/**
 * Has neither a food nor a product, so nothing at all is known of it.
 */
const text: Swap = { name: 'iets uit de kast', food: null, amount: 100, unit: 'g' };

test('a dish with something unknown in it is never shown as free of an allergen', () => {
  for (const swap of [juice, text]) {
    // The tofu that stays is known and vegan; only the replaced rice makes the dish uncertain.
    const swapped = resolve(rice, update([], rice, 0, swap)) as LibraryRecipe;
    expect(names({ avoided: ['gluten'] }, [swapped])).toEqual([]);
    expect(names({ source: 'vegan' }, [swapped])).toEqual([]);
    const preferences = { version: 1, introduced: true, diet: 'all', exclude: ['milk'] };
    expect(names({}, [swapped], { favourites: [], preferences } as never)).toEqual([]);
  }
  const gluten = resolve(
    rice,
    update([], rice, 0, { ...text, name: 'bulgur', food: 'bulgur' }),
  ) as LibraryRecipe;
  expect(names({ avoided: ['gluten'] }, [gluten])).toEqual([]);
  // Bulgur is a known food, so this dish can be told to be free of milk, where one with juice
  // can't.
  expect(names({ avoided: ['milk'] }, [gluten])).toEqual([rice.id]);
});

test('what is replaced counts with its own nutrients, and unknown ones go last', () => {
  const without = perServing({ ...rice, ingredients: [rice.ingredients[1]!] });
  const swapped = resolve(rice, update([], rice, 0, juice)) as LibraryRecipe;
  // 150 ml at 40 kcal per 100 ml is 60 kcal, and over two servings that is 30 more than the tofu
  // alone.
  expect(perServing(swapped).kcal).toBeCloseTo(without.kcal! + 30);
  // One unknown amount makes the total unknown, instead of counting as 0.
  expect(perServing(swapped).sugars).toBeNull();

  const unknown = resolve(pasta, update([], pasta, 0, text)) as LibraryRecipe;
  expect(perServing(unknown).kcal).toBeNull();
  // 'constructor' exists on every plain object, so a careless lookup would find something for it;
  // it has to count as unknown.
  const newer = resolve(pasta, update([], pasta, 0, { ...text, food: 'constructor' }));
  expect(perServing(newer as LibraryRecipe).kcal).toBeNull();
  // Low values come first for kcal and high ones for protein, so an unknown can't be treated as 0
  // or infinity in both.
  expect(names({ order: 'kcal' }, [unknown, salmon, rice]).at(-1)).toBe(pasta.id);
  expect(names({ order: 'protein' }, [unknown, salmon, rice]).at(-1)).toBe(pasta.id);
});

test('a replacement holds until its line becomes another one', () => {
  const list = update(update([], salmon, 0, text), rice, 0, juice);
  // Has to be the very same object and not an equal one, as results are remembered per recipe
  // object.
  expect(resolve(pasta, list)).toBe(pasta);
  expect(resolve(rice, list)).toMatchObject({
    ingredients: [{ name: 'Sap', originalName: 'rice', replaced: true }, rice.ingredients[1]],
    ingredientChanges: [{ index: 0, from: 'rice', to: 'Sap' }],
    staleReplacements: [],
  });
  // Another amount leaves the line the same ingredient, so the replacement still holds.
  const heavier = { ...rice, ingredients: [line('rice', 999), rice.ingredients[1]!] };
  expect(resolve(heavier, list)).toMatchObject({ staleReplacements: [] });
  // Another name makes it another ingredient: the written line returns, and its index is reported
  // as stale.
  const renamed = { ...rice, ingredients: [line('rice', 150, { name: 'basmati' })] };
  expect(resolve(renamed, list)).toMatchObject({
    ingredients: renamed.ingredients,
    ingredientChanges: [],
    staleReplacements: [0],
  });

  // Without a swap the replacement of that line is taken back, while the one for salmon stays. The
  // list passed in keeps both entries, so `update` makes a new one.
  expect(update(list, rice, 0)).toEqual([list[0]]);
  expect(list).toHaveLength(2);
  expect(() => update(list, rice, 7, text)).toThrow('Dit ingrediënt bestaat niet meer.');
});

test('proposes what does the same in a dish', () => {
  const foods = catalogueOf([
    recipe(
      'x',
      ['bulgur', 'chickpea', 'couscous'].map((food) => line(food, 1)),
    ),
  ]);
  // Chickpea is on offer as well, but it doesn't take the place of rice.
  expect(suggestions(line('rice', 1), foods).map(({ food }) => food)).toEqual([
    'bulgur',
    'couscous',
  ]);
  expect(suggestions(line('lentil', 1), foods)).toEqual([
    { food: 'chickpea', name: 'kikkererwten uit blik, uitgelekt' },
  ]);
  // A line whose food isn't recognised gets no suggestions rather than arbitrary ones.
  expect(suggestions({ ...line('', 1), name: 'onbekend' }, foods)).toEqual([]);
});
