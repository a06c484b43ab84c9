/*
 * Pins down the coach with chosen intakes and hand-written sessions, where the exact exercises,
 * minutes and messages matter. Small helpers fill in what a test doesn't mention. One route takes
 * changed default answers through the generator or the proposal; the other puts a session straight
 * into a record, to validate or rotate what the generator might not make. The expected ids depend
 * on the exercise library, so a change there can alter them while the rules stay the same.
 */
import { describe, expect, it } from 'vitest';
import { addDays } from '../../../ground/days';
import { PelaLibrary } from '../../exercises';
import type { WeekPreferences } from '../../week/week-core';
import type { StrengthLayout } from '../split-core';
import { type Coaching, type Intake, PelaCoachCore, type Plan, type PlanItem } from '.';

/**
 * The rotation tests count from this day: day 55 is the last of the first eight weeks and day 56
 * opens the next block.
 */
const START = '2026-01-05';
/**
 * A change replaces the whole default field, so a given equipment list is complete and isn't added
 * to the default one.
 */
const person = (changes: Partial<Intake> = {}): Intake => ({
  ...PelaCoachCore.defaults(),
  ...changes,
});
const generate = (changes: Partial<Intake> = {}): Coaching =>
  PelaCoachCore.generate(person(changes), START);
const exercise = (id: string) => PelaLibrary.byId.get(id)!;
/** Such as "thighs_01 3x8". */
const written = (plan: { items: PlanItem[] } | null | undefined): string[] =>
  (plan?.items ?? []).map(({ id, sets, reps }) => `${id} ${sets}x${reps}`);
const item = (id: string, sets = 3, reps = 8, locked = false): PlanItem => ({
  id,
  sets,
  reps,
  locked,
});
/**
 * The session goes into the record without passing the generator, so it can hold set counts,
 * titles and ids that validation has to correct or refuse.
 */
const withPlan = (plan: Partial<Plan>, changes: Partial<Intake> = {}): Coaching => ({
  version: 1,
  complete: true,
  intake: person(changes),
  startDate: START,
  plans: { A: { title: 'Mijn training', minutes: 60, items: [], ...plan } },
});

