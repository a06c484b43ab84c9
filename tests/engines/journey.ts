/*
 * Walks through the app in one long test per browser engine, from signing in through a weight, a
 * food and a set to a new plan. `journey` registers the hooks and the test for the engine it is
 * given, with a server of its own. The steps share one page and one account, so each starts from
 * what the one before left behind. Results are checked twice over: by measuring in the page what
 * can be pressed, and by reading the locally kept logbook until it holds the expected data.
 */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, it, onTestFinished } from 'vitest';
import { type RunningServer, startServer } from '../../server';
import { addDays, day } from '../../src/ground/days';
import type { Logbook } from '../../src/logbook/types';
import {
  localLogbook,
  PASSWORD,
  servers,
  settledLogbook,
  signIn,
  untilPressable,
} from '../support/app';
import { type Engine, EnginePage } from '../support/engines';

/** What a person can't see and press without scrolling. */
const outOfReach = (page: EnginePage, selector: string): Promise<string[]> =>
  page.evaluate((selector) => {
    const buttons = [...document.querySelectorAll<HTMLButtonElement>(selector)];
    // Without a match the list is not empty, so a poll for `[]` can't pass before the buttons
    // exist.
    if (!buttons.length) return [`no ${selector}`];
    return buttons
      .filter((button) => {
        const { left, top, width, height } = button.getBoundingClientRect();
        // Tests the middle: a button at left 20, top 800, 100 wide and 48 high is tried at 70,
        // 824. If that lies outside the window there is no element, and the button counts as out
        // of reach.
        return !button.contains(document.elementFromPoint(left + width / 2, top + height / 2));
      })
      .map((button) => button.outerHTML);
  }, selector);

/** Whether an exercise of the workout has the focus, with nothing over it. */
const isFocusClear = (page: EnginePage): Promise<boolean> =>
  page.evaluate(() => {
    // Measures whatever has the focus now, so the caller has to move the focus first.
    const { left, top, width, height } = document.activeElement!.getBoundingClientRect();
    const seen = document.elementFromPoint(left + width / 2, top + height / 2);
    return (
      document.activeElement!.matches('.item > button') && document.activeElement!.contains(seen)
    );
  });

/** Room that a question takes below its answers. */
const emptyBelow = (page: EnginePage, selector: string): Promise<number[]> =>
  page.evaluate(
    (selector) =>
      [...document.querySelectorAll(selector)].map((question) => {
        const bottom = (element: Element) => element.getBoundingClientRect().bottom;
        // The distance from the bottom of the last child to that of the question; rounding hides
        // fractions of a pixel.
        return Math.round(bottom(question) - bottom(question.lastElementChild!));
      }),
    selector,
  );

/** Whether each day stands beside its answers. */
const daysInRows = (page: EnginePage): Promise<boolean[]> =>
  page.evaluate(() =>
    [...document.querySelectorAll('.day-choice')].map((row) => {
      const { top, height, left } = row.lastElementChild!.getBoundingClientRect();
      const around = row.getBoundingClientRect();
      // Answers that wrapped below the name of the day would start lower than the row and be less
      // high than it.
      return left > around.left && top === around.top && height === around.height;
    }),
  );

