import { day } from '../../../../ground/days';
import { app } from '../../../../modules/app';
import { type AgainstRunning, againstRunning } from '../../../sports/running-core';
import { type Coaching, type Intake, PelaCoachCore, type Proposal } from '../../coach-core';
import { followSports } from './talk-core';

/** The plan that the answers lead to, with what was changed to make it fit. */
export interface Made extends Partial<Proposal> {
  /** Why the answers can't be used as they are. */
  fault?: string;
  /** Why walks took the place of the runs. */
  walks?: AgainstRunning;
}

/** What speaks against running, with complaints that were only just told. */
export const noRunning = (intake: Intake): AgainstRunning | undefined =>
  againstRunning({ ...app.logbook(), coaching: { intake, startDate: day() } as Coaching }, day());

/** Nobody is advised to walk and planned to run. */
function walkInstead(intake: Intake): AgainstRunning | undefined {
  const { running, ...others } = intake.sports ?? {};
  const reason = running && noRunning(intake);
  if (!running || !reason) return undefined;
  const walk = [...(others.walk ?? []), ...running].slice(0, 6);
  intake.sports = { ...others, walk };
  const { openTime = [], weekPreferences } = intake;
  if (openTime.includes('running') && !others.walk) openTime.push('walk');
  intake.openTime = openTime.filter((sport) => sport !== 'running');
  if (weekPreferences)
    weekPreferences.fixed = weekPreferences.fixed.filter(({ task }) => !task.includes('running'));
  followSports(intake);
  return reason;
}

/** The last answers that were made into a plan, with that plan. */
let last: { of: string; made: Made } | undefined;

/** The plan that an intake gives, to be read only. */
export function madeOf(answers: Intake): Made {
  const of = JSON.stringify([answers, day(), app.logbook().injuries]);
  if (last?.of === of) return last.made;
  const intake = structuredClone(answers);
  let made: Made;
  try {
    const walks = walkInstead(intake);
    made = { ...PelaCoachCore.propose(intake, day()), ...(walks && { walks }) };
  } catch (error) {
    made = { fault: (error as Error).message };
  }
  last = { of, made };
  return made;
}

/** Whether strength training was asked for and nothing at all fits in it. */
export function isHopeless({ record }: Made): boolean {
  const plans = Object.values(record?.plans ?? {});
  return plans.length > 0 && plans.every(({ items }) => items.length === 0);
}

/** Whether there is a plan to show and to keep. */
export const isReady = (intake: Intake): boolean => {
  const made = madeOf(intake);
  return !PelaCoachCore.blocked(intake) && !made.fault && !isHopeless(made);
};
