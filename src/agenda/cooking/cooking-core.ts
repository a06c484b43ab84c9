import { distinct, isBoolean, isList, isRecord, isWhole } from '../../ground/checks';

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

const DELAY = 7_200_000;
const MAX_EVENTS = 100;
const LATEST = 1e15;

const isId = (value: unknown): boolean =>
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

export const TavoCookingCore = { DELAY, validate };
