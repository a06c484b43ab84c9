// Snacks are served as the pieces that a recipe makes, or as one bowl.
import type { Food } from '../../../src/recipes/catalogue/labels';
import { set } from './dinners';
import { pieces } from './foods';
import type { Dish } from './menu';
import type { Move, Part, Plan, Serving as Snack } from './plan';

/** A handful of pieces on a small plate, with a little of what is in them. */
const pile = (
  piece: string,
  count: number,
  beside: Part[] = [],
  after: Move[] = [],
  vessel: Plan['vessel'] = 'saucer',
  r = 0.42,
): Snack => ({
  vessel,
  moves: [
    { do: 'toss', parts: [{ piece, count }], r },
    { do: 'toss', parts: beside, r: 0.78 },
    ...after,
  ],
});
const few = (piece: string, count: number): Part => ({ piece, count });
/**
 * With r and sink left out, pieces are strewn with 0.55 and 0; callers that need another sink must
 * give r as well, because the arguments go by position.
 */
const strew = (piece: string, count: number, r = 0.55, sink = 0): Move => ({
  do: 'scatter',
  piece,
  count,
  r,
  sink,
});
/** Flat ones overlap like tiles. */
const row = (
  piece: string,
  count: number,
  after: Move[] = [],
  vessel: Plan['vessel'] = 'plate',
  coat?: [string, number],
): Snack => ({
  vessel,
  moves: [
    ...Array.from({ length: count }, (_, n): Move => {
      // 6.28 is about a full turn, so the pieces are spread evenly over a ring of radius 0.5,
      // starting at 0.4. With five pieces the step is 1.256: the first lies at about x = 0.46, y =
      // 0.19. Each piece is turned by its own angle. The count is that of the ring only: above
      // four, one more goes near the middle, so 5 lays six pieces and 4 lays four.
      const a = (n / count) * 6.28 + 0.4;
      return { do: 'lay', piece, x: Math.cos(a) * 0.5, y: Math.sin(a) * 0.5, turn: a, coat };
    }),
    ...(count > 4 ? [{ do: 'lay', piece, x: 0.04, y: 0, turn: 1, coat } as Move] : []),
    ...after,
  ],
});
/** Flat cakes and cookies: in a ring, stacked, or overlapping in a line on a board. */
function laid(
  how: 'ring' | 'stack' | 'line',
  piece: string,
  after: Move[] = [],
  coat?: [string, number],
): Snack {
  // A ring is left to row(), which adds a sixth piece in the middle and has no settle steps
  // between the pieces. It also leaves the cutlery unset, while the other two ways ask for none.
  if (how === 'ring') return row(piece, 5, after, 'plate', coat);
  // The line has four places from x = -0.54 to 0.54, with y rising from -0.162 to 0.162. The stack
  // has four at y = 0.12, with x going to and fro between -0.22 and -0.20 so the edges don't match
  // exactly, and a fifth piece apart at x = 0.46.
  const spots =
    how === 'line'
      ? [-0.54, -0.18, 0.18, 0.54].map((x) => ({ x, y: 0.3 * x }))
      : [0, 1, 2, 3]
          .map((n) => ({ x: -0.22 + 0.02 * (n % 2), y: 0.12 }))
          .concat({ x: 0.46, y: -0.26 });
  // Each piece gets its own settle step before the next is laid. In the stack the places nearly
  // coincide, so the order of lay and settle has to stay as it is; toppings come after the last
  // one.
  return {
    vessel: how === 'line' ? 'board' : 'plate',
    cutlery: 'none',
    moves: [
      ...spots.flatMap((at, n): Move[] => [
        { do: 'lay', piece, ...at, turn: n * 1.3, coat },
        { do: 'settle' },
      ]),
      ...after,
    ],
  };
}
/** What stands on its foot, side by side. */
const places = [
  { x: -0.36, y: 0.2 },
  { x: 0.37, y: 0.14 },
  { x: 0.02, y: -0.42 },
  { x: 0.05, y: 0.62 },
];
/**
 * Takes the first `count` places, so no more than four pieces can stand, whatever is asked. The
 * turn grows by 1.7 a piece, giving 0, 1.7, 3.4 and 5.1, so that equal pieces don't all face the
 * same way.
 */
const standing = (piece: string, count: number, coat?: [string, number]): Move[] =>
  places
    .slice(0, count)
    .flatMap((at, n): Move[] => [
      { do: 'lay', piece, ...at, turn: n * 1.7, coat },
      { do: 'settle' },
    ]);
/** What was mixed in colours the crumb. */
const tints: Partial<Record<Food, [string, number]>> = {
  cocoa: ['#4a2414', 0.8],
  raspberry: ['#c9506a', 0.1],
  strawberry: ['#de7a78', 0.1],
  blueberry: ['#6a5a8a', 0.12],
  carrot: ['#ee8426', 0.36],
  pumpkin: ['#f49a2c', 0.42],
  zucchini: ['#8fa04a', 0.3],
  apricot: ['#f0983a', 0.3],
  mango: ['#ffc24a', 0.3],
  peanut: ['#b3702c', 0.32],
  banana: ['#f6dc98', 0.3],
  pear: ['#f3e6b4', 0.36],
};
/**
 * The order of the table decides, not the amounts: a recipe with both cocoa and banana gets the
 * cocoa colour. When nothing in the table is used, the lookup gives undefined despite the `!`, and
 * the pieces are laid without a coat.
 */
