import { describe, expect, it } from 'vitest';
import { addDays } from '../ground/days';
import { type Coaching, type Intake, PelaCoachCore } from '../training/plan/coach-core';
import { type HealthProfile, TavoLifeCore, type TrainingPause } from './life-core';

const TODAY = '2025-01-01';
const profile = (changes: Partial<HealthProfile> = {}): { healthProfile: HealthProfile } => ({
  healthProfile: {
    version: 1,
    situation: 'none',
    dueDate: '',
    endedDate: '',
    breastfeeding: 'none',
    checkAfter: '',
    consentAt: TODAY,
    trainingReview: false,
    ...changes,
  },
});
const pause = (changes: Partial<TrainingPause> = {}): { trainingPause: TrainingPause } => ({
  trainingPause: {
    version: 1,
    active: true,
    started: TODAY,
    until: '',
    remind: false,
    token: 'a-1',
    ...changes,
  },
});
const intake = (changes: Partial<Intake> = {}): Intake => ({
  ...PelaCoachCore.defaults(),
  ...changes,
});
const coached = (changes: Partial<Intake>): { coaching: Coaching } => ({
  coaching: { version: 1, complete: true, intake: intake(changes), startDate: TODAY, plans: {} },
});

describe('the situation in the intake', () => {
  it.each([
    [0, 40],
    [1, 39],
    [7, 39],
    [8, 38],
    [59, 31],
    [273, 1],
    [274, 0],
    [-6, 40],
    [-7, 41],
    [-13, 41],
    [-14, 42],
    [-100, 42],
  ])('due in %i days: week %i', (days, week) => {
    const logbook = profile({ situation: 'pregnant', dueDate: addDays(TODAY, days) });
    expect(TavoLifeCore.applyIntake(logbook, intake(), TODAY)).toMatchObject({
      pregnant: true,
      pregnancyWeek: week,
    });
  });

  it.each([
    [30, 0],
    [31, 1],
    [91, 2],
    [92, 3],
    [1095, 35],
    [1096, 36],
    [3000, 36],
  ])('ended %i days ago: %i months', (days, postpartumMonths) => {
    const logbook = profile({ situation: 'recovery', endedDate: addDays(TODAY, -days) });
    expect(TavoLifeCore.applyIntake(logbook, intake(), TODAY)).toMatchObject({ postpartumMonths });
  });

  it('assumes no recovery time, no breastfeeding and no health that was not shared', () => {
    const applied = (changes: Partial<HealthProfile>) =>
      TavoLifeCore.applyIntake(profile(changes), intake({ goal: 'loss' }), TODAY);
    expect(applied({ situation: 'recovery' }).postpartumMonths).toBe(0);
    expect(applied({ situation: 'unknown', breastfeeding: 'unknown' })).toMatchObject({
      medical: true,
      breastfeeding: 'none',
      goal: 'loss',
    });
    expect(applied({ situation: 'pregnant' })).toMatchObject({ pregnancyWeek: 0, goal: 'health' });
  });

  it('returns the same intake when nothing was shared', () => {
    const given = intake();
    expect(TavoLifeCore.applyIntake({}, given)).toBe(given);
  });

  it('lets a pregnancy be recorded by someone who boxes', () => {
    const boxer = intake({
      minutes: [],
      sports: { boxing: [60], kickboxing: [60] },
      weekPreferences: {
        version: 1,
        days: [0, 1],
        fixed: [
          { task: 'sport_boxing_0', weekday: 0 },
          { task: 'sport_walk_0', weekday: 1 },
        ],
        intensities: {},
      },
    });
    const runner = { ...boxer, sports: { ...boxer.sports, running: [30] } };
    const pregnant = profile({ situation: 'pregnant' });
    const [onlyBoxing, alsoRunning] = [boxer, runner].map((one) =>
      PelaCoachCore.validateIntake(TavoLifeCore.applyIntake(pregnant, one, TODAY)),
    );
    expect(onlyBoxing).not.toHaveProperty('sports');
    expect(alsoRunning?.sports).toEqual({ running: [30] });
    expect(alsoRunning?.weekPreferences?.fixed).toEqual([{ task: 'sport_walk_0', weekday: 1 }]);
    expect(boxer.weekPreferences?.fixed).toHaveLength(2);
  });
});

