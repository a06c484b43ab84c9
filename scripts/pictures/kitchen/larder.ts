// How each food looks in a dish: as it is cut in the steps, raw or cooked.
import type { Food } from '../../../src/recipes/catalogue/labels';
import { pieces } from './foods';
import type { Fleck, Part } from './plan';

/** What the steps tell about one food. */
export interface Context {
  /**
   * Left out when no cut is known, which is not the same as 'whole'. Each food has its own
   * fallback: raw onion without a cut becomes rings, chicken becomes cubes in a stew, and bacon
   * becomes bits, where 'whole' would give rashers.
   */
  cut?: 'cube' | 'slice' | 'half' | 'strip' | 'wedge' | 'grate' | 'ribbon' | 'whole';
  /**
   * Chooses between the raw and the soft piece for leafy greens, onion, tomato and apple; the
   * other foods here do not look at it.
   */
  cooked: boolean;
  /**
   * Chooses the roasted piece, for instance for carrot and broccoli. It is read apart from
   * `cooked`: an onion must have both set to become roasted wedges, a carrot needs this one alone.
   */
  oven: boolean;
  /** For choices that differ between dishes. */
  pick: <T>(...of: T[]) => T;
  /** Grams on the plate, as bought. */
  grams: number;
  /**
   * Mostly searched by pattern, so a kind of two words such as 'satay plate' matches rules for
   * both. Rules that use `===`, as for 'soup', need the whole string to be equal.
   */
  kind: string;
  /** All steps, in Dutch. */
  text: string;
}
/**
 * Undefined means that the food is not shown as pieces, like a little onion in a cooked dish. An
 * array lets one food appear as several pieces, as `minced` does with large and small crumbs.
 */
type Look = Part | Part[] | undefined;
type Show = (c: Context) => Look;

/**
 * Turns weight into a number of pieces. `keep` is the share of the weight that counts, and the
 * result stays between 1 and `most`, so even 0 grams shows one piece. For fries of 9 grams each,
 * 300 grams at 0.8 gives 26.7, rounded to 27, which a limit of 22 then cuts. The name must exist
 * in `pieces`, or reading its weight throws. `more` is spread last and could replace the count.
 */
const of = (piece: string, c: Context, keep = 1, more: Partial<Part> = {}, most = 60): Part => ({
  piece,
  count: Math.max(1, Math.min(most, Math.round((c.grams * keep) / pieces[piece]!.grams))),
  ...more,
});
/**
 * For foods that look the same in any dish: it fixes the arguments of `of` and waits for the
 * context. A missing `most` is passed on as undefined, which makes `of` fall back to its own limit
 * of 60.
 */
const always =
  (piece: string, keep = 1, more: Partial<Part> = {}, most?: number): Show =>
  (c) =>
    of(piece, c, keep, more, most);
/**
 * `order` ranks the parts of a dish. The values here run from -2 for lettuce, through -1 for
 * `under`, to 2 for what belongs on top; fractions such as 0.4 and 1.3 fit a food in between. Many
 * rules share these two objects, so they must not be changed in place.
 */
const top = { order: 2 };
const under = { order: -1 };
const chopped = (c: Context) => c.cut === 'cube';
/**
 * Strips and ribbons count as one shape for most foods. A wedge does not, so rules that want it
 * name it themselves.
 */
const long = (c: Context) => c.cut === 'strip' || c.cut === 'ribbon';

/**
 * The tests overlap and their order decides. A kind of 'satay plate' also matches the pattern for
 * a plate further down, and would show a whole breast if the skewers were not tried first.
 */
