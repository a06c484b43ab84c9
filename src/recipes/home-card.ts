import './home-card.css';
import { type DayString, monday } from '../ground/days';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { say } from '../language';
import { app } from '../modules/app';
import { TavoModules } from '../modules/registry';

const isOn = (): boolean => TavoModules.active('recipes');

/** Whether Home shows the card; one that was put away for a week is back on Monday. */
function isShown(): boolean {
  const { recipesHidden = false, recipesDismissedWeek = '' } = app.logbook().homePreferences ?? {};
  return isOn() && !recipesHidden && recipesDismissedWeek !== monday();
}

const keep = (recipesHidden: boolean, recipesDismissedWeek: DayString | '' = ''): boolean =>
  app.commit((next) => {
    next.homePreferences = { ...next.homePreferences, recipesHidden, recipesDismissedWeek };
  });

export const hideForWeek = (): boolean => keep(false, monday());
export const hideForGood = (): boolean => keep(true);

/** Leads from Home into the recipes. */
export const recipesCard = (): Markup | false =>
  isShown() &&
  html`
    <section class="card recipes-card" translate="no" aria-labelledby="recipes-card-title">
      ${TavoIcons.tile('cook', 'food')}
      <div><h2 id="recipes-card-title">${say('Recepten', 'Recipes')}</h2>
        <p class="muted">${say('Gerechten en snacks voor jouw dag.', 'Meals and snacks for your day.')}</p></div>
      <button type="button" class="icon-button" data-home-recipes-hide aria-haspopup="dialog" aria-label="${say('Receptenkaart verbergen', 'Hide recipes card')}">${TavoIcons.icon('close')}</button>
      <button type="button" class="button" data-view="snacks">${say('Recepten bekijken', 'Browse recipes')} →</button>
    </section>`;

/** Brings the card back, or puts it away, by what holds and not by where the switch stands. */
export const switchCard = (): boolean => keep(isShown());

export function cardSwitch(): Markup | false {
  if (!isOn()) return false;
  const shown = isShown();
  const isBackSoon = !shown && !app.logbook().homePreferences?.recipesHidden;
  return html`<label class="switch"><input type="checkbox" role="switch" data-home-recipes data-at-once ${shown && 'checked'}>
    <span>${say('Receptenkaart op Home', 'Recipes card on Home')}${
      isBackSoon &&
      html`<small>${say(
        'Komt maandag vanzelf terug. Je kunt hem ook nu weer aanzetten.',
        'Returns automatically on Monday. You can also turn it back on now.',
      )}</small>`
    }</span></label>`;
}
