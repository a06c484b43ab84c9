/*
 * Follows a dish from its recipe page through cooking mode, its timers and the reminder
 * afterwards, in a browser page against one app and one push service that the tests share. Each
 * test signs in under its own address, so their logbooks do not mix. Where hours or minutes have
 * to pass, the page's clock is installed and moved forward. The push test lets real time run and
 * uses timers of a few seconds, because the alarm has to come while no page is open.
 */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Browser, openPushService, type PushService } from '../server/test-push';
import { type App, localLogbook, openApp, PATIENCE, speak } from './support/app';

let app: App;
let service: PushService;
beforeAll(async () => {
  // The push service goes first, since the app needs its address when it opens.
  service = await openPushService();
  app = await openApp({ pushService: service.address });
});
afterAll(async () => {
  // The question marks matter when the setup failed halfway: what did open is still closed, and
  // the first error is not buried under a second one.
  await app?.close();
  service?.close();
});

/** Its second step names one timer of four minutes. */
const DISH = 'meal-pasta-kip';

/** Starts cooking on the page of a recipe. */
async function startCooking(page: Page, recipe = DISH): Promise<void> {
  await page.goto(`${app.server.url}/?view=snacks&snack=${recipe}`);
  await page.click('[data-cook-start]');
}

/**
 * `minutes` is text as a user types it, with a decimal comma: '7,5' is seven and a half minutes. A
 * timer added this way runs at once.
 */
async function addTimer(page: Page, name: string, minutes: string): Promise<void> {
  await page.click('[data-cook-custom-toggle]');
  await page.fill('[name=timerName]', name);
  await page.fill('[name=minutes]', minutes);
  await page.click('[data-cook-custom] [type=submit]');
  await timer(page, name).waitFor();
}

/**
 * Matches on a part of the text, so a name must occur in one timer only.
 */
const timer = (page: Page, name: string) => page.locator('.cook-timer', { hasText: name });
const time = (page: Page, name: string) => timer(page, name).locator('[data-cook-time]');
const seconds = async (page: Page, name: string) => {
  // '11:58' gives 11 * 60 + 58 = 718. A finished timer reads 'Klaar' and would give NaN, so use
  // this only while the time is still counting.
  const [minutes = 0, rest = 0] = (await time(page, name).innerText()).split(':').map(Number);
  return minutes * 60 + rest;
};

test('two dishes cook at once, with five timers through a reload, a sleep and a second tab', async () => {
  const { page, context, errors } = await app.signedIn('kok@example.nl');
  // The reload after this lets the app start with the installed clock, which can then be moved at
  // will.
  await page.clock.install();
  await page.reload();
  await page.waitForSelector('#main:not([hidden])');
  await startCooking(page);
  await page.waitForSelector('#cooking-mode[open]');
  await page.locator('#cooking-mode summary').click();
  expect(await page.locator('.cook-fold li').allInnerTexts()).toContain('300 g broccoli');
  await page.click('.cook-next');
  await timer(page, 'minuten meekoken').getByText('Start').click();
  await addTimer(page, 'Rijst', '12');
  await addTimer(page, 'Eieren', '7,5');
  await addTimer(page, 'Soep', '30');
  await addTimer(page, 'Brood', '5');

  await page.reload();
  await page.click('#live-chip button');
  await page.click('[data-attention-act="session-cooking:open"]');
  // One timer from the recipe and four added by hand, all still running after the reload.
  await expect.poll(() => page.locator('.cook-timer.is-running').count()).toBe(5);
  expect(await seconds(page, 'Rijst')).toBeGreaterThan(600);

  // A tab beside it sees what happens here.
  const other = await context.newPage();
  await other.goto(app.server.url);
  await other.waitForSelector('#live-chip button');
  await timer(page, 'Brood').getByText('Stoppen').click();
  // Stopping puts the timer back at its full five minutes, so it can be told apart from one that
  // has run out.
  expect(await time(page, 'Brood').innerText()).toBe('05:00');

  // The computer sleeps for ten minutes.
  await page.clock.fastForward('10:00');
  await expect.poll(() => time(page, 'Eieren').innerText()).toBe('Klaar');
  await expect.poll(() => time(page, 'minuten meekoken').innerText()).toBe('Klaar');
  expect(await time(page, 'Brood').innerText()).toBe('05:00');
  // Of the twelve minutes at most two are left, or 120 seconds; the rest is slack. The timers of
  // four and seven and a half minutes are over.
  expect(await seconds(page, 'Rijst')).toBeLessThan(125);
  expect(await page.locator('#toast').innerText()).not.toContain('Brood');

  await page.click('[data-cook-stop]');
  // The timers have buttons with the same word, so the last one is taken, which is the
  // confirmation.
  await page.getByRole('button', { name: 'Stoppen' }).last().click();
  // A closed dialog is in the page but not visible, so waiting for visibility would never end.
  await page.waitForSelector('#cooking-mode:not([open])', { state: 'attached' });
  await other.waitForSelector('#live-chip', { state: 'hidden' });
  expect(errors).toEqual([]);
  await context.close();
});

