// Draws the logo, the app icons and the illustrations into public/icons: npx tsx scripts/pictures/brand.ts
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { openBrowser } from '../../tests/support/browser';

/**
 * These colours are written straight into the SVG text, so a change reaches the logo, the app
 * icons and the feature pictures together once the script has run again.
 */
const teal = '#123f47';
const lime = '#b9f578';
const white = '#ffffff';
const folder = 'public/icons';

/** A T whose arm has sprouted: strength on the left, what feeds it on the right. */
const emblem = `<path fill="${white}" d="M10.5 14.5H37.5v27C37.5 47.5 33.5 51 26.5 51V27H21.5C14.5 27 10.5 22 10.5 14.5Z"/><path fill="${lime}" d="M40 27C40 19 45 14.5 54.5 14.5 54.5 22 49.5 27 40 27Z"/>`;

/**
 * The viewBox is square and no width or height is set, so whoever shows the picture picks its
 * size; the emblem and the feature paths are drawn for the default 64 by 64.
 */
const svg = (content: string, size = 64): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}">${content}</svg>`;
const ground = (radius: number, colour = teal, size = 64): string =>
  `<rect width="${size}" height="${size}" rx="${radius}" fill="${colour}"/>`;
/**
 * Shrinks about the point (32, 32), the middle of the 64 box. At 0.78 the shift is 32 - 32 × 0.78
 * = 7.04, so 32 lands on 7.04 + 24.96 = 32 and the middle stays put.
 */
const scaled = (content: string, scale: number): string =>
  `<g transform="translate(${32 - 32 * scale} ${32 - 32 * scale}) scale(${scale})">${content}</g>`;

const line = (colour: string, path: string, width = 4): string =>
  `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${path}"/>`;
const shape = (colour: string, path: string): string => `<path fill="${colour}" d="${path}"/>`;

/** One picture for each part of the app that can be switched on and off. */
const features: Record<string, string> = {
  recipes:
    shape(white, 'M12 32H52C52 43 45 50 37 50H27C19 50 12 43 12 32Z') +
    line(lime, 'M25 25C28 22 24 19 27 15.5M35 25C38 22 34 19 37 15.5'),
  training:
    line(white, 'M24 32H40') +
    shape(
      white,
      'M17 20h5a2 2 0 0 1 2 2v20a2 2 0 0 1-2 2h-5a2 2 0 0 1-2-2V22a2 2 0 0 1 2-2ZM42 20h5a2 2 0 0 1 2 2v20a2 2 0 0 1-2 2h-5a2 2 0 0 1-2-2V22a2 2 0 0 1 2-2Z',
    ) +
    line(lime, 'M10 27.5v9M54 27.5v9'),
  diary:
    shape(white, 'M20 12H44a5 5 0 0 1 5 5V47a5 5 0 0 1-5 5H20a5 5 0 0 1-5-5V17a5 5 0 0 1 5-5Z') +
    line(teal, 'M25 40H39', 3.5) +
    line(teal, 'M25 32H39', 3.5) +
    line('#4d8f2b', 'M25 23l3.5 3.5L36 19', 3.5),
  agenda:
    shape(white, 'M18 16H46a6 6 0 0 1 6 6V46a6 6 0 0 1-6 6H18a6 6 0 0 1-6-6V22a6 6 0 0 1 6-6Z') +
    line(teal, 'M13 27H51', 3.5) +
    line(lime, 'M22 11.5v7M42 11.5v7') +
    shape(
      '#4d8f2b',
      'M35 34h8a1.5 1.5 0 0 1 1.5 1.5v7a1.5 1.5 0 0 1-1.5 1.5h-8a1.5 1.5 0 0 1-1.5-1.5v-7a1.5 1.5 0 0 1 1.5-1.5Z',
    ),
  progress:
    shape(
      white,
      'M15 38h5a2 2 0 0 1 2 2v10H13V40a2 2 0 0 1 2-2ZM29.5 32h5a2 2 0 0 1 2 2v16h-9V34a2 2 0 0 1 2-2ZM44 25h5a2 2 0 0 1 2 2v23h-9V27a2 2 0 0 1 2-2Z',
    ) + line(lime, 'M13 28 27 20.5l7 2L48 13M40.5 12.5H48.5V20'),
};

/** The two pictures between the coach's questions: a part of a large one, its corner and width there. */
const illustrations = {
  movement: ['hero-woman', 436, 222, 1020],
  nutrition: ['cook-day', 474, 262, 800],
} as const;
const [wide, high] = [800, 500];

/**
 * Drops zeros at the end of a decimal, so 12.50 becomes 12.5. It needs a digit other than zero
 * before them and a character that is not a digit after them, so 100 and 5.0 stay as they are.
 */
