/*
 * Fails with each Dutch text that english.ts finds untranslated.
 */
import { expect, it } from 'vitest';
import { missingTwins } from './english';

it('has every text of the source in English', () => {
  expect(missingTwins()).toEqual([]);
});
