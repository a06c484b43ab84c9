import { createDecipheriv, createECDH, type ECDH, hkdfSync, randomBytes } from 'node:crypto';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

/** A browser's side of web push: the keys it gave away, and reading what arrives with them. */
export class Browser {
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
  /** Of the browser that it is for. */
  name: string;
  message: Buffer;
}

export interface PushService {
  address: string;
  deliveries: Delivery[];
  /** The status it answers with. */
  answer: number;
  /** The browser whose messages get no answer, and how many wait for one. */
  silentFor?: string;
  waiting: number;
  close(): void;
}

/** Stands in for the push services of all browsers. */
export async function openPushService(): Promise<PushService> {
  const server = createServer(async (request, response) => {
    const parts: Buffer[] = [];
    for await (const part of request) parts.push(part as Buffer);
    const signed = request.headers.authorization?.startsWith('vapid t=');
    const name = request.url!.slice(1);
    service.deliveries.push({ name, message: Buffer.concat(parts) });
    if (name !== service.silentFor)
      return void response.writeHead(signed ? service.answer : 401).end();
    service.waiting += 1;
    response.once('close', () => {
      service.waiting -= 1;
    });
  });
  const service: PushService = {
    address: '',
    deliveries: [],
    answer: 201,
    waiting: 0,
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  service.address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  return service;
}
