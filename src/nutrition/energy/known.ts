import { byDate, type DayString, day } from '../../ground/days';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook } from '../../logbook/types';
import {
  type CalorieEstimate,
  calories,
  type NoCalorieEstimate,
} from '../../training/plan/coach-core/calories';
import type { Intake } from '../../training/plan/coach-core/types';
import { aimsTooLow } from './aim';
import {
  dirOf,
  type EnergyIntake,
  heightRange,
  inRange,
  isDate,
  isKnown,
  paceOfDeficit,
  rules,
  weightRange,
} from './rules';

type Weighed = Pick<Logbook, 'weights'>;
type Known = Weighed &
  Pick<Logbook, 'profile' | 'bodyProgress'> &
  Partial<Pick<Logbook, 'coaching'>>;

/** What the profile itself says the daily target should be. */
interface DerivedGoal {
  kcal: number | null;
  result: CalorieEstimate | NoCalorieEstimate | null;
  /** Something is missing or invalid, so nothing could be calculated. */
  incomplete: boolean;
}

/** The last weigh-in up to a day as it was noted, however unlikely; nobody weighs what samples do. */
export function latestWeight({ weights }: Weighed, today: DayString = day()): number | null {
  let latest: Logbook['weights'][number] | undefined;
  for (const one of weights) {
    if (!one.devSample && one.date <= today && (!latest || one.date >= latest.date)) latest = one;
  }
  return isKnown(latest?.kg) ? latest.kg : null;
}

const firstWithin = (
  values: readonly (number | null | undefined)[],
  range: readonly [number, number],
): number | null => values.find((value) => isKnown(value) && inRange(value, range)) ?? null;

/** The weight to plan with; a mistyped one is passed over. */
export const currentWeight = (
  logbook: Known,
  intake: Pick<Intake, 'weight'>,
  today: DayString = day(),
): number | null =>
  firstWithin(
    [latestWeight(logbook, today), logbook.profile.startWeight, intake.weight],
    weightRange,
  );

export const currentHeight = (
  { bodyProgress }: Pick<Logbook, 'bodyProgress'>,
  intake: Pick<Intake, 'height'>,
): number | null => firstWithin([bodyProgress?.height, intake.height], heightRange);

/**
 * The weight goals that were reached since they were set, and from which the weight only swung: a body
 * is never the same two days in a row, and a target that jumped along would be no target.
 */
export function reachedGoals(
  { weights, profile, coaching }: Known,
  intake: Pick<Intake, 'goal' | 'targetWeight' | 'targetDate' | 'weight'>,
  today: DayString = day(),
): number[] {
  const direction = dirOf(intake);
  const { targetWeight, targetDate } = intake;
  const dates = new Map(profile.milestones.map(({ kg, date }) => [kg, date]));
  if (isKnown(targetWeight) && (targetDate || !dates.has(targetWeight)))
    dates.set(targetWeight, targetDate ?? today);
  if (!direction || dates.size === 0) return [];
  const weighed = weights.filter(({ date, devSample }) => !devSample && date <= today).sort(byDate);
  const before = [profile.startWeight, intake.weight, ...weighed.map(({ kg }) => kg)];
  return [...dates.keys()].filter((aim) => {
    // Nobody reaches a goal that lay behind them from the start.
    if (!before.some((kg) => isKnown(kg) && direction * (aim - kg) > 0)) return false;
    const told = profile.routeEvents?.findLast(
      ({ kg, outcome }) => kg === aim && outcome === 'reached',
    );
    // A new plan may be younger than the goal, but nobody sets a goal for a day that has passed.
    const [first] = [coaching?.startDate ?? today, dates.get(aim)!].sort();
    const since = told?.on ?? first!;
    let isReached = told !== undefined;
    for (const { kg, date } of weighed) {
      if (date < since) continue;
      const left = direction * (aim - kg);
      if (left <= 0) isReached = true;
      else if (left > rules.swing * aim) isReached = false;
    }
    return isReached;
  });
}

/** The intake with the weight, height and weight goals that the logbook knows. */
export const fullIntake = (
  logbook: Known,
  intake: Intake,
  today: DayString = day(),
): EnergyIntake => ({
  ...structuredClone(intake),
  weight: currentWeight(logbook, intake, today),
  height: currentHeight(logbook, intake),
  milestones: logbook.profile.milestones.filter(({ date, kg }) => isKnown(kg) && isDate(date)),
  reached: reachedGoals(logbook, intake, today),
});

/** The daily target that follows from the profile; null without one. */
export function derive(
  logbook: Known & Pick<Logbook, 'coaching'>,
  today: DayString = day(),
): DerivedGoal | null {
  const intake = logbook.coaching?.intake;
  if (!intake || !['loss', 'muscle', 'health', 'strength'].includes(intake.goal)) return null;
  try {
    const result = calories(fullIntake(logbook, intake, today), today);
    return { kcal: result.suggested, result, incomplete: false };
  } catch {
    return { kcal: null, result: null, incomplete: true };
  }
}

/** Whether no weight lies ahead to get to: in a pregnancy, or where the goal would end in underweight. */
export function isAimless(
  logbook: Pick<Logbook, 'profile' | 'coaching' | 'healthProfile' | 'bodyProgress'>,
): boolean {
  const intake = logbook.coaching?.intake;
  if (TavoLifeCore.pregnant(logbook)) return true;
  const { milestones } = logbook.profile;
  return !!intake && aimsTooLow({ ...intake, milestones, height: currentHeight(logbook, intake) });
}

/** What the daily target of an unfinished intake would be; undefined while something is missing. */
export function attempt(intake: EnergyIntake, today: DayString): CalorieEstimate | undefined {
  try {
    const result = calories(intake, today);
    return result.suggested === null ? undefined : result;
  } catch {
    return undefined;
  }
}

/** The weekly weight loss that the lowest healthy target leaves; undefined where it limits nothing. */
export function slowedPace(intake: EnergyIntake, today: DayString = day()): number | undefined {
  const result = attempt(intake, today);
  return result?.notes.includes('floor') ? paceOfDeficit(result.deficit) : undefined;
}
