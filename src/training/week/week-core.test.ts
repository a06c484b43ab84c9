/*
 * Checks the proposed week, the validation of preferences and the merging of agenda slots through
 * the exported TavoTrainingWeek. The helper week builds an intake and matching plans from lists of
 * muscle groups, runs suggest, and days reduces the outcome to a weekday per id. Most expectations
 * name an exact score, so a change to a load, a cost or the order of the search shows up here even
 * when the days stay the same.
 */
import { describe, expect, it } from 'vitest';
import type { GroupKey } from '../exercises';
import { type Intake, PelaCoachCore, type Plans } from '../plan/coach-core';
import { TavoStrengthLayout as Split } from '../plan/split-core';
import { TavoTrainingWeek as Week, type WeekPreferences } from './week-core';

/**
 * The same count as in the code under test, from 0 for Monday. Object keys such as dayMinutes use
 * the bare digits.
 */
const [MON, TUE, WED, THU, FRI, SAT, SUN] = [0, 1, 2, 3, 4, 5, 6];
const fullBody = Split.groups;

/**
 * The merge is shallow: a given days list replaces all seven default days and is not added to
 * them.
 */
const preferences = (changes: Partial<WeekPreferences> = {}): WeekPreferences => ({
  ...Week.defaults(),
  ...changes,
});

/** Strength sessions by the groups they train, beside other sports. */
function week(
  sessions: (readonly GroupKey[])[],
  sports: Record<string, number[]> = {},
  changes: Partial<Intake> = {},
  minutes = sessions.map(() => 45),
) {
  // The order of spreading matters: changes comes last and can override anything. Without minutes
  // the spread adds no strength key, so a week of only other sports has no strength session.
  const intake: Intake = {
    ...PelaCoachCore.defaults(),
    minutes,
    sports: { ...(minutes.length && { strength: minutes }), ...sports },
    ...changes,
  };
  const plans: Plans = {};
  sessions.forEach((groups, index) => {
    // One exercise per group gives each named group the full load of 1. The 45 minutes here do not
    // count in the search, which takes its minutes from the intake.
    plans[PelaCoachCore.keys[index]!] = {
      title: 'Kracht',
      minutes: 45,
      items: groups.map((group) => ({ id: `${group}_01`, sets: 3, reps: 8, locked: false })),
    };
  });
  return Week.suggest(intake, plans);
}
const days = (proposal: ReturnType<typeof week>) =>
  Object.fromEntries(proposal.sessions.map(({ id, weekday }) => [id, weekday]));

