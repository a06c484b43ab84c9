/*
 * Runs a built copy of the app in a browser and takes away its server, its files or its
 * connection, to see what the browser still manages by itself. The shared `app` serves that copy
 * from a temporary folder, where the data of one server and the next version are kept too. Tests
 * change the copy as they go: pictures come and go, the exercises are removed, and later the whole
 * build is replaced, so their order matters. The plain host at the end reads the build in
 * `JOURNEY_DIST` itself.
 */
import { cp, mkdir, mkdtemp, readdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { build } from 'vite';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { startServer } from '../server';
import { type App, ableOffline, localLogbook, openApp, PASSWORD, signIn } from './support/app';

const PICTURES = 'tavomi-recipe-images-v1';
const MOST_PICTURES = 640;

let folder: string;
let dist: string;
let app: App;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'tavomi-offline-'));
  dist = join(folder, 'dist');
  // Tests delete and overwrite files in the served build, so they work on a copy and
  // `JOURNEY_DIST` stays whole for the plain host.
  await cp(process.env.JOURNEY_DIST!, dist, { recursive: true });
  app = await openApp({ dist });
});
afterAll(async () => {
  await app?.close();
  await rm(folder, { recursive: true, force: true });
});

async function signedIn(email: string, on = app) {
  const device = await on.signedIn(email);
  await ableOffline(device.page);
  return device;
}

const entered = (page: Page) => page.waitForSelector('#main:not([hidden])');

const cacheNames = (page: Page) => page.evaluate(() => caches.keys());
const stored = (page: Page, name: string) =>
  page.evaluate(async (wanted) => {
    // Opening a cache that doesn't exist creates it, so before the first picture this gives an
    // empty list and no error.
    const cache = await caches.open(wanted);
    return (await cache.keys()).map(({ url }) => new URL(url).pathname);
  }, name);

test('starts, works and reloads without a connection, and catches up with one', async () => {
  // The data get a folder of their own, so that the server started later goes on with the same
  // account and logbook.
  const dataDir = join(folder, 'data');
  const own = await openApp({ dist, dataDir });
  const { url } = own.server;
  const { page, errors } = await signedIn('anna@example.nl', own);
  await own.server.close();

  await page.goto(`${url}/?view=diary`);
  await entered(page);
  await page.goto(`${url}/privacy-en.html`);
  expect(await page.title()).toBe('Privacy · Tavomi');
  await page.goto(`${url}/?view=data`);
  await entered(page);
  const logbook = (await localLogbook(page)).data;
  logbook.recipeFavorites.push('offline');
  await page.setInputFiles('#import-file', {
    name: 'backup.json',
    mimeType: 'application/json',
    buffer: Buffer.from(JSON.stringify(logbook)),
  });
  await page.click('.tavo-confirm .is-primary');
  await expect
    .poll(async () => (await localLogbook(page)).data.recipeFavorites)
    .toEqual(['offline']);
  await page.reload();
  await entered(page);
  expect((await localLogbook(page)).dirty).toBe(true);

  // The port has to be the same: stored data, caches and the worker belong to an origin, and the
  // port is part of that.
  const server = await startServer({ dist, dataDir, port: Number(new URL(url).port) });
  // The browser never lost its network, just the server, so it has no reason to fire `online` by
  // itself.
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  await expect.poll(async () => (await localLogbook(page)).dirty, { timeout: 30_000 }).toBe(false);
  const { rows } = await server.db.query(
    `select payload -> 'recipeFavorites' as favorites from public.morsk_logbooks
      join auth.users on id = user_id where email = 'anna@example.nl'`,
  );
  expect(rows).toEqual([{ favorites: ['offline'] }]);
  expect(errors).toEqual([]);
  await own.close();
  await server.close();
});