/** What people do most, in an engine that the other journeys don't use. */
export function journey(engine: Engine): void {
  let server: RunningServer;

  beforeAll(async () => {
    const dist = process.env.JOURNEY_DIST;
    // `dist` is passed on only when the variable holds something; otherwise the key is left out
    // altogether and the server decides. Deliveries are swallowed.
    server = await startServer({ ...(dist && { dist }), deliver: () => {} });
    servers.add(server);
  });
  afterAll(async () => {
    servers.delete(server);
    // If starting failed, `server` was never set, yet this hook still runs.
    await server?.close();
  });

  it('can be used from signing in to a plan', async () => {
    const page = await EnginePage.open(engine);
    // Registered right after opening, so the page is closed when a later expectation fails too.
    onTestFinished(() => page.close());
    const show = async (view: string): Promise<void> => {
      await page.goto(`${server.url}/?view=${view}`);
      await page.waitForSelector('#main:not([hidden])');
    };
    // Reads anew at every call, which is what lets the polls below notice a later write.
    const kept = async (): Promise<Logbook> => (await localLogbook(page as unknown as Page)).data;

    await page.setViewportSize({ width: 390, height: 844 });
    const email = `${engine}@example.nl`;
    await server.account(email, PASSWORD, { consent: 'granted', logbook: settledLogbook() });
    await page.goto(server.url);
    await signIn(page as unknown as Page, email);

    // The pictures that lead to the recipes, and nothing left of those to walk through afterwards.
    await page.waitForSelector('.recipes-card img');
    expect(
      await page.evaluate(() =>
        [...document.querySelectorAll('.recipes-card img')].map(({ clientHeight }) => clientHeight),
      ),
    ).toEqual([151, 74, 74]);
    await page.click('.recipes-card [data-view=snacks]');
    await page.waitForSelector('.recipe-card');
    await page.click('#main-nav [data-view=home]');
    await page.keyboard.press('Tab');
    expect(await page.evaluate(() => document.activeElement?.closest('.screen')?.id)).toBe(
      'view-home',
    );

    // A date.
    const before = `${addDays(`${day().slice(0, 8)}01`, -1).slice(0, 8)}15`;
    await page.click('#dashboard-measure');
    // Typed with a decimal comma, and expected in the logbook as the number 80.5.
    await page.fill('#weight-kg', '80,5');
    await page.click('#weight-date + .tavo-control');
    await expect.poll(() => outOfReach(page, '#tavo-picker button')).toEqual([]);
    // `before` lies in the previous month, hence one step back. On 10 March 2026 the first of the
    // month is 2026-03-01, the day before it 2026-02-28, and so `before` is 2026-02-15.
    await page.click('#tavo-picker [data-step="-1"]');
    await page.click(`#tavo-picker [data-day="${before}"]`);
    await page.click('#weight-form [type=submit]');
    await expect.poll(async () => (await kept()).weights).toEqual([{ date: before, kg: 80.5 }]);

    // A question.
    await page.click('#dashboard-measure');
    // The button that deletes sits in a folded part, which has to be opened first.
    await page.click('#all-measurements > summary');
    await page.click(`[data-delete-weight="${before}"]`);
    await page.waitForSelector('.tavo-confirm');
    await expect.poll(() => outOfReach(page, '.tavo-confirm button')).toEqual([]);
    await page.click('.tavo-confirm .is-primary');
    await expect.poll(async () => (await kept()).weights).toEqual([]);

    // A food, with a choice.
    await show('diary');
    await page.click('[data-diary-meal=Lunch]');
    await page.fill('#diary-search', 'volkorenbr');
    await page.click('.found .entry');
    await page.click('[name=meal] + .tavo-control');
    await expect.poll(() => outOfReach(page, '#tavo-picker button')).toEqual([]);
    // Takes an option that isn't selected yet, so the meal really changes: the entry started from
    // Lunch and has to end up under Ontbijt.
    await page.click('#tavo-picker [role=option]:not([aria-selected=true])');
    await page.click('#diary-entry-form [type=submit]');
    await expect
      .poll(async () => (await kept()).tracker.entries)
      .toMatchObject([{ meal: 'Ontbijt', date: day() }]);

    // A set, after the question how somebody feels.
    await show('training&plan=A');
    await page.waitForSelector('#training-checkin');
    expect(await emptyBelow(page, '.check-in-question')).toEqual([0, 0, 0]);
    for (const answer of ['sleep', 'energy', 'motivation'])
      await page.click(`[data-answer="${answer}:good"]`);
    await page.click('[data-check-in=continue]');
    await page.waitForSelector('.item.is-now');
    // By keyboard on a laptop, what has the focus stays clear of the buttons below it.
    await page.setViewportSize({ width: 1280, height: 640 });
    // Sets a fixed starting point for the Tab presses, whatever was pressed last.
    await page.evaluate(() => document.querySelector<HTMLElement>('.item-open')!.focus());
    for (let field = 0; field < 6; field++) {
      await page.keyboard.press('Tab');
      // Polled after every press, as scrolling to the focused exercise may take a moment.
      await expect.poll(() => isFocusClear(page)).toBe(true);
    }
    await page.setViewportSize({ width: 390, height: 844 });
    await page.click('.item.is-now .item-open');
    await untilPressable(page);
    await expect.poll(() => outOfReach(page, '.focus-acts [data-complete]')).toEqual([]);
    await page.click('.focus-acts [data-complete]');
    await page.waitForSelector('.is-resting [data-skip-rest]');
    // There may be no draft for plan A yet. The optional steps then give undefined, which doesn't
    // match, and the poll tries again.
    await expect
      .poll(async () => (await kept()).drafts.A?.sets[0]?.rows[0])
      .toMatchObject({ done: true });

    // The coach's questions, up to a new plan.
    await show('plan');
    await page.click('[data-coach-intake]');
    const stage = () =>
      page.evaluate(() => document.getElementById('coach-dialog')!.dataset.journeyStage);
    // Without this wait the stage could still be undefined, which differs from '6' and would start
    // the loop too early.
    await page.waitForSelector('#coach-dialog[data-journey-stage]');
    // Reads the stage, presses on and goes round until stage 6, whose main button leads to the
    // confirmation instead of another stage.
    for (let now = await stage(); now !== '6'; now = await stage()) {
      await expect.poll(() => outOfReach(page, '.coach-foot button:not([hidden])')).toEqual([]);
      // One true for each of the seven days.
      if (now === '4') expect(await daysInRows(page)).toEqual(Array(7).fill(true));
      await page.click('.coach-foot .is-primary');
      // Waits until the stage has changed; otherwise the next round could read the old one and
      // press twice.
      await page.waitForSelector(`#coach-dialog:not([data-journey-stage="${now}"])`);
    }
    await page.click('.coach-foot .is-primary');
    await page.click('.tavo-confirm .is-primary');
    // A closed dialog loses its `open` attribute, so this waits for the closing itself.
    await page.waitForFunction(() => !document.querySelector('#coach-dialog[open]'));
  });
}
