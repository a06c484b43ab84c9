import { beforeAll, describe, expect, test } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { ExerciseSet, Logbook, SetRow, StrengthSession } from '../../logbook/types';
import { PelaLibrary } from '../exercises';
import { PelaCoachCore } from '../plan/coach-core';
import type { Injury } from '../safety/injury-core';
import type { ExerciseDefinition } from './exercises';

const TODAY = '2026-03-20';
const row: ExerciseDefinition = TrainingCore.exercises.get('lowrow')!;
const core = TrainingCore.exercises.get('kneelift')!;
const pushUp = TrainingCore.exercises.get('incline')!;
const plank: ExerciseDefinition = PelaLibrary.all.find((one) => one.timed)!;

type Row = [kg: SetRow['kg'], reps: SetRow['reps'], done?: boolean];

const setOf = (rows: Row[], changes: Partial<ExerciseSet> = {}): ExerciseSet => ({
  exercise: row.id,
  name: row.name,
  variant: 'standaard',
  min: 8,
  max: 12,
  target: 8,
  hint: '',
  rows: rows.map(([kg, reps, done = true]) => ({ kg, reps, done })),
  previousKg: '',
  ...changes,
});

let count = 0;
const session = (set: ExerciseSet, changes: Partial<StrengthSession> = {}): StrengthSession => ({
  id: `session-${++count}`,
  plan: 'A',
  date: '2026-03-18',
  week: 1,
  createdAt: count,
  effort: 'goed',
  symptoms: false,
  notes: '',
  duration: 1800,
  sets: [set],
  ...changes,
});

/** In week 3 of the fixed plan, unless told otherwise. */
function logbook(sessions: StrengthSession[] = [], startDate = '2026-03-02'): Logbook {
  const state = TrainingCore.fresh();
  state.profile.startDate = startDate;
  state.sessions = sessions;
  return TrainingCore.validate(state);
}

const build = (state: Logbook, exercise = row) => TrainingCore.exerciseSet(state, exercise, TODAY);
const rowsOf = (set: ExerciseSet) => set.rows.map(({ kg, reps }) => [kg, reps]);

