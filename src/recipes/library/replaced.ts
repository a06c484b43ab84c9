/*
 * Draws two pieces of markup about swapped ingredients: a notice that lists the swaps, and a
 * paragraph on where their nutrients come from. Both read what `resolve` in replacements-core puts
 * on a recipe, with empty lists as defaults because a recipe without swaps comes back without
 * those fields. Each returns `false` when it has nothing to tell, and its optional parts use
 * `condition && markup` in the same way.
 */
import { html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import { databaseSite } from '../../nutrition/scan/barcode-core';
import type { LibraryRecipe } from './book';

const { t } = TavoI18n;

/** What the person replaced in a recipe, and what has to be chosen again. */
export function changesOf({
  ingredientChanges: changes = [],
  staleReplacements: stale = [],
}: LibraryRecipe): Markup | false {
  // Either list can be filled alone. If the one swap of a recipe went stale, `changes` is empty
  // and `stale` may be [2]; the section then holds just the request to choose again.
  if (changes.length === 0 && stale.length === 0) return false;
  return html`
    <section class="notice is-variant" aria-labelledby="recipe-variant">
      <div class="stack is-tight">
        <h2 id="recipe-variant">${say('Jouw receptvariant', 'Your recipe variation')}</h2>
        ${
          changes.length > 0 &&
          html`
          <ul>${changes.map(({ from, to }) => html`<li>${t(from)} → <strong>${t(to)}</strong></li>`)}</ul>
          <p class="small">${say(
            'Gebruik je vervangingen bij de bereidingsstappen. De tekst, tijden en afbeelding horen bij het originele recept; pas de bereiding aan waar nodig.',
            'Use your replacements in the cooking steps. Instructions, timings and image describe the original recipe; adjust the preparation where needed.',
          )}</p>`
        }
        ${
          stale.length > 0 &&
          html`<p>${say(
            'Het basisrecept is gewijzigd. Kies de vervanging voor het gewijzigde ingrediënt opnieuw.',
            'The original recipe changed. Please choose the affected replacement again.',
          )}</p>`
        }
      </div>
    </section>`;
}

const site = (address: string, name: string): Markup =>
  html`<a href="${address}" target="_blank" rel="noopener noreferrer">${name}</a>`;

/** Where the nutrients of what was replaced come from. */
export function sourceOfChanges({
  ingredientChanges = [],
  ingredients,
}: LibraryRecipe): Markup | false {
  // Stale swaps don't count here: their lines keep the original ingredient, so no replacement
  // value is in use.
  if (ingredientChanges.length === 0) return false;
  // `resolve` carries the product of a swap over onto the line itself, so the source is read from
  // the lines and not from the list of changes.
  const isFrom = (source: string) => ingredients.some(({ product }) => product?.source === source);
  return html`<p>${say(
    'Voor jouw vervangingen worden de gekozen ingrediënten of etiketwaarden gebruikt. Ontbrekende waarden blijven onbekend.',
    'Your replacements use the selected ingredient or label values. Missing values remain unknown.',
  )}${
    isFrom('openfoodfacts') &&
    html` ${say('Productgegevens:', 'Product data:')} ${site(databaseSite, 'Open Food Facts')} · ${site('https://opendatacommons.org/licenses/odbl/1-0/', 'ODbL')}.`
  }${
    isFrom('label') &&
    ` ${say('Zelf ingevoerde of aangepaste etiketwaarden.', 'Manually entered or edited label values.')}`
  }${
    ingredients.some(({ customUnknown }) => customUnknown) &&
    ` ${say(
      'Kies een bekend product of scan het etiket om voedingswaarden toe te voegen.',
      'Choose a known product or scan the label to add nutrition.',
    )}`
  }</p>`;
}
