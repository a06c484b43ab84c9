import { describe, expect, test } from 'vitest';
import { TrainingCore } from '../app/logbook/core';
import type { Logbook, StrengthSession } from '../app/logbook/types';
import { PelaCoachCore } from './coach-core';
import { type Injury, TavoInjuryCore } from './injury-core';
import { PelaLibrary } from './library';

const shoulder: Injury = {
  id: 'schouder',
  region: 'shoulder',
  side: 'left',
  started: '2026-03-01',
  consentAt: '2026-03-01',
  cleared: true,
  needsCare: false,
  ended: null,
  updatedAt: 1000,
};

function hurt(...entries: Partial<Injury>[]): Logbook {
  const state = TrainingCore.fresh();
  state.injuries = { version: 1, entries: entries.map((entry) => ({ ...shoulder, ...entry })) };
  return state;
}

describe('the record', () => {
  const check =
    (...entries: Partial<Injury>[]) =>
    () =>
      TavoInjuryCore.validate(hurt(...entries).injuries);
  const knee: Partial<Injury> = { id: 'knie', region: 'knee' };

  test('keeps one active injury per region and any number of ended ones', () => {
    expect(check({}, knee, { id: 'vorige', ended: '2026-03-02' })).not.toThrow();
  });

  test.each<Partial<Injury>[][]>([
    [[{}, { id: 'tweede' }]],
    [[{}, { ...knee, id: 'schouder' }]],
    [[{ ended: '2026-02-28' }]],
    [[{ region: 'constructor' as 'knee' }]],
    [[{ id: '' }]],
  ])('refuses %j', (entries) => {
    expect(check(...entries)).toThrow('Ongeldige blessureregistratie.');
  });
});

test('the pain of the intake counts as an injury', () => {
  const state = hurt({}, { id: 'oud', region: 'back', ended: '2026-03-02' });
  const intake = { ...PelaCoachCore.defaults(), pain: ['pelvis' as const], cleared: true };
  state.coaching = PelaCoachCore.generate(intake, '2026-01-01');
  expect(TavoInjuryCore.active(state).map(({ region }) => region)).toEqual(['shoulder', 'hip']);
  expect(TavoInjuryCore.signature(state)).toBe(
    'intake-pelvis:hip:true:false|schouder:shoulder:true:false',
  );
  expect(TavoInjuryCore.paused(state)).toBe(false);
});

test('whoever needs care first does nothing at all', () => {
  const state = hurt({ needsCare: true });
  expect(TavoInjuryCore.paused(state)).toBe(true);
  expect(TavoInjuryCore.conflicts(state, 'calves_01')).toHaveLength(1);
  const plan = { exercises: [TrainingCore.exercises.get('squat2')!] };
  expect(TavoInjuryCore.adapt(state, plan, () => true)).toMatchObject({
    exercises: [],
    injuryPaused: true,
    injuryChanges: [{ from: 'squat2', to: null, regions: ['shoulder'] }],
  });
});

test('an exercise is replaced by the closest one that is free', () => {
  const state = hurt({});
  const planned = ['thighs_18', 'thighs_02', 'thighs_05', 'chest_01'];
  const exercises = planned.map((id) => ({ ...PelaLibrary.byId.get(id)!, sets: 3 }));
  const plan = TavoInjuryCore.adapt(state, { exercises }, ({ level }) => level === 1);
  expect(plan.exercises.map(({ id, sets }) => [id, sets])).toEqual([
    ['thighs_18', 3],
    ['thighs_01', 2],
    ['thighs_09', 2],
  ]);
  expect(plan.injuryChanges?.map(({ from, to }) => [from, to])).toEqual([
    ['thighs_02', 'thighs_01'],
    ['thighs_05', 'thighs_09'],
    ['chest_01', null],
  ]);
});

describe('after an injury', () => {
  const clean = (changes: Partial<StrengthSession> = {}): StrengthSession => {
    const draft = TrainingCore.draft('A', TrainingCore.fresh(), '2026-03-12');
    const sets = draft.sets.map((set) => ({ ...set, rows: [{ kg: 0, reps: 8, done: true }] }));
    return { ...draft, sets, duration: 1800, injuryPreparedAt: 1001, ...changes };
  };

  test.each<[string, Partial<StrengthSession>, boolean]>([
    ['done well', {}, false],
    ['heavy', { effort: 'zwaar' }, true],
    ['with complaints', { symptoms: true }, true],
    ['prepared before it ended', { injuryPreparedAt: 1000 }, true],
    ['dated before it ended', { date: '2026-03-09' }, true],
    ['sample data', { devSample: 'tavomi-sample-v1' }, true],
  ])('a session %s: still cautious is %s', (_, changes, expected) => {
    const state = hurt({ ended: '2026-03-10' });
    expect(TavoInjuryCore.cautious(state, 'incline')).toBe(true);
    state.sessions.push(clean(changes));
    expect(TavoInjuryCore.cautious(state, 'incline')).toBe(expected);
  });
});
