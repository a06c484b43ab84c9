import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { TavoPrivacyCore } from '../src/cloud/consent/privacy-core';
import { startServer } from '.';
import { Client, PASSWORD } from './test-client';

const MARKER = 'Zeldzame-kniepijn-aantekening';

function folder(): string {
  const path = mkdtempSync(join(tmpdir(), 'upkeep-'));
  onTestFinished(() => rmSync(path, { recursive: true }));
  return path;
}

const files = (path: string): string[] =>
  readdirSync(path, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name));

const holding = (path: string, text: string): string[] =>
  files(path).filter((file) => readFileSync(file).includes(text));

/** A running server with somebody who saved a note and then something else. */
async function noted(dataDir: string) {
  const server = await startServer({ dataDir });
  onTestFinished(() => server.close());
  await server.account('anna@example.nl', PASSWORD, { consent: 'granted' });
  const client = new Client(server);
  await client.signIn('anna@example.nl');
  await client.save({ version: 2, notes: MARKER }, 0);
  await client.save({ version: 2, notes: `${MARKER} ${'b'.repeat(4000)}` }, 1);
  return { server, client };
}

test.each([
  ['a withdrawal', 'morsk_set_privacy', { p_granted: false, p_version: TavoPrivacyCore.VERSION }],
  ['the end of an account', 'morsk_delete_account', { p_confirmation: 'DELETE_MY_ACCOUNT' }],
])('nothing of a logbook is left in the files after %s', async (_, procedure, parameters) => {
  const dataDir = folder();
  const { server, client } = await noted(dataDir);
  expect(holding(dataDir, MARKER)).not.toEqual([]);
  expect((await client.call(procedure, parameters)).status).toBeLessThan(300);
  await expect.poll(() => holding(dataDir, MARKER)).toEqual([]);
  await server.close();
  expect(holding(dataDir, MARKER)).toEqual([]);
  expect(readdirSync(dataDir)).not.toContain('erasing');
});

test('erasing that a crash cut short is done at the next start', async () => {
  const dataDir = folder();
  const { server } = await noted(dataDir);
  await server.db.query('delete from auth.users');
  await server.close();
  expect(holding(dataDir, MARKER)).not.toEqual([]);
  writeFileSync(join(dataDir, 'erasing'), '');
  await (await startServer({ dataDir })).close();
  expect(holding(dataDir, MARKER)).toEqual([]);
});

test('so is what a rewrite had written when the crash came', async () => {
  const dataDir = folder();
  const { server } = await noted(dataDir);
  const crashed = join(folder(), 'crashed');
  await server.db.transaction(async (queries) => {
    await queries.query('create table rewritten as select * from public.morsk_logbooks');
    await queries.query('checkpoint');
    cpSync(dataDir, crashed, { recursive: true });
  });
  rmSync(join(crashed, 'running.json'));
  const next = await startServer({ dataDir: crashed });
  await next.db.query('delete from auth.users');
  await next.close();
  writeFileSync(join(crashed, 'erasing'), '');
  await (await startServer({ dataDir: crashed })).close();
  expect(holding(crashed, MARKER)).toEqual([]);
});

const withdraw = (client: Client) =>
  client.call('morsk_set_privacy', { p_granted: false, p_version: TavoPrivacyCore.VERSION });

test('however many withdraw at once, one rewrite follows, and others go before each table', async () => {
  const dataDir = folder();
  const { server, client } = await noted(dataDir);
  await server.account('bo@example.nl', PASSWORD, { consent: 'granted' });
  const other = new Client(server);
  await other.signIn('bo@example.nl');
  let revision = 0;
  /** How often the other had saved when a table was written anew. */
  const rewritten: number[] = [];
  let done = false;
  const query = server.db.query.bind(server.db);
  server.db.query = (statement, values) => {
    if (statement.startsWith('vacuum full')) rewritten.push(revision);
    if (statement === 'checkpoint') done = true;
    return query(statement, values);
  };

  const withdrawals = Array.from({ length: 30 }, () => withdraw(client));
  while (!done) revision = (await other.save({ version: 2, revision }, revision)).body;
  for (const { status } of await Promise.all(withdrawals)) expect(status).toBe(200);
  const { rows: tables } = await query(
    "select from pg_tables where schemaname in ('public', 'auth')",
  );
  expect(rewritten).toHaveLength(tables.length);
  expect(new Set(rewritten).size).toBeGreaterThan(2);
  // The end of the server waits for no pause.
  await server.close();
  expect(rewritten).toHaveLength(2 * tables.length);
  expect(readdirSync(dataDir)).not.toContain('erasing');
});

test('what waits for the next rewrite is erased also when the server stops before it', async () => {
  const dataDir = folder();
  const { server, client } = await noted(dataDir);
  await withdraw(client);
  await expect.poll(() => readdirSync(dataDir)).not.toContain('erasing');
  await server.account('bo@example.nl', PASSWORD, { consent: 'granted', logbook: { MARKER } });
  const other = new Client(server);
  await other.signIn('bo@example.nl');
  await withdraw(other);
  const stopped = join(folder(), 'stopped');
  cpSync(dataDir, stopped, { recursive: true });
  rmSync(join(stopped, 'running.json'));
  expect(holding(stopped, MARKER)).not.toEqual([]);
  await (await startServer({ dataDir: stopped })).close();
  expect(holding(stopped, MARKER)).toEqual([]);
});

test('of many calls of one account no more than a few go before somebody else', async () => {
  const { server, client } = await noted(folder());
  await server.account('bo@example.nl', PASSWORD, { consent: 'granted' });
  const other = new Client(server);
  await other.signIn('bo@example.nl');
  let answered = 0;
  const text = 'soep '.repeat(200_000);
  const crowd = Array.from({ length: 50 }, async () => {
    await client.save({ version: 2, text }, 2);
    answered += 1;
  });
  await other.save({ version: 2 }, 0);
  // A busy machine reads the other's call later; in one row it would be the last.
  expect(answered).toBeLessThan(40);
  await Promise.all(crowd);
});

test('a thousand saves of a logbook leave the files under 60 MB', async () => {
  const dataDir = folder();
  const { client } = await noted(dataDir);
  // Text that the database can't make smaller.
  const text = Array.from({ length: 3000 }, (_, index) =>
    ((index * 2654435761) % 4294967296).toString(36),
  ).join(' ');
  const start = (number: number) => text.slice(number) + text.slice(0, number);
  let most = 0;
  for (let revision = 2; revision < 1002; revision++) {
    const save = { version: 2, text: [1, 2, 3, 4].map((part) => start(part * revision)) };
    expect((await client.save(save, revision)).body).toBe(revision + 1);
    if (revision % 50) continue;
    const size = files(dataDir).reduce((sum, file) => {
      // A log that is dropped at this moment no longer counts.
      return sum + (statSync(file, { throwIfNoEntry: false })?.size ?? 0);
    }, 0);
    most = Math.max(most, size);
  }
  expect(most).toBeLessThan(60_000_000);
});
