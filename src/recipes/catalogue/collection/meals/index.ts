import { bakes } from './bakes';
import { bowlMeals } from './bowls';
import { curries } from './curries';
import { pastas } from './pastas';
import { salads } from './salads';
import { soups } from './soups';
import { stews } from './stews';
import { woks } from './woks';
import { wraps } from './wraps';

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
];
