import { TavoMetrics } from '../cloud/telemetry/metrics';
import { byId } from '../kit/dom';
import { TavoScrollMemory } from '../kit/scroll';
import { TrainingCore } from '../logbook';
import type { PlanLetter } from '../logbook/types';
import { TavoModulesUI } from '../modules';
import type { Going } from '../modules/app';
import type { Place } from '../modules/feature';
import { TavoModules, type View } from '../modules/registry';
import { render } from './render';
import { features } from './room-calls';
import { shell } from './state';
import { addressOf, type Entry, entryOf, isView, screenOf } from './views';

const samePlace = (one: Place = {}, other: Place = {}): boolean =>
  JSON.stringify(Object.entries(one).sort()) === JSON.stringify(Object.entries(other).sort());

function note(view: View, place: Place, replace: boolean): void {
  const current = (history.state ?? {}) as Entry;
  const isSame =
    current.view === view && current.plan === shell.activePlan && samePlace(current.place, place);
  if (isSame) return;
  const entry = entryOf(view, place);
  if (replace) history.replaceState(entry, '', addressOf(view, place));
  else history.pushState(entry, '', addressOf(view, place));
}

let switches = 0;

/**
 * Goes to a view, as far as the modules that are on allow it; the present one stays until the other
 * has arrived. Without `record` the history is left alone.
 */
export function switchView(requested: string, going: Going = {}, record = true): void {
  const view = TavoModules.resolve(shell.state, requested);
  if (!isView(view)) return;
  const number = ++switches;
  const screen = screenOf(view);
  TavoModulesUI.awaitScreen(screen.part ? undefined : view);
  if (!screen.part) {
    const account = shell.user?.id;
    const coming = screen.use(() => {
      if (number === switches && account === shell.user?.id) switchView(requested, going, record);
    });
    // Whoever gives up waits no longer.
    void coming.finally(() => {
      if (number === switches) TavoModulesUI.awaitScreen();
    });
    return;
  }
  const { focus, place = {}, replace = false } = going;
  const changed = view !== shell.view;
  for (const room of features()) room.leave?.(shell.view, view);
  screen.part.enter?.(focus);
  shell.view = view;
  shell.place = place;
  TavoMetrics.track('view', { view });
  if (record) note(view, place, replace);
  for (const room of features()) room.travel?.(place);
  TavoScrollMemory.transition(screen.part.scrollKey?.() ?? view, render);
  if (!shell.user) return;
  if (changed) byId('page-title').focus({ preventScroll: true });
  if (focus) revealTarget(focus, changed);
}

const highlights = new WeakMap<Element, ReturnType<typeof setTimeout>>();

/** Brings an element into sight, and makes it glow for a moment; false when it is not there. */
export function revealTarget(target: string | Element, glow = true): boolean {
  const element = typeof target === 'string' ? document.getElementById(target) : target;
  if (!element) return false;
  const { top, bottom } = element.getBoundingClientRect();
  if (top < 0 || bottom > innerHeight) {
    const calm = matchMedia('(prefers-reduced-motion: reduce)').matches;
    element.scrollIntoView({ block: 'start', behavior: calm ? 'instant' : 'smooth' });
  }
  if (!glow) return true;
  element.classList.remove('is-highlighted');
  // The glow only starts anew when the page was laid out without it.
  element.getBoundingClientRect();
  element.classList.add('is-highlighted');
  clearTimeout(highlights.get(element));
  highlights.set(
    element,
    setTimeout(() => element.classList.remove('is-highlighted'), 1700),
  );
  return true;
}

/** Follows the browser's back and forward buttons. */
export function travel({ state }: PopStateEvent): void {
  const entry = (state ?? {}) as Entry;
  TavoScrollMemory.save();
  const letters = TrainingCore.sessionKeys(shell.state);
  shell.activePlan = letters.includes(entry.plan as PlanLetter)
    ? (entry.plan as PlanLetter)
    : (letters[0] ?? 'A');
  switchView(isView(entry.view) ? entry.view : 'home', { place: entry.place }, false);
}