describe('generated sessions', () => {
  it('without equipment', () => {
    const { A, B } = generate().plans;
    expect(written(A)).toEqual([
      'thighs_01 3x8',
      'chest_11 3x8',
      'back_23 3x8',
      'glutes_01 3x8',
      'abs_01 2x6',
      'calves_01 2x10',
    ]);
    expect(PelaCoachCore.duration(A!.items)).toBe(30);
    // Here the two whole-body titles carry a number. With dumbbells and a bench they name biceps
    // and triceps instead, of which A and B each hold one.
    expect([A?.title, B?.title]).toEqual(['Hele lichaam · 1', 'Hele lichaam · 2']);
  });

  it('with dumbbells and a bench', () => {
    const { A, B } = generate({ equipment: ['db', 'bench'] }).plans;
    expect(written(A)).toEqual([
      'thighs_02 3x8',
      'chest_01 3x8',
      'back_09 3x8',
      'glutes_02 3x8',
      'biceps_01 3x10',
    ]);
    expect(written(B)).toEqual([
      'glutes_04 3x8',
      'back_23 3x8',
      'chest_07 3x8',
      'thighs_03 3x8',
      'triceps_10 2x10',
      'abs_01 2x6',
    ]);
    expect([A?.title, B?.title]).toEqual([
      'Hele lichaam · extra biceps',
      'Hele lichaam · extra triceps',
    ]);
  });

  it('keeps to two sets up to twenty minutes', () => {
    // Collects the different set counts of a session: at 20 minutes 2 must be the only one, at 21
    // a 3 must be among them while others may stay at 2.
    const sets = (minutes: number): Set<number> =>
      new Set(generate({ minutes: [minutes] }).plans.A?.items.map((one) => one.sets));
    expect(sets(20)).toEqual(new Set([2]));
    expect(sets(21)).toContain(3);
  });

  it('gives all chosen groups a place before it gives them a third set', () => {
    // The order matters: the first six exercises must follow the groups as they were chosen. Six
    // groups in 30 minutes leave no room for a third set anywhere.
    const groups = ['chest', 'back', 'shoulders', 'thighs', 'glutes', 'calves'] as const;
    const { A } = generate({
      minutes: [30],
      equipment: ['db'],
      strengthLayout: { version: 1, mode: 'custom', sessions: [{ groups: [...groups] }] },
    }).plans;
    expect(A?.items.slice(0, 6).map(({ id }) => exercise(id).group)).toEqual(groups);
    expect(A?.items.every(({ sets }) => sets === 2)).toBe(true);
  });

  it('fills a long session with up to three exercises for a big group', () => {
    const { A } = generate({ minutes: [120], equipment: ['db', 'bench'] }).plans;
    // Twelve is also the limit that the test with many people holds each session to.
    expect(A?.items).toHaveLength(12);
    const thighs = A?.items.filter(({ id }) => exercise(id).group === 'thighs');
    // More than one is required, because the last check of this test looks at the second.
    expect(thighs?.length).toBeGreaterThan(1);
    expect(thighs?.length).toBeLessThanOrEqual(3);
    // The next squat comes first in the pool, but another movement goes before it.
    expect(exercise(thighs![1]!.id).pattern).toBe('hinge');
  });

  it('makes none for someone who needs advice first', () => {
    // The record is still complete and keeps its answers, but it has no sessions at all instead of
    // empty ones. The exercise below needs no equipment, so the need for advice is the sole reason
    // given.
    const record = generate({ age: 17 });
    expect(record).toEqual({
      version: 1,
      complete: true,
      intake: person({ age: 17 }),
      startDate: START,
      plans: {},
    });
    expect(PelaCoachCore.availability(exercise('chest_11'), record.intake).reasons).toEqual([
      'Eerst persoonlijk overleg',
    ]);
  });

  it('holds the benchmark exercises, locked, or says that there is too little time', () => {
    const strengthBenchmarks = ['thighs_09', 'chest_12', 'back_24'].map((id) => ({
      id,
      variant: 'standaard',
      mode: 'body' as const,
    }));
    const { plans } = generate({ strengthBenchmarks });
    const items = Object.values(plans).flatMap((plan) => plan.items);
    // The list must match in length as well, so each benchmark exercise stands exactly once in the
    // whole week, not once in each session.
    for (const { id } of strengthBenchmarks) {
      expect(items.filter((one) => one.id === id)).toMatchObject([{ locked: true }]);
    }
    for (const { items: list, minutes } of Object.values(plans)) {
      expect(PelaCoachCore.duration(list)).toBeLessThanOrEqual(minutes);
    }
    // One session of 15 minutes can't hold all three. The generator then throws instead of quietly
    // leaving a benchmark exercise out.
    expect(() => generate({ strengthBenchmarks, minutes: [15] })).toThrow(
      'Er is te weinig trainingstijd voor je drie meetoefeningen. Voeg tijd of een krachttraining toe.',
    );
  });
});

describe('time', () => {
  // An empty session already counts 7 minutes, so code that compares with the available time has
  // to treat it apart. The rows can't be added up either: four exercises take 24 minutes, not 7 +
  // 4 × 5 = 27.
  it.each([
    [[], 7],
    [[item('chest_11')], 12],
    [[item('chest_08')], 13],
    [[item('abs_15', 3, 30)], 12],
    [['chest_11', 'chest_12', 'back_23', 'thighs_01'].map((id) => item(id)), 24],
    [['chest_11', 'chest_12', 'back_23', 'thighs_01', 'thighs_03'].map((id) => item(id)), 28],
  ])('%#: whole minutes', (items, minutes) => {
    expect(PelaCoachCore.duration(items)).toBe(minutes);
  });
});

