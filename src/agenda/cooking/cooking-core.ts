import { distinct, isBoolean, isList, isRecord, isWhole } from '../../ground/checks';
import type { Tracker } from '../../nutrition/diary/diary-core';

/** A dish that was cooked, until its portion is in the diary. */
export interface CookingEvent {
  id: string;
  recipeId: string;
  date: string;
  cookedAt: number;
  dueAt: number;
  remind: boolean;
  dismissed: boolean;
}

/** The field `cooking` of the diary record. */
export interface CookingReminders {
  version: 1;
  enabled: boolean;
  events: CookingEvent[];
}

/** What is read and written of the diary. */
type Diary = Pick<Tracker, 'cooking' | 'entries'>;
type Entry = Tracker['entries'][number];

const DELAY = 7_200_000;
const TTL = 86_400_000;
/** A portion noted while the pan was still on the stove counts too. */
const EARLY = 1_800_000;
const MAX_EVENTS = 100;
const LATEST = 1e15;

const isId = (value: unknown): value is string =>
  typeof value === 'string' && /^[A-Za-z0-9_-]{1,80}$/.test(value);

function isEvent(value: unknown): boolean {
  return (
    isRecord(value) &&
    isId(value.id) &&
    isId(value.recipeId) &&
    typeof value.date === 'string' &&
    /^\d{4}-\d\d-\d\d$/.test(value.date) &&
    isWhole(value.cookedAt, 0, LATEST) &&
    value.dueAt === value.cookedAt + DELAY &&
    isBoolean(value.remind) &&
    isBoolean(value.dismissed)
  );
}

function isReminders(value: unknown): boolean {
  return (
    isRecord(value) &&
    value.version === 1 &&
    isBoolean(value.enabled) &&
    isList(value.events, MAX_EVENTS) &&
    value.events.every(isEvent) &&
    distinct(value.events as CookingEvent[], ({ id }) => id)
  );
}

/** Refuses a diary record whose after-cooking reminders are damaged; having none is fine. */
function validate(tracker: { cooking?: unknown }): void {
  if (tracker.cooking === undefined) return;
  if (!isReminders(tracker.cooking)) throw new Error('Ongeldige kookherinneringen.');
}

/** Whether the diary holds a portion that answers the reminder. */
const covered = ({ entries }: Pick<Diary, 'entries'>, event: CookingEvent): boolean =>
  entries.some(
    ({ recipeId, date, cookId, loggedAt = Number.NaN }) =>
      recipeId === event.recipeId &&
      date === event.date &&
      (cookId ? cookId === event.id : loggedAt >= event.cookedAt - EARLY),
  );

const expired = ({ dueAt }: CookingEvent, now: number): boolean => dueAt + TTL <= now;

/** The reminders that are due or still to come. */
function pending(tracker: Diary, now = Date.now()): CookingEvent[] {
  const { enabled, events } = tracker.cooking ?? { enabled: false, events: [] };
  if (!enabled) return [];
  return events.filter(
    (event) =>
      event.remind &&
      !event.dismissed &&
      event.cookedAt <= now &&
      !expired(event, now) &&
      !covered(tracker, event),
  );
}

const remindersOf = ({ cooking }: Diary): CookingReminders =>
  cooking ?? { version: 1, enabled: true, events: [] };

function changeEvents(tracker: Diary, change: (event: CookingEvent) => CookingEvent): void {
  const { cooking } = tracker;
  if (cooking) tracker.cooking = { ...cooking, events: cooking.events.map(change) };
}

interface Finish {
  now?: number;
  id?: string;
  remind?: boolean;
}

/** Notes that a dish is ready. A dish that already waits for its portion is not noted twice. */
function finish(
  tracker: Diary,
  recipeId: string,
  date: string,
  { now = Date.now(), id = crypto.randomUUID(), remind = true }: Finish = {},
): CookingEvent {
  if (!isId(recipeId)) throw new Error('Ongeldig recept.');
  const cooking = remindersOf(tracker);
  const known = pending(tracker, now).find(
    (event) => event.recipeId === recipeId && event.date === date,
  );
  if (known) {
    // Who wants no reminder this time gets none from the last time either.
    const event = { ...known, remind };
    changeEvents(tracker, (one) => (one.id === known.id ? event : one));
    return event;
  }
  const event: CookingEvent = {
    id,
    recipeId,
    date,
    cookedAt: now,
    dueAt: now + DELAY,
    remind: remind && cooking.enabled,
    dismissed: false,
  };
  const kept = cooking.events.filter((one) => !expired(one, now)).slice(1 - MAX_EVENTS);
  tracker.cooking = { ...cooking, events: [...kept, event] };
  validate(tracker);
  return event;
}

const dismiss = (tracker: Diary, id: string): void =>
  changeEvents(tracker, (event) => (event.id === id ? { ...event, dismissed: true } : event));

/** Switched off, the reminders that were still to come are gone for good. */
function setEnabled(tracker: Diary, on: boolean): void {
  tracker.cooking = { ...remindersOf(tracker), enabled: on };
  if (!on) changeEvents(tracker, (event) => ({ ...event, remind: false }));
}

/** Ties a new diary entry to the dish that it is a portion of. */
function link(
  tracker: Diary,
  entry: Entry,
  recipeId: string,
  cookId?: string,
  now = Date.now(),
): void {
  entry.recipeId = recipeId;
  entry.loggedAt = now;
  const event = pending(tracker, now).findLast(
    (one) => one.recipeId === recipeId && one.date === entry.date && (!cookId || one.id === cookId),
  );
  if (event) entry.cookId = event.id;
  else delete entry.cookId;
}

/** Whether somebody with these modules can be reminded to note what was cooked. */
function available(
  logbook: { modulePreferences?: { enabled?: readonly string[] } } | null | undefined,
): boolean {
  if (!logbook) return false;
  const enabled = logbook.modulePreferences?.enabled;
  return !enabled || (enabled.includes('recipes') && enabled.includes('diary'));
}

/** The reminder to note a portion of what was cooked, two hours after it was ready. */
export const TavoCookingCore = {
  DELAY,
  TTL,
  validate,
  covered,
  pending,
  available,
  finish,
  dismiss,
  setEnabled,
  link,
};
