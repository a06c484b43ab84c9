/*
 * Tests choosing exercises, in the library's own page and from the plan: what survives a change of
 * language, when a figure moves, where the focus returns and whether the list stays in place. The
 * first two tests share one device and run in order, the second going on in the page as the first
 * left it. The last two each open a device of their own from the same app.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Injury } from '../src/training/safety/injury-record';
import {
  type App,
  type Device,
  openApp,
  placeInWindow,
  scrollDownTo,
  settledLogbook,
  speak,
  without3D,
} from './support/app';

let app: App;
let device: Device;
beforeAll(async () => {
  app = await openApp();
  device = await app.device('/library.html');
  await without3D(device.page);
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
  // Decoding rejects when the photo can't be loaded or read, so this also proves that there is a
  // picture.
  await photo.evaluate((image: HTMLImageElement) => image.decode());

  // A click from script reaches the button even if a dialog lies over it.
  await page.evaluate(() => document.querySelector<HTMLElement>('[data-language="en"]')!.click());
  await page.waitForFunction(() =>
    document.querySelector('#library-exercise-detail')?.textContent?.includes('How to do it'),
  );
  // The figure is translated with the page.
  expect(await detail.locator('[data-lib-play]').textContent()).toBe('Play');
  // The search still holds what was typed, and the footer counts the same choice in the new
  // language.
  expect(await page.inputValue('#exercise-search')).toBe('goblet');
  expect(await page.textContent('.exercise-footer')).toContain('1 selected');

  await page.keyboard.press('Escape');
  // The browser tells of the closing a moment later.
  await expect
    .poll(() => page.evaluate(() => document.activeElement?.getAttribute('data-exercise-info')))
    .toBe('thighs_02');
  // Escape closed only the detail; the picker is still open with its choice, which is handed over
  // here.
  await page.click('[data-exercises-add]');
  expect(await page.textContent('#picked')).toBe('thighs_02');
  expect(errors).toEqual([]);
});

test('a playing figure that was folded away goes on by itself when it is opened', async () => {
  const { page } = device;
  const slider = page.locator('#motions input[type="range"]');
  /** Whether it stands elsewhere after some frames, of which the first may still be on its way. */
  const moves = () =>
    slider.evaluate(async (field: HTMLInputElement) => {
      // Resolves at the next animation frame, so the waiting follows what the browser draws and
      // not a clock.
      const frame = () => new Promise(requestAnimationFrame);
      await frame();
      const before = field.value;
      for (let passed = 0; passed < 10; passed++) await frame();
      return field.value !== before;
    });
  await page.click('#motions [data-lib-play]');
  expect(await moves()).toBe(true);
  await page.click('#motions > summary');
  // Not polled: folding has to stop the figure by the next frame.
  expect(await moves()).toBe(false);
  await page.click('#motions > summary');
  // Play isn't pressed again. Starting may take a while, and each try watches ten more frames.
  await expect.poll(moves).toBe(true);
});