const tintOf = (d: Dish) => tints[(Object.keys(tints) as Food[]).find((f) => d.grams[f])!];
/** Something creamy in a small bowl. */
const spoonful = (
  color: string,
  color2: string,
  parts: Part[],
  after: Move[] = [],
  vessel: Plan['vessel'] = 'smallBowl',
): Snack => ({
  vessel,
  cutlery: 'spoon',
  moves: [
    {
      do: 'liquid',
      ml: vessel === 'jar' ? 190 : 200,
      color,
      color2,
      look: 'cream',
      swirl: 1.1,
      sink: 0.5,
    },
    { do: 'parts', parts },
    ...after,
  ],
});
/**
 * Unlike pile(), this has one toss only and puts nothing beside it; what goes on top is passed in
 * `after`.
 */
const crunch = (
  piece: string,
  count: number,
  after: Move[] = [],
  vessel: Plan['vessel'] = 'smallBowl',
): Snack => ({
  vessel,
  cutlery: 'none',
  moves: [{ do: 'toss', parts: [{ piece, count }], r: 0.66 }, ...after],
});
/**
 * A single kind of part is repeated to make three groups: one entry of 11 cucumber sticks becomes
 * three entries of 11. Two or more kinds are used as they are. The list should hold at least one
 * part, since repeating an empty one still gives nothing to dip.
 */
const dip = (color: string, color2: string, parts: Part[], after: Move[]): Snack => ({
  vessel: 'dipPlate',
  cutlery: 'none',
  moves: [
    { do: 'liquid', ml: 88, color, color2, look: 'cream', swirl: 0.9 },
    { do: 'parts', parts: parts.length > 1 ? parts : [...parts, ...parts, ...parts], out: 0.9 },
    ...after,
  ],
});

