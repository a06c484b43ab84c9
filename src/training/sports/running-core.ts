import { addDays, byDate, type DayString } from '../../ground/days';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook, Run } from '../../logbook/types';
import { defaults } from '../plan/coach-core/intake';
import { TavoInjuryCore } from '../safety/injury-core';
import type { InjuryState } from '../safety/injury-record';

const REMEMBERED_DAYS = 30;
const BREAK_DAYS = 14;

type Ran = Pick<Run, 'date' | 'minutes' | 'symptoms'>;

/** What was run before a day: how it went last, and the minutes that the legs are used to. */
interface RunningHabit {
  last?: Ran;
  /** Absent for a beginner, and after a month without running. */
  usual?: number;
  /** So long ago that a run starts shorter again. */
  rested: boolean;
}

/** One long run doesn't make a habit: the second longest counts, as long as there are two. */
export function runningHabit(runs: readonly Ran[], on: DayString): RunningHabit {
  const recent = runs
    .filter(({ date }) => date <= on && date >= addDays(on, -REMEMBERED_DAYS))
    .sort(byDate);
  const lengths = recent
    .filter(({ symptoms }) => !symptoms)
    .map(({ minutes }) => minutes)
    .sort((one, other) => other - one);
  const last = recent.at(-1);
  const usual = lengths[1] ?? lengths[0];
  return {
    ...(last && { last }),
    ...(usual !== undefined && { usual }),
    rested: last !== undefined && last.date < addDays(on, -BREAK_DAYS),
  };
}

/** A quarter and more than five minutes longer than the legs are used to. */
export const isLeap = (minutes: number, { usual }: RunningHabit): boolean =>
  usual !== undefined && minutes > Math.max(usual * 1.25, usual + 5);

/** From here on a pregnancy weighs on the pelvic floor with every step of a run. */
const LATE_IN_PREGNANCY = 28;
/** Months after a birth in which nobody is sent out to run. */
const MONTHS_AFTER_BIRTH = 3;

export type AgainstRunning = 'pain' | 'pregnancy' | 'birth';

/** What speaks against running now; walking is the way to keep moving then. */
export function againstRunning(
  logbook: InjuryState & Pick<Logbook, 'healthProfile'>,
  on: DayString,
): AgainstRunning | undefined {
  const stored = logbook.coaching?.intake ?? defaults();
  const intake = TavoLifeCore.applyIntake(logbook, stored, on);
  if (intake.pregnant && intake.pregnancyWeek >= LATE_IN_PREGNANCY) return 'pregnancy';
  const months = intake.postpartumMonths ?? MONTHS_AFTER_BIRTH;
  if (months < MONTHS_AFTER_BIRTH) return 'birth';
  // What was agreed at the start was about every sport; for a later injury it was about strength.
  const hurts = TavoInjuryCore.active(logbook).some(
    ({ region, legacy, cleared }) =>
      ['back', 'hip', 'knee', 'ankle', 'leg'].includes(region) && !(legacy && cleared),
  );
  return hurts ? 'pain' : undefined;
}
