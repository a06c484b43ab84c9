/**
 * Finds Dutch texts of the source that nobody has written in English: `npx tsx
 * scripts/checks/english.ts`. The tour over the screens sees only what it comes across; this also
 * finds the messages of rare moments.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { parseSync } from 'vite';
import { TavoEnglish } from '../../src/language/english';
import { Phrases } from '../../src/language/phrases';

interface Node {
  readonly type: string;
  readonly start: number;
  readonly end: number;
  readonly [field: string]: unknown;
}
interface Shown {
  where: string;
  text: string;
  /** Asked in a dialog, where a phrase inside it is no help: it needs a twin as a whole. */
  asked?: true;
}

/** Words that no English text has. */
const dutchWord =
  /(?<![\p{L}-])(aan|alle|bij|controleer|dag|dat|de|deze|dit|een|en|geen|het|je|jij|jouw|kan|kies|met|naar|niet|nog|om|ook|te|uit|van|voor|wordt|zijn)(?![\p{L}-])/iu;
/** Stands for a value inside a text. */
const VALUE = '\u0001';
const spokenAttribute = /\s(?:placeholder|aria-label|title|alt)="([^"]*)"/g;
const single = /^<(input|img|br|hr|path|circle|rect|line|use|source|wbr)\b|\/>$|^<!--/;

/**
 * Not for the page (search words, names that a figure looks for, what developers read), or written
 * twice as a whole: information pages and recipes, which have a check of their own.
 */
const unseen =
  /^(language\/english|info|recipes\/catalogue|kit\/showcase|settings\/synonyms|training\/exercises\/figures|motion3d\/(characters|viewer)|offline\/worker)|logbook\/sample|\.(test|bench|d)\.ts$/;

const isNode = (value: unknown): value is Node =>
  typeof value === 'object' && value !== null && typeof (value as Node).type === 'string';

/** The name that is called or declared, without what it belongs to. */
function nameOf(node: unknown): string {
  if (!isNode(node)) return '';
  return node.type === 'MemberExpression' ? nameOf(node.property) : String(node.name ?? '');
}
const asking = /^(confirm|agrees)$/;

function textOf(node: unknown): string | undefined {
  if (!isNode(node)) return undefined;
  if (node.type === 'Literal' && typeof node.value === 'string') return node.value;
  if (node.type !== 'TemplateLiteral') return undefined;
  return (node.quasis as { value: { cooked: string } }[]).map((q) => q.value.cooked).join(VALUE);
}

/** Whether a text is known with its values in place. */
function composed(text: string): boolean {
  const parts = text.split(VALUE).map((part) => part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  const whole = new RegExp(`^${parts.join('.+')}$`);
  return TavoEnglish.some(([dutch]) => whole.test(dutch));
}

/** Gathers the texts of one file, and the twins that stand beside them. */
function read(file: string, code: string, phrases: Phrases): Shown[] {
  const shown: Shown[] = [];
  const handled = new Set<unknown>();
  const placeOf = ({ start }: Node) => `${file}:${code.slice(0, start).split('\n').length}`;
  const keep = (text: string, at: Node): void => {
    if (text.includes(VALUE) && composed(text)) return;
    for (const part of text.split(VALUE)) shown.push({ where: placeOf(at), text: part });
  };

  function ask(question: unknown): void {
    const text = textOf(question);
    if (text === undefined || handled.has(question)) return;
    shown.push({ where: placeOf(question as Node), text, asked: true });
    handled.add(question);
  }

  /** Two neighbours of which the second is English are a pair. */
  function pairUp(list: readonly unknown[]): void {
    for (let index = 0; index + 1 < list.length; index++) {
      const dutch = textOf(list[index]);
      const english = textOf(list[index + 1]);
      if (dutch === undefined || english === undefined) continue;
      if (!/\s|^\p{Lu}/u.test(dutch) || dutchWord.test(english)) continue;
      const parts = english.split(VALUE);
      for (const [at, part] of dutch.split(VALUE).entries()) phrases.add(part, parts[at] ?? ' ');
      handled.add(list[index]).add(list[++index]);
    }
  }

  function markup(text: string, at: Node): void {
    const untouched = [false];
    for (const part of text.split(/(<[^>]*>)/)) {
      if (part.startsWith('</')) {
        untouched.pop();
      } else if (part.startsWith('<')) {
        const own = untouched.at(-1)! || part.includes('translate="no"');
        if (!own) for (const [, spoken] of part.matchAll(spokenAttribute)) keep(spoken!, at);
        if (!single.test(part)) untouched.push(own);
      } else if (!untouched.at(-1)) {
        keep(part, at);
      }
    }
  }

  function walk(value: unknown): void {
    if (Array.isArray(value)) for (const part of value) walk(part);
    if (!isNode(value) || handled.has(value) || /^(Import|TS(?!As|Sat|Non))/.test(value.type))
      return;
    if (value.type === 'ArrayExpression') pairUp(value.elements as unknown[]);
    if (value.type === 'CallExpression' || value.type === 'NewExpression')
      pairUp(value.arguments as unknown[]);
    if (value.type === 'CallExpression' && asking.test(nameOf(value.callee)))
      ask((value.arguments as unknown[])[0]);
    if (value.type === 'VariableDeclarator' && nameOf(value.id) === 'question') ask(value.init);
    if (value.type === 'ConditionalExpression') pairUp([value.alternate, value.consequent]);
    if (value.type === 'Property') {
      pairUp([value.key, value.value]);
      walk(value.value);
      return;
    }
    if (value.type === 'ObjectExpression') {
      const properties = value.properties as Node[];
      const named = (name: string) =>
        properties.find(({ key }) => (key as Node | undefined)?.name === name)?.value;
      pairUp([named('nl'), named('en')]);
    }
    if (value.type === 'TaggedTemplateExpression') {
      if ((value.tag as Node).name === 'html') markup(textOf(value.quasi)!, value);
      walk((value.quasi as Node).expressions);
      return;
    }
    const text = textOf(value);
    if (text !== undefined && /\s/.test(text) && dutchWord.test(text)) keep(text, value);
    for (const [field, part] of Object.entries(value)) {
      if (field !== 'quasis' && typeof part === 'object') walk(part);
    }
  }

  const { program, errors } = parseSync(file, code);
  if (errors.length) throw new Error(`${file}: ${errors[0]!.message}`);
  walk(program.body);
  return shown;
}

/** Each Dutch text that stays Dutch for who reads English, with its place. */
export function missingTwins(): string[] {
  const phrases = new Phrases();
  for (const [dutch, english] of TavoEnglish) phrases.add(dutch, english);
  const shown = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !unseen.test(file))
    .flatMap((file) => read(file, readFileSync(`src/${file}`, 'utf8'), phrases));

  return shown.flatMap(({ where, text, asked }) => {
    if (asked) return phrases.has(text) ? [] : [`${where}  ${text}`];
    const bare = text.replace(/^[\s·,:;()&–—-]+|[\s·(–—]+$/g, '').replace(/\s+/g, ' ');
    if (!dutchWord.test(bare) || /[{}<>=;]|https?:/.test(bare)) return [];
    if ([bare, `${bare}.`, text].some((whole) => phrases.has(whole))) return [];
    return dutchWord.test(phrases.translate(bare)) ? [`${where}  ${bare}`] : [];
  });
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const missing = missingTwins();
  console.log(missing.join('\n') || 'Every Dutch text has its English twin.');
  process.exitCode = missing.length ? 1 : 0;
}
