import './home-card.css';
import { type DayString, day, monday, ordinal } from '../ground/days';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { say } from '../language';
import { app } from '../modules/app';
import { TavoModules } from '../modules/registry';
import { pictureOf } from './catalogue/pictures';

/** Whether Home shows the card; one that was put away for a week is back on Monday. */
function isShown(): boolean {
  const { recipesHidden = false, recipesDismissedWeek = '' } = app.logbook().homePreferences ?? {};
  return TavoModules.active('recipes') && !recipesHidden && recipesDismissedWeek !== monday();
}

const keep = (recipesHidden: boolean, recipesDismissedWeek: DayString | '' = ''): boolean =>
  app.commit((next) => {
    next.homePreferences = { ...next.homePreferences, recipesHidden, recipesDismissedWeek };
  });

export const hideForWeek = (): boolean => keep(false, monday());
export const hideForGood = (): boolean => keep(true);

/**
 * Two dishes and a snack for each day. They are vegan and free of common allergens: whatever somebody
 * leaves out, the card shows nothing of it, and no recipe has to be read for it.
 */
const dishes: readonly (readonly string[])[] = [
  [
    'meal-collection-chickpea-and-spinach-curry-with-rice',
    'meal-plant-mexican-rice-salad-with-kidney-beans-and-lime',
    'mangogranita',
  ],
  [
    'meal-rijst-bonen',
    'meal-collection-mexican-two-bean-soup-with-sweetcorn',
    'zoete-aardappelchips',
  ],
  [
    'meal-plant-roasted-peppers-with-chickpeas-and-rosemary',
    'meal-plant-potato-salad-with-lentils-and-green-beans',
    'krokante-kikkererwten',
  ],
];

const pictures = (date = day()): Markup[] =>
  dishes[ordinal(date) % dishes.length]!.map(
    (id) =>
      html`<img src="/${pictureOf({ id, name: '' })?.thumb}" alt="" width="384" height="256" loading="lazy" decoding="async">`,
  );

/** Leads from Home into the recipes. */
export const recipesCard = (): Markup | false =>
  isShown() &&
  html`
    <section class="card recipes-card" translate="no" aria-labelledby="recipes-card-title">
      <div class="recipes-card-pictures">${pictures()}</div>
      <div><h2 id="recipes-card-title">${say('Recepten', 'Recipes')}</h2>
        <p class="muted">${say('Gerechten en snacks voor jouw dag.', 'Meals and snacks for your day.')}</p></div>
      <button type="button" class="icon-button" data-home-recipes-hide aria-haspopup="dialog" aria-label="${say('Receptenkaart verbergen', 'Hide recipes card')}">${TavoIcons.icon('close')}</button>
      <button type="button" class="button" data-view="snacks">${say('Recepten bekijken', 'Browse recipes')}${TavoIcons.icon('arrow-right')}</button>
    </section>`;

/** Brings the card back, or puts it away, by what holds and not by where the switch stands. */
export const switchCard = (): boolean => keep(isShown());

/** What the settings show of the card; nothing without recipes. */
export function cardState(): { isShown: boolean; isBackSoon: boolean } | undefined {
  if (!TavoModules.active('recipes')) return undefined;
  const shown = isShown();
  return {
    isShown: shown,
    isBackSoon: !shown && !app.logbook().homePreferences?.recipesHidden,
  };
}
