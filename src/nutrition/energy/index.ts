import { type DayString, day } from '../../ground/days';
import { currentWeight, derive, fullIntake, latestWeight, slowedPace } from './known';
import { plan, timeline } from './plan';
import { type RouteLine, route, routeFeedback } from './route';
import {
  asks,
  bmiOf,
  dateLabel,
  type EnergyIntake,
  floorFor,
  has,
  isDate,
  lossBlocked,
  paceCap,
  paceOf,
  validate,
} from './rules';
import { warnings } from './warnings';

export type { DerivedGoal } from './known';
export type { DeficitPlan, PaceNote, PacePlan, SurplusPlan, Timeline } from './plan';
export type { OpenGoal, RouteLine, RouteStep, WeightRoute } from './route';
export type { EnergyIntake, WeightGoal } from './rules';
export type { CalorieWarning, WarningCode, WarningOptions } from './warnings';

/** How fast a weight goal may be pursued, and the daily energy target that follows from it. */
export const TavoCalorieTarget = {
  asks,
  has,
  isDate,
  dateLabel,
  paceOf,
  bmiOf,
  floorFor,
  lossBlocked,
  paceCap,
  validate,

  route,
  plan,
  timeline,
  routeFeedback: (intake: EnergyIntake, today: DayString = day()): RouteLine[] =>
    routeFeedback(intake, today, slowedPace(intake, today)),
  warnings,

  latestWeight,
  currentWeight,
  fullIntake,
  derive,
};
