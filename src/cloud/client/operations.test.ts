// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { UsageEvent } from '../telemetry/metrics-core';
import type { CloudClient } from './types';

/**
 * Decides the answer to each request: undefined gives an empty body, and a throw counts as a lost
 * connection.
 */
const reply = vi.fn<(path: string, body: unknown) => unknown>();
/**
 * The requests so far, in order, without the shared prefix of the REST paths.
 */
const sent = () => reply.mock.calls.map(([path, body]) => [path.replace('/rest/v1/', ''), body]);
let cloud: CloudClient;

function signIn(id: string): void {
  const session = {
    access_token: 'a',
    refresh_token: 'r',
    expires_at: Date.now() + 600_000,
    user: { id, email: `${id}@example.org` },
  };
  localStorage.setItem('morsk-auth', JSON.stringify(session));
  // A browser sends this event only to other tabs, so it is sent by hand here. It tells the
  // modules, which are already loaded, that the account has changed.
  window.dispatchEvent(Object.assign(new Event('storage'), { key: 'morsk-auth' }));
}

beforeEach(async () => {
  localStorage.clear();
  reply.mockReset();
  vi.stubGlobal('MORSK_CONFIG', {
    supabaseUrl: 'https://ab.supabase.co',
    supabasePublishableKey: 'sb_publishable_x',
    vapidPublicKey: 'AQID_-8',
    environment: 'test',
  });
  vi.stubGlobal('fetch', async (url: string, { body }: RequestInit) => {
    const path = url.replace('https://ab.supabase.co', '');
    const data = reply(path, body ? JSON.parse(String(body)) : undefined);
    return new Response(data === undefined ? null : JSON.stringify(data));
  });
  // Gives each test new module state, so that an account or a remembered role from an earlier test
  // plays no part.
  vi.resetModules();
  cloud = (await import('.')).MorskCloud;
  signIn('anna');
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test('what is sent for alarms, devices and events', async () => {
  // Ten more than one call may carry; the expected list below holds only the first fifty.
  const events = Array.from({ length: 60 }, (_, place) => ({ at: String(place) }) as UsageEvent);
  // The moment goes in as milliseconds and leaves as ISO text in UTC.
  await cloud.scheduleTimerPush('s.t', 'Kookwekker klaar', 'Rijst', 1_790_000_000_000);
  await cloud.cancelTimerPush();
  await cloud.cancelTimerPush('');
  // This endpoint contains '?' and '&'. Unless it is encoded, the part after '&' would be read as
  // another parameter of the request.
  await cloud.removeSubscription('https://push.example/s?a=1&b=2');
  await cloud.trackEvents(events);
  // An empty list is answered without a request, which is why no further call appears below.
  expect(await cloud.trackEvents([])).toBe(0);
  expect(sent()).toEqual([
    [
      'rpc/morsk_schedule_timer_push',
      {
        p_timer_id: 's.t',
        p_title: 'Kookwekker klaar',
        p_body: 'Rijst',
        p_due_at: '2026-09-21T14:13:20.000Z',
      },
    ],
    ['rpc/morsk_cancel_timer_push', { p_timer_id: null }],
    ['rpc/morsk_cancel_timer_push', { p_timer_id: null }],
    [
      'morsk_push_subscriptions?endpoint=eq.https%3A%2F%2Fpush.example%2Fs%3Fa%3D1%26b%3D2',
      undefined,
    ],
    ['rpc/morsk_track_events', { p_events: events.slice(0, 50) }],
  ]);
});

// A text as the expected value stands for the message of an error. No row at all is a valid start
// at revision 0, but a row that says 0 or 1.5 is refused.
test.each([
  [[], { revision: 0 }],
  [[{ payload: { a: 1 }, revision: 3 }], { payload: { a: 1 }, revision: 3 }],
  [[{ payload: {}, revision: 0 }], 'Ongeldige databaseversie.'],
  [[{ payload: {}, revision: 1.5 }], 'Ongeldige databaseversie.'],
  [{}, 'Onverwachte database-reactie.'],
])('a logbook row %j reads as %j', async (rows, expected) => {
  reply.mockReturnValue(rows);
  if (typeof expected === 'string') await expect(cloud.read()).rejects.toThrow(expected);
  else expect(await cloud.read()).toEqual(expected);
});

test('the role is asked once for an account, and again after a failure', async () => {
  reply.mockImplementationOnce(() => {
    throw new TypeError('Failed to fetch');
  });
  // Both questions are asked before the answer is there, so they share one request and both get
  // false when it fails.
  expect(await Promise.all([cloud.isAdmin(), cloud.isAdmin()])).toEqual([false, false]);
  expect(reply).toHaveBeenCalledTimes(1);
  reply.mockReturnValue(true);
  // The failure was forgotten, so the first of these asks again; the second uses the remembered
  // answer, which brings the total to two.
  expect([await cloud.isAdmin(), await cloud.isAdmin()]).toEqual([true, true]);
  expect(reply).toHaveBeenCalledTimes(2);
  expect(sent()[1]).toEqual(['rpc/morsk_is_admin', undefined]);
  signIn('ben');
  // Only the boolean true makes an admin; the text 'true' does not. The new account does cost a
  // third request.
  reply.mockReturnValue('true');
  expect(await cloud.isAdmin()).toBe(false);
  localStorage.clear();
  // Clearing the storage is reported with a null key. Without an account the answer is false at
  // once, so the count stays at three.
  window.dispatchEvent(Object.assign(new Event('storage'), { key: null }));
  expect(await cloud.isAdmin()).toBe(false);
  expect(reply).toHaveBeenCalledTimes(3);
});

describe('push', () => {
  const unsubscribe = vi.fn(async () => true);
  const subscription = {
    endpoint: 'https://push.example/1',
    toJSON: () => ({ endpoint: 'https://push.example/1' }),
    unsubscribe,
  };
  const pushManager = { getSubscription: vi.fn(), subscribe: vi.fn(async () => subscription) };
  // Replaces what the browser offers for push; the worker decides whether a registration can be
  // found, and permission is what the user has already chosen.
  const device = (worker: object, permission = 'granted') => {
    vi.stubGlobal('PushManager', class {});
    vi.stubGlobal('Notification', { permission });
    vi.stubGlobal('navigator', { serviceWorker: worker });
  };
  const registered = {
    ready: Promise.resolve({ pushManager }),
    getRegistration: async () => ({ pushManager }),
  };
  // Without a worker, ready never settles in a browser, while getRegistration does answer. Code
  // that awaits ready needs a time limit of its own.
  const none = { ready: new Promise(() => {}), getRegistration: async () => undefined };

  beforeEach(() => {
    unsubscribe.mockClear();
    pushManager.subscribe.mockClear();
    // Each test starts on a device without a subscription, whatever the one before it set here.
    pushManager.getSubscription.mockResolvedValue(null);
  });

  test('a device subscribes once and is stored each time', async () => {
    device(registered);
    await cloud.ensurePushSubscription(true);
    expect(pushManager.subscribe).toHaveBeenCalledWith({
      userVisibleOnly: true,
      applicationServerKey: Uint8Array.of(1, 2, 3, 255, 239),
    });
    // From here the device has a subscription, so the second call must reuse it and still store
    // it. Without an argument p_weekly is left out of the body, instead of being sent as false.
    pushManager.getSubscription.mockResolvedValue(subscription);
    await cloud.ensurePushSubscription();
    expect(pushManager.subscribe).toHaveBeenCalledTimes(1);
    const p_subscription = subscription.toJSON();
    expect(sent().map(([, body]) => body)).toEqual([
      { p_subscription, p_weekly: true },
      { p_subscription },
    ]);
  });

  test('it never asks for permission, and does not wait for ever for a worker', async () => {
    device(registered, 'default');
    await expect(cloud.ensurePushSubscription()).rejects.toThrow('Meldingen zijn niet toegestaan');
    device(none);
    vi.useFakeTimers();
    // The expectation is attached before the clock moves, so that the rejection already has a
    // handler when it comes.
    const failure = expect(cloud.ensurePushSubscription()).rejects.toThrow('nog niet klaar');
    await vi.advanceTimersByTimeAsync(10_000);
    await failure;
    // With nothing to keep, a missing worker is no obstacle: this finishes without waiting for
    // ready and without a request.
    expect(await cloud.settlePush({ weekly: false, timers: false })).toBe(true);
    expect(reply).not.toHaveBeenCalled();
  });

  test('the subscription stays while either the reminder or the alarms need it', async () => {
    device(registered);
    pushManager.getSubscription.mockResolvedValue(subscription);
    // The alarms alone keep the subscription, but the weekly reminder has to be switched off
    // explicitly in the stored row.
    await cloud.settlePush({ weekly: false, timers: true });
    expect(sent()).toEqual([
      ['rpc/save_morsk_subscription', { p_subscription: subscription.toJSON(), p_weekly: false }],
    ]);
    expect(unsubscribe).not.toHaveBeenCalled();
    await cloud.settlePush({ weekly: false, timers: false });
    expect(sent()[1]![0]).toContain('morsk_push_subscriptions?endpoint=eq.');
    expect(unsubscribe).toHaveBeenCalled();
  });

  test('an account that leaves without a connection leaves no messages behind', async () => {
    const stores = new Set<string>();
    // Remembers only the names of the caches, since the test looks at nothing but whether one
    // exists.
    vi.stubGlobal('caches', {
      open: async (name: string) => stores.add(name),
      delete: async (name: string) => stores.delete(name),
      has: async (name: string) => stores.has(name),
    });
    device(registered);
    pushManager.getSubscription.mockResolvedValue(subscription);
    reply.mockImplementation(() => {
      throw new TypeError('Failed to fetch');
    });
    // Fails once only. Together with the lost connection this blocks both ways to stop the
    // messages: removing the row and ending the subscription.
    unsubscribe.mockRejectedValueOnce(new Error('The push service is out of reach'));
    await expect(cloud.endPush()).rejects.toThrow();
    // Until the subscription ends, the offline worker finds this and says nothing.
    expect([...stores]).toEqual(['tavomi-silent']);
    // The second attempt to unsubscribe succeeds, and only then does the silent mark go. Another
    // finishPush finds no mark and leaves the subscription alone, so the count stays at two.
    await cloud.finishPush();
    expect([unsubscribe.mock.calls.length, stores.size]).toEqual([2, 0]);
    await cloud.finishPush();
    expect(unsubscribe).toHaveBeenCalledTimes(2);
  });

  test('deleting the account asks nothing of its session any more', async () => {
    // The deletion is the single request. It also drops the session, so the logout that follows
    // has nothing to send.
    await cloud.deleteAccount();
    await cloud.logout();
    expect([reply.mock.calls.length, cloud.user()]).toEqual([1, undefined]);
  });
});

test('no logbook goes to somebody who signed in while its changes were on their way', async () => {
  const payload = TrainingCore.fresh();
  // The other account signs in before the answer to the changes arrives. The null reports no new
  // revision, and the write has to stop there: no second request may carry the logbook of anna
  // under the session of bert.
  reply.mockImplementationOnce(() => {
    signIn('bert');
    return null;
  });
  const write = cloud.write({ ...payload, reminderDay: 'friday' }, 3, { payload, revision: 3 });
  await expect(write).rejects.toThrow('Je account is gewijzigd. Log opnieuw in.');
  expect(sent().map(([path]) => path)).toEqual(['rpc/save_morsk_logbook_changes']);
});

test('a page that closes sends its changes without waiting for a calm moment', async () => {
  // Only setTimeout is replaced, and nobody moves it forward. A write that waited for a timer
  // would never finish, so the answer shows that a hidden page skips the wait.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  const payload = TrainingCore.fresh();
  reply.mockReturnValue(4);
  const next = { ...payload, reminderDay: 'friday' };
  expect(await cloud.write(next, 3, { payload, revision: 3 })).toBe(4);
  expect(sent().map(([path]) => path)).toEqual(['rpc/save_morsk_logbook_changes']);
});
