/*
 * Runs `pictureOf` over the loaded product lists and checks that each picture it picks has its
 * files on disk, then pins the outcome for a few telling names.
 */
import { readdirSync } from 'node:fs';
import { beforeAll, expect, test } from 'vitest';
import { loadFoods, PelaDiaryFoods } from '.';
import { fileOf, pictureOf } from './pictures';

beforeAll(loadFoods);

test('foods show a picture that exists and does them justice', () => {
  const files = readdirSync('public/assets/foods');
  const shown = new Set(PelaDiaryFoods.map(pictureOf).filter((name) => name !== undefined));
  // `foodPicture` asks for either size, so both must exist.
  for (const name of shown)
    expect(files).toEqual(
      expect.arrayContaining([`${fileOf(name)}.webp`, `${fileOf(name)}-small.webp`]),
    );
  // 'Tomatenketchup' gets none because `\b` must follow "tomaten"; "puree" and "koek" rule out the
  // next two.
  for (const [food, picture] of [
    ['Pindakaas', 'peanut'],
    ['Magere Griekse yoghurt', 'yoghurt'],
    ['Banaan', 'banana'],
    ['Tomatenketchup', undefined],
    ['Aardappelpuree', undefined],
    ['Koekje van Noor', undefined],
  ] as const)
    expect(pictureOf({ name: food }), food).toBe(picture);
});
