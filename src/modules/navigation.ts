import { html, type Markup } from '../kit/markup';
import { navIcon } from '../kit/nav-icons';
import { redraw } from '../kit/redraw';
import { say } from '../language';
import { hooks } from './hooks';
import { TavoModules } from './registry';

const labels: Record<string, readonly [dutch: string, english: string]> = {
  home: ['Home', 'Home'],
  food: ['Eten', 'Food'],
  data: ['Instellingen', 'Settings'],
};

/** What a view is called in the navigation; nothing for a view that has no place there. */
export function label(view: string): string {
  const module = TavoModules.catalogue.find((entry) => entry.view === view);
  if (module) return say(module.nl, module.en);
  return Object.hasOwn(labels, view) ? say(...labels[view]!) : '';
}

export const icon = (key: string): Markup => navIcon(key === 'food' ? 'snacks' : key);

const byId = (id: string): HTMLElement => document.getElementById(id)!;

/** Marked on the buttons that are there, so that going to another view draws none of them anew. */
function markCurrent(bar: HTMLElement, view: string): void {
  for (const button of bar.children)
    if (button.getAttribute('data-view') === view) button.setAttribute('aria-current', 'page');
    else button.removeAttribute('aria-current');
}

/** Recipes and diary share one place in the navigation, and its name on the page, when both are on. */
export const isShared = (view: string): boolean =>
  TavoModules.navView(view) === 'food' &&
  ['snacks', 'diary'].every(
    (part) => hooks().shows(part) && TavoModules.allowed(hooks().read(), part),
  );

/** The switch between what shares a place. */
function foodNavigation(view: string): void {
  const shown = isShared(view);
  const bar = byId('food-nav');
  bar.hidden = !shown;
  bar.className = 'segments';
  bar.setAttribute('aria-label', label('food'));
  if (!shown) return;
  redraw(
    bar,
    html`
      <button type="button" data-view="snacks">${say('Recepten', 'Recipes')}</button>
      <button type="button" data-view="diary">${say('Dagboek', 'Diary')}</button>`,
  );
  markCurrent(bar, view);
}

/** Draws the main navigation for the view that is shown. */
export function navigation(view: string): void {
  const logbook = hooks().read();
  const entries = TavoModules.menu(logbook).filter((entry) =>
    hooks().shows(TavoModules.resolve(logbook, entry)),
  );
  const bar = byId('main-nav');
  bar.setAttribute('aria-label', say('Hoofdnavigatie', 'Main navigation'));
  bar.hidden = false;
  redraw(
    bar,
    html`${entries.map(
      (entry) => html`
        <button type="button" data-view="${entry}">
          ${icon(entry)}<span>${label(entry)}</span>
        </button>`,
    )}`,
  );
  markCurrent(bar, TavoModules.navView(view));
  foodNavigation(view);
  if (view === 'data') byId('cloud-status').setAttribute('aria-current', 'page');
  else byId('cloud-status').removeAttribute('aria-current');
}

/** A wait of so many milliseconds is told to who can't see the navigation. */
const LONG = 600;
let telling: ReturnType<typeof setTimeout>;

/** Shows that a screen was asked for which still has to come; without one, that nothing does. */
export function awaitScreen(view?: string): void {
  const tabs = view ? [view, TavoModules.navView(view)] : [];
  for (const bar of ['main-nav', 'food-nav', 'cloud-status'])
    for (const button of [byId(bar), ...byId(bar).children])
      button.classList.toggle('is-coming', tabs.includes(button.getAttribute('data-view')!));
  clearTimeout(telling);
  const status = byId('screen-status');
  status.textContent = '';
  if (view)
    telling = setTimeout(() => {
      status.textContent = say('Wordt geladen…', 'Loading…');
    }, LONG);
}

/** In the top bar on wide screens, at the thumb on phones. */
export function placeNav(): void {
  const bar = byId('main-nav');
  const tools = document.querySelector('.topbar-tools')!;
  if (window.innerWidth >= 721) {
    if (tools.previousElementSibling !== bar) tools.before(bar);
  } else if (byId('main').firstElementChild !== bar) {
    byId('main').prepend(bar);
  }
}
