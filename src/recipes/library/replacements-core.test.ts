/*
 * Pins down which replacement lists `validate` accepts and which products pass `validProduct`. The
 * tables spread a small change over a valid `entry` or `product`, so a refusal can be traced to
 * that change.
 */
import { expect, test } from 'vitest';
import { TavoRecipeReplacementsCore } from './replacements-core';

const { validate, validProduct } = TavoRecipeReplacementsCore;
const per100 = {
  kcal: 60,
  protein: null,
  carbs: 4,
  sugars: 4,
  fat: 2,
  saturated: 1,
  fiber: 0,
  salt: 0.1,
};
const product = { unit: 'g', source: 'label', brand: '', barcode: '12345678', per100 };
const entry = {
  recipeId: 'linzensoep',
  index: 0,
  original: '["egg","ei","stuks",50]',
  name: 'Tofu',
  food: null,
  amount: 100,
  unit: 'g',
};

// `toBe` asks for the very same array, so `validate` may not copy the list; 99 is the highest
// index allowed.
test('replacements pass as they are, none is an empty list', () => {
  const list = [entry, { ...entry, index: 99, product }];
  expect(validate(list)).toBe(list);
  expect(validate(undefined)).toEqual([]);
});

test.each([
  { index: 100 },
  { amount: 0 },
  { unit: 'stuks' },
  { name: 'x'.repeat(101) },
  { name: '  ' },
  { extra: 1 },
  { product, food: 'egg' },
  { product, unit: 'ml' },
])('a replacement with %j is refused', (changes) => {
  expect(() => validate([{ ...entry, ...changes }])).toThrow(/^Ongeldige ingrediëntvoorkeur\.$/);
});

// The 1,001 entries fail on the length of the list before any entry is looked at, hence the other
// message.
test('so is a second one for the same line, and the 1,001st', () => {
  expect(() => validate([entry, entry])).toThrow(/^Ongeldige ingrediëntvoorkeur\.$/);
  expect(() => validate(Array(1001).fill(entry))).toThrow('Ongeldige ingrediëntvoorkeuren.');
});

// `kcal` may not be null, although `protein` is null in the product that passes.
test.each([
  { brand: 'x'.repeat(81) },
  { barcode: '1234567' },
  { source: 'shop' },
  { per100: { ...per100, kcal: null } },
  { per100: { ...per100, alcohol: 1 } },
])('a product with %j is none', (changes) => {
  expect(validProduct(product)).toBe(true);
  expect(validProduct({ ...product, ...changes })).toBe(false);
});
