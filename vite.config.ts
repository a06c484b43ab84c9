import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { defineConfig, type Plugin } from 'vite';

const pages = ['index', 'analytics', 'demo-3d', 'kit', 'library'];

/** The public settings of a hosted deployment; the local server answers its own instead. */
const publicSettings: Plugin = {
  name: 'public-settings',
  generateBundle() {
    const { env } = process;
    const settings = {
      supabaseUrl: env.SUPABASE_URL ?? '',
      supabasePublishableKey: env.SUPABASE_PUBLISHABLE_KEY ?? '',
      vapidPublicKey: env.VAPID_PUBLIC_KEY ?? '',
      faroUrl: env.FARO_URL ?? '',
      ...(env.CONTACT_EMAIL && { contactEmail: env.CONTACT_EMAIL }),
    };
    const source = `globalThis.MORSK_CONFIG = ${JSON.stringify(settings)};\n`;
    this.emitFile({ type: 'asset', fileName: 'config.js', source });
  },
};

export default defineConfig({
  plugins: [publicSettings],
  build: {
    target: 'es2022',
    modulePreload: { polyfill: false },
    // Inlined files would need a looser content security policy.
    assetsInlineLimit: 0,
    rollupOptions: {
      input: pages
        .map((page) => resolve(import.meta.dirname, `${page}.html`))
        .filter((page) => existsSync(page)),
    },
  },
});
