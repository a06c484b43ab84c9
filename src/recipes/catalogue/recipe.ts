import type { sources } from './sources';

export type Unit = 'g' | 'ml' | 'tl' | 'teentjes' | 'stuks' | 'sneetjes';

export interface IngredientLine {
  /** For the whole recipe, in `unit`. */
  amount: number;
  unit: Unit;
  name: string;
  /** Key of the ingredient profile; lines without one are found by their name. */
  food?: string;
  gramsPerUnit?: number;
}

export interface RecipePhoto {
  src: string;
  thumb: string;
  alt: string;
  credit: string;
  license: string;
}

/** What was written about one recipe, in Dutch; everything else about it is worked out. */
export interface Recipe {
  id: string;
  name: string;
  /** Only for searching. */
  nameEn?: string;
  /** The first snacks get theirs when the lists are joined. */
  type?: 'meals' | 'snacks';
  /** A meal without it is a dinner. */
  meal?: 'breakfast' | 'lunch';
  category: string;
  /** Shape of the drawn picture; `visual` comes first. */
  art: string;
  visual?: string;
  description: string;
  /** How many of `unit` the amounts make. */
  yield: number;
  unit: string;
  /** Minutes of work. */
  active: number;
  /** Minutes of baking, simmering, cooling or soaking. */
  wait: number;
  method: string;
  ingredients: readonly IngredientLine[];
  steps: readonly string[];
  tip: string;
  allergens: readonly string[];
  source?: keyof typeof sources | null;
  reviewStatus?: 'reviewed' | 'pending';
  photo?: RecipePhoto;
}
