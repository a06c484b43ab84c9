import { notificationFor, targetOf } from './notifications';
import { isPicture, picture } from './pictures';
import { dropEarlierVersions, fillShell, keepFilesOfOpenPages, shellFile } from './shell';
import { open } from './windows';

declare const self: ServiceWorkerGlobalScope;

interface Routing {
  addRoutes(rule: { condition: { requestMethod: string }; source: 'network' }): Promise<void>;
}

self.addEventListener('install', (event) =>
  event.waitUntil(Promise.all([fillShell(), letPostsPass(event)])),
);

self.addEventListener('activate', (event) => event.waitUntil(takeOver()));

self.addEventListener('fetch', (event) => {
  const { method, url } = event.request;
  const { origin, pathname } = new URL(url);
  if (method !== 'GET' || origin !== location.origin) return;
  const answer = isPicture(pathname) ? picture(event) : shellFile(event, pathname);
  if (answer) event.respondWith(answer);
});

self.addEventListener('message', ({ data }) => {
  if (data?.type === 'ACTIVATE_UPDATE') self.skipWaiting();
});

self.addEventListener('push', (event) => {
  const { title, options } = notificationFor(payloadOf(event));
  event.waitUntil(
    isSilent().then((silent) =>
      silent ? undefined : self.registration.showNotification(title, options),
    ),
  );
});

self.addEventListener('notificationclick', (event) => {
  event.notification.close();
  event.waitUntil(open(targetOf(event.notification.data)));
});

/**
 * What a page sends as it ends is often dropped while the browser asks this worker about it. Where a
 * browser can be told, it doesn't ask.
 */
async function letPostsPass(event: ExtendableEvent & Partial<Routing>): Promise<void> {
  try {
    await event.addRoutes?.({ condition: { requestMethod: 'POST' }, source: 'network' });
  } catch {
    // It goes on asking.
  }
}

/** Nobody is signed in any more, though the subscription could not be ended: see the cloud's client. */
const isSilent = (): Promise<boolean> => caches.has('tavomi-silent').catch(() => false);

/** None, or one that is no JSON, means the same. */
function payloadOf({ data }: PushEvent): unknown {
  try {
    return data?.json();
  } catch {
    return undefined;
  }
}

async function takeOver(): Promise<void> {
  await keepFilesOfOpenPages();
  await dropEarlierVersions();
  await self.clients.claim();
}
