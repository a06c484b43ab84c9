// Writes the food data of the application from the published tables in foods-tables:
//
//     npx tsx scripts/foods/make.ts [portions.csv]
//
// The file is the national portion table, which is not here: the foods that it knows get its measures.

import { readFileSync, writeFileSync } from 'node:fs';
import type { CatalogProduct } from '../../src/nutrition/foods/catalog';
import type { IngredientProfile } from '../../src/nutrition/foods/ingredients';
import type { AppCategory } from '../../src/nutrition/foods/product';
import { usdaFoodPage } from '../../src/nutrition/foods/sources';
import { addedWords, nameKey } from './aliases';
import { type Choice, genericFoods, type Shelf } from './generic';
import { type Bilingual, ingredientSources, type ProfileSource } from './ingredients';
import { measureNames, portionTable, readPortionRows } from './portions';
import {
  type NationalFood,
  readNational,
  readSource,
  readUsda,
  tidy,
  type UsdaFood,
} from './sources';

/**
 * Both tables become maps that the rest of the script shares. Foods of usdaFoods are looked up by
 * their fdc number, those of nationalFoods by the key that an ingredient source gives.
 */
const usdaFoods = readUsda(readSource('usda-sr.csv'));
const nationalFoods = readNational(readSource('nevo-2025-9.0.csv'));

/**
 * Turns a missing key into an error that names it. The lookups all run while the catalog and the
 * ingredients are built, before the first write, so a wrong key stops the run with the generated
 * files untouched.
 */
function found<Key, Food>(foods: Map<Key, Food>, key: Key): Food {
  const food = foods.get(key);
  if (!food) throw new Error(`The source has no food ${key}`);
  return food;
}

// --- generic foods

const nutrients = [
  'kcal',
  'protein',
  'carbs',
  'sugars',
  'fat',
  'saturated',
  'fiber',
  'salt',
] as const;

const GENERIC = 'Generiek product; merk en bereiding kunnen verschillen.';
const WEIGH = 'Weeg in de toestand die in de naam staat. Voeg extra olie of saus apart toe.';
const VOLUME = 'Milliliters zijn benaderd met het volume en gewicht uit de bron.';
const weighedInState: readonly AppCategory[] = [
  'Groente',
  'Rijst, pasta & aardappel',
  'Vlees, vis & ei',
];

/** Measures of the source that are a volume, the most exact first. */
const volumes: readonly (readonly [name: string, ml: number])[] = [
  ['fl oz', 29.5735295625],
  ['cup', 236.5882365],
  ['fl oz (approximate weight, 1 serving)', 29.5735295625],
];

/**
 * Tries the names in the order of the list above and takes the first that the food has, by exact
 * name. The amount counts: a measure of 8 fl oz is 8 × 29.57, about 236.6 ml, and the grams belong
 * to those 8 together.
 */
function volumeOf(food: UsdaFood) {
  for (const [name, ml] of volumes) {
    const measure = food.measures.find((candidate) => candidate.name === name);
    if (!measure) continue;
    const { amount, grams } = measure;
    return { sourceMeasure: name, amount, grams, ml: amount * ml };
  }
  throw new Error(`${food.fdc} has no measure of volume`);
}

/**
 * Works from values per 100 g. For a shelf in ml it multiplies each by grams / ml, so with 248 g
 * in 236.6 ml a value of 50 becomes about 52.4 per 100 ml. A food of such a shelf without a volume
 * measure stops the run.
 */
function genericFood({ category, unit = 'g' }: Shelf, choice: Choice): CatalogProduct {
  const [fdc, name, portion, portionName, ...aliases] = choice;
  const food = found(usdaFoods, fdc);
  const volumeConversion = unit === 'ml' ? volumeOf(food) : undefined;
  // The copy matters: the ingredient profiles below read per100 from the same source food, and
  // scaling it in place would change their values per 100 g.
  const per100 = { ...food.per100 };
  if (volumeConversion) {
    const { grams, ml } = volumeConversion;
    for (const key of nutrients) {
      const value = per100[key];
      // An unknown nutrient stays null, where multiplying it would give 0.
      if (value !== null) per100[key] = tidy((value * grams) / ml);
    }
  }
  // The volume note goes before the weighing note, whatever the category. Without either, the trim
  // below removes the space left after the general note.
  const advice = volumeConversion ? VOLUME : weighedInState.includes(category) ? WEIGH : '';
  return {
    id: `food-usda-${fdc}`,
    name,
    category,
    portion,
    portionName,
    unit,
    aliases,
    per100,
    note: `${GENERIC} ${advice}`.trim(),
    fdc,
    sourceDescription: food.description,
    sourceURL: usdaFoodPage(fdc),
    ...(volumeConversion && { volumeConversion }),
  };
}

const catalog = genericFoods.flatMap((shelf) =>
  shelf.foods.map((choice) => genericFood(shelf, choice)),
);

// --- ingredient profiles, with the English twins of their notes

const notes: Bilingual[] = [];

/**
 * Records the pair for the English file written below and returns an object to spread, so that a
 * profile without a note has no note key at all.
 */
