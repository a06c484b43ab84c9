/**
 * Builds a small model of every piece of equipment and takes its picture, into
 * public/icons/equipment/3d: `npx tsx scripts/pictures/equipment/render.ts`.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { openBrowser } from '../../../tests/support/browser';
import { models } from './models';

const root = join(import.meta.dirname, '../../..');
const folder = join(root, 'public/icons/equipment/3d');
const html = `<script type="importmap">{"imports":{"three":"/three/build/three.module.js","three/addons/":"/three/examples/jsm/"}}</script>
<script type="module" src="/studio.js"></script>`;

const browser = await openBrowser();
const page = await browser.newPage();
// Errors inside the page would otherwise stay invisible here; the wait for photograph would just
// run into its timeout.
page.on('pageerror', (error) => console.error(error.message));
// Answers every request of the page from disk, so the made-up host is never looked up. Paths under
// /three/ come from node_modules, any other from the folder of this script; join keeps the leading
// slash from escaping to the root of the disk.
await page.route('**/*', async (route) => {
  const path = new URL(route.request().url()).pathname;
  if (path === '/') return route.fulfill({ contentType: 'text/html', body: html });
  const file = path.startsWith('/three/')
    ? join(root, 'node_modules', path)
    : join(import.meta.dirname, path);
  return route.fulfill({ contentType: 'text/javascript', body: await readFile(file) });
});
await page.goto('http://studio.invalid/');
// studio.js sets photograph in its last statement, so once it exists the renderer and materials
// are ready too.
await page.waitForFunction('globalThis.photograph');

await mkdir(folder, { recursive: true });
let size = 0;
for (const [key, pieces] of Object.entries(models)) {
  // The pieces travel as JSON inside the expression, and the picture comes back as base64 text.
  const data = await page.evaluate<string>(`photograph(${JSON.stringify(pieces)})`);
  const bytes = Buffer.from(data, 'base64');
  await writeFile(join(folder, `${key}.webp`), bytes);
  size += bytes.length;
}
await browser.close();
console.log(`${Object.keys(models).length} pictures, ${Math.round(size / 1024)} kB`);
