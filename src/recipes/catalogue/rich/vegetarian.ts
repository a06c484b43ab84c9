import type { WrittenRecipe } from '../writing';

export const vegetarianDinners: WrittenRecipe[] = [];
