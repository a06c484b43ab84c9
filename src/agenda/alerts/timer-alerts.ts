import { MorskCloud } from '../../cloud/client';
import { nativeShell } from '../../device/native';
import { accountId } from '../../modules/app';
import { rememberAlerts, wantsAlerts } from './preference';
import { type LiveSession, type Notice, sessionNotice, timerNotice } from './session-notifications';

type Permission = 'granted' | 'denied' | 'default' | 'unsupported';

interface AlertStatus {
  enabled: boolean;
  permission: Permission;
  platform: 'web' | 'android' | 'ios';
  /** A message can reach this device while no page is open. */
  pushReady: boolean;
}

/** A message that the server sends when a timer ends. */
export interface Push {
  key: string;
  title: string;
  body: string;
  due: number;
}

const WORKER_PATIENCE = 3000;

let nativePermission: Permission = 'default';
let subscribed = false;
/** The account for which the server knows this device; the browser only knows that somebody has it. */
let knownFor: string | undefined;
/** The server keeps no subscription of an account without consent for health data. */
let refusedFor: string | undefined;
let subscribing: Promise<boolean> | undefined;

const isWeb = (): boolean => !nativeShell();

/** The browser asks another process each time, and a screen asks often. */
let told: Permission | undefined;
let isFollowed = false;

const forgetPermission = (): void => {
  told = undefined;
};

function permission(): Permission {
  if (!isWeb()) {
    if (!isFollowed) followPhone();
    return nativePermission;
  }
  if (!('Notification' in globalThis) || !navigator.serviceWorker) return 'unsupported';
  if (!isFollowed) followPermission();
  told ??= Notification.permission;
  return told;
}

/** It changes by an answer, in the browser's own settings, or while somebody was elsewhere. */
function followPermission(): void {
  isFollowed = true;
  document.addEventListener('visibilitychange', forgetPermission);
  window.addEventListener('focus', forgetPermission);
  navigator.permissions?.query({ name: 'notifications' }).then(
    (watched) => watched.addEventListener('change', forgetPermission),
    () => {},
  );
}

/** What the phone allows is changed in its own settings. */
function followPhone(): void {
  isFollowed = true;
  void sync();
  document.addEventListener('visibilitychange', () => {
    if (!document.hidden) void sync();
  });
}

function status(): AlertStatus {
  const platform = isWeb() ? 'web' : (nativeShell()?.platform ?? 'android');
  const allowed = permission();
  return {
    enabled: wantsAlerts(),
    permission: allowed,
    platform,
    pushReady: allowed === 'granted' && (platform !== 'web' || subscribed),
  };
}

const mayShow = (): boolean => isWeb() && wantsAlerts() && permission() === 'granted';

function announce(): void {
  window.dispatchEvent(new Event('tavomi-timer-alerts'));
  void reconcile();
}

/** A worker that never gets ready must not hold up an alarm. */
async function worker(): Promise<ServiceWorkerRegistration | undefined> {
  const late = new Promise<undefined>((done) => {
    setTimeout(done, WORKER_PATIENCE);
  });
  return Promise.race([navigator.serviceWorker?.ready, late]).catch(() => undefined);
}

/** Reads what the phone allows, without asking anything. */
async function sync(): Promise<AlertStatus> {
  const shell = nativeShell();
  const before = nativePermission;
  try {
    if (shell?.timerAlertStatus)
      nativePermission = ((await shell.timerAlertStatus()).permission as Permission) || 'default';
    else if (shell?.timerReadiness)
      nativePermission = (await shell.timerReadiness()).notifications ? 'granted' : 'denied';
  } catch {
    // What was known still holds.
  }
  if (nativePermission !== before) announce();
  return status();
}

async function findSubscription(): Promise<void> {
  if (!isWeb() || permission() === 'unsupported') return;
  const found = await (await worker())?.pushManager?.getSubscription().catch(() => null);
  if (!!found === subscribed) return;
  subscribed = !!found;
  announce();
}

/** Callers that come at the same time share one attempt; only `strict` ones hear why it failed. */
async function subscribe(strict = false): Promise<boolean> {
  const account = accountId();
  subscribing ??= MorskCloud.ensurePushSubscription().then(
    () => {
      subscribed = true;
      knownFor = account;
      return true;
    },
    (error) => {
      subscribed = false;
      if (error.privacy) refusedFor = account;
      throw error;
    },
  );
  const mine = subscribing;
  try {
    return await mine;
  } catch (error) {
    const { privacy, network } = error as { privacy?: boolean; network?: boolean };
    if (strict && !privacy && !network) throw error;
    return false;
  } finally {
    if (subscribing === mine) subscribing = undefined;
  }
}

// ---- What the server rings when no page is open.

/** Every timer that runs now, in whichever tab it was started: a later turn looks here again. */
let ringing: () => readonly Push[] = () => [];
/** Timers whose message could not be withdrawn yet; an empty key stands for all. */
const owed = new Set<string>();
let calls: Promise<unknown> = Promise.resolve();

/** One after the other, and never for another account than the one that asked. */
function inTurn(call: () => Promise<boolean>): Promise<boolean> {
  const account = accountId();
  const turn = calls.then(async () => accountId() === account && (await call()));
  calls = turn.catch(() => {});
  return turn.catch(() => false);
}

