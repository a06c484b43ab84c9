/*
 * Proposes a weekday for each training of an intake and reports which trainings sit too close
 * together. suggest validates the preferences, turns the intake and plans into tasks with a load
 * per muscle group, and lets WeekSearch try several orders of placing them; the cheapest placement
 * becomes the sessions, the conflicts and the score. Tasks, days and overlaps are matched by
 * position in one list, so that list must keep its order until all three have been read.
 * mergeAgenda works the other way: it writes weekdays from agenda slots into the preferences,
 * which a later suggest then treats as fixed.
 */
import { all, distinct, hasKey, isList, isRecord, isWhole } from '../../ground/checks';
import { type GroupKey, PelaLibrary } from '../exercises';
import { blocked } from '../plan/coach-core/blocked';
import type { Intake, Plans } from '../plan/coach-core/types';
import { planLetters } from '../plan/coach-core/types';
import { PelaSports } from '../sports/sports';

/** A strength letter "A" to "F", or "sport_" + sport id + "_" + session number. */
type WeekTaskId = string;
export type Intensity = 'light' | 'normal' | 'hard';

/** Weekdays count from 0, Monday. */
export interface WeekPreferences {
  /**
   * validate accepts no other value than 1.
   */
  version: 1;
  /** "flexible" leaves every session unplanned; absent counts as "fixed". */
  mode?: 'fixed' | 'flexible';
  /** The weekdays on which training is possible. */
  days: number[];
  /**
   * A wish, not a ban: such a day costs extra but is used when the alternatives cost more. To rule
   * a day out, leave it out of days.
   */
  preferredOff?: number[];
  /** The most minutes of training on a weekday, by "0" to "6". */
  dayMinutes?: Record<string, number>;
  /**
   * At most one entry per task. A fixed task is placed first and is not moved to a cheaper day.
   */
  fixed: { task: WeekTaskId; weekday: number }[];
  /**
   * By sport id. Strength may not appear here, as its sessions have a level of their own; a sport
   * that is missing gets the default of intensity.
   */
  intensities: Record<string, Intensity>;
}

/**
 * A group that is absent counts as 0.
 */
type MuscleLoad = Partial<Record<GroupKey, number>>;

/** One training of the week. */
interface WeekTask {
  id: WeekTaskId;
  sport: string;
  minutes: number;
  /** Its duration is open, so it never counts against a day's minutes. */
  open: boolean;
  load: MuscleLoad;
  level: Intensity;
  /**
   * True for strength and for any sport that is not light. Only two hard tasks have their shared
   * muscles weighed.
   */
  hard: boolean;
  name: string;
}

export interface WeekSession extends WeekTask {
  /**
   * Null when the task fitted nowhere or planning is flexible.
   */
  weekday: number | null;
  /**
   * Says that the preferences name this task, even if a limit kept it from getting its day.
   */
  fixed: boolean;
}

interface WeekConflict {
  /**
   * First and second follow the order of the task list, not that of the days.
   */
  first: WeekTaskId;
  second: WeekTaskId;
  sameDay: boolean;
}

export interface WeekProposal {
  sessions: WeekSession[];
  conflicts: WeekConflict[];
  /**
   * In points, where lower is better; 0 means that no placed pair, day off or unplaced task cost
   * anything.
   */
  score: number;
  blocked: boolean;
  flexible?: true;
  /** Sessions without a weekday; absent while planning is flexible or blocked. */
  unplanned?: WeekTaskId[];
  /** Sessions on a weekday that is not an available one. */
  outsideDays?: WeekTaskId[];
}

/** What this module reads of an agenda slot. */
export interface WeekSlot {
  task: string;
  weekday: number;
}

type WeekIntake = Pick<
  Intake,
  | 'minutes'
  | 'sports'
  | 'openTime'
  | 'weekPreferences'
  | 'sleep'
  | 'pregnant'
  | 'postpartumMonths'
  | 'pain'
>;

const DAYS = 7;
const MOST_FIXED = 66;
/**
 * Both the highest limit that may be set and the limit for one task on a day without an entry,
 * once dayMinutes exists.
 */
const MOST_DAY_MINUTES = 120;
/** Costs are counted in whole thousandths of a point: then equal weeks really cost the same. */
const POINT = 1000;
/**
 * Far above the cost of any one pair: two sessions sharing nine full groups on one day cost 180 +
 * 55 × 9 = 675 points. A trial that places more tasks therefore normally wins.
 */
