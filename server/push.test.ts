import dns from 'node:dns';
import { once } from 'node:events';
import { type AddressInfo, BlockList, createServer, type Socket } from 'node:net';
import { afterAll, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import webPush from 'web-push';
import { type RunningServer, startServer } from '.';
import { Pusher } from './push';
import { Client, PASSWORD } from './test-client';
import { Browser, openPushService, type PushService } from './test-push';

/** Only so that a message that never comes ends the test. */
const PATIENCE = 50_000;

let service: PushService;
let server: RunningServer;

beforeAll(async () => {
  service = await openPushService();
  server = await startServer({ pushService: service.address });
});
beforeEach(async () => {
  service.answer = 201;
  await server.db.query('delete from public.morsk_timer_pushes');
});
afterAll(async () => {
  await server.close();
  service.close();
});

async function device(
  name: string,
  weekly = false,
  logbook: object = {},
): Promise<[Client, Browser]> {
  const email = `${name}@example.nl`;
  await server.account(email, PASSWORD, { consent: 'granted', logbook });
  const client = new Client(server);
  await client.signIn(email);
  const browser = new Browser(name);
  await client.call('save_morsk_subscription', {
    p_subscription: browser.subscription,
    p_weekly: weekly,
  });
  service.deliveries = [];
  return [client, browser];
}

const schedule = (client: Client, id: string, milliseconds: number) =>
  client.call('morsk_schedule_timer_push', {
    p_timer_id: id,
    p_title: 'Kookwekker klaar',
    p_body: 'Rijst',
    p_due_at: new Date(Date.now() + milliseconds).toISOString(),
  });
const waiting = async () =>
  (await server.db.query('select from public.morsk_timer_pushes')).rows.length;

const newPusher = (pushService = service.address) =>
  new Pusher(server.db, {
    vapid: webPush.generateVAPIDKeys(),
    contact: 'mailto:help@example.nl',
    pushService,
  });

test('a cooking timer rings on the device when it is due, unless it was cancelled', async () => {
  const [client, browser] = await device('cook');
  await schedule(client, 'a.2', 600_000);
  await client.call('morsk_cancel_timer_push', { p_timer_id: 'a.2' });
  await schedule(client, 'a.1', 500);
  await vi.waitFor(() => expect(service.deliveries).toHaveLength(1), PATIENCE);
  expect(browser.read(service.deliveries[0]!.message)).toEqual({
    type: 'cooking-timer',
    timerId: 'a.1',
    title: 'Kookwekker klaar',
    body: 'Rijst',
  });
  await vi.waitFor(async () => expect(await waiting()).toBe(0), PATIENCE);
  expect(service.deliveries).toHaveLength(1);
});

test('a timer waits for a push service that fails, and forgets a device that left', async () => {
  const [client] = await device('away');
  service.answer = 503;
  await schedule(client, 'b.1', 0);
  await vi.waitFor(() => expect(service.deliveries).toHaveLength(1), PATIENCE);
  expect(await waiting()).toBe(1);
  service.answer = 410;
  await schedule(client, 'b.1', 0);
  await vi.waitFor(async () => expect(await waiting()).toBe(0), PATIENCE);
  expect((await client.call('morsk_export_privacy', {})).body.pushSubscriptions).toEqual([]);
});

test('a device that does not answer keeps no alarm of another waiting', async () => {
  const [slow] = await device('slow');
  const [cook] = await device('punctual');
  service.silentFor = 'slow';
  const rang = (name: string) => service.deliveries.filter((one) => one.name === name).length;
  await schedule(slow, 'd.1', 0);
  await vi.waitFor(() => expect(rang('slow')).toBe(1), PATIENCE);
  for (const count of [1, 2, 3]) {
    await schedule(cook, `e.${count}`, 0);
    await vi.waitFor(() => expect(rang('punctual')).toBe(count), PATIENCE);
  }
  // Still the first message: looking for other timers sends none again.
  expect([service.waiting, rang('slow')]).toEqual([1, 1]);
  service.silentFor = undefined;
});

test('an address that nobody tells holds up nothing else: the system is not asked for it', async () => {
  await server.db.query('delete from public.morsk_push_subscriptions');
  const system = vi.spyOn(dns, 'lookup');
  const names = dns.promises.Resolver.prototype;
  const resolve4 = vi.spyOn(names, 'resolve4').mockResolvedValue(['127.0.0.1']);
  vi.spyOn(names, 'resolve6').mockRejectedValue(new Error('No answer'));
  vi.spyOn(names, 'getServers').mockReturnValue(['192.0.2.1', '192.0.2.2']);
  const calls = vi.fn((socket: Socket) => void socket.destroy());
  const reached = createServer(calls).listen(0, '127.0.0.1');
  onTestFinished(async () => {
    reached.close();
    vi.restoreAllMocks();
    await server.db.query('delete from public.morsk_push_subscriptions');
  });
  await once(reached, 'listening');
  await device('elsewhere', true);
  await server.db.query(
    `update public.morsk_push_subscriptions set subscription = jsonb_set(subscription, '{endpoint}', $1)`,
    [JSON.stringify(`https://push.example.org:${(reached.address() as AddressInfo).port}/a`)],
  );
  await newPusher('').remind('2026-03-10');
  expect(calls, 'a public name of this machine itself').not.toHaveBeenCalled();
  vi.spyOn(BlockList.prototype, 'check').mockReturnValue(false);
  // The first name server refuses, the second one tells.
  resolve4.mockRejectedValueOnce(Object.assign(new Error(), { code: 'EREFUSED' }));
  await newPusher('').remind('2026-03-10');
  expect(calls).toHaveBeenCalledOnce();
  expect(system.mock.calls.filter(([name]) => name === 'push.example.org')).toEqual([]);
});

test('of a device that answers without end only the status is read', async () => {
  let pieces = 0;
  const endless = createServer((socket) => {
    const going = setInterval(() => {
      pieces += 1;
      socket.write('1\r\nx\r\n');
    }, 10);
    socket.on('error', () => {}).once('close', () => clearInterval(going));
    socket.once('data', () =>
      socket.write('HTTP/1.1 410 Gone\r\nTransfer-Encoding: chunked\r\n\r\n'),
    );
  }).listen(0, '127.0.0.1');
  await once(endless, 'listening');
  await device('endless', true);
  await newPusher(`http://127.0.0.1:${(endless.address() as AddressInfo).port}`).remind(
    '2026-03-10',
  );
  // Once the connection has ended.
  await new Promise((closed) => endless.close(closed));
  expect(pieces).toBeLessThan(300);
});

test('the weekly reminder reaches who asked for it and did not weigh in for a week', async () => {
  const weighed = (date: string) => ({ weights: [{ date, kg: 70 }] });
  await device('recently', true, weighed('2026-03-04'));
  const [, browser] = await device('long-ago', true, weighed('2026-03-03'));
  await device('never', true);
  await device('not-asked', false);
  await device('without-progress', true, { modulePreferences: { enabled: ['recipes'] } });
  await device('odd', true, {
    weights: 'none',
    modulePreferences: [],
    coaching: 1,
    onboarding: [],
  });
  const situation = (name: string, breastfeeding = 'none') =>
    ({ healthProfile: { situation: name, breastfeeding } }) as const;
  await device('situation-over', true, {
    ...situation('none'),
    coaching: { intake: { age: 30, medical: false, pregnant: true } },
  });
  const leftInPeace = {
    pregnant: situation('pregnant'),
    recovering: situation('recovery'),
    breastfeeding: situation('none', 'mixed'),
    'pregnant-for-the-coach': { coaching: { intake: { pregnant: true } } },
    condition: { coaching: { intake: { medical: true } } },
    young: { onboarding: { training: { intake: { age: 16 } } } },
    'only-asked': { onboarding: { nutrition: { answers: { medical: 'true' } } } },
  };
  for (const [name, logbook] of Object.entries(leftInPeace)) await device(name, true, logbook);
  // More people than are looked at in one go.
  await server.db.query(
    `with crowd as (
        insert into auth.users (email) select 'crowd-' || number || '@example.nl'
          from generate_series(1, 120) number returning id, email),
      agreed as (
        insert into public.morsk_privacy
          select id, public.morsk_consent_version(), 'granted' from crowd)
      insert into public.morsk_push_subscriptions (endpoint, user_id, subscription, weekly)
        select address, id, $1::jsonb || jsonb_build_object('endpoint', address), true
        from crowd, lateral (select 'https://push.example.org/crowd-' || id as address) device`,
    [JSON.stringify(browser.subscription)],
  );

  const pusher = newPusher();
  await pusher.remind('2026-03-10');
  await pusher.remind('2026-03-10');
  const names = service.deliveries.map(({ name }) => name);
  const known = names.filter((name) => !name.startsWith('crowd-'));
  expect(known.sort()).toEqual(['long-ago', 'never', 'odd', 'situation-over']);
  expect(names).toHaveLength(known.length + 120);
  expect(new Set(names).size).toBe(names.length);
  const reminder = service.deliveries.find(({ name }) => name === 'long-ago')!;
  expect(browser.read(reminder.message)).toEqual({ type: 'weekly-check-in' });

  // Whoever is ill or away for longer hears of it once a week.
  const count = () => service.deliveries.filter(({ name }) => name === 'long-ago').length;
  for (const day of [11, 16]) await pusher.remind(`2026-03-${day}`);
  expect(count()).toBe(1);
  await pusher.remind('2026-03-17');
  expect(count()).toBe(2);
});

test('no logbook keeps anybody from the reminder, whatever characters it holds', async () => {
  await server.db.query('delete from public.morsk_push_subscriptions');
  const weights = [{ date: '2026-03-09', kg: 70 }];
  await device('plain', true);
  for (const [name, notes] of Object.entries({ zero: '\0', high: '\ud83c', low: '\\\udf72' })) {
    await device(name, true, { notes });
    await device(`${name}-weighed`, true, { notes, weights });
  }
  const [unreadable] = await device('unreadable', true);
  await server.db.query("update public.morsk_logbooks set payload = '[]' where user_id = $1", [
    unreadable.session!.user.id,
  ]);
  await newPusher().remind('2026-03-10');
  expect(service.deliveries.map(({ name }) => name).sort()).toEqual([
    'high',
    'low',
    'plain',
    'unreadable',
    'zero',
  ]);
});

test('old usage records go, all of them, also when the reminder fails', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date().setUTCHours(12), shouldAdvanceTime: true });
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const pusher = newPusher();
  vi.spyOn(pusher, 'remind').mockRejectedValue(new Error('No reminders today'));
  onTestFinished(async () => {
    await pusher.stop();
    log.mockRestore();
    vi.useRealTimers();
  });
  await server.db.query(
    `insert into public.morsk_events (actor, event, props, platform, app_version, at, day)
      select 'anna', 'app_open', '{}', 'web', 'web', current_date - age, current_date - age
      from unnest(array[400, 401, 402, 500]) age`,
  );
  const ages = `select current_date - day as age from public.morsk_events
    union all select current_date - day from public.morsk_usage_days
    union all select current_date - day from public.morsk_usage_counts`;
  pusher.wake();
  await expect
    .poll(async () => (await server.db.query(ages)).rows)
    .toEqual(Array(3).fill({ age: 400 }));
  expect(log).toHaveBeenCalledWith('The daily reminder failed:', expect.any(String));
});
