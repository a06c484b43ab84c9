/**
 * Makes the pictures of single foods for the diary: `npx tsx scripts/pictures/kitchen/shelf.ts coffee cheese`,
 * all of them without names. `--draft` puts quick small ones in `.cache/kitchen/drafts`, `--jobs=3`.
 * A device keeps what it has seen, so a changed picture gets a new name, kept in the index.
 */
import { fork } from 'node:child_process';
import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { colorsOf } from './menu';
import type { Move, Part, Plan } from './plan';
import { seedOf } from './scene';
import { cache, root } from './store';

/**
 * The part of a plan that is set by hand. The id and the colours are added when the food is sent
 * to a worker, and a missing cutlery becomes 'none' there.
 */
type Food = Pick<Plan, 'vessel' | 'moves'> & {
  cutlery?: Plan['cutlery'];
  /** Where the small picture begins, when its middle says nothing. */
  left?: number;
};

const some = (piece: string, count: number): Part => ({ piece, count });
/** A handful on a saucer. */
const handful = (parts: Part[], r = 0.45): Food => ({
  vessel: 'saucer',
  moves: [{ do: 'toss', parts, r }],
});
/** A bowl full of one thing; small things lie on a heap of their own colour. */
const bowlOf = (piece: string, count: number, heap?: string): Food => ({
  vessel: 'smallBowl',
  moves: [
    ...(heap ? [{ do: 'mound', ml: 150, color: heap, r: 0.9 } as Move] : []),
    { do: 'toss', parts: [some(piece, count)], r: 0.78 },
  ],
});
/**
 * What is passed as `after` follows the liquid in the list of moves, so toppings come once the
 * bowl has been filled.
 */
const creamy = (color: string, color2: string, after: Move[] = []): Food => ({
  vessel: 'smallBowl',
  cutlery: 'spoon',
  moves: [{ do: 'liquid', ml: 210, color, color2, look: 'cream', swirl: 1.1, sink: 0.5 }, ...after],
});
const drink = (vessel: 'cup' | 'glass', color: string, color2: string, ml = 190): Food => ({
  vessel,
  cutlery: vessel === 'cup' ? 'spoon' : 'none',
  moves: [{ do: 'liquid', ml, color, color2, look: 'drink' }],
});
/** Two slices, with something on them. */
const slices = (color?: string, color2 = color, look = 'moist'): Food => ({
  vessel: 'board',
  left: 4,
  moves: [-0.49, 0.49].flatMap((x): Move[] => {
    // The two slices mirror each other about the middle: x = -0.49 gives y = 0.049 and a turn of
    // about -0.12, x = 0.49 gives y = -0.049 and about 0.12. The spread takes the same place, so
    // it stays on its slice.
    const at = { x, y: -0.1 * x };
    return [
      { do: 'lay', piece: 'bread', ...at, turn: 0.25 * x },
      ...(color
        ? [
            {
              do: 'pour',
              color,
              color2: color2!,
              size: 4.1,
              thick: 0.4,
              lumps: 0.3,
              look,
              ...at,
            } as Move,
          ]
        : []),
    ];
  }),
});
const strands = (color: string, color2: string, thick: number, after: Move[] = []): Food => ({
  vessel: 'bowl',
  cutlery: 'fork',
  moves: [{ do: 'nest', grams: 200, color, color2, thick }, ...after],
});
const green = (piece: string, count: number): Move => ({ do: 'scatter', piece, count, r: 0.3 });

/**
 * A key here is the name asked for on the command line, the start of the file name, the key in the
 * index and the seed of the colours. Renaming one therefore changes its colours, and its old entry
 * and files stay behind, as keep() only replaces files under the same id.
 */
