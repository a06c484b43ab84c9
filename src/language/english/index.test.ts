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

it('says one thing in one way, wherever it is written', () => {
  const twins = new Map<string, string>();
  const twice = TavoEnglish.filter(([dutch, english]) => {
    const known = twins.get(dutch) ?? english;
    twins.set(dutch, known);
    return known !== english;
  });
  expect(twice).toEqual([]);
});
