/*
 * Collects usage events for one consenting account in a bounded queue and sends them in batches.
 * Consent comes from prepare or setOptOut, and until one of them gets a positive answer track
 * refuses everything. Accepted events are sanitized and queued, then sent by flush, which runs
 * when enough are waiting, on a timer, and when the page is hidden or left. The functions share
 * module state, and begin starts it afresh while raising a generation number, by which waiting
 * requests notice that they are outdated.
 */
import { nativeShell, shellVersion } from '../../device/native';
import { MorskCloud } from '../client';
import { type EventName, type Properties, TavoMetricsCore, type UsageEvent } from './metrics-core';

export interface MetricsHooks {
  /** The signed-in account. */
  identity(): string | undefined;
}

/** The choice once lived on the device; it is the account's now. */
const OPTOUT = 'tavomi-metrics-optout';
const SEND_AT = 20;
const SEND_EVERY = 30_000;
const LONG_ABSENCE = 30 * 60_000;

const queue = TavoMetricsCore.queue<UsageEvent>();
let hooks: MetricsHooks | undefined;
let watching = false;
/** The send that runs; a reset lets go of it. */
let sending: object | undefined;
let choosing = false;
let openedBy: string | undefined;
let lastView = '';
/**
 * Zero means that no hiding is being timed.
 */
let hiddenAt = 0;
let version: string | undefined;

/** Whose consent was asked for, and what the answer was. */
let owner: string | undefined;
let granted = false;
/** Rises with every change of consent: an answer or a send of an older one changes nothing. */
let generation = 0;

/**
 * With || an empty identity also falls back to the cloud client's user.
 */
const account = (): string | undefined => hooks?.identity() || MorskCloud.user()?.id;

/**
 * Compares the accounts at every call, so a switch of account stops collection even before reset
 * or prepare runs.
 */
const enabled = (): boolean => granted && owner !== undefined && account() === owner;

/** Collection is off from here on until the server's answer for this account says otherwise. */
function begin(next: string | undefined): number {
  granted = false;
  owner = next;
  queue.clear();
  openedBy = undefined;
  lastView = '';
  return ++generation;
}

/**
 * Compares with true itself, so a malformed receipt can never count as consent.
 */
const saysGranted = (receipt: unknown): boolean =>
  (receipt as { granted?: unknown } | undefined)?.granted === true;

async function prepare(accountId: string): Promise<boolean> {
  const mine = begin(accountId);
  try {
    const receipt = await MorskCloud.metricsConsent();
    if (mine !== generation || account() !== accountId) return false;
    granted = saysGranted(receipt);
    return granted;
  } catch {
    return false;
  }
}

async function setOptOut(optOut: boolean): Promise<boolean> {
  const chooser = account();
  // Only one choice runs at a time. A prepare may still overtake it; the raised generation then
  // makes this choice answer false.
  if (!chooser || choosing) return false;
  choosing = true;
  const mine = begin(chooser);
  try {
    const receipt = await MorskCloud.setMetricsConsent(!optOut);
    if (mine !== generation || account() !== chooser) return false;
    granted = saysGranted(receipt);
    // The server's answer is stored before it is compared, so a failed choice still leaves the
    // state the server reported. With optOut false and granted false the two are equal, and the
    // choice was not carried out.
    if (granted === optOut) throw new Error('metrics_choice_failed');
    try {
      localStorage.removeItem(OPTOUT);
    } catch {
      // Nothing reads it.
    }
    return true;
  } finally {
    choosing = false;
  }
}

function platform(): UsageEvent['platform'] {
  const shell = nativeShell();
  if (!shell) return 'web';
  return shell.platform === 'ios' ? 'ios' : 'android';
}

/** Only whole pages of one account are counted: no opening or screen twice in a row. */
function isNew(event: EventName, properties: Partial<Properties>): boolean {
  // Never undefined here, because track calls this only after enabled has matched the account to a
  // defined owner.
  const who = account()!;
  if (event === 'app_open') {
    if (openedBy === who) return false;
    openedBy = who;
    // After a new opening the same screen counts again.
    lastView = '';
  }
  if (event === 'view') {
    const view = `${who}|${properties.view}`;
    if (view === lastView) return false;
    lastView = view;
  }
  return true;
}

function track(event: EventName, properties: Properties = {}): boolean {
  // The order matters: isNew also records what it saw, so it must not run for an event that
  // consent rules out.
  if (!enabled() || !isNew(event, properties)) return false;
  const kept = TavoMetricsCore.sanitize(event, properties);
  if (!kept) return false;
  version ??= (nativeShell() ? shellVersion() || platform() : 'web').slice(0, 40);
  const waiting = queue.push({
    ...kept,
    platform: platform(),
    app_version: version,
    at: new Date().toISOString(),
  });
  if (waiting >= SEND_AT) void flush();
  return true;
}

async function flush(): Promise<boolean> {
  if (sending || queue.size() === 0 || !enabled()) return false;
  // An object of its own identifies this run. After a reset another send may start, and the older
  // run must not clear that one's mark when it ends.
  const run = {};
  sending = run;
  const mine = generation;
  let any = false;
  // Checked again after every chunk, since consent or account may change during the wait. With 120
  // events waiting, the chunks are 50, 50 and 20.
  while (mine === generation && enabled() && queue.size() > 0) {
    const chunk = queue.take();
    try {
      await MorskCloud.trackEvents(chunk);
      any = true;
    } catch {
      // Events of an older generation are dropped instead of returning to a queue that was emptied
      // on purpose.
      if (mine === generation && enabled()) queue.requeue(chunk);
      break;
    }
  }
  if (sending === run) sending = undefined;
  return any;
}

function visibilityChanged(): void {
  if (document.visibilityState === 'hidden') {
    hiddenAt = Date.now();
    void flush();
    return;
  }
  const away = hiddenAt > 0 && Date.now() - hiddenAt > LONG_ABSENCE;
  hiddenAt = 0;
  if (!away) return;
  // Without this, isNew would reject the opening as a repeat for the same account.
  openedBy = undefined;
  track('app_open');
}

function configure(given: MetricsHooks): void {
  hooks = given;
  // Later calls only replace the hooks; a second set of listeners would record each error twice.
  if (watching) return;
  watching = true;
  document.addEventListener('visibilitychange', visibilityChanged);
  window.addEventListener('pagehide', () => void flush());
  window.addEventListener('error', () => track('error', { kind: 'js' }));
  window.addEventListener('unhandledrejection', () => track('error', { kind: 'promise' }));
  setInterval(flush, SEND_EVERY);
}

function reset(): void {
  begin(undefined);
  hiddenAt = 0;
  sending = undefined;
}

export const TavoMetricsCollector = {
  configure,
  prepare,
  track,
  flush,
  enabled,
  // Also true while no answer has arrived or nobody is signed in.
  optedOut: () => !enabled(),
  setOptOut,
  pending: () => queue.size(),
  queued: () => queue.peek(),
  reset,
  OPTOUT,
};