test('lets the usage figures of a visit through that ends by a reload', async () => {
  const email = 'herladen@example.nl';
  const { page, context, settled } = await signedIn(email);
  await app.server.db.query(
    'insert into public.morsk_usage_consent select id, true from auth.users where email = $1',
    [email],
  );
  const visits = 16;
  // Runs 17 times for 16 visits: the first reload ends the visit that began before the consent was
  // stored, and the other sixteen each end a visit that began after it.
  for (let reload = 0; reload <= visits; reload++) {
    // Listens before it reloads, or the answer could come in before anybody waits for it.
    await Promise.all([page.waitForResponse('**/morsk_metrics_consent'), page.reload()]);
    await settled();
  }
  const opened = "select from public.morsk_events where event = 'app_open'";
  await expect
    .poll(async () => (await app.server.db.query(opened)).rows.length)
    .toBeGreaterThanOrEqual(visits);
  await context.close();
});

test('follows a server that starts afresh under the same address', async () => {
  const own = await openApp({ dist });
  const { page } = await own.device();
  await ableOffline(page);
  await own.server.close();
  const server = await startServer({ dist, port: Number(new URL(own.server.url).port) });
  await server.account('kim@example.nl', PASSWORD, { consent: 'granted' });
  await page.reload();
  await signIn(page, 'kim@example.nl');
  await own.close();
  await server.close();
});

test('keeps the pictures that were seen last', async () => {
  const pictures = join(dist, 'assets/recipes');
  await mkdir(pictures, { recursive: true });
  const names = Array.from({ length: MOST_PICTURES + 1 }, (_, index) => `picture-${index}.webp`);
  // A file holds its own name as text, so that an answer shows which picture it is.
  await Promise.all(names.map((name) => writeFile(join(pictures, name), name)));
  const { page } = await signedIn('piet@example.nl');
  const see = (wanted: string[]) =>
    page.evaluate(
      (all) =>
        Promise.all(all.map((name) => fetch(`/assets/recipes/${name}`).then((r) => r.text()))),
      wanted,
    );
  const [first, second, ...others] = names;
  const last = others.pop()!;
  const exercises = join(dist, 'assets/exercises/webp');
  // Relies on the order of the folder: two pictures in two sizes, the small one first. One size of
  // either is loaded below, and later all four names have to answer.
  const [smallOne, one, smallOther, other] = await readdir(exercises);
  const seeExercise = (name?: string) =>
    page.evaluate((name) => fetch(`/assets/exercises/webp/${name}`).then((r) => r.ok), name);
  await seeExercise(one);
  await seeExercise(smallOther);

  await see([first!]);
  await expect.poll(() => stored(page, PICTURES)).toHaveLength(1);
  // Fills the cache exactly: the first, the second and the 638 others make 640. If the answer for
  // `missing.webp` were kept as well, the first picture would have to make room, and the check on
  // `first` would fail.
  await see([second!, ...others, 'missing.webp']);
  await expect.poll(() => stored(page, PICTURES)).toHaveLength(MOST_PICTURES);
  expect(await stored(page, PICTURES)).toContain(`/assets/recipes/${first}`);
  await see([last]);
  await expect.poll(() => stored(page, PICTURES)).not.toContain(`/assets/recipes/${first}`);
  const left = await stored(page, PICTURES);
  expect(left).toHaveLength(MOST_PICTURES);
  expect(left).toEqual(
    expect.arrayContaining([second, last].map((name) => `/assets/recipes/${name}`)),
  );

  await rm(pictures, { recursive: true });
  expect(await see([last])).toEqual([last]);
  // One size does for the other.
  await rm(exercises, { recursive: true });
  for (const name of [one, smallOne, smallOther, other]) expect(await seeExercise(name)).toBe(true);
  await page.context().close();
});