describe('which exercises fit', () => {
  // An empty list means that the exercise may be used; otherwise the texts are the ones shown to
  // the user, so their wording and order count.
  const reasons = (id: string, changes: Partial<Intake>): string[] =>
    PelaCoachCore.availability(exercise(id), person(changes)).reasons;

  // The changes are laid over the default answers, so an exercise that needs equipment must have
  // it in its row, or that would be reported as well. The two rows with sit-ups mark the boundary:
  // refused at five months after birth, allowed at six.
  it.each([
    ['what is missing', 'chest_01', {}, ['Dumbbells', 'Vlak bankje']],
    ['an incline bench is a bench too', 'chest_14', { equipment: ['incline'] }, []],
    ['a movable pulley is low and high', 'back_01', { equipment: ['adjustable', 'handle'] }, []],
    [
      'free exercises only',
      'thighs_18',
      { trainingPlace: 'gym', gymStyle: 'free', equipment: ['legext', 'plates'] },
      ['Niet in jouw keuze: vrije oefeningen'],
    ],
    [
      'lying down in pregnancy',
      'glutes_01',
      { pregnant: true, cleared: true },
      ['Niet in dit automatische zwangerschapsschema'],
    ],
    [
      'the belly on a bench in pregnancy',
      'biceps_09',
      { pregnant: true, cleared: true, equipment: ['incline', 'db'] },
      ['Niet in dit automatische zwangerschapsschema'],
    ],
    ['a bird dog in pregnancy', 'back_25', { pregnant: true, cleared: true }, []],
    [
      'sit-ups soon after birth',
      'abs_13',
      { postpartumMonths: 5 },
      ['Eerst herstel en rompcontrole opbouwen'],
    ],
    ['sit-ups later', 'abs_13', { postpartumMonths: 6 }, []],
    [
      'a painful hip',
      'thighs_01',
      { pain: ['pelvis'], cleared: true },
      ['Heup / bekken · betrokken belasting of steun'],
    ],
  ] satisfies [string, string, Partial<Intake>, string[]][])('%s', (_, id, changes, expected) => {
    expect(reasons(id, changes)).toEqual(expected);
  });

  it('offers machines first to who likes them, and none to who trains free', () => {
    const gym: Partial<Intake> = {
      trainingPlace: 'gym',
      equipment: [...PelaCoachCore.gymEquipment],
    };
    const kinds = (gymStyle: 'machines' | 'free'): string[] =>
      PelaCoachCore.candidates(person({ ...gym, gymStyle }), 'back').map((one) => one.apparatus);
    const machines = kinds('machines');
    // The last cable exercise must come before the first free one. A preference for machines
    // changes the order but still offers free exercises: without any, `indexOf` would give -1 and
    // this would fail.
    expect(machines.lastIndexOf('cable')).toBeLessThan(machines.indexOf('free'));
    expect(new Set(kinds('free'))).toEqual(new Set(['free']));
  });
});

