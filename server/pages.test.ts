import { once } from 'node:events';
import {
  existsSync,
  linkSync,
  mkdirSync,
  mkdtempSync,
  promises,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { createServer, request } from 'node:http';
import { syncBuiltinESMExports } from 'node:module';
import { type AddressInfo, connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { type RunningServer, startServer } from '.';
import { pageHeaders } from './headers';
import { Turns } from './limits';

const folder = mkdtempSync(join(tmpdir(), 'pages-'));
const dist = join(folder, 'dist');
const dataDir = join(folder, 'data');
let server: RunningServer;

beforeAll(async () => {
  mkdirSync(join(dist, 'assets/recipes'), { recursive: true });
  for (const [name, content] of Object.entries({
    'index.html': '<title>Home</title>',
    'privacy-en.html': '<title>Privacy</title>',
    'worker.js': 'worker',
    '.hidden': 'hidden',
    'assets/index-DFUHsvas.js': 'script '.repeat(1000),
    'assets/recipes/soup.webp': 'picture',
    'assets/recipes/soup-0a1b2c3d4e5f.webp': 'picture',
    'assets/recipes/soup-0a1b2c3d4e-small.webp': 'picture',
    '../secret.txt': 'secret',
  }))
    writeFileSync(join(dist, name), content);
  server = await startServer({ dist, dataDir, contactEmail: 'hulp@example.nl' });
});
afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
});

test.each([
  ['/', 'no-cache', 'text/html; charset=utf-8'],
  ['/?view=diary', 'no-cache', 'text/html; charset=utf-8'],
  ['/privacy-en', 'no-cache', 'text/html; charset=utf-8'],
  ['/worker.js', 'no-cache', 'text/javascript; charset=utf-8'],
  ['/config.js', 'no-cache', 'text/javascript; charset=utf-8'],
  ['/assets/recipes/soup.webp', 'no-cache', 'image/webp'],
  ['/assets/recipes/soup-0a1b2c3d4e5f.webp', 'public, max-age=31536000, immutable', 'image/webp'],
  [
    '/assets/recipes/soup-0a1b2c3d4e-small.webp',
    'public, max-age=31536000, immutable',
    'image/webp',
  ],
  [
    '/assets/index-DFUHsvas.js',
    'public, max-age=31536000, immutable',
    'text/javascript; charset=utf-8',
  ],
])('%s is kept as "%s"', async (path, caching, type) => {
  const first = await fetch(server.url + path);
  expect(first.status).toBe(200);
  expect(first.headers.get('cache-control')).toBe(caching);
  expect(first.headers.get('content-type')).toBe(type);
  const policy = first.headers.get('content-security-policy');
  expect(policy).toContain("script-src 'self' 'wasm-unsafe-eval';");
  expect(policy).not.toContain('unsafe-inline');
  const again = await fetch(server.url + path, {
    headers: { 'If-None-Match': first.headers.get('etag')! },
  });
  expect([again.status, await again.text()]).toEqual([304, '']);
});

test('pages on a host may call the services they were built for, and nothing else', () => {
  const services = ['https://ab.supabase.co/', 'https://errors.example.net/collect/0a'];
  expect(pageHeaders(services)['Content-Security-Policy']).toContain(
    "; connect-src 'self' blob: https://ab.supabase.co https://errors.example.net; ",
  );
});

test('a page that changed is sent anew', async () => {
  writeFileSync(join(dist, 'news.html'), 'old');
  expect(await (await fetch(`${server.url}/news`)).text()).toBe('old');
  await new Promise((later) => setTimeout(later, 20));
  writeFileSync(join(dist, 'news.html'), 'new');
  expect(await (await fetch(`${server.url}/news`)).text()).toBe('new');
});

test('where capitals do not count, a file is read once for all its names', async () => {
  writeFileSync(join(dist, 'capitals.js'), 'capitals');
  if (!existsSync(join(dist, 'CAPITALS.JS')))
    linkSync(join(dist, 'capitals.js'), join(dist, 'CAPITALS.JS'));
  const reading = vi.spyOn(promises, 'readFile');
  onTestFinished(() => {
    reading.mockRestore();
    syncBuiltinESMExports();
  });
  syncBuiltinESMExports();
  for (const name of ['CAPITALS.JS', 'capitals.js']) {
    const answer = await fetch(`${server.url}/${name}`);
    expect(answer.headers.get('content-type')).toBe('text/javascript; charset=utf-8');
  }
  expect(reading).toHaveBeenCalledOnce();
});

/** As it stands: fetch would tidy the path up first. */
const statusOf = (path: string): Promise<number | undefined> =>
  new Promise((answered, failed) => {
    const { hostname, port } = new URL(server.url);
    request({ hostname, port, path }, (response) => {
      response.resume();
      answered(response.statusCode);
    })
      .on('error', failed)
      .end();
  });

test('nothing outside the application is served', async () => {
  for (const path of [
    '/../secret.txt',
    '/%2e%2e/secret.txt',
    '/..%2fsecret.txt',
    '/assets/../../secret.txt',
    '/.hidden',
    '/assets',
    '/%00',
  ])
    expect([path, await statusOf(path)]).toEqual([path, 404]);
  expect(await statusOf('/%')).toBe(400);
});

