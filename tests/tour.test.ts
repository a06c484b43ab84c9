import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { screens } from '../scripts/screens';
import { showcasePhrases } from '../src/kit/showcase/phrases';
import { TavoEnglish } from '../src/language/english';
import { TrainingCore } from '../src/logbook';
import { type App, type Device, openApp } from './app';

let app: App;
const devices = new Map<object | undefined, Promise<Device>>();

beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app?.close());

/** Names, numbers and units read the same in both languages. */
const worldwide = /^([\d.,+\-–/%×·:]*|kg|l|ml|g|kcal|cm|km|min|Tavomi\.?|\S+@\S+)$/;
const same = new Set(
  [...TavoEnglish, ...showcasePhrases]
    .filter(([dutch, english]) => dutch === english)
    .map(([dutch]) => dutch),
);
const isSame = (text: string): boolean =>
  same.has(text) || text.split(' ').every((word) => same.has(word) || worldwide.test(word));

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
      for (const node of element.childNodes) {
        if (node.nodeType === Node.TEXT_NODE) found.push(node.nodeValue ?? '');
      }
    }
    return found
      .map((text) => text.replace(/\s+/g, ' ').trim())
      .filter((text) => /\p{L}{2}/u.test(text));
  });

async function choose(page: Page, language: 'nl' | 'en'): Promise<void> {
  await page.evaluate((language) => {
    const button = document.createElement('button');
    button.dataset.language = language;
    document.body.append(button);
    button.click();
    button.remove();
  }, language);
  await page.waitForSelector(`html[lang=${language}]`);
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
    devices.set(logbook, device);
  }
  return device;
}

// The parts of the kit's page are pictures of their own; the page holds them all.
const toured = screens.filter(({ part }) => !part);

/** The rules of WCAG 2.1 at level AA. */
const rules: axe.RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
  resultTypes: ['violations'],
  // Some buttons show a value and are named after what they do with it.
  rules: { 'label-content-name-mismatch': { enabled: false } },
};
/** A picker's button stands for its field, and tells that a choice is required as a field does. */
const ofField = ({ id, target }: { id: string; target: unknown }): boolean =>
  id === 'aria-allowed-attr' && String(target).startsWith('#tavo-control-');

/** Texts without an English twin. */
async function stillDutch(page: Page): Promise<string[]> {
  await choose(page, 'nl');
  const dutch = new Set(await texts(page));
  expect(dutch.size).toBeGreaterThan(0);
  await choose(page, 'en');
  const missing = (await texts(page)).filter(
    (text) => (dutch.has(text) && !isSame(text)) || dutchWords.test(text),
  );
  return [...new Set(missing)];
}

/** What keeps somebody from reading or operating the page. */
async function barriers(page: Page, theme: 'light' | 'dark'): Promise<string[]> {
  await page.evaluate((theme) => {
    document.documentElement.dataset.theme = theme;
  }, theme);
  // Evaluated, not added as a script: the page's own policy stays in force.
  await page.evaluate(axe.source);
  const { violations } = await page.evaluate(
    (rules) => (globalThis as unknown as { axe: typeof axe }).axe.run(document, rules),
    rules,
  );
  return violations
    .flatMap(({ id, nodes }) => nodes.map((node) => ({ id, ...node })))
    .filter((fault) => !ofField(fault))
    .map(({ id, target, failureSummary }) => `${id}: ${target} ${failureSummary}`);
}

it.each(toured)('shows $name to everybody, in English too', async (screen) => {
  const { page } = await open(screen.logbook);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto(app.server.url + screen.path, { waitUntil: 'networkidle' });
  await screen.prepare?.(page);
  expect(await barriers(page, 'light')).toEqual([]);
  expect(await barriers(page, 'dark')).toEqual([]);
  expect(await stillDutch(page)).toEqual([]);
});
