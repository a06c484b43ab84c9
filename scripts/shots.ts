// Photographs the screens into shots/: on a phone and a desktop, light and dark, Dutch and English.
//   npm run shots                    every screen in every way
//   npm run shots -- kit home        only these screens
//   npm run shots -- kit --quick     only on a phone, light and Dutch, and dark and English
//   npm run shots -- kit --webkit    in Safari's engine, or with --firefox
import { mkdir, rm } from 'node:fs/promises';
import { resolve } from 'node:path';
import type { Page } from 'playwright-core';
import { build } from 'vite';
import { startServer } from '../server';
import { TrainingCore } from '../src/logbook';
import { PASSWORD, PATIENCE, signIn } from '../tests/support/app';
import { openBrowser } from '../tests/support/browser';
import { EnginePage, engines } from '../tests/support/engines';
import { type Screen, screens } from '../tests/support/screens';

const devices = {
  'phone-360': { width: 360, height: 740 },
  'phone-390': { width: 390, height: 844 },
  desktop: { width: 1280, height: 800 },
};
const folder = 'shots';

const words = process.argv.slice(2);
const quick = words.includes('--quick');
const engine = engines.find((name) => words.includes(`--${name}`));
const wanted = words.filter((word) => !word.startsWith('--'));
const chosen = screens.filter(({ name }) => !wanted.length || wanted.includes(name));
if (!chosen.length) {
  throw new Error(`No such screen. There are: ${screens.map(({ name }) => name).join(', ')}`);
}

const ways = Object.entries(devices).flatMap(([device, viewport]) =>
  (['light', 'dark'] as const).flatMap((theme) =>
    ['nl', 'en'].map((language) => ({ device, viewport, theme, language })),
  ),
);
const shown = quick
  ? ways.filter(
      ({ device, theme, language }) =>
        device === 'phone-390' && (theme === 'light') === (language === 'nl'),
    )
  : ways;

// A folder of its own: another build beside this one changes nothing here.
const dist = resolve(`.cache/shots-${process.pid}`);
await build({ mode: 'development', logLevel: 'error', build: { outDir: dist, emptyOutDir: true } });
await mkdir(folder, { recursive: true });
const [server, browser] = await Promise.all([
  startServer({ dist, deliver: () => {} }),
  openBrowser(),
]);

const sessions = new Map<object, Promise<Record<string, string>>>();

/** What a device keeps once an account with this logbook has signed in; done once for all ways. */
async function session(
  logbook: object,
  furnish: Screen['furnish'],
): Promise<Record<string, string>> {
  const email = `foto${sessions.size}@example.com`;
  await server.account(email, PASSWORD, {
    consent: 'granted',
    logbook: { ...TrainingCore.fresh(), ...logbook },
  });
  await furnish?.(server, email);
  const context = await browser.newContext();
  const page = await context.newPage();
  await page.goto(server.url);
  await signIn(page, email);
  const state = await page.evaluate(() => ({ ...localStorage }));
  await context.close();
  return state;
}

/** A device that remembers this, with its page on an address of the application. */
async function device(
  { device, viewport }: (typeof ways)[number],
  kept: Record<string, string>,
): Promise<{ page: Page; close(): Promise<void> }> {
  const remember = (kept: Record<string, string>) => {
    for (const [key, value] of Object.entries(kept)) localStorage.setItem(key, value);
  };
  if (engine) {
    const page = await EnginePage.open(engine);
    await page.setViewportSize(viewport);
    await page.goto(`${server.url}/theme.js`);
    await page.evaluate(remember, kept);
    return { page: page as unknown as Page, close: () => page.close() };
  }
  const context = await browser.newContext({
    viewport,
    deviceScaleFactor: device === 'desktop' ? 1 : 2,
    hasTouch: device !== 'desktop',
    isMobile: device !== 'desktop',
    reducedMotion: 'reduce',
  });
  context.setDefaultTimeout(PATIENCE);
  const page = await context.newPage();
  await page.goto(`${server.url}/theme.js`);
  await page.evaluate(remember, kept);
  return { page, close: () => context.close() };
}

async function photograph(
  { name, path: address, logbook, furnish, prepare, window, part }: Screen,
  way: (typeof ways)[number],
): Promise<void> {
  const { viewport, theme, language } = way;
  if (logbook && !sessions.has(logbook)) sessions.set(logbook, session(logbook, furnish));
  const kept = logbook && (await sessions.get(logbook));
  const { page, close } = await device(way, {
    ...kept,
    'tavomi-theme': theme,
    'tavomi-language': language,
  });
  try {
    if (!engine) page.on('pageerror', (error) => console.error(`${name}: ${error.message}`));
    await page.goto(server.url + address, { waitUntil: 'networkidle' });
    if (logbook && !address.includes('.html')) await page.waitForSelector('#main:not([hidden])');
    await prepare?.(page);
    await page.evaluate(() => document.fonts.ready.then(() => {}));
    if (!window) {
      // A window as tall as the page puts what is fixed at its edge where it belongs.
      const height = await page.evaluate(() => document.documentElement.scrollHeight);
      await page.setViewportSize({ ...viewport, height: Math.max(height, viewport.height) });
    }
    // Pictures further down only load once the window reaches them.
    await page.evaluate(async () => {
      const reached = [...document.images].filter(
        (image) => image.checkVisibility() && image.getBoundingClientRect().top < innerHeight,
      );
      // Safari never fetches those that a long list skips.
      const enough = new Promise((done) => setTimeout(done, 10_000));
      await Promise.race([
        enough,
        Promise.all(reached.map((image) => image.decode().catch(() => {}))),
      ]);
    });
    const path = `${folder}/${name}-${way.device}-${theme}-${language}${engine ? `-${engine}` : ''}.png`;
    if (part) await page.locator(part).screenshot({ path });
    else await page.screenshot({ path });
  } finally {
    await close();
  }
}

try {
  const jobs = chosen.flatMap((screen) => shown.map((way) => ({ screen, way })));
  const worker = async () => {
    for (let job = jobs.shift(); job; job = jobs.shift())
      await photograph(job.screen, job.way).catch((error) => {
        // Some screens are prepared with what only Playwright's own browser can.
        console.error(`No picture of ${job!.screen.name}: ${error.message}`);
        process.exitCode = 1;
      });
  };
  await Promise.all([worker(), worker(), worker()]);
  console.log(`The pictures are in ${folder}/.`);
} finally {
  await browser.close();
  await server.close();
  await rm(dist, { recursive: true, force: true });
}