describe('taking over the last time', () => {
  const last: Row[] = [
    [40, 10],
    [40, 9],
    [37.5, 8],
  ];

  test('raises the weight when that was chosen and every row was done', () => {
    const state = logbook([session(setOf(last, { nextIncrease: 2.5 }))]);
    const set = build(state);
    expect(rowsOf(set)).toEqual([
      [42.5, 10],
      [42.5, 9],
      [40, 8],
    ]);
    expect(set.rows.some(({ done }) => done)).toBe(false);
    expect(set).toMatchObject({ target: 10, previousKg: 37.5, nextIncrease: 0 });
    expect(set.carry).toMatchObject({ increase: 2.5, sessionId: state.sessions[0]?.id });
    expect(set.hint).toBe(
      'Je keuze van vorige keer: het gewicht is verhoogd. Controleer de ingevulde waarden voor je begint.',
    );
  });

  test('fills a row that was not done from the last one that was', () => {
    const rows: Row[] = [last[0]!, [40, 9, false], last[2]!];
    const set = build(logbook([session(setOf(rows, { nextIncrease: 2.5 }))]));
    expect(rowsOf(set)).toEqual([
      [40, 10],
      [37.5, 8],
      [37.5, 8],
    ]);
    expect(set.carry?.increase).toBe(0);
  });

  test('keeps the advice and the weight after complaints', () => {
    const heavier = setOf(last, { nextIncrease: 2.5 });
    const hint =
      'Vorige keer zwaar of klachten: verlaag de belasting of kies een lichtere variant. Bij terugkerende klachten laat je je beoordelen.';
    const set = build(logbook([session(heavier, { symptoms: true })]));
    expect(set).toMatchObject({ hint, carry: { increase: 0 }, previousKg: 37.5 });
    expect(rowsOf(set)[0]).toEqual([40, 10]);

    // The complaints may have kept every row of the exercise from being done.
    const stopped = session(setOf([[40, '', false]]), { symptoms: true, date: '2026-03-19' });
    stopped.sets.push(setOf([[0, 8]], { exercise: 'squat2' }));
    expect(build(logbook([session(heavier), stopped]))).toMatchObject({
      hint,
      carry: { increase: 0 },
    });
  });

  test.each<[string, string, string, number, RegExp]>([
    ['no heavier after more than two weeks away', '2026-03-05', '2026-03-02', 40, /begin lichter/],
    ['no heavier in a recovery week', '2026-03-18', '2026-01-26', 40, /^Herstelweek/],
  ])('starts %s, and says so', (_, date, startDate, kg, hint) => {
    const before = session(setOf(last, { nextIncrease: 2.5 }), { date });
    const set = build(logbook([before], startDate));
    expect(set).toMatchObject({ hint: expect.stringMatching(hint), carry: { increase: 0 } });
    expect(rowsOf(set)[0]).toEqual([kg, 10]);
  });

  test('raises it after a recovery week, which only puts that choice off', () => {
    // The eighth week begins on 16 March, the ninth on 23 March.
    const chosen = session(setOf(last, { nextIncrease: 2.5 }), { date: '2026-03-13' });
    const light: Row[] = Array(3).fill([35, 8]);
    const during = (changes: Partial<StrengthSession> = {}, set: Partial<ExerciseSet> = {}) =>
      logbook(
        [chosen, session(setOf(light, set), { date: '2026-03-17', ...changes })],
        '2026-01-26',
      );
    const later = (state: Logbook) => TrainingCore.exerciseSet(state, row, '2026-03-24');

    expect(TrainingCore.putOffIncrease(during(), row.id, TODAY)).toBe(2.5);
    expect(rowsOf(build(during()))[0]).toEqual([35, 8]);
    const state = during();
    const set = later(state);
    expect(rowsOf(set)[0]).toEqual([42.5, 10]);
    expect(set.carry).toMatchObject({ increase: 2.5, sessionId: state.sessions[1]!.id });
    expect(TrainingCore.putOffIncrease(during(), row.id, '2026-03-24')).toBe(0);

    expect(rowsOf(later(during({ effort: 'zwaar' })))[0]).toEqual([35, 8]);
    expect(rowsOf(later(during({}, { nextIncrease: 1 })))[0]).toEqual([36, 8]);
  });

  test('stays within 500 kg, rounds to hundredths and fills further rows', () => {
    const heavy = setOf([[499, 8]], { nextIncrease: 2.5 });
    expect(rowsOf(build(logbook([session(heavy)])))).toEqual(Array(3).fill([500, 8]));
    const odd = setOf([[10.1, 8]], { nextIncrease: 0.2 });
    const four = { ...row, sets: 4 };
    expect(rowsOf(build(logbook([session(odd)]), four))).toEqual(Array(4).fill([10.3, 8]));
  });

  test.each<[string, number[], number[], number[], string?]>([
    ['a first set that was far too light', [1, 1, 1], [1, 8, 8], [1, 8, 8], 'shoulders_11'],
    ['a slip at a light weight', [2, 2, 2], [2, 20, 2], [2, 2, 2], 'shoulders_11'],
    ['a slip of ten times', [5, 5, 5], [50, 50, 50], [5, 5, 5]],
    ['a slip in one set', [5, 5, 5], [5, 50, 6], [5, 6, 6]],
    ['what was lifted the time before too', [5, 50, 50], [5, 50, 50], [5, 50, 50]],
    ['a much heavier set that somebody may lift', [2, 2, 2], [20, 20, 20], [20, 20, 20]],
    ['a weight that rose fast', [14, 14, 14], [50, 50, 50], [50, 50, 50]],
  ])('after %s', (_, before, last, next, id = 'shoulders_01') => {
    const press = PelaLibrary.byId.get(id)!;
    const done = (kgs: number[], date: string) =>
      session(
        setOf(
          kgs.map((kg) => [kg, 10]),
          { exercise: press.id },
        ),
        { date },
      );
    const state = logbook([done(before, '2026-03-16'), done(last, '2026-03-18')]);
    const intake = { ...PelaCoachCore.defaults(), age: 62, weight: 70 };
    state.coaching = PelaCoachCore.generate(intake, '2026-03-02');
    const set = build(state, press);
    expect(set.rows.map(({ kg }) => kg)).toEqual(next);
    expect(set.previousKg).toBe(next[2]);
    const draft = { ...TrainingCore.draft('A', state, TODAY), sets: [set] };
    expect([TrainingCore.hasDraftInput(draft), TrainingCore.carryChanged(draft, state)]).toEqual([
      false,
      false,
    ]);
  });

  test('looks at the latest real session up to that day', () => {
    const done = (kg: number, changes: Partial<StrengthSession>, set: Partial<ExerciseSet> = {}) =>
      session(setOf([[kg, 8]], set), changes);
    const state = logbook([
      done(30, { createdAt: 9, id: 'later the same day' }),
      done(20, { createdAt: 5 }),
      done(99, { date: '2026-03-21' }),
      done(99, { date: '2026-03-20', devSample: 'tavomi-sample-v1' }),
      done(99, { date: '2026-03-19' }, { legacy: true }),
      session(setOf([[99, '']]), { date: '2026-03-20' }),
    ]);
    expect(TrainingCore.lastExercise(state, row.id, TODAY)?.session.id).toBe('later the same day');
    expect(TrainingCore.lastExercise(state, 'constructor', TODAY)).toBeNull();
  });

  test('finds the rows that were done when an exercise stands twice in a session', () => {
    const twice = session(setOf([['', '', false]]));
    twice.sets.push(setOf([[40, 8]]));
    expect(rowsOf(build(logbook([twice])))).toEqual(Array(3).fill([40, 8]));
  });
});

