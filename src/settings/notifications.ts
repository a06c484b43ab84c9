import { PelaAgendaCore } from '../agenda/calendar/agenda-core';
import { TavoLog } from '../cloud/telemetry/log';
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { nativeShell } from '../device/native';
import { copy } from '../ground/settled';
import { html, type Markup } from '../kit/markup';
import { say } from '../language';
import { TrainingCore } from '../logbook';
import { TavoModules } from '../modules/registry';
import { disableReminder, enableReminder, pushOfferChoice } from '../progress/measurement/reminder';
import { notify } from '../shell/dom';
import { features } from '../shell/features';
import { save } from '../shell/logbook';
import { render } from '../shell/render';
import { shell } from '../shell/state';
import { isView } from '../shell/views';
import { cardTitle } from './cards';
import { throwSwitch } from './switch';

type Pair = readonly [dutch: string, english: string];

/** One kind of notification. What is on is never stored here: each kind knows it itself. */
interface Kind {
  title: Pair;
  text(): Pair;
  shown(): boolean;
  on(): boolean;
  /** Fails with the sentence to show. */
  set(on: boolean): unknown;
  /** The wish is on, though something else may keep it from working. */
  wanted?(): boolean;
  disabled?(): boolean;
  /** Says more than on or off. */
  status?(): Pair | undefined;
}

const isOn = (module: string): boolean => TavoModules.enabled(shell.state, module);

async function remindOfAgenda(on: boolean): Promise<void> {
  const account = shell.user?.id;
  if (!account) return;
  if (on) await nativeShell()?.enableAgenda?.();
  if (shell.user?.id !== account) return;
  if ((shell.state.agenda?.reminders ?? false) !== on) {
    const next = copy(shell.state);
    next.agenda = { ...(next.agenda ?? PelaAgendaCore.fresh()), reminders: on };
    shell.state = TrainingCore.validate(next);
    save();
  }
  if (on) TavoMetrics.track('notifications_enabled', { kind: 'agenda' });
}

/** The phone app notes itself whether its reminders are on. */
function remindsOfMeasuring(): boolean {
  if (!shell.user) return false;
  if (nativeShell())
    try {
      return localStorage.getItem(`pelaro-native-reminders-${shell.user.id}`) === 'yes';
    } catch {
      // What was answered here says the same.
    }
  return pushOfferChoice() === 'enabled';
}

const timerPermission = () => features.timerAlerts?.permission();

const kinds = {
  measurement: {
    title: ['Meetmoment-herinnering', 'Measurement reminder'],
    text: () =>
      nativeShell()
        ? [
            'Melding op je telefoon na een week zonder gewicht.',
            'A phone notification after a week without a weight.',
          ]
        : [
            'Pushmelding na een week zonder gewicht, ook als de app dicht is.',
            'A push message after a week without a weight, even when the app is closed.',
          ],
    shown: () => isOn('progress'),
    on: remindsOfMeasuring,
    set: (on) => (on ? enableReminder() : disableReminder()),
  },
  agenda: {
    title: ['Agenda-herinneringen', 'Calendar reminders'],
    text: () => [
      'Een halfuur voor elk gepland sportmoment, via de app op je telefoon.',
      'Half an hour before each planned workout, via the app on your phone.',
    ],
    shown: () => isOn('agenda') && isOn('training') && isView('agenda'),
    on: () => shell.state.agenda?.reminders ?? false,
    set: remindOfAgenda,
  },
  cooking: {
    title: ['Herinnering na het koken', 'Reminder after cooking'],
    text: () => [
      'Na 2 uur, als je nog geen portie hebt toegevoegd.',
      'After 2 hours, if you have not logged a portion yet.',
    ],
    shown: () => features.cookingReminder?.possible() ?? false,
    on: () => features.cookingReminder?.on() ?? false,
    set: (on) => features.cookingReminder?.set(on),
  },
  timer: {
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
    shown: () => features.timerAlerts !== undefined,
    on: () =>
      (features.timerAlerts?.on() ?? false) &&
      !['denied', 'unsupported'].includes(timerPermission() ?? ''),
    set: (on) => features.timerAlerts?.set(on),
    wanted: () => features.timerAlerts?.on() ?? false,
    disabled: () => timerPermission() === 'unsupported',
    status() {
      if (timerPermission() === 'denied')
        return [
          'Toestemming geweigerd in je browser — zet meldingen voor Tavomi aan in de browserinstellingen.',
          'Permission denied in your browser — allow notifications for Tavomi in the browser settings.',
        ];
      return timerPermission() === 'unsupported'
        ? ['Niet ondersteund in deze browser.', 'Not supported in this browser.']
        : undefined;
    },
  },
  sound: {
    title: ['Geluid bij timers', 'Timer sounds'],
    text: () => [
      'Rusttimer en kookwekker terwijl Tavomi open staat.',
      'Rest timer and cooking timer while Tavomi is open.',
    ],
    shown: () => features.chime !== undefined,
    on: () => features.chime?.on() ?? false,
    set: (on) => features.chime?.set(on),
  },
} as const satisfies Record<string, Kind>;

