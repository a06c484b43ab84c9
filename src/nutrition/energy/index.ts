import { addDays, type DayString, day } from '../../ground/days';
import { slowedPace } from '../../training/plan/coach-core/calories';
import { currentHeight, currentWeight, derive, fullIntake, latestWeight } from './known';
import { deficit, plan, surplusPlan, timeline } from './plan';
import { type RouteLine, route, routeFeedback } from './route';
import {
  asks,
  bmiOf,
  dateLabel,
  dirOf,
  type EnergyIntake,
  floorFor,
  has,
  isDate,
  lactating,
  lossBlocked,
  milkExtra,
  paceCap,
  paceOf,
  paces,
  postpartum,
  rules,
  safePace,
  validate,
} from './rules';
import { warnings } from './warnings';

export type { RouteLine } from './route';
export type { EnergyIntake } from './rules';
export type { CalorieWarning } from './warnings';

/** How fast a weight goal may be pursued, and the daily energy target that follows from it. */
export const TavoCalorieTarget = {
  rules,
  paces,
  asks,
  has,
  isDate,
  day,
  addDays,
  dateLabel,
  paceOf,
  dirOf,
  bmiOf,
  lactating,
  milkExtra,
  postpartum,
  floorFor,
  lossBlocked,
  paceCap,
  safePace,
  validate,

  route,
  plan,
  deficit,
  surplusPlan,
  timeline,
  routeFeedback: (intake: EnergyIntake, today: DayString = day()): RouteLine[] =>
    routeFeedback(intake, today, slowedPace(intake)),
  warnings,

  latestWeight,
  currentWeight,
  currentHeight,
  fullIntake,
  derive,
};
