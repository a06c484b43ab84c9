import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { Database } from './database';

const sources = join(import.meta.dirname, '../database');

export const sql = (name: string): string => readFileSync(join(sources, name), 'utf8');
export const migrations = readdirSync(join(sources, 'migrations'))
  .sort()
  .map((name) => `migrations/${name}`);

/** Applies what this database doesn't have yet, and answers the names; `schema` is where it is noted. */
export async function migrate(
  database: Pick<Database, 'query' | 'transaction'>,
  schema = 'auth',
): Promise<string[]> {
  const notes = `${schema}.applied_migrations`;
  await database.query(`create table if not exists ${notes} (name text primary key)`);
  const { rows } = await database.query<{ name: string }>(`select name from ${notes}`);
  const missing = migrations.filter((path) => !rows.some(({ name }) => name === basename(path)));
  for (const path of missing)
    await database.transaction(async (queries) => {
      await queries.exec(sql(path));
      await queries.query(`insert into ${notes} values ($1)`, [basename(path)]);
    });
  return missing;
}
