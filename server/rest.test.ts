import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { connect } from 'node:net';
import { inspect } from 'node:util';
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { TavoPrivacyCore } from '../src/cloud/consent/privacy-core';
import { TrainingCore } from '../src/logbook';
import { type AccountOptions, type RunningServer, startServer } from '.';
import { Client, PASSWORD } from './test-client';

let server: RunningServer;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());

let people = 0;
async function person(options: AccountOptions = { consent: 'granted' }): Promise<Client> {
  people += 1;
  const email = `person${people}@example.nl`;
  await server.account(email, PASSWORD, options);
  const client = new Client(server);
  await client.signIn(email);
  return client;
}

const refused = (status: number, code: string, message?: string) => ({
  status,
  body: { code, ...(message && { message }) },
});
const noConsent = refused(403, '42501', 'health_consent_required');
const choose = (client: Client, p_granted: boolean) =>
  client.call('morsk_set_privacy', { p_granted, p_version: TavoPrivacyCore.VERSION });

const device = (endpoint: string) => ({
  endpoint,
  expirationTime: null,
  keys: { p256dh: 'B'.repeat(87), auth: 'a'.repeat(22) },
});

test('a logbook is saved on top of the revision it was based on', async () => {
  const client = await person();
  expect((await client.logbook()).body).toEqual([]);
  // The order of the keys is the order of a person's plans.
  const logbook = { version: 2, plans: { B: 1, A: 'é 🍲' } };
  expect((await client.save(logbook, 0)).body).toBe(1);
  expect(await client.save(logbook, 0)).toMatchObject(refused(409, '40001', 'stale_revision'));
  expect((await client.save({ ...logbook, version: 3 }, 1)).body).toBe(2);
  const { body } = await client.logbook();
  expect(JSON.stringify(body)).toBe(
    JSON.stringify([{ payload: { ...logbook, version: 3 }, revision: 2 }]),
  );
});

test('of two devices that save at once one wins and the other hears of it', async () => {
  const phone = await person();
  const laptop = new Client(server);
  laptop.session = phone.session;
  for (const revision of [0, 1, 2]) {
    const replies = await Promise.all([
      phone.save({ by: 'phone' }, revision),
      laptop.save({ by: 'laptop' }, revision),
    ]);
    expect(replies.map(({ status }) => status).sort()).toEqual([200, 409]);
    const winner = replies[0]!.status === 200 ? 'phone' : 'laptop';
    expect((await phone.logbook()).body).toEqual([
      { payload: { by: winner }, revision: revision + 1 },
    ]);
  }
});

test('a logbook may fill the agreed size and nothing more', async () => {
  const client = await person();
  const sized = (bytes: number) => ({ text: 'x'.repeat(bytes - '{"text":""}'.length) });
  expect((await client.save(sized(1_900_000), 0)).body).toBe(1);
  expect(await client.save(sized(1_900_001), 1)).toMatchObject(
    refused(413, '54000', 'logbook_too_large'),
  );
  // The client knows both by their message: a proxy refuses what is large with the same status.
  expect(await client.save(sized(2_500_000), 1)).toMatchObject(
    refused(413, 'request_too_large', 'request_too_large'),
  );
  // Nothing else may be that large.
  const events = { p_events: [sized(100_000)] };
  expect((await client.call('morsk_track_events', events)).status).toBe(413);
});

const lists = (depth: number) => '['.repeat(depth) + ']'.repeat(depth);
const saving = (payload: string) => `{"p_payload":${payload},"p_expected_revision":0}`;

test.each([
  ['lists in lists', `{"a":${lists(20_000)}}`],
  ['one level too many, under a key that comes twice', `{"x":${lists(99)},"x":1}`],
  ['the same after texts that seem to close it', `{"a":"\\"]]}}\\\\","x":${lists(99)},"x":1}`],
  ['a number of a hundred thousand digits', '{"x":1e131071}'],
  ['a fraction of thousands', '{"x":1E-016000}'],
  ['records in records', `{"x":${'{"a":'.repeat(6000)}1${'}'.repeat(6000)},"x":1}`],
])('a body that would bring the database down is refused: %s', async (_, payload) => {
  const client = await person();
  expect(await client.call('save_morsk_logbook', saving(payload))).toMatchObject(
    refused(400, 'bad_json'),
  );
  expect((await client.save({ version: 2 }, 0)).body).toBe(1);
});