const UNPLACED_COST = 10_000 * POINT;
/**
 * More than the 3 points for hard neighbours that share nothing, but less than neighbours with an
 * overlap of 0.3, at 35 × 0.3 + 3 = 13.5. Only then is a day off given up.
 */
const DAY_OFF_COST = 12 * POINT;
const TRIALS = 6;
/**
 * A ceiling: a trial stops earlier once a whole pass moves nothing.
 */
const PASSES = 3;
/** Overlap of more than one big muscle group at full load. */
const CLASHING_OVERLAP = 1.5;

/**
 * Running at "hard" loads the thighs with 1.4. Since pair counts the lower of two loads, that
 * shares no more with a strength session at 1 than normal running does.
 */
const levelFactor: Readonly<Record<Intensity, number>> = { light: 0.2, normal: 1, hard: 1.4 };
/**
 * On the same scale as strength, where 1 is a group that is trained directly. A sport without an
 * entry loads nothing, just like yoga.
 */
const sportLoads: Readonly<Record<string, MuscleLoad>> = {
  walk: { thighs: 0.5, calves: 0.4 },
  running: { thighs: 1, glutes: 0.8, calves: 1 },
  cycling: { thighs: 1, glutes: 0.6 },
  rowing: { thighs: 0.8, back: 1, biceps: 0.6, abs: 0.5 },
  swimming: { shoulders: 1, back: 0.8, chest: 0.5 },
  dance: { thighs: 0.8, calves: 0.7 },
  boxing: { chest: 0.7, back: 0.5, shoulders: 1, biceps: 0.5, triceps: 0.8, abs: 0.6 },
  kickboxing: {
    chest: 0.7,
    back: 0.5,
    shoulders: 1,
    triceps: 0.8,
    thighs: 1,
    glutes: 0.8,
    calves: 0.7,
    abs: 0.7,
  },
  yoga: {},
  pilates: { abs: 0.8, glutes: 0.4 },
};

/**
 * A function, so that every caller gets fresh lists: mergeAgenda changes days and fixed in place.
 */
const defaults = (): WeekPreferences => ({
  version: 1,
  days: [0, 1, 2, 3, 4, 5, 6],
  fixed: [],
  intensities: {},
});

const taskOK = (value: unknown): value is WeekTaskId =>
  typeof value === 'string' && /^([A-F]|sport_[a-z]+_[0-5])$/.test(value);
const isWeekday = (value: unknown): value is number => isWhole(value, 0, DAYS - 1);
/**
 * An empty list passes, which suits preferredOff; validate asks separately for at least one
 * available day.
 */
const areWeekdays = (value: unknown): value is number[] =>
  isList(value, DAYS) && all(value, isWeekday) && distinct(value, (day) => day);
const isIntensity = (value: unknown): value is Intensity =>
  value === 'light' || value === 'normal' || value === 'hard';

function validate(intake: { weekPreferences?: unknown }): void {
  const preferences = intake.weekPreferences;
  // Absent preferences are fine, as callers then use the defaults. Null goes on and is refused.
  if (preferences === undefined) return;
  const refused = 'Controleer je beschikbare dagen en vaste sportmomenten.';
  if (!isRecord(preferences)) throw new Error(refused);
  const { mode, preferredOff, dayMinutes, days, fixed, intensities } = preferences;
  if (mode !== undefined && mode !== 'fixed' && mode !== 'flexible') {
    throw new Error('Kies hoe je wilt plannen.');
  }
  if (preferredOff !== undefined && !areWeekdays(preferredOff)) {
    throw new Error('Controleer je vrije dagen.');
  }
  // A limit is a whole number from 15 to 120 under a key "0" to "6". Days may be missing, and an
  // empty record is valid.
  if (
    dayMinutes !== undefined &&
    !(
      isRecord(dayMinutes) &&
      Object.entries(dayMinutes).every(
        ([key, minutes]) => /^[0-6]$/.test(key) && isWhole(minutes, 15, MOST_DAY_MINUTES),
      )
    )
  ) {
    throw new Error('Controleer de tijd per dag.');
  }
  // The order counts: each entry of fixed is checked before distinct reads its task through a
  // cast. A task named twice is refused, because the search keeps one day per task.
  const valid =
    preferences.version === 1 &&
    areWeekdays(days) &&
    days.length > 0 &&
    isList(fixed, MOST_FIXED) &&
    all(fixed, (one) => isRecord(one) && taskOK(one.task) && isWeekday(one.weekday)) &&
    distinct(fixed as WeekSlot[], ({ task }) => task) &&
    isRecord(intensities) &&
    Object.entries(intensities).every(
      ([sport, level]) =>
        sport !== 'strength' && hasKey(PelaSports.byId, sport) && isIntensity(level),
    );
  if (!valid) throw new Error(refused);
}

