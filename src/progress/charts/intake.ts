import { addDays, type DayString } from '../../ground/days';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook } from '../../logbook/types';
import { isJudged, targetBeside } from '../../nutrition/balance/balance-core';
import { PelaDiaryCore, type Tracker } from '../../nutrition/diary/diary-core';

export type Intake = 'calories' | 'water';
export type IntakeStatus = 'neutral' | 'low' | 'good' | 'high' | 'excess';

/** Compares what was noted with the goal of now; for water there is no too much. */
export function intakeStatus(kind: Intake, value: number, goal: number | null): IntakeStatus {
  if (!goal) return 'neutral';
  const ratio = value / goal;
  if (kind === 'water') return ratio < 1 ? 'low' : 'good';
  if (ratio < 0.9) return 'low';
  if (ratio <= 1.1) return 'good';
  return ratio <= 1.25 ? 'high' : 'excess';
}

export interface IntakeDay {
  date: DayString;
  /** Absent when nothing was noted, which is not zero. */
  value?: number;
}

/** What was eaten or drunk on each of the last days, today included. */
export function intakeDays(
  { entries, water }: Pick<Tracker, 'entries' | 'water'>,
  kind: Intake,
  count: number,
  today: DayString,
): IntakeDay[] {
  const first = addDays(today, 1 - count);
  const sums = new Map<DayString, number>();
  const add = (date: DayString, value: number) => {
    if (date >= first && date <= today) sums.set(date, (sums.get(date) ?? 0) + value);
  };
  if (kind === 'water') for (const { date, ml } of water) add(date, ml);
  else for (const { date, quantity, perUnit } of entries) add(date, quantity * (perUnit.kcal ?? 0));
  return Array.from({ length: count }, (_, index) => {
    const date = addDays(first, index);
    const value = sums.get(date);
    return { date, ...(value !== undefined && { value }) };
  });
}

/** The last days with their goal and the mean of those that were noted. */
export function intakeOf(logbook: Logbook, kind: Intake, count: number, today: DayString) {
  const tracker = logbook.tracker ?? PelaDiaryCore.fresh();
  const days = intakeDays(tracker, kind, count, today);
  const noted = days.flatMap(({ value }) => (value === undefined ? [] : [value]));
  const { goals } = tracker;
  const sum = noted.reduce((total, value) => total + value, 0);
  return {
    days,
    goal: kind === 'water' ? goals.water : targetBeside(logbook, goals),
    /** There is a goal, and no day is told to be under it, around it or over it. */
    isQuiet: kind === 'calories' && goals.kcal !== null && !isJudged(logbook, goals.kcal),
    /** Nobody set one who could. */
    isOpen: kind === 'calories' && goals.kcal === null && !TavoLifeCore.leftInPeace(logbook),
    noted: noted.length,
    mean: noted.length > 0 ? Math.round(sum / noted.length) : 0,
    unit: kind === 'water' ? 'ml' : 'kcal',
  };
}
