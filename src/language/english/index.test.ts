import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { expect, it } from 'vitest';
import { Phrases } from '../phrases';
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

it('has a twin for every question that is asked in Dutch', () => {
  const phrases = new Phrases();
  for (const [dutch, english] of TavoEnglish) phrases.add(dutch, english);
  const sources = fileURLToPath(new URL('../..', import.meta.url));
  const questions = readdirSync(sources, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !/\.test\.ts$|showcase/.test(file))
    .flatMap((file) => [
      ...readFileSync(join(sources, file), 'utf8').matchAll(
        /(?:confirm\(|agrees\(|question =)\s*'([^'\n]+)'/g,
      ),
    ])
    .map(([, question]) => question!);
  expect(questions.length).toBeGreaterThan(10);
  expect(questions.filter((question) => !phrases.has(question))).toEqual([]);
});
