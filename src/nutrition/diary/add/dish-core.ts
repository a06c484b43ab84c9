/*
 * Adds up the ingredients of a dish and turns them into an own product with values per 100 g and a
 * portion. `composeTotals` accepts a draft that is still incomplete, so it also serves a preview;
 * `composeProduct` builds on it and throws a Dutch message when name, ingredients or weight are
 * missing.
 */
import type { OwnProduct } from '../../foods/product';
import { type NutrientSet, PelaDiaryCore } from '../diary-core';
import type { DishDraft } from './draft';

interface Totals {
  grams: number;
  /** One unknown value makes the whole unknown. */
  nutrition: NutrientSet;
  portions: number;
}

type Dish = Pick<DishDraft, 'ingredients' | 'portions'>;

export function composeTotals({ ingredients, portions }: Dish): Totals {
  const total = (key: keyof NutrientSet): number | null =>
    ingredients.reduce<number | null>((sum, { nutrition }) => {
      const value = nutrition[key];
      // Null carries on through the rest of the sum: 4 and unknown gives unknown, not 4, which
      // would look complete.
      return sum === null || value === null ? null : sum + value;
    }, 0);
  return {
    grams: ingredients.reduce((sum, { grams }) => sum + grams, 0),
    nutrition: Object.fromEntries(
      PelaDiaryCore.keys.map((key) => [key, total(key)]),
    ) as unknown as NutrientSet,
    portions: Math.max(1, Math.round(portions) || 1),
  };
}

const rounded = (value: number, decimals: number): number => Number(value.toFixed(decimals));

/** The own product that a dish becomes; `stored` is what it was before. */
export function composeProduct(
  draft: Pick<DishDraft, 'name' | 'ingredients' | 'portions'>,
  id: string,
  stored?: OwnProduct,
): OwnProduct {
  const name = draft.name.trim();
  const { grams, nutrition, portions } = composeTotals(draft);
  if (!name) throw new Error('Vul een naam in.');
  if (draft.ingredients.length === 0) throw new Error('Voeg eerst minimaal één product toe.');
  // Written as a negation so that NaN is refused along with 0. The weight is divided by just
  // below.
  if (!(grams > 0)) throw new Error('Vul een hoeveelheid groter dan 0 in.');
  const per100 = Object.fromEntries(
    Object.entries(nutrition).map(([key, value]) => [
      key,
      value === null ? null : rounded((value / grams) * 100, 2),
    ]),
  ) as unknown as NutrientSet;
  // Picked out only to keep them from `kept`: they describe the product as it was before, not this
  // dish.
  const { portionBasis, packQuantity, portionEstimated, portionNeedsWeight, labelEdited, ...kept } =
    stored ?? ({} as Partial<OwnProduct>);
  const count = draft.ingredients.length;
  // Left unrounded for the note; the stored portion is rounded to one decimal and held between
  // 0.01 and 10,000.
  const portion = grams / portions;
  // What was kept comes first, so the new values win. The ingredients are cloned, so later changes
  // to the draft don't reach the product.
  return {
    ...kept,
    id,
    name,
    unit: 'g',
    per100,
    portion: Math.min(10_000, Math.max(0.01, rounded(portion, 1))),
    portionName: 'portie',
    // Kept with the dish and read in either language: no separated thousands.
    note: `Samengesteld uit ${count} ${count === 1 ? 'product' : 'producten'} · ${portions} ${portions === 1 ? 'portie' : 'porties'} · 1 portie ≈ ${Math.round(portion)} g`,
    composed: {
      portions,
      ingredients: structuredClone(draft.ingredients),
    },
  };
}
