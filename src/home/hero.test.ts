/*
 * Holds the texts and the picture to the date: the quote lies three lines past the headline and
 * wraps at five, so headline 4 goes with quote (4 + 3) % 5 = 2.
 */
import { expect, it } from 'vitest';
import type { Logbook } from '../logbook/types';
import { TavoHomeHero } from './hero';

const { lines, headline, quote, picture } = TavoHomeHero;

it.each([
  ['1970-01-01', 0, 3, 'man'],
  ['2026-01-01', 4, 2, 'man'],
  ['2026-01-02', 0, 3, 'woman'],
  ['2026-03-10', 2, 0, 'man'],
])('has on %s a line, a quote and a picture of its own', (date, line, other, who) => {
  expect([headline(date), quote(date)]).toEqual([lines[line]![0], lines[other]![0]]);
  expect(picture({}, date)).toBe(who);
  // A known sex goes before the turns, also on a day that would show the man.
  const woman = { coaching: { intake: { sex: 'female' } } } as Logbook;
  expect(picture(woman, date)).toBe('woman');
});
