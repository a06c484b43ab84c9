import { TavoI18n } from '../i18n';
import type { DayString } from '../logbook/days';

const formats = new Map<string, Intl.DateTimeFormat>();

/** A valid day in the words of the current language. Making a format is slow, so each is kept. */
export function formatDay(day: DayString, options: Intl.DateTimeFormatOptions): string {
  const locale = TavoI18n.locale();
  const key = `${locale} ${JSON.stringify(options)}`;
  let format = formats.get(key);
  if (!format) {
    format = new Intl.DateTimeFormat(locale, options);
    formats.set(key, format);
  }
  return format.format(new Date(`${day}T12:00:00`));
}

/** 5 jan 2026 · 5 Jan 2026 */
export const shortDay = (day: DayString): string =>
  formatDay(day, { day: 'numeric', month: 'short', year: 'numeric' });
