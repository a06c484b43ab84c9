/*
 * Fills a copy of a logbook with made-up food, drinks, meals, training, weights and measurements,
 * and can take them out again. Generate starts with remove, so a new history replaces the last
 * one, then walks from the oldest day to yesterday and pushes tagged records into the lists that
 * also hold real ones. All helpers draw from one shared generator, so the order of their calls is
 * part of the result. After the days, mark ties strength sets to benchmarks and measure adds body
 * measurements. Count and remove find the samples again by their tag.
 */
import { type AgendaEvent, PelaAgendaCore, type PlannedMeal } from '../agenda/calendar/agenda-core';
import { addDays, byDate, type DayString, day, validDate, weekday } from '../ground/days';
import { copy } from '../ground/settled';
import { say } from '../language';
import { TrainingCore } from '../logbook';
import type {
  Activity,
  Effort,
  ExerciseSet,
  Logbook,
  PlanLetter,
  Run,
  Sample,
  StrengthSession,
} from '../logbook/types';
import type { DiaryEntry, NutrientSet } from '../nutrition/diary/diary-core';
import { type BodyMeasurement, type BodyPoint, TavoBodyCore } from '../progress/body/body-core';
import type { Recipe } from '../recipes/catalogue/recipe';
import { PelaNutrition } from '../recipes/library/nutrition-core';
import { TavoRewardsCore } from '../rewards/rewards-core';
import { PelaCoachCore } from '../training/plan/coach-core';
import type { PlannedExercise } from '../training/preparation-core/plan';
import { PelaSports } from '../training/sports/sports';
import { type StrengthAnchor, TavoStrengthIndex } from '../training/strength-index';
import { isSample, SAMPLE, SAMPLE_ID } from './is-sample';

// A made-up person, for whoever wants to see or show the application with a history in it. The same
// seed, day, logbook and recipes always give the same records, so every number is drawn in a fixed
// order: one more draw would change everything after it.

export const lengths = [30, 90, 180, 365] as const;

type Dish = Recipe & { type: string };

interface SampleOptions {
  /** Everything that can be cooked, snacks and meals. */
  recipes: readonly Dish[];
  /** The last ones before today. */
  days?: number;
  /**
   * Each weighing draws a number in the middle of a day, so switching this on also changes the
   * other records that the same seed gives.
   */
  weights?: boolean;
  /**
   * These are drawn after all days are done, so switching them off leaves the other records as
   * they were.
   */
  bodyMeasurements?: boolean;
  /**
   * Not part of the history itself: the last sample day is the day before.
   */
  today?: DayString;
  seed?: number;
}

export interface SampleStats {
  days: number;
  from: DayString;
  to: DayString;
  food: number;
  water: number;
  strength: number;
  running: number;
  activities: number;
  /**
   * Planned training that was not done: it has an event in the agenda history but no session, run
   * or activity.
   */
  skipped: number;
  meals: number;
  weights: number;
  bodyMeasurements: number;
  /** Sets that the strength index compares. */
  benchmarks: number;
}

/**
 * Counted in bytes of the logbook as UTF-8 JSON, together with the person's own records; generate
 * throws above it.
 */
const LARGEST = 1_900_000;