const poultry: Show = (c) => {
  // Skewers weigh 70 grams, so 150 grams gives 2 and 200 grams gives 3, which is also the most.
  if (/satay/.test(c.kind)) return of('satay', c, 1, { order: 1 }, 3);
  // The steps speak of breading, and that outranks any cut: the limit of 1 gives a single breaded
  // piece whatever the weight.
  if (/paneer/.test(c.text)) return of('schnitzel', c, 1, { order: 1 }, 1);
  // The kind alone is enough here, so chicken on a tray or a plate is one breast even if its cut
  // is 'cube' or 'slice'.
  if (c.cut === 'whole' || /fish|tray|plate/.test(c.kind))
    return of('chickenBreast', { ...c, grams: Math.min(c.grams, 170) }, 0.75, { order: 1 }, 1);
  if (c.cut === 'slice') return of('chicken', c, 0.75, { fan: true, order: 1 });
  if (c.kind === 'soup') return of('chickenPoached', c, 0.7);
  // What is left includes chicken without a known cut, which becomes cubes.
  return of(long(c) ? 'chickenStrip' : 'chickenCube', c, 0.75, { order: 0.5 });
};
/** Large and small pieces, as they come apart in the pan. */
const minced: Show = (c) => [
  of('mince', c, 0.68, {}, 44),
  ...(/wrap|burger|taco|stuffed/.test(c.kind)
    ? []
    : [of('minceCrumb', c, 0.12, { order: 0.4 }, 40)]),
];
/**
 * Separates eggs fried whole from those stirred through, as in a wok. It finds both 'bak de
 * eieren' and 'bak intussen de eieren', in lower case only. It has no `g` flag, which would make a
 * shared pattern remember its position from one `test` to the next.
 */
const fried = /spiegelei|bak (?:intussen )?de eieren|bak het ei/;
const crumbed = (c: Context) => /paneer/.test(c.text);
/**
 * Three looks in order of priority: a single breaded fillet, made from the plain cod with a coat
 * added; chunks, when the fish is cubed or the kind of dish calls for them; and otherwise one
 * whole fillet. Breading wins even in a wrap or a taco.
 */
const whitefish: Show = (c) =>
  crumbed(c)
    ? { ...of('cod', c, 1, { order: 1 }, 1), coat: ['#d08f3c', 0.75] }
    : chopped(c) || /stew|curry|soup|pasta|wok|wrap|taco|bake|salad|bowl/.test(c.kind)
      ? of('codChunk', c, 0.8, { order: 1 })
      : of('cod', c, 1, { order: 1 }, 1);
/**
 * Makes a rule for one leaf from its raw piece, its soft piece and the kinds where it may stay
 * raw. Raw needs both conditions: uncooked spinach is fresh in a salad, but soft in a pasta,
 * because that kind is not in its pattern. Fresh leaves count for at most 60 grams and lie under
 * the rest.
 */
const leafy =
  (raw: string, soft: string, raws: RegExp): Show =>
  (c) =>
    c.cooked || !raws.test(c.kind)
      ? of(soft, c, 0.75, { order: 0.3 }, 16)
      : of(raw, { ...c, grams: Math.min(c.grams, 60) }, 1, under, 16);

