import { migrate } from './migrations';
import { connect } from './postgres';
import { Pusher } from './push';

// For a hosted project, whose database the setting DATABASE_URL names:
// npm run migrate   makes its tables, or brings them up to date
// npm run push      sends its push messages, for as long as it runs

/** After so long without an answer the sender takes its line for dead. A migration takes its time. */
const PATIENCE = 30_000;

function setting(name: string): string {
  const value = process.env[name];
  if (!value) throw new Error(`The setting ${name} is missing`);
  return value;
}

async function bringUpToDate(): Promise<void> {
  const database = connect(setting('DATABASE_URL'));
  try {
    // Not exposed to visitors, as the public schema is.
    await database.query('create schema if not exists tavomi');
    const applied = await migrate(database, 'tavomi');
    console.log(applied.length > 0 ? `Applied ${applied.join(', ')}` : 'Nothing was missing');
  } finally {
    await database.close();
  }
}

async function sendMessages(): Promise<void> {
  const vapid = {
    publicKey: setting('VAPID_PUBLIC_KEY'),
    privateKey: setting('VAPID_PRIVATE_KEY'),
  };
  const contact = `mailto:${setting('CONTACT_EMAIL')}`;
  const database = connect(setting('DATABASE_URL'), PATIENCE);
  const pusher = new Pusher(database, { vapid, contact, lookEvery: 2000 });
  await database.query('select public.morsk_consent_version()');
  pusher.wake();
  console.log('Sending push messages. Stop with Ctrl+C.');
  for (const signal of ['SIGINT', 'SIGTERM'] as const)
    process.once(signal, async () => {
      await pusher.stop();
      await database.close();
    });
}

try {
  await (process.argv[2] === 'migrate' ? bringUpToDate() : sendMessages());
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}
