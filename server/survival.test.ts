import { execFile, spawn } from 'node:child_process';
import { mkdtempSync, readdirSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { expect, onTestFinished, test } from 'vitest';
import { type RunningServer, startServer } from '.';
import { Client, PASSWORD } from './test-client';

const root = join(import.meta.dirname, '..');

/** A data folder with one account in it, gone after the test. */
async function dataFolder(): Promise<string> {
  const folder = mkdtempSync(join(tmpdir(), 'survival-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const server = await serve(folder);
  await server.account('anna@example.nl', PASSWORD, { consent: 'granted' });
  await server.close();
  return folder;
}

/** A server that ends with its test, also when that fails halfway. */
async function serve(dataDir: string): Promise<RunningServer> {
  const server = await startServer({ dataDir });
  onTestFinished(() => server.close());
  return server;
}

/** A server in a process of its own, which can be killed. */
async function serveApart(dataDir: string) {
  const program = `import { startServer } from './server/index.ts';
    const { url, publishableKey } = await startServer({ dataDir: ${JSON.stringify(dataDir)} });
    console.log(JSON.stringify({ url, publishableKey }));`;
  const child = spawn(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', program], {
    cwd: root,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const gone = new Promise<void>((exited) => child.once('exit', () => exited()));
  const kill = () => {
    child.kill('SIGKILL');
    return gone;
  };
  onTestFinished(kill);
  for await (const line of child.stdout) {
    const server: Pick<RunningServer, 'url' | 'publishableKey'> = JSON.parse(String(line));
    return { server, kill };
  }
  throw new Error('The server did not start');
}

test('a killed server has every answered write when it starts again', async () => {
  const dataDir = await dataFolder();
  let revision = 0;
  let session: Client['session'];
  for (const writes of [1, 7, 20]) {
    const { server, kill } = await serveApart(dataDir);
    const client = new Client(server);
    client.session = session;
    if (!session) await client.signIn('anna@example.nl');
    session = client.session;

    const before = (await client.logbook()).body[0];
    // The write under way when the server died may have arrived or not; no answered one is gone.
    expect([revision, revision + 1]).toContain(before?.revision ?? 0);
    if (before) expect(before.payload.number).toBe(before.revision);
    revision = before?.revision ?? 0;

    const save = () =>
      client.save({ number: revision + 1, text: 'soep '.repeat(20_000) }, revision);
    for (let write = 0; write < writes; write += 1) {
      expect((await save()).body).toBe(revision + 1);
      revision += 1;
    }
    const unanswered = save().catch(() => undefined);
    await new Promise((later) => setTimeout(later, writes));
    await kill();
    const answered = await unanswered;
    if (answered) revision = answered.body;
  }
  const client = new Client(await serve(dataDir));
  client.session = session;
  const [{ payload, ...saved }] = (await client.logbook()).body;
  expect([revision, revision + 1]).toContain(saved.revision);
  expect(payload.number).toBe(saved.revision);
});

const run = promisify(execFile);
const commandFor =
  (dataDir: string) =>
  (...words: string[]) =>
    run(process.execPath, ['--import', 'tsx', 'server/command.ts', ...words], {
      cwd: root,
      env: { ...process.env, DATA_DIR: dataDir, PORT: '8123' },
    }).then(
      ({ stdout }) => stdout.trim(),
      ({ stderr }) => `refused: ${stderr.trim()}`,
    );

test('commands work beside a running server and without one', async () => {
  const dataDir = await dataFolder();
  const command = commandFor(dataDir);
  const server = await serve(dataDir);
  const client = new Client(server);
  await expect(startServer({ dataDir })).rejects.toThrow(`Already running at ${server.url}`);

  await client.signIn('anna@example.nl');
  expect((await client.call('morsk_is_admin')).body).toBe(false);
  const [invitation, reset, admin, stranger, twice] = await Promise.all([
    command('invite', 'bo@example.nl'),
    command('invite', 'anna@example.nl', '--reset'),
    command('admin', 'anna@example.nl'),
    command('admin', 'nobody@example.nl'),
    command('invite', 'anna@example.nl'),
  ]);
  expect(invitation).toContain(server.url);
  expect((await client.open(/http\S+/.exec(invitation)![0])).get('type')).toBe('invite');
  expect((await client.open(/http\S+/.exec(reset)![0])).get('type')).toBe('recovery');
  expect(admin).toContain('is an administrator');
  expect((await client.call('morsk_is_admin')).body).toBe(true);
  expect(stranger).toMatch(/^refused: There is no account/);
  expect(twice).toMatch(/^refused: .*already has an account/);

  // Whoever can't read the data folder can't command, also from this machine.
  const { status } = await client.send('POST', '/local/command', {
    name: 'invite',
    email: 'x@y.nl',
  });
  expect(status).toBe(404);
  await server.close();

  const later = await command('invite', 'bo@example.nl');
  expect(later).toContain('http://127.0.0.1:8123/auth/v1/verify');
  const again = await serve(dataDir);
  const path = /\/auth\S+/.exec(later)![0];
  expect((await client.open(again.url + path)).get('type')).toBe('invite');
});

test('only the owner can read what is kept', async () => {
  const dataDir = await dataFolder();
  expect(readdirSync(dataDir).sort()).toEqual(['database', 'secrets.json']);
  for (const name of ['database', 'secrets.json'])
    expect([name, statSync(join(dataDir, name)).mode & 0o077]).toEqual([name, 0]);
});
