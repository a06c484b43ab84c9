// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { TavoI18n } from '../language';
import { TavoContentInfo } from './content-notes';

/**
 * Parses the markup so that the tests compare what a reader gets, the text and the link target,
 * and not tags or outer white space. The address is undefined when there is no link.
 */
function read(markup: unknown) {
  const part = document.createElement('div');
  part.innerHTML = String(markup);
  return { text: part.textContent?.trim(), address: part.querySelector('a')?.getAttribute('href') };
}

// Without a recipe the note speaks for the whole collection, and a reviewed recipe must give
// exactly the same text and link.
test('only a recipe that still waits for a check says so', () => {
  const collection = read(TavoContentInfo.recipes());
  expect(read(TavoContentInfo.recipes({ reviewStatus: 'reviewed' }))).toEqual(collection);
  expect(read(TavoContentInfo.recipes({ reviewStatus: 'pending' })).text).toMatch(/^Nieuw recept/);
});

test('links lead to the page and the section in the language of the interface', async () => {
  expect(read(TavoContentInfo.link()).address).toBe('over-inhoud.html');
  await TavoI18n.set('en');
  expect(read(TavoContentInfo.guidance('training'))).toEqual({
    text: 'This guidance was created or edited with AI. Sources and limitations',
    address: 'over-inhoud-en.html#training',
  });
  // The finished Dutch sentence goes in with its number filled in, and must still find its English
  // twin.
  const counts =
    '12 maaltijden. Recepten samengesteld met AI en inhoudelijk gecontroleerd door de maker van Tavomi. Bereidingstijden en voedingswaarden zijn schattingen.';
  expect(TavoI18n.t(counts)).toMatch(/Recipes created with AI assistance and reviewed/);
  TavoI18n.set('nl');
});
