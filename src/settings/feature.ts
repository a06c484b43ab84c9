import { later } from '../kit/later';
import { app, within } from '../modules/app';
import type { Feature } from '../modules/feature';

const part = later(() => import('./part'));
const screens = later(() => import('.'));

/** How the application looks, speaks and reports, and the screen with the settings of every room. */
export const feature = {
  screens: { data: later(async () => (await screens.load()).settingsScreen()) },
  settings: part,
  presses: {
    'data-settings-filter': within(part, ({ chooseSection }, section) => chooseSection(section)),
    'data-notifications-off': within(part, (arrived, ...given) =>
      arrived.allNotificationsOff(...given),
    ),
    'data-notifications-system': within(part, (arrived) => arrived.openPhoneSettings()),
  },
  changes: {
    'data-notify': within(part, (arrived, _, field) => arrived.switchNotification(field)),
    'data-metrics-optin': within(part, (arrived) => arrived.shareUsage()),
  },
  leave(from, to) {
    if (from === 'data' && to !== 'data') screens.part?.leaveSettings();
  },
  events: {
    // Somebody comes back from the phone's own settings, where messages were allowed or refused.
    'tavomi-timer-alerts'() {
      if (app.user() && app.view() === 'data') app.redraw();
    },
  },
} as const satisfies Feature;
