import { build, type Rollup } from 'vite';
import { bench, describe } from 'vitest';
import { openBrowser } from '../../tests/support/browser';

// A real document is what takes the time, so this runs in the browser. Each call adds the road
// there and back, which the last line shows.

/** Words as a screen has them: half of the texts are phrases, the others hold one. */
async function furnish(): Promise<void> {
  const words = 'de je een training rust sets gewicht dag week sterk water eten minuten doel'.split(
    ' ',
  );
  const phrase = (index: number) =>
    [
      ...Array.from({ length: 1 + (index % 9) }, (_, at) => words[(index * 7 + at * at) % 14]),
      index,
    ].join(' ');
  const { TavoI18n } = (globalThis as unknown as { Engine: typeof import('.') }).Engine;
  for (let index = 0; index < 8_000; index++) TavoI18n.add(phrase(index), `English ${index}`);
  for (let index = 0; index < 2_000; index++) {
    const card = document.createElement('div');
    card.className = 'card';
    const text = document.createElement('span');
    text.textContent =
      index % 2 ? phrase(index * 4) : `Op dag ${index}: ${phrase(index * 3)} erbij`;
    if (index % 5 === 0) text.title = phrase(index);
    card.append(text);
    document.body.append(card);
  }
  await TavoI18n.set('en');
  Object.assign(globalThis, {
    translate(fresh: boolean) {
      void TavoI18n.set('nl');
      // A new phrase makes the engine forget the texts it has seen.
      if (fresh) TavoI18n.add('nieuw', 'new');
      const start = performance.now();
      void TavoI18n.set('en');
      return performance.now() - start;
    },
    again: () => TavoI18n.apply(),
  });
}

declare const translate: (fresh: boolean) => number;
declare const again: () => void;

const built = (await build({
  logLevel: 'error',
  configFile: false,
  publicDir: false,
  build: {
    write: false,
    lib: { entry: 'src/language/index.ts', name: 'Engine', formats: ['iife'] },
  },
})) as Rollup.RollupOutput[];
const browser = await openBrowser();
const page = await browser.newPage();
await page.setContent('<!doctype html><body>');
await page.addScriptTag({ content: built[0]!.output[0].code });
await page.evaluate(furnish);

/** The middle one and the shortest, which a busy machine disturbs least. */
async function times(fresh: boolean): Promise<string> {
  const all: number[] = [];
  for (let run = 0; run < 31; run++) {
    all.push(await page.evaluate((fresh) => translate(fresh), fresh));
  }
  all.sort((a, b) => a - b);
  return `${all[15]!.toFixed(1)} ms (at best ${all[0]!.toFixed(1)})`;
}
console.log(
  `2,000 texts, 8,000 phrases, Dutch to English inside the browser: ${await times(true)} for new texts, ${await times(false)} for texts seen before`,
);

describe('a screen of 2,000 texts with 8,000 phrases', () => {
  bench('to Dutch and back to English', async () => {
    await page.evaluate(() => translate(true));
  });
  bench('a pass that changes nothing', async () => {
    await page.evaluate(() => again());
  });
  bench('the road to the browser and back', async () => {
    await page.evaluate(() => 0);
  });
});
