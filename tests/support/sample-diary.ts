/*
 * Puts together the food diary part of a logbook as somebody would have filled it in. The table of
 * meals is repeated over several past days, and `portionOf` turns each food name into a unit with
 * its nutrients before an entry is made. The food list has to be loaded before a name is looked
 * up, and the module sees to that itself.
 */
import { addDays, day } from '../../src/ground/days';
import type { Logbook } from '../../src/logbook/types';
import {
  type MealName,
  type NutrientSet,
  PelaDiaryCore,
} from '../../src/nutrition/diary/diary-core';
import { loadFoods, PelaDiaryFoods } from '../../src/nutrition/foods';
import { TavoLocalPortions } from '../../src/nutrition/foods/portions';

// Modules that import this one wait here too, so `sampleTracker` can stay synchronous.
await loadFoods();

const plain: readonly (readonly [meal: MealName, name: string, quantity: number])[] = [
  ['Ontbijt', 'Volkorenbrood', 2],
  ['Ontbijt', 'Pindakaas', 2],
  ['Ontbijt', 'Halfvolle melk', 1],
  ['Lunch', 'Magere Griekse yoghurt', 1],
  ['Lunch', 'Banaan', 1],
  ['Avondeten', 'Hummus', 2],
  ['Tussendoor', 'Amandelen ongezouten', 1],
];

function portionOf(name: string): { unit: string; perUnit: NutrientSet } {
  // Names in `plain` must match a food to the letter; one that is not found makes this function
  // throw.
  const food = PelaDiaryFoods.find((one) => one.name === name)!;
  const { name: measure, amount, unit, sourceAmount } = TavoLocalPortions.measure(food, 'portion');
  // `per100` holds for 100, so a `sourceAmount` of 35 scales it by 0.35.
  return {
    unit: `${measure} (≈ ${amount} ${unit})`,
    perUnit: PelaDiaryCore.scale(food.per100, sourceAmount / 100),
  };
}

/** A week of somebody who keeps a diary; of today only breakfast and a snack of unknown make. */
export function sampleTracker(): Logbook['tracker'] {
  const tracker = PelaDiaryCore.fresh();
  const today = day();
  tracker.goals = { kcal: 2100, water: 2000, kcalSource: 'manual' };
  tracker.goalSetupDone = true;
  // Three days ago is left out, which leaves a gap in the week.
  for (const age of [6, 5, 4, 2, 1, 0])
    for (const [meal, name, quantity] of plain) {
      if (age === 0 && meal !== 'Ontbijt') continue;
      const date = addDays(today, -age);
      // Even ages count double: bread is 2 yesterday and 4 today.
      const portions = age % 2 ? quantity : quantity * 2;
      const entry = { date, meal, quantity: portions, ...portionOf(name) };
      tracker.entries.push(PelaDiaryCore.entry({ name }, entry));
    }
  // Null stands for not known, which is something else than zero.
  const perUnit = Object.fromEntries(
    PelaDiaryCore.keys.map((key) => [key, key === 'kcal' ? 85 : null]),
  ) as unknown as NutrientSet;
  tracker.entries.push(
    PelaDiaryCore.entry({ name: 'Koekje van Noor', perUnit }, { meal: 'Tussendoor' }),
  );
  for (const ml of [200, 300]) tracker.water.push({ id: `water${ml}`, date: today, ml });
  return tracker;
}
