import { rm } from 'node:fs/promises';
import { resolve } from 'node:path';
import { build } from 'vite';

/**
 * The journeys use the bundle that people get, with the workshop's pages added, in a folder of this run's own: a build or another
 * run beside it changes nothing under a test's feet.
 */
export default async function setup(): Promise<() => Promise<void>> {
  const dist = resolve(`.cache/journeys-${process.pid}`);
  await build({
    mode: 'development',
    logLevel: 'error',
    build: { outDir: dist, emptyOutDir: true },
  });
  process.env.JOURNEY_DIST = dist;
  return () => rm(dist, { recursive: true, force: true });
}
