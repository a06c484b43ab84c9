/*
 * Turns a fixed table of everyday foods into products for the diary. The table holds names,
 * category, portion and extra search words; the nutrient values, the source number and any note of
 * its own come from PelaFoods, looked up by the key of the row. everydayFoods walks the shelves
 * from top to bottom and everydayFood builds one product per row, so the order of the table is the
 * order of the list. No list is kept between calls: a second call builds the products again.
 */
import { type NutrientSet, PelaDiaryCore } from '../diary/diary-core';
import { PelaFoods } from './ingredients';
import type { AppCategory, BuiltInProduct } from './product';
import { usdaFoodPage } from './sources';

/**
 * The place in the tuple gives a field its meaning, so a new field has to go before aliases, which
 * takes whatever is left, possibly nothing. portion counts in the unit of the product: grams, but
 * millilitres for milk, so its 200 is a glass of 200 ml.
 */
type Row = readonly [
  key: string,
  name: string,
  nameEn: string,
  portion: number,
  portionName: string,
  ...aliases: string[],
];

/**
 * A category may come back: 'Zuivel & ontbijt' stands here twice, which puts oats after hot
 * chocolate instead of right after whey. The tests expect these rows as the first 41 products. A
 * key becomes part of the id, so it must be unique over all shelves, and the tests accept only the
 * letters a to z in it.
 */
const shelves: readonly (readonly [AppCategory, readonly Row[]])[] = [
  [
    'Fruit',
    [
      ['banana', 'Banaan', 'Banana', 118, 'stuk', 'bananen'],
      ['strawberry', 'Aardbei', 'Strawberry', 12, 'stuk', 'aardbeien'],
      ['apple', 'Appel', 'Apple', 150, 'stuk', 'appels', 'appelen'],
      ['pear', 'Peer', 'Pear', 170, 'stuk', 'peren'],
      ['orange', 'Sinaasappel', 'Orange', 130, 'stuk', 'sinaasappels'],
      ['kiwi', 'Kiwi', 'Kiwi', 75, 'stuk', 'kiwis'],
      ['blueberry', 'Blauwe bessen', 'Blueberries', 50, 'handje', 'bosbes', 'bosbessen'],
      ['raspberry', 'Frambozen', 'Raspberries', 50, 'handje'],
      ['mango', 'Mango', 'Mango', 100, 'portie'],
      ['date', 'Medjooldadel', 'Medjool date', 24, 'stuk'],
      ['raisin', 'Rozijnen', 'Raisins', 25, 'handje'],
    ],
  ],
  [
    'Brood & beleg',
    [
      ['bread', 'Volkorenbrood', 'Wholegrain bread', 35, 'snee', 'boterham', 'boterhammen'],
      ['pita', 'Volkoren pitabrood', 'Wholegrain pitta', 60, 'stuk'],
      ['wrap', 'Volkoren wrap', 'Wholegrain wrap', 40, 'stuk'],
      ['peanut', 'Pindakaas', 'Peanut butter', 15, 'boterhambeleg', 'pindakaas'],
      ['almondbutter', 'Amandelpasta', 'Almond butter', 15, 'boterhambeleg'],
      ['cheese', '30+ kaas', 'Reduced-fat cheese', 20, 'plak'],
      ['creamcheese', 'Roomkaas naturel', 'Plain cream cheese', 20, 'boterhambeleg'],
      ['cottage', 'Cottagecheese', 'Cottage cheese', 30, 'boterhambeleg'],
      ['hummus', 'Hummus', 'Hummus', 20, 'boterhambeleg'],
      ['jam', 'Jam', 'Jam', 15, 'boterhambeleg'],
      [
        'hazelspread',
        'Chocolade-hazelnootpasta',
        'Chocolate hazelnut spread',
        15,
        'boterhambeleg',
        'chocopasta',
        'nutella',
      ],
      ['butter', 'Roomboter ongezouten', 'Unsalted butter', 5, 'boterhambeleg'],
      [
        'spread',
        'Halvarine (circa 37% vet)',
        'Reduced-fat spread (about 37% fat)',
        5,
        'boterhambeleg',
      ],
      ['honey', 'Honing', 'Honey', 7, 'theelepel'],
      ['tuna', 'Tonijn op water, uitgelekt', 'Tuna in water, drained', 30, 'boterhambeleg'],
    ],
  ],
  [
    'Zuivel & ontbijt',
    [
      ['greek', 'Magere Griekse yoghurt', 'Fat-free Greek yoghurt', 150, 'schaaltje'],
      ['yoghurt', 'Naturel yoghurt', 'Plain yoghurt', 150, 'schaaltje'],
      ['quark', 'Magere kwark', 'Low-fat quark', 150, 'schaaltje'],
      ['milk', 'Halfvolle melk', 'Semi-skimmed milk', 200, 'glas', 'melk halfvol'],
      [
        'whey',
        'Wei-eiwitpoeder (whey)',
        'Whey protein powder',
        30,
        'schep',
        'eiwitshake',
        'proteïneshake',
        'eiwitpoeder',
        'proteïnepoeder',
        'protein shake',
        'shake',
        'whey',
      ],
    ],
  ],
  [
    'Dranken',
    [
      [
        'hotchocolate',
        'Warme chocolademelk',
        'Hot chocolate',
        250,
        'mok',
        'chocolademelk',
        'chocomel',
        'cacao',
        'hot chocolate',
      ],
    ],
  ],
  ['Zuivel & ontbijt', [['oat', 'Havermout droog', 'Rolled oats, dry', 40, 'portie']]],
  [
    'Noten & zaden',
    [
      ['walnut', 'Walnoten ongezouten', 'Unsalted walnuts', 25, 'handje'],
      ['almond', 'Amandelen ongezouten', 'Unsalted almonds', 25, 'handje'],
      ['cashew', 'Cashewnoten ongezouten', 'Unsalted cashews', 25, 'handje'],
    ],
  ],
  [
    'Snacks & zoet',
    [['chocolate', 'Pure chocolade (70–85%)', 'Dark chocolate (70–85%)', 10, 'blokje']],
  ],
  [
    'Groente',
    [
      ['carrot', 'Wortel', 'Carrot', 80, 'stuk'],
      ['cucumber', 'Komkommer', 'Cucumber', 100, 'portie'],
      ['tomato', 'Tomaat', 'Tomato', 100, 'stuk'],
      ['pepper', 'Paprika', 'Bell pepper', 150, 'stuk'],
    ],
  ],
];

