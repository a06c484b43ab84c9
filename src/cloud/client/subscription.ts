import { MORSK_CONFIG } from '../../device/config';
import { nativeShell } from '../../device/native';
import { procedure } from './logbook';
import { callSignedIn, user } from './session';
import type { PushPurposes } from './types';

const WORKER_PATIENCE = 10_000;
/**
 * A store of this name stands while the device must not ring: its account left, but the subscription
 * could not be ended yet. The offline worker can see it; nothing is kept in it.
 */
const SILENT = 'tavomi-silent';

const beSilent = async (silent: boolean): Promise<unknown> =>
  typeof caches === 'undefined' ? undefined : silent ? caches.open(SILENT) : caches.delete(SILENT);

const supported = (): boolean =>
  'serviceWorker' in navigator && 'PushManager' in window && 'Notification' in window;

/** The offline worker's registration; a worker that could not be registered never becomes ready. */
async function readyWorker(): Promise<ServiceWorkerRegistration> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<never>((_, reject) => {
    timer = setTimeout(
      () => reject(new Error('Meldingen zijn nog niet klaar. Herlaad Tavomi en probeer opnieuw.')),
      WORKER_PATIENCE,
    );
  });
  try {
    return await Promise.race([navigator.serviceWorker.ready, patience]);
  } finally {
    clearTimeout(timer);
  }
}

function keyBytes(base64url: string): Uint8Array<ArrayBuffer> {
  const text = atob(base64url.replace(/-/g, '+').replace(/_/g, '/'));
  return Uint8Array.from(text, (character) => character.charCodeAt(0));
}

export async function saveSubscription(
  subscription: PushSubscriptionJSON,
  weekly?: boolean,
): Promise<void> {
  await procedure('save_morsk_subscription', {
    p_subscription: subscription,
    ...(weekly !== undefined && { p_weekly: weekly }),
  });
}

export async function removeSubscription(endpoint: string): Promise<void> {
  const filter = encodeURIComponent(endpoint);
  await callSignedIn(`/rest/v1/morsk_push_subscriptions?endpoint=eq.${filter}`, {
    method: 'DELETE',
  });
}

export async function ensurePushSubscription(weekly?: boolean): Promise<PushSubscription> {
  const account = user()?.id;
  if (nativeShell()) throw new Error('Op Android regelt de app zelf de meldingen.');
  if (!supported())
    throw new Error(
      'Deze browser ondersteunt hier geen push. Op iPhone: open eerst de geïnstalleerde app vanaf het beginscherm.',
    );
  const key = MORSK_CONFIG.vapidPublicKey;
  if (!key)
    throw new Error(
      'De publieke pushsleutel is nog niet ingesteld. Zie de installatiehandleiding.',
    );
  if (Notification.permission !== 'granted')
    throw new Error(
      'Meldingen zijn niet toegestaan. Je kunt dit later aanpassen in de browserinstellingen.',
    );
  const { pushManager } = await readyWorker();
  const options = { userVisibleOnly: true, applicationServerKey: keyBytes(key) };
  const subscription =
    (await pushManager.getSubscription()) ??
    (await pushManager.subscribe(options).catch((cause: unknown) => {
      throw new Error(
        'Je browser kon geen pushmeldingen aanzetten. Kijk of meldingen in je browser en op je toestel zijn toegestaan, en probeer het daarna opnieuw.',
        { cause },
      );
    }));
  // Whoever signed in meanwhile didn't ask for anything.
  if (user()?.id !== account) throw new Error('Je account is gewijzigd. Log opnieuw in.');
  await saveSubscription(subscription.toJSON(), weekly);
  await beSilent(false);
  return subscription;
}

/** The account leaves this device, with or without a connection. */
export async function endPush(): Promise<void> {
  if (nativeShell() || !supported()) return;
  const registration = await navigator.serviceWorker.getRegistration();
  const subscription = await registration?.pushManager.getSubscription();
  if (subscription) {
    await beSilent(true);
    // The server also finds out by itself, from a message that no longer arrives.
    if (user()) await removeSubscription(subscription.endpoint).catch(() => undefined);
    await subscription.unsubscribe();
  }
  await beSilent(false);
}

/** Ends what could not be ended when the account left. */
export async function finishPush(): Promise<void> {
  if (typeof caches !== 'undefined' && (await caches.has(SILENT))) await endPush();
}

export async function settlePush({ weekly, timers }: PushPurposes): Promise<boolean> {
  if (nativeShell() || !supported()) return false;
  const registration = await navigator.serviceWorker.getRegistration();
  const subscription = await registration?.pushManager.getSubscription();
  if (!subscription) return true;
  if (weekly || timers) {
    if (user()) await saveSubscription(subscription.toJSON(), weekly);
    return true;
  }
  if (user()) await removeSubscription(subscription.endpoint);
  await subscription.unsubscribe();
  return true;
}

export async function scheduleTimerPush(
  key: string,
  title: string,
  body: string,
  due: number,
): Promise<void> {
  await procedure('morsk_schedule_timer_push', {
    p_timer_id: key,
    p_title: title,
    p_body: body,
    p_due_at: new Date(due).toISOString(),
  });
}

export async function cancelTimerPush(key?: string | null): Promise<void> {
  await procedure('morsk_cancel_timer_push', { p_timer_id: key || null });
}
