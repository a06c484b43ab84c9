import type {
  Browser,
  BrowserContext,
  BrowserContextOptions,
  Locator,
  Page,
  Request,
} from 'playwright-core';
import {
  type AccountOptions,
  type RunningServer,
  type ServerOptions,
  startServer,
} from '../../server';
import { day } from '../../src/ground/days';
import { TrainingCore } from '../../src/logbook';
import type { Logbook } from '../../src/logbook/types';
import { TavoModules } from '../../src/modules/registry';
import { PelaDiaryCore } from '../../src/nutrition/diary/diary-core';
import { LARGEST_LOGBOOK } from '../../src/shell/record';
import { begin } from '../../src/training/plan/coach/wizard/talk-core';
import { PelaCoachCore } from '../../src/training/plan/coach-core';
import { openBrowser } from './browser';
import { moveClock, shift } from './moment';

export const PASSWORD = 'een fijn lang wachtwoord';
/** How long a page may take on a busy machine. */
export const PATIENCE = 120_000;
const phone = { viewport: { width: 390, height: 844 }, locale: 'nl-NL', isMobile: true };

/** A logbook of somebody who has answered everything that is asked at the start. */
export const settledLogbook = (more: Partial<Logbook> = {}): Logbook => ({
  ...TrainingCore.fresh(),
  modulePreferences: TavoModules.preferences(TavoModules.ids),
  intro: { welcome: true, tour: 'v2' },
  coaching: PelaCoachCore.generate(PelaCoachCore.defaults(), day()),
  tracker: { ...PelaDiaryCore.fresh(), goalSetupDone: true },
  recipePreferences: { version: 1, introduced: true, diet: 'all', exclude: [] },
  ...more,
});

/** Lengthens the notes of runs until hardly a hundred bytes more fit into the logbook. */
export function fillUp(logbook: Logbook): void {
  const size = () => Buffer.byteLength(JSON.stringify(logbook));
  const run = { date: '2026-01-05', minutes: 20, symptoms: false };
  const add = (length: number) =>
    logbook.runs.push({ ...run, id: crypto.randomUUID(), notes: 'e'.repeat(length) });
  while (LARGEST_LOGBOOK - size() > 20_000) for (let i = 0; i < 9; i++) add(1900);
  while (LARGEST_LOGBOOK - size() > 1200) add(800);
  add(LARGEST_LOGBOOK - size() - 250);
}

/** Somebody who put off the questions of the personal plan, and so follows the fixed one. */
export function fixedPlanLogbook(more: Partial<Logbook> = {}): Logbook {
  const training = begin(TrainingCore.fresh(), { diary: true, recipes: false });
  return settledLogbook({ coaching: null, onboarding: { version: 1, training }, ...more });
}

/** One browser with a page of the application: two of them are two devices. */
export interface Device {
  context: BrowserContext;
  page: Page;
  /** What went wrong on the page by itself; a journey ends with none. */
  errors: string[];
  /** Waits until the page has all it asked for and has drawn it. */
  settled(): Promise<void>;
}

export interface App {
  server: RunningServer;
  browser: Browser;
  /** A new device, on the page of the address given. */
  device(address?: string, options?: BrowserContextOptions): Promise<Device>;
  /** A new device on which an account is signed in; the account is made when it does not exist. */
  signedIn(
    email: string,
    account?: AccountOptions,
    options?: BrowserContextOptions,
  ): Promise<Device>;
  close(): Promise<void>;
}

/** Gives a wait until a page has all it asked for and has drawn it. */
function watch(page: Page): () => Promise<void> {
  const open = new Set<Request>();
  let asked = 0;
  page.on('request', (request) => {
    asked++;
    open.add(request);
  });
  page.on('requestfinished', (request) => open.delete(request));
  page.on('requestfailed', (request) => open.delete(request));
  const drawn = () =>
    page.evaluate(
      () => new Promise<void>((done) => requestAnimationFrame(() => setTimeout(() => done()))),
    );
  return async () => {
    let before: number;
    do {
      before = asked;
      // What came may ask for more as soon as it runs.
      await drawn();
      await drawn();
    } while (open.size || asked !== before);
  };
}

