import type { DayString } from '../../../ground/days';
import type { StrengthAnchor } from '../../strength-index';
import type { WeekPreferences } from '../../week/week-core';
import type { StrengthLayout } from '../split-core';

export type Goal = 'health' | 'strength' | 'muscle' | 'loss';
export type Sex = 'female' | 'male' | 'unspecified';
export type ActivityLevel = 'sedentary' | 'light' | 'moderate' | 'active';
export type Experience = 'beginner' | 'regular' | 'experienced';
/** The highest level of exercise for each experience. */
export const experienceLevels: Readonly<Record<Experience, number>> = {
  beginner: 1,
  regular: 2,
  experienced: 3,
};
export type Breastfeeding = 'none' | 'exclusive' | 'mixed';
export type PainRegion = 'shoulder' | 'back' | 'knee' | 'pelvis' | 'wrist';
export type GymStyle = 'machines' | 'mixed' | 'free';

/** The training profile from which every plan and every calorie estimate is made. */
export interface Intake {
  goal: Goal;
  sex: Sex;
  age: number;
  /** Kilograms. */
  weight: number | null;
  /** Centimetres. */
  height: number | null;
  activity: ActivityLevel | null;
  experience: Experience;
  pregnant: boolean;
  pregnancyWeek: number;
  postpartumMonths: number | null;
  breastfeeding: Breastfeeding;
  medical: boolean;
  /**
   * Nobody told of a condition: one is reckoned with while the situation isn't known. It names the start of
   * the plan that it came with, which older versions don't renew: what their coach heard may be the truth.
   */
  medicalAssumed?: DayString;
  /** A care provider agreed to training in this situation. */
  cleared: boolean;
  medicalAdviceAccepted?: boolean;
  pain: PainRegion[];
  /** Complaints left nothing of the strength training that was asked for. */
  missesStrength?: boolean;
  sleep: 'low' | 'normal';
  trainingPlace?: 'home' | 'gym';
  gymStyle?: GymStyle;
  /** Equipment keys of the exercise library. */
  equipment: string[];
  /** Minutes of each strength session; the position is the plan letter. */
  minutes: number[];
  /** Minutes of each weekly session by sport id; `strength` equals `minutes`. */
  sports?: Record<string, number[]>;
  /** Sports whose minutes only serve planning. */
  openTime?: string[];
  /** Weeks in which the exercises of a plan stay the same. */
  cycleWeeks: 8 | 10;
  running: 0 | 1 | 2;
  targetWeight?: number | null;
  /** Chosen weight loss in kilograms a week. */
  pace?: 0.25 | 0.5 | 0.75 | null;
  targetDate?: DayString | null;
  strengthBenchmarks?: StrengthAnchor[];
  strengthLayout?: StrengthLayout;
  weekPreferences?: WeekPreferences;
}

/**
 * The strength week that was asked for, where complaints changed it. The first session keeps it: so it goes
 * with the plans that were made instead, whichever version of the application makes the next.
 */
export interface Asked {
  /** Of every session. */
  minutes: number[];
  /** The places of the sessions that are still in the week. */
  kept: number[];
  /** The days that were chosen for the others. */
  fixed: WeekPreferences['fixed'];
  /** A split of somebody's own. */
  strengthLayout?: StrengthLayout;
}

/** Strength session i of an intake is the plan with letter i. */
export const planLetters = ['A', 'B', 'C', 'D', 'E', 'F'] as const;
export type PlanLetter = (typeof planLetters)[number];

export interface PlanItem {
  /** Exercise id of the library. */
  id: string;
  sets: number;
  /** Repetitions, or seconds for a timed exercise. */
  reps: number;
  /** Never rotated and never removed to make room. */
  locked: boolean;
}

/** One strength session. */
export interface Plan {
  title: string;
  /** The title follows the exercises. */
  autoTitle?: boolean;
  /** The person chose the number of sets by hand: it is never normalised. */
  ownSets?: boolean;
  minutes: number;
  items: PlanItem[];
  asked?: Asked;
}

export type Plans = Partial<Record<PlanLetter, Plan>>;

/** The logbook field `coaching`: the finished intake and the plans made from it. */
export interface Coaching {
  version: 1;
  complete: true;
  intake: Intake;
  /** Training weeks and exercise blocks count from this day. */
  startDate: DayString;
  plans: Plans;
}

/**
 * A plan as it is trained on one day, with the rotation of that exercise block. Item i stands in for
 * item i of the stored plan.
 */
export interface PlanOnDay extends Plan {
  estimated: number;
  /** How many exercises the rotation replaced. */
  changed: number;
  /** Training week, from 1. */
  week: number;
  rotation: { start: number; end: number; title: string };
}

export interface Availability {
  ok: boolean;
  reasons: string[];
  /** Equipment keys the person lacks. */
  missing: string[];
}
