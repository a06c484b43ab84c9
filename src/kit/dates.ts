/*
 * Writes dates in Dutch or English from fixed word lists, without calling `Intl`. `formatDay` cuts
 * the year, month and day out of the day string by position and joins the wanted parts in a fixed
 * order with spaces.
 */
import { type DayString, weekday } from '../ground/days';
import { TavoI18n } from '../language';

interface DayFormat {
  weekday?: 'long' | 'short';
  day?: 'numeric';
  month?: 'long' | 'short';
  year?: 'numeric';
}

/**
 * Short months have lists of their own because cutting the long names would go wrong: `maart`
 * becomes `mrt` and `September` becomes `Sept`.
 */
const words = (text: string): readonly string[] => text.split(' ');
const names = {
  nl: {
    weekday: words('maandag dinsdag woensdag donderdag vrijdag zaterdag zondag'),
    month: words(
      'januari februari maart april mei juni juli augustus september oktober november december',
    ),
    shortMonth: words('jan feb mrt apr mei jun jul aug sep okt nov dec'),
  },
  en: {
    weekday: words('Monday Tuesday Wednesday Thursday Friday Saturday Sunday'),
    month: words(
      'January February March April May June July August September October November December',
    ),
    shortMonth: words('Jan Feb Mar Apr May Jun Jul Aug Sept Oct Nov Dec'),
  },
};

/**
 * A valid day in the words of the current language, as the platform would write it. The platform
 * itself needs longer for its first date than Home for all the rest.
 */
export function formatDay(day: DayString, format: DayFormat): string {
  const language = TavoI18n.language();
  const { weekday: weekdays, month, shortMonth } = names[language];
  const parts: (string | number)[] = [];
  if (format.weekday) {
    // The lists start on Monday, so index 0 has to mean Monday.
    const name = weekdays[weekday(day)]!;
    // With a year, English gives `Monday, 5 January 2026` and Dutch `maandag 5 januari 2026`.
    const comma = language === 'en' && format.year ? ',' : '';
    // Short weekdays are cut from the long ones: `Mon` in English, `ma` in Dutch.
    parts.push(
      (format.weekday === 'long' ? name : name.slice(0, language === 'en' ? 3 : 2)) + comma,
    );
  }
  // `Number` drops the leading zero, so `05` is written as 5.
  if (format.day) parts.push(Number(day.slice(8)));
  if (format.month) {
    const months = format.month === 'long' ? month : shortMonth;
    parts.push(months[Number(day.slice(5, 7)) - 1]!);
  }
  if (format.year) parts.push(Number(day.slice(0, 4)));
  return parts.join(' ');
}

/** 5 jan 2026 · 5 Jan 2026 */
export const shortDay = (day: DayString): string =>
  formatDay(day, { day: 'numeric', month: 'short', year: 'numeric' });
