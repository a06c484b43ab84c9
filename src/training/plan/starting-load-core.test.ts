import { describe, expect, it } from 'vitest';
import { addDays } from '../../ground/days';
import type { Logbook, StrengthSession } from '../../logbook/types';
import { type Exercise, PelaLibrary } from '../exercises';
import { type Intake, PelaCoachCore } from './coach-core';
import { chance, somebody } from './made-up-people';
import { TavoStartingLoad } from './starting-load-core';

const TODAY = '2026-03-02';
type Rows = { kg: number | ''; reps: number | ''; done: boolean }[];
const lifted = (exercise: string, rows: Rows, changes: object = {}): StrengthSession =>
  ({ date: TODAY, sets: [{ exercise, rows }], ...changes }) as unknown as StrengthSession;
const row = (kg: number | '', reps: number | '', done = true): Rows => [{ kg, reps, done }];
const logbook = (
  sessions: StrengthSession[] = [],
  intake: Partial<Intake> | null = null,
  weights: Logbook['weights'] = [],
) => ({
  sessions,
  weights,
  coaching: intake && {
    version: 1 as const,
    complete: true as const,
    startDate: TODAY,
    plans: {},
    intake: { ...PelaCoachCore.defaults(), ...intake },
  },
});
const exercise = (id: string) => PelaLibrary.byId.get(id)!;
const isStack = (one: Exercise) => TavoStartingLoad.profile(one)?.unit === 'stack';

describe('how exercises compare', () => {
  it.each([
    ['chest_03', 'bench', 0.34, 'db'],
    ['chest_04', 'bench', 0.85, 'bar'],
    ['triceps_24', 'bench', 0.9, 'bar'],
    ['back_07', 'pulldown', 0.45, 'stack'],
    ['back_08', 'pulldown', 0.25, 'stack'],
    ['back_16', 'bench', 0.3, 'db'],
    ['back_06', 'pulldown', 0.9, 'stack'],
    ['back_05', 'pulldown', 0.5, 'stack'],
    ['back_11', 'row', 0.4, 'db'],
    ['shoulders_18', 'overhead', 0.3, 'plate'],
    ['thighs_02', 'squat', 0.3, 'db'],
    ['thighs_07', 'squat', 0.2, 'db'],
    ['thighs_18', 'squat', 0.45, 'stack'],
    ['thighs_19', 'squat', 0.22, 'stack'],
    ['thighs_21', 'hinge', 0.2, 'stack'],
    ['glutes_22', 'hinge', 0.45, 'db'],
    ['glutes_24', 'hinge', 0.2, 'db'],
    ['biceps_16', 'bench', 0.3, 'bar'],
    ['biceps_17', 'bench', 0.38, 'ez'],
    ['triceps_02', 'bench', 0.2, 'stack'],
    ['triceps_04', 'bench', 0.18, 'stack'],
    ['triceps_19', 'bench', 0.12, 'stack'],
    ['triceps_25', null, 0, 'body'],
    ['chest_11', null, 0, 'body'],
  ])('%s', (id, anchor, factor, unit) => {
    expect(TavoStartingLoad.profile(exercise(id))).toEqual({ anchor, factor, unit });
  });

  it('has nothing to say about a timed exercise', () => {
    expect(TavoStartingLoad.profile(exercise('abs_15'))).toBeNull();
  });
});