/** Every number from 0 up to 1 that comes after a seed. */
function dice(seed: number) {
  // Keeps the lowest 32 bits as an unsigned number, so a seed in milliseconds, which is larger
  // than that, works too.
  let state = seed >>> 0;
  const roll = (): number => {
    // Math.imul keeps the low 32 bits exact where a normal product would lose them to rounding.
    // The shift makes a negative outcome unsigned, so the division below stays from 0 up to, but
    // not including, 1.
    state = (Math.imul(1_664_525, state) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
  // Both ends can come up: for 3 and 10 a roll of 0.5 gives 3 + 0.5 * 8 = 7.
  const whole = (least: number, most: number): number =>
    Math.floor(least + roll() * (most - least + 1));
  // An empty list would give undefined here, which is why generate refuses to start without meals
  // or snacks.
  const pick = <T>(list: readonly T[]): T => list[whole(0, list.length - 1)]!;
  return { roll, whole, pick };
}
type Dice = ReturnType<typeof dice>;

const tenth = (value: number): number => Math.floor(value * 10 + 0.5) / 10;
const within = (value: number, least: number, most: number): number =>
  tenth(Math.min(most, Math.max(least, value)));

type Range = readonly [least: number, most: number];
interface Plate {
  names: readonly string[];
  kcal: Range;
  protein: Range;
  carbs: Range;
  fat: Range;
}

const breakfast: Plate = {
  names: ['Havermout met yoghurt en fruit', 'Volkorenbrood met pindakaas', 'Kwark met muesli'],
  kcal: [350, 550],
  protein: [18, 30],
  carbs: [40, 65],
  fat: [8, 18],
};
const lunch: Plate = {
  names: ['Volkorenbrood met ei', 'Wrap met kip en groenten', 'Couscoussalade met kikkererwten'],
  kcal: [400, 650],
  protein: [20, 40],
  carbs: [40, 70],
  fat: [12, 24],
};

/** What is done on each day of the week; Sunday is free. */
const week = ['A', 'running', 'kickboxing', 'B', 'walk', 'cycling or swimming'] as const;
/** Kilometres an hour. */
const speeds: Readonly<Record<string, number>> = { walk: 5, cycling: 18, swimming: 2 };

/** Centimetres at the start, and what a year changes. */
const body: Readonly<Record<BodyPoint, readonly [start: number, change: number]>> = {
  chest: [104, -4],
  arm: [33, 1],
  waist: [96, -8],
  hips: [108, -5],
  thigh: [60, -2],
};

/** The lists that can hold samples, with what holds them. */
function lists({ tracker, agenda, bodyProgress, ...own }: Logbook) {
  // These are the arrays of the logbook itself, not copies, so remove can empty them in place;
  // lists that do not exist are left out. A new kind of sample needs its list here, or count and
  // remove will pass it by.
  return [own.sessions, own.runs, own.activities, own.weights, bodyProgress?.measurements]
    .concat([tracker.entries, tracker.water, agenda?.meals, agenda?.history] as never[])
    .flatMap((list) => (list ? [list as (Sample & { id?: string })[]] : []));
}

const count = (logbook: Logbook): number =>
  lists(logbook).reduce((sum, list) => sum + list.filter(isSample).length, 0);

/**
 * Compares text, so the order of keys matters and a key that holds undefined counts as absent.
 */
const isSame = (one: unknown, other: unknown): boolean =>
  JSON.stringify(one) === JSON.stringify(other);

/** A copy as if there had never been samples: what was only made for them goes too. */
function remove(logbook: Logbook): Logbook {
  const next = copy(logbook);
  // Stops before the tidying below, so a logbook without samples keeps its own empty lists and
  // untouched agenda.
  if (count(logbook) === 0) return next;
  for (const list of lists(next)) {
    const real = list.filter((record) => !isSample(record));
    // Changes the array in place, because next still points to it; assigning a new array to the
    // variable would change nothing.
    list.splice(0, list.length, ...real);
  }
  const { agenda, activities, bodyProgress, rewards } = next;
  if (rewards) {
    // A badge that the samples earned is still to be celebrated when the person does.
    const earned = (one: Logbook) =>
      new Set(TavoRewardsCore.analyze(one, day()).earned.map(({ id }) => id));
    const [before, after] = [earned(logbook), earned(next)];
    // An id goes only when it was earned with the samples and is not earned without them. One that
    // is earned in neither case stays.
    rewards.seen = rewards.seen.filter((id) => !before.has(id) || after.has(id));
  }
  if (activities?.length === 0) delete next.activities;
  // Comes before the comparison with a fresh agenda, since an empty history that generate left
  // behind would make the two texts differ.
  if (agenda?.history?.length === 0) delete agenda.history;
  if (isSame(agenda, PelaAgendaCore.fresh())) delete next.agenda;
  if (isSame(bodyProgress, TavoBodyCore.fresh(next))) delete next.bodyProgress;
  return next;
}

/** The benchmarks of the person, with a plan in which they have a place. Their own plan stays. */
function measured(logbook: Logbook): { logbook: Logbook; anchors: readonly StrengthAnchor[] } {
  // A running index of the person is used as it is; the steps below are only for a logbook that
  // has none.
  const period = TavoStrengthIndex.current(logbook);
  if (period) return { logbook, anchors: period.anchors };
  const { coaching } = logbook;
  const anchors =
    coaching?.complete &&
    Object.keys(coaching.plans).length > 0 &&
    TavoStrengthIndex.autoAnchors(coaching.intake, PelaCoachCore);
  if (!anchors) return { logbook, anchors: [] };
  try {
    // The trial is only read, for its plans and benchmarks. Generate keeps writing to its own
    // state, so the benchmarks tried here do not end up in the person's coaching.
    const trial = TavoStrengthIndex.start(logbook, anchors);
    TavoStrengthIndex.pinPlans(trial.coaching!, PelaCoachCore);
    return { logbook: trial, anchors };
  } catch {
    // There is no time for them in the plan, so there is no index either.
    return { logbook, anchors: [] };
  }
}

/** A copy of the logbook with a new made-up history in the place of the last one. */
function generate(
  logbook: Logbook,
  {
    recipes,
    days = 365,
    weights = false,
    bodyMeasurements = true,
    today = day(),
    seed = Date.now(),
  }: SampleOptions,
): { state: Logbook; stats: SampleStats } {
  const isPeriod = (lengths as readonly number[]).includes(days) && validDate(today);
  // Defaults fill in for undefined alone, so a null or a text from an untyped caller gets this far
  // and is refused.
  if (!isPeriod || typeof weights !== 'boolean' || typeof bodyMeasurements !== 'boolean')
    throw new Error('Ongeldige testperiode.');
  // Everything below reads this cleaned copy, so earlier samples cannot set the base weight or
  // occupy a weighing day. The logbook that was passed in stays unchanged, also when a later step
  // throws.
  const state = remove(logbook);
  const meals = recipes.filter(({ type }) => type === 'meals');
  const snacks = recipes.filter(({ type }) => type !== 'meals');
  if (meals.length === 0 || snacks.length === 0) throw new Error('Recepten zijn nog niet geladen.');

  // Comes from the platform's random source and not from the dice: two runs with one seed share
  // their numbers but not their ids.
  const batch = `${SAMPLE_ID}${crypto.randomUUID().replaceAll('-', '').slice(0, 12)}_`;
  let serial = 0;
  // One serial runs through all kinds of records, so an id is unique within the whole batch. Each
  // call uses up a number.
  const sample = () => ({ id: `${batch}${++serial}`, devSample: SAMPLE });
  const chance = dice(seed);
  const { roll, whole, pick } = chance;
  // For 30 days before 2026-07-01 this is 2026-06-01, and the last day is 2026-06-30.
  const from = addDays(today, -days);
  const stats: SampleStats = {
    days,
    from,
    to: addDays(today, -1),
    food: 0,
    water: 0,
    strength: 0,
    running: 0,
    activities: 0,
    skipped: 0,
    meals: 0,
    weights: 0,
    bodyMeasurements: 0,
    benchmarks: 0,
  };
  state.activities ??= [];
  state.agenda ??= PelaAgendaCore.fresh();
  const history = state.agenda.history ?? [];
  state.agenda.history = history;
  const { activities, agenda, tracker } = state;
  const weighed = new Set(state.weights.map(({ date }) => date));
  // Sorts a copy, so the person's own weights keep their order.
  const latest = [...state.weights].sort(byDate).at(-1);
  // The start weight of the profile goes before the last weighing, and that before the intake.
  // When all are missing, no weights are made.
  const base = state.profile.startWeight ?? latest?.kg ?? state.coaching?.intake.weight;
  const trial = measured(state);

  const eat = (
    date: DayString,
    entry: Pick<DiaryEntry, 'meal' | 'name' | 'perUnit' | 'quantity'>,
  ): void => {
    // The mark counts towards the 120 characters, so a long recipe name loses its end and never
    // the mark.
    const name = `[Demo] ${entry.name}`.slice(0, 120);
    tracker.entries.push({ ...sample(), date, ...entry, name, unit: 'portie' } as DiaryEntry);
    stats.food++;
  };

  for (let i = 0; i < days; i++) {
    const date = addDays(from, i);
    // Runs from 0 to just under 1 and drives what improves over time: weight, pace, loads and the
    // number of sets.
    const progress = i / days;
    eat(date, { meal: 'Ontbijt', quantity: 1, ...served(breakfast, chance) });
    eat(date, { meal: 'Lunch', quantity: 1, ...served(lunch, chance) });
    const meal = pick(meals);
    const snack = pick(snacks);
    // The 1 is listed twice, so half of the portions are a normal one.
    const portion = pick([0.75, 1, 1, 1.25]);
    const slot = PelaAgendaCore.recipeSlot(meal) ?? 'dinner';
    const slotName = PelaAgendaCore.mealSlots[slot].name as DiaryEntry['meal'];
    eat(date, { meal: slotName, name: meal.name, perUnit: perServing(meal), quantity: portion });
    eat(date, {
      meal: 'Tussendoor',
      name: snack.name,
      perUnit: perServing(snack),
      quantity: pick([1, 1, 2]),
    });
    for (let drink = 0; drink < 3; drink++)
      tracker.water.push({ ...sample(), date, ml: whole(3, 10) * 100 });
    stats.water += 3;
    const time =
      slot === 'dinner' ? pick(['18:00', '18:30', '19:00']) : PelaAgendaCore.mealSlots[slot].time;
    const planned: PlannedMeal = {
      ...sample(),
      date,
      slot,
      time,
      recipe: meal.id,
      adults: 1,
      children: 0,
    };
    agenda.meals.push(planned);
    stats.meals++;
    // Weekly, counted from the first day. The roll below happens only when a weight is really
    // added, so a real weighing on such a day shifts all later draws.
    if (weights && base != null && i % 7 === 0 && !weighed.has(date)) {
      // With a base of 80 the first day gives 80 + 3 + 0, plus or minus 0.5. The 3 kg melts away
      // towards the end, with a slow wave on top.
      const kg = base + 3 * (1 - progress) + 0.5 * Math.sin(i / 14) + (roll() - 0.5);
      state.weights.push({ ...sample(), date, kg: within(kg, 25, 395) });
      stats.weights++;
    }

    // The list has six entries, so the free day finds undefined and ends here, without any draw
    // for training.
    const done = week[weekday(date)];
    if (!done) continue;
    const sport = done === 'cycling or swimming' ? pick(['cycling', 'swimming']) : done;
    const letter = sport === 'A' || sport === 'B' ? sport : undefined;
    const task = letter ?? `sport_${sport}_0`;
    const minutes = minutesOf(sport, chance);
    // Drawn after the minutes, so skipped training also has a planned length in its event.
    const isSkipped = roll() < 0.17;
    const event: AgendaEvent & { recordId?: string } = {
      ...sample(),
      date,
      time: pick(['07:30', '12:00', '18:30', '19:00']),
      task,
      name: letter ? titleOf(state, letter) : PelaSports.byId[sport]!.name.split(' · ')[0]!,
      minutes,
      done: !isSkipped,
      skipped: isSkipped,
    };
    history.push(event);
    if (isSkipped) {
      stats.skipped++;
      continue;
    }
    const record = { ...sample(), date, minutes };
    // The event is already in the history, but it is the same object, so the link to the record
    // that follows arrives there too.
    event.recordId = record.id;
    if (letter) {
      const exercises = exercisesOf(trial, letter, date);
      const session = trained(exercises, progress, chance);
      const { id, devSample } = record;
      // Inside this block the name means the training week of the date and hides the list of
      // weekdays above.
      const week = TrainingCore.week(state, date);
      // Noon on the day itself instead of the clock, so the same seed gives the same moment.
      const createdAt = Date.parse(`${date}T12:00:00Z`);
      state.sessions.push({
        id,
        devSample,
        plan: letter,
        date,
        week,
        createdAt,
        ...session,
        symptoms: false,
        notes: '[Demo] Gegenereerde training',
        duration: minutes * 60,
      });
      stats.strength++;
    } else if (sport === 'running') {
      // The pace goes from 7.5 minutes a kilometre to almost 6.5: half an hour is 4 km on the
      // first day and 4.6 km at the end.
      const distanceKm = tenth(minutes / (7.5 - progress));
      const notes = '[Demo] Gegenereerde hardloopsessie';
      state.runs.push({ ...record, distanceKm, notes, symptoms: false } satisfies Run);
      stats.running++;
    } else {
      // Kickboxing has no speed and gets null as its distance. A walk of 45 minutes gives 3.75 km,
      // rounded to 3.8.
      const speed = speeds[sport];
      activities.push({
        ...record,
        task,
        sport,
        notes: '[Demo] Gegenereerde activiteit',
        distance: speed ? tenth((minutes / 60) * speed) : null,
        effort: pick(['goed', 'licht', 'zwaar']),
      } satisfies Activity);
      stats.activities++;
    }
  }
  // The period name starts with the batch, so each generated history has one of its own.
  stats.benchmarks = mark(state.sessions, trial.anchors, `${batch}strength`);
  if (bodyMeasurements) {
    state.bodyProgress ??= TavoBodyCore.fresh(state);
    const { measurements } = state.bodyProgress;
    const before = measurements.length;
    measure(measurements, { from, days, sample, chance });
    stats.bodyMeasurements = measurements.length - before;
  }
  TrainingCore.validate(state);
  // Measured in bytes, because a letter such as é takes two of them and a count of characters
  // would come out too low.
  if (new TextEncoder().encode(JSON.stringify(state)).length > LARGEST)
    throw new Error(
      say(
        'Deze test past niet meer in je logboek. Kies een kortere periode.',
        'This sample no longer fits in your logbook. Choose a shorter period.',
      ),
    );
  return { state, stats };
}

function served(plate: Plate, { pick, whole }: Dice): Pick<DiaryEntry, 'name' | 'perUnit'> {
  // Each value is drawn in a statement of its own, name first and fat last; swapping two of them
  // changes what a seed gives.
  const name = pick(plate.names);
  const kcal = whole(...plate.kcal);
  const protein = whole(...plate.protein);
  const carbs = whole(...plate.carbs);
  const fat = whole(...plate.fat);
  // Null says that the value is not known, where 0 would say that there is none.
  const unknown = { sugars: null, saturated: null, fiber: null, salt: null };
  return { name, perUnit: { kcal, protein, carbs, fat, ...unknown } };
}

/**
 * A recipe comes back many times in a year, so its serving is worked out once. The weak keys let a
 * recipe go when nothing else holds it.
 */
const servings = new WeakMap<Dish, NutrientSet>();

/** Rounded, because a year of long fractions would fill the logbook. */
function perServing(recipe: Dish): NutrientSet {
  let serving = servings.get(recipe);
  if (!serving) {
    const totals = Object.entries(PelaNutrition.totals(recipe, 1 / recipe.yield));
    const rounded = totals.map(([key, value]) => [key, value === null ? null : tenth(value)]);
    serving = Object.fromEntries(rounded) as NutrientSet;
    servings.set(recipe, serving);
  }
  // A copy for each entry, so changing one in the diary does not reach the others or the stored
  // serving.
  return { ...serving };
}

function minutesOf(sport: string, { whole, pick }: Dice): number {
  if (sport === 'A' || sport === 'B') return whole(30, 50);
  if (sport === 'walk') return whole(20, 60);
  return sport === 'kickboxing' ? pick([30, 45, 60]) : whole(20, 50);
}

const titleOf = ({ coaching }: Logbook, letter: PlanLetter): string =>
  coaching?.plans[letter]?.title ?? `Kracht ${letter}`;

/** What is trained; a benchmark that neither session holds comes first on Monday. */
function exercisesOf(
  { logbook, anchors }: ReturnType<typeof measured>,
  letter: 'A' | 'B',
  date: DayString,
): readonly PlannedExercise[] {
  // When the plan has no exercises on this date, those of the standard plan for week 1 stand in,
  // so a session is not left empty for want of a plan.
  const plan = (one: 'A' | 'B') => {
    const { exercises } = TrainingCore.planFor(logbook, one, date);
    return exercises.length > 0 ? exercises : TrainingCore.planForWeek(one, 1).exercises;
  };
  if (letter === 'B') return plan('B');
  const held = new Set([...plan('A'), ...plan('B')].map(({ id }) => id));
  const missing = anchors.flatMap(({ id }) =>
    held.has(id) ? [] : [TrainingCore.exercises.get(id)!],
  );
  // The missing benchmarks come first, so the limit of 18 cuts from the end of the plan and not
  // from them.
  return [...missing, ...plan('A')].slice(0, 18);
}

function trained(
  exercises: readonly PlannedExercise[],
  progress: number,
  { roll, whole, pick }: Dice,
): { sets: ExerciseSet[]; effort: Effort } {
  const sets = exercises.map(({ id, name, timed, kind, min, max }): ExerciseSet => {
    const isLoaded = kind !== 'core' && kind !== 'body';
    // Rounded to steps of 2 kg: 8 or 10 at the start, 18 or 20 near the end. One draw serves all
    // rows of the exercise; without a load nothing is drawn.
    const kg = isLoaded ? 2 * Math.round((8 + 10 * progress + 2 * roll()) / 2) : 0;
    // Two rows in the first fifth of the period, which is the first 73 days of a year, and three
    // after that.
    const rows = Array.from({ length: progress < 0.2 ? 2 : 3 }, () => ({
      kg,
      reps: whole(min, max),
      done: true,
    }));
    return {
      exercise: id,
      name,
      timed: timed === true,
      variant: 'standaard',
      min,
      max,
      target: min,
      hint: 'Testgegevens',
      previousKg: '',
      rows,
    };
  });
  return { sets, effort: pick(['goed', 'goed', 'licht', 'zwaar']) };
}

/** Gives the samples a strength index of their own, and answers how many sets it compares. */
function mark(
  sessions: readonly Readonly<StrengthSession>[],
  anchors: readonly StrengthAnchor[],
  period: string,
): number {
  let marked = 0;
  // Real sessions are filtered out first, because the sets are changed in place from here on.
  for (const set of sessions.filter(isSample).flatMap((session) => session.sets)) {
    const anchor = anchors.find(({ id }) => id === set.exercise);
    if (!anchor || set.timed) continue;
    set.benchmarkPeriod = period;
    set.variant = anchor.variant;
    for (const row of set.rows) {
      // A benchmark on body weight has to show no load. One that counts kilos may have been drawn
      // with 0, and then gets 20.
      if (anchor.mode === 'body') row.kg = 0;
      else if (!row.kg) row.kg = 20;
    }
    marked++;
  }
  return marked;
}

/** About once a month, from the first day to the last; never on a day with a real measurement. */
function measure(
  measurements: BodyMeasurement[],
  {
    from,
    days,
    sample,
    chance,
  }: { from: DayString; days: number; sample: () => object; chance: Dice },
): void {
  const known = new Set(measurements.map(({ date }) => date));
  // Gives 1, 3, 6 or 12 steps for the four lengths. The loop includes both ends, so there is one
  // measuring day more than that.
  const months = Math.max(1, Math.round(days / 30));
  for (let month = 0; month <= months; month++) {
    const offset = Math.round((month * (days - 1)) / months);
    const date = addDays(from, offset);
    if (known.has(date)) continue;
    const values = TavoBodyCore.points.map(({ id, min, max }) => {
      const [start, change] = body[id];
      // Halfway through a year, at day 182, the waist is 96 - 8 * 182 / 365, about 92, give or
      // take 0.2.
      const value = start + (change * offset) / 365 + (chance.roll() - 0.5) * 0.4;
      return [id, within(value, min, max)];
    });
    measurements.push({ ...sample(), date, values: Object.fromEntries(values) });
  }
  measurements.sort(byDate);
}

export const TavoDevData = { generate, remove, count, isSample };
