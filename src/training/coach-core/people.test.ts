import { describe, expect, it } from 'vitest';
import { addDays } from '../../app/logbook/days';
import { jointLoads } from '../exercise-joints';
import { type Exercise, PelaLibrary } from '../library';
import { PelaSports } from '../sports';
import { TavoTrainingWeek, type WeekPreferences } from '../week-core';
import { type Intake, PelaCoachCore, type PlanItem } from '.';

const PEOPLE = 3000;
const START = '2026-01-05';
const exercise = (id: string): Exercise => PelaLibrary.byId.get(id)!;

/** The same people at every run. */
function chance(seed: number) {
  let state = seed;
  const next = (): number => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  const whole = (least: number, most: number): number =>
    least + Math.floor(next() * (most - least + 1));
  const pick = <T>(list: readonly T[]): T => list[whole(0, list.length - 1)]!;
  const some = <T>(list: readonly T[], share: number): T[] => list.filter(() => next() < share);
  return { next, whole, pick, some };
}

function somebody(seed: number): Intake {
  const { next, whole, pick, some } = chance(seed);
  const gym = next() < 0.4;
  const pregnant = next() < 0.1;
  const minutes = Array.from({ length: whole(0, 6) }, () => whole(15, 120));
  const others = some(
    PelaSports.all.filter(({ id }) => id !== 'strength' && !(pregnant && id.endsWith('boxing'))),
    0.15,
  );
  const sports = Object.fromEntries([
    ...(minutes.length ? [['strength', minutes]] : []),
    ...others.map(({ id }) => [id, Array.from({ length: whole(1, 3) }, () => whole(15, 120))]),
  ]);
  const days = some([0, 1, 2, 3, 4, 5, 6], 0.7);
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
  if (minutes.length && next() < 0.3) {
    const { layout } = PelaCoachCore;
    layout.apply(intake, pick(layout.options(minutes.length)));
  }
  return intake;
}

/** What someone can't or mustn't do, told from the records alone. */
function objections(id: string, intake: Intake): string[] {
  const one = exercise(id);
  const owned = new Set(intake.equipment);
  if (owned.has('incline') || owned.has('decline')) owned.add('bench');
  if (owned.has('adjustable')) owned.add('low').add('high');
  const load = jointLoads.get(id);
  const joints = [...(load?.direct ?? []), ...(load?.support ?? [])];
  const level = { beginner: 1, regular: 2, experienced: 3 }[intake.experience];
  const found: Record<string, boolean> = {
    equipment: !one.equipment.every((key) => owned.has(key)),
    level: one.level > level,
    pain: intake.pain.some((place) => joints.includes(place === 'pelvis' ? 'hip' : place)),
    pregnancy: intake.pregnant && (one.supine || one.prone || one.level > 1),
    recovery: (intake.postpartumMonths ?? 12) < 6 && one.level === 3,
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

describe(`${PEOPLE} different people`, { timeout: 60_000 }, () => {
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

  it('get the same plan for the same answers, one that stays as it is when checked', () => {
    records.forEach((record, index) => {
      expect(PelaCoachCore.generate(somebody(index + 1), START)).toEqual(record);
      expect(PelaCoachCore.validate(structuredClone(record))).toEqual(record);
    });
  });

  it('can do what later blocks bring, too', () => {
    records.forEach((record, index) => {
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
        const own = fixed.find(({ task }) => task === id);
        if (own) expect(weekday).toBe(own.weekday);
        else expect(days).toContain(weekday);
      }
      for (const [day, most] of Object.entries(dayMinutes ?? {})) {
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
      expect(intake.weight! / (intake.height! / 100) ** 2).toBeGreaterThanOrEqual(18.5);
      expect(estimate.suggested).toBeGreaterThanOrEqual(estimate.floor);
      expect(estimate.deficit).toBeLessThanOrEqual(Math.min(1000, 10 * intake.weight! + 1));
      if (intake.breastfeeding !== 'none') expect(estimate.deficit).toBeLessThanOrEqual(500);
    }
    expect(numbers).toBeGreaterThan(PEOPLE / 3);
  });
});
