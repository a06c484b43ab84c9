import { MorskCloud } from '../../cloud/client';
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { MORSK_CONFIG } from '../../device/config';
import { nativeShell } from '../../device/native';
import { say } from '../../language';
import { accountId, app } from '../../modules/app';

type Answer = 'enabled' | 'later';

/** Takes over when this device cannot remember anything. */
const answers = new Map<string, Answer>();
const keyOf = (account: string): string => `pelaro-push-offer-v1-${account}`;

/** What the signed-in account said to the weekly reminder on this device. */
export function pushOfferChoice(): Answer | undefined {
  const account = accountId();
  if (!account) return undefined;
  try {
    const stored = localStorage.getItem(keyOf(account));
    if (stored === 'enabled' || stored === 'later') return stored;
  } catch {
    // Only this page remembers.
  }
  return answers.get(account);
}

/** Without an answer it is asked again. */
export function rememberPushOffer(answer: Answer | undefined): void {
  const account = accountId();
  if (!account) return;
  if (answer) answers.set(account, answer);
  else answers.delete(account);
  try {
    if (answer) localStorage.setItem(keyOf(account), answer);
    else localStorage.removeItem(keyOf(account));
  } catch {
    // Only this page remembers.
  }
}

function forgetEnabled(): void {
  if (pushOfferChoice() === 'enabled') rememberPushOffer(undefined);
}

function enabled(kind: 'measurement' | 'push', message: string): void {
  rememberPushOffer('enabled');
  TavoMetrics.track('notifications_enabled', { kind });
  app.notify(message);
}

/** Switches the weekly reminder on; a failure says in a whole sentence what to do. */
export async function enableReminder(): Promise<void> {
  const account = accountId();
  const native = nativeShell();
  if (native) {
    await native.enableReminders?.();
    if (accountId() === account)
      enabled(
        'measurement',
        say('Herinneringen staan aan op deze telefoon.', 'Reminders are on for this phone.'),
      );
    return;
  }
  if (!account) throw new Error('Log eerst in voor persoonlijke meldingen.');
  const possible = 'Notification' in window && 'PushManager' in window;
  // Browsers only ask right after a press, so before anything else is waited for.
  if (possible && MORSK_CONFIG.vapidPublicKey) await Notification.requestPermission();
  if (accountId() !== account) return;
  await MorskCloud.ensurePushSubscription(true);
  if (accountId() === account)
    enabled(
      'push',
      say(
        'Pushmeldingen zijn ingeschakeld op dit apparaat.',
        'Push notifications are on for this device.',
      ),
    );
}

/** Switches the weekly reminder off, and nothing else. */
export async function disableReminder(): Promise<void> {
  const account = accountId();
  const native = nativeShell();
  if (native) {
    await native.disableReminders?.();
    if (accountId() !== account) return;
    rememberPushOffer('later');
    app.notify(say('Herinneringen zijn uitgezet.', 'Reminders are off.'));
    return;
  }
  forgetEnabled();
  // Cooking alarms come through the same subscription.
  const timers = app.features().some((room) => room.needsPush?.());
  if (await MorskCloud.settlePush({ weekly: false, timers }))
    app.notify(
      say(
        'Pushmeldingen zijn uitgezet op dit apparaat.',
        'Push notifications are off for this device.',
      ),
    );
}

/** Ends the reminder of the phone app, without a word. */
export async function endOnPhone(): Promise<void> {
  try {
    await nativeShell()?.disableReminders?.();
  } catch {
    // The next start tries again.
  }
}

/** Ends every message that this device gets for the account, because the account leaves it. */
export async function disablePush(): Promise<void> {
  const native = nativeShell();
  if (native) {
    await native.disableReminders?.();
    return;
  }
  forgetEnabled();
  await MorskCloud.endPush();
}
