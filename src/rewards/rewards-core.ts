import {
  all,
  distinct,
  type Fields,
  isBoolean,
  isList,
  isNumber,
  isRecord,
} from '../ground/checks';
import { addDays, byDate, type DayString, monday, validDate, weekday } from '../ground/days';
import { once } from '../ground/settled';
import { since } from '../ground/unread';
import type { LifeLogbook } from '../life/life-core';
import { isJudged } from '../nutrition/balance/balance-core';
import type { Tracker } from '../nutrition/diary/diary-core';
import {
  type Analysis,
  analyze,
  catalogue,
  complete,
  type GoalEntry,
  goalsThen,
  type RewardLogbook,
  streak,
  training,
} from './badges-core';

/** What cannot be worked out again later; the badges themselves are never stored. */
export interface Rewards {
  version: 1;
  started: DayString;
  celebrations: boolean;
  /** Badges that were announced. */
  seen: string[];
  /** The daily goals as they stood from each date on. Entries are replaced, never edited. */
  goals: Readonly<GoalEntry>[];
  /** The training tasks planned for each week, by its Monday. */
  weeks: Readonly<WeekPlan>[];
}

interface WeekPlan {
  week: DayString;
  tasks: readonly string[];
}

const MOST_GOALS = 5000;
const MOST_WEEKS = 1500;

const TASK = /^([A-F]|run|extra|sport_[a-z]+_[0-5])$/;
const matches = (pattern: RegExp) => (value: unknown) =>
  typeof value === 'string' && pattern.test(value);

const validGoal = once(
  (value) =>
    isRecord(value) &&
    validDate(value.date) &&
    (value.kcal === null || isNumber(value.kcal, 500, 6000)) &&
    isNumber(value.water, 250, 6000),
);

const validWeek = once(
  (value) =>
    isRecord(value) &&
    validDate(value.week) &&
    weekday(value.week) === 0 &&
    isList(value.tasks, 66) &&
    all(value.tasks, matches(TASK)) &&
    distinct(value.tasks, (task) => task),
);

function valid(record: unknown): boolean {
  return (
    isRecord(record) &&
    record.version === 1 &&
    validDate(record.started) &&
    isBoolean(record.celebrations) &&
    isList(record.seen, 200) &&
    all(record.seen, matches(/^[a-z0-9-]{1,60}$/)) &&
    distinct(record.seen, (id) => id) &&
    isList(record.goals, MOST_GOALS) &&
    record.goals.length > 0 &&
    all(record.goals, validGoal) &&
    distinct(record.goals as Fields[], (goal) => goal.date) &&
    isList(record.weeks, MOST_WEEKS) &&
    all(record.weeks, validWeek) &&
    distinct(record.weeks as Fields[], (week) => week.week)
  );
}

function validate(record: unknown): Rewards | undefined {
  if (record !== undefined && !valid(record)) throw new Error('Ongeldige beloningsgegevens.');
  return record as Rewards | undefined;
}

/** A new record, whose first goals hold for everything that was noted before. */
function begin({ tracker }: Pick<RewardLogbook, 'tracker'>, today: DayString): Rewards {
  let date = today;
  for (const one of [tracker.entries, tracker.water].flat()) if (one.date < date) date = one.date;
  const goals = [{ ...tracker.goals, date }];
  return { version: 1, started: today, celebrations: true, seen: [], goals, weeks: [] };
}

/** The goal history with those of today, and the same list when nothing changed. */
function keepGoals({ tracker }: RewardLogbook, { goals }: Rewards, today: DayString) {
  const { kcal, water } = tracker.goals;
  const inForce = goals.findLast(({ date }) => date <= today) ?? goals[0];
  if (inForce?.kcal === kcal && inForce.water === water) return goals;
  const next = goals.filter(({ date }) => date !== today);
  const place = next.findLastIndex(({ date }) => date < today) + 1;
  next.splice(place, 0, { ...tracker.goals, date: today });
  return next.slice(-MOST_GOALS);
}

