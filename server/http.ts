import type { IncomingMessage, ServerResponse } from 'node:http';
import { isIPv6 } from 'node:net';
import { pipeline } from 'node:stream';
import { createGzip } from 'node:zlib';

/** An answer that says no, in the form the client of the hosted service reads. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    message: string = code,
  ) {
    super(message);
  }
}

export interface Answer {
  status?: number;
  /** JSON text; absent means no body. */
  json?: string;
  headers?: Record<string, string>;
  /** What the database made of the call to keep it, where that is more than was sent. */
  made?: string;
}

export const answerJson = (value: unknown): Answer => ({ json: JSON.stringify(value) });

/** Any page may call: nothing here rests on cookies, only on tokens that a page must hold itself. */
const openToPages = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE',
  'Access-Control-Allow-Headers': 'apikey, authorization, content-type, x-faro-session-id',
  'Access-Control-Max-Age': '86400',
};

export const readsPacked = ({ headers }: IncomingMessage): boolean =>
  /\bgzip\b(?!\s*;\s*q=0(\.0*)?\s*(,|$))/.test(String(headers['accept-encoding']));

/** A shorter answer travels in one piece anyway. */
const LARGE = 1_400;

export function sendAnswer(response: ServerResponse, { status, json, headers }: Answer): void {
  const isPacked = json !== undefined && json.length > LARGE && readsPacked(response.req);
  response.writeHead(status ?? (json === undefined ? 204 : 200), {
    ...openToPages,
    'Cache-Control': 'no-store',
    'X-Content-Type-Options': 'nosniff',
    ...(json !== undefined && { 'Content-Type': 'application/json; charset=utf-8' }),
    ...(isPacked && { 'Content-Encoding': 'gzip' }),
    Vary: 'Accept-Encoding',
    ...headers,
  });
  if (!isPacked) return void response.end(json);
  // Off this thread, so that others are served meanwhile.
  const packing = createGzip();
  pipeline(packing, response, () => {});
  packing.end(json);
}

export function sendRefusal(response: ServerResponse, { status, code, message }: Refusal): void {
  // The sign-in service has a name of its own for the code.
  const ofSignIn = response.req.url?.startsWith('/auth/v1/');
  sendAnswer(response, {
    status,
    json: JSON.stringify({ code, ...(ofSignIn && { error_code: code }), message }),
    // The rest of a body that is too large is never read.
    headers: status === 413 ? { Connection: 'close' } : {},
  });
}

export async function readText(request: IncomingMessage, limit: number): Promise<string> {
  const tooLarge = new Refusal(413, 'request_too_large');
  if (Number(request.headers['content-length']) > limit) throw tooLarge;
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > limit) throw tooLarge;
    parts.push(part);
  }
  return Buffer.concat(parts).toString('utf8');
}

/** No record of ours comes near it; the embedded database dies of thousands. */
const DEEPEST = 100;
/** From 400: no number of ours has one, and the database writes each out in full, for minutes on end. */
const HUGE_EXPONENT = /e[+-]?0*([4-9]\d\d|[1-9]\d{3})/i;

/** Measures the JSON text, which is what the database gets: parsing drops a key that comes twice. */
export function isBearable(json: string): boolean {
  const withoutTexts = json.replace(/\\./g, '').replace(/"[^"]*"/g, '');
  let depth = 0;
  for (const sign of withoutTexts) {
    if (sign === '{' || sign === '[') depth += 1;
    else if (sign === '}' || sign === ']') depth -= 1;
    if (depth > DEEPEST) return false;
  }
  return !HUGE_EXPONENT.test(withoutTexts);
}

export function parseRecord(text: string): Record<string, unknown> {
  let value: unknown;
  try {
    value = text === '' ? {} : JSON.parse(text);
  } catch {
    value = undefined;
  }
  if (typeof value !== 'object' || value === null || Array.isArray(value) || !isBearable(text))
    throw new Refusal(400, 'bad_json', 'The body must be a JSON object');
  return value as Record<string, unknown>;
}

/** A household has a whole network of IPv6 addresses: the first half tells which. */
function networkOf(address: string): string {
  if (!isIPv6(address) || address.includes('.')) return address;
  const [start = [], end = []] = address.split('::').map((part) => part.split(':').filter(Boolean));
  const between = Array(8 - start.length - end.length).fill('0');
  return [...start, ...between, ...end].slice(0, 4).join(':');
}

/** Who calls. A proxy on this machine names its visitor in the last entry, which it adds itself. */
export function callerAddress({ socket, headers }: IncomingMessage): string {
  const { remoteAddress = '', localAddress } = socket;
  const visitor = String(headers['x-forwarded-for'] ?? '')
    .split(',')
    .at(-1)!
    .trim();
  return networkOf((remoteAddress === localAddress && visitor) || remoteAddress);
}

/** Only where it happened: a failure of the database also carries what people sent. */
export const logFault = (what: string, fault: unknown): void =>
  console.error(what, fault instanceof Error ? fault.stack : fault);
