import { describe, expect, it } from 'vitest';
import { settingsEdits, settingsWordMatch, settingsWords } from './words';

it.each([
  ['Calorieën & café', ['calorieen', 'cafe']],
  ['Back-up', ['back', 'up', 'backup']],
  ['e–mail, foto’s', ['e', 'mail', 'foto', 's', 'email', 'fotos']],
  ['?! …', []],
  [undefined, []],
])('reads the words of %s', (text, words) => {
  expect(settingsWords(text)).toEqual(words);
});

describe('a word', () => {
  it.each([
    ['exp', 'exporteren', true],
    ['tal', 'taal', false],
    ['tlaa', 'taal', false],
    ['meldigen', 'meldingen', true],
    ['wactwoord', 'wachtwoord', true],
    ['xachtwoord', 'wachtwoord', true],
    ['awchtwoord', 'wachtwoord', true],
    ['xxchtwoord', 'wachtwoord', false],
    ['privacy', 'pri', false],
    ['water', 'weer', false],
  ])('%s finds %s: %s', (query, word, found) => {
    expect(settingsWordMatch(query, [word])).toBe(found);
  });
});

it.each([
  ['', '', 0],
  ['taal', 'taal', 0],
  ['taal', 'taak', 1],
  ['taal', 'tal', 1],
  ['tal', 'taal', 1],
  ['', 'a', 1],
  ['taal', 'tala', 1],
  ['taal', 'tlaa', 2],
  ['taal', 'ta', 2],
  ['abcd', 'badc', 2],
])('counts the slips between "%s" and "%s"', (one, other, edits) => {
  expect(settingsEdits(one, other)).toBe(edits);
});
