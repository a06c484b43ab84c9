/*
 * Builds the packed table of household measures for a list of products. For each product the rows
 * with its national code are selected, and one of two routes makes its options: national foods
 * combine those rows with the usual measures of their group, own foods start from their own
 * portion. The order of the options is kept, with the usual measure at the front where it is
 * known. Equal options and equal profiles are then stored once and referred to by index. A measure
 * or food that the rules do not cover throws, so a gap stops the build.
 */
import type {
  PackedProfile,
  PortionOption,
  PortionProfile,
  PortionTable,
} from '../../src/nutrition/foods/portion-data';
import type { BuiltInProduct } from '../../src/nutrition/foods/product';
import { beside, CUPS, GLASSES, SPOONS, usual } from './measures';
import { readCsv } from './sources';

/** A row of the national portion table, which links a measure to a food of the national table. */
export interface PortionRow {
  product: string;
  /**
   * Compared with a product's nevo code as exact text, so a different notation of the same number
   * finds nothing.
   */
  code: string;
  food: string;
  /**
   * The wording of the source, which fromRow translates to the application's own name.
   */
  measure: string;
  quantity: string;
  /**
   * Only "ml" is read as a volume; any other text counts as grams.
   */
  unit: string;
  remark: string;
}

/** The seven columns of the table in their order, whatever their headings say. */
export const readPortionRows = (text: string): PortionRow[] =>
  readCsv(text).map((row) => {
    // Cells are taken by position and further columns are ignored. An empty remark is accepted;
    // only a missing seventh cell throws.
    const [product, code, food, measure, quantity, unit, remark] = Object.values(row);
    if (remark === undefined) throw new Error('The portion table has too few columns');
    return {
      product: product!,
      code: code!,
      food: food!,
      measure: measure!,
      quantity: quantity!,
      unit: unit!,
      remark,
    };
  });

/**
 * The limit on options that complete observes when it adds. Lists that measures reads directly are
 * not cut to it.
 */
const MOST = 6;

/** Every measure with its English name. */
export const measureNames: Readonly<Record<string, string>> = {
  '2 afgestreken theelepels': '2 level teaspoons',
  '2 volle theelepels': '2 heaped teaspoons',
  aardappellepel: 'potato spoon',
  'afgestreken theelepel': 'level teaspoon',
  bakje: 'tub',
  beschuitbeleg: 'spread for one rusk',
  bierglas: 'beer glass',
  blaadje: 'leaf',
  blikje: 'can',
  blokje: 'square',
  bol: 'ball',
  bolletje: 'scoop',
  borrelglas: 'shot glass',
  boterhambeleg: 'topping for one slice',
  broodje: 'bread roll',
  dessertlepel: 'dessert spoon',
  'diep bord': 'soup plate',
  'dikke plak': 'thick slice',
  'dikke snee': 'thick slice',
  'dunne plak': 'thin slice',
  'eetlepel geraspt': 'tablespoon, grated',
  eetlepel: 'tablespoon',
  filet: 'fillet',
  flesje: 'bottle',
  glas: 'glass',
  groentelepel: 'vegetable spoon',
  'groot glas': 'large glass',
  'groot stuk': 'large piece',
  'groot wijnglas': 'large wine glass',
  'grote kom': 'large soup bowl',
  'grote kop': 'large cup',
  'grote scheut': 'large splash',
  'halve avocado': 'half avocado',
  'halve grapefruit': 'half grapefruit',
  'halve liter': 'half litre',
  handje: 'handful',
  'klein blokje': 'small cube',
  'klein glas': 'small glass',
  'klein scheutje': 'small splash',
  'klein stuk': 'small piece',
  'klein wijnglas': 'small wine glass',
  'kleine kom': 'small soup bowl',
  'kleine kop': 'small cup',
  'kleine mok': 'small mug',
  knijpzakje: 'pouch',
  kom: 'soup bowl',
  kopje: 'cup',
  likeurglas: 'liqueur glass',
  'middelgrote kop': 'medium cup',
  'mini-broodje': 'mini bread roll',
  'mini-reep': 'mini bar',
  'mini-stuk': 'mini piece',
  mok: 'mug',
  moot: 'steak',
  opscheplepel: 'serving spoon',
  pakje: 'carton',
  'plak met kaasschaaf': 'cheese slice',
  plak: 'slice',
  plakje: 'small slice',
  'portie poeder': 'serving of powder',
  portie: 'serving',
  potje: 'jar',
  reep: 'bar',
  'sap van 1 citroen': 'juice of one lemon',
  sauslepel: 'sauce spoon',
  schaaltje: 'bowl',
  schep: 'scoop',
  scheutje: 'splash',
  schijf: 'slice',
  snee: 'slice of bread',
  soeplepel: 'ladle',
  stengel: 'stalk',
  stokje: 'skewer',
  'hele pizza': 'whole pizza',
  punt: 'slice',
  'stuk / punt': 'slice',
  stuk: 'piece',
  stukje: 'small piece',
  teen: 'clove',
  theelepel: 'teaspoon',
  toastbeleg: 'spread for one toast',
  toef: 'dollop',
  trosje: 'small bunch',
  vel: 'sheet',
  'volle eetlepel': 'heaped tablespoon',
  'volle opscheplepel': 'heaped serving spoon',
  'volle theelepel': 'heaped teaspoon',
  zakje: 'sachet',
  'zelfgesneden snee': 'hand-cut slice',
};

