// From recipe to plan: what is served in, and how it is arranged.
import type { Food } from '../../../src/recipes/catalogue/labels';
import type { WrittenRecipe } from '../../../src/recipes/catalogue/writing';
import { dinners, friedOnion, lentils, set } from './dinners';
import { pieces } from './foods';
import { hex, lerp } from './geometry';
import { kindOf } from './kinds';
import { type Context, grains, larder, mashed, soft, stems, strewn } from './larder';
import type { Fleck, Move, Part, Plan, Serving } from './plan';
import { seedOf } from './scene';
import { firstSnacks, pancakes, snacks, toast } from './snacks';

// Old wood, stone and linen: nothing on the table is as colourful as the food.
const tables = [
  '#8d6a4b',
  '#c2a27c',
  '#b9b0a4',
  '#6f5340',
  '#d9c8ae',
  '#a88462',
  '#8f8a82',
  '#cfc5b6',
  '#7d6552',
  '#b59573',
  '#a3a39c',
  '#e0d4c1',
  '#5d4a3d',
  '#c9b394',
];
const glazes: [string, string][] = [
  ['#f3ede2', '#b08a62'],
  ['#f7f2e8', '#f7f2e8'],
  ['#efebe2', '#7f8a86'],
  ['#e6dccb', '#94785a'],
  ['#dcdfd8', '#99a199'],
  ['#f2ebdd', '#b88358'],
  ['#5b6b6c', '#b9ad96'],
  ['#e9e2d6', '#c9b9a0'],
  ['#a9b4b3', '#e6e0d4'],
  ['#d8c7b4', '#efe6da'],
  ['#55584f', '#b3a68c'],
  ['#474b50', '#a9a8a2'],
  ['#f4efe6', '#56606a'],
];
const cloths = [
  '#efe7da',
  '#a98a76',
  '#ddcfb8',
  '#8f9c98',
  '#f5efe5',
  '#74807c',
  '#cdbb9f',
  '#9aa08c',
  '#f2efe9',
  '#b39a84',
];
const far = (a: string, b: string) =>
  hex(a).reduce((d, v, i) => d + Math.abs(v ** 0.45 - hex(b)[i]! ** 0.45), 0);

