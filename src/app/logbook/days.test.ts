/*
 * Tests the calendar functions on dates where simple arithmetic slips: leap days, short months,
 * turns of the year and clock changes.
 */
import { describe, expect, test } from 'vitest';
import { addMonths, monday, ordinal, validDate } from './days';

describe('days', () => {
  test.each([
    ['2024-02-29', true],
    ['2023-02-29', false],
    ['2024-04-31', false],
    ['2024-13-01', false],
    ['2024-1-05', false],
    ['2024-01-00', false],
    [20240101, false],
    ['2024-01-05 ', false],
  ])('%s is a real day: %s', (value, expected) => {
    expect(validDate(value)).toBe(expected);
  });

  // A day that the target month lacks becomes its last one: 31 August plus 6 months gives 28
  // February.
  test.each([
    ['2024-01-31', 1, '2024-02-29'],
    ['2024-01-31', 13, '2025-02-28'],
    ['2024-03-31', -1, '2024-02-29'],
    ['2024-08-31', 6, '2025-02-28'],
    ['2024-11-15', 2, '2025-01-15'],
    ['2024-01-15', -13, '2022-12-15'],
  ])('%s plus %i months is %s', (from, months, expected) => {
    expect(addMonths(from, months)).toBe(expected);
  });

  test.each([
    ['2026-01-01', '2025-12-29'],
    ['2024-03-31', '2024-03-25'], // the clock changes this night
    ['2024-10-27', '2024-10-21'],
    ['2024-03-25', '2024-03-25'],
  ])('the week of %s starts on %s', (value, expected) => {
    expect(monday(value)).toBe(expected);
  });

  // Where the clock goes forward on 31 March, these two days last 47 hours; dividing by 24 would
  // give 1.96.
  test('days are counted evenly across a clock change', () => {
    expect(ordinal('2024-04-01') - ordinal('2024-03-30')).toBe(2);
  });
});
