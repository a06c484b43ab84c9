/*
 * Draws the main navigation bar from the shell's state and moves it to its place in the page.
 * `navigation` rebuilds the buttons and their marks on each call, while `placeNav` leaves the
 * content alone and only changes where the element stands. Neither remembers anything between
 * calls, so they don't depend on each other's order.
 */
import { TavoModules, type View } from '../../life/modules-core';
import { say } from '../i18n';
import { type IconName, TavoIcons } from '../kit/icons';
import { fill, html } from '../kit/markup';
import { byId } from './dom';
import { shell } from './state';
import { isView } from './views';

const icons: Partial<Record<View, IconName>> = {
  home: 'home',
  tasks: 'dumbbell',
  agenda: 'calendar',
  food: 'bowl',
  progress: 'trend',
};

function label(entry: View): string {
  if (entry === 'food') return say('Eten', 'Food');
  const module = TavoModules.catalogue.find(({ view }) => view === entry);
  return module ? say(module.nl, module.en) : 'Home';
}

/** Draws the main navigation for the view that is shown. */
export function navigation(view: View): void {
  const entries = TavoModules.menu(shell.state).filter((entry) =>
    isView(TavoModules.resolve(shell.state, entry)),
  );
  const current = TavoModules.navView(view);
  const bar = byId('main-nav');
  bar.setAttribute('aria-label', say('Hoofdnavigatie', 'Main navigation'));
  bar.hidden = false;
  fill(
    bar,
    html`${entries.map(
      (entry) => html`
        <button type="button" data-view="${entry}"${entry === current && html` aria-current="page"`}>
          ${TavoIcons.icon(icons[entry] ?? 'home')}<span>${label(entry)}</span>
        </button>`,
    )}`,
  );
  // This element is not redrawn along with the bar, so its mark would stay after leaving the view
  // unless it is taken off here.
  if (view === 'data') byId('cloud-status').setAttribute('aria-current', 'page');
  else byId('cloud-status').removeAttribute('aria-current');
}

/** In the top bar on wide screens, at the thumb on phones. */
export function placeNav(): void {
  const bar = byId('main-nav');
  const tools = document.querySelector('.topbar-tools')!;
  if (innerWidth >= 721) {
    // The bar is moved only when it stands elsewhere, because reinserting an element drops the
    // focus inside it.
    if (tools.previousElementSibling !== bar) tools.before(bar);
  } else if (byId('main').firstElementChild !== bar) {
    byId('main').prepend(bar);
  }
}
