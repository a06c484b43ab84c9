import type { DishIngredient } from '../../foods/product';

/** A dish while it is being composed. It lives as long as the dialog. */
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
export const setDraft = (next: DishDraft | undefined): void => {
  current = next;
};
