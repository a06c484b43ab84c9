import { TavoLog } from '../cloud/telemetry/log';
import { day, monday } from '../ground/days';
import { TavoLifeCore } from '../life/life-core';
import type { Logbook } from '../logbook/types';
import { accountId, app } from '../modules/app';
import { TavoModules } from '../modules/registry';
import { taskIds } from '../training/week/week-items';
import type { Analysis, RewardCategory } from './badges-core';
import { type Rewards, TavoRewardsCore } from './rewards-core';

const trains = (logbook: Logbook): boolean => TavoModules.enabled(logbook, 'training');

/**
 * The tasks that this week asks for. While training is off it asks for nothing, so a pause breaks no
 * row of weeks; one that was completed before the pause stays complete.
 */
function tasksOf(logbook: Logbook, today: string): readonly string[] {
  if (trains(logbook)) return taskIds(logbook, today);
  const planned = logbook.rewards?.weeks.findLast(({ week }) => week === monday(today))?.tasks;
  if (!planned?.length) return [];
  const { status } = TavoRewardsCore.analyze(logbook, today).currentWeek;
  return status === 'complete' ? planned : [];
}

function kept(next: Logbook, previous: Logbook): Rewards {
  const today = day();
  const record = TavoRewardsCore.keep(next, today, tasksOf(next, today), !trains(previous));
  // What was earned before there was a record is no news; what this change earns is.
  if (!next.rewards)
    record.seen = TavoRewardsCore.analyze(previous, today, record).earned.map(({ id }) => id);
  return TavoRewardsCore.validate(record)!;
}

/** Notes in each save what can't be worked out later. Whatever is wrong here, the save goes on. */
export function keepRewards(next: Logbook, previous: Logbook): void {
  try {
    next.rewards = kept(next, previous);
  } catch (error) {
    TavoLog.error('rewards', error, { kind: 'js', what: 'keep' });
  }
}

let known:
  | { account: string | undefined; logbook: Logbook; today: string; result: Analysis }
  | undefined;

export const forgetRewards = (): void => {
  known = undefined;
};

/** Whether somebody sees badges of a kind: those for reaching a weight suit no one who is left in peace. */
export const shows = (logbook: Logbook, category: RewardCategory): boolean =>
  TavoModules.rewards(logbook, category) &&
  !(category === 'goal' && TavoLifeCore.leftInPeace(logbook));

/** The badges of the features that are on. Every change makes another logbook, so one look is enough. */
export function earned(): Analysis {
  const logbook = app.logbook();
  const today = day();
  if (known?.logbook !== logbook || known.today !== today) {
    // In a new week nothing may have been saved yet: its tasks count all the same.
    const record = TavoRewardsCore.keep(logbook, today, tasksOf(logbook, today), !trains(logbook));
    const all = TavoRewardsCore.analyze(logbook, today, record);
    const isOn = ({ category }: { category: RewardCategory }) => shows(logbook, category);
    const result = { ...all, badges: all.badges.filter(isOn), earned: all.earned.filter(isOn) };
    known = { account: accountId(), logbook, today, result };
  }
  return known.result;
}

/** What was worked out last, for who can't wait; it may be a change behind. */
export const lastKnown = (): Analysis | undefined =>
  known?.account === accountId() ? known?.result : undefined;

/** Changes what the logbook remembers of the rewards, without drawing anything. */
export const alterRewards = (change: (rewards: Rewards) => void): boolean =>
  app.commit(
    (next) => {
      next.rewards ??= kept(next, next);
      change(next.rewards);
    },
    { quiet: true, afterPaint: true },
  );
