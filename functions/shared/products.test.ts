/*
 * Runs both food endpoints against a small local HTTP server that plays the product database. A
 * test calls `lookup` or `search`, the code under test asks the server, and the server picks its
 * reply from `answers` by barcode or search words. Each request that arrives is also kept in
 * `asked`, where tests read what was sent. That list is shared between tests, so they look at its
 * last entry or empty it first.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { foodLookup, foodSearch } from './products';

const soup = {
  code: '8710000000001',
  product_name: 'Soep',
  nutriments: { 'energy-kcal_100g': 40, 'energy-kcal_unit': 'kcal' },
  ingredients_text: 'water',
};
/**
 * What is left of `soup` after filtering: the unit and the ingredients are in neither list of
 * wanted names.
 */
const known = { ...soup, ingredients_text: undefined, nutriments: { 'energy-kcal_100g': 40 } };

let upstream: string;
let service: Server;
let asked: URL[] = [];
/**
 * A code without an entry, such as 00000008, gets no reply at all, which is how the timeout is
 * provoked.
 */
const answers: Record<string, [number, string]> = {
  '8710000000001': [200, JSON.stringify({ status: 1, product: soup })],
  '00000002': [200, JSON.stringify({ status: 0 })],
  '00000003': [404, '{}'],
  '00000004': [429, 'slow down'],
  '00000005': [200, '<html>'],
  '00000006': [500, '{}'],
  '00000007': [302, ''],
  soep: [200, JSON.stringify({ count: 31, products: Array(12).fill(soup) })],
  niets: [200, JSON.stringify({ count: 0, products: [] })],
  raar: [200, '{}'],
};

beforeAll(async () => {
  service = createServer((request, response) => {
    const address = new URL(request.url!, 'http://upstream');
    asked.push(address);
    // A search carries its words in the query, while a lookup has the barcode in its path.
    const key =
      address.searchParams.get('search_terms') ?? /(\d+)\.json$/.exec(address.pathname)![1]!;
    const [status, body] = answers[key] ?? [];
    if (!status) return;
    response.writeHead(status, status === 302 ? { Location: 'http://127.0.0.1:1/' } : {}).end(body);
  });
  await new Promise<void>((listening) => service.listen(0, '127.0.0.1', listening));
  upstream = `http://127.0.0.1:${(service.address() as AddressInfo).port}`;
});
afterAll(() => {
  service.close();
  service.closeAllConnections();
});

const lookup = (code: string) => foodLookup(new Request(`http://app/?code=${code}`), upstream);
const search = (query: string) => foodSearch(new Request(`http://app/?${query}`), upstream);

test('a product is found by its code, with only what the diary reads', async () => {
  const response = await lookup('8710000000001');
  expect(response.status).toBe(200);
  expect(await response.json()).toEqual({ status: 1, product: JSON.parse(JSON.stringify(known)) });
  expect(asked.at(-1)!.searchParams.get('fields')).toContain('serving_quantity_unit,nutriments');
});

test.each([
  ['00000002', 404],
  ['00000003', 404],
  ['00000004', 429],
  ['00000005', 502],
  ['00000006', 502],
  ['00000007', 502],
])('a lookup of %s answers %i', async (code, status) => {
  expect((await lookup(code)).status).toBe(status);
});

test('a product database that keeps silent is given up on', async () => {
  // Made before the spy takes over `timeout`, so it really ends after 50 ms and the test need not
  // wait ten seconds.
  const soon = AbortSignal.timeout(50);
  const patience = vi.spyOn(AbortSignal, 'timeout').mockReturnValue(soon);
  expect((await lookup('00000008')).status).toBe(504);
  expect(patience).toHaveBeenCalledWith(10_000);
  patience.mockRestore();
});

test('a search answers ten products and whether there are more', async () => {
  const pages = async (page: number) => (await search(`q=soep&page=${page}&lang=en`)).json();
  // The server sends twelve products and a count of 31: page 1 is cut to ten with more to come (31
  // > 10), page 4 has nothing after it (31 < 40).
  expect(await pages(1)).toMatchObject({ products: { length: 10 }, hasMore: true });
  expect(asked.at(-1)!.searchParams.get('lc')).toBe('en');
  expect(await pages(4)).toMatchObject({ hasMore: false });
  expect(await (await search('q=niets')).json()).toEqual({ products: [], hasMore: false });
  expect((await search('q=raar')).status).toBe(502);
});

test('nothing is asked for a request that makes no sense', async () => {
  asked = [];
  // Nine digits fall between the accepted lengths of 8 and 12.
  for (const code of ['', '123', '871000000000x', '../../secret', '123456789'])
    expect((await lookup(code)).status).toBe(400);
  for (const query of [
    'q=a',
    'q=%20%20a',
    `q=${'a'.repeat(101)}`,
    'q=soep&page=0',
    'q=soep&page=21',
    'q=soep&page=x',
    'q=soep&lang=fr',
  ])
    expect((await search(query)).status).toBe(400);
  expect(asked).toEqual([]);
});
