import { afterAll, afterEach, beforeAll, expect } from 'vitest';
import { type App, type Device, openApp } from './app';

/** The application for all journeys of the file that imports this. */
export let app: App;

/** The devices of one journey, which end with it: nothing may have gone wrong on any of them. */
export const open: Device[] = [];

beforeAll(async () => {
  app = await openApp();
});
afterEach(async () => {
  for (const { context, errors } of open.splice(0)) {
    await context.close();
    expect(errors).toEqual([]);
  }
});
afterAll(() => app?.close());
