/*
 * Draws a recipe as an SVG picture from its id, type, look and ingredients. `render` turns the
 * ingredients into foods and colours and the id into a seed, packs these in a palette and gives
 * that to one of five drawings, then lays the result over a shared background. Nothing is random
 * and no state is kept, so the same recipe gives the same markup. Within a drawing the order
 * counts: later shapes cover earlier ones.
 */
import { html, type Markup } from '../../kit/markup';
import type { Recipe } from '../catalogue/recipe';
import { type CookedLine, foodsOf } from './nutrition-core';

/** Food as it looks on a drawn plate. */
const colours: Readonly<Record<string, string>> = {
  chicken: '#daaa6e',
  beef: '#965940',
  salmon: '#ef987f',
  cod: '#f0e2c5',
  tofu: '#dfbd78',
  tuna: '#b77f65',
  lentil: '#a67b45',
  chickpea: '#d8b77d',
  whitebean: '#eee0b9',
  kidney: '#963f3e',
  edamame: '#76aa55',
  broccoli: '#42824f',
  cauliflower: '#ede4c6',
  carrot: '#f29b47',
  pepper: '#e96948',
  pepperjar: '#c95139',
  spinach: '#54894b',
  kale: '#3e6c47',
  zucchini: '#91a86a',
  cucumber: '#97bb76',
  tomato: '#e97853',
  tomatocan: '#c96643',
  pumpkin: '#dc9445',
  corn: '#e9c96a',
  peas: '#88ad54',
  egg: '#f0cb68',
  cottage: '#f2eee1',
  pasta: '#dec18c',
  rice: '#e4d9b6',
  soba: '#bca47f',
  bulgur: '#c4a27a',
  couscous: '#dcc88e',
  potato: '#e6c897',
  sweetpotato: '#e9a35c',
  apple: '#c3c680',
  pear: '#ceb780',
  banana: '#e6d69b',
  strawberry: '#d44b55',
  raspberry: '#be4460',
  blueberry: '#58628e',
  mango: '#efbd4b',
  kiwi: '#91ac59',
  cocoa: '#6b4738',
  chocolate: '#664437',
  coconut: '#eee7d6',
  oat: '#c1a17d',
};
const fallback = '#c8a276';

type Drawn = Pick<Recipe, 'id' | 'type' | 'art' | 'visual'> & {
  ingredients: readonly CookedLine[];
};

interface Palette {
  foods: readonly string[];
  /** The colours of the foods that have one. */
  all: readonly string[];
  /**
   * The first of `all`, or the fallback when no food has a colour.
   */
  accent: string;
  /** The same scatter for the same recipe: 0 to 0.999. */
  v(index: number): number;
}

const range = (count: number): readonly number[] => Array.from({ length: count }, (_, at) => at);

/**
 * Folds the id into a whole number below 2 ** 32: 'abc' goes from 7 to 314, 9832 and 304891.
 * Taking the remainder at each step keeps the product small enough to be exact, however long the
 * id is.
 */
function seedOf(id: string): number {
  let seed = 7;
  for (const character of id) seed = (seed * 31 + character.charCodeAt(0)) % 2 ** 32;
  return seed;
}

/** Coordinates are shown with two decimals: more is invisible. */
const n = (value: number): number => Math.round(value * 100) / 100;
const circle = (x: number, y: number, r: number, fill: string): Markup =>
  html`<circle cx="${n(x)}" cy="${n(y)}" r="${r}" fill="${fill}"/>`;
/**
 * Turns around its own centre. The check is for undefined, so a turn of 0 still writes a
 * transform, as the first grain on a plate does.
 */
const ellipse = (
  x: number,
  y: number,
  rx: number,
  ry: number,
  fill: string,
  turn?: number,
): Markup =>
  html`<ellipse cx="${n(x)}" cy="${n(y)}" rx="${rx}" ry="${ry}" fill="${fill}"${turn !== undefined && html` transform="rotate(${turn} ${n(x)} ${n(y)})"`}/>`;
/**
 * Takes the corners in order and closes the path: [1, 2], [3, 4], [5, 6] gives 'M1 2L3 4L5 6Z'.
 */
const shape = (points: readonly (readonly [number, number])[], fill: string): Markup =>
  html`<path d="M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}Z" fill="${fill}"/>`;

/**
 * The order of the recipe decides, not that of `wanted`: with pasta before rice in the foods,
 * pasta is found.
 */
const one = (foods: readonly string[], wanted: readonly string[]): string | undefined =>
  foods.find((food) => wanted.includes(food));

