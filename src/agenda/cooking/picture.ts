import { html, type Markup } from '../../kit/markup';
import { widePicture } from '../../kit/pictures';
import type { LibraryRecipe } from '../../recipes/library/book';
import { photoOf } from '../../recipes/library/picture';

function tableOf({ type, meal }: LibraryRecipe): string {
  if (type === 'snacks') return 'cook-afternoon';
  if (meal === 'breakfast') return 'cook-dawn';
  return meal === 'lunch' ? 'cook-day' : 'cook-dusk';
}

/** The dish itself: a table with something else on it would mislead whoever avoids that. */
export function dishOrTable(recipe: LibraryRecipe): Markup {
  const photo = photoOf(recipe);
  return photo
    ? html`<img class="is-dish" src="${photo.src}" alt="" width="960" height="640" decoding="async">`
    : widePicture(tableOf(recipe), '(min-width: 721px) 44vw, 100vw', true);
}