test('shows what the server pushes, also while no page is open', async () => {
  const { page, context } = await signedIn('kim@example.nl');
  await context.grantPermissions(['notifications'], { origin: app.server.url });
  const session = await context.newCDPSession(page);
  // Listens before `ServiceWorker.enable` is sent, because that command makes the browser report
  // its registrations. A report can be empty, hence the check on the first entry.
  const registered = new Promise<string>((found) => {
    session.on('ServiceWorker.workerRegistrationUpdated', ({ registrations }) => {
      if (registrations[0]) found(registrations[0].registrationId);
    });
  });
  await session.send('ServiceWorker.enable');
  const registrationId = await registered;
  const timer = { type: 'cooking-timer', timerId: 'soep.1', title: 'Klaar', body: 'Soep' };
  // The browser forgets what it is asked about while it is still about to show it: hence the pause,
  // and another push when that was too short.
  const shown = async () => {
    // Payloads other than the timer come out as one general notification under a single tag. A
    // notification replaces an earlier one with the same tag, so pushing again on the next poll
    // doesn't lengthen the list.
    for (const data of ['', 'no json', JSON.stringify(timer)])
      await session.send('ServiceWorker.deliverPushMessage', {
        origin: app.server.url,
        registrationId,
        data,
      });
    await page.waitForTimeout(500);
    return page.evaluate(async () => {
      const registration = await navigator.serviceWorker.ready;
      return (await registration.getNotifications())
        .map(({ title, tag }) => `${title} ${tag}`)
        .sort();
    });
  };
  await expect.poll(shown).toEqual(['Klaar cooking-soep.1', 'Tavomi. morsk-meetmoment']);
  await context.close();
});

describe('a new version', () => {
  // A function, because `folder` is filled in `beforeAll`, after the body of `describe` has run.
  const next = () => join(folder, 'next');
  const scriptsOf = async (version: string) =>
    (await readdir(join(version, 'assets'))).filter((name) => name.endsWith('.js'));
  /** The scripts that a page runs. */
  const running = (page: Page) =>
    page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .map(({ name }) => name)
        .filter((name) => /\/assets\/[^/]+\.js$/.test(name))
        .map((name) => name.split('/').at(-1)!),
    );

  test('waits for the tab that asks, and no tab runs parts of two', async () => {
    // Both the part that starts and one that is loaded later change.
    const change = /\/src\/(main|nutrition\/foods\/data)\.ts$/;
    await build({
      logLevel: 'error',
      build: { outDir: next(), emptyOutDir: true },
      plugins: [
        {
          name: 'next-version',
          // Appends a counter to the two matching modules and leaves the others alone.
          // `changedParts` is 1 when one of them has run and 2 when both have.
          transform: (code, id) =>
            change.test(id)
              ? `${code}\nglobalThis.changedParts = (globalThis.changedParts ?? 0) + 1;`
              : null,
        },
      ],
    });
    const [before, after] = [await scriptsOf(dist), await scriptsOf(next())];
    const onlyBefore = before.filter((name) => !after.includes(name));
    // Data that nobody changed keep their names, so that an update leaves them alone.
    const sizes = await Promise.all(onlyBefore.map((name) => stat(join(dist, 'assets', name))));
    // Of the replaced scripts, just the one named `app-` may exceed 150,000 bytes; another would
    // mean that a small change makes people load large data again.
    const large = onlyBefore.filter((_, index) => sizes[index]!.size > 150_000);
    expect(large).toEqual([expect.stringMatching(/^app-/)]);

    const { page: one, context } = await signedIn('eva@example.nl');
    const two = await context.newPage();
    await two.goto(app.server.url);
    await entered(two);
    // Reads the other way round: each script that the tab runs has to be in the old build.
    expect(before).toEqual(expect.arrayContaining(await running(two)));

    await rm(dist, { recursive: true });
    await cp(next(), dist, { recursive: true });
    // A load before the update still is the version that is kept.
    await one.reload();
    await entered(one);
    expect(before).toEqual(expect.arrayContaining(await running(one)));

    await one.click('#browser-update button');
    // A count of 2 takes both changed parts; a page that mixed the versions would stop at 1.
    await one.waitForFunction(() => (globalThis as { changedParts?: number }).changedParts === 2);
    expect(after).toEqual(expect.arrayContaining(await running(one)));

    // The other tab runs on, and finds every part of its own version.
    const answers = await two.evaluate(
      (names) => Promise.all(names.map((name) => fetch(`/assets/${name}`).then(({ ok }) => ok))),
      onlyBefore.filter((name) => !/^(metrics|kit|library|analytics)/.test(name)),
    );
    expect(answers.length).toBeGreaterThan(1);
    expect(answers).not.toContain(false);
    expect(before).toEqual(expect.arrayContaining(await running(two)));
    expect((await cacheNames(two)).filter((name) => name.startsWith('morsk-shell-'))).toHaveLength(
      1,
    );

    await two.click('#browser-update button');
    await two.waitForFunction(() => (globalThis as { changedParts?: number }).changedParts === 2);
    expect(after).toEqual(expect.arrayContaining(await running(two)));
    await context.close();
  });
});