/** Set out by hand; the first snacks have no food keys. */
export const firstSnacks: Readonly<Record<string, Snack>> = {
  dadelballetjes: pile('energyBall', 8, [few('walnut', 4)]),
  abrikozenballetjes: pile('ballOrange', 8, [few('apricot', 3)], [strew('coconut', 130)]),
  cacaotruffels: pile('ballDark', 8, [few('hazelnut', 5)], [strew('cocoaDust', 260, 0.8)]),
  worteltaartbites: pile('ballCarrot', 7, [few('walnut', 3), few('raisin', 7)]),
  citroenbites: pile('ballPale', 8, [few('cashew', 5)], [strew('zest', 34)]),
  dadelkoekjes: row('cookie', 5, [
    strew('nutBit', 22, 0.6, 0.06),
    { do: 'toss', parts: [few('date', 2)], x: 0.3, y: -0.2, r: 0.1 },
  ]),
  pindakoekjes: laid(
    'stack',
    'cookie',
    [{ do: 'drizzle', color: '#b9742f', ml: 9, look: 'smooth', x: -0.22, y: 0.12, r: 0.28 }],
    ['#b3702c', 0.4],
  ),
  appelkoekjes: laid('line', 'cookie', [
    strew('raisin', 14, 0.6, 0.05),
    strew('appleSoft', 9, 0.6, 0.2),
    strew('spice', 120, 0.7),
  ]),
  tahinkoekjes: row('cookie', 5, [strew('chocolate', 16, 0.62, 0.2)], 'plate', ['#f0d7a2', 0.35]),
  perenkoekjes: laid('stack', 'cookie', [strew('hazelnut', 12, 0.75, 0), strew('zest', 24, 0.6)]),
  'gevulde-dadels': {
    vessel: 'saucer',
    cutlery: 'none',
    frame: 0.9,
    moves: [
      set('filledDate', -0.5, 0.46, 0.3, 0, 0.1),
      set('filledDate', 0.42, 0.56, 0.1, 0, 0.1),
      set('filledDate', -0.04, -0.02, 0.2, 0, 0.25),
      set('filledDate', -0.44, -0.6, 0, 0, 0.25),
      set('filledDate', 0.54, -0.48, 0.4, 0, 0.25),
    ],
  },
  frambozenmuffins: {
    vessel: 'plate',
    moves: [...standing('muffin', 4), strew('raspberry', 12, 0.7, 0.2)],
  },
  chiapudding: {
    vessel: 'jar',
    cutlery: 'spoon',
    moves: [
      { do: 'liquid', ml: 230, color: '#f3ead9', color2: '#d9cfc0', look: 'cream' },
      strew('chia', 160, 0.8, -0.35),
      { do: 'toss', parts: [few('blueberry', 18)], r: 0.55 },
    ],
  },
  bananenkwark: spoonful(
    '#d9ae82',
    '#c4925f',
    [{ piece: 'banana', count: 7, fan: true }],
    [{ do: 'drizzle', color: '#b9742f', ml: 12, look: 'smooth', r: 0.5 }, strew('cocoaDust', 160)],
  ),
  breekyoghurt: pile(
    'bark',
    5,
    [few('raspberry', 5)],
    [strew('chocolateShard', 30, 0.7)],
    'plate',
    0.45,
  ),
  'kwark-peer': spoonful(
    '#fffdf8',
    '#fff3e2',
    [{ piece: 'pearWedge', count: 5, fan: true }],
    [strew('pistachio', 16, 0.5), strew('spice', 120, 0.6)],
  ),
  mangogranita: {
    vessel: 'coupe',
    cutlery: 'spoon',
    frame: 1.33,
    moves: [
      set('granita', 0, 0, 0, 0, -1.9),
      set('lime', 0.85, -0.1, 0.1, 1.1, 0.9),
      set('mangoCube', -2.3, 0, 0.4),
      set('mangoCube', -1.7, 0.45, 1.1),
      set('mangoCube', -1.7, -0.45, 0.1),
    ],
  },
  'warme-appel': {
    vessel: 'smallBowl',
    cutlery: 'spoon',
    moves: [
      { do: 'toss', parts: [few('appleSoft', 44), few('raisin', 12)], r: 0.7 },
      {
        do: 'toss',
        parts: [
          { piece: 'granola', count: 9 },
          { piece: 'almond', count: 5 },
        ],
        r: 0.4,
      },
      strew('spice', 100),
      strew('oat', 50, 0.45),
    ],
  },
  'krokante-kikkererwten': crunch('crispChickpea', 105, [strew('spice', 240, 0.7)]),
  boerenkoolchips: crunch('kaleChip', 26, [strew('spice', 110)], 'bowl'),
  'zoete-aardappelchips': crunch('crispSlice', 30, [strew('rosemary', 4, 0.5)], 'bowl'),
  pitachips: crunch(
    'pitaChip',
    24,
    [strew('herbSpeck', 70, 0.65), strew('spice', 90, 0.65)],
    'bowl',
  ),
  popcorn: crunch('popcorn', 110, [strew('spice', 200, 0.7)], 'bowl'),
  zadencrackers: pile(
    'cracker',
    9,
    [],
    [strew('pumpkinSeed', 16, 0.8), strew('sunflowerSeed', 20, 0.8)],
    'plate',
    0.42,
  ),
  bonendip: dip(
    '#eab98c',
    '#f4d2ab',
    [few('carrotStickBig', 9), few('cucumberStick', 9)],
    [strew('basil', 3, 0.12)],
  ),
  paprikadip: dip(
    '#f9d9c0',
    '#fff3e4',
    [few('cucumberStick', 9), few('pepperStickBig', 9)],
    [strew('pepperCube', 7, 0.25, 0.2), strew('chives', 34, 0.26)],
  ),
  edamamedip: dip(
    '#a9b668',
    '#c2cb8a',
    [few('pepperStickBig', 9), few('carrotStickBig', 9)],
    [strew('edamame', 4, 0.15), strew('sesame', 60, 0.27)],
  ),
  komkommerhapjes: {
    vessel: 'plate',
    cutlery: 'none',
    moves: [0, 1, 2, 3, 4, 5, 6]
      .flatMap((n): Move[] => {
        // 1.047 is about a sixth of a turn, so the first six slices form a ring of radius 0.56; n
        // = 1 lies at about x = 0.28, y = 0.48. The seventh, n = 6, gets radius 0 and fills the
        // middle.
        const a = n * 1.047,
          q = n === 6 ? 0 : 0.56,
          at = { x: Math.cos(a) * q, y: Math.sin(a) * q };
        // Each slice is finished before the next begins: it is laid and settled, then gets its
        // cream, then the tuna on that. All of them use the same place, which keeps the topping on
        // its slice.
        return [
          { do: 'lay', piece: 'cucumberThick', ...at },
          { do: 'settle' },
          {
            do: 'pour',
            color: '#fffaf0',
            color2: '#f6e6d2',
            size: 0.95,
            thick: 0.5,
            look: 'cream',
            ...at,
          },
          { do: 'lay', piece: 'tuna', ...at },
          { do: 'settle' },
        ];
      })
      .concat([strew('chives', 70, 0.66)]),
  },
  wraprolletjes: row('rollSlice', 7, [], 'plate'),
  spinaziebites: row('greenPatty', 6),
  courgettemuffins: pile('muffinGreen', 3, [], [], 'plate', 0.42),
  kwarkbroodjes: {
    vessel: 'plate',
    cutlery: 'none',
    frame: 0.88,
    moves: [
      set('cheeseRoll', -0.46, 0.2, 0),
      set('cheeseRoll', 0.22, 0.48, 1),
      set('cheeseRoll', 0.52, -0.22, 2),
      set('cheeseRoll', -0.18, -0.48, 3),
      strew('chives', 46, 0.75),
    ],
  },
  // Three of the collection, whose fruit is grated or mashed: it lies beside them to be known.
  'snack-collection-apple-loaf-with-cinnamon': {
    vessel: 'board',
    cutlery: 'none',
    frame: 1.2,
    moves: [
      set('appleLoaf', -0.42, 0.3, 0.55),
      set('cakeApple', 0.08, -0.46, 0.2),
      set('cakeApple', 0.42, -0.3, -0.1, 0.12, 0.5),
      set('apple', 0.52, 0.62, 0, 0, 0.1),
      set('appleSlice', -0.62, -0.72, 0.3),
    ],
  },
  'snack-collection-apple-pancakes-with-cinnamon': {
    vessel: 'plate',
    frame: 0.9,
    moves: [
      ...[0, 1, 2].map((n) => set('fruitPancake', -0.3 + 0.04 * (n % 2), 0.16 + 0.03 * n, n)),
      set('fruitPancake', -0.02, -0.36, 0.5, 0.33, 1),
      ...[0, 1, 2].map((n) =>
        set('appleSlice', 0.56 + 0.06 * n, 0.46 - 0.26 * n, -0.2 - 0.1 * n, 0.1, 0.3),
      ),
      strew('spice', 160, 0.7),
    ],
  },
  'snack-collection-banana-cookies-with-cocoa': {
    vessel: 'plate',
    frame: 0.88,
    cutlery: 'none',
    moves: [
      ...[0, 1, 2].map((n) => set('cocoaCookie', -0.4 + 0.03 * (n % 2), 0.36, n)),
      set('cocoaCookie', 0.4, 0.36, 1),
      set('cocoaCookie', -0.3, -0.44, 2),
      set('cocoaCookie', 0.12, -0.2, 0.6, 0, -0.2),
      ...[0, 1, 2].map((n) => set('banana', 0.74 - 0.14 * n, -0.24 - 0.2 * n, 0, -0.15, 0.2)),
    ],
  },
};

