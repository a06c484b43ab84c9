// @vitest-environment happy-dom
import { beforeAll, expect, test } from 'vitest';
import { TavoI18n } from '../../language';
import { TrainingCore } from '../../logbook';
import { app } from '../../modules/app';
import { loadFoods, PelaDiaryFoods, PelaNevoFoods } from '../foods';
import type { OwnProduct } from '../foods/product';
import { PelaProductSearch } from '../foods/search';
import { PelaDiaryCore } from './diary-core';
import { recents, search, shownName } from './products';

// Both tests look foods up in the loaded lists, so the promise has to settle before the first one
// starts.
beforeAll(loadFoods);

const builtIn = (name: string) => PelaDiaryFoods.find((food) => food.name === name)!;
/**
 * Shares its name with a built-in food on purpose, so a match on the name alone cannot tell which
 * of the two was eaten.
 */
const scanned: OwnProduct = {
  id: 'scan-08712345678906',
  name: 'Pindakaas',
  unit: 'g',
  per100: {
    kcal: 648,
    protein: 21,
    carbs: 12,
    sugars: 6,
    fat: 55,
    saturated: 8,
    fiber: 6,
    salt: 0.5,
  },
};

/**
 * Logs two units of 15 g and returns the id of the first recent product. For 648 kcal per 100 the
 * entry holds 97.2 per unit. It carries no product id, so the product has to be recognised by its
 * name and values.
 */
function reopened(foods: OwnProduct[], name: string, per100: OwnProduct['per100']): string {
  const entry = PelaDiaryCore.entry(
    { name, perUnit: PelaDiaryCore.scale(per100, 0.15) },
    { quantity: 2, unit: 'boterhambeleg' },
  );
  const logbook = TrainingCore.fresh();
  Object.assign(logbook.tracker, { foods, entries: [entry] });
  // Replaces the logbook function on the shared app object. It is not put back, so each test sets
  // its own.
  Object.assign(app, { logbook: () => logbook });
  return recents(true)[0]!.id;
}

test('opens the product that was eaten, also when another has its name', () => {
  const ours = builtIn('Pindakaas');
  expect(reopened([scanned], 'Pindakaas', scanned.per100)).toBe(scanned.id);
  expect(reopened([scanned], 'Pindakaas', ours.per100)).toBe(ours.id);
  // The product now says 640 kcal while the entry was made at 648. It must still be found after
  // such a small correction.
  const corrected = { ...scanned, per100: { ...scanned.per100, kcal: 640 } };
  expect(reopened([corrected], 'Pindakaas', scanned.per100)).toBe(scanned.id);
  const hummus = builtIn('Hummus');
  // Here the expected id is that of the food named by instead, not that of the built-in food
  // itself.
  expect(reopened([], 'Hummus', hummus.per100)).toBe(hummus.instead);
  const { id, per100 } = PelaNevoFoods.find((food) => food.name === 'Melk halfvolle')!;
  expect(reopened([], 'Melk halfvolle', per100)).toBe(id);
});

test.each([
  ['nl', 'worst gekookte'],
  ['en', 'muesli with fruit'],
])('every food is found by the name that the screen shows (%s)', async (language, typed) => {
  const logbook = TrainingCore.fresh();
  Object.assign(app, { logbook: () => logbook });
  await TavoI18n.set(language);
  const everything = { category: undefined, forDish: true };
  // The empty text leaves the search unfiltered by words, so this list is what the names are tried
  // against.
  const offered = search({ ...everything, text: '' });
  // The index ties each shown name to its own food. Names that do not find that food remain, so a
  // failure lists them.
  const lost = offered.map(shownName).filter((name, place) => {
    const food = offered[place]!;
    return !PelaProductSearch(food, name.toLowerCase(), name);
  });
  expect(lost).toEqual([]);
  // Being found is not enough here: the first result must contain the typed words.
  expect(
    search({ ...everything, text: typed })
      .map(shownName)[0]
      ?.toLowerCase(),
  ).toContain(typed);
});