const sameTasks = (one: readonly string[], other: readonly string[]): boolean =>
  one.length === other.length && one.every((task, index) => task === other[index]);

/** The weekly plans up to this week; in weeks that nobody saw the last plan went on, or the pause did. */
function keepWeeks({ weeks }: Rewards, today: DayString, tasks: readonly string[], idle: boolean) {
  const now = monday(today);
  const planned = [...new Set(tasks)];
  const last = weeks.findLast(({ week }) => week <= now);
  if (last?.week === now && sameTasks(last.tasks, planned)) return weeks;
  const next = weeks.filter(({ week }) => week !== now);
  const place = next.findLastIndex(({ week }) => week < now) + 1;
  const added: WeekPlan[] = [];
  if (last)
    for (
      let week = addDays(now, -7);
      week > last.week && added.length < MOST_WEEKS - 1;
      week = addDays(week, -7)
    )
      added.unshift({ week, tasks: idle ? [] : last.tasks });
  next.splice(place, 0, ...added, { week: now, tasks: planned });
  return next.slice(-MOST_WEEKS);
}

const sorted = <Key extends string>(list: readonly Readonly<Record<Key, DayString>>[], key: Key) =>
  list.every((one, index) => index === 0 || list[index - 1]![key] < one[key]);
const inOrder = (record: Rewards): Rewards =>
  sorted(record.goals, 'date') && sorted(record.weeks, 'week')
    ? record
    : {
        ...record,
        goals: [...record.goals].sort(byDate),
        weeks: [...record.weeks].sort((one, other) => (one.week < other.week ? -1 : 1)),
      };

/**
 * The record with the goals of today and the tasks of this week. `idle` tells that training was off
 * since the last time. It costs next to nothing: it runs at every save.
 */
function keep(
  logbook: RewardLogbook,
  today: DayString,
  tasks: readonly string[],
  idle = false,
): Rewards {
  const record = inOrder(logbook.rewards ?? begin(logbook, today));
  const goals = keepGoals(logbook, record, today);
  const weeks = keepWeeks(record, today, tasks, idle);
  return { ...record, goals, weeks };
}

/** The record brought up to date, with what is earned. Badges from before the record are no news. */
function prepare(
  logbook: RewardLogbook,
  today: DayString,
  tasks: readonly string[],
): { meta: Rewards; result: Analysis; first: boolean } {
  validate(logbook.rewards);
  const first = logbook.rewards === undefined;
  const meta = keep(logbook, today, tasks);
  const result = analyze(logbook, today, meta);
  if (first) meta.seen = result.earned.map(({ id }) => id);
  return { meta, result, first };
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
  logbook: LifeLogbook & { tracker: Tracker; rewards?: Rewards | undefined },
  today: DayString,
  count = 7,
  rewards = logbook.rewards,
): BalanceDay[] {
  const { tracker } = logbook;
  const goalsOn = goalsThen(logbook, rewards);
  const first = addDays(today, 1 - count);
  const eaten = new Map<DayString, number>();
  for (const { date, quantity, perUnit } of since(tracker, 'entries', first))
    if (date >= first && date <= today)
      eaten.set(date, (eaten.get(date) ?? 0) + quantity * perUnit.kcal);
  return Array.from({ length: count }, (_, index): BalanceDay => {
    const date = addDays(first, index);
    const kcal = eaten.get(date) ?? 0;
    const goal = goalsOn(date).kcal;
    const isWithin =
      eaten.has(date) && isJudged(logbook, goal) && kcal >= 0.9 * goal && kcal <= 1.05 * goal;
    const status = () => {
      if (date === today) return isWithin ? 'today-on' : 'today';
      if (!eaten.has(date)) return 'empty';
      return isWithin ? 'hit' : 'miss';
    };
    return { date, kcal, goal, status: status() };
  });
}

/** Badges for habits. They are worked out from the logbook, so mending an old entry mends them. */
export const TavoRewardsCore = {
  catalogue,
  validate,
  complete,
  training,
  analyze,
  prepare,
  keep,
  streak,
  balanceDays,
  add: addDays,
  monday,
};
