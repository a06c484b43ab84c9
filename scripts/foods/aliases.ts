import { plain } from '../../src/ground/text';
import type { NationalFood } from './sources';

// The national table files a food under its head noun ("Kool bloem- rauw") and abbreviates. These
// rules add the words that people type, so that the search itself has to know nothing of it.

const abbreviations: Readonly<Record<string, string>> = {
  m: 'met',
  z: 'zonder',
  obv: 'op basis van',
  gem: 'gemiddeld',
  hv: 'halfvolle',
  v: 'van',
  ea: 'en andere',
  ed: 'en dergelijke',
  mnd: 'maanden',
  ca: 'circa',
  incl: 'inclusief',
  excl: 'exclusief',
  p: 'per',
};
const abbreviated = new RegExp(`\\b(?:${Object.keys(abbreviations).join('|')})\\b`, 'g');

/** "Kool bloem- rauw" gives "bloemkool" and "bloem kool". */
function inSpokenOrder(name: string): string[] {
  const [first = '', second = ''] = name.split(/\s+/);
  if (!second.endsWith('-') || first.endsWith('-')) return [];
  const head = first.toLowerCase();
  const prefix = second.replaceAll('-', '').toLowerCase();
  const words = [prefix + head, `${prefix} ${head}`];
  return head === 'drink' ? [...words, `${prefix}melk`] : words;
}

const everydayNames: readonly (readonly [name: RegExp, ...words: string[]])[] = [
  [/^Melk chocolade-/, 'warme chocolademelk', 'chocomel', 'chocomelk', 'cacao'],
  [/^Koekje kaas-/, 'kaasstengels', 'kaaskoekjes'],
  [/^Salade kip-/, 'kipsalade'],
  [/^Soep op groentebasis/, 'groentesoep'],
  [/^Soep op peulvruchtenbasis/, 'linzensoep', 'bonensoep'],
  [/^Soep gebonden z vulling/, 'champignonsoep', 'pompoensoep', 'broccolisoep', 'romige soep'],
  [/^Soep op vleesbasis/, 'kippensoep'],
  [/^Cake gem/, 'muffin'],
  [/^Shoarmavlees/, 'döner', 'doner', 'kebab', 'gyros'],
  [/^Eiwitreep/, 'proteïnereep', 'eiwitrepen', 'protein bar'],
  [/^Noten gemengd/, 'notenmix', 'gemengde noten'],
  [/^Noten borrel-/, 'borrelnootjes', 'notenmix'],
  [/^Mineraalwater/, 'spa rood', 'spa blauw', 'bruiswater', 'spa'],
  [/^Water gem/, 'kraanwater', 'spa blauw'],
  [/^Soepstengel/, 'zoute stengels', 'zoutstengels'],
  [/^Zoetstof/, 'stevia', 'zoetjes', 'sucralose', 'aspartaam'],
  [/^Saus tomaten- kant-en-klaar/, 'passata', 'gezeefde tomaten'],
  [/^Rijst witte/, 'basmati', 'basmatirijst', 'pandanrijst', 'jasmijnrijst'],
  [/^Aardappelen nieuwe/, 'krieltjes', 'kriel'],
  [/^Skyr/, 'eiwitrijke yoghurt', 'proteïne yoghurt', 'high protein yoghurt'],
  [/^Saus frites-/, 'frietsaus'],
  [/^Frites /, 'patat', 'friet', 'frietjes'],
  [/^Kaas Goudse 48\+ jong$/, 'jonge kaas'],
  [/^Kaas Goudse 48\+ belegen$/, 'belegen kaas'],
  [/^Koffie latte macchiato/, 'koffie verkeerd', 'latte'],
  [/^Koffie automaat- m melk$/, 'koffie met melk'],
  [/^(?:Groente)?[Bb]alletjes\/-?burgers vegetarisch/, 'vegaburger', 'vegetarische burger'],
  [/^Winegum/, 'winegums'],
  [/^Tomaten uit blik/, 'tomatenblokjes', 'gepelde tomaten'],
  [/^Kruidnoten$/, 'pepernoten'],
];

/** The words by which a national food is found besides its names and the table's own synonym. */
export function addedWords({ name, synonym, group }: NationalFood): string[] {
  const words = inSpokenOrder(name);
  const expanded = name.replace(abbreviated, (short) => abbreviations[short]!);
  if (expanded !== name) words.push(expanded);
  for (const [pattern, ...added] of everydayNames) if (pattern.test(name)) words.push(...added);
  if (group === 'Vleesvervangers en zuivelvervangers' && /vegetarisch|vegan/i.test(name))
    words.push('vleesvervanger');
  return [...new Set(words)].filter((word) => word !== synonym);
}

/** Keeps "%", "<" and ">": they tell apart names that differ only in an amount of fat. */
export const nameKey = (name: string): string =>
  plain(name)
    .replace(/[^a-z0-9%<>]+/g, ' ')
    .trim();
