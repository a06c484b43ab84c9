// What a tap costs with a year of everything: going to another screen, and each question of the coach.
// Counted is the time until the answer is painted, on a processor that is slowed down: the machine has
// to be quiet.
import type { CDPSession, Page } from 'playwright-core';
import type { Logbook } from '../../src/logbook/types';
import { PASSWORD, signIn } from '../../tests/support/app';
import { years } from '../../tests/support/years';
import { openMeasured, SLOWER } from './measured';

const TIMES = 7;
const COACHED = 5;

const { server, browser, close } = await openMeasured();

/** Runs in the page: presses, and tells how many milliseconds it takes until the answer is painted. */
const press = (wanted: string): Promise<number> =>
  new Promise((done) => {
    const start = performance.now();
    const button = document.querySelector<HTMLElement>(wanted);
    // Not every screen has a button on every other one.
    if (button) button.click();
    else dispatchEvent(new CustomEvent('tavomi-open-module', { detail: wanted }));
    // Before what the page itself left for after this frame.
    requestAnimationFrame(
      () =>
        void scheduler.postTask(() => done(performance.now() - start), {
          priority: 'user-blocking',
        }),
    );
  });

/** Nothing that an earlier press left for later may count for this one. */
const calm = (): Promise<void> =>
  new Promise((done) => setTimeout(() => requestIdleCallback(() => done()), 400));

const found = new Map<string, number[]>();

async function measure(page: Page, devtools: CDPSession, name: string, wanted: string) {
  await page.evaluate(calm);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const cost = await page.evaluate(press, wanted);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  found.set(name, [...(found.get(name) ?? []), cost]);
}

async function screens(page: Page, devtools: CDPSession): Promise<void> {
  const names = [
    'diary',
    'home',
    'training',
    'home',
    'progress',
    'snacks',
    'agenda',
    'data',
    'home',
  ];
  // The first visit fetches what belongs to a screen.
  for (let time = -1; time < TIMES; time++) {
    for (const name of names) {
      if (time >= 0) await measure(page, devtools, `to ${name}`, name);
      else {
        await page.evaluate(press, name);
        await page.waitForSelector(`#view-${name}:not([hidden]) > *`);
      }
    }
  }
}

const stageOf = (page: Page) => page.getAttribute('#coach-dialog', 'data-journey-stage');

/** Answers what has no answer yet, then agrees to what is proposed, up to the overview. */
async function coach(page: Page, devtools: CDPSession): Promise<void> {
  await page.waitForSelector('#coach-wizard');
  const next = '.coach-foot .is-primary';
  for (let stage = await stageOf(page); stage !== '6'; stage = await stageOf(page)) {
    if (stage === '0-0') await page.locator('.reply', { hasText: 'Sterker worden' }).click();
    if (await page.getByLabel('Leeftijd').isVisible()) {
      await page.locator('.reply', { hasText: 'Vrouw' }).first().click();
      await page.getByLabel('Leeftijd').fill('34');
    }
    await measure(page, devtools, `coach, on from question ${stage}`, next);
    if ((await stageOf(page)) === stage) throw new Error(`The coach stays at question ${stage}`);
  }
  for (let stage = await stageOf(page); stage !== '0-0'; stage = await stageOf(page))
    await measure(page, devtools, `coach, back from question ${stage}`, '[data-coach-prev]');
}

/** A page on which somebody with a year of history is signed in, and its developer tools. */
async function open(email: string, more: Partial<Logbook>): Promise<[Page, CDPSession]> {
  const logbook = { ...years(365), ...more };
  await server.account(email, PASSWORD, { consent: 'granted', logbook });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(server.url);
  await signIn(page, email);
  const devtools = await context.newCDPSession(page);
  return [page, devtools];
}

try {
  await screens(...(await open('schermen@example.com', {})));
  for (let time = 0; time < COACHED; time++)
    await coach(...(await open(`coach-${time}@example.com`, { coaching: null })));
  console.log(`from a press to its painted answer, on a processor ${SLOWER} times slower:`);
  for (const [name, costs] of found) {
    costs.sort((one, other) => one - other);
    const [middle, most] = [costs[costs.length >> 1]!, costs.at(-1)!].map(Math.round);
    console.log(`${name.padEnd(34)} ${middle} ms, at most ${most}`);
  }
} finally {
  await close();
}
