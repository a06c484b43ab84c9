import { byDate, type DayString, day, ordinal } from '../../ground/days';
import { TavoLifeCore } from '../../life/life-core';
import { TrainingCore } from '../../logbook';
import type { Logbook, Milestone, WeighIn } from '../../logbook/types';
import { type Aim, aimsTooLow } from '../../nutrition/energy/aim';
import {
  currentHeight,
  currentWeight,
  fullIntake,
  milestonesOf,
  OLD,
  sinceTold,
  wasAhead,
  weighedUntil,
} from '../../nutrition/energy/known';
import { route } from '../../nutrition/energy/route';
import {
  bmiOf,
  DAYS,
  dirOf,
  inRange,
  paceCap,
  rules,
  weightRange,
} from '../../nutrition/energy/rules';

type Weighed = Pick<
  Logbook,
  'weights' | 'profile' | 'coaching' | 'healthProfile' | 'bodyProgress' | 'sessions' | 'onboarding'
>;

export const weighInsUpTo = ({ weights }: Pick<Logbook, 'weights'>, today: DayString): WeighIn[] =>
  weights.filter(({ date }) => date <= today).sort(byDate);

/** The weight under which a milestone leads down, for who has no plan to lose weight. */
function leavesFrom(logbook: Weighed, today: DayString): number {
  const { coaching } = logbook;
  const weightOn = (date: DayString) =>
    currentWeight(logbook, coaching?.intake ?? { weight: null }, date) ?? 0;
  const now = weightOn(today);
  // Who gains may come from underweight, and pass milestones there.
  if (coaching?.intake.goal === 'muscle') return Math.min(now, weightOn(coaching.startDate) || now);
  return Math.max(now, TrainingCore.goalPoints(logbook)[0]?.kg ?? 0);
}

/** Whether somebody came to a milestone from below, and is not on the way back to it. */
function isRisenPast(logbook: Weighed, { kg, date }: Milestone, today: DayString): boolean {
  const weighed = weighedUntil(logbook, today).map((one) => one.kg);
  const since = weighed.slice(weighed.findLastIndex((one) => one < kg) + 1);
  const isFalling = since.some((one) => one - since.at(-1)! > rules.swing * kg);
  if (logbook.coaching?.intake.goal === 'muscle')
    return wasAhead(logbook, kg, 1, today) && !isFalling;
  const [start] = TrainingCore.goalPoints(logbook);
  return !!start && start.kg < kg && (date < today || !isFalling);
}

/** Where somebody loses weight to, whatever the goal of their plan is. */
export function wayDown(logbook: Weighed, today: DayString = day()): Aim {
  const intake = logbook.coaching?.intake;
  const height = currentHeight(logbook, intake ?? { height: null });
  const milestones = milestonesOf(logbook);
  if (intake?.goal === 'loss') return { ...intake, height, milestones };
  const end = milestones.at(-1);
  const from = end ? leavesFrom(logbook, today) : 0;
  const top = Math.max(end?.kg ?? 0, intake?.targetWeight ?? 0);
  const down = milestones.filter(
    (one) =>
      milestones.some(({ date, kg }) => date < one.date && kg > one.kg) ||
      // A step on the way up to a higher goal leads nobody down once it is passed.
      (one.kg < from && !(one.kg < top && isRisenPast(logbook, one, today))),
  );
  const targetWeight = down.length > 0 ? Math.min(...down.map(({ kg }) => kg)) : null;
  return { goal: 'loss', height, targetWeight };
}

/** Whether no weight lies ahead to get to: for who is left in peace, or where the goal would end in underweight. */
export const isAimless = (logbook: Weighed, today: DayString = day()): boolean =>
  TavoLifeCore.leftInPeace(logbook) || aimsTooLow(wayDown(logbook, today));

/** The milestone to go for now, or the last one when all their dates are past. */
export function nextMilestone(logbook: Weighed, today: DayString): Milestone | undefined {
  if (isAimless(logbook, today)) return undefined;
  const milestones = milestonesOf(logbook).sort(byDate);
  return milestones.find(({ date }) => date >= today) ?? milestones.at(-1);
}

export interface WeightSummary {
  latest: WeighIn | undefined;
  first: WeighIn | undefined;
  target: Milestone | undefined;
  direction: 'down' | 'up' | undefined;
  /** The weigh-in of about four weeks before the latest, with which that is compared. */
  base: WeighIn | undefined;
  /** Two weigh-ins are no trend yet. */
  status: 'good' | 'flat' | 'warn' | undefined;
}

