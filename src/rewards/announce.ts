import { TavoLog } from '../cloud/telemetry/log';
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { whenIdle } from '../kit/dom';
import { later } from '../kit/later';
import { accountId, app } from '../modules/app';
import type { Badge, BadgeState } from './badges-core';
import { alterRewards, earned, lastKnown } from './earned';
import { drawRewardsCard } from './home-card';

export const celebration = later(() => import('./celebration'));

const LOOK_AGAIN = 1000;

/** Nothing else has somebody's attention, least of all a set. */
const isQuiet = (): boolean =>
  !document.hidden && app.view() !== 'training' && !document.querySelector('dialog[open]');

/** Noted before it is told: nothing is ever told twice. */
function note(news: readonly Badge[]): void {
  alterRewards(({ seen }) => {
    for (const { id } of news) if (!seen.includes(id)) seen.push(id);
  });
  for (const { category } of news) TavoMetrics.track('reward_unlocked', { kind: category });
}

const unseen = (): BadgeState[] => {
  const seen = app.logbook().rewards?.seen;
  return seen ? earned().earned.filter(({ id }) => !seen.includes(id)) : [];
};

/** The badges of the weight route are told of with the goal itself. */
export function noteGoalBadges(): void {
  const news = unseen().filter(({ category }) => category === 'goal');
  if (news.length > 0) note(news);
}

async function announce(): Promise<void> {
  const { rewards } = app.logbook();
  if (!app.user() || app.locked() || !rewards) return;
  const news = unseen();
  const last = news.at(-1);
  if (!last) return;
  if (app.catchingUp()) {
    setTimeout(lookForNews, LOOK_AGAIN);
    return;
  }
  if (rewards.celebrations) {
    if (!isQuiet()) return;
    if (!celebration.part) {
      await celebration.load();
      // Meanwhile anything may have changed.
      return announce();
    }
  }
  note(news);
  if (rewards.celebrations) celebration.part?.showToast(last, news.length);
}

let waiting = false;

/** Looks for new badges once the page is drawn and nobody waits for anything. */
export function lookForNews(): void {
  if (waiting || !app.user()) return;
  waiting = true;
  const look = () => {
    waiting = false;
    const account = accountId();
    if (!account) return;
    try {
      const before = lastKnown();
      if (earned() !== before) drawRewardsCard();
    } catch (error) {
      TavoLog.error('rewards', error, { kind: 'js', what: 'look' });
      return;
    }
    // What did not arrive without a connection is tried again at the next redraw.
    announce().catch(() => {});
  };
  whenIdle(look);
}
