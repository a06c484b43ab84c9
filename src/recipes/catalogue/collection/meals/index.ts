import { bowlMeals } from './bowls';
import { salads } from './salads';
import { stews } from './stews';

export const collectionMeals = [...salads, ...stews, ...bowlMeals];
