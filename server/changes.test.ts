import { createHash } from 'node:crypto';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { createWriter } from '../src/cloud/client/changes';
import { cloudFailure } from '../src/cloud/client/request';
import { TavoPrivacyCore } from '../src/cloud/consent/privacy-core';
import { storable } from '../src/device/digest';
import { TrainingCore } from '../src/logbook';
import type { Logbook } from '../src/logbook/types';
import { chance } from '../src/training/plan/made-up-people';
import { type RunningServer, startServer } from '.';
import { Client, PASSWORD } from './test-client';

let server: RunningServer;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());

let people = 0;
/** Somebody whose page writes to the cloud, with what that sends. */
async function person() {
  people += 1;
  const email = `change${people}@example.nl`;
  await server.account(email, PASSWORD, { consent: 'granted' });
  const client = new Client(server);
  await client.signIn(email);
  /** The procedure of every call, with the size of its body. */
  const sent: [name: string, size: number][] = [];
  const write = createWriter(async (name, parameters) => {
    const text = storable(parameters);
    sent.push([name.replace('save_morsk_logbook', 'whole'), Buffer.byteLength(text)]);
    const { status, body } = await client.call(name, text);
    if (status === 200) return body;
    const { code, message } = body;
    const privacy = message === 'health_consent_required';
    throw cloudFailure(message, { status, code, privacy, conflict: code === '40001' });
  });
  const text = async () => {
    const { rows } = await server.db.query<{ text: string }>(
      'select payload::text as text from public.morsk_logbooks where user_id = $1',
      [client.session!.user.id],
    );
    return rows[0]!.text;
  };
  return { client, sent, write, text };
}

const logbook = (more: Partial<Logbook>): Logbook => ({ ...TrainingCore.fresh(), ...more });
const long = 'é🍲'.repeat(5000);

test('the cloud holds the very text after hundreds of edits, of which it got only the changes', async () => {
  const { sent, write, text } = await person();
  // Characters of one to four bytes, which begin or end alike, and some that the database refuses.
  const signs = [...'aé–🍲🍳🥘"\\{}[]\n\u{feff}\u{2028}', '\\u0000', '\0', '🍲'.slice(0, 1)];
  const { next } = chance(7);
  const below = (end: number) => Math.floor(next() * end);
  const some = (count: number) => Array.from({ length: count }, () => signs[below(signs.length)]!);
  let written = [some(400), some(400)];
  let known = {
    payload: logbook({ reminderDay: written[0]!.join(''), recipeFavorites: written[1]! }),
    revision: 1,
  };
  await write(known.payload, 0);
  for (let edit = 0; edit < 200; edit++) {
    written = written.map((list) =>
      list.toSpliced(below(list.length), below(4), ...some(below(4))),
    );
    const [day = [], recipeFavorites = []] = written;
    // A field comes and goes, too.
    const runs = edit % 3 ? [] : undefined;
    const payload = logbook({ reminderDay: day.join(''), recipeFavorites });
    if (!runs) payload.rewards = { version: 1 } as Logbook['rewards'];
    known = { payload, revision: await write(payload, known.revision, known) };
    expect(await text()).toBe(storable(payload));
  }
  expect(known.revision).toBe(201);
  expect(sent.slice(1).filter(([name, size]) => name !== 'whole_changes' || size > 1000)).toEqual(
    [],
  );
});

test('two distant changes cost their own size', async () => {
  const { sent, write } = await person();
  const before = logbook({ drafts: { A: long } as never, reminderDay: 'monday', weekly: {} });
  await write(before, 0);
  const after = { ...before, reminderDay: 'friday', recipeFavorites: ['soep'] };
  expect(await write(after, 1, { payload: before, revision: 1 })).toBe(2);
  expect(sent.at(-1)).toEqual(['whole_changes', expect.any(Number)]);
  expect(sent.at(-1)![1]).toBeLessThan(300);
});

test('all is sent where the page is wrong about what the cloud holds', async () => {
  const { client, sent, write, text } = await person();
  await client.save(logbook({ reminderDay: 'elsewhere' }), 0);
  const wrong = { payload: logbook({ reminderDay: long }), revision: 1 };
  expect(await write(logbook({ reminderDay: `${long}!` }), 1, wrong)).toBe(2);
  expect(sent.map(([name]) => name)).toEqual(['whole_changes', 'whole']);
  expect(await text()).toBe(JSON.stringify(logbook({ reminderDay: `${long}!` })));
});

test('a change that removes less than nothing has no text come twice', async () => {
  const { client } = await person();
  await client.save({ notes: 'soep' }, 0);
  const twice = createHash('md5').update('{"notes":"soepsoep"}').digest('hex');
  const changes = { p_changes: [[14, -4, '']], p_digest: twice, p_expected_revision: 1 };
  expect(await client.call('save_morsk_logbook_changes', changes)).toMatchObject({
    status: 200,
    body: null,
  });
});

