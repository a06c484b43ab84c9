import { afterAll, beforeAll, expect, test } from 'vitest';
import { addDays, day } from '../src/ground/days';
import { PelaDiaryCore } from '../src/nutrition/diary/diary-core';
import { type App, localLogbook, openApp, settledLogbook } from './app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app?.close());

test('the last glass of a week earns a badge, which leads to the collection', async () => {
  const today = day();
  const water = Array.from({ length: 7 }, (_, ago) => ({
    ...{ id: `w${ago}`, date: addDays(today, -ago), ml: ago ? 2000 : 1750 },
  }));
  const logbook = settledLogbook({
    tracker: { ...PelaDiaryCore.fresh(), goalSetupDone: true, water },
  });
  const { page, errors } = await app.signedIn('badge@example.nl', { consent: 'granted', logbook });
  await page.locator('.home-rewards').getByText('In de flow').waitFor();
  await page.click('[data-diary-history]');
  await page.locator('[data-water-quick="300"]').first().click();
  const toast = page.locator('#reward-toast');
  await toast.getByText('In de flow').waitFor();
  await toast.locator('[data-rewards-open]').click();
  await toast.waitFor({ state: 'detached' });

  await page.click('[data-reward-filter=earned]');
  const tiles = page.locator('[data-reward]');
  expect(await tiles.count()).toBe(2);
  await page.click('[data-reward=water-streak-7]');
  await page.locator('#reward-detail').getByText('7 / 7 dagen').waitFor();
  await page.keyboard.press('Escape');

  await page.click('#view-rewards [data-reward-celebrations]');
  await page.locator('[data-reward-celebrations][aria-pressed=false]').waitFor();
  await expect
    .poll(async () => (await localLogbook(page)).data.rewards)
    .toMatchObject({ celebrations: false, seen: ['water-streak-1', 'water-streak-7'] });
  expect(errors).toEqual([]);
});
