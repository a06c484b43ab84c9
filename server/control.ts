import { randomBytes, timingSafeEqual } from 'node:crypto';
import { existsSync, linkSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';

/** What a running server leaves in its data folder, for commands on the same machine. */
interface Running {
  /** On this machine itself, whatever address visitors use. */
  url: string;
  secret: string;
}

export type Command = 'invite' | 'recover' | 'make-admin';
export const COMMAND_PATH = '/local/command';

const fileIn = (folder: string): string => join(folder, 'running.json');

/** The embedded database bears one process; the file says which server has it. */
export class Claim {
  readonly secret = randomBytes(32).toString('hex');

  private constructor(readonly folder: string) {}

  /** Fails while another server that still answers has this folder. */
  static async take(folder: string, url: string): Promise<Claim> {
    const claim = new Claim(folder);
    const place = fileIn(folder);
    const draft = `${place}.${claim.secret.slice(0, 8)}`;
    mkdirSync(folder, { recursive: true, mode: 0o700 });
    writeFileSync(draft, JSON.stringify({ url, secret: claim.secret }), { mode: 0o600 });
    try {
      for (;;) {
        const other = await running(folder);
        if (other) throw new Error(`Already running at ${other.url}`);
        rmSync(place, { force: true });
        try {
          linkSync(draft, place);
        } catch (error) {
          // Anything else stays as it is: a disk that knows no links, say.
          if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
          continue;
        }
        // Two that started together may both have cleared away an old file; the last one stays.
        await new Promise((settled) => setTimeout(settled, 50));
        if (claim.holds()) return claim;
      }
    } finally {
      rmSync(draft, { force: true });
    }
  }

  holds(): boolean {
    return read(this.folder)?.secret === this.secret;
  }

  release(): void {
    if (this.holds()) rmSync(fileIn(this.folder), { force: true });
  }

  /** Only for callers on this machine that can read the file. */
  allows(request: IncomingMessage): boolean {
    const local = request.socket.remoteAddress === request.socket.localAddress;
    const given = Buffer.from(request.headers.authorization ?? '');
    const expected = Buffer.from(`Bearer ${this.secret}`);
    return local && given.length === expected.length && timingSafeEqual(given, expected);
  }
}

function read(folder: string): Running | undefined {
  try {
    return existsSync(fileIn(folder))
      ? JSON.parse(readFileSync(fileIn(folder), 'utf8'))
      : undefined;
  } catch {
    return undefined;
  }
}

/**
 * The server that has this folder now. A file left by a killed one answers nothing at once; a server
 * that is only slow still has the database.
 */
export async function running(folder: string): Promise<Running | undefined> {
  const found = read(folder);
  if (!found) return undefined;
  try {
    return (await ask(found, {}, 10_000)).ok ? found : undefined;
  } catch (error) {
    return (error as Error).name === 'TimeoutError' ? found : undefined;
  }
}

export const ask = ({ url, secret }: Running, body: object, patience = 60_000): Promise<Response> =>
  fetch(url + COMMAND_PATH, {
    method: 'POST',
    headers: { Authorization: `Bearer ${secret}` },
    body: JSON.stringify(body),
    signal: AbortSignal.timeout(patience),
  });
