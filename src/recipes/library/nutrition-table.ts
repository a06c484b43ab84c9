/*
 * Builds the nutrition section of a recipe: a table with one portion beside the whole recipe, and
 * a fold that tells where the values come from. The values are calculated once, and `rows` then
 * decides which nutrients appear, in what order and how precisely. Meals get an extra column for a
 * child; other recipes are counted per piece. An unknown value stays `null` all the way to `cell`,
 * which shows it as a dash.
 */
import { html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import type { Household } from '../../logbook/types';
import type { LibraryRecipe } from './book';
import { type Nutrients, nutrientsOf, perServing } from './finder';
import { PelaNutrition } from './nutrition-core';
import { dish } from './picture';
import { sourceOfChanges } from './replaced';
import { amountText } from './words';

type Key = keyof Nutrients;

/**
 * The order is the order on screen. Rows that begin with "Waarvan" must stay right below the
 * nutrient they are part of.
 */
const rows: readonly (readonly [key: Key, dutch: string, english: string, decimals: number])[] = [
  ['kcal', 'Energie', 'Energy', 0],
  ['protein', 'Eiwitten', 'Protein', 1],
  ['carbs', 'Koolhydraten', 'Carbohydrates', 1],
  ['sugars', 'Waarvan suikers', 'Of which sugars', 1],
  ['fat', 'Vetten', 'Fat', 1],
  ['saturated', 'Waarvan verzadigd', 'Of which saturates', 1],
  ['fiber', 'Vezels', 'Fibre', 1],
  ['salt', 'Zout', 'Salt', 2],
];
/**
 * These are part of the row above them and get the class `sub`.
 */
const partial: readonly Key[] = ['sugars', 'saturated'];

/**
 * A dash keeps an unknown value apart from a real 0.
 */
function cell(value: number | null, key: Key, decimals: number): Markup {
  if (value === null) return html`<td>—</td>`;
  return html`<td>${amountText(value, decimals)} <small>${key === 'kcal' ? 'kcal' : 'g'}</small></td>`;
}

/**
 * The check matters: `null / 2` is 0 in JavaScript, which would show an unknown value as none at
 * all.
 */
const half = (value: number | null): number | null => (value === null ? null : value / 2);

/**
 * `notes` throws when a food can't be found or has no profile. The remarks are an extra, so the
 * table is then shown without them.
 */
function approximations(recipe: LibraryRecipe): readonly string[] {
  try {
    return PelaNutrition.notes(recipe);
  } catch {
    return [];
  }
}

/** What one portion gives and what the whole pan holds, both with everything that was replaced. */
export function nutritionTable(
  recipe: LibraryRecipe,
  portions: number,
  { adults, children }: Household,
): Markup {
  const isMeal = recipe.type === 'meals';
  const serving = perServing(recipe);
  // The share of the recipe that is cooked: with a yield of 4 and 6 portions it is 1.5. The column
  // for one portion doesn't change with it.
  const whole = nutrientsOf(recipe, portions / recipe.yield);
  const notes = approximations(recipe);
  // Pass `false` for a heading without a picture.
  const head = (plates: Markup | false, text: string) =>
    html`<th scope="col">${plates}${text}</th>`;
  // Only a picture, at most three plates: two adults and a child give two full plates and a half
  // one, five adults give three full ones. The numbers come from `portions`.
  const all = html`<span class="all-dishes">${Array.from({ length: Math.min(3, adults) }, () => dish(recipe))}${children > 0 && adults < 3 && dish(recipe, 'is-half')}</span>`;
  // Headings and rows both follow `isMeal`: a meal has three value columns and anything else two.
  // Change them together, or the values end up under the wrong heading. The child column is a
  // fixed half, as the caption says.
  return html`
    <div class="section-head"><h2 id="recipe-nutrition">${say('Voedingswaarden', 'Nutrition')}</h2><p>${say('geschat', 'estimated')}</p></div>
    <table>
      <caption class="small">${
        isMeal
          ? say(
              'Een kinderportie is de helft van een volwassen portie.',
              'A child portion is half an adult portion.',
            )
          : say(
              `Per 1 van de ${TavoI18n.t(recipe.unit)}, bij gelijke stukgrootte.`,
              'Per piece, when all are the same size.',
            )
      }</caption>
      <thead><tr><th scope="col"><span class="visually-hidden">${say('Voedingsstof', 'Nutrient')}</span></th>${
        isMeal
          ? [
              head(dish(recipe), say('Volwassene', 'Adult')),
              head(dish(recipe, 'is-half'), say('Kind (½)', 'Child (½)')),
            ]
          : head(dish(recipe), say('Per stuk / portie', 'Per piece / serving'))
      }${head(isMeal && all, say('Hele recept', 'Whole recipe'))}</tr></thead>
      <tbody>${rows.map(([key, dutch, english, decimals]) => {
        const className = key === 'kcal' ? 'energy' : partial.includes(key) ? 'sub' : '';
        return html`<tr${className && html` class="${className}"`}><th scope="row">${say(dutch, english)}</th>${cell(serving[key], key, decimals)}${isMeal && cell(half(serving[key]), key, decimals)}${cell(whole[key], key, decimals)}</tr>`;
      })}</tbody>
    </table>
    <details class="fold" id="recipe-nutrition-source">
      <summary>${say('Hoe zijn deze waarden berekend?', 'How are these values calculated?')}</summary>
      <div class="stack is-tight small">
        ${sourceOfChanges(recipe)}
        <p>${say('Basiswaarden van ingrediënten komen uit', 'Nutrition values of the ingredients come from')} <a href="https://fdc.nal.usda.gov/download-datasets" target="_blank" rel="noopener noreferrer">USDA FoodData Central · SR Legacy (2018)</a>. ${say(
          'Het zijn schattingen: merken, uitlekken en bereiding maken verschil. Olie en optionele ingrediënten in de lijst zijn meegerekend. Een streepje betekent dat brongegevens ontbreken. Koolhydraten zijn benaderd als totaal minus vezels; zout is berekend uit natrium.',
          'They are estimates: brands, draining and preparation make a difference. Oil and optional ingredients in the list are included. A dash means that source data is missing. Carbohydrates are approximated as total minus fibre; salt is calculated from sodium.',
        )}</p>
        ${notes.length > 0 && html`<p>${say('Gebruikte benaderingen:', 'Approximations used:')} ${notes.map(TavoI18n.t).join(' ')}</p>`}
      </div>
    </details>`;
}
