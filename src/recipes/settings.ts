/*
 * Supplies the recipe cards for the settings, together with extra words that belong to one of
 * them. The preferences card comes ready made from settingsCard, while the card for the Home
 * screen is drawn here from cardState.
 */
import { html } from '../kit/markup';
import { cardSwitch, cardTitle } from '../kit/settings-card';
import { say } from '../language';
import type { Card, SettingsPart } from '../modules/feature';
import { cardState } from './home-card';
import { settingsCard } from './preferences';

const homeRecipes: Card = () => {
  // Without a state the function returns that empty value and there is no card.
  const state = cardState();
  // Begins with a space because it is glued to the sentence before it; the fallback to an empty
  // string there keeps a bare false or undefined out of the text.
  const backSoon =
    state?.isBackSoon &&
    say(
      ' Komt maandag vanzelf terug. Je kunt hem ook nu weer aanzetten.',
      ' Returns automatically on Monday. You can also turn it back on now.',
    );
  return (
    state &&
    html`
    <article class="card home-recipes-settings" translate="no">
      ${cardTitle(
        ['home', 'food'],
        say('Op je Home-scherm', 'On your Home screen'),
        `${say(
          'Toon de receptenkaart boven je dagoverzicht. Je recepten blijven altijd bereikbaar via het menu.',
          'Show the recipes card above your daily overview. Your recipes are always available from the menu.',
        )}${backSoon || ''}`,
        cardSwitch(
          say('Receptenkaart op Home', 'Recipes card on Home'),
          html`data-home-recipes data-at-once ${state.isShown && 'checked'}`,
        ),
      )}
    </article>`
  );
};

/**
 * The key under synonyms is the class that settingsCard puts on its article, so the two must be
 * renamed together.
 */
export const recipeSettings = {
  cards: { recipes: settingsCard, homeRecipes },
  synonyms: {
    '.recipe-preferences-settings':
      'recepten recipes porties portions huishouden household gezin family kinderen children vega vegetarisch vegetarian vegan dieet diet allergie allergy allergenen allergens gluten lactose melk noten nuts vlees meat vis fish varken pork uitsluiten exclude',
  },
} as const satisfies SettingsPart;