test('brackets and numbers in a text are only text', async () => {
  const client = await person();
  const payload = {
    notes: ['\\', `"${'[{'.repeat(200)} 1e9999`],
    numbers: [Number.MAX_VALUE, Number.MIN_VALUE],
    deepest: JSON.parse(lists(98)),
  };
  await client.save(payload, 0);
  expect((await client.logbook()).body).toEqual([{ payload, revision: 1 }]);
});

test('the logbook is also read with its query encoded', async () => {
  const client = await person({ logbook: { version: 2 } });
  const read = (query: string) => client.send('GET', `/rest/v1/morsk_logbooks?${query}`);
  expect((await read('select=payload%2Crevision&limit=1')).body).toEqual([
    { payload: { version: 2 }, revision: 1 },
  ]);
  for (const query of ['select=revision%2Cuser_id&limit=1', 'select=revision&limit=1&offset=1'])
    expect(await read(query)).toMatchObject(refused(400, 'PGRST100'));
});

test('whoever leaves in the middle of many calls is not kept out', async () => {
  const client = await person({ consent: 'granted', logbook: { text: 'soep '.repeat(200_000) } });
  const { hostname, port } = new URL(server.url);
  const call = [
    'GET /rest/v1/morsk_logbooks?select=payload,revision&limit=1 HTTP/1.1',
    `Host: ${hostname}`,
    `apikey: ${server.publishableKey}`,
    `Authorization: Bearer ${client.session!.access_token}`,
  ];
  // One after another on the same line, without reading an answer.
  const line = connect(Number(port), hostname).pause();
  line.write(`${call.join('\r\n')}\r\n\r\n`.repeat(10));
  await once(line, 'readable');
  line.destroy();
  expect((await client.logbook()).status).toBe(200);
});

test('a fault is logged without what people sent', async () => {
  const client = await person();
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  onTestFinished(async () => {
    log.mockRestore();
    await server.db.query('alter table public.morsk_away rename to morsk_logbooks');
  });
  await server.db.query('alter table public.morsk_logbooks rename to morsk_away');
  expect(await client.save({ notes: 'private' }, 0)).toMatchObject(refused(500, 'internal_error'));
  expect(inspect(log.mock.calls)).toContain('morsk_logbooks');
  expect(inspect(log.mock.calls, { depth: 9 })).not.toContain('private');
});

test('nobody reaches the rows of another account', async () => {
  const [anna, bo] = [await person(), await person()];
  await anna.save({ secret: 'anna' }, 0);
  await anna.call('save_morsk_subscription', { p_subscription: device('https://push.example/a') });
  await anna.call('morsk_schedule_timer_push', timer('soup', 600));

  expect((await bo.logbook()).body).toEqual([]);
  const gone = '/rest/v1/morsk_push_subscriptions?endpoint=eq.https%3A%2F%2Fpush.example%2Fa';
  expect((await bo.send('DELETE', gone)).status).toBe(204);
  await bo.call('morsk_cancel_timer_push', { p_timer_id: null });
  expect(JSON.stringify((await bo.call('morsk_export_privacy', {})).body)).not.toMatch(/anna|soup/);
  const kept = (await anna.call('morsk_export_privacy', {})).body;
  expect(kept.pushSubscriptions).toHaveLength(1);
  expect(kept.timerPushes).toHaveLength(1);

  // Straight at the database, with the rights of a signed-in person.
  const asBo = (statement: string) =>
    server.db.transaction(async (queries) => {
      await queries.query(
        "select set_config('request.jwt.claims', $1, true), set_config('role', 'authenticated', true)",
        [JSON.stringify({ sub: bo.session!.user.id })],
      );
      return (await queries.query(statement)).rows.length;
    });
  const { rows: tables } = await server.db.query<{ name: string }>(
    "select tablename as name from pg_tables where schemaname = 'public'",
  );
  expect(tables.length).toBeGreaterThan(8);
  for (const { name } of tables) {
    const seen = await asBo(`select from public.${name}`).catch((error) => error.code);
    expect([name, seen]).toEqual([
      name,
      seen === '42501' ? seen : name === 'morsk_privacy' ? 1 : 0,
    ]);
  }
  for (const statement of [
    "update public.morsk_logbooks set payload = '{}'",
    "update public.morsk_privacy set status = 'granted'",
    'insert into public.morsk_admins values (auth.uid())',
    "insert into public.morsk_timer_pushes values (auth.uid(), 'x', '', '', 'infinity')",
    'select * from auth.users',
  ])
    await expect(asBo(statement), statement).rejects.toMatchObject({ code: '42501' });
});

