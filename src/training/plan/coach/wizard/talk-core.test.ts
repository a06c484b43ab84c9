/*
 * Tests how the wizard's conversation moves through its stages, survives being left and takes in
 * news from the logbook. Most cases begin with a fresh logbook, make a talk with `begin`, change
 * the draft or the logbook and then look at the stage or the intake that results. The last case
 * calls `chooseSports` directly and checks the fields that have to agree with the chosen sports.
 */
import { describe, expect, it, test } from 'vitest';
import { TrainingCore } from '../../../../logbook';
import type { Logbook } from '../../../../logbook/types';
import { type Goal, PelaCoachCore } from '../../coach-core';
import {
  begin,
  chooseSports,
  goTo,
  healthIn,
  lengths,
  neighbour,
  stageOf,
  stagesOf,
  withHealth,
} from './talk-core';

const everything = { diary: true, recipes: true };
const nothing = { diary: false, recipes: false };

// Nine stages are asked of everybody: 0-0, 0-1, 1, 2, 3, rhythm, 4, 5 and 6. A goal with a target
// adds 0-2 and 0-3, the diary adds one page and the recipes add two, so loss with both rooms makes
// 9 + 2 + 1 + 2 = 14.
test.each<[Goal, typeof everything, number]>([
  ['health', nothing, 9],
  ['strength', nothing, 9],
  ['loss', everything, 14],
  ['muscle', { diary: true, recipes: false }, 12],
])('asks for %s with %o in %i stages', (goal, rooms, count) => {
  expect(stagesOf(goal, rooms)).toHaveLength(count);
});

it('walks through all questions and back', () => {
  const talk = begin(TrainingCore.fresh(), everything);
  talk.intake.goal = 'loss';
  const stages = stagesOf('loss', everything);
  const walked = stages.map((stage) => {
    expect(stageOf(talk)).toBe(stage);
    goTo(talk, neighbour(talk, everything, 1));
    return stage;
  });
  // The last step forward started from '6' as well: `neighbour` stays within the list, so the walk
  // ends there instead of running past it. The way back ends at '0-0' in the same manner.
  expect(stageOf(talk)).toBe('6');
  for (const stage of walked.reverse()) {
    expect(stageOf(talk)).toBe(stage);
    goTo(talk, neighbour(talk, everything, -1));
  }
  expect(stageOf(talk)).toBe('0-0');
});

it('tells how long the sessions of a sport take, also when they differ', () => {
  expect([lengths([30, 30]), lengths([40, 20, 30])]).toEqual(['30 min', '20–40 min']);
});

it('takes over what another device told of a pregnancy and of complaints', () => {
  const logbook = TrainingCore.fresh();
  const talk = begin(logbook, everything);
  // The talk has its own complaint and an agreement with a care provider, so the outcome shows
  // that complaints are joined while `cleared` is taken back.
  Object.assign(talk.intake, { goal: 'loss', pain: ['knee'], cleared: true });
  const before = healthIn(logbook);
  const intake = { ...PelaCoachCore.defaults(), pain: ['back' as const], pregnant: true };
  logbook.coaching = PelaCoachCore.generate(intake, '2026-03-02');
  // `healthIn` gives a string made of the health answers, so a plan with a pregnancy in it must
  // change that string.
  expect(healthIn(logbook)).not.toBe(before);
  expect(withHealth(talk, logbook, everything).intake).toMatchObject({
    pregnant: true,
    pain: ['knee', 'back'],
    cleared: false,
  });
});

describe('a conversation that was left', () => {
  // Stores a talk with some fields replaced and passes the logbook through validation, so that
  // each test starts from a draft in its stored form.
  const left = (changes: object): Logbook => {
    const logbook = TrainingCore.fresh();
    const talk = begin(logbook, everything);
    logbook.onboarding = { version: 1, training: { ...talk, ...changes } };
    return TrainingCore.validate(logbook);
  };

  it('goes on where it was', () => {
    const logbook = left({ step: 4, interlude: '' });
    logbook.onboarding!.training!.intake.age = 44;
    const talk = begin(logbook, everything);
    expect(stageOf(talk)).toBe('4');
    expect(talk.intake.age).toBe(44);
    talk.intake.age = 45;
    // The talk must be a deep copy: a later answer may not reach the stored draft before the talk
    // is kept.
    expect(logbook.onboarding!.training!.intake.age).toBe(44);
  });

  it('ends at the overview when a room behind its page went off', () => {
    // These pages depend on the diary or the recipes, and both are off here. As `interlude` is
    // filled, `begin` goes to '6' and not back to the first question.
    for (const interlude of ['nutrition', 'family', 'food'])
      expect(stageOf(begin(left({ step: 6, interlude }), nothing))).toBe('6');
  });

  it('can use a draft without sports or a week', () => {
    const logbook = left({ step: 5, interlude: '' });
    const { intake } = logbook.onboarding!.training!;
    // Without `sports`, `begin` rebuilds them from `minutes` and `running`, which are still in the
    // draft.
    delete intake.sports;
    delete intake.weekPreferences;
    expect(begin(logbook, nothing).intake).toMatchObject({
      sports: { strength: [30, 30], running: [25] },
      weekPreferences: { version: 1 },
    });
  });

  it('takes the situation as it is now', () => {
    // Part 3 exists for loss but not for health. Once the pregnancy turns the goal into health,
    // stage '0-3' is gone and the talk returns to '0-0'.
    const logbook = left({ step: 0, firstPart: 3 });
    logbook.onboarding!.training!.intake.goal = 'loss';
    logbook.healthProfile = {
      version: 1,
      situation: 'pregnant',
      dueDate: '',
      endedDate: '',
      checkAfter: '',
      breastfeeding: 'none',
      consentAt: '2026-01-01',
      trainingReview: true,
    } as NonNullable<Logbook['healthProfile']>;
    const talk = begin(logbook, nothing);
    expect(talk).toMatchObject({ goalSwitched: true, intake: { goal: 'health', pregnant: true } });
    expect(stageOf(talk)).toBe('0-0');
  });
});

it('keeps the times of sports whose number changes', () => {
  const intake = {
    ...PelaCoachCore.defaults(),
    minutes: [45, 30],
    sports: { strength: [45, 30], running: [40], yoga: [75] },
    openTime: [] as string[],
    missesStrength: true,
  };
  // The third strength session takes over the last known time, 30. Running keeps its 40, walking
  // is new and gets its default twice, and yoga has no count and so disappears.
  chooseSports(intake, { strength: 3, running: 1, walk: 2 });
  expect(intake).toMatchObject({
    minutes: [45, 30, 30],
    sports: { strength: [45, 30, 30], running: [40], walk: [30, 30] },
    openTime: ['walk'],
    running: 1,
  });
  expect(intake.sports).not.toHaveProperty('yoga');
  expect(intake).not.toHaveProperty('missesStrength');
  expect(() => PelaCoachCore.validateIntake(intake)).not.toThrow();
  // Dropping strength has to empty `minutes` too, and an intake without strength sessions must
  // still be valid.
  chooseSports(intake, { walk: 1 });
  expect(intake.minutes).toEqual([]);
  expect(() => PelaCoachCore.validateIntake(intake)).not.toThrow();
});
