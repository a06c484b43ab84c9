/*
 * Works out from a logbook which badges are earned, on which day, and how far the rest have come.
 * The function analyze drives it: finished trainings and days with enough water are gathered
 * first, weeks are judged from those trainings, and the results become one tally per metric,
 * against which the catalogue is held. The logbook isn't changed and no state is kept between
 * calls; goals and plans of earlier days come from the rewards record that is passed in. Days are
 * compared as strings, and the counting relies on lists that run oldest first.
 */
import { byDate, type DayString, ordinal, validDate } from '../ground/days';
import type { Logbook, StrengthSession } from '../logbook/types';
import type { DailyGoals } from '../nutrition/diary/diary-core';
import type { Rewards } from './rewards-core';

export type RewardCategory = 'water' | 'training' | 'goal';
export type RewardMetric =
  | 'waterStreak'
  | 'waterTotal'
  | 'trainingTotal'
  | 'weekStreak'
  | 'comeback'
  | 'variety'
  | 'goalsReached';

export interface Badge {
  id: string;
  category: RewardCategory;
  metric: RewardMetric;
  target: number;
  title: string;
  titleEn: string;
  /** What the medal is made of. */
  tier: 0 | 1 | 2 | 3;
}

const badge = (
  id: string,
  category: RewardCategory,
  metric: RewardMetric,
  target: number,
  title: string,
  titleEn: string,
  tier: Badge['tier'],
): Badge => ({ id, category, metric, target, title, titleEn, tier });

/**
 * Badges that share a metric are judged independently, so one long row can earn several of them. A
 * metric used here needs its tally in analyze, where it is looked up by name.
 */
export const catalogue: readonly Badge[] = [
  badge('water-streak-1', 'water', 'waterStreak', 1, 'Eerste druppel', 'First drop', 0),
  badge('water-streak-7', 'water', 'waterStreak', 7, 'In de flow', 'In the flow', 1),
  badge('water-streak-30', 'water', 'waterStreak', 30, 'Vaste stroom', 'Steady stream', 2),
  badge('water-streak-90', 'water', 'waterStreak', 90, 'Waterkracht', 'Water power', 3),
  badge('water-total-30', 'water', 'waterTotal', 30, 'Druppel voor druppel', 'Drop by drop', 1),
  badge('water-total-100', 'water', 'waterTotal', 100, 'Druppel voor druppel', 'Drop by drop', 2),
  badge('water-total-365', 'water', 'waterTotal', 365, 'Druppel voor druppel', 'Drop by drop', 3),
  badge('training-total-1', 'training', 'trainingTotal', 1, 'De eerste stap', 'The first step', 0),
  badge('training-total-10', 'training', 'trainingTotal', 10, 'Lekker op gang', 'Getting going', 1),
  badge('training-total-25', 'training', 'trainingTotal', 25, 'Vaste prik', 'Making it a habit', 1),
  badge(
    'training-total-50',
    'training',
    'trainingTotal',
    50,
    'Sterke routine',
    'A strong routine',
    2,
  ),
  badge(
    'training-total-100',
    'training',
    'trainingTotal',
    100,
    'Blijven komen',
    'Keep showing up',
    3,
  ),
  badge('training-weeks-1', 'training', 'weekStreak', 1, 'Je week rond', 'Your week, complete', 1),
  badge(
    'training-weeks-4',
    'training',
    'weekStreak',
    4,
    'Een maand in beweging',
    'A month of movement',
    2,
  ),
  badge('training-weeks-12', 'training', 'weekStreak', 12, 'Jouw seizoen', 'Your season', 3),
  badge('comeback', 'training', 'comeback', 1, 'Weer begonnen', 'Back at it', 1),
  badge('variety', 'training', 'variety', 3, 'Veelzijdig', 'Mixing it up', 2),
  badge('goal-reached-1', 'goal', 'goalsReached', 1, 'Doel behaald', 'Goal reached', 2),
  badge('goal-reached-3', 'goal', 'goalsReached', 3, 'Doel na doel', 'Goal after goal', 3),
];

export interface BadgeState extends Badge {
  earned: boolean;
  /** From 0 to the target. */
  progress: number;
  /**
   * Null as long as the badge isn't earned.
   */
  earnedOn: DayString | null;
}

