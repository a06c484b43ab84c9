import { expect, it } from 'vitest';
import { readNumber } from './numbers';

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
