/*
 * Exercises the injury rules of training, from the stored record to the plans that come out of it.
 * Logbooks are built either directly from literal entries or through the same upsert, end and
 * agree calls that a person's report would use. Active injuries, including pain named in the
 * coaching intake or an unfinished intake, then decide whether training pauses, which exercises
 * drop out and what replaces them. Ended injuries matter too, because they keep an exercise
 * cautious until a clean session follows. The last test repeats the plan checks over seeded random
 * people, so a failure can be reproduced from its seed.
 */
import { describe, expect, test } from 'vitest';
import { day } from '../../ground/days';
import { TrainingCore } from '../../logbook';
import type { Logbook, StrengthSession } from '../../logbook/types';
import { PelaLibrary } from '../exercises';
import { begin } from '../plan/coach/wizard/talk-core';
import { type PainRegion, PelaCoachCore } from '../plan/coach-core';
import { chance, somebody } from '../plan/made-up-people';
import type { PlannedExercise } from '../preparation-core/plan';
import { jointLoads } from './exercise-joints';
import { type Injury, type InjuryInput, type InjuryRegion, TavoInjuryCore } from './injury-core';

/**
 * Baseline that the tests overlay with partial changes: active, cleared and without need of care,
 * so by itself it rules out shoulder work but does not pause training. The updatedAt of 1000 is
 * the threshold that injuryPreparedAt is compared with further down.
 */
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

/**
 * Entries are written straight into the logbook without going through upsert, so a test can also
 * build records that validation must refuse. Called without arguments it gives an empty register,
 * not a missing one.
 */
function hurt(...entries: Partial<Injury>[]): Logbook {
  const state = TrainingCore.fresh();
  state.injuries = { version: 1, entries: entries.map((entry) => ({ ...shoulder, ...entry })) };
  return state;
}

