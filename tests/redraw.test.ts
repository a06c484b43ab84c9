/*
 * Builds a small page with Vite, loads it in a browser and checks what becomes of a typed value
 * when the page is redrawn. The global set links the two sides: set.draw() redraws, and set.saved
 * lists in order what was saved.
 */
import { join } from 'node:path';
import { build } from 'vite';
import { expect, test } from 'vitest';
import type { SavedSet } from './pages/redraw';
import { openBrowser } from './support/browser';

declare const set: SavedSet;

// Only a browser reports a field as changed while it is being taken out of the page.
test('what is typed in a field that is saved at once outlives a redraw, and is saved once', async () => {
  const outDir = join(import.meta.dirname, '../.cache/redraw-page');
  await build({
    configFile: false,
    logLevel: 'error',
    publicDir: false,
    build: {
      outDir,
      emptyOutDir: true,
      lib: { entry: 'tests/pages/redraw.ts', formats: ['iife'], name: 'page', fileName: 'page' },
    },
  });
  const browser = await openBrowser();
  const page = await browser.newPage();
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  await page.addScriptTag({ path: join(outDir, 'page.iife.js') });
  const field = page.locator('input');
  const saved = () => page.evaluate(() => set.saved);
  const type = async (text: string) => {
    await field.click();
    // Selecting everything first makes the typing replace the old value.
    await page.keyboard.press('ControlOrMeta+a');
    await page.keyboard.type(text);
  };

  await type('62');
  await page.evaluate(() => set.draw());
  // The redraw came while the field was in use: the text stays and nothing is saved until the
  // field is left.
  expect([await field.inputValue(), await saved()]).toEqual(['62', []]);
  await field.blur();
  expect([await field.inputValue(), await saved()]).toEqual(['62', ['62']]);

  await type('600');
  await page.keyboard.press('Enter');
  expect(await field.inputValue()).toBe('500');
  await field.blur();
  // Enter saves 600 as typed while the field shows 500, and leaving the field adds no third value.
  expect([await field.inputValue(), await saved()]).toEqual(['500', ['62', '600']]);
  expect(errors).toEqual([]);
  await browser.close();
});
