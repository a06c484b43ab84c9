import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { writtenMeals, writtenSnacks } from '../../../src/recipes/catalogue/data';
import { planOf } from './menu';
import type { Plan } from './plan';

/** The plan of every recipe; snacks are first in the library, and small. */
export const plans = (): Plan[] =>
  [...writtenSnacks, ...[...writtenMeals].reverse()].flatMap((recipe) => planOf(recipe) ?? []);

/** Enough for a clean picture of 960 wide: taken a little smaller, at half the time, nobody sees it. */
export const quality = { width: 840, samples: 16 };
/** Tells whether a picture is still that of its plan. */
export const markOf = (plan: Plan) =>
  createHash('sha256')
    .update(JSON.stringify([plan, quality]))
    .digest('hex')
    .slice(0, 12);

const file = join(import.meta.dirname, 'published.generated.json');
export const publishedFile = file;
export const published = (): Record<string, string> =>
  existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
