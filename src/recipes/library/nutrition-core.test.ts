import { expect, test } from 'vitest';
import { curatedSnacks } from '../catalogue/snacks';
import { type CookedLine, PelaNutrition } from './nutrition-core';
import type { ProductSnapshot } from './replacements-core';

const { components, familyUnits, grams, notes, totals } = PelaNutrition;
/**
 * Leaves `food` out altogether when none is given, so that the name has to lead to it.
 */
const line = (amount: number, unit: CookedLine['unit'], name: string, food?: string) =>
  ({ amount, unit, name, ...(food && { food }) }) satisfies CookedLine;
/**
 * Only energy and sugars vary; `null` sugars means that the label doesn't tell them.
 */
const product = (kcal: number, sugars: number | null): ProductSnapshot => ({
  unit: 'ml',
  source: 'label',
  per100: {
    kcal,
    sugars,
    protein: 1,
    carbs: 1,
    fat: 1,
    saturated: 1,
    fiber: 1,
    salt: 1,
  },
});

// Guards names that contain each other. "tonijn op water" must not become water, which is why that
// rule matches the full name only, just like the one for paprika.
test.each([
  ['100% amandelpasta', 'almondbutter'],
  ['appelmoes zonder toegevoegde suiker', 'applesauce'],
  ['appel, in kleine blokjes', 'apple'],
  ['gerookt paprikapoeder', 'paprika'],
  ['paprika', 'pepper'],
  ['geroosterde paprika uit pot, uitgelekt', 'pepperjar'],
  ['tonijn op water, uitgelekt', 'tuna'],
  ['water', 'water'],
])('finds the food of %s', (name, food) => {
  expect(components(line(1, 'g', name))).toEqual([food]);
});

// Millilitres go by density, 200 × 1.03 = 206, and teaspoons by their own table, 1.5 × 4.6 = 6.9.
test.each([
  ['halfvolle melk', 200, 'ml', 'milk', 206],
  ['milde olijfolie', 15, 'ml', 'oliveoil', 13.65],
  ['kaneel', 1, 'tl', 'cinnamon', 2.6],
  ['bakpoeder', 1.5, 'tl', 'baking', 6.9],
] as const)('weighs %s', (name, amount, unit, food, weight) => {
  expect(grams(line(amount, unit, name), food)).toBeCloseTo(weight);
});

test('grams per unit win over the tables, and a mix is shared by its two vegetables', () => {
  expect(grams({ ...line(2, 'teentjes', 'knoflook'), gramsPerUnit: 3 }, 'garlic')).toBe(6);
  // Each vegetable of a mix gets an equal share, so 300 g must equal 150 g of both.
  const mix = totals({ ingredients: [line(300, 'g', 'wortel en komkommer')] });
  const apart = totals({
    ingredients: [line(150, 'g', 'x', 'carrot'), line(150, 'g', 'y', 'cucumber')],
  });
  expect(mix.kcal).toBeCloseTo(apart.kcal!);
});

// Names are matched with their capitals. "constructor" exists on every plain object, so it shows
// that only a table's own entries count as foods. The amount is checked before any line is read,
// hence the empty lists.
test.each<[string, () => unknown, string]>([
  [
    'a name in other capitals',
    () => components(line(1, 'g', 'Kaneel')),
    'Voedingsmiddel ontbreekt: Kaneel',
  ],
  ['a spoon of meat', () => grams(line(1, 'tl', 'kip'), 'chicken'), 'Onbekende maat: kip'],
  [
    'a food without profile',
    () => totals({ ingredients: [line(1, 'g', 'x', 'constructor')] }),
    'Profiel ontbreekt: constructor',
  ],
  ['a negative amount', () => totals({ ingredients: [] }, -0.5), 'Ongeldige hoeveelheid'],
  ['no amount', () => totals({ ingredients: [] }, Number.NaN), 'Ongeldige hoeveelheid'],
])('refuses %s', (_name, act, message) => {
  expect(act).toThrow(message);
});

test('an unknown value stays unknown, whatever follows', () => {
  const dates = line(100, 'g', 'dadels');
  // Multiplying by 0 makes known values 0 but leaves an unknown one `null`; the oats that follow
  // don't bring it back.
  expect(totals({ ingredients: [dates, line(50, 'g', 'havermout')] }, 0)).toMatchObject({
    saturated: null,
    kcal: 0,
  });
  const free = { ...line(1, 'g', 'iets'), customUnknown: true };
  expect(Object.values(totals({ ingredients: [free, dates] }, 0)).every((v) => v === null)).toBe(
    true,
  );
  // 150 ml at 40 kcal per 100 gives 60; only the sugars are unknown.
  const drink = { ...line(150, 'ml', 'drank'), product: product(40, null) };
  expect(totals({ ingredients: [drink] })).toMatchObject({ kcal: 60, sugars: null, protein: 1.5 });
});

test('a household eats adult portions', () => {
  const eaters = (adults: number, children: number, childPortion = 0.5) =>
    familyUnits({ adults, children, childPortion });
  expect(eaters(2, 1)).toBe(2.5);
  expect(eaters(0, 1, 0.25)).toBe(0.25);
  // In turn: nobody at all, more than 12, half a person, and a child portion that isn't a quarter
  // step.
  for (const [adults, children, portion] of [
    [0, 0, 0.5],
    [13, 0, 0.5],
    [1.5, 0, 0.5],
    [2, 1, 0.6],
  ] as const)
    expect(() => eaters(adults, children, portion)).toThrow('minstens één eter');
  expect(() => familyUnits(null)).toThrow('minstens één eter');
});

test('tells each approximation once', () => {
  const quark = line(100, 'g', 'magere kwark');
  expect(notes({ ingredients: [quark, quark, line(1, 'g', 'tahin')] })).toEqual([
    'Kwark benaderd met magere Griekse yoghurt.',
  ]);
});

// The name rules lead to 66 different foods, so this number means that the snacks reach all of
// them. Adding a food or dropping the last snack that uses one changes the count.
test('the snacks that name their foods in words use the whole table of names', () => {
  const used = new Set(
    curatedSnacks.flatMap(({ ingredients }) => ingredients.map((l) => l.name[0])),
  );
  const foods = new Set([...used].flatMap((name) => components(line(1, 'g', name))));
  expect(foods.size).toBe(66);
  for (const mix of ['wortel en komkommer', 'komkommer en paprika', 'paprika en wortel'])
    expect(used).toContain(mix);
});