function cake({ foods, accent, v }: Palette): Markup[] {
  const dark = one(foods, ['cocoa', 'chocolate']);
  const [front, top, side] = dark
    ? ['#80573e', '#674739', '#513729']
    : ['#ceac75', '#e0bd85', '#b58d5e'];
  const fruit = one(foods, [
    'apple',
    'pear',
    'banana',
    'strawberry',
    'raspberry',
    'blueberry',
    'mango',
  ]);
  // Three blocks at x 80, 155 and 230, the middle one 25 lower, turned by -8, -1 and 6 degrees.
  return range(3).map((k) => {
    const x = 80 + 75 * k;
    const y = 69 + 25 * (k % 2);
    // The index for the height leaves out `k`, so crumbs lie at the same heights in all three
    // blocks and differ only sideways.
    const crumbs = range(14).map((j) =>
      circle(x + 7 + 50 * v(20 * k + j), y + 26 + 39 * v(j + 100), 1.5, '#f1d5a266'),
    );
    // Without fruit the lookup gives undefined and the accent steps in.
    const dots = range(4).map((j) =>
      circle(x + 10 + 14 * j, y + 8, fruit === 'blueberry' ? 4 : 5, colours[fruit!] ?? accent),
    );
    return html`<g transform="rotate(${7 * k - 8} ${x + 30} ${y + 35})"><rect x="${x}" y="${y + 15}" width="66" height="62" fill="${front}"/>${shape(
      [
        [x, y + 15],
        [x + 12, y - 2],
        [x + 77, y - 2],
        [x + 66, y + 15],
      ],
      top!,
    )}${shape(
      [
        [x + 66, y + 15],
        [x + 77, y - 2],
        [x + 77, y + 60],
        [x + 66, y + 77],
      ],
      side!,
    )}${crumbs}${dots}</g>`;
  });
}

function jars({ foods, accent, v }: Palette): Markup[] {
  const fruit = one(foods, ['blueberry', 'raspberry', 'strawberry', 'mango', 'banana', 'apple']);
  const topping = colours[fruit!] ?? accent;
  return range(2).map((k) => {
    const x = 105 + 107 * k;
    // The radii go 4, 5, 6 and round again. The dots come after the rim in the markup, so the
    // topping lies on top of it.
    const dots = range(10).map((j) =>
      circle(x - 24 + 48 * v(j + 12 * k), 62 + 15 * v(j + 17), 4 + (j % 3), topping),
    );
    return html`<path d="M${x - 36} 65L${x + 36} 65L${x + 29} 172L${x - 29} 172Z" fill="#ffffffc9" stroke="#dddccc" stroke-width="2"/><path d="M${x - 33} 110L${x + 33} 110L${x + 30} 142L${x - 30} 142Z" fill="${accent}" opacity="0.85"/>${ellipse(x, 69, 35, 12, '#f3eedf')}${dots}`;
  });
}

function wraps({ all, accent, v }: Palette): Markup[] {
  return range(2).map((k) => {
    const x = 103 + 104 * k;
    // When no food has a colour, `j % 0` is NaN, the lookup gives undefined and the accent is
    // used; the soup relies on the same.
    const dots = range(10).map((j) =>
      circle(x - 20 + 40 * v(j + 15 * k), 59 + 24 * v(j + 13), 5, all[j % all.length] ?? accent),
    );
    return html`<g transform="rotate(${k ? 14 : -16} ${x} 120)"><rect x="${x - 35}" y="66" width="70" height="110" rx="21" fill="#ddc695"/><path d="M${x - 29} 106L${x + 28} 128M${x - 29} 130L${x + 23} 151" stroke="#c8ab75" stroke-width="3"/>${ellipse(x, 72, 29, 20, '#669457')}${dots}</g>`;
  });
}

function soup({ foods, all, accent, v }: Palette): Markup[] {
  // Tomato goes before pumpkin when a recipe has both.
  const base = foods.includes('tomatocan')
    ? '#c27650'
    : foods.includes('pumpkin')
      ? '#dca365'
      : '#9cac72';
  return [
    ellipse(180, 125, 116, 72, '#e8dfcd'),
    ellipse(180, 117, 109, 65, '#fffdf5'),
    ellipse(180, 117, 94, 53, base),
    html`<path d="M128 116Q156 84 194 104Q232 124 222 130Q192 145 175 126" fill="none" stroke="#f1e8d1" stroke-width="6" opacity="0.75"/>`,
    ...range(22).map((j) =>
      circle(112 + 132 * v(j), 86 + 57 * v(j + 27), 4 + (j % 4), all[j % all.length] ?? accent),
    ),
  ];
}