describe('from earlier trainings', () => {
  const bench = (kg: number, reps = 8, changes = {}) => lifted('chest_02', row(kg, reps), changes);

  it('converts one lift into another', () => {
    const estimate = TavoStartingLoad.estimate(logbook([bench(60)]), 'chest_03', TODAY, 10);
    // 76 kg at most on the bench: 18.4 kg for ten incline repetitions.
    expect(estimate).toEqual({
      kg: 18,
      reps: 10,
      unit: 'db',
      anchor: 'bench',
      source: 'related',
      basis: { from: ['Barbell bench press'] },
    });
  });

  it.each([
    ['84 days ago', bench(60, 8, { date: addDays(TODAY, -84) }), true],
    ['85 days ago', bench(60, 8, { date: addDays(TODAY, -85) }), false],
    ['tomorrow', bench(60, 8, { date: addDays(TODAY, 1) }), false],
    ['sample data', bench(60, 8, { devSample: 'a' }), false],
    ['not done', lifted('chest_02', row(60, 8, false)), false],
    ['no weight', lifted('chest_02', row('', 8)), false],
    ['no repetitions', lifted('chest_02', row(60, 0)), false],
    ['another kind of lift', lifted('thighs_05', row(60, 8)), false],
  ])('%s', (_, session, counts) => {
    const found = TavoStartingLoad.anchorFromHistory('bench', logbook([session]), TODAY);
    expect(found !== null).toBe(counts);
  });

  it('takes the middle, so that one odd lift decides nothing', () => {
    const maximum = (...anchors: [string, number][]) =>
      TavoStartingLoad.anchorFromHistory(
        'bench',
        logbook(
          anchors.map(([id, kg]) =>
            // Thirty thirty-firsts of a maximum is what can be lifted once.
            lifted(id, row((kg * TavoStartingLoad.profile(exercise(id))!.factor * 30) / 31, 1)),
          ),
        ),
        TODAY,
      )?.kg;
    expect(maximum(['chest_02', 70], ['chest_01', 90])).toBeCloseTo(80);
    expect(maximum(['chest_02', 60], ['chest_01', 75], ['chest_03', 200])).toBeCloseTo(75);
  });

  it('trusts no more than twenty repetitions', () => {
    const of = (reps: number) =>
      TavoStartingLoad.anchorFromHistory('bench', logbook([bench(30, reps)]), TODAY)?.kg;
    expect(of(25)).toBe(of(20));
    expect(of(12)).toBe(42);
  });
});

describe('from the profile', () => {
  const maximum = (intake: Partial<Intake>) =>
    TavoStartingLoad.anchorFromProfile('bench', logbook([], intake), TODAY)!.kg;

  it('is lower for someone older, lighter or with less experience', () => {
    const base = maximum({ weight: 80 });
    expect(base).toBeCloseTo(80 * TavoStartingLoad.ANCHORS.bench.female[0]!);
    expect(maximum({ weight: 80, age: 55 })).toBeCloseTo(0.92 * base);
    expect(maximum({ weight: 80, age: 60 })).toBeCloseTo(0.85 * base);
    expect(maximum({ weight: 60 })).toBeLessThan(base);
    expect(maximum({ weight: 80, experience: 'regular' })).toBeGreaterThan(base);
    expect(maximum({ weight: 80, sex: 'unspecified' })).toBe(base);
  });

  it('takes the last weight up to that day, else the one of the intake', () => {
    const weights = [
      { date: '2026-03-01', kg: 75 },
      { date: '2026-03-03', kg: 90 },
      { date: '2026-02-01', kg: 80 },
    ];
    expect(TavoStartingLoad.bodyWeight(logbook([], {}, weights), TODAY)).toBe(75);
    expect(TavoStartingLoad.bodyWeight(logbook([], { weight: 82 }), TODAY)).toBe(82);
  });

  it('is silent without a profile or a weight', () => {
    expect(TavoStartingLoad.estimate(logbook(), 'chest_01', TODAY, 8)).toBeNull();
    const light = logbook([], { weight: null });
    expect(TavoStartingLoad.estimate(light, 'chest_01', TODAY, 8)).toBeNull();
  });

  it('uses the lowest repetitions for a target that makes no sense', () => {
    const reps = (target: number) =>
      TavoStartingLoad.estimate(logbook([], {}), 'chest_01', TODAY, target)?.reps;
    expect([reps(0), reps(8.5), reps(40)]).toEqual([8, 8, 40]);
    expect(TavoStartingLoad.pct(40)).toBe(0.5);
  });
});

