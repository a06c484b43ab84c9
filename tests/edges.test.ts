import type { Page } from 'playwright-core';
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
      const shown = [...document.querySelectorAll('dialog:modal')].at(-1) ?? document.body;
      const found: string[] = [];
      const words = document.createTreeWalker(shown, NodeFilter.SHOW_TEXT);
      for (let node = words.nextNode(); node; node = words.nextNode()) {
        const element = node.parentElement!;
        if (!node.nodeValue?.trim() || element.closest('.visually-hidden')) continue;
        const range = document.createRange();
        range.selectNodeContents(node);
        const box = range.getBoundingClientRect();
        const y = (box.top + box.bottom) / 2;
        const isSeen = element.contains(document.elementFromPoint((box.left + box.right) / 2, y));
        const isFixed = element.closest('.dialog-foot, .coach-foot, .main-nav, .focus-acts');
        if (isSeen && (box.top < top || (isFixed && box.bottom > innerHeight - bottom)))
          found.push(node.nodeValue.trim());
      }
      return found;
    },
    [TOP, BOTTOM] as const,
  );

it.each([
  ...['home', 'workout-set', 'workout-technique', 'sport', 'cooking', 'library'],
  ...['coach-0-0', 'coach-5', 'first-choice', 'welcome', 'diary-amount'],
])('keeps %s clear of the phone’s own bars', async (name) => {
  const { path, logbook, prepare } = screens.find((screen) => screen.name === name)!;
  const device = await app.signedIn(
    `${name}@example.nl`,
    { consent: 'granted', logbook: { ...TrainingCore.fresh(), ...logbook } },
    { reducedMotion: 'reduce' },
  );
  open.push(device);
  const { page, context } = device;
  const insets = { top: TOP, topMax: TOP, bottom: BOTTOM, bottomMax: BOTTOM };
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets });
  await page.goto(app.server.url + path);
  await page.waitForSelector('#main:not([hidden])');
  await prepare?.(page);
  await device.settled();
  expect(await covered(page)).toEqual([]);
});

it('lets the cross of cooking mode be pressed on a small phone', async () => {
  const { path, logbook, prepare } = screens.find(({ name }) => name === 'cooking')!;
  const device = await app.signedIn(
    'klein@example.nl',
    { consent: 'granted', logbook: { ...TrainingCore.fresh(), ...logbook } },
    { viewport: { width: 360, height: 740 } },
  );
  open.push(device);
  const { page } = device;
  await page.goto(app.server.url + path);
  await prepare?.(page);
  await page.click('.cook-leave');
  await page.waitForSelector('.cooking', { state: 'hidden' });
});
