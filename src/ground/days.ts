// Calendar days, never instants. A day's validity is read at 12:00 local time, because clocks change
// at night and no zone is more than half a day from its noon; weekdays, differences and months are
// counted on UTC dates, where every day lasts equally long.

/** A calendar day written "YYYY-MM-DD"; such texts compare in order of time. */
export type DayString = string;

const DAY_MS = 86_400_000;
const two = (value: number): string => String(value).padStart(2, '0');
const noon = (day: DayString): Date => new Date(`${day}T12:00:00`);

/** Today, or the local day of the given moment. */
export function day(moment: Date = new Date()): DayString {
  const year = String(moment.getFullYear()).padStart(4, '0');
  return `${year}-${two(moment.getMonth() + 1)}-${two(moment.getDate())}`;
}

export function validDate(value: unknown): value is DayString {
  if (typeof value !== 'string' || !/^\d{4}-\d\d-\d\d$/.test(value)) return false;
  return noon(value).getDate() === Number(value.slice(8));
}

/** Oldest first; those of one day keep their order. */
export function byDate(one: { date: DayString }, other: { date: DayString }): number {
  if (one.date === other.date) return 0;
  return one.date < other.date ? -1 : 1;
}

/** Whole days since 1970-01-01. */
export function ordinal(value: DayString): number {
  return Date.parse(`${value}T00:00:00Z`) / DAY_MS;
}

export function fromOrdinal(value: number): DayString {
  return new Date(value * DAY_MS).toISOString().slice(0, 10);
}

export function addDays(value: DayString, count: number): DayString {
  return fromOrdinal(ordinal(value) + count);
}

/** The same day so many months later, or the last of that month when it is shorter. */
export function addMonths(value: DayString, count: number): DayString {
  const [year = 0, month = 1, date = 1] = value.split('-').map(Number);
  const last = new Date(Date.UTC(year, month + count, 0));
  last.setUTCDate(Math.min(date, last.getUTCDate()));
  return last.toISOString().slice(0, 10);
}

/** Monday is 0, Sunday 6. */
export function weekday(value: DayString): number {
  // 1970 began on a Thursday. Long histories ask this of every day they hold.
  return (((ordinal(value) + 3) % 7) + 7) % 7;
}

export function monday(value: DayString = day()): DayString {
  return addDays(value, -weekday(value));
}
