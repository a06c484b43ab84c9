// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { TavoI18n } from '../language';
import { formatNumber } from '../language/numbers';
import { fill, html } from './markup';
import { numberField, readNumber, startNumbers } from './numbers';

it.each([
  ['20,5', 20.5],
  ['20.5', 20.5],
  [' 82,4 ', 82.4],
  ['7', 7],
  ['7,', 7],
  [',5', 0.5],
  ['', undefined],
  [null, undefined],
  ['1.234,5', Number.NaN],
  ['1e3', Number.NaN],
  ['-4', Number.NaN],
  ['0x10', Number.NaN],
  [',', Number.NaN],
])('reads %j as %s', (typed, number) => {
  expect(readNumber(typed)).toBe(number);
});

it.each(['nl', 'en'] as const)('writes numbers in %s as the platform does', (language) => {
  const spoken = vi.spyOn(TavoI18n, 'language').mockReturnValue(language);
  vi.spyOn(TavoI18n, 'locale').mockReturnValue(language === 'en' ? 'en-GB' : 'nl-NL');
  const odd = [0, -0, 0.5, 1.5, 2.5, -2.5, 1.005, 0.045, 8.345, 999.995, 999_999.5, 1e-7, 1e21];
  const values = [...odd, Number.NaN, Number.POSITIVE_INFINITY];
  for (let step = 1; step < 3000; step++) values.push(step * 0.005, step * 97.35, -step / 3);
  for (const value of values)
    for (const decimals of [0, 1, 2, 3])
      expect(formatNumber(value, decimals), `${value} ${decimals}`).toBe(
        value.toLocaleString(TavoI18n.locale(), { maximumFractionDigits: decimals }),
      );
  expect(spoken).toHaveBeenCalled();
  vi.restoreAllMocks();
});

it('knows as a form is sent that a number is wrong, also in a field that was drawn anew', () => {
  startNumbers();
  const portions = { id: 'portions', name: 'portions', least: 1, most: 100, whole: true };
  const check = (value: number): boolean => {
    fill(
      document.body,
      html`<form>${numberField({ ...portions, value })}<button>Bewaren</button></form>`,
    );
    document.querySelector('button')!.click();
    return document.querySelector('input')!.checkValidity();
  };
  expect([2.5, 150, 4].map(check)).toEqual([false, false, true]);
});