describe('on a host that serves plain files', () => {
  let host: Server;
  let address: string;

  /** Shortens the addresses of pages, and answers everything it doesn't know with the main page. */
  beforeAll(async () => {
    const types: Record<string, string> = {
      js: 'text/javascript',
      css: 'text/css',
      html: 'text/html',
      webp: 'image/webp',
    };
    host = createServer(async (request, response) => {
      const path = new URL(request.url!, 'http://host').pathname;
      // `/index.html` becomes `/` and `/contact.html` becomes `/contact`; when something was cut
      // off, the browser is sent to the short address.
      const short = path.replace(/(index)?\.html$/, '');
      if (short !== path) {
        response.writeHead(308, { Location: short }).end();
        return;
      }
      // The way back from address to file: `/` gives `index.html`, `/contact` gives
      // `/contact.html`, and a path with an extension stays as it is.
      const name = path === '/' ? 'index.html' : /\.\w+$/.test(path) ? path : `${path}.html`;
      const file = await readFile(join(process.env.JOURNEY_DIST!, name)).catch(() => undefined);
      // When the file isn't there the body is the main page, so the type is HTML whatever the
      // extension says. The status is 200 even then, and tells nothing about whether the file
      // exists.
      const type = file ? types[name.split('.').at(-1)!] : 'text/html';
      response.writeHead(200, {
        'Content-Type': type ?? 'application/octet-stream',
        'Cache-Control': 'no-cache',
        Vary: 'Accept',
      });
      response.end(file ?? (await readFile(join(process.env.JOURNEY_DIST!, 'index.html'))));
    });
    await new Promise<void>((listening) => host.listen(0, '127.0.0.1', listening));
    address = `http://127.0.0.1:${(host.address() as AddressInfo).port}`;
  });

  test('every page and picture opens without a connection', async () => {
    // A page made straight from the browser has a context of its own, without the caches of
    // earlier tests.
    const page = await app.browser.newPage();
    await page.goto(address);
    await ableOffline(page);
    const [picture] = await readdir(join(process.env.JOURNEY_DIST!, 'assets/hero'));
    const see = () =>
      page.evaluate(async (source) => {
        const image = Object.assign(new Image(), { src: source });
        await image.decode();
      }, `/assets/hero/${picture}`);
    await see();
    await expect.poll(() => stored(page, PICTURES)).toHaveLength(1);
    // Connections that are still open would hold up `close`, so they are cut first.
    host.closeAllConnections();
    await new Promise((closed) => host.close(closed));
    // The host redirected the two `.html` addresses while it ran; now they have to open without
    // it, just as they are written.
    for (const [path, title] of [
      ['/', 'Inloggen · Tavomi'],
      ['/index.html', 'Inloggen · Tavomi'],
      ['/contact.html', 'Contact · Tavomi'],
    ] as const) {
      await page.goto(address + path);
      await expect.poll(() => page.title()).toBe(title);
    }
    await see();
    await page.close();
  });
});
