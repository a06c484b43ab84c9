/*
 * Pins down what `PelaDiaryCore` accepts, refuses and works out. Small builders give a valid
 * record, and each case changes just what it is about, so a refusal can be traced to that change.
 * The accepted and refused tables belong together: many limits appear in both, once on the edge
 * and once just past it. The last tests cover the totals of a day and the making of an entry.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { type DiaryEntry, type NutrientSet, PelaDiaryCore, type Tracker } from './diary-core';

/**
 * Holds both an unknown value (protein, null) and known zeros (fat, salt), which validation and
 * totals must keep apart.
 */
const apple: NutrientSet = {
  kcal: 100,
  protein: null,
  carbs: 20,
  sugars: 18,
  fat: 0,
  saturated: 0,
  fiber: 3,
  salt: 0,
};
const entry = (changes: Partial<DiaryEntry> = {}): DiaryEntry => ({
  id: 'entry',
  date: '2026-03-01',
  meal: 'Lunch',
  name: 'Appel',
  quantity: 2,
  unit: 'stuk',
  perUnit: apple,
  ...changes,
});
/**
 * `changes` is a loose object here and in the builders below, so that cases can put in values the
 * types would forbid.
 */
const food = (changes: object = {}) => ({
  id: 'food',
  name: 'Broodje',
  unit: 'g',
  per100: apple,
  portionName: 'stuk',
  ...changes,
});
const drink = (changes: object = {}) => ({ id: 'w', date: '2026-03-01', ml: 200, ...changes });
const tracker = (changes: object): unknown => ({ ...PelaDiaryCore.fresh(), ...changes });
const goals = (changes: object): unknown =>
  tracker({ goals: { kcal: null, water: 2000, ...changes } });
/**
 * Due 7,200,000 ms after cooking, which is two hours. One second after it, as in a case below, is
 * refused.
 */
const event = (changes: object = {}) => ({
  id: 'c',
  recipeId: 'r',
  date: '2026-03-01',
  cookedAt: 1000,
  dueAt: 7_201_000,
  remind: true,
  dismissed: false,
  ...changes,
});
const cooking = (changes: object): unknown =>
  tracker({ cooking: { version: 1, enabled: true, events: [event()], ...changes } });

// Runs after a failed test too, so a faked clock cannot leak into the next one.
afterEach(() => {
  vi.useRealTimers();
});

// The entry in 2999 passes because validation allows later days; it is `entry`, tested at the end,
// that refuses to make one.
test.each([
  ['a new record', PelaDiaryCore.fresh()],
  ['goals at their edges', goals({ kcal: 500, water: 250 })],
  ['the highest goals', goals({ kcal: 6000, water: 6000 })],
  ['a macro split', goals({ macroSplit: { carbs: 98, protein: 1, fat: 1 } })],
  ['cooking reminders', cooking({})],
  ['an entry for a later day', tracker({ entries: [entry({ date: '2999-01-01' })] })],
  ['a logging time without a recipe', tracker({ entries: [entry({ loggedAt: -1 })] })],
  ['a piece without a pack', tracker({ foods: [food({ portionBasis: 'piece', portion: 120 })] })],
  ['part of a millilitre', tracker({ water: [drink({ ml: 1.5 }), drink({ id: 'x', ml: 3000 })] })],
  ['one id in two lists', tracker({ entries: [entry({ id: 'w' })], water: [drink()] })],
  [
    'a full list',
    tracker({ foods: Array.from({ length: 1000 }, (_, id) => food({ id: `f${id}` })) }),
  ],
  ['what it does not know', tracker({ foods: [food({ aliases: 3, composed: 'x', extra: {} })] })],
])('accepts %s and returns it unchanged', (_, record) => {
  // The copy is needed because `validate` returns the same object: compared with itself, a record
  // changed in place would still look equal.
  const before = structuredClone(record);
  expect(PelaDiaryCore.validate(record)).toBe(record);
  expect(record).toEqual(before);
});

const invalid = 'Ongeldige gegevens in het voedingsdagboek.';
const macros = 'De macropercentages moeten samen 100% zijn.';