/** Reads "eetlepel 15 g, theelepel 5 g". */
function measures(text: string): PortionOption[] {
  // The name may itself hold spaces and digits, as only the last number and unit are split off: "2
  // volle theelepels 8 g" gives that name and 8. A part in another form leaves the name empty and
  // so ends in the same error as an unknown name.
  return text.split(', ').map((part) => {
    const [, name = '', amount, unit] = /^(.+) ([\d.]+) (g|ml)$/.exec(part) ?? [];
    const nameEn = measureNames[name];
    if (!nameEn) throw new Error(`No English name for the measure "${part}"`);
    return { name, nameEn, amount: Number(amount), unit: unit as 'g' | 'ml' };
  });
}

/**
 * The first pattern of the food's group that fits decides, so narrow patterns must stand before
 * broad ones. Either an unknown group or a name that no pattern fits throws.
 */
function usualMeasures(food: BuiltInProduct): PortionOption[] {
  const rule = usual[food.sourceGroup!]?.find(([name]) => name.test(food.name));
  if (!rule) throw new Error(`No usual measure for "${food.name}"`);
  return measures(rule[1]);
}

/** The portion table's own words for a measure, and what the application calls it. */
const spoken: readonly (readonly [measure: RegExp, name: string, nameEn?: string])[] = [
  [/^stuks mini/, 'mini-stuk'],
  [/^stuks (?:klein|small)/, 'klein stuk'],
  [/^stuks (?:groot|large|extra groot)/, 'groot stuk'],
  [/^stuks/, 'stuk'],
  [/^voor 1 snee \(kaasschaaf\)$/, 'plak met kaasschaaf'],
  [/^voor 1 snee$/, 'boterhambeleg'],
  [/^voor 1 beschuit$/, 'beschuitbeleg'],
  [/^voor 1 toastje$/, 'toastbeleg'],
  [/^(?:voor 1 )?diep bord$/, 'diep bord'],
  [/^(?:voor 1 )?schaaltje$/, 'schaaltje'],
  [/^dessertschaaltje$/, 'schaaltje', 'dessert bowl'],
  [/^eetlepel \(geraspt\)$/, 'eetlepel geraspt'],
  [/^(?:eetlepel opgehoopt|opgehoopte eetlepel)$/, 'volle eetlepel'],
  [/^(?:afgestreken )?eetlepel/, 'eetlepel'],
  [/^theelepel opgehoopt$/, 'volle theelepel'],
  [/^theelepel/, 'theelepel'],
  [/^opscheplepel opgehoopt$/, 'volle opscheplepel'],
  [/^opscheplepel voor soep$/, 'soeplepel'],
  [/^opscheplepel/, 'opscheplepel'],
  [/^dessert\/paplepel$/, 'dessertlepel'],
  [/^(?:glas|limonadeglas)$/, 'glas'],
  [/^longdrinkglas$/, 'groot glas', 'tall glass'],
  [/^kopje$/, 'kopje'],
  [/^beker\/mok klein$/, 'kleine mok'],
  [/^beker\/mok$/, 'mok'],
  [/^soepbord\/soepkop klein$/, 'kleine kom'],
  [/^soepbord\/soepkop middel$/, 'kom'],
  [/^soepbord\/soepkop groot$/, 'grote kom'],
  [/^snee zelf gesneden \(dik\)$/, 'dikke snee'],
  [/^snee zelf gesneden$/, 'zelfgesneden snee'],
  [/^snee$/, 'snee'],
  [/^(?:plak(?:je)? groot|plakje \(diameter 4 cm, dikte 1 cm\))$/, 'dikke plak'],
  [/^plakje klein \(diameter 10 cm\)$/, 'dunne plak'],
  [/^plak/, 'plak'],
  [/^(?:portie|1-persoonsportie)/, 'portie'],
  [/^punt/, 'stuk / punt'],
  [/^broodje\/bolletje mini$/, 'mini-broodje'],
  [/^broodje/, 'broodje'],
  [/^handje/, 'handje'],
  [/^reep/, 'reep'],
  [/^klein scheutje/, 'klein scheutje'],
  [/^grote scheut/, 'grote scheut'],
  [/scheutje/, 'scheutje'],
];

