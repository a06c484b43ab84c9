import { describe, expect, it } from 'vitest';
import { addDays } from '../../ground/days';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { type CalorieEstimate, PelaCoachCore } from '../../training/plan/coach-core';
import { chance, somebody } from '../../training/plan/made-up-people';
import { type EnergyIntake, TavoCalorieTarget } from '.';

const TODAY = '2026-03-02';
const {
  bmiOf,
  currentWeight,
  derive,
  floorFor,
  fullIntake,
  latestWeight,
  paceCap,
  paceOf,
  plan,
  route,
  routeFeedback,
  timeline,
  warnings,
} = TavoCalorieTarget;

/** A woman of 80 kg who wants to lose weight, unless told otherwise. */
const person = (changes: object = {}): EnergyIntake => ({
  ...PelaCoachCore.defaults(),
  goal: 'loss',
  weight: 80,
  ...changes,
});
const goal = (kg: number, inDays: number) => ({ kg, date: addDays(TODAY, inDays) });

describe('how fast', () => {
  it.each([
    [{ weight: 45 }, 0.45],
    [{ weight: 80 }, 0.8],
    [{ weight: 120 }, 1],
    [{ postpartumMonths: 1 }, 0.3],
    [{ postpartumMonths: 2 }, 0.8],
    [{ breastfeeding: 'mixed' }, 0.5],
    [{ breastfeeding: 'exclusive', postpartumMonths: 0 }, 0.3],
    [{ breastfeeding: 'exclusive', weight: 45 }, 0.45],
    [{ weight: null }, 0],
  ])('%o: at most %f kg a week', (changes, cap) => {
    expect(paceCap(person(changes))).toBe(cap);
  });

  it.each([
    ['a goal within a week', { milestones: [goal(79.5, 3)] }, { required: 0.5, pace: 0.5 }],
    ['more than 1%', { pace: 0.75, weight: 60 }, { pace: 0.6, notes: ['share'] }],
    ['1% before milk', { breastfeeding: 'mixed', weight: 45 }, { cap: 0.45, notes: ['share'] }],
    [
      'a goal whose day has come',
      { milestones: [goal(75, 0)] },
      { pace: 0.5, required: null, notes: ['overdue'] },
    ],
    [
      'muscle too soon',
      { goal: 'muscle', milestones: [goal(82, 28)] },
      { pace: 0.125, required: 0.5, notes: ['milestone-fast', 'muscle'] },
    ],
  ])('%s', (_, changes, expected) => {
    expect(plan(person(changes), TODAY)).toMatchObject(expected);
  });

  it('knows only three paces and keeps a floor for everyone', () => {
    expect([paceOf({ pace: 0.75 }), paceOf({ pace: 0.6 as 0.5 })]).toEqual([0.75, 0.5]);
    expect(floorFor({ sex: 'unspecified', breastfeeding: 'none' })).toBe(1200);
    expect(floorFor({ sex: 'male', breastfeeding: 'mixed' })).toBe(1800);
    expect(bmiOf(80, 0)).toBeNull();
  });
});

