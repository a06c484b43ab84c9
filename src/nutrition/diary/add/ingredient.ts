import { say } from '../../../language';
import { app } from '../../../modules/app';
import type { ResolvedMeasure } from '../../foods/portions';
import { type NutrientSet, PelaDiaryCore } from '../diary-core';
import { draft } from './draft';
import { steps } from './steps';

interface Chosen {
  name: string;
  quantity: number;
  unit: string;
  perUnit: NutrientSet;
  measure: ResolvedMeasure | undefined;
}

/** Adds what was chosen to the dish; nothing is stored before the dish is. */
export function keepIngredient({ name, quantity, unit, perUnit, measure }: Chosen): void {
  // A millilitre counts as a gram.
  const grams = quantity * (measure?.amount ?? 1);
  draft()!.ingredients.push({
    name,
    quantity,
    unit,
    grams: Number(grams.toFixed(2)),
    nutrition: PelaDiaryCore.scale(perUnit, quantity),
  });
  steps.composer();
  app.notify(say('Product toegevoegd aan je gerecht.', 'Product added to your dish.'));
}
