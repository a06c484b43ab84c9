/*
 * Runs the timer alerts against a faked cloud client, service worker and notification tray, and
 * checks what the server is told and what stays on screen. A test opens the service afresh,
 * changes the list of running timers or sessions, and then looks at the cloud mocks or at the
 * tray. The service reads that list through a callback, so a timer has to be in it before it is
 * scheduled and out of it before it is cancelled. The mocks, tray, storage and globals are set
 * anew before a test.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { app } from '../../modules/app';
import type { Push } from './timer-alerts';

/**
 * Hoisted because vi.mock moves above the imports, and its factory needs this object by then.
 */
const cloud = vi.hoisted(() => ({
  ensurePushSubscription: vi.fn(async () => ({})),
  scheduleTimerPush: vi.fn(async () => {}),
  cancelTimerPush: vi.fn(async () => {}),
}));
vi.mock('../../cloud/client', () => ({ MorskCloud: cloud }));

const notices: { tag: string; title: string; body: string }[] = [];
const registration = {
  pushManager: { getSubscription: async () => null },
  getNotifications: async () =>
    notices.map((notice) => ({
      ...notice,
      close: () =>
        notices.splice(
          notices.findIndex(({ tag }) => tag === notice.tag),
          1,
        ),
    })),
  showNotification: vi.fn(async (title: string, { tag, body }: NotificationOptions) => {
    // A notification with a known tag replaces the old one, as in a browser.
    const old = notices.findIndex((one) => one.tag === tag);
    if (old >= 0) notices.splice(old, 1);
    notices.push({ tag: tag!, title, body: body! });
  }),
};
/**
 * Read through a getter at each use, so a test can swap the worker after the service was opened.
 */
let ready: Promise<unknown>;
let timers: Push[];
let storage: Map<string, string>;

/** The service as a page that was just opened has it. */
async function open() {
  vi.resetModules();
  const { app: mine } = await import('../../modules/app');
  // The reset gives the service a new app module, so the stubbed user has to be copied into it.
  Object.assign(mine, app);
  const { TavoTimerAlerts } = await import('./timer-alerts');
  TavoTimerAlerts.configure(() => timers);
  return TavoTimerAlerts;
}

const later = () => Date.now() + 60_000;
const push = (key: string): Push => ({
  key,
  title: 'Kookwekker klaar',
  body: 'Rijst',
  due: later(),
});
const start = (alerts: Awaited<ReturnType<typeof open>>, timer: Push) => {
  // Listed first, because schedule refuses a timer whose key and due time it doesn't find among
  // the running ones.
  timers = [...timers, timer];
  return alerts.schedule(timer.key, timer.title, timer.body, timer.due);
};

beforeEach(() => {
  vi.clearAllMocks();
  notices.length = 0;
  timers = [];
  storage = new Map();
  ready = Promise.resolve(registration);
  app.user = () => ({ id: 'me' }) as never;
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => storage.get(key) ?? null,
    setItem: (key: string, value: string) => storage.set(key, value),
  });
  vi.stubGlobal('navigator', {
    serviceWorker: {
      get ready() {
        return ready;
      },
    },
  });
  vi.stubGlobal('Notification', { permission: 'granted', requestPermission: async () => {} });
  // A new target drops the listeners of services opened by earlier tests, which would otherwise
  // answer the online event too.
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('document', new EventTarget());
});

it('never rings for a timer that was stopped while a subscription was made', async () => {
  const alerts = await open();
  let subscribe = () => {};
  cloud.ensurePushSubscription.mockImplementationOnce(
    () =>
      new Promise((done) => {
        subscribe = () => done({});
      }),
  );
  const scheduled = start(alerts, push('s.a'));
  await vi.waitFor(() => expect(cloud.ensurePushSubscription).toHaveBeenCalled());
  timers = [];
  // Waits its turn behind the schedule that is still subscribing; that one then finds the timer
  // gone and returns false without telling the server.
  const cancelled = alerts.cancel('s.a');
  subscribe();
  expect(await scheduled).toBe(false);
  await cancelled;
  expect(cloud.scheduleTimerPush).not.toHaveBeenCalled();
  expect(cloud.cancelTimerPush).toHaveBeenCalledWith('s.a');
});

