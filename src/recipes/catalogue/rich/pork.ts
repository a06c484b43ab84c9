import type { WrittenRecipe } from '../writing';

export const porkDinners: WrittenRecipe[] = [];
