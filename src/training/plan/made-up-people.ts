/*
 * Makes random but repeatable intakes for tests. `chance` turns a seed into a small set of drawing
 * functions that share one state, and `somebody` uses them to fill a whole intake. Since every
 * draw moves that state on, adding, removing or reordering one changes what later draws give for
 * the same seed.
 */
import { PelaLibrary } from '../exercises';
import { PelaSports } from '../sports/sports';
import type { WeekPreferences } from '../week/week-core';
import { PelaCoachCore } from './coach-core';
import type { Intake } from './coach-core/types';

// Made-up people of every kind, to hold the rules against: for tests, never shown to anyone.

/** Chance that falls the same way at every run. */
export function chance(seed: number) {
  let state = seed;
  const next = (): number => {
    // `| 0` and `Math.imul` keep the numbers within 32 bits, which makes the sequence the same on
    // every JavaScript engine.
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // `>>> 0` makes the number unsigned before the division, so the result is at least 0 and stays
    // below 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  // Both ends can be drawn: `whole(15, 120)` with a draw of 0.5 gives 15 + floor(0.5 × 106) = 68.
  const whole = (least: number, most: number): number =>
    least + Math.floor(next() * (most - least + 1));
  // The list may not be empty; there would be nothing to return in spite of the `!`.
  const pick = <T>(list: readonly T[]): T => list[whole(0, list.length - 1)]!;
  const some = <T>(list: readonly T[], share: number): T[] => list.filter(() => next() < share);
  return { next, whole, pick, some };
}

/** The same person for the same seed. */
export function somebody(seed: number): Intake {
  const { next, whole, pick, some } = chance(seed);
  const gym = next() < 0.4;
  const pregnant = next() < 0.1;
  const minutes = Array.from({ length: whole(0, 6) }, () => whole(15, 120));
  // Strength is left out because its sessions come from `minutes`, and sports whose id ends in
  // 'boxing' are not given to somebody who is pregnant.
  const others = some(
    PelaSports.all.filter(({ id }) => id !== 'strength' && !(pregnant && id.endsWith('boxing'))),
    0.15,
  );
  // Strength uses the very array that also becomes `minutes` in the intake, so the two agree.
  // Without strength sessions the key is absent rather than an empty list.
  const sports = Object.fromEntries([
    ...(minutes.length ? [['strength', minutes]] : []),
    ...others.map(({ id }) => [id, Array.from({ length: whole(1, 3) }, () => whole(15, 120))]),
  ]);
  const days = some([0, 1, 2, 3, 4, 5, 6], 0.7);
  // An empty draw of days falls back on day 3, so there is at least one day to train. A fixed task
  // is only given when there are strength sessions.
  const weekPreferences: WeekPreferences = {
    version: 1,
    days: days.length ? days : [3],
    preferredOff: some([0, 1, 2, 3, 4, 5, 6], 0.2),
    fixed: minutes.length && next() < 0.3 ? [{ task: 'A', weekday: whole(0, 6) }] : [],
    intensities: Object.fromEntries(
      others.map(({ id }) => [id, pick(['light', 'normal', 'hard'] as const)]),
    ),
    ...(next() < 0.5 && { dayMinutes: { [whole(0, 6)]: whole(15, 120) } }),
  };
  const intake: Intake = {
    ...PelaCoachCore.defaults(),
    goal: pick(['health', 'strength', 'muscle', 'loss']),
    sex: pick(['female', 'male']),
    age: whole(16, 100),
    weight: whole(35, 180),
    height: whole(140, 210),
    activity: pick(['sedentary', 'light', 'moderate', 'active']),
    experience: pick(['beginner', 'regular', 'experienced']),
    pregnant,
    postpartumMonths: !pregnant && next() < 0.15 ? whole(0, 12) : null,
    breastfeeding: next() < 0.1 ? pick(['exclusive', 'mixed']) : 'none',
    medical: next() < 0.1,
    cleared: next() < 0.7,
    medicalAdviceAccepted: next() < 0.5,
    pain: next() < 0.3 ? some(['shoulder', 'knee', 'pelvis', 'wrist', 'back'], 0.25) : [],
    sleep: pick(['low', 'normal']),
    trainingPlace: gym ? 'gym' : 'home',
    equipment: gym
      ? [...PelaCoachCore.gymEquipment]
      : some(Object.keys(PelaLibrary.equipment), next()),
    ...(gym && { gymStyle: pick(PelaCoachCore.gymStyles) }),
    minutes,
    ...(Object.keys(sports).length && { sports }),
    openTime: others.filter(({ timing }) => timing === 'open').map(({ id }) => id),
    cycleWeeks: pick([8, 10]),
    weekPreferences,
    targetWeight: next() < 0.5 ? whole(40, 150) : null,
    pace: pick([0.25, 0.5, 0.75, null]),
  };
  // A layout is chosen from the options for exactly this number of sessions, so it comes after
  // `minutes` is known and is skipped when there are none.
  if (minutes.length && next() < 0.3) {
    const { layout } = PelaCoachCore;
    layout.apply(intake, pick(layout.options(minutes.length)));
  }
  return intake;
}
