/*
 * Checks how product codes are read, how a database answer becomes a diary product, and how its
 * portion is settled or refused. A small builder makes a valid answer, and the cases override its
 * fields to reach one rule at a time. The label cases go through `product`, which reads the
 * serving and then hands over to `portionProduct`; the last two tests call `portionProduct` and
 * `withPiece` directly. Nothing here touches the network or shares changing state, so the order of
 * the tests does not matter.
 */
import { describe, expect, test } from 'vitest';
import type { OwnProduct } from '../foods/product';
import { PelaBarcode } from './barcode-core';

const { barcode, product, portionProduct, withPiece, complete, imageURL } = PelaBarcode;

describe('a product code', () => {
  // A string given to `toThrow` matches part of a message, so the start of each sentence is
  // enough.
  const unknown = 'Geen productcode herkend';
  const wrong = 'Deze productcode klopt niet';

  // Keys have 14 digits, so shorter codes gain zeros in front: 8 digits gain six, 12 gain two.
  test.each([
    ['8710400311140', '08710400311140'],
    ['871-0400 311140', '08710400311140'],
    ['96385074', '00000096385074'],
    ['036000291452', '00036000291452'],
    ['https://id.example.org/nl/01/08710400311140/10/ABC?17=270101', '08710400311140'],
    ['(01)08710400311140(17)270101', '08710400311140'],
  ])('%s is read', (text, key) => {
    expect(barcode(text).key).toBe(key);
  });

  // Eight zeros have a correct check digit, yet are refused separately. In an address the number
  // must follow a path part "01" and have 14 digits, so a query or 13 digits gives nothing.
  test.each([
    ['8710400311141', wrong],
    ['036000291453', wrong],
    ['00000000', unknown],
    ['87104003x1140', unknown],
    ['https://example.org/?01=08710400311140', unknown],
    ['https://example.org/01/8710400311140', unknown],
    ['(01) 08710400311140', unknown],
    ['(01)087104003111401', unknown],
    ['9'.repeat(2049), 'Deze code is te lang'],
    [undefined, unknown],
  ])('%s is refused', (text, message) => {
    expect(() => barcode(text)).toThrow(message);
  });
});

const code = '8710400311140';
/**
 * `fields` is spread last, so a case can replace the code, name or nutriments as well.
 */
const answer = (fields: object, nutriments: object = { 'energy-kcal_100g': 100 }) => ({
  status: 1,
  product: { code, product_name: 'Koekjes', nutriments, ...fields },
});

describe('an answer of the product database', () => {
  // Two pieces weigh 25 g, so one is 12.5 g. Salt with a comma and protein above 100 become null
  // instead of a guess, and 1000 kJ / 4.184 gives 239.0057 kcal.
  test('keeps what a label says, in the units of the diary', () => {
    const found = product(
      answer(
        { quantity: '200 g', serving_size: '2 koekjes (25 g)' },
        { 'energy-kj_100g': 1000, fat_100g: '12.5', salt_100g: '1,2', proteins_100g: 101 },
      ),
      code,
    );
    expect(found).toMatchObject({
      id: 'scan-08710400311140',
      unit: 'g',
      packQuantity: 200,
      portion: 12.5,
      portionName: 'stuk',
      portionBasis: 'piece',
    });
    expect(found?.per100).toMatchObject({ fat: 12.5, salt: null, protein: null });
    expect(found?.per100.kcal).toBeCloseTo(239.0057, 4);
    // Unknown salt and protein do not make a product incomplete; an unknown kcal would.
    expect(complete(found!)).toBe(true);
  });

  test.each([
    [
      { quantity: '1 l', serving_size: '250 ml' },
      { unit: 'ml', portion: 250, packQuantity: 1000 },
    ],
    [
      { quantity: '500 g', serving_size: '250 ml' },
      { unit: 'g', packQuantity: 500 },
    ],
    [{ serving_size: '1 portion (30 g)' }, { portion: 30, portionName: 'Portie' }],
    [{ serving_size: '25 g (2 stuks)' }, { portion: 12.5, portionName: 'stuk' }],
    [{ serving_size: '2 repen 40 g' }, { portion: 20, portionName: 'stuk' }],
    [{ serving_size: '3 repen' }, { unit: 'g' }],
    [{ quantity: '350 g', serving_size: '350 g' }, { portionNeedsWeight: true }],
    [{ serving_size: '1 pot (350 g)' }, { portionNeedsWeight: true }],
    [{ product_name: 'Pindakaas' }, { portion: 15, portionEstimated: true }],
    [{ product_name: 'Pindakaas', serving_size: '100 g' }, { portion: 15 }],
    [{ product_name: 'Pindakaas koekjes' }, { unit: 'g' }],
  ])('%o gives a portion that can be trusted', (fields, expected) => {
    const found = product(answer(fields), code);
    expect(found).toMatchObject(expected);
    // `toMatchObject` ignores extra fields, so a portion that should be absent needs its own
    // check.
    if (!('portion' in expected) && !('portionNeedsWeight' in expected))
      expect(found?.portion).toBeUndefined();
  });

  test('is nothing for an unknown product, and refused for another one', () => {
    expect(product({ status: 0, product: {} }, code)).toBeNull();
    expect(product({ result: { id: 'product_not_found' }, product: {} }, code)).toBeNull();
    expect(product('<html>', code)).toBeNull();
    // The other code is valid itself, so the error comes from comparing keys, not from reading it.
    expect(() => product(answer({ code: '96385074' }), code)).toThrow('wijkt af');
  });

  test('brings nothing of its own into the page', () => {
    // Converting this name to text would throw, because its `toString` is no function; only real
    // strings are taken as names.
    const hostile = answer({
      product_name: { toString: 'x' },
      brands: ['<img onerror=alert(1)>'],
      quantity: { value: 1 },
      image_front_small_url: 'https://images.openfoodfacts.org.evil.example/x.jpg',
      nutriments: 'none',
    });
    expect(product(hostile, code)).toMatchObject({ name: '', brand: '', imageURL: '' });
    for (const address of [
      'http://images.openfoodfacts.org/a.jpg',
      'https://user@images.openfoodfacts.org/a.jpg',
      'javascript:alert(1)',
      undefined,
    ])
      expect(imageURL(address)).toBe('');
    const address = 'https://images.openfoodfacts.org/a.jpg';
    expect(imageURL(address)).toBe(address);
  });
});

test('a composed dish keeps the portions that somebody gave it', () => {
  const dish = {
    id: 'dish',
    name: 'Boterham met pindakaas',
    unit: 'g',
    portion: 175,
    portionName: 'portie',
    composed: { portions: 4, ingredients: [] },
  } as unknown as OwnProduct;
  // `toBe` demands the same object: a composed dish is returned before the copy is made.
  expect(portionProduct(dish)).toBe(dish);
});

test('the weight of a piece fits in its package', () => {
  // A piece may weigh exactly as much as the pack, 200 g, but not 201 g.
  const food = { id: 'x', name: 'Koek', unit: 'g', packQuantity: 200 } as OwnProduct;
  expect(withPiece(food, 200)).toMatchObject({ portion: 200, portionName: 'stuk' });
  for (const weight of [201, 0, Number.NaN]) expect(() => withPiece(food, weight)).toThrow();
  expect(() => withPiece({ ...food, unit: 'ml' }, 10)).toThrow();
});
