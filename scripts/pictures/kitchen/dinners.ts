// Dinners that their family does not serve well: each is set out by hand, as its last step says.
import type { Move, Part, Serving, Spot } from './plan';

/**
 * Holds a piece and a count and nothing else, so a part made here carries no coat. It serves the
 * lists given to `toss`, where a single move names several foods at once.
 */
const some = (piece: string, count: number): Part => ({ piece, count });
/**
 * Puts several foods into one move, so that they are handled as one mixture instead of one layer
 * after another. The spot comes first because the parts are a rest argument of any length. Its
 * fields are spread into the move itself: `toss({ r: 0.8 }, some('whiteBean', 64))` gives a move
 * with `r` of 0.8 and no `x` or `y` at all, which leaves the position to whoever reads the move.
 */
const toss = (at: Spot, ...parts: Part[]): Move => ({ do: 'toss', parts, ...at });
/**
 * Scatters one kind of piece over a spot, unlike `toss`, which takes a mixture. The spot is spread
 * last, so its fields land directly in the move. `strew('parsley', 9, { r: 0.6 })` becomes a
 * scatter of 9 with `sink` 0, `r` 0.6 and a `coat` key that holds undefined. A coat is a colour
 * and a strength, and because it stands after `sink`, a caller who wants one must write the sink
 * as well.
 */
const strew = (piece: string, count: number, at: Spot, sink = 0, coat?: Part['coat']): Move => ({
  do: 'scatter',
  piece,
  count,
  sink,
  coat,
  ...at,
});
/**
 * A `strew` of soft onion with its sink and brown coat fixed, so fried onion looks the same in
 * each dish that uses it. The count is per call, not per dish: the steak sandwich calls it three
 * times with 12 in small neighbouring spots, which makes 36 pieces in a row along the bread
 * instead of one round heap.
 */
export const friedOnion = (count: number, at: Spot) =>
  strew('onionSoft', count, at, -0.15, ['#8a5c34', 0.45]);
/** Put down with care: it stays where it is laid. */
export const set = (
  piece: string,
  x: number,
  y: number,
  turn = 0,
  lean = 0,
  sink = 0,
  coat?: Part['coat'],
): Move => ({ do: 'lay', piece, x, y, turn, lean, sink, coat, fixed: true });
/**
 * A pour with a fixed, slight lumpiness of 0.12, for a pool of sauce under meat. A rougher sauce
 * needs its own pour move, as the lentil bolognese has with 0.35. The extent comes from `size`,
 * which is a length of its own and not a share of the vessel like `r`, so the spots given here
 * need no more than `x` and `y`. Call it before the pieces that should lie in the sauce.
 */
const sauce = (color: string, color2: string, size: number, at: Spot, thick = 0.25): Move => ({
  do: 'pour',
  color,
  color2,
  size,
  thick,
  lumps: 0.12,
  ...at,
});

/** Lentils are too many to fall one by one: a dark bed, and the upper ones on it. */
export const lentils = (size: number, x: number, y: number, radius: number): Move[] => [
  {
    do: 'pour',
    color: '#4a2e18',
    color2: '#5e3c20',
    size: size * 0.85,
    thick: 0.6,
    look: 'food',
    x,
    y,
  },
  ...[0, -0.2].map(
    (sink): Move => ({
      do: 'scatter',
      piece: 'darkLentil',
      count: Math.round(size * size * (sink ? 12 : 26)),
      sink,
      x,
      y,
      r: (size * (sink ? 0.85 : 1)) / radius,
    }),
  ),
];

/**
 * The keys are recipe ids and must match them exactly; another id gives undefined. The moves are a
 * sequence: liquids, mounds and pours come first and the toppings after them, so moving an entry
 * changes what lies on what. `x`, `y` and `r` are relative to the vessel, while `size` is not,
 * which is why `lentils` divides by a radius. `lentils(4.2, 0.16, -0.26, 7.5)` strews 459 pieces
 * within 4.2 / 7.5 = 0.56, and then 212 at a sink of -0.2 within 0.476. Changing a vessel
 * therefore means checking that radius too.
 */
