import type { PhrasePair } from '../../language/english';
import type { Food, Labels } from './labels';
import type { IngredientLine, Recipe, Unit } from './recipe';
import type { AllergenNote, Category, Method, YieldUnit } from './words';

/** A Dutch text with its English twin. */
export type Text = PhrasePair;

/** Amounts by food, in the order in which a cook needs them; each catalogue has its own units. */
export type Amounts = Readonly<Partial<Record<Food, number>>>;

interface WrittenLine extends Omit<IngredientLine, 'name'> {
  name: Text;
}

/** A recipe as it is written: every sentence in both languages, side by side. */
export interface WrittenRecipe
  extends Omit<Recipe, 'name' | 'description' | 'ingredients' | 'steps' | 'tip'> {
  name: Text;
  category: Category;
  description: Text;
  unit: YieldUnit;
  method: Method;
  ingredients: readonly WrittenLine[];
  steps: readonly Text[];
  tip: Text;
  allergens: readonly AllergenNote[];
}

/** Unit and grams per unit of the foods that are not weighed in grams. */
export type Measures = Readonly<Partial<Record<Food, readonly [unit: Unit, grams: number]>>>;

const liquid = ['ml', 1] as const;
/** What is poured; the rest is weighed or counted. */
export const liquids = {
  oliveoil: ['ml', 0.91],
  milk: ['ml', 1.03],
  water: liquid,
  lemon: liquid,
  lime: liquid,
  soysauce: liquid,
  ketjap: liquid,
  coconutmilk: liquid,
  stock: liquid,
  redwine: liquid,
  whitewine: liquid,
  cream: liquid,
} as const satisfies Measures;

export const cloves = { garlic: ['teentjes', 3] } as const satisfies Measures;

/** The ingredient lines of a catalogue with its own words and units. */
export const lines =
  (labels: Labels, measures: Measures) =>
  (amounts: Amounts): WrittenLine[] =>
    (Object.entries(amounts) as [Food, number][]).map(([food, amount]) => {
      const name = labels[food];
      if (!name) throw new Error(`Onbekend ingrediënt: ${food}`);
      const [unit, gramsPerUnit] = measures[food] ?? ['g', 1];
      return { amount, unit, name, food, gramsPerUnit };
    });

/** Lines that name the grams of a unit only where it can't be known otherwise. */
export const plainLines = (written: readonly WrittenLine[]): WrittenLine[] =>
  written.map(({ gramsPerUnit, ...line }) =>
    line.unit === 'g' || line.unit === 'ml' ? line : { ...line, gramsPerUnit },
  );

export const slug = (english: string): string =>
  english
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

export const dutch = (written: WrittenRecipe): Recipe => ({
  ...written,
  name: written.name[0],
  description: written.description[0],
  ingredients: written.ingredients.map((line) => ({ ...line, name: line.name[0] })),
  steps: written.steps.map(([text]) => text),
  tip: written.tip[0],
});

/** Every text of a recipe with its twin. */
export const phrasesOf = (written: WrittenRecipe): Text[] => [
  ...written.ingredients.map(({ name }) => name),
  written.name,
  written.description,
  ...written.steps,
  written.tip,
];
