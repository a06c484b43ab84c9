import { expect, it } from 'vitest';
import { type CookingNow, type LiveSessions, sessionFacts } from './session-facts';

const now = 1_000_000_000;
const live = (
  claim?: ReturnType<LiveSessions['trainingClaims']>[number],
  cooking?: CookingNow,
): LiveSessions => ({
  trainingClaims: () => (claim ? [claim] : []),
  // Began 605 seconds ago, which a sport shows as 10:05; strength uses its own 725 seconds
  // instead, which is 12:05.
  activeSport: () => ({ running: true, startedAt: now - 605_000 }),
  cooking: () => cooking,
});
const workout = { kind: 'strength', name: 'Benen', review: false, seconds: 725 } as const;

// Exactly three minutes of rest is the edge: a minute can be added only below that. A training
// under review never offers it.
it.each([
  ['between sets', workout, '12:05', true],
  ['while resting', { ...workout, restEnd: now + 45_000 }, 'Rust 0:45', true],
  ['with rest for three minutes', { ...workout, restEnd: now + 180_000 }, 'Rust 3:00', false],
  ['when its time is checked', { ...workout, review: true }, '12:05', false],
  ['of another sport', { ...workout, kind: 'sport' as const }, '10:05', false],
])('tells of a training %s', (_, claim, value, rest) => {
  expect(sessionFacts(live(claim), now)).toEqual([
    { kind: claim.kind, name: 'Benen', value, rest },
  ]);
});

// Steps count from 0, so 2 reads as 3. Of the timers, the ended one is ignored and 70 seconds
// comes before 130, giving 1:10.
it.each([
  ['its step', [], 'Stap 3'],
  ['the timer that ends first', [now - 5000, now + 130_000, now + 70_000], '1:10'],
  ['a timer that ended', [now - 5000], 'Timer klaar'],
])('tells of a dish %s', (_, timers, value) => {
  const [fact] = sessionFacts(live(undefined, { recipe: 'Soep', step: 2, timers }), now);
  expect(fact).toMatchObject({ kind: 'cooking', value });
});

it('says nothing while nothing runs', () => {
  expect(sessionFacts(live(), now)).toEqual([]);
});