const foods: Record<string, Food> = {
  almonds: handful([some('almond', 30)]),
  apple: {
    vessel: 'board',
    moves: [
      { do: 'lay', piece: 'apple', x: -0.16, y: 0.05, fixed: true },
      { do: 'lay', piece: 'appleWedge', x: 0.36, y: -0.3, turn: 0.5 },
      { do: 'lay', piece: 'appleWedge', x: 0.56, y: 0.12, turn: 1 },
    ],
  },
  avocado: {
    vessel: 'saucer',
    moves: [0, 1, 2, 3, 4, 5].map(
      (n): Move => ({ do: 'lay', piece: 'avocado', x: 0.1, y: 0.5 - 0.2 * n, turn: 0.1 * n }),
    ),
  },
  banana: handful([some('banana', 15)]),
  beans: bowlOf('chickpea', 90, '#e0ab5c'),
  berries: handful([some('blueberry', 48)], 0.6),
  berryyoghurt: creamy('#fffaf0', '#fff1dc', [
    { do: 'toss', parts: [some('strawberry', 7)], r: 0.5 },
  ]),
  bread: slices(),
  broccoli: bowlOf('broccoli', 11),
  cappuccino: {
    vessel: 'cup',
    cutlery: 'spoon',
    moves: [
      { do: 'liquid', ml: 205, color: '#c08a57', color2: '#f6e9d6', look: 'cream', swirl: 0.25 },
    ],
  },
  carrot: handful([some('carrotStickBig', 16)], 0.5),
  cauliflower: bowlOf('cauliflower', 11),
  cheese: {
    vessel: 'board',
    moves: [
      { do: 'lay', piece: 'cheeseSlice', x: -0.36, y: 0.1, turn: 0.25 },
      { do: 'lay', piece: 'cheeseSlice', x: 0.02, y: -0.02, turn: 0.02 },
      { do: 'lay', piece: 'cheeseSlice', x: 0.4, y: -0.12, turn: -0.2 },
    ],
  },
  chicken: {
    vessel: 'saucer',
    cutlery: 'fork',
    moves: [{ do: 'lay', piece: 'chickenBreast', x: 0, y: 0, turn: 0.4 }, green('parsley', 5)],
  },
  chocolate: slices('#3a1c10', '#54291a', 'wet'),
  corn: bowlOf('corn', 190, '#e9a81c'),
  cucumber: handful([some('cucumber', 11)]),
  cup: drink('cup', '#24140b', '#2c180d'),
  egg: handful([some('eggHalf', 4)], 0.5),
  greenbeans: bowlOf('greenBean', 30),
  hummus: creamy('#ecc98a', '#dcb067', [
    { do: 'drizzle', color: '#d9a02c', ml: 8, look: 'smooth', r: 0.45 },
    { do: 'toss', parts: [some('chickpea', 8)], r: 0.22 },
    green('parsley', 6),
  ]),
  jam: slices('#8f1226', '#b3203a', 'wet'),
  juice: drink('glass', '#f08a0c', '#f59a1e', 260),
  milk: drink('glass', '#fdf8ee', '#f9f1e2', 260),
  mushrooms: bowlOf('mushroomRaw', 34),
  noodles: strands('#cdb083', '#ad8d60', 0.17, [green('springOnion', 14)]),
  oats: creamy('#f6e3c2', '#e6c99c', [
    { do: 'scatter', piece: 'oat', count: 110, r: 0.8, sink: -0.1 },
  ]),
  pasta: strands('#fbc981', '#eeb05c', 0.15, [green('basil', 3)]),
  peanut: slices('#b9742f', '#d39048', 'wet'),
  peas: bowlOf('pea', 170, '#6a9a34'),
  peppers: handful([some('pepperRed', 9), some('pepperYellow', 8)], 0.5),
  potato: { ...bowlOf('potatoBoiled', 11), cutlery: 'fork' },
  rice: {
    vessel: 'smallBowl',
    cutlery: 'fork',
    moves: [{ do: 'mound', ml: 200, color: '#fff3dc', grain: 'rice' }],
  },
  salad: bowlOf('lettuce', 20),
  salmon: {
    vessel: 'saucer',
    cutlery: 'fork',
    moves: [{ do: 'lay', piece: 'salmon', x: 0, y: 0, turn: 0.4 }, green('dill', 4)],
  },
  soup: {
    vessel: 'bowl',
    cutlery: 'spoon',
    moves: [
      { do: 'liquid', ml: 380, color: '#d9641c', color2: '#ee8a35' },
      { do: 'toss', parts: [some('breadCube', 9)], r: 0.4 },
      green('parsley', 9),
    ],
  },
  spinach: bowlOf('spinach', 42),
  strawberry: bowlOf('strawberry', 20),
  teacup: drink('cup', '#7a350d', '#853c10'),
  tofu: handful([some('tofu', 9)]),
  tomato: handful([some('tomatoHalf', 12)], 0.5),
  wrap: {
    vessel: 'board',
    left: 60,
    moves: [
      {
        do: 'roll',
        filling: [some('lettuce', 6), some('tomatoCube', 4), some('chickenStrip', 4)],
      },
    ],
  },
  yoghurt: creamy('#fffaf0', '#fff3e2'),
};

/**
 * `--jobs=` is seven characters long, so `--jobs=5` gives 5; without it three workers run.
 */
const args = process.argv.slice(2),
  draft = args.includes('--draft'),
  jobs = Number(args.find((a) => a.startsWith('--jobs='))?.slice(7) ?? 3),
  names = args.filter((a) => !a.startsWith('--'));
