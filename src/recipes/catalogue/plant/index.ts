/*
 * Flattens the lists of plant dinners into a single array, in the order spread below and keeping
 * each list's order.
 */
import { friedRice, mashes } from './mash-rice';
import { pans } from './pans';
import { salads } from './salads';
import { soups } from './soups';
import { stews } from './stews';
import { stuffed } from './stuffed';
import { trays } from './trays';

export const plantDinners = [
  ...trays,
  ...stews,
  ...salads,
  ...stuffed,
  ...pans,
  ...soups,
  ...mashes,
  ...friedRice,
];
