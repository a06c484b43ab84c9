import { existsSync, readFileSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import { defineConfig, type Plugin, type Rolldown, runnerImport } from 'vite';
import { pageHeaders } from './server/headers.ts';
import { offlineWorker } from './vite.offline.ts';

const root = import.meta.dirname;
const pages = ['index', 'analytics', 'demo-3d'];
/** Show the interface's parts to whoever builds them; people never get these. */
const workshopPages = ['kit', 'library'];

/** The public settings and the headers of a hosted deployment; the local server answers its own. */
const publicSettings: Plugin = {
  name: 'public-settings',
  generateBundle() {
    const { env } = process;
    const settings = {
      supabaseUrl: env.SUPABASE_URL ?? '',
      supabasePublishableKey: env.SUPABASE_PUBLISHABLE_KEY ?? '',
      vapidPublicKey: env.VAPID_PUBLIC_KEY ?? '',
      faroUrl: env.FARO_URL ?? '',
      dashboardUrl: env.DASHBOARD_URL ?? '',
      ...(env.CONTACT_EMAIL && { contactEmail: env.CONTACT_EMAIL }),
    };
    const source = `globalThis.MORSK_CONFIG = ${JSON.stringify(settings)};\n`;
    this.emitFile({ type: 'asset', fileName: 'config.js', source });

    const services = [settings.supabaseUrl, settings.faroUrl].filter(Boolean);
    const headers = Object.entries(pageHeaders(services)).map(
      (header) => `  ${header.join(': ')}\n`,
    );
    this.emitFile({ type: 'asset', fileName: '_headers', source: `/*\n${headers.join('')}` });
  },
};

/** The terms of what is no program are not among those that the build finds. */
const typefaceLicences: Plugin = {
  name: 'typeface-licences',
  generateBundle() {
    for (const name of ['dm-sans', 'manrope'])
      this.emitFile({
        type: 'asset',
        fileName: `licences/${name}.txt`,
        source: readFileSync(`node_modules/@fontsource-variable/${name}/LICENSE`),
      });
  },
};

/**
 * Browsers compile a function when it is first called, which keeps the page busy while it opens. This
 * line has them compile all of a file beforehand, beside the page.
 */
const compiledBeforehand: Plugin = {
  name: 'compiled-beforehand',
  apply: 'build',
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      for (const file of Object.values(bundle))
        if (file.type === 'chunk' && file.name === 'app')
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
    },
  },
};

/** The pages about the application, which are written in src/info. */
const { informationPages } = (
  await runnerImport<typeof import('./src/info')>(resolve(root, 'src/info/index.ts'))
).module;

const writtenPages: Plugin = {
  name: 'written-pages',
  enforce: 'pre',
  resolveId: (id) => (informationPages.has(basename(id)) ? id : undefined),
  load: (id) => informationPages.get(basename(id)),
};

/**
 * What the application needs to start is one file, whatever else uses parts of it; otherwise the first
 * load falls into twenty pieces. Only what the written pages use as well stays apart.
 */
function startFiles(): Rolldown.CodeSplittingGroup[] {
  const main = resolve(root, 'src/main.ts');
  const needed = new Set<string>();
  const follow = (id: string, context: Rolldown.ChunkingContext): void => {
    if (needed.has(id)) return;
    needed.add(id);
    for (const next of context.getModuleInfo(id)?.importedIds ?? []) follow(next, context);
  };
  return [
    { name: 'config', test: /\/device\/config\.ts$/, priority: 1 },
    // Large, and the same in every version.
    { name: 'three', test: /\/node_modules\/three\//, priority: 1 },
    // Plain data, apart from the code that reads it: its name changes only with its content.
    {
      name: 'foods',
      test: /\/nutrition\/foods\/(national|catalog|portions)\.generated\.json$/,
      priority: 1,
    },
    { name: 'exercises', test: /\/training\/exercises\/(steps\/|cues\.ts$)/, priority: 1 },
    {
      debugName: 'app',
      name(id, context) {
        follow(main, context);
        return id !== main && needed.has(id) ? 'app' : null;
      },
    },
  ];
}

export default defineConfig(({ mode }) => ({
  plugins: [publicSettings, typefaceLicences, compiledBeforehand, writtenPages, offlineWorker],
  build: {
    // The oldest versions that work; what tells others to update (`too-old` in index.html) and the
    // README name them too.
    target: ['safari16.4', 'ios16.4', 'chrome119', 'edge119', 'firefox128'],
    modulePreload: { polyfill: false },
    license: { fileName: 'licences/libraries.md' },
    // The 3D library and the foods are large, and fetched when somebody needs them.
    chunkSizeWarningLimit: 1_600,
    // Inlined files would need a looser content security policy.
    assetsInlineLimit: 0,
    rollupOptions: {
      checks: { pluginTimings: false },
      input: [
        ...[...pages, ...(mode === 'development' ? workshopPages : [])]
          .map((page) => `${page}.html`)
          .filter((page) => existsSync(resolve(root, page))),
        ...informationPages.keys(),
      ].map((page) => resolve(root, page)),
      output: { codeSplitting: { groups: startFiles() } },
    },
  },
}));