/**
 * The order of the keys matters: baked() shows the first three that a recipe has, and dip() the
 * first two. Moving a line changes which ingredients are seen. Each entry gives the piece to strew
 * and how many of it for a whole picture.
 */
const studs: Partial<Record<Food, [piece: string, count: number]>> = {
  blueberry: ['blueberry', 9],
  raspberry: ['raspberry', 7],
  strawberry: ['strawberry', 5],
  walnut: ['walnut', 5],
  hazel: ['hazelnut', 7],
  almond: ['almond', 7],
  cashew: ['cashew', 7],
  pistachio: ['pistachio', 14],
  chocolate: ['chocolate', 9],
  raisin: ['raisin', 12],
  apricot: ['apricotBit', 9],
  coconut: ['coconut', 140],
  pumpkinseed: ['pumpkinSeed', 20],
  sesame: ['sesame', 90],
  chives: ['chives', 50],
  lemonpeel: ['zest', 26],
  apple: ['appleBaked', 11],
  pear: ['appleBaked', 11],
  peach: ['apricotBit', 7],
  mango: ['mangoCube', 6],
  cocoa: ['cocoaDust', 150],
  cinnamon: ['spice', 120],
  feta: ['feta', 5],
  corn: ['corn', 16],
  cheese: ['cheeseShred', 30],
  parsley: ['parsley', 10],
};
/**
 * Gives the food found, not just yes or no, since frozen() looks up a colour with it. Raspberry
 * and strawberry are asked for first, so blueberry only counts when neither is there.
 */
const berry = (d: Dish) => d.has('raspberry', 'strawberry') ?? d.has('blueberry');
/** What was baked in shows on top and beside it. */
const baked = (d: Dish, sink = 0.2): Move[] =>
  (Object.keys(studs) as Food[])
    .filter((f) => d.grams[f])
    .slice(0, 3)
    .map((f) =>
      strew(
        studs[f]![0],
        studs[f]![1],
        /^(?:blue|rasp|straw)/.test(f) ? 0.85 : 0.6,
        f === 'coconut' || f === 'cocoa' || f === 'cinnamon' ? 0 : sink,
      ),
    );

/**
 * The first key that a recipe uses gives the colours, both for cool() and for pancakes(); with
 * quark and yoghurt together it is quark.
 */
const creams: Partial<Record<Food, [string, string]>> = {
  quark: ['#fffdf8', '#fff3e2'],
  greek: ['#fffcf5', '#fff3e2'],
  yoghurt: ['#fffaf0', '#fff1dc'],
  skyr: ['#fffcf5', '#fdf0e0'],
  cottage: ['#fffdf6', '#f6ead6'],
  ricotta: ['#fffaf0', '#f6e7ca'],
};
/**
 * Not only fruit: vegetables, nuts and chocolate are in it too. Its order is the order of the
 * parts in cool(), and in pancakes() it also decides which two kinds are shown.
 */