/** A finished training as it counts for badges. */
interface Training {
  /**
   * The letter in front keeps equal ids from different lists apart; the key also settles the order
   * of trainings on one day.
   */
  key: string;
  date: DayString;
  sport: string;
  /** The tasks of the week that it completes. */
  tasks: readonly string[];
}

interface Streak {
  current: number;
  best: number;
  /** The day on which so many days in a row were first reached. */
  hits: Readonly<Record<number, DayString>>;
  total: number;
  dates: readonly DayString[];
}

interface WeekStatus {
  week: DayString;
  /** The tasks that count. */
  total: number;
  /**
   * Counts tasks, not trainings: one training can complete more than one.
   */
  done: number;
  doneOn: DayString | null;
  status: 'paused' | 'complete' | 'pending' | 'missed';
}

export interface Analysis {
  badges: BadgeState[];
  earned: BadgeState[];
  water: Streak;
  training: number;
  weeks: WeekStatus[];
  currentWeek: Pick<WeekStatus, 'done' | 'total' | 'status'>;
  weekStreak: number;
}

/** What is read of a logbook; `rewards` may still be missing. */
export type RewardLogbook = Pick<
  Logbook,
  'sessions' | 'runs' | 'activities' | 'tracker' | 'weekly' | 'profile' | 'rewards'
>;

export type GoalEntry = DailyGoals & { date: DayString };

/** The daily goals that held on each day; before the first entry they were those of that entry. */
export function goalsThen(
  { tracker }: Pick<Logbook, 'tracker'>,
  rewards: Pick<Rewards, 'goals'> | undefined,
): (date: DayString) => DailyGoals {
  // Sorted in a copy, so the record keeps its own order. With entries for the 2nd and the 4th, the
  // 3rd gets the goals of the 2nd, the 5th those of the 4th, and the 1st, with nothing before it,
  // those of the 2nd. Without entries the tracker's present goals hold for any day.
  const history = [...(rewards?.goals ?? [])].sort(byDate);
  return (date) => history.findLast((one) => one.date <= date) ?? history[0] ?? tracker.goals;
}

/** Whether every set of a workout was done. */
export const complete = ({ sets }: Pick<StrengthSession, 'sets'>): boolean =>
  sets.length > 0 && sets.every(({ rows }) => rows.length > 0 && rows.every(({ done }) => done));

/** The trainings up to today, oldest first. */
export function training(
  { sessions, activities = [], runs }: Pick<Logbook, 'sessions' | 'activities' | 'runs'>,
  today: DayString,
): Training[] {
  const isPast = ({ date }: { date: DayString }) => date <= today;
  const hasTime = ({ minutes }: { minutes: number }) => minutes > 0;
  // A run of the sport clock stands in both lists: it is one training, for both of its tasks.
  const mirrored = new Set(runs.filter(hasTime).map(({ id }) => id));
  const found: Training[] = [];
  for (const session of sessions)
    if (isPast(session) && complete(session)) {
      const { id, date, plan } = session;
      found.push({ key: `s:${id}`, date, sport: 'strength', tasks: [plan] });
    }
  for (const activity of activities)
    if (isPast(activity) && hasTime(activity)) {
      const { id, date, sport, task } = activity;
      // Strikes the run off and tells whether it was there, so the loop over the runs adds just
      // what is left. That is why activities go first. An activity that doesn't count leaves its
      // run in the set, which can then stand as a training by itself.
      const isRun = mirrored.delete(`activity-${id}`);
      found.push({ key: `a:${id}`, date, sport, tasks: isRun ? [task, 'run'] : [task] });
    }
  for (const run of runs)
    if (isPast(run) && mirrored.has(run.id))
      found.push({ key: `r:${run.id}`, date: run.date, sport: 'running', tasks: ['run'] });
  // The key breaks ties, so trainings on the same day have a fixed order whatever list they came
  // from.
  return found.sort((one, other) => byDate(one, other) || (one.key < other.key ? -1 : 1));
}

