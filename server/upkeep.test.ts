import { mkdtempSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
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
