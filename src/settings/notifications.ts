import { TavoLog } from '../cloud/telemetry/log';
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { nativeShell } from '../device/native';
import { html, type Markup } from '../kit/markup';
import { cardTitle } from '../kit/settings-card';
import { say } from '../language';
import { accountId, app } from '../modules/app';
import type { Reminder } from '../modules/feature';
import { type ReminderName, reminderNames } from '../modules/places';
import { throwSwitch } from './switch';

/** Every kind of notification, from the rooms that send them. */
const kinds = (): (readonly [ReminderName, Reminder])[] =>
  reminderNames.flatMap((name) =>
    app.features().flatMap(({ settings }) => {
      const reminder = settings?.part?.reminders?.[name];
      return reminder ? [[name, reminder] as const] : [];
    }),
  );
const shownKinds = () => kinds().filter(([, kind]) => kind.shown());

const row = ([name, kind]: readonly [ReminderName, Reminder]): Markup => {
  const on = kind.on();
  const status = kind.status?.();
  return html`
    <label class="switch notification">
      <input type="checkbox" role="switch" data-at-once data-notify="${name}"${on && html` checked`}${kind.disabled?.() && html` disabled`}>
      <span class="list-text">
        <strong>${say(...kind.title)}</strong>
        <small>${say(...kind.text())} <span class="notification-state${on && ' is-on'}" data-notify-state="${name}">${status ? say(...status) : on ? say('Aan', 'On') : say('Uit', 'Off')}</span></small>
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
        <div class="row is-apart notification-all">
        <p class="small notification-count" role="status">${
          on > 0
            ? `${on} ${say('van', 'of')} ${shown.length} ${say('aan', 'on')}`
            : say('Alle meldingen staan uit', 'All notifications are off')
        }</p>
        <button type="button" class="button is-plain is-small" data-notifications-off${on === 0 && html` disabled`}>${say('Alle meldingen uit', 'Turn all notifications off')}</button>
        </div>
        ${shown.map(row)}
      </div>
      ${nativeShell() && phoneSettings()}
    </article>`
  );
}

/** Switches one kind from its own switch. */
export const switchNotification = ({ dataset }: HTMLElement): Promise<void> => {
  const [, kind] = kinds().find(([name]) => name === dataset.notify)!;
  return throwSwitch(`[data-notify="${dataset.notify}"]`, kind.set, (error, sameAccount) => {
    TavoLog.error('push', error, { kind: 'push', what: 'toggle' });
    if (sameAccount) app.notify((error as Error).message);
  });
};

/** Switches every kind off, also one whose wish is on while the browser blocks it. */
export async function allNotificationsOff(_: string, button: HTMLElement): Promise<void> {
  const account = accountId();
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
    if (accountId() !== account) return;
  }
  TavoMetrics.track('settings_changed', { setting: 'notifications' });
  app.notify(failure ?? say('Alle meldingen staan uit.', 'All notifications are off.'));
  app.redraw();
}

/** Opens the phone's own settings; not every phone lets an application do that. */
export const openPhoneSettings = (): unknown =>
  nativeShell()
    ?.openNotificationSettings?.()
    .catch(() => undefined);