describe('what one exercise says about another', () => {
  const beginner = { age: 62, weight: 70 };
  const proposed = (id: string, intake: Partial<Intake>, ...sessions: StrengthSession[]) =>
    TavoStartingLoad.estimate(logbook(sessions, intake), id, TODAY, 10)?.kg;

  it.each([
    ['a cable rotation about a shoulder press', 'shoulders_25', 5, 'shoulders_02'],
    ['a leg extension about a squat', 'thighs_18', 25, 'thighs_02'],
    ['a pushdown about a bench press', 'triceps_01', 15, 'chest_01'],
    ['a push-up with a weight typed in', 'chest_11', 70, 'chest_01'],
  ])('nothing: %s', (_, done, kg, asked) => {
    const own = proposed(asked, beginner);
    expect(own).toBeGreaterThan(0);
    expect(proposed(asked, beginner, lifted(done, row(kg, 10)))).toBe(own);
  });

  it('makes a squat lighter for who extends her legs with little', () => {
    const trained = { experience: 'experienced' } as const;
    expect(proposed('thighs_05', trained, lifted('thighs_18', row(10, 10)))).toBeLessThan(
      proposed('thighs_05', trained)!,
    );
  });

  it('believes a strong lifter as soon as two lifts agree', () => {
    const man = { sex: 'male', age: 30, weight: 80, experience: 'experienced' } as const;
    const bench = lifted('chest_02', row(100, 8));
    const dumbbell = (...others: StrengthSession[]) =>
      proposed('chest_01', man, bench, ...others) ?? 0;
    expect(dumbbell()).toBe(proposed('chest_01', man));
    expect(dumbbell(lifted('thighs_05', row(130, 8)))).toBeGreaterThanOrEqual(30);
    expect(dumbbell(lifted('back_09', row(45, 8)))).toBeGreaterThanOrEqual(30);
    // Whatever anybody types, it stays within what people lift.
    expect(
      dumbbell(lifted('thighs_05', row(500, 8)), lifted('chest_04', row(500, 8))),
    ).toBeLessThan(40);
  });

  it.each<[string, (kg: number, one: Exercise, index: number) => number]>([
    ['ten times too much once', (kg, _, index) => (index ? kg : 10 * kg)],
    ['pounds on machines', (kg, one) => (isStack(one) ? 2.2 * kg : kg)],
    ['both dumbbells together', (kg, { dumbbells }) => (dumbbells === 2 ? 2 * kg : kg)],
  ])('is never more than somebody can lift who notes %s', (_, noted) => {
    const loadable = PelaLibrary.all.filter((one) => TavoStartingLoad.profile(one)?.factor);
    let compared = 0;
    for (let seed = 1; seed <= 400; seed++) {
      const { next, pick, whole } = chance(seed);
      const intake = somebody(seed);
      // The standards are set well below what people lift.
      const most = (one: Exercise, reps: number): number => {
        const { anchor, factor } = TavoStartingLoad.profile(one)!;
        const { kg } = TavoStartingLoad.anchorFromProfile(anchor!, logbook([], intake), TODAY)!;
        return (kg / 0.8) * factor * TavoStartingLoad.pct(reps);
      };
      const trained = Array.from({ length: whole(1, 20) }, (_, index) => {
        const one = pick(loadable);
        const kg = noted(most(one, 10) * (0.8 + 0.2 * next()), one, index);
        return lifted(one.id, row(kg, 10), { date: addDays(TODAY, -whole(0, 13)) });
      });
      for (let asked = 0; asked < 20; asked++) {
        const one = pick(loadable);
        const kg = proposed(one.id, intake, ...trained);
        if (!kg) continue;
        compared++;
        expect(kg, `${one.id} for person ${seed}`).toBeLessThanOrEqual(most(one, 10));
      }
    }
    expect(compared).toBeGreaterThan(3000);
  });
});

it('grows its standards with experience', () => {
  for (const columns of Object.values(TavoStartingLoad.ANCHORS)) {
    for (const [untrained = 0, novice = 0, trained = 0] of Object.values(columns)) {
      expect(untrained).toBeGreaterThan(0);
      expect(novice).toBeGreaterThan(untrained);
      expect(trained).toBeGreaterThan(novice);
    }
  }
});

it.each([
  ['bar', [19.9, 24.9, 600], [0, 22.5, 500]],
  ['db', [0.9, 7.9, 11.9, 12], [0, 7, 10, 12]],
  ['stack', [4.9, 14.9], [0, 10]],
  ['plate', [1, 4.9, 90], [0, 2.5, 25]],
  ['kb', [3.9, 11.9], [0, 8]],
  ['ez', [9.9, 12.6], [0, 12.5]],
] as const)('rounds down to what can be set: %s', (unit, raw, expected) => {
  expect(raw.map(TavoStartingLoad.ROUND[unit])).toEqual(expected);
});

it('never hands a beginner a heavy weight', () => {
  const ids = PelaLibrary.all.filter(({ level }) => level === 1).map(({ id }) => id);
  for (const sex of ['female', 'male'] as const) {
    for (const age of [18, 40, 70]) {
      for (const weight of [35, 50, 70, 90, 120, 200, 300]) {
        const person = logbook([], { sex, age, weight });
        for (const id of ids) {
          const estimate = TavoStartingLoad.estimate(person, id, TODAY, exercise(id).min);
          const held = (estimate?.kg ?? 0) * Math.max(1, exercise(id).dumbbells);
          expect(held, `${id}, ${sex}, ${age}, ${weight} kg`).toBeLessThanOrEqual(0.45 * weight);
          expect(held).toBeLessThanOrEqual(44);
        }
      }
    }
  }
});