const tidy = (text: string): string => text.replace(/(\.\d*?[1-9])0+(?=\D)/g, '$1');
/**
 * Only the content is tidied; the styles go in untouched, among them the base64 font of the
 * wordmark.
 */
const page = (content: string, styles = ''): string =>
  `<style>*{margin:0}svg{display:block}${styles}</style>${tidy(content)}`;

/**
 * The viewport and the SVG get the same width, so the square drawing fills the screenshot exactly.
 * Without omitBackground the rounded corners would come out white instead of transparent.
 */
async function picture(tab: Page, size: number, content: string): Promise<Buffer> {
  await tab.setViewportSize({ width: size, height: size });
  await tab.setContent(page(content, `svg{width:${size}px}`));
  return tab.screenshot({ omitBackground: true });
}

async function wordmark(tab: Page, tile: string, colour: string): Promise<Buffer> {
  // The font is put into the page as a data URL, so the text needs no server and no font installed
  // on the machine.
  const font = await readFile(
    'node_modules/@fontsource-variable/manrope/files/manrope-latin-wght-normal.woff2',
  );
  await tab.setViewportSize({ width: 800, height: 200 });
  await tab.setContent(
    page(
      `<div>${svg(ground(16, tile) + emblem)}<b>Tavomi</b></div>`,
      `@font-face{font-family:M;font-weight:200 800;src:url(data:font/woff2;base64,${font.toString('base64')})}
       div{display:flex;align-items:center;gap:26px;width:max-content;height:128px;padding-right:6px}
       svg{width:128px}b{font:800 100px/1 M;letter-spacing:-.045em;color:${colour};margin-top:-6px}`,
    ),
  );
  // The screenshot has to wait for the font, or the name could be drawn in a fallback face with
  // another width. The picture is then cut to the div, which is as wide as its content.
  await tab.evaluate(() => document.fonts.ready);
  return tab.locator('div').screenshot({ omitBackground: true });
}

const browser = await openBrowser();
try {
  const tab = await browser.newPage();
  const app = svg(ground(15) + emblem);
  // A launcher cuts its own shape out of a maskable icon: the emblem keeps to the middle.
  const maskable = svg(ground(0) + scaled(emblem, 0.78));
  // The folder is relative, so the script has to be started from the root of the project. The same
  // goes for the font and the hero pictures.
  const write = (name: string, data: string | Buffer) => writeFile(`${folder}/${name}`, data);

  // Being recursive, this also makes public/icons itself, which the writes below need, and it
  // accepts folders that already exist.
  await mkdir(`${folder}/features`, { recursive: true });
  await mkdir(`${folder}/onboarding`, { recursive: true });
  await write('pelaro.svg', `${tidy(app)}\n`);
  await write('tavomi-mark.png', await picture(tab, 256, app));
  await write('tavomi-app.png', await picture(tab, 256, app));
  await write('icon-192.png', await picture(tab, 192, maskable));
  await write('icon-512.png', await picture(tab, 512, app));
  await write('icon-maskable-512.png', await picture(tab, 512, maskable));
  await write('tavomi-logo.png', await wordmark(tab, teal, '#10292f'));
  await write('tavomi-logo-dark.png', await wordmark(tab, '#1f5a65', '#f3faf9'));
  // The key becomes the file name, so renaming a feature here leaves its old SVG behind under the
  // former name.
  for (const [name, content] of Object.entries(features)) {
    await write(`features/${name}.svg`, `${tidy(svg(ground(16) + content))}\n`);
  }
  // The pictures below are captured through the DevTools protocol, which can encode webp at a
  // chosen quality; it needs a Chromium browser.
  const session = await tab.context().newCDPSession(tab);
  await tab.setViewportSize({ width: wide, height: high });
  for (const [name, [whole, left, top, width]] of Object.entries(illustrations)) {
    const bytes = await readFile(`public/assets/hero/${whole}.webp`, 'base64');
    // Scales the chosen part to the output width. For movement this is 800 / 1020 ≈ 0.784: the
    // image is laid out about 1205 px wide and pulled 342 px left and 174 px up, and the viewport
    // cuts off the rest. Corner and width are therefore measured on a picture 1536 px wide.
    const size = wide / width;
    await tab.setContent(
      page(
        `<img src="data:image/webp;base64,${bytes}">`,
        `body{overflow:hidden}img{display:block;width:${1536 * size}px;margin:${-top * size}px 0 0 ${-left * size}px}`,
      ),
    );
    // Decoding has to finish before the capture, or the picture could be taken while the image is
    // still blank.
    await tab.evaluate(() => document.images[0]!.decode());
    const { data } = await session.send('Page.captureScreenshot', { format: 'webp', quality: 80 });
    await write(`onboarding/${name}.webp`, Buffer.from(data, 'base64'));
  }
} finally {
  await browser.close();
}