function intensity(intake: Pick<Intake, 'weekPreferences'>, sport: string): Intensity {
  const chosen = intake.weekPreferences?.intensities[sport];
  // Walking and yoga are light unless chosen otherwise, and so not hard.
  return chosen ?? (sport === 'walk' || sport === 'yoga' ? 'light' : 'normal');
}

/** Presses also tire shoulders and triceps, and rows the biceps. */
function strengthLoad(items: readonly { id: string }[]): MuscleLoad {
  const load: MuscleLoad = {};
  // Taking the highest value makes the order of exercises irrelevant: shoulders already at 1 stay
  // at 1, and a later shoulder exercise still lifts 0.5 to 1.
  const atLeastHalf = (group: GroupKey): void => {
    load[group] = Math.max(load[group] ?? 0, 0.5);
  };
  for (const { id } of items) {
    const group = PelaLibrary.byId.get(id)?.group;
    // An exercise that the library does not know adds no load.
    if (!group) continue;
    // One exercise is enough for full load; sets and repetitions do not count.
    load[group] = 1;
    if (group === 'chest') {
      atLeastHalf('shoulders');
      atLeastHalf('triceps');
    }
    if (group === 'back') atLeastHalf('biceps');
  }
  return load;
}

function sportLoad(sport: string, level: Intensity): MuscleLoad {
  const scaled = Object.entries(sportLoads[sport] ?? {}).map(([group, load]) => [
    group,
    load * levelFactor[level],
  ]);
  return Object.fromEntries(scaled);
}

function tasks(intake: WeekIntake, plans: Plans): WeekTask[] {
  // Without sports the intake has only strength, with its sessions in minutes.
  const sports = intake.sports ?? { strength: intake.minutes };
  return Object.entries(sports).flatMap(([sport, sessions]) =>
    sessions.map((minutes, session): WeekTask => {
      if (sport === 'strength') {
        // The position of the session picks the letter: session 0 is A, session 1 is B. Its plan
        // supplies load and title; without a plan the load is empty and the name is the general
        // one.
        const letter = planLetters[session] ?? 'A';
        const plan = plans[letter];
        return {
          id: letter,
          sport,
          minutes,
          open: false,
          load: strengthLoad(plan?.items ?? []),
          level: 'normal',
          hard: true,
          name: plan?.title ?? 'Krachttraining',
        };
      }
      // The level sets both the load and whether the task is hard. The session number in the id
      // keeps two sessions of one sport apart, and the name keeps only what stands before " · ".
      const level = intensity(intake, sport);
      return {
        id: `sport_${sport}_${session}`,
        sport,
        minutes,
        open: intake.openTime?.includes(sport) ?? false,
        load: sportLoad(sport, level),
        level,
        hard: level !== 'light',
        name: PelaSports.byId[sport]?.name.split(' · ')[0] ?? sport,
      };
    }),
  );
}

/** The week is a circle: Sunday and Monday are neighbours. */
function distance(first: number, second: number): number {
  // Sunday 6 and Monday 0 differ by 6, but 7 - 6 = 1. The result is at most 3, which is why
  // pairCosts needs just four entries.
  const apart = Math.abs(first - second);
  return Math.min(apart, DAYS - apart);
}

/** How much muscle load two hard trainings share. */
function pair(first: WeekTask, second: WeekTask): number {
  // A light task shares nothing, whatever its load, so a walk may stand beside leg training.
  if (!first.hard || !second.hard) return 0;
  let shared = 0;
  for (const [group, load] of Object.entries(first.load)) {
    // Per group the lower load counts. A chest session with shoulders at 0.5 shares 0.5 for chest
    // and 0.5 for shoulders with swimming, 1 in all.
    shared += Math.min(load, second.load[group as GroupKey] ?? 0);
  }
  return shared;
}

/**
 * Any one of these makes a gap of two days cost something as well, which pushes hard trainings to
 * three days apart where the week allows it.
 */