/** Milk is poured, while its profile is weighed: 100 ml weighs 103 g. */
const gramsPer100Ml = (values: NutrientSet): NutrientSet => PelaDiaryCore.scale(values, 1.03);

/**
 * Joins a row with its nutrient profile. The banana row, for example, gives the id food-banana,
 * the unit g, a portion of 118 and the alias bananen, while the values come from PelaFoods.banana.
 */
function everydayFood(category: AppCategory, row: Row): BuiltInProduct {
  const [key, name, nameEn, portion, portionName, ...aliases] = row;
  // The exclamation mark only quiets the type checker. For a key that PelaFoods lacks, profile is
  // undefined and reading per100 below throws, so not one product of the list is returned.
  const profile = PelaFoods[key]!;
  // Portion and values must share a unit, so the values of milk become per 100 ml: 50 kcal per 100
  // g turns into 50 × 1.03 = 51.5. Hot chocolate comes in a mug too, but stays in grams.
  const isPoured = key === 'milk';
  return {
    id: `food-${key}`,
    name,
    nameEn,
    category,
    unit: isPoured ? 'ml' : 'g',
    per100: isPoured ? gramsPer100Ml(profile.per100) : PelaDiaryCore.scale(profile.per100, 1),
    portion,
    portionName,
    aliases,
    ...(profile.fdc ? { sourceURL: usdaFoodPage(profile.fdc) } : {}),
    note: profile.note ?? 'Generieke voedingswaarde; merken kunnen verschillen.',
  };
}

/** The foods that most people log most days, on top of the product list. */
export const everydayFoods = (): BuiltInProduct[] =>
  shelves.flatMap(([category, rows]) => rows.map((row) => everydayFood(category, row)));