test('every page learns where it belongs', async () => {
  const script = await (await fetch(`${server.url}/config.js`)).text();
  const page: { MORSK_CONFIG?: Record<string, string> } = {};
  new Function('globalThis', 'location', script)(page, { origin: 'http://phone.test' });
  expect(page.MORSK_CONFIG).toEqual({
    supabaseUrl: 'http://phone.test',
    supabasePublishableKey: server.publishableKey,
    vapidPublicKey: expect.stringMatching(/^[\w-]{87}$/),
    faroUrl: expect.stringMatching(/^http:\/\/phone\.test\/collect\/[0-9a-f]{32}$/),
    contactEmail: 'hulp@example.nl',
  });
  expect(server.publishableKey).toMatch(/^sb_publishable_[\w-]{31}$/);

  const path = new URL(page.MORSK_CONFIG!.faroUrl!).pathname;
  const body = JSON.stringify({ logs: [{ message: 'x' }] });
  expect((await fetch(server.url + path, { method: 'POST', body })).status).toBe(202);
  expect(readFileSync(join(dataDir, 'errors.log'), 'utf8')).toBe(`${body}\n`);
});

test('one address fills neither the error log nor the memory', async () => {
  const report = async (visitor: string) => {
    const { status } = await fetch(`${server.url}/collect/x`, {
      method: 'POST',
      headers: { 'X-Forwarded-For': visitor },
      body: JSON.stringify({ logs: [{ message: 'x'.repeat(400_000) }] }),
    });
    return status;
  };
  const answers = await Promise.all(Array.from({ length: 10 }, () => report('192.0.2.1')));
  expect(answers.filter((status) => status === 202)).toHaveLength(4);
  expect(answers.filter((status) => status === 429)).toHaveLength(6);
  expect(await report('192.0.2.2')).toBe(202);
});

/** How many answers come on one connection before the server ends it, or `most`. */
const answersTo = (text: string, most: number, more = '') =>
  new Promise<number>((done) => {
    let answers = 0;
    const line = connect(Number(new URL(server.url).port), '127.0.0.1', () => line.write(text));
    line.on('data', (part) => {
      answers += part.toString('latin1').split('HTTP/1.1 ').length - 1;
      if (answers === most) line.destroy();
    });
    const going = setInterval(() => line.write(more), 100);
    line.on('error', () => {});
    line.on('close', () => {
      clearInterval(going);
      done(answers);
    });
  });

test('a few questions may wait for an earlier answer; thousands end the connection', async () => {
  const question = 'GET / HTTP/1.1\r\nHost: a\r\n\r\n';
  expect(await answersTo(question.repeat(10), 10)).toBe(10);
  expect(await answersTo(question.repeat(2000), 2000)).toBeLessThan(12);
});

test('a crowd that asks without end lets others in', async () => {
  const question = 'GET /auth/v1/user HTTP/1.1\r\nHost: a\r\n';
  let answers = 0;
  const crowd = Array.from({ length: 100 }, () => {
    const line = connect(Number(new URL(server.url).port), '127.0.0.1');
    const ask = (times: number) =>
      line.write(`${question}X-Forwarded-For: 192.0.2.3\r\n\r\n`.repeat(times));
    line.on('connect', () => ask(10));
    line.on('data', (part) => {
      const come = part.toString('latin1').split('HTTP/1.1 ').length - 1;
      answers += come;
      ask(come);
    });
    return line;
  });
  onTestFinished(() => crowd.forEach((line) => void line.destroy()));
  await expect.poll(() => answers).toBeGreaterThan(2000);
  const before = answers;
  expect(await answersTo(`${question}\r\n`, 1)).toBe(1);
  // In each turn of the event loop a few of the crowd are answered, not a thousand.
  expect(answers - before).toBeLessThan(500);
});

test('what was asked by who left takes no turns from others', async () => {
  const turns = vi.spyOn(Turns.prototype, 'take');
  onTestFinished(() => turns.mockRestore());
  const question = 'GET / HTTP/1.1\r\nHost: a\r\n\r\n';
  connect(Number(new URL(server.url).port), '127.0.0.1').end(question.repeat(10));
  await expect.poll(() => turns.mock.results.length).toBeGreaterThan(9);
  await Promise.all(turns.mock.results.map(({ value }) => value));
  expect(turns.mock.calls.filter(([key]) => typeof key === 'string').length).toBeLessThan(10);
});

test('a body without end is read no further than the answer', async () => {
  const question = 'GET / HTTP/1.1\r\nHost: a\r\nTransfer-Encoding: chunked\r\n\r\n';
  expect(await answersTo(question, 2, '1\r\nx\r\n')).toBe(1);
});

test('who says nothing makes room for others, and not who waits for an answer', async () => {
  const limits = { userLimits: { open_files: { soft: 20 } } };
  const report = vi.spyOn(process.report, 'getReport').mockReturnValue(limits);
  let tell = () => {};
  const products = createServer((_, response) => {
    tell = () => response.end('{"status":0}');
  }).listen(0, '127.0.0.1');
  await once(products, 'listening');
  const upstream = `http://127.0.0.1:${(products.address() as AddressInfo).port}`;
  const small = await startServer({ dist, upstream });
  onTestFinished(async () => {
    report.mockRestore();
    await small.close();
    products.close();
  });
  const patient = fetch(`${small.url}/.netlify/functions/food-lookup?code=12345678`);
  await once(products, 'request');
  const silent = Array.from({ length: 30 }, () =>
    connect(Number(new URL(small.url).port), '127.0.0.1').on('error', () => {}),
  );
  await expect.poll(() => silent.filter(({ closed }) => closed).length).toBeGreaterThan(20);
  expect((await fetch(small.url)).status).toBe(200);
  tell();
  expect((await patient).status).toBe(404);
  for (const socket of silent) socket.destroy();
});
