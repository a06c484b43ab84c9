// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { TavoI18n } from '../../language';
import { PelaNutrition } from '../library/nutrition-core';
import { loadRecipes, PelaMealsData, PelaSnacksData } from '.';

test('the recipes fill the lists that others already hold, each with nutrients and English', async () => {
  const { recipes } = PelaMealsData;
  expect(recipes).toEqual([]);
  await Promise.all([loadRecipes(), loadRecipes()]);
  const all = [...PelaSnacksData.recipes, ...recipes];
  expect(new Set(all.map(({ id }) => id)).size).toBe(all.length);
  await TavoI18n.set('en');
  for (const recipe of all) {
    expect(PelaNutrition.totals(recipe, 1 / recipe.yield).kcal, recipe.id).toBeGreaterThan(0);
    if (recipe.nameEn) expect(TavoI18n.t(recipe.name)).toBe(recipe.nameEn);
  }
});