describe('the route', () => {
  it('ends at the target, unless a goal already gets there', () => {
    const milestones = [goal(72, 100), goal(75, 50)];
    const kilos = (targetWeight: number, targetDate?: string) =>
      route(person({ milestones, targetWeight, targetDate }), TODAY).goals.map(({ kg }) => kg);
    expect(kilos(72)).toEqual([75, 72]);
    expect(kilos(70)).toEqual([75, 72, 70]);
    expect(kilos(70, addDays(TODAY, 10))).toEqual([75, 72, 70]);
  });

  it('puts dated goals first and passed ones last, in the direction of travel', () => {
    const milestones = [goal(74, -20), goal(76, -10), goal(78, 30), goal(80, 60)];
    const { open, next, reached } = route(person({ milestones }), TODAY);
    expect(open.map(({ kg }) => kg)).toEqual([78, 76, 74]);
    expect(next).toEqual(goal(78, 30));
    expect(open[1]).toEqual({ kg: 76, date: null, overdue: true });
    expect(reached).toBe(false);
  });

  it('is reached only by a known weight', () => {
    const at = (weight: number | null) => route(person({ weight, milestones: [goal(75, 9)] }));
    expect([at(75).reached, at(null).reached, at(null).open.length]).toEqual([true, false, 1]);
    expect(route(person({ goal: 'health', targetWeight: 70 })).goals).toEqual([]);
  });

  it.each([
    [
      'too fast',
      { milestones: [goal(75, 35)] },
      '75 kg op 6 april 2026 vraagt 1 kg per week. Meer dan 0,8 kg per week (1% van je gewicht) kost spieren en is lastig vol te houden. Haalbaar rond 11 mei 2026, bij 0,5 kg per week.',
    ],
    [
      'too fast after a birth, also while breastfeeding',
      { postpartumMonths: 1, breastfeeding: 'mixed', milestones: [goal(78, 28)] },
      '78 kg op 30 maart 2026 vraagt 0,5 kg per week. Meer dan 0,3 kg per week (zo kort na je zwangerschap) kost spieren en is lastig vol te houden. Haalbaar rond 18 april 2026, bij 0,3 kg per week.',
    ],
    [
      'too fast while breastfeeding',
      { breastfeeding: 'mixed', milestones: [goal(78, 14)] },
      expect.stringContaining('Meer dan 0,5 kg per week (bij borstvoeding) kost'),
    ],
    [
      'limited by weight while breastfeeding',
      {
        breastfeeding: 'exclusive',
        weight: 45,
        height: 150,
        activity: 'active',
        milestones: [goal(43, 14)],
      },
      expect.stringContaining('Meer dan 0,45 kg per week (1% van je gewicht) kost'),
    ],
    [
      'firm',
      { milestones: [goal(77, 35)] },
      '77 kg op 6 april 2026: 0,6 kg per week. Stevig maar haalbaar; iets meer tijd houdt het makkelijker vol.',
    ],
    [
      'realistic muscle',
      { goal: 'muscle', weight: 70, milestones: [goal(72, 182)] },
      '72 kg op 31 augustus 2026: 0,3 kg per maand, realistisch en goed vol te houden.',
    ],
    [
      'undated',
      { targetWeight: 70 },
      '70 kg zonder datum: bij 0,5 kg per week ben je er rond 20 juli 2026.',
    ],
    [
      'passed',
      { milestones: [goal(75, 0)] },
      '75 kg op 2 maart 2026: die datum is voorbij. Kies een nieuwe datum, dan klopt je caloriedoel weer.',
    ],
  ])('is judged: %s', (_, changes, text) => {
    expect(routeFeedback(person(changes), TODAY).map((line) => line.text)).toEqual([text]);
  });

  it('judges a goal from the one before it, and proposes a day that works', () => {
    const milestones = [goal(79, -5), goal(75, 35), goal(74, 49)];
    const lines = routeFeedback(person({ milestones, targetWeight: 73 }), TODAY);
    expect(lines.map(({ level, pace }) => [level, pace])).toEqual([
      ['late', undefined],
      ['fast', 1],
      ['ok', 0.5],
      ['undated', 0.5],
    ]);
    expect(lines[1]?.fix).toBe('2026-05-11');
    // The first goal comes later than was wished, and so does the last.
    expect(lines[3]?.eta).toBe(addDays(TODAY, 93));
    const mended = [goal(79, -5), { kg: 75, date: '2026-05-11' }];
    expect(routeFeedback(person({ milestones: mended }), TODAY)[1]?.level).toBe('ok');
  });

  it('asks nothing of a goal that keeps the weight of the one before', () => {
    const milestones = [goal(76, 70), goal(76, 100), goal(77, 130)];
    const [, held, back] = routeFeedback(person({ milestones }), TODAY);
    expect(held?.text).toMatch(/: 0 kg per week, realistisch/);
    expect(back?.text).toMatch(/: 0 kg per week, realistisch/);
  });

  it('calls no goal realistic that eating enough leaves no room for', () => {
    const frail = { age: 60, weight: 50, height: 155, activity: 'sedentary' };
    const [line] = routeFeedback(person({ ...frail, milestones: [goal(47, 100)] }), TODAY);
    expect(line).toMatchObject({
      level: 'firm',
      text: expect.stringMatching(/minder moeten eten/),
    });
    expect(line?.text).not.toMatch(/realistisch/);
    // Nor for who needs less than the lowest target, and nor a later goal behind an easy one.
    const easy = [goal(49.5, 100), goal(47, 150)];
    for (const changes of [{ age: 74 }, { activity: 'light' }]) {
      const lines = routeFeedback(person({ ...frail, ...changes, milestones: easy }), TODAY);
      expect(lines[1]?.text).toMatch(/minder moeten eten/);
    }
    // A hundredth more than the 0.21 that is left is weeks in a year.
    const close = person({ ...frail, weight: 67, milestones: [goal(56, 350)] });
    expect(routeFeedback(close, TODAY)[0]?.text).toMatch(/ongeveer 0,21 kg per week/);
    // What can't be reached has no day of arrival either.
    const light = { ...frail, activity: 'light', targetWeight: 47 };
    const later = person({ ...light, milestones: [goal(49.5, 30), goal(47, 80)] });
    expect(PelaCoachCore.calories(later, TODAY)).toMatchObject({ deficit: 120, eta: null });
  });

  it('proposes one date for a goal that is too fast, and that date asks for a calm deficit', () => {
    const wish = (targetDate?: string) => person({ weight: 100, targetWeight: 88, targetDate });
    const hurried = wish(addDays(TODAY, 42));
    expect(PelaCoachCore.calories(hurried, TODAY)).toMatchObject({ deficit: 1000, eta: null });
    const calm = wish(routeFeedback(hurried, TODAY)[0]?.fix);
    expect(routeFeedback(calm, TODAY)[0]?.level).toBe('ok');
    expect(PelaCoachCore.calories(calm, TODAY)).toMatchObject({ deficit: 500 });
  });

  it('tells a far date as hardly any deficit, and names no pace for it', () => {
    const far = person({ targetWeight: 79, targetDate: addDays(TODAY, 700) });
    const hardly = expect.stringContaining('nauwelijks een tekort');
    expect(PelaCoachCore.calories(far, TODAY)).toMatchObject({ deficit: 10, reason: hardly });
    expect(routeFeedback(far, TODAY)).toMatchObject([{ level: 'ok', text: hardly }]);
    expect(warnings(far, { today: TODAY })).toEqual([]);
  });

  it('counts whole days without the errors of the computer', () => {
    const [line] = routeFeedback(person({ weight: 64.4, targetWeight: 63.9 }), TODAY);
    expect(line?.eta).toBe(addDays(TODAY, 7));
  });
});

