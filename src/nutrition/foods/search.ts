import { plain } from '../../ground/text';
import { meantBy } from './meant';
import { aliasesOf } from './product';
import { asListed } from './spoken';

/** What the search reads of a product, a recipe or a diary entry. */
interface Searchable {
  id?: string;
  name?: string;
  nameEn?: string | null;
  sourceDescription?: string;
  brand?: string;
  barcode?: string;
  aliases?: unknown;
}

function searchText(product: Searchable): string {
  const { name = '', nameEn, sourceDescription = '', brand = '', barcode = '' } = product;
  let text = `${name} ${nameEn ?? ''} ${sourceDescription} ${brand} ${barcode}`;
  for (const alias of aliasesOf(product)) text += ` ${alias}`;
  return plain(text);
}

const synonyms: readonly (readonly [start: string, replacement: string])[] = [
  ['proteine', 'eiwit'],
  ['protein', 'eiwit'],
  ['friet', 'frites'],
];

/** "Bitterball" is a bitterbal with its ending off. */
const single = (stem: string): string => stem.replace(/([b-df-hj-np-tv-z])\1$/, '$1');

/** The spellings of one typed word, any of which may stand anywhere in the text. */
function spellings(word: string): string[] {
  const forms = [word];
  const small = /^(.{2,}?)(?:([b-df-hj-np-tv-z])\2?etje|[tp]?je)s?$/.exec(word);
  if (small) forms.push(small[1]! + (small[2] ?? ''));
  for (const [start, replacement] of synonyms)
    if (word.startsWith(start)) forms.push(replacement + word.slice(start.length));
  // Of four letters only a plural such as "eggs": "kaas" would find "muskaatwijn".
  if (word.length > 4 ? /[se]$/.test(word) : /^..[^aeiou]s$/.test(word))
    forms.push(word.slice(0, -1));
  if (word.length > 5 && word.endsWith('en')) forms.push(single(word.slice(0, -2)));
  return forms;
}

type WordTest = (text: string) => boolean;

function wordTest(word: string): WordTest {
  // Inside a word it would also find "ongekookt" and "gekookte".
  if (word === 'gekookt') return (text) => /(?<![a-z0-9])gekookt(?![a-z0-9])/.test(text);
  const forms = spellings(word);
  return (text) => forms.some((form) => text.includes(form));
}

const inflected: Readonly<Record<string, string>> = {
  gekookte: 'gekookt',
  rauwe: 'rauw',
  oude: 'oud',
};

const wordsIn = (text: string): string[] => text.match(/[a-z0-9]+/g) ?? [];

const wordsOf = (query: string): string[] =>
  wordsIn(asListed(plain(query))).map((word) => inflected[word] ?? word);

let lastQuery = '';
/** As typed, where that was read as other words. */
let lastTyped: string | undefined;
let lastTests: readonly WordTest[] = [];
let lastMeaning: ReadonlyMap<string, number> | undefined;

function testsFor(query: string): readonly WordTest[] {
  if (query !== lastQuery) {
    const words = wordsOf(query);
    const typed = wordsIn(plain(query)).join(' ');
    lastTyped = typed === words.join(' ') ? undefined : typed;
    lastTests = words.map(wordTest);
    lastMeaning = meaning(query);
    lastQuery = query;
  }
  return lastTests;
}

/**
 * Whether the query means this product, or all its words are among the product's names and search words.
 * `shownName` is what the screen calls it, where the table may write "w" for "with". Whoever types that
 * finds it, also with words that are read as others.
 */
export function PelaProductSearch(product: Searchable, query = '', shownName = ''): boolean {
  const tests = testsFor(query);
  if (tests.length === 0 || (product.id && lastMeaning?.has(product.id))) return true;
  const shown = plain(shownName);
  if (lastTyped && wordsIn(shown).join(' ').startsWith(lastTyped)) return true;
  const text = `${searchText(product)} ${shown}`;
  return tests.every((test) => test(text));
}

/** The place of every name that was ever sorted: comparing thousands anew costs a keystroke. */
let places = new Map<string, number>();

function inNameOrder<Item extends { name: string }>(items: Item[]): Item[] {
  if (items.some(({ name }) => !places.has(name))) {
    const names = [...new Set([...places.keys(), ...items.map(({ name }) => name)])];
    const { compare } = new Intl.Collator('nl-NL');
    names.sort(compare);
    places = new Map();
    let place = 0;
    names.forEach((name, index) => {
      // Names that the collation finds equal share a place, so that their products keep their order.
      if (index && compare(names[index - 1]!, name) !== 0) place = index;
      places.set(name, place);
    });
  }
  return items.sort((one, other) => places.get(one.name)! - places.get(other.name)!);
}

/** What has to be prepared first stands behind what can be eaten. */
const unprepared = /(?<![a-z])onbereid(?![a-z])|^(?:bak)?mix /i;

type Listed = { name: string; nameEn?: string | null; id?: string; aliases?: unknown };

/**
 * How well a food fits the query, best first: the food itself ("Honing"), the food and more about it
 * ("Honing vloeibaar"), a name that begins with the same letters ("Honingmeloen"), one that has every
 * word as a word of its own, and all others.
 */
function fitting(query: string): (item: Listed, shown: string) => number {
  const start = query.trim().toLowerCase();
  const words = wordsOf(start).map(
    (word) => `(?<![a-z0-9])(?:${spellings(word).join('|')})(?:e?s|e?n)?(?![a-z0-9])`,
  );
  const whole = new RegExp(`^${words.join('[^a-z0-9]+')}`);
  const each = words.map((word) => new RegExp(word));
  return (item, shown) => {
    const names = [shown, item.name, item.nameEn ?? ''].map(plain);
    let begins = false;
    for (const name of names) {
      const found = whole.exec(name)?.[0];
      if (found === name) return 0;
      begins ||= found !== undefined;
    }
    if (begins) return 1;
    if (shown.toLowerCase().startsWith(start)) return 2;
    const text = [...names, plain(aliasesOf(item).join(' '))].join(' ');
    return each.every((word) => word.test(text)) ? 3 : 4;
  };
}

/** What a plain word means, also when it is typed as a plural, small, or with a measure before it. */
function meaning(query: string): ReadonlyMap<string, number> | undefined {
  const typed = plain(query.trim());
  const listed = asListed(typed);
  for (const word of [typed, listed, ...spellings(listed)]) {
    const meant = meantBy(word);
    if (meant) return meant;
  }
  return undefined;
}

/**
 * The order in which matches are shown: what a plain word means to everybody, then the names that fit
 * the query best, each group by Dutch name. `shownName` gives the name in the language of the
 * interface.
 */
export function inSearchOrder<Item extends Listed>(
  items: readonly Item[],
  query: string,
  shownName: (item: Item) => string,
): Item[] {
  if (!/[a-z0-9]/i.test(query)) return inNameOrder([...items]);
  const meant = meaning(query);
  const rank = fitting(query);
  const plainest: Item[] = [];
  const groups: Item[][] = [];
  for (const item of items) {
    const place = item.id && meant?.get(item.id);
    if (typeof place === 'number') plainest[place] = item;
    else {
      const group = 2 * rank(item, shownName(item)) + Number(unprepared.test(item.name));
      groups[group] ??= [];
      groups[group].push(item);
    }
  }
  return [...plainest.filter(Boolean), ...groups.flatMap(inNameOrder)];
}
