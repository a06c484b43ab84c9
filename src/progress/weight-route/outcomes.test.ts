import { expect, test } from 'vitest';
import { addDays } from '../../ground/days';
import { TavoLifeCore } from '../../life/life-core';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { reachedGoals } from '../../nutrition/energy/known';
import { PelaCoachCore } from '../../training/plan/coach-core';
import type { Intake } from '../../training/plan/coach-core/types';
import { achievable, check, correctWeighIns, moveGoal, record } from './outcomes';

type Weighed = Record<string, number>;
function person(
  goals: readonly (readonly [date: string, kg: number])[],
  weighed: Weighed,
  {
    startWeight = 86 as number | null,
    ...intake
  }: Partial<Intake> & { startWeight?: number | null } = {},
): Logbook {
  const logbook = TrainingCore.fresh();
  const all = { ...PelaCoachCore.defaults(), goal: 'loss' as const, weight: null, ...intake };
  logbook.coaching = { intake: all, startDate: '2026-01-01' } as never;
  const milestones = goals.map(([date, kg]) => ({ date, kg }));
  logbook.profile = { startDate: '2026-01-01', startWeight, milestones };
  logbook.weights = Object.entries(weighed).map(([date, kg]) => ({ date, kg }));
  return logbook;
}
const found = (logbook: Logbook, today: string) =>
  check(logbook, today).map(({ kg, outcome, weight, early }) => [kg, outcome, weight, early]);

test.each<[string, Weighed, string, unknown[]]>([
  ['on its date', { '2026-03-01': 79.6 }, '2026-03-01', ['reached', 79.6, 0]],
  ['early', { '2026-02-20': 79.6 }, '2026-02-20', ['reached', 79.6, 9]],
  ['too late', { '2026-03-05': 79.6 }, '2026-03-05', ['missed', 79.6, undefined]],
  [
    'in time, whatever came later',
    { '2026-03-01': 80, '2026-03-04': 81 },
    '2026-03-05',
    ['reached', 80, 0],
  ],
  [
    'only for a while',
    { '2026-02-01': 80, '2026-02-20': 81 },
    '2026-03-05',
    ['missed', 81, undefined],
  ],
  [
    'by an impossible weight',
    { '2026-02-20': 82, '2026-03-01': 28 },
    '2026-03-02',
    ['missed', 82, undefined],
  ],
  ['never weighed', {}, '2026-03-02', ['missed', null, undefined]],
])('80 kg by the 1st of March, %s', (_, weighed, today, outcome) => {
  expect(found(person([['2026-03-01', 80]], weighed), today)).toEqual([[80, ...outcome]]);
});

test('nothing is told before its date, for another aim, or of a goal that lay behind', () => {
  const goal = [['2026-03-01', 80]] as const;
  expect(found(person(goal, { '2026-02-01': 82 }), '2026-03-01')).toEqual([]);
  expect(found(person(goal, { '2026-02-01': 79 }, { goal: 'health' }), '2026-03-09')).toEqual([]);
  const lighter = person(goal, { '2026-02-01': 70 }, { startWeight: 70 });
  expect(found(lighter, '2026-02-01')).toEqual([]);
  expect(found(lighter, '2026-03-02')).toEqual([[80, 'missed', 70, undefined]]);
});

test('a pregnancy reaches no goal and misses no date', () => {
  const intake = { goal: 'muscle' as const, targetWeight: 65, startWeight: null };
  const logbook = person([['2026-03-01', 64]], { '2026-01-02': 62, '2026-04-01': 75.5 }, intake);
  const tell = (situation: 'recovery' | 'none', consentAt: string) => {
    const health = { ...TavoLifeCore.health(logbook), breastfeeding: 'none' as const };
    logbook.healthProfile = { ...health, situation, consentAt };
    return found(logbook, '2026-08-01');
  };
  expect(found(logbook, '2026-08-01')).toContainEqual([65, 'reached', 75.5, null]);
  expect(tell('recovery', '2026-04-02')).toEqual([]);
  expect(tell('none', '2026-06-01')).toEqual([]);
  // Whoever gets there by training is told.
  logbook.weights.push({ date: '2026-06-20', kg: 64.4 }, { date: '2026-07-20', kg: 65.2 });
  expect(found(logbook, '2026-08-01')).toEqual([[65, 'reached', 65.2, null]]);
});

