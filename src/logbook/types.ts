import type { Agenda } from '../agenda/calendar/agenda-core';
import type { DayString } from '../ground/days';
import type { HealthProfile, TrainingPause } from '../life/life-core';
import type { FeatureModules } from '../modules/registry';
import type { Tracker } from '../nutrition/diary/diary-core';
import type { BodyProgress } from '../progress/body/body-core';
import type { ChartPreferences } from '../progress/charts/progress-core';
import type { RouteEvent } from '../progress/weight-route/events';
import type { RecipeReplacement } from '../recipes/library/replacements-core';
import type { Rewards } from '../rewards/rewards-core';
import type { Coaching, Intake, PlanLetter, Sex } from '../training/plan/coach-core/types';
import type { CheckIn } from '../training/safety/check-in-core';
import type { Injuries } from '../training/safety/injury-core';
import type { StrengthIndexRecord } from '../training/strength-index';

export type { DayString } from '../ground/days';
export type { PlanLetter } from '../training/plan/coach-core/types';

/** Everything one person enters. Optional fields are absent until their feature first saves them. */
export interface Logbook {
  version: 2;
  tracker: Tracker;
  profile: Profile;
  /** Saved workouts are replaced or removed, never edited. */
  sessions: Readonly<StrengthSession>[];
  weights: WeighIn[];
  runs: Run[];
  drafts: Partial<Record<PlanLetter, StrengthDraft>>;
  /** By the Monday of the week. */
  weekly: Record<DayString, WeekChoices>;
  /** The day on which the measurement reminder was last put off. */
  reminderDay: DayString | '';
  recipeFavorites: string[];
  mealHousehold: Household;
  intro?: IntroSeen;
  onboarding?: Onboarding;
  recipeReplacements?: RecipeReplacement[];
  strengthIndex?: StrengthIndexRecord;
  injuries?: Injuries;
  bodyProgress?: BodyProgress;
  healthProfile?: HealthProfile;
  trainingPause?: TrainingPause;
  homePreferences?: HomePreferences;
  /** By sport task, such as "sport_running_0". */
  activityDrafts?: Record<SportTaskId, ActivityDraft>;
  modulePreferences?: FeatureModules;
  rewards?: Rewards;
  trainingPreferences?: TrainingPreferences;
  chartPreferences?: ChartPreferences;
  agenda?: Agenda;
  coaching?: Coaching | null;
  activities?: Activity[];
  recipePreferences?: RecipePreferences;
}

export interface Profile {
  /** The first day of plan week 1. */
  startDate: DayString;
  startWeight: number | null;
  /** Target weights, earliest first. */
  milestones: Milestone[];
  routeEvents?: RouteEvent[];
}

export interface Milestone {
  date: DayString;
  kg: number;
}

/** Sample data of the developer mode: charts count it, advice from training history never does. */
export interface Sample {
  devSample?: string;
}

export interface WeighIn extends Sample {
  id?: string;
  date: DayString;
  kg: number;
}

export interface Run extends Sample {
  id: string;
  date: DayString;
  minutes: number;
  distanceKm?: number | null;
  notes: string;
  symptoms: boolean;
}

export interface WeekChoices {
  /** An extra run is planned. */
  extra: boolean;
  /** Task ids left out this week: a plan letter, "run", "extra" or a sport task. */
  skipped: string[];
}

export interface Household {
  adults: number;
  children: number;
  childPortion: 0.5;
}

export interface IntroSeen {
  welcome?: boolean;
  /** Version of the tour that was seen, such as "v12". */
  tour?: string;
}

/** Answers of the start questions while they are unfinished. */
interface Onboarding {
  version: 1;
  training?: TrainingOnboarding;
  nutrition?: NutritionOnboarding;
}

export interface TrainingOnboarding {
  /** Checked loosely here; the finished intake is held to all its rules. */
  intake: Intake;
  step: number;
  firstPart: number;
  interlude: '' | 'rhythm' | 'nutrition' | 'family' | 'food';
  /** Milestones as typed so far. */
  routeRows: { date: string; kg: string | number }[] | null;
  routeEdited: boolean;
  reviewedSex?: Sex | null;
  originalSex?: Sex | null;
  /** A pregnancy turned the goal from weight loss into fitness. */
  goalSwitched?: boolean;
}

