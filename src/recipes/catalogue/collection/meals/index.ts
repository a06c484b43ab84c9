/*
 * Joins the dish lists of the sibling files into one flat array, so that other code can read these
 * meals from a single export.
 */
import { bakes } from './bakes';
import { meatballs } from './balls';
import { bowlMeals } from './bowls';
import { burgers } from './burgers';
import { curries } from './curries';
import { fishDishes } from './fish';
import { frittatas } from './frittatas';
import { mashes } from './mashes';
import { panDishes } from './pans';
import { pastas } from './pastas';
import { salads } from './salads';
import { soups } from './soups';
import { stews } from './stews';
import { stuffedVegetables } from './stuffed';
import { trays } from './trays';
import { woks } from './woks';
import { wraps } from './wraps';

/**
 * The spread copies the entries in the order written here, which differs from the alphabetical
 * order of the imports. Nothing is sorted or checked for duplicates, and a new dish file shows up
 * only after it is both imported and spread here.
 */
export const collectionMeals = [
  ...salads,
  ...stews,
  ...bowlMeals,
  ...pastas,
  ...bakes,
  ...curries,
  ...soups,
  ...wraps,
  ...woks,
  ...mashes,
  ...fishDishes,
  ...stuffedVegetables,
  ...trays,
  ...burgers,
  ...frittatas,
  ...panDishes,
  ...meatballs,
];