// All names are checked before the first worker starts, so a misspelt one stops the run before
// anything is made.
for (const name of names)
  if (!foods[name])
    throw new Error(`No plan for ${name}. There are: ${Object.keys(foods).join(', ')}`);
const queue = names.length ? names : Object.keys(foods);
const drafts = join(cache, 'drafts'),
  shelf = join(root, 'public/assets/foods'),
  index = join(root, 'src/nutrition/foods/pictures.generated.json');
// Finished pictures are written here too, not only drafts; keep() reads them from this folder and
// puts the result on the shelf.
mkdirSync(drafts, { recursive: true });

/** Puts one picture on the shelf, under a name that tells its content, and takes the old one away. */
async function keep(id: string) {
  // The worker's picture is brought to 720 by 480 first, and the small one is cut from that
  // result. The numbers of the cut below, and each `left` in the table, are therefore in pixels of
  // the 720 by 480 picture.
  const picture = sharp(join(drafts, `${id}.webp`)),
    large = await picture.resize(720, 480).webp({ quality: 80, effort: 6 }).toBuffer(),
    // What lies on a board is small beside it.
    side = foods[id]!.vessel === 'board' ? 330 : 440;
  // The square begins left of the middle and nearer the top than the bottom, or exactly between
  // them in the plain case. For a saucer, side 440, left is 140 - 10 = 130 and top is 40 / 2 = 20.
  // A board without its own `left`, side 330, gives 195 - 37.5, rounded to 158, and 150 / 5 = 30.
  // With `left` set, as for slices, the top is 150 / 3 = 50.
  const small = await sharp(large)
    .extract({
      left: foods[id]!.left ?? Math.round((720 - side) / 2 - (480 - side) / 4),
      top: Math.round((480 - side) / (foods[id]!.left ? 3 : side < 400 ? 5 : 2)),
      width: side,
      height: side,
    })
    .resize(176, 176)
    .webp({ quality: 78, effort: 6 })
    .toBuffer();
  // The index is read afresh for each picture, since the one before has just written it. Both
  // sizes are named after the hash of the large one.
  const files: Record<string, string> = JSON.parse(readFileSync(index, 'utf8')),
    name = `${id}-${createHash('sha256').update(large).digest('hex').slice(0, 8)}`;
  for (const [end, data] of [
    ['.webp', large],
    ['-small.webp', small],
  ] as const) {
    // The old file has to go before the new one is written: if the content is unchanged both have
    // the same name, and the other order would delete the fresh picture.
    if (files[id]) rmSync(join(shelf, files[id] + end), { force: true });
    writeFileSync(join(shelf, name + end), data);
  }
  files[id] = name;
  const sorted = Object.fromEntries(Object.entries(files).sort(([a], [b]) => (a < b ? -1 : 1)));
  writeFileSync(index, `${JSON.stringify(sorted, null, 2)}\n`);
}

/**
 * The tail of a chain of promises. Each finished picture is hung behind the last, because two
 * keep() calls at once would read the same index and one would write over the other's entry.
 */
let kept = Promise.resolve();
for (let i = 0; i < Math.min(jobs, queue.length); i++) {
  const worker = fork(join(import.meta.dirname, 'worker.ts'), { execArgv: process.execArgv });
  // Work is handed out only in answer to a message. One with neither id nor error just asks for
  // the first food; one with an error is printed, and the worker still goes on with the next food.
  worker.on('message', ({ id, error }: { id?: string; error?: string }) => {
    if (error) console.error(`${id}: ${error}`);
    else if (id && !draft) kept = kept.then(() => keep(id)); // one after the other: they share the index
    const next = queue.shift();
    // With the queue empty the channel is closed, so that it no longer keeps the two processes
    // alive.
    if (!next) return worker.disconnect();
    // The colours follow from the name of the food, not from its place in the queue, so making one
    // alone or all together asks for the same ones. Only the first colour is replaced, for boards
    // and cups.
    const [body, rim, table, cloth] = colorsOf(seedOf(next)),
      { vessel, moves, cutlery = 'none' } = foods[next]!;
    worker.send({
      plan: {
        id: next,
        vessel,
        moves,
        cutlery,
        colors: [
          vessel === 'board' ? '#b77f4a' : vessel === 'cup' ? '#f6f0e4' : body,
          rim,
          table,
          cloth,
        ],
      } satisfies Plan,
      target: join(drafts, next),
      ...(draft ? { width: 330, samples: 4 } : { width: 600, samples: 12 }),
    });
  });
}
