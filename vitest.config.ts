import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: 'rules',
          include: ['{src,server,functions,scripts}/**/*.test.ts'],
          benchmark: { include: ['{src,server}/**/*.bench.ts'] },
          env: { TZ: 'Europe/Amsterdam' },
          // No verdict on speed: a slow or busy machine may take its time.
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
      {
        test: {
          name: 'journeys',
          include: ['tests/**/*.test.ts'],
          globalSetup: ['tests/build.ts'],
          testTimeout: 60_000,
          hookTimeout: 60_000,
          benchmark: { include: [] },
        },
      },
    ],
  },
});