describe('the record', () => {
  // Returns a function instead of validating at once, because toThrow has to make the call itself
  // to catch the error.
  const check =
    (...entries: Partial<Injury>[]) =>
    () =>
      TavoInjuryCore.validate(hurt(...entries).injuries);
  const knee: Partial<Injury> = { id: 'knie', region: 'knee' };

  test('keeps one active injury per region and any number of ended ones', () => {
    // The third entry is also a shoulder, but it has ended, so it does not clash with the active
    // one.
    expect(check({}, knee, { id: 'vorige', ended: '2026-03-02' })).not.toThrow();
  });

  // In order: two active injuries in one region, one id used for two regions, an end one day
  // before the start of 2026-03-01, and a region name that every plain object inherits, so a
  // lookup that followed the prototype chain would accept it.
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

describe('an injury that two devices edit', () => {
  // The last column holds just what differs from laying the second edit over the first. It is
  // needed where both sides changed the same field: 'both' against 'right' must give 'both', the
  // value passed as the second argument of mergeInput.
  test.each<[string, Partial<Injury>, Partial<Injury>, Partial<Injury>]>([
    ['keeps both changes', { side: 'both' }, { started: '2026-02-20' }, {}],
    ['keeps the later of two answers', { side: 'both' }, { side: 'right' }, { side: 'both' }],
    ['stays on hold after a withdrawn agreement', { side: 'both' }, { cleared: false }, {}],
    ['keeps alarm symptoms', { started: '2026-02-20' }, { needsCare: true }, {}],
    ['lets alarm symptoms be reported', { needsCare: true }, { side: 'right' }, {}],
  ])('%s', (_, here, there, wanted) => {
    const merged = TavoInjuryCore.mergeInput(
      shoulder,
      { ...shoulder, ...here },
      { ...shoulder, ...there },
    );
    const { region, side, started, cleared, needsCare } = {
      ...shoulder,
      ...here,
      ...there,
      ...wanted,
    };
    // The merge yields just the five fields a person can fill in; an id, consentAt or updatedAt in
    // the result would fail this comparison.
    expect(merged).toEqual({ region, side, started, cleared, needsCare });
  });
});

test('the pain of the intake counts as an injury', () => {
  const state = hurt({}, { id: 'oud', region: 'back', ended: '2026-03-02' });
  const intake = { ...PelaCoachCore.defaults(), pain: ['pelvis' as const], cleared: true };
  state.coaching = PelaCoachCore.generate(intake, '2026-01-01');
  // The ended back injury is left out, and the intake's pelvis comes back as the region hip.
  expect(TavoInjuryCore.active(state).map(({ region }) => region)).toEqual(['shoulder', 'hip']);
  // Each part reads id, region, cleared, needsCare. The parts are sorted, so the order in which
  // injuries are stored does not change the signature.
  expect(TavoInjuryCore.signature(state)).toBe(
    'intake-pelvis:hip:true:false|schouder:shoulder:true:false',
  );
  expect(TavoInjuryCore.paused(state)).toBe(false);

  state.coaching = PelaCoachCore.generate({ ...intake, cleared: false }, '2026-01-01');
  expect(TavoInjuryCore.paused(state)).toBe(true);
  // Agreeing has to cover pain from the intake as well, since that is the injury that causes the
  // pause here.
  expect(TavoInjuryCore.paused(TavoInjuryCore.agree(state))).toBe(false);
});

test('complaints told in unfinished questions count until there is a plan', () => {
  const talk = begin(TrainingCore.fresh(), { diary: true, recipes: false });
  // The nose is not a known pain region and must be dropped without disturbing the knee beside it.
  talk.intake = { ...talk.intake, age: 63, pain: ['knee', 'nose' as PainRegion] };
  const state: Logbook = { ...TrainingCore.fresh(), onboarding: { version: 1, training: talk } };
  expect(TavoInjuryCore.active(state).map(({ region }) => region)).toEqual(['knee']);
  expect(TavoInjuryCore.paused(state)).toBe(true);
  expect(TrainingCore.planFor(state, 'A').exercises).toEqual([]);

  const agreed = TavoInjuryCore.agree(state);
  expect(TavoInjuryCore.paused(agreed)).toBe(false);
  expect(
    TrainingCore.planFor(agreed, 'A').exercises.flatMap(({ id }) =>
      TavoInjuryCore.conflicts(agreed, id),
    ),
  ).toEqual([]);
  // Pain from an unfinished intake can be ended too, through an id made of 'intake-' and the
  // region.
  expect(TavoInjuryCore.active(TavoInjuryCore.end(state, 'intake-knee', day()))).toEqual([]);

  // Once a coaching plan exists its own intake counts, here one without pain, even though the
  // unfinished talk in the same logbook still names the knee.
  state.coaching = PelaCoachCore.generate(PelaCoachCore.defaults(), day());
  expect(TavoInjuryCore.active(state)).toEqual([]);
});

test('whoever needs care first does nothing at all', () => {
  const state = hurt({ needsCare: true });
  expect(TavoInjuryCore.paused(state)).toBe(true);
  // An injury that needs care blocks every exercise before its joints are looked at, so a calf
  // exercise conflicts with a shoulder.
  expect(TavoInjuryCore.conflicts(state, 'calves_01')).toHaveLength(1);
  const plan = { exercises: [TrainingCore.exercises.get('squat2')!] };
  // Everything is declared available, yet nothing is substituted: a pause skips the search for
  // replacements, and the change is recorded with a null target.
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
  // The first exercise is free and keeps its 3 sets, while replacements are capped at 2. Exercises
  // already in the plan and replacements already chosen are excluded, so thighs_05 cannot also
  // become thighs_01.
  expect(plan.exercises.map(({ id, sets }) => [id, sets])).toEqual([
    ['thighs_18', 3],
    ['thighs_01', 2],
    ['thighs_09', 2],
  ]);
  // An untouched exercise gets no entry. For chest_01 no candidate in its group passes both the
  // injury and the level 1 condition, so it is left out.
  expect(plan.injuryChanges?.map(({ from, to }) => [from, to])).toEqual([
    ['thighs_02', 'thighs_01'],
    ['thighs_05', 'thighs_09'],
    ['chest_01', null],
  ]);
});

describe('after an injury', () => {
  const clean = (changes: Partial<StrengthSession> = {}): StrengthSession => {
    const draft = TrainingCore.draft('A', TrainingCore.fresh(), '2026-03-12');
    // A weight of 0 still counts as done: the check wants a numeric weight, a whole number of reps
    // above zero and the done mark on every row.
    const sets = draft.sets.map((set) => ({ ...set, rows: [{ kg: 0, reps: 8, done: true }] }));
    return { ...draft, sets, duration: 1800, injuryPreparedAt: 1001, ...changes };
  };

  // Each row after the first breaks one condition of a clean return. Preparation must be strictly
  // later than the injury's updatedAt, so 1001 passes and 1000 does not; the session date may
  // equal the end date, but 2026-03-09 falls before 2026-03-10.
  test.each<[string, Partial<StrengthSession>, boolean]>([
    ['done well', {}, false],
    ['heavy', { effort: 'zwaar' }, true],
    ['with complaints', { symptoms: true }, true],
    ['prepared before it ended', { injuryPreparedAt: 1000 }, true],
    ['dated before it ended', { date: '2026-03-09' }, true],
    ['sample data', { devSample: 'tavomi-sample-v1' }, true],
  ])('a session %s: still cautious is %s', (_, changes, expected) => {
    const state = hurt({ ended: '2026-03-10' });
    // With no sessions yet, the ended shoulder injury alone keeps the exercise cautious, which
    // shows that the session pushed next makes the difference.
    expect(TavoInjuryCore.cautious(state, 'incline')).toBe(true);
    state.sessions.push(clean(changes));
    expect(TavoInjuryCore.cautious(state, 'incline')).toBe(expected);
  });
});

test('a beginner with dumbbells and a bad knee keeps training what the knee allows', () => {
  const state = hurt({ region: 'knee' });
  const intake = { ...PelaCoachCore.defaults(), equipment: ['db', 'bench'] };
  const planned = ['chest_11', 'thighs_02', 'back_10', 'abs_15'];
  const exercises = planned.map(
    (id): PlannedExercise => ({ ...PelaLibrary.byId.get(id)!, sets: 3 }),
  );
  // The caller supplies the limits of level and equipment; adapt adds the joint check itself, so a
  // candidate has to pass both.
  const adapted = TavoInjuryCore.adapt(
    state,
    { exercises },
    (one) => one.level === 1 && PelaCoachCore.availability(one, intake).ok,
  );
  // The starting reps are the replacement's own minimum, not the planned exercise's, and
  // injuryReplacement keeps the id that was planned.
  expect(
    adapted.exercises.map(({ id, sets, initialReps, injuryReplacement }) => [
      ...[id, sets, initialReps, injuryReplacement],
    ]),
  ).toEqual([
    ['chest_07', 2, 8, 'chest_11'],
    ['back_23', 2, 8, 'back_10'],
    ['abs_07', 2, 6, 'abs_15'],
  ]);
  expect(adapted.injuryChanges).toEqual([
    { from: 'chest_11', to: 'chest_07', regions: ['knee'] },
    { from: 'thighs_02', to: null, regions: ['knee'] },
    { from: 'back_10', to: 'back_23', regions: ['knee'] },
    { from: 'abs_15', to: 'abs_07', regions: ['knee'] },
  ]);
});

describe('what the person reports', () => {
  const today = '2026-03-10';
  const input = (changes: Partial<InjuryInput> = {}): InjuryInput => ({
    region: 'knee',
    side: 'left',
    started: '2026-03-05',
    cleared: true,
    needsCare: false,
    ...changes,
  });
  const { upsert, end, active } = TavoInjuryCore;
  /** Someone whose intake names pain, from before injuries were registered. */
  function pained(...pain: PainRegion[]): Logbook {
    const state = TrainingCore.fresh();
    // Cleared is set so that the pain by itself does not pause training; a pause in these tests
    // then comes from the reported injury.
    const intake = { ...PelaCoachCore.defaults(), pain, cleared: true };
    state.coaching = PelaCoachCore.generate(intake, '2026-04-01');
    return state;
  }

  test('is registered, edited in its place and ended for good', () => {
    const before = TrainingCore.fresh();
    const first = upsert(before, input(), null, today);
    const both = upsert(first, input({ region: 'neck' }), null, today);
    // Upsert returns a new logbook and leaves the one it was given unchanged.
    expect(before.injuries).toBeUndefined();
    const { id } = both.injuries!.entries[0]!;
    const edited = upsert(both, input({ side: 'both', needsCare: true }), id, '2026-03-12');
    // The edited knee stays first in the list, and consentAt keeps the day of the first report
    // although the edit was made two days later.
    expect(edited.injuries?.entries).toMatchObject([
      { id, region: 'knee', side: 'both', needsCare: true, consentAt: today, ended: null },
      { region: 'neck' },
    ]);
    expect(TavoInjuryCore.signature(edited)).not.toBe(TavoInjuryCore.signature(both));

    const ended = end(edited, id, '2026-03-12');
    expect(active(ended).map(({ region }) => region)).toEqual(['neck']);
    expect(ended.injuries?.entries[0]).toMatchObject({ ended: '2026-03-12', needsCare: true });
    // An ended injury is closed to both editing and a second ending, each with its own message.
    expect(() => upsert(ended, input(), id, today)).toThrow('Deze blessure is al beëindigd.');
    expect(() => end(ended, id, today)).toThrow('Open de blessure opnieuw.');
    expect(() => TrainingCore.validate(ended)).not.toThrow();
  });

  // Each case spoils one thing. The 200 stored entries have distinct ids and have all ended, so
  // neither a duplicate nor an active clash can cause the refusal: the new entry is one too many.
  // The pelvis case shows that regions are compared after the intake's pain has been translated to
  // hip.
  test.each<[string, () => unknown, string]>([
    [
      'a day to come',
      () => upsert(hurt(), input({ started: '2026-03-11' }), null, today),
      'Kies een geldige startdatum, uiterlijk vandaag.',
    ],
    [
      'no day at all',
      () => upsert(hurt(), input({ started: '' }), null, today),
      'Kies een geldige startdatum, uiterlijk vandaag.',
    ],
    [
      'an unknown injury',
      () => upsert(hurt({}), input(), 'weg', today),
      'Open de blessure opnieuw.',
    ],
    [
      'the same place twice',
      () => upsert(hurt({}), input({ region: 'shoulder' }), null, today),
      'Dit lichaamsdeel staat al bij je actieve blessures. Pas die melding aan.',
    ],
    [
      'a place that the intake names',
      () => upsert(pained('pelvis'), input({ region: 'hip' }), null, today),
      'Dit lichaamsdeel staat al bij je actieve blessures. Pas die melding aan.',
    ],
    [
      'an unknown place',
      () => upsert(hurt(), input({ region: 'toString' as 'hip' }), null, today),
      'Ongeldige blessureregistratie.',
    ],
    [
      'more than is kept',
      () =>
        upsert(
          hurt(...Array.from({ length: 200 }, (_, id) => ({ id: `${id}`, ended: today }))),
          input(),
          null,
          today,
        ),
      'Ongeldige blessureregistratie.',
    ],
    [
      'an end before the start',
      () => end(hurt({}), shoulder.id, '2026-02-28'),
      'Open de blessure opnieuw.',
    ],
  ])('%s is refused', (_, act, message) => {
    expect(act).toThrow(message);
  });

  test('alarm symptoms can be reported although the intake names the same place', () => {
    const state = pained('knee');
    state.injuries = hurt({ region: 'knee' }).injuries;
    // Passing the existing id makes this an edit, so the knee in the intake must not trigger the
    // refusal for a region that is already active.
    const edited = upsert(state, input({ needsCare: true }), shoulder.id, today);
    expect(TavoInjuryCore.paused(edited)).toBe(true);
  });

  test('pain of the intake can be ended, and is remembered', () => {
    const state = pained('pelvis', 'knee');
    const ended = end(state, 'intake-pelvis', today);
    expect(ended.coaching?.intake.pain).toEqual(['knee']);
    expect(state.coaching?.intake.pain).toEqual(['pelvis', 'knee']);
    // The ended pain leaves the intake and becomes a register entry that starts and ends on the
    // same day.
    expect(ended.injuries?.entries).toEqual([
      {
        id: expect.stringMatching(/^[\w-]{36}$/),
        region: 'hip',
        side: 'both',
        started: today,
        consentAt: today,
        cleared: true,
        needsCare: false,
        ended: today,
        updatedAt: expect.any(Number),
      },
    ]);
  });
});

test('two thousand injured people get no exercise that their injuries forbid', () => {
  const day = '2026-03-10';
  const regions = Object.keys(TavoInjuryCore.regions) as InjuryRegion[];
  let adapted = 0;
  for (let seed = 1; seed <= 2000; seed++) {
    const { next, some } = chance(seed);
    const intake = somebody(seed);
    const places = some(regions, 0.15);
    const cleared = next() < 0.9;
    // Using the region as id keeps the ids unique, and one cleared value applies to all registered
    // injuries of this person.
    const state = hurt(...places.map((region) => ({ id: region, region, cleared })));
    state.coaching = PelaCoachCore.generate(intake, '2026-01-05');
    const injuries = TavoInjuryCore.active(state);
    // A leg injury stands for three joints, so it is expanded here before being compared with the
    // loads of an exercise.
    const joints = injuries.flatMap(({ region }) =>
      region === 'leg' ? ['hip', 'knee', 'ankle'] : [region],
    );
    for (const letter of TrainingCore.sessionKeys(state)) {
      const plan = TrainingCore.planFor(state, letter, day);
      // A deep copy must give the same plan, so the outcome may depend on the logbook's contents
      // but not on object identity or an earlier call.
      expect(TrainingCore.planFor(structuredClone(state), letter, day)).toEqual(plan);
      const ids = plan.exercises.map(({ id }) => id);
      expect(new Set(ids).size).toBe(ids.length);
      if (injuries.some((injury) => !injury.cleared)) expect(ids).toEqual([]);
      for (const { id, sets, injuryReplacement } of plan.exercises) {
        const { direct, support } = jointLoads().get(id)!;
        expect([...direct, ...support].filter((joint) => joints.includes(joint))).toEqual([]);
        // The checks below concern replacements alone; exercises kept as planned may have more
        // than two sets.
        if (!injuryReplacement) continue;
        adapted++;
        expect(sets).toBeLessThanOrEqual(2);
        const exercise = PelaLibrary.byId.get(id)!;
        expect(PelaCoachCore.availability(exercise, intake).ok).toBe(true);
        if (intake.age >= 65) expect(exercise.family).not.toMatch(/crunch|situp/);
      }
    }
  }
  // Guards against a hollow pass: with hardly any replacements, the checks after the continue
  // would seldom run.
  expect(adapted).toBeGreaterThan(500);
});
