import type { Browser, BrowserContext, Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { openBrowser } from '../scripts/browser';
import { type RunningServer, startServer } from '../server';
import type { CloudFailure, MorskCloud } from '../src/app/cloud/client';
import type { TavoLog } from '../src/app/cloud/log';
import type { TrainingCore } from '../src/app/logbook/core';

/** What the page below puts within reach of a test. */
interface Modules {
  MorskCloud: typeof MorskCloud;
  TavoLog: typeof TavoLog;
  TrainingCore: typeof TrainingCore;
  token(): Promise<string | undefined>;
  changes: number;
}
declare const modules: Modules;

const password = 'a long password';
let server: RunningServer;
let sources: ViteDevServer;
let browser: Browser;
let home: string;
const contexts: BrowserContext[] = [];

/** A page with the modules themselves and no screens around them. */
const barePage = `<!doctype html><html lang="nl"><link rel="stylesheet" href="/src/app/kit/theme.css">
<body><script type="module">
  import { MorskCloud } from '/src/app/cloud/client/index.ts';
  import { token } from '/src/app/cloud/client/session.ts';
  import { TavoLog } from '/src/app/cloud/log.ts';
  import { TrainingCore } from '/src/app/logbook/core/index.ts';
  globalThis.modules = { MorskCloud, token, TavoLog, TrainingCore, changes: 0 };
  addEventListener('pelaro-auth-changed', () => modules.changes++);
</script>`;

beforeAll(async () => {
  [server, browser, sources] = await Promise.all([
    startServer(),
    openBrowser(),
    createServer({
      logLevel: 'error',
      cacheDir: '.cache/vite-cloud',
      plugins: [
        {
          name: 'bare-page',
          configureServer({ middlewares }) {
            middlewares.use((request, response, next) => {
              if (!/^\/(\?|$)/.test(request.url ?? '')) return next();
              response.setHeader('Content-Type', 'text/html');
              response.end(barePage);
            });
          },
        },
      ],
      server: { host: '127.0.0.1', port: 0, hmr: false, watch: null },
    }),
  ]);
  await sources.listen();
  home = sources.resolvedUrls!.local[0]!;
});
afterEach(async () => {
  await Promise.all(contexts.splice(0).map((context) => context.close()));
});
afterAll(async () => {
  await Promise.all([browser.close(), sources.close(), server.close()]);
});

async function device(): Promise<BrowserContext> {
  const context = await browser.newContext();
  contexts.push(context);
  await context.addInitScript((settings) => Object.assign(globalThis, { MORSK_CONFIG: settings }), {
    supabaseUrl: server.url,
    supabasePublishableKey: server.publishableKey,
    environment: 'test',
  });
  return context;
}

async function open(context: BrowserContext, path = ''): Promise<Page> {
  const page = await context.newPage();
  await page.goto(home + path);
  await page.waitForFunction(() => 'modules' in globalThis);
  return page;
}

const signIn = (page: Page, email: string) =>
  page.evaluate(
    ([email, password]) => modules.MorskCloud.login(email!, password!),
    [email, password],
  );

/** Writes a logbook with this one weight; answers the revision or what was wrong. */
const write = (page: Page, kg: number, revision: number) =>
  page.evaluate(
    async ([kg, revision]) => {
      const logbook = modules.TrainingCore.fresh();
      logbook.weights.push({ date: '2026-09-21', kg: kg! });
      try {
        return await modules.MorskCloud.write(logbook, revision!);
      } catch (error) {
        const { conflict, privacy, network } = error as CloudFailure;
        return { conflict, privacy, network, logged: modules.TavoLog.pending() };
      }
    },
    [kg, revision],
  );
const weightInCloud = (page: Page) =>
  page.evaluate(async () => {
    const { payload, revision } = await modules.MorskCloud.read();
    return [revision, (payload as { weights: { kg: number }[] } | undefined)?.weights[0]?.kg];
  });

test('two devices meet at the revision, and nobody sees the logbook of another', async () => {
  await server.account('anna@example.org', password, { consent: 'granted' });
  await server.account('ben@example.org', password);
  const [first, second, other] = await Promise.all([1, 2, 3].map(async () => open(await device())));
  await Promise.all([
    signIn(first!, 'anna@example.org'),
    signIn(second!, 'anna@example.org'),
    signIn(other!, 'ben@example.org'),
  ]);
  expect(await weightInCloud(first!)).toEqual([0, undefined]);
  expect(await write(first!, 81, 0)).toBe(1);
  expect(await write(second!, 82, 0)).toMatchObject({ conflict: true, logged: 0 });
  expect(await weightInCloud(second!)).toEqual([1, 81]);
  expect(await weightInCloud(other!)).toEqual([0, undefined]);
  expect(await write(other!, 90, 0)).toMatchObject({ privacy: true, logged: 0 });
});

test('a write whose answer is lost is no conflict with oneself', async () => {
  await server.account('carla@example.org', password, { consent: 'granted' });
  const context = await device();
  const page = await open(context);
  await signIn(page, 'carla@example.org');
  const loseAnswers = (times: number) =>
    context.route(
      '**/rpc/save_morsk_logbook',
      async (route) => {
        await route.fetch();
        await route.abort('connectionreset');
      },
      { times },
    );

  await loseAnswers(1);
  expect(await write(page, 70, 0)).toMatchObject({ network: true });
  expect(await write(page, 71, 0)).toBe(2);
  expect(await weightInCloud(page)).toEqual([2, 71]);

  await loseAnswers(2);
  expect(await write(page, 72, 2)).toMatchObject({ network: true });
  expect(await write(page, 73, 2)).toMatchObject({ network: true });
  expect(await write(page, 72, 2)).toBe(3);

  // Another device that wrote meanwhile is a conflict after all.
  await loseAnswers(1);
  expect(await write(page, 74, 3)).toMatchObject({ network: true });
  const other = await open(await device());
  await signIn(other, 'carla@example.org');
  expect(await write(other, 60, 4)).toBe(5);
  expect(await write(page, 75, 3)).toMatchObject({ conflict: true });
  expect(await weightInCloud(page)).toEqual([5, 60]);
});

test('tabs share one session: one refresh for all, and signing out counts everywhere', async () => {
  await server.account('dirk@example.org', password, { consent: 'granted' });
  const context = await device();
  const [first, second] = await Promise.all([open(context), open(context)]);
  await signIn(first, 'dirk@example.org');
  await second.waitForFunction(() => modules.changes === 1);
  let refreshes = 0;
  context.on('request', (request) => {
    if (request.url().includes('grant_type=refresh_token')) refreshes++;
  });
  await first.evaluate(() => {
    const session = JSON.parse(localStorage.getItem('morsk-auth')!);
    localStorage.setItem('morsk-auth', JSON.stringify({ ...session, expires_at: Date.now() }));
  });
  for (const page of [first, second]) await page.reload();
  const tokens = await Promise.all(
    [first, second].map((page) =>
      page
        .waitForFunction(() => 'modules' in globalThis)
        .then(() => page.evaluate(() => modules.token())),
    ),
  );
  expect(tokens[0]).toBe(tokens[1]);
  expect(refreshes).toBe(1);

  await first.evaluate(() => modules.MorskCloud.logout());
  await second.waitForFunction(() => modules.changes === 1);
  expect(await second.evaluate(() => modules.MorskCloud.user())).toBeUndefined();
});
