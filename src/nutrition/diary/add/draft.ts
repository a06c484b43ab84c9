import { unsaved } from '../../../modules/unsaved';
import type { DishIngredient } from '../../foods/product';

/** A dish while it is being composed. It lives as long as the dialog, or until that opens again. */
export interface DishDraft {
  /** Nothing for a new dish. */
  id: string | undefined;
  name: string;
  portions: number;
  ingredients: DishIngredient[];
  /** The other steps choose an ingredient for it. */
  picking: boolean;
}

let current: DishDraft | undefined;

export const draft = (): DishDraft | undefined => current;

/** Choosing the products takes a while. */
export const kept = unsaved<DishDraft>('dish');

export function setDraft(next: DishDraft | undefined): void {
  current = next;
  if (!next) kept.end();
}
