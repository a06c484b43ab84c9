import { TavoLog } from '../cloud/telemetry/log';
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { later } from '../kit/later';
import { accountId, app } from '../modules/app';
import { alterRewards, earned, lastKnown } from './earned';

export const celebration = later(() => import('./celebration'));

/** Nothing else has somebody's attention, least of all a set. */
const isQuiet = (): boolean =>
  !document.hidden && app.view() !== 'training' && !document.querySelector('dialog[open]');

async function announce(): Promise<void> {
  const { rewards } = app.logbook();
  if (!app.user() || app.locked() || !rewards) return;
  const isNew = ({ id }: { id: string }) => !rewards.seen.includes(id);
  const news = earned().earned.filter(isNew);
  const last = news.at(-1);
  if (!last) return;
  if (rewards.celebrations) {
    if (!isQuiet()) return;
    if (!celebration.part) {
      await celebration.load();
      // Meanwhile anything may have changed.
      return announce();
    }
  }
  // Noted before it is told: nothing is ever told twice.
  alterRewards(({ seen }) => {
    for (const { id } of news) if (!seen.includes(id)) seen.push(id);
  });
  for (const { category } of news) TavoMetrics.track('reward_unlocked', { kind: category });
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
      if (earned() !== before && app.view() === 'home') app.redraw();
    } catch (error) {
      TavoLog.error('rewards', error, { kind: 'js', what: 'look' });
      return;
    }
    // What did not arrive without a connection is tried again at the next redraw.
    announce().catch(() => {});
  };
  if ('requestIdleCallback' in window) requestIdleCallback(look, { timeout: 1500 });
  else setTimeout(look, 200);
}
