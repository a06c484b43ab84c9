import table from './national.generated.json';
import type { AppCategory, BuiltInProduct } from './product';
import { nationalTableSite } from './sources';

/** A food of the national table: always the same fifteen fields. */
export type NationalProduct = BuiltInProduct &
  Required<
    Pick<
      BuiltInProduct,
      | 'source'
      | 'nevo'
      | 'sourceGroup'
      | 'sourceGroupEn'
      | 'sourceSodiumMg'
      | 'sourceNote'
      | 'sourceURL'
      | 'note'
    >
  >;

type Row = readonly [
  code: number,
  name: string,
  nameEn: string,
  synonym: string,
  group: number,
  remark: string,
  sodiumMg: number | null,
  kcal: number,
  protein: number | null,
  carbs: number | null,
  sugars: number | null,
  fat: number | null,
  saturated: number | null,
  fiber: number | null,
  /** Search words of the product list beside the synonym. */
  ...words: string[],
];

/** Where the search words begin. */
const WORDS = 14;

const categories: Readonly<Record<string, AppCategory>> = {
  'Aardappelen en knolgewassen': 'Rijst, pasta & aardappel',
  'Graanproducten en meelsoorten': 'Rijst, pasta & aardappel',
  Groente: 'Groente',
  Fruit: 'Fruit',
  Eieren: 'Vlees, vis & ei',
  'Vlees en gevogelte': 'Vlees, vis & ei',
  'Vis, schaal- en schelpdieren': 'Vlees, vis & ei',
  Peulvruchten: 'Plantaardig',
  'Hartige snacks en zoutjes': 'Snacks & zoet',
  'Kruiden en specerijen': 'Sauzen & smaakmakers',
  'Noten en zaden': 'Noten & zaden',
  Brood: 'Brood & beleg',
  'Gebak en koek': 'Snacks & zoet',
  'Melk en melkproducten': 'Zuivel & ontbijt',
  'Vleesvervangers en zuivelvervangers': 'Plantaardig',
  Kaas: 'Brood & beleg',
  'Vetten en oliën': 'Sauzen & smaakmakers',
  Vleeswaren: 'Brood & beleg',
  'Samengestelde gerechten': 'Soepen & gerechten',
  'Suiker, snoep, zoet beleg en zoete sauzen': 'Snacks & zoet',
  'Alcoholische dranken': 'Dranken',
  'Niet-alcoholische dranken': 'Dranken',
  'Hartige sauzen': 'Sauzen & smaakmakers',
  Diversen: 'Overig',
  'Hartig broodbeleg': 'Brood & beleg',
  Soepen: 'Soepen & gerechten',
};

const note =
  'NEVO-online versie 2025/9.0, RIVM, Bilthoven. Zout berekend uit natrium × 2,5. Weeg in de toestand die in de naam staat.';

const groups = table.groups as [dutch: string, english: string][];

function product(row: Row): NationalProduct {
  const code = row[0];
  const sodiumMg = row[6];
  const [sourceGroup, sourceGroupEn] = groups[row[4]]!;
  return {
    id: `food-nevo-${code}`,
    name: row[1],
    nameEn: row[2],
    category: categories[sourceGroup]!,
    unit: 'g',
    per100: {
      kcal: row[7],
      protein: row[8],
      carbs: row[9],
      sugars: row[10],
      fat: row[11],
      saturated: row[12],
      fiber: row[13],
      salt: sodiumMg === null ? null : (sodiumMg * 2.5) / 1000,
    },
    aliases: [row[3]],
    source: 'nevo',
    nevo: String(code),
    sourceGroup,
    sourceGroupEn,
    sourceSodiumMg: sodiumMg,
    sourceNote: row[5],
    sourceURL: nationalTableSite,
    note,
  };
}

const rows = table.rows as unknown as readonly Row[];

/** The Dutch national food composition table as published, by ascending code. */
export const nationalFoods = (): NationalProduct[] => rows.map(product);

/** English names that the table leaves in Dutch, or with Dutch decimals, in its own way of naming. */
const englishNames: Readonly<Record<number, string>> = {
  400: 'Soft drink w sugar wo caffeine',
  1516: 'Sauce based on vegetable stock/milk prepared wo fat',
  1519: 'Beer alcohol free <0.1 vol%',
  1520: 'Beer low alcohol 0.1–1.2 vol%',
  1618: 'Dab/lemon sole prepared in microwave oven no ingredients added',
  1625: 'Conger eel prepared in microwave oven no ingredients added',
  2765: 'Pangasius prepared in microwave oven no ingredients added',
  5397: 'Noodles instant unprepared',
  5498: 'Serundeng',
};

/** Slips of the pen in its English. */
const slips: Readonly<Record<string, string>> = {
  Abricots: 'Apricots',
  bolgonese: 'bolognese',
  Brussel: 'Brussels',
  Casserol: 'Casserole',
  cheewy: 'chewy',
  iodin: 'iodine',
  Manderins: 'Mandarins',
  margarin: 'margarine',
  omelet: 'omelette',
  pasteurized: 'pasteurised',
  Piccalilly: 'Piccalilli',
  Porrdige: 'Porridge',
  preprared: 'prepared',
  redcurrent: 'redcurrant',
  sweetend: 'sweetened',
  sweetner: 'sweetener',
  thickend: 'thickened',
  vitamines: 'vitamins',
  wholemael: 'wholemeal',
  Yogurt: 'Yoghurt',
};
const slip = new RegExp(`\\b(${Object.keys(slips).join('|')})\\b`, 'g');

/**
 * The same foods as the product list has them: with the words that people type, and hidden where an
 * everyday or generic food has their name. Both are worked out by the generator of the data.
 */
export function listedFoods(national: readonly NationalProduct[]): BuiltInProduct[] {
  const hidden = new Set<number>(table.hidden);
  return national.map((food, index) => {
    const row = rows[index]!;
    const words = row.slice(WORDS) as string[];
    const aliases = row[3] ? [row[3], ...words] : words;
    const nameEn = englishNames[row[0]] ?? food.nameEn.replace(slip, (word) => slips[word]!);
    const listed = { ...food, nameEn, aliases };
    return hidden.has(row[0]) ? { ...listed, hidden: true } : listed;
  });
}