test('a goal that was told stays reached while the weight swings; a new one starts from the last weigh-in', () => {
  const logbook = person([['2026-03-01', 80]], { '2026-02-01': 79.8 });
  record(logbook, check(logbook, '2026-02-01'));
  logbook.weights.push({ date: '2026-02-05', kg: 80.9 });
  const reached = () => reachedGoals(logbook, logbook.coaching!.intake, '2026-02-05');
  expect(reached()).toEqual([80]);
  logbook.profile.milestones = [{ date: '2026-04-01', kg: 80 }];
  expect([reached(), found(logbook, '2026-02-05')]).toEqual([[], []]);
});

test('a target without a date can be reached and never missed; each outcome is noted once', () => {
  const logbook = person([['2026-02-01', 80]], { '2026-02-01': 81 }, { targetWeight: 75 });
  expect(found(logbook, '2026-06-01')).toEqual([[80, 'missed', 81, undefined]]);
  record(logbook, check(logbook, '2026-06-01'));
  logbook.weights.push({ date: '2026-06-02', kg: 74.8 });
  expect(found(logbook, '2026-06-02')).toEqual([[75, 'reached', 74.8, null]]);
  const noted = { kg: 90, date: null, outcome: 'reached', on: '2026-01-01' } as const;
  logbook.profile.routeEvents = Array.from({ length: 200 }, () => noted);
  record(logbook, check(logbook, '2026-06-02'));
  expect(logbook.profile.routeEvents).toHaveLength(200);
  expect(logbook.profile.routeEvents.at(-1)).toMatchObject({ kg: 75, weight: 74.8 });
});

test.each<[string, Logbook, number, number | null, string]>([
  ['to gain 3 kg', person([], { '2026-03-01': 67 }, { goal: 'muscle' }), 70, 67, '2026-10-01'],
  ['to lose 2 kg', person([], { '2026-03-01': 90 }), 88, 90, '2026-04-02'],
  ['when it was reached meanwhile', person([], { '2026-03-05': 79 }), 80, 79, '2026-03-12'],
  ['without a believable weight', person([], {}, { startWeight: null }), 20, 21, '2026-03-19'],
  [
    'at the very goal, without room to lose more',
    person([], { '2026-03-05': 56 }, { age: 74, height: 153, activity: 'sedentary' }),
    56,
    56,
    '2026-03-12',
  ],
])('proposes a date %s', (_, logbook, kg, weight, date) => {
  expect(achievable(logbook, { kg, weight }, '2026-03-05')).toBe(date);
});

test('a goal that only a mistyped weight reached is reached again', () => {
  const goal = [['2026-03-01', 76]] as const;
  const logbook = person(goal, { '2026-02-01': 78, '2026-02-02': 70.8 });
  record(logbook, check(logbook, '2026-02-02'));
  correctWeighIns(logbook, ['2026-02-02'], { date: '2026-02-02', kg: 75.9 });
  expect(logbook.profile.routeEvents).toHaveLength(1);
  correctWeighIns(logbook, ['2026-02-02'], { date: '2026-02-02', kg: 77.8 });
  expect(found(logbook, '2026-02-02')).toEqual([]);
  logbook.weights.push({ date: '2026-02-20', kg: 75.8 });
  expect(found(logbook, '2026-02-20')).toEqual([[76, 'reached', 75.8, 9]]);
});

test('a goal that a later weigh-in reached too stays reached when the first is taken away', () => {
  const logbook = person([['2026-03-01', 76]], { '2026-02-01': 78, '2026-02-02': 75.2 });
  record(logbook, check(logbook, '2026-02-02'));
  logbook.weights.push({ date: '2026-02-09', kg: 75.8 }, { date: '2026-02-16', kg: 76.4 });
  correctWeighIns(logbook, ['2026-02-02']);
  expect(logbook.profile.routeEvents).toMatchObject([{ on: '2026-02-09', weight: 75.8 }]);
  expect(reachedGoals(logbook, logbook.coaching!.intake, '2026-02-16')).toContain(76);
});

