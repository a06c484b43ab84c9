/*
 * Connects the training plan to the rest of the app: its screen, settings, prompts and start-up.
 * At the start `PelaCoach` gets functions that reach the logbook, the account and the navigation
 * through `app`, and before a redraw the titles that people typed are handed to the translation.
 */
import { TavoAttention } from '../../agenda/attention/attention';
import { later } from '../../kit/later';
import { TavoI18n } from '../../language';
import { accountId, app } from '../../modules/app';
import type { Feature } from '../../modules/feature';
import { PelaCoach } from './coach';
import { planWhenFree } from './when-free';

/** What somebody called a training stays as it is in every language. */
function keepTitles(): void {
  // Titles the app made itself have `autoTitle` and are left out, so only those that somebody
  // typed are kept as they are.
  const plans = Object.values(app.logbook().coaching?.plans ?? {});
  TavoI18n.keep(plans.filter(({ autoTitle }) => !autoTitle).map(({ title }) => title));
}

/** The training plan and every exercise. */
export const feature = {
  screens: { plan: later(async () => (await import('./page/plan')).plan) },
  settings: later(() => import('./settings')),
  prompts: { training: PelaCoach.maybe },
  attentionActions: { profile: PelaCoach.openWizard },
  start: {
    PelaCoach: () =>
      PelaCoach.configure({
        get: app.logbook,
        identity: accountId,
        locked: app.locked,
        save: (change) => void app.commit(change),
        navigate: (view) => app.navigate(view),
        notify: app.notify,
        onFinish() {
          app.markSeen('welcome');
          TavoAttention.refresh();
          // The timeout lets the current call finish before `remind` runs.
          setTimeout(app.remind);
        },
      }),
  },
  derive: planWhenFree,
  beforeRedraw() {
    PelaCoach.session();
    keepTitles();
  },
  forget() {
    PelaCoach.forget();
    // An empty list replaces the titles kept for the logbook that is being forgotten.
    TavoI18n.keep([]);
  },
} as const satisfies Feature;
