/*
 * Checks the rules of the after-cooking reminder on a bare tracker with a fixed clock: when a
 * reminder is pending, which portions answer it, and what is refused. Each test starts from an
 * empty diary, and cook() notes the same dish on the same day unless options say otherwise.
 */
import { beforeEach, expect, it } from 'vitest';
import type { Tracker } from '../../nutrition/diary/diary-core';
import { TavoCookingCore } from './cooking-core';

const { finish, pending, dismiss, setEnabled, link, covered, DELAY, TTL } = TavoCookingCore;
/**
 * This moment is 08:00 UTC on 15 January 2027, so it falls on TODAY.
 */
const NOW = 1_800_000_000_000;
const TODAY = '2027-01-15';
type Entry = Tracker['entries'][number];
const portion = (more: Partial<Entry> = {}): Entry =>
  ({ recipeId: 'soep', date: TODAY, loggedAt: NOW, ...more }) as Entry;

let tracker: Pick<Tracker, 'cooking' | 'entries'>;
beforeEach(() => {
  // A fresh object each time, because finish, link and setEnabled write to the tracker they are
  // given.
  tracker = { entries: [] };
});
const cook = (options = {}) => finish(tracker, 'soep', TODAY, { now: NOW, ...options });

it('reminds once for a dish, until its portion is noted, declined or a day late', () => {
  const event = cook();
  // The second call returns the first event, still with the earlier cookedAt, rather than a new
  // one five milliseconds later.
  expect(cook({ now: NOW + 5 })).toEqual(event);
  // DELAY plus TTL is 7,200,000 + 86,400,000 ms, or 26 hours after cooking. One millisecond
  // earlier it is still pending; at the limit itself it is gone.
  expect(pending(tracker, NOW + DELAY + TTL - 1)).toHaveLength(1);
  expect(pending(tracker, NOW + DELAY + TTL)).toEqual([]);
  dismiss(tracker, event.id);
  expect(pending(tracker, NOW)).toEqual([]);
  expect(cook().id).not.toBe(event.id);
});

it('gives no reminder when the same dish is cooked again without one', () => {
  cook();
  expect(cook({ remind: false }).remind).toBe(false);
  expect(pending(tracker, NOW)).toEqual([]);
});

it.each([
  [true, 'twenty minutes before', { loggedAt: NOW - 1_200_000 }],
  [false, 'forty minutes before', { loggedAt: NOW - 2_400_000 }],
  [false, 'on another day', { date: '2027-01-14' }],
  [false, 'of another pan of it', { cookId: 'other' }],
  [false, 'of another dish', { recipeId: 'rijst' }],
])('counts (%s) a portion noted %s', (counts, _, entry) => {
  // A portion without a cookId is judged by time, with 30 minutes of leeway: 20 minutes before
  // passes, 40 doesn't. One with a cookId must name this very pan.
  tracker.entries = [portion(entry)];
  expect(covered(tracker, cook())).toBe(counts);
});

it('ties a portion to the pan it came from', () => {
  const event = cook();
  const entry = portion();
  link(tracker, entry, 'soep', undefined, NOW);
  expect(entry.cookId).toBe(event.id);
  // No pending event has this id, so link removes the cookId that the first call had set.
  link(tracker, entry, 'soep', 'gone', NOW);
  expect(entry).not.toHaveProperty('cookId');
});

it('keeps earlier reminders off when they are switched on again', () => {
  cook();
  setEnabled(tracker, false);
  expect(cook().remind).toBe(false);
  setEnabled(tracker, true);
  expect(pending(tracker, NOW)).toEqual([]);
});

it('keeps the last hundred and refuses what is no recipe or no day', () => {
  // The 101st event pushes out the oldest, r0, so r1 comes first.
  for (let index = 0; index < 101; index++) finish(tracker, `r${index}`, TODAY, { now: NOW });
  expect(tracker.cooking!.events).toHaveLength(100);
  expect(tracker.cooking!.events[0]!.recipeId).toBe('r1');
  expect(() => finish(tracker, 'een soep', TODAY)).toThrow('Ongeldig recept.');
  expect(() => finish(tracker, 'soep', 'vandaag')).toThrow('Ongeldige kookherinneringen.');
});
