import { existsSync, rmSync, writeFileSync } from 'node:fs';
import type { Database } from './database';
import { logFault, parseRecord } from './http';

/** After this much was sent to be kept. */
const TIDY_AFTER = 8_000_000;

/** Whether a call takes away what has to be gone from the disk too. */
const erases = (procedure: string, body: string): boolean =>
  procedure === 'morsk_delete_account' ||
  (procedure === 'morsk_set_privacy' && parseRecord(body).p_granted !== true);

const tables = `select format('%I.%I', schemaname, tablename) as name from pg_tables
  where schemaname in ('public', 'auth')`;

/**
 * The embedded database has no processes in the background: what was replaced or deleted stays in its
 * files, and its log grows, until somebody cleans up.
 */
export class Upkeep {
  #written = 0;
  #work: Promise<void> = Promise.resolve();

  /** `note` is a file that stands as long as something has to be erased, also after a crash. */
  constructor(
    readonly database: Database,
    readonly note: string | undefined,
  ) {
    if (note && existsSync(note)) this.#start(() => this.#erase());
  }

  /** Before a procedure runs. */
  announce(procedure: string, body: string): void {
    if (this.note && erases(procedure, body)) writeFileSync(this.note, '', { mode: 0o600 });
  }

  /** After it was answered. */
  follow(procedure: string, body: string): void {
    if (!this.note) return;
    this.#written += body.length;
    if (erases(procedure, body)) this.#start(() => this.#erase());
    else if (this.#written > TIDY_AFTER) this.#start(() => this.#tidy());
  }

  /** Waits for the cleaning under way. */
  done(): Promise<void> {
    return this.#work;
  }

  #start(work: () => Promise<void>): void {
    this.#written = 0;
    this.#work = this.#work.then(work).catch((fault) => logFault('Cleaning up failed:', fault));
  }

  /** Gives the room of replaced rows back to new ones, and drops the log that is no longer needed. */
  async #tidy(): Promise<void> {
    await this.database.query('vacuum');
    await this.database.query('checkpoint');
  }

  /** Writes every table anew without what was removed, and lets go of the log that still tells it. */
  async #erase(): Promise<void> {
    const { rows } = await this.database.query<{ name: string }>(tables);
    for (const { name } of rows) await this.database.query(`vacuum full ${name}`);
    await this.database.query('select pg_switch_wal()');
    await this.database.query('checkpoint');
    rmSync(this.note!, { force: true });
  }
}
