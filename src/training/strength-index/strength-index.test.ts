import { describe, expect, test } from 'vitest';
import { addDays } from '../../ground/days';
import { html } from '../../kit/markup';
import { TrainingCore } from '../../logbook';
import type { ExerciseSet, Logbook, SetRow, StrengthSession } from '../../logbook/types';
import { PelaLibrary } from '../exercises';
import { PelaCoachCore, type PlanItem, type Plans } from '../plan/coach-core';
import { somebody } from '../plan/made-up-people';
import type { Injury } from '../safety/injury-core';
import { type StrengthAnchor, TavoStrengthIndex } from '.';
import { benchmarkHistory } from './overview';

const { autoAnchors, current, pinPlans, recommend, series, start, validate } = TavoStrengthIndex;
const MONDAY = '2026-03-02';
const BEGIN = Date.parse(`${MONDAY}T08:00`);
const at = (week: number, day = 0) => addDays(MONDAY, 7 * week + day);

const anchors = (...ids: string[]): StrengthAnchor[] =>
  ids.map((id) => ({ id, variant: 'standaard', mode: TavoStrengthIndex.autoMode(id) }));
const loaded = anchors('thighs_02', 'chest_01', 'back_01');

function logbook(benchmarks = loaded): Logbook {
  const state = TrainingCore.fresh();
  const intake = { ...PelaCoachCore.defaults(), equipment: ['db', 'bench'] };
  state.coaching = PelaCoachCore.generate(intake, MONDAY);
  return start(state, benchmarks, BEGIN);
}

type Row = [kg: SetRow['kg'], reps: SetRow['reps'], changes?: Partial<SetRow>];
interface Done {
  id: string;
  rows: Row[];
  changes?: Partial<ExerciseSet>;
}

/** Saves a workout of the current period. */
function train(
  state: Logbook,
  date: string,
  sets: Done[],
  changes: Partial<StrengthSession> = {},
): void {
  state.sessions.push({
    id: `session-${state.sessions.length}`,
    plan: 'A',
    date,
    week: 1,
    createdAt: Date.parse(`${date}T20:00`),
    effort: 'goed',
    symptoms: false,
    notes: '',
    duration: 1800,
    sets: sets.map(({ id, rows, changes: other }) => ({
      exercise: id,
      name: id,
      variant: 'standaard',
      min: 8,
      max: 12,
      target: 8,
      hint: '',
      previousKg: '',
      benchmarkPeriod: current(state)?.id,
      rows: rows.map(([kg, reps, flags]) => ({ kg, reps, done: true, ...flags })),
      ...other,
    })),
    ...changes,
  });
}

const legs = (...rows: Row[]): Done => ({ id: 'thighs_02', rows });
const chest = (...rows: Row[]): Done => ({ id: 'chest_01', rows });
const back = (...rows: Row[]): Done => ({ id: 'back_01', rows });