type KindName = keyof typeof kinds;
const shownKinds = (): (readonly [KindName, Kind])[] =>
  (Object.entries(kinds) as [KindName, Kind][]).filter(([, kind]) => kind.shown());

const row = ([name, kind]: readonly [KindName, Kind]): Markup => {
  const on = kind.on();
  const status = kind.status?.();
  return html`
    <label class="switch notification">
      <input type="checkbox" role="switch" data-notify="${name}"${on && html` checked`}${kind.disabled?.() && html` disabled`}>
      <span class="list-text">
        <strong>${say(...kind.title)}</strong>
        <small>${say(...kind.text())}</small>
        <small class="notification-state${on && ' is-on'}" data-notify-state="${name}">${status ? say(...status) : on ? say('Aan', 'On') : say('Uit', 'Off')}</small>
      </span>
    </label>`;
};

const phone = (): string => (nativeShell()?.platform === 'ios' ? 'iPhone' : 'Android');

const phoneSettings = (): Markup => html`
  <p class="small muted">${say(
    `Staat een melding toch uit? Controleer ook de systeeminstellingen van ${phone()} voor Tavomi.`,
    `Is a notification still off? Also check the ${phone()} system settings for Tavomi.`,
  )}</p>
  ${
    nativeShell()?.openNotificationSettings &&
    html`<button type="button" class="button" data-notifications-system>${say(`${phone()}-meldingsinstellingen openen`, `Open ${phone()} notification settings`)}</button>`
  }`;

/** Every reminder the application can send, with a switch each. */
export function notificationsCard(): Markup | false {
  const shown = shownKinds();
  const on = shown.filter(([, kind]) => kind.on()).length;
  return (
    shown.length > 0 &&
    html`
    <article class="card stack" id="notifications-card" translate="no">
      ${cardTitle(
        ['bell', 'gold'],
        say('Meldingen', 'Notifications'),
        say(
          'Alle herinneringen van Tavomi op één plek. Kies per soort of je die wilt ontvangen.',
          'All Tavomi reminders in one place. Choose per type whether you want to receive it.',
        ),
      )}
      <div>
        <p class="small notification-count" role="status">${
          on > 0
            ? `${on} ${say('van', 'of')} ${shown.length} ${say('aan', 'on')}`
            : say('Alle meldingen staan uit', 'All notifications are off')
        }</p>
        ${shown.map(row)}
      </div>
      <button type="button" class="button" data-notifications-off${on === 0 && html` disabled`}>${say('Alle meldingen uit', 'Turn all notifications off')}</button>
      ${nativeShell() && phoneSettings()}
    </article>`
  );
}

/** Switches one kind from its own switch. */
export const switchNotification = ({ dataset }: HTMLElement): Promise<void> => {
  const kind = kinds[dataset.notify as KindName];
  return throwSwitch(`[data-notify="${dataset.notify}"]`, kind.set, (error, sameAccount) => {
    TavoLog.error('push', error, { kind: 'push', what: 'toggle' });
    if (sameAccount) notify((error as Error).message);
  });
};

/** Switches every kind off, also one whose wish is on while the browser blocks it. */
export async function allNotificationsOff(_: string, button: HTMLElement): Promise<void> {
  const account = shell.user?.id;
  if (!account) return;
  button.setAttribute('disabled', '');
  let failure: string | undefined;
  for (const [name, kind] of shownKinds()) {
    if (!kind.on() && !kind.wanted?.()) continue;
    try {
      await kind.set(false);
    } catch (error) {
      failure ??= (error as Error).message;
      TavoLog.error('notifications', error, { kind: 'push', what: name });
    }
    if (shell.user?.id !== account) return;
  }
  TavoMetrics.track('settings_changed', { setting: 'notifications' });
  notify(failure ?? say('Alle meldingen staan uit.', 'All notifications are off.'));
  render();
}

/** Opens the phone's own settings; not every phone lets an application do that. */
export const openPhoneSettings = (): unknown =>
  nativeShell()
    ?.openNotificationSettings?.()
    .catch(() => undefined);
