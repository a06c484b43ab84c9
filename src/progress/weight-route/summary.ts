import { byDate, type DayString, day, ordinal } from '../../ground/days';
import { TrainingCore } from '../../logbook';
import type { Logbook, Milestone, WeighIn } from '../../logbook/types';
import { isAimless } from '../../nutrition/energy/known';

type Weighed = Pick<Logbook, 'weights' | 'profile' | 'coaching' | 'healthProfile' | 'bodyProgress'>;

export const weighInsUpTo = ({ weights }: Pick<Logbook, 'weights'>, today: DayString): WeighIn[] =>
  weights.filter(({ date }) => date <= today).sort(byDate);

/** The milestone to go for now, or the last one when all their dates are past. */
export function nextMilestone(
  logbook: Pick<Logbook, 'profile' | 'coaching' | 'healthProfile' | 'bodyProgress'>,
  today: DayString,
): Milestone | undefined {
  if (isAimless(logbook)) return undefined;
  const milestones = [...logbook.profile.milestones].sort(byDate);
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
  if (isAimless(logbook)) return undefined;
  const [start] = TrainingCore.goalPoints(logbook);
  if (target && start && start.kg !== target.kg) return target.kg < start.kg ? 'down' : 'up';
  const goal = logbook.coaching?.intake.goal;
  if (goal === 'loss') return 'down';
  return goal === 'muscle' ? 'up' : undefined;
}

/** Where somebody's weight stands, and where it goes. */
export function weightSummary(logbook: Weighed, today: DayString = day()): WeightSummary {
  const past = weighInsUpTo(logbook, today);
  const [first] = past;
  const latest = past.at(-1);
  const target = nextMilestone(logbook, today);
  const direction = directionOf(logbook, target);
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
