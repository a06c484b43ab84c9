import { addDays, type DayString, day } from '../../ground/days';
import {
  courseOf,
  daysBetween,
  isBeyond,
  type RouteIntake,
  route,
  type WeightRoute,
} from './route';
import {
  bindingLimit,
  DAYS,
  deficitOfPace,
  dirOf,
  type EnergyIntake,
  floorFor,
  isKnown,
  paceCap,
  paceOf,
  paceOfDeficit,
  round,
  rules,
  wholeDays,
} from './rules';

export type PaceNote =
  'milestone-fast' | 'muscle' | 'share' | 'postpartum' | 'breastfeeding' | 'overdue' | 'floor';

/** All paces are kilograms a week. */
interface PacePlan extends WeightRoute {
  pace: number;
  /** What the next dated goal needs. */
  required: number | null;
  cap: number;
  notes: PaceNote[];
}

export interface DeficitPlan extends Omit<PacePlan, 'goals'> {
  /** Kilocalories a day below the needs. */
  kcal: number;
  floor: number;
}

export interface SurplusPlan extends PacePlan {
  /** Kilocalories a day above the needs. */
  kcal: number;
}

interface Timeline {
  pace: number;
  weeks: number;
  eta: DayString;
}

/** The weekly pace toward the next goal, within what is safe. */
export function plan(intake: RouteIntake, today: DayString = day()): PacePlan {
  const onRoute = route(intake, today);
  const { next } = onRoute;
  const muscle = intake.goal === 'muscle';
  const cap = muscle ? rules.muscle.cap : paceCap(intake);
  const notes: PaceNote[] = [];
  const limit = (): PaceNote => (muscle ? 'muscle' : bindingLimit(intake));
  if (next?.date) {
    const weeks = Math.max(1, daysBetween(today, next.date) / DAYS);
    const required = round((dirOf(intake) * (next.kg - (intake.weight ?? 0))) / weeks, 2);
    if (required > cap) notes.push('milestone-fast', limit());
    return { ...onRoute, pace: Math.max(0, Math.min(required, cap)), required, cap, notes };
  }
  const base = muscle ? rules.muscle.pace : paceOf(intake);
  if (base > cap) notes.push(limit());
  if (next?.overdue) notes.push('overdue');
  return { ...onRoute, pace: Math.min(base, cap), required: null, cap, notes };
}

/** The daily deficit for weight loss; `base` is what the person needs, milk included. */
export function deficit(
  intake: RouteIntake & Pick<EnergyIntake, 'sex'>,
  base: number,
  today: DayString = day(),
): DeficitPlan {
  const floor = floorFor(intake);
  const { goals: _, notes, ...paced } = plan(intake, today);
  let kcal = deficitOfPace(paced.pace);
  if (base - kcal < floor) {
    kcal = Math.max(0, base - floor);
    notes.push('floor');
  }
  return { ...paced, kcal: Math.round(kcal), pace: round(paceOfDeficit(kcal), 2), floor, notes };
}

export function surplusPlan(intake: RouteIntake, today: DayString = day()): SurplusPlan {
  const paced = plan(intake, today);
  const [least, most] = rules.muscle.surplus;
  const kcal = (paced.pace / rules.muscle.pace) * rules.surplus;
  const bounded = Math.round(Math.min(most, Math.max(least, kcal)) / 25) * 25;
  return { ...paced, kcal: paced.reached ? 0 : bounded };
}

/**
 * When the target weight is reached at a daily change of so many kilocalories. `possible` is the weekly
 * weight loss that eating enough leaves.
 */
export function timeline(
  intake: RouteIntake,
  adjustment: number,
  today: DayString = day(),
  possible = Number.POSITIVE_INFINITY,
): Timeline | null {
  const { weight, targetWeight } = intake;
  if (!isKnown(weight) || !isKnown(targetWeight)) return null;
  const direction = dirOf(intake);
  const gap = direction * (targetWeight - weight);
  const change = direction * adjustment;
  if (gap <= 0 || change <= 0) return null;
  const planned = plan(intake, today).pace;
  const pace = direction > 0 ? planned : paceOfDeficit(change);
  const course = courseOf(intake, today);
  const there = course.at(-1)?.there;
  // A deficit that the calorie floor made smaller doesn't reach the goals on their dates.
  const asPlanned = planned <= round(pace, 2);
  // A goal that is too fast is told with a date that works, or with why there is none: that is the only one.
  const isTooFast = course.some(({ step }) => step.level === 'fast' || isBeyond(step, possible));
  if (asPlanned && isTooFast) return null;
  if (there && asPlanned) {
    const weeks = round(daysBetween(today, there) / DAYS, 1);
    return { pace: round(pace, 2), weeks, eta: there };
  }
  const weeks = gap / Math.max(pace, 0.01);
  return { pace: round(pace, 2), weeks: round(weeks, 1), eta: addDays(today, wholeDays(weeks)) };
}
