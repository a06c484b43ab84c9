import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { defineConfig } from 'vite';

const pages = ['index', 'analytics', 'demo-3d', 'kit'];

export default defineConfig({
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
