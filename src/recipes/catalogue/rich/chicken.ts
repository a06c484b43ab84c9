import type { WrittenRecipe } from '../writing';

export const chickenDinners: WrittenRecipe[] = [];
