import { ON_FIRST_USE, SHELL, VERSION } from 'virtual:files';
import { fetchFile, isPage } from '../../device/stranger';

const SHELLS = 'morsk-shell-';
/** Files of the version before, for pages that still run it. */
const EARLIER = 'tavomi-earlier-files';
const SETTINGS = '/config.js';
/** Longer than this no start waits for the latest settings. */
const PATIENCE = 500;

/** A digest of the content is part of these names, so whoever has one has the right one. */
const lasting = /^\/assets\/[^/]+-[\w-]{8}\.\w+$/;
const page = /(\/|\.html)$/;
const large = /^\/assets\/(body\/[\w.-]+\.(json|webp)|motion3d\/human-(male|female)\.glb)$/;

const shell = new Set(SHELL);
const onFirstUse = (path: string): boolean => ON_FIRST_USE.includes(path) || large.test(path);

/**
 * Whether the server gave what was asked for. Some hosts answer a missing file with the main page, and
 * a network that wants somebody to sign in answers everything with a page of its own; ours name files of
 * this version.
 */
async function isRight(path: string, answer: Response): Promise<boolean> {
  if (!answer.ok || isPage(answer) !== page.test(path)) return false;
  if (!isPage(answer)) return true;
  const files = (await answer.clone().text()).match(/\/assets\/[\w.-]+\.\w+/g);
  return files?.every((name) => shell.has(name) || onFirstUse(name)) ?? false;
}

async function download(path: string): Promise<Response> {
  // What the page has just fetched needn't travel again, unless that was something else.
  for (const cache of [lasting.test(path) ? 'default' : 'no-cache', 'reload'] as const) {
    const answer = await fetch(path, { cache });
    if (!(await isRight(path, answer))) continue;
    // Some hosts shorten the addresses of pages, and a redirected answer can't open a page.
    return answer.redirected ? new Response(answer.body, answer) : answer;
  }
  throw new Error(`No ${path}`);
}

/** What this device has of a path. Earlier versions kept the pages of strangers as well. */
async function kept(path: string, cacheName?: string): Promise<Response | undefined> {
  const known = await caches.match(path, cacheName ? { cacheName } : {}).catch(() => undefined);
  return known && isPage(known) === page.test(path) ? known : undefined;
}

/** More would make whoever uses the application meanwhile wait for its own requests. */
const DOWNLOADS = 6;

export async function fillShell(): Promise<void> {
  const cache = await caches.open(VERSION);
  const waiting = [...SHELL];
  const fill = async (): Promise<void> => {
    for (let path = waiting.shift(); path !== undefined; path = waiting.shift()) {
      const known = lasting.test(path) ? await kept(path) : undefined;
      await cache.put(path, known ?? (await download(path)));
    }
  };
  await Promise.all(Array.from({ length: DOWNLOADS }, fill));
  // What this device has fetched once stays on it, as long as it is the same.
  for (const path of ON_FIRST_USE) {
    const known = await kept(path);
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
        const file = (await from.match(request))!;
        if (!isPage(file)) await to.put(request, file);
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
  return (await kept(path, cacheName)) ?? (page.test(path) ? fetch(request) : fetchFile(request));
}

async function firstUse(event: FetchEvent, path: string): Promise<Response> {
  const known = await kept(path, VERSION);
  if (known) return known;
  const answer = await fetchFile(event.request);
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
  const known = await kept(SETTINGS, VERSION);
  const latest = fetchFile(event.request);
  const stored = latest.then((answer) => (answer.ok ? keep(SETTINGS, answer.clone()) : undefined));
  event.waitUntil(stored.catch(() => {}));
  if (!known) return latest;
  const usable = latest.then((answer) => (answer.ok ? answer : known)).catch(() => known);
  return Promise.race([usable, new Promise<Response>((done) => setTimeout(done, PATIENCE, known))]);
}
