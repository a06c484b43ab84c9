import { later } from '../kit/later';
import { accountId, app, within } from '../modules/app';
import type { Feature } from '../modules/feature';
import { celebration, lookForNews } from './announce';
import { alterRewards, earned, forgetRewards, keepRewards } from './earned';
import { drawRewardsCard, rewardsPlace } from './home-card';

const page = later(() => import('./screen'));

function openCollection(): void {
  celebration.part?.closeToast();
  page.part?.chooseFilter('all');
  app.navigate('rewards');
}

/** Whoever switches celebrations off hears nothing later of what was earned until then. */
function switchCelebrations(): void {
  const known = earned().earned.map(({ id }) => id);
  const isOn = app.logbook().rewards?.celebrations === false;
  alterRewards((rewards) => {
    rewards.celebrations = isOn;
    if (!isOn) rewards.seen = [...new Set([...rewards.seen, ...known])];
  });
  if (!isOn) celebration.part?.closeToast();
  app.redraw();
}

let owner: string | undefined;
function forget(): void {
  owner = accountId();
  forgetRewards();
  page.part?.forgetScreen();
  celebration.part?.closeToast();
}

/** Badges for habits: what is earned, what is near, and a short moment for a new one. */
export const feature = {
  screens: { rewards: later(async () => (await page.load()).rewards) },
  home: { rewards: rewardsPlace },
  settings: later(async () => (await import('./settings')).rewardSettings),
  presses: {
    'data-rewards-open': openCollection,
    'data-reward': within(page, ({ openBadge }, id) => openBadge(id)),
    'data-reward-filter': within(page, ({ chooseFilter }, filter) => chooseFilter(filter)),
    'data-reward-toast': () => celebration.part?.closeToast(),
    'data-reward-celebrations': switchCelebrations,
  },
  changes: { 'data-reward-celebrations': switchCelebrations },
  derive: keepRewards,
  beforeRedraw() {
    if (owner !== accountId()) forget();
  },
  afterRedraw(view) {
    // Never in the way of a set.
    if (view === 'training') celebration.part?.closeToast();
    if (view === 'home') drawRewardsCard();
    lookForNews();
  },
  events: { 'tavomi-language': () => celebration.part?.closeToast() },
  start: {
    // What could not be told over a dialog is told once it has closed.
    TavoRewards: () => document.addEventListener('close', () => setTimeout(lookForNews), true),
  },
  forget,
} as const satisfies Feature;
