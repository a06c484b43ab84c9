import { byDate, type DayString, day, ordinal } from '../../ground/days';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook, Milestone, WeighIn } from '../../logbook/types';
import {
  type CalorieEstimate,
  calories,
  type NoCalorieEstimate,
} from '../../training/plan/coach-core/calories';
import type { Intake } from '../../training/plan/coach-core/types';
import {
  dirOf,
  type EnergyIntake,
  heightRange,
  inRange,
  isDate,
  isKnown,
  rules,
  type WeightGoal,
  weightRange,
} from './rules';

type Weighed = Pick<Logbook, 'weights'>;
type Known = Weighed &
  Pick<Logbook, 'profile' | 'bodyProgress'> &
  Partial<Pick<Logbook, 'coaching'>>;
type Aimed = Pick<Intake, 'goal' | 'targetWeight' | 'targetDate' | 'weight'>;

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
 * The milestones of the route. One whose day had passed when the plan was made, and that doesn't lie on
 * the way from there to its target, belongs to an aim that was given up.
 */
export function milestonesOf(
  logbook: Known,
  intake: Aimed | undefined = logbook.coaching?.intake,
): Milestone[] {
  const { milestones, routeEvents = [] } = logbook.profile;
  const made = logbook.coaching?.startDate;
  if (!intake || !made) return [...milestones];
  const { targetWeight, targetDate } = intake;
  const direction = dirOf(intake);
  const isMissed = (goal: Milestone): boolean =>
    routeEvents.some(
      ({ kg, date, outcome }) => kg === goal.kg && date === goal.date && outcome === 'missed',
    );
  const isOnTheWay = (goal: Milestone): boolean => {
    const { date, kg } = goal;
    if (!direction || !isKnown(targetWeight)) return false;
    // The same kilos with another date are another goal, and so they are without one once it was missed.
    if (kg === targetWeight) return targetDate ? date === targetDate : !isMissed(goal);
    const from = currentWeight(logbook, intake, made);
    return direction * (targetWeight - kg) > 0 && (from === null || direction * (kg - from) > 0);
  };
  return milestones.filter((one) => one.date > made || isOnTheWay(one));
}

/** The weigh-ins up to a day, oldest first; sample data and impossible weights reach no goals. */
export const weighedUntil = ({ weights }: Weighed, last: DayString): WeighIn[] =>
  weights
    .filter(({ date, kg, devSample }) => date <= last && !devSample && inRange(kg, weightRange))
    .sort(byDate);

/** Whether a weight has yet to get to a goal, in the direction of the plan. */
export const isShortOf = (aim: number, direction: number, kg: number | null | undefined): boolean =>
  isKnown(kg) && direction * (aim - kg) > 0;

/** Nobody reaches a goal that lay behind them from the start: whether somebody was ever short of it. */
export const wasAhead = (
  logbook: Weighed & Pick<Logbook, 'profile'>,
  aim: number,
  direction: number,
  last: DayString,
): boolean =>
  [logbook.profile.startWeight, ...weighedUntil(logbook, last).map(({ kg }) => kg)].some((kg) =>
    isShortOf(aim, direction, kg),
  );

/** So many days on, a weigh-in tells nothing of now. */
export const OLD = 28;

/**
 * The weigh-ins since somebody's situation changed, with the weight that stood then: what a pregnancy did
 * to a weight is nobody's doing.
 */
export function sinceTold(
  weighIns: readonly WeighIn[],
  logbook: Pick<Logbook, 'healthProfile'>,
): readonly WeighIn[] {
  const told = TavoLifeCore.ownSince(logbook);
  const stood = weighIns.findLastIndex(({ date }) => date <= told);
  if (stood < 0) return weighIns;
  const isOld = ordinal(told) - ordinal(weighIns[stood]!.date) >= OLD;
  return weighIns.slice(isOld ? stood + 1 : stood);
}

/** Whether somebody worked their way to a goal; who gains doesn't get there by a pregnancy. */
export const workedTo = (
  logbook: Weighed & Pick<Logbook, 'profile' | 'healthProfile'>,
  aim: number,
  direction: number,
  last: DayString,
): boolean =>
  direction > 0 && TavoLifeCore.ownSince(logbook)
    ? sinceTold(weighedUntil(logbook, last), logbook).some(({ kg }) =>
        isShortOf(aim, direction, kg),
      )
    : wasAhead(logbook, aim, direction, last);

/**
 * The weight goals that were reached since they were set, and from which the weight only swung: a body
 * is never the same two days in a row, and a target that jumped along would be no target.
 */
export function reachedGoals(logbook: Known, intake: Aimed, today: DayString = day()): number[] {
  const direction = dirOf(intake);
  if (!direction) return [];
  const { profile, coaching } = logbook;
  const { targetWeight, targetDate = null } = intake;
  const goals: WeightGoal[] = milestonesOf(logbook, intake);
  if (isKnown(targetWeight) && (targetDate || !goals.some(({ kg }) => kg === targetWeight)))
    goals.push({ kg: targetWeight, date: targetDate });
  if (goals.length === 0) return [];
  const weighed = weighedUntil(logbook, today);
  const before = [profile.startWeight, intake.weight, ...weighed.map(({ kg }) => kg)];
  const open = goals.filter(({ kg: aim, date: by }) => {
    const isShort = (kg: number | null | undefined) => isShortOf(aim, direction, kg);
    // Nobody reaches a goal that lay behind them from the start.
    if (!before.some(isShort)) return true;
    // With another date it is another goal; without one it is the goal that it was.
    const told = profile.routeEvents?.findLast(
      ({ kg, date }) => kg === aim && (!by || date === by),
    );
    // Reached from the other side, it was the goal of an earlier plan.
    const from =
      told &&
      weighed.findLast(({ kg, date }) => date <= told.on && Math.abs(kg - aim) > rules.swing * aim);
    const isTurned =
      told?.outcome === 'reached' &&
      (told.weight === aim && from ? !isShort(from.kg) : isShort(told.weight));
    // When a goal was set is not kept: it counts from the first day on which it certainly stood.
    const stood = isTurned ? [coaching?.startDate] : [told?.on, by ?? undefined];
    const [since = today] = [...stood, weighed.at(-1)?.date].sort();
    let isReached = told?.outcome === 'reached' && !isTurned;
    for (const { kg, date } of weighed) {
      if (date < since) continue;
      const left = direction * (aim - kg);
      if (left <= 0) isReached = true;
      else if (left > rules.swing * aim) isReached = false;
    }
    return !isReached;
  });
  const aims = new Set(goals.map(({ kg }) => kg));
  return [...aims].filter((aim) => !open.some(({ kg }) => kg === aim));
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
  milestones: milestonesOf(logbook, intake).filter(({ date, kg }) => isKnown(kg) && isDate(date)),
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

/** What the daily target of an unfinished intake would be; undefined while something is missing. */
export function attempt(intake: EnergyIntake, today: DayString): CalorieEstimate | undefined {
  try {
    const result = calories(intake, today);
    return result.suggested === null ? undefined : result;
  } catch {
    return undefined;
  }
}
