import { TavoContentInfo } from '../../kit/content-notes';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import { pictureOf } from '../catalogue/pictures';
import type { RecipePhoto } from '../catalogue/recipe';
import { TavoRecipeArt } from './art';
import type { LibraryRecipe } from './book';

const PATH = /^assets\/recipes\/[\w/-]+\.(jpe?g|png|webp|avif)$/i;
const THUMB = /^assets\/recipes\/[\w/-]+\.webp$/i;

/** The photo of a recipe, when it says whose it is and lies where it should. */
export function photoOf(recipe: LibraryRecipe): RecipePhoto | undefined {
  const photo = recipe.photo ?? pictureOf(recipe);
  return photo && PATH.test(photo.src) && photo.alt && photo.credit && photo.license
    ? photo
    : undefined;
}

const drawings = new WeakMap<LibraryRecipe, string>();

/**
 * A dish drawn from its ingredients, as a picture of its own: its many shapes then cost the page
 * nothing while it is filtered and scrolled.
 */
export function drawing(recipe: LibraryRecipe): Markup {
  let address = drawings.get(recipe);
  if (!address) {
    const text = String(TavoRecipeArt.render(recipe));
    const image = text.replace('<svg ', '<svg xmlns="http://www.w3.org/2000/svg" ');
    address = URL.createObjectURL(new Blob([image], { type: 'image/svg+xml' }));
    drawings.set(recipe, address);
  }
  return html`<img class="is-drawn" src="${address}" alt="" width="360" height="240" decoding="async">`;
}

const sizes = {
  card: '(max-width: 720px) 45vw, 260px',
  lead: '(max-width: 720px) 92vw, 540px',
  page: '(max-width: 720px) 100vw, 560px',
} as const;

/** A photo that does not come gives way to the drawing: see `drawInstead`. */
function image({ src, thumb, alt }: RecipePhoto, place: keyof typeof sizes): Markup {
  const both =
    THUMB.test(thumb) && html` srcset="${thumb} 480w, ${src} 960w" sizes="${sizes[place]}"`;
  // On a card the name of the dish stands right under it.
  const text = place === 'page' ? TavoI18n.t(alt) : '';
  return html`<img data-recipe-photo src="${src}"${both} alt="${text}" width="960" height="640" decoding="async"${place !== 'page' && html` loading="lazy"`}>`;
}

const label = ({ license, credit }: RecipePhoto, onPage: boolean): Markup | false =>
  license === 'generated-for-tavomi'
    ? onPage &&
      html`<small class="photo-label" title="${TavoContentInfo.imageLabel()}">${say('AI-illustratie', 'AI illustration')}</small>`
    : html`<small class="photo-label">${TavoI18n.t(credit)}</small>`;

/** The dish as it is served, or drawn from its ingredients. */
export function picture(recipe: LibraryRecipe, place: keyof typeof sizes): Markup {
  const photo = photoOf(recipe);
  return photo ? html`${image(photo, place)}${label(photo, place === 'page')}` : drawing(recipe);
}

/** One round dish, cut from the middle of its picture. */
export function dish(recipe: LibraryRecipe | undefined, className?: string): Markup {
  const photo = recipe && photoOf(recipe);
  return html`<span class="${className ? `dish ${className}` : 'dish'}" aria-hidden="true">${
    photo
      ? html`<img src="${photo.thumb}" alt="" width="480" height="320" loading="lazy" decoding="async">`
      : recipe
        ? drawing(recipe)
        : TavoIcons.icon('fork')
  }</span>`;
}