function noted(note: Bilingual | undefined): { note?: string } {
  if (!note) return {};
  notes.push(note);
  return { note: note[0] };
}

function profile(source: ProfileSource): IngredientProfile {
  if ('own' in source) {
    // The own values carry no names and are matched by position, kcal first and salt last. Another
    // order of nutrients would put them under the wrong names.
    const per100 = Object.fromEntries(nutrients.map((key, index) => [key, source.own[index]!]));
    return {
      fdc: null,
      description: source.description,
      per100: per100 as IngredientProfile['per100'],
      ...noted(source.note),
    };
  }
  if ('usda' in source) {
    const { fdc, description, per100 } = found(usdaFoods, source.usda);
    return { fdc, description, per100, ...noted(source.note) };
  }
  const [dutch, english] = source.name;
  if ('generic' in source) {
    const { fdc, description, per100 } = found(usdaFoods, source.generic);
    // Needs the finished catalog. Only the name comes from the twin; the values come from the
    // source food, so they stay per 100 g even where the twin is counted per 100 ml.
    const twin = catalog.find((product) => product.fdc === fdc);
    if (!twin) throw new Error(`${fdc} is no generic food`);
    const note = [
      `${dutch} (USDA SR Legacy; ${twin.name}).`,
      `${english} (USDA SR Legacy; ${description}).`,
    ] as const;
    return { fdc, nevo: null, description: english, per100, ...noted(note) };
  }
  const { code, name, nameEn, per100 } = found(nationalFoods, source.national);
  // A note of the source itself replaces the composed one.
  const note = source.note ?? [
    `${dutch} (NEVO-online 2025/9.0, RIVM; ${name}).`,
    `${english} (NEVO online 2025/9.0, RIVM; ${nameEn}).`,
  ];
  return { fdc: null, nevo: code, description: english, per100, ...noted(note) };
}

const ingredients = Object.entries(ingredientSources).map(
  ([key, source]) => [key, profile(source)] as const,
);

// --- national table, in columns that the application names again

const groups = [...new Map([...nationalFoods.values()].map((food) => [food.group, food.groupEn]))];

/**
 * A row has no keys, so the reader depends on this order. Salt, the last nutrient, is left out and
 * the row carries sodium instead. The added words vary in number and therefore come last, from
 * index 14 on.
 */
const nationalRow = (food: NationalFood) => [
  food.code,
  food.name,
  food.nameEn,
  food.synonym,
  groups.findIndex(([group]) => group === food.group),
  food.remark,
  food.sodiumMg,
  ...nutrients.slice(0, -1).map((key) => food.per100[key]),
  ...addedWords(food),
];

// --- files, one record a line so that a change of the data reads well

const lines = (items: readonly unknown[]): string =>
  items.map((item) => JSON.stringify(item)).join(',\n');
/**
 * Resolved from the place of this script, so the working directory does not matter. A name passed
 * to write may climb out of the folder, as the one for the English phrases does.
 */
const folder = new URL('../../src/nutrition/foods/', import.meta.url);
const write = (name: string, text: string): void => writeFileSync(new URL(name, folder), text);

const fields = ingredients.map(([key, value]) => `"${key}":${JSON.stringify(value)}`);
write('ingredients.generated.json', `{\n${fields.join(',\n')}\n}\n`);
write('catalog.generated.json', `[\n${lines(catalog)}\n]\n`);

// The application's own modules read the files above, so they are loaded only now.
const { ownFoods } = await import('../../src/nutrition/foods/list');
const taken = new Set(ownFoods().map((food) => nameKey(food.name)));
/**
 * National foods whose name gives the same key as one of the application's own foods. Their codes
 * are listed here, while their rows are still written.
 */
const hidden = [...nationalFoods.values()]
  .filter((food) => taken.has(nameKey(food.name)))
  .map((food) => food.code);
write(
  'national.generated.json',
  `{"groups":${JSON.stringify(groups)},"hidden":${JSON.stringify(hidden)},"rows":[\n${lines([...nationalFoods.values()].map(nationalRow))}\n]}\n`,
);

// A diary line keeps the Dutch name of its measure, so those need their twins as well.
const phrases = [...notes, ...Object.entries(measureNames)];
write('../../language/english/foods.generated.json', `[\n${lines(phrases)}\n]\n`);

// --- household measures, over the list that the application itself builds of the files above

const national = await import('../../src/nutrition/foods/national');
/**
 * The order counts: the portion table lists its profiles by the position of the product in this
 * array.
 */
const products = [...ownFoods(), ...national.listedFoods(national.nationalFoods())];
const portionFile = process.argv[2];
/**
 * Without a file there are no rows, and the measures come from the built-in rules alone.
 */
const portionRows = portionFile ? readPortionRows(readFileSync(portionFile, 'utf8')) : [];
const portions = portionTable(products, portionRows);
write(
  'portions.generated.json',
  `{"products":${JSON.stringify(portions.products)},"measures":[\n${lines(portions.measures)}\n],"profiles":[\n${lines(portions.profiles)}\n]}\n`,
);

console.log(
  `${catalog.length} generic foods, ${ingredients.length} ingredients, ${nationalFoods.size} national foods`,
);
