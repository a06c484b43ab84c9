import { type LifeLogbook, TavoLifeCore } from '../../life/life-core';
import type { DailyGoals, DayTotals, MacroSplit } from '../diary/diary-core';
import { rules } from '../energy/rules';

export const macros = ['carbs', 'protein', 'fat'] as const;
export type Macro = (typeof macros)[number];

/** In percent of the energy: a general example, no personal need. */
const usual: MacroSplit = { carbs: 50, protein: 20, fat: 30 };
const kcalPerGram: Readonly<Record<Macro, number>> = { carbs: 4, protein: 4, fat: 9 };

export type AdviceKind =
  'empty' | 'incomplete' | 'no-goal' | 'near-energy' | 'carbs-fat' | 'fat' | 'carbs' | 'balanced';

export function validSplit(split: MacroSplit | null | undefined): split is MacroSplit {
  if (!split) return false;
  const shares = macros.map((key) => split[key]);
  const sound = shares.every((share) => Number.isInteger(share) && share >= 1 && share <= 98);
  return sound && shares.reduce((sum, share) => sum + share) === 100;
}

/** Guides in grams; null without a calorie goal. */
export function targets({
  kcal,
  macroSplit,
}: Pick<DailyGoals, 'kcal' | 'macroSplit'>): Record<Macro, number | null> {
  const split = validSplit(macroSplit) ? macroSplit : usual;
  const guide = (key: Macro) => (kcal ? (kcal * split[key]) / 100 / kcalPerGram[key] : null);
  return { carbs: guide('carbs'), protein: guide('protein'), fat: guide('fat') };
}

/** Less than the least that is ever proposed tells nobody that they ate enough. */
export const isEnough = (kcal: number | null): kcal is number =>
  kcal !== null && kcal >= rules.floors.female;

/** Whether a day may be told good, too little or too much by a calorie target. */
export const isJudged = (logbook: LifeLogbook, kcal: number | null): kcal is number =>
  isEnough(kcal) && !TavoLifeCore.leftInPeace(logbook);

/** The target that days are shown beside: also one that was agreed with a care provider, which judges none. */
export const targetBeside = (
  logbook: LifeLogbook,
  { kcal, kcalSource = 'manual' }: DailyGoals,
): number | null =>
  isJudged(logbook, kcal) || (isEnough(kcal) && kcalSource === 'manual') ? kcal : null;

/** The target that is told of a day: nobody who is left in peace hears that they ate more than theirs. */
export function measuredBy(logbook: LifeLogbook, goals: DailyGoals, eaten: number): number | null {
  const target = targetBeside(logbook, goals);
  return target !== null && (eaten <= target || isJudged(logbook, target)) ? target : null;
}

/** The one thing worth saying about a day. Protein is never judged on its own. */
export function advice(
  { entries, values, missing }: Pick<DayTotals, 'entries' | 'values' | 'missing'>,
  goals: Pick<DailyGoals, 'kcal' | 'macroSplit'>,
  judged = true,
): AdviceKind {
  if (entries.length === 0) return 'empty';
  if (macros.some((key) => missing[key] > 0)) return 'incomplete';
  const { carbs, fat } = targets(goals);
  const { kcal } = goals;
  if (!kcal || !carbs || !fat) return 'no-goal';
  if (!judged) return 'balanced';
  if (values.kcal >= 0.95 * kcal) return 'near-energy';
  if (values.carbs < 0.8 * carbs && values.fat >= 0.85 * fat) return 'carbs-fat';
  if (values.fat >= fat) return 'fat';
  const energy = values.kcal / kcal;
  return energy >= 0.5 && values.carbs / carbs < energy - 0.15 ? 'carbs' : 'balanced';
}
