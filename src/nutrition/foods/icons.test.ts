/*
 * Tests the emoji choice in two states: by the rules alone, then with the product lists loaded.
 * `PelaDiaryFoods` is shared module state that stays filled once `loadFoods` has run, so the tests
 * depend on their order: the first needs an empty list and the last one fills it.
 */
import { expect, test } from 'vitest';
import { loadFoods, PelaDiaryFoods } from '.';
import { TavoFoodIcons } from './icons';

const { emoji, markup } = TavoFoodIcons;

test('depicts a food by its kind alone while the lists are on their way', () => {
  expect(PelaDiaryFoods).toHaveLength(0);
  expect(emoji({ name: 'Appelcarre' })).toBe('🍎');
  expect(emoji({ name: 'Eiwit kippenei rauw' })).toBe('🍗');
});

test.each([
  [{ name: 'Pindakaas', category: 'Eigen producten' }, '🥜'],
  [{ name: 'Rijstwafel naturel', category: 'Groente' }, '🍘'],
  [{ name: 'Chocolade-hazelnootpasta' }, '🍫'],
  [{ name: 'Kipsaté' }, '🍢'],
  [{ name: 'Eiwitshake' }, '🍽\ufe0f'],
  [{ name: 'Broodje van mij met ei' }, '🥚'],
  [{ name: 'Verse chilipeper' }, '🌶\ufe0f'],
  [{ name: 'Iets', sourceGroup: 'onbekend', category: 'Groente' }, '🥬'],
  [{ name: 'Iets', sourceGroup: 'constructor' }, '🍽\ufe0f'],
  [{}, '🍽\ufe0f'],
  [undefined, '🍽\ufe0f'],
])('depicts %o as %s', (food, expected) => {
  expect(emoji(food)).toBe(expected);
});

test('marks the emoji as decoration that is never translated', () => {
  expect(String(markup({ name: 'Banaan' }))).toBe(
    '<span class="food-emoji" aria-hidden="true" translate="no">🍌</span>',
  );
});

test('lets a product of the list decide for every record of its name', async () => {
  await loadFoods();
  // No product has this id, so the lookup falls through to the normalised name, as for a diary
  // entry.
  const of = (name: string): string => emoji({ id: 'entry', name });
  expect(of('Sap appel-')).toBe('🧃');
  // The rules alone gave 🍎 for this name; now the product found by name is classified with its own
  // group or category.
  expect(of('appelcarré')).toBe('🍪');
  expect(of('Eiwit kippenei rauw')).toBe('🥚');
  expect(of('Bami goreng z ei')).toBe('🍜');
  const cheeses = PelaDiaryFoods.filter(({ sourceGroup }) => sourceGroup === 'Kaas');
  // Comparing with a set of one also fails when the filter finds no cheese at all.
  expect(new Set(cheeses.map(emoji))).toEqual(new Set(['🧀']));
});
