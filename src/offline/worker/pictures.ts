import { fetchFile } from '../../device/stranger';

const PICTURES = 'tavomi-recipe-images-v1';
/** Apart, so that who looks through all recipes still sees the exercises in a gym without reception. */
const EXERCISES = 'tavomi-exercise-images-v1';
const MOST = 640;
const TOGETHER = 250;

const pictures =
  /^\/assets\/(exercises\/(webp\/)?[a-z]+_\d\d(-\w+)*\.(png|webp)|(recipes|foods|hero)\/[a-z\d-]+\.webp)$/;

export const isPicture = (path: string): boolean => pictures.test(path);

const storeOf = (request: Request): string =>
  new URL(request.url).pathname.startsWith('/assets/exercises/') ? EXERCISES : PICTURES;

/**
 * A picture that was seen before comes from this device: its name changes with its content. The large one
 * does for the small one, and the small one for a large one that can't be had.
 */
export async function picture(event: FetchEvent): Promise<Response> {
  const { request } = event;
  const cacheName = storeOf(request);
  // Some hosts have an answer vary with what the browser reads, which is the same on one device.
  const find = (url: string) =>
    caches.match(url, { cacheName, ignoreVary: true }).catch(() => undefined);
  const { url } = request;
  const isSmall = url.endsWith('-small.webp');
  const other = isSmall ? url.replace('-small.webp', '.webp') : url.replace('.webp', '-small.webp');
  const known = (await find(url)) ?? (isSmall ? await find(other) : undefined);
  if (known) return known;
  const answer = await fetchFile(request).catch(() => undefined);
  if (answer?.ok && answer.headers.get('Content-Type')?.startsWith('image/')) {
    event.waitUntil(keep(request, answer.clone()));
    return answer;
  }
  return (await find(other)) ?? answer ?? Response.error();
}

/** Without storage, or without room in it, the picture is simply fetched again next time. */
async function keep(request: Request, answer: Response): Promise<void> {
  try {
    const name = storeOf(request);
    const cache = await caches.open(name);
    await cache.put(request, answer);
    const soon =
      clearing.get(name) ??
      new Promise((done) => setTimeout(done, TOGETHER)).then(() => {
        clearing.delete(name);
        return clear(cache);
      });
    clearing.set(name, soon);
    await soon;
  } catch {}
}

/** A screen full of pictures makes room once. */
const clearing = new Map<string, Promise<void>>();

async function clear(cache: Cache): Promise<void> {
  const stored = await cache.keys();
  const oldest = stored.slice(0, Math.max(0, stored.length - MOST));
  await Promise.all(oldest.map((old) => cache.delete(old)));
}