test('from the plan to one exercise and back, in Dutch and in English', async () => {
  // This injury has no end date, so the detail of the squat further on has to name it as active.
  const knee: Injury = {
    id: 'knie',
    region: 'knee',
    side: 'left',
    started: '2026-01-05',
    consentAt: '2026-01-05',
    cleared: true,
    needsCare: false,
    ended: null,
    updatedAt: 1,
  };
  const logbook = settledLogbook({ injuries: { version: 1, entries: [knee] } });
  // Without the offline worker, so that the texts can be out of reach.
  const { page, errors } = await app.signedIn(
    'oefening@example.nl',
    { consent: 'granted', logbook },
    { serviceWorkers: 'block' },
  );
  // Gives the data attributes of the focused element and of what is inside it, joined by commas;
  // that is why the checks use `toContain`.
  const focused = () =>
    page.evaluate(() => document.activeElement?.outerHTML.match(/data-[a-z-]+="[^"]*"/g)?.join());
  const names = () => page.locator('.exercise-card strong').allInnerTexts();

  // Keeps the texts out of reach until the routes are removed, so the detail has to offer its
  // button to load them.
  await page.route('**/texts-*.js', (route) => route.abort());
  await page.goto(`${app.server.url}/?view=plan`);
  await page.click('#view-plan [data-coach-library]');
  // The whole list, before any search; polled because it is filled after the click.
  await expect.poll(names).toHaveLength(225);

  await page.fill('#exercise-search', 'onderbenen');
  const calves = await names();
  expect(calves.length).toBeGreaterThan(10);
  await page.selectOption('#exercise-level', '1');
  const easy = await names();
  expect(easy.length).toBeGreaterThan(0);
  // The level narrows the search that is already there, so fewer are left, but not none.
  expect(easy.length).toBeLessThan(calves.length);
  await page.selectOption('#exercise-level', '');
  await page.fill('#exercise-search', 'bodyweight squat');
  // The English name finds nothing in Dutch. After the change of language the same words, not
  // typed again, find exactly one exercise.
  expect(await names()).toEqual([]);
  await speak(page, 'en');
  expect(await names()).toEqual(['Bodyweight squat']);

  await page.click('[data-exercise-info="thighs_01"]');
  const detail = page.locator('#library-exercise-detail');
  expect(await detail.innerText()).toContain('Knee · active injury');
  await detail.locator('[data-exercise-texts]').waitFor();
  // Has to come before the click, or the second attempt would be aborted as well.
  await page.unrouteAll();
  await detail.locator('[data-exercise-texts]').click();
  // Counting starts at 0, so this waits for the fifth step.
  await detail.locator('.exercise-steps > li').nth(4).waitFor();

  const figure = detail.locator('[data-m3-ready="true"]');
  expect(await figure.locator('.m3-play').innerText()).toBe('Play');
  await figure.locator('.m3-play').click();
  // As long as the attribute is missing, `Number(null)` gives 0 and the poll goes on.
  await expect
    .poll(async () => Number(await figure.getAttribute('data-m3-phase')))
    .toBeGreaterThan(5);

  await page.keyboard.press('Escape');
  // Each Escape closes one layer and returns the focus to the button that opened it. Waiting here
  // keeps the second Escape from coming before the first has finished.
  await expect.poll(focused).toContain('data-exercise-info="thighs_01"');
  await page.keyboard.press('Escape');
  expect(await page.isVisible('#coach-dialog')).toBe(false);
  await expect.poll(focused).toContain('data-coach-library');
  expect(errors).toEqual([]);
});

test('far down the list a choice moves nothing, and a search shows its first results', async () => {
  const { page, errors } = await app.device('/library.html');
  await page.click('[data-open="picker"]');
  const choice = page.locator('.exercise-select:enabled').nth(40);
  await scrollDownTo(choice);
  const place = await placeInWindow(choice);
  // An ordinary Playwright click may scroll the button into view first, which would spoil the
  // comparison; a dispatched event leaves the list where it is.
  await choice.dispatchEvent('click');
  expect(await placeInWindow(choice)).toBe(place);
  // The pressed button keeps the focus, so a keyboard user doesn't lose the place.
  expect(await page.locator('.is-selected > [aria-pressed=true]:focus').count()).toBe(1);

  const search = page.locator('#exercise-search');
  const stays = await placeInWindow(search);
  // Focusing would otherwise scroll by itself, and the test could not tell that from a jump caused
  // by the search.
  await search.evaluate((field) => field.focus({ preventScroll: true }));
  await page.keyboard.type('du');
  expect(await placeInWindow(search)).toBe(stays);
  // The first result has to start below the search field and not behind it or scrolled past.
  expect(await placeInWindow(page.locator('.exercise-card').first())).toBeGreaterThan(stays);
  expect(errors).toEqual([]);
});
