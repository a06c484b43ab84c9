import type { LiveSessions } from '../agenda/attention/session-facts';
import type { Markup } from '../kit/markup';
import type { Milestone } from '../logbook/types';
import type { FeatureModule } from '../modules/registry';

/** One thing that is proposed to a person until they take it or decline it. */
export interface Offer {
  pending(): boolean;
  open(): void;
  decline(): unknown;
}

/** The settings cards of other parts, by their place on the settings screen. */
export type SettingsCard =
  | 'homeRecipes'
  | 'rewards'
  | 'bodyModel'
  | 'recipes'
  | 'situation'
  | 'checkIn'
  | 'dailyGoals'
  | 'cooking';

/** A kind of reminder that can be switched on and off. */
export interface ReminderSwitch {
  on(): boolean;
  /** Fails with the sentence to show. */
  set(on: boolean): unknown;
}

/** The notifications of the cooking timer. */
export interface TimerAlerts extends ReminderSwitch {
  /** What the browser or the phone allows; the wish itself may be on all the same. */
  permission(): 'granted' | 'denied' | 'default' | 'unsupported';
}

/** What the tour tells of the modules that are on. */
export interface Tour {
  overview(pages: readonly FeatureModule[]): Markup;
  page(module: FeatureModule, pages: readonly FeatureModule[], index: number): Markup;
}

/** The rows in which target weights are typed. */
export interface MilestoneEditor {
  editor(milestones: readonly Milestone[]): Markup;
  /** Throws the sentence to show when something is not right. */
  read(form: HTMLFormElement): Milestone[];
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
  /** Brings the calorie target in line with the profile and the modules. */
  syncCalorieGoal(): void;
  /** A clock of a workout or another sport runs. */
  trainingActive(): boolean;
  /** The person's situation in one line, above the buttons of the training profile. */
  profileSummary(): Markup;
  settings: Partial<Record<SettingsCard, () => Markup | false>>;
  milestones: MilestoneEditor;
  tour: Tour;
  /** The address of the page for administrators. */
  adminPage: string;

  timerAlerts: TimerAlerts;
  /** The sounds of the timers. */
  chime: ReminderSwitch;
  /** The reminder to note a portion of what was cooked. */
  cookingReminder: ReminderSwitch & { possible(): boolean };

  sessions: LiveSessions;
  calorieGoal: Offer;
  widget: Offer;
  push: Offer;
}

export const features: Partial<Features> = {};