export const larder: Partial<Record<Food, Show>> = {
  // Meat and poultry
  beef: minced,
  lambmince: minced,
  // Strips alone change the look; any other cut, or none, gives up to 10 slices laid in a fan.
  steak: (c) =>
    long(c)
      ? of('beefStrip', c, 0.85, { order: 1.1 })
      : of('steakSlice', c, 0.75, { fan: true, order: 1 }, 10),
  // Follows the sliced half of the `steak` rule and ignores the cut, so strips make no difference
  // here.
  ribeye: (c) => of('steakSlice', c, 0.75, { fan: true, order: 1 }, 10),
  entrecote: (c) => of('steakSlice', c, 0.75, { fan: true, order: 1 }, 10),
  stewbeef: always('stewMeat', 0.7, { order: 0.6 }, 10),
  chicken: poultry,
  // Differs from `poultry` in two ways: slices become cubes instead of a fan, and meat without a
  // known cut stays whole, as one or two thighs.
  chickenmeat: (c) =>
    /satay/.test(c.kind)
      ? of('satay', c, 1, { order: 1 }, 3)
      : c.cut && c.cut !== 'whole'
        ? of(long(c) ? 'chickenStrip' : 'chickenCube', c, 0.75, { order: 0.5 })
        : of('chickenThigh', c, 0.75, { order: 1 }, 2),
  // Without a known cut this gives strips, where `poultry` falls back on cubes. Whole slices
  // appear only if the cut says 'whole'.
  turkey: (c) =>
    c.cut === 'whole'
      ? of('turkeySlice', c, 0.75, { order: 1 }, 2)
      : of(chopped(c) ? 'chickenCube' : 'chickenStrip', c, 0.75, { order: 0.5 }),
  // Strips borrow the chicken piece, as the two rules below do as well. Cubes are not tested here,
  // so they end up as slices in a fan.
  porkfillet: (c) =>
    long(c) ? of('chickenStrip', c, 0.75) : of('porkSlice', c, 0.75, { fan: true, order: 1 }, 7),
  porkchop: (c) =>
    long(c) || chopped(c) ? of('chickenStrip', c, 0.75) : of('porkChop', c, 0.75, { order: 1 }, 1),
  // Breading is tested before the cut, so a breaded piece stays whole even when the steps also
  // mention strips or cubes.
  porkfilletlap: (c) =>
    crumbed(c)
      ? of('schnitzel', c, 1, { order: 1 }, 1)
      : long(c) || chopped(c)
        ? of('chickenStrip', c, 0.75)
        : of('porkChop', c, 0.75, { order: 1 }, 1),
  // Rashers need an explicit 'whole' and lie on top, at most 5. Any other cut, or none, becomes up
  // to 26 small bits.
  bacon: (c) =>
    c.cut === 'whole' ? of('bacon', c, 0.7, top, 5) : of('baconBit', c, 0.7, { order: 1.5 }, 26),
  chorizo: always('chorizo', 0.9, { order: 1 }, 14),
  ham: (c) =>
    long(c) || chopped(c)
      ? of('hamStrip', c, 1, { order: 1 }, 20)
      : of('ham', c, 1, { order: 1 }, 7),
  // Fish
  salmon: (c) =>
    chopped(c) || /stew|curry|soup|pasta|wok|wrap|bake|salad|bowl|pan|frittata|stuffed/.test(c.kind)
      ? of('salmonChunk', c, 0.8, { order: 1 })
      : of('salmon', c, 1, { order: 1 }, 1),
  smokedsalmon: always('smokedSalmon', 1, { order: 1 }, 7),
  cod: whitefish,
  tilapia: whitefish,
  mackerel: (c) => of('mackerel', c, 1, { order: 1 }, 1),
  tuna: always('tuna', 0.9, { order: 1 }, 14),
  shrimp: always('shrimp', 1, { order: 1.3 }, 26),
  // Eggs, soya and pulses
  egg: (c) =>
    /bake|lasagne|burger|onpasta|balls|pasta/.test(c.kind) ||
    c.grams < 45 ||
    (/gehaktbal|paneer/.test(c.text) && !/spek/.test(c.text))
      ? undefined
      : c.kind === 'wrap' && /prak/.test(c.text)
        ? of('scramble', c, 0.9, { order: 0.8 }, 12)
        : /pocheer|kuiltje/.test(c.text)
          ? of('poachedEgg', c, 1, top, 2)
          : /wok|pan/.test(c.kind) && !fried.test(c.text)
            ? of('scramble', c, 0.9, { order: 0.8 }, 14)
            : /omelet/.test(c.text)
              ? of('omelette', c, 1, { order: 1 }, 1)
              : /roerei|losgeklopt|klop[^.]*ei|roer[^.]*eieren/.test(c.text)
                ? of('scramble', c, 0.9, { order: 0.8 }, 14)
                : fried.test(c.text)
                  ? of('friedEgg', c, 1, top, 2)
                  : of('eggHalf', c, 1, top, 3),
  // Slices give at most 3 slabs in a fan. Grated tofu passes no limit and so may reach the 60 of
  // `of`, while cubes and the rest stop at 14.
  tofu: (c) =>
    c.cut === 'slice'
      ? of('tofuSlab', c, 0.85, { order: 1, fan: true }, 3)
      : c.cut === 'grate'
        ? of('tofuCrumb', c, 0.8)
        : of('tofu', c, 0.9, { order: 1 }, 14),
  edamame: always('edamame', 1, {}, 75),
  // Looks at the oven and not at `cooked`, so chickpeas warmed in a pan stay plain.
  chickpea: (c) => of(c.oven ? 'crispChickpea' : 'chickpea', c, 1, {}, 62),
  kidney: always('kidney', 1, {}, 50),
  whitebean: always('whiteBean', 1, {}, 58),
  blackbean: always('blackBean', 1, {}, 60),
  // Dairy that keeps its shape
  feta: always('feta', 1, top, 9),
  mozzarella: always('mozzarella', 1, top, 8),
  cheddar: (c) => of('cheeseShred', c, 1, top, 60),
  // Bread and pasta
  ciabatta: (c) => (/crouton/.test(c.text) ? of('breadCube', c, 0.7, { order: 1 }, 14) : undefined),
  gnocchi: always('gnocchi', 1, under, 34),
  // The weight is multiplied by 2.2 because dry pasta takes up water: 75 grams counts as 165. The
  // context is copied for this, so the caller's grams stay as they were. Macaroni named in the
  // steps goes before the pick, in whose list penne stands twice to give it more weight.
  pasta: (c) =>
    of(
      /macaroni/.test(c.text) ? 'macaroni' : c.pick('penne', 'fusilli', 'macaroni', 'penne'),
      { ...c, grams: c.grams * 2.2 },
      1,
      { order: 0.1 },
      52,
    ),
  // Vegetables
  potato: (c) =>
    c.cut === 'strip' || /friet/.test(c.text)
      ? of('fries', c, 0.8, {}, 22)
      : of(
          c.cut === 'slice'
            ? 'potatoSlice'
            : c.cut === 'wedge' || c.oven
              ? 'potato'
              : chopped(c) && c.kind !== 'soup' && c.kind !== 'salad'
                ? 'potatoCube'
                : 'potatoBoiled',
          c,
          0.95,
          under,
          16,
        ),
  // Wedges and strips share one piece, and anything without a matching cut becomes cubes. Unlike
  // for potato, the oven plays no part.
  sweetpotato: (c) =>
    of(
      c.cut === 'wedge' || c.cut === 'strip'
        ? 'sweetPotatoWedge'
        : c.cut === 'slice'
          ? 'sweetPotatoSlice'
          : 'sweetPotatoCube',
      c,
      0.9,
      under,
      15,
    ),
  // Three groups, tested in this order: a small amount that is cooked, raw onion, and cooked onion
  // that is still visible.
  onion: (c) => {
    // The limit is strict: 44 grams disappears and 45 is shown. Raw onion is kept however little
    // there is.
    if (c.grams < 45 && c.cooked) return undefined; // melts into the sauce
    // Without a known cut, raw onion is shown in rings. The weight is held at 24 grams so that it
    // stays a garnish.
    if (!c.cooked)
      return of(
        c.cut === 'slice' || !c.cut ? 'onionRing' : 'onionRaw',
        { ...c, grams: Math.min(c.grams, 24) },
        1,
        { order: 1.4 },
      );
    // Cooked onion alone reaches this point. Either the oven or a cut in wedges is enough for the
    // large pieces, at most 6.
    return c.oven || c.cut === 'wedge'
      ? of('onionWedge', c, 0.7, {}, 6)
      : of('onionSoft', c, 0.6, { order: 0.6 }, 22);
  },
  // Grating is tested before the oven, and the oven before the other cuts. Cubes from the oven are
  // therefore roasted carrots, while grated carrot stays grated and counts for at most 45 grams.
  carrot: (c) =>
    c.cut === 'grate'
      ? of('carrotGrated', { ...c, grams: Math.min(c.grams, 45) }, 1, {}, 70)
      : c.oven
        ? of('carrotRoast', c, 0.9, {}, 11)
        : c.cut === 'cube'
          ? of('carrotCube', c, 0.9, {}, 40)
          : long(c) || c.cut === 'wedge'
            ? of('carrotStick', c, 0.9, {}, 24)
            : of('carrotSlice', c, 0.95, {}, 20),
  // The colour is picked once per call, so all pepper from this rule has one colour. Red stands
  // twice in the second list, to give it more weight than yellow or orange.
  pepper: (c) =>
    of(
      chopped(c)
        ? c.pick('pepperCube', 'pepperCubeYellow')
        : c.pick('pepperRed', 'pepperRed', 'pepperYellow', 'pepperOrange'),
      c,
      0.9,
      { order: 0.2 },
      18,
    ),
  pepperjar: always('pepperRoast', 1, { order: 0.4 }, 11),
  // Cooked tomato keeps 0.75 of its weight and knows two looks, up to 16 cubes or up to 5 roasted
  // pieces, so slices count as roasted. Raw tomato keeps all its weight and its slices, and
  // without a matching cut it becomes halves or wedges.
  tomato: (c) =>
    c.cooked
      ? of(chopped(c) ? 'tomatoCube' : 'tomatoRoast', c, 0.75, { order: 0.4 }, chopped(c) ? 16 : 5)
      : of(
          chopped(c)
            ? 'tomatoCube'
            : c.cut === 'slice'
              ? 'tomatoSlice'
              : c.pick('tomatoHalf', 'tomatoWedge'),
          c,
          1,
          { order: 0.4 },
          chopped(c) ? 18 : 9,
        ),
  // Ribbons and strips share one piece. The limit rises from 14 to 20 for cubes, which are smaller
  // than rounds or halves.
  zucchini: (c) =>
    c.cut === 'ribbon' || c.cut === 'strip'
      ? of('zucchiniRibbon', c, 0.85, {}, 18)
      : of(
          chopped(c) ? 'zucchiniCube' : c.cut === 'half' ? 'zucchiniHalf' : 'zucchini',
          c,
          0.85,
          {},
          chopped(c) ? 20 : 14,
        ),
  // Each cut has its own piece, and round slices serve when none matches. Cubes may number 26, the
  // others 12.
  cucumber: (c) =>
    of(
      c.cut === 'strip'
        ? 'cucumberStick'
        : c.cut === 'ribbon'
          ? 'cucumberRibbon'
          : chopped(c)
            ? 'cucumberCube'
            : c.cut === 'half'
              ? 'cucumberHalf'
              : 'cucumber',
      c,
      0.95,
      { order: 0.3 },
      chopped(c) ? 26 : 12,
    ),
  broccoli: (c) => of(c.oven ? 'broccoliRoast' : 'broccoli', c, 0.9, { order: 0.2 }, 9),
  // The kind 'curry' goes before the oven: cauliflower roasted first and then stirred through a
  // curry takes the look of the curry. A stew is tested after the oven, so there the roasted look
  // wins.
  cauliflower: (c) =>
    of(
      c.kind === 'curry' || c.kind === 'curried'
        ? 'cauliflowerCurry'
        : c.oven
          ? 'cauliflowerRoast'
          : c.kind === 'stew'
            ? 'cauliflowerStewed'
            : 'cauliflower',
      c,
      0.9,
      { order: 0.2 },
      9,
    ),
  // Long beans need both conditions: no cut given, and a kind outside the list, such as 'plate'.
  greenbean: (c) =>
    of(
      c.cut || /soup|stew|curry|bake|pan|wok|wrap/.test(c.kind) ? 'greenBeanCut' : 'greenBean',
      c,
      0.95,
      {},
      30,
    ),
  peas: always('pea', 1, { order: 0.3 }, 80),
  corn: always('corn', 1, { order: 0.3 }, 90),
  spinach: leafy('spinach', 'spinachSoft', /salad|wrap|sandwich|bowl|breakfast/),
  kale: leafy('kale', 'kaleSoft', /salad/),
  // An order of -2 puts the leaves below even the foods marked `under`. The weight is held at 70
  // grams.
  lettuce: (c) => of('lettuce', { ...c, grams: Math.min(c.grams, 70) }, 1, { order: -2 }, 14),
  pumpkin: always('pumpkinCube', 0.9, {}, 13),
  mushroom: (c) => of('mushroom', c, 0.7, { order: 0.5 }, 15),
  avocado: (c) => of('avocado', c, 1, { order: 1.3, fan: true }, 7),
  // One call picks one colour, so a dish does not mix green and dark olives through this rule.
  olives: (c) => of(c.pick('olive', 'oliveGreen'), c, 1, top, 10),
  capers: always('caper', 1, top, 14),
  // Fruit
  apple: (c) =>
    c.cut === 'grate'
      ? of('appleGrated', { ...c, grams: 30 }, 1, {}, 50)
      : of(
          c.cooked ? 'appleSoft' : chopped(c) ? 'appleCube' : c.pick('appleWedge', 'appleGreen'),
          c,
          0.9,
          { order: 0.5 },
          c.cut === 'wedge' || !c.cut ? 7 : 20,
        ),
  apricot: always('apricotBit', 1, { order: 1 }, 14),
  banana: always('banana', 0.9, { fan: true, order: 0.5 }, 10),
  blueberry: always('blueberry', 1, { order: 0.6 }, 38),
  kiwi: always('kiwi', 0.9, { fan: true, order: 0.5 }, 7),
  mango: always('mangoCube', 1, { order: 0.7 }, 16),
  peach: always('peachWedge', 1, { order: 0.5, fan: true }, 7),
  // The cut decides here and not `cooked`: cubes become the soft piece, anything else up to 6
  // wedges in a fan.
  pear: (c) =>
    chopped(c)
      ? of('pearSoft', c, 0.9, {}, 18)
      : of('pearWedge', c, 1, { order: 0.5, fan: true }, 6),
  raisin: always('raisin', 1, { order: 1.2 }, 18),
  raspberry: always('raspberry', 1, { order: 0.6 }, 18),
  strawberry: always('strawberry', 1, { order: 0.6 }, 10),
  // Nuts
  almond: always('almond', 1, top, 14),
  cashew: always('cashew', 1, top, 12),
  hazel: always('hazelnut', 1, top, 13),
  pistachio: always('pistachio', 1, top, 20),
  walnut: always('walnut', 1, top, 7),
  chocolate: always('chocolate', 1, top, 10),
  granola: always('granola', 1, { order: 1 }, 16),
};