const fruit: Food[] = [
  'apple',
  'banana',
  'blueberry',
  'kiwi',
  'mango',
  'peach',
  'pear',
  'raspberry',
  'strawberry',
  'apricot',
  'pumpkin',
  'tomato',
  'cucumber',
  'pepper',
  'carrot',
  'avocado',
  'walnut',
  'almond',
  'cashew',
  'hazel',
  'pistachio',
  'granola',
  'chocolate',
  'raisin',
];

/**
 * Here the order of the table has no say. dip() goes through the foods of the recipe in their own
 * order and takes the first that has a colour here.
 */
const dipColors: Partial<Record<Food, [string, string]>> = {
  pepperjar: ['#ee8c5c', '#f7ae84'],
  spinach: ['#a9c072', '#c6d698'],
  whitebean: ['#f6e4bd', '#fff1d6'],
  chickpea: ['#ecc98a', '#f6dcaa'],
  hummus: ['#ecc98a', '#f6dcaa'],
  avocado: ['#a9c23f', '#cfdb74'],
  edamame: ['#a9b668', '#c2cb8a'],
  peas: ['#9cc046', '#bcd56c'],
  lentil: ['#a98348', '#c4a066'],
  kidney: ['#a9604a', '#c98468'],
  blackbean: ['#5a4440', '#7a625a'],
  pumpkin: ['#f0a23a', '#f9bd64'],
  carrot: ['#f09a3c', '#f7b567'],
  tuna: ['#e9c9a8', '#f9e4cb'],
  feta: ['#fffaf0', '#f6ead4'],
  cottage: ['#fffaf0', '#f3e8d4'],
  sweetpotato: ['#f09a44', '#f7b56c'],
};

/** What of a dip's main food lies on top. */
const whole: Partial<Record<Food, [string, number]>> = {
  pepperjar: ['pepperCube', 7],
  spinach: ['spinach', 3],
  whitebean: ['whiteBean', 5],
  chickpea: ['chickpea', 7],
  edamame: ['edamame', 7],
  peas: ['pea', 12],
  carrot: ['carrotGrated', 18],
  cottage: ['curd', 34],
  tuna: ['tuna', 2],
  feta: ['feta', 4],
  avocado: ['avocado', 1],
};

