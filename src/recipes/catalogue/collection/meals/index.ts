import { bakes } from './bakes';
import { bowlMeals } from './bowls';
import { pastas } from './pastas';
import { salads } from './salads';
import { stews } from './stews';

export const collectionMeals = [...salads, ...stews, ...bowlMeals, ...pastas, ...bakes];
