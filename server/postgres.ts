import { randomUUID } from 'node:crypto';
import pg from 'pg';
import type { Database, Queries } from './database';
import { migrate, sql } from './migrations';

/** Counts come as numbers, as from the embedded database. */
const BIGINT = 20;
const numbers = {
  getTypeParser: (type: number, format?: 'text' | 'binary') =>
    type === BIGINT ? Number : pg.types.getTypeParser(type, format as 'text'),
} as pg.CustomTypesConfig;

const on = (connection: pg.Pool | pg.PoolClient): Queries => ({
  query: async <Row>(statement: string, values?: unknown[]) => ({
    rows: (await connection.query(statement, values)).rows as Row[],
  }),
  exec: (script) => connection.query(script),
});

/**
 * A real PostgreSQL, by its connection string; what travels is encrypted unless it stays here. With
 * `patience` it waits at most so many milliseconds for a connection or an answer.
 */
export function connect(address: string, patience?: number): Database {
  const ssl = !['localhost', '127.0.0.1', '[::1]', ''].includes(new URL(address).hostname);
  const pool = new pg.Pool({
    ssl,
    connectionString: address,
    types: numbers,
    connectionTimeoutMillis: patience,
    query_timeout: patience,
  });
  // Connections that rest may break; the next query opens a new one.
  pool.on('error', () => {});
  // One that breaks while in use fails its query; unheard, it would also end the process.
  pool.on('connect', (connection) => connection.on('error', () => {}));
  // The other side gives up too: it may never hear that we left, and would hold on to its locks.
  const begin = patience
    ? `begin; set local statement_timeout = ${patience};
        set local idle_in_transaction_session_timeout = ${patience}`
    : 'begin';
  return {
    ...on(pool),
    close: () => pool.end(),
    async transaction(work) {
      const connection = await pool.connect();
      try {
        await connection.query(begin);
        const result = await work(on(connection));
        await connection.query('commit');
        connection.release();
        return result;
      } catch (error) {
        // Whatever the transaction still held ends with its connection.
        connection.release(true);
        throw error;
      }
    },
  };
}

/** A new database on that server with our tables in it, gone when it is closed. */
export async function connectToNew(address: string): Promise<Database> {
  const name = `tavomi_${randomUUID().replaceAll('-', '')}`;
  const place = new URL(address);
  place.pathname = name;
  const server = connect(address);
  await server.query(`create database ${name}`);
  const database = connect(place.href);
  await database.transaction(async (queries) => {
    // The roles belong to the whole server: one at a time may make them.
    await queries.query('lock table pg_catalog.pg_authid in share row exclusive mode');
    await queries.exec(sql('bootstrap.sql'));
  });
  await migrate(database);
  return {
    ...database,
    async close() {
      await database.close();
      await server.query(`drop database ${name} with (force)`);
      await server.close();
    },
  };
}