/** The snacks of the collection, by family. */
export const snacks: Readonly<Record<string, (d: Dish) => Snack>> = {
  // The tests go from strong to weak, and the first that holds gives the cake: cocoa with
  // raspberry is still the dark one. The number of slices stays below five, so row() adds none in
  // the middle.
  loaf: (d) =>
    row(
      d.has('cocoa')
        ? 'cakeDark'
        : d.has('raspberry', 'strawberry')
          ? 'cakeBerry'
          : d.has('blueberry')
            ? 'cakeBlue'
            : d.has('pumpkin', 'carrot', 'sweetpotato')
              ? 'cakeOrange'
              : d.has('zucchini')
                ? 'cakeGreen'
                : 'cakePlain',
      d.pick(3, 2, 3),
      baked(d),
      d.pick('plate', 'board', 'saucer', 'plate'),
    ),
  // Baked apple is taken out because the apple square already stands for it. The filter runs after
  // baked() has chosen its three, so the place isn't filled again: apple, cocoa and cinnamon leave
  // only cocoa dust and spice. Asking for 'piece' first is needed because not every kind of move
  // has one.
  traycake: (d) =>
    pile(
      d.has('cocoa')
        ? 'brownie'
        : d.has('pumpkin', 'carrot', 'apricot', 'peach', 'mango')
          ? 'squareOrange'
          : berry(d)
            ? 'squareBerry'
            : d.has('apple', 'pear')
              ? 'squareApple'
              : 'squarePlain',
      3,
      [],
      baked(d).filter((m) => !('piece' in m && m.piece === 'appleBaked')),
      'plate',
      0.42,
    ),
  brownie: (d) => pile('brownie', 4, [], baked(d), 'plate', 0.42),
  beanbrownie: (d) => pile('brownie', 3, [], baked(d), 'saucer', 0.4),
  // The tint is that of the first matching food in `tints`; the same food may also be strewn on
  // top by baked(), with a smaller sink than usual.
  muffin: (d) => ({
    vessel: d.pick('plate', 'board', 'plate'),
    cutlery: 'none',
    moves: [...standing('muffin', d.pick(3, 4, 3), tintOf(d)), ...baked(d, 0.1)],
  }),
  cookie: (d) => laid(d.pick('stack', 'line', 'ring'), 'cookie', baked(d, 0.1), tintOf(d)),
  // Banana has no entry in `studs`, so baked() can't show it; here it only changes what the bars
  // lie on.
  bar: (d) => pile('oatBar', 4, [], baked(d, 0.1), d.has('banana') ? 'board' : 'plate', 0.4),
  pancake: (d) => pancakes(d, 'pancake'),
  savourypancake: (d) => row('greenPatty', 5, baked(d, 0.1), d.pick('plate', 'saucer')),
  // The muffins stand on the first three of `places`, and the bits are strewn around those same
  // three points, so both have to use the same number. Each muffin gets the full count: with
  // pepper, that is six cubes on each and 18 in all. Shredded and soft pieces get a sink of 0, the
  // others 0.15.
  eggmuffin: (d) => ({
    vessel: d.pick('plate', 'board', 'plate'),
    cutlery: 'none',
    moves: [
      ...standing('eggMuffin', 3),
      // Each shows what was stirred in.
      ...places.slice(0, 3).flatMap((at) =>
        (
          [
            ['broccoli', 'broccoliBit', 4],
            ['pepper', 'pepperCube', 6],
            ['spinach', 'spinachSoft', 3],
            ['zucchini', 'zucchiniHalf', 3],
            ['tuna', 'tuna', 2],
            ['feta', 'feta', 3],
            ['cheese', 'cheeseShred', 14],
          ] as const
        )
          .filter(([food]) => d.grams[food])
          .map(
            ([, piece, count]): Move => ({
              do: 'scatter',
              piece,
              count,
              ...at,
              r: 0.2,
              sink: /Shred|Soft/.test(piece) ? 0 : 0.15,
            }),
          ),
      ),
    ],
  }),
  dip(d) {
    // Without a food that has a dip colour the dip is drawn as hummus, so the colours below are
    // there in every case.
    const base = (Object.keys(d.grams) as Food[]).find((f) => dipColors[f]) ?? 'hummus',
      [c, c2] = dipColors[base]!;
    // Carrot is left out when the dip itself is made of it. The others are added in this fixed
    // order; if only one kind is found, dip() repeats it three times.
    const sticks: Part[] = [
      ...(d.has('cucumber') ? [few('cucumberStick', 11)] : []),
      ...(d.has('carrot') && base !== 'carrot' ? [few('carrotStickBig', 11)] : []),
      ...(d.has('pepper') ? [few('pepperStickBig', 11)] : []),
      ...(d.has('broccoli') ? [few('broccoli', 5)] : []),
      ...(d.has('cauliflower') ? [few('cauliflower', 5)] : []),
      ...(d.has('pita', 'bread', 'wrap') ? [few('pitaChip', 10)] : []),
      ...(d.has('tomato') ? [few('tomatoHalf', 7)] : []),
      ...(d.has('apple') ? [few('appleWedge', 7)] : []),
    ];
    // With nothing to dip, eight crackers are passed, which dip() makes into three groups of
    // eight. Of the studs at most two are added, without the main food, which `whole` has already
    // put there. Their count is halved and rounded up, as a dip has less room: five walnuts become
    // three.
    return dip(c, c2, sticks.length ? sticks : [few('oatCracker', 8)], [
      // A little of what it is made of, oil, and what goes on top.
      ...(whole[base] ? [strew(whole[base][0], whole[base][1], 0.2, 0.05)] : []),
      ...(d.has('oliveoil', 'tahini')
        ? [{ do: 'drizzle', color: '#d9a02c', ml: 5, look: 'smooth', r: 0.24 } as Move]
        : []),
      ...(d.has('cumin') ? [strew('spice', 120, 0.26)] : []),
      ...(Object.keys(studs) as Food[])
        .filter((f) => d.grams[f] && f !== base)
        .slice(0, 2)
        .map((f) => strew(studs[f]![0], Math.ceil(studs[f]![1] / 2), 0.24)),
    ]);
  },
  toast: (d) => toast(d),
  // The four bowl families share one function. What sets a warm one apart is the kind of the dish,
  // which cool() looks at itself.
  bowl: (d) => cool(d),
  cottagebowl: (d) => cool(d),
  warmcottage: (d) => cool(d),
  warmbowl: (d) => cool(d),
  frozen(d) {
    // Only one food colours the lollies: a berry if there is one, otherwise the first match from
    // the list. Each food asked for here needs an entry in `tint`, because the lookup further down
    // takes it for granted.
    const f = berry(d) ?? d.has('cocoa', 'mango', 'peach', 'kiwi', 'banana'),
      tint: Partial<Record<Food, string>> = {
        raspberry: '#e0527a',
        strawberry: '#ee7a7a',
        blueberry: '#8a7ab8',
        mango: '#ffbe48',
        peach: '#fbb57a',
        kiwi: '#b4d470',
        banana: '#fbe6b0',
        cocoa: '#7a5640',
      };
    // Three lollies lie one above the other at y = -0.42, 0 and 0.42. The middle one is moved to x
    // = 0.08 and the outer ones to -0.06, with turns of -0.12, 0 and 0.12, so the row looks less
    // stiff. Without a colouring food they get no coat.
    return {
      vessel: 'plate',
      cutlery: 'none',
      moves: [
        ...[-0.42, 0, 0.42].map(
          (y, n): Move => ({
            do: 'lay',
            piece: 'lolly',
            x: n % 2 ? 0.08 : -0.06,
            y,
            turn: 0.12 * (n - 1),
            coat: f ? [tint[f]!, f === 'cocoa' ? 1.4 : 0.45] : undefined,
          }),
        ),
        ...baked(d, 0.1),
      ],
    };
  },
};

