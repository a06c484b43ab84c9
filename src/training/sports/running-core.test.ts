import { expect, test } from 'vitest';
import { TavoLifeCore } from '../../life/life-core';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { type Intake, PelaCoachCore } from '../plan/coach-core';
import { aboutJumping } from './running-advice';
import { againstRunning, isLeap, runningHabit } from './running-core';

const today = '2026-06-17';
const run = (date: string, minutes: number, symptoms = false) => ({ date, minutes, symptoms });

test.each([
  ['a beginner', [], undefined, false],
  ['one run', [run('2026-06-15', 26)], 26, false],
  ['one long run among shorter ones', [run('2026-06-10', 26), run('2026-06-15', 45)], 26, false],
  ['a run that hurt', [run('2026-06-10', 20), run('2026-06-15', 30, true)], 20, false],
  ['two weeks and a day away', [run('2026-06-02', 30)], 30, true],
  ['two weeks away', [run('2026-06-03', 30)], 30, false],
  ['a month away', [run('2026-05-17', 30)], undefined, false],
  ['what was run later', [run('2026-06-18', 30)], undefined, false],
] as const)('knows what legs are used to: %s', (_, runs, usual, rested) => {
  const habit = runningHabit(runs, today);
  expect([habit.usual, habit.rested]).toEqual([usual, rested]);
});

test.each([
  [26, 45, true],
  [26, 30, false],
  [10, 15, false],
  [10, 16, true],
  [90, 110, false],
  [undefined, 45, false],
])('used to %s minutes, %s is a leap: %s', (usual, minutes, leap) => {
  expect(isLeap(minutes, { rested: false, ...(usual && { usual }) })).toBe(leap);
});

test.each([
  [{ pain: ['knee'] }, 'pain'],
  [{ pain: ['back'] }, 'pain'],
  [{ pain: ['back'], cleared: true }, undefined],
  [{ pain: ['shoulder'] }, undefined],
  [{ pregnant: true, pregnancyWeek: 20 }, undefined],
  [{ pregnant: true, pregnancyWeek: 28 }, 'pregnancy'],
  [{ postpartumMonths: 2 }, 'birth'],
  [{ postpartumMonths: 3 }, undefined],
] as const)('%o speaks against running: %s', (changes, reason) => {
  const intake = { ...PelaCoachCore.defaults(), ...changes } as Intake;
  const coaching = PelaCoachCore.generate(intake, today);
  expect(againstRunning({ ...TrainingCore.fresh(), coaching }, today)).toBe(reason);
});

test('a birth that was told speaks against running, also in the fixed plan', () => {
  const logbook = TrainingCore.fresh();
  const situation = {
    ...TavoLifeCore.health(logbook),
    situation: 'recovery',
    endedDate: '2026-05-01',
  };
  logbook.healthProfile = situation as Logbook['healthProfile'];
  expect(againstRunning(logbook, today)).toBe('birth');
  expect(againstRunning(logbook, '2026-08-02')).toBeUndefined();
});

test.each([
  ['boxing', 'birth', /drie maanden/],
  ['dance', 'pregnancy', /bekkenbodem/],
  ['boxing', undefined, /^$/],
  ['swimming', 'birth', /^$/],
] as const)('%s gets the caution about jumping for %s', (sport, reason, text) => {
  expect(aboutJumping(sport, reason)).toMatch(text);
});