/** Foods that are strewn over a dish: piece, grams of one, how many at most, how wide. */
export const strewn: Partial<Record<Food, [piece: string, count: (grams: number) => number]>> = {
  sesame: ['sesame', (g) => Math.min(150, g * 30)],
  pumpkinseed: ['pumpkinSeed', (g) => Math.min(40, g * 4)],
  chia: ['chia', (g) => Math.min(150, g * 20)],
  coconut: ['coconut', (g) => Math.min(160, g * 16)],
  basil: ['basil', (g) => Math.min(9, Math.max(4, g * 1.4))],
  parsley: ['parsley', (g) => Math.min(24, Math.max(8, g * 4))],
  chives: ['chives', (g) => Math.min(90, Math.max(36, g * 14))],
  rosemary: ['rosemary', () => 4],
  oregano: ['herbSpeck', () => 60],
  parmesan: ['parmesan', (g) => Math.min(16, g)],
  cheese: ['cheeseShred', (g) => Math.min(80, g * 4)],
  cinnamon: ['spice', () => 160],
  lemonpeel: ['zest', () => 20],
  oat: ['oat', (g) => Math.min(120, g * 5)],
  breadcrumbs: ['herbSpeck', () => 0],
};

/** Vegetables in a stamppot: the colour they give the potato, how strongly, and what is left of them. */
export const mashed: Partial<Record<Food, [tint: string, much: number, ...flecks: Fleck[]]>> = {
  kale: [
    '#a9ad52',
    0.55,
    { colors: ['#6c8430', '#8a9a3e'], size: [0.5, 0.3], share: 0.45 },
    { colors: ['#2c4a18', '#4c6c24'], size: [0.6, 0.26], share: 0.5 },
  ],
  spinach: [
    '#bcc468',
    0.3,
    { colors: ['#6c9434', '#8aa844'], size: [0.5, 0.2], share: 0.14 },
    { colors: ['#28541a', '#44762a'], size: [1.25, 0.34], share: 0.3 },
  ],
  broccoli: [
    '#c2cc6a',
    0.35,
    { colors: ['#8fb044', '#b2c668'], size: [0.9, 0.6], share: 0.16 },
    { colors: ['#386a1c', '#5c8e2c'], size: [0.22, 0.18], share: 0.24 },
  ],
  peas: ['#c2cc6a', 0.2, { colors: ['#6aa22c', '#98be48'], size: [0.65, 0.5], share: 0.2 }],
  greenbean: ['#c2b45a', 0.1, { colors: ['#4a7c24', '#7aa03a'], size: [1.3, 0.5], share: 0.2 }],
  carrot: [
    '#f6a844',
    0.45,
    { colors: ['#f49432', '#f8ac4c'], size: [0.45, 0.3], share: 0.3 },
    { colors: ['#e8680e', '#f4841e'], size: [0.9, 0.6], share: 0.28 },
  ],
  pumpkin: ['#f8a832', 0.65, { colors: ['#f08a14', '#f8a42c'], size: [1, 0.7], share: 0.3 }],
  cauliflower: ['#f8e2a4', 0.3, { colors: ['#f8e4ac', '#fdf0cc'], size: [0.9, 0.7], share: 0.2 }],
};

