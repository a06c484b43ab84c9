import { dips } from './dips';

export const collectionSnacks = [...dips];
