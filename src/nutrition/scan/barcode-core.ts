import { isRecord } from '../../ground/checks';
import { TavoI18n } from '../../language';
import { type NutrientKey, type NutrientSet, PelaDiaryCore } from '../diary/diary-core';
import { aliasesOf, type OwnProduct, type Product, type RecipeProduct } from '../foods/product';

/** A code as it was read, and the 14 digits that are the same for every length of it. */
export interface ProductCode {
  code: string;
  key: string;
}

interface Amount {
  value: number;
  unit: 'g' | 'ml';
}

/** The product database: its pages, and the one host of which pictures are shown. */
export const databaseSite = 'https://world.openfoodfacts.org';
const pictureHost = 'images.openfoodfacts.org';

const { keys } = PelaDiaryCore;
const fields =
  'code,product_name,product_name_nl,product_name_en,brands,quantity,product_quantity,product_quantity_unit,serving_size,serving_quantity,serving_quantity_unit,nutriments,image_front_small_url';

const MAX_KCAL = 1000;
const MAX_KJ = 4184;
const KJ_PER_KCAL = 4.184;
const MAX_AMOUNT = 10_000;
const boundOf = (key: NutrientKey): number => (key === 'kcal' ? MAX_KCAL : 100);

function addressOf(text: string): URL | undefined {
  try {
    return new URL(text);
  } catch {
    return undefined;
  }
}

/** The product number in a web address of a package: the digits after the identifier "01". */
function fromAddress(text: string): string {
  const parts = addressOf(text)?.pathname.split('/') ?? [];
  const place = parts.findIndex(
    (part, index) => part === '01' && /^\d{14}$/.test(parts[index + 1] ?? ''),
  );
  return place < 0 ? '' : parts[place + 1]!;
}

