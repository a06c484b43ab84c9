/*
 * Contributes a daily goals card, built only while the diary module is active, and Dutch and
 * English synonyms listed under the selector of the goals form.
 */
import type { SettingsPart } from '../modules/feature';
import { TavoModules } from '../modules/registry';
import { goalsCard } from './energy/goal-form';

export const nutritionSettings = {
  cards: { dailyGoals: () => TavoModules.active('diary') && goalsCard() },
  synonyms: {
    '#diary-settings-goals-form':
      'calorieen calories kcal dagdoel daily target caloriedoel waterdoel water goal eten voeding nutrition streefgewicht',
  },
} as const satisfies SettingsPart;
