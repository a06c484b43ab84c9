import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

const here = import.meta.dirname;
export const root = join(here, '../../..');
/** What is made waits here; it is not part of the repository. */
export const cache = join(root, '.cache/kitchen');

/** Changes with the way the pieces of one file are modelled. */
export const sourceMark = (file: string): string =>
  ['geometry.ts', 'foods/kit.ts', `foods/${file}.ts`]
    .reduce((hash, name) => hash.update(readFileSync(join(here, name))), createHash('sha256'))
    .digest('hex')
    .slice(0, 10);