/** Grains as they look when cooked: piece, colour of the heap, millilitres per gram of dry grain. */
export const grains: Partial<Record<Food, [piece: string, color: string, ml: number]>> = {
  rice: ['brownRice', '#ecd3a2', 2.6],
  whiterice: ['rice', '#fff3dc', 2.7],
  bulgur: ['bulgur', '#d9a45c', 2.6],
  couscous: ['couscous', '#f0c878', 2.5],
  quinoa: ['quinoa', '#ecd8a8', 2.7],
  lentil: ['brownLentil', '#7a6136', 1],
};

/** Sauces and soft dairy: colours, and whether they lie in a dollop or a thread. */
export const soft: Partial<
  Record<Food, [color: string, color2: string, as: 'dollop' | 'thread', look?: string]>
> = {
  yoghurt: ['#fffaf0', '#fff1dc', 'dollop', 'cream'],
  greek: ['#fffcf5', '#fff3e2', 'dollop', 'cream'],
  skyr: ['#fffcf5', '#fff3e2', 'dollop', 'cream'],
  quark: ['#fffdf8', '#fff5e6', 'dollop', 'cream'],
  cottage: ['#fffdf6', '#fff3df', 'dollop', 'cream'],
  ricotta: ['#fffaf0', '#f9ecd2', 'dollop', 'cream'],
  creamcheese: ['#fffaf0', '#fff1dc', 'dollop', 'cream'],
  cremefraiche: ['#fffaf0', '#fff1dc', 'dollop', 'cream'],
  sourcream: ['#fffaf0', '#fff1dc', 'dollop', 'cream'],
  mayonnaise: ['#fff0c4', '#ffe6a4', 'thread', 'cream'],
  hummus: ['#ecc98a', '#dcb067', 'dollop', 'cream'],
  tahini: ['#ecd2a0', '#dcb97a', 'thread', 'smooth'],
  peanut: ['#b9742f', '#d39048', 'thread', 'smooth'],
  pesto: ['#4f7f1e', '#7da63a', 'thread', 'sauce'],
  ketjap: ['#3a1a0e', '#54281a', 'thread', 'sauce'],
  sambal: ['#c0260c', '#dc4114', 'dollop', 'sauce'],
  ketchup: ['#c4240e', '#d93a1c', 'thread', 'sauce'],
  mustard: ['#d9a11c', '#ecc04a', 'thread', 'sauce'],
  honey: ['#e79a1a', '#f0b040', 'thread', 'smooth'],
};

