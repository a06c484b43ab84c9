import { cloudPhrases } from './cloud';
import { exercisePhrases } from './exercises';
import { sportPhrases } from './sports';

/** A Dutch text and its English twin. */
export type PhrasePair = readonly [dutch: string, english: string];

/** Every phrase of the interface, in the order in which the files are named here. */
export const TavoEnglish: readonly PhrasePair[] = [
  ...cloudPhrases,
  ...exercisePhrases,
  ...sportPhrases,
];