const isSensitive = (intake: WeekIntake): boolean =>
  intake.sleep === 'low' ||
  intake.pregnant ||
  (typeof intake.postpartumMonths === 'number' && intake.postpartumMonths < 6) ||
  intake.pain.length > 0;

/** What it costs to train two tasks so many days apart, by 0 to 3 days. */
function pairCosts(bothHard: boolean, overlap: number, sensitive: boolean): number[] {
  // The position is the distance in days. With an overlap of 2.8 the costs are 334, 101, then 11.2
  // if sensitive and 0 if not, and 0. Even without overlap two hard trainings avoid the same day,
  // at 180 points. If one is light only sharing a day costs something, 4 points.
  const points = bothHard
    ? [180 + 55 * overlap, 35 * overlap + 3, sensitive ? 4 * overlap : 0, 0]
    : [4, 0, 0, 0];
  // Rounded to whole numbers, so that adding the same costs in another order gives the same sum.
  return points.map((cost) => Math.round(cost * POINT));
}

interface Placement {
  /**
   * By position in the task list; null is a task without a day.
   */
  days: (number | null)[];
  /**
   * In thousandths as try returns it, in points as optimize returns it.
   */
  score: number;
}

/** Searches the weekdays on which trainings of the same muscles lie furthest apart. */
class WeekSearch {
  /**
   * The state of the running trial. try empties it, and placeFirst and improve fill and change it.
   */
  private readonly days: (number | null)[];
  private readonly fixedDays: ReadonlyMap<WeekTaskId, number>;
  /**
   * The allowed days per task, worked out once. An empty list means that the task cannot be placed
   * in any trial.
   */
  private readonly choices: number[][];
  /**
   * Indexed by task, other task and distance in days.
   */
  private readonly costs: number[][][];

  constructor(
    private readonly list: readonly WeekTask[],
    private readonly preferences: WeekPreferences,
    overlaps: readonly (readonly number[])[],
    sensitive: boolean,
  ) {
    // fixedDays must be set before choices, because choicesFor reads it.
    this.days = list.map(() => null);
    this.fixedDays = new Map(preferences.fixed.map(({ task, weekday }) => [task, weekday]));
    this.choices = list.map((task) => this.choicesFor(task));
    this.costs = list.map((first, i) =>
      list.map((second, j) =>
        pairCosts(first.hard && second.hard, overlaps[i]?.[j] ?? 0, sensitive),
      ),
    );
  }

  private choicesFor(task: WeekTask): number[] {
    const { days, dayMinutes } = this.preferences;
    const fixed = this.fixedDays.get(task.id);
    // A copy is sorted, which leaves the preferences as they are. The rising order matters, since
    // improve keeps the first of equally cheap days.
    const candidates = fixed === undefined ? [...days].sort((a, b) => a - b) : [fixed];
    // Without limits a fixed day is kept even when it is not in days; suggest then reports it in
    // outsideDays.
    if (!dayMinutes) return candidates;
    // Looks at each task alone. With dayMinutes present a day without an entry admits at most 120
    // minutes, and a fixed day must be an available one too.
    return candidates.filter(
      (day) =>
        days.includes(day) && (task.open || task.minutes <= (dayMinutes[day] ?? MOST_DAY_MINUTES)),
    );
  }

  /**
   * Adds up the day as it is filled at this moment, which choicesFor cannot know. With a limit of
   * 60 and 45 minutes already placed, another 45 makes 90 and is turned down.
   */
  private fits(index: number, day: number): boolean {
    const most = this.preferences.dayMinutes?.[day];
    const task = this.list[index];
    if (most === undefined || !task || task.open) return true;
    let minutes = task.minutes;
    this.list.forEach((other, at) => {
      // The task itself is skipped because improve calls this while it still has a day; otherwise
      // its minutes would count twice.
      if (at !== index && !other.open && this.days[at] === day) minutes += other.minutes;
    });
    return minutes <= most;
  }

  private dayCost(day: number | null): number {
    if (day === null) return UNPLACED_COST;
    return this.preferences.preferredOff?.includes(day) ? DAY_OFF_COST : 0;
  }

