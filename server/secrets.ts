import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import webPush from 'web-push';

interface Secrets {
  /** Signs access tokens. */
  tokenKey: string;
  /** Public: names this project to the client. */
  publishableKey: string;
  vapid: { publicKey: string; privateKey: string };
}

const make = (): Secrets => ({
  tokenKey: randomBytes(32).toString('base64url'),
  publishableKey: `sb_publishable_${randomBytes(24).toString('base64url').slice(0, 31)}`,
  vapid: webPush.generateVAPIDKeys(),
});

/** Made at the first start and kept beside the database, readable by its owner alone. */
export function secrets(folder?: string): Secrets {
  if (!folder) return make();
  const file = join(folder, 'secrets.json');
  if (!existsSync(file)) writePrivately(file, make());
  return JSON.parse(readFileSync(file, 'utf8'));
}

/** Complete or not there at all, also when the machine stops halfway. */
function writePrivately(file: string, value: unknown): void {
  mkdirSync(join(file, '..'), { recursive: true, mode: 0o700 });
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, `${JSON.stringify(value, null, 2)}\n`, { mode: 0o600, flush: true });
  renameSync(draft, file);
}
