import { expect, it } from 'vitest';
import { TavoEnglish } from '.';

it('holds pairs of two tidy texts', () => {
  const untidy = TavoEnglish.filter(
    (pair) =>
      pair.length !== 2 ||
      pair.some(
        (text) => !text || text !== text.trim() || /\s\s|[\n\t"\\]|<\/?[a-z]|&\w+;/.test(text),
      ),
  );
  expect(untidy).toEqual([]);
});