/** Runs of consecutive days; `closed` leaves today out, which is not over yet. */
export function streak(dates: readonly DayString[], today: DayString, closed = false): Streak {
  // For rows of 3 days and then 2, this holds the first three dates under 1, 2 and 3; the second
  // row adds nothing.
  const hits: Record<number, DayString> = {};
  let run = 0;
  let best = 0;
  // NaN equals no day number, so the first date starts a row of 1. If there are no dates it also
  // makes the distance to today NaN, which gives a current row of 0.
  let before = Number.NaN;
  for (const date of dates) {
    const now = ordinal(date);
    // Expects distinct days in ascending order: a day given twice would start again at 1.
    run = now === before + 1 ? run + 1 : 1;
    before = now;
    // A date is noted just when the record is broken, so a later row of the same length can't move
    // the day a badge was earned.
    if (run <= best) continue;
    best = run;
    hits[run] = date;
  }
  const ago = ordinal(today) - before;
  // A row that ended yesterday still stands, since today can be added to it. Three days up to the
  // 3rd count as 3 on the 4th and as 0 on the 5th.
  const goesOn = ago === 1 || (ago === 0 && !closed);
  return { current: goesOn ? run : 0, best, hits, total: dates.length, dates };
}

/** The days on which enough was drunk, oldest first. */
function waterDays(
  logbook: RewardLogbook,
  today: DayString,
  rewards: Rewards | undefined,
): DayString[] {
  // Drinks are added up per day before the goal is applied, and the map yields each day once, as
  // streak needs. A day without an entry never qualifies, whatever its goal.
  const drunk = new Map<DayString, number>();
  for (const { date, ml } of logbook.tracker.water)
    if (date <= today) drunk.set(date, (drunk.get(date) ?? 0) + ml);
  const goalsOn = goalsThen(logbook, rewards);
  const days: DayString[] = [];
  for (const [date, ml] of drunk) if (ml >= goalsOn(date).water) days.push(date);
  // The map follows the order of entry, which needn't be that of the calendar.
  return days.sort();
}

/** A number for each week: the first of January 1970 was a Thursday. */
const weekOf = (date: DayString): number => Math.floor((ordinal(date) + 3) / 7);

/** The day on which a task was done, by the trainings of its week. */
function doneOn(task: string, logs: readonly Training[]): DayString | undefined {
  // Trainings come oldest first, so this finds the earliest that fits. The task 'extra' is met by
  // the second run of the week, hence index 1; with a single run it stays undone.
  if (task !== 'extra') return logs.find(({ tasks }) => tasks.includes(task))?.date;
  return logs.filter(({ tasks }) => tasks.includes('run'))[1]?.date;
}

function weekStatuses(
  { weekly }: RewardLogbook,
  trainings: readonly Training[],
  today: DayString,
  rewards: Rewards | undefined,
): WeekStatus[] {
  const now = weekOf(today);
  // Grouped once for all weeks. Within a group the trainings keep their order, on which doneOn
  // depends.
  const logs = new Map<number, Training[]>();
  for (const one of trainings) {
    const week = weekOf(one.date);
    const known = logs.get(week);
    if (known) known.push(one);
    else logs.set(week, [one]);
  }
  // The filter makes a new array, so the sort after it leaves the record alone. Without a record
  // there are no weeks at all, however much was trained.
  return (rewards?.weeks ?? [])
    .filter(({ week }) => weekOf(week) <= now)
    .sort((one, other) => (one.week < other.week ? -1 : 1))
    .map(({ week, tasks }): WeekStatus => {
      const number = weekOf(week);
      // Skipped tasks are taken out before counting, so skipping all of them turns the week into a
      // pause instead of a miss.
      const skipped = weekly[week]?.skipped ?? [];
      const counting = tasks.filter((task) => !skipped.includes(task));
      // One date per completed task, so the last after sorting is the day the week was completed.
      // With A done on Monday and runs on Tuesday and Thursday, the tasks A and 'extra' give
      // Monday and Thursday: complete on Thursday.
      const days = counting
        .map((task) => doneOn(task, logs.get(number) ?? []))
        .filter((date) => date !== undefined)
        .sort();
      const [total, done] = [counting.length, days.length];
      const isComplete = total > 0 && done === total;
      // The order matters: a week without tasks is a pause even if it is the current one, and a
      // complete current week counts at once instead of staying pending.
      const status = () => {
        if (total === 0) return 'paused';
        if (isComplete) return 'complete';
        return number === now ? 'pending' : 'missed';
      };
      return { week, total, done, doneOn: isComplete ? days.at(-1)! : null, status: status() };
    });
}