test('without a choice about health data an account reads but does not save', async () => {
  const client = await person({ logbook: { version: 2 } });
  expect((await client.call('morsk_privacy_status', {})).body).toEqual({
    version: TavoPrivacyCore.VERSION,
    status: 'pending',
  });
  expect((await client.logbook()).body).toEqual([{ payload: { version: 2 }, revision: 1 }]);
  expect(await client.save({ version: 2 }, 1)).toMatchObject(noConsent);
  const p_subscription = device('https://push.example/pending');
  expect(await client.call('save_morsk_subscription', { p_subscription })).toMatchObject(noConsent);
  expect(
    await client.call('morsk_set_privacy', { p_granted: true, p_version: 'an older text' }),
  ).toMatchObject(refused(400, '22023'));
  expect((await choose(client, true)).body.status).toBe('granted');
  expect((await client.save({ version: 2 }, 1)).body).toBe(2);
});

test('a withdrawal leaves recipe data only, also for what is saved later', async () => {
  const client = await person();
  const full = TrainingCore.fresh();
  full.weights = [{ date: '2026-01-05', kg: 71.5 }];
  full.recipeFavorites = ['linzensoep'];
  full.mealHousehold = { adults: 1, children: 2, childPortion: 0.5 };
  full.recipePreferences = { version: 1, introduced: true, diet: 'vegan', exclude: ['nuts'] };
  await client.save(full, 0);
  await client.call('save_morsk_subscription', {
    p_subscription: device('https://push.example/w'),
  });

  expect((await choose(client, false)).body).toEqual({
    version: TavoPrivacyCore.VERSION,
    status: 'withdrawn',
  });
  const [{ payload, revision }] = (await client.logbook()).body;
  expect(revision).toBe(2);
  expect(TrainingCore.migrate(payload)).toEqual(TavoPrivacyCore.recipes(full));
  expect((await client.call('morsk_export_privacy', {})).body.pushSubscriptions).toEqual([]);

  // Another device that still holds everything: outdated, and refused even when it catches up.
  expect(await client.save(full, 1)).toMatchObject(noConsent);
  expect(await client.save(full, 2)).toMatchObject(noConsent);
  const recipes = { ...TavoPrivacyCore.recipes(full), rewards: { version: 1 } };
  expect((await client.save(recipes, 2)).body).toBe(3);
  expect(await client.save(recipes, 2)).toMatchObject(refused(409, '40001'));
  for (const health of [
    { weights: full.weights },
    { profile: { ...recipes.profile, startWeight: 80 } },
    { tracker: { ...recipes.tracker, goals: { kcal: 1800, water: 2000 } } },
    { injuries: { version: 1 } },
  ])
    expect(await client.save({ ...recipes, ...health }, 3)).toMatchObject(noConsent);

  await choose(client, true);
  expect((await client.save(full, 3)).body).toBe(4);
});

test('characters that the database cannot read keep nobody from withdrawing', async () => {
  const client = await person({ consent: 'granted', logbook: {} });
  // As only a hosted project lets them in.
  await server.db.query(
    'update public.morsk_logbooks set payload = $2::text::json where user_id = $1',
    [
      client.session!.user.id,
      String.raw`{"notes":"\u0000 \uD83C \udf72","recipeFavorites":["\\u0000\ud83c\udf72","soep\\\u0000"]}`,
    ],
  );
  expect((await choose(client, false)).status).toBe(200);
  const [{ payload }] = (await client.logbook()).body;
  expect(payload.notes).toBeUndefined();
  expect(payload.recipeFavorites).toEqual(['\\u0000🍲', 'soep\\']);
});

const timer = (p_timer_id: string, seconds: number) => ({
  p_timer_id,
  p_title: 'Kookwekker klaar',
  p_body: 'Soep',
  p_due_at: new Date(Date.now() + seconds * 1000).toISOString(),
});

