import { TavoMetrics } from '../cloud/telemetry/metrics';
import { home } from '../home/home';
import { type Later, later, present } from '../kit/later';
import { TavoScrollMemory } from '../kit/scroll';
import { TrainingCore } from '../logbook';
import type { PlanLetter } from '../logbook/types';
import { TavoModules, type View } from '../modules/registry';
import { byId } from './dom';
import { parts } from './parts';
import { render } from './render';
import { shell } from './state';

/** One screen of the application; all texts are Dutch. */
export interface Screen {
  title: string;
  intro?: string;
  draw(section: HTMLElement): void;
}

/** Every screen there is; each draws into a section of its own. */
const screens: Partial<Record<View, Later<Screen>>> = {
  home: present(home),
  tasks: later(async () => (await parts.trainings.load()).tasks),
  plan: later(async () => (await parts.trainings.load()).plan),
  running: later(async () => (await parts.trainings.load()).running),
  data: later(async () => (await parts.settings.load()).settings),
};

export const isView = (name: unknown): name is View =>
  typeof name === 'string' && Object.hasOwn(screens, name);

export const screenOf = (view: View): Later<Screen> => screens[view] ?? present(home);

/** The page's address for a view. */
export const addressOf = (view: View): string =>
  view === 'home' ? location.pathname : `?view=${view}`;

const section = (view: View): HTMLElement => byId(`view-${view}`);

/** Puts the sections on the page, all hidden. */
export function addSections(): void {
  for (const view of Object.keys(screens) as View[]) {
    const element = document.createElement('section');
    element.id = `view-${view}`;
    element.className = 'stack';
    element.hidden = true;
    byId('main').append(element);
  }
}

/** Shows the section of one view and answers it. */
export function showSection(view: View): HTMLElement {
  for (const other of Object.keys(screens) as View[]) section(other).hidden = other !== view;
  return section(view);
}

/** Leaves nothing of an account on the page. */
export function emptySections(): void {
  for (const view of Object.keys(screens) as View[]) section(view).replaceChildren();
}

interface Entry {
  view?: string;
  plan?: string;
}

let switches = 0;

/**
 * Goes to a view, as far as the modules that are on allow it; the present one stays until the other
 * has arrived. `focus` names an element to bring into sight there; for the settings it also chooses
 * the section.
 */
export function switchView(requested: string, push = true, focus?: string): void {
  const view = TavoModules.resolve(shell.state, requested);
  if (!isView(view)) return;
  const number = ++switches;
  const screen = screenOf(view);
  if (!screen.part) {
    const account = shell.user?.id;
    void screen.use(() => {
      if (number === switches && account === shell.user?.id) switchView(requested, push, focus);
    });
    return;
  }
  const changed = view !== shell.view;
  parts.trainings.part?.closeWeekPause();
  shell.view = view;
  TavoMetrics.track('view', { view });
  if (view === 'data') shell.settingsFilter = focus?.startsWith('settings-') ? focus : undefined;

  const current = (history.state ?? {}) as Entry;
  if (push && (current.view !== view || current.plan !== shell.activePlan)) {
    const plan = view === 'training' ? `&plan=${shell.activePlan}` : '';
    history.pushState({ view, plan: shell.activePlan }, '', addressOf(view) + plan);
  }
  TavoScrollMemory.transition(view, render);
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
  switchView(isView(entry.view) ? entry.view : 'home', false);
}
