/*
 * Checks the rules of the sport clocks without a screen or storage: which of two clocks goes on,
 * how stopping and parking count time, and what damaged data turns into. Cases about time share
 * one fixed `now` and vary only the fields that matter, with moments in milliseconds and `elapsed`
 * in seconds.
 */
import { expect, it } from 'vitest';
import type { ActivityDraft } from '../../logbook/types';
import {
  clockToOpen,
  park,
  readSportClocks,
  type SportSession,
  shaped,
  sportOf,
  stopForReview,
  timerText,
} from './clock-core';

/**
 * Months count from 0, so this is 28 September at 20:00 local time, far enough from midnight for
 * the small offsets below.
 */
const now = new Date(2026, 8, 28, 20).getTime();
const lastWeek = now - 7 * 86_400_000;
const task = 'sport_yoga_0';
/**
 * An idle clock, one second old: older than a kept draft of `now`, newer than one of nine seconds
 * ago.
 */
const clock = (more: Partial<SportSession> = {}): SportSession => ({
  ...shaped({}, 'ann', task),
  updatedAt: now - 1000,
  ...more,
});
const form = { date: '2026-09-28', minutes: '', distance: '', effort: 'Zwaar', notes: '' };
const kept = (more: Partial<ActivityDraft> = {}): ActivityDraft => ({
  elapsed: 600,
  updatedAt: now,
  source: 'manual',
  draft: { ...form, minutes: '10:00' },
  ...more,
});

it.each([
  ['sport_boxing_5', 'boxing'],
  ['sport_strength_0', undefined],
  ['sport_constructor_0', undefined],
  ['sport_yoga_6', undefined],
  ['A', undefined],
])('knows the sport of %s: %s', (id, sport) => expect(sportOf(id)?.id).toBe(sport));

// In the third case the kept draft is older and still wins, because the local clock is idle. In
// the last two it is newer and still loses, because the local clock is live.
it.each([
  ['takes the kept one that is newer', clock({ elapsed: 60 }), kept(), 600],
  ['keeps its own that is newer', clock({ elapsed: 60 }), kept({ updatedAt: now - 9000 }), 60],
  ['takes an older kept one over an empty clock', clock(), kept({ updatedAt: now - 9000 }), 600],
  ['never gives up a running one', clock({ running: true, start: now, elapsed: 5 }), kept(), 5],
  ['never gives up one that is checked', clock({ review: true, elapsed: 70 }), kept(), 70],
])('%s', (_, local, other, elapsed) => {
  expect(clockToOpen(local, other, 'ann', task, now).elapsed).toBe(elapsed);
});

it('starts anew what was only looked at on an earlier day', () => {
  const old = { updatedAt: lastWeek, draft: { ...form, date: '2026-09-21' } };
  const checkIn = { choice: 'skipped', at: lastWeek } as const;
  // A check-in alone doesn't count as measured or typed, so this clock is idle and gets replaced;
  // the 900 seconds below are what saves the other.
  const fresh = clockToOpen(clock({ ...old, checkIn }), undefined, 'ann', task, now);
  expect(fresh.checkIn).toBeUndefined();
  // The new date isn't derived from `now`, so the test can only ask that the old one is gone.
  expect(fresh.draft.date).not.toBe('2026-09-21');
  const begun = clockToOpen(clock({ ...old, elapsed: 900 }), undefined, 'ann', task, now);
  expect(begun.draft.date).toBe('2026-09-21');
});

it('adds up what was measured over several runs', () => {
  const one = clock({ running: true, start: now - 60_000, elapsed: 100 });
  stopForReview(one, now);
  expect(one).toMatchObject({ elapsed: 160, elapsedBeforeRun: 100, running: false, review: true });
  // The clock no longer runs, so a second stop five seconds later adds nothing to 100 + 60.
  stopForReview(one, now + 5000);
  expect(one.elapsed).toBe(160);
});

it('parks every clock once, and a forgotten one with a day at most', () => {
  const run = clock({ task: 'sport_running_0', running: true, start: lastWeek });
  const clocks = [run, clock()];
  const drafts = park(clocks, {}, now);
  expect(Object.keys(drafts)).toEqual(['sport_running_0', task]);
  // A week of running would be 604,800 seconds.
  expect(drafts.sport_running_0!.elapsed).toBe(86_400);
  expect(run).toMatchObject({ running: false, start: 0, review: false });
  // The drafts carry the same `updatedAt` as their clocks, so a second parking finds nothing newer
  // to keep.
  expect(park(clocks, drafts, now + 1000)).toEqual({});
});

it('reads what a device kept, however damaged', () => {
  // `running` is dropped because there is no `start`, and `b` because it is no record.
  const found = { a: { owner: 'ann', task, elapsed: -5, running: true, draft: 3 }, b: 7 };
  expect(readSportClocks(JSON.stringify(found))).toEqual({
    a: expect.objectContaining({ elapsed: 0, running: false, source: 'manual' }),
  });
  expect(readSportClocks('[]')).toEqual({});
  expect(readSportClocks(null)).toEqual({});
});

// Fractions are cut off, not rounded: 1625.9 becomes 1625, which is 27 minutes and 5 seconds.
it.each([
  [0, '00:00'],
  [1625.9, '27:05'],
  [3723, '01:02:03'],
])('shows %f seconds as %s', (seconds, text) => expect(timerText(seconds)).toBe(text));
