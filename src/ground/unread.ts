import type { DayString } from './days';

// A logbook of years holds hundreds of workouts and thousands of meals, of which the first screen shows
// this week's. So the older records of a long list can stay text until somebody asks for the list itself.

/** The records of a list from a day on, while the older ones are unread. */
interface Recent {
  from: DayString;
  records: readonly unknown[];
}

const unread = new WeakMap<object, Map<PropertyKey, Recent>>();

/**
 * Gives `owner` a list of which only the records from a day on are at hand. To everybody else it is a
 * field like any other: whoever reads, copies, checks or writes it gets all of it.
 */
export function putOff<Key extends PropertyKey, Entry>(
  owner: Record<Key, Entry[]>,
  key: Key,
  recent: { from: DayString; records: Entry[] },
  older: () => Entry[],
): void {
  const settle = (value: Entry[]): Entry[] => {
    unread.get(owner)?.delete(key);
    Object.defineProperty(owner, key, {
      value,
      enumerable: true,
      configurable: true,
      writable: true,
    });
    return value;
  };
  Object.defineProperty(owner, key, {
    enumerable: true,
    configurable: true,
    get: () => settle([...older(), ...recent.records]),
    set: settle,
  });
  const lists = unread.get(owner) ?? new Map<PropertyKey, Recent>();
  unread.set(owner, lists.set(key, recent));
}

/** A list, or only its newer records where those hold all of this day and later ones. */
export function since<Owner extends object, Key extends keyof Owner>(
  owner: Owner,
  key: Key,
  from: DayString,
): Owner[Key] {
  const recent = unread.get(owner)?.get(key);
  return recent && recent.from <= from ? (recent.records as Owner[Key]) : owner[key];
}