describe('the index', () => {
  test('compares complete weeks with the first one', () => {
    const state = logbook();
    train(state, at(0), [legs([20, 10]), chest([15, 10]), back([40, 10])]);
    train(state, at(1), [legs([25, 10]), chest([15, 10])]);
    train(state, at(2), [legs([22, 10]), chest([15, 12])]);
    train(state, at(2, 4), [back([40, 10], [40, 8])]);
    const weeks = series(state, at(3, 2));
    expect(weeks.map(({ date, matched }) => [date, matched])).toEqual([
      [at(0), 3],
      [at(1), 2],
      [at(2), 3],
      [at(3), 0],
    ]);
    expect(weeks.map(({ strength }) => strength)).toEqual([
      100,
      null,
      expect.closeTo(106.6667, 4),
      null,
    ]);
    expect(weeks[2]?.values).toEqual([220, 180, 360]);
  });

  test('takes the mean over all sets of the week, not over its workouts', () => {
    const state = logbook();
    train(state, at(0), [legs([10, 10], [10, 10], [10, 10])]);
    train(state, at(0, 6), [legs([20, 10])]);
    expect(series(state, at(0, 6))[0]?.values).toEqual([125, null, null]);
  });

  test.each<[string, Done, Partial<StrengthSession>, number | null]>([
    ['two dumbbells', chest([15, 10]), { dumbbellEach: true }, 300],
    ['one dumbbell, long ago', chest([15, 10]), {}, 150],
    ['a warm-up', chest([15, 10, { warmup: true }]), {}, null],
    ['a set not done', chest([15, 10, { done: false }]), {}, null],
    ['no load', chest([0, 10]), {}, null],
    ['no repetitions', chest([15, '']), {}, null],
    ['another variant', { ...chest([15, 10]), changes: { variant: 'smal' } }, {}, null],
    ['no mark', { ...chest([15, 10]), changes: { benchmarkPeriod: undefined } }, {}, null],
    ['a timed set', { ...chest([15, 10]), changes: { timed: true } }, {}, null],
    ['an old set', { ...chest([15, 10]), changes: { legacy: true } }, {}, null],
    ['sample data', chest([15, 10]), { devSample: 'a' }, null],
    ['saved before the period', chest([15, 10]), { createdAt: BEGIN - 1 }, null],
    ['dated before the period', chest([15, 10]), { date: addDays(MONDAY, -1) }, null],
    ['dated tomorrow', chest([15, 10]), { date: at(0, 3) }, null],
  ])('%s', (_, set, changes, value) => {
    const state = logbook();
    train(state, at(0), [set], changes);
    expect(series(state, at(0, 2), current(state))[0]?.values[1]).toBe(value);
  });

  test('counts repetitions where nothing may be added', () => {
    const state = logbook(anchors('thighs_01', 'chest_11', 'back_23'));
    train(state, at(0), [
      {
        id: 'chest_11',
        rows: [
          [0, 12],
          [5, 20],
        ],
      },
    ]);
    expect(series(state, at(0))[0]?.values).toEqual([null, 12, null]);
  });

  test('starts anew with other benchmarks and keeps the earlier period', () => {
    const state = logbook();
    train(state, at(0), [legs([20, 10])]);
    const changed = Date.parse(`${at(1, 2)}T12:00`);
    const next = start(state, anchors('thighs_02', 'chest_01', 'back_09'), changed);
    // Begun under the first period, saved under the second.
    const first = state.strengthIndex!.periods[0]!;
    const mark = { benchmarkPeriod: first.id };
    train(next, at(1, 2), [{ ...legs([30, 10]), changes: mark }]);
    expect(series(next, at(4), first).map(({ values }) => values[0])).toEqual([200, null]);
    expect(series(next, at(1, 3)).map(({ values }) => values[0])).toEqual([null]);
    expect(series(TrainingCore.fresh())).toEqual([]);
  });
});

