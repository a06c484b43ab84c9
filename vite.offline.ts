import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { build, type Plugin, type Rolldown } from 'vite';

/** Pages that open without a connection, with everything that hangs on them. */
const pages = /^(index|demo-3d|(contact|privacy|abonnement|over-inhoud)(-en)?)\.html$/;
/** Statistics need a connection anyway. */
const left = /\/src\/cloud\/telemetry\/metrics-collector\.ts$/;
/** Large, and only for people who look at something in 3D or scan a package. */
const forLater = /\/node_modules\/(three|zxing-wasm)\//;
/** Static files that the pages show; they lie outside the bundle. */
const folders = ['icons'];
const files = ['theme.js', 'config.js', 'manifest.webmanifest'];

const root = import.meta.dirname;
const digest = (texts: readonly (string | Buffer)[]): string => {
  const hash = createHash('sha256');
  for (const text of texts) hash.update(text);
  return hash.digest('hex');
};

/** The names in a file's own text tell what it can load: every name is unique in a build. */
function gather(bundle: Rolldown.OutputBundle): { shell: string[]; onFirstUse: string[] } {
  const names = new Map(Object.keys(bundle).map((name) => [name.split('/').at(-1)!, name]));
  const shell = new Set<string>();
  const onFirstUse = new Set<string>();
  const made = (name: string, from: RegExp): boolean => {
    const file = bundle[name]!;
    return file.type === 'chunk' && file.moduleIds.some((id) => from.test(id));
  };
  const follow = (name: string, into: Set<string>): void => {
    if (shell.has(name) || into.has(name) || made(name, left)) return;
    if (into === shell && made(name, forLater)) {
      large.add(name);
      return;
    }
    into.add(name);
    if (!/\.(html|js|css)$/.test(name)) return;
    const file = bundle[name]!;
    const text = String(file.type === 'chunk' ? file.code : file.source);
    for (const [word] of text.matchAll(/[\w.-]+-[\w-]{8}\.\w+/g)) {
      const next = names.get(word);
      if (next) follow(next, into);
    }
  };
  const large = new Set<string>();
  for (const name of Object.keys(bundle)) if (pages.test(name)) follow(name, shell);
  // What only the large parts use comes with them.
  for (const name of large) follow(name, onFirstUse);
  return { shell: [...shell], onFirstUse: [...onFirstUse] };
}

const inside = (folder: string, name: string): string[] =>
  readdirSync(join(folder, name), { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name).slice(folder.length + 1));

/** Builds the worker that keeps the application on the device, once it is known what that takes. */
export const offlineWorker: Plugin = {
  name: 'offline-worker',
  apply: 'build',
  async writeBundle({ dir }, bundle) {
    const { shell, onFirstUse } = gather(bundle);
    const kept = [...shell, ...files, ...folders.flatMap((name) => inside(dir!, name))].sort();
    const content = digest(kept.flatMap((name) => [name, readFileSync(join(dir!, name))]));
    const today = new Date().toISOString().slice(0, 10).replaceAll('-', '');
    const values = {
      VERSION: `morsk-shell-${today}-v${Number.parseInt(content.slice(0, 8), 16)}`,
      SHELL: ['/', ...kept.map((name) => `/${name}`)],
      ON_FIRST_USE: onFirstUse.map((name) => `/${name}`),
    };
    await build({
      configFile: false,
      root,
      publicDir: false,
      logLevel: 'error',
      plugins: [valuesModule('virtual:files', values)],
      build: {
        outDir: dir!,
        emptyOutDir: false,
        rollupOptions: {
          input: resolve(root, 'src/offline/worker/index.ts'),
          output: { format: 'iife', entryFileNames: 'service-worker.js' },
        },
      },
    });
  },
};

/** A module that is made of values of the build. */
const valuesModule = (name: string, values: Record<string, unknown>): Plugin => ({
  name,
  resolveId: (id) => (id === name ? `\0${name}` : undefined),
  load: (id) =>
    id === `\0${name}`
      ? Object.entries(values)
          .map(([key, value]) => `export const ${key} = ${JSON.stringify(value)};`)
          .join('\n')
      : undefined,
});
