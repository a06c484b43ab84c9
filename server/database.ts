import { createHash, randomUUID } from 'node:crypto';
import {
  closeSync,
  cpSync,
  existsSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
} from 'node:fs';
import { join } from 'node:path';
import { type Extension, PGlite, type PGliteOptions } from '@electric-sql/pglite';
import { NodeFS } from '@electric-sql/pglite/nodefs';
import { migrate, migrations, screens, sql } from './migrations';

const root = join(import.meta.dirname, '..');

export interface Queries {
  query<Row>(statement: string, values?: unknown[]): Promise<{ rows: Row[] }>;
  /** Several statements at once. */
  exec(script: string): Promise<unknown>;
}

export interface Database extends Queries {
  transaction<T>(work: (queries: Queries) => Promise<T>): Promise<T>;
  close(): Promise<void>;
}

/**
 * On disk when a folder is given, where every answered write survives; otherwise in memory, or for as
 * long as it is open on the PostgreSQL server that the tests are given.
 */
export async function openDatabase(folder?: string): Promise<Database> {
  if (folder) {
    const isNew = await create(folder, copyTemplate);
    const database = await open({ fs: new SyncedFiles(folder) });
    await dropLeftovers(database, folder);
    await migrate(database);
    if (isNew) await database.exec('update public.morsk_usage_settings set salt = default');
    return recovering(database);
  }
  const { TEST_DATABASE } = process.env;
  if (TEST_DATABASE) return (await import('./postgres')).connectToNew(TEST_DATABASE);
  return recovering(await open({ extensions: { copy: copyOf(await template()) } }));
}

/**
 * A table that was being written anew when a crash came leaves its half behind, with what people have
 * deleted since: nothing else ever removes it. Only before anybody uses the database, when no table comes
 * or goes.
 */
async function dropLeftovers(database: PGlite, folder: string): Promise<void> {
  // Such as 16402 with 16402.1 and 16402_fsm. Below 16384 are the database's own.
  const { rows } = await database.query<{ file: string }>(
    String.raw`select format('base/%s/%s', place.oid, name) as file
      from pg_database place, pg_ls_dir('base/' || place.oid) name,
        substring(name, '^(\d{5,9})(?:_fsm|_vm|_init)?(?:\.\d+)?$') number
      where datname = current_database() and number::oid >= 16384
        and pg_filenode_relation(0, number::oid) is null`,
  );
  for (const { file } of rows) rmSync(join(folder, file));
}

/** Of the event loop, before each transaction: some take less than a hundredth of a millisecond. */
const TURNS = 50;
/** Or as many as go in so many milliseconds: in a crowd of visitors each takes long. */
const TURNS_TIME = 100;

/**
 * The embedded database has one connection for everybody, and leaves it in a transaction whose end
 * failed: nothing would work until the next start.
 */
const recovering = (database: PGlite): Database => ({
  query: (...given) => database.query(...given),
  exec: (script) => database.exec(script),
  close: () => database.close(),
  async transaction(work) {
    try {
      return await database.transaction(async (queries) => {
        // Calls that arrived meanwhile are read first: a long queue would let them time out unseen.
        // Each turn lets in one connection.
        const end = performance.now() + TURNS_TIME;
        for (let turn = 0; turn < TURNS && performance.now() < end; turn += 1)
          await new Promise(setImmediate);
        return work(queries);
      });
    } catch (error) {
      if (/^2[45]/.test((error as { code?: string }).code ?? '')) await database.exec('rollback');
      throw error;
    }
  },
});

const startParams = [
  // The embedded database leaves out the waiting for the disk; here an answered write is a promise.
  ...PGlite.defaultStartParams.filter((parameter) => parameter !== '-F'),
  // What was deleted must not live on in a part of the log that is kept for reuse. A table that is
  // written anew needs no log: that took most of the time in which everybody else waits.
  ...[
    'wal_sync_method=fsync',
    'shared_buffers=16MB',
    'wal_recycle=off',
    'wal_level=minimal',
    'max_wal_senders=0',
  ].flatMap((setting) => ['-c', setting]),
];