describe('a measuring period', () => {
  test('goes on with the same benchmarks in another order', () => {
    const state = logbook();
    const same = start(state, [...loaded].reverse(), BEGIN + 1000);
    expect(same).toEqual(state);
    expect(same).not.toBe(state);
  });

  test('frees the exercises of the one before, and starts after it whatever the clock says', () => {
    const state = logbook();
    pinPlans(state.coaching!, PelaCoachCore);
    const next = start(state, anchors('thighs_02', 'chest_01', 'back_09'), BEGIN - 5000);
    expect(next.strengthIndex?.periods.map(({ id }) => id)).toEqual([
      `strength-${BEGIN}`,
      `strength-${BEGIN + 1}`,
    ]);
    expect(next.coaching?.intake.strengthBenchmarks?.[2]?.id).toBe('back_09');
    const locked = Object.values(next.coaching!.plans).flatMap(({ items }) =>
      items.filter((item) => item.locked).map(({ id }) => id),
    );
    expect(new Set(locked)).toEqual(new Set(['thighs_02', 'chest_01']));
    expect(() => TrainingCore.validate(next)).not.toThrow();
  });

  test('keeps the earlier combined index when it is the first', () => {
    const state = TrainingCore.fresh();
    state.coaching = PelaCoachCore.generate(PelaCoachCore.defaults(), MONDAY);
    train(state, at(-2), [legs([50, 10])]);
    train(state, at(-1), [legs([55, 10])]);
    expect(start(state, loaded, BEGIN).strengthIndex?.legacy).toEqual([
      { date: at(-2), strength: 100 },
      { date: at(-1), strength: expect.closeTo(110) },
    ]);
  });

  test('needs a plan, and is one of at most a hundred', () => {
    expect(() => start(TrainingCore.fresh(), loaded)).toThrow(
      'Stel eerst je persoonlijke krachttrainingen in.',
    );
    let state = logbook();
    const others = [anchors('thighs_01', 'chest_01', 'back_01'), loaded];
    for (let count = 1; count < 100; count++) state = start(state, others[(count + 1) % 2]!, BEGIN);
    expect(state.strengthIndex?.periods).toHaveLength(100);
    expect(() => start(state, anchors('thighs_03', 'chest_01', 'back_01'))).toThrow(
      'Ongeldige krachtindexgeschiedenis.',
    );
  });

  test.each<[string, (record: NonNullable<Logbook['strengthIndex']>) => unknown, string]>([
    ['no period', (record) => record.periods.pop(), 'Ongeldige krachtindexgeschiedenis.'],
    [
      'an index of nothing',
      (record) => record.legacy.push({ date: MONDAY, strength: 0 }),
      'Ongeldige krachtindexgeschiedenis.',
    ],
    [
      'the same period twice',
      (record) => record.periods.push(record.periods[0]!),
      'Ongeldige meetperiode.',
    ],
    [
      'a timed benchmark',
      (record) => Object.assign(record.periods[0]!.anchors[0]!, { id: 'abs_15' }),
      'Kies drie verschillende meetoefeningen met een vaste uitvoering.',
    ],
    [
      'two benchmarks for the legs',
      (record) => Object.assign(record.periods[0]!.anchors[1]!, { id: 'glutes_01' }),
      'Kies één meetoefening voor benen, borst en rug.',
    ],
  ])('is refused with %s', (_, spoil, message) => {
    const record = logbook().strengthIndex!;
    expect(validate(record)).toBe(record);
    spoil(record);
    expect(() => validate(record)).toThrow(message);
  });
});

describe('choosing benchmarks', () => {
  const gym = {
    trainingPlace: 'gym' as const,
    gymStyle: 'machines' as const,
    equipment: [...PelaCoachCore.gymEquipment],
  };
  test.each<[string, object, string[]]>([
    ['a beginner at home', {}, ['thighs_01', 'chest_11', 'back_23']],
    ['with dumbbells', { equipment: ['db', 'bench'] }, ['thighs_02', 'chest_01', 'back_09']],
    ['at a pull-up bar', { equipment: ['pullup'] }, ['thighs_01', 'chest_11', 'back_23']],
    [
      'at a pull-up bar, not a beginner',
      { equipment: ['pullup'], experience: 'regular' },
      ['thighs_01', 'chest_11', 'back_17'],
    ],
    ['on machines', gym, ['thighs_05', 'chest_24', 'back_01']],
  ])('%s', (_, changes, ids) => {
    const intake = { ...PelaCoachCore.defaults(), ...changes };
    const chosen = autoAnchors(intake, PelaCoachCore);
    expect(chosen).toEqual(anchors(...ids));
    const mode = ids.includes('chest_11') ? 'body' : 'load';
    expect(chosen?.every((anchor) => anchor.mode === mode)).toBe(true);
  });

  test('is left to the person when nothing fits', () => {
    const intake = PelaCoachCore.defaults();
    expect(autoAnchors(intake, PelaCoachCore, ({ group }) => group !== 'back')).toBeUndefined();
  });

  test('offers what suits the place and the level first', () => {
    const offer = (changes: object, count = 225) =>
      recommend(
        [undefined, ...PelaLibrary.all],
        { ...PelaCoachCore.defaults(), ...changes },
        'chest',
        count,
      );
    const levels = offer({ experience: 'regular' }).map(({ level }) => level);
    expect(levels).toEqual([...levels].sort((a, b) => [2, 1, 3].indexOf(a) - [2, 1, 3].indexOf(b)));
    const free = offer(gym).map(({ apparatus }) => apparatus === 'free');
    expect(free).toEqual([...free].sort());
    expect(free).toContain(true);
    expect(offer({}, 3).map(({ id }) => id)).toEqual(['chest_01', 'chest_11', 'chest_12']);
    expect(offer({}, -1)).toEqual([]);
  });
});