/** Dutch stem by which the steps name a food. */
export const stems: Partial<Record<Food, string>> = {
  beef: 'gehakt|vlees',
  steak: 'biefstuk|vlees',
  stewbeef: 'sukade|vlees',
  chicken: 'kip',
  chickenmeat: 'kip|dij',
  turkey: 'kalkoen',
  porkfillet: 'varkenshaas|haas|vlees',
  porkchop: 'karbonade|vlees',
  porkfilletlap: 'lapjes|vlees|varkens',
  bacon: 'spek',
  ham: 'ham',
  salmon: 'zalm|vis',
  cod: 'kabeljauw|vis',
  tilapia: 'tilapia|vis',
  mackerel: 'makreel|vis',
  tofu: 'tofu',
  egg: 'ei(?!wit)|eieren',
  chickpea: 'kikkererwten',
  potato: 'aardappel',
  sweetpotato: 'zoete aardappel',
  onion: 'ui\\b|uien',
  carrot: 'wortel',
  pepper: 'paprika',
  tomato: 'tomat|tomaat',
  zucchini: 'courgette',
  cucumber: 'komkommer',
  greenbean: 'sperzie|boontjes|bonen',
  broccoli: 'broccoli',
  cauliflower: 'bloemkool',
  spinach: 'spinazie',
  kale: 'boerenkool',
  mushroom: 'champignon',
  pumpkin: 'pompoen',
  apple: 'appel(?!moes)',
  pear: 'peer|peren',
  banana: 'bana',
  mango: 'mango',
  avocado: 'avocado',
} as Partial<Record<Food, string>>;
