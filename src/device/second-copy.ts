// A browser writes `localStorage` to the disk some seconds later, and minutes later once large texts
// change often. When it ends without a goodbye, all of that is gone. A database is written at once, so it
// keeps a second copy of what people entered, for the next start.

const NAME = 'tavomi-second-copy';
const TEXTS = 'texts';
/** Grows with every change, here and in the database: whoever is behind missed something. */
const CHANGES = 'tavomi-changes';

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

const due = new Set<string>();

async function copyDue(): Promise<void> {
  try {
    const store = await texts('readwrite');
    for (const key of due) {
      const text = localStorage.getItem(key);
      if (text === null) store.delete(key);
      else store.put(text, key);
    }
    store.put(changes(), CHANGES);
  } catch {
    // A browser without a database has the first copy.
  }
  due.clear();
}

/** Writes a text to `localStorage`, or removes it, and has that copied. Throws when it doesn't fit. */
export function keepText(key: string, text: string | null): void {
  if (text === null) localStorage.removeItem(key);
  else localStorage.setItem(key, text);
  if (due.size === 0) setTimeout(copyDue, DELAY);
  due.add(key);
  try {
    localStorage.setItem(CHANGES, String(changes() + 1));
  } catch {
    // Full: there is nothing newer to copy either.
  }
}

/** Leaves no copy of anything: what was just removed from the first copy is to be gone. */
export async function dropCopies(): Promise<void> {
  try {
    (await texts('readwrite')).clear();
  } catch {
    // There are none.
  }
}

async function compare(): Promise<void> {
  const store = await texts('readonly');
  const behind = changes();
  if (!((await answerOf(store.get(CHANGES))) > behind)) return;
  const [keys, copies] = await Promise.all([
    answerOf(store.getAllKeys()),
    answerOf(store.getAll()),
  ]);
  // This came too late: somebody went on with what there was.
  if (changes() !== behind) return;
  for (const [index, name] of keys.entries()) {
    const key = String(name);
    const newValue = String(copies[index]);
    localStorage.setItem(key, newValue);
    // Whoever read the old text goes on from this one, as after a change in another tab.
    dispatchEvent(new StorageEvent('storage', { key, newValue }));
  }
}

/**
 * Ends once everything that was stored can be read: what the first copy missed is back in it. It begins
 * with this file, so that the application starts meanwhile.
 */
export const broughtBack: Promise<void> = Promise.race([
  compare().catch(() => {}),
  new Promise<void>((ended) => setTimeout(ended, PATIENCE)),
]);
