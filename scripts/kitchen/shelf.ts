/**
 * Makes pictures of single foods: `npx tsx scripts/kitchen/shelf.ts coffee cheese`. `--draft` puts
 * quick small ones in `.cache/kitchen/drafts`. A device keeps what it has seen: a changed picture
 * needs a new name here and in `src/nutrition/foods/pictures.ts`.
 */
import { fork } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { quality } from './order';
import type { Plan } from './plan';
import { cache, root } from './store';

type Foods = Record<string, Omit<Plan, 'id'>>;

const foods: Foods = {
  cup: {
    vessel: 'cup',
    colors: ['#fdfaf4', '#fdfaf4', '#efe4d6', '#d9e4e2'],
    cutlery: 'spoon',
    moves: [{ do: 'liquid', ml: 190, color: '#24140b', color2: '#3f2413', look: 'sauce' }],
  },
  cheese: {
    vessel: 'board',
    colors: ['#c58a4e', '#c58a4e', '#f0e6d4', '#e8ddc8'],
    cutlery: 'none',
    moves: [
      { do: 'lay', piece: 'cheeseSlice', x: -0.36, y: 0.1, turn: 0.25 },
      { do: 'lay', piece: 'cheeseSlice', x: 0.02, y: -0.02, turn: 0.02 },
      { do: 'lay', piece: 'cheeseSlice', x: 0.4, y: -0.12, turn: -0.2 },
    ],
  },
  apple: {
    vessel: 'board',
    colors: ['#c58a4e', '#c58a4e', '#e6efe6', '#e8ddc8'],
    cutlery: 'none',
    moves: [
      { do: 'lay', piece: 'apple', x: -0.16, y: 0.05, fixed: true },
      { do: 'lay', piece: 'appleWedge', x: 0.36, y: -0.3, turn: 0.5 },
      { do: 'lay', piece: 'appleWedge', x: 0.56, y: 0.12, turn: 1 },
    ],
  },
};

/** A bowl full of one thing. */
const bowlOf = (piece: string, count: number, body: string, cloth: string): Foods[string] => ({
  vessel: 'smallBowl',
  colors: [body, '#fbf7ef', '#f1ebe0', cloth],
  cutlery: 'none',
  moves: [{ do: 'toss', parts: [{ piece, count }] }],
});
Object.assign(foods, {
  cappuccino: {
    ...foods.cup!,
    moves: [
      { do: 'liquid', ml: 205, color: '#c08a57', color2: '#f6e9d6', look: 'cream', swirl: 0.25 },
    ],
  },
  teacup: {
    ...foods.cup!,
    colors: ['#cfe0de', '#fdfaf4', '#f0ebe2', '#e9d9c4'],
    moves: [{ do: 'liquid', ml: 190, color: '#6f2f0b', color2: '#8f4714', look: 'sauce' }],
  },
  cauliflower: bowlOf('cauliflower', 14, '#2f6f73', '#e8ddc8'),
  greenbeans: bowlOf('greenBean', 34, '#f4ead9', '#d9e4e2'),
  mushrooms: bowlOf('mushroomRaw', 38, '#c9653d', '#e8ddc8'),
  spinach: bowlOf('spinach', 48, '#f4ead9', '#e8ddc8'),
} satisfies Foods);

const words = process.argv.slice(2);
const isDraft = words.includes('--draft');
const queue = words.filter((word) => !word.startsWith('--'));
const drafts = join(cache, 'drafts');
mkdirSync(drafts, { recursive: true });

const worker = fork(join(import.meta.dirname, 'worker.ts'), { execArgv: process.execArgv });
worker.on('message', async ({ id, error }: { id?: string; error?: string }) => {
  if (error) console.error(`${id}: ${error}`);
  else if (id && !isDraft) {
    const picture = sharp(join(drafts, `${id}.webp`));
    const to = join(root, 'public/assets/foods', id);
    await picture.clone().resize(720, 480).webp({ quality: 80, effort: 6 }).toFile(`${to}.webp`);
    // What lies on a board is small beside it.
    const side = foods[id]!.vessel === 'board' ? 330 : 480;
    const middle = sharp(`${to}.webp`).extract({
      ...{ left: (720 - side) / 2 - (480 - side) / 4, top: (480 - side) / 5 },
      ...{ width: side, height: side },
    });
    await middle.resize(176, 176).webp({ quality: 78, effort: 6 }).toFile(`${to}-small.webp`);
  }
  const next = queue.shift();
  if (!next) return worker.disconnect();
  const plan = foods[next];
  if (!plan) throw new Error(`No plan for ${next}. There are: ${Object.keys(foods).join(', ')}`);
  worker.send({
    plan: { id: next, ...plan },
    target: join(drafts, next),
    ...(isDraft ? { width: 330, samples: 4 } : quality),
  });
});