test('a device is known once, follows its user and keeps its wish for the weekly reminder', async () => {
  const [anna, bo] = [await person(), await person()];
  const p_subscription = device('https://push.example/s?a=1&b=2');
  const save = (client: Client, choice?: object) =>
    client.call('save_morsk_subscription', { p_subscription, ...choice });
  const devices = async (client: Client) =>
    (await client.call('morsk_export_privacy', {})).body.pushSubscriptions.map(
      ({ weekly }: { weekly: boolean }) => weekly,
    );

  expect((await save(anna)).status).toBe(204);
  expect(await devices(anna)).toEqual([false]);
  await save(anna, { p_weekly: true });
  await save(anna);
  expect(await devices(anna)).toEqual([true]);
  await save(bo);
  expect([await devices(anna), await devices(bo)]).toEqual([[], [false]]);

  const filter = encodeURIComponent(p_subscription.endpoint);
  await bo.send('DELETE', `/rest/v1/morsk_push_subscriptions?endpoint=eq.${filter}`);
  expect(await devices(bo)).toEqual([]);
  for (const endpoint of ['http://push.example/', 'file:///etc/passwd', ''])
    expect(
      await anna.call('save_morsk_subscription', { p_subscription: device(endpoint) }),
    ).toMatchObject(refused(400, '22023'));
});

test('of a device nothing is kept that the sender has no use for', async () => {
  const client = await person();
  const { endpoint, keys } = device('https://push.example/ballast');
  await client.call('save_morsk_subscription', {
    p_subscription: { endpoint, keys: { ...keys, ballast: 'x'.repeat(1000) } },
  });
  const { rows } = await server.db.query(
    'select subscription from public.morsk_push_subscriptions where endpoint = $1',
    [endpoint],
  );
  expect(rows).toEqual([{ subscription: { endpoint, keys } }]);
});

test('timers are set anew by their own name and cancelled one or all', async () => {
  const client = await person();
  const names = async () =>
    (await client.call('morsk_export_privacy', {})).body.timerPushes.map(
      ({ timerId }: { timerId: string }) => timerId,
    );
  for (const name of ['a.1', 'a.1', 'a.2', 'a.3'])
    expect((await client.call('morsk_schedule_timer_push', timer(name, 600))).status).toBe(204);
  expect(await names()).toEqual(['a.1', 'a.2', 'a.3']);
  await client.call('morsk_cancel_timer_push', { p_timer_id: 'a.1' });
  expect(await names()).toEqual(['a.2', 'a.3']);
  await client.call('morsk_cancel_timer_push', { p_timer_id: '' });
  expect(await names()).toEqual([]);
});

test('an account can take everything along and end itself', async () => {
  const client = await person();
  const { id, email } = client.session!.user;
  await client.save({ version: 2 }, 0);
  await client.call('morsk_set_metrics_consent', { p_granted: true });
  const at = new Date().toISOString();
  await client.call('morsk_track_events', {
    p_events: [{ event: 'view', props: { view: 'home' }, platform: 'web', app_version: 'web', at }],
  });
  expect((await client.call('morsk_export_privacy', {})).body).toMatchObject({
    account: { id, email, lastSignInAt: expect.any(String) },
    sessions: [{ startedAt: expect.any(String), lastRenewedAt: expect.any(String) }],
    logbook: { payload: { version: 2 }, revision: 1 },
    usageEvents: [{ event: 'view' }],
  });

  expect(await client.call('morsk_delete_account', { p_confirmation: 'yes' })).toMatchObject(
    refused(400, '22023'),
  );
  const events = 'select count(*)::int as left from public.morsk_events';
  const before = (await server.db.query<{ left: number }>(events)).rows[0]!.left;
  expect(
    (await client.call('morsk_delete_account', { p_confirmation: 'DELETE_MY_ACCOUNT' })).status,
  ).toBe(204);
  expect((await server.db.query<{ left: number }>(events)).rows[0]!.left).toBe(before - 1);
  expect(await client.logbook()).toMatchObject(refused(401, 'PGRST301'));
  expect((await client.signIn(email)).status).toBe(400);
});