const blend = (a: string, b: string, much: number) =>
  `#${[1, 3, 5]
    .map((i) =>
      Math.round(lerp(parseInt(a.slice(i, i + 2), 16), parseInt(b.slice(i, i + 2), 16), much))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/** Quiet surfaces that let the food be the brightest thing; never two alike beside each other. */
export function colorsOf(seed: number): Plan['colors'] {
  const table = tables[seed % tables.length]!;
  const vessels = glazes.filter(([body]) => far(body, table) > 0.3);
  const [body, rim] = vessels[(seed >>> 5) % vessels.length]!;
  const linen = cloths.filter((c) => far(c, table) > 0.25);
  return [body, rim, table, linen[(seed >>> 11) % linen.length]!];
}

/** What is in a recipe for one, as the moves need it. */
export interface Dish {
  id: string;
  text: string;
  seed: number;
  kind: string;
  grams: Partial<Record<Food, number>>;
  pick: Context['pick'];
  has: (...foods: Food[]) => Food | undefined;
  part: (food: Food, as?: Partial<Context>) => Part[];
}

const cuts: [RegExp, NonNullable<Context['cut']>][] = [
  [/rasp(?!te)/, 'grate'],
  [/linten|dunschiller/, 'ribbon'],
  [/reep|staafjes|frieten/, 'strip'],
  [/part(?:jes|en)|kwart/, 'wedge'],
  [/halve (?:plak|ring|maan)|in de lengte en (?:in|snijd)/, 'half'],
  [/blok|dobbel|stuk/, 'cube'],
  [/plak|ring|schij/, 'slice'],
];
const heated =
  /bak|kook|stoof|rooster|fruit|oven|roerbak|smoor|slink|gril|blancheer|pruttel|warm|gaar/;

export function dishOf(recipe: WrittenRecipe, kind: string): Dish {
  const seed = seedOf(recipe.id);
  const text = recipe.steps
    .map(([nl]) => nl)
    .join(' ')
    .toLowerCase();
  const sentences = text.split(/(?<=[.;:])\s+/);
  const grams: Dish['grams'] = {};
  for (const { food, amount, unit, gramsPerUnit } of recipe.ingredients)
    if (food)
      grams[food as Food] = (amount * (gramsPerUnit ?? (unit === 'tl' ? 2 : 1))) / recipe.yield;
  const pick: Context['pick'] = (...of) => of[(seed >>> 7) % of.length]!;
  const context = (food: Food): Context => {
    const stem = new RegExp(
      `${/^(?:ui|ei)/.test(stems[food] ?? '') ? '\\b' : ''}(?:${stems[food] ?? food})`,
    );
    const about = sentences.filter((s) => stem.test(s));
    const cutting = about
      .filter((s) => /snijd|snij |rasp|schaaf|halveer|verdeel|hak/.test(s))
      .flatMap((s) => s.split(/,? en (?=\w+ (?:de|het|hem|ze)\b)|, (?=de |het )/))
      .filter((s, _i, all) => all.length < 2 || stem.test(s));
    const cut =
      cuts.find(([word]) => cutting.some((s) => word.test(s)))?.[1] ??
      (/hele|heel/.test(cutting.join(' ')) ? 'whole' : undefined);
    return {
      cut,
      cooked:
        !/salad|wrap|burger|bowl|breakfast|lunch/.test(kind) || about.some((s) => heated.test(s)),
      text,
      oven: /oven/i.test(recipe.method) && /tray|bake|plate/.test(kind),
      pick,
      grams: grams[food] ?? 0,
      kind,
    };
  };
  return {
    id: recipe.id,
    text,
    seed,
    kind,
    grams,
    pick,
    has: (...foods) => foods.find((f) => grams[f]),
    part: (food, as) => {
      const look = grams[food] ? larder[food]?.({ ...context(food), ...as }) : undefined;
      return look ? [look].flat() : [];
    },
  };
}

const foodsOf = (d: Dish) => Object.keys(d.grams) as Food[];
const grainOf = (d: Dish) => d.has('rice', 'whiterice', 'bulgur', 'couscous', 'quinoa');
const noodleColors = {
  soba: ['#cdb083', '#ad8d60', 0.17],
  pasta: ['#fbc981', '#eeb05c', 0.15],
} as const;

/** Average colour of what the sauce or soup is made of. */
export function sauceOf(d: Dish): [string, string] {
  const g = d.grams,
    blended = /pureer|staafmixer|blender|glad/.test(d.text) && /soep|saus|soup/.test(d.id + d.kind);
  const mixIn: [string, number][] = [
    ['#c98a35', 25],
    ['#a92408', (g.tomatocan ?? 0) + 5 * (g.tomatopuree ?? 0) + 5 * (g.tomatopaste ?? 0)],
    ['#e29a14', 45 * (g.curry ?? 0)],
    ['#f6e8c8', 1.4 * (g.coconutmilk ?? 0) + 1.6 * (g.cream ?? 0)],
    ['#bf7a30', 5 * (g.peanut ?? 0)],
    ['#5a1a18', 1.5 * (g.redwine ?? 0)],
    ['#b0702c', 0.25 * (g.stock ?? 0)],
    ['#b8341a', 12 * (g.paprika ?? 0)],
    ['#4a2412', 4 * (g.soysauce ?? 0) + 5 * (g.ketjap ?? 0)],
    ['#dfb04a', 4 * (g.mustard ?? 0)],
    [
      '#f9ecca',
      1.6 * ((g.cremefraiche ?? 0) + (g.sourcream ?? 0) + (g.creamcheese ?? 0)) +
        (g.flour ? (g.milk ?? 0) : 0),
    ],
  ];
  if (blended)
    mixIn.push(
      ['#f08a1c', (g.pumpkin ?? 0) + (g.carrot ?? 0) + (g.sweetpotato ?? 0)],
      [
        '#6f9a2c',
        (g.broccoli ?? 0) +
          2 * (g.spinach ?? 0) +
          (g.peas ?? 0) +
          (g.zucchini ?? 0) +
          (g.kale ?? 0),
      ],
      ['#f4e4b8', (g.cauliflower ?? 0) + 0.5 * (g.potato ?? 0)],
      ['#d2491c', (g.pepper ?? 0) + (g.tomato ?? 0) + (g.pepperjar ?? 0)],
      ['#c79a62', g.mushroom ?? 0],
    );
  const all = mixIn.reduce((n, [, w]) => n + w, 0);
  const rgb = [0, 1, 2].map((k) =>
    mixIn.reduce((sum, [c, w]) => sum + (parseInt(c.slice(1 + 2 * k, 3 + 2 * k), 16) * w) / all, 0),
  );
  const write = (f: number) =>
    `#${rgb
      .map((c) =>
        Math.round(Math.max(0, Math.min(255, c * f + (f > 1 ? 12 : 0))))
          .toString(16)
          .padStart(2, '0'),
      )
      .join('')}`;
  return [write(0.92), write(1.1)];
}

/** Under a film of red, white food looks like raw meat. */
const turnsRaw = (piece: string, sauce: string) =>
  /^(?:codChunk|cauliflowerStewed|mushroom)$/.test(piece) && hex(sauce)[1] < 0.21 * hex(sauce)[0];

const coat = (
  parts: Part[],
  color: string,
  much: number,
  not = /feta|egg|salmon|avocado|lemon|lime|curd|mozzarella/,
): Part[] =>
  parts.map((p) =>
    not.test(p.piece) || turnsRaw(p.piece, color)
      ? p
      : {
          ...p,
          coat: [
            color,
            /broccoli|pea|Bean|spinach|kale|zucchini|edamame|corn/.test(p.piece)
              ? much * 0.3
              : much,
          ],
        },
  );

/** All foods that lie in the dish as pieces. */
const piecesOf = (d: Dish, without: Food[] = []) =>
  foodsOf(d)
    .filter((f) => !without.includes(f) && !grains[f])
    .flatMap((f) => d.part(f));

function heap(d: Dish, food: Food, more: Partial<Extract<Move, { do: 'mound' }>> = {}): Move {
  const [grain, color, ml] = grains[food]!;
  return { do: 'mound', ml: (d.grams[food] ?? 50) * ml, color, grain, ...more };
}
const wedges = (d: Dish): Part[] =>
  d.has('lime')
    ? [{ piece: 'limeWedge', count: 2, order: 3 }]
    : (d.grams.lemon ?? 0) >= 7
      ? [{ piece: d.pick('lemon', 'lemonWedge'), count: 2, order: 3 }]
      : [];

/** In the fuller dinners these go into a sauce. */
const stirred = /^(?:mustard|honey|ketchup|ketjap|sambal|cremefraiche|creamcheese|mayonnaise)$/;
/** Sauces, dollops, herbs and seeds, at the end. */
export function finish(
  d: Dish,
  spot: { x?: number; y?: number; r?: number } = {},
  without: Food[] = [],
): Move[] {
  const moves: Move[] = [],
    r = spot.r ?? 0.6;
  let turn = (d.seed % 63) / 10;
  for (const food of foodsOf(d)) {
    const s = soft[food],
      g = d.grams[food]!;
    if (!s || without.includes(food) || (/rich/.test(d.id) && stirred.test(food))) continue;
    const [color, color2, as, look] = s;
    if (
      as === 'thread' ||
      (as === 'dollop' && /yoghurt|greek/.test(food) && d.pick(true, false, false))
    )
      moves.push({ do: 'drizzle', color, ml: Math.min(g, 24), look, ...spot, r });
    else {
      const n = food === 'ricotta' && /bake|pasta|pan|frittata/.test(d.kind) ? 4 : 1,
        size = Math.min(/stew|curry/.test(d.kind) ? 1.25 : 1.9, 0.36 * Math.sqrt(g / n) + 0.5);
      for (let i = 0; i < n; i++, turn += 6.28 / n)
        moves.push({
          do: 'pour',
          color,
          color2,
          size,
          thick: 0.55,
          look,
          lumps: food === 'cottage' ? 0.45 : 0.16,
          x: (spot.x ?? 0) + Math.cos(turn) * r * (n > 1 ? 0.7 : 0.3),
          y: (spot.y ?? 0) + Math.sin(turn) * r * (n > 1 ? 0.7 : 0.3),
        });
      if (food === 'cottage')
        moves.push({
          do: 'scatter',
          piece: 'curd',
          count: 26,
          x: spot.x ?? 0 + Math.cos(turn) * r * 0.3,
          y: spot.y ?? 0 + Math.sin(turn) * r * 0.3,
          r: 0.22,
          sink: 0.1,
        });
    }
  }
  for (const food of foodsOf(d)) {
    const s = strewn[food];
    if (!s || without.includes(food) || (food === 'oat' && d.kind === 'burger')) continue;
    const count = Math.round(s[1](d.grams[food]!));
    if (count)
      moves.push({
        do: 'scatter',
        piece: s[0],
        count,
        ...spot,
        r: food === 'basil' || food === 'parsley' ? r * 0.7 : r,
      });
  }
  return moves;
}

type Serve = (d: Dish) => Serving;
const strewGrain = (_d: Dish, g: Food | undefined, count = 220): Move[] =>
  g ? [{ do: 'scatter', piece: grains[g]![0], count: count >> 1, r: 0.62 }] : [];
const whole =
  /^(?:salmon|cod|mackerel|chickenBreast|chickenThigh|porkChop|turkeySlice|omelette|schnitzel|satay|fishCake)$/;

/** Sliced before it is served. */
const carved = /^(?:steakSlice|porkSlice|chicken)$/;

/** Chunks that are stirred into a stamppot or survive the masher: piece, how many show, how deep. */
const chunks: Partial<Record<Food, [piece: string, count: number, sink: number]>> = {
  broccoli: ['broccoliBit', 16, 0.2],
  peas: ['pea', 26, 0.22],
  greenbean: ['greenBeanCut', 12, 0.18],
  apple: ['appleBit', 14, 0.12],
  tomato: ['tomatoCube', 7, 0.45],
};
const stamppot: Serve = (d) => {
  const through = foodsOf(d).filter((f) => mashed[f]),
    // Tomato that is fried with the beans lies on top with them.
    inside = foodsOf(d).filter((f) => chunks[f] && !(f === 'tomato' && d.has('whitebean'))),
    [color, color2] = (d.has('sweetpotato') ? ['#ee8a35', '#f7a455'] : ['#f3d888', '#fbe8b0']).map(
      (plain) =>
        through.reduce(
          (c, f) => blend(c, mashed[f]![0], mashed[f]![1]),
          d.has('curry') ? blend(plain, '#e6a81c', 0.55) : plain,
        ),
    ) as [string, string];
  const parts = piecesOf(d, ['potato', 'sweetpotato', 'onion', ...through, ...inside]),
    fish = parts.find((p) => /^(?:cod|salmon)$/.test(p.piece)),
    crumbs = parts.filter((p) => /feta|walnut|bacon/.test(p.piece)),
    rest = parts
      .filter((p) => p !== fish && !crumbs.includes(p))
      .map((p) =>
        p.piece === 'omelette'
          ? { piece: 'omeletteRoll', count: 6 }
          : p.piece === 'tomatoRoast'
            ? { piece: 'tomatoCube', count: 9 }
            : { ...p, count: p.piece === 'eggHalf' ? 2 : p.count },
      );
  const at = { x: -0.2, y: 0.16 },
    front = { x: 0.44, y: -0.36 };
  return {
    vessel: 'plate',
    frame: 0.9,
    moves: [
      {
        do: 'stamppot',
        color,
        color2,
        flecks: through.flatMap((f) => mashed[f]!.slice(2) as Fleck[]),
        ...at,
        r: 0.76,
      },
      ...inside.map((f): Move => {
        const [piece, count, sink] = chunks[f]!;
        return { do: 'scatter', piece, count, sink, ...at, r: 0.58 };
      }),
      ...(d.has('lentil') ? lentils(3.2, 0.36, -0.36, 8.6) : []),
      ...(fish
        ? [set(fish.piece === 'cod' ? 'codFillet' : fish.piece, 0.28, -0.44, 0.45, 0.25, 0.5)]
        : []),
      { do: 'toss', parts: rest, ...(fish ? { x: 0.68, y: 0.3, r: 0.16 } : { ...front, r: 0.3 }) },
      ...(d.has('tofu')
        ? [
            friedOnion(14, { ...at, r: 0.2 }),
            { do: 'cup', color: '#a8682c', color2: '#c4843c', x: 0.66, y: 0.44 } as Move,
          ]
        : []),
      ...crumbs.map(
        (p): Move => ({
          do: 'scatter',
          piece: { feta: 'fetaCrumb', walnut: 'nutBit' }[p.piece] ?? p.piece,
          count: p.piece === 'baconBit' ? p.count : 22,
          sink: -0.15,
          x: 0,
          y: 0,
          r: 0.42,
        }),
      ),
      ...finish(d, { x: -0.05, y: 0.02, r: 0.45 }, ['peanut', 'greek', 'pesto', 'rosemary']),
    ],
  };
};

/** On one slice of toast and without a lid, as the steps have it: a second slice would hide it all. */
const openBurger = (d: Dish, patty: string): Serving => {
  const at = { x: -0.3, y: -0.04 },
    side = { x: 0.62, y: 0.08, r: 0.24 },
    back = { x: at.x + 0.05, y: at.y + 0.14 },
    slaw = (n: number): Part[] => [
      { piece: 'carrotGrated', count: n },
      ...(d.has('apple')
        ? [{ piece: 'appleGrated', count: n >> 3, coat: ['#f8b860', 0.5] } as Part]
        : []),
    ],
    salsa = (n: number): Part[] => [
      { piece: 'mangoBit', count: n },
      { piece: 'cucumberBit', count: Math.round(n * 0.7) },
    ];
  const [over, beside]: [Part[], Part[]] = d.has('mango')
    ? [salsa(6), salsa(30)]
    : d.has('carrot')
      ? [d.has('feta') ? [{ piece: 'fetaCrumb', count: 9 }] : slaw(40), slaw(170)]
      : [
          [],
          [
            { piece: 'tomatoSlice', count: 2, order: -2 },
            ...[...d.part('cucumber'), ...d.part('zucchini')].map((p) => ({ ...p, count: 4 })),
          ],
        ];
  return {
    vessel: 'plate',
    frame: 0.9,
    moves: [
      { do: 'lay', piece: 'bread', ...at, turn: 0.2 },
      { do: 'settle' },
      ...(d.has('tomato')
        ? [
            set('tomatoSlice', at.x - 0.22, at.y - 0.22),
            set('tomatoSlice', at.x + 0.22, at.y - 0.02, 0, 0, 0.25),
          ]
        : []),
      // Chicken has the colour of toast: some of the slaw lies between them.
      ...(d.has('chicken')
        ? [
            {
              do: 'scatter',
              piece: 'carrotGrated',
              count: 260,
              ...at,
              r: 0.42,
              sink: -0.1,
            } as Move,
            set(patty, at.x, at.y - 0.06, 0.45, 0.1, -0.1),
          ]
        : [set(patty, at.x, at.y - 0.06, 0.45, 0, 0.15)]),
      ...(d.has('cheese')
        ? [
            {
              do: 'pour',
              color: '#ffc23a',
              color2: '#ffd05c',
              size: 2.6,
              thick: 0.16,
              lumps: 0.05,
              look: 'moist',
              ...at,
            } as Move,
          ]
        : []),
      ...(d.has('yoghurt') && !d.has('carrot')
        ? [
            {
              do: 'pour',
              color: '#fffaf0',
              color2: '#fff1dc',
              size: 1.7,
              thick: 0.5,
              look: 'cream',
              ...back,
            } as Move,
          ]
        : []),
      ...over.map(
        (p): Move => ({
          do: 'scatter',
          ...p,
          ...back,
          r: 0.19,
          sink: /Bit/.test(p.piece) ? -0.3 : -0.1,
        }),
      ),
      ...(d.has('onion') ? [friedOnion(18, { ...back, r: 0.2 })] : []),
      { do: 'toss', parts: beside, ...side },
      ...(d.has('pesto') ? finish(d, { ...at, r: 0.3 }) : []),
    ],
  };
};

/** Whole leaves and slices would close the mouth of a wrap: a few small ones, and the rest twice. */
const leafyFilling = (d: Dish): Part[] => [
  ...[0, 1].flatMap(() => [
    ...coat(d.part('chicken', { cut: 'strip' }), '#c8782a', 0.2),
    ...d.part('egg'),
  ]),
  ...[...d.part('pepper'), ...d.part('carrot', { cut: 'grate' })].map((p) => ({
    ...p,
    count: /Grated/.test(p.piece) ? 12 : 4,
  })),
  { piece: 'cucumberBit', count: 6 },
  { piece: 'lettuceTorn', count: 6 },
];

const serve: Record<string, Serve> = {
  salad(d) {
    const g = grainOf(d) ?? d.has('lentil'),
      parts = [...piecesOf(d), ...wedges(d)],
      soba: Move[] = d.has('soba')
        ? [
            {
              do: 'nest',
              grams: 150,
              color: noodleColors.soba[0],
              color2: noodleColors.soba[1],
              thick: 0.17,
            },
          ]
        : [];
    return {
      vessel: d.pick('deepPlate', 'bowl', 'deepPlate'),
      moves: [
        ...(g ? [heap(d, g)] : []),
        ...soba,
        { do: 'toss', parts, r: g ? 0.68 : 0.72 },
        ...strewGrain(d, g, 160),
        ...finish(d),
      ],
    };
  },
  stew(d) {
    const [c, c2] = sauceOf(d),
      g = grainOf(d),
      lentil = d.has('lentil'),
      side = d.pick(-1, 1);
    const cod = d.has('cod') && d.has('tomatocan'),
      all = piecesOf(d, cod ? ['cod'] : []);
    const parts = [
      ...coat(
        all.filter((p) => !whole.test(p.piece)),
        c,
        0.22,
      ),
      ...all.filter((p) => whole.test(p.piece)),
      ...wedges(d),
    ];
    const spot = g ? { x: -0.26 * side, y: -0.1, r: 0.58 } : { r: 0.72 };
    return {
      vessel: g || cod ? 'deepPlate' : d.pick('bowl', 'pot', 'bowl'),
      cutlery: 'spoon',
      moves: [
        { do: 'liquid', ml: g || cod ? 170 : 300, color: c, color2: c2, sink: 0.35 },
        ...(g ? [heap(d, g, { x: 0.5 * side, y: 0.2, r: 0.46 })] : []),
        ...(lentil
          ? [{ do: 'scatter', piece: 'brownLentil', count: 700, sink: -0.35, r: 0.85 } as Move]
          : []),
        { do: 'toss', parts, ...spot },
        // Fried apart and laid on top, the fish stays white.
        ...(cod ? [set('codFillet', 0, 0.05, 0.35, 0.15, 0.05)] : []),
        ...finish(d, cod ? { x: 0.25, y: -0.55, r: 0.36 } : { ...spot, r: spot.r * 0.8 }, [
          'peanut',
        ]),
      ],
    };
  },
  soup(d) {
    const [c, c2] = sauceOf(d),
      noodle = d.has('soba'),
      blended = /pureer|staafmixer/.test(d.text);
    const parts = blended
      ? piecesOf(d, [
          'carrot',
          'pumpkin',
          'potato',
          'onion',
          'zucchini',
          'apple',
          'peas',
          'spinach',
          'broccoli',
          'cauliflower',
          'sweetpotato',
        ])
      : piecesOf(d);
    return {
      vessel: d.pick('bowl', 'bowl', 'smallBowl'),
      cutlery: 'spoon',
      moves: [
        { do: 'liquid', ml: d.pick(1, 1, 0) ? 390 : 260, color: c, color2: c2, sink: 0.75 },
        ...(noodle
          ? [
              {
                do: 'nest',
                grams: 110,
                color: noodleColors.soba[0],
                color2: noodleColors.soba[1],
                thick: 0.16,
              } as Move,
            ]
          : []),
        ...(d.has('lentil', 'redlentil')
          ? [
              {
                do: 'scatter',
                piece: d.has('redlentil') ? 'lentil' : 'brownLentil',
                count: blended ? 60 : 600,
                sink: -0.6,
                r: 0.9,
              } as Move,
            ]
          : []),
        {
          do: 'toss',
          parts: [
            ...coat(
              parts.map((p) => ({ ...p, count: Math.ceil(p.count * 0.75) })),
              c,
              0.12,
            ),
            ...wedges(d),
          ],
          r: 0.66,
        },
        ...finish(d, { r: 0.5 }),
        ...(d.has('bread', 'sourdough', 'ciabatta')
          ? [{ do: 'beside', piece: d.pick('bread', 'sourdough', 'ciabatta'), count: 2 } as Move]
          : []),
      ],
    };
  },
  pasta(d) {
    const [c, c2] = sauceOf(d),
      red = (d.grams.tomatocan ?? 0) + (d.grams.tomatopuree ?? 0) > 20,
      long =
        !d.has('gnocchi') &&
        (/spaghetti|linguine|tagliatelle/.test(d.id) || d.pick(false, true, false));
    const sauce = red
      ? c
      : d.has('pesto')
        ? '#7d9c35'
        : d.has('ricotta', 'cream', 'creamcheese')
          ? '#fbe6bd'
          : '#eebf74';
    const rest = piecesOf(d, long ? ['pasta'] : []),
      lentil = d.has('lentil');
    const small = rest.filter((p) => p.piece !== 'mince');
    return {
      vessel: d.pick('deepPlate', 'bowl', 'deepPlate'),
      moves: long
        ? [
            {
              do: 'nest',
              grams: 230,
              color: noodleColors.pasta[0],
              color2: noodleColors.pasta[1],
              thick: 0.15,
            },
            ...(red ? [{ do: 'pour', color: c, color2: c2, size: 4.2, thick: 0.4 } as Move] : []),
            ...(lentil
              ? [{ do: 'scatter', piece: 'brownLentil', count: 260, r: 0.5 } as Move]
              : []),
            { do: 'toss', parts: [...coat(rest, sauce, red ? 0.35 : 0.12), ...wedges(d)], r: 0.5 },
            ...finish(d, { r: 0.45 }, d.has('pesto') ? [] : []),
          ]
        : [
            { do: 'liquid', ml: 45, color: sauce, color2: red ? c2 : sauce, sink: 0.2 },
            {
              do: 'toss',
              parts: [
                ...coat(small, sauce, red ? 0.12 : 0.18),
                ...coat(
                  rest.filter((p) => p.piece === 'mince'),
                  sauce,
                  0.3,
                ),
                ...wedges(d),
              ],
              r: 0.7,
            },
            ...(lentil
              ? [{ do: 'scatter', piece: 'brownLentil', count: 380, r: 0.62 } as Move]
              : []),
            ...finish(d, { r: 0.5 }),
          ],
    };
  },
  bake(d) {
    const [c, c2] = sauceOf(d),
      g = grainOf(d),
      custard = d.has('egg') && d.has('greek', 'yoghurt'),
      cheesy = (d.grams.cheese ?? 0) + (d.grams.cheddar ?? 0) + (d.grams.mozzarella ?? 0) > 8,
      tiled = /dakpan/.test(d.text);
    const parts = coat(piecesOf(d, custard ? ['feta'] : tiled ? ['potato'] : []), c, 0.22);
    return {
      vessel: d.pick('gratin', 'ovenDish', 'gratin'),
      cutlery: 'none',
      moves: [
        {
          do: 'liquid',
          ml: custard ? 220 : d.pick(290, 480, 290),
          color: c,
          color2: c2,
          sink: 0.4,
          browned: 0.25,
        },
        ...(g ? [heap(d, g, { r: 0.78, ml: 120 })] : []),
        {
          do: 'toss',
          parts: parts.map((p) => ({ ...p, count: Math.ceil(p.count * d.pick(1, 1.7, 1)) })),
          r: 0.78,
        },
        ...(tiled
          ? Array.from(
              { length: 28 },
              (_, n): Move => ({
                do: 'lay',
                piece: 'potatoSlice',
                x: ((n % 7) - 3) * 0.24,
                y: 0.6 - Math.floor(n / 7) * 0.4,
              }),
            )
          : []),
        ...(custard
          ? [
              {
                do: 'crust',
                color: '#fdebc0',
                color2: '#f9d990',
                browned: 0.85,
                thick: 0.85,
              } as Move,
              { do: 'toss', parts: d.part('feta'), r: 0.66 } as Move,
            ]
          : cheesy
            ? [
                {
                  do: 'crust',
                  color: '#ffd268',
                  color2: '#fbe0a0',
                  browned: 0.75,
                  thick: tiled ? 0.02 : 0.1,
                  open: tiled ? 0.6 : 0.45,
                } as Move,
              ]
            : []),
        ...finish(d, { r: 0.62 }, custard ? ['greek', 'yoghurt'] : ['cheese']),
      ],
    };
  },
  wrap(d) {
    const [made, from]: [string?, Food?] = /kofta/.test(d.id)
      ? ['kofta', d.has('lambmince', 'beef')]
      : /koekjes/.test(d.id)
        ? ['falafel', 'chickpea']
        : [];
    const parts = [
      ...(made ? [{ piece: made, count: 6, order: 1 }] : []),
      ...(d.has('lettuce') && !d.has('pita')
        ? leafyFilling(d)
        : piecesOf(d, ['wrap', 'tortilla', 'pita', ...(from ? [from] : [])])),
      ...(d.has('lentil') ? [{ piece: 'vegMince', count: 8 }] : []),
      ...(d.has('rice') ? [] : []),
    ];
    const dips = foodsOf(d)
      .filter((f) => soft[f])
      .slice(0, 1);
    return {
      vessel: 'board',
      cutlery: 'none',
      moves: [
        {
          do: d.has('pita') ? 'pocket' : 'roll',
          filling: parts.length ? parts : [{ piece: 'lettuce', count: 6 }],
        },
        ...dips.map(
          (f): Move => ({
            do: 'cup',
            color: soft[f]![0],
            color2: soft[f]![1],
            x: d.pick(-0.72, 0.78),
            y: 0.55,
          }),
        ),
        ...wedges(d).map(
          (p): Move => ({ do: 'toss', parts: [p], x: d.pick(0.75, -0.75), y: -0.62, r: 0.1 }),
        ),
      ],
    };
  },
  wok(d) {
    const g = grainOf(d),
      noodle = d.has('soba', 'pasta') as 'soba' | 'pasta' | undefined;
    const parts = [...coat(piecesOf(d, ['pasta']), '#7a3f14', 0.14), ...wedges(d)];
    return {
      vessel: d.pick('pan', 'bowl', 'deepPlate', 'bowl'),
      moves: [
        ...(noodle
          ? [
              {
                do: 'nest',
                grams: 230,
                color: noodleColors[noodle][0],
                color2: noodleColors[noodle][1],
                thick: 0.18,
              } as Move,
            ]
          : g
            ? [heap(d, g)]
            : []),
        { do: 'toss', parts, r: 0.62 },
        ...strewGrain(d, g, 260),
        ...finish(d),
      ],
    };
  },
  bowl(d) {
    const g = grainOf(d) ?? d.has('lentil', 'soba'),
      sauces = foodsOf(d).filter((f) => soft[f]);
    const parts = piecesOf(d).map((p) => (/^(?:salmon|cod)$/.test(p.piece) ? p : p));
    return {
      vessel: 'bowl',
      moves: [
        ...(g === 'soba'
          ? [
              {
                do: 'nest',
                grams: 190,
                color: noodleColors.soba[0],
                color2: noodleColors.soba[1],
                thick: 0.17,
              } as Move,
            ]
          : g
            ? [heap(d, g)]
            : []),
        { do: 'parts', parts: [...parts, ...wedges(d)] },
        ...finish(d, { r: sauces.length ? 0.55 : 0.7 }),
      ],
    };
  },
  mash(d) {
    // In the fuller dinners the vegetable mostly lies beside a plain mash.
    if (!/rich/.test(d.id) || /stamppot/.test(d.id)) return stamppot(d);
    const color =
      d.has('carrot') && /gehaktbal/.test(d.id) ? ['#f3ae48', '#f9c468'] : ['#f7dc8e', '#fbe8ac'];
    const parts = piecesOf(d, ['potato']);
    const sauce = sauceOf(d),
      gravy = /saus|jus|hachee|wijn/.test(d.id);
    if (/gehaktbal/.test(d.id))
      for (const p of parts)
        if (p.piece === 'mince')
          Object.assign(p, { piece: 'meatball', count: 4, coat: [sauce[0], 0.2] });
    const main = parts.filter((p) => whole.test(p.piece));
    return {
      vessel: d.pick('plate', 'deepPlate', 'plate'),
      moves: [
        {
          do: 'mound',
          ml: 330,
          color: color[0]!,
          color2: color[1],
          mash: true,
          x: -0.2,
          y: 0.18,
          r: 0.66,
        },
        ...(gravy
          ? [
              {
                do: 'pour',
                color: sauce[0],
                color2: sauce[1],
                size: 3.7,
                thick: 0.3,
                x: 0.3,
                y: -0.36,
              } as Move,
            ]
          : []),
        ...main.flatMap((p) =>
          Array.from(
            { length: p.count },
            (_, n): Move => ({ do: 'lay', piece: p.piece, x: 0.2 + n * 0.3, y: -0.42, turn: 0.15 }),
          ),
        ),
        {
          do: 'toss',
          parts: parts.filter((p) => !main.includes(p)),
          x: main.length ? 0.5 : 0.3,
          y: main.length ? 0.3 : -0.36,
          r: main.length ? 0.26 : 0.36,
        },
        ...finish(d, { x: -0.1, y: 0.05, r: 0.45 }),
      ],
    };
  },
  plate(d) {
    const sauce = sauceOf(d),
      g = grainOf(d) ?? d.has('lentil'),
      cakes = /koekjes/.test(d.id),
      parts = cakes
        ? [{ piece: 'fishCake', count: 3 }, ...piecesOf(d, ['tuna', 'potato', 'capers', 'egg'])]
        : piecesOf(d),
      mains = parts.filter((p) => whole.test(p.piece) || carved.test(p.piece)),
      sides = parts.filter((p) => !mains.includes(p));
    const noodle = /pasta/.test(d.id) && d.has('pasta');
    return {
      vessel: 'plate',
      moves: [
        ...(g ? [heap(d, g, { x: -0.36, y: 0.32, r: 0.46 })] : []),
        ...(noodle ? [] : []),
        {
          do: 'parts',
          parts: sides,
          from: g ? -0.25 : -0.1,
          arc: g ? 1.95 : Math.PI + 0.2,
          out: 0.62,
        },
        // What ran out of the pan lies under the fish or meat.
        ...(mains.some((p) => !/Cake|schnitzel/.test(p.piece))
          ? [
              {
                do: 'pour',
                color: '#f3d596',
                color2: '#f9e6bd',
                size: 3.9,
                thick: 0.09,
                lumps: 0.04,
                look: 'juice',
                x: 0.06,
                y: -0.52,
              } as Move,
            ]
          : []),
        ...mains.slice(0, 1).flatMap((p) =>
          Array.from(
            { length: Math.min(7, p.count) },
            (_, n): Move =>
              carved.test(p.piece)
                ? {
                    do: 'lay',
                    piece: p.piece,
                    x: -0.34 + n * 0.13,
                    y: -0.5 + 0.03 * n,
                    turn: 1.25,
                  }
                : {
                    do: 'lay',
                    piece: p.piece,
                    x: n * 0.55 - (p.count - 1) * 0.3,
                    y: cakes ? -0.42 - 0.12 * (n % 2) : -0.5,
                    turn: 0.2,
                  },
          ),
        ),
        ...(wedges(d).length
          ? [
              {
                do: 'toss',
                parts: wedges(d),
                ...(cakes ? { x: -0.1, y: 0.2 } : { x: 0.5, y: -0.5 }),
                r: 0.1,
              } as Move,
            ]
          : []),
        ...(/rich/.test(d.id) && /saus|jus/.test(d.id + d.text)
          ? [
              {
                do: 'pour',
                color: sauce[0],
                color2: sauce[1],
                size: 2.3,
                thick: 0.22,
                x: 0.02,
                y: -0.5,
              } as Move,
            ]
          : []),
        ...finish(d, { x: 0, y: -0.25, r: 0.42 }),
      ],
    };
  },
  stuffed(d) {
    const courgette = /courgette/.test(d.id) && !/pepper|paprika/.test(d.id),
      g = grainOf(d),
      shell = courgette
        ? 'stuffedCourgette'
        : d.pick('stuffedPepper', 'stuffedPepperYellow', 'stuffedPepper');
    const parts = piecesOf(d, [courgette ? 'zucchini' : 'pepper']).map((p) => ({
      ...p,
      count: Math.min(p.count, Math.max(2, Math.ceil(p.count / 3)), 9),
    }));
    const spots = courgette
      ? [
          { x: -0.04, y: 0.36 },
          { x: 0.04, y: -0.3 },
        ]
      : [
          { x: -0.46, y: 0.2 },
          { x: 0.48, y: -0.22 },
        ];
    return {
      vessel: 'plate',
      moves: [
        ...spots.map(
          (s): Move => ({ do: 'lay', piece: shell, turn: courgette ? 0.12 : 0.9, ...s }),
        ),
        { do: 'settle' },
        ...spots.flatMap((s): Move[] => [
          ...(g
            ? [
                {
                  do: 'scatter',
                  piece: grains[g]![0],
                  count: 150,
                  ...s,
                  r: courgette ? 0.2 : 0.24,
                } as Move,
              ]
            : []),
          { do: 'toss', parts, ...s, r: 0.16 },
        ]),
        ...spots.flatMap((s) => finish(d, { ...s, r: 0.24 })),
      ],
    };
  },
  tray(d) {
    const g = grainOf(d),
      parts = piecesOf(d),
      mains = parts.filter((p) => whole.test(p.piece));
    return {
      vessel: g ? 'deepPlate' : 'tray',
      cutlery: g ? 'fork' : 'none',
      moves: [
        ...(g ? [heap(d, g)] : []),
        // Meat and fish in the middle, the vegetables round it: nothing hides, nothing balances.
        ...(mains.length && !g
          ? mains.flatMap((p) =>
              Array.from(
                { length: p.count },
                (_, n): Move => ({
                  do: 'lay',
                  piece: p.piece,
                  x: p.count > 1 ? 0.34 * n - 0.17 : 0,
                  y: p.count > 1 ? 0.12 - 0.24 * n : 0,
                  turn: 1.2 + 0.4 * n,
                }),
              ),
            )
          : []),
        { do: 'settle' },
        ...(mains.length && !g
          ? [0, 1, 2, 3].map(
              (n): Move => ({
                do: 'toss',
                parts: parts
                  .filter((p) => !mains.includes(p))
                  .map((p) => ({ ...p, count: Math.floor((p.count * 1.1 + 3 - n) / 4) }))
                  .filter((p) => p.count),
                x: n % 2 ? 0.66 : -0.66,
                y: n < 2 ? 0.36 : -0.36,
                r: 0.28,
              }),
            )
          : [
              {
                do: 'toss',
                parts: parts
                  .filter((p) => !mains.includes(p))
                  .map((p) => ({ ...p, count: Math.ceil(p.count * (g ? 0.8 : 1.25)) })),
                r: g ? 0.66 : 0.74,
              } as Move,
              ...mains.map((p): Move => ({ do: 'lay', piece: p.piece, x: 0, y: -0.1 })),
            ]),
        ...(wedges(d).length
          ? [{ do: 'toss', parts: wedges(d), x: 0.55, y: -0.6, r: 0.2 } as Move]
          : []),
        ...finish(d, { r: 0.55 }),
      ],
    };
  },
  burger(d) {
    const bun = d.has('bun', 'brioche', 'ciabatta'),
      patty = /paneer/.test(d.text)
        ? 'schnitzel'
        : d.has('beef')
          ? 'patty'
          : d.has('chicken')
            ? 'chickenBreast'
            : d.has('tofu')
              ? 'tofuSlab'
              : 'vegPatty';
    if (!bun) return openBurger(d, patty === 'tofuSlab' ? 'tofuSteak' : patty);
    const over = piecesOf(d, [
      'beef',
      'chicken',
      'tofu',
      'chickpea',
      'lentil',
      'whitebean',
      'kidney',
      'egg',
      'mushroom',
      'bread',
      'bun',
      'brioche',
    ]);
    const chips = over.filter((p) => /potato|fries/i.test(p.piece));
    const few = over
      .filter((p) => !chips.includes(p))
      .map((p) => ({
        ...p,
        fan: false,
        count: Math.min(p.count, /Grated/.test(p.piece) ? 26 : pieces[p.piece]!.grams > 8 ? 2 : 4),
      }));
    const lunch = /lunch/.test(d.id);
    const sideways = lunch
      ? []
      : over
          .filter(
            (p) =>
              !/mozz|feta/.test(p.piece) && (!chips.length || /Grated|potato|fries/i.test(p.piece)),
          )
          .map((p) => ({ ...p, count: Math.max(2, Math.round(p.count * 0.7)) }));
    const spot = { x: lunch ? 0 : -0.36, y: 0.02 };
    return {
      vessel: lunch ? 'plate' : d.pick('plate', 'board', 'plate'),
      cutlery: 'none',
      moves: [
        { do: 'lay', piece: d.has('ciabatta') ? 'ciabatta' : 'bunBottom', ...spot },
        { do: 'settle' },
        { do: 'lay', piece: patty, ...spot },
        { do: 'settle' },
        ...(d.has('cheese', 'cheddar')
          ? [
              {
                do: 'pour',
                color: '#ffc23a',
                color2: '#ffd05c',
                size: 3.6,
                thick: 0.16,
                lumps: 0.05,
                look: 'moist',
                ...spot,
              } as Move,
            ]
          : []),
        { do: 'toss', parts: few, ...spot, r: 0.1 },
        ...finish(d, { ...spot, r: 0.2 }, ['cheese', 'cheddar']),
        { do: 'settle' },
        {
          do: 'lay',
          piece: d.has('ciabatta') ? 'ciabatta' : 'bunTop',
          x: spot.x + 0.03,
          y: spot.y + 0.07,
          turn: 0.2,
          fixed: true,
        },
        { do: 'toss', parts: sideways, x: 0.6, y: -0.05, r: 0.28 },
      ],
    };
  },
  frittata(d) {
    const quiche = /quiche/.test(d.id),
      parts = piecesOf(d, ['egg', ...(quiche ? (['apple', 'spinach'] as Food[]) : [])]);
    const vessel = quiche ? 'tartTin' : /koekenpan/.test(d.text) ? 'pan' : 'gratin';
    return {
      vessel,
      cutlery: 'none',
      moves: [
        {
          do: 'liquid',
          ml: { tartTin: 620, pan: 470, gratin: 400 }[vessel],
          color: '#ffd25c',
          color2: '#ffe08a',
          look: 'moist',
          browned: 0.75,
          sink: 1.05,
        },
        {
          do: 'toss',
          parts: parts.map((p) => ({
            ...p,
            count: Math.ceil(p.count * 0.9),
            coat: /feta|mozz|salmon/.test(p.piece)
              ? undefined
              : (['#ffc34a', 0.1] as [string, number]),
          })),
          r: 0.74,
        },
        ...(d.has('lentil')
          ? [{ do: 'scatter', piece: 'brownLentil', count: 300, r: 0.75, sink: 0.1 } as Move]
          : []),
        ...finish(d, { r: 0.6 }),
      ],
    };
  },
  pan(d) {
    const [c, c2] = sauceOf(d),
      g = grainOf(d),
      wet = d.has('tomatocan', 'cream', 'coconutmilk', 'stock');
    return {
      vessel: 'pan',
      cutlery: 'none',
      moves: [
        ...(g
          ? [heap(d, g)]
          : wet
            ? [{ do: 'liquid', ml: 170, color: c, color2: c2, sink: 0.5 } as Move]
            : []),
        {
          do: 'toss',
          parts: [
            ...coat(piecesOf(d), c, wet ? 0.25 : 0.06).map((p) => ({
              ...p,
              count: Math.ceil(p.count * 1.4),
            })),
            ...wedges(d),
          ],
          r: 0.74,
        },
        ...strewGrain(d, g, 240),
        ...finish(d),
      ],
    };
  },
  balls(d) {
    const [c, c2] = sauceOf(d),
      red = d.has('tomatocan'),
      g = grainOf(d),
      noodle = d.has('pasta');
    const balls: Part = {
      piece: d.has('beef', 'lambmince') ? 'meatball' : 'vegBall',
      count: 6,
      ...(red ? { coat: [c, 0.14] as [string, number] } : {}),
    };
    const rest = piecesOf(d, ['beef', 'lambmince', 'pasta']);
    return noodle
      ? {
          vessel: 'deepPlate',
          moves: [
            {
              do: 'nest',
              grams: 110,
              color: noodleColors.pasta[0],
              color2: noodleColors.pasta[1],
              thick: 0.15,
            },
            { do: 'pour', color: c, color2: c2, size: 4.2 },
            { do: 'toss', parts: rest, r: 0.42 },
            ...Array.from({ length: 6 }, (_, n): Move => {
              const a = n * 1.047 + 0.3,
                q = 0.45;
              return {
                do: 'lay',
                piece: balls.piece,
                coat: balls.coat,
                x: Math.cos(a) * q,
                y: Math.sin(a) * q,
                fixed: true,
              };
            }),
            ...finish(d, { r: 0.4 }),
          ],
        }
      : {
          vessel: 'deepPlate',
          moves: [
            ...(g ? [heap(d, g)] : []),
            { do: 'parts', parts: [balls, ...rest], out: 0.5 },
            ...(red ? [{ do: 'pour', color: c, color2: c2, size: 2.4, x: 0, y: 0 } as Move] : []),
            ...finish(d, { r: 0.5 }),
          ],
        };
  },
};
serve.curry = serve.stew!;
serve.fish = serve.plate!;
for (const [kind, how] of Object.entries(snacks)) serve[`snack ${kind}`] = how;

/** Dishes of which there are few. */
Object.assign(serve, {
  toast,
  pancakes: (d) => pancakes(d, 'pancake'),
  yoghurt: snacks.bowl!,
  porridge(d) {
    const parts = (
      [
        'blueberry',
        'raspberry',
        'strawberry',
        'apple',
        'banana',
        'mango',
        'pear',
        'almond',
        'walnut',
      ] as Food[]
    )
      .filter((f) => d.grams[f])
      .flatMap((f) => d.part(f, { cooked: false }))
      // What is grated goes through it; the rest lies on top, diced.
      .map((p) => (p.piece === 'appleGrated' ? { piece: 'appleBit', count: 14 } : p));
    const [c, c2] = d.has('cocoa')
      ? ['#c49468', '#a9774a']
      : d.has('oat')
        ? ['#f6e3c2', '#e6c99c']
        : ['#f6ecdc', '#e3d6c2'];
    return {
      vessel: /overnight/.test(d.id) ? d.pick('smallBowl', 'jar', 'smallBowl') : 'bowl',
      cutlery: 'spoon',
      moves: [
        { do: 'liquid', ml: 215, color: c!, color2: c2!, look: 'food', swirl: 0.8, sink: 0.45 },
        { do: 'scatter', piece: d.has('oat') ? 'oat' : 'chia', count: 150, r: 0.85, sink: -0.38 },
        { do: 'parts', parts },
        ...finish(d, { r: 0.55 }, ['oat', 'peanut', 'yoghurt', 'skyr', 'quark', 'greek']),
        ...(d.has('peanut')
          ? [{ do: 'drizzle', color: '#b9742f', ml: 9, look: 'smooth', r: 0.45 } as Move]
          : []),
      ],
    };
  },
  smoothiebowl: (d) => ({
    vessel: 'bowl',
    cutlery: 'spoon',
    moves: [
      {
        do: 'liquid',
        ml: 290,
        color: '#c25f78',
        color2: '#a54a64',
        look: 'cream',
        swirl: 0.9,
        sink: 0.4,
      },
      { do: 'parts', parts: d.part('blueberry').concat(d.part('almond')) },
      { do: 'scatter', piece: 'chia', count: 140, r: 0.4 },
    ],
  }),
  loaf: snacks.loaf!,
  omelette: (d) => ({
    vessel: 'plate',
    moves: [
      { do: 'lay', piece: 'omelette', x: -0.12, y: -0.18, turn: 0.12 },
      { do: 'settle' },
      {
        do: 'toss',
        parts: piecesOf(d, ['egg', 'bread', 'cheddar']).map((p) => ({
          ...p,
          count: Math.min(p.count, 12),
        })),
        x: 0.02,
        y: 0.36,
        r: 0.3,
      },
      ...(d.has('bread') ? [{ do: 'beside', piece: 'bread', count: 1 } as Move] : []),
      ...finish(d, { x: -0.12, y: -0.2, r: 0.4 }),
    ],
  }),
  pizza: (d) => ({
    vessel: 'board',
    cutlery: 'none',
    moves: [
      { do: 'lay', piece: 'flatbread', x: 0, y: 0 },
      {
        do: 'pour',
        color: d.has('cremefraiche') ? '#fff4e0' : '#b02c10',
        color2: d.has('cremefraiche') ? '#fbe6c4' : '#cf4a1e',
        size: 5.6,
        thick: 0.08,
        lumps: 0.05,
      },
      {
        do: 'toss',
        parts: piecesOf(d, ['wrap', 'tortilla', 'cheese']).map((p) => ({
          ...p,
          count: Math.min(p.count, 15),
        })),
        r: 0.46,
      },
      ...(
        [
          [-0.2, 0.2],
          [0.22, -0.2],
          [0.2, 0.3],
          [-0.2, -0.3],
        ] as const
      ).map(
        ([x, y]): Move => ({
          do: 'pour',
          color: '#ffd05c',
          color2: '#e09a3a',
          size: 1.7,
          thick: 0.16,
          lumps: 0.1,
          look: 'moist',
          x,
          y,
        }),
      ),
      ...finish(d, { r: 0.42 }),
    ],
  }),
  filledpotato: (d) => ({
    vessel: 'plate',
    moves: [
      { do: 'lay', piece: 'stuffedPotato', x: -0.06, y: 0.34, turn: 0.15 },
      { do: 'lay', piece: 'stuffedPotato', x: 0.06, y: -0.36, turn: 0.05 },
      { do: 'settle' },
      ...[0.34, -0.36].flatMap((y): Move[] => [
        {
          do: 'toss',
          parts: piecesOf(d, ['sweetpotato', 'potato']).map((p) => ({
            ...p,
            count: Math.ceil(Math.min(p.count, 24) / 2.5),
          })),
          x: 0,
          y,
          r: 0.13,
        },
      ]),
      ...finish(d, { x: 0, y: 0.34, r: 0.28 }),
    ],
  }),
  shakshuka(d) {
    const [c, c2] = d.has('tomatocan') ? sauceOf(d) : ['#74803c', '#949a58'];
    return {
      vessel: 'pan',
      cutlery: 'none',
      moves: [
        { do: 'liquid', ml: 330, color: c, color2: c2, sink: 0.5 },
        { do: 'toss', parts: coat(piecesOf(d, ['egg', 'bread']), c, 0.3), r: 0.72 },
        ...(
          [
            [-0.48, 0.3],
            [0.48, 0.26],
            [0, -0.5],
          ] as const
        ).map(([x, y]): Move => ({ do: 'lay', piece: 'poachedEgg', x, y })),
        ...finish(d, { r: 0.5 }),
        ...(d.has('bread', 'sourdough', 'ciabatta')
          ? [{ do: 'beside', piece: 'bread', count: 1 } as Move]
          : []),
      ],
    };
  },
  lasagne(d) {
    const [c, c2] = sauceOf(d);
    const red: Move[] = (
      [
        [-0.5, 0.3],
        [0.45, 0.35],
        [0.1, -0.45],
        [-0.45, -0.35],
      ] as const
    ).map(([x, y]) => ({
      do: 'pour',
      color: c,
      color2: c2,
      size: 2.3,
      thick: 0.12,
      lumps: 0.2,
      x,
      y,
    }));
    return {
      vessel: 'gratin',
      cutlery: 'none',
      moves: [
        {
          do: 'liquid',
          ml: 430,
          color: '#fbe3ae',
          color2: '#f6cf84',
          look: 'moist',
          browned: 0.7,
          sink: 0.3,
        },
        ...red,
        {
          do: 'toss',
          parts: piecesOf(d, ['pasta', 'carrot', 'onion', 'egg', 'mozzarella']).map((p) => ({
            ...p,
            count: Math.min(p.count, 7),
          })),
          r: 0.66,
        },
        {
          do: 'crust',
          color: '#fbe2a4',
          color2: '#f6cf84',
          browned: 0.8,
          thick: 0.12,
          open: 0.5,
        },
        ...finish(d, { r: 0.6 }, ['ricotta']),
      ],
    };
  },
  rolls(d) {
    const [c, c2] = sauceOf(d);
    return {
      vessel: 'ovenDish',
      cutlery: 'none',
      moves: [
        { do: 'liquid', ml: 150, color: c, color2: c2, sink: 0.3 },
        ...[-0.56, -0.02, 0.52].map(
          (x): Move => ({ do: 'lay', piece: 'rolledTortilla', x, y: 0, turn: 1.5 }),
        ),
        { do: 'settle' },
        { do: 'pour', color: c, color2: c2, size: 5, thick: 0.14, x: 0, y: 0 },
        ...(
          [
            [-0.5, 0.2],
            [0, -0.2],
            [0.5, 0.15],
            [-0.25, -0.3],
            [0.25, 0.35],
          ] as const
        ).map(
          ([x, y]): Move => ({
            do: 'pour',
            color: '#ffd05c',
            color2: '#de9638',
            size: 2.3,
            thick: 0.16,
            lumps: 0.1,
            look: 'moist',
            x,
            y,
          }),
        ),
        {
          do: 'toss',
          parts: piecesOf(d, [
            'tortilla',
            'wrap',
            'beef',
            'chicken',
            'onion',
            'mozzarella',
            'cheddar',
            'cucumber',
          ]).map((p) => ({ ...p, count: Math.min(p.count, 8) })),
          r: 0.6,
        },
        ...finish(d, { r: 0.5 }),
      ],
    };
  },
  /** Mash baked over a filling that bubbles up along the edge. */
  crust(d) {
    const [c, c2] = sauceOf(d),
      sweet = d.has('sweetpotato'),
      filling = coat(piecesOf(d, ['potato', 'sweetpotato', 'onion', 'cheddar', 'feta']), c, 0.15);
    return {
      vessel: 'gratin',
      cutlery: 'none',
      moves: [
        { do: 'liquid', ml: 250, color: c, color2: c2, sink: 0.5 },
        { do: 'toss', parts: filling, r: 0.82 },
        { do: 'settle' },
        {
          do: 'mound',
          ml: 640,
          color: sweet ? '#f0923c' : '#f9dfa0',
          color2: sweet ? '#f7ad5e' : '#fbe9ba',
          mash: true,
          baked: true,
          r: 0.95,
        },
        { do: 'toss', parts: d.part('feta'), r: 0.66 },
        ...finish(d, { r: 0.5 }, ['cheese', 'cheddar']),
      ],
    };
  },
  taco: (d) => ({
    vessel: 'board',
    cutlery: 'none',
    moves: [-0.5, 0.5]
      .flatMap((x): Move[] => [
        { do: 'lay', piece: 'tortillaSmall', x, y: -0.02 },
        { do: 'settle' },
        {
          do: 'toss',
          parts: piecesOf(d, ['tortilla', 'wrap']).map((p) => ({
            ...p,
            fan: false,
            count: Math.max(
              1,
              Math.min(/mince|corn|Grated/.test(p.piece) ? 20 : 5, Math.ceil(p.count / 2)),
            ),
          })),
          x,
          y: -0.02,
          r: 0.2,
        },
        ...finish(d, { x, y: -0.02, r: 0.2 }),
      ])
      .concat(
        wedges(d).length
          ? [{ do: 'toss', parts: wedges(d).slice(0, 1), x: 0, y: -0.75, r: 0.08 }]
          : [],
      ),
  }),
  quesadilla: (d) => ({
    vessel: 'plate',
    cutlery: 'none',
    moves: [
      ...[0, 1, 2].map(
        (n): Move => ({
          do: 'lay',
          piece: 'quesadilla',
          x: -0.34 + 0.2 * n,
          y: 0.3 - 0.3 * n,
          turn: 0.5 + n * 0.25,
        }),
      ),
      { do: 'settle' },
      {
        do: 'toss',
        parts: [
          ...d.part('tomato', { cooked: false, cut: 'cube' }),
          ...d.part('cucumber'),
          ...d.part('spinach', { cooked: false }).map((p) => ({ ...p, count: 3 })),
        ],
        x: 0.5,
        y: 0.36,
        r: 0.24,
      },
      ...finish(d, { x: 0.4, y: 0.3, r: 0.2 }, ['pesto']),
    ],
  }),
  onpasta(d) {
    const [c, c2] = sauceOf(d),
      at = { x: 0, y: -0.1 };
    return {
      vessel: 'plate',
      moves: [
        {
          do: 'nest',
          grams: 150,
          color: noodleColors.pasta[0],
          color2: noodleColors.pasta[1],
          thick: 0.15,
        },
        { do: 'lay', piece: 'schnitzel', ...at },
        { do: 'settle' },
        { do: 'pour', color: c, color2: c2, size: 3, thick: 0.2, ...at },
        {
          do: 'pour',
          color: '#fff6e2',
          color2: '#f0c274',
          size: 2.1,
          thick: 0.3,
          look: 'moist',
          ...at,
        },
        ...finish(d, { ...at, r: 0.3 }),
      ],
    };
  },
  risotto: (d) => ({
    vessel: d.pick('deepPlate', 'bowl'),
    moves: [
      heap(d, 'whiterice', {
        grain: 'brownRice',
        color: '#f6dfae',
      }),
      { do: 'toss', parts: coat(piecesOf(d), '#f3d9a2', 0.15), r: 0.62 },
      ...strewGrain(d, 'whiterice', 160),
      ...finish(d, { r: 0.55 }),
    ],
  }),
  'satay plate': serve.plate!,
  tosti: (d) => ({
    vessel: 'plate',
    moves: [
      { do: 'lay', piece: 'bread', x: -0.36, y: 0 },
      { do: 'settle' },
      {
        do: 'pour',
        color: '#ffc94a',
        color2: '#ffda74',
        size: 4.3,
        thick: 0.35,
        look: 'moist',
        x: -0.36,
        y: 0,
      },
      {
        do: 'toss',
        parts: d
          .part('tomato', { cooked: false, cut: 'slice' })
          .slice(0, 1)
          .map((p) => ({ ...p, count: 2 })),
        x: -0.36,
        y: 0,
        r: 0.18,
      },
      { do: 'settle' },
      { do: 'lay', piece: 'bread', x: -0.3, y: 0.12, turn: 0.2 },
      { do: 'settle' },
      {
        do: 'toss',
        parts: [...d.part('lettuce'), ...d.part('cucumber', { cut: 'slice' })].map((p) => ({
          ...p,
          count: Math.min(6, p.count),
        })),
        x: 0.6,
        y: 0,
        r: 0.22,
      },
    ],
  }),
} satisfies Record<string, Serve>);

export function planOf(recipe: WrittenRecipe): Plan | undefined {
  const colors = colorsOf(seedOf(recipe.id)),
    kind = kindOf(recipe);
  const how = firstSnacks[recipe.id] ?? dinners[recipe.id] ?? serve[kind]?.(dishOf(recipe, kind));
  if (!how) return undefined;
  const [body, rim, table, cloth] = colors;
  const made: Partial<Record<Plan['vessel'], [string, string]>> = {
    board: [['#c98f55', '#b77f4a', '#a9713f'][seedOf(recipe.id) % 3]!, rim],
    pan: ['#33363a', '#4a4e54'],
  };
  return {
    id: recipe.id,
    vessel: how.vessel,
    colors: [...(made[how.vessel] ?? [body, rim]), table, cloth] as unknown as Plan['colors'],
    cutlery: how.cutlery ?? 'fork',
    frame: how.frame,
    moves: how.moves,
  };
}
