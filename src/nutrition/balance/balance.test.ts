import { expect, test } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { intakeOf } from '../../progress/charts/intake';
import type { Coaching } from '../../training/plan/coach-core';
import { PelaDiaryCore } from '../diary/diary-core';
import { advice, isJudged, measuredBy, targets, validSplit } from './balance-core';
import { summary } from './overview';

const goals = { kcal: 2000 };
const dayOf = (kcal: number, carbs: number | null, protein: number, fat: number) => {
  const perUnit = { kcal, carbs, protein, fat, sugars: 0, saturated: 0, fiber: 0, salt: 0 };
  const entry = PelaDiaryCore.entry({ name: 'Alles', perUnit });
  return PelaDiaryCore.totals({ ...PelaDiaryCore.fresh(), entries: [entry] }, entry.date);
};

test('guides in grams follow the goal and a sound split', () => {
  expect(targets(goals)).toEqual({ carbs: 250, protein: 100, fat: expect.closeTo(66.67, 2) });
  expect(targets({ kcal: 2000, macroSplit: { carbs: 40, protein: 30, fat: 30 } }).carbs).toBe(200);
  expect(targets({ kcal: null }).fat).toBeNull();
  for (const [carbs, protein, fat] of [
    [0, 50, 50],
    [99, 1, 0],
    [40, 30, 29],
  ] as const)
    expect(validSplit({ carbs, protein, fat })).toBe(false);
});

test.each([
  [dayOf(1000, 60, 50, 40), 'carbs'],
  [dayOf(900, 0, 50, 40), 'balanced'],
  [dayOf(1960, 250, 100, 66), 'near-energy'],
  [dayOf(1900, 250, 100, 66), 'near-energy'],
  [dayOf(1899, 250, 100, 60), 'balanced'],
  [dayOf(1500, 200, 100, 66.7), 'fat'],
  [dayOf(1500, 199, 100, 66.7), 'carbs-fat'],
  [dayOf(500, null, 10, 10), 'incomplete'],
])('a day gets one piece of advice', (totals, kind) => {
  expect(advice(totals, goals)).toBe(kind);
});

test('nobody is told to leave something out on a target that judges no day', () => {
  const told = (kcal: number, logbook = {}) =>
    advice(dayOf(kcal, 150, 60, 40), { kcal }, isJudged(logbook, kcal));
  expect(told(600)).toBe('balanced');
  expect(told(1200)).toBe('near-energy');
  const coaching = { intake: { medical: true } } as Coaching;
  expect(told(1200, { coaching })).toBe('balanced');
});

test('nobody reads that they ate too much by a target that judges no day', () => {
  const today = '2026-03-02';
  const told = (kcal: number, medical: boolean) => {
    const logbook = { ...TrainingCore.fresh(), coaching: { intake: { medical } } } as Logbook;
    Object.assign(logbook.tracker.goals, { kcal, kcalSource: 'manual' });
    Object.assign(app, { logbook: () => logbook });
    const home = String(summary(dayOf(1610, 150, 60, 40), logbook.tracker.goals, today, today));
    const { goal, isQuiet } = intakeOf(logbook, 'calories', 7, today);
    return [home.includes('boven doel'), goal, isQuiet];
  };
  expect(told(1500, false)).toEqual([true, 1500, false]);
  expect(told(1500, true)).toEqual([false, 1500, true]);
  expect(told(600, false)).toEqual([false, null, true]);
});

test('of a target that was agreed with a care provider is told what is left', () => {
  const logbook = { coaching: { intake: { medical: true } } } as Logbook;
  const target = (kcal: number, eaten: number) =>
    measuredBy(logbook, { kcal, water: 2000, kcalSource: 'manual' }, eaten);
  expect([target(1800, 1250), target(1800, 1801), target(600, 500)]).toEqual([1800, null, null]);
});

test('without entries or a goal nothing is judged', () => {
  const { entries, values, missing } = dayOf(2500, 300, 100, 100);
  expect(advice({ entries: [], values, missing }, goals)).toBe('empty');
  expect(advice({ entries, values, missing }, { kcal: null })).toBe('no-goal');
});
