/*
 * Follows somebody through the charts in a browser: reading values, hiding a chart and bringing it
 * back, going from the small one on Home to the large one, and switching language further down the
 * page. The tests share one app but sign in with an account and a logbook of their own, so what
 * one hides doesn't touch another. Where a choice has to last, the local logbook is read as well
 * as the screen.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { addDays, day } from '../src/ground/days';
import {
  type App,
  confirm,
  localLogbook,
  openApp,
  placeInWindow,
  scrollDownTo,
  settledLogbook,
  speak,
} from './support/app';
import { years } from './support/years';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app?.close());

test('somebody reads their weight over time, and puts it out of sight', async () => {
  const today = day();
  // The weights fall on 28 days ago, 14 days ago and today: 14 × 0 − 28, 14 × 1 − 28 and 14 × 2 −
  // 28. From 80 to 78 gives the "2 kg lichter" below.
  const logbook = settledLogbook({
    profile: {
      startDate: addDays(today, -40),
      startWeight: null,
      milestones: [{ date: addDays(today, 30), kg: 75 }],
    },
    weights: [80, 79, 78].map((kg, week) => ({ date: addDays(today, 14 * week - 28), kg })),
  });
  const { page, errors } = await app.signedIn('lijn@example.nl', { consent: 'granted', logbook });
  await page.click('#main-nav [data-view=progress]');
  await page.getByText('2 kg lichter').waitFor();

  const plot = page.locator('[data-chart=progress-weight]');
  const value = () => plot.getAttribute('aria-valuetext');
  // The chart starts at the latest value, so one step to the left is the middle one, 79.
  expect(await value()).toContain('78 kg');
  await plot.press('ArrowLeft');
  expect(await value()).toContain('79 kg');
  const { width } = (await plot.boundingBox())!;
  // A position as a share of the width holds at any chart size; 13% from the left is nearest to
  // the first weight.
  await plot.click({ position: { x: width * 0.13, y: 60 } });
  expect(await value()).toContain('80 kg');

  await page.click('[data-progress-tab=measurements]');
  expect(await page.locator('[data-edit-weight]').count()).toBe(3);

  // A wrong old measurement goes while today's is being entered.
  await page.click('[data-add-weight=body]');
  await page.fill('#weight-kg', '77,4');
  await page.click('#all-measurements > summary');
  await page.locator('#all-measurements [data-delete-weight]').last().click();
  await confirm(page);
  await expect.poll(() => page.locator('#all-measurements [data-delete-weight]').count()).toBe(2);
  // Deleting redraws the list, and that must not wipe what was typed but not saved.
  expect(await page.inputValue('#weight-kg')).toBe('77,4');
  await page.click('#weight-dialog [data-dialog-leave]');
  await page.click('.progress-tabs [data-progress-tab=overview]');

  await page.click('#view-progress [data-chart-hide=weight]');
  await plot.waitFor({ state: 'detached' });
  expect(await page.locator('.progress-lead').textContent()).not.toContain('kg');
  expect((await localLogbook(page)).data.chartPreferences).toEqual({ hidden: ['weight'] });
  // Hidden is out of the way, not gone.
  await page.click('[data-chart-view=weight]');
  await plot.waitFor();
  await page.click('[data-chart-show=weight]');
  await page.locator('[data-hidden-chart]').waitFor({ state: 'detached' });
  await plot.waitFor();
  expect(errors).toEqual([]);
});

test('a small chart on Home leads to the large one, and can be put away there', async () => {
  const today = day();
  // What the logbook needs besides an `id` and a distance, which are added where the run is used.
  const run = { date: today, minutes: 30, notes: '', symptoms: false };
  const logbook = settledLogbook({
    weights: [{ date: today, kg: 80 }],
    runs: [{ ...run, id: 'run', distanceKm: 5 }],
  });
  const { page, errors } = await app.signedIn('klein@example.nl', { consent: 'granted', logbook });
  const charts = page.locator('#home-charts');
  // Further than the page is long, so the browser stops at the bottom. `instant` avoids a smooth
  // scroll that is still moving when the test goes on.
  const down = () => page.evaluate(() => scrollTo({ top: 99_999, behavior: 'instant' }));
  await down();
  await charts.getByText('Je eerste week is het startpunt').first().waitFor();
  expect(await charts.locator('.home-chart').count()).toBe(2);
  await charts.locator('[data-progress-chart=running]').click();
  // Waits for the heading to have focus, so the link has to lead to this chart and not merely to
  // the screen.
  await page.locator('#view-progress [data-progress-id=running] h2:focus').waitFor();

  await page.click('#main-nav [data-view=home]');
  await down();
  await charts.locator('[data-chart-hide=running]').click();
  await charts.locator('[data-progress-chart=running]').waitFor({ state: 'detached' });
  await charts.getByText('onderaan Voortgang').waitFor();
  expect((await localLogbook(page)).data.chartPreferences).toEqual({ hidden: ['running'] });
  expect(errors).toEqual([]);
});

test('a chart further down keeps its place when the screen is drawn anew', async () => {
  const { page, errors } = await app.signedIn('jaar@example.nl', {
    consent: 'granted',
    logbook: years(365),
  });
  await page.click('#main-nav [data-view=progress]');
  const chart = page.locator('[data-progress-id=swimming]');
  await scrollDownTo(chart);
  // Measured after scrolling and compared exactly at the end, so a shift of even one pixel fails.
  const place = await placeInWindow(chart);
  // There and back, because English takes a line more here and there.
  await speak(page, 'en');
  await speak(page, 'nl');
  expect(await placeInWindow(chart)).toBe(place);
  expect(errors).toEqual([]);
});
