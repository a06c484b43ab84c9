import {
  all,
  distinct,
  type Fields,
  isBoolean,
  isList,
  isNumber,
  isRecord,
} from '../ground/checks';
import { type DayString, validDate, weekday } from '../ground/days';
import type { DailyGoals } from '../nutrition/diary/diary-core';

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

export const TavoRewardsCore = { validate };
