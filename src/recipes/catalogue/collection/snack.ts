import { type Food, foodLabels } from '../labels';
import type { Category, Method } from '../words';
import type { Amounts, Text, WrittenRecipe } from '../writing';
import { entry } from './entry';

interface Family {
  category: Category;
  method: Method;
  yield: number;
  time: readonly [active: number, wait: number];
  /** Places of the two ingredients that the description names. */
  features: readonly [number, number];
}

const cake = { category: 'Zoet', method: 'Oven', features: [0, 1] } as const;
const pancake = { method: 'Pan', yield: 4, time: [25, 0], features: [3, 4] } as const;
const fresh = { category: 'Fris', method: 'Zonder oven', yield: 2, features: [1, 2] } as const;
const savoury = { category: 'Hartig', method: 'Zonder oven', yield: 2, time: [10, 0] } as const;

const families = {
  loaf: { ...cake, yield: 10, time: [25, 60] },
  traycake: { ...cake, yield: 10, time: [25, 45] },
  brownie: { ...cake, yield: 10, time: [25, 45] },
  beanbrownie: { ...cake, yield: 10, time: [25, 45] },
  muffin: { ...cake, yield: 8, time: [25, 37] },
  cookie: { ...cake, yield: 8, time: [25, 37] },
  bar: { ...cake, yield: 8, time: [25, 37] },
  pancake: { ...pancake, category: 'Zoet' },
  savourypancake: { ...pancake, category: 'Hartig' },
  eggmuffin: { category: 'Hartig', method: 'Oven', yield: 6, time: [20, 30], features: [2, 3] },
  dip: { ...savoury, features: [0, 3] },
  toast: { ...savoury, features: [1, 2] },
  bowl: { ...fresh, time: [10, 0] },
  cottagebowl: { ...fresh, time: [10, 0] },
  warmbowl: { ...fresh, time: [15, 0] },
  warmcottage: { ...fresh, time: [15, 0] },
  frozen: { category: 'Fris', method: 'Vriezer', yield: 6, time: [10, 240], features: [1, 2] },
} as const satisfies Record<string, Family>;

export type SnackFamily = keyof typeof families;

interface Snack {
  name: Text;
  /** Grams, pieces of egg, millilitres of juice; in the order of the family. */
  ingredients: Amounts;
  steps: readonly Text[];
  /** For a dip or toast of which something is cooked first. */
  time?: readonly [active: number, wait: number];
}

/** A label inside a sentence: the state in which a food is weighed goes between brackets. */
const inText = (label: Text): Text =>
  label.map((text) => text.replace(/, (.+)$/, ' ($1)')) as [string, string];

/** A snack of the collection. */
export function snack(family: SnackFamily, dish: Snack): WrittenRecipe {
  const { features, time, ...rest } = families[family];
  const foods = Object.keys(dish.ingredients) as Food[];
  // An egg muffin without a fourth ingredient names its cottage cheese.
  const places = foods.length > features[1] ? features : [features[0], 1];
  const [one, two] = places.map((place) => inText(foodLabels[foods[place]!])) as [Text, Text];
  return entry({
    ...rest,
    name: dish.name,
    type: 'snacks',
    visual: family,
    time: dish.time ?? time,
    ingredients: dish.ingredients,
    steps: dish.steps,
    description: [
      `${dish.name[0]}. ${rest.yield} afgemeten porties, met ${one[0]} en ${two[0]}.`,
      `${dish.name[1]}. ${rest.yield} measured portions, with ${one[1]} and ${two[1]}.`,
    ],
  });
}
