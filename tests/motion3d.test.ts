/*
 * Opens the public exercise demo in a browser and follows the figure through choosing, playing and
 * seeking, with 3D, without it, and when the model fails to load. The tests share one app and each
 * asks it for a new device. They wait for the attributes the player sets on the page, as loading
 * and moving take time.
 */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type App, openApp, without3D } from './support/app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

/**
 * The player keeps its position in a data attribute as text. A seek to 1 reads as 100 here, so the
 * scale is in percent.
 */
const phase = (page: Page): Promise<number> =>
  page.evaluate(() =>
    Number(document.querySelector<HTMLElement>('[data-motion3d]')!.dataset.m3Phase),
  );

test('anyone can choose an exercise and see a person do it', async () => {
  const { page, errors } = await app.device('/demo-3d.html');
  await page.waitForSelector('[data-motion3d="glutes_06"][data-m3-ready="true"]');
  expect(await page.textContent('#demo-information h2')).toBe('Barbell hip thrust');
  expect(await page.locator('#demo-information li').count()).toBe(3);

  await page.click('.m3-play');
  await expect.poll(() => phase(page)).toBeGreaterThan(10);
  await page.click('[data-m3-seek="1"]');
  // Read once, without polling: the seek must have set the position by now, and a figure that
  // played on would no longer stand at exactly 100.
  expect(await phase(page)).toBe(100);
  expect(await page.textContent('.m3-phase strong')).toBe('Heupen omhoog');

  await page.click('#demo-all');
  await page.click('[data-group="back"]');
  // Typed in capitals to show that case does not matter; Chin-up staying away shows that the list
  // was really narrowed.
  await page.fill('#demo-search', 'ROW');
  const names = await page.locator('[data-pick] strong').allTextContents();
  expect(names).toContain('Pendlay row');
  expect(names).not.toContain('Chin-up');
  await page.click('[data-pick="back_02"]');
  await page.waitForSelector('[data-motion3d="back_02"][data-m3-ready="true"]');
  expect(await page.textContent('#demo-information')).toContain('Doe beide kanten.');
  expect(errors).toEqual([]);
});

test('where a browser has no 3D the drawn figure moves', async () => {
  const { page, errors } = await app.device('/demo-3d.html');
  await without3D(page);
  await page.waitForSelector('#demo-stage .library-motion svg');
  await page.click('[data-lib-play]');
  const slider = page.locator('#demo-stage input[type="range"]');
  await expect.poll(async () => Number(await slider.inputValue())).toBeGreaterThan(5);
  expect(errors).toEqual([]);
});

test('the public page can be made wider', async () => {
  const { page, errors, settled } = await app.device('/demo-3d.html');
  await without3D(page);
  // No size is measured here; what counts is that the change of width leaves no errors behind once
  // the page has settled.
  await page.setViewportSize({ width: 1000, height: 800 });
  await settled();
  expect(errors).toEqual([]);
});

test('a figure that could not be fetched is tried again, and the public page keeps nothing of it', async () => {
  const { page } = await app.device();
  const figures = '**/motion3d/human-*.glb';
  await page.route(figures, (route) => route.fulfill({ status: 500 }));
  // The device opens elsewhere first, so the failing route is in place before the demo asks for
  // its model.
  await page.goto(new URL('/demo-3d.html', page.url()).href);
  await page.waitForSelector('[data-m3-error="model"]');
  expect(await page.evaluate(() => Object.keys(localStorage))).toEqual([]);

  await page.unroute(figures);
  // The button has to fetch the model again without a reload, and its message must be gone once
  // the figure is ready.
  await page.click('.m3-recovery button');
  await page.waitForSelector('[data-m3-ready="true"]');
  expect(await page.locator('.m3-recovery').count()).toBe(0);
});
