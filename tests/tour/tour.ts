import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { showcasePhrases } from '../../src/kit/showcase/phrases';
import { TavoEnglish } from '../../src/language/english';
import { TrainingCore } from '../../src/logbook';
import { type App, type Device, openApp, speak } from '../support/app';
import { brokenWords, phoneWidths } from '../support/broken-words';
import { type Screen, screens } from '../support/screens';

let app: App;
const devices = new Map<object | undefined, Promise<Device>>();
let people = 0;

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

/** Every text that the language engine takes care of, or all of them where the page speaks for itself. */
const texts = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const found: string[] = [];
    const untouched = `script, style, textarea${document.body.translate ? ', [translate="no"]' : ''}`;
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

/** One device for each logbook: its screens are looked at one after another. */
function open({ logbook, furnish }: Screen): Promise<Device> {
  let device = devices.get(logbook);
  if (!device) {
    const options = { reducedMotion: 'reduce' } as const;
    const email = `tour${++people}@example.com`;
    device = logbook
      ? app.signedIn(
          email,
          { consent: 'granted', logbook: { ...TrainingCore.fresh(), ...logbook } },
          options,
        )
      : app.device('/', options);
    if (furnish)
      device = device.then(async (made) => {
        await furnish(app.server, email);
        return made;
      });
    device = device.then(async (made) => {
      await speak(made.page, 'en');
      return made;
    });
    devices.set(logbook, device);
  }
  return device;
}

// The parts of the kit's page are pictures of their own; the page holds them all.
const toured = screens.filter(({ part }) => !part);

/** The rules of WCAG 2.1 at level AA. */
const rules = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
  resultTypes: ['violations'],
  // Some buttons show a value and are named after what they do with it.
  rules: { 'label-content-name-mismatch': { enabled: false } },
} satisfies axe.RunOptions;
/** A theme changes nothing but colours. */
const ofColours = {
  runOnly: ['color-contrast'],
  resultTypes: ['violations'],
} satisfies axe.RunOptions;
/** A picker's button stands for its field, and tells that a choice is required as a field does. */
const ofField = ({ id, target }: { id: string; target: unknown }): boolean =>
  id === 'aria-allowed-attr' && String(target).startsWith('#tavo-control-');

/** Texts without an English twin. */
async function stillDutch(page: Page): Promise<string[]> {
  // Until here the page spoke English, and so did its messages.
  const told = (await page.locator('#toast').allTextContents()).filter((text) =>
    dutchWords.test(text),
  );
  await speak(page, 'nl');
  const dutch = new Set(await texts(page));
  expect(dutch.size).toBeGreaterThan(0);
  await speak(page, 'en');
  // A message keeps the language in which it was given.
  await page.evaluate(() => document.getElementById('toast')?.replaceChildren());
  const hasEngine = await page.evaluate(() => document.body.translate);
  const missing = (await texts(page)).filter(
    (text) => (hasEngine && dutch.has(text) && !isSame(text)) || dutchWords.test(text),
  );
  return [...new Set([...told, ...missing])];
}

/** What keeps somebody from reading or operating the page. */
async function barriers(
  page: Page,
  theme: 'light' | 'dark',
  rules: axe.RunOptions,
): Promise<string[]> {
  await page.evaluate((theme) => {
    document.documentElement.dataset.theme = theme;
  }, theme);
  const { violations } = await page.evaluate(
    (rules) => (globalThis as unknown as { axe: typeof axe }).axe.run(document, rules),
    rules,
  );
  return violations
    .flatMap(({ id, nodes }) => nodes.map((node) => ({ id, ...node })))
    .filter((fault) => !ofField(fault))
    .map(({ id, target, html, failureSummary }) =>
      `${id}: ${target} ${html} ${failureSummary}`.replace(/\s+/g, ' '),
    );
}

/** Words that read badly on some phone, in the language that is shown. */
async function badlyBroken(page: Page): Promise<string[]> {
  const usual = page.viewportSize()!;
  const found: string[] = [];
  for (const width of phoneWidths) {
    await page.setViewportSize({ ...usual, width });
    // What draws itself, like the body, takes its new place a moment later.
    let faults = await brokenWords(page);
    for (let again = 0; faults.length > 0 && again < 10; again++) {
      await page.waitForTimeout(100);
      faults = await brokenWords(page);
    }
    found.push(...faults.map((fault) => `${width} px: ${fault}`));
  }
  await page.setViewportSize(usual);
  return found;
}

/** Names all that was found in the first line: no more is told of a test that passes when tried again. */
const expectNone = (found: string[]): void => expect(found, found.join(' · ')).toEqual([]);

async function visit(screen: Screen): Promise<void> {
  const { page, settled } = await open(screen);
  await page.goto(app.server.url + screen.path);
  await settled();
  await screen.prepare?.(page);
  await settled();
  // Evaluated, not added as a script: the page's own policy stays in force.
  await page.evaluate(axe.source);
  expectNone(await barriers(page, 'light', rules));
  expectNone(await barriers(page, 'dark', ofColours));
  expectNone(await badlyBroken(page));
  expectNone(await stillDutch(page));
  expectNone(await badlyBroken(page));
}

/** The tour is walked in as many parts as there are files beside this one, side by side. */
const parts = readdirSync(import.meta.dirname)
  .filter((name) => name.endsWith('.test.ts'))
  .sort();

/** Walks the part of the file that asks. */
export function tour(file: string): void {
  const part = parts.indexOf(basename(file));
  beforeAll(async () => {
    app = await openApp();
  });
  afterAll(() => app?.close());
  // The accounts of the first try are gone.
  beforeEach(({ task }) => {
    if (task.result?.retryCount) devices.clear();
  });
  it.each(toured.filter((_, at) => at % parts.length === part))(
    'shows $name to everybody, in English too',
    visit,
  );
}
