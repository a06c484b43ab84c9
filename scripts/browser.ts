import { spawnSync } from 'node:child_process';
import { type Browser, chromium } from 'playwright-core';
import { preview } from 'vite';

const names = ['chromium', 'chromium-browser', 'google-chrome'];

/** The browser of this machine, or the one named in the setting CHROMIUM. */
export function openBrowser(): Promise<Browser> {
  const executablePath =
    process.env.CHROMIUM ||
    names
      .map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout.trim())
      .find(Boolean);
  if (!executablePath) throw new Error('No Chromium found: install it, or name it in CHROMIUM.');
  return chromium.launch({ executablePath, args: ['--no-sandbox', '--font-render-hinting=none'] });
}

/** The built pages on a free port, without a server behind them. */
export async function servePages(): Promise<{ url: string; close(): Promise<void> }> {
  const server = await preview({
    logLevel: 'error',
    preview: { host: '127.0.0.1', port: 0, open: false },
  });
  const address = server.httpServer.address();
  if (!address || typeof address === 'string') throw new Error('The pages got no port.');
  return { url: `http://127.0.0.1:${address.port}`, close: () => server.close() };
}
