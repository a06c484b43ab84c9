import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { openDatabase } from './database';

const { waits } = vi.hoisted(() => ({ waits: { count: 0 } }));
vi.mock('node:fs', async (original) => {
  const files = await original<typeof import('node:fs')>();
  const fsyncSync = (file: number) => {
    waits.count += 1;
    files.fsyncSync(file);
  };
  return { ...files, fsyncSync };
});

test('a write is answered when the disk has it, not before', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'database-'));
  const database = await openDatabase(join(folder, 'database'));
  waits.count = 0;
  for (let write = 1; write <= 5; write += 1) {
    await database.query('insert into auth.users (email) values ($1)', [`${write}@example.nl`]);
    expect(waits.count).toBeGreaterThanOrEqual(write);
  }
  await database.close();

  const again = await openDatabase(join(folder, 'database'));
  expect((await again.query('select from auth.users')).rows).toHaveLength(5);
  await again.close();
  rmSync(folder, { recursive: true });
});

test('one transaction that cannot end stops nobody after it', async () => {
  const database = await openDatabase();
  const nested = '['.repeat(20_000) + ']'.repeat(20_000);
  await expect(
    database.transaction((queries) => queries.query('select json_typeof($1::json)', [nested])),
  ).rejects.toThrow();
  expect((await database.query('select from auth.users')).rows).toEqual([]);
  await database.close();
});
