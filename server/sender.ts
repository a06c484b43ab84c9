import { connect } from './postgres';
import { Pusher } from './push';

// npm run push: sends the push messages of a hosted project

function setting(name: string): string {
  const value = process.env[name];
  if (!value) throw new Error(`The setting ${name} is missing`);
  return value;
}

try {
  const database = connect(setting('DATABASE_URL'));
  const pusher = new Pusher(database, {
    vapid: { publicKey: setting('VAPID_PUBLIC_KEY'), privateKey: setting('VAPID_PRIVATE_KEY') },
    contact: `mailto:${setting('CONTACT_EMAIL')}`,
    lookEvery: 2000,
  });
  await database.query('select public.morsk_consent_version()');
  pusher.wake();
  console.log('Sending push messages. Stop with Ctrl+C.');
  for (const signal of ['SIGINT', 'SIGTERM'] as const)
    process.once(signal, async () => {
      await pusher.stop();
      await database.close();
    });
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}