describe('making room in the plans', () => {
  /** Every set takes ten minutes. */
  const rules = {
    availability: () => ({ ok: true }),
    duration: (items: readonly PlanItem[]) => 10 * items.reduce((sum, { sets }) => sum + sets, 0),
    repTarget: () => 9,
  };
  const item = (id: string, locked = false): PlanItem => ({ id, sets: 1, reps: 8, locked });
  const plan = (minutes: number, ...items: PlanItem[]) => ({ title: '', minutes, items });
  function pinned(plans: Plans): string[] {
    const intake = { ...PelaCoachCore.defaults(), strengthBenchmarks: loaded };
    const record = { version: 1, complete: true, startDate: MONDAY, intake, plans } as const;
    return Object.values(pinPlans(record, rules).plans).map(({ items }) =>
      items.map(({ id, locked }) => (locked ? `${id}!` : id)).join(' '),
    );
  }
  const both = [item('thighs_02'), item('chest_01')];

  test.each<[string, Plans, string[]]>([
    [
      'where the same muscles are trained, at their cost',
      { A: plan(90, ...both), B: plan(40, item('back_09'), item('abs_01'), item('back_10', true)) },
      ['thighs_02! chest_01!', 'abs_01 back_10! back_01!'],
    ],
    [
      'else where nothing has to go',
      { A: plan(40, ...both, item('abs_01')), B: plan(30, item('abs_02')) },
      ['thighs_02! chest_01! abs_01', 'abs_02 back_01!'],
    ],
  ])('%s', (_, plans, expected) => {
    expect(pinned(plans)).toEqual(expected);
  });

  test('never at the cost of a locked exercise', () => {
    const full = { A: plan(40, ...both, item('back_09', true), item('abs_01', true)) };
    expect(() => pinned(full)).toThrow(
      'Er is te weinig trainingstijd voor je drie meetoefeningen.',
    );
  });
});

test('a new workout with benchmarks holds nothing of the person yet, for a thousand people', () => {
  let marked = 0;
  const healed: Injury = {
    id: 'schouder',
    region: 'shoulder',
    side: 'both',
    started: at(-9),
    consentAt: at(-9),
    cleared: true,
    needsCare: false,
    ended: at(-1),
    updatedAt: BEGIN,
  };
  for (let seed = 1; seed <= 1000; seed++) {
    const state = TrainingCore.fresh();
    state.coaching = PelaCoachCore.generate(somebody(seed), MONDAY);
    const chosen = autoAnchors(state.coaching.intake, PelaCoachCore);
    if (!chosen || !Object.keys(state.coaching.plans).length) continue;
    const next = start(state, chosen, BEGIN);
    try {
      pinPlans(next.coaching!, PelaCoachCore);
    } catch {
      // No time for all three.
      continue;
    }
    // Every exercise was done before, in another way.
    for (const [index, { items }] of Object.values(next.coaching!.plans).entries()) {
      const sets = items.map(({ id }) => ({ id, rows: [[seed % 2 ? 12 : 0, 9]] as Row[] }));
      const variant = seed % 3 ? 'standaard' : 'smal';
      train(
        next,
        at(-1, index),
        sets.map((set) => ({ ...set, changes: { variant } })),
      );
    }
    // Some had an injury, after which earlier weights aren't taken over.
    if (seed % 5 === 0) next.injuries = { version: 1, entries: [healed] };
    for (const letter of TrainingCore.sessionKeys(next)) {
      const draft = TrainingCore.draft(letter, next, at(0));
      expect(TrainingCore.hasDraftInput(draft)).toBe(false);
      expect(TrainingCore.carryChanged(draft, next)).toBe(false);
      marked += draft.sets.filter(({ benchmarkPeriod }) => benchmarkPeriod).length;
    }
  }
  expect(marked).toBeGreaterThan(500);
});

test('shows earlier periods only when there are some', () => {
  const draw = () => html``;
  const first = logbook();
  expect(benchmarkHistory(first, draw)).toBe(false);
  const second = start(first, anchors('thighs_02', 'chest_01', 'back_02'), BEGIN + 1);
  expect(String(benchmarkHistory(second, draw))).toContain('(1)');
});
