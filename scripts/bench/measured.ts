import { rm } from 'node:fs/promises';
import { resolve } from 'node:path';
import type { CDPSession } from 'playwright-core';
import { build } from 'vite';
import { startServer } from '../../server';
import { openBrowser } from '../../tests/support/browser';

/** How many times slower than this machine a phone is taken to be. */
export const SLOWER = 4;

/** The application as people get it, in a folder of its own, with a browser beside it. */
export async function openMeasured() {
  const dist = resolve(`.cache/measured-${process.pid}`);
  await build({ logLevel: 'error', build: { outDir: dist, emptyOutDir: true } });
  const [server, browser] = await Promise.all([
    startServer({ dist, deliver: () => {} }),
    openBrowser(),
  ]);
  const close = async (): Promise<void> => {
    await browser.close();
    await server.close();
    await rm(dist, { recursive: true });
  };
  return { server, browser, close };
}

/** Milliseconds that the page's own thread worked until now: a busy machine changes little of it. */
export async function worked(devtools: CDPSession): Promise<number> {
  const { metrics } = await devtools.send('Performance.getMetrics');
  return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
}
