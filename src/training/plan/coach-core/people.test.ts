/*
 * Checks the coach's promises on thousands of generated people instead of on chosen examples. A
 * numbered seed gives each person an intake, and the plans made from these once are shared by
 * several tests, with a clone handed to validation. The limits are worked out again here from the
 * exercise and joint records, so that a mistake in the planner's own selection isn't repeated by
 * its test. Several tests that skip people count afterwards whether enough were left to check.
 */
import { describe, expect, it } from 'vitest';
import { addDays } from '../../../ground/days';
import { type Exercise, PelaLibrary } from '../../exercises';
import { jointLoads } from '../../safety/exercise-joints';
import { TavoTrainingWeek } from '../../week/week-core';
import { somebody } from '../made-up-people';
import { type Coaching, type Intake, PelaCoachCore, type PlanItem } from '.';

const PEOPLE = 3000;
const START = '2026-01-05';
const exercise = (id: string): Exercise => PelaLibrary.byId.get(id)!;

/** Push-ups with the belly towards the floor. */
const overTheFloor = ['chest_11', 'chest_12', 'chest_19', 'chest_20', 'triceps_22'];

/** What someone can't or mustn't do, told from the records alone. */
function objections(id: string, intake: Intake): string[] {
  const one = exercise(id);
  const owned = new Set(intake.equipment);
  // An incline or decline bench also serves as a flat one, and an adjustable pulley as both a low
  // and a high one, so the set grows before equipment is compared.
  if (owned.has('incline') || owned.has('decline')) owned.add('bench');
  if (owned.has('adjustable')) owned.add('low').add('high');
  const load = jointLoads().get(id);
  // Both lists count: a joint that only gives support is as much an objection as one that is
  // loaded directly. An exercise without a joint record has no joints here.
  const joints = [...(load?.direct ?? []), ...(load?.support ?? [])];
  const level = { beginner: 1, regular: 2, experienced: 3 }[intake.experience];
  const found: Record<string, boolean> = {
    equipment: !one.equipment.every((key) => owned.has(key)),
    level: one.level > level,
    pain: intake.pain.some((place) => joints.includes(place === 'pelvis' ? 'hip' : place)),
    pregnancy:
      intake.pregnant && (one.supine || one.prone || one.level > 1 || overTheFloor.includes(id)),
    recovery: (intake.postpartumMonths ?? 12) < 6 && one.level === 3,
    'brittle bones': intake.age >= 65 && /crunch|situp/.test(one.family),
    machine: intake.gymStyle === 'free' && one.apparatus !== 'free',
  };
  return Object.keys(found).filter((reason) => found[reason]);
}

function faults(items: readonly PlanItem[], minutes: number, intake: Intake): string[] {
  const found = items.flatMap(({ id }) => objections(id, intake).map((why) => `${id}: ${why}`));
  if (new Set(items.map(({ id }) => id)).size < items.length) found.push('an exercise twice');
  if (items.length && PelaCoachCore.duration(items) > minutes) found.push('too long');
  return found;
}

/**
 * A muscle that gets no sets is missing from the map instead of being zero, which the comparison
 * of sore and healthy weeks relies on.
 */
function weeklySets({ plans }: Coaching): Map<string, number> {
  const sets = new Map<string, number>();
  for (const item of Object.values(plans).flatMap(({ items }) => items)) {
    const { group } = exercise(item.id);
    sets.set(group, (sets.get(group) ?? 0) + item.sets);
  }
  return sets;
}