  /** The cost of a task on a day beside every other placed task that is counted. */
  private costOn(index: number, day: number | null, others = this.list.length): number {
    // The parameter others limits the count to the first tasks of the list. While searching all
    // are counted; the final score passes the task's own index.
    let cost = this.dayCost(day);
    if (day === null) return cost;
    for (let other = 0; other < others; other++) {
      const otherDay = this.days[other];
      // Tasks without a day cost nothing here; they carry their own cost in dayCost.
      if (other === index || otherDay === null || otherDay === undefined) continue;
      cost += this.costs[index]?.[other]?.[distance(day, otherDay)] ?? 0;
    }
    return cost;
  }

  private placeFirst(index: number, trial: number): void {
    // The added preference is at most 6 thousandths of a point. In trial 2 Wednesday adds 0,
    // Thursday 1 and Tuesday 6, so an empty week starts on Wednesday.
    let lowest = Number.POSITIVE_INFINITY;
    for (const day of this.choices[index] ?? []) {
      // If no day fits, the task keeps the null that try gave it.
      if (!this.fits(index, day)) continue;
      // At equal cost each trial prefers the first day counted from another weekday.
      const cost = this.costOn(index, day) + ((day + DAYS - trial) % DAYS);
      if (cost < lowest) {
        lowest = cost;
        this.days[index] = day;
      }
    }
  }

  private improve(index: number): boolean {
    const from = this.days[index] ?? null;
    // A task without a day stays without one for the rest of the trial, and a fixed task keeps its
    // day.
    if (from === null || this.fixedDays.has(this.list[index]?.id ?? '')) return false;
    let best = from;
    let lowest = this.costOn(index, from);
    for (const day of this.choices[index] ?? []) {
      if (!this.fits(index, day)) continue;
      const cost = this.costOn(index, day);
      // Only a truly lower cost moves the task. At equal cost it stays, so tasks do not swap back
      // and forth between equal days.
      if (cost < lowest) {
        lowest = cost;
        best = day;
      }
    }
    this.days[index] = best;
    return best !== from;
  }

  try(trial: number): Placement {
    const count = this.list.length;
    // The same array serves every trial, so the days of the last one must go first.
    this.days.fill(null);
    // Sorts fixed tasks before free ones, then hard before light, then by turn. The steps cannot
    // mix, as turn stays below count. With 4 free tasks in trial 1, a hard one at index 3 ranks 8
    // + 0 + 0 = 8 and a light one at index 0 ranks 8 + 4 + 1 = 13.
    const rank = (index: number): number => {
      const task = this.list[index];
      const turn = (index + trial) % count;
      return (this.fixedDays.has(task?.id ?? '') ? 0 : 2 * count) + (task?.hard ? 0 : count) + turn;
    };
    const order = this.list.map((_, index) => index).sort((a, b) => rank(a) - rank(b));
    for (const index of order) this.placeFirst(index, trial);
    for (let pass = 0; pass < PASSES; pass++) {
      let moved = false;
      // improve stands before the "or" on purpose: the other way round, the first move would keep
      // the remaining tasks of this pass from being tried.
      for (const index of order) moved = this.improve(index) || moved;
      if (!moved) break;
    }
    // Counting only earlier tasks visits every pair once.
    const score = this.days.reduce<number>(
      (total, day, index) => total + this.costOn(index, day, index),
      0,
    );
    // A copy, because the next trial overwrites the array.
    return { days: [...this.days], score };
  }
}

function optimize(
  list: readonly WeekTask[],
  intake: WeekIntake,
): Placement & { overlaps: number[][] } {
  // A full square, so that either task of a pair can be looked up first. The diagonal is filled
  // too but not used.
  const overlaps = list.map((first) => list.map((second) => pair(first, second)));
  const preferences = intake.weekPreferences ?? defaults();
  const search = new WeekSearch(list, preferences, overlaps, isSensitive(intake));
  let best = search.try(0);
  for (let trial = 1; trial < TRIALS; trial++) {
    const placement = search.try(trial);
    // An equal score does not replace the best, so the earliest trial wins and the same input
    // gives the same week.
    if (placement.score < best.score) best = placement;
  }
  return { days: best.days, score: best.score / POINT, overlaps };
}