describe('a proposed week', () => {
  it('spreads a real plan and a run', () => {
    const intake: Intake = {
      ...PelaCoachCore.defaults(),
      equipment: ['db', 'bench'],
      sports: { strength: [30, 30], running: [25] },
    };
    const { plans } = PelaCoachCore.generate(intake, '2026-01-05');
    const proposal = Week.suggest(intake, plans);
    // Monday, Wednesday and Friday lie 2, 2 and, round the weekend, 3 days apart. Two days cost
    // nothing unless recovery is limited, hence the score of 0.
    expect(days(proposal)).toEqual({ A: MON, B: WED, sport_running_0: FRI });
    expect(proposal).toMatchObject({ score: 0, conflicts: [], unplanned: [], outsideDays: [] });
  });

  // The scores can be worked out by hand. Upper and lower share nothing, so Friday beside Saturday
  // costs only the fixed 3 points. A light walk on a strength day costs 4. After bad sleep two
  // pairs lie 2 days apart and share nine groups each: 2 × 4 × 9 = 72.
  it.each([
    [
      'four, upper and lower in turn',
      week([Split.upper, Split.lower, Split.upper, Split.lower]),
      { A: MON, B: WED, C: FRI, D: SAT },
      3,
    ],
    [
      'a walk beside strength',
      week(
        [fullBody, fullBody, fullBody],
        { walk: [30] },
        {
          weekPreferences: preferences({ days: [MON, WED, FRI] }),
        },
      ),
      { A: MON, B: WED, C: FRI, sport_walk_0: MON },
      4,
    ],
    [
      'the weekend off',
      week(
        [fullBody, fullBody, fullBody],
        {},
        {
          weekPreferences: preferences({ preferredOff: [SAT, SUN] }),
        },
      ),
      { A: MON, B: WED, C: FRI },
      0,
    ],
    [
      'Monday and Wednesday off',
      week(
        [fullBody, fullBody, fullBody],
        {},
        {
          weekPreferences: preferences({ preferredOff: [MON, WED] }),
        },
      ),
      { A: TUE, B: THU, C: SAT },
      0,
    ],
    [
      'a short Monday',
      week(
        [fullBody, fullBody],
        {},
        {
          weekPreferences: preferences({ dayMinutes: { 0: 30 } }),
        },
        [45, 30],
      ),
      { A: TUE, B: THU },
      0,
    ],
    [
      'a fixed run',
      week(
        [fullBody, fullBody],
        { running: [25] },
        {
          weekPreferences: preferences({ fixed: [{ task: 'sport_running_0', weekday: TUE }] }),
        },
      ),
      { sport_running_0: TUE, A: THU, B: SAT },
      0,
    ],
    [
      'bad sleep',
      week([fullBody, fullBody, fullBody], {}, { sleep: 'low' }),
      { A: MON, B: THU, C: SAT },
      72,
    ],
    ['good sleep', week([fullBody, fullBody, fullBody]), { A: MON, B: WED, C: FRI }, 0],
  ])('%s', (_, proposal, expected, score) => {
    expect(days(proposal)).toEqual(expected);
    expect(proposal.score).toBe(score);
    // Neighbouring days are no conflict by themselves: the upper and lower case passes with a
    // score of 3.
    expect(proposal.conflicts).toEqual([]);
  });

  it('takes the first of weeks that are equally good', () => {
    // Four hard sessions cannot all keep a day between them in a week of seven. Two boxing pairs
    // at 2 days cost 4 × 4.1 = 16.4 each, rowing at 2 days from boxing 4 × 1.5 = 6, and rowing
    // beside boxing 35 × 1.5 + 3 = 55.5, together 94.3.
    const sports = { rowing: [30], boxing: [30, 30, 30] };
    const proposal = week([], sports, { sleep: 'low' });
    expect(proposal.score).toBe(94.3);
    // Pins which of the equal weeks wins. Changing the order of the trials, or accepting an equal
    // score, could give other days with the same 94.3.
    expect(days(proposal)).toEqual({
      sport_boxing_1: SAT,
      sport_boxing_2: TUE,
      sport_boxing_0: THU,
      sport_rowing_0: MON,
    });
  });

  it('leaves a training that fits nowhere unplanned', () => {
    // Each session of 45 minutes fits in 60, but both together need 90. The second stays without a
    // day and adds the 10,000 points for an unplaced task.
    const onlyMonday = preferences({ days: [MON], dayMinutes: { 0: 60 } });
    const proposal = week([fullBody, fullBody], {}, { weekPreferences: onlyMonday });
    expect(days(proposal)).toEqual({ A: MON, B: null });
    expect(proposal).toMatchObject({ score: 10_000, unplanned: ['B'] });
  });

  it('names trainings that tire the same muscles', () => {
    const twoDays = { weekPreferences: preferences({ days: [MON, TUE] }) };
    const run = { running: [25] };
    // A run shares 1 + 0.8 + 1 = 2.8 with a leg session. On neighbouring days that is 35 × 2.8 + 3
    // = 101 points and a conflict.
    expect(week([Split.lower], run, twoDays)).toMatchObject({
      score: 101,
      conflicts: [{ first: 'A', second: 'sport_running_0', sameDay: false }],
    });
    // The upper body shares nothing with running, so only the 3 points remain and no conflict is
    // named.
    expect(week([Split.upper], run, twoDays)).toMatchObject({ score: 3, conflicts: [] });
    const oneDay = { weekPreferences: preferences({ days: [WED] }) };
    // With one day available both must share it: 180 + 55 × 2.8 = 334.
    expect(week([fullBody], run, oneDay)).toMatchObject({
      score: 334,
      conflicts: [{ first: 'A', second: 'sport_running_0', sameDay: true }],
    });
  });

  // Both sides of the limit of 1.5. A back session also loads the biceps by half, so rowing shares
  // 1 + 0.5 = 1.5 and clashes; calves and abs share 0.7 + 0.7 = 1.4 with kickboxing and do not.
  it.each<[string, GroupKey[], string, boolean]>([
    ['one muscle and a half', ['back'], 'rowing', true],
    ['a little less', ['calves', 'abs'], 'kickboxing', false],
  ])('minds %s that two days in a row share: %s and %s', (_, groups, sport, clash) => {
    const twoDays = { weekPreferences: preferences({ days: [MON, TUE] }) };
    const { conflicts } = week([groups], { [sport]: [30] }, twoDays);
    expect(conflicts).toHaveLength(clash ? 1 : 0);
  });

  it('keeps a fixed day outside the available ones, unless days have limits', () => {
    const sunday = { days: [MON, WED], fixed: [{ task: 'A', weekday: SUN }] };
    const place = (changes: Partial<WeekPreferences>) =>
      week([fullBody], {}, { weekPreferences: preferences({ ...sunday, ...changes }) });
    expect(place({})).toMatchObject({ unplanned: [], outsideDays: ['A'] });
    // Even an empty dayMinutes counts as having limits. The fixed Sunday must then also be in
    // days, and since it is not, the session is left without a day.
    expect(place({ dayMinutes: {} })).toMatchObject({ unplanned: ['A'], outsideDays: [] });
  });

  it('proposes no days for who plans freely, and nothing for who needs advice first', () => {
    const free = { weekPreferences: preferences({ mode: 'flexible' }) };
    const proposal = week([fullBody], { yoga: [60] }, free);
    expect(days(proposal)).toEqual({ A: null, sport_yoga_0: null });
    // The key must be absent, not an empty list: no search has run, so nothing failed to fit.
    expect(proposal).not.toHaveProperty('unplanned');
    expect(week([fullBody], { yoga: [60] }, { age: 17 })).toEqual({
      sessions: [],
      conflicts: [],
      score: 0,
      blocked: true,
    });
    // Strength minutes without any plan also block the proposal.
    expect(week([], {}, {}, [30]).blocked).toBe(true);
  });
});

