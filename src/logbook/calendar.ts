import { type DayString, day, monday, ordinal } from '../ground/days';
import { type Block, blocks } from './fixed-plan';
import type { Logbook, Milestone } from './types';

export interface Stage {
  /** Week of the fixed plan, 1 to 52. */
  week: number;
  block: Block;
  recovery: boolean;
}

/** A point of the weight route; `measured` is known of the first one only. */
export type GoalPoint = Milestone & { measured?: boolean };

const weeksSince = (start: DayString, on: DayString): number =>
  Math.floor((ordinal(on) - ordinal(start)) / 7) + 1;

export function week(state: Pick<Logbook, 'profile'>, on: DayString = day()): number {
  return Math.min(Math.max(weeksSince(state.profile.startDate, on), 1), 52);
}

export function stage(state: Pick<Logbook, 'profile' | 'coaching'>, on: DayString = day()): Stage {
  const current = week(state, on);
  const { coaching } = state;
  const recovery = coaching
    ? Math.max(1, weeksSince(coaching.startDate, on)) % coaching.intake.cycleWeeks === 0
    : current % 8 === 0;
  return { week: current, block: blocks[Math.floor((current - 1) / 4)]!, recovery };
}

/** How many of the sessions fall in the week of that day. */
export function weekCount(sessions: readonly { date: DayString }[], on: DayString = day()): number {
  const first = ordinal(monday(on));
  return sessions.filter(({ date }) => {
    const past = ordinal(date) - first;
    return past >= 0 && past < 7;
  }).length;
}

/** The weight route: where it started, then the milestones. */
export function goalPoints({
  profile,
  weights,
}: Pick<Logbook, 'profile' | 'weights'>): GoalPoint[] {
  const { startDate, startWeight, milestones } = profile;
  const today = day();
  let first: Milestone | undefined;
  for (const weighIn of weights) {
    const counts = weighIn.date >= startDate && weighIn.date <= today;
    if (counts && (!first || weighIn.date < first.date)) first = weighIn;
  }
  if (first) return [{ date: first.date, kg: first.kg, measured: true }, ...milestones];
  if (startWeight === null) return [...milestones];
  return [{ date: startDate, kg: startWeight, measured: false }, ...milestones];
}