test('an older database is asked once, and gets whole logbooks', async () => {
  const calls: string[] = [];
  const write = createWriter(async (name) => {
    calls.push(name);
    if (name !== 'save_morsk_logbook') throw cloudFailure('', { status: 404, code: 'PGRST202' });
    return calls.length;
  });
  const payload = logbook({});
  for (const revision of [1, 2])
    await write(logbook({ reminderDay: 'friday' }), revision, { payload, revision });
  expect(calls).toEqual(['save_morsk_logbook_changes', 'save_morsk_logbook', 'save_morsk_logbook']);
});

test.each([
  ['no connection', { network: true }],
  ['a page of somebody else', { status: 403, code: '' }],
  ['a database in trouble', { status: 500, code: 'XX000' }],
  ['a service that has enough to do', { status: 429, code: 'over_request_rate_limit' }],
  ['a logbook that grew too large', { status: 413, code: '54000' }],
])('%s is no reason to send a whole logbook', async (_, flags) => {
  const calls: string[] = [];
  const write = createWriter(async (name) => {
    calls.push(name);
    throw cloudFailure('', flags);
  });
  const known = { payload: logbook({}), revision: 1 };
  await expect(write(logbook({ reminderDay: 'friday' }), 1, known)).rejects.toMatchObject(flags);
  expect(calls).toEqual(['save_morsk_logbook_changes']);
});

test('an outdated revision and a withdrawn consent are refused as for a whole logbook', async () => {
  const { client, write, text } = await person();
  const known = { payload: logbook({ reminderDay: 'monday' }), revision: 1 };
  await write(known.payload, 0);
  await client.save(logbook({ reminderDay: 'elsewhere' }), 1);
  const next = logbook({ reminderDay: 'friday' });
  await expect(write(next, 1, known)).rejects.toMatchObject({ conflict: true });
  expect(await text()).toBe(JSON.stringify(logbook({ reminderDay: 'elsewhere' })));

  const p_version = TavoPrivacyCore.VERSION;
  await client.call('morsk_set_privacy', { p_granted: false, p_version });
  const reduced = await text();
  const [{ payload, revision }] = (await client.logbook()).body;
  const unaware = { ...payload, reminderDay: 'friday' };
  await expect(write(unaware, revision, { payload, revision })).rejects.toMatchObject({
    privacy: true,
  });
  expect(await text()).toBe(reduced);
});

const digest = (text: string) => createHash('md5').update(text).digest('hex');

test('nothing is saved that is not what the digest tells', async () => {
  const { client, text } = await person();
  await client.save({ a: 'é🍲' }, 0);
  const change = {
    p_changes: [[6, 2, 'e']],
    p_digest: digest('{"a":"e🍲"}'),
    p_expected_revision: 1,
  };
  const call = (part: object) => client.call('save_morsk_logbook_changes', { ...change, ...part });
  const misplaced = [
    { p_digest: digest('{"a":"é🍲"}') },
    { p_digest: null },
    { p_changes: [[7, 2, 'e']] },
    { p_changes: [[6, 3, 'e']] },
    { p_changes: [[6, 2, 'E']] },
    { p_changes: [[9999, 2, 'e']] },
    { p_changes: Array(51).fill([0, 0, '']) },
    { p_changes: [] },
    { p_changes: null },
    { p_expected_revision: 2 },
    { p_expected_revision: 0 },
  ];
  for (const part of misplaced) expect(await call(part)).toMatchObject({ status: 200, body: null });
  for (const p_changes of [[[-5, 2, 'e']], { a: 1 }, [['x', 2, 'e']]])
    expect((await call({ p_changes })).status).toBe(400);
  expect(await text()).toBe('{"a":"é🍲"}');
  expect((await call({})).body).toBe(2);
  expect(await text()).toBe('{"a":"e🍲"}');
});

test('small changes build nothing that would bring the database down', async () => {
  const { client } = await person();
  await client.call('save_morsk_logbook', '{"p_payload":{"a":[]},"p_expected_revision":0}');
  const answers: unknown[] = [];
  for (const depth of [60, 120]) {
    const open = '['.repeat(60);
    const { status, body } = await client.call('save_morsk_logbook_changes', {
      p_changes: [[6 + depth - 60, 0, open + ']'.repeat(60)]],
      p_digest: digest(`{"a":${'['.repeat(depth + 1)}${']'.repeat(depth + 1)}}`),
      p_expected_revision: answers.length + 1,
    });
    answers.push([status, status === 200 ? body : body.code]);
  }
  expect(answers).toEqual([
    [200, 2],
    [400, 'bad_json'],
  ]);
});