describe(`${PEOPLE} different people`, () => {
  const people = Array.from({ length: PEOPLE }, (_, index) => somebody(index + 1));
  const records = people.map((intake) => PelaCoachCore.generate(intake, START));

  it('get sessions that they can do, within their time', () => {
    let sessions = 0;
    records.forEach(({ plans }, index) => {
      const intake = people[index]!;
      const reason = PelaCoachCore.blocked(intake);
      expect(Object.keys(plans)).toHaveLength(reason ? 0 : intake.minutes.length);
      for (const { items, minutes } of Object.values(plans)) {
        expect(faults(items, minutes, intake)).toEqual([]);
        expect(items.length <= 12 && items.every(({ sets }) => sets <= 3)).toBe(true);
        sessions++;
      }
    });
    expect(sessions).toBeGreaterThan(PEOPLE);
  });

  it('are proposed a week without a single empty session, or told that nothing fits', () => {
    const remedied = { 'whole-body': 0, fewer: 0 };
    for (const intake of people) {
      const { record, remedy } = PelaCoachCore.propose(intake, START);
      expect(PelaCoachCore.validate(structuredClone(record))).toEqual(record);
      const plans = Object.values(record.plans);
      const filled = plans.filter(({ items }) => items.length > 0);
      // Either all the proposed sessions hold something or none does. With the remedy `fewer` the
      // dropped ones are no longer in the plans, so they don't count as empty.
      expect([0, plans.length]).toContain(filled.length);
      for (const { items, minutes } of plans) expect(faults(items, minutes, intake)).toEqual([]);
      if (remedy === 'whole-body') expect(filled).toHaveLength(intake.minutes.length);
      if (remedy) remedied[remedy]++;
    }
    expect(remedied['whole-body']).toBeGreaterThan(20);
    expect(remedied.fewer).toBeGreaterThan(20);
  });

  it('never train a muscle more because another place is sore', () => {
    const places = ['shoulder', 'knee', 'pelvis', 'wrist'] as const;
    let compared = 0;
    people.forEach((one, index) => {
      // The numbers 1 to 15 serve as bit masks, so all combinations of the four places come by and
      // none is empty: index 4 gives 5, binary 101, which is shoulder and pelvis.
      const pain = places.filter((_, place) => ((index % 15) + 1) & (1 << place));
      const intake = { ...one, pain, medicalAdviceAccepted: true, cleared: true };
      const { record } = PelaCoachCore.propose(intake, START);
      const sore = weeklySets(record);
      const healthy = weeklySets(PelaCoachCore.propose({ ...intake, pain: [] }, START).record);
      // In a short week nothing of the healthy plan may be left; then something else is trained.
      if (![...sore.keys()].some((group) => healthy.has(group))) return;
      const sessions = Object.values(record.plans);
      // Up to three sessions `propose` keeps a minimum. A session with three exercises or fewer
      // can't lose one there, so a muscle may stay above its healthy sets.
      const isFew = intake.minutes.length <= 3;
      // What is worth coming for goes first: three exercises, and two sets for every muscle.
      if (isFew && sessions.some(({ items }) => items.length <= 3)) return;
      compared++;
      // Three sessions give 6: a muscle with 4 sets in the healthy week may then have 6 in the
      // sore one. From four sessions on this is 0, so a muscle that the healthy week leaves out
      // may not appear.
      const least = isFew ? 2 * sessions.length : 0;
      for (const [group, sets] of sore)
        expect(sets, `${group} of person ${index + 1}`).toBeLessThanOrEqual(
          Math.max(least, healthy.get(group) ?? 0),
        );
    });
    expect(compared).toBeGreaterThan(PEOPLE / 3);
  });

  it('keep their week when they answer the same again, and get what they asked for once nothing hurts', () => {
    const changed = { 'whole-body': 0, fewer: 0 };
    people.slice(0, PEOPLE / 3).forEach((one, index) => {
      const pain = (['shoulder', 'wrist', 'knee'] as const).slice(index % 3, (index % 3) + 1);
      // Steps of three days modulo seven never give two sessions the same day: six sessions of
      // index 0 fall on 0, 3, 6, 2, 5 and 1.
      const fixed = one.minutes.map((_, place) => ({
        task: PelaCoachCore.keys[place]!,
        weekday: (place * 3 + index) % 7,
      }));
      const weekPreferences = { ...one.weekPreferences!, fixed };
      const answers = { ...one, weekPreferences, cleared: true, medicalAdviceAccepted: true };
      const proposed = (intake: Intake) => {
        const { record, remedy } = PelaCoachCore.propose(intake, START);
        return { record, remedy, week: TavoTrainingWeek.suggest(record.intake, record.plans) };
      };
      const first = proposed({ ...answers, pain });
      if (!first.remedy) return;
      changed[first.remedy]++;
      // The answers are read back from the record, not from `answers`, so this fails if a remedy
      // overwrites what was asked for.
      const again = PelaCoachCore.asAsked(first.record);
      const { record, week } = proposed(again);
      expect([record.plans, week]).toEqual([first.record.plans, first.week]);
      expect(proposed({ ...again, pain: [] }).week).toEqual(
        proposed({ ...answers, pain: [] }).week,
      );
    });
    expect(Math.min(changed.fewer, changed['whole-body'])).toBeGreaterThan(50);
  });

  it('get the same plan for the same answers, one that stays as it is when checked', () => {
    records.forEach((record, index) => {
      expect(PelaCoachCore.generate(somebody(index + 1), START)).toEqual(record);
      expect(PelaCoachCore.validate(structuredClone(record))).toEqual(record);
    });
  });

  it('can do what later blocks bring, too', () => {
    records.forEach((record, index) => {
      // The days run up to 59 weeks after the start, so sessions of rotated blocks are checked
      // too: index 9 looks 63 days ahead, in the second block.
      const day = addDays(START, (index % 60) * 7);
      for (const letter of PelaCoachCore.keys) {
        const session = PelaCoachCore.plan(record, letter, day);
        if (!session) continue;
        expect(faults(session.items, session.minutes, record.intake)).toEqual([]);
        expect(session.changed).toBeLessThanOrEqual(2);
      }
    });
  });

  it('get a week that respects their days', () => {
    records.forEach(({ intake, plans }) => {
      const week = TavoTrainingWeek.suggest(intake, plans);
      const { days, dayMinutes, fixed } = intake.weekPreferences!;
      for (const { id, weekday } of week.sessions) {
        if (weekday === null) continue;
        // A day fixed for this session goes before the general choice of days, and may lie outside
        // it.
        const own = fixed.find(({ task }) => task === id);
        if (own) expect(weekday).toBe(own.weekday);
        else expect(days).toContain(weekday);
      }
      for (const [day, most] of Object.entries(dayMinutes ?? {})) {
        // Object keys are strings, so the day becomes a number before it is compared. Sessions
        // marked open don't count towards the day's limit.
        const planned = week.sessions
          .filter(({ weekday, open }) => weekday === Number(day) && !open)
          .reduce((sum, { minutes }) => sum + minutes, 0);
        expect(planned).toBeLessThanOrEqual(most);
      }
    });
  });

  it('are never told to eat less than is safe, or to lose what they lack', () => {
    let numbers = 0;
    for (const intake of people) {
      const estimate = PelaCoachCore.calories(intake, START);
      if (estimate.suggested === null) continue;
      numbers++;
      expect(intake.age >= 18 && !intake.pregnant && !intake.medical).toBe(true);
      // Weight over squared height in metres: 60 kg at 180 cm gives 18.52, just enough for a
      // suggestion to be allowed.
      expect(intake.weight! / (intake.height! / 100) ** 2).toBeGreaterThanOrEqual(18.5);
      expect(estimate.suggested).toBeGreaterThanOrEqual(estimate.floor);
      // The limit grows with body weight until it reaches 1000: a weight of 70 allows 701, a
      // weight of 120 stops at 1000.
      expect(estimate.deficit).toBeLessThanOrEqual(Math.min(1000, 10 * intake.weight! + 1));
      if (intake.breastfeeding !== 'none') expect(estimate.deficit).toBeLessThanOrEqual(500);
    }
    expect(numbers).toBeGreaterThan(PEOPLE / 3);
  });
});
