import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { accountId, app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import type { LibraryRecipe } from '../../recipes/library/book';
import { TavoSessions } from '../sessions/sessions';

/**
 * The button on the page of a recipe that starts cooking it. Cooking copies the lines of
 * `#recipe-ingredient-list` and the text of `#recipe-yield-label` as they are at that moment.
 */
export function recipeAction({ id, type }: Pick<LibraryRecipe, 'id' | 'type'>): Markup | false {
  if (!accountId() || !TavoModules.enabled(app.logbook(), 'recipes')) return false;
  const going = TavoSessions.current()?.recipeId === id;
  const label =
    type === 'snacks'
      ? going
        ? say('Verder bereiden', 'Continue preparing')
        : say('Start bereiden', 'Start preparing')
      : going
        ? say('Verder koken', 'Continue cooking')
        : say('Start koken', 'Start cooking');
  return html`<div translate="no"><button type="button" class="button is-primary is-wide" data-cook-start="${id}">${label}</button></div>`;
}