describe('advice', () => {
  const top: Row[] = Array(3).fill([20, 12]);
  const earlier = (kg = 20, changes: Partial<StrengthSession> = {}) =>
    session(setOf(Array(3).fill([kg, 12])), { date: '2026-03-16', ...changes });
  const counts: Row[] = [
    [20, 10],
    [20, 10],
    [20, 9],
  ];

  test.each<[string, StrengthSession[], number, RegExp]>([
    ['one more than the lowest count', [session(setOf(counts))], 10, /werk naar 10 herhalingen/],
    [
      'back after a heavy session',
      [session(setOf(counts), { effort: 'zwaar' })],
      8,
      /^Vorige keer/,
    ],
    ['a step up after two at the top', [earlier(), session(setOf(top))], 8, /weer bij 8 reps\./],
    ['no step after another weight', [earlier(22.5), session(setOf(top))], 12, /werk naar 12/],
    ['no step after complaints', [earlier(20, { symptoms: true }), session(setOf(top))], 12, /12/],
    ['going on after 14 days', [session(setOf(counts), { date: '2026-03-06' })], 10, /werk naar/],
    ['a new start after 15', [session(setOf(counts), { date: '2026-03-05' })], 8, /twee weken/],
    ['a first time', [], 8, /^Start licht/],
  ])('%s', (_, sessions, target, hint) => {
    const advice = TrainingCore.recommendation(logbook(sessions), row, TODAY);
    expect(advice.target).toBe(target);
    expect(advice.hint).toMatch(hint);
  });

  test('suits the kind of exercise and the week', () => {
    const hintOf = (state: Logbook, exercise: ExerciseDefinition) =>
      TrainingCore.recommendation(state, exercise, TODAY).hint;
    const twice = (exercise: ExerciseDefinition) =>
      logbook(
        [earlier(), session(setOf(top))].map((one) => ({
          ...one,
          sets: one.sets.map((set) => ({ ...set, exercise: exercise.id })),
        })),
      );
    expect(hintOf(twice(core), core)).toMatch(/één seconde pauze/);
    expect(hintOf(twice(pushUp), pushUp)).toMatch(/moeilijkere variant/);
    expect(hintOf(logbook(), core)).toMatch(/^Begin met de kleinste/);
    expect(hintOf(logbook(), plank)).toMatch(/^Houd de positie/);
    // Eight weeks after the start every exercise gets a lighter week.
    const recovery = logbook([session(setOf(counts))], '2026-01-26');
    expect(TrainingCore.recommendation(recovery, row, TODAY)).toMatchObject({
      target: 8,
      kg: 20,
      hint: expect.stringMatching(/^Herstelweek/),
    });
  });
});

