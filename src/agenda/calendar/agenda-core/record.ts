/*
 * Describes the stored agenda and decides whether an unknown value may be used as one. The small
 * checks at the top each judge one field or one item; validList applies them to a whole list
 * together with a key that may not repeat. validate runs these lists in a fixed order and throws
 * the Dutch message of the first that fails, so a caller gets either a usable agenda or one
 * message.
 */
import {
  all,
  distinct,
  type Fields,
  isBoolean,
  isList,
  isNumber,
  isRecord,
  isText,
  isWhole,
} from '../../../ground/checks';
import { type DayString, monday, validDate } from '../../../ground/days';

export type MealSlot = 'breakfast' | 'lunch' | 'dinner';

/** "HH:MM" */
export type TimeString = string;

export interface PlannedMeal {
  id: string;
  recipe: string;
  /** Absent counts as dinner. */
  slot?: MealSlot;
  date: DayString;
  time: TimeString;
  adults: number;
  children: number;
}

/** Past training of the sample data. */
export interface AgendaEvent {
  id: string;
  date: DayString;
  time: TimeString;
  task: string;
  name: string;
  minutes: number;
  done: boolean;
  skipped: boolean;
}

export interface Agenda {
  version: 1;
  /** Every week; Monday is 0. */
  slots: { task: string; weekday: number; time: TimeString }[];
  meals: PlannedMeal[];
  /** Half an hour before each planned training. */
  reminders: boolean;
  /** Trainings on one date; replaces the weekly slot in that week. */
  dates?: { task: string; date: DayString; time: TimeString }[];
  history?: AgendaEvent[];
}

const matches = (value: unknown, pattern: RegExp): value is string =>
  typeof value === 'string' && pattern.test(value);

/**
 * Two digits for the hour are required: 07:30 and 23:59 pass, 7:30 and 24:00 do not. Times of this
 * form also sort correctly as text.
 */
export const validTime = (value: unknown): value is TimeString =>
  matches(value, /^([01]\d|2[0-3]):[0-5]\d$/);

/**
 * The forms a task id may take: a letter from A to F, run, extra, or a sport with a number from 0
 * to 5, such as sport_yoga_5.
 */
export const taskOK = (value: unknown): value is string =>
  matches(value, /^([A-F]|run|extra|sport_[a-z]+_[0-5])$/);

export const fresh = (): Agenda => ({ version: 1, slots: [], meals: [], reminders: false });

/**
 * A training may be neither done nor skipped, but not both at once.
 */
function validEvent(value: unknown): boolean {
  return (
    isRecord(value) &&
    isText(value.id, 100) &&
    validDate(value.date) &&
    validTime(value.time) &&
    taskOK(value.task) &&
    isText(value.name, 100) &&
    isNumber(value.minutes, 1, 600) &&
    isBoolean(value.done) &&
    isBoolean(value.skipped) &&
    !(value.done && value.skipped)
  );
}

function validDated(value: unknown): boolean {
  return isRecord(value) && taskOK(value.task) && validDate(value.date) && validTime(value.time);
}

function validSlot(value: unknown): boolean {
  return (
    isRecord(value) && taskOK(value.task) && isWhole(value.weekday, 0, 6) && validTime(value.time)
  );
}

/**
 * Zero adults is fine as long as a child eats: 0 + 1 passes, 0 + 0 does not.
 */
function validMeal(value: unknown): boolean {
  return (
    isRecord(value) &&
    isText(value.id, 100) &&
    validDate(value.date) &&
    validTime(value.time) &&
    matches(value.recipe, /^[a-z0-9-]{1,80}$/) &&
    isWhole(value.adults, 0, 12) &&
    isWhole(value.children, 0, 12) &&
    value.adults + value.children >= 1 &&
    (value.slot === undefined ||
      value.slot === 'breakfast' ||
      value.slot === 'lunch' ||
      value.slot === 'dinner')
  );
}

/** A list whose items all pass and of which no two share a key. */
function validList(
  value: unknown,
  most: number,
  test: (value: unknown) => boolean,
  key: (item: Fields) => unknown,
): boolean {
  // The order matters: the key is taken only from items that passed, so it can rely on their
  // fields.
  return isList(value, most) && all(value, test) && distinct(value as Fields[], key);
}

export function validate(record: unknown): Agenda {
  const given = isRecord(record) ? record : undefined;
  const history = given?.history;
  if (history !== undefined && !validList(history, 2000, validEvent, (event) => event.id))
    throw new Error('Ongeldige agendahistorie.');
  // Nothing stored yet gives a new agenda. Null is not the same as absent and is refused just
  // below.
  if (record === undefined) return fresh();
  if (
    given?.version !== 1 ||
    !isBoolean(given.reminders) ||
    !isList(given.slots, 66) ||
    !isList(given.meals, 2000)
  )
    throw new Error('Ongeldige agenda.');
  // One date per task per week: task A on 2025-03-24 and on 2025-03-30 both give "A 2025-03-24"
  // and collide.
  const week = (one: Fields) => `${one.task} ${monday(one.date as DayString)}`;
  if (given.dates !== undefined && !validList(given.dates, 400, validDated, week))
    throw new Error('Controleer je geplande sportmomenten.');
  if (!validList(given.slots, 66, validSlot, (slot) => slot.task))
    throw new Error('Controleer je weekplanning.');
  if (!validList(given.meals, 2000, validMeal, (meal) => meal.id))
    throw new Error('Controleer je geplande maaltijden.');
  // Handed back as it came, including fields that no check here looks at.
  return record as Agenda;
}