it('tells the server again of running timers when alerts are switched on again', async () => {
  const alerts = await open();
  await start(alerts, push('s.a'));
  await alerts.setEnabled(false);
  expect(await start(alerts, push('s.b'))).toBe(false);
  // Null withdraws all timers. The refused start of s.b queued behind that withdrawal, so awaiting
  // it was enough to see the call.
  expect(cloud.cancelTimerPush).toHaveBeenLastCalledWith(null);
  cloud.scheduleTimerPush.mockClear();
  await alerts.setEnabled(true);
  await vi.waitFor(() => expect(cloud.scheduleTimerPush).toHaveBeenCalledTimes(2));
});

it('makes a subscription again for an account that left this device and came back', async () => {
  const alerts = await open();
  await start(alerts, push('s.a'));
  // Clears the account known to the server, so the next schedule subscribes again although the
  // account is the same.
  alerts.forgetDevice();
  cloud.scheduleTimerPush.mockClear();
  await alerts.catchUp();
  expect(cloud.ensurePushSubscription).toHaveBeenCalledTimes(2);
  expect(cloud.scheduleTimerPush).toHaveBeenCalledTimes(1);
});

it('withdraws a stopped timer once the connection is back', async () => {
  const alerts = await open();
  await start(alerts, push('s.a'));
  // The failed key stays owed, and cancel still resolves; the online event makes catchUp withdraw
  // it once more.
  cloud.cancelTimerPush.mockRejectedValueOnce(new Error('offline'));
  timers = [];
  await alerts.cancel('s.a');
  window.dispatchEvent(new Event('online'));
  await vi.waitFor(() => expect(cloud.cancelTimerPush).toHaveBeenCalledTimes(2));
});

it('does not ask the server again after a refusal for lack of consent', async () => {
  const alerts = await open();
  cloud.ensurePushSubscription.mockRejectedValueOnce(
    Object.assign(new Error('no'), { privacy: true }),
  );
  expect(await start(alerts, push('s.a'))).toBe(false);
  expect(await start(alerts, push('s.b'))).toBe(false);
  expect(cloud.ensurePushSubscription).toHaveBeenCalledTimes(1);
});

it('shows the alarm under the tag of the server and withdraws that one', async () => {
  const alerts = await open();
  expect(await alerts.fire('s.a', 'Kookwekker klaar', 'Rijst', 's', 'me')).toBe(true);
  expect(notices).toEqual([{ tag: 'cooking-s.a', title: 'Kookwekker klaar', body: 'Rijst' }]);
  await vi.waitFor(() => expect(cloud.cancelTimerPush).toHaveBeenCalledWith('s.a'));
});

const walk = { kind: 'sport', id: 'w', name: 'Wandelen', startedAt: 1000, running: true } as const;
const dish = { kind: 'cooking', id: 'c', startedAt: 1000, running: true } as const;

it('leaves a notification away that was swiped, until its own text changes', async () => {
  const alerts = await open();
  await alerts.sessions('sessions', [walk, dish]);
  expect(notices.map(({ tag }) => tag)).toEqual(['session-sport-w', 'session-cooking-c']);
  // Acts as the swipe: the tray is empty, but the service remembers the texts it showed. The
  // walk's text is unchanged and stays away, while the dish now names the end of its timer.
  notices.length = 0;
  await alerts.sessions('sessions', [walk, { ...dish, timers: [{ end: later() }] }]);
  expect(notices.map(({ tag }) => tag)).toEqual(['session-cooking-c']);
  await alerts.sessions('sessions', []);
  expect(notices).toEqual([]);
});

it('closes what a page that was killed left behind', async () => {
  const alerts = await open();
  notices.push({ tag: 'session-sport-old', title: 'Actieve training', body: 'Wandelen' });
  // Even an empty list is worked through the first time, since nothing counts as settled in a page
  // just opened.
  await alerts.sessions('sessions', []);
  expect(notices).toEqual([]);
});

it('shows the notification as soon as the offline worker is there', async () => {
  const alerts = await open();
  // Without a worker the round ends before it is marked as settled, so the same list is tried
  // again below.
  ready = Promise.resolve(undefined);
  await alerts.sessions('sessions', [walk]);
  expect(notices).toEqual([]);
  ready = Promise.resolve(registration);
  await alerts.sessions('sessions', [walk]);
  expect(notices).toHaveLength(1);
});
