import { describe, expect, test } from 'vitest';
import { addMonths, day, fromOrdinal, monday, ordinal, validDate } from './days';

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

  test('days are counted evenly across a clock change', () => {
    expect(ordinal('2024-04-01') - ordinal('2024-03-30')).toBe(2);
  });

  test.each([
    ['Pacific/Kiritimati', 14], // the earliest day on earth
    ['Pacific/Chatham', 13.75],
    ['America/Santiago', -3], // the clock changes at midnight: some days have no 00:00
    ['America/St_Johns', -3.5],
    ['Pacific/Pago_Pago', -11],
  ])('are the same days in %s', (zone, hours) => {
    const home = process.env.TZ;
    process.env.TZ = zone;
    try {
      expect(new Date('2026-01-15T12:00:00').getTimezoneOffset()).toBe(-hours * 60);
      for (let number = ordinal('2024-01-01'); number < ordinal('2026-01-01'); number++) {
        const value = fromOrdinal(number);
        expect(validDate(value)).toBe(true);
        expect(day(new Date(`${value}T12:00:00`))).toBe(value);
        expect(monday(value)).toBe(fromOrdinal(number - ((number + 3) % 7)));
      }
      expect(day(new Date('2026-01-15T00:30:00Z'))).toBe(hours < 0 ? '2026-01-14' : '2026-01-15');
      expect(validDate('2025-02-29')).toBe(false);
    } finally {
      process.env.TZ = home;
    }
  });
});
