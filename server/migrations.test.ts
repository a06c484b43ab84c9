import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { openDatabase } from './database';
import { migrate } from './migrations';

const { files } = vi.hoisted(() => ({ files: { now: (text: string) => text } }));
vi.mock('node:fs', async (original) => {
  const real = await original<typeof import('node:fs')>();
  const readFileSync = (...given: Parameters<typeof real.readFileSync>) => {
    const content = real.readFileSync(...given);
    return typeof content === 'string' ? files.now(content) : content;
  };
  return { ...real, readFileSync };
});
afterEach(() => {
  files.now = (text) => text;
});

async function open() {
  const database = await openDatabase();
  onTestFinished(() => database.close());
  return database;
}

test.each([
  ['of today', 'select 1'],
  ['that noted only names', 'alter table auth.applied_migrations drop column hash'],
  // Somebody went back to an earlier version of the application.
  [
    'of a later version',
    `insert into auth.applied_migrations values ('999_later.sql', 'hash');
      update public.morsk_usage_settings set views = views || array['later']`,
  ],
])('a database %s opens, and refuses a migration that changed since', async (_, before) => {
  const database = await open();
  await database.exec(before);
  expect(await migrate(database)).toEqual([]);
  files.now = (text) => text.replaceAll('\n', '\r\n');
  expect(await migrate(database)).toEqual([]);
  files.now = (text) => text.replace('create table public.morsk_push', '-- And more.\n$&');
  await expect(migrate(database)).rejects.toThrow(
    'database/migrations/002_push.sql was changed after this database had applied it',
  );
});
