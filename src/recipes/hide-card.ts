/*
 * Asks on Home for how long the recipes card should go, and carries out the answer. `askToHide`
 * opens the dialog, each choice carries its answer in a data attribute, and `hide` receives that
 * answer as text. The two are called separately, so each checks for itself that Home is in view.
 */
import { closeButton, dialogOf } from '../kit/dialog';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { say } from '../language';
import { app } from '../modules/app';
import { hideForGood, hideForWeek } from './home-card';

const choice = (value: string, title: string, text: string): Markup =>
  html`<button type="button" class="list-row" data-home-recipes-answer="${value}"><span class="list-text"><strong>${title}</strong><small>${text}</small></span></button>`;

const dialog = dialogOf({
  id: 'home-recipes-dialog',
  title: 'home-recipes-title',
  translate: false,
  module: 'recipes',
  // The texts are chosen while drawing, not on import, so they follow the language of that moment.
  draw: (element) =>
    redraw(
      element,
      html`
      <div class="dialog-head"><h2 id="home-recipes-title" tabindex="-1">${say('Receptenkaart verbergen', 'Hide recipes card')}</h2>${closeButton()}</div>
      <div class="dialog-body">
        <p>${say('Maak ruimte voor je dagoverzicht. Recepten blijven bereikbaar via het menu.', 'Make room for your daily overview. Recipes remain available from the menu.')}</p>
        <div class="list">
          ${choice('week', say('Deze week verbergen', 'Hide this week'), say('Komt maandag weer terug.', 'Returns on Monday.'))}
          ${choice('always', say('Altijd verbergen', 'Always hide'), say('Weer aanzetten kan via Instellingen.', 'Turn it back on in Settings.'))}
        </div>
      </div>
      <div class="dialog-foot"><button type="button" class="button" data-dialog-leave>${say('Annuleren', 'Cancel')}</button></div>`,
    ),
});

export const askToHide = (): void => {
  if (app.view() === 'home') dialog.open();
};

export function hide(answer: string): void {
  // Closing comes before the check, so the dialog goes even if Home is no longer in view.
  dialog.close();
  if (app.view() !== 'home') return;
  // Anything but 'week' counts as for good, so a third choice would need its own branch here.
  if (answer === 'week') hideForWeek();
  else hideForGood();
  // The button that led here sits on the card that is being hidden, so the focus moves to the page
  // title.
  document.getElementById('page-title')?.focus();
}
