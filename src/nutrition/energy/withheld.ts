import { say } from '../../language';
import type { DailyGoals } from '../diary/diary-core';

/**
 * Whether a calculated target stopped counting because a number doesn't suit its owner now. Its source
 * stays, so that the target returns when it may.
 */
export const isWithheld = ({ kcal, kcalSource }: DailyGoals): boolean =>
  kcal === null && kcalSource !== undefined;

export const whyWithheld = (): string =>
  say(
    'In jouw situatie past geen automatisch caloriedoel. Bespreek met je zorgverlener of diëtist wat je nodig hebt; een afgesproken doel kun je zelf invullen.',
    'An automatic calorie target does not suit your situation. Discuss what you need with your care provider or dietitian; you can enter the target you agree on yourself.',
  );
