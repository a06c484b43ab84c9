// A browser writes `localStorage` to the disk some seconds later, and minutes later once large texts
// change often. When it ends without a goodbye, all of that is gone. A database is written at once, so it
// keeps a second copy of what people entered, for the next start.

const NAME = 'tavomi-second-copy';
const TEXTS = 'texts';
/** Grows with every change, here and in the database: whoever is behind missed something. */
const CHANGES = 'tavomi-changes';

/** Up to which change the database is complete, and what there was to read by then. */
interface Extent {
  change: number;
  names: string[];
}

interface Copy {
  text: string;
  /** The last change when it was copied. */
  change: number;
}

/** Changes that follow quickly are copied in one go, after the screen has answered. */
const DELAY = 300;
/** Nobody waits longer for a database that doesn't open. */
const PATIENCE = 3000;

let database: Promise<IDBDatabase> | undefined;

const answerOf = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

function openAnew(): Promise<IDBDatabase> {
  const request = indexedDB.open(NAME);
  request.onupgradeneeded = () => request.result.createObjectStore(TEXTS);
  return answerOf(request);
}

async function openDatabase(): Promise<IDBDatabase> {
  const page = globalThis as { tavomiOpening?: Promise<IDBDatabase | undefined> | undefined };
  // The page's first script began with it, which counts once.
  const early = page.tavomiOpening;
  page.tavomiOpening = undefined;
  const opened = (await early) ?? (await openAnew());
  // A phone may end it behind a page that was away for long.
  opened.onclose = () => {
    database = undefined;
  };
  return opened;
}

async function texts(mode: IDBTransactionMode): Promise<IDBObjectStore> {
  database ??= openDatabase();
  // The next one waits for no disk: the system has it, whatever happens to the browser.
  return (await database).transaction(TEXTS, mode, { durability: 'relaxed' }).objectStore(TEXTS);
}

const changes = (): number => Number(localStorage.getItem(CHANGES));

const extent = (): Extent => ({ change: changes(), names: Object.keys(localStorage) });

const due = new Set<string>();

async function copyDue(): Promise<void> {
  if (due.size === 0) return;
  try {
    const store = await texts('readwrite');
    const change = changes();
    for (const key of due) {
      const text = localStorage.getItem(key);
      if (text === null) store.delete(key);
      else store.put({ text, change } satisfies Copy, key);
    }
    store.put(extent(), CHANGES);
    // A page that is closed has no time to let it end by itself.
    store.transaction.commit();
  } catch {
    // A browser without a database has the first copy.
  }
  due.clear();
}

/** What this page changed since it began. */
const changed: string[] = [];

/** Writes a text to `localStorage`, or removes it, and has that copied. Throws when it doesn't fit. */
export function keepText(key: string, text: string | null): void {
  if (text === null) localStorage.removeItem(key);
  else localStorage.setItem(key, text);
  changed.push(key);
  if (due.size === 0) setTimeout(copyDue, DELAY);
  due.add(key);
  try {
    localStorage.setItem(CHANGES, String(changes() + 1));
  } catch {
    // Full: there is nothing newer to copy either.
  }
  if (document.hidden) void copyDue();
}

/** Leaves no copy of what was just removed: it is to be gone, also when the browser ends now. */
export async function dropCopies(): Promise<void> {
  try {
    const store = await texts('readwrite');
    store.clear();
    store.put(extent(), CHANGES);
  } catch {
    // There are none.
  }
}

/** Whoever read the old text goes on from this one, as after a change in another tab. */
function bringBack(key: string, newValue: string | null): void {
  if (newValue === null) localStorage.removeItem(key);
  else localStorage.setItem(key, newValue);
  dispatchEvent(new StorageEvent('storage', { key, newValue }));
}

async function compare(): Promise<void> {
  const behind = changes();
  const found = Object.keys(localStorage);
  const store = await texts('readonly');
  const reached: Extent | undefined = await answerOf(store.get(CHANGES));
  if (!(reached && reached.change > behind)) return;
  const [keys, copies] = await Promise.all([
    answerOf(store.getAllKeys()),
    answerOf<Copy[]>(store.getAll()),
  ]);
  const missed = copies.flatMap(({ text, change }, index) => {
    const key = String(keys[index]);
    return key !== CHANGES && change > behind ? [{ key, text }] : [];
  });
  // Whether another tab went on with what there was.
  const isLate = changes() !== behind + changed.length;
  const isNewer = (key: string) => isLate || changed.includes(key);
  if (!isLate) {
    for (const key of found)
      if (key !== CHANGES && !isNewer(key) && !reached.names.includes(key)) bringBack(key, null);
  }
  localStorage.setItem(CHANGES, String(Math.max(changes(), reached.change + changed.length)));
  for (const { key, text } of missed)
    if (!isNewer(key)) bringBack(key, text);
    // What was removed since is not wanted back.
    else if (localStorage.getItem(key) !== null)
      dispatchEvent(new CustomEvent('tavomi-missed', { detail: { key, text } }));
}

/**
 * Ends once everything that was stored can be read: what the first copy missed is back in it. It begins
 * with this file, so that the application starts meanwhile.
 */
export const broughtBack: Promise<void> = Promise.race([
  compare().catch(() => {}),
  new Promise<void>((ended) => setTimeout(ended, PATIENCE)),
]);

/**
 * `localStorage`, of which every change is copied. It is asked for anew each time: a browser that blocks
 * storage throws at the mere name.
 */
export const keptTexts = {
  get length() {
    return localStorage.length;
  },
  key: (index: number) => localStorage.key(index),
  getItem: (key: string) => localStorage.getItem(key),
  setItem: keepText,
  removeItem: (key: string) => keepText(key, null),
  complete: broughtBack,
};

if (typeof document !== 'undefined')
  document.addEventListener('visibilitychange', () => document.hidden && copyDue());
