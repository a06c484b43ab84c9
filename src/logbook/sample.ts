/*
 * Builds a logbook by arithmetic on a day counter. sampleLogbook works out the first day, lays
 * one-off example records over a fresh logbook, then walks the days in order: food and water go in
 * daily, workouts, runs and weigh-ins by weekday. Identifiers are made from a kind number and a
 * counter, so each kind has its own number range. A workout is numbered by how many are already
 * stored, which makes the order of the walk matter. The draft comes last because it is given the
 * state with the whole history in it.
 */
import { addDays, monday, weekday } from '../ground/days';
import { TavoModules } from '../modules/registry';
import type { DiaryEntry, MealName, NutrientSet, WaterEntry } from '../nutrition/diary/diary-core';
import { PelaCoachCore } from '../training/plan/coach-core';
import { TrainingCore } from '.';
import type { DayString, ExerciseSet, Logbook, StrengthSession } from './types';

// A made-up person who notes everything: for benchmarks and tests, never shown to anyone. The same
// arguments always give the same history.

/** About 1.9 MB, the largest logbook that is stored. */
export const FULL_DAYS = 670;

/**
 * Banaan has null for saturated fat, the one nutrient that nutrients() lets be absent, so the
 * sample covers that case too.
 */
const foods: readonly (readonly [name: string, unit: string, perUnit: NutrientSet])[] = [
  ['Havermout met melk', 'kom', nutrients(310, 12.4, 44.2, 11.8, 8.1, 3.2, 5.1, 0.2)],
  ['Volkoren boterham met kaas', 'snee', nutrients(178, 9.6, 17.1, 0.9, 7.8, 4.4, 2.7, 0.9)],
  ['Banaan', 'stuk', nutrients(109, 1.4, 24.1, 18.9, 0.3, null, 2.3, 0)],
  ['Kip met rijst en broccoli', 'portie', nutrients(520, 41.2, 58.4, 4.3, 12.6, 2.4, 6.2, 1.1)],
  ['Magere kwark', 'schaaltje', nutrients(84, 12.9, 6.1, 6.1, 0.2, 0.1, 0, 0.15)],
];

const moments: readonly MealName[] = ['Ontbijt', 'Lunch', 'Avondeten', 'Tussendoor'];

/**
 * The arguments go by position and nearly all are plain numbers, so the compiler will not notice
 * two swapped columns in the table above.
 */
function nutrients(
  kcal: number,
  protein: number,
  carbs: number,
  sugars: number,
  fat: number,
  saturated: number | null,
  fiber: number,
  salt: number,
): NutrientSet {
  return { kcal, protein, carbs, sugars, fat, saturated, fiber, salt };
}

/** Looks like a random UUID, but counts. */
const idOf = (kind: number, count: number): string =>
  `${String(kind).padStart(8, '0')}-5a3c-4e7f-9b21-${String(count).padStart(12, '0')}`;

/**
 * Multiplying by the number of foods keeps identifiers apart: day 2 gets 10 to 14, day 3 starts at
 * 15. Meals wrap around, so the fifth food (index 4) is an 'Ontbijt' again. Quantities cycle
 * through 1, 1.5 and 2. Each entry gets its own copy of perUnit, so changing one entry leaves the
 * table and the other days alone.
 */
function eaten(date: DayString, count: number): DiaryEntry[] {
  return foods.map(([name, unit, perUnit], index) => ({
    id: idOf(1, count * foods.length + index),
    date,
    meal: moments[index % moments.length]!,
    name,
    quantity: 1 + ((count + index) % 3) / 2,
    unit,
    perUnit: { ...perUnit },
  }));
}

/**
 * The 4 in the identifier must equal the number of amounts in the list: day 1 gets 4 to 7. With a
 * fifth amount, the last of one day would share its identifier with the first of the next.
 */
const drunk = (date: DayString, count: number): WaterEntry[] =>
  [250, 300, 500, 250].map((ml, index) => ({ id: idOf(2, count * 4 + index), date, ml }));

