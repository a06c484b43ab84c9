/*
 * Visits the screens in Dutch and then in English, and fails on texts that stayed Dutch. `open`
 * supplies a device that suits the logbook of the screen, `choose` switches the language and
 * `texts` gathers what can be read before and after. Comparing the two lists finds untranslated
 * texts without a list of expected sentences.
 */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { screens } from '../scripts/screens';
import { showcasePhrases } from '../src/app/kit/showcase/phrases';
import { TrainingCore } from '../src/app/logbook/core';
import { TavoEnglish } from '../src/i18n';
import { type App, type Device, openApp } from './app';

let app: App;
/**
 * Keyed by the logbook object itself, with undefined for a visitor who isn't signed in. Two equal
 * but separate objects get two devices.
 */
const devices = new Map<object | undefined, Promise<Device>>();

beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app?.close());

/** Names, numbers and units read the same in both languages. */
const worldwide = /^([\d.,+\-/%×:\s]|\b(kg|l|ml|g|kcal|cm|km|min)\b)*$|^Tavomi\.?$|^\S+@\S+$/;
/**
 * Phrases that are written alike in both languages, which may rightly stay unchanged.
 */
const same = new Set(
  [...TavoEnglish, ...showcasePhrases]
    .filter(([dutch, english]) => dutch === english)
    .map(([dutch]) => dutch),
);
/** Words that no English sentence has. */
const dutchWords =
  /(^|\s)(het|een|je|jij|jouw|niet|voor|naar|nog|geen|wordt|ook|bij|deze|uit|en)(?=\s|$)/i;

/** Every text of the page that the language engine takes care of. */
const texts = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const found: string[] = [];
    const untouched = 'script, style, textarea, [translate="no"]';
    for (const element of document.body.querySelectorAll('*')) {
      if (element.closest(untouched)) continue;
      for (const name of ['placeholder', 'aria-label', 'aria-valuetext', 'title', 'alt']) {
        found.push(element.getAttribute(name) ?? '');
      }
      // Takes only an element's own text nodes, so a sentence isn't found again in each of its
      // ancestors.
      for (const node of element.childNodes) {
        if (node.nodeType === Node.TEXT_NODE) found.push(node.nodeValue ?? '');
      }
    }
    // Runs of white space become one space, and a text needs two letters in a row: "3  sets" is
    // kept as "3 sets", "5 ×" is dropped.
    return found
      .map((text) => text.replace(/\s+/g, ' ').trim())
      .filter((text) => /\p{L}{2}/u.test(text));
  });

async function choose(page: Page, language: 'nl' | 'en'): Promise<void> {
  // The button exists only for this click. It has no listener of its own, so the page has to
  // handle the click higher up.
  await page.evaluate((language) => {
    const button = document.createElement('button');
    button.dataset.language = language;
    document.body.append(button);
    button.click();
    button.remove();
  }, language);
}

function open(logbook: object | undefined): Promise<Device> {
  let device = devices.get(logbook);
  if (!device) {
    device = logbook
      ? app.signedIn(`tour${devices.size}@example.com`, {
          consent: 'granted',
          logbook: { ...TrainingCore.fresh(), ...logbook },
        })
      : app.device();
    // Keeps the promise, not the device, so a second call shares a sign-in that is still under
    // way.
    devices.set(logbook, device);
  }
  return device;
}

// The sheets of the kit choose their own texts; its page shows everything that is translated.
const toured = screens.filter(({ name }) => !name.startsWith('kit-'));

it.each(toured)('says everything on $name in English too', async (screen) => {
  const { page } = await open(screen.logbook);
  await page.goto(app.server.url + screen.path, { waitUntil: 'networkidle' });
  await screen.prepare?.(page);
  // A shared device may still be in English from the screen before.
  await choose(page, 'nl');
  const dutch = new Set(await texts(page));
  // A page without texts would otherwise pass.
  expect(dutch.size).toBeGreaterThan(0);
  await choose(page, 'en');
  // "12 kg" may stay as it is. A sentence with "nog" is reported even if it wasn't there in Dutch,
  // for instance when only half of it was translated.
  const missing = (await texts(page)).filter(
    (text) =>
      (dutch.has(text) && !same.has(text) && !worldwide.test(text)) || dutchWords.test(text),
  );
  expect([...new Set(missing)]).toEqual([]);
});
