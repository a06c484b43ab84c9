// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { TavoI18n } from '../../language';
import { PelaNutrition } from '../library/nutrition-core';
import { loadRecipes, PelaMealsData, PelaSnacksData } from '.';

test('the recipes fill the lists that others already hold, each with nutrients and English', async () => {
  const { recipes } = PelaMealsData;
  // The empty list read here is the same array that is checked after loading. Loading therefore
  // has to fill that array in place; assigning a new one would leave this reference, and every
  // other holder, with nothing.
  expect(recipes).toEqual([]);
  // Two overlapping calls must still load once. If each filled the list, the next count would be
  // 744 instead of 372.
  await Promise.all([loadRecipes(), loadRecipes()]);
  const all = [...PelaSnacksData.recipes, ...recipes];
  expect([PelaSnacksData.recipes.length, recipes.length]).toEqual([106, 372]);
  // 106 snacks and 372 meals share one id space, so an id used in both lists also fails here.
  expect(new Set(all.map(({ id }) => id)).size).toBe(478);
  expect(recipes.filter(({ meal }) => meal)).toHaveLength(28);
  const byId = (id: string) => recipes.find((recipe) => recipe.id === id);
  expect(byId('meal-pasta-kip')).toMatchObject({ active: 30, wait: 5, yield: 2 });
  expect(byId('meal-kip-pesto')).toMatchObject({
    yield: 3,
    allergens: expect.arrayContaining(['Melk', 'Melk, noten (afhankelijk van merk ook ei)']),
  });
  // The language has to change before the loop, since its name checks compare against English.
  await TavoI18n.set('en');
  for (const recipe of all) {
    expect(PelaNutrition.totals(recipe, 1 / recipe.yield).kcal, recipe.id).toBeGreaterThan(0);
    if (recipe.nameEn) expect(TavoI18n.t(recipe.name)).toBe(recipe.nameEn);
  }
  expect(['porties', 'Stoofpan', 'paprikapoeder'].map(TavoI18n.t)).toEqual([
    'portions',
    'Stew pot',
    'paprika',
  ]);
});