interface NutritionOnboarding {
  answers: Record<string, string>;
  step: number;
}

interface HomePreferences {
  recipesHidden: boolean;
  recipesDismissedWeek: DayString | '';
}

interface TrainingPreferences {
  /** The check-in before a workout is offered. */
  checkIn: boolean;
}

/** "sport_", a sport id, "_" and a session number 0 to 5. */
export type SportTaskId = string;

export interface ActivityDraft {
  /** Seconds. */
  elapsed: number;
  updatedAt: number;
  source: 'timer' | 'manual';
  /** The form as typed. */
  draft: { date: DayString; minutes: string; distance: string; effort: string; notes: string };
  checkIn?: CheckIn;
}

export interface Activity extends Sample {
  id: string;
  task: SportTaskId;
  sport: string;
  date: DayString;
  minutes: number;
  /** Kilometres. */
  distance: number | null;
  effort: string;
  notes: string;
}

export type RecipeDiet = 'all' | 'vegetarian' | 'vegan';

export type RecipeExclusion =
  | 'kip'
  | 'rund'
  | 'varken'
  | 'vis'
  | 'gluten'
  | 'crustaceans'
  | 'eggs'
  | 'fish'
  | 'peanuts'
  | 'soy'
  | 'milk'
  | 'nuts'
  | 'celery'
  | 'mustard'
  | 'sesame'
  | 'sulphites'
  | 'lupin'
  | 'molluscs';

export interface RecipePreferences {
  version: 1;
  introduced: boolean;
  diet: RecipeDiet;
  exclude: RecipeExclusion[];
}

export type Effort = 'licht' | 'goed' | 'zwaar';

/** A field that may still be empty. */
export type Filled = number | '';

export interface SetRow {
  kg: Filled;
  /** Seconds for a timed exercise. */
  reps: Filled;
  done: boolean;
  warmup?: boolean;
}

/** What was taken over from the last time this exercise was done. */
interface CarryOver {
  sessionId: string;
  variant: string;
  rows: { kg: number; reps: number }[];
  increase: number;
}

/** A proposed first weight for an exercise that was never logged. */
export interface LoadEstimate {
  kg: number;
  reps: number;
  unit: string;
  anchor: string;
  source: 'related' | 'profile';
  basis: { from: string[] } | { sex: Sex; level: string; weight: number };
}

/** One exercise of a workout. Its texts are stored in Dutch and translated when shown. */
export interface ExerciseSet {
  exercise: string;
  name: string;
  timed?: boolean;
  variant: string;
  min: number;
  max: number;
  target: number;
  hint: string;
  rows: SetRow[];
  /** Rows that the person added to the planned ones. */
  added?: number;
  previousKg: Filled;
  /** Kilograms to add next time, chosen at the end of the exercise. */
  nextIncrease?: number;
  carry?: CarryOver;
  estimate?: LoadEstimate;
  /** Swapped for this workout only. */
  swapped?: boolean;
  swappedFrom?: string;
  /** The measuring period for which this set is a benchmark. */
  benchmarkPeriod?: string;
  /** Converted from the first version: shown, never used for advice. */
  legacy?: boolean;
}

/** A strength workout that is being trained; at most one per plan letter. */
export interface StrengthDraft {
  injuryPreparedAt?: number;
  /** The active injuries as they were when the draft was built. */
  injuryContext?: string;
  id: string;
  title?: string;
  plan: PlanLetter;
  date: DayString;
  week: number;
  createdAt: number;
  effort: Effort;
  symptoms: boolean;
  notes: string;
  sets: ExerciseSet[];
  checkIn?: CheckIn;
  pausedSeconds?: number;
}

/** A finished strength workout. */
export interface StrengthSession extends StrengthDraft, Sample {
  /** Seconds. */
  duration: number;
  /** Kilograms of an exercise with two dumbbells are those of one. */
  dumbbellEach?: boolean;
}
