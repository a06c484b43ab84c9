// What the progress screen costs with five years of everything: opening it, and moving through a chart.
// Counted is what the page's own thread works, so that a busy machine changes little.
import type { Page } from 'playwright-core';
import { PASSWORD, signIn } from '../../tests/support/app';
import { years } from '../../tests/support/years';
import { openMeasured, SLOWER, worked } from './measured';

const TIMES = 15;
const MOVES = 60;
const EMAIL = 'jaren@example.com';

const { server, browser, close } = await openMeasured();

const nextFrame = (page: Page) =>
  page.evaluate(() => new Promise((done) => requestAnimationFrame(() => setTimeout(done))));

/** Runs in the page, as if it was never opened before. */
function openProgress(): void {
  document.getElementById('view-progress')!.replaceChildren();
  document.querySelector<HTMLElement>('#main-nav [data-view=progress]')!.click();
}

/** Runs in the page: a finger goes over the chart, one step a frame. */
async function move(steps: number): Promise<void> {
  const plot = document.querySelector('[data-chart=progress-weight]')!;
  const { left, width, top } = plot.getBoundingClientRect();
  for (let step = 0; step < steps; step++) {
    const clientX = left + (width * ((step * 7) % steps)) / steps;
    const where = { bubbles: true, clientX, clientY: top + 60 };
    plot.dispatchEvent(new PointerEvent('pointermove', where));
    await new Promise((done) => requestAnimationFrame(done));
  }
}

const middle = (found: number[]): string =>
  `${(SLOWER * found.sort((one, other) => one - other)[found.length >> 1]!).toFixed(0)} ms`;

try {
  await server.account(EMAIL, PASSWORD, { consent: 'granted', logbook: years(5 * 365) });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(server.url);
  await signIn(page, EMAIL);
  await page.click('#main-nav [data-view=progress]');
  await page.waitForSelector('[data-chart=progress-weight]');
  const devtools = await context.newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });

  const [first, rest, moved]: [number[], number[], number[]] = [[], [], []];
  for (let time = 0; time < TIMES; time++) {
    await page.click('#main-nav [data-view=home]');
    await nextFrame(page);
    const start = await worked(devtools);
    await page.evaluate(openProgress);
    const seen = await worked(devtools);
    await nextFrame(page);
    await nextFrame(page);
    first.push(seen - start);
    rest.push((await worked(devtools)) - seen);
  }
  for (let time = 0; time < TIMES; time++) {
    const start = await worked(devtools);
    await page.evaluate(move, MOVES);
    moved.push(((await worked(devtools)) - start) / MOVES);
  }
  console.log(`on a processor ${SLOWER} times slower, with five years of everything:`);
  console.log(
    `opening the progress screen        ${middle(first)}, then ${middle(rest)} to paint it and draw the rest`,
  );
  console.log(`one step through its chart         ${middle(moved)}`);
} finally {
  await close();
}
