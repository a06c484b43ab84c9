/*
 * Puts a proxy between the browsers and the real server, which can answer in the server's place as
 * the sign-in page of a guest network does. `stranger` decides per request whether that happens;
 * the tests switch it on and off around page loads. They then search the caches for the foreign
 * page and check that the application still opens, also offline.
 */
import { createServer, type IncomingMessage, request, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import {
  type App,
  ableOffline,
  type Device,
  localLogbook,
  openApp,
  PASSWORD,
  settledLogbook,
  signIn,
} from './support/app';

/** What a network answers in the place of our server: a page that may be kept, the way to one, a refusal. */
const answers = {
  'a page': [200, { 'Cache-Control': 'max-age=3600' }],
  'the way to a page': [302, { Location: '/guests' }],
  'a refusal': [511, {}],
} as const;

let app: App;
let between: Server;
/** What the network does with a request; nothing: it lets it through. */
let stranger: ((asked: IncomingMessage) => keyof typeof answers | undefined) | undefined;

beforeAll(async () => {
  app = await openApp();
  // Read before the address is replaced below; afterwards it would name the proxy, which would
  // then pass requests on to itself.
  const { hostname, port } = new URL(app.server.url);
  between = createServer((asked, response) => {
    // `/guests` gets the page whatever `stranger` says. Otherwise the redirect to it would be
    // answered with the same redirect, without end.
    const kind = asked.url === '/guests' ? 'a page' : stranger?.(asked);
    if (kind) {
      const [status, headers] = answers[kind];
      // Lets the unread body of the request flow away, so the connection can go on to a next
      // request.
      asked.resume();
      response.writeHead(status, { 'Content-Type': 'text/html', ...headers });
      response.end('<title>Guests</title><script src="/assets/guests.js"></script>');
      return;
    }
    const { method, headers, url } = asked;
    const passed = request({ hostname, port, path: url, method, headers }, (answer) => {
      response.writeHead(answer.statusCode!, answer.headers);
      answer.pipe(response);
    });
    // Breaks the browser's connection when the server can't be reached, so the page sees a failed
    // request instead of waiting for an answer.
    passed.on('error', () => response.destroy());
    asked.pipe(passed);
  });
  // Port 0 lets the system choose a free one, which is read back for the new address.
  await new Promise<void>((listening) => between.listen(0, '127.0.0.1', listening));
  // Browsers reach the server through it.
  app.server.url = `http://127.0.0.1:${(between.address() as AddressInfo).port}`;
});
afterAll(async () => {
  // Connections that browsers hold open would otherwise keep the proxy from closing.
  between?.closeAllConnections();
  between?.close();
  await app?.close();
});

afterEach(() => {
  // A test that fails halfway doesn't reach its own reset, and the next one would start on a
  // foreign network.
  stranger = undefined;
});

async function signedIn(email: string): Promise<Device> {
  await app.server.account(email, PASSWORD, { consent: 'granted', logbook: settledLogbook() });
  const device = await app.device();
  // The worker must be in control before a test turns the network against the page.
  await ableOffline(device.page);
  await signIn(device.page, email);
  return device;
}

const entered = (page: Page) => page.waitForSelector('#main:not([hidden])');

/** Where a stranger's page lies in the caches. */
const strangers = (page: Page) =>
  page.evaluate(async () => {
    const found: string[] = [];
    // Looks through all caches of the origin, whatever their names, and returns addresses so a
    // failure tells what was kept.
    for (const name of await caches.keys()) {
      const cache = await caches.open(name);
      for (const asked of await cache.keys())
        if ((await (await cache.match(asked))!.text()).includes('<title>Guests'))
          found.push(asked.url);
    }
    return found;
  });

test.each(Object.keys(answers) as (keyof typeof answers)[])(
  'a network that answers everything with %s leaves nothing behind',
  async (kind) => {
    const { page, context, errors } = await signedIn(`${kind.replaceAll(' ', '-')}@example.nl`);
    // Takes the script's name from the worker's own text, while the network still lets requests
    // through.
    const scripts = await page.evaluate(async () => {
      const worker = await (await fetch('/service-worker.js')).text();
      return worker.match(/\/assets\/three-[\w-]+\.js/g)!;
    });
    const files = [
      ...new Set(scripts),
      '/config.js',
      '/assets/motion3d/human-male.glb',
      '/assets/hero/hero-man.webp',
    ];
    /** The types of what the page gets. */
    const get = () =>
      page.evaluate(
        (all) =>
          Promise.all(
            all.map((file) =>
              fetch(file).then(
                ({ ok, headers }) => (ok ? headers.get('Content-Type')!.split('/')[0] : ''),
                () => '',
              ),
            ),
          ),
        files,
      );

    stranger = () => kind;
    await page.goto(`${app.server.url}/?view=water`);
    // Makes a change that can't reach the server now, so there is something to send once the
    // connection is back.
    await page.click('[data-water-quick="300"]');
    // An empty string stands for a failed fetch or a status that is not ok. In the case of the
    // refusal, the `text` of `/config.js` must come from a kept copy, since 511 is not ok.
    expect(await get()).toEqual(['', 'text', '', '']);
    expect(await strangers(page)).toEqual([]);

    stranger = undefined;
    // The browser itself never went offline here, so the event is sent by hand.
    await page.evaluate(() => window.dispatchEvent(new Event('online')));
    await expect.poll(async () => (await localLogbook(page)).dirty).toBe(false);
    // The same addresses now give their real types. A foreign page kept for the model would show
    // up as `text` instead of `model`.
    expect(await get()).toEqual(['text', 'text', 'model', 'image']);
    await context.setOffline(true);
    await page.reload();
    await entered(page);
    expect(errors).toEqual([]);
    await context.close();
  },
);

test('a page that comes while the worker installs never takes the place of the application', async () => {
  // Spares navigations and deceives other requests for a page: `/` opened in a tab passes, while
  // `/` fetched by a script gets the foreign page.
  stranger = ({ url, headers }) =>
    /(\/|\.html)$/.test(url!) && headers['sec-fetch-mode'] !== 'navigate' ? 'a page' : undefined;
  const { page, context } = await app.device();
  const settled = () =>
    page.evaluate(async () => {
      const registration = await navigator.serviceWorker.getRegistration();
      return !registration?.installing;
    });
  await expect.poll(settled).toBe(true);
  expect(await strangers(page)).toEqual([]);
  stranger = undefined;
  // With the network honest again, the page must still get a working worker, and then open without
  // a connection.
  await page.reload();
  await ableOffline(page);
  await context.setOffline(true);
  await page.reload();
  await page.waitForSelector('#auth-screen:not([hidden])');
  await context.close();
});

test('pages of strangers that an earlier version kept are never looked at again', async () => {
  const { page, context } = await signedIn('eerder@example.nl');
  const model = '/assets/motion3d/human-male.glb';
  await page.evaluate(
    async (files) => {
      // Plants the foreign page in the application's own cache, over the entries for the same
      // addresses.
      const name = (await caches.keys()).find((one) => one.startsWith('morsk-shell-'))!;
      const cache = await caches.open(name);
      const headers = { 'Content-Type': 'text/html' };
      for (const file of files)
        await cache.put(file, new Response('<title>Guests</title>', { headers }));
    },
    ['/config.js', model],
  );
  await page.reload();
  await entered(page);
  expect(await page.evaluate((file) => fetch(file).then(({ ok }) => ok), model)).toBe(true);
  // Asks repeatedly, as the entries may disappear only some time after the page has opened.
  await expect.poll(() => strangers(page)).toEqual([]);
  await context.close();
});
