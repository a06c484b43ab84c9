/*
 * Tells an account without a stored choice that it can pick its modules, in a dialog with two ways
 * out. Both run through dismiss, which closes the dialog and, if nothing was stored yet, saves the
 * present modules as the choice; the way to the chooser then opens that as well. Because something
 * is stored from then on, maybe does not bring the news again. keepModules also serves the notice
 * on Home, which saves without this dialog.
 */
import { closeButton, dialogOf } from '../kit/dialog';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { say } from '../language';
import { openChooser } from './chooser';
import { hooks } from './hooks';
import { icon } from './navigation';
import { TavoModules } from './registry';

/**
 * The key goes through the icon function of the navigation, so it has to be a name known there;
 * tone is a class that stands beside tavo-tile.
 */
const point = (key: string, tone: string, title: string, text: string): Markup => html`
  <li class="row"><span class="tavo-tile ${tone}">${icon(key)}</span><span class="list-text"><strong>${title}</strong><small>${text}</small></span></li>`;

/**
 * A function, so that each drawing takes its words in the language of that moment. The heading has
 * tabindex -1: a script can focus it, but the Tab key passes it by.
 */
const content = (): Markup => html`
  <header class="dialog-head">
    <div>
      <p class="kicker">${say('Nieuw in Tavomi', 'New in Tavomi')}</p>
      <h2 id="module-news-title" tabindex="-1">${say('Kies wat bij jou past', 'Choose what suits you')}</h2>
    </div>
    ${closeButton()}
  </header>
  <div class="dialog-body">
    <p>${say('Alleen koken, alleen sporten of je eigen combinatie. Je kiest nu zelf welke onderdelen je in Tavomi ziet.', 'Just cooking, just training or your own combination. You can now choose which parts of Tavomi you see.')}</p>
    <ul class="module-news">
      ${point(
        'more',
        'tone-mint',
        say('Jouw app, jouw onderdelen', 'Your app, your features'),
        say(
          'Recepten, Trainen, Voedingsdagboek, Agenda en Voortgang: zet aan wat je gebruikt. Je menu en dashboard passen zich aan.',
          'Recipes, Training, Food diary, Calendar and Progress: enable what you use. Your menu and dashboard adapt.',
        ),
      )}
      ${point(
        'water',
        'tone-water',
        say('Eten en water bij elkaar', 'Food and water together'),
        say(
          'Water hoort bij je voedingsdagboek. Je dagtotaal, snelle glazen en waterdoel staan daar bij elkaar.',
          'Water is part of your food diary, with your daily total, quick glasses and water target in one place.',
        ),
      )}
    </ul>
    <div class="notice">
      ${TavoIcons.icon('shield')}
      <div>
        <strong>${say('Je gegevens blijven bewaard', 'Your data stays saved')}</strong>
        <p class="small">${say('Al je huidige onderdelen blijven aan totdat je zelf iets wijzigt. Ook als je een onderdeel uitzet, blijven je registraties, favorieten en schema’s bewaard. Je kunt dit later aanpassen via Instellingen → Mijn Tavomi.', 'All your current features stay enabled until you change them. Your entries, favourites and plans are kept even when you turn a feature off. You can change this later in Settings → My Tavomi.')}</p>
      </div>
    </div>
  </div>
  <footer class="dialog-foot module-news-foot">
    <button type="button" class="button is-primary" data-news-choose>${say('Mijn Tavomi aanpassen', 'Customise my Tavomi')}</button>
    <button type="button" class="button" data-dialog-leave>${say('Doorgaan zoals nu', 'Continue as before')}</button>
  </footer>`;

/** Keeps the modules as they are; an account without a choice has made one from now on. */
export function keepModules(): void {
  // With nothing stored and health consent in place, selected gives all five modules, which are
  // then written as "configured". At least one must come out: preferences throws on an empty
  // configured list, which is what a pending account may hold.
  hooks().save(TavoModules.preferences(TavoModules.selected(hooks().read())));
}

/**
 * dismiss can be named here before its declaration because function declarations are hoisted; it
 * touches dialog only when called, after this const has its value.
 */
const dialog = dialogOf({
  id: 'module-news',
  translate: false,
  question: true,
  leave: dismiss,
  draw: (element) => redraw(element, content()),
  made(element) {
    // Sits on the dialog element and not on the button, so it keeps working when draw renders the
    // content anew.
    element.addEventListener('click', ({ target }) => {
      if (!(target instanceof Element && target.closest('[data-news-choose]'))) return;
      // First stores the current modules, so that leaving the chooser without a change still
      // counts as having chosen.
      dismiss();
      openChooser();
    });
  },
});

function dismiss(): void {
  dialog.close();
  // Somebody who opens the news again through data-module-news already has a choice; it is left
  // untouched, and a pending one stays pending.
  if (!hooks().read().modulePreferences) keepModules();
}

/** Tells an account from before the choice that there is one. */
export const showNews = (): void => void dialog.open();

export const isNewsOpen = (): boolean => dialog.isOpen;