describe('preferences', () => {
  // The more specific messages are tested before the general one. toThrow accepts part of a
  // message, so the shorter texts match the same general refusal. The name "constructor" checks
  // that an inherited property does not pass for a sport.
  it.each([
    [{ mode: 'loose' }, 'Kies hoe je wilt plannen.'],
    [{ preferredOff: [1, 1] }, 'Controleer je vrije dagen.'],
    [{ dayMinutes: { 7: 30 } }, 'Controleer de tijd per dag.'],
    [{ dayMinutes: { 0: 10 } }, 'Controleer de tijd per dag.'],
    [{ days: [] }, 'Controleer je beschikbare dagen en vaste sportmomenten.'],
    [{ fixed: [{ task: 'run', weekday: 0 }] }, 'Controleer je beschikbare dagen'],
    [{ intensities: { strength: 'hard' } }, 'Controleer je beschikbare dagen'],
    [{ intensities: { constructor: 'hard' } }, 'Controleer je beschikbare dagen'],
  ])('refuses %o', (changes, message) => {
    // Only one field differs from valid defaults, so a refusal can be due to nothing else.
    const weekPreferences = { ...preferences(), ...changes };
    expect(() => Week.validate({ weekPreferences })).toThrow(message);
  });

  // Absent preferences are allowed and stand for the defaults, but null is a wrong value.
  it('refuses null and passes nothing', () => {
    expect(() => Week.validate({ weekPreferences: null })).toThrow('Controleer je beschikbare');
    expect(() => Week.validate({})).not.toThrow();
  });

  it('follow the agenda', () => {
    const intake = {
      weekPreferences: preferences({
        mode: 'flexible',
        days: [MON],
        dayMinutes: { 0: 60, 3: 30 },
        fixed: [
          { task: 'A', weekday: MON },
          { task: 'B', weekday: TUE },
        ],
      }),
    };
    // A is named before and after, so its Monday gives way to Thursday; B is not named and keeps
    // Tuesday. The slot "run" is no task id of the week and must not add Friday to days. Thursday
    // joins the available days and loses its limit of 30 minutes.
    const before = [{ task: 'A', weekday: MON }];
    Week.mergeAgenda(intake, before, [
      { task: 'A', weekday: THU },
      { task: 'run', weekday: FRI },
    ]);
    expect(intake.weekPreferences).toMatchObject({
      mode: 'fixed',
      days: [MON, THU],
      dayMinutes: { 0: 60 },
      fixed: [
        { task: 'B', weekday: TUE },
        { task: 'A', weekday: THU },
      ],
    });
    intake.weekPreferences.mode = 'flexible';
    // With no next slots the mode stays flexible. B was named only before, so it loses its fixed
    // day, while A is untouched.
    Week.mergeAgenda(intake, [{ task: 'B', weekday: TUE }], []);
    expect(intake.weekPreferences).toMatchObject({
      mode: 'flexible',
      fixed: [{ task: 'A', weekday: THU }],
    });
  });
});
