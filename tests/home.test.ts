/*
 * Drives the home screen in a browser: the tour of features, the top bar over the picture, the
 * offer of the widget and today's planned training. One app is started before the first test and
 * shared by the rest; each test signs in under a different address and works on the page it gets
 * back. The logbook handed over at sign-in decides what that account starts with. Counts are read
 * at once and don't wait, so something that does wait has to come before them.
 */
import type { Route } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { day, weekday } from '../src/ground/days';
import { PelaCoachCore } from '../src/training/plan/coach-core';
import { TavoTrainingWeek } from '../src/training/week/week-core';
import { type App, localLogbook, openApp, settledLogbook } from './support/app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
// The optional call matters when the start failed: app is then still unset, and a second error
// here would hide the first.
afterAll(() => app?.close());

test('the tour shows the chosen features once, on every device', async () => {
  const logbook = settledLogbook({ intro: { welcome: true } });
  const { page, errors } = await app.signedIn('nieuw@example.nl', { consent: 'granted', logbook });
  await page.waitForSelector('#app-intro[open]');
  expect(await page.locator('#app-intro .list-row').count()).toBe(5);
  await page.click('[data-intro-details]');
  await page.getByText('01 / 05').waitFor();
  expect(await page.locator('[data-intro-back]').count()).toBe(0);
  // Four presses lead from 01 to 05 and one back gives 04, so the tour is left before its end and
  // still has to count as seen.
  for (let step = 0; step < 4; step++) await page.click('[data-intro-next]');
  await page.getByText('05 / 05').waitFor();
  await page.click('[data-intro-back]');
  await page.getByText('04 / 05').waitFor();
  await page.keyboard.press('Escape');
  // A closed dialog is in the page but not visible, so the wait asks for attached; the default,
  // visible, would never come true.
  await page.waitForSelector('#app-intro:not([open])', { state: 'attached' });
  await expect
    .poll(async () => (await localLogbook(page)).data.intro)
    .toEqual({ welcome: true, tour: 'v2' });

  // Its own button shows it again.
  await page.click('#cloud-status');
  await page.fill('#settings-search', 'rondleiding');
  await page.locator('[data-show-intro]').first().click();
  await page.getByText('Alles staat voor je klaar.').waitFor();
  expect(errors).toEqual([]);
});

test('the top bar lies on the picture of Home until that is out of sight', async () => {
  const { page } = await app.signedIn('foto@example.nl');
  // Sorted, so the comparison doesn't depend on which class was added first. The exact lists below
  // also fail on a class too many.
  const classes = () => page.evaluate(() => [...document.body.classList].sort());
  await expect.poll(classes).toEqual(['home-header-photo', 'home-photo-top']);
  await page.evaluate(() => window.scrollTo({ top: 120, behavior: 'instant' }));
  await expect.poll(classes).toEqual(['home-header-photo', 'nav-stuck']);
  await page.click('#main-nav [data-view=tasks]');
  await expect.poll(classes).not.toContain('home-header-photo');

  // A warning that comes by itself takes the place above it.
  await page.click('#main-nav [data-view=home]');
  await expect.poll(classes).toContain('home-header-photo');
  // Refusing both the save and the token request leaves the glass poured below no way to the
  // account, so the warning has to come by itself. Both routes must stand before that press.
  const refuse = (status: number) => (route: Route) => route.fulfill({ status, json: {} });
  await page.route('**/rpc/save_morsk_logbook*', refuse(401));
  await page.route('**/auth/v1/token**', refuse(400));
  await page.click('[data-dashboard-water]');
  await page.locator('.pours button').first().click();
  await page.waitForSelector('#storage-warning:not([hidden])');
  expect(await classes()).not.toContain('home-header-photo');
});

test('the widget is offered once, inside the Android app only', async () => {
  const { page } = await app.signedIn('android@example.nl');
  const offer = page.locator('[data-attention-item=widget]');
  await page.click('#attention-button');
  expect(await offer.count()).toBe(0);
  await page.click('#attention-center [data-dialog-leave]');
  await page.evaluate(() => {
    // A refused pin has to end in the written instruction. After that the offer is gone, although
    // no widget was placed.
    const refusing = () => Promise.reject(new Error(''));
    Object.assign(globalThis, { PelaNative: { platform: 'android', pinWidget: refusing } });
  });
  await page.click('#attention-button');
  await offer.getByText('Bekijken').click();
  await page.click('[data-widget-add]');
  await page.getByText('Houd je startscherm ingedrukt').waitFor();
  await page.click('#attention-button');
  expect(await offer.count()).toBe(0);
});

test("today's training stands among what is planned, and begins from there", async () => {
  // Fixing A to the weekday of today makes it due on whatever day the test runs.
  const fixed = [{ task: 'A', weekday: weekday(day()) }];
  const intake = {
    ...PelaCoachCore.defaults(),
    weekPreferences: { ...TavoTrainingWeek.defaults(), fixed },
  };
  const logbook = settledLogbook({
    coaching: PelaCoachCore.generate(intake, day()),
    trainingPreferences: { checkIn: false },
  });
  const { page } = await app.signedIn('vandaag@example.nl', { consent: 'granted', logbook });
  await page.click('.home-planned [data-todo=A]');
  await page.waitForSelector('.workout-head');
});
