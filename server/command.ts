import { parseArgs } from 'node:util';
import { startServer } from '.';
import { ask, type Command, running } from './control';
import { advice, settings } from './settings';

// npm run invite -- mail@example.com [--reset]
// npm run admin -- mail@example.com

/** Through the running server, which alone may open the database; else by opening it here. */
async function run(name: Command, email: string): Promise<string | undefined> {
  const server = await running(settings.dataDir);
  if (server) {
    const answer = await ask(server, { name, email });
    const { result, message } = (await answer.json()) as { result?: string; message?: string };
    if (!answer.ok) throw new Error(message);
    return result;
  }
  const own = await startServer({
    ...settings,
    host: '127.0.0.1',
    port: 0,
    publicUrl: settings.publicUrl ?? `http://127.0.0.1:${settings.port}`,
  });
  try {
    if (name === 'invite') return await own.invite(email);
    if (name === 'recover') return await own.recover(email);
    return void (await own.makeAdmin(email));
  } finally {
    await own.close();
  }
}

try {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: { reset: { type: 'boolean' } },
  });
  const [task, email] = positionals;
  if (!email || positionals.length !== 2)
    throw new Error(`Name one e-mail address: npm run ${task} -- mail@example.com`);
  if (task === 'admin') {
    await run('make-admin', email);
    console.log(`${email} is an administrator; the statistics are at /analytics`);
  } else {
    const link = await run(values.reset ? 'recover' : 'invite', email);
    console.log(`This link works once, for ${email}:\n\n  ${link}\n`);
  }
} catch (error) {
  console.error(advice(error));
  process.exitCode = 1;
}
