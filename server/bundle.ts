import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';

const root = join(import.meta.dirname, '..');
const sources = ['src', 'public', 'package-lock.json', 'vite.config.ts', 'vite.offline.ts'];

const changed = (path: string): number => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Folders count too: a file that was removed leaves its trace only there. */
function newest(path: string): number {
  if (!existsSync(path)) return 0;
  const inside = statSync(path).isDirectory() ? readdirSync(path, { recursive: true }) : [];
  return Math.max(changed(path), ...inside.map((name) => changed(join(path, String(name)))));
}

/** Builds the application when it is missing or older than what it is made of. */
export async function freshBundle(): Promise<void> {
  const pages = readdirSync(root).filter((name) => name.endsWith('.html'));
  const latest = Math.max(...[...sources, ...pages].map((name) => newest(join(root, name))));
  if (changed(join(root, 'dist/index.html')) >= latest) return;
  console.log('Building the application…');
  await build({ root, logLevel: 'error' });
}
