import type { NutrientSet } from '../diary/diary-core';
import profiles from './ingredients.generated.json';

/** Nutrient values of one ingredient per 100 g. */
export interface IngredientProfile {
  fdc: number | null;
  nevo?: number | null;
  description: string;
  per100: NutrientSet;
  /** A Dutch remark on the source, shown with the recipe or the amount. */
  note?: string;
}

export const PelaFoods: Readonly<Record<string, IngredientProfile>> = profiles;