/** On coffee and tea the three vessels are three sizes of cup. */
const cups: Readonly<Record<string, string>> = {
  kopje: 'kleine kop',
  'kleine mok': 'middelgrote kop',
  mok: 'grote kop',
};

/**
 * Powders are left out, so a "kopje" in their rows keeps its name instead of becoming a size of
 * cup.
 */
const isHotDrink = (name: string): boolean => /^(?:Koffie|Thee)/.test(name) && !/poeder/.test(name);

function fromRow(row: PortionRow, food: BuiltInProduct): PortionOption {
  // The first pattern that fits wins, which is why "opscheplepel opgehoopt" stands before the
  // general "opscheplepel" in the list. Without a fit the source's own wording remains.
  const [, plain = row.measure, twin] = spoken.find(([measure]) => measure.test(row.measure)) ?? [];
  // For tea, "beker/mok klein" first becomes "kleine mok" and then "middelgrote kop". Names
  // outside the cup list pass unchanged.
  const name = (isHotDrink(food.name) && cups[plain]) || plain;
  const amount = Number(row.quantity);
  // Written as a negation so that NaN is refused too: "1,5" with a comma does not parse, and an
  // empty cell gives 0.
  if (!(amount > 0)) throw new Error(`No amount for "${row.measure}" of ${row.code}`);
  const { product, code, food: linked, measure, quantity, unit, remark } = row;
  return {
    name,
    // A measure outside the vocabulary keeps its Dutch name, as it stands in the source.
    nameEn: twin ?? measureNames[name] ?? name,
    amount,
    unit: unit === 'ml' ? 'ml' : 'g',
    reference: [product, code, linked, measure, quantity, unit, remark],
  };
}

/** Adds the measures whose name is not there yet, while there is room. */
function complete(options: readonly PortionOption[], added: readonly PortionOption[]) {
  // The given options are copied and never shortened. On an equal name the earlier option stays,
  // whatever the amounts are.
  const all = [...options];
  for (const option of added)
    if (all.length < MOST && !all.some(({ name }) => name === option.name)) all.push(option);
  return all;
}

/**
 * Both parts keep their own order. If no option has the usual name, the list comes back in the
 * order it had.
 */
const usualFirst = (options: readonly PortionOption[], usual: string): PortionOption[] => [
  ...options.filter(({ name }) => name === usual),
  ...options.filter(({ name }) => name !== usual),
];

const isSpoon = ({ name }: PortionOption): boolean => /lepel/.test(name);

function nationalOptions(food: BuiltInProduct, rows: readonly PortionRow[]): PortionOption[] {
  // Asked for even when rows exist, so a national food without a usual measure throws in either
  // case.
  const expected = usualMeasures(food);
  const found = complete(
    [],
    rows.map((row) => fromRow(row, food)),
  );
  // This has to come before the check on spoons, because every is true for an empty list.
  if (found.length === 0) return expected;
  // A composed dish known only by the spoon gets a whole serving in front, and the spoons follow.
  if (food.sourceGroup === 'Samengestelde gerechten' && found.every(isSpoon))
    return complete(measures('portie 400 g'), found);
  // The usual measure comes first where the table has it; the glass sizes are made complete.
  const ordered = usualFirst(found, expected[0]!.name);
  // The usual measures fill gaps only where they include a large glass. Otherwise the table's
  // measures stand alone, and the usual ones merely decide which comes first.
  return expected.some(({ name }) => name === 'groot glas') ? complete(ordered, expected) : ordered;
}

