import { keepText } from '../../../device/second-copy';
import { accountId } from '../../../modules/app';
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

const keyOf = (): string => `tavomi-dish-${accountId()}`;

/** Choosing the products takes a while: a page that ends halfway leaves them on the device. */
export function keepDraft(): void {
  try {
    keepText(keyOf(), current ? JSON.stringify(current) : null);
  } catch {
    // It goes on in memory.
  }
}

/** What an earlier page left of this dish. */
export function leftDraft(id: string | undefined): DishDraft | undefined {
  try {
    const left: DishDraft | null = JSON.parse(localStorage.getItem(keyOf()) ?? 'null');
    return left?.id === id ? (left ?? undefined) : undefined;
  } catch {
    return undefined;
  }
}

export function setDraft(next: DishDraft | undefined): void {
  const isOver = current && !next;
  current = next;
  if (isOver) keepDraft();
}
