import { afterAll, beforeAll, expect, test } from 'vitest';
import { type App, localLogbook, openApp, settledLogbook } from './app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app?.close());

test('the tour shows the chosen features once, on every device', async () => {
  const logbook = settledLogbook({ intro: { welcome: true } });
  const { page, errors } = await app.signedIn('nieuw@example.nl', { consent: 'granted', logbook });
  await page.waitForSelector('#app-intro[open]');
  expect(await page.locator('#app-intro .list-row').count()).toBe(5);
  await page.click('[data-intro-details]');
  await page.getByText('01 / 05').waitFor();
  expect(await page.locator('[data-intro-back]').count()).toBe(0);
  for (let step = 0; step < 4; step++) await page.click('[data-intro-next]');
  await page.getByText('05 / 05').waitFor();
  await page.click('[data-intro-back]');
  await page.getByText('04 / 05').waitFor();
  await page.keyboard.press('Escape');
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
  const classes = () => page.evaluate(() => [...document.body.classList].sort());
  await expect.poll(classes).toEqual(['home-header-photo', 'home-photo-top']);
  await page.evaluate(() => window.scrollTo({ top: 120, behavior: 'instant' }));
  await expect.poll(classes).toEqual(['home-header-photo', 'nav-stuck']);
  await page.click('#main-nav [data-view=tasks]');
  await expect.poll(classes).not.toContain('home-header-photo');
});

test('the widget is offered once, inside the Android app only', async () => {
  const { page } = await app.signedIn('android@example.nl');
  const offer = page.locator('[data-attention-item=widget]');
  await page.click('#attention-button');
  expect(await offer.count()).toBe(0);
  await page.click('#attention-center [data-dialog-leave]');
  await page.evaluate(() => {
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
