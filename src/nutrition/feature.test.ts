// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { TrainingCore } from '../logbook';
import { app } from '../modules/app';
import { TavoModules } from '../modules/registry';
import { provideRecipes } from './diary/recipes';
import { recipeOpen } from './feature';

test('a cooked dish without known energy is told, not passed over', async () => {
  const logbook = {
    ...TrainingCore.fresh(),
    modulePreferences: TavoModules.preferences(['diary', 'recipes']),
  };
  const notify = vi.fn();
  Object.assign(app, { logbook: () => logbook, user: () => ({ id: 'w' }), notify });
  TavoModules.configure(
    () => logbook,
    () => false,
  );
  const unknown = { kcal: null, protein: null, carbs: null, sugars: null };
  const perServing = () => ({ ...unknown, fat: null, saturated: null, fiber: null, salt: null });
  const recipe = { id: 'soup', name: 'Soep', type: 'meals', perServing } as const;
  provideRecipes({ load: async () => {}, all: () => [recipe] });

  expect(recipeOpen('soup')).toBe(true);
  await expect.poll(() => notify.mock.calls[0]?.[0]).toContain('voedingswaarden');
});
