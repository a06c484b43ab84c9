/*
 * Compares the pictures the recipes ask for with the files in the public folder, in both
 * directions.
 */
import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { writtenMeals, writtenSnacks } from './data';
import { pictureOf } from './pictures';

test('every recipe has its picture in two sizes, and no other file lies there', () => {
  const pictures = [...writtenSnacks, ...writtenMeals].map(({ id, name }) =>
    pictureOf({ id, name: name[0] }),
  );
  // A recipe without a picture leaves two undefined entries here, which match no file.
  const paths = pictures.flatMap((picture) => [picture?.src, picture?.thumb]).sort();
  const files = readdirSync('public/assets/recipes').map((file) => `assets/recipes/${file}`);
  expect(paths).toEqual(files.sort());
});