function schedule(key: string, title: string, body: string, due: number): Promise<boolean> {
  const counts = () => ringing().some((push) => push.key === key && push.due === due);
  return inTurn(async () => {
    if (!mayShow() || !counts()) return false;
    const account = accountId();
    if (knownFor !== account && (refusedFor === account || !(await subscribe()))) return false;
    // It may have been stopped while the subscription was made.
    if (!counts()) return false;
    await MorskCloud.scheduleTimerPush(key, title, body, due);
    owed.delete(key);
    return true;
  });
}

const withdraw = (key: string): Promise<boolean> =>
  inTurn(async () => {
    if (!subscribed && permission() !== 'granted') return false;
    owed.add(key);
    await MorskCloud.cancelTimerPush(key || null);
    owed.delete(key);
    return true;
  });

async function cancel(key = ''): Promise<void> {
  if (isWeb()) await withdraw(key);
}

/** After a time without connection, or without alerts, the server is told again what rings. */
async function catchUp(): Promise<void> {
  if (!accountId() || !isWeb()) return;
  for (const key of [...owed].sort()) await withdraw(key);
  for (const { key, title, body, due } of ringing()) await schedule(key, title, body, due);
}

/** The account leaves this device, and its subscription ended with that. */
function forgetDevice(): void {
  subscribed = false;
  knownFor = undefined;
}

// ---- What the page itself shows.

async function show({ title, ...options }: Notice): Promise<boolean> {
  const registration = await worker();
  try {
    await registration!.showNotification(title, options);
    return true;
  } catch {
    try {
      return !!new Notification(title, options);
    } catch {
      return false;
    }
  }
}

async function fire(
  key: string,
  title: string,
  body: string,
  session: string,
  account: string,
): Promise<boolean> {
  if (!mayShow() || !(await show(timerNotice(key, title, body, session, account)))) return false;
  void cancel(key);
  return true;
}

const sources = new Map<string, readonly LiveSession[]>();
/** The text of each notification as it was last shown: who swiped it away is not asked again. */
const shown = new Map<string, string>();
/** Unknown at first: a page that was killed may have left some. */
let settled: string | undefined;
let reconciling: Promise<void> = Promise.resolve();

const textOf = ({ title, body }: { title: string; body: string }): string => `${title}\n${body}`;

function wantedNotices(): Notice[] {
  if (!mayShow()) return [];
  const now = Date.now();
  return [...sources.values()].flat().map((session) => sessionNotice(session, now));
}

function reconcile(): Promise<void> {
  const sign = () =>
    wantedNotices()
      .map((notice) => notice.tag + textOf(notice))
      .join('\n');
  if (!isWeb() || sign() === settled) return reconciling;
  reconciling = reconciling.then(async () => {
    const next = sign();
    if (next === settled) return;
    const wanted = wantedNotices();
    const registration = await worker();
    if (!registration?.showNotification) return;
    settled = next;
    const present = await registration.getNotifications().catch(() => []);
    for (const notification of present)
      if (
        notification.tag.startsWith('session-') &&
        !wanted.some(({ tag }) => tag === notification.tag)
      )
        notification.close();
    for (const tag of [...shown.keys()])
      if (!wanted.some((notice) => notice.tag === tag)) shown.delete(tag);
    for (const notice of wanted) {
      const { title, ...options } = notice;
      const text = textOf(notice);
      const same = present.some((one) => one.tag === notice.tag && textOf(one) === text);
      if (!same && shown.get(notice.tag) !== text)
        await registration.showNotification(title, options).catch(() => {});
      shown.set(notice.tag, text);
    }
  });
  return reconciling;
}

function sessions(source: string, list: readonly LiveSession[]): Promise<void> {
  sources.set(
    source,
    list.filter(({ id }) => id),
  );
  return reconcile();
}

// ----

async function switchOn(): Promise<void> {
  rememberAlerts(true);
  const shell = nativeShell();
  if (shell) {
    const answer = await shell.enableCookingReminders?.().catch(() => undefined);
    if (typeof answer === 'boolean') nativePermission = answer ? 'granted' : 'denied';
    await sync();
    return;
  }
  if (permission() === 'unsupported') return;
  const account = accountId();
  // A browser that refuses to ask says so by its permission.
  if (permission() !== 'granted') await Notification.requestPermission().catch(() => {});
  forgetPermission();
  if (permission() !== 'granted' || accountId() !== account) return;
  refusedFor = undefined;
  await subscribe(true);
  void catchUp();
}

async function setEnabled(on: boolean): Promise<AlertStatus> {
  try {
    if (on) await switchOn();
    else {
      rememberAlerts(false);
      // The timers themselves run on, and ring again when alerts are switched on.
      if (isWeb()) void withdraw('');
    }
  } finally {
    announce();
  }
  return status();
}

let started = false;

/** Messages about timers: the alarm when one ends, and silent ones while something goes on. */
export const TavoTimerAlerts = {
  /** Begins to follow what the device allows; `timers` tells which ones run. */
  configure(timers: () => readonly Push[]): void {
    ringing = timers;
    if (started) return;
    started = true;
    permission();
    void findSubscription();
    setInterval(() => {
      if ([...sources.values()].some((list) => list.length > 0)) void reconcile();
    }, 15_000);
    window.addEventListener('online', () => void catchUp());
  },
  status,
  setEnabled,
  sync,
  fire,
  schedule,
  cancel,
  catchUp,
  forgetDevice,
  sessions,
};
