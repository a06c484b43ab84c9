/*
 * Draws what the dietary rules find out about a recipe: a small badge for lists and a fuller
 * explanation for an opened recipe. Both start from `classify`, which remembers its answer, so
 * drawing the badge inside the explanation doesn't examine the recipe again. The texts are chosen
 * with `say` at the moment of drawing. The object exported at the end bundles these drawings with
 * the rules themselves.
 */
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import {
  type Allergen,
  allergens,
  type CookedRecipe,
  classify,
  hiddenBy,
  matches,
  matchesSource,
  meatSources,
  proteinSource,
  sources,
  sourcesIn,
} from './dietary-core';

/** Texts of which the right one is taken while drawing. */
const notes = {
  // A getter, because a plain value would be fixed in the language that held when the module
  // loaded. Copying `notes` with a spread would fix it in the same way.
  get warning() {
    return say(
      'Filters helpen je kiezen, maar garanderen niet dat een gerecht vrij is van allergenen. Controleer altijd de verpakking, mogelijke sporen en kruiscontact tijdens het koken.',
      'Filters help you choose but do not guarantee an allergen-free dish. Always check packaging, possible traces and cross-contact during cooking.',
    );
  },
  get hidden() {
    return say(
      'Recepten met geselecteerde allergenen, mogelijke ingrediëntenbronnen of onbekende ingrediënten worden verborgen.',
      'Recipes with selected allergens, possible ingredient sources or unknown ingredients are hidden.',
    );
  },
};

/**
 * Holds no words, so it can be made once and used in either language.
 */
const sprout = html`<svg viewBox="0 0 24 24" width="14" height="14" fill="none" stroke="currentColor" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="M12 20.5v-9M12 13.5c0-4-2.5-6.5-7.5-6.5 0 4.5 2.5 6.5 7.5 6.5ZM12 11.5c0-4.5 2.5-7 7.5-7 0 5-2.5 7-7.5 7Z"/></svg>`;

/** The diet of a recipe by its ingredients; empty when it isn't vegetarian. */
function badge(recipe: CookedRecipe): Markup {
  const { vegan, vegetarian } = classify(recipe);
  // Dishes with cheese or an unknown food stop here too, as `vegetarian` is true only when every
  // food is surely vegetarian or vegan.
  if (!vegetarian) return html``;
  // Only shows beside a diet label; a recipe that isn't vegetarian gets no remark about its review
  // here.
  const pending = recipe.reviewStatus === 'pending';
  return html`<span class="recipe-diet-labels" translate="no"><span class="recipe-diet-badge ${vegan ? 'is-vegan' : 'is-vega'}" title="${say('Volgens de ingrediënten', 'Based on the ingredients')}">${vegan ? sprout : TavoIcons.icon('leaf', { size: 14 })} ${vegan ? 'Vegan' : say('Vega', 'Vegetarian')}</span>${pending && html`<small class="recipe-review-pending">${say('Nieuw · nog te controleren', 'New · awaiting review')}</small>`}</span>`;
}

const named = (ids: readonly Allergen[]): string =>
  ids
    .map((id) => {
      // The row is always found, since `allergens` is made from the same keys as the `Allergen`
      // type.
      const [, dutch, english] = allergens.find(([each]) => each === id)!;
      return say(dutch, english);
    })
    .join(', ');

/** What an open recipe tells about its diet and its allergens. */
function details(recipe: CookedRecipe): Markup {
  const { known, vegan, vegetarian, contains, possible } = classify(recipe);
  // The second text is also picked for dishes with meat, but the advice is only drawn when
  // `vegetarian` holds.
  const advice = vegan
    ? say(
        'Kies bij samengestelde producten zoals brood, wraps en pasta een vegan variant. Controleer ook sauzen en toppings.',
        'For products such as bread, wraps and pasta, choose a vegan version. Check sauces and toppings too.',
      )
    : say(
        'Vega kan ei, melk of honing bevatten. Kaas en pesto zonder duidelijke informatie over vegetarisch stremsel krijgen geen vega-label.',
        'Vegetarian recipes may contain egg, milk or honey. Cheese and pesto without clear vegetarian rennet information are not given a vegetarian label.',
      );
  // Drawn only when each food is known and both lists are empty. With an unknown food, finding
  // nothing says too little.
  const none = say(
    'Geen van de 14 allergenen gevonden in de vastgelegde ingrediënten. Dit is geen garantie.',
    'None of the 14 allergens found in the recorded ingredients. This is not a guarantee.',
  );
  // An incomplete recipe still lists the allergens that were found and then adds that not
  // everything is known. The warning closes the text whatever the outcome.
  return html`<div class="recipe-diet-information" translate="no">
    ${badge(recipe)}
    ${vegetarian && html`<p>${advice}</p>`}
    ${contains.length > 0 && html`<p><strong>${say('In de ingrediënten', 'In the ingredients')}:</strong> ${named(contains)}</p>`}
    ${possible.length > 0 && html`<p><strong>${say('Afhankelijk van product of keuze', 'Depends on the product or choice')}:</strong> ${named(possible)}</p>`}
    ${known ? !contains.length && !possible.length && html`<p>${none}</p>` : html`<p>${say('Niet volledig bekend', 'Not fully known')}</p>`}
    <p>${notes.warning}</p>
  </div>`;
}

/**
 * Everything is passed on as it is, so `classify` and the others share one memory with whoever
 * imports them from the core.
 */
export const TavoRecipeDietary = {
  allergens,
  classify,
  matches,
  badge,
  details,
  sources,
  meatSources,
  proteinSource,
  sourcesIn,
  hiddenBy,
  matchesSource,
  notes,
};
