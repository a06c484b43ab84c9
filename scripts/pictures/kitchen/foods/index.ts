/*
 * Gathers five groups of pieces, kept apart as shelves and merged into one lookup by name, where a
 * later group wins a shared name.
 */
import { garden } from './garden';
import { grains } from './grains';
import type { Piece } from './kit';
import { protein } from './protein';
import { special } from './special';
import { sweet } from './sweet';

export const shelves = { garden, protein, sweet, grains, special };
/** Every ingredient as it is cut and cooked. */
export const pieces: Record<string, Piece> = {
  ...garden,
  ...protein,
  ...sweet,
  ...grains,
  ...special,
};