function plate({ foods, v }: Palette): Markup[] {
  const base = one(foods, ['rice', 'pasta', 'soba', 'bulgur', 'couscous', 'potato', 'sweetpotato']);
  // These are radii, so a grain of rice is 8 by 4, pasta 22 by 8 and anything else 12 by 8.
  const [long, wide] = base === 'rice' ? [4, 2] : base === 'pasta' ? [11, 4] : [6, 4];
  const main = one(foods, ['chicken', 'beef', 'salmon', 'cod', 'tofu']);
  // The grains are drawn even when the recipe has no base; they then get a neutral colour.
  const grains = range(65).map((i) =>
    ellipse(97 + 155 * v(i), 83 + 83 * v(i + 81), long, wide, colours[base!] ?? '#e7dbc1', 37 * i),
  );
  const pieces = range(32).map((i) => {
    // Rounded here already, because the rotation below writes x and y as they are.
    const x = n(100 + 160 * v(i + 33));
    const y = n(82 + 80 * v(i + 5));
    // Pieces take turns among the first five foods, starting at the second: with three foods the
    // indexes go 1, 2, 0. A later food gets no piece, though it can still colour the grains as the
    // base. Without foods the index is NaN and the colour falls back.
    const food = foods[(i + 1) % Math.min(foods.length, 5)];
    const colour = colours[food!] ?? '#7e9c62';
    const isMain = food === main;
    return html`<g transform="rotate(${39 * i} ${x} ${y})"><rect x="${n(x - 9)}" y="${n(y - 6)}" width="${isMain ? 27 : 19}" height="${isMain ? 18 : 14}" rx="5" fill="${colour}"/>${food === 'broccoli' && [circle(x - 6, y - 6, 6, colour), circle(x + 4, y - 7, 7, colour)]}${isMain && html`<path d="M${n(x - 4)} ${n(y - 3)}L${n(x + 9)} ${n(y - 3)}M${n(x - 4)} ${n(y + 2)}L${n(x + 9)} ${n(y + 2)}" stroke="#75452c" stroke-width="2" opacity="0.25"/>`}</g>`;
  });
  return [
    ellipse(180, 129, 130, 81, '#f9f5e9'),
    ellipse(180, 125, 111, 64, '#ede4d2'),
    ...grains,
    ...pieces,
  ];
}

/** A drawing of a recipe made of its own ingredients, for when there is no picture. */
function render(recipe: Drawn): Markup {
  const key = recipe.visual ?? recipe.art ?? '';
  // Finds parts of words too: 'pancake' counts as 'cake'.
  const has = (...words: readonly string[]) => words.some((word) => key.includes(word));
  const foods = recipe.ingredients.flatMap(foodsOf);
  // A food without a colour drops out, so `all` can be shorter than `foods` and an index in one
  // doesn't fit the other.
  const all = foods.flatMap((food) => colours[food] ?? []);
  const seed = seedOf(recipe.id);
  // `i` must be a whole number, as BigInt throws on a fraction. With seed 304891, v(0) takes the
  // last three digits of 2134237 and gives 0.237; v(1) takes those of 2442399 and gives 0.399.
  const v = (i: number): number =>
    Number((BigInt(seed) * BigInt(i + 7) + BigInt(i * i * 3271)) % 1000n) / 1000;
  const palette = { foods, all, accent: all[0] ?? fallback, v };
  const isSnack = recipe.type === 'snacks';

  let from = '#e2ebe5';
  let food: Markup[];
  // The order of these branches matters. 'bar' is also found in 'bark', so a snack needs the
  // exception to get past the cake and reach the jars; a meal with 'bark' is still drawn as cake.
  if (has('cake', 'loaf', 'brownie', 'bar', 'cookie', 'muffin') && !(isSnack && has('bark'))) {
    from = '#f0e4d4';
    food = cake(palette);
  } else if (isSnack && has('bowl', 'jar', 'frozen', 'bark')) {
    from = '#e8e6ee';
    food = jars(palette);
  } else if (has('wrap', 'burger') || foods.includes('wrap')) {
    // A wrap among the foods is enough, and this comes before the soup, so a wrap whose look is
    // 'soup' is still drawn as wraps.
    food = wraps(palette);
  } else if (has('soup', 'stew', 'curry', 'dip')) {
    food = soup(palette);
  } else {
    // Whatever matched nothing ends here, such as a meal with 'bowl', since bowls and jars are for
    // snacks only.
    food = plate(palette);
  }
  // Ids hold for the whole page, so the seed keeps this gradient and shadow apart from those of a
  // recipe with another seed.
  const id = `r${seed}`;
  // The filter area is wider and taller than the food, which leaves room for the shadow that falls
  // 7 below it.
  return html`<svg viewBox="0 0 360 240" preserveAspectRatio="xMidYMid slice" aria-hidden="true" focusable="false"><defs><linearGradient id="${id}bg" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="#f8f4e9"/></linearGradient><filter id="${id}s" x="-20%" y="-20%" width="140%" height="150%"><feDropShadow dx="0" dy="7" stdDeviation="6" flood-color="#544b3f" flood-opacity="0.13"/></filter></defs><path d="M0 0H360V240H0Z" fill="url(#${id}bg)"/><path d="M0 180L115 240L0 240Z" fill="#ffffff70"/><path d="M300 0L360 50L360 0Z" fill="#ffffff55"/><g filter="url(#${id}s)">${food}</g>${ellipse(300, 182, 13, 5, '#5b8260', -35)}${ellipse(312, 190, 12, 5, '#5b8260', 20)}${circle(57, 65, 2, '#ac9e83')}${circle(307, 65, 2, '#ac9e83')}</svg>`;
}

export const TavoRecipeArt = { render };
