import { defineConfig } from 'vitest/config';

/** No verdict on speed: a slow or busy machine may take its time. */
const patient = {
  testTimeout: 300_000,
  hookTimeout: 300_000,
  expect: { poll: { timeout: 60_000 } },
};

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: 'rules',
          include: ['{src,server,functions,scripts}/**/*.test.ts'],
          benchmark: { include: ['{src,server}/**/*.bench.ts'] },
          env: { TZ: 'Europe/Amsterdam' },
          ...patient,
        },
      },
      {
        test: {
          name: 'journeys',
          include: ['tests/**/*.test.ts'],
          globalSetup: ['tests/support/build.ts'],
          setupFiles: ['tests/support/again.ts'],
          ...patient,
          // Each has a server, a database and a browser of its own.
          maxWorkers: 5,
          sequence: { groupOrder: 1 },
          // A browser on a busy machine may fail by itself; a real fault fails again.
          retry: 1,
          benchmark: { include: [] },
        },
      },
    ],
  },
});
