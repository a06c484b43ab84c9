/*
 * Passes only while the search for untranslated texts finds none.
 */
import { expect, it } from 'vitest';
import { missingTwins } from './check-english';

it('has every text of the source in English', () => {
  expect(missingTwins()).toEqual([]);
});
