import { later } from '../kit/later';
import { accountId, app, cardOf, within } from '../modules/app';
import type { Feature } from '../modules/feature';
import { holdsSamples } from './is-sample';

const mode = later(() => import('./mode'));
const banner = cardOf(
  mode,
  (part) => part.banner(),
  () => false,
);

const TAPS = 12;
const TOGETHER = 2200;
let taps = 0;
let last = 0;

/** Twelve quick taps on the name or the initial in the settings; they do nothing else there. */
function tap(event: MouseEvent): void {
  const isTap =
    event.target instanceof Element && event.target.closest('.topbar .brand, [data-dev-trigger]');
  if (!isTap || app.view() !== 'data' || !accountId()) return;
  event.preventDefault();
  event.stopImmediatePropagation();
  const now = Date.now();
  taps = now - last <= TOGETHER ? taps + 1 : 1;
  last = now;
  if (taps < TAPS) return;
  taps = 0;
  const account = accountId();
  void mode.use((part) => account === accountId() && part.open());
}

/** Fills an account with a made-up history, for whoever builds or shows the application. */
export const feature = {
  banners: { developer: () => holdsSamples(app.logbook()) && banner() },
  presses: { 'data-dev-open': within(mode, ({ open }) => open()) },
  start: { TavoDevMode: () => document.addEventListener('click', tap, true) },
  forget() {
    taps = 0;
  },
} as const satisfies Feature;
