/*
 * Turns a product list and the rows of the portion table into measures per product, such as a
 * glass of 200 ml. National foods take the rows with their code, renamed to a fixed vocabulary,
 * and fall back on patterns per food group where there are none; the other products build theirs
 * from their own portion. Either way the first measure is the leading one, so order matters
 * throughout. Equal profiles are stored once and products point to them by position. Gaps in the
 * vocabulary or the groups throw, so they show up while the table is being made.
 */
import type {
  PortionOption,
  PortionProfile,
  PortionTable,
} from '../src/nutrition/foods/portion-data';
import type { BuiltInProduct } from '../src/nutrition/foods/product';
import { readCsv } from './foods-sources';

/** A row of the national portion table, which links a measure to a food of the national table. */
export interface PortionRow {
  product: string;
  /**
   * Compared as text with the `nevo` of a product, so both have to be written the same way.
   */
  code: string;
  food: string;
  measure: string;
  /**
   * Still text here; `fromRow` makes it a number and refuses what is not above zero.
   */
  quantity: string;
  /**
   * Only "ml" counts as a volume later on; another word, such as "gram", is taken as grams.
   */
  unit: string;
  remark: string;
}

/** The seven columns of the table in their order, whatever their headings say. */
export const readPortionRows = (text: string): PortionRow[] =>
  readCsv(text).map((row) => {
    // The values are taken by position, so headings may be renamed but columns may not be moved.
    // An empty remark is still a value and passes; a row that ends before the seventh column
    // throws. Columns after the seventh are ignored.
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
 * The most measures that `complete` fills a list up to. Lists that do not pass through it, such as
 * a product's own portion with its extras, are not cut.
 */
const MOST = 6;

/** Every measure with its English name. */
export const measureNames: Readonly<Record<string, string>> = {
  '2 afgestreken theelepels': '2 level teaspoons',
  '2 volle theelepels': '2 heaped teaspoons',
  aardappellepel: 'potato spoon',
  beschuitbeleg: 'spread for one rusk',
  bierglas: 'beer glass',
  blaadje: 'leaf',
  blikje: 'can',
  blokje: 'square',
  boterhambeleg: 'spread for one slice',
  borrelglas: 'shot glass',
  broodje: 'bread roll',
  'diep bord': 'soup plate',
  dessertlepel: 'dessert spoon',
  'dikke plak': 'thick slice',
  'dikke snee': 'thick slice',
  'dunne plak': 'thin slice',
  eetlepel: 'tablespoon',
  'eetlepel geraspt': 'tablespoon, grated',
  filet: 'fillet',
  flesje: 'bottle',
  glas: 'glass',
  'groot glas': 'large glass',
  'groot stuk': 'large piece',
  'grote kom': 'large soup bowl',
  'grote kop': 'large cup',
  'grote scheut': 'large splash',
  groentelepel: 'vegetable spoon',
  'halve avocado': 'half avocado',
  'halve grapefruit': 'half grapefruit',
  handje: 'handful',
  'klein glas': 'small glass',
  'klein scheutje': 'small splash',
  'klein stuk': 'small piece',
  'klein wijnglas': 'small wine glass',
  'kleine kom': 'small soup bowl',
  'kleine kop': 'small cup',
  'kleine mok': 'small mug',
  kom: 'soup bowl',
  kopje: 'cup',
  likeurglas: 'liqueur glass',
  'middelgrote kop': 'medium cup',
  'mini-broodje': 'mini bread roll',
  'mini-stuk': 'mini piece',
  mok: 'mug',
  moot: 'steak',
  opscheplepel: 'serving spoon',
  plak: 'slice',
  'plak met kaasschaaf': 'cheese slice',
  portie: 'serving',
  'portie poeder': 'serving of powder',
  reep: 'bar',
  'sap van 1 citroen': 'juice of one lemon',
  sauslepel: 'sauce spoon',
  schaaltje: 'bowl',
  scheutje: 'splash',
  schep: 'scoop',
  schijf: 'slice',
  snee: 'slice of bread',
  soeplepel: 'ladle',
  stengel: 'stalk',
  stuk: 'piece',
  'stuk / punt': 'slice',
  stukje: 'small piece',
  teen: 'clove',
  theelepel: 'teaspoon',
  toastbeleg: 'spread for one toast',
  trosje: 'small bunch',
  'volle eetlepel': 'heaped tablespoon',
  'volle opscheplepel': 'heaped serving spoon',
  'volle theelepel': 'heaped teaspoon',
  'zelfgesneden snee': 'hand-cut slice',
};

/** Reads "eetlepel 15 g, theelepel 5 g". */
function measures(text: string): PortionOption[] {
  // A comma with a space parts the measures, so a name cannot contain one itself.
  return text.split(', ').map((part) => {
    // The name takes as much as it can, so numbers inside it survive: "sap van 1 citroen 30 ml"
    // gives the name "sap van 1 citroen", the amount 30 and the unit ml. A part that does not fit
    // leaves the name empty and ends in the error below, as does a name missing from
    // `measureNames`.
    const [, name = '', amount, unit] = /^(.+) ([\d.]+) (g|ml)$/.exec(part) ?? [];
    const nameEn = measureNames[name];
    if (!nameEn) throw new Error(`No English name for the measure "${part}"`);
    return { name, nameEn, amount: Number(amount), unit: unit as 'g' | 'ml' };
  });
}

/**
 * The large glass in this list has a second task: `nationalOptions` takes its presence as the sign
 * that a drink should get the other glass sizes too.
 */
const GLASSES = 'glas 200 ml, klein glas 150 ml, groot glas 250 ml';
/**
 * These names are also the values of `cups`, so a table row and a usual cup of the same size meet
 * under one name.
 */
const CUPS = 'kleine kop 125 ml, middelgrote kop 175 ml, grote kop 250 ml';
/**
 * The bowl leads, so a bowl found in the portion table moves to the front as well, even when its
 * row gives millilitres.
 */
const BOWL = 'schaaltje 150 g, eetlepel 15 g, theelepel 5 g';
const SPOONS = 'eetlepel 15 g, theelepel 5 g';
const SMALL_SPOONS = 'eetlepel 10 g, theelepel 3 g';
/**
 * Salt is heavier by the spoon than the powders of `SMALL_SPOONS`, 6 g against 3 g a teaspoon, so
 * its pattern has to stand before the general one of its group.
 */
const SALT = 'theelepel 6 g, eetlepel 18 g';
const SUGAR = 'theelepel 4 g, eetlepel 12 g';
const SPREAD = 'boterhambeleg 15 g, eetlepel 20 g, theelepel 5 g';
const THICK_SPREAD = 'boterhambeleg 20 g, eetlepel 20 g, theelepel 5 g';
/**
 * A spread of 5 g marks fat; `beside` uses that same number to choose the 13 g tablespoon.
 */
const FAT = 'boterhambeleg 5 g, eetlepel 13 g, theelepel 5 g';
const POWDER = 'portie poeder 15 g, eetlepel 10 g, theelepel 3 g';
const TOPPING = 'boterhambeleg 20 g';
const HANDFUL = 'handje 25 g';
const SERVING = 'portie 100 g';
/**
 * Also put before the rows of a composed dish when the table knows it by spoons alone.
 */
const MEAL = 'portie 400 g';

/**
 * The usual measures of a national food of which the portion table says nothing: per food group the
 * first pattern that fits the name. Pieces weigh what they weigh in our own lists.
 */
const usual: Readonly<Record<string, readonly (readonly [name: RegExp, measures: string])[]>> = {
  'Aardappelen en knolgewassen': [
    [/^Frites|schijfjes/, 'portie 150 g'],
    [/^Aardappelpuree/, 'portie 200 g, opscheplepel 50 g'],
    [/poeder/, POWDER],
    [/^Aardappelen /, 'stuk 70 g, portie 200 g'],
    [/^/, SERVING],
  ],
  'Graanproducten en meelsoorten': [
    [/^Ontbijtproduct|^Muesli|^Vlokken|^Volkoren graan/, 'portie 40 g'],
    [/^Topping|poeder/, POWDER],
    [/^(?:Bloem|Meel|Maizena|Bindmiddel|Aardappelzet|Kiemen|Zemelen|Paneer)/, SMALL_SPOONS],
    [
      /^(?:Pasta|Rijst|Couscous|Quinoa|Tarwe gebroken|Gierst|Gort|Gerst|Noodles).* (?:rauw|onbereid)/,
      'portie 75 g',
    ],
    [/^Pannenkoek/, 'stuk 70 g'],
    [/^Wrap/, 'stuk 45 g'],
    [/^(?:Pasta|Rijst|Couscous|Quinoa|Tarwe gebroken|Gierst|Noodles|Mihoen)/, 'portie 150 g'],
    [/^/, SERVING],
  ],
  Groente: [
    [/gedroogd/, SMALL_SPOONS],
    [/^(?:Puree|Kappertjes|Uitjes)/, SMALL_SPOONS],
    [/^Knoflook/, 'teen 3 g'],
    [/^Avocado/, 'halve avocado 100 g'],
    [/^Tomaat kers-/, 'stuk 12 g, handje 50 g'],
    [/^Tomaat (?:gewoon|tros-|rauw)/, 'stuk 100 g'],
    [/^Paprika .*(?:rauw|rauw gem)$/, 'stuk 150 g, portie 50 g'],
    [/^Ui (?:rode )?rauw/, 'stuk 110 g'],
    [/^Champignon rauw/, 'stuk 15 g, portie 100 g'],
    [/^Radijs/, 'stuk 8 g'],
    [/^Sla (?!ui)|^Andijvie rauw|^Rauwkost/, 'schaaltje 50 g'],
    [/gekookt|bereid|blik/, 'portie 150 g, groentelepel 50 g'],
    [/^/, SERVING],
  ],
  Fruit: [
    [/gedroogd(?! geweekt)/, HANDFUL],
    [/blik|moes|compote|geweekt/, 'schaaltje 100 g'],
    [/^Appel /, 'stuk 150 g'],
    [/^Peer /, 'stuk 170 g'],
    [/^Banaan$/, 'stuk 118 g'],
    [/^Sinaasappel/, 'stuk 130 g'],
    [/^(?:Mandarijn|Kiwi)/, 'stuk 75 g'],
    [/^Perzik /, 'stuk 150 g'],
    [/^Nectarine/, 'stuk 140 g'],
    [/^Pruimen /, 'stuk 65 g'],
    [/^Abrikozen /, 'stuk 35 g'],
    [/^Aardbeien/, 'schaaltje 150 g, stuk 12 g'],
    [/^Grapefruit/, 'halve grapefruit 125 g'],
    [/^Druiven/, 'trosje 100 g'],
    [/^Meloen water-/, 'schijf 250 g'],
    [/^(?:Meloen|Mango|Ananas|Papaja)/, 'schaaltje 150 g'],
    [/^(?:Bessen|Bramen|Frambozen|Kersen|Vruchten bos-)/, 'handje 50 g, schaaltje 150 g'],
    [/^/, SERVING],
  ],
  Eieren: [
    [/poeder/, POWDER],
    [/^(?:Eiwit|Eidooier)/, SPOONS],
    [/^/, 'stuk 50 g'],
  ],
  'Vlees en gevogelte': [
    [/^(?:Gehaktbal|Hamburger|Kipburger|Vink)/, 'stuk 90 g'],
    [/schnitzel|cordon bleu|oester|karbonade|biefstuk|braadworst/, 'stuk 100 g'],
    [/^Kipfilet rauw/, 'stuk 150 g, portie 100 g'],
    [/^Kipfilet/, 'stuk 120 g, portie 100 g'],
    [/^Worst knak-/, 'stuk 20 g'],
    [/^/, SERVING],
  ],
  'Vis, schaal- en schelpdieren': [
    [/^Vissticks/, 'stuk 30 g'],
    [/^Haring gezouten|^Rolmops/, 'stuk 75 g'],
    [/^Zalm gerookt/, 'plak 25 g, portie 100 g'],
    [/^/, SERVING],
  ],
  Peulvruchten: [
    [/gedroogd/, 'portie 75 g'],
    [/^/, SERVING],
  ],
  'Hartige snacks en zoutjes': [
    [/^(?:Chips|Zoutje|Popcorn|Pepsels|Kroepoek|Fritessticks|Biscuit)/, 'schaaltje 30 g'],
    [/^(?:Koekje|Soesje|Seroendeng|Rempejek|Kikkererwten)/, HANDFUL],
    [/^(?:Bitterbal|Kipnuggets|Nuggets)/, 'stuk 20 g'],
    [/^(?:Kroket|Kaassouffle)/, 'stuk 70 g'],
    [/^Frikandel (?:bereid|diepvries)/, 'stuk 80 g'],
    [/^Broodje (?:saucijzen|worsten)-/, 'stuk 90 g'],
    [/^/, SERVING],
  ],
  'Kruiden en specerijen': [
    [/^Zout /, SALT],
    [/^/, SMALL_SPOONS],
  ],
  'Noten en zaden': [
    [/zaad|pitten/, SMALL_SPOONS],
    [/^/, HANDFUL],
  ],
  Brood: [
    [/^Tarwestok|^Focaccia|ciabatta|pita/, 'portie 60 g'],
    [/^Croissant|^Brioche/, 'stuk 50 g'],
    [/broodje|bol /, 'broodje 45 g'],
    [/^Croutons/, HANDFUL],
    [/^(?:Beschuit|Cracker|Knackebrod|Wafel|Toast|Soepstengel)/, 'stuk 10 g'],
    [/^/, 'snee 35 g'],
  ],
  'Gebak en koek': [
    [/^(?:Taart|Vlaai|Cheesecake|Carrotcake)/, 'stuk / punt 100 g'],
    [/^Koek ontbijt-/, 'plak 25 g'],
    [/^Cake /, 'plak 30 g'],
    [/^Wafel stroop-/, 'stuk 30 g'],
    [/^Koek gevulde/, 'stuk 75 g'],
    [/^Oliebol/, 'stuk 70 g'],
    [/^Appelflap/, 'stuk 100 g'],
    [/^(?:Biscuit|Koekje|Speculaas|Kruidnoten|Strooigoed|Lange vingers|Kletskop)/, HANDFUL],
    [/^/, 'portie 50 g'],
  ],
  'Melk en melkproducten': [
    [/^Melkpoeder/, POWDER],
    [/^Melk (?:koffie-|gecondenseerde)|^Room|^Creme|^Topping/, SPOONS],
    [/^(?:Melk|Melkdrank|Milkshake|Yoghurtdrank|Zuiveldrank|Drinkontbijt|Kefir)(?: |$)/, GLASSES],
    [/^IJs/, 'portie 75 g'],
    [/^/, BOWL],
  ],
  'Vleesvervangers en zuivelvervangers': [
    [/^Creamer/, SMALL_SPOONS],
    [/^Drink/, GLASSES],
    [/voor (?:\S+)?yoghurt |^Dessert/, BOWL],
    [/voor room |^Kokosmelk|^Santen/, SPOONS],
    [/Goudse kaas|^Worst boterham-|^Pate|^Filet americain/, TOPPING],
    [/^/, SERVING],
  ],
  Kaas: [
    [/^Kaas (?:smeer-|room-|Mascarpone|huttenkase|Ricotta)|^Zuivelspread/, THICK_SPREAD],
    [/strooi-|Parmezaanse/, SMALL_SPOONS],
    [/^/, TOPPING],
  ],
  'Vetten en oliën': [
    [/^(?:Boter|Halvarine|Margarine)/, FAT],
    [/^/, 'eetlepel 13 g, theelepel 5 g'],
  ],
  Vleeswaren: [[/^/, TOPPING]],
  'Samengestelde gerechten': [
    [/^(?:Saus|Gado|Ragout)/, SERVING],
    [
      /^(?:Tosti|Broodje|Omelet|Pannenkoek|Wentelteefje|Taart|Quiche|Taco|Burrito|Wrap|Sate|Sushi|Shaslick)/,
      SERVING,
    ],
    [/^/, MEAL],
  ],
  'Suiker, snoep, zoet beleg en zoete sauzen': [
    [/^Suiker /, SUGAR],
    [/^(?:Zoetstof|Glucosepoeder|Fructosepoeder)/, SMALL_SPOONS],
    [
      /^(?:Jam|Marmelade|Honing|Stroop|Pasta|Spread|Hagelslag|Vlokken|Muisjes|Kokosbrood|Broodbeleg|Boter)/,
      SPREAD,
    ],
    [/^(?:Siroop|Dessertsaus)/, SPOONS],
    [/^Candybar|^Chocoladereep/, 'portie 50 g'],
    [/^IJs/, 'portie 75 g'],
    [/^/, HANDFUL],
  ],
  'Alcoholische dranken': [
    [/^Fruit/, SPOONS],
    // One standard glass each; a tumbler of spirits would be a wrong guess.
    [/^(?:Shandy|Cider)/, 'bierglas 250 ml'],
    [/^Bier/, `bierglas 250 ml, ${GLASSES}`],
    [/^(?:Breezer|Irish)/, GLASSES],
    [/^(?:Wijn|Muskaatwijn)/, 'klein wijnglas 100 ml'],
    [/^(?:Port|Sherry|Vermouth|Madeira|Likeur|Advocaat|Campari)/, 'likeurglas 50 ml'],
    [/^/, 'borrelglas 35 ml'],
  ],
  'Niet-alcoholische dranken': [
    [/poeder/, POWDER],
    [/^Siroop(?!.* bereid)|^Diksap geconc/, SPOONS],
    [/^Sap citroen-/, 'sap van 1 citroen 30 ml, eetlepel 12 ml, theelepel 2 ml'],
    [/^(?:Koffie|Thee)/, CUPS],
    [/^IJsthee/, 'glas 250 ml'],
    [/^/, GLASSES],
  ],
  'Hartige sauzen': [[/^/, SPOONS]],
  Diversen: [
    [/^Zout /, SALT],
    [/^/, SMALL_SPOONS],
  ],
  'Hartig broodbeleg': [[/^/, THICK_SPREAD]],
  Soepen: [
    [/geconcentreerd/, SPOONS],
    [/^/, 'kom 250 ml'],
  ],
};

/**
 * The order within a group decides: "Kipfilet rauw" gets a piece of 150 g because its pattern
 * stands before the wider one for "Kipfilet", which says 120 g. Each group ends with a pattern
 * that fits any name, so the error means that the product's group is not in `usual`. A new group
 * needs an entry there.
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
 * Powder is left out because its measures are of the dry product, where a mug should not turn into
 * a size of cup.
 */
const isHotDrink = (name: string): boolean => /^(?:Koffie|Thee)/.test(name) && !/poeder/.test(name);

/**
 * Makes a measure of one row in two steps: the table's wording becomes a plain name through
 * `spoken`, then coffee and tea swap that name for a size of cup. The amount stays the row's own;
 * nothing is converted.
 */
function fromRow(row: PortionRow, food: BuiltInProduct): PortionOption {
  // The first pattern that fits wins, so "stuks klein" has to be tried before the bare "stuks".
  // Without a fit the defaults keep the table's own wording. `twin` is an English name for this
  // wording alone: "longdrinkglas" becomes "groot glas" but "tall glass", where other large
  // glasses are a "large glass".
  const [, plain = row.measure, twin] = spoken.find(([measure]) => measure.test(row.measure)) ?? [];
  // "beker/mok klein" is first "kleine mok"; for tea that becomes "middelgrote kop", for chocolate
  // milk it stays. A vessel that `cups` does not list keeps its plain name.
  const name = (isHotDrink(food.name) && cups[plain]) || plain;
  const amount = Number(row.quantity);
  // Written as "not above zero" so that text that is no number is caught too: "1,5" with a decimal
  // comma gives NaN, which fails every comparison.
  if (!(amount > 0)) throw new Error(`No amount for "${row.measure}" of ${row.code}`);
  const { product, code, food: linked, measure, quantity, unit, remark } = row;
  // `reference` keeps the row as it was read, in the order of the columns with the remark last, so
  // the source stays visible after renaming.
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
  // Works on a copy, so the lists handed in stay as they are. What is already in `options` is kept
  // whole, even above the limit.
  const all = [...options];
  // Only names are compared, so the earlier measure wins even if the amounts differ. Starting from
  // an empty list this also removes doubles: "stuks middel" of 135 g and "stuks gemiddeld" of 120
  // g are both "stuk", and 135 g stays.
  for (const option of added)
    if (all.length < MOST && !all.some(({ name }) => name === option.name)) all.push(option);
  return all;
}

/**
 * Both halves keep their order, and a name that does not occur changes nothing.
 */
const usualFirst = (options: readonly PortionOption[], usual: string): PortionOption[] => [
  ...options.filter(({ name }) => name === usual),
  ...options.filter(({ name }) => name !== usual),
];

/**
 * Fits on a part of the name, so serving, sauce and heaped spoons count as well as tablespoons.
 */
const isSpoon = ({ name }: PortionOption): boolean => /lepel/.test(name);

function nationalOptions(food: BuiltInProduct, rows: readonly PortionRow[]): PortionOption[] {
  // Worked out even when there are rows, since its first name sets the order below. So a food in
  // an unknown group throws, whatever the table has for it.
  const expected = usualMeasures(food);
  const found = complete(
    [],
    rows.map((row) => fromRow(row, food)),
  );
  // These measures have no `reference`, which tells them apart from measures with a row behind
  // them.
  if (found.length === 0) return expected;
  // Without this a stew with only a heaped serving spoon of 90 g would open with that spoon. The
  // meal of 400 g takes one of the six places, which leaves five for the spoons.
  if (food.sourceGroup === 'Samengestelde gerechten' && found.every(isSpoon))
    return complete(measures(MEAL), found);
  // The usual measure comes first where the table has it; the glass sizes are made complete.
  const ordered = usualFirst(found, expected[0]!.name);
  // A drink with only a row for "glas" of 200 ml gets the small glass of 150 ml and the large one
  // of 250 ml after it. If the row gives "glas" another amount, that amount stays. For foods
  // without a large glass the table's rows are left as they are.
  return expected.some(({ name }) => name === 'groot glas') ? complete(ordered, expected) : ordered;
}

/** Extra measures beside a product's own portion, by the name of that portion. */
function beside({ id, name, portionName, portion, unit }: BuiltInProduct): string {
  // Has to come before the checks on id and name, so a product portioned as a spread gets spoons
  // by its portion: 13 g for a 5 g spread, 20 g for a thicker one.
  if (portionName === 'boterhambeleg')
    return portion === 5 ? 'eetlepel 13 g, theelepel 5 g' : 'eetlepel 20 g, theelepel 5 g';
  if (id === 'food-honey') return 'eetlepel 20 g, theelepel 4 g';
  if (name.startsWith('Cacaopoeder')) return 'eetlepel 5 g, theelepel 2 g';
  if (portionName === 'schaaltje') return SPOONS;
  // The unit is checked as well, so a can measured in grams gets no glasses.
  if (unit === 'ml' && portionName === 'blikje') return GLASSES;
  if (unit === 'ml' && portionName === 'glas') return 'klein glas 150 ml, groot glas 250 ml';
  return '';
}

/**
 * Builds the measures as text in the same form as the constants and reads them with `measures`, so
 * a portion name needs an English name in `measureNames` or the run stops.
 */
function ownOptions(food: BuiltInProduct, rows: readonly PortionRow[]): PortionOption[] {
  // The three sizes replace the product's own portion, and rows are not looked at.
  if (food.portionName === 'kop') return measures(CUPS);
  if (food.id === 'food-hotchocolate') {
    const found = rows.map((row) => fromRow(row, food));
    // The mug leads with the amount from the table if there is a row for it; otherwise the 250 ml
    // given here is added behind what was found. With no rows at all the mug still comes first,
    // followed by the three glasses.
    return complete(usualFirst(found, 'mok'), measures(`mok 250 ml, ${GLASSES}`));
  }
  // The vocabulary knows a slice of cake only under the longer name, which the table's "punt" also
  // gets.
  const name = food.portionName === 'punt' ? 'stuk / punt' : food.portionName;
  const added = beside(food);
  // The comma is written only when something follows it. A spread of 15 g in grams gives
  // "boterhambeleg 15 g, eetlepel 20 g, theelepel 5 g", with the own portion first.
  return measures(`${name} ${food.portion} ${food.unit}${added && `, ${added}`}`);
}

function profile(food: BuiltInProduct, rows: readonly PortionRow[]): PortionProfile {
  // The id decides which way the measures are made, while `nevo` decides which rows come along. A
  // product of our own can therefore have rows, though only hot chocolate uses them.
  const isNational = food.id.startsWith('food-nevo-');
  const options = isNational ? nationalOptions(food, rows) : ownOptions(food, rows);
  // A drink or soup is typed in millilitres; a bowl of custard leaves its product in grams.
  const isPoured = options.every((option) => option.unit === 'ml');
  // One measure in grams is enough to keep the product's own unit: soup with just "kom 250 ml" is
  // typed in millilitres, custard with a bowl of 150 ml and a spoon of 15 g is not.
  const unit = isPoured ? 'ml' : food.unit;
  // A product counted in grams needs a way from millilitres to grams as soon as one measure is a
  // volume. It is taken as 1 g per ml, so a bowl of 150 ml counts as 150 g. In other cases the
  // field is left out altogether.
  const byVolume = food.unit === 'g' && options.some((option) => option.unit === 'ml');
  return { unit, options, ...(byVolume && { gramsPerMl: 1 }) };
}

/** The household measures of every product, with the portion table's rows where it is given. */
export function portionTable(
  products: readonly BuiltInProduct[],
  rows: readonly PortionRow[] = [],
): PortionTable {
  // From the JSON of a profile to its position in `profiles`; the two grow together.
  const places = new Map<string, number>();
  const profiles: PortionProfile[] = [];
  const order = products.map((food) => {
    // The rows keep the order of the table, which settles which of two measures with the same name
    // stays. A product without `nevo` gets none.
    const made = profile(food, food.nevo ? rows.filter((row) => row.code === food.nevo) : []);
    // The text includes the references, so two foods with equal measures share a profile only if
    // their source rows are equal too.
    const key = JSON.stringify(made);
    // `push` returns the new length, so one less is the position just filled: the first profile
    // gets 0. The test is on `has` because that 0 would pass for missing.
    if (!places.has(key)) places.set(key, profiles.push(made) - 1);
    return places.get(key)!;
  });
  // `products` has one position for each product in the order given, so it can only be read beside
  // that same list.
  return { profiles, products: order };
}
