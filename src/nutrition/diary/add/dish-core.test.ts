/*
 * Tests the sums behind a composed dish and the errors for an incomplete one, without any dialog.
 * Both tests share two ingredients of 700 g and 700 kcal together, one of which has no known
 * fibre.
 */
import { describe, expect, test } from 'vitest';
import type { DishIngredient, OwnProduct } from '../../foods/product';
import { PelaDiaryCore } from '../diary-core';
import { composeProduct, composeTotals } from './dish-core';

const ingredient = (grams: number, kcal: number, fiber: number | null): DishIngredient => ({
  name: 'Iets',
  quantity: grams,
  unit: 'g',
  grams,
  nutrition: { kcal, protein: 5, carbs: 5, sugars: 1, fat: 1, saturated: 0, fiber, salt: 0 },
});
const ingredients = [ingredient(500, 600, 4), ingredient(200, 100, null)];

describe('a dish of several products', () => {
  test('becomes an own product that counts by the portion', () => {
    // These fields say something about a pack or a label, and must not survive when the product is
    // composed anew.
    const stored = { portionBasis: 'user', packQuantity: 5, labelEdited: true } as OwnProduct;
    const food = composeProduct(
      { name: ' Ovenschotel ', portions: 4, ingredients },
      'dish',
      stored,
    );
    // 700 g over 4 portions is 175 g, and the spaces around the name are gone.
    expect(food).toMatchObject({ id: 'dish', name: 'Ovenschotel', portion: 175, unit: 'g' });
    // 700 kcal in 700 g is 100 per 100 g. Fibre of 4 and unknown stays unknown.
    expect(food.per100).toMatchObject({ kcal: 100, fiber: null });
    expect(food.note).toBe('Samengesteld uit 2 producten · 4 porties · 1 portie ≈ 175 g');
    for (const gone of ['portionBasis', 'packQuantity', 'labelEdited'])
      expect(food).not.toHaveProperty(gone);
    expect(() => PelaDiaryCore.validate({ ...PelaDiaryCore.fresh(), foods: [food] })).not.toThrow();
  });

  test('is at least one portion, and says what is missing', () => {
    // NaN stays NaN when rounded, and then falls back to 1.
    expect(composeTotals({ ingredients, portions: Number.NaN }).portions).toBe(1);
    const draft = { name: 'Soep', portions: 2, ingredients };
    expect(() => composeProduct({ ...draft, name: ' ' }, 'x')).toThrow('naam');
    expect(() => composeProduct({ ...draft, ingredients: [] }, 'x')).toThrow('minimaal één');
    // One ingredient is present, so the check on an empty list passes and the one on weight is
    // reached.
    const weightless = [ingredient(0, 0, 0)];
    expect(() => composeProduct({ ...draft, ingredients: weightless }, 'x')).toThrow(
      'groter dan 0',
    );
  });
});