describe('the day it is done', () => {
  const frail = { age: 60, weight: 50, height: 155, activity: 'sedentary', targetWeight: 45 };
  it.each([
    ['nothing changes', { targetWeight: 70 }, 0, null],
    ['the target is behind', { targetWeight: 80 }, -500, null],
    ['there is no target', {}, -500, null],
    ['no date', { targetWeight: 70 }, -500, { pace: 0.5, weeks: 20, eta: '2026-07-20' }],
    [
      'a date that works',
      { targetWeight: 75, targetDate: addDays(TODAY, 100) },
      -350,
      { pace: 0.35, weeks: 14.3, eta: addDays(TODAY, 100) },
    ],
    [
      'a date that the floor makes impossible',
      { ...frail, targetDate: addDays(TODAY, 140) },
      -9,
      { pace: 0.01, weeks: 500, eta: addDays(TODAY, 3500) },
    ],
  ])('%s', (_, changes, adjustment, expected) => {
    expect(timeline(person(changes), adjustment, TODAY)).toEqual(expected);
  });
});

describe('warnings', () => {
  const codes = (changes: object, options = {}) =>
    warnings(person(changes), { today: TODAY, ...options }).map(({ code }) => code);

  it.each([
    [{ pregnant: true, breastfeeding: 'mixed', postpartumMonths: 1 }, ['pregnant']],
    [{ age: 17, medical: true, weight: 50 }, ['young', 'medical', 'current-underweight']],
    [{ postpartumMonths: 1, breastfeeding: 'mixed' }, ['postpartum']],
    [{ breastfeeding: 'mixed', targetWeight: 75 }, ['breastfeeding']],
    [{ targetWeight: 80 }, ['above-current']],
    [{ targetWeight: 50, weight: null }, ['underweight']],
    [{ weight: 120, targetWeight: 60 }, ['long-road']],
    [{ weight: 120, targetWeight: 60, pregnant: true }, ['pregnant']],
    [{ goal: 'muscle', targetWeight: 80 }, ['below-current']],
    [{ goal: 'muscle', weight: 70, targetWeight: 77 }, []],
    [{ goal: 'muscle', weight: 70, targetWeight: 77.5 }, ['muscle-large']],
    [{ goal: 'health', pregnant: true, age: 17, medical: true }, []],
  ])('%o: %j', (changes, expected) => {
    expect(codes(changes)).toEqual(expected);
  });

  it('names the first goal that is too fast and the first that passed', () => {
    const milestones = [goal(79, -9), goal(78, -3), goal(75, 35), goal(70, 40)];
    const target = { targetWeight: 70 };
    expect(codes({ ...target, milestones })).toEqual(['fast-milestone', 'missed-milestone']);
    expect(codes(target, { milestones })).toEqual(['fast-milestone', 'missed-milestone']);
    expect(codes({ ...target, milestones: [] }, { milestones })).toEqual([]);
    expect(codes({ ...target, milestones }, { route: false })).toEqual([]);
    const [fast, late] = warnings(person({ ...target, milestones }), { today: TODAY });
    expect(fast?.text).toMatch(
      /^Je doel van 75 kg op 6 april 2026 vraagt ongeveer 1 kg per week\./,
    );
    expect(late?.text).toMatch(/^Je doel van 79 kg op 21 februari 2026 is verstreken\./);
  });
});

