/*
 * Joins six snack lists into one flat array, starting with bakes and ending with freshSnacks.
 */
import { bakes } from './baking';
import { dips } from './dips';
import { eggMuffins } from './eggmuffins';
import { freshSnacks } from './fresh';
import { pancakes } from './pancakes';
import { toasts } from './toasts';

export const collectionSnacks = [
  ...bakes,
  ...pancakes,
  ...eggMuffins,
  ...dips,
  ...toasts,
  ...freshSnacks,
];
