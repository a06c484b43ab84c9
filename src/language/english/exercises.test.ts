/*
 * Looks up library and sport texts in one Dutch-to-English map; the first test scans the results
 * for Dutch words, the second requires an entry for every sport text.
 */
import { expect, test } from 'vitest';
import { PelaLibrary } from '../../training/exercises';
import { PelaSports } from '../../training/sports/sports';
import { TavoEnglish } from '.';

const twins = new Map(TavoEnglish);

test('no Dutch is left in the English names, muscles and labels of the library', () => {
  const texts = PelaLibrary.all.flatMap(({ name, target, area, load }) => [
    name,
    target,
    area,
    load,
  ]);
  // The closing lookahead keeps short words whole, so "op" does not match in "open"; é and ë are
  // listed because \w covers only ASCII letters.
  const dutch =
    /\b(met|op|van|naar|vanaf|aan|romp|borst|rug|knie\w*|één\w*|eén\w*|arm-been|lage|hoge|smalle|brede|\w*liggend\w*|\w*zittend\w*|staande|spier\w*|\w+spier(en)?|achterste|voorste|middelste|gewicht\w*|\w+ische|\w+ale|\w+ie|bankje|stang|kabel\w*|vast\w*)(?![\wéë])/iu;
  // A text without a twin is scanned unchanged, so names already in English need no entry here.
  const left = [
    ...texts,
    ...Object.values(PelaLibrary.equipment),
    ...Object.values(PelaLibrary.apparatus),
  ]
    .map((text) => twins.get(text) ?? text)
    .filter((text) => dutch.test(text));
  expect([...new Set(left)]).toEqual([]);
});

test('every text of every sport has its twin', () => {
  // The part before ' · ' needs its own entry; without that separator, split returns the full name
  // again.
  const texts = PelaSports.all.flatMap((sport) => [
    sport.name,
    sport.name.split(' · ')[0]!,
    sport.focus,
    sport.benefit,
    sport.needs,
    sport.steps,
  ]);
  expect(texts.filter((text) => !twins.has(text))).toEqual([]);
});