export const dinners: Readonly<Record<string, Serving>> = {
  'meal-collection-cod-curry-with-green-beans-and-lime': {
    vessel: 'deepPlate',
    cutlery: 'spoon',
    moves: [
      { do: 'liquid', ml: 170, color: '#b85a10', color2: '#dc7c1e', sink: 0.35 },
      { do: 'mound', ml: 150, color: '#ecd3a2', grain: 'brownRice', x: -0.48, y: 0.34, r: 0.52 },
      toss({ x: 0.2, y: -0.14, r: 0.62 }, some('greenBeanCut', 24), some('tomatoCube', 8)),
      set('codPiece', 0.38, 0.3, 0.3, 0.1, 0.6, ['#e8b048', 0.2]),
      set('codPiece', -0.22, -0.44, -0.2, 0.1, 0.6, ['#e8b048', 0.2]),
      set('codPiece', 0.48, -0.34, 0.8, 0.1, 0.7, ['#e8b048', 0.2]),
      set('limeWedge', -0.1, 0.72, 0.4, 1.2, 1.1),
    ],
  },
  'meal-collection-greek-cod-bake-with-rice-and-feta': {
    vessel: 'gratin',
    cutlery: 'none',
    moves: [
      { do: 'liquid', ml: 230, color: '#a83c10', color2: '#d45a1e', sink: 0.4, browned: 0.25 },
      { do: 'mound', ml: 120, color: '#ecd3a2', grain: 'brownRice', x: 0, y: 0, r: 0.88 },
      set('codFillet', 0, 0.12, 0.15, 0.1, 0.45),
      ...[-2.9, -2.25, -1.6, -0.95, -0.3, 0.4, 2.6].map((a) =>
        set('zucchiniHalf', 0.84 * Math.cos(a), 0.82 * Math.sin(a), a - 1.3, 0, 0.35),
      ),
      strew('fetaCrumb', 12, { x: -0.4, y: -0.42, r: 0.26 }, -0.25),
      strew('fetaCrumb', 12, { x: 0.44, y: -0.36, r: 0.26 }, -0.25),
    ],
  },
  'meal-rich-kabeljauw-chorizo-bonen': {
    vessel: 'deepPlate',
    cutlery: 'spoon',
    frame: 1,
    moves: [
      { do: 'liquid', ml: 170, color: '#a8380e', color2: '#d0541c', sink: 0.3 },
      toss({ r: 0.8 }, some('whiteBean', 64)),
      strew('pepperRed', 5, { y: 0.4, r: 0.4 }),
      set('codFillet', 0, 0.16, 0.3, 0.12, 0.3),
      ...[-2.7, -2.15, -1.6, -1.05, -0.5].map((a) =>
        set('chorizo', 0.66 * Math.cos(a), 0.62 * Math.sin(a), 0, 0.2, -0.05),
      ),
      strew('parsley', 9, { r: 0.6 }),
    ],
  },
  'meal-rich-linzenbolognese-rode-wijn': {
    vessel: 'deepPlate',
    frame: 1,
    moves: [
      { do: 'nest', grams: 170, color: '#fbc981', color2: '#eeb05c', thick: 0.15 },
      { do: 'pour', color: '#84300e', color2: '#a84418', size: 4.2, thick: 0.8, lumps: 0.35 },
      strew('darkLentil', 330, { r: 0.54 }, 0.02, ['#94401a', 0.4]),
      // The mushrooms are chopped and fried dark.
      strew('minceCrumb', 24, { r: 0.48 }, 0.08, ['#6a2c12', 0.4]),
      strew('carrotCube', 10, { r: 0.48 }, 0.3),
      strew('basil', 3, { r: 0.14 }, -0.25),
    ],
  },
  'meal-rich-steaksandwich-gebakken-ui': {
    vessel: 'board',
    cutlery: 'none',
    frame: 1.05,
    moves: [
      set('ciabattaTop', 0.24, 0.56, 0.12),
      set('ciabattaBottom', -0.08, -0.36, 0.12),
      ...[-0.52, -0.3, -0.08, 0.14, 0.36].map((x) =>
        strew('spinach', 5, { x, y: -0.42 + 0.15 * x, r: 0.22 }),
      ),
      ...[-0.42, -0.08, 0.26].map((x) => set('tomatoSlice', x, -0.36 + 0.15 * x, 0, 0, 0)),
      ...[0, 1, 2, 3, 4, 5, 6].map((n) =>
        set('steakSlice', -0.51 + 0.145 * n, -0.47 + 0.025 * n, 1.3, 0.35, n ? 0.45 : 0, [
          '#84502c',
          0.33,
        ]),
      ),
      ...[-0.36, -0.08, 0.2].map((x) => friedOnion(12, { x, y: -0.2 + 0.15 * x, r: 0.12 })),
    ],
  },
  'meal-rich-caesarsalade-kip': {
    vessel: 'deepPlate',
    moves: [
      toss({ r: 0.85 }, some('spinach', 70)),
      strew('spinach', 46, { r: 1 }, -0.3, ['#d6e69c', 0.25]),
      ...[0, 1, 2].map((n) => set('cucumber', -0.42 - 0.12 * n, 0.58 - 0.16 * n, 0, 0.1, 0)),
      ...[0, 1, 2, 3, 4, 5].map((n) =>
        set('chicken', -0.46 + 0.18 * n, -0.12 - 0.04 * n, 1.25, 0.3, n ? 0.3 : -0.2),
      ),
      set('eggHalf', 0.56, 0.3, 0.8, 0.1, 0.6),
      set('eggHalf', 0.08, 0.56, 2.4, 0.1, 0.9),
      ...[-0.8, -0.45, -0.05, 0.4, 0.82].map((x, n) =>
        set('breadCube', x, -0.8 + 0.85 * x * x, n, 0.2, 0.4),
      ),
      { do: 'drizzle', color: '#fff2cf', ml: 4, look: 'cream', x: -0.05, y: -0.2, r: 0.42 },
      strew('parmesan', 3, { x: 0.1, y: -0.5, r: 0.3 }, -0.1),
    ],
  },
  'meal-rich-babi-ketjap-rijst': {
    vessel: 'plate',
    moves: [
      { do: 'mound', ml: 190, color: '#fff3dc', grain: 'rice', x: -0.42, y: 0.34, r: 0.5 },
      ...[0, 1, 2, 3].map((n) =>
        set('cucumber', 0.82 - 0.02 * n * n, 0.12 - 0.17 * n, 0, -0.15, 0.2),
      ),
      toss({ x: 0.36, y: 0.52, r: 0.18 }, some('greenBean', 18)),
      sauce('#4a220e', '#6e3616', 4.2, { x: -0.06, y: -0.38 }, 0.2),
      // A ring first, which keeps the heap together.
      ...[0, 1, 2, 3, 4, 5, 6, 7].map((n) =>
        set(
          'porkGlazed',
          -0.06 + 0.38 * Math.cos(n * 0.785),
          -0.38 + 0.32 * Math.sin(n * 0.785),
          n,
          0.1,
          0.45,
        ),
      ),
      toss({ x: -0.06, y: -0.38, r: 0.2 }, some('porkGlazed', 7)),
      friedOnion(8, { x: -0.06, y: -0.38, r: 0.3 }),
    ],
  },
  'meal-rich-nasi-kip-ei': {
    vessel: 'plate',
    frame: 0.88,
    moves: [
      { do: 'mound', ml: 330, color: '#c48c4c', grain: 'friedRice', x: -0.1, y: 0, r: 0.78 },
      ...[2.9, 3.6, 4.3, 5, 5.7].map((a) =>
        set('chickenStrip', -0.1 + 0.55 * Math.cos(a), 0.52 * Math.sin(a), a + 2.1, -0.2, 0.3),
      ),
      strew('carrotCube', 20, { x: -0.1, r: 0.72 }, 0.1),
      strew('greenBeanCut', 12, { x: -0.1, r: 0.68 }, 0),
      set('friedEgg', -0.06, 0.14, 0.4, 0.08, -0.35),
      ...[0, 1, 2, 3].map((n) =>
        set('cucumber', 0.88 - 0.025 * n * n, 0.16 - 0.2 * n, 0, -0.15, 0.2),
      ),
    ],
  },
  'meal-rich-spaanse-rijst-chorizo': {
    vessel: 'pan',
    cutlery: 'none',
    moves: [
      { do: 'mound', ml: 330, color: '#dc7a2c', grain: 'redRice' },
      strew('pepperRed', 10, { r: 0.9 }, -0.05),
      toss({ r: 0.8 }, some('chickenCube', 7), some('chorizo', 10)),
      strew('pea', 60, { r: 0.98 }, -0.15),
      set('lemonWedge', 0.66, 0.55, 0.6, 1.2, 0.6),
    ],
  },
  'meal-rich-karbonade-appel-mosterd': {
    vessel: 'plate',
    moves: [
      sauce('#a8702a', '#cc9640', 4.2, { x: -0.1, y: -0.36 }, 0.12),
      set('porkChop', -0.12, -0.34, 0.15, 0.24, 0.25),
      ...[0, 1, 2].map((n) => set('appleFried', 0.66, -0.06 - 0.19 * n, 0.1 - 0.15 * n, 0.2, 0.35)),
      toss({ x: -0.44, y: 0.52, r: 0.24 }, some('potato', 5)),
      ...[0.1, 0.48, 0.3].map((x, n) =>
        set('broccoli', x, n > 1 ? 0.34 : 0.72 - 0.14 * n, n, 0.9, 0.5),
      ),
      friedOnion(7, { x: 0.1, y: -0.34, r: 0.2 }),
    ],
  },
  'meal-rich-makreel-aardappelsalade': {
    vessel: 'plate',
    frame: 0.92,
    moves: [
      ...[0.56, 0.22].flatMap((y) =>
        [0, 1, 2, 3, 4].map((n) =>
          set(
            'potatoDressed',
            (n - 2) * (0.4 - 0.25 * y) - 0.08,
            y + 0.07 * n - 0.14,
            n,
            0.15,
            0.25,
          ),
        ),
      ),
      ...[-0.46, -0.08, 0.3].map((x) =>
        toss({ x, y: 0.44 + 0.2 * x, r: 0.24 }, some('greenBeanCut', 5), some('appleBit', 4)),
      ),
      strew('chives', 70, { y: 0.4, r: 0.5 }),
      set('mackerel', 0, -0.34, 0.25, 0.2, 0.2),
      set('lemonWedge', 0.46, -0.7, 0.4, 1.2, 1.35),
    ],
  },
  'meal-plant-roasted-carrots-with-lentils-and-walnuts': {
    vessel: 'deepPlate',
    frame: 1,
    moves: [
      { do: 'mound', ml: 170, color: '#d9a45c', grain: 'bulgur' },
      ...lentils(4.2, 0.16, -0.26, 7.5),
      strew('darkLentil', 160, { x: 0.14, y: -0.24, r: 0.62 }, -0.3),
      ...[0, 1, 2, 3, 4, 5, 6, 7, 8].map((n) => {
        // Nine carrots run along an arc in steps of 0.3 radians, from 4 down to 1.6. The even ones
        // lie at 0.66 from the middle and the odd ones at 0.42, so five outer and four inner
        // pieces alternate and neighbours have room.
        const [a, far] = [4 - 0.3 * n, n % 2 ? 0.42 : 0.66];
        // Turns angle and distance into a position. The first carrot has angle 4 and distance
        // 0.66, which puts it at about (-0.43, -0.50) with a turn of 4.3; the second, at 3.7 and
        // 0.42, lands near (-0.36, -0.22). Since the turn follows the angle, the carrots spread
        // like a fan instead of lying parallel.
        return set('carrotSlant', far * Math.cos(a), far * Math.sin(a), a + 0.3, 0.15, 0.1);
      }),
      ...[0, 1].map((n) => set('appleFried', 0.42 + 0.16 * n, 0.54 - 0.24 * n, -0.5, 0.2, 0.1)),
      ...[
        [-0.12, -0.72],
        [0.62, -0.46],
        [0.04, 0.1],
        [-0.4, -0.1],
      ].map(([x, y], n) => set('walnut', x!, y!, n, 0, -0.1)),
    ],
  },
  'meal-plant-carrot-bulgur-with-lentils-and-chives': {
    vessel: 'pan',
    cutlery: 'none',
    moves: [
      { do: 'mound', ml: 260, color: '#d9a45c', grain: 'bulgur' },
      strew('darkLentil', 800, { r: 1.08 }, -0.3),
      toss({ r: 0.85 }, some('carrotSlice', 20), some('zucchiniHalf', 10)),
      strew('chives', 70, { r: 0.8 }),
    ],
  },
  'meal-rich-geroosterde-wortel-linzen-tahin': {
    vessel: 'plate',
    moves: [
      ...lentils(7, 0, 0, 8.6),
      toss(
        { y: 0.1, r: 0.5 },
        some('carrotSlant', 14),
        some('potatoCube', 9),
        some('onionWedge', 1),
      ),
      { do: 'drizzle', color: '#f3e0b8', ml: 9, look: 'cream', y: 0.1, r: 0.45 },
      strew('parsley', 16, { r: 0.7 }),
      strew('sesame', 80, { r: 0.5 }),
    ],
  },
};
