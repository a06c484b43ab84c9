/**
 * Takes the picture of every exercise, start and end of the movement, into public/assets/exercises/webp
 * and writes down their names: `npx tsx scripts/pictures/exercises/render.ts <people> [exercise…]`.
 * The folder of people is made by scripts/pictures/characters/glb.py with all of their names. Without one
 * it only makes the small pictures that are missing.
 */
import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { build, type Rolldown } from 'vite';
import { PelaLibrary } from '../../../src/training/exercises';
import { openBrowser } from '../../../tests/support/browser';

const root = join(import.meta.dirname, '../../..');
const folder = 'assets/exercises/webp';
const [people, ...asked] = process.argv.slice(2);
/** Neighbours in a list are shown by different people. */
const names = ['female', 'male', 'anna', 'kofi', 'imani', 'lars', 'mei', 'omar'];
const women = new Set(['female', 'anna', 'imani', 'mei']);

const built = (await build({
  configFile: false,
  root,
  publicDir: false,
  logLevel: 'error',
  build: {
    write: false,
    target: 'es2022',
    rollupOptions: {
      input: join(import.meta.dirname, 'studio.ts'),
      output: { codeSplitting: false },
    },
  },
})) as Rolldown.RolldownOutput;
const studio = built.output[0].code;

const target = join(root, 'public', folder);
await mkdir(target, { recursive: true });
const browser = await openBrowser();

async function photographAll(
  people: string,
  person: string,
  ids: readonly string[],
): Promise<void> {
  const page = await browser.newPage();
  page.setDefaultTimeout(0);
  page.on('pageerror', (error) => console.error(error.message));
  await page.route('**/*', async (route) => {
    const path = new URL(route.request().url()).pathname;
    if (path.endsWith('.glb'))
      return route.fulfill({ body: await readFile(join(people, `human-${person}.glb`)) });
    if (path === '/studio.js')
      return route.fulfill({ contentType: 'text/javascript', body: studio });
    const sex = women.has(person) ? 'female' : 'male';
    return route.fulfill({
      contentType: 'text/html',
      body: `<title>${sex}</title><script type="module" src="/studio.js"></script>`,
    });
  });
  await page.goto('http://studio.invalid/');
  await page.waitForFunction('globalThis.ready');
  await page.evaluate('ready');
  for (const id of ids) {
    const data = await page.evaluate<string>(`photograph(${JSON.stringify(id)})`);
    const bytes = Buffer.from(data, 'base64');
    // A picture that changes gets a new name, so nobody keeps seeing the old one.
    const mark = createHash('sha256').update(bytes).digest('hex').slice(0, 12);
    for (const old of await readdir(target))
      if (old.startsWith(`${id}-`)) await rm(join(target, old));
    await writeFile(join(target, `${id}-${mark}.webp`), bytes);
  }
  await page.close();
}

const isAsked = (id: string): boolean =>
  asked.length === 0 || asked.some((name) => id.startsWith(name));
const work = (people ? names : []).map((person, turn) => ({
  person,
  ids: PelaLibrary.all
    .filter(({ id }, index) => index % names.length === turn && isAsked(id))
    .map(({ id }) => id),
}));
// A few at a time: the browser draws without a graphics card.
const next = async (): Promise<void> => {
  const one = work.shift();
  if (!one) return;
  if (one.ids.length > 0) await photographAll(people!, one.person, one.ids);
  await next();
};
await Promise.all([next(), next(), next()]);

/** Runs in the browser: the same picture for a card, sharp on the phone with the finest screen. */
async function shrink(data: string): Promise<string> {
  const large = await (await fetch(`data:image/webp;base64,${data}`)).blob();
  const small = await createImageBitmap(large, { resizeWidth: 480, resizeQuality: 'high' });
  const picture = document.createElement('canvas');
  Object.assign(picture, { width: small.width, height: small.height });
  picture.getContext('2d')!.drawImage(small, 0, 0);
  return picture.toDataURL('image/webp', 0.73).split(',')[1]!;
}

const pictures = await readdir(target);
const largeOnes = pictures.filter((name) => !name.endsWith('-small.webp'));
const page = await browser.newPage();
for (const large of largeOnes) {
  const small = large.replace('.webp', '-small.webp');
  if (pictures.includes(small)) continue;
  const data = await page.evaluate(shrink, await readFile(join(target, large), 'base64'));
  await writeFile(join(target, small), Buffer.from(data, 'base64'));
}
await browser.close();

const files = new Map(largeOnes.map((file) => [file.replace(/-[^-]+$/, ''), file]));
const lines = PelaLibrary.all.map(({ id }) => `  ${id}: '${folder}/${files.get(id)}',`);
await writeFile(
  join(root, 'src/training/exercises/images.generated.ts'),
  `/** Where the picture of each exercise lies. */
export const TavoExerciseImageFiles: Readonly<Record<string, string>> = {
${lines.join('\n')}
};
`,
);
console.log(`${files.size} pictures`);
