/**
 * Draws the picture of every exercise, start and end position, into public/assets/exercises/webp
 * and writes down their names: `npx tsx scripts/exercise-pictures/render.ts`.
 */
import { createHash } from 'node:crypto';
import { mkdir, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { PelaLibrary } from '../../src/training/exercises';
import { openBrowser } from '../browser';
import { drawPicture } from './draw';
import { notes, pictures } from './poses';

const root = join(import.meta.dirname, '../..');
const folder = 'assets/exercises/webp';

const browser = await openBrowser();
const page = await browser.newPage();
// The file names carry a hash, so a changed picture would not overwrite its older one. Emptying
// the folder first keeps only what this run draws; `force` lets the very first run pass when there
// is no folder yet.
await rm(join(root, 'public', folder), { recursive: true, force: true });
await mkdir(join(root, 'public', folder), { recursive: true });

let size = 0;
const files: string[] = [];
for (const exercise of PelaLibrary.all) {
  const picture = pictures[exercise.id];
  if (!picture) throw new Error(`No pose for ${exercise.id}`);
  const drawing = drawPicture(exercise, picture, notes[exercise.id]);
  // The browser turns the SVG into WebP: `decode` has to finish before the width and height are
  // read and the image is drawn. A data URL is the encoding after a comma, so the part behind the
  // comma is the bare base64 that comes back to Node.
  const data = await page.evaluate(async (svg) => {
    const image = new Image();
    image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
    await image.decode();
    const canvas = document.createElement('canvas');
    canvas.width = image.width;
    canvas.height = image.height;
    canvas.getContext('2d')!.drawImage(image, 0, 0);
    return canvas.toDataURL('image/webp', 0.82).split(',')[1]!;
  }, drawing);
  const bytes = Buffer.from(data, 'base64');
  // A picture that changes gets a new name, so nobody keeps seeing the old one.
  const mark = createHash('sha256').update(bytes).digest('hex').slice(0, 12);
  const file = `${folder}/${exercise.id}-${mark}.webp`;
  await writeFile(join(root, 'public', file), bytes);
  // The id is written as a key without quotes, so it has to be a valid property name in
  // TypeScript.
  files.push(`  ${exercise.id}: '${file}',`);
  size += bytes.length;
}
await browser.close();

// Comes last because the list needs the hash of each picture.
await writeFile(
  join(root, 'src/training/exercises/images.generated.ts'),
  `/** Where the picture of each exercise lies. */
export const TavoExerciseImageFiles: Readonly<Record<string, string>> = {
${files.join('\n')}
};
`,
);
console.log(`${files.length} pictures, ${Math.round(size / 1024)} kB`);