function cool(d: Dish): Snack {
  // A bowl without any of the creams gets the colours of quark.
  const base = (Object.keys(creams) as Food[]).find((f) => d.grams[f]) ?? 'quark',
    [c, c2] = creams[base]!;
  // Apple and pear are asked for as cooked cubes when the kind contains "warm"; everything else
  // leaves the form to d.part(). There is no limit on the number of kinds here, unlike in
  // pancakes().
  const parts = fruit
    .filter((f) => d.grams[f])
    .flatMap((f) =>
      d.part(f, /apple|pear/.test(f) && /warm/.test(d.kind) ? { cooked: true, cut: 'cube' } : {}),
    );
  // Curd is strewn only when cottage gave the colour, so not when quark is used as well. Chia, oat
  // and basil have no entry in `studs` and get their piece from the small list beside it. Their
  // count is 60, except for basil, which is four leaves; cinnamon, which does have an entry, keeps
  // its 120.
  return spoonful(
    c,
    c2,
    parts,
    [
      ...(base === 'cottage' ? [strew('curd', 60, 0.75, 0.2)] : []),
      ...(d.has('honey')
        ? [{ do: 'drizzle', color: '#e79a1a', ml: 6, look: 'smooth', r: 0.5 } as Move]
        : []),
      ...(d.has('peanut')
        ? [{ do: 'drizzle', color: '#b9742f', ml: 10, look: 'smooth', r: 0.5 } as Move]
        : []),
      ...(
        [
          'cinnamon',
          'coconut',
          'chia',
          'pumpkinseed',
          'oat',
          'lemonpeel',
          'chives',
          'sesame',
          'basil',
        ] as Food[]
      )
        .filter((f) => d.grams[f])
        .map((f) =>
          strew(
            studs[f]?.[0] ?? { chia: 'chia', oat: 'oat', basil: 'basil' }[f as 'chia']!,
            f === 'basil' ? 4 : (studs[f]?.[1] ?? 60),
            0.6,
          ),
        ),
    ],
    d.pick('smallBowl', 'bowl', 'smallBowl'),
  );
}

export function pancakes(d: Dish, piece: string): Snack {
  // Banana is skipped when the text says it is mashed or puréed, as it can't be seen then. The
  // limit of two is on kinds of food, before d.part() turns them into parts. Fan is switched off
  // because the parts are tossed in a heap beside the stack.
  const fruits = fruit
    .filter((f) => d.grams[f] && !(f === 'banana' && /prak|pureer/.test(d.text)))
    .slice(0, 2)
    .flatMap((f) => d.part(f))
    .map((p) => ({ ...p, fan: false }));
  // Of a snack the quark is in the batter.
  const dairy = /snack/.test(d.kind)
    ? undefined
    : (Object.keys(creams) as Food[]).find((f) => d.grams[f]);
  // The stack stands left of the middle, which leaves room for the fruit at x = 0.5, y = -0.28.
  // Cream and honey use this same point, so moving it moves them along.
  const spot = { x: -0.24, y: 0.1 };
  // The four pancakes are shifted by 0.03 towards four different corners: (-0.27, 0.13), (-0.21,
  // 0.07), (-0.27, 0.07) and (-0.21, 0.13). Together with the turn, this keeps the stack from
  // looking like one solid block. Each is settled before the next, and the cream is poured only on
  // the finished stack.
  return {
    vessel: 'plate',
    moves: [
      ...[0, 1, 2, 3].flatMap((n): Move[] => [
        {
          do: 'lay',
          piece,
          x: spot.x + 0.03 * (n % 2 ? 1 : -1),
          y: spot.y + 0.03 * (n % 3 ? -1 : 1),
          turn: n,
          ...(d.has('cocoa') ? { coat: ['#4b3020', 1.4] as [string, number] } : {}),
        },
        { do: 'settle' },
      ]),
      ...(dairy
        ? [
            {
              do: 'pour',
              color: creams[dairy]![0],
              color2: creams[dairy]![1],
              size: 1.7,
              thick: 0.5,
              look: 'cream',
              ...spot,
            } as Move,
          ]
        : []),
      { do: 'toss', parts: fruits, x: 0.5, y: -0.28, r: 0.26 },
      ...(d.has('honey')
        ? [{ do: 'drizzle', color: '#e79a1a', ml: 8, look: 'smooth', ...spot, r: 0.3 } as Move]
        : []),
      ...(d.has('cinnamon') ? [strew('spice', 90, 0.6)] : []),
      ...(d.has('cocoa') ? [strew('cocoaDust', 220, 0.5)] : []),
    ],
  };
}

/**
 * The first key that fits becomes the spread, so avocado goes before hummus. Only one is spread;
 * another food of this table that is in the recipe is treated as an ordinary part in toast().
 */
