import type { WrittenRecipe } from '../writing';

export const fishDinners: WrittenRecipe[] = [];
