import { nativeShell } from '../../device/native';
import { accountId, app } from '../../modules/app';
import type { Reminder, SettingsPart } from '../../modules/feature';
import { milestonesCard } from '../weight-route/settings';
import { installCard } from './push-card';
import { disableReminder, enableReminder, pushOfferChoice } from './reminder';
import { mayRemind } from './weigh-in';

/** The phone app notes itself whether its reminders are on. */
function remindsOfMeasuring(): boolean {
  const account = accountId();
  if (!account) return false;
  if (nativeShell())
    try {
      return localStorage.getItem(`pelaro-native-reminders-${account}`) === 'yes';
    } catch {
      // What was answered here says the same.
    }
  return pushOfferChoice() === 'enabled';
}

const measurement: Reminder = {
  title: ['Meetmoment-herinnering', 'Measurement reminder'],
  text: () =>
    nativeShell()
      ? [
          'Melding op je telefoon na een week zonder gewicht.',
          'A notification on your phone if you have not weighed in for a week.',
        ]
      : [
          'Pushmelding na een week zonder gewicht, ook als de app dicht is.',
          'A push notification if you have not weighed in for a week, even when the app is closed.',
        ],
  shown: () => mayRemind(app.logbook()),
  on: remindsOfMeasuring,
  set: (on) => (on ? enableReminder() : disableReminder()),
};

export const measurementSettings = {
  cards: { push: () => installCard(mayRemind(app.logbook())), milestones: milestonesCard },
  reminders: { measurement },
  synonyms: {
    '.push-card':
      'push pushmeldingen push messages installeren install app pwa browser beginscherm home screen icoon icon pushsleutel meldingen notifications',
  },
} as const satisfies SettingsPart;
