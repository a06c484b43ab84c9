import { aliasesOf } from './product';

/** What the search reads of a product, a recipe or a diary entry. */
interface Searchable {
  name?: string;
  nameEn?: string | null;
  sourceDescription?: string;
  brand?: string;
  barcode?: string;
  aliases?: unknown;
}

const marks = /[\u0300-\u036f]/g;

const normalise = (text: string): string =>
  text
    .normalize('NFD')
    .replace(marks, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ')
    .trim();

/**
 * Normalised texts by their raw text: a keystroke asks for the same two thousand again. Keyed by
 * text, not by product, because screens search through fresh copies of the products.
 */
const normalised = new Map<string, string>();
const MOST_KEPT = 8000;

function searchText(product: Searchable): string {
  const { name = '', nameEn, sourceDescription = '', brand = '', barcode = '' } = product;
  let raw = `${name} ${nameEn ?? ''} ${sourceDescription} ${brand} ${barcode}`;
  for (const alias of aliasesOf(product)) raw += ` ${alias}`;
  let text = normalised.get(raw);
  if (text === undefined) {
    text = normalise(raw);
    if (normalised.size >= MOST_KEPT) normalised.clear();
    normalised.set(raw, text);
  }
  return text;
}

const synonyms: readonly (readonly [start: string, replacement: string])[] = [
  ['proteine', 'eiwit'],
  ['protein', 'eiwit'],
  ['friet', 'frites'],
];

/** The spellings of one typed word, any of which may stand anywhere in the text. */
function spellings(word: string): string[] {
  const forms = [word];
  for (const [start, replacement] of synonyms)
    if (word.startsWith(start)) forms.push(replacement + word.slice(start.length));
  if (word.length > 4 && /[se]$/.test(word)) forms.push(word.slice(0, -1));
  if (word.length > 5 && word.endsWith('en')) forms.push(word.slice(0, -2));
  return forms;
}

type WordTest = (text: string) => boolean;

function wordTest(word: string): WordTest {
  // Inside a word it would also find "ongekookt" and "gekookte".
  if (word === 'gekookt') return (text) => ` ${text} `.includes(' gekookt ');
  const forms = spellings(word);
  return (text) => forms.some((form) => text.includes(form));
}

const inflected: Readonly<Record<string, string>> = { gekookte: 'gekookt', rauwe: 'rauw' };

let lastQuery = '';
let lastTests: readonly WordTest[] = [];

function testsFor(query: string): readonly WordTest[] {
  if (query !== lastQuery) {
    const words = normalise(query).split(' ').filter(Boolean);
    lastTests = words.map((word) => wordTest(inflected[word] ?? word));
    lastQuery = query;
  }
  return lastTests;
}

/** Whether every word of the query is found among the names and search words of the product. */
export function PelaProductSearch(product: Searchable, query = ''): boolean {
  const tests = testsFor(query);
  if (tests.length === 0) return true;
  const text = searchText(product);
  return tests.every((test) => test(text));
}

const collator = new Intl.Collator('nl-NL');

/**
 * The order in which matches are shown: names that begin with the query first, then by Dutch name.
 * `shownName` gives the name in the language of the interface.
 */
export function inSearchOrder<Item extends { name: string }>(
  items: readonly Item[],
  query: string,
  shownName: (item: Item) => string,
): Item[] {
  const start = query.trim().toLowerCase();
  const byName = (one: Item, other: Item): number => collator.compare(one.name, other.name);
  if (start === '') return [...items].sort(byName);
  const first: Item[] = [];
  const rest: Item[] = [];
  for (const item of items)
    (shownName(item).toLowerCase().startsWith(start) ? first : rest).push(item);
  return [...first.sort(byName), ...rest.sort(byName)];
}