test('an alarm comes while the page is closed, and never for a timer that was stopped', async () => {
  const browser = new Browser('telefoon');
  const { page, context } = await app.signedIn('push@example.nl');
  await context.grantPermissions(['notifications'], { origin: app.server.url });
  // Runs before the app's own scripts on each page load in this context, hence the reload. The
  // page then presents the keys of the test's `Browser`, which is how `browser.read` can open the
  // message later.
  await context.addInitScript((keys) => {
    const subscription = { toJSON: () => keys, endpoint: keys.endpoint } as never;
    PushManager.prototype.getSubscription = async () => subscription;
    PushManager.prototype.subscribe = async () => subscription;
  }, browser.subscription);
  await page.reload();
  await page.waitForSelector('#main:not([hidden])');
  await startCooking(page);
  // Six seconds, against twelve for the tea. Had stopping it not worked, its alarm would have come
  // first.
  await addTimer(page, 'Gestopt', '0,1');
  await timer(page, 'Gestopt').getByText('Stoppen').click();
  await addTimer(page, 'Thee', '0,2');
  const waiting = () => app.server.db.query('select title, body from public.morsk_timer_pushes');
  // The server must hold the tea alone before the page closes, because from then on nothing but
  // the server can raise the alarm.
  await expect
    .poll(async () => (await waiting()).rows, { timeout: PATIENCE })
    .toEqual([{ title: 'Kookwekker klaar', body: 'Thee' }]);
  await page.close();

  await expect.poll(() => service.deliveries.length, { timeout: PATIENCE }).toBe(1);
  const message = browser.read(service.deliveries[0]!.message);
  expect(message).toMatchObject({ type: 'cooking-timer', body: 'Thee' });

  // A tap on it leads back to the pan.
  const { timerId } = message as { timerId: string };
  const back = await context.newPage();
  await back.goto(`${app.server.url}/?resume=cooking:${encodeURIComponent(timerId)}&view=tasks`);
  await back.waitForSelector('#cooking-mode[open]');
  // The part that reopens the timer is used once and then taken out of the address, while the view
  // remains.
  expect(new URL(back.url()).search).toBe('?view=tasks');
  await expect.poll(() => time(back, 'Thee').innerText()).toBe('Klaar');
  await context.close();
});

test('a dish that is ready reminds of its portion two hours later', async () => {
  const { page, context, errors } = await app.signedIn('eter@example.nl');
  await page.clock.install();
  await page.reload();
  await page.waitForSelector('#main:not([hidden])');
  await startCooking(page);
  // Leaving does not stop the dish. That is why starting the second one first asks whether it may
  // replace the first.
  await page.click('.cook-leave');
  await startCooking(page, 'meal-breakfast-overnight-oats-appel-kaneel');
  await page.getByText('Er loopt al een kookmoment').waitFor();
  await page.click('[data-cook-guard=replace]');
  await page.getByText('Stap 1 van 3').waitFor();
  await page.click('.cook-next');
  await page.click('.cook-next');
  await page.click('[data-cook-finish]');
  await page.click('[data-cooking-save=later]');
  await page.getByText('Herinnering bewaard voor over 2 uur.').waitFor();
  const { cooking } = (await localLogbook(page)).data.tracker;
  expect(cooking!.events).toMatchObject([{ remind: true, dismissed: false }]);

  expect(await page.locator('#cooking-reminder-card').count()).toBe(0);
  // One minute past the two hours, while the check just before shows that the reminder does not
  // come early.
  await page.clock.fastForward('02:01:00');
  await page.locator('#cooking-reminder-card', { hasText: 'Overnight oats' }).waitFor();
  await page.click('[data-cooking-log]');
  await page.locator('#diary-entry-form [type=submit]').click();
  await page.waitForSelector('#cooking-reminder-card', { state: 'detached' });
  const { tracker } = (await localLogbook(page)).data;
  // The diary entry points back to the cooking event by its id, and logging the portion makes the
  // reminder go away.
  expect(tracker.entries).toMatchObject([{ cookId: cooking!.events[0]!.id, quantity: 1 }]);
  expect(errors).toEqual([]);
  await context.close();
});

test('a dish speaks the language of the moment, whichever it was begun in', async () => {
  const { page } = await app.signedIn('tweetalig@example.nl');
  const words = async () => (await page.locator('.cook-fold').allInnerTexts()).join();
  // The `s` flag lets the dots run across line breaks, so the persons and ingredients must appear
  // in this order but may have others between them.
  const dutch = /2 volwassenen.*2 teentjes knoflook.*2 tl olijfolie/s;
  const english = /2 adults.*2 cloves garlic.*2 tsp olive oil/s;
  for (const begun of ['nl', 'en'] as const) {
    await speak(page, begun);
    await startCooking(page);
    await page.click('.cook-fold > summary');
    for (const language of ['nl', 'en'] as const) {
      await speak(page, language);
      await expect.poll(words).toMatch(language === 'nl' ? dutch : english);
    }
    // Ends the dish, so that the next round starts a fresh one in the other language instead of
    // meeting the question about a dish under way.
    await page.click('[data-cook-stop]');
    await page.click('.tavo-confirm .is-primary');
  }
});