function findConflicts(
  list: readonly WeekTask[],
  days: readonly (number | null)[],
  overlaps: readonly (readonly number[])[],
): WeekConflict[] {
  // Two normal sports on neighbouring days are no conflict, however much they share. One of the
  // two must be strength or a sport set to hard.
  const heavy = (task: WeekTask): boolean => task.sport === 'strength' || task.level === 'hard';
  return list.flatMap((second, i) =>
    list.slice(0, i).flatMap((first, j) => {
      const [here, there] = [days[i] ?? null, days[j] ?? null];
      if (here === null || there === null) return [];
      const apart = distance(here, there);
      // On the same day two hard tasks always clash, even without shared muscles. A day apart they
      // need an overlap of at least 1.5 and one heavy task; further apart they do not clash.
      const clash =
        apart === 0
          ? first.hard && second.hard
          : apart === 1 &&
            (heavy(first) || heavy(second)) &&
            (overlaps[i]?.[j] ?? 0) >= CLASHING_OVERLAP;
      return clash ? [{ first: first.id, second: second.id, sameDay: apart === 0 }] : [];
    }),
  );
}

/**
 * A session without a day counts as day 7 and comes after Sunday. Within a day the hard ones go
 * first, and the id settles what is left, so the order is fixed.
 */
const byWeekday = (first: WeekSession, second: WeekSession): number =>
  (first.weekday ?? DAYS) - (second.weekday ?? DAYS) ||
  Number(second.hard) - Number(first.hard) ||
  first.id.localeCompare(second.id);

function suggest(intake: Intake, plans: Plans): WeekProposal {
  // Throws on invalid preferences, before even a blocked intake is answered.
  validate(intake);
  const nothing = { conflicts: [], score: 0 };
  // Strength minutes without any plan would give tasks without load, so no week is proposed.
  // Without strength minutes, empty plans are no obstacle.
  if (blocked(intake) || (intake.minutes.length && !Object.keys(plans).length)) {
    return { sessions: [], ...nothing, blocked: true };
  }
  const list = tasks(intake, plans);
  const preferences = intake.weekPreferences ?? defaults();
  // No search and no conflicts here: every task is listed without a day, and unplanned stays
  // absent because nothing was tried.
  if (preferences.mode === 'flexible') {
    const sessions = list.map((task) => ({ ...task, weekday: null, fixed: false }));
    return { sessions, ...nothing, blocked: false, flexible: true, outsideDays: [] };
  }
  const { days, score, overlaps } = optimize(list, intake);
  // map makes a new array, so the sort leaves list alone. findConflicts below still needs list in
  // the order of days and overlaps.
  const sessions = list
    .map((task, index) => ({
      ...task,
      weekday: days[index] ?? null,
      fixed: preferences.fixed.some((one) => one.task === task.id),
    }))
    .sort(byWeekday);
  // Reads the sorted sessions, so outsideDays follows the week.
  const idsOf = (test: (weekday: number | null) => boolean): WeekTaskId[] =>
    sessions.filter(({ weekday }) => test(weekday)).map(({ id }) => id);
  return {
    sessions,
    conflicts: findConflicts(list, days, overlaps),
    score,
    blocked: false,
    unplanned: idsOf((weekday) => weekday === null),
    outsideDays: idsOf((weekday) => weekday !== null && !preferences.days.includes(weekday)),
  };
}

/** After a change in the agenda its weekly slots decide the days of the tasks they name. */
function mergeAgenda(
  intake: Pick<Intake, 'weekPreferences'>,
  previous: readonly WeekSlot[],
  next: readonly WeekSlot[],
): void {
  const preferences = intake.weekPreferences;
  // Without preferences there is nothing to adjust, and none are created.
  if (!preferences) return;
  if (next.length && preferences.mode === 'flexible') preferences.mode = 'fixed';
  // The previous slots count as well: a task that has left the agenda must lose its fixed day.
  // Tasks in neither list keep theirs.
  const named = new Set([...previous, ...next].map(({ task }) => task));
  preferences.fixed = preferences.fixed.filter(({ task }) => !named.has(task));
  for (const { task, weekday } of next) {
    // Slots for something else, such as "run", are passed over and leave the days unchanged.
    if (!taskOK(task)) continue;
    preferences.fixed.push({ task, weekday });
    // The agenda wins over the available days and the limit for that day; otherwise choicesFor
    // could reject the day just fixed.
    if (!preferences.days.includes(weekday)) preferences.days.push(weekday);
    if (preferences.dayMinutes) delete preferences.dayMinutes[weekday];
  }
  // Checks the merged result, so two next slots for one task are refused as a duplicate.
  validate(intake);
}

export const TavoTrainingWeek = {
  defaults,
  validate,
  intensity,
  tasks,
  distance,
  suggest,
  mergeAgenda,
};
