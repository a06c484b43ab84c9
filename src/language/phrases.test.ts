import { expect, it } from 'vitest';
import { Phrases } from './phrases';

const words = (count: number): string =>
  Array.from({ length: count }, (_, at) => `w${at}`).join(' ');

function phrases(...pairs: [string, string][]): Phrases {
  const all = new Phrases();
  for (const [dutch, english] of pairs) all.add(dutch, english);
  return all;
}

const table = phrases(
  ['Ja', 'Yes'],
  ['Open', 'Open up'],
  ['Open training', 'Open workout'],
  ['Rust, dan verder', 'Rest, then on'],
  ['rust', 'rest'],
  ['dan', 'then'],
  [' twee\t\u00a0 woorden\n', 'two words'],
  [words(51), 'fifty-one'],
  [`${words(51)} w51`, 'fifty-two'],
  ['Home', 'Home'],
  ['Home gym', 'Home gym'],
  ['gym', 'fitness room'],
);

it.each([
  ['  Ja\n', '  Yes\n'],
  ['Ja zeker', 'Ja zeker'],
  ['Open  training → nu', 'Open workout → nu'],
  ['Open, training', 'Open, training'],
  ['Openen', 'Openen'],
  ['Open rust', 'Open up rest'],
  ['Rust, dan verder dan ooit', 'Rest, then on then ooit'],
  ['Rust, dan nu', 'Rust, then nu'],
  [' \n rust \t 3 dan ', ' \n rest \t 3 then '],
  ['twee  woorden', 'two words'],
  ['Nu twee \n woorden samen', 'Nu two words samen'],
  [words(51), 'fifty-one'],
  [`${words(51)} w51`, 'fifty-two'],
  [`Nu ${words(51)} w51`, 'Nu fifty-one w51'],
  ['Mijn Home gym', 'Mijn Home gym'],
  ['', ''],
  [' \n', ' \n'],
])('%j reads %j', (dutch, english) => {
  expect(table.translate(dutch)).toBe(english);
  // A text that was seen before comes from memory, and must read the same.
  expect(table.translate(dutch)).toBe(english);
});

it('lets a later twin replace an earlier one, also in texts it has translated', () => {
  const all = phrases(['set', 'set'], ['klaar', 'done']);
  expect(all.translate('set klaar')).toBe('set done');
  all.add('klaar', 'finished');
  all.add('klaar', '');
  all.add('', 'nothing');
  expect(all.translate('set klaar')).toBe('set finished');
  expect(all.translate('')).toBe('');
});