/** Extra measures beside a product's own portion: its own, or those that go with that portion. */
function extras({ name, portionName, portion, unit }: BuiltInProduct): string {
  // A pattern for the product's name goes before the rules on its portion. The result is text in
  // the form that measures reads, and an empty string means no extras.
  const own = beside.find(([pattern]) => pattern.test(name));
  if (own) return own[1];
  if (portionName === 'boterhambeleg')
    return portion === 5 ? 'eetlepel 13 g, theelepel 5 g' : 'eetlepel 20 g, theelepel 5 g';
  if (portionName === 'schaaltje') return SPOONS;
  if (unit === 'ml' && portionName === 'blikje') return GLASSES;
  if (unit === 'ml' && portionName === 'glas') return 'klein glas 150 ml, groot glas 250 ml';
  return '';
}

function ownOptions(food: BuiltInProduct, rows: readonly PortionRow[]): PortionOption[] {
  // The whole set of cups replaces the product's own portion here.
  if (food.portionName === 'kop') return measures(CUPS);
  // The one own food that uses rows. Its mug comes first, and the fixed list adds the sizes that
  // the rows lack; without rows that list supplies everything.
  if (food.id === 'food-hotchocolate') {
    const found = rows.map((row) => fromRow(row, food));
    return complete(usualFirst(found, 'mok'), measures(`mok 250 ml, ${GLASSES}`));
  }
  const name = food.portionName === 'punt' ? 'stuk / punt' : food.portionName;
  const added = extras(food);
  // The comma is added only when there are extras, since a trailing one would give measures an
  // empty part and make it throw. A drink with a glass of 200 ml can read "glas 200 ml, klein glas
  // 150 ml, groot glas 250 ml".
  return measures(`${name} ${food.portion} ${food.unit}${added && `, ${added}`}`);
}

function profile(food: BuiltInProduct, rows: readonly PortionRow[]): PortionProfile {
  const isNational = food.id.startsWith('food-nevo-');
  const options = isNational ? nationalOptions(food, rows) : ownOptions(food, rows);
  // A drink or soup is typed in millilitres; a bowl of custard leaves its product in grams.
  const isPoured = options.every((option) => option.unit === 'ml');
  // Measures of 150 ml and 15 g together leave a product in its own unit, while millilitres alone
  // turn it to ml.
  const unit = isPoured ? 'ml' : food.unit;
  // Looks at the product's own unit, not at the one just chosen: a food in grams with only
  // millilitre measures is shown in ml and still needs the factor. One millilitre is then counted
  // as one gram.
  const byVolume = food.unit === 'g' && options.some((option) => option.unit === 'ml');
  return { unit, options, ...(byVolume && { gramsPerMl: 1 }) };
}

/** The place of an item among those that were seen, compared by what is in it. */
function places<Item>(seen: Item[]): (item: Item) => number {
  const known = new Map<string, number>();
  return (item) => {
    // The text depends on the order of the keys, so equal items are recognised only when they are
    // built with their keys in the same order. An option with a reference differs from the same
    // measure without one.
    const key = JSON.stringify(item);
    // push returns the new length, so one less is the item's index, 0 for the first. The array
    // should grow only through this function, or a repeated item could be added again.
    if (!known.has(key)) known.set(key, seen.push(item) - 1);
    return known.get(key)!;
  };
}

/** The household measures of every product, with the portion table's rows where it is given. */
export function portionTable(
  products: readonly BuiltInProduct[],
  rows: readonly PortionRow[] = [],
): PortionTable {
  const measures: PortionOption[] = [];
  const profiles: PackedProfile[] = [];
  // Calling this also fills the measures array, just as placeOfProfile fills profiles; both are
  // complete only after the map below.
  const placeOfMeasure = places(measures);
  const placeOfProfile = places(profiles);
  const order = products.map((food) => {
    const made = profile(food, food.nevo ? rows.filter((row) => row.code === food.nevo) : []);
    // Options become indexes before the profile itself is looked up, so products with the same
    // measures and unit share one profile.
    return placeOfProfile({ ...made, options: made.options.map(placeOfMeasure) });
  });
  // The number at position i is the profile of the product at position i, so the list is of use
  // only beside products in the same order.
  return { measures, profiles, products: order };
}
