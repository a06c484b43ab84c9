/*
 * Follows the body figure in a real browser, once drawn in 3D and once as a still picture. Both
 * tests start from the same three measurements and differ in whether the figure was already
 * switched on. They read the view from the canvas's accessible value, because its pixels say
 * little about which side is shown.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { addDays, day } from '../src/ground/days';
import {
  type App,
  ableOffline,
  localLogbook,
  openApp,
  settledLogbook,
  without3D,
} from './support/app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app?.close());

/**
 * Three measurements, 60 and 30 days ago and today. The middle one has neither chest nor fat, so
 * the page has to cope with a gap. The figure is off and no model is chosen, which is why the
 * first test meets the offer form.
 */
const measured = (today = day()) =>
  settledLogbook({
    bodyProgress: {
      version: 1,
      enabled: false,
      model: null,
      height: 178,
      measurements: [
        { date: addDays(today, -60), values: { waist: 98, chest: 106 }, fat: 28 },
        { date: addDays(today, -30), values: { waist: 95 } },
        { date: today, values: { waist: 91, chest: 104 }, fat: 24 },
      ],
    },
  });

test('somebody sees their measurements on a figure, turns it, and puts it away', async () => {
  const { page, errors, context } = await app.signedIn('lijf@example.nl', {
    consent: 'granted',
    logbook: measured(),
  });
  await page.click('#main-nav [data-view=progress]');
  await page.click('.progress-tabs [data-progress-tab=body]');
  await page.click('[data-view=body].is-primary');
  await page.selectOption('#body-offer-model', 'male');
  await page.click('#body-offer-form [type=submit]');

  const figure = page.locator('.body-host > canvas');
  await figure.waitFor();
  const view = () => figure.getAttribute('aria-valuetext');
  expect(await view()).toBe('van voren');
  // The figure turns by keyboard as well; six presses bring the left side forward.
  for (let turn = 0; turn < 6; turn++) await figure.press('ArrowRight');
  await expect.poll(view).toBe('linkerkant');

  const waist = page.locator('[data-body-card=waist] .figure');
  expect(await waist.textContent()).toContain('91');
  const slider = page.locator('.body-timeline input');
  // The slider counts measurements from 0, so 0.4 lies between the first and the second. The date
  // says so, while the waist stays at the measured 98 and is not blended to 96.8.
  await slider.fill('0.4');
  expect(await page.locator('[data-body-out=date]').textContent()).toBe('Overgang tussen metingen');
  expect(await waist.textContent()).toContain('98');
  await page.click('[data-body-act=play]');
  // Playing runs on to 2, the last of three measurements.
  await expect.poll(() => slider.inputValue()).toBe('2');

  await page.click('[data-body-act=points]');
  // A point on the figure selects the card that belongs to it.
  await page.click('.body-point[data-body-point=waist]');
  await page.waitForSelector('[data-body-card=waist].is-selected');

  // Once seen, it is there without a connection too.
  await ableOffline(page);
  await page.reload();
  await figure.waitFor();
  await context.setOffline(true);
  // With the connection gone, this reload has to draw the figure from what the browser kept.
  await page.reload();
  await figure.waitFor();
  await context.setOffline(false);

  await page.click('[data-body-hide]');
  await page.waitForSelector('[data-body-show]');
  expect(await figure.count()).toBe(0);
  const { data } = await localLogbook(page);
  // Putting the figure away also hides the offer, but the chosen model and all three measurements
  // stay in the logbook.
  expect(data.bodyProgress).toMatchObject({ enabled: false, offerHidden: true, model: 'male' });
  expect(data.bodyProgress?.measurements).toHaveLength(3);
  expect(errors).toEqual([]);
});

test('where a browser has no 3D a still figure stands beside the measurements', async () => {
  const logbook = measured();
  // Already switched on with a model, so this test passes over the offer form.
  const own = { ...logbook.bodyProgress!, enabled: true, model: 'female' as const };
  const { page, errors } = await app.signedIn('plat@example.nl', {
    consent: 'granted',
    logbook: { ...logbook, bodyProgress: own },
  });
  // Done before the body page is opened, so that its canvas starts without 3D.
  await without3D(page);
  await page.click('#main-nav [data-view=progress]');
  await page.click('.progress-tabs [data-progress-tab=body]');
  await page.click('[data-view=body].is-primary');
  await page.getByText('Je ziet een stilstaand beeld').waitFor();
  const figure = page.locator('.body-host > canvas');
  const drawn = () =>
    figure.evaluate((canvas: HTMLCanvasElement) => {
      // A canvas that already has a 3D context gives null here, so this reading also shows that
      // the still picture is drawn in 2D.
      const { data } = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);
      // Each pixel takes four bytes, the last being its opacity. The result is the share of pixels
      // that are not fully transparent: on 100 by 100 pixels, 0.08 means 800 of 10,000.
      return data.filter((value, at) => at % 4 === 3 && value > 0).length / (data.length / 4);
    });
  expect(await drawn()).toBeGreaterThan(0.08);
  await page.click('[data-body-act=turn]');
  await page.click('[data-body-act=turn]');
  // The still picture turns too: two presses end at 90.
  await expect.poll(() => figure.getAttribute('aria-valuenow')).toBe('90');
  expect(await page.locator('[data-body-card=waist] .figure').textContent()).toContain('91');
  expect(errors).toEqual([]);
});
