// Usage events: which exist, what they may carry, and the queue they wait in.

const EVENTS = [
  'app_open',
  'view',
  'intake_completed',
  'module_set',
  'workout_started',
  'workout_finished',
  'workout_abandoned',
  'workout_exercise_swapped',
  'sport_logged',
  'weight_logged',
  'measurement_logged',
  'checkin_answered',
  'diary_entry_added',
  'water_added',
  'recipe_opened',
  'cooking_started',
  'cooking_finished',
  'cooking_reminder_used',
  'agenda_task_scheduled',
  'reward_unlocked',
  'benchmarks_set',
  'settings_changed',
  'language_set',
  'notifications_enabled',
  'pwa_installed',
  'invite_activated',
  'error',
  'onboarding_started',
  'onboarding_step',
] as const;

/**
 * Derived from the list, so a name added there is at once accepted by both the type and the
 * runtime check.
 */
export type EventName = (typeof EVENTS)[number];
type Property = string | number | boolean | string[];
export type Properties = Record<string, Property>;

export interface UsageEvent {
  event: EventName;
  props: Properties;
  platform: 'web' | 'android' | 'ios';
  app_version: string;
  /** ISO, UTC. */
  at: string;
}

const QUEUE = 200;
const BATCH = 50;
const TEXT = 40;
const PROPERTIES = 8;
const LIST = 10;

const allowed = (event: unknown): event is EventName =>
  (EVENTS as readonly unknown[]).includes(event);

/** Only short texts, numbers and truth values leave the device. */
function clean(value: unknown): Property | undefined {
  if (typeof value === 'string') return value.slice(0, TEXT);
  if (typeof value === 'boolean' || Number.isFinite(value)) return value as boolean | number;
  // Null, objects, NaN and the infinities end here and are left out.
  if (!Array.isArray(value)) return undefined;
  // Filtering comes before the cut, so unusable items take up none of the ten places. Numbers
  // become text, and truth values inside a list are dropped.
  return value
    .filter((item) => typeof item === 'string' || Number.isFinite(item))
    .slice(0, LIST)
    .map((item) => String(item).slice(0, TEXT));
}

/**
 * An unknown event gives undefined, while unusable properties only give an empty props object, so
 * the event itself still counts.
 */
function sanitize(
  event: unknown,
  properties?: unknown,
): { event: EventName; props: Properties } | undefined {
  if (!allowed(event)) return undefined;
  const props: Properties = {};
  const given =
    properties && typeof properties === 'object' && !Array.isArray(properties) ? properties : {};
  let count = 0;
  for (const [key, value] of Object.entries(given)) {
    const kept = /^[a-z_]{1,32}$/.test(key) ? clean(value) : undefined;
    // Compares with undefined because false, 0 and an empty text are valid values.
    if (kept === undefined) continue;
    props[key] = kept;
    // Counts kept properties only, so rejected ones before them do not use up the limit of eight.
    if (++count === PROPERTIES) break;
  }
  return { event, props };
}

/**
 * Splits without changing the list: 120 items at size 50 give 50, 50 and 20, and an empty list
 * gives no chunks. The size must be above zero, or the loop would not advance.
 */
function batch<T>(list: readonly T[], size = BATCH): T[][] {
  const chunks: T[][] = [];
  for (let start = 0; start < list.length; start += size) {
    chunks.push(list.slice(start, start + size));
  }
  return chunks;
}

interface BoundedQueue<T> {
  /** Answers the new length; beyond the bound the oldest go. */
  push(item: T): number;
  /**
   * Removes what it returns; the caller has to requeue it if it is still needed.
   */
  take(count?: number): T[];
  /** Puts back in front what could not be sent. */
  requeue(items: readonly T[]): void;
  size(): number;
  peek(): T[];
  clear(): void;
}

function queue<T>(bound = QUEUE): BoundedQueue<T> {
  let items: T[] = [];
  const trim = () => {
    // Keeps the last items up to the bound, which must be above zero because slice(-0) would keep
    // everything.
    items = items.slice(-bound);
  };
  return {
    push(item) {
      items.push(item);
      trim();
      return items.length;
    },
    take: (count = BATCH) => items.splice(0, count),
    requeue(returned) {
      // Returned items are the oldest, so when newer ones have filled the queue meanwhile, the
      // trim drops the returned ones first.
      items.unshift(...returned);
      trim();
    },
    size: () => items.length,
    // A copy, so a caller cannot change the queue through it.
    peek: () => [...items],
    clear() {
      items = [];
    },
  };
}

/** The label of the first bound above the value; a value that is no number counts as lowest. */
const bucket =
  (bounds: readonly (readonly [number, string])[], last: string) =>
  (value: unknown): string => {
    const known = typeof value === 'number' && Number.isFinite(value) ? value : 0;
    // Takes the first match, so the bounds must ascend. For minutes, 59.9 passes 15, 30 and 45 and
    // stops at 60, giving '45-60'; 60 itself finds no bound and gets the last label.
    return bounds.find(([bound]) => known < bound)?.[1] ?? last;
  };

const bucketMinutes = bucket(
  [
    [15, '<15'],
    [30, '15-30'],
    [45, '30-45'],
    [60, '45-60'],
  ],
  '60+',
);

/**
 * Bounds are exclusive, so the bound 4 carries the label '2-3': a count of 3 is below 4 but not
 * below 2.
 */
const bucketCount = bucket(
  [
    [1, '0'],
    [2, '1'],
    [4, '2-3'],
    [7, '4-6'],
  ],
  '7+',
);

export const TavoMetricsCore = {
  EVENTS,
  QUEUE,
  BATCH,
  allowed,
  sanitize,
  batch,
  queue,
  bucketMinutes,
  bucketCount,
};
