import { spawnSync } from 'node:child_process';
import { type Browser, chromium } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome'];

/** The browser of this machine, or the one named in the setting CHROMIUM; `more` are its own switches. */
export function openBrowser(more: readonly string[] = []): Promise<Browser> {
  const executablePath =
    process.env.CHROMIUM ||
    names
      .map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout.trim())
      .find(Boolean);
  if (!executablePath) throw new Error('No Chromium found: install it, or name it in CHROMIUM.');
  return chromium.launch({ executablePath, args: ['--font-render-hinting=none', ...more] });
}
