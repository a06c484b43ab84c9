/*
 * Checks which of the five drawings a recipe gets and that its drawing is repeatable, by looking
 * for colours and numbers in the SVG text.
 */
import { expect, test } from 'vitest';
import { TavoRecipeArt } from './art';

/**
 * Makes one line for each word in `foods`; '' gives no lines, because the empty word is filtered
 * out. `more` is spread last, so it can replace any field, the ingredients included.
 */
const draw = (foods: string, more: object = {}) =>
  String(
    TavoRecipeArt.render({
      id: 'abc',
      art: 'custom',
      ingredients: foods
        .split(' ')
        .filter(Boolean)
        .map((food) => ({ amount: 1, unit: 'g', name: food, food })),
      ...more,
    }),
  );

/**
 * Each mark is a colour that a single drawing uses. This one is the side of a cake without cocoa
 * or chocolate.
 */
const cake = '#b58d5e';
const jar = '#ffffffc9';
const wrap = '#ddc695';
const bowl = '#fffdf5';
const plate = '#ede4d2';

test.each<[string, string, object, string]>([
  ['a frozen snack in jars', 'mango', { type: 'snacks', visual: 'frozen' }, jar],
  ['a broken slab in jars', 'mango', { type: 'snacks', art: 'bark' }, jar],
  ['a bowl meal on a plate', 'rice', { type: 'meals', art: 'bowl' }, plate],
  ['pancakes as cake', 'banana', { type: 'snacks', visual: 'pancake' }, cake],
  ['what holds a wrap as wraps', 'wrap', { visual: 'soup' }, wrap],
  ['a dip as soup', 'carrot', { type: 'snacks', art: 'dip' }, bowl],
  ['popcorn on a plate', 'popcorn', { type: 'snacks', art: 'popcorn' }, plate],
])('draws %s', (_name, foods, more, mark) => {
  // Looks for all five marks, so a picture that mixes two drawings fails as well.
  const marks = [cake, jar, wrap, bowl, plate].filter((each) => draw(foods, more).includes(each));
  expect(marks).toEqual([mark]);
});

test('a recipe always looks the same, in the colours of its food', () => {
  expect(draw('chicken rice')).toBe(draw('chicken rice'));
  expect(draw('chicken rice')).toContain('id="r304891bg"');
  // The last letter is one higher, so the seed becomes 304892.
  expect(draw('chicken rice', { id: 'abd' })).not.toContain('r304891');
  // The first grain lies where the recipe's own scatter puts it.
  expect(draw('chicken rice')).toContain('cx="133.74"');
  expect(draw('cocoa', { art: 'cookies' })).toContain('#513729');
  // Without foods there is no colour to take, so the topping gets the fallback accent.
  expect(draw('', { type: 'snacks', art: 'jar' })).toContain('#c8a276');
  const broken = { amount: 1, unit: 'g', name: 'onbekend' };
  expect(draw('', { ingredients: [broken] })).toContain('#7e9c62');
});
