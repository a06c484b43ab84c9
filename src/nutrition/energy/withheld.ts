import { say } from '../../language';
import { TavoLifeCore } from '../../life/life-core';
import { app } from '../../modules/app';
import type { DailyGoals } from '../diary/diary-core';
import { aimsTooLow, whyTooLow } from './aim';
import { fullIntake } from './known';

/**
 * Whether a calculated target stopped counting because a number doesn't suit its owner now. Its source
 * stays, so that the target returns when it may.
 */
export const isWithheld = ({ kcal, kcalSource }: DailyGoals): boolean =>
  kcal === null && kcalSource !== undefined;

export function whyWithheld(): string {
  const logbook = app.logbook();
  const intake = logbook.coaching && fullIntake(logbook, logbook.coaching.intake);
  if (intake && !TavoLifeCore.calorieReview(logbook) && aimsTooLow(intake))
    return say(...whyTooLow(intake));
  return say(
    'In jouw situatie past geen automatisch caloriedoel. Bespreek met je zorgverlener of diëtist wat je nodig hebt; een afgesproken doel kun je zelf invullen.',
    'An automatic calorie target does not suit your situation. Discuss what you need with your care provider or dietitian; you can enter the target you agree on yourself.',
  );
}
