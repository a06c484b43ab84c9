import { type DayString, day, monday, ordinal } from '../../ground/days';
import type { Logbook } from '../../logbook/types';
import { type Block, blocks } from './fixed-plan';

interface Stage {
  /** Week of the fixed plan, 1 to 52. */
  week: number;
  block: Block;
  recovery: boolean;
}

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
