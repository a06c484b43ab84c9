/*
 * Sends each logbook of outermost through a running server and back: saved by a signed-in client,
 * read again, then migrated. Opening may not throw, and the result must equal what was stored.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type RunningServer, startServer } from '../../server';
import { Client, PASSWORD } from '../../server/test-client';
import { TrainingCore } from '.';
import { outermost } from './outermost';

const LOST =
  'Somebody who has this in their logbook can no longer open their account. Checks of stored data only get wider: widen the check again, and leave outermost.ts as it is.';

let server: RunningServer;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());

test.each(outermost.map((make, turn) => ({ make, turn })))(
  'what was stored once opens for good, logbook $turn',
  async ({ make, turn }) => {
    // Kept as text, so that the comparison at the end does not depend on an object that saving or
    // migrating could change.
    const stored = JSON.stringify(make());
    // One account for each turn, since all share the server.
    const email = `${turn}@example.nl`;
    await server.account(email, PASSWORD, { consent: 'granted' });
    const client = new Client(server);
    await client.signIn(email);
    expect((await client.save(JSON.parse(stored), 0)).body, LOST).toBe(1);
    const [{ payload }] = (await client.logbook()).body;
    let opened: unknown;
    expect(() => {
      opened = TrainingCore.migrate(payload);
    }, LOST).not.toThrow();
    // As texts: where nothing differs, comparing records of this size takes long.
    if (JSON.stringify(opened) !== stored) expect(opened, LOST).toEqual(JSON.parse(stored));
  },
);
