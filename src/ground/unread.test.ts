/*
 * Pins down how a put-off list behaves: its newer records are at hand without a call to `older`,
 * while an ordinary read calls it and leaves a plain list in the field. `holder` makes a fresh
 * owner for each case, since the first full read or write changes the owner for good.
 */
import { expect, test, vi } from 'vitest';
import { putOff, since } from './unread';

const record = (date: string) => ({ date });
const [old, monday, today] = [record('2025-03-01'), record('2026-01-05'), record('2026-01-07')];

function holder() {
  const older = vi.fn(() => [old]);
  const owner = { before: 1, list: [monday, today], after: 2 };
  putOff(owner, 'list', { from: '2026-01-05', records: [monday, today] }, older);
  return { owner, older };
}

test('the newer records are there without the older ones', () => {
  const { owner, older } = holder();
  expect(since(owner, 'list', '2026-01-05')).toEqual([monday, today]);
  expect(older).not.toHaveBeenCalled();
  expect(since(owner, 'list', '2026-01-04')).toEqual([old, monday, today]);
});

test.each<[string, (owner: object) => unknown]>([
  ['writes', (owner) => JSON.parse(JSON.stringify(owner))],
  ['clones', structuredClone],
  ['spreads', (owner) => ({ ...owner })],
])('who %s the owner gets all of it, in its place', (_, take) => {
  const { owner, older } = holder();
  expect(JSON.stringify(take(owner))).toBe(
    JSON.stringify({ before: 1, list: [old, monday, today], after: 2 }),
  );
  // Two reads give the same array, because the first full read replaced the getter by its result.
  expect(owner.list).toBe(owner.list);
  expect(older).toHaveBeenCalledOnce();
});

test('a list that was replaced or changed is the one that counts', () => {
  const replaced = holder();
  replaced.owner.list = [old];
  expect(since(replaced.owner, 'list', '2026-01-07')).toEqual([old]);
  expect(replaced.older).not.toHaveBeenCalled();

  const changed = holder();
  // `push` first reads the field, so three records are there before the fourth comes in, and
  // `since` then gives the whole list.
  changed.owner.list.push(record('2026-01-08'));
  expect(since(changed.owner, 'list', '2026-01-07')).toHaveLength(4);
});
