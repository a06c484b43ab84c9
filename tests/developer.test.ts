/*
 * Checks that twelve taps on the brand open a dialog for filling an account with sample data, and
 * that removing the samples gives back the logbook as it was. One app is opened for the file and
 * closed at the end. The logbook is read before, during and after the filling, and the last
 * reading is compared with the first.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type App, localLogbook, openApp, settledLogbook } from './support/app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
// The question mark covers an app that failed to open: closing would otherwise throw as well and
// add a second error.
afterAll(() => app?.close());

test('twelve taps fill an account with a made-up year, and nothing of it stays', async () => {
  const { page, errors, settled } = await app.signedIn('bouwer@example.nl', {
    consent: 'granted',
    logbook: settledLogbook({ weights: [{ date: '2026-01-05', kg: 81 }] }),
  });
  await settled();
  const before = (await localLogbook(page)).data;

  const brand = page.locator('.topbar .brand');
  await page.goto(`${app.server.url}/?view=data`);
  await settled();
  // In one go: on a busy machine the pause between two real ones may be too long.
  const tap = (times: number) =>
    brand.evaluate((element, times) => {
      for (let tap = 0; tap < times; tap++) (element as HTMLElement).click();
    }, times);
  // One tap short of the twelve that are needed. The view stays on the settings, so the brand
  // doesn't lead to Home from there, as it does from the progress view further down.
  await tap(11);
  expect(await page.locator('#dev-dialog[open]').count()).toBe(0);
  expect(await page.getAttribute('body', 'data-view')).toBe('data');
  // A new page has forgotten them: else one press of the brand later on would be the twelfth.
  await page.reload();
  await settled();
  await tap(12);
  await page.waitForSelector('#dev-dialog[open]');
  expect(await page.locator('[data-dev-remove]').count()).toBe(0);

  await page.click('#dev-form [type=submit]');
  // The preview writes the number with a Dutch thousands point; the stored list below holds the
  // same 1460 entries.
  await page.locator('#dev-preview', { hasText: '1.460' }).waitFor();
  await page.click('[data-dev-apply]');
  await page.waitForSelector('.dev-banner');
  const filled = (await localLogbook(page)).data;
  expect(filled.tracker.entries).toHaveLength(1460);
  expect(filled.coaching).toEqual(before.coaching);

  await brand.click();
  expect(await page.getAttribute('body', 'data-view')).toBe('data');
  await page.click('#main-nav [data-view=progress]');
  await page.locator('[data-progress-id=strength] .chart-line').first().waitFor();
  await brand.click();
  await page.waitForSelector('body[data-view=home]');

  await page.click('[data-dev-open]');
  await page.click('[data-dev-remove]');
  await page.waitForSelector('.dev-banner', { state: 'detached' });
  // Rewards are taken out on both sides because they are judged separately, by what has been seen.
  // The rest has to be equal field by field.
  const { rewards, ...left } = (await localLogbook(page)).data;
  const { rewards: _, ...own } = before;
  expect(left).toEqual(own);
  // What the samples earned is still to be earned.
  expect(rewards?.seen).toEqual([]);
  expect(errors).toEqual([]);
});