const spreads: Partial<Record<Food, [string, string]>> = {
  avocado: ['#a9c23f', '#dbe07c'],
  hummus: ['#ecc98a', '#dcb067'],
  pesto: ['#5f8a26', '#8fb04a'],
  quark: ['#fffdf8', '#fff3e2'],
  ricotta: ['#fffaf0', '#f6e7ca'],
  cottage: ['#fffdf6', '#f6ead6'],
  creamcheese: ['#fffaf0', '#fff1dc'],
  peanut: ['#c2803a', '#d99a54'],
  yoghurt: ['#fffaf0', '#fff1dc'],
  greek: ['#fffaf0', '#fff1dc'],
  skyr: ['#fffaf0', '#fff1dc'],
  whitebean: ['#f6e4bd', '#fff1d6'],
};
/** Open sandwiches on a board. */
export function toast(d: Dish): Snack {
  // Sourdough wins over ciabatta, and anything else is drawn as plain bread. The choice also sets
  // the size of the spread and how far toppings may lie from the middle.
  const slice = d.has('sourdough') ? 'sourdough' : d.has('ciabatta') ? 'ciabatta' : 'bread',
    mashed = /prak|stamp/.test(d.text);
  // Avocado and white beans are spread only if the text speaks of mashing. Otherwise the search
  // goes on to the next spread, and they stay among the parts as visible pieces.
  const spread = (Object.keys(spreads) as Food[]).find(
    (f) => d.grams[f] && (f !== 'avocado' || mashed) && (f !== 'whitebean' || mashed),
  );
  // Both slices get this whole list, so each count is halved first and then limited by the weight
  // of a piece: two above 12 grams, four above 4, nine for lighter ones. Thirty pieces of 3 grams
  // become 15, then 9; three of 15 grams become 2. At least one is kept. Each piece named by
  // d.part() must be known in `pieces`, or this fails.
  const parts = (Object.keys(d.grams) as Food[])
    .filter((f) => f !== spread && !/bread|dough|ciabatta|pita/.test(f))
    .flatMap((f) => d.part(f))
    .map((p) => ({
      ...p,
      count: Math.max(
        1,
        Math.min(
          pieces[p.piece]!.grams > 12 ? 2 : pieces[p.piece]!.grams > 4 ? 4 : 9,
          Math.ceil(p.count / 2),
        ),
      ),
      fan: false,
    }));
  return {
    vessel: 'board',
    cutlery: 'none',
    moves: [-0.49, 0.49].flatMap((x, n): Move[] => {
      // The second slice lies slightly lower in y and is turned the other way. Everything that
      // follows for a slice is placed from this point.
      const at = { x, y: n ? -0.05 : 0.05 };
      // From the bread upwards: spread, large pieces, small pieces, then what is strewn or
      // drizzled. Pieces above 20 grams are laid singly, one for each of at most two kinds,
      // whatever their count; on the left slice they come at x = -0.55 and -0.39. Those of 20
      // grams or less are tossed together. Strewn foods have half their usual count on each slice,
      // so 50 chives become 25 and 25. Basil is added separately because `studs` has no entry for
      // it.
      return [
        { do: 'lay', piece: slice, ...at, turn: n ? -0.14 : 0.12 },
        { do: 'settle' },
        ...(spread
          ? [
              {
                do: 'pour',
                color: spreads[spread]![0],
                color2: spreads[spread]![1],
                size: slice === 'bread' ? 4.1 : 3.3,
                thick: 0.4,
                look: 'moist',
                lumps: 0.3,
                ...at,
              } as Move,
            ]
          : []),
        ...parts
          .filter((p) => pieces[p.piece]!.grams > 20)
          .slice(0, 2)
          .map(
            (p, n): Move => ({
              do: 'lay',
              piece: p.piece,
              x: at.x + 0.16 * n - 0.06,
              y: at.y - 0.1 * n,
              coat: p.coat,
            }),
          ),
        {
          do: 'toss',
          parts: parts.filter((p) => pieces[p.piece]!.grams <= 20),
          ...at,
          r: slice === 'bread' ? 0.17 : 0.11,
        },
        { do: 'settle' },
        ...(Object.keys(studs) as Food[])
          .filter(
            (f) =>
              d.grams[f] && /chives|sesame|pumpkinseed|parsley|cinnamon|coconut|cheese/.test(f),
          )
          .map(
            (f): Move => ({
              do: 'scatter',
              piece: studs[f]![0],
              count: Math.ceil(studs[f]![1] / 2),
              ...at,
              r: 0.24,
            }),
          ),
        ...(d.has('basil')
          ? [{ do: 'scatter', piece: 'basil', count: 3, ...at, r: 0.15 } as Move]
          : []),
        ...(d.has('honey')
          ? [{ do: 'drizzle', color: '#e79a1a', ml: 4, look: 'smooth', ...at, r: 0.2 } as Move]
          : []),
      ];
    }),
  };
}
