import { type RunningServer, startServer } from '.';
import { freshBundle } from './bundle';
import { advice, settings } from './settings';

const FIRST_PERSON = 'jij@example.nl';

/** A busy port is no reason to fail unless it was asked for. */
async function start(): Promise<RunningServer> {
  for (let port = settings.port; ; port += 1) {
    try {
      return await startServer({ ...settings, port });
    } catch (error) {
      const busy = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
      if (!busy || process.env.PORT || port > settings.port + 20) throw error;
    }
  }
}

async function welcome(server: RunningServer): Promise<void> {
  console.log(`\nTavomi runs at ${server.url}`);
  const { rows } = await server.db.query<{ email: string; active: boolean }>(
    `select email, encrypted_password is not null as active from auth.users
      order by active desc, created_at desc limit 1`,
  );
  if (rows[0]?.active) return;
  const email = rows[0]?.email ?? FIRST_PERSON;
  console.log(`
There is no account yet. This link makes one for ${email}:

  ${await server.invite(email)}

The link works once. For another address: npm run invite -- you@example.com`);
}

try {
  await freshBundle();
  const server = await start();
  await welcome(server);
  console.log('\nStop with Ctrl+C.');
  let stopping = false;
  for (const signal of ['SIGINT', 'SIGTERM'] as const)
    process.on(signal, async () => {
      if (stopping) return;
      stopping = true;
      await server.close();
      process.exit(0);
    });
} catch (error) {
  console.error(advice(error));
  process.exit(1);
}
