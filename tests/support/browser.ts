import { spawnSync } from 'node:child_process';
import { type Browser, chromium } from 'playwright-core';

/** Where this machine has the first of these programs. */
export const findProgram = (...names: string[]): string | undefined =>
  names
    .map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim())
    .find(Boolean);

/** The browser of this machine, or the one named in the setting CHROMIUM; `more` are its own switches. */
export function openBrowser(more: readonly string[] = []): Promise<Browser> {
  const executablePath =
    process.env.CHROMIUM || findProgram('chromium', 'chromium-browser', 'google-chrome');
  if (!executablePath) throw new Error('No Chromium found: install it, or name it in CHROMIUM.');
  return chromium.launch({ executablePath, args: ['--font-render-hinting=none', ...more] });
}