/** Complete weeks in a row: a pause neither breaks nor adds to them. */
function weekStreak(weeks: readonly WeekStatus[]): Pick<Streak, 'current' | 'best' | 'hits'> {
  const hits: Record<number, DayString> = {};
  let current = 0;
  let best = 0;
  // Weeks must come oldest first. Complete, complete, paused, complete, pending gives 3: the pause
  // and the unfinished current week leave the count as it is, and just a missed one resets it.
  for (const { status, doneOn } of weeks) {
    if (status === 'missed') current = 0;
    if (status !== 'complete') continue;
    current++;
    if (current <= best) continue;
    best = current;
    hits[best] = doneOn!;
  }
  return { current, best, hits };
}

/**
 * Counted from one training to the next: the 1st and the 8th are 7 apart and make a comeback, the
 * 1st and the 7th are not. The first such gap gives the day, and the very first training has
 * nothing to come back from.
 */
const COMEBACK_DAYS = 7;
const comebackDay = (trainings: readonly Training[]): DayString | undefined =>
  trainings.find(
    ({ date }, index) =>
      index > 0 && ordinal(date) - ordinal(trainings[index - 1]!.date) >= COMEBACK_DAYS,
  )?.date;

/** Decides whether a badge is earned, what is shown until then, and the day it was earned. */
interface Tally {
  /**
   * Compared with the target; progress is merely shown while the badge isn't earned.
   */
  value: number;
  progress: number;
  on(target: number): DayString | undefined;
}
/**
 * Dates must be oldest first, as target 10 takes the tenth. Dropping undefined lets a comeback
 * that never happened count as 0.
 */
const counted = (dates: readonly (DayString | undefined)[]): Tally => {
  const days = dates.filter((date) => date !== undefined);
  return { value: days.length, progress: days.length, on: (target) => days[target - 1] };
};
/**
 * The best row decides, so a broken row takes no badge away, while progress follows the current
 * one.
 */
const inARow = ({ best, current, hits }: Pick<Streak, 'current' | 'best' | 'hits'>): Tally => ({
  value: best,
  progress: current,
  // Rows grow by one at a time, so there is a date for each length from 1 up to the best.
  on: (target) => hits[target],
});

/** Which badges are earned and how far the others are, from the logbook alone. */
export function analyze(
  logbook: RewardLogbook,
  today: DayString,
  rewards = logbook.rewards,
): Analysis {
  const trainings = training(logbook, today);
  const water = streak(waterDays(logbook, today, rewards), today);
  const weeks = weekStatuses(logbook, trainings, today, rewards);
  const inWeeks = weekStreak(weeks);
  const firsts = new Map<string, DayString>();
  // Trainings come oldest first and a map keeps insertion order, so these dates are already sorted
  // for counted.
  for (const { sport, date } of trainings) if (!firsts.has(sport)) firsts.set(sport, date);
  const reached = (logbook.profile.routeEvents ?? [])
    .filter(({ outcome, on }) => outcome === 'reached' && validDate(on) && on <= today)
    .map(({ on }) => on)
    .sort();
  // The Record type makes the compiler ask for a tally when a metric is added.
  const tallies: Record<RewardMetric, Tally> = {
    waterStreak: inARow(water),
    waterTotal: counted(water.dates),
    trainingTotal: counted(trainings.map(({ date }) => date)),
    weekStreak: inARow(inWeeks),
    comeback: counted([comebackDay(trainings)]),
    variety: counted([...firsts.values()]),
    goalsReached: counted(reached),
  };
  const badges = catalogue.map((one): BadgeState => {
    const { value, progress, on } = tallies[one.metric];
    // With a best row of 3 and a current one of 0, target 1 is earned and shows 1, while target 7
    // isn't and shows 0.
    const earned = value >= one.target;
    return {
      ...one,
      earned,
      progress: earned ? one.target : Math.min(one.target, progress),
      earnedOn: (earned && on(one.target)) || null,
    };
  });
  // A current week that isn't in the record is reported as a pause with no tasks.
  const now = weekOf(today);
  return {
    badges,
    earned: badges.filter(({ earned }) => earned),
    water,
    training: trainings.length,
    weeks,
    currentWeek: weeks.find(({ week }) => weekOf(week) === now) ?? {
      done: 0,
      total: 0,
      status: 'paused',
    },
    weekStreak: inWeeks.current,
  };
}