function digitsOf(text: string): string {
  if (/^https?:\/\//i.test(text)) return fromAddress(text);
  if (text.startsWith('(01)')) return /^\(01\)(\d{14})(?:\(|$)/.exec(text)?.[1] ?? '';
  return text.replace(/[\s-]/g, '');
}

function checkDigit(code: string): number {
  let sum = 0;
  for (let place = code.length - 2, weight = 3; place >= 0; place--, weight = 4 - weight)
    sum += Number(code[place]) * weight;
  return (10 - (sum % 10)) % 10;
}

/** Reads whatever a camera saw or somebody typed; throws the sentence to show. */
function barcode(value: unknown): ProductCode {
  const text = String(value ?? '').trim();
  if (text.length > 2048)
    throw new Error('Deze code is te lang. Scan de streepjescode op de verpakking.');
  const code = digitsOf(text);
  if (!/^(\d{8}|\d{12,14})$/.test(code) || /^0+$/.test(code))
    throw new Error(
      'Geen productcode herkend. Gebruik de streepjescode of een QR-code met een GS1-productnummer.',
    );
  if (checkDigit(code) !== Number(code.at(-1)))
    throw new Error('Deze productcode klopt niet. Controleer de cijfers of scan opnieuw.');
  return { code, key: code.padStart(14, '0') };
}

/** A number of an answer; anything unreadable or out of bounds is unknown. */
function known(value: unknown, most: number): number | null {
  const isDigits = typeof value === 'string' && /^\d+(\.\d+)?$/.test(value);
  const number = typeof value === 'number' ? value : isDigits ? Number(value) : Number.NaN;
  return number >= 0 && number <= most ? number : null;
}

const units: Readonly<Record<string, readonly [factor: number, unit: Amount['unit']]>> = {
  kg: [1000, 'g'],
  g: [1, 'g'],
  ml: [1, 'ml'],
  cl: [10, 'ml'],
  l: [1000, 'ml'],
};

const isAmount = (value: unknown): value is number =>
  Number.isFinite(value) && (value as number) > 0 && (value as number) <= MAX_AMOUNT;

/** An amount such as "500 g" or "1,5 l", and nothing else. */
function measure(text: unknown): Amount | undefined {
  const [, number, name] =
    /^(\d+(?:[.,]\d+)?) *(kg|g|ml|cl|l)$/i.exec(String(text ?? '').trim()) ?? [];
  if (!number || !name) return undefined;
  const [factor, unit] = units[name.toLowerCase()]!;
  const value = Number(number.replace(',', '.')) * factor;
  return isAmount(value) ? { value, unit } : undefined;
}

const items =
  'stuks?|pieces?|sticks?|biscuits?|cookies?|koekjes?|reep|repen|bars?|plak|plakken|slices?';
const grams = String.raw`\d+(?:[.,]\d+)? *g`;
const pieceForms = [
  new RegExp(`^(\\d+) *(?:${items}) *\\( *${grams} *\\)$`),
  new RegExp(`^(\\d+) *(?:${items}) +${grams}$`),
  new RegExp(`^${grams} *\\( *(\\d+) *(?:${items}) *\\)$`),
];
const gramsWithItems = new RegExp(
  `^(?:(?:\\d+ +)?(?:${items}) +)?(${grams})(?: *\\( *(?:\\d+ +)?(?:${items}) *\\))?$`,
  'i',
);

/** A serving may name its weight in several ways; the first that can be read counts. */
function servingOf(product: Record<string, unknown>): Amount | undefined {
  const text = String(product.serving_size ?? '').trim();
  return (
    measure(text) ??
    measure(/\(([^()]*)\)$/.exec(text)?.[1]) ??
    measure(`${product.serving_quantity} ${product.serving_quantity_unit}`) ??
    measure(gramsWithItems.exec(text)?.[1])
  );
}

/** The weight of one piece, only when the label counts them. */
function pieceOf(text: unknown, serving: Amount | undefined): number | undefined {
  if (serving?.unit !== 'g') return undefined;
  const label = String(text ?? '')
    .trim()
    .toLowerCase();
  const count = Number(pieceForms.map((form) => form.exec(label)?.[1]).find(Boolean));
  if (!(count >= 1 && count <= 1000)) return undefined;
  const weight = serving.value / count;
  return weight >= 0.01 ? weight : undefined;
}

function nutrientsOf(source: unknown): NutrientSet {
  const values = isRecord(source) ? source : {};
  const names: Record<NutrientKey, string> = {
    kcal: 'energy-kcal',
    protein: 'proteins',
    carbs: 'carbohydrates',
    sugars: 'sugars',
    fat: 'fat',
    saturated: 'saturated-fat',
    fiber: 'fiber',
    salt: 'salt',
  };
  const per100 = Object.fromEntries(
    keys.map((key) => [key, known(values[`${names[key]}_100g`], boundOf(key))]),
  ) as Record<NutrientKey, number | null>;
  if (per100.kcal === null) {
    const joules = known(values['energy-kj_100g'], MAX_KJ);
    if (joules !== null) per100.kcal = joules / KJ_PER_KCAL;
  }
  // Energy may still be unknown: `complete` tells before anything is kept.
  return per100 as NutrientSet;
}

const textOf = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');

function nameOf(product: Record<string, unknown>): string {
  const own = TavoI18n.language() === 'en' ? product.product_name_en : product.product_name_nl;
  const names = [own, product.product_name, product.product_name_nl, product.product_name_en];
  return (names.map(textOf).find(Boolean) ?? '').slice(0, 120);
}

/**
 * The product in an answer of the product database, or null when it does not know the code. Throws
 * when the answer is about another product.
 */
function product(answer: unknown, requested: unknown): OwnProduct | null {
  const { code, key } = barcode(requested);
  if (!isRecord(answer) || !isRecord(answer.product) || answer.status === 0) return null;
  if (isRecord(answer.result) && answer.result.id === 'product_not_found') return null;
  const found = answer.product;
  if (found.code && barcode(found.code).key !== key)
    throw Object.assign(new Error('De gevonden productcode wijkt af. Controleer het etiket.'), {
      code: 'other_product',
    });
  const pack =
    measure(found.quantity) ?? measure(`${found.product_quantity} ${found.product_quantity_unit}`);
  const serving = servingOf(found);
  const piece = pieceOf(found.serving_size, serving);
  const unit = pack?.unit ?? serving?.unit ?? 'g';
  return portionProduct({
    id: `scan-${key}`,
    barcode: key,
    name: nameOf(found),
    brand: textOf(found.brands).slice(0, 80),
    unit,
    per100: nutrientsOf(found.nutriments),
    source: 'openfoodfacts',
    sourceURL: `${databaseSite}/product/${code}`,
    imageURL: imageURL(found.image_front_small_url),
    note: `Open Food Facts · Controleer de waarden per 100 ${unit} op je etiket.`,
    ...(serving?.unit === unit && {
      portion: piece ?? serving.value,
      portionName: piece ? 'stuk' : 'Portie',
      ...(piece && { portionBasis: 'piece' as const }),
      portionSourceLabel: textOf(found.serving_size).slice(0, 120),
    }),
    ...(pack?.unit === unit && { packQuantity: pack.value }),
  });
}

const wholeWords = (...words: string[]): RegExp => new RegExp(`\\b(?:${words.join('|')})\\b`);
const mixed = wholeWords(
  ...['cookies?', 'koekjes?', 'reep', 'repen', 'bars?', 'ijs', 'ice cream'],
  ...['saus', 'sauce', 'smoothie', 'shake', 'sandwich'],
);
const packageWords = /\b(?:pot|jar|verpakking|package|pack|pak|fles|bottle|hele|whole)\b/i;

/** What people usually take of a few foods whose label tells of something else. */
const usual = [
  { words: wholeWords('pindakaas', 'peanut butter'), grams: 15, most: 40, name: 'boterhambeleg' },
  {
    words: wholeWords(
      ...['ontbijtkoek', 'peperkoek', 'snijkoek', 'koek ontbijt', 'breakfast cake', 'gingerbread'],
    ),
    grams: 30,
    most: 80,
    name: 'plak',
  },
];

function usualPortion(food: OwnProduct): (typeof usual)[number] | undefined {
  if (food.unit !== 'g') return undefined;
  const words = [food.name, food.nameEn ?? '', ...aliasesOf(food)].join(' ').toLowerCase();
  return mixed.test(words) ? undefined : usual.find((one) => one.words.test(words));
}

/**
 * Settles what one portion of a product is. A whole package is no portion: then the person weighs it,
 * or starts from an estimate that can be changed. A dish that somebody composed has its own portions.
 */
function portionProduct<P extends Product | RecipeProduct>(source: P): P {
  if (source?.recipe || (source as OwnProduct).composed) return source;
  const food = { ...source } as OwnProduct;
  const portion = isAmount(food.portion) ? food.portion : undefined;
  const pack = isAmount(food.packQuantity) ? food.packQuantity : undefined;
  if (portion && food.unit === 'g' && food.portionBasis && (!pack || portion <= pack)) {
    food.portionName = 'stuk';
    delete food.portionNeedsWeight;
    delete food.portionEstimated;
    return food as P;
  }
  const profile = usualPortion(food);
  const isPackage = packageWords.test(`${food.portionName ?? ''} ${food.portionSourceLabel ?? ''}`);
  const fits = portion && (!pack || portion < pack) && (!profile || portion <= profile.most);
  if (fits && !isPackage) {
    food.portionName = profile?.name ?? (food.portionName || 'Portie');
    return food as P;
  }
  delete food.portion;
  delete food.portionName;
  delete food.portionBasis;
  if (profile) {
    food.portion = Math.min(profile.grams, pack ?? profile.grams);
    food.portionName = profile.name;
    food.portionEstimated = true;
  } else if (portion || isPackage) food.portionNeedsWeight = true;
  return food as P;
}

/** The product counted per piece of a weight that the person gave. */
function withPiece<P extends Product | RecipeProduct>(source: P, weight: number): P {
  const pack = (source as OwnProduct).packQuantity;
  const isSound =
    !source.recipe &&
    source.unit === 'g' &&
    isAmount(weight) &&
    weight >= 0.01 &&
    !(isAmount(pack) && weight > pack);
  if (!isSound)
    throw new Error('Vul een geldig stukgewicht in dat niet groter is dan de verpakking.');
  const { portionEstimated, portionNeedsWeight, portionSourceLabel, ...food } =
    source as OwnProduct;
  return { ...food, portion: weight, portionName: 'stuk', portionBasis: 'user' } as P;
}

/** Whether enough is known of a product to log it. */
function complete({ name, unit, per100 }: Partial<OwnProduct>): boolean {
  return (
    Boolean(name?.trim()) &&
    (unit === 'g' || unit === 'ml') &&
    per100 !== undefined &&
    per100.kcal !== null &&
    keys.every((key) => per100[key] === null || known(per100[key], boundOf(key)) !== null)
  );
}

/** A product of which only the code is known yet. */
function blank(code: unknown): OwnProduct {
  const { key } = barcode(code);
  const per100 = Object.fromEntries(keys.map((name) => [name, null])) as unknown as NutrientSet;
  return {
    id: `scan-${key}`,
    barcode: key,
    name: '',
    brand: '',
    unit: 'g',
    source: 'label',
    per100,
  };
}

/** A picture address that may be shown, or the empty text: every other host learns nothing. */
function imageURL(value: unknown): string {
  const address = typeof value === 'string' && addressOf(value);
  if (!address) return '';
  const { protocol, host, username, password, href } = address;
  return protocol === 'https:' && host === pictureHost && !username && !password ? href : '';
}

/** Product codes, what the product database answers, and portions that can be trusted. */
export const PelaBarcode = {
  barcode,
  product,
  portionProduct,
  withPiece,
  complete,
  blank,
  imageURL,
  measure,
  keys,
  fields,
};
