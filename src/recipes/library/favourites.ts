/*
 * Draws the heart buttons of recipes and keeps the list of favourites in the logbook. A heart is
 * drawn without its state; `showHearts` has to run afterwards to fill in the label and whether it
 * is on. `toggleFavourite` only changes the logbook and touches no button itself.
 */
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import { app } from '../../modules/app';
import { type LibraryRecipe, RecipeBook } from './book';

/**
 * With this many other favourites, adding one first clears out ids that the library doesn't know.
 */
const MOST = 500;

const label = ({ name }: LibraryRecipe, isOn: boolean): string => {
  const shown = TavoI18n.t(name);
  return isOn
    ? say(`${shown} uit favorieten verwijderen`, `Remove ${shown} from favourites`)
    : say(`${shown} aan favorieten toevoegen`, `Add ${shown} to favourites`);
};

/** Whether it is on follows from `showHearts`. */
export const heart = (recipe: LibraryRecipe, className = 'recipe-heart'): Markup =>
  html`<button type="button" class="${className}" data-recipe-favourite="${recipe.id}">${TavoIcons.icon('heart', { size: 22, className: 'heart' })}</button>`;

/** Has every heart tell what holds. */
export function showHearts(section: Element): void {
  const favourites = new Set(app.logbook().recipeFavorites);
  for (const button of section.querySelectorAll<HTMLElement>('[data-recipe-favourite]')) {
    const id = button.dataset.recipeFavourite!;
    const recipe = RecipeBook.find(id);
    if (!recipe) continue;
    const isOn = favourites.has(id);
    const text = label(recipe, isOn);
    // The label stands for the whole state: it differs between on and off, and changes with the
    // language. If both states ever shared one text, hearts would stop switching.
    if (button.ariaLabel === text) continue;
    button.ariaPressed = String(isOn);
    button.ariaLabel = text;
    button.firstElementChild!.classList.toggle('is-on', isOn);
  }
}

/** Keeps a recipe as a favourite, or no longer. */
export function toggleFavourite(id: string): void {
  const isOn = app.logbook().recipeFavorites.includes(id);
  app.commit(
    (next) => {
      // Taking the id out first means that adding it can't leave it in the list twice; it always
      // ends up last.
      const others = next.recipeFavorites.filter((one) => one !== id);
      // Recipes that are no more only take room when it runs out.
      const kept = others.length < MOST ? others : others.filter((one) => RecipeBook.find(one));
      next.recipeFavorites = isOn ? others : [...kept, id];
    },
    { afterPaint: true },
  );
}