/**
 * Here count is the number of workouts before this one, not a day number. Odd and even counts
 * alternate between plans B and A.
 */
function trained(date: DayString, count: number): StrengthSession {
  // Three workouts make a plan week and the weeks wrap after 52: count 155 gives week 52, count
  // 156 gives week 1 again.
  const week = 1 + (Math.floor(count / 3) % 52);
  const plan = count % 2 ? 'B' : 'A';
  const { title, exercises } = TrainingCore.planForWeek(plan, week);
  // The load rises by 2.5 kg after every twelve workouts: counts 0 to 11 give 10 kg, count 12
  // gives 12.5 kg.
  const kg = 10 + Math.floor(count / 12) * 2.5;
  const sets = exercises.map(({ id, name, kind, min, max }): ExerciseSet => {
    const load = kind === 'core' || kind === 'body' ? 0 : kg;
    // These rows go into carry as they are, without a done mark. The set itself gets copies marked
    // as done, so the two lists share no row objects.
    const rows = [12, 11, 10].map((reps) => ({ kg: load, reps }));
    return {
      exercise: id,
      name,
      timed: false,
      variant: 'standaard',
      min,
      max,
      target: min,
      hint: 'Je vorige gewichten en herhalingen staan klaar. Pas ze aan als dat nodig is.',
      rows: rows.map((row) => ({ ...row, done: true })),
      previousKg: load,
      nextIncrease: 0,
      carry: { sessionId: idOf(3, count), variant: 'standaard', rows, increase: 0 },
    };
  });
  // The identifier is one higher than count, so the idOf(3, count) in carry is the identifier of
  // the workout stored just before this one. Date.parse reads a bare day as midnight UTC, which
  // gives the same timestamps in every time zone.
  return {
    injuryPreparedAt: Date.parse(date),
    injuryContext: '',
    id: idOf(3, count + 1),
    title,
    plan,
    date,
    week,
    createdAt: Date.parse(date) + 1,
    effort: 'goed',
    symptoms: false,
    notes: count % 5 ? '' : 'Ging lekker, volgende keer iets zwaarder.',
    sets,
    duration: 2100 + (count % 7) * 60,
    dumbbellEach: true,
  };
}

/** One example of everything that is absent until a feature first saves it. */
function extras(first: DayString, last: DayString): Partial<Logbook> {
  const startedAt = Date.parse(first);
  const anchor = { variant: 'standaard', mode: 'load' } as const;
  // Dates are derived from the first and last day, so these records move along with whatever
  // period is asked for.
  return {
    intro: { welcome: true, tour: 'v2' },
    onboarding: { version: 1, nutrition: { answers: { pace: '0.5' }, step: 1 } },
    recipeFavorites: ['linzensoep', 'havermout-banaan'],
    recipeReplacements: [
      {
        recipeId: 'linzensoep',
        index: 2,
        original: '["carrot","wortel","g",null]',
        name: 'Pastinaak',
        food: null,
        amount: 200,
        unit: 'g',
      },
    ],
    recipePreferences: { version: 1, introduced: true, diet: 'vegetarian', exclude: ['nuts'] },
    strengthIndex: {
      version: 1,
      legacy: [{ date: monday(first), strength: 104.5 }],
      periods: [
        {
          id: `strength-${startedAt}`,
          startDate: first,
          startedAt,
          anchors: [
            { id: 'thighs_02', ...anchor },
            { id: 'chest_01', ...anchor },
            { id: 'back_09', ...anchor },
          ],
        },
      ],
    },
    injuries: {
      version: 1,
      entries: [
        {
          id: idOf(5, 1),
          region: 'elbow',
          side: 'left',
          started: first,
          consentAt: first,
          cleared: true,
          needsCare: false,
          ended: addDays(first, 1),
          updatedAt: startedAt,
        },
      ],
    },
    bodyProgress: {
      version: 1,
      enabled: true,
      model: 'female',
      height: 170,
      measurements: [{ date: last, values: { waist: 84.5, hips: 101 }, fat: 29.5 }],
    },
    healthProfile: {
      version: 1,
      situation: 'none',
      dueDate: '',
      endedDate: '',
      breastfeeding: 'none',
      checkAfter: '',
      consentAt: first,
      trainingReview: false,
    },
    trainingPause: {
      version: 1,
      active: false,
      started: first,
      until: addDays(first, 7),
      remind: false,
      token: idOf(6, 1),
    },
    homePreferences: { recipesHidden: false, recipesDismissedWeek: '' },
    trainingPreferences: { checkIn: true },
    chartPreferences: { hidden: ['yoga'] },
    modulePreferences: TavoModules.preferences(TavoModules.ids),
    rewards: {
      version: 1,
      started: first,
      celebrations: true,
      seen: ['water-streak-1'],
      goals: [{ date: first, kcal: 2000, water: 2000 }],
      weeks: [{ week: monday(last), tasks: ['A', 'B', 'run'] }],
    },
    agenda: {
      version: 1,
      slots: [{ task: 'A', weekday: 0, time: '18:30' }],
      dates: [{ task: 'B', date: last, time: '07:15' }],
      meals: [
        {
          id: idOf(7, 1),
          recipe: 'linzensoep',
          slot: 'dinner',
          date: last,
          time: '18:00',
          adults: 2,
          children: 1,
        },
      ],
      reminders: true,
    },
    activities: [
      {
        id: idOf(8, 1),
        task: 'sport_cycling_0',
        sport: 'cycling',
        date: last,
        minutes: 42,
        distance: 14.3,
        effort: 'goed',
        notes: 'Tegenwind op de heenweg.',
      },
    ],
    activityDrafts: {
      sport_yoga_0: {
        elapsed: 312,
        updatedAt: Date.parse(last),
        source: 'timer',
        draft: { date: last, minutes: '5', distance: '', effort: '', notes: '' },
        checkIn: { choice: 'standard', at: Date.parse(last), answers: { sleep: 'good' } },
      },
    },
  };
}

