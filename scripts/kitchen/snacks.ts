import type { WrittenRecipe } from '../../src/recipes/catalogue/writing';
import type { Plan } from './plan';

export function snackPlan(_recipe: WrittenRecipe, _colors: Plan['colors']): Plan | undefined {
  return undefined;
}
