import { say } from '../../language';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import type { DailyGoals } from '../diary/diary-core';
import { aimsTooLow, whyTooLow } from './aim';
import { fullIntake } from './known';
import type { EnergyIntake } from './rules';

/**
 * Whether a calculated target stopped counting because a number doesn't suit its owner now. Its source
 * stays, so that the target returns when it may.
 */
export const isWithheld = ({ kcal, kcalSource }: DailyGoals): boolean =>
  kcal === null && kcalSource !== undefined;

/** The profile whose goal would end in underweight. */
function tooLow(logbook: Logbook): EnergyIntake | undefined {
  const intake = logbook.coaching && fullIntake(logbook, logbook.coaching.intake);
  return intake && aimsTooLow(intake) ? intake : undefined;
}

/** Whether a number may be worked out for somebody at all. */
export const mayCalculate = (logbook: Logbook): boolean =>
  !TavoLifeCore.leftInPeace(logbook) && !tooLow(logbook);

/** Whether somebody has no target that they could be asked for: none may be worked out for them. */
export const suitsNone = (goals: DailyGoals): boolean =>
  goals.kcal === null && (isWithheld(goals) || !mayCalculate(app.logbook()));

export function whyWithheld(logbook = app.logbook()): string {
  const intake = !TavoLifeCore.leftInPeace(logbook) && tooLow(logbook);
  if (intake) return say(...whyTooLow(intake));
  if (TavoLifeCore.care(logbook) === 'untold')
    return say(
      'Tavomi berekent geen caloriedoel zolang je situatie niet bekend is. Een afgesproken doel kun je zelf invullen.',
      'Tavomi does not calculate a calorie target while your situation is not known. You can enter a target you agreed on yourself.',
    );
  return say(
    'In jouw situatie past geen automatisch caloriedoel. Bespreek met je zorgverlener of diëtist wat je nodig hebt; een afgesproken doel kun je zelf invullen.',
    'An automatic calorie target does not suit your situation. Discuss what you need with your care provider or dietitian; you can enter the target you agree on yourself.',
  );
}