/** A logbook in which every field is used and every day up to and including the last is noted. */
export function sampleLogbook(days: number = FULL_DAYS, last: DayString = '2026-06-30'): Logbook {
  // Both ends count: 4 days up to 2026-06-30 start on 2026-06-27, three days earlier.
  const first = addDays(last, 1 - days);
  // The extras come second so that they replace fields that fresh() already fills, such as the
  // favourites. The spread is shallow: the pushes below land in the very lists that fresh()
  // returned, so it has to hand out new ones on each call.
  const state = { ...TrainingCore.fresh(), ...extras(first, last) };
  state.profile = { startDate: first, startWeight: 84, milestones: [{ date: last, kg: 76 }] };
  state.coaching = PelaCoachCore.generate({ ...PelaCoachCore.defaults(), age: 34 }, first);
  for (let count = 0; count < days; count++) {
    const date = addDays(first, count);
    const dayOfWeek = weekday(date);
    state.tracker.entries.push(...eaten(date, count));
    state.tracker.water.push(...drunk(date, count));
    // Weekday 0 is Monday, the day by which weekly is keyed. The weight drops 0.01 kg a day and is
    // rounded to one decimal: day 668 gives 84 - 6.68 = 77.32, stored as 77.3. Mondays are seven
    // days apart, so a day number divisible by 4 turns up, and the run is skipped, on one Monday
    // in four.
    if (dayOfWeek === 0) {
      state.weights.push({ date, kg: Math.round((84 - count / 100) * 10) / 10 });
      state.weekly[date] = { extra: false, skipped: count % 4 ? [] : ['run'] };
    }
    // Monday, Wednesday and Friday. The length is read before the push, so the first workout gets
    // count 0.
    if (dayOfWeek % 2 === 0 && dayOfWeek < 6)
      state.sessions.push(trained(date, state.sessions.length));
    if (dayOfWeek === 5) {
      const run = { id: idOf(4, count), date, minutes: 25, distanceKm: 4.2, notes: '' };
      state.runs.push({ ...run, symptoms: false });
    }
  }
  state.drafts = { A: TrainingCore.draft('A', state, last) };
  return state;
}
