import { type NamedFood, TavoI18n } from '../../language';
import { genericNames } from './generic-names';

// The national table files a food under its head noun ("Kool bloem- rauw") and abbreviates. Records
// keep that name; people read "Bloemkool rauw".

const dutchWords: Readonly<Record<string, string>> = {
  m: 'met',
  z: 'zonder',
  v: 'van',
  p: 'per',
  gem: 'gemiddeld',
  hoh: 'half-om-half',
  obv: 'op basis van',
  hv: 'halfvolle',
  ca: 'circa',
  ed: 'e.d.',
  ea: 'e.a.',
  incl: 'inclusief',
  excl: 'exclusief',
  mnd: 'maanden',
  vit: 'vitamine',
  toev: 'toevoeging',
  ongez: 'ongezouten',
  leverprod: 'leverproducten',
  alc: 'alcohol',
  verz: 'verzadigd',
  vetz: 'vet',
  vlb: 'vloeibaar',
  vloeib: 'vloeibaar',
  KH: 'koolhydraten',
  min: 'mineralen',
  Ca: 'calcium',
  Vit: 'vitamine',
};

const englishWords: Readonly<Record<string, string>> = {
  w: 'with',
  wo: 'without',
  av: 'average',
  prep: 'prepared',
  prod: 'product',
  excl: 'excluding',
  incl: 'including',
  vit: 'vitamin',
  sat: 'saturated',
  fa: 'fat',
  conc: 'concentrate',
  CHO: 'carbohydrates',
  choc: 'chocolate',
  unprep: 'unprepared',
  liq: 'liquid',
  sol: 'solid',
  veg: 'vegetable',
  mths: 'months',
  chol: 'cholesterol',
  min: 'minerals',
  p: 'per',
  Vit: 'vitamin',
  Ca: 'calcium',
  Spec: 'Special',
  Cheeseprod: 'Cheeseproduct',
  iodin: 'iodine',
  Yogurt: 'Yoghurt',
};

/** What Dutch puts before the food and the table behind it. */
const before = new Set(
  `rode witte volle magere halfvolle groene zoete krokante heldere gevulde bruine Goudse zachte Turkse
  zoute luchtige gele Chinese zwarte zure Griekse oude blauwe Hollandse jonge droge Limburgse verse
  hartige zoetzure Japanse nieuwe gecondenseerde Bulgaarse Zwitserse rinse dubbelzoute Parmezaanse
  Engelse rauwmelkse karnemelkse oosterse Spaanse Luikse Indische oranje ambachtelijke roze gemengde
  gemarineerde witte/bruine gele/groene zwarte/witte`.split(/\s+/),
);

/** "IJs" and "LU" keep their capitals in the middle of a name too, but for the first. */
const lower = (text: string): string =>
  text.startsWith('IJ') ? `ij${text.slice(2)}` : text.charAt(0).toLowerCase() + text.slice(1);
const capital = (text: string): string =>
  text.startsWith('ij') ? `IJ${text.slice(2)}` : text.charAt(0).toUpperCase() + text.slice(1);

/** Two vowels that would be read as one sound: "vanille-ijs". */
const oneSound = /^(?:a[aeiu]|e[eiu]|i[eij]|o[eiou]|u[iu])$/;
const joined = (start: string, head: string): string =>
  `${start}${/[^a-z]$/.test(start) || oneSound.test(start.slice(-1) + head.charAt(0)) ? '-' : ''}${head}`;

/** "Griekse volle yoghurt" is said with its fat first. */
const fat = /^(?:magere|halfvolle|volle)$/;
const fatFirst = (one: string, other: string): number =>
  Number(fat.test(other)) - Number(fat.test(one));

/** "Worst boterham-" is a "boterhamworst", "Kwark magere" a "magere kwark". */
function inSpokenOrder([first = '', ...rest]: string[]): string[] {
  const place = rest.findIndex((word) => word.endsWith('-'));
  const next = rest[place + 1];
  const stands = (word: string) => before.has(word);
  const isCompound =
    !first.endsWith('-') &&
    place >= 0 &&
    rest.slice(0, place).every(stands) &&
    next !== 'en' &&
    next !== 'of';
  let noun = first;
  const leading: string[] = [];
  let trailing = rest;
  if (isCompound) {
    leading.push(...rest.slice(0, place));
    noun = joined(rest[place]!.slice(0, -1), first.toLowerCase());
    trailing = rest.slice(place + 1);
  }
  let count = 0;
  while (
    stands(trailing[count] ?? '') ||
    (trailing[count] === 'en' && stands(trailing[count + 1] ?? ''))
  )
    count++;
  const described = trailing.slice(0, count);
  if (!described.includes('en')) described.sort(fatFirst);
  const name = [...described, ...leading, noun];
  return [...name.map((word) => (before.has(word) ? word : lower(word))), ...trailing.slice(count)];
}

function written(name: string, table: Readonly<Record<string, string>>): string {
  return name.replace(/(?<![\w-])[A-Za-z]+(?![\w-])/g, (word) =>
    Object.hasOwn(table, word) ? table[word]! : word,
  );
}

/** A Dutch name of the national table as people say it. */
export const readableName = (name: string): string =>
  capital(
    written(inSpokenOrder(name.trim().split(/\s+/)).join(' '), dutchWords).replace(
      / gemiddeld$/,
      ' (gemiddeld)',
    ),
  );

/** An English name of the national table without its abbreviations. */
export const readableEnglish = (name: string): string =>
  written(name.trim(), englishWords).replace(/ average$/, ' (average)');

/** Apart for each language: some foods have the same name in both, with other abbreviations. */
const names = { nl: new Map<string, string>(), en: new Map<string, string>() };

/** For a name that is plain already, and for the table's that was once logged in its place. */
export const readAs = (name: string, plainer: string): void => {
  names.nl.set(name, plainer);
};

/** What a food is called on the screen; every keystroke of a search asks it of hundreds. */
export function spokenName(food: NamedFood & { sourceGroup?: string; fdc?: unknown }): string {
  const language = TavoI18n.language();
  const generic = language === 'en' && genericNames[String(food.fdc)];
  if (generic) return generic;
  const name = TavoI18n.foodName(food);
  if (!food.sourceGroup) return name;
  const known = names[language].get(name);
  if (known) return known;
  const spoken = language === 'nl' ? readableName(name) : readableEnglish(name);
  names[language].set(name, spoken);
  return spoken;
}
