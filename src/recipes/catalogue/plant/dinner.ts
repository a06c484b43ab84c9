/*
 * Builds vegan dinner records from a family and a dish. The family supplies the method, visual,
 * times and description, so its dishes differ only in name, ingredients and steps. The ingredient
 * keys do triple work: `toLines` turns them into lines, `tipFor` picks advice by them, and `notes`
 * gives the allergens. A key must therefore be spelled the same in all these tables.
 */
import { foodLabels } from '../labels';
import type { AllergenNote, Method } from '../words';
import {
  type Amounts,
  cloves,
  lines,
  liquids,
  plainLines,
  slug,
  type Text,
  type WrittenRecipe,
} from '../writing';

/** What the dishes of one family share. */
const families = {
  tray: {
    method: 'Oven',
    visual: 'tray',
    time: [25, 30],
    about: [
      'Geroosterde groenten van één bakplaat, met een stevige basis en een volle smaakmaker.',
      'Vegetables roasted on one tray, with a hearty base and a full-flavoured finish.',
    ],
  },
  stew: {
    method: 'Stoofpan',
    visual: 'stew',
    time: [25, 20],
    about: [
      'Een zachte tomatenstoof vol groente en peulvruchten, gekruid en zonder haast gegaard.',
      'A gentle tomato stew full of vegetables and pulses, well seasoned and never rushed.',
    ],
  },
  salad: {
    method: 'Salade',
    visual: 'bowl',
    time: [25, 10],
    about: [
      'Een lauwwarme maaltijdsalade met een frisse dressing, waar je genoeg aan hebt.',
      'A warm main-course salad with a fresh dressing and plenty to fill you up.',
    ],
  },
  stuffed: {
    method: 'Oven',
    visual: 'stuffed',
    time: [30, 35],
    about: [
      'Paprika’s uit de oven met een kruidige vulling, gegaard in een bodem van tomaat.',
      'Peppers from the oven with a savoury filling, cooked on a bed of tomato.',
    ],
  },
  pan: {
    method: 'Koekenpan',
    visual: 'bowl',
    time: [25, 20],
    about: [
      'Een snelle schotel uit de koekenpan, met beetgare groenten en een frisse afmaker.',
      'A quick dish from the frying pan, with tender-crisp vegetables and a fresh finish.',
    ],
  },
  soup: {
    method: 'Soeppan',
    visual: 'soup',
    time: [25, 20],
    about: [
      'Een goedgevulde maaltijdsoep op basis van tomaat, met peulvruchten en veel groente.',
      'A filling tomato-based soup with pulses and plenty of vegetables.',
    ],
  },
  mash: {
    method: 'Kookpan',
    visual: 'bowl',
    time: [25, 20],
    about: [
      'Grove stamppot met veel groente, warme peulvruchten en iets knapperigs of fris erbij.',
      'A coarse mash with plenty of vegetables, warm pulses and something crisp or fresh.',
    ],
  },
  rice: {
    method: 'Wok',
    visual: 'bowl',
    time: [25, 20],
    about: [
      'Gebakken rijst uit de wok, met knapperige groenten en een nootachtige smaak.',
      'Fried rice from the wok, with crisp vegetables and a nutty flavour.',
    ],
  },
} as const satisfies Record<
  string,
  { method: Method; visual: string; time: readonly [number, number]; about: Text }
>;

interface Dinner {
  /**
   * Dutch first, then English. The recipe id is made from the English name, and pictures are
   * looked up by id, so changing that name also cuts the link to the picture.
   */
  name: Text;
  /** Everything in grams, but cloves of garlic and millilitres of water and juice. */
  ingredients: Amounts;
  steps: readonly Text[];
}

/**
 * Olive oil is weighed in these dishes. Its entry has to follow the spreads, or one for the same
 * key in them would replace it.
 */
const toLines = lines(foodLabels, { ...liquids, ...cloves, oliveoil: ['g', 1] });

/**
 * Looked up by exact ingredient key. A food that is not listed adds no allergen and raises no
 * error, so a new ingredient that contains one needs its own entry here.
 */
const notes: Readonly<Record<string, AllergenNote>> = {
  pasta: 'Gluten (tarwe)',
  bulgur: 'Gluten (tarwe)',
  couscous: 'Gluten (tarwe)',
  tofu: 'Soja',
  edamame: 'Soja',
  tahini: 'Sesam',
  sesame: 'Sesam',
  walnut: 'Noten',
  almond: 'Noten',
  peanut: 'Pinda',
};

/**
 * The order here is the order of the sentences in the tip. An entry without `of` goes with every
 * dish.
 */
const tips: readonly { of?: readonly string[]; text: Text }[] = [
  {
    of: ['chickpea', 'kidney', 'lentil', 'whitebean'],
    text: ['Spoel peulvruchten uit blik goed af.', 'Rinse tinned pulses well.'],
  },
  { of: ['pasta'], text: ['Kies pasta zonder ei.', 'Choose pasta without egg.'] },
  {
    text: [
      'Lees op het etiket welke sporen een product kan bevatten. Zet restjes snel in de koelkast; afgedekt blijven ze daar 2 dagen goed. Warm ze door en door heet op.',
      'Check the labels for traces of allergens. Put leftovers in the refrigerator soon; covered, they keep there for 2 days. Reheat them until piping hot.',
    ],
  },
];

/** Only what this dish asks for. */
function tipFor(ingredients: Amounts): Text {
  // One matching food is enough, and only the key counts, not the amount. A dish with chickpea and
  // pasta gets all three texts; one with neither, nor another listed pulse, gets just the last.
  const texts = tips.filter(({ of }) => !of || of.some((food) => food in ingredients));
  // Both languages are joined from the same filtered list, so the Dutch and English tips hold the
  // same advice in the same order.
  const inLanguage = (index: 0 | 1) => texts.map(({ text }) => text[index]).join(' ');
  return [inLanguage(0), inLanguage(1)];
}

/** A vegan dinner for two, after its family. */
export function dinner(family: keyof typeof families, dish: Dinner): WrittenRecipe {
  // Allergens, further down, follow the order of the ingredients, each once: pasta, tofu, edamame
  // and walnut give `Gluten (tarwe)`, `Soja` and `Noten`.
  const { method, visual, time, about } = families[family];
  return {
    id: `meal-plant-${slug(dish.name[1])}`,
    name: dish.name,
    nameEn: dish.name[1],
    type: 'meals',
    category: 'Vegan',
    art: 'custom',
    visual,
    unit: 'porties',
    yield: 2,
    active: time[0],
    wait: time[1],
    method,
    ingredients: plainLines(toLines(dish.ingredients)),
    steps: dish.steps,
    tip: tipFor(dish.ingredients),
    allergens: [...new Set(Object.keys(dish.ingredients).flatMap((food) => notes[food] ?? []))],
    source: 'plant-inspiration',
    reviewStatus: 'reviewed',
    description: about,
  };
}
