import {
  all,
  distinct,
  type Fields,
  isBoolean,
  isList,
  isNumber,
  isRecord,
} from '../ground/checks';
import { addDays, type DayString, validDate, weekday } from '../ground/days';
import type { DailyGoals, Tracker } from '../nutrition/diary/diary-core';

/** What cannot be worked out again later; the badges themselves are never stored. */
export interface Rewards {
  version: 1;
  started: DayString;
  celebrations: boolean;
  /** Badges that were announced. */
  seen: string[];
  /** The daily goals as they stood from each date on. */
  goals: (DailyGoals & { date: DayString })[];
  /** The training tasks planned for each week, by its Monday. */
  weeks: { week: DayString; tasks: string[] }[];
}

const TASK = /^([A-F]|run|extra|sport_[a-z]+_[0-5])$/;
const matches = (pattern: RegExp) => (value: unknown) =>
  typeof value === 'string' && pattern.test(value);

function validGoal(value: unknown): boolean {
  return (
    isRecord(value) &&
    validDate(value.date) &&
    (value.kcal === null || isNumber(value.kcal, 500, 6000)) &&
    isNumber(value.water, 250, 6000)
  );
}

function validWeek(value: unknown): boolean {
  return (
    isRecord(value) &&
    validDate(value.week) &&
    weekday(value.week) === 0 &&
    isList(value.tasks, 66) &&
    all(value.tasks, matches(TASK)) &&
    distinct(value.tasks, (task) => task)
  );
}

function valid(record: unknown): boolean {
  return (
    isRecord(record) &&
    record.version === 1 &&
    validDate(record.started) &&
    isBoolean(record.celebrations) &&
    isList(record.seen, 200) &&
    all(record.seen, matches(/^[a-z0-9-]{1,60}$/)) &&
    distinct(record.seen, (id) => id) &&
    isList(record.goals, 5000) &&
    record.goals.length > 0 &&
    all(record.goals, validGoal) &&
    distinct(record.goals as Fields[], (goal) => goal.date) &&
    isList(record.weeks, 1500) &&
    all(record.weeks, validWeek) &&
    distinct(record.weeks as Fields[], (week) => week.week)
  );
}

function validate(record: unknown): Rewards | undefined {
  if (record !== undefined && !valid(record)) throw new Error('Ongeldige beloningsgegevens.');
  return record as Rewards | undefined;
}

/** One day against the calorie goal that held then. */
export interface BalanceDay {
  date: DayString;
  kcal: number;
  goal: number | null;
  status: 'today-on' | 'today' | 'empty' | 'hit' | 'miss';
}

/** The last days up to today, oldest first. */
function balanceDays(
  logbook: { tracker: Tracker; rewards?: Rewards | undefined },
  today: DayString,
  count = 7,
  rewards = logbook.rewards,
): BalanceDay[] {
  const { tracker } = logbook;
  const goals = [...(rewards?.goals ?? [])].sort((one, other) => (one.date < other.date ? -1 : 1));
  const first = addDays(today, 1 - count);
  const eaten = new Map<DayString, number>();
  for (const { date, quantity, perUnit } of tracker.entries)
    if (date >= first && date <= today)
      eaten.set(date, (eaten.get(date) ?? 0) + quantity * perUnit.kcal);
  return Array.from({ length: count }, (_, index): BalanceDay => {
    const date = addDays(first, index);
    const kcal = eaten.get(date) ?? 0;
    const inForce = goals.findLast((one) => one.date <= date) ?? goals[0] ?? tracker.goals;
    const goal = inForce.kcal;
    const isWithin = eaten.has(date) && goal !== null && kcal >= 0.9 * goal && kcal <= 1.05 * goal;
    const status = () => {
      if (date === today) return isWithin ? 'today-on' : 'today';
      if (!eaten.has(date)) return 'empty';
      return isWithin ? 'hit' : 'miss';
    };
    return { date, kcal, goal, status: status() };
  });
}

export const TavoRewardsCore = { validate, balanceDays };
