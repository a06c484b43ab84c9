/*
 * Checks which language a device starts in, how English product names rank against phrases, and
 * that names people gave stay as written. Every case loads its own copy of the language module
 * over a fake storage, because that module remembers its language, phrases and names between
 * calls. Cases that expect English await `ready` first: until the phrases are loaded, `t` gives
 * back the Dutch text.
 */
import { expect, it, vi } from 'vitest';

/** The language as a device with this storage finds it. */
async function engine(stored?: string | Error) {
  // Drops the cached module, so that the import below starts without a remembered language.
  // Otherwise the first case would decide the answer for the ones after it.
  vi.resetModules();
  // Only reading is faked, which is enough as long as no test calls `set`, the one that writes the
  // choice. A later call replaces this stub.
  vi.stubGlobal('localStorage', {
    getItem: () => {
      // Stands for a browser that refuses access to storage; the module catches this and falls
      // back to Dutch.
      if (stored instanceof Error) throw stored;
      // Real storage answers null, not undefined, for a key that was never set.
      return stored ?? null;
    },
  });
  // Imported here and not at the top, so that the module is evaluated after the reset and with the
  // stub in place.
  return (await import('.')).TavoI18n;
}

// Only the exact value ‘en’ gives English. Nothing stored, an unsupported ‘de’ and a storage that
// throws all end in Dutch, and the locale follows the language.
it.each([
  [undefined, 'nl', 'nl-NL'],
  ['en', 'en', 'en-GB'],
  ['de', 'nl', 'nl-NL'],
  [new Error('no storage'), 'nl', 'nl-NL'],
])('takes %s from the device as %s', async (stored, language, locale) => {
  const { language: current, locale: format } = await engine(stored);
  expect([current(), format()]).toEqual([language, locale]);
});

// Registrations wait in a queue and run in order at the first `t`. ‘Volle melk’ is first ‘Milk’,
// then the national list overwrites it with ‘Whole milk’. ‘Hagelslag’ already has a phrase, so the
// second list leaves ‘Sprinkles’ alone. ‘Vla’ has none and takes ‘Custard’. ‘Drop’ has no English
// name and stays Dutch.
it('names products in English, the national table before phrases and other products after', async () => {
  const i18n = await engine('en');
  await i18n.ready();
  i18n.add('Volle melk', 'Milk');
  i18n.add('Hagelslag', 'Sprinkles');
  // As `start` was not called, this only queues the names and doesn't touch the page.
  i18n.addFoods(
    [{ name: 'Volle melk', nameEn: 'Whole milk' }],
    [
      { name: 'Hagelslag', nameEn: 'Chocolate strands' },
      { name: 'Vla', nameEn: 'Custard' },
      { name: 'Drop', nameEn: null },
    ],
  );
  expect(['Volle melk', 'Hagelslag', 'Vla', 'Drop'].map(i18n.t)).toEqual([
    'Whole milk',
    'Sprinkles',
    'Custard',
    'Drop',
  ]);
  // A product's own English name goes before the registered one; an empty one, as in the next
  // line, falls back to the lookup by Dutch name.
  expect(i18n.foodName({ name: 'Vla', nameEn: 'Vanilla custard' })).toBe('Vanilla custard');
  expect(i18n.foodName({ name: 'Vla', nameEn: '' })).toBe('Custard');
  // A missing text becomes an empty string, not the word ‘undefined’.
  expect(i18n.t(undefined)).toBe('');
});

// Shows first that a phrase is also replaced inside a longer text, which is what would damage a
// name like ‘Mijn Rug dag’.
it('leaves a name that somebody gave as it was written', async () => {
  const i18n = await engine('en');
  await i18n.ready();
  i18n.add('Rug', 'Back');
  expect(i18n.t('Mijn Rug dag')).toBe('Mijn Back dag');
  // Both are kept names now, but ‘Rug’ is also a phrase in its own right and so is still
  // translated. Only a name that isn't itself registered is left alone.
  i18n.keep(['Mijn Rug dag', 'Rug']);
  expect(['Mijn Rug dag', 'Rug'].map(i18n.t)).toEqual(['Mijn Rug dag', 'Back']);
  // Each call replaces the whole set, so an empty list makes the name translatable again.
  i18n.keep([]);
  expect(i18n.t('Mijn Rug dag')).toBe('Mijn Back dag');
});
