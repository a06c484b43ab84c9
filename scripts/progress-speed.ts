// What the progress screen costs with five years of everything: opening it, and moving through a chart.
import { rm } from 'node:fs/promises';
import { resolve } from 'node:path';
import { build } from 'vite';
import { startServer } from '../server';
import { PASSWORD, signIn } from '../tests/app';
import { openBrowser } from './browser';
import { years } from './years';

const TIMES = 9;
const SLOWER = 4;
const EMAIL = 'jaren@example.com';

const dist = resolve(`.cache/progress-speed-${process.pid}`);
await build({ logLevel: 'error', build: { outDir: dist, emptyOutDir: true } });
const [server, browser] = await Promise.all([
  startServer({ dist, deliver: () => {} }),
  openBrowser(),
]);

/** Runs in the page: milliseconds from the press until its frame was drawn. */
async function openings(times: number): Promise<number[]> {
  const press = (view: string) => {
    const start = performance.now();
    document.querySelector<HTMLElement>(`#main-nav [data-view=${view}]`)!.click();
    return new Promise<number>((done) =>
      requestAnimationFrame(() => setTimeout(() => done(performance.now() - start))),
    );
  };
  const found: number[] = [];
  for (let time = 0; time < times; time++) {
    // What was drawn before would be left as it is.
    document.getElementById('view-progress')!.replaceChildren();
    found.push(await press('progress'));
    await press('home');
  }
  return found.sort((one, other) => one - other);
}

/** Runs in the page: milliseconds between frames while a finger goes over a chart. */
async function frames(count: number): Promise<number[]> {
  const plot = document.querySelector('[data-chart=progress-weight]')!;
  plot.scrollIntoView({ block: 'center', behavior: 'instant' });
  const { left, width, top } = plot.getBoundingClientRect();
  const frame = () => new Promise<number>((done) => requestAnimationFrame(done));
  const found: number[] = [];
  let before = await frame();
  for (let step = 0; step < count; step++) {
    const clientX = left + (width * ((step * 7) % count)) / count;
    plot.dispatchEvent(
      new PointerEvent('pointermove', { bubbles: true, clientX, clientY: top + 60 }),
    );
    const now = await frame();
    found.push(now - before);
    before = now;
  }
  return found.sort((one, other) => one - other);
}

try {
  await server.account(EMAIL, PASSWORD, { consent: 'granted', logbook: years(5 * 365) });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  // The runner of this script names functions with a helper that a page doesn't have.
  await context.addInitScript({ content: 'globalThis.__name = (made) => made' });
  const page = await context.newPage();
  await page.goto(server.url);
  await signIn(page, EMAIL);
  await page.click('#main-nav [data-view=progress]');
  await page.waitForSelector('[data-chart=progress-weight]');
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const opened = await page.evaluate(openings, TIMES);
  await page.click('#main-nav [data-view=progress]');
  const moved = await page.evaluate(frames, 120);
  const ms = (value: number | undefined) => `${value!.toFixed(0)} ms`;
  console.log(
    `five years of progress, ${SLOWER}x slowed   ${ms(opened[TIMES >> 1])} median, ${ms(opened.at(-1))} slowest of ${TIMES}`,
  );
  console.log(
    `moving through its chart          ${ms(moved[60])} a frame, ${ms(moved[113])} for the slowest twentieth`,
  );
} finally {
  await browser.close();
  await server.close();
  await rm(dist, { recursive: true });
}
