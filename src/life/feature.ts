import { later } from '../kit/later';
import { accountId, app } from '../modules/app';
import type { Feature } from '../modules/feature';
import { askAgainIn, lifeCard } from './cards';
import { type LifeKind, life, openLife } from './open';

/** The pause that the phone app asks to show, perhaps before this page ran. */
interface PauseRequest {
  account: string;
  token: string;
}
const page = globalThis as { PelaRequestedLife?: PauseRequest | undefined };

/** A request counts once, for the account and the very pause that it names. */
function openRequested(): void {
  const account = accountId();
  const request = page.PelaRequestedLife;
  if (!account || !request) return;
  delete page.PelaRequestedLife;
  const { trainingPause } = app.logbook();
  if (request.account === account && request.token === trainingPause?.token) openLife('pause');
}

/** Pregnancy, recovery and a pause: what somebody chooses to tell, and what waits because of it. */
export const feature = {
  home: { life: lifeCard },
  banners: { life: (view) => !['home', 'data', 'snacks'].includes(view) && lifeCard() },
  settings: later(async () => (await import('./settings')).lifeSettings),
  presses: {
    'data-life': (kind) => openLife(kind as LifeKind),
    'data-life-later': () => askAgainIn(1),
    'data-life-dismiss': () => askAgainIn(),
  },
  events: {
    'tavomi-life-open': (event) => {
      page.PelaRequestedLife = (event as CustomEvent).detail;
      openRequested();
    },
  },
  beforeRedraw: () => life.part?.session(),
  afterRedraw() {
    openRequested();
    life.part?.tellNews();
  },
} as const satisfies Feature;
