// @vitest-environment happy-dom
import { afterEach, beforeAll, expect, test } from 'vitest';
import { TavoI18n } from '../../language';
import { loadFoods, PelaDiaryFoods } from '.';
import { type PortionedProduct, TavoLocalPortions } from './portions';

const { measure, choices, help, inputUnit, profile } = TavoLocalPortions;

// The measures are filled in by `loadFoods` too; before that `get` would find nothing, which its
// `!` hides from the type checker.
beforeAll(loadFoods);
// The language is shared state: a test that ends in English would break the Dutch labels and error
// messages expected by the others.
afterEach(() => {
  TavoI18n.set('nl');
});

const get = (id: string): PortionedProduct => PelaDiaryFoods.find((food) => food.id === id)!;
const own = (changes: object = {}): PortionedProduct => ({ id: 'own', unit: 'g', ...changes });

test('labels measures in the language of the interface', async () => {
  const piece = own({ portion: 12.5, portionName: 'stuk' });
  const large = own({ portion: 1000, portionName: '2 schalen' });
  expect(choices(get('food-bread'))).toEqual([['portion', '1 snee (≈ 35 g)']]);
  expect(choices(piece)).toEqual([['portion', '1 stuk (≈ 12,5 g)']]);
  // A name that starts with a digit brings its own count, so the label puts no "1 " before it.
  expect(choices(large)).toEqual([['portion', '2 schalen (≈ 1.000 g)']]);
  // The first measure goes by 'portion'; numbering starts at the second.
  expect(choices(get('food-peanut')).map(([key]) => key)).toEqual([
    'portion',
    'measure-1',
    'measure-2',
  ]);
  await TavoI18n.set('en');
  expect(choices(get('food-bread'))).toEqual([['portion', '1 slice of bread (≈ 35 g)']]);
  expect(choices(piece)).toEqual([['portion', '1 piece (≈ 12.5 g)']]);
  // An own portion has one name for both languages. 'stuk' has a translation, '2 schalen' has none
  // and stays; the number still follows the language.
  expect(choices(large)).toEqual([['portion', '2 schalen (≈ 1,000 g)']]);
  expect(choices(own())).toEqual([]);
});

test('pours what is weighed in the table, and says so', () => {
  const chocolate = get('food-hotchocolate');
  // The unit of the profile goes before that of the product.
  expect(inputUnit(chocolate)).toBe('ml');
  // 250 ml × 1 g per ml gives a source amount of 250.
  expect(measure(chocolate, 'portion')).toMatchObject({
    name: 'mok',
    amount: 250,
    sourceAmount: 250,
  });
  expect(measure(chocolate, 'weight')).toEqual({
    amount: 1,
    unit: 'ml',
    sourceAmount: 1,
    key: 'weight',
  });
  expect(help(chocolate)).toMatch(/in\. Bij volumematen rekenen we bij benadering 1 ml als 1 g\.$/);

  const milk = get('food-milk');
  // Without `gramsPerMl` the factor stays 1 and the help leaves out the sentence on volume.
  expect(measure(milk, 'portion')).toMatchObject({ amount: 200, unit: 'ml', sourceAmount: 200 });
  expect(help(milk)).toMatch(/vul zelf gram of milliliter in\.$/);
  expect(help(own())).toBe('');
});

test('finds a measure by its key and nothing by any other', () => {
  const peanut = get('food-peanut');
  // Resolves to the same measure as 'portion', though `choices` does not offer this key.
  expect(measure(peanut, 'measure-0').name).toBe('boterhambeleg');
  expect(measure(peanut, 'measure-2')).toMatchObject({ name: 'theelepel', sourceAmount: 5 });
  expect(measure(own({ packQuantity: 500 }), 'pack')).toMatchObject({
    name: 'verpakking',
    sourceAmount: 500,
  });
  expect(measure(own(), 'weight')).toMatchObject({ amount: 1, unit: 'g' });
  // 'measure-9' is well formed but past the end of the list; 'pack' fails because this product has
  // no `packQuantity`.
  for (const key of ['measure-9', 'measure-x', 'measure-', '', 'pack'])
    expect(() => measure(peanut, key), key).toThrow('Kies een geldige eenheid.');
  // undefined, 0 and NaN are falsy and give no portion at all; -5 does give one and is stopped by
  // the check on the amount.
  for (const portion of [undefined, 0, -5, Number.NaN])
    expect(() => measure(own({ portion }), 'portion')).toThrow('Kies een geldige eenheid.');
});

test('never lends the measures of a list product to one of the user', () => {
  const bread = get('food-bread');
  // One flag is enough to skip the profile, even under the id of a list product, so the 50 of the
  // user counts and not the 35 g slice.
  for (const flag of ['custom', 'online', 'recipe']) {
    const mine = { ...bread, [flag]: true, portion: 50, portionName: 'homp' };
    expect(profile(mine)).toBeNull();
    expect(measure(mine, 'portion')).toMatchObject({ name: 'homp', amount: 50 });
  }
  // Every plain object inherits a `constructor`, so only a check on own keys returns null here.
  expect(profile(own({ id: 'constructor' }))).toBeNull();
  // The slice is in grams and only millilitres can be converted, so a product in ml is refused
  // rather than miscounted.
  expect(() => measure({ ...bread, unit: 'ml' }, 'portion')).toThrow(
    'Deze eenheid kan niet worden omgerekend.',
  );
});