test('more weight is offered only where there is weight to add', () => {
  const may = (exercise: string, kg: SetRow['kg'], timed = false) =>
    TrainingCore.canIncrease({ exercise, timed, rows: [{ kg, reps: 8, done: true }] });
  expect([may('incline', 0), may('incline', 2.5)]).toEqual([false, true]);
  expect([may('lowrow', 0), may('unknown', 0)]).toEqual([true, false]);
  expect([may(plank.id, 0, true), may(plank.id, 5, true)]).toEqual([false, true]);
});

describe('a draft', () => {
  const injury: Injury = {
    id: 'knie',
    region: 'knee',
    side: 'left',
    started: '2026-03-10',
    consentAt: '2026-03-10',
    cleared: true,
    needsCare: false,
    ended: null,
    updatedAt: Date.parse('2026-03-10'),
  };

  test('holds the exercises of the day and counts as untouched', () => {
    const state = logbook([session(setOf([[40, 10]], { nextIncrease: 2.5 }))]);
    const draft = TrainingCore.draft('A', state, TODAY);
    expect(draft).toMatchObject({ plan: 'A', date: TODAY, week: 3, injuryContext: '' });
    expect(draft.sets.map((set) => set.exercise)).toEqual([
      'squat2',
      'lowrow',
      'incline',
      'curl',
      'kneelift',
    ]);
    state.drafts.A = draft;
    expect(() => TrainingCore.validate(state)).not.toThrow();
    expect(TrainingCore.hasDraftInput(draft)).toBe(false);
    expect(TrainingCore.carryChanged(draft, state)).toBe(false);

    state.sessions.push(session(setOf([[45, 8]]), { date: '2026-03-19' }));
    expect(TrainingCore.carryChanged(draft, state)).toBe(true);
  });

  test.each<[string, (set: ExerciseSet) => void]>([
    ['a ticked row', (set) => (set.rows[0]!.done = true)],
    ['a warm-up', (set) => (set.rows[0]!.warmup = true)],
    ['another weight', (set) => (set.rows[1]!.kg = 41)],
    ['an emptied field', (set) => (set.rows[0]!.reps = '')],
    [
      'emptied rows',
      (set) => {
        for (const row of set.rows) Object.assign(row, { kg: '', reps: '' });
      },
    ],
    ['a chosen increase', (set) => (set.nextIncrease = 2.5)],
    ['another variant', (set) => (set.variant = 'alternatief gekozen')],
  ])('has input after %s', (_, change) => {
    const draft = TrainingCore.draft('A', logbook([session(setOf([[40, 10]]))]), TODAY);
    change(draft.sets[1]!);
    expect(TrainingCore.hasDraftInput(draft)).toBe(true);
  });

  test('starts with an estimate for an exercise never done', () => {
    const state = logbook();
    state.coaching = PelaCoachCore.generate(PelaCoachCore.defaults(), '2026-03-02');
    const press = PelaLibrary.byId.get('chest_01')!;
    const set = TrainingCore.exerciseSet(state, press, TODAY);
    expect(set.rows[0]).toEqual({ kg: set.estimate?.kg, reps: set.estimate?.reps, done: false });
    expect(set.estimate).toMatchObject({ source: 'profile' });
    expect(set.rows[1]).toEqual({ kg: '', reps: '', done: false });
    expect(set.previousKg).toBe(set.estimate?.kg);
    const draft = { ...TrainingCore.draft('A', state, TODAY), sets: [set] };
    expect(TrainingCore.hasDraftInput(draft)).toBe(false);
  });

  test('leaves earlier weights and estimates out while an injury asks for care', () => {
    const state = logbook([session(setOf([[40, 10]]))]);
    state.injuries = { version: 1, entries: [injury] };
    const set = build(state);
    expect(set).toMatchObject({ previousKg: 40, hint: expect.stringMatching(/^Begin opnieuw/) });
    expect(set.carry ?? set.estimate).toBeUndefined();
    expect(rowsOf(set)).toEqual(Array(3).fill(['', '']));
  });

  test('with an injury holds only what the injury allows', () => {
    const state = logbook();
    state.coaching = PelaCoachCore.generate(PelaCoachCore.defaults(), '2026-03-02');
    for (const item of state.coaching.plans.A!.items) item.locked = true;
    const healthy = TrainingCore.planFor(state, 'A', TODAY);
    state.injuries = { version: 1, entries: [injury] };
    const plan = TrainingCore.planFor(state, 'A', TODAY);
    expect(healthy.exercises.some(({ id }) => id.startsWith('thighs_'))).toBe(true);
    expect(plan.injuryChanges?.length).toBeGreaterThan(0);
    expect(plan.items?.map(({ id }) => id)).toEqual(plan.exercises.map(({ id }) => id));
    const chosen = plan.exercises.filter(({ injuryReplacement }) => !injuryReplacement);
    expect(chosen.length).toBeGreaterThan(0);
    expect(plan.items?.filter(({ locked }) => locked).map(({ id }) => id)).toEqual(
      chosen.map(({ id }) => id),
    );
    expect(plan.estimated).toBeLessThanOrEqual(healthy.estimated!);

    state.injuries.entries = [{ ...injury, cleared: false }];
    expect(TrainingCore.planFor(state, 'A', TODAY)).toMatchObject({
      exercises: [],
      injuryPaused: true,
      estimated: 0,
    });
  });

  test('of a benchmark counts as untouched too', () => {
    const state = logbook();
    const anchors = (['thighs_01', 'chest_11', 'back_09'] as const).map((id) => ({
      id,
      variant: 'standaard',
      mode: id === 'back_09' ? ('load' as const) : ('body' as const),
    }));
    const period = { id: 'strength-1', startDate: '2026-03-02', startedAt: 1, anchors };
    state.strengthIndex = { version: 1, legacy: [], periods: [period] };
    state.coaching = PelaCoachCore.generate(PelaCoachCore.defaults(), '2026-03-02');
    const draft = TrainingCore.draft('A', state, TODAY);
    const benchmark = draft.sets.find((set) => set.benchmarkPeriod === 'strength-1');
    expect(benchmark?.rows[0]?.kg).toBe(0);
    expect(TrainingCore.hasDraftInput(draft)).toBe(false);
  });
});

