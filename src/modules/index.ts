/*
 * Joins the pieces of the module choice into one object, TavoModulesUI. configure must run first,
 * because the other functions reach the account and its logbook through the hooks set there. After
 * that, maybe decides whether a dialog has to open, while presses anywhere on the page lead to the
 * chooser, to the news or to keeping things as they are. No choice is stored here: the cards and
 * maybe read it anew from the logbook.
 */
import './modules.css';
import { closeForeignDialogs } from '../kit/dialog';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { cardLinks, cardTitle } from '../kit/settings-card';
import { say } from '../language';
import { checkChooser, featureIcon, isChoosing, openChooser } from './chooser';
import { prune, startGuard } from './controls';
import { hooks, type ModulesHooks, setHooks } from './hooks';
import { awaitScreen, icon, isShared, label, navigation, placeNav } from './navigation';
import { isNewsOpen, keepModules, showNews } from './news';
import { TavoModules } from './registry';

/**
 * The first action is wrapped because TavoModulesUI is a const declared further down: it is looked
 * up at the press, not while this list is built.
 */
const presses: readonly (readonly [selector: string, action: () => void])[] = [
  ['[data-my-modules]', () => TavoModulesUI.open()],
  ['[data-modules-dismiss]', keepModules],
  ['[data-module-news]', showNews],
];

/**
 * Call it once: the click listener below is a new function each time, so a second call would run
 * every press twice.
 */
function configure(given: ModulesHooks): void {
  setHooks(given);
  startGuard();
  // Listening on the document also serves buttons drawn later. A press that the guard blocks never
  // arrives, as it is stopped on the window first.
  document.addEventListener('click', ({ target }) => {
    for (const [selector, action] of presses)
      if (target instanceof Element && target.closest(selector)) action();
  });
  window.addEventListener('resize', placeNav);
  placeNav();
}

/** Opens what an account still has to hear or choose; answers whether one of the dialogs is open. */
function maybe(): boolean {
  closeForeignDialogs();
  checkChooser();
  if (!hooks().identity()) return false;
  // Comes before the busy check, which looks for any open dialog and could answer false while one
  // of these two is open.
  if (isNewsOpen() || isChoosing()) return true;
  const { modulePreferences } = hooks().read();
  // A pending account gets the chooser even while another dialog is open or a training runs; only
  // the news waits for a quiet moment.
  if (modulePreferences?.status === 'pending') {
    openChooser(true);
    return true;
  }
  const busy = document.querySelector('dialog[open]') !== null || hooks().trainingActive();
  // Nothing is stored when busy, so a later call can still show the news.
  if (modulePreferences || busy) return false;
  showNews();
  return true;
}

/** What is on, as one glance and as one sentence. */
function chosen(): Markup {
  // Asks for what was chosen, not for what works now: training stays in the list during a training
  // pause, though enabled would refuse it.
  const on = TavoModules.selected(hooks().read());
  const modules = TavoModules.catalogue.filter(({ id }) => on.includes(id));
  return html`
    <ul class="module-chosen" aria-label="${say('Aan', 'On')}">
      ${modules.map(({ id, nl, en }) => html`<li>${featureIcon(id, 28)}${say(nl, en)}</li>`)}
    </ul>`;
}

/**
 * The link carries data-my-modules, so the click listener of configure opens the chooser and the
 * card needs no handler.
 */
const settings = (): Markup => html`
  <article class="card stack" translate="no">
    ${cardTitle(
      ['heart', 'flame'],
      say('Mijn Tavomi', 'My Tavomi'),
      say(
        'Gezonder eten, fitter worden of allebei. Kies wat bij je past.',
        'Eat healthier, build your fitness or both. Choose what suits you.',
      ),
    )}
    ${chosen()}
    ${cardLinks([[say('Onderdelen kiezen', 'Choose features'), html`data-my-modules`]])}
  </article>`;

/** Tells an account without a choice on Home that there is one. */
const notice = (): Markup | false =>
  !hooks().read().modulePreferences &&
  html`
    <section class="card is-tint stack" translate="no">
      <p class="row">${TavoIcons.tile('sparkle', 'mint')}<span>${say('Nieuw: kies welke onderdelen je gebruikt. Al je huidige onderdelen staan nog aan.', 'New: choose which parts you use. All your existing features are still enabled.')}</span></p>
      <div class="row is-wrap">
        <button type="button" class="button is-small is-primary" data-my-modules>${say('Mijn Tavomi', 'My Tavomi')}</button>
        <button type="button" class="button is-small is-plain" data-modules-dismiss>${say('Begrepen', 'Got it')}</button>
      </div>
    </section>`;

/** Choosing modules, and everything on the page that follows from the choice. */
export const TavoModulesUI = {
  configure,
  /** Called on every redraw. */
  session: checkChooser,
  open: openChooser,
  maybe,
  navigation,
  awaitScreen,
  settings,
  notice,
  prune,
  label,
  isShared,
  icon,
  showNews,
  placeNav,
};
