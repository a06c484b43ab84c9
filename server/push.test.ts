import { createDecipheriv, createECDH, type ECDH, hkdfSync, randomBytes } from 'node:crypto';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import webPush from 'web-push';
import { type RunningServer, startServer } from '.';
import { Pusher } from './push';
import { Client, PASSWORD } from './test-client';

/** A browser's side of web push: the keys it gave away, and reading what arrives with them. */
class Browser {
  readonly keys: ECDH = createECDH('prime256v1');
  readonly secret = randomBytes(16);

  constructor(readonly name: string) {
    this.keys.generateKeys();
  }

  get subscription() {
    return {
      endpoint: `https://push.example.org/${this.name}`,
      expirationTime: null,
      keys: {
        p256dh: this.keys.getPublicKey('base64url'),
        auth: this.secret.toString('base64url'),
      },
    };
  }

  /** RFC 8291: the sender's key stands in the message, the receiver's secret does not. */
  read(message: Buffer): unknown {
    const salt = message.subarray(0, 16);
    const end = 21 + message[20]!;
    const sender = message.subarray(21, end);
    const derive = (key: Buffer, from: Buffer, info: string | Buffer, length: number) =>
      Buffer.from(hkdfSync('sha256', key, from, info, length));
    const info = Buffer.concat([Buffer.from('WebPush: info\0'), this.keys.getPublicKey(), sender]);
    const shared = derive(this.keys.computeSecret(sender), this.secret, info, 32);
    const key = derive(shared, salt, 'Content-Encoding: aes128gcm\0', 16);
    const nonce = derive(shared, salt, 'Content-Encoding: nonce\0', 12);
    const decipher = createDecipheriv('aes-128-gcm', key, nonce);
    decipher.setAuthTag(message.subarray(-16));
    const text = Buffer.concat([decipher.update(message.subarray(end, -16)), decipher.final()]);
    return JSON.parse(text.subarray(0, text.lastIndexOf(2)).toString('utf8'));
  }
}

interface Delivery {
  name: string;
  message: Buffer;
}

/** Only so that a message that never comes ends the test. */
const PATIENCE = 50_000;

let service: Server;
let pushService: string;
let server: RunningServer;
let deliveries: Delivery[] = [];
let answer = 201;

beforeAll(async () => {
  service = createServer(async (request, response) => {
    const parts: Buffer[] = [];
    for await (const part of request) parts.push(part as Buffer);
    const signed = request.headers.authorization?.startsWith('vapid t=');
    deliveries.push({ name: request.url!.slice(1), message: Buffer.concat(parts) });
    response.writeHead(signed ? answer : 401).end();
  });
  await new Promise<void>((listening) => service.listen(0, '127.0.0.1', listening));
  pushService = `http://127.0.0.1:${(service.address() as AddressInfo).port}`;
  server = await startServer({ pushService });
});
beforeEach(async () => {
  answer = 201;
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
  deliveries = [];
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

test('a cooking timer rings on the device when it is due, unless it was cancelled', async () => {
  const [client, browser] = await device('cook');
  await schedule(client, 'a.2', 600_000);
  await client.call('morsk_cancel_timer_push', { p_timer_id: 'a.2' });
  await schedule(client, 'a.1', 500);
  await vi.waitFor(() => expect(deliveries).toHaveLength(1), PATIENCE);
  expect(browser.read(deliveries[0]!.message)).toEqual({
    type: 'cooking-timer',
    timerId: 'a.1',
    title: 'Kookwekker klaar',
    body: 'Rijst',
  });
  await vi.waitFor(async () => expect(await waiting()).toBe(0), PATIENCE);
  expect(deliveries).toHaveLength(1);
});

test('a timer waits for a push service that fails, and forgets a device that left', async () => {
  const [client] = await device('away');
  answer = 503;
  await schedule(client, 'b.1', 0);
  await vi.waitFor(() => expect(deliveries).toHaveLength(1), PATIENCE);
  expect(await waiting()).toBe(1);
  answer = 410;
  await schedule(client, 'b.1', 0);
  await vi.waitFor(async () => expect(await waiting()).toBe(0), PATIENCE);
  expect((await client.call('morsk_export_privacy', {})).body.pushSubscriptions).toEqual([]);
});

test('the weekly reminder reaches who asked for it and did not weigh in for a week', async () => {
  const weighed = (date: string) => ({ weights: [{ date, kg: 70 }] });
  await device('recently', true, weighed('2026-03-04'));
  const [, browser] = await device('long-ago', true, weighed('2026-03-03'));
  await device('never', true);
  await device('not-asked', false);
  await device('without-progress', true, { modulePreferences: { enabled: ['recipes'] } });
  await device('odd', true, { weights: 'none', modulePreferences: [] });

  const pusher = new Pusher(server.db, {
    vapid: webPush.generateVAPIDKeys(),
    contact: 'mailto:help@example.nl',
    pushService,
  });
  await pusher.remind('2026-03-10');
  await pusher.remind('2026-03-10');
  expect(deliveries.map(({ name }) => name).sort()).toEqual(['long-ago', 'never', 'odd']);
  const reminder = deliveries.find(({ name }) => name === 'long-ago')!;
  expect(browser.read(reminder.message)).toEqual({ type: 'weekly-check-in' });
});
