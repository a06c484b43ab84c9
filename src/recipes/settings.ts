import { html } from '../kit/markup';
import { say } from '../language';
import type { Card, SettingsPart } from '../modules/feature';
import { cardTitle } from '../modules/settings-card';
import { cardSwitch } from './home-card';
import { settingsCard } from './preferences';

const homeRecipes: Card = () => {
  const control = cardSwitch();
  return (
    control &&
    html`
    <article class="card stack home-recipes-settings" translate="no">
      ${cardTitle(
        ['home', 'food'],
        say('Op je Home-scherm', 'On your Home screen'),
        say(
          'Toon de receptenkaart boven je dagoverzicht. Je recepten blijven altijd bereikbaar via het menu.',
          'Show the recipes card above your daily overview. Your recipes are always available from the menu.',
        ),
      )}
      ${control}
    </article>`
  );
};

export const recipeSettings = {
  cards: { recipes: settingsCard, homeRecipes },
  synonyms: {
    '.recipe-preferences-settings':
      'recepten recipes porties portions huishouden household gezin family kinderen children vega vegetarisch vegetarian vegan dieet diet allergie allergy allergenen allergens gluten lactose melk noten nuts vlees meat vis fish varken pork uitsluiten exclude',
  },
} as const satisfies SettingsPart;