test.each([76, 75.9])('a goal that was reached from above, at %d kg, is open from below', (kg) => {
  const logbook = person([], { '2026-02-01': 78, '2026-02-09': kg }, { targetWeight: 76 });
  record(logbook, check(logbook, '2026-02-09'));
  logbook.weights.push({ date: '2026-03-01', kg: 75 });
  const { intake } = Object.assign(logbook.coaching!, { startDate: '2026-03-01' });
  expect(reachedGoals(logbook, intake, '2026-03-01')).toEqual([76]);
  expect(reachedGoals(logbook, { ...intake, goal: 'muscle' }, '2026-03-01')).toEqual([]);
});

test('a goal that was met exactly stays reached, whatever was weighed just before', () => {
  const weighed = { '2026-02-01': 80, '2026-02-09': 76 };
  const logbook = person([], weighed, { targetWeight: 76 });
  record(logbook, check(logbook, '2026-02-09'));
  logbook.weights.push({ date: '2026-02-08', kg: 75.8 }, { date: '2026-03-01', kg: 76.4 });
  const { intake } = Object.assign(logbook.coaching!, { startDate: '2026-03-01' });
  expect(reachedGoals(logbook, intake, '2026-03-01')).toEqual([76]);
});

test('correcting a weigh-in of an earlier plan reaches nothing for the plan of now', () => {
  const logbook = person([], { '2026-02-01': 80, '2026-02-09': 75.9 }, { targetWeight: 76 });
  record(logbook, check(logbook, '2026-02-09'));
  logbook.weights.push({ date: '2026-02-16', kg: 76.4 }, { date: '2026-03-01', kg: 75 });
  const { intake } = Object.assign(logbook.coaching!, { startDate: '2026-03-01' });
  intake.goal = 'muscle';
  correctWeighIns(logbook, ['2026-02-09'], { date: '2026-02-09', kg: 75.8 });
  expect(reachedGoals(logbook, intake, '2026-03-01')).toEqual([]);
});

test('what somebody shared about a pregnancy holds, whatever the coach once heard', () => {
  const logbook = person([['2026-03-01', 80]], { '2026-02-01': 79 });
  logbook.healthProfile = { ...TavoLifeCore.health(logbook), situation: 'pregnant' };
  expect(found(logbook, '2026-03-02')).toEqual([]);
  logbook.healthProfile.situation = 'none';
  logbook.coaching!.intake.pregnant = true;
  expect(found(logbook, '2026-03-02')).toHaveLength(1);
});

test('a goal that moves takes the next free day, and no other goal away', () => {
  const logbook = person(
    [
      ['2026-03-01', 80],
      ['2026-04-02', 78],
      ['2026-04-03', 76],
    ],
    {},
    { targetWeight: 80 },
  );
  expect(moveGoal(logbook, { kg: 80, date: '2026-03-01' }, '2026-04-02')).toBe('2026-04-04');
  expect(logbook.profile.milestones.map(({ kg }) => kg)).toEqual([78, 76, 80]);
  expect(logbook.coaching!.intake.targetDate).toBe('2026-04-04');
  moveGoal(logbook, { kg: 74, date: null }, addDays('2026-04-04', 30));
  expect(logbook.profile.milestones.at(-1)).toEqual({ date: '2026-05-04', kg: 74 });
});

test('sends nobody after a weight they should not aim for', () => {
  const weighed = { '2026-02-20': 79.6 };
  const ill = person([['2026-03-01', 80]], weighed, { medical: true });
  expect(check(ill, '2026-03-05')).toEqual([]);
  const thin = person([['2026-03-01', 50]], { '2026-02-20': 49 });
  expect(check(thin, '2026-03-05')).toEqual([]);
  const building = person([['2026-03-01', 45]], { '2026-02-20': 60 }, { goal: 'muscle' });
  expect(check(building, '2026-03-05')).toEqual([]);
});