describe('rotation', () => {
  // The tests below share this record. Rotation is worked out for a day and not written back, so
  // the stored session remains the one of the first block.
  const record = generate({ equipment: ['db', 'bench'] });
  const on = (day: number) => PelaCoachCore.plan(record, 'A', addDays(START, day))!;

  it('keeps a block the same, then changes two exercises from the end', () => {
    // A day before the start counts as the first block, and day 55 is still in week 8. Day 56 is 8
    // full weeks on and so falls in week 9.
    for (const day of [-10, 0, 55]) {
      expect(on(day)).toMatchObject({ changed: 0, rotation: { start: 1, end: 8 } });
      expect(on(day).items).toEqual(record.plans.A?.items);
    }
    expect(on(-10).week).toBe(1);
    const next = on(56);
    expect(next).toMatchObject({ changed: 2, week: 9, rotation: { start: 9, end: 16 } });

    // Another curl of this level takes longer than the session has, so the walk goes on to the back.
    expect(next.items.map(({ id }) => id)).toEqual([
      'thighs_02',
      'chest_01',
      'back_23',
      'glutes_04',
      'biceps_01',
    ]);
    expect(on(56)).toEqual(next);
    // Each block goes on from the previous one: the fourth exercise is glutes_02 at first,
    // glutes_04 from day 56 and glutes_05 from day 112.
    expect(on(112).items[3]?.id).toBe('glutes_05');
  });

  it('tells which stored exercise one of a later block stands for', () => {
    const stored = (id: string, day = 56) =>
      PelaCoachCore.storedItem(record, 'A', addDays(START, day), id);
    // `toBe` asks for the stored object itself, not a copy that looks the same. In the later block
    // back_23 stands in the place of back_09, the third item.
    expect(stored('back_23')).toBe(record.plans.A?.items[2]);
    expect(stored('thighs_02')).toBe(record.plans.A?.items[0]);
    // On day 0 nothing has rotated yet, so back_23 isn't in the workout and stands for nothing.
    expect(stored('back_23', 0)).toBeUndefined();
    // Rotated out: today nothing in the workout stands for it.
    expect(stored('back_09')).toBeUndefined();
    expect(PelaCoachCore.storedItem(record, 'F', START, 'back_23')).toBeUndefined();
  });

  it('leaves locked exercises, and those without another of the same movement', () => {
    const items = [item('thighs_01'), item('chest_11'), item('abs_15', 3, 15, true)];
    const later = PelaCoachCore.plan(withPlan({ items }), 'A', addDays(START, 56));
    expect(later?.items[2]).toEqual(items[2]);
    // Both exercises that aren't locked changed, so the locked one at the end doesn't use up one
    // of the two changes.
    expect(later?.changed).toBe(2);
    expect(PelaCoachCore.plan(record, 'F', START)).toBeNull();
  });
});

describe('checking a stored plan', () => {
  const setsAfter = (plan: Partial<Plan>): number[] | undefined =>
    PelaCoachCore.validate(withPlan(plan))?.plans.A?.items.map(({ sets }) => sets);
  // The pattern that is brought back to three: 4 sets for thighs_01 and chest_11, 5 for biceps_24.
  // A mix of 4 and 3, or 5 sets for thighs_01, doesn't match it and is kept.
  const fourFour = [item('thighs_01', 4), item('chest_11', 4), item('biceps_24', 5)];

  it('brings the equal high set counts of an earlier generator back to three', () => {
    // Two tests use the same items, so each validates a clone and can't be affected by changes to
    // the other's.
    expect(setsAfter({ items: structuredClone(fourFour) })).toEqual([3, 3, 3]);
    expect(setsAfter({ items: [item('thighs_01', 4), item('chest_11', 3)] })).toEqual([4, 3]);
    expect(setsAfter({ items: [item('thighs_01', 5), item('biceps_24', 5)] })).toEqual([5, 5]);
  });

  it('keeps the sets that a person chose', () => {
    expect(setsAfter({ items: structuredClone(fourFour), ownSets: true })).toEqual([4, 4, 5]);
  });

  it('lets automatic titles follow the exercises, and no others', () => {
    // Without an argument the field is undefined, which must work like false: the title is
    // replaced only when it is explicitly marked as automatic.
    const titleOf = (autoTitle?: boolean) =>
      PelaCoachCore.validate(withPlan({ title: 'Oud', autoTitle, items: [item('abs_01')] }))?.plans
        .A?.title;
    expect([titleOf(true), titleOf(false), titleOf()]).toEqual(['Buik', 'Oud', 'Oud']);
  });

  it.each([
    ['another version', { version: 2 }],
    ['a day that does not exist', { startDate: '2026-02-30' }],
    ['a list of plans', { plans: [] }],
  ])('refuses %s', (_, changes) => {
    // The cast is needed because these records break the type on purpose, as stored data may.
    // Faults in the record as a whole have another message than those inside a session.
    const record = { ...withPlan({}), ...changes } as unknown as Coaching;
    expect(() => PelaCoachCore.validate(record)).toThrow('Ongeldig persoonlijk schema.');
  });

  // Each row spoils one thing in a session that is otherwise accepted. Six sets lie just past the
  // five that validation keeps in the tests above.
  it.each([
    ['an exercise of the starter plans', { items: [item('squat2')] }],
    ['an exercise twice', { items: [item('abs_01'), item('abs_01')] }],
    ['six sets', { items: [item('abs_01', 6)] }],
    ['no repetitions', { items: [item('abs_01', 3, 0)] }],
    ['nineteen exercises', { items: PelaLibrary.all.slice(0, 19).map(({ id }) => item(id)) }],
    ['a long title', { title: 'x'.repeat(81) }],
    ['too little time', { minutes: 14 }],
  ])('refuses a session with %s', (_, changes) => {
    const message = 'Ongeldige training in je schema.';
    expect(() => PelaCoachCore.validate(withPlan(changes))).toThrow(message);
  });

  it('refuses a seventh session', () => {
    // The session itself is valid, so it is the key G, after the six from A to F, that gets it
    // refused.
    const record = { ...withPlan({}), plans: { G: withPlan({}).plans.A } } as Coaching;
    expect(() => PelaCoachCore.validate(record)).toThrow('Ongeldige training in je schema.');
  });

  it('passes no plan', () => {
    expect(PelaCoachCore.validate(null)).toBeNull();
  });
});

