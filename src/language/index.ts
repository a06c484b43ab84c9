import type { PhrasePair } from './english';
import { pageTranslator } from './page';
import { Phrases } from './phrases';

export type Language = 'nl' | 'en';

/** A product with its Dutch name and, when it has one, its English name. */
export interface NamedFood {
  name: string;
  nameEn?: string | null;
}

const storageKey = 'tavomi-language';

let current: Language | undefined;
/** Fetched only for people who read English. */
let table: readonly PhrasePair[] | undefined;
let fetching: Promise<void> | undefined;
let phrases: Phrases | undefined;
let started = false;
/** Registrations in order; they cost nothing until the first text is shown in English. */
const waiting: ((phrases: Phrases) => void)[] = [
  (all) => {
    for (const [dutch, english] of table!) all.add(dutch, english);
    all.add('Bovenbenen & bilspieren', 'Thighs & glutes');
    all.add(
      '≥ betekent: alleen het bekende deel. Bij sommige invoer ontbreken voedingswaarden.',
      '≥ means: the known amount only. Some entries have missing nutrition values.',
    );
  },
];

function english(): Phrases | undefined {
  if (!table) return undefined;
  phrases ??= new Phrases();
  for (const register of waiting.splice(0)) register(phrases);
  return phrases;
}

/** Asking again costs nothing, and a failed load is tried again. */
function fetchEnglish(): Promise<void> {
  fetching ??= import('./english').then(
    ({ TavoEnglish }) => {
      table = TavoEnglish;
    },
    (error) => {
      fetching = undefined;
      throw error;
    },
  );
  return fetching;
}

function language(): Language {
  if (!current) {
    try {
      current = localStorage.getItem(storageKey) === 'en' ? 'en' : 'nl';
    } catch {
      current = 'nl';
    }
  }
  return current;
}

/** Names that people gave themselves: no word in them is ours to translate. */
let ownNames: ReadonlySet<string> = new Set();

const t = (text: unknown): string => {
  const source = String(text ?? '');
  const all = language() === 'en' && english();
  if (!all || (ownNames.has(source.trim()) && !all.has(source))) return source;
  return all.translate(source) || source;
};

const page = pageTranslator(language, t);

function apply(part: Node | null = document.body): void {
  if (part) page.apply(part);
}

function speak(next: Language): void {
  current = next;
  try {
    localStorage.setItem(storageKey, next);
  } catch {
    // The choice then holds for this page only.
  }
  document.documentElement.lang = next;
  apply();
  window.dispatchEvent(new CustomEvent('tavomi-language', { detail: next }));
}

let asked: Language | undefined;
/** Whether to try again after the phrases did not come. */
let again: () => Promise<boolean> = async () => false;

/** Everything changes at once, and only when the phrases are there; the last choice counts. */
async function set(next: string): Promise<void> {
  if (next !== 'nl' && next !== 'en') return;
  asked = next;
  while (next === 'en' && !table) {
    const failed = await fetchEnglish().then(
      () => false,
      () => true,
    );
    if (asked !== next || (failed && !(await again()))) return;
  }
  speak(next);
}

/** One of two texts that stand side by side, for markup that is marked as not to be translated. */
export const say = (dutch: string, twin: string): string => (language() === 'en' ? twin : dutch);

/** The language of the interface: Dutch is written, English is found by phrase. */
export const TavoI18n = {
  t,
  set,
  apply,
  language,
  locale: (): 'en-GB' | 'nl-NL' => (language() === 'en' ? 'en-GB' : 'nl-NL'),

  /** Leaves names as their owner wrote them, in place of the ones before. */
  keep(names: readonly string[]): void {
    ownNames = new Set(names.map((name) => name.trim()));
  },

  /** Registers an English twin; a later one replaces an earlier one. */
  add(dutch: string, twin: string): void {
    waiting.push((all) => all.add(dutch, twin));
  },

  /**
   * Registers the English names of products once their lists have arrived. Those of the national
   * table replace a phrase with the same Dutch text; those of other products never do.
   */
  addFoods(national: readonly NamedFood[], products: readonly NamedFood[]): void {
    waiting.push((all) => {
      for (const food of national) all.add(food.name, food.nameEn ?? '');
      for (const food of products) if (!all.has(food.name)) all.add(food.name, food.nameEn ?? '');
    });
    if (started && language() === 'en') apply();
  },

  foodName: (food: NamedFood): string =>
    language() === 'nl' ? food.name : food.nameEn || t(food.name),

  /** Ends once texts can be shown in the language of this device; to be awaited before drawing. */
  async ready(): Promise<void> {
    // Without the phrases the page still works; `start` goes after them.
    if (language() === 'en') await fetchEnglish().catch(() => {});
  },

  /**
   * Begins to keep the page translated, once it has been parsed. `retry` asks the user whether to
   * try again when the phrases can't be loaded.
   */
  start(retry: () => Promise<boolean>): void {
    started = true;
    again = retry;
    document.documentElement.lang = language();
    page.watch();
    document.addEventListener('click', (event) => {
      const button = event.target instanceof Element && event.target.closest('[data-language]');
      if (!button) return;
      event.preventDefault();
      void set(button.getAttribute('data-language') ?? '');
    });
    if (language() === 'en' && !table) void set('en');
  },
};
