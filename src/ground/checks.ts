// Small tests for values that may come from anywhere: a file, the cloud, an older version.
// Lengths count UTF-16 code units; bounds are included.

export type Fields = Record<string, unknown>;

/** A key-value record: no list, not null. */
export function isRecord(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Whether lists and records lie at most so many levels deep in each other. */
export const isShallow = (value: unknown, levels: number): boolean =>
  typeof value !== 'object' ||
  value === null ||
  (levels > 0 && Object.values(value).every((part) => isShallow(part, levels - 1)));

export function isText(value: unknown, most: number): value is string {
  return typeof value === 'string' && value.length <= most;
}

export function isNumber(value: unknown, least: number, most: number): value is number {
  return typeof value === 'number' && value >= least && value <= most;
}

export function isWhole(value: unknown, least: number, most: number): value is number {
  return Number.isInteger(value) && isNumber(value, least, most);
}

export function isBoolean(value: unknown): value is boolean {
  return typeof value === 'boolean';
}

export function isList(value: unknown, most: number): value is unknown[] {
  return Array.isArray(value) && value.length <= most;
}

/** Whether every item passes; unlike `every` it also visits holes. */
export function all(list: readonly unknown[], test: (value: unknown) => boolean): boolean {
  for (let index = 0; index < list.length; index++) if (!test(list[index])) return false;
  return true;
}

/** Whether no two items share a key. */
export function distinct<T>(list: readonly T[], key: (item: T) => unknown): boolean {
  const seen = new Set<unknown>();
  for (const item of list) seen.add(key(item));
  return seen.size === list.length;
}

/** A table's own key, so "constructor" is never found on a plain object. */
export function hasKey<T extends object>(table: T, key: unknown): key is keyof T {
  return typeof key === 'string' && Object.hasOwn(table, key);
}

/** Whether a record has no other keys than these. */
export function onlyKeys(value: Fields, allowed: readonly string[]): boolean {
  return Object.keys(value).every((key) => allowed.includes(key));
}
