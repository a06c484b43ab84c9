/** A dish that was cooked, until its portion is in the diary. */
export interface CookingEvent {
  id: string;
  recipeId: string;
  date: string;
  cookedAt: number;
  /**
   * Must be exactly cookedAt plus DELAY, or the whole record is refused.
   */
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

/**
 * Two hours in milliseconds: 2 × 60 × 60 × 1000.
 */
const DELAY = 7_200_000;
const MAX_EVENTS = 100;
/**
 * Stays well under the largest safe integer, about 9e15, so adding DELAY to a time is still exact.
 */
const LATEST = 1e15;

const isId = (value: unknown): boolean =>
  typeof value === 'string' && /^[A-Za-z0-9_-]{1,80}$/.test(value);

function isEvent(value: unknown): value is CookingEvent {
  if (typeof value !== 'object' || value === null) return false;
  const event = value as Partial<CookingEvent>;
  // The cast only satisfies the compiler; isSafeInteger below turns away undefined, text and
  // fractions.
  const cookedAt = event.cookedAt as number;
  return (
    isId(event.id) &&
    isId(event.recipeId) &&
    typeof event.date === 'string' &&
    /^\d{4}-\d\d-\d\d$/.test(event.date) &&
    Number.isSafeInteger(cookedAt) &&
    cookedAt >= 0 &&
    cookedAt <= LATEST &&
    event.dueAt === cookedAt + DELAY &&
    typeof event.remind === 'boolean' &&
    typeof event.dismissed === 'boolean'
  );
}

function isReminders(value: unknown): value is CookingReminders {
  if (typeof value !== 'object' || value === null) return false;
  const { version, enabled, events } = value as Partial<CookingReminders>;
  // The order matters: the length and each event are checked before the ids are read. Ids must be
  // unique: a, b, a makes a set of 2 against 3 events and is refused.
  return (
    version === 1 &&
    typeof enabled === 'boolean' &&
    Array.isArray(events) &&
    events.length <= MAX_EVENTS &&
    events.every(isEvent) &&
    new Set(events.map((event) => event.id)).size === events.length
  );
}

/** Refuses a diary record whose after-cooking reminders are damaged; having none is fine. */
function validate(tracker: { cooking?: unknown }): void {
  if (tracker.cooking === undefined) return;
  if (!isReminders(tracker.cooking)) throw new Error('Ongeldige kookherinneringen.');
}

export const TavoCookingCore = { DELAY, validate };
