/*
 * Checks that scale lines fall on round steps: 79 to 88 counts by 2, since steps of 1 would give
 * ten lines.
 */
import { expect, it } from 'vitest';
import { roundValues } from './chart';

it.each([
  [79.5, 80.5, [79.5, 80, 80.5]],
  [79, 88, [80, 82, 84, 86, 88]],
  [172.2, 240.8, [180, 200, 220, 240]],
  [1.1, 5.4, [2, 3, 4, 5]],
  [0, 4, [0, 1, 2, 3, 4]],
  [95, 105, [96, 98, 100, 102, 104]],
  [5.9, 14.1, [6, 8, 10, 12, 14]],
])('a scale from %s to %s is counted off in round values', (low, high, values) =>
  expect(roundValues([low, high])).toEqual(values),
);