describe('plans', () => {
  let state: Logbook;
  beforeAll(() => {
    state = logbook();
    const intake = { ...PelaCoachCore.defaults(), minutes: [30, 30, 30] };
    state.coaching = PelaCoachCore.generate(intake, '2026-03-02');
  });

  test('are the fixed two or the personal ones', () => {
    expect(TrainingCore.sessionKeys(logbook())).toEqual(['A', 'B']);
    expect(TrainingCore.sessionKeys(state)).toEqual(['A', 'B', 'C']);
    const { items = [], exercises, subtitle } = TrainingCore.planFor(state, 'C', TODAY);
    expect(subtitle).toBe(`${items.length} oefeningen · 60 seconden rust`);
    expect(exercises.map(({ sets, initialReps }) => ({ sets, initialReps }))).toEqual(
      items.map(({ sets, reps }) => ({ sets, initialReps: reps })),
    );
  });

  test('can be missing', () => {
    expect(TrainingCore.planFor(state, 'F', TODAY)).toMatchObject({
      title: 'Geen training',
      exercises: [],
    });
    expect(TrainingCore.draft('F', state, TODAY).sets).toEqual([]);
  });

  test('give a session its title, unless it has its own', () => {
    const sets = [setOf([[20, 8]], { exercise: 'chest_01' })];
    expect(TrainingCore.sessionTitle({ title: 'Mijn borstdag', sets })).toBe('Mijn borstdag');
    expect(TrainingCore.sessionTitle({ title: 'Kracht B', sets })).toBe('Borst');
  });
});
