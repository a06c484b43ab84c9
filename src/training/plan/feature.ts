import { TavoAttention } from '../../agenda/attention/attention';
import { later } from '../../kit/later';
import { accountId, app } from '../../modules/app';
import type { Feature } from '../../modules/feature';
import { PelaCoach } from './coach';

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
        save: (change) =>
          void app.commit(change, {
            tooLarge: 'Maak eerst een back-up: je logboek nadert de opslaglimiet.',
          }),
        navigate: (view) => app.navigate(view),
        notify: app.notify,
        onFinish() {
          app.markSeen('welcome');
          TavoAttention.refresh();
          setTimeout(app.remind);
        },
      }),
  },
  beforeRedraw: PelaCoach.session,
  forget: PelaCoach.forget,
} as const satisfies Feature;
