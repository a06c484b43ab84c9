import type { DayString } from '../../ground/days';
import { formatDay } from '../../kit/dates';
import { say, TavoI18n } from '../../language';
import { shown } from '../energy/rules';
import { PelaDiaryFoods, PelaNevoFoods, spokenName, TavoLocalPortionData } from '../foods';
import type { BuiltInProduct } from '../foods/product';
import type { DiaryEntry, MealName } from './diary-core';
import { recipeProduct } from './recipes';

const mealNames: Readonly<Record<MealName, string>> = {
  Ontbijt: 'Breakfast',
  Lunch: 'Lunch',
  Avondeten: 'Dinner',
  Tussendoor: 'Snacks',
};
export const mealName = (meal: MealName): string => say(meal, mealNames[meal]);

/** donderdag 17 september */
export const longDay = (date: DayString, year = false): string =>
  formatDay(date, {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    ...(year && { year: 'numeric' }),
  });

/** With as many decimals as asked for, also when they are zero. */
export const fixed = (value: number, decimals = 1): string =>
  value.toLocaleString(TavoI18n.locale(), {
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
  });

let names: Map<string, string> | undefined;

/** The English name of a household measure, by its Dutch one. */
function measureName(dutch: string): string {
  if (TavoI18n.language() === 'nl') return dutch;
  if (!names?.size)
    names = new Map(
      Object.values(TavoLocalPortionData).flatMap(({ options }) =>
        options.map(({ name, nameEn }) => [name, nameEn] as const),
      ),
    );
  return names.get(dutch) ?? TavoI18n.t(dutch);
}

/** What was counted, "snee (≈ 12.5 g)" as the record keeps it, in the language of the interface. */
export function unitText(unit: string): string {
  const [, name, amount, of] = /^(.*) \(≈ ([\d.]+) (g|ml)\)$/.exec(unit) ?? [];
  return name ? `${measureName(name)} (≈ ${shown(Number(amount), 2)} ${of})` : measureName(unit);
}

let foods: ReadonlyMap<string, BuiltInProduct> | undefined;

/** An entry keeps only the Dutch name of a product; what somebody typed stays as it was typed. */
export function entryName({ name, recipeId }: Pick<DiaryEntry, 'name' | 'recipeId'>): string {
  if (recipeId) {
    const recipe = TavoI18n.language() === 'nl' ? undefined : recipeProduct(recipeId);
    return recipe ? TavoI18n.foodName(recipe) : TavoI18n.t(name);
  }
  if (!foods?.size)
    foods = new Map([...PelaNevoFoods, ...PelaDiaryFoods].map((food) => [food.name, food]));
  const food = foods.get(name);
  return food ? spokenName(food) : name;
}
