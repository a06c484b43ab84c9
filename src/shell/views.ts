import { byId } from '../kit/dom';
import type { Later } from '../kit/later';
import type { Place, Screen } from '../modules/feature';
import type { View } from '../modules/registry';
import { waitingParameters } from './address';
import { features } from './room-calls';
import { shell } from './state';

/** Every screen there is; each draws into a section of its own. */
let screens: Partial<Record<View, Later<Screen>>> = {};

export const isView = (name: unknown): name is View =>
  typeof name === 'string' && Object.hasOwn(screens, name);

export const screenOf = (view: View): Later<Screen> => screens[view] ?? screens.home!;

/** The page's address for a view with what else is open there. */
export function addressOf(view: View, place: Place = {}): string {
  const parameters = new URLSearchParams();
  if (view !== 'home') parameters.set('view', view);
  if (view === 'training') parameters.set('plan', shell.activePlan);
  for (const [name, value] of Object.entries({ ...place, ...waitingParameters() }))
    parameters.set(name, value);
  const chosen = String(parameters);
  return chosen ? `?${chosen}` : location.pathname;
}

const section = (view: View): HTMLElement => byId(`view-${view}`);
const views = (): View[] => Object.keys(screens) as View[];

/** Gathers the screens of the rooms and puts their sections on the page, all hidden. */
export function addSections(): void {
  screens = Object.assign({}, ...features().map((room) => room.screens));
  for (const view of views()) {
    const element = document.createElement('section');
    element.id = `view-${view}`;
    element.className = 'screen stack';
    element.hidden = true;
    byId('main').append(element);
  }
}

/** Shows the section of one view and answers it. */
export function showSection(view: View): HTMLElement {
  for (const other of views()) {
    const element = section(other);
    // What is written has the browser look at it again.
    if (element.hidden !== (other !== view)) element.hidden = other !== view;
  }
  return section(view);
}

/** Leaves nothing of an account on the page. */
export function emptySections(): void {
  for (const view of views()) section(view).replaceChildren();
  for (const id of ['banners', 'page-intro']) byId(id).replaceChildren();
}

/** What a history entry holds. */
export interface Entry {
  view?: string;
  plan?: string;
  place?: Place;
}

export const entryOf = (view: View, place: Place = {}): Entry => ({
  view,
  plan: shell.activePlan,
  ...(Object.keys(place).length > 0 && { place }),
});