describe('repetitions', () => {
  // For strength the level counts: chest_01 has 8 repetitions for a beginner and 6 for a regular
  // trainer, who does 10 of the isolation exercise biceps_01. The goal alone takes chest_01 from 8
  // to 10 for the default level.
  it.each([
    ['strength, beginner', { goal: 'strength' }, 'chest_01', 8],
    ['strength, compound', { goal: 'strength', experience: 'regular' }, 'chest_01', 6],
    ['strength, isolation', { goal: 'strength', experience: 'regular' }, 'biceps_01', 10],
    ['muscle', { goal: 'muscle' }, 'chest_01', 10],
    ['muscle, core', { goal: 'muscle' }, 'abs_01', 6],
    ['muscle, held', { goal: 'muscle' }, 'abs_15', 15],
  ] satisfies [string, Partial<Intake>, string, number][])('%s', (_, changes, id, reps) => {
    expect(PelaCoachCore.repTarget(exercise(id), person(changes))).toBe(reps);
  });

  // Without an intake the advice for thighs_01 is to stop, where a regular trainer is told to go
  // on. The pattern for abs_15 matches nothing but an empty text: that exercise gets no advice
  // about load.
  it.each([
    ['thighs_01', null, /^Zonder gewicht: stop/],
    ['thighs_01', { experience: 'regular' }, /^Zonder gewicht: ga door/],
    ['chest_01', { goal: 'strength', experience: 'beginner' }, /2 tot 3 herhalingen/],
    ['biceps_01', { goal: 'muscle', experience: 'regular' }, /bijna falen/],
    ['chest_01', { goal: 'muscle', experience: 'regular' }, /niet tot falen/],
    ['chest_01', { goal: 'strength', experience: 'experienced' }, /nooit tot falen/],
    ['abs_15', { goal: 'strength', experience: 'experienced' }, /^$/],
  ] satisfies [string, Partial<Intake> | null, RegExp][])(
    'advice for %s, %o',
    (id, intake, text) => {
      expect(PelaCoachCore.loadAdvice(exercise(id), intake)).toMatch(text);
    },
  );
});

