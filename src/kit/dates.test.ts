/*
 * Checks the hand-made date texts against `Intl.DateTimeFormat` for the 365 days from 1 January
 * 2026, in both languages and seven formats. A word list or a comma that differs from the platform
 * fails here.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { addDays } from '../ground/days';
import { TavoI18n } from '../language';
import { formatDay } from './dates';

afterEach(() => vi.restoreAllMocks());

test.each(['nl', 'en'] as const)(
  'writes every day of a year as the platform does in %s',
  (language) => {
    vi.spyOn(TavoI18n, 'language').mockReturnValue(language);
    const locale = language === 'en' ? 'en-GB' : 'nl-NL';
    const formats = [
      { weekday: 'short' },
      { weekday: 'long' },
      { weekday: 'long', day: 'numeric', month: 'long' },
      { weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' },
      { day: 'numeric', month: 'short', year: 'numeric' },
      { month: 'long', year: 'numeric' },
      { month: 'short' },
    ] as const;
    for (const format of formats) {
      const platform = new Intl.DateTimeFormat(locale, format);
      for (let count = 0; count < 365; count++) {
        const day = addDays('2026-01-01', count);
        // Noon without a zone is local time, which the formatter uses too, so both sides speak of
        // the same date.
        expect(formatDay(day, format)).toBe(platform.format(new Date(`${day}T12:00:00`)));
      }
    }
  },
);
