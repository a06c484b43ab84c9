import { TavoMetrics } from '../cloud/telemetry/metrics';
import { nativeShell } from '../device/native';
import { openMeasurement, openRequestedMeasurement } from '../progress/measurement/dialog';
import { accountChanged, readGuest, restoreAccount } from './account';
import { listen } from './actions';
import { startAuth } from './auth';
import { configure } from './hooks';
import { follow, refreshCloud, sync } from './logbook';
import { remind } from './prompts';
import { render } from './render';
import { shell, startState } from './state';
import { addressOf, addSections, isView, switchView, travel } from './views';
import { newVisit, recordVisit } from './visits';

const MINUTE = 60_000;

/** Sends what waits, or looks whether another device changed something. */
const catchUp = (): void => void (shell.dirty ? sync() : refreshCloud());

/** Takes from the address what it asks for; only a known view stays in it. */
function readAddress(): void {
  const parameters = new URLSearchParams(location.search);
  shell.activatedNotice = parameters.get('activated') === '1' && !nativeShell();
  const view = parameters.get('view');
  if (isView(view)) shell.view = view;
  history.replaceState({ view: shell.view, plan: shell.activePlan }, '', addressOf(shell.view));
}

/** A screen that the phone app asks for; before signing in it becomes the first one. */
function requested(view: string): void {
  if (shell.user) switchView(view);
  else if (isView(view)) shell.view = view;
}

const pageEvents: Record<string, (event: Event) => void> = {
  popstate: (event) => travel(event as PopStateEvent),
  online() {
    catchUp();
    void recordVisit();
  },
  storage: (event) => {
    const { key, newValue } = event as StorageEvent;
    if (key === shell.key && newValue !== null) follow();
  },
  // Kept by the browser for the way back, the page heard nothing of other tabs meanwhile.
  pageshow: (event) => {
    if ((event as PageTransitionEvent).persisted) follow();
  },
  'pelaro-auth-changed': accountChanged,
  'pelaro-open-diary': () => requested('diary'),
  'pelaro-open-agenda': () => requested('agenda'),
  'pelaro-open-measurement'() {
    if (shell.user && !openRequestedMeasurement()) openMeasurement();
  },
  'tavomi-open-module': (event) => {
    if (shell.user) switchView(String((event as CustomEvent).detail));
  },
  'tavomi-language': (event) => {
    TavoMetrics.track('language_set', { language: (event as CustomEvent).detail });
    render();
  },
};

/**
 * The order matters: modules read the state, the first drawing needs the modules. Ends once the first
 * screen stands: Home, signing in, or what went wrong.
 */
export function start(): Promise<void> {
  Object.assign(shell, startState());
  addSections();
  configure('first');
  readGuest();
  startAuth();
  listen();
  for (const [name, handle] of Object.entries(pageEvents)) window.addEventListener(name, handle);
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) return;
    newVisit();
    void recordVisit();
    catchUp();
    remind();
    render();
  });
  // What waited behind the coach's dialog can be asked now.
  const closed = ({ target }: Event) => {
    if ((target as Element).id === 'coach-dialog') setTimeout(remind);
  };
  document.addEventListener('close', closed, true);
  configure('second');
  readAddress();
  render();
  setInterval(() => {
    if (document.hidden) return;
    remind();
    if (!shell.dirty) void refreshCloud();
  }, MINUTE);
  return restoreAccount();
}