const open = (options: PGliteOptions): Promise<PGlite> =>
  PGlite.create({
    ...options,
    startParams,
    initDbStartParams: ['--wal-segsize=1'],
  });

/** The embedded database's file system, with the one call it leaves out: waiting for the disk. */
class SyncedFiles extends NodeFS {
  override async init(...given: Parameters<NodeFS['init']>): ReturnType<NodeFS['init']> {
    const { emscriptenOpts } = await super.init(...given);
    const addSync = (module: unknown) => {
      const files = (module as { NODEFS: NodeFiles }).NODEFS;
      files.stream_ops.fsync = ({ nfd, node }) => {
        if (nfd !== undefined) fsyncSync(nfd);
        else syncPath(files.realPath(node));
      };
    };
    return {
      emscriptenOpts: { ...emscriptenOpts, preRun: [emscriptenOpts.preRun ?? [], addSync].flat() },
    };
  }
}

interface NodeFiles {
  stream_ops: { fsync?: (stream: { nfd?: number; node: unknown }) => void };
  realPath(node: unknown): string;
}

function syncPath(path: string): void {
  const file = openSync(path, 'r');
  fsyncSync(file);
  closeSync(file);
}

/**
 * Made beside its place and moved there when complete, so that half a database is never opened.
 * Answers whether there was none yet.
 */
async function create(folder: string, fill: (draft: string) => Promise<void>): Promise<boolean> {
  if (existsSync(folder)) return false;
  const draft = `${folder}-${randomUUID()}`;
  mkdirSync(draft, { recursive: true, mode: 0o700 });
  await fill(draft);
  for (const path of readdirSync(draft, { recursive: true })) syncPath(join(draft, String(path)));
  try {
    renameSync(draft, folder);
    syncPath(join(folder, '..'));
    return true;
  } catch (error) {
    // Another process was first with the same template.
    rmSync(draft, { recursive: true, force: true });
    if (!existsSync(folder)) throw error;
    return false;
  }
}

async function initialise(draft: string): Promise<void> {
  const database = await open({ fs: new NodeFS(draft) });
  await database.exec(sql('bootstrap.sql'));
  await migrate(database);
  await database.close();
}

const copyTemplate = async (draft: string): Promise<void> =>
  cpSync(await template(), draft, { recursive: true });

/** A finished, empty database; made once for each state of the SQL files and list of screens. */
async function template(): Promise<string> {
  const state = createHash('sha256').update(
    readFileSync(join(root, 'node_modules/@electric-sql/pglite/package.json')),
  );
  for (const name of ['bootstrap.sql', ...migrations]) state.update(sql(name));
  state.update(screens.join());
  const folder = join(root, '.cache', `database-${state.digest('hex').slice(0, 16)}`);
  await create(folder, initialise);
  return folder;
}

/**
 * Fills the database's own file system before it starts. This reaches into inner parts of the package
 * (its module's `FS` and the place of its data), so `package.json` names one exact version of it.
 */
const copyOf = (folder: string): Extension => ({
  name: 'copy',
  setup: async (_, options) => ({
    emscriptenOpts: {
      ...options,
      preRun: [
        options.preRun ?? [],
        ({ FS }: PGlite['Module']) => {
          const place = '/pglite/data';
          FS.mkdirTree(place, 0o700);
          for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
            const path = join(entry.parentPath, entry.name);
            const copy = place + path.slice(folder.length);
            if (entry.isDirectory()) FS.mkdirTree(copy, 0o700);
            else {
              FS.mkdirTree(place + entry.parentPath.slice(folder.length), 0o700);
              FS.writeFile(copy, readFileSync(path));
              FS.chmod(copy, 0o600);
            }
          }
        },
      ].flat(),
    },
  }),
});
