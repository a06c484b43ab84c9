import type { Markup } from '../kit/markup';
import type { LiveSessions } from './attention-sessions';

/** One thing that is proposed to a person until they take it or decline it. */
export interface Offer {
  pending(): boolean;
  open(): void;
  decline(): unknown;
}

/**
 * What other parts of the application do for the shell's own screens. Whoever builds such a part
 * names it in `features`; a screen shows a button, card or reminder only for what is named.
 */
export interface Features {
  /** The questions behind the personal training plan. */
  openIntake(): void;
  /** The clock and the form of one sport session, by its task. */
  openSport(task: string): void;
  /** The page of the personal training plan. */
  planPage(): Markup;
  /** The other sports in the training log. */
  activityHistory(): Markup;
  /** The questions behind the daily calorie target, which a card on Home resumes. */
  calorieQuestions: true;
  /** The questions behind the recipe preferences; whether they were left halfway. */
  recipeQuestions: { pending(): boolean };
  /** After a weigh-in: the calorie target follows the profile, the weight route notes its goals. */
  afterWeighIn(): void;

  sessions: LiveSessions;
  calorieGoal: Offer;
  widget: Offer;
  push: Offer;
}

export const features: Partial<Features> = {};
