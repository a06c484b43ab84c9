import { afterAll, beforeAll, expect, test } from 'vitest';
import { addDays, day } from '../src/ground/days';
import { type App, localLogbook, openApp, settledLogbook } from './app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app?.close());

test('somebody reads their weight over time, and puts it out of sight', async () => {
  const today = day();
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
  expect(await value()).toContain('78 kg');
  await plot.press('ArrowLeft');
  expect(await value()).toContain('79 kg');
  const { width } = (await plot.boundingBox())!;
  await plot.click({ position: { x: width * 0.13, y: 60 } });
  expect(await value()).toContain('80 kg');

  await page.click('[data-progress-tab=measurements]');
  expect(await page.locator('[data-edit-weight]').count()).toBe(3);
  await page.click('.progress-tabs [data-progress-tab=overview]');

  await page.click('[data-chart-hide=weight]');
  await plot.waitFor({ state: 'detached' });
  expect(await page.locator('.progress-lead').textContent()).not.toContain('kg');
  expect((await localLogbook(page)).data.chartPreferences).toEqual({ hidden: ['weight'] });
  await page.click('[data-chart-show=weight]');
  await plot.waitFor();
  expect(errors).toEqual([]);
});
