import { afterAll, beforeAll, expect, test } from 'vitest';
import { type App, type Device, openApp } from './app';

let app: App;
let device: Device;
beforeAll(async () => {
  app = await openApp();
  device = await app.device('/library.html');
});
afterAll(() => app.close());

test('a chosen exercise, the search and the open detail survive a change of language', async () => {
  const { page, errors } = device;
  await page.click('[data-open="picker"]');
  await page.fill('#exercise-search', 'goblet');
  await page.click('#exercise-browser [data-exercise-select="thighs_02"]');
  await page.click('[data-exercise-info="thighs_02"]');
  const detail = page.locator('#library-exercise-detail');
  expect(await detail.textContent()).toContain('Zo voer je hem uit');
  const photo = detail.locator('.exercise-photo');
  await photo.evaluate((image: HTMLImageElement) => image.decode());

  await page.evaluate(() => document.querySelector<HTMLElement>('[data-language="en"]')!.click());
  await page.waitForFunction(() =>
    document.querySelector('#library-exercise-detail')?.textContent?.includes('How to do it'),
  );
  // The figure is translated with the page.
  expect(await detail.locator('[data-lib-play]').textContent()).toBe('Play');
  expect(await page.inputValue('#exercise-search')).toBe('goblet');
  expect(await page.textContent('.exercise-footer')).toContain('1 selected');

  await page.keyboard.press('Escape');
  expect(
    await page.evaluate(() => document.activeElement?.getAttribute('data-exercise-info')),
  ).toBe('thighs_02');
  await page.click('[data-exercises-add]');
  expect(await page.textContent('#picked')).toBe('thighs_02');
  expect(errors).toEqual([]);
});

test('a playing figure that was folded away goes on by itself when it is opened', async () => {
  const { page } = device;
  const slider = page.locator('#motions input[type="range"]');
  const moves = async () => {
    const before = await slider.inputValue();
    await page.waitForTimeout(300);
    return (await slider.inputValue()) !== before;
  };
  await page.click('#motions [data-lib-play]');
  expect(await moves()).toBe(true);
  await page.click('#motions > summary');
  await page.waitForTimeout(50);
  expect(await moves()).toBe(false);
  await page.click('#motions > summary');
  await page.waitForFunction(
    (value) => {
      const field = document.querySelector<HTMLInputElement>('#motions input[type="range"]');
      return field?.value !== value;
    },
    await slider.inputValue(),
  );
});
