/*
 * Builds a logbook by walking through the days and adding food, water, training, runs and weights
 * to a fresh state. The helpers work out their values from a date and a running count, without
 * clock or chance, which is what makes the result repeatable. The first part of an id tells the
 * kinds of record apart, the last part counts within a kind.
 */
import type { DiaryEntry, MealName, NutrientSet, WaterEntry } from '../../nutrition/diary-core';
import { PelaCoachCore } from '../../training/coach-core';
import { TrainingCore } from './core';
import { addDays, monday, weekday } from './days';
import type { DayString, ExerciseSet, Logbook, StrengthSession } from './types';

// A made-up person who notes everything: for benchmarks and tests, never shown to anyone. The same
// arguments always give the same logbook.

/** About 1.9 MB, the largest logbook that is stored. */
export const FULL_DAYS = 672;

const foods: readonly (readonly [name: string, unit: string, perUnit: NutrientSet])[] = [
  ['Havermout met melk', 'kom', nutrients(310, 12.4, 44.2, 11.8, 8.1, 3.2, 5.1, 0.2)],
  ['Volkoren boterham met kaas', 'snee', nutrients(178, 9.6, 17.1, 0.9, 7.8, 4.4, 2.7, 0.9)],
  ['Banaan', 'stuk', nutrients(109, 1.4, 24.1, 18.9, 0.3, null, 2.3, 0)],
  ['Kip met rijst en broccoli', 'portie', nutrients(520, 41.2, 58.4, 4.3, 12.6, 2.4, 6.2, 1.1)],
  ['Magere kwark', 'schaaltje', nutrients(84, 12.9, 6.1, 6.1, 0.2, 0.1, 0, 0.15)],
];

const moments: readonly MealName[] = ['Ontbijt', 'Lunch', 'Avondeten', 'Tussendoor'];

/**
 * Takes its values by position, so the rows of `foods` must keep exactly this order.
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
 * Five entries a day, numbered on from the day before: day 2 gets 10 to 14. Quantities go round 1,
 * 1.5 and 2. `perUnit` is copied so that changing one entry leaves the others alone.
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
 * Adds up to 1300 ml a day. The 4 in the id is the length of the list; with a fifth drink, ids of
 * neighbouring days would collide.
 */
const drunk = (date: DayString, count: number): WaterEntry[] =>
  [250, 300, 500, 250].map((ml, index) => ({ id: idOf(2, count * 4 + index), date, ml }));

/**
 * `count` is the number of earlier sessions, not of days. Three sessions make a week, and after
 * week 52 it starts again at 1. The weight rises 2.5 kg every 12 sessions: session 25 has 10 + 2 ×
 * 2.5 = 15 kg.
 */
function trained(date: DayString, count: number): StrengthSession {
  const week = 1 + (Math.floor(count / 3) % 52);
  const plan = count % 2 ? 'B' : 'A';
  const { title, exercises } = TrainingCore.planForWeek(plan, week);
  const kg = 10 + Math.floor(count / 12) * 2.5;
  // The `carry` of every exercise in the session points to this same array; the rows of the set
  // itself are copies with `done` added.
  const rows = [12, 11, 10].map((reps) => ({ kg, reps }));
  const sets = exercises.map(({ id, name, min, max }): ExerciseSet => {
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
      previousKg: kg,
      nextIncrease: 0,
      carry: { sessionId: idOf(3, count), variant: 'standaard', rows, increase: 0 },
    };
  });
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

/** A logbook in which every day up to and including the last is filled in. */
export function sampleLogbook(days: number = FULL_DAYS, last: DayString = '2026-06-30'): Logbook {
  const state = TrainingCore.fresh();
  // Counts the last day itself: 7 days up to 2026-06-30 start on 2026-06-24.
  const first = addDays(last, 1 - days);
  state.profile = { startDate: first, startWeight: 84, milestones: [{ date: last, kg: 76 }] };
  state.coaching = PelaCoachCore.generate({ ...PelaCoachCore.defaults(), age: 34 }, first);
  for (let count = 0; count < days; count++) {
    const date = addDays(first, count);
    const dayOfWeek = weekday(date);
    state.tracker.entries.push(...eaten(date, count));
    state.tracker.water.push(...drunk(date, count));
    if (dayOfWeek === 0) {
      // Falls 0.1 kg in ten days, rounded to one decimal: 82.72 at count 128 becomes 82.7.
      state.weights.push({ date, kg: Math.round((84 - count / 100) * 10) / 10 });
      state.weekly[monday(date)] = { extra: false, skipped: count % 4 ? [] : ['run'] };
    }
    // Days 0, 2 and 4, the three sessions a week that `trained` counts on; `< 6` leaves out day 6,
    // which is even too.
    if (dayOfWeek % 2 === 0 && dayOfWeek < 6)
      state.sessions.push(trained(date, state.sessions.length));
    if (dayOfWeek === 5) {
      const run = { id: idOf(4, count), date, minutes: 25, distanceKm: 4.2, notes: '' };
      state.runs.push({ ...run, symptoms: false });
    }
  }
  return state;
}
