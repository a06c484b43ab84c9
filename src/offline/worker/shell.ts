import { ON_FIRST_USE, SHELL, VERSION } from 'virtual:files';

const SHELLS = 'morsk-shell-';
/** Files of the version before, for pages that still run it. */
const EARLIER = 'tavomi-earlier-files';
const SETTINGS = '/config.js';
/** Longer than this no start waits for the latest settings. */
const PATIENCE = 500;

/** A digest of the content is part of these names, so whoever has one has the right one. */
const lasting = /^\/assets\/[^/]+-[\w-]{8}\.\w+$/;
const large = /^\/assets\/(body\/[\w.-]+\.(json|webp)|motion3d\/human-(male|female)\.glb)$/;

const shell = new Set(SHELL);
const onFirstUse = (path: string): boolean => ON_FIRST_USE.includes(path) || large.test(path);

/** Straight from the server: the browser's own cache may still hold files of another version. */
async function download(path: string): Promise<Response> {
  const answer = await fetch(path, { cache: 'reload' });
  const isPage = answer.headers.get('Content-Type')?.startsWith('text/html') ?? false;
  // Some hosts answer a missing file with the main page.
  if (!answer.ok || isPage !== /(\/|\.html)$/.test(path)) throw new Error(`No ${path}`);
  // Some hosts shorten the addresses of pages, and a redirected answer can't open a page.
  return answer.redirected ? new Response(answer.body, answer) : answer;
}

/** More would make whoever uses the application meanwhile wait for its own requests. */
const DOWNLOADS = 6;

export async function fillShell(): Promise<void> {
  const cache = await caches.open(VERSION);
  const waiting = [...SHELL];
  const fill = async (): Promise<void> => {
    for (let path = waiting.shift(); path !== undefined; path = waiting.shift()) {
      const known = lasting.test(path) ? await caches.match(path) : undefined;
      await cache.put(path, known ?? (await download(path)));
    }
  };
  await Promise.all(Array.from({ length: DOWNLOADS }, fill));
  // What this device has fetched once stays on it, as long as it is the same.
  for (const path of ON_FIRST_USE) {
    const known = await caches.match(path);
    if (known) await cache.put(path, known);
  }
}

const earlierVersions = async (): Promise<string[]> =>
  (await caches.keys()).filter((name) => name.startsWith(SHELLS) && name !== VERSION);

/**
 * Other tabs run the version before until they are reloaded, and may ask for a part of it that they
 * haven't loaded yet.
 */
export async function keepFilesOfOpenPages(): Promise<void> {
  try {
    await caches.delete(EARLIER);
    for (const name of await earlierVersions()) {
      const [from, to] = await Promise.all([caches.open(name), caches.open(EARLIER)]);
      for (const request of await from.keys()) {
        const { pathname } = new URL(request.url);
        if (!lasting.test(pathname) || shell.has(pathname)) continue;
        await to.put(request, (await from.match(request))!);
      }
    }
  } catch {
    // Without room for them those pages ask the server.
  }
}

export async function dropEarlierVersions(): Promise<void> {
  await Promise.all((await earlierVersions()).map((name) => caches.delete(name)));
}

/** The answer to a page's request, or nothing when it is the network's alone. */
export function shellFile(event: FetchEvent, path: string): Promise<Response> | undefined {
  if (path === SETTINGS) return settings(event);
  if (shell.has(path)) return stored(VERSION, event.request, path);
  if (onFirstUse(path)) return firstUse(event, path);
  if (lasting.test(path)) return stored(EARLIER, event.request, path);
  return undefined;
}

/** A browser that closes its storage still gets the network's answer. */
async function stored(cacheName: string, request: Request, path: string): Promise<Response> {
  const known = await caches.match(path, { cacheName }).catch(() => undefined);
  return known ?? fetch(request);
}

async function firstUse(event: FetchEvent, path: string): Promise<Response> {
  const known = await caches.match(path, { cacheName: VERSION }).catch(() => undefined);
  if (known) return known;
  const answer = await fetch(event.request);
  if (answer.ok) event.waitUntil(keep(path, answer.clone()));
  return answer;
}

async function keep(path: string, answer: Response): Promise<void> {
  try {
    const cache = await caches.open(VERSION);
    await cache.put(path, answer);
  } catch {
    // It is fetched again next time.
  }
}

/** The one file that a server may change without a new version: the latest, if it comes at once. */
async function settings(event: FetchEvent): Promise<Response> {
  const known = await caches.match(SETTINGS, { cacheName: VERSION }).catch(() => undefined);
  const latest = fetch(event.request);
  if (!known) return latest;
  const stored = latest.then((answer) => (answer.ok ? keep(SETTINGS, answer.clone()) : undefined));
  event.waitUntil(stored.catch(() => {}));
  const usable = latest.then((answer) => (answer.ok ? answer : known)).catch(() => known);
  return Promise.race([usable, new Promise<Response>((done) => setTimeout(done, PATIENCE, known))]);
}
