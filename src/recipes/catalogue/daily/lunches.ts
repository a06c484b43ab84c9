import type { WrittenRecipe } from '../writing';

export const lunches: WrittenRecipe[] = [];
