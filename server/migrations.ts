import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { TavoModules } from '../src/modules/registry';
import type { Database } from './database';

const sources = join(import.meta.dirname, '../database');

export const sql = (name: string): string => readFileSync(join(sources, name), 'utf8');
export const migrations = readdirSync(join(sources, 'migrations'))
  .sort()
  .map((name) => `migrations/${name}`);
/** What the statistics count apart. */
export const screens = [...TavoModules.owners.keys()];

/** Git may end the lines in another way on another machine: that is no change. */
const hashOf = (path: string): string =>
  createHash('sha256').update(sql(path).replaceAll('\r\n', '\n')).digest('hex');

/** Applies what this database doesn't have yet, and answers the names; `schema` is where it is noted. */
export async function migrate(
  database: Pick<Database, 'query' | 'transaction'>,
  schema = 'auth',
): Promise<string[]> {
  const notes = `${schema}.applied_migrations`;
  await database.query(`create table if not exists ${notes} (name text primary key)`);
  await database.query(`alter table ${notes} add column if not exists hash text`);
  const { rows } = await database.query<{ name: string; hash: string | null }>(
    `select name, hash from ${notes}`,
  );
  const hashes = new Map(rows.map(({ name, hash }) => [name, hash]));
  const missing = migrations.filter((path) => !hashes.has(basename(path)));
  const changed = migrations.find((path) => {
    const hash = hashes.get(basename(path));
    return hash && hash !== hashOf(path);
  });
  if (changed)
    throw new Error(
      `database/${changed} was changed after this database had applied it: put the file back as it was, and write the change as a new migration`,
    );
  // Databases from before there were hashes: what they applied is taken to be what lies here.
  for (const path of migrations)
    if (hashes.get(basename(path)) === null)
      await database.query(`update ${notes} set hash = $2 where name = $1`, [
        basename(path),
        hashOf(path),
      ]);
  for (const path of missing)
    await database.transaction(async (queries) => {
      await queries.exec(sql(path));
      await queries.query(`insert into ${notes} (name, hash) values ($1, $2)`, [
        basename(path),
        hashOf(path),
      ]);
    });
  await database.query(
    `update public.morsk_usage_settings
      set views = views || array(select unnest($1::text[]) except select unnest(views))
      where not views @> $1::text[]`,
    [screens],
  );
  return missing;
}
