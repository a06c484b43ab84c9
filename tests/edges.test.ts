/*
 * Tests in a real page whether screens leave room for what a phone draws over them and whether key
 * parts stand where they can be used. `somebody` takes a row of `screens` by name, signs in a new
 * account with its logbook and hands back the device with `arrive`. Nothing is loaded until a test
 * calls `arrive`, so emulation can be set up first. The measuring happens inside the page and
 * returns plain lists or distances to compare.
 */
import type { BrowserContextOptions, Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { TrainingCore } from '../src/logbook';
import { app, open } from './support/journeys';
import { screens } from './support/screens';

/** What a phone shows over the page: its clock at the top, the line to swipe up at the bottom. */
const TOP = 59;
const BOTTOM = 34;

/** Words and buttons under it, of what lies on top of the page. */
const covered = (page: Page): Promise<string[]> =>
  page.evaluate(
    ([top, bottom]) => {
      // Of several modal dialogs the last in document order counts; text behind it is not looked
      // at.
      const shown = [...document.querySelectorAll('dialog:modal')].at(-1) ?? document.body;
      const found: string[] = [];
      const words = document.createTreeWalker(shown, NodeFilter.SHOW_TEXT);
      for (let node = words.nextNode(); node; node = words.nextNode()) {
        const element = node.parentElement!;
        if (!node.nodeValue?.trim() || element.closest('.visually-hidden')) continue;
        // A range measures the words themselves, where the element's box could be larger through
        // padding.
        const range = document.createRange();
        range.selectNodeContents(node);
        const box = range.getBoundingClientRect();
        const y = (box.top + box.bottom) / 2;
        // Text scrolled out of the window gives no element at its middle, and `contains(null)` is
        // false, so it is skipped.
        const isSeen = element.contains(document.elementFromPoint((box.left + box.right) / 2, y));
        const isFixed = element.closest('.dialog-foot, .coach-foot, .main-nav, .focus-acts');
        // At the bottom only fixed parts count, as other text can be scrolled clear. In a window
        // 844 high the limit is 810: a fixed label ending at 815 is reported, a paragraph there is
        // not.
        if (isSeen && (box.top < top || (isFixed && box.bottom > innerHeight - bottom)))
          found.push(node.nodeValue.trim());
      }
      return found;
    },
    [TOP, BOTTOM] as const,
  );

let people = 0;
/** Somebody with the logbook of a screen, and the way there. */
async function somebody(name: string, options: BrowserContextOptions) {
  // A name without a screen makes the destructuring throw, so a typo fails the test at once.
  const { path, logbook, prepare } = screens.find((screen) => screen.name === name)!;
  // The screen's logbook replaces whole top-level fields of a fresh one; a screen without one gets
  // the fresh one as it is.
  const account = { consent: 'granted', logbook: { ...TrainingCore.fresh(), ...logbook } } as const;
  const device = await app.signedIn(`rand${++people}@example.nl`, account, options);
  open.push(device);
  const { page } = device;
  return {
    ...device,
    async arrive() {
      await page.goto(app.server.url + path);
      await page.waitForSelector('#main:not([hidden])');
      await prepare?.(page);
    },
  };
}

it.each([
  ...['home', 'workout-set', 'workout-technique', 'sport', 'cooking', 'library'],
  ...['coach-0-0', 'coach-5', 'first-choice', 'welcome', 'diary-amount'],
])('keeps %s clear of the phone’s own bars', async (name) => {
  const { page, context, arrive, settled } = await somebody(name, { reducedMotion: 'reduce' });
  const insets = { top: TOP, topMax: TOP, bottom: BOTTOM, bottomMax: BOTTOM };
  const session = await context.newCDPSession(page);
  // Must come before `arrive`, so that the page is laid out with the insets from its first load.
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets });
  await arrive();
  await settled();
  expect(await covered(page)).toEqual([]);
});

it('lets the cross of cooking mode be pressed on a small phone', async () => {
  const { page, arrive } = await somebody('cooking', { viewport: { width: 360, height: 740 } });
  await arrive();
  // Playwright clicks only once the cross itself receives the pointer, so anything lying over it
  // ends in a timeout.
  await page.click('.cook-leave');
  await page.waitForSelector('.cooking', { state: 'hidden' });
});

it.each([
  ['sport-check', '.sport-review', '.sport-bar'],
  ['training-log', '.history-selected', '#training-log-dialog > .dialog-head'],
  ['calorie-proposal', '[data-calorie-result]', null],
])('opens %s with what it is about in the middle', async (name, subject, head) => {
  const { page, arrive } = await somebody(name, {
    viewport: { width: 360, height: 640 },
    reducedMotion: 'reduce',
  });
  await arrive();
  // Without a head that stays in view, the space above counts from the top of the dialog.
  const spaces = await page.locator(subject).evaluate((element, head) => {
    const { top, bottom } = element.getBoundingClientRect();
    const dialog = element.closest('dialog')!.getBoundingClientRect();
    const stays = head && document.querySelector(head)!;
    const above = stays ? stays.getBoundingClientRect().bottom : dialog.top;
    return [top - above, dialog.bottom - bottom];
  }, head);
  // With a head ending at 60, a subject from 200 to 500 and a dialog ending at 640, both spaces
  // are 140. Less than 4 pixels of difference is accepted.
  expect(Math.abs(spaces[0]! - spaces[1]!)).toBeLessThan(4);
});