describe('what the logbook knows', () => {
  function logbook(weights: [date: string, kg: number][], changes: object = {}): Logbook {
    const state = TrainingCore.fresh();
    state.weights = weights.map(([date, kg]) => ({ date, kg }));
    state.coaching = PelaCoachCore.generate(person(changes), '2026-01-05');
    return state;
  }

  it('takes the last weigh-in, and passes over a mistyped one', () => {
    const state = logbook([
      ['2026-03-01', 25],
      ['2026-03-03', 79],
      ['2026-02-01', 81],
    ]);
    const { intake } = state.coaching!;
    expect(latestWeight(state, TODAY)).toBe(25);
    expect(currentWeight(state, intake, TODAY)).toBe(80);
    state.profile.startWeight = 82;
    expect(currentWeight(state, intake, TODAY)).toBe(82);
    expect(currentWeight(state, intake, '2026-03-03')).toBe(79);
    state.weights.push({ date: '2026-03-01', kg: Number.NaN });
    expect(latestWeight(state, TODAY)).toBeNull();
  });

  it.each([
    ['loss', { goal: 'loss', targetWeight: 80 }, 85, [79.8, 80.2, 79.9, 80.3], 81.7],
    ['muscle', { goal: 'muscle', targetWeight: 80 }, 75, [80.1, 79.7, 80.2, 79.5], 78.3],
  ])('keeps a reached goal of %s while the weight only swings', (_, aim, start, swings, away) => {
    const state = logbook([['2026-01-06', start]], {
      ...aim,
      weight: start,
      targetDate: '2026-02-01',
    });
    const adjustment = () => (derive(state, TODAY)!.result as CalorieEstimate).adjustment;
    expect(adjustment()).not.toBe(0);
    for (const [index, kg] of swings.entries()) {
      state.weights.push({ date: `2026-02-0${index + 1}`, kg });
      expect(adjustment()).toBe(0);
    }
    state.weights.push({ date: '2026-02-10', kg: away });
    expect(adjustment()).not.toBe(0);
    state.weights.push({ date: '2026-02-11', kg: 80.2 * (away > 80 ? 1 : 0.995) });
    expect(adjustment()).not.toBe(0);
    state.weights.push({ date: '2026-02-12', kg: 80 });
    expect(adjustment()).toBe(0);
    // Nor does a new plan make an old goal a new one.
    state.coaching!.startDate = TODAY;
    expect(adjustment()).toBe(0);
    // Another goal is another matter.
    state.coaching!.intake.targetWeight = away > 80 ? 78 : 82;
    expect(adjustment()).not.toBe(0);
  });

  it('leaves out what belonged to an aim that was given up', () => {
    const result = (changes: object) => {
      const state = logbook([['2026-03-01', 70]], changes);
      state.profile.milestones = [{ date: '2026-01-01', kg: 50 }];
      return derive(state, TODAY)!.result;
    };
    expect(result({ targetWeight: 65 })).toMatchObject({ deficit: 500 });
    expect(result({ goal: 'muscle' })).toMatchObject({ surplus: 250 });
  });

  it.each([
    ['missed', null],
    ['reached', '2026-01-01'],
  ] as const)(
    'a goal that was %s, chosen again without a date, has the date %s',
    (outcome, date) => {
      const state = logbook([['2026-03-01', 70]], { targetWeight: 65, targetDate: null });
      const missed = { kg: 65, date: '2026-01-01' };
      Object.assign(state.profile, {
        milestones: [missed],
        routeEvents: [{ ...missed, outcome, on: '2026-01-02', weight: 70 }],
      });
      const intake = fullIntake(state, state.coaching!.intake, TODAY);
      expect(route(intake, TODAY).goals).toEqual([{ kg: 65, date }]);
    },
  );

  const told = (kg: number, date: string | null, weight: number) =>
    [{ kg, date, outcome: 'reached', on: '2026-01-12', weight }] as const;
  it.each([
    ['set after a lighter day', [goal(80, 60)], []],
    ['that got a new date', [goal(80, 60)], told(80, '2026-02-01', 79.8)],
    [
      'beside a later one for the same kilos',
      [goal(80, 60), goal(80, 90)],
      told(80, goal(80, 90).date, 79.8),
    ],
  ])('has not reached a goal %s', (_, milestones, events) => {
    const state = logbook([
      ['2026-01-06', 83],
      ['2026-01-12', 79.8],
      ['2026-03-01', 81],
    ]);
    Object.assign(state.profile, { milestones, routeEvents: events });
    expect(derive(state, TODAY)!.result).toMatchObject({ deficit: 120 });
  });

  it('has not built up to the weight that was once reached on the way down', () => {
    const weights: [string, number][] = [
      ['2026-01-12', 79.8],
      ['2026-02-20', 79],
    ];
    const state = logbook(weights, { goal: 'muscle', targetWeight: 80 });
    state.coaching!.startDate = '2026-02-20';
    state.profile.routeEvents = [...told(80, null, 79.8)];
    expect(derive(state, TODAY)!.result).toMatchObject({ surplus: 250 });
  });

  it('completes the intake without changing it', () => {
    const state = logbook([['2026-03-01', 78]]);
    state.profile.milestones = [goal(75, 70)];
    state.bodyProgress = { version: 1, enabled: true, model: null, height: 181, measurements: [] };
    const { intake } = state.coaching!;
    const full = fullIntake(state, intake, TODAY);
    expect(full).toMatchObject({ weight: 78, height: 181, milestones: [goal(75, 70)] });
    expect(intake).toMatchObject({ weight: 80, height: 170 });
  });

  it('gives a target, says what is incomplete, or has nothing to say', () => {
    expect(derive(logbook([], { goal: 'strength' }), TODAY)).toMatchObject({
      kcal: 2125,
      incomplete: false,
    });
    expect(derive(logbook([], { activity: null }), TODAY)).toEqual({
      kcal: null,
      result: null,
      incomplete: true,
    });
    expect(derive(logbook([], { medical: true }), TODAY)).toMatchObject({
      kcal: null,
      result: { suggested: null },
      incomplete: false,
    });
    expect(derive(TrainingCore.fresh(), TODAY)).toBeNull();
  });
});

