import { byDate, type DayString, day, ordinal } from '../../ground/days';
import { TavoLifeCore } from '../../life/life-core';
import { TrainingCore } from '../../logbook';
import type { Logbook, Milestone, WeighIn } from '../../logbook/types';
import { type Aim, aimsTooLow } from '../../nutrition/energy/aim';
import {
  currentHeight,
  currentWeight,
  milestonesOf,
  wasAhead,
  weighedUntil,
} from '../../nutrition/energy/known';
import { inRange, rules, weightRange } from '../../nutrition/energy/rules';

type Weighed = Pick<Logbook, 'weights' | 'profile' | 'coaching' | 'healthProfile' | 'bodyProgress'>;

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

/** Whether no weight lies ahead to get to: in a pregnancy, or where the goal would end in underweight. */
export const isAimless = (logbook: Weighed, today: DayString = day()): boolean =>
  TavoLifeCore.pregnant(logbook) || aimsTooLow(wayDown(logbook, today));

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

/** Where somebody's weight stands, and where it goes. */
export function weightSummary(logbook: Weighed, today: DayString = day()): WeightSummary {
  const past = weighInsUpTo(logbook, today);
  const [first] = past;
  const latest = past.at(-1);
  const target = nextMilestone(logbook, today);
  const way = isAimless(logbook, today) ? undefined : directionOf(logbook, target);
  // An impossible weight is no step on any way, and underweight none on the way down.
  const isAstray =
    latest &&
    (!inRange(latest.kg, weightRange) ||
      (way === 'down' && aimsTooLow({ ...wayDown(logbook, today), targetWeight: latest.kg })));
  const direction = isAstray ? undefined : way;
  // What was seen weeks ago tells nothing of now.
  const isOld = latest && ordinal(latest.date) <= ordinal(today) - 28;
  if (!first || !latest || past.length < 3 || isOld)
    return { latest, first, target, direction, base: undefined, status: undefined };
  const before = ordinal(latest.date) - 28;
  const base = past.findLast(({ date }) => ordinal(date) <= before) ?? first;
  const change = latest.kg - base.kg;
  // Past the goal, going on is nothing to cheer for and coming back nothing to mind.
  const isPast = target && (direction === 'down' ? latest.kg < target.kg : latest.kg > target.kg);
  const status = () => {
    if (Math.abs(change) < 0.5) return 'flat';
    if (!direction || isPast) return undefined;
    return (change < 0 ? 'down' : 'up') === direction ? 'good' : 'warn';
  };
  return { latest, first, target, direction, base, status: status() };
}
