import { MorskCloud } from '../cloud/client';
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { nativeShell } from '../device/native';
import { day } from '../ground/days';
import { whenIdle } from '../kit/dom';
import type { PlanLetter } from '../logbook/types';
import type { Feature } from '../modules/feature';
import { startOrder } from '../modules/places';
import { accountChanged, beginRestoring, restoreAccount } from './account';
import { listen } from './actions';
import { readParameters } from './address';
import { provideApp } from './app';
import { startAuth } from './auth';
import { keepWaiting, refusalEvents } from './commit';
import { readGuest } from './leave';
import { follow, refreshCloud, sync } from './logbook';
import { remind } from './prompts';
import { render } from './render';
import { features, furnish } from './room-calls';
import { shell, startState } from './state';
import { switchView, travel } from './travel';
import { addressOf, addSections, entryOf, isView } from './views';
import { newVisit, recordVisit } from './visits';
import { listenToWindows } from './windows';

const MOMENT = 250;
const SECOND = 1000;
const MINUTE = 60_000;

/** Sends what waits, or looks whether another device changed something. */
const catchUp = (): Promise<void> => (shell.dirty ? sync() : refreshCloud());

/** Takes from the address what it asks for; only what somebody will read stays in it. */
function readAddress(): void {
  const parameters = new URLSearchParams(location.search);
  shell.activatedNotice = parameters.get('activated') === '1' && !nativeShell();
  const view = parameters.get('view');
  if (isView(view)) shell.view = view;
  const plan = parameters.get('plan') ?? '';
  if (/^[A-F]$/.test(plan)) shell.activePlan = plan as PlanLetter;
  readParameters(parameters);
  history.replaceState(entryOf(shell.view), '', addressOf(shell.view));
}

/** A screen that the phone app asks for; before signing in it becomes the first one. */
function requested(view: string): void {
  if (shell.user) switchView(view);
  else if (isView(view)) shell.view = view;
}

/** Another window, or an earlier browser, kept this logbook too. */
function hear(text: string, isStored = true): void {
  keepWaiting();
  follow(text, isStored);
}

const pageEvents: Record<string, (event: Event) => void> = {
  popstate: (event) => travel(event as PopStateEvent),
  online() {
    void catchUp();
    void MorskCloud.finishPush().catch(() => undefined);
    void recordVisit();
  },
  storage: (event) => {
    const { key, newValue } = event as StorageEvent;
    if (key === shell.key && newValue !== null) hear(newValue);
  },
  'tavomi-missed': (event) => {
    const { key, text } = (event as CustomEvent<{ key: string; text: string }>).detail;
    if (key === shell.key) hear(text, false);
  },
  // Kept by the browser for the way back, the page heard nothing of other tabs meanwhile.
  pageshow: (event) => {
    if ((event as PageTransitionEvent).persisted) follow();
  },
  'pelaro-auth-changed': accountChanged,
  'pelaro-open-diary': () => requested('diary'),
  'pelaro-open-agenda': () => requested('agenda'),
  'tavomi-open-module': (event) => {
    if (shell.user) switchView(String((event as CustomEvent).detail));
  },
  'tavomi-language': (event) => {
    TavoMetrics.track('language_set', { language: (event as CustomEvent).detail });
    render();
  },
};

function startServices(group: keyof typeof startOrder): void {
  for (const name of startOrder[group]) for (const room of features()) room.start?.[name]?.();
}

/** Four beats a second for clocks that are seen, one for timers that ring unseen. */
function tick(): void {
  let drawnOn = day();
  setInterval(() => {
    if (shell.user && !document.hidden) for (const room of features()) room.everyMoment?.();
  }, MOMENT);
  setInterval(() => {
    if (!shell.user) return;
    for (const room of features()) room.everySecond?.();
    // At midnight, after a long sleep or in another time zone the screen calls another day today.
    if (drawnOn === day()) return;
    drawnOn = day();
    render();
  }, SECOND);
  setInterval(() => {
    if (document.hidden) return;
    void refreshCloud().then(remind);
  }, MINUTE);
}

/**
 * The order matters: services read the state, the first drawing needs the services. Ends once the
 * first screen stands: Home, signing in, or what went wrong.
 */
export function start(rooms: readonly Feature[]): Promise<void> {
  // The service answers while everything else starts.
  const restoring = beginRestoring();
  Object.assign(shell, startState());
  furnish(rooms);
  provideApp();
  addSections();
  listenToWindows(({ key, text }) => {
    if (key === shell.key) hear(text, false);
  });
  startServices('first');
  readGuest();
  startAuth();
  listen();
  for (const events of [pageEvents, refusalEvents, ...rooms.map((room) => room.events ?? {})])
    for (const [name, handle] of Object.entries(events)) window.addEventListener(name, handle);
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) {
      // A phone soon stops a page that nobody sees; what another device enters then would be at odds.
      keepWaiting();
      if (shell.dirty) void sync();
      return;
    }
    newVisit();
    void recordVisit();
    // Some questions note that they were asked: in the logbook as it is by now.
    void catchUp().then(remind);
    render();
  });
  startServices('second');
  readAddress();
  // Who is signed in sees nothing before the account stands.
  if (!restoring?.known) render();
  tick();
  whenIdle(() => MorskCloud.finishPush().catch(() => undefined));
  return restoreAccount(restoring);
}