describe('around a sore place', () => {
  // Goes through the proposal and not the bare generator, because the remedies are chosen there.
  // The changes come last, so a test can replace the gym, the equipment and the sore shoulder too.
  const sore = (changes: Partial<Intake>) =>
    PelaCoachCore.propose(
      person({
        trainingPlace: 'gym',
        equipment: [...PelaCoachCore.gymEquipment],
        pain: ['shoulder'],
        medicalAdviceAccepted: true,
        ...changes,
      }),
      START,
    );

  it('fills up to three sessions, until the complaint is gone', () => {
    const { record, remedy } = sore({ minutes: [45, 45, 45], experience: 'regular' });
    expect(remedy).toBe('whole-body');
    for (const { items } of Object.values(record.plans)) expect(items.length).toBeGreaterThan(3);
    // The intake of the remedied record still asks for whole-body sessions. A new proposal drops
    // that template first, so the remedy doesn't outlive the complaint.
    const after = PelaCoachCore.propose({ ...record.intake, pain: [] }, START);
    expect([after.remedy, after.record.intake.strengthLayout?.template]).toEqual([
      undefined,
      undefined,
    ]);
  });

  // The extra brackets keep the minutes together as one argument, since `each` spreads the outer
  // list of a row. Both a full gym and a home without equipment must reach three exercises in
  // every session.
  it.each([[[30]], [[30, 30]], [[30, 45, 30]]])('leaves something to come for in %j', (minutes) => {
    for (const changes of [{}, { trainingPlace: 'home' as const, equipment: [] }]) {
      const { plans } = sore({ ...changes, minutes }).record;
      expect(Object.values(plans)).toHaveLength(minutes.length);
      for (const { items } of Object.values(plans)) expect(items.length).toBeGreaterThanOrEqual(3);
    }
  });

  // Both rows come to nine sets for the thighs per session that is left: 18 / 2 and 27 / 3.
  // Dropping the other sessions must not thin these out.
  it.each([
    [4, 2, 18],
    [6, 3, 27],
  ])('keeps the leg sessions of %i as they were', (asked, left, sets) => {
    const { record, remedy } = sore({ minutes: Array(asked).fill(60) });
    const thighs = Object.values(record.plans)
      .flatMap(({ items }) => items)
      .filter(({ id }) => exercise(id).group === 'thighs');
    expect([remedy, record.intake.minutes.length]).toEqual(['fewer', left]);
    expect(thighs.reduce((sum, one) => sum + one.sets, 0)).toBe(sets);
  });

  // Fixes one day for each session by its position, so the first day belongs to A. All seven days
  // stay open, which leaves the fixed days as the only difference between the cases.
  const onDays = (...weekdays: number[]): WeekPreferences => {
    const fixed = weekdays.map((weekday, place) => ({ task: PelaCoachCore.keys[place]!, weekday }));
    return { version: 1, days: [0, 1, 2, 3, 4, 5, 6], fixed, intensities: {} };
  };

  // Half is rounded up, and days of rest go before time. In the first row days 1 and 3 have a day
  // between them and the most time, 120 minutes. In the second the two sessions of 60 lie on days
  // 0 and 1, so 0 and 3 win with 105. In the third, days 6 and 0 are neighbours, and 0, 2 and 5 is
  // the first choice of three without any.
  it.each([
    ['the longest', [45, 60, 45, 60], [0, 1, 2, 3], [1, 3]],
    ['those with a day of rest between them', [60, 45, 60, 45], [0, 3, 1, 4], [0, 3]],
    ['three of five, over Sunday too', [60, 60, 60, 60, 60], [0, 2, 3, 5, 6], [0, 2, 5]],
  ])('gathers what a wrist leaves of the week in %s', (_, minutes, days, left) => {
    const { record, remedy } = sore({
      pain: ['wrist'],
      minutes,
      weekPreferences: onDays(...days),
    });
    expect(remedy).toBe('fewer');
    // The sessions that are left get new letters from A on: in the first row B and D become A and
    // B, and their fixed days must move along with them.
    expect(record.intake.weekPreferences).toEqual(onDays(...left));
    for (const { items } of Object.values(record.plans)) {
      // Each session must train the same five groups, which shows that they became whole-body
      // sessions and aren't the remains of a split.
      const groups = new Set(items.map(({ id }) => exercise(id).group));
      expect(groups).toEqual(new Set(['thighs', 'back', 'glutes', 'abs', 'calves']));
      expect(items.length).toBeGreaterThan(4);
    }
  });

  it('forgets nothing that was asked for, nor what was changed since', () => {
    const { record } = sore({
      pain: ['wrist'],
      minutes: [60, 60, 60, 60],
      weekPreferences: onDays(0, 2, 3, 5),
    });
    // This is the record's own intake and not a copy, so the changes below land in the record that
    // is read back later.
    const { intake } = record;
    expect(intake.minutes).toEqual([60, 60]);
    // Another time in the plan editor, another day in the agenda.
    intake.minutes[1] = 45;
    intake.weekPreferences!.fixed[1]!.weekday = 4;
    PelaCoachCore.validate(record);
    // The two dropped sessions return with their 60 minutes, while the 45 set since then is kept.
    // The order of the sessions isn't part of the promise, hence the sorting and the sets.
    const { minutes, weekPreferences: week } = PelaCoachCore.asAsked(record);
    expect(minutes.toSorted()).toEqual([45, 60, 60, 60]);
    expect(new Set(week?.fixed.map(({ task }) => task))).toEqual(new Set('ABCD'));
    expect(week?.fixed.map(({ weekday }) => weekday)).toContain(4);
  });

  it('keeps a split of somebody’s own for when it can be trained again', () => {
    const intake = person({ minutes: [45, 45] });
    // Fills the layout of this intake in place. The intake serves only to obtain that split, which
    // is then given to someone with a sore shoulder.
    PelaCoachCore.layout.apply(intake, 'upperLower');
    const { strengthLayout } = intake;
    const { record, remedy } = sore({ minutes: [45, 45], strengthLayout });
    // The plans were made with a changed layout. The chosen one is kept beside session A, from
    // which it can be read back unchanged.
    expect([remedy, PelaCoachCore.asAsked(record).strengthLayout]).toEqual([
      'whole-body',
      strengthLayout,
    ]);
  });

  it('leaves four short sessions that are half full, when half of them would hold less', () => {
    // Halving is taken only if it leaves no more poor sessions than there were and none of them
    // empty. Otherwise sessions that all hold something are returned as they are, without a
    // remedy.
    const made = sore({ pain: ['knee'], age: 70, minutes: [30, 30, 30, 30] });
    expect([made.remedy, Object.keys(made.record.plans)]).toEqual([undefined, [...'ABCD']]);
  });

  it('calls calves and a crunch no training, unless somebody chose them', () => {
    // Puts the exercises of the whole week in one list, so an empty list means that the sessions
    // hold nothing, not that there are none.
    const left = (changes: Partial<Intake>) =>
      Object.values(sore({ pain: ['shoulder', 'knee'], ...changes }).record.plans).flatMap(
        ({ items }) => items,
      );
    // When calves and abs are all that is left, the proposal empties the sessions instead of
    // offering those. This holds on both sides of the limit of three sessions.
    expect(left({ minutes: [45, 45] })).toEqual([]);
    expect(left({ minutes: [45, 45, 45, 45] })).toEqual([]);
    // A split of one's own skips that rule, so the single session keeps its two exercises.
    const sessions = [{ groups: ['calves', 'abs'] }] satisfies StrengthLayout['sessions'];
    const strengthLayout = { version: 1, mode: 'custom', sessions } as const;
    expect(left({ minutes: [45], strengthLayout })).toHaveLength(2);
  });
});

it('takes push-ups over the floor out of a plan from before a pregnancy', () => {
  // The session is asked for one day after the start, well within the first block, so a changed
  // exercise can't come from rotation.
  const record = PelaCoachCore.generate(PelaCoachCore.defaults(), '2026-03-02');
  const ids = () => PelaCoachCore.plan(record, 'A', '2026-03-03')!.items.map(({ id }) => id);
  // Locked exercises stay out of rotation, so this also shows that a lock doesn't keep an exercise
  // that no longer fits the answers.
  record.plans.A!.items = ['chest_11', 'thighs_01'].map((id) => ({
    id,
    sets: 3,
    reps: 8,
    locked: true,
  }));
  expect(ids()).toEqual(['chest_11', 'thighs_01']);
  // Only the answers change; the stored items stay as they were. The replacement is worked out
  // when the session is asked for, which is why `ids` is a function.
  Object.assign(record.intake, { pregnant: true, cleared: true });
  expect(ids()).toEqual(['chest_13', 'thighs_01']);
  // The replacement must lead back to the stored push-up, so that what is done with chest_13 can
  // be tied to the item in the plan.
  expect(PelaCoachCore.storedItem(record, 'A', '2026-03-03', 'chest_13')?.id).toBe('chest_11');
});
