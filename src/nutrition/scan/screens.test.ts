/*
 * Checks that `totals` writes thousands and decimals in the manner of the chosen language.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { TavoI18n } from '../../language';
import { PelaBarcode } from './barcode-core';
import { totals } from './screens';

afterEach(() => void vi.restoreAllMocks());

it.each([
  ['nl', '1.050', '5,2 g'],
  ['en', '1,050', '5.2 g'],
] as const)('writes what an amount gives as people who read %s do', (language, kcal, protein) => {
  vi.spyOn(TavoI18n, 'language').mockReturnValue(language);
  const food = PelaBarcode.blank('8710400311140');
  // For 200 g these double to 1050 kcal and 5.2 g, so one number needs a thousands mark and the
  // other a decimal mark.
  food.per100 = { ...food.per100, kcal: 525, protein: 2.6 };
  const text = String(totals(food, 200));
  expect(text).toContain(kcal);
  expect(text).toContain(protein);
});
