/*
 * Turns a dish given as amounts per food into a full written recipe. The same amounts feed two
 * paths: one makes the ingredient lines, the other derives the allergen notes, so the two can't
 * drift apart. The English name supplies both the id and the separate English name field. The
 * short food labels made here serve the descriptions that the caller composes before it hands the
 * dish over.
 */
import { type Food, foodLabels } from '../labels';
import type { AllergenNote } from '../words';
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

/**
 * The olive oil and egg entries stand after the spreads, so they win over an entry with the same
 * key in either of them.
 */
const toLines = lines(foodLabels, {
  ...liquids,
  ...cloves,
  oliveoil: ['g', 1],
  egg: ['stuks', 50],
});

/**
 * Foods per note, separated by spaces and spelled as the keys of the amounts. The compiler sees
 * plain text here, so a new food that carries an allergen has to be added by hand.
 */
const foodsOf: Readonly<Partial<Record<AllergenNote, string>>> = {
  'Boekweit; vaak ook tarwe': 'soba',
  Ei: 'egg',
  'Gluten (tarwe)': 'bread bulgur couscous flour pasta pita wrap',
  'Haver (controleer gluten)': 'oat',
  Melk: 'cheese cottage feta greek pesto quark ricotta yoghurt',
  Noten: 'almond cashew hazel pistachio walnut',
  Pinda: 'peanut',
  Sesam: 'hummus sesame tahini',
  Soja: 'edamame tofu',
  Vis: 'cod salmon tuna',
};
/**
 * Only the presence of a key counts, not its amount. Beef, pasta, zucchini, tomatocan and ricotta
 * give 'Gluten (tarwe)' and 'Melk', in the order of the table above; a dish without a listed food
 * gives an empty list.
 */
const notesOf = (amounts: Amounts): AllergenNote[] =>
  (Object.keys(foodsOf) as AllergenNote[]).filter((note) =>
    foodsOf[note]!.split(' ').some((food) => food in amounts),
  );

const tip: Text = [
  'De tijden zijn inclusief wassen en snijden. Kook je voor meer mensen, reken dan op een extra ronde in de pan of de oven.',
  'The times include washing and cutting. If you cook for more people, count on an extra batch in the pan or the oven.',
];

/** Label of a food without the state in which it is weighed. */
export const foodName = (food: Food): Text => {
  const [dutch, english] = foodLabels[food];
  // These four foods get a fixed name instead of the part of their label before the comma.
  if (food === 'tomatocan') return ['tomatenblokjes', 'chopped tomatoes'];
  if (food === 'cheese') return ['geraspte kaas', 'grated cheese'];
  if (food === 'peas') return ['doperwten', 'peas'];
  if (food === 'edamame') return ['edamame', 'edamame'];
  // A label without a comma comes back whole, as split then gives one part; that is also why the
  // first part is never undefined.
  return [dutch.split(',')[0]!, english.split(',')[0]!];
};

type Entry = Pick<
  WrittenRecipe,
  'name' | 'type' | 'category' | 'method' | 'visual' | 'yield' | 'steps' | 'description'
> & { time: readonly [active: number, wait: number]; ingredients: Amounts };

/**
 * The id follows the English name, so rewording that name changes the id, and two dishes of one
 * type need different English names. A time of [30, 25] becomes 30 active and 25 wait.
 */
export const entry = ({ time, ingredients, ...rest }: Entry): WrittenRecipe => ({
  ...rest,
  id: `${rest.type === 'meals' ? 'meal' : 'snack'}-collection-${slug(rest.name[1])}`,
  nameEn: rest.name[1],
  art: 'custom',
  unit: rest.type === 'meals' ? 'porties' : 'stukken / porties',
  active: time[0],
  wait: time[1],
  ingredients: plainLines(toLines(ingredients)),
  tip,
  allergens: notesOf(ingredients),
  source: null,
});