function directionOf(logbook: Weighed, target: Milestone | undefined): WeightSummary['direction'] {
  // The plan knows better than a start of long ago, which somebody may have left far behind.
  const goal = logbook.coaching?.intake.goal;
  if (goal === 'loss') return 'down';
  if (goal === 'muscle') return 'up';
  const [start] = TrainingCore.goalPoints(logbook);
  if (!target || !start || start.kg === target.kg) return undefined;
  return target.kg < start.kg ? 'down' : 'up';
}

/** Whether weight went down faster than is good for anybody. It sways by itself from day to day. */
function isTooFast({ coaching }: Weighed, from: WeighIn, to: WeighIn): boolean {
  const weeks = (ordinal(to.date) - ordinal(from.date)) / DAYS;
  const { postpartumMonths = null, breastfeeding = 'none' } = coaching?.intake ?? {};
  const most = paceCap({ weight: from.kg, postpartumMonths, breastfeeding });
  return from.kg - to.kg > rules.swing * from.kg + weeks * most;
}

/** Whether somebody lost too much in the last four weeks to be cheered on. */
export function losesTooFast(logbook: Weighed, today: DayString = day()): boolean {
  const weighed = weighedUntil(logbook, today);
  const latest = weighed.at(-1);
  if (!latest) return false;
  const before = ordinal(latest.date) - OLD;
  const from = weighed.findLast(({ date }) => ordinal(date) <= before) ?? weighed[0]!;
  return isTooFast(logbook, from, latest);
}

/** Whether what somebody gained can't be muscle: too much of it, or without the training that they did before. */
function isNoMuscle(logbook: Weighed, from: WeighIn, to: WeighIn): boolean {
  const { coaching, sessions } = logbook;
  if (coaching?.intake.goal !== 'muscle') return false;
  // Out of underweight any weight is welcome.
  const bmi = bmiOf(from.kg, currentHeight(logbook, coaching.intake));
  if (bmi !== null && bmi < rules.minBmi) return false;
  const weeks = (ordinal(to.date) - ordinal(from.date)) / DAYS;
  return (
    to.kg - from.kg > rules.swing * from.kg + weeks * rules.muscle.cap ||
    (sessions.length > 0 && !sessions.some(({ date }) => date > from.date))
  );
}

/** Whether somebody is past the goal: going on is nothing to cheer for, and coming back nothing to mind. */
function isPast(
  logbook: Weighed,
  { latest, target, direction }: Pick<WeightSummary, 'latest' | 'target' | 'direction'>,
  today: DayString,
): boolean {
  const intake = logbook.coaching?.intake;
  if (intake && dirOf(intake) !== 0 && route(fullIntake(logbook, intake, today), today).reached)
    return true;
  if (!target || !latest) return false;
  return direction === 'down' ? latest.kg < target.kg : latest.kg > target.kg;
}

/** Where somebody's weight stands, and where it goes. */
export function weightSummary(logbook: Weighed, today: DayString = day()): WeightSummary {
  const all = weighInsUpTo(logbook, today);
  const latest = all.at(-1);
  const past = sinceTold(all, logbook);
  const [first] = past;
  const target = nextMilestone(logbook, today);
  const way = isAimless(logbook, today) ? undefined : directionOf(logbook, target);
  // An impossible weight is no step on any way, and underweight none on the way down.
  const isAstray =
    latest &&
    (!inRange(latest.kg, weightRange) ||
      (way === 'down' && aimsTooLow({ ...wayDown(logbook, today), targetWeight: latest.kg })));
  const direction = isAstray ? undefined : way;
  const known = { latest, first, target, direction };
  // What was seen weeks ago tells nothing of now.
  const isOld = latest && ordinal(latest.date) <= ordinal(today) - OLD;
  if (!first || !latest || past.length < 3 || isOld)
    return { ...known, base: undefined, status: undefined };
  const before = ordinal(latest.date) - OLD;
  const base = past.findLast(({ date }) => ordinal(date) <= before) ?? first;
  const judge = (): Pick<WeightSummary, 'base' | 'status'> => {
    const change = latest.kg - base.kg;
    if (Math.abs(change) < 0.5) return { base, status: 'flat' };
    if (!direction || isPast(logbook, known, today)) return { base, status: undefined };
    if (direction === (change < 0 ? 'down' : 'up')) {
      const isGood = !isTooFast(logbook, base, latest) && !isNoMuscle(logbook, base, latest);
      return { base, status: isGood ? 'good' : undefined };
    }
    // Nor is a new plan to blame for the weeks before it.
    const { startDate = '' } = logbook.coaching ?? {};
    const start = past.findLast(({ date }) => date <= startDate && date > base.date) ?? base;
    const since = latest.kg - start.kg;
    const isAgainst = Math.abs(since) >= 0.5 && since < 0 === change < 0;
    return isAgainst ? { base: start, status: 'warn' } : { base, status: undefined };
  };
  return { ...known, ...judge() };
}
