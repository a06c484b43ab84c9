/**
 * Puts the finished pictures into the application: `npx tsx scripts/pictures/kitchen/publish.ts`.
 * A picture that changes gets a new name, so nobody keeps seeing the old one.
 */
import { createHash } from 'node:crypto';
import {
  copyFileSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { plans, published, publishedFile } from './order';
import { cache, root } from './store';

const from = join(cache, 'pictures'),
  to = join(root, 'public/assets/recipes');
const index = join(root, 'src/recipes/catalogue/pictures.generated.json');
mkdirSync(to, { recursive: true });

/**
 * Only recipes that still have a plan count; everything else is cleared away further down.
 */
const ids = new Set(plans().map(({ id }) => id));
const hashes: Record<string, string> = JSON.parse(readFileSync(index, 'utf8')),
  marks = published();
for (const id of ids) {
  // render.ts writes this note once a worker has reported the picture done. A recipe without one
  // is passed over and keeps the hash, mark and files it had.
  const note = join(from, `${id}.mark`);
  if (!existsSync(note)) continue;
  marks[id] = readFileSync(note, 'utf8');
  // The large picture alone gives the hash, and the small one shares the name.
  hashes[id] = createHash('sha256')
    .update(readFileSync(join(from, `${id}.webp`)))
    .digest('hex')
    .slice(0, 10);
  for (const size of ['', '-small'])
    copyFileSync(join(from, `${id}${size}.webp`), join(to, `${id}-${hashes[id]}${size}.webp`));
}
// This must come before the list of used names: an entry dropped here also gives up its two files
// in the cleaning below.
for (const list of [hashes, marks])
  for (const id of Object.keys(list)) if (!ids.has(id)) delete list[id];
const used = new Set(
  Object.entries(hashes).flatMap(([id, hash]) => [
    `${id}-${hash}.webp`,
    `${id}-${hash}-small.webp`,
  ]),
);
// Whatever the index does not name is deleted, older versions included.
for (const file of readdirSync(to)) if (!used.has(file)) rmSync(join(to, file));

const write = (file: string, list: Record<string, string>) =>
  writeFileSync(
    file,
    `${JSON.stringify(Object.fromEntries(Object.entries(list).sort(([a], [b]) => (a < b ? -1 : 1))), null, 2)}\n`,
  );
write(index, hashes);
write(publishedFile, marks);
console.log(`${Object.keys(hashes).length} of ${ids.size} recipes have a picture`);