test('an account that ends while its devices are busy leaves nothing behind', async () => {
  const client = await person();
  await client.call('morsk_set_metrics_consent', { p_granted: true });
  await client.save({ version: 2 }, 0);
  const event = { event: 'view', props: { view: 'home' }, platform: 'web', app_version: 'web' };
  const busy = (number: number) => [
    client.save({ version: 2, number }, 1 + (number % 3)),
    client.call('morsk_track_events', { p_events: [{ ...event, props: { number } }] }),
    client.call('record_morsk_open', { p_event_id: randomUUID() }),
    client.call('save_morsk_subscription', { p_subscription: device(`https://p.nl/${number}`) }),
    client.call('morsk_schedule_timer_push', timer(`${number}`, 600)),
  ];
  const earlier = Array.from({ length: 8 }, (_, number) => busy(number)).flat();
  const end = client.call('morsk_delete_account', { p_confirmation: 'DELETE_MY_ACCOUNT' });
  const later = Array.from({ length: 8 }, (_, number) => busy(number + 8)).flat();
  expect((await end).status).toBe(204);
  for (const { status } of await Promise.all([...earlier, ...later]))
    expect(status).toBeLessThan(500);

  const { rows } = await server.db.query(
    `select actor as left from public.morsk_events where actor = public.morsk_actor($1)
      union all select actor from public.morsk_usage_days where actor = public.morsk_actor($1)
      union all select event from public.morsk_usage_counts where count = 0
      union all select timer_id from public.morsk_timer_pushes where user_id = $1`,
    [client.session!.user.id],
  );
  expect(rows).toEqual([]);
});

test('calls that do not fit are refused by name', async () => {
  const client = await person();
  const cases: [Promise<{ status: number }>, object][] = [
    [client.call('morsk_no_such_thing', {}), refused(404, 'PGRST202')],
    [client.call('morsk_weekly_reminders', { p_today: '2026-01-01' }), refused(404, 'PGRST202')],
    [client.call('save_morsk_logbook', { p_payload: {} }), refused(400, '22023')],
    [client.call('morsk_is_admin', { p_user: 1 }), refused(400, '22023')],
    [client.save([], 0), refused(400, '22023')],
    [client.save({}, 0.5), refused(400, '22P02')],
    [client.call('record_morsk_open', { p_event_id: 'visit' }), refused(400, '22P02')],
    [client.call('save_morsk_logbook', '{"p_payload":'), refused(400, 'bad_json')],
    [
      client.call('morsk_admin_metrics_v2', { p_days: 30, p_platform: 'all' }),
      refused(403, '42501'),
    ],
    [client.send('GET', '/rest/v1/morsk_logbooks?select=*'), refused(400, 'PGRST100')],
    [client.send('DELETE', '/rest/v1/morsk_push_subscriptions'), refused(400, 'PGRST100')],
    [client.send('GET', '/rest/v1/morsk_admins'), refused(404, 'PGRST205')],
  ];
  for (const [reply, expected] of cases) expect(await reply).toMatchObject(expected);
});

test('a large answer travels packed, to whoever reads that', async () => {
  const client = await person();
  await client.save({ note: 'soep '.repeat(10_000) }, 0);
  for (const large of [await client.logbook(), await client.call('morsk_export_privacy', {})]) {
    expect(large.headers.get('content-encoding')).toBe('gzip');
    expect(JSON.stringify(large.body)).toContain('soep soep');
  }
  const small = await client.call('morsk_privacy_status', {});
  expect(small.headers.has('content-encoding')).toBe(false);

  const { headers, body } = await client.logbook({ 'Accept-Encoding': 'br, gzip;q=0' });
  expect(headers.has('content-encoding')).toBe(false);
  expect(body[0].revision).toBe(1);
});

test('pages of other origins may ask, with the headers of the application', async () => {
  const preflight = await fetch(`${server.url}/rest/v1/rpc/save_morsk_logbook`, {
    method: 'OPTIONS',
  });
  expect(preflight.ok).toBe(true);
  expect(preflight.headers.get('access-control-allow-origin')).toBe('*');
  for (const method of ['GET', 'POST', 'PUT', 'DELETE'])
    expect(preflight.headers.get('access-control-allow-methods')).toContain(method);
  for (const header of ['apikey', 'authorization', 'content-type'])
    expect(preflight.headers.get('access-control-allow-headers')).toContain(header);
});
