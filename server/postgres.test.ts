import { type AddressInfo, createServer, type Socket } from 'node:net';
import { expect, onTestFinished, test } from 'vitest';
import { connect } from './postgres';

const message = (kind: string, body: string): string =>
  `${kind}\0\0\0${String.fromCharCode(body.length + 4)}${body}`;
const READY = message('Z', 'I');

/** Agrees to everything as a database would, but for the first message that holds `word`. */
async function faultyLine(word: string, fault: (socket: Socket) => void): Promise<string> {
  let struck = false;
  const server = createServer((socket) => {
    socket.on('error', () => {});
    socket.on('data', (data) => {
      if (!struck && data.includes(word)) {
        struck = true;
        fault(socket);
      } else if (data[0] === 0) socket.write(message('R', '\0\0\0\0') + READY);
      else if (data.toString().startsWith('Q')) socket.write(message('C', 'OK\0') + READY);
    });
  });
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  onTestFinished(() => void server.close());
  return `postgres://sender@127.0.0.1:${(server.address() as AddressInfo).port}/tavomi`;
}

const cut = (socket: Socket) => socket.destroy();
const silence = () => {};

test.each([
  ['is cut in a transaction', 'select', cut],
  ['is cut at the end of one', 'commit', cut],
  ['falls silent in a transaction', 'select', silence],
  ['is silent from the start', 'sender', silence],
])('a line that %s fails that work only', async (_, word, fault) => {
  const database = connect(await faultyLine(word, fault), 2000);
  onTestFinished(() => database.close());
  const work = () => database.transaction((queries) => queries.query('select'));
  await expect(work()).rejects.toThrow(/terminated|timeout/);
  expect(await work()).toEqual({ rows: [] });
});

const { TEST_DATABASE } = process.env;

test.runIf(TEST_DATABASE)(
  'a transaction that is heard of no more lets go of its locks',
  async () => {
    const [lost, other] = [connect(TEST_DATABASE!, 2000), connect(TEST_DATABASE!)];
    onTestFinished(() => lost.close());
    onTestFinished(() => other.close());
    const lock = 'select pg_advisory_xact_lock(1)';
    await expect(
      lost.transaction(async (queries) => {
        await queries.query(lock);
        await other.query(lock);
      }),
    ).rejects.toThrow();
  },
);
