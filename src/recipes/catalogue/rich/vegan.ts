import type { WrittenRecipe } from '../writing';

export const veganDinners: WrittenRecipe[] = [];