describe('questions about the situation', () => {
  it('knows when to ask again', () => {
    const pregnant = profile({ situation: 'pregnant', checkAfter: '2025-03-29' });
    const due = (on: string) => TavoLifeCore.promptDue(pregnant, on);
    expect([due('2025-03-28'), due('2025-03-29')]).toEqual([false, true]);
    expect(TavoLifeCore.promptDue(profile({ checkAfter: TODAY }), TODAY)).toBe(false);
    const paused = pause({ until: '2025-02-01' });
    expect(TavoLifeCore.pauseDue(paused, '2025-01-31')).toBe(false);
    expect(TavoLifeCore.pauseDue(paused, '2025-02-01')).toBe(true);
    expect(TavoLifeCore.pauseDue(pause(), '2030-01-01')).toBe(false);
    expect(TavoLifeCore.pauseDue(pause({ until: TODAY, active: false }), TODAY)).toBe(false);
  });

  it.each([
    ['nothing stored', coached({ pregnant: true }), false],
    ['none and none', profile(), false],
    ['breastfeeding not shared', profile({ breastfeeding: 'unknown' }), true],
    ['recovering', profile({ situation: 'recovery' }), true],
  ])('automatic calorie targets wait: %s', (_, logbook, expected) => {
    expect(TavoLifeCore.calorieReview(logbook)).toBe(expected);
  });

  it.each([
    ['no logbook', null, false, true],
    ['a man', coached({ sex: 'male' }), false, false],
    ['a man who shared something', { ...coached({ sex: 'male' }), ...profile() }, true, true],
    ['breastfeeding in the intake', coached({ breastfeeding: 'mixed' }), true, true],
  ])('%s: shared and relevant', (_, logbook, shared, relevant) => {
    expect(TavoLifeCore.hasSituation(logbook)).toBe(shared);
    expect(TavoLifeCore.pregnancyRelevant(logbook)).toBe(relevant);
  });

  it('reads the intake while nothing is stored, and hands out a copy of what is', () => {
    expect(TavoLifeCore.health(coached({ postpartumMonths: 0 }))).toMatchObject({
      situation: 'recovery',
      breastfeeding: 'none',
    });
    const stored = profile();
    expect(TavoLifeCore.health(stored)).toEqual(stored.healthProfile);
    expect(TavoLifeCore.health(stored)).not.toBe(stored.healthProfile);
  });
});

describe('who is left in peace', () => {
  const asked = (answers: Record<string, string>) => ({
    onboarding: { version: 1 as const, nutrition: { answers, step: 0 } },
  });
  it.each([
    ['somebody with a plan', coached({}), false],
    ['who told nothing', {}, false],
    ['a condition or an eating disorder', coached({ medical: true }), true],
    ['a girl of 16', coached({ age: 16 }), true],
    ['an adult of 18', coached({ age: 18 }), false],
    ['a pregnancy told to the coach', coached({ pregnant: true }), true],
    ['the time after a pregnancy', profile({ situation: 'recovery' }), true],
    ['breastfeeding', profile({ breastfeeding: 'mixed' }), true],
    ['a situation that is over', profile(), false],
    ['a condition told in unfinished questions', asked({ medical: 'true', age: '30' }), true],
    ['an age that is half typed', asked({ medical: 'false', age: '3' }), false],
    ['a pregnancy that is over since', { ...asked({ pregnant: 'true' }), ...profile() }, false],
  ])('%s', (_, logbook, expected) => {
    expect(TavoLifeCore.leftInPeace(logbook)).toBe(expected);
  });
});

describe('checks', () => {
  it.each([
    ['a situation', profile()],
    ['a due date', profile({ situation: 'pregnant', dueDate: TODAY, checkAfter: TODAY })],
    ['a pause', pause({ until: TODAY })],
    ['nothing', {}],
  ])('accepts %s', (_, logbook) => {
    expect(TavoLifeCore.validate(logbook)).toBe(logbook);
  });

  it.each([
    ['a due date without a pregnancy', profile({ dueDate: TODAY })],
    ['a check after recovery', profile({ situation: 'recovery', checkAfter: TODAY })],
    ['an end date in pregnancy', profile({ situation: 'pregnant', endedDate: TODAY })],
    ['no consent', profile({ consentAt: '' })],
    ['a day that does not exist', profile({ consentAt: '2025-02-30' })],
    ['null', { healthProfile: null as unknown as HealthProfile }],
  ])('refuses %s', (_, logbook) => {
    expect(() => TavoLifeCore.validate(logbook)).toThrow('Ongeldige situatievoorkeuren.');
  });

  it.each([
    ['an end before the start', pause({ until: '2024-12-31' })],
    ['an underscore', pause({ token: 'a_1' })],
    ['a long token', pause({ token: 'a'.repeat(81) })],
    ['null', { trainingPause: null as unknown as TrainingPause }],
  ])('refuses a pause with %s', (_, logbook) => {
    expect(() => TavoLifeCore.validate(logbook)).toThrow('Ongeldige trainingspauze.');
  });
});