// The order of the checks is fixed here as well: a record with a wrong version and a wrong split
// gets the message about macros, and wrong reminders go before a wrong entry. Two of the splits do
// add up to 100, but are refused for a share of 0 and for shares that are not whole. `new
// Array(1)` has a hole, which methods such as `every` skip, so a check built on those alone would
// miss it.
test.each([
  [null, invalid],
  [goals({ kcal: 499 }), invalid],
  [goals({ kcal: 6000.5 }), invalid],
  [goals({ water: 249 }), invalid],
  [goals({ kcal: Number.NaN }), invalid],
  [goals({ macroSplit: null }), macros],
  [goals({ macroSplit: { carbs: 0, protein: 50, fat: 50 } }), macros],
  [goals({ macroSplit: { carbs: 50.5, protein: 19.5, fat: 30 } }), macros],
  [tracker({ version: 2, goals: { macroSplit: {} } }), macros],
  [tracker({ goalSetupDone: 'ja' }), 'Ongeldige dagdoelinstelling.'],
  [tracker({ foods: Array.from({ length: 1001 }, (_, id) => food({ id: `f${id}` })) }), invalid],
  [tracker({ foods: [food({ id: 'a b' })] }), invalid],
  [tracker({ foods: [food({ name: '  ' })] }), invalid],
  [tracker({ foods: [food({ per100: { ...apple, kcal: null } })] }), invalid],
  [tracker({ foods: [food({ per100: { ...apple, salt: undefined } })] }), invalid],
  [tracker({ foods: [food({ barcode: '123' })] }), invalid],
  [tracker({ foods: [food({ portionBasis: 'piece', portion: 120, unit: 'ml' })] }), invalid],
  [tracker({ foods: [food({ portionBasis: 'user', portion: 120, packQuantity: 100 })] }), invalid],
  [tracker({ entries: [entry({ date: '2023-02-29' })] }), invalid],
  [tracker({ entries: [entry({ quantity: 0 })] }), invalid],
  [tracker({ entries: [entry({ recipeId: 'r' })] }), invalid],
  [tracker({ entries: [entry({ cookId: 'c' })] }), invalid],
  [tracker({ entries: new Array(1) }), invalid],
  [tracker({ water: [drink({ ml: 3001 })] }), invalid],
  [tracker({ water: [drink({ ml: 0.5 })] }), invalid],
  [tracker({ entries: [entry(), entry()] }), 'Dubbele registratie-ID in voedingsdagboek.'],
  [
    tracker({ cooking: { version: 2 }, entries: [entry({ quantity: 0 })] }),
    'Ongeldige kookherinneringen.',
  ],
  [cooking({ events: [event(), event()] }), 'Ongeldige kookherinneringen.'],
  [cooking({ events: [event({ dueAt: 2000 })] }), 'Ongeldige kookherinneringen.'],
  [cooking({ events: [null] }), 'Ongeldige kookherinneringen.'],
])('refuses a damaged record: case %#', (record, message) => {
  expect(() => PelaDiaryCore.validate(record)).toThrow(message);
});

test('drops what no longer exists', () => {
  // An old field is removed without an error, unlike the damaged values above, so a record that
  // still has it stays usable.
  expect(PelaDiaryCore.validate(tracker({ cheatDays: ['2026-03-01'] }))).toEqual(
    PelaDiaryCore.fresh(),
  );
});

test('adds up one day and counts what is unknown', () => {
  // One entry and one drink lie on neighbouring days and must stay out of the sums.
  const record: Tracker = {
    ...PelaDiaryCore.fresh(),
    entries: [entry(), entry({ id: 'other', date: '2026-03-02' })],
    water: [drink(), drink({ id: 'x', ml: 50.5 }), drink({ id: 'y', date: '2026-02-28' })],
  };
  const day = PelaDiaryCore.totals(record, '2026-03-01');
  expect(day.entries.map(({ id }) => id)).toEqual(['entry']);
  // Two pieces give 2 × 100 = 200 kcal and 2 × 20 = 40 g of carbohydrates. Unknown protein adds 0
  // here and is counted once under `missing`.
  expect(day.values).toMatchObject({ kcal: 200, protein: 0, carbs: 40 });
  expect(day.missing).toMatchObject({ kcal: 0, protein: 1, carbs: 0 });
  // 200 + 50.5; the drink of 28 February is left out.
  expect(day.water).toBe(250.5);
  // Scaling leaves null as it is instead of making it 0.
  expect(PelaDiaryCore.scale(apple, 0.01)).toMatchObject({ kcal: 1, protein: null, carbs: 0.2 });
});

test('makes an entry for a day that has come, with values of its own', () => {
  // Months count from 0, so this is 1 March, half past eleven at night local time. In a zone
  // behind UTC it is already 2 March there, so a date taken from UTC would fail.
  vi.useFakeTimers({ now: new Date(2026, 2, 1, 23, 30) });
  const product = { name: 'Appel', perUnit: { ...apple } };
  const made = PelaDiaryCore.entry(product);
  // Changed after the entry was made: had it shared the object, its kcal would now be 1 and the
  // comparison with `apple` would fail.
  product.perUnit.kcal = 1;
  expect(made).toEqual({
    id: expect.stringMatching(/^[\da-f-]{36}$/),
    date: '2026-03-01',
    meal: 'Tussendoor',
    name: 'Appel',
    quantity: 1,
    unit: 'portie',
    perUnit: apple,
  });
  const tomorrow = { date: '2026-03-02' };
  expect(() => PelaDiaryCore.entry(product, tomorrow)).toThrow(
    'Kies vandaag of een eerdere datum.',
  );
  const emptied = { date: '' };
  expect(() => PelaDiaryCore.entry(product, emptied)).toThrow('Kies vandaag of een eerdere datum.');
  // Wrong in both name and date; the message shows that the entry itself is checked before its
  // day.
  expect(() => PelaDiaryCore.entry({ ...product, name: '' }, tomorrow)).toThrow(invalid);
});
