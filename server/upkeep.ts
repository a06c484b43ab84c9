import { existsSync, rmSync, writeFileSync } from 'node:fs';
import type { Database } from './database';
import { logFault, parseRecord } from './http';
import { pause } from './limits';

/** After this much was sent to be kept. */
const TIDY_AFTER = 8_000_000;
/** Between two rewrites: whoever asks for one after another doesn't keep the database busy. */
const REST = 30_000;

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
  #tidying: Promise<void> | undefined;
  #erasing: Promise<void> | undefined;
  /** Something was removed that the rewrite under way may have passed by. */
  #eraseAgain = false;
  /** Calls under way that may remove something. */
  #announced = 0;
  readonly #closing = new AbortController();

  /** `note` is a file that stands as long as something has to be erased, also after a crash. */
  constructor(
    readonly database: Database,
    readonly note: string | undefined,
  ) {
    if (note && existsSync(note)) this.#eraseSoon();
  }

  /** Before a procedure runs. */
  announce(procedure: string, body: string): void {
    if (!this.note || !erases(procedure, body)) return;
    writeFileSync(this.note, '', { mode: 0o600 });
    this.#announced += 1;
  }

  /** After it ended, also when it failed. */
  follow(procedure: string, body: string): void {
    if (!this.note) return;
    this.#written += body.length;
    if (erases(procedure, body)) {
      this.#announced -= 1;
      this.#eraseSoon();
    } else if (this.#written > TIDY_AFTER && !this.#tidying) {
      this.#written = 0;
      this.#tidying = this.#tidy()
        .catch(report)
        .finally(() => {
          this.#tidying = undefined;
        });
    }
  }

  /** Does at once what is still to be cleaned, and waits for it. */
  async done(): Promise<void> {
    this.#closing.abort();
    await this.#tidying;
    await this.#erasing;
  }

  /** However many ask meanwhile, one rewrite follows the one under way. */
  #eraseSoon(): void {
    this.#eraseAgain = true;
    this.#erasing ??= (async () => {
      while (this.#eraseAgain) {
        this.#eraseAgain = false;
        await this.#erase().catch(report);
        await pause(REST, this.#closing.signal);
      }
      this.#erasing = undefined;
    })();
  }

  /** Gives the room of replaced rows back to new ones, and drops the log that is no longer needed. */
  async #tidy(): Promise<void> {
    await this.database.query('vacuum');
    await this.database.query('checkpoint');
  }

  /** Writes every table anew without what was removed, and lets go of the log that still tells it. */
  async #erase(): Promise<void> {
    const { rows } = await this.database.query<{ name: string }>(tables);
    const rewriting = rows.map(({ name }) => `vacuum full ${name}`);
    for (const step of [...rewriting, 'select pg_switch_wal()', 'checkpoint']) {
      const begun = performance.now();
      await this.database.query(step);
      // Whoever waits for an answer has as much time as this took.
      await pause(performance.now() - begun, this.#closing.signal);
    }
    if (!this.#eraseAgain && this.#announced === 0) rmSync(this.note!, { force: true });
  }
}

const report = (fault: unknown): void => logFault('Cleaning up failed:', fault);