/** In a workout, what just appeared under the thumb takes no press: a second tap then does no harm. */
export const untilPressable = (page: {
  waitForTimeout(time: number): Promise<unknown>;
}): Promise<unknown> => page.waitForTimeout(550);

/** The servers of the applications that are open, for a test that is tried again. */
export const servers = new Set<RunningServer>();

/** The built application on a server with an empty database, and a browser. */
export async function openApp(
  options: ServerOptions = {},
  switches: readonly string[] = [],
): Promise<App> {
  const dist = process.env.JOURNEY_DIST;
  const [server, browser] = await Promise.all([
    startServer({ ...(dist && { dist }), deliver: () => {}, ...options }),
    openBrowser(switches),
  ]);
  servers.add(server);

  async function device(address = '/', settings: BrowserContextOptions = {}): Promise<Device> {
    const context = await browser.newContext({ ...phone, ...settings });
    context.setDefaultTimeout(PATIENCE);
    if (shift) await context.addInitScript(moveClock, shift);
    const page = await context.newPage();
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    const settled = watch(page);
    await page.goto(server.url + address);
    return { context, page, errors, settled };
  }

  return {
    server,
    browser,
    device,
    async signedIn(email, account = { consent: 'granted', logbook: settledLogbook() }, settings) {
      const { rows } = await server.db.query('select from auth.users where email = $1', [email]);
      if (rows.length === 0) await server.account(email, PASSWORD, account);
      const made = await device('/', settings);
      await signIn(made.page, email);
      return made;
    },
    async close() {
      await browser.close();
      servers.delete(server);
      await server.close();
    },
  };
}

/** Opens the page anew in a browser that can't draw in 3D. */
export async function without3D(page: Page): Promise<void> {
  await page.addInitScript(() => Reflect.deleteProperty(window, 'WebGL2RenderingContext'));
  await page.reload();
}

/** Fills in the sign-in form and waits for the main screen. */
export async function signIn(page: Page, email: string, password = PASSWORD): Promise<void> {
  await page.fill('#auth-email', email);
  await page.fill('#auth-password', password);
  await page.click('#auth-submit');
  await page.waitForSelector('#main:not([hidden])');
}

/** Chooses a language, wherever the page is. */
export async function speak(page: Page, language: 'nl' | 'en'): Promise<void> {
  await page.evaluate((language) => {
    const button = document.createElement('button');
    button.dataset.language = language;
    document.body.append(button);
    button.click();
    button.remove();
  }, language);
  await page.waitForSelector(`html[lang=${language}]`);
}

/** What a page's device keeps of the logbook that is in use. */
export const localLogbook = (
  page: Page,
): Promise<{ data: Logbook; revision: number; dirty: boolean }> =>
  page.evaluate(() => {
    const session = JSON.parse(localStorage.getItem('morsk-auth') ?? 'null');
    const key = session ? `morsk-v2-user-${session.user.id}` : 'morsk-v2-guest';
    return JSON.parse(localStorage.getItem(key) ?? 'null');
  });

/** Waits until the page could do without a connection. */
export const ableOffline = (page: Page): Promise<unknown> =>
  page.waitForFunction(() => navigator.serviceWorker?.controller?.state === 'activated');

/** Answers the question that is open. */
export const confirm = (page: Page): Promise<void> => page.click('.tavo-confirm .is-primary');

/** Scrolls as a finger does, past everything on the way, until an element stands in the window. */
export const scrollDownTo = (target: Locator): Promise<void> =>
  target.evaluate(async (element) => {
    const scroller = element.closest('dialog') ?? document.documentElement;
    while (element.getBoundingClientRect().top > innerHeight / 2) {
      const before = scroller.scrollTop;
      scroller.scrollBy({ top: innerHeight / 3, behavior: 'instant' });
      if (scroller.scrollTop === before) return;
      await new Promise(requestAnimationFrame);
      await new Promise(requestAnimationFrame);
    }
  });

/** How far below the top of the window an element stands once what is around it has been drawn. */
export const placeInWindow = (target: Locator): Promise<number> =>
  target.evaluate(async (element) => {
    for (let frames = 0; frames < 4; frames++) await new Promise(requestAnimationFrame);
    return Math.round(element.getBoundingClientRect().top);
  });
