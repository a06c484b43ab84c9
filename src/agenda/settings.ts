import { nativeShell } from '../device/native';
import { html } from '../kit/markup';
import { cardSwitch, cardTitle } from '../kit/settings-card';
import { say } from '../language';
import type { Card, Reminder, SettingsPart } from '../modules/feature';
import { TavoChime } from './alerts/chime';
import { wantsAlerts } from './alerts/preference';
import { TavoTimerAlerts } from './alerts/timer-alerts';
import { calendarSettings } from './calendar/settings';
import { canRemind, remindsAfterCooking, setReminders } from './cooking/after-cooking';
import { TavoActiveWorkout } from './sessions/active-workout';

const cooking: Reminder = {
  title: ['Herinnering na het koken', 'Reminder after cooking'],
  text: () => [
    'Na 2 uur, als je nog geen portie hebt toegevoegd.',
    'After 2 hours, if you have not logged a portion yet.',
  ],
  shown: canRemind,
  on: remindsAfterCooking,
  set: setReminders,
};

const permission = () => TavoTimerAlerts.status().permission;

const timer: Reminder = {
  title: ['Kookwekker', 'Cooking timer'],
  text: () =>
    nativeShell()
      ? [
          'Een melding als de kookwekker afloopt, ook buiten de app.',
          'A notification when the cooking timer ends, even outside the app.',
        ]
      : [
          'Een melding als de kookwekker afloopt, plus een stille melding zolang je kookt of traint.',
          'A notification when the cooking timer ends, plus a silent notification while you cook or work out.',
        ],
  shown: () => true,
  on: () => wantsAlerts() && !['denied', 'unsupported'].includes(permission()),
  set: TavoTimerAlerts.setEnabled,
  wanted: wantsAlerts,
  disabled: () => permission() === 'unsupported',
  status() {
    if (permission() === 'denied' && nativeShell())
      return [
        'Je telefoon houdt meldingen van Tavomi tegen. Zet ze aan in de meldingsinstellingen.',
        'Your phone blocks notifications from Tavomi. Turn them on in its notification settings.',
      ];
    if (permission() === 'denied')
      return [
        'Toestemming geweigerd in je browser. Zet meldingen voor Tavomi aan in de browserinstellingen.',
        'Permission denied in your browser. Allow notifications for Tavomi in the browser settings.',
      ];
    return permission() === 'unsupported'
      ? ['Niet ondersteund in deze browser.', 'Not supported in this browser.']
      : undefined;
  },
};

const sound: Reminder = {
  title: ['Geluid bij timers', 'Timer sounds'],
  text: () => [
    'Rusttimer en kookwekker terwijl Tavomi open staat.',
    'Rest timer and cooking timer while Tavomi is open.',
  ],
  shown: () => true,
  on: TavoChime.enabled,
  set(on) {
    if (TavoChime.enabled() !== on) TavoChime.toggle();
    TavoActiveWorkout.changed();
  },
};

const cookingCard: Card = () =>
  canRemind() &&
  html`
    <article class="card" translate="no">
      ${cardTitle(
        ['cook', 'food'],
        say('Herinnering na het koken', 'Reminder after cooking'),
        say(
          'Bied een herinnering aan als ik een gerecht heb gemaakt maar nog geen portie heb geregistreerd. Na 2 uur. Je kiest dit per kookmoment; uitschakelen stopt ook openstaande herinneringen.',
          'Offer a reminder when I’ve made a dish but haven’t logged a portion. After 2 hours. Choose for each cooking session; turning this off also cancels pending reminders.',
        ),
        cardSwitch(
          say('Kookherinnering', 'Cooking reminder'),
          html`data-cooking-enabled data-at-once ${remindsAfterCooking() && 'checked'}`,
        ),
      )}
    </article>`;

export const agendaSettings = {
  ...calendarSettings,
  cards: { ...calendarSettings.cards, cooking: cookingCard },
  reminders: { ...calendarSettings.reminders, cooking, timer, sound },
} as const satisfies SettingsPart;