it('proposes nothing unsafe to three thousand people with a route', () => {
  let numbers = 0;
  for (let seed = 1; seed <= 3000; seed++) {
    const { next, whole } = chance(seed);
    const intake = somebody(seed);
    const state = TrainingCore.fresh();
    state.coaching = { version: 1, complete: true, startDate: TODAY, plans: {}, intake };
    if (next() < 0.7) state.weights = [{ date: TODAY, kg: whole(200, 2000) / 10 }];
    if (next() < 0.5) intake.targetDate = addDays(TODAY, whole(-30, 500));
    state.profile.milestones = Array.from({ length: whole(0, 4) }, (_, index) =>
      goal(whole(400, 1500) / 10, whole(-60, 200) + index * 100),
    );
    const full = fullIntake(state, intake, TODAY);
    const found = derive(state, TODAY);
    expect(derive(structuredClone(state), TODAY)).toEqual(found);
    const texts = [
      ...routeFeedback(full, TODAY).map(({ text }) => text),
      ...warnings(full, { today: TODAY }).map(({ text }) => text),
      found?.result?.reason,
    ];
    expect(texts.join(' ')).not.toMatch(/undefined|null|NaN|Infinity|Invalid/);

    const result = found?.result;
    if (!result || result.suggested === null) continue;
    numbers++;
    const weight = full.weight!;
    expect(result.suggested).toBeGreaterThanOrEqual(floorFor(full));
    expect(result.suggested % 25).toBe(0);
    expect(weight / (full.height! / 100) ** 2).toBeGreaterThanOrEqual(18.5);
    expect(result.deficit).toBeLessThanOrEqual(Math.ceil(1000 * paceCap(full)));
    expect(result.surplus).toBeLessThanOrEqual(350);
    if (result.eta) expect(result.eta > TODAY).toBe(true);
    if (full.goal !== 'loss') expect(result.deficit).toBe(0);
    else {
      const aims = [full.targetWeight, ...(full.milestones ?? []).map(({ kg }) => kg)];
      for (const kg of aims) if (kg) expect(bmiOf(kg, full.height)).toBeGreaterThanOrEqual(18.5);
      if (result.notes.includes('floor') && result.deficit > 0)
        expect(result.deficit).toBeGreaterThanOrEqual(100);
    }
    // One screen tells one day on which a goal is reached.
    if (result.eta && result.route.length === 1 && !texts.join(' ').includes('twee jaar')) {
      const told = `rond ${TavoCalorieTarget.dateLabel(result.eta)}`;
      for (const [date] of texts.join(' ').matchAll(/rond \d+ \w+ \d{4}/g)) expect(date).toBe(told);
    }
  }
  expect(numbers).toBeGreaterThan(1000);
});
