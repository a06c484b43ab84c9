import hashes from './pictures.generated.json';
import type { Recipe, RecipePhoto } from './recipe';

/** The picture of a recipe; its name changes with its content, so that a kept one is never old. */
export function pictureOf({ id, name }: Pick<Recipe, 'id' | 'name'>): RecipePhoto | undefined {
  const hash = (hashes as Readonly<Record<string, string>>)[id];
  if (!hash) return undefined;
  const path = `assets/recipes/${id}-${hash}`;
  return {
    src: `${path}.webp`,
    thumb: `${path}-small.webp`,
    alt: name,
    credit: 'Gegenereerde serveersuggestie',
    license: 'generated-for-tavomi',
  };
}
