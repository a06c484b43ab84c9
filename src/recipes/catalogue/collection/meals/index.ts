import { salads } from './salads';

export const collectionMeals = [...salads];
