import { html, type Markup } from '../../../kit/markup';
import { say } from '../../../language';
import { labelledNumber, numberIn, short } from '../../fields';
import type { OwnProduct, ProductUnit } from '../../foods/product';
import type { NutrientKey, NutrientSet } from '../diary-core';

/** As a label lists them. */
const labelFields: readonly (readonly [key: NutrientKey, dutch: string, english: string])[] = [
  ['kcal', 'Energie (kcal)', 'Energy (kcal)'],
  ['protein', 'Eiwitten (g)', 'Protein (g)'],
  ['carbs', 'Koolhydraten (g)', 'Carbohydrates (g)'],
  ['sugars', 'Waarvan suikers (g)', 'Of which sugars (g)'],
  ['fat', 'Vetten (g)', 'Fat (g)'],
  ['saturated', 'Waarvan verzadigd (g)', 'Of which saturates (g)'],
  ['fiber', 'Vezels (g)', 'Fibre (g)'],
  ['salt', 'Zout (g)', 'Salt (g)'],
];

type Values = Partial<Record<NutrientKey, number | null>>;

/** What was worked out, such as kcal from kJ, is rounded; below 1 it keeps four decimals. */
function asOnLabel(value: number | null | undefined): number | undefined {
  if (typeof value !== 'number') return undefined;
  const fine = Number(value.toFixed(4));
  return fine === value || value < 1 ? fine : short(value);
}

/** The values per 100 g or ml of a label; an empty field is unknown, never zero. */
export const labelForm = (unit: ProductUnit, per100?: Values): Markup => html`
  <label class="field">${say('Waarden per', 'Values per')}
    <select name="unit"><option value="g">${say('100 gram', '100 grams')}</option><option value="ml"${unit === 'ml' && html` selected`}>${say('100 milliliter', '100 millilitres')}</option></select></label>
  <div class="fields">${labelFields.map(([name, dutch, english]) =>
    labelledNumber({
      name,
      label: say(dutch, english),
      value: asOnLabel(per100?.[name]),
      least: 0,
      most: name === 'kcal' ? 1000 : 100,
      optional: name !== 'kcal',
    }),
  )}</div>`;

/** A value that was left as it was shown keeps all its decimals. */
export function readLabel(
  form: HTMLFormElement,
  before?: Values,
): { unit: ProductUnit; per100: NutrientSet } {
  const per100 = Object.fromEntries(
    labelFields.map(([key]) => {
      const typed = numberIn(form, key);
      return [key, typed === asOnLabel(before?.[key]) ? before?.[key] : typed];
    }),
  ) as unknown as NutrientSet;
  return { unit: String(new FormData(form).get('unit')) as ProductUnit, per100 };
}

/** Measures in grams say nothing about millilitres. */
export function withoutMeasures(food: OwnProduct): OwnProduct {
  const { portion, portionName, portionBasis, portionSourceLabel, packQuantity, ...kept } = food;
  return kept;
}
