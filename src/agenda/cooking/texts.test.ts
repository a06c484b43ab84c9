/*
 * Checks that `wordsOf` gives an English quantity for a dish that was noted in Dutch, both in the
 * present wording of `eatersText` and in an older one.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { TavoI18n } from '../../language';
import { eatersText } from '../../recipes/library/words';
import type { CookingSession } from '../sessions/session-core/record';
import { wordsOf } from './texts';

afterEach(() => vi.restoreAllMocks());

it.each([
  [eatersText(1, 1)[0], '1 adult + 1 child'],
  [eatersText(2, 0)[0], '2 adults + 0 children'],
  // As an earlier version noted it.
  ['1 volwassenen + 1 kinderen', '1 adult + 1 child'],
  ['Voor 1 glaasje', 'For 1 glass'],
])('tells a dish that was begun for "%s" in English', (quantity, english) => {
  vi.spyOn(TavoI18n, 'language').mockReturnValue('en');
  // With no `dutch` on it, the session takes the translating path of `wordsOf`.
  const session = { ingredients: [], quantity } as unknown as CookingSession;
  expect(wordsOf(session).quantity).toBe(english);
});
