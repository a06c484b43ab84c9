import { later } from '../../kit/later';
import { accountId, app, within } from '../../modules/app';
import type { Feature } from '../../modules/feature';
import { askBefore } from './check-in-preference';
import { TavoInjuryCore } from './injury-core';
import { injuryBanner } from './notices';

const part = later(() => import('./injuries'));

let seen: { account: string | undefined; injuries: string } | undefined;

/**
 * Pauses what is trained once its injuries changed. A workout that was begun under the present ones
 * goes on, also after the page was closed.
 */
function watch(): void {
  const logbook = app.logbook();
  const injuries = TavoInjuryCore.signature(logbook);
  const account = accountId();
  const known = seen?.account === account ? seen?.injuries : undefined;
  seen = { account, injuries };
  if (!account || !injuries || known === injuries) return;
  const drafts = Object.values(logbook.drafts);
  const isOther = drafts.some(({ injuryContext = '' }) => injuryContext !== injuries);
  if (known !== undefined || isOther) app.pauseTraining();
}

/** Keeps training away from injuries. */
export const feature = {
  banners: { injuries: injuryBanner },
  settings: later(async () => (await import('./settings')).safetySettings),
  presses: { 'data-injury-open': within(part, ({ openInjuries }) => openInjuries()) },
  changes: {
    'data-checkin-setting': (_, field) => askBefore((field as HTMLInputElement).checked),
  },
  beforeRedraw() {
    watch();
    part.part?.followInjuries();
  },
} as const satisfies Feature;
