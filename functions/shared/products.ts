/** The product database. Only this host is ever asked; tests name a stand-in of their own. */
const UPSTREAM = 'https://world.openfoodfacts.org';
const PAGE = 10;
const LARGEST_ANSWER = 4_000_000;

/**
 * Used twice: to tell the database what to send, and to drop whatever else it sends.
 */
const fields = [
  'code',
  'product_name',
  'product_name_nl',
  'product_name_en',
  'brands',
  'quantity',
  'product_quantity',
  'product_quantity_unit',
  'serving_size',
  'serving_quantity',
  'serving_quantity_unit',
  'nutriments',
  'image_front_small_url',
];
const nutriments = [
  'energy-kcal',
  'energy-kj',
  'proteins',
  'carbohydrates',
  'sugars',
  'fat',
  'saturated-fat',
  'fiber',
  'salt',
].map((name) => `${name}_100g`);

export async function foodLookup(request: Request, upstream = UPSTREAM): Promise<Response> {
  const code = new URL(request.url).searchParams.get('code') ?? '';
  // Accepts 8, 12, 13 or 14 digits, so nothing but digits can end up in the path below.
  if (!/^(\d{8}|\d{12,14})$/.test(code)) return failure(400, 'invalid_code');
  return ask(
    new URL(`/api/v2/product/${code}.json?fields=${fields}`, upstream),
    10_000,
    (answer) =>
      answer.status === 0 || !isRecord(answer.product)
        ? failure(404, 'product_not_found')
        : reply({ status: 1, product: product(answer.product) }, 'public, max-age=86400'),
  );
}

export async function foodSearch(request: Request, upstream = UPSTREAM): Promise<Response> {
  const query = new URL(request.url).searchParams;
  const words = (query.get('q') ?? '').trim();
  // Missing means page 1, but an empty `page=` becomes 0 and `page=x` becomes NaN, and both are
  // refused below.
  const page = Number(query.get('page') ?? 1);
  const language = query.get('lang') ?? 'nl';
  if (words.length < 2 || words.length > 100) return failure(400, 'invalid_search');
  if (!Number.isInteger(page) || page < 1 || page > 20) return failure(400, 'invalid_page');
  if (language !== 'nl' && language !== 'en') return failure(400, 'invalid_language');

  const address = new URL('/cgi/search.pl', upstream);
  address.search = new URLSearchParams({
    search_terms: words,
    search_simple: '1',
    action: 'process',
    json: '1',
    page: String(page),
    page_size: String(PAGE),
    lc: language,
    fields: fields.join(),
  }).toString();
  return ask(address, 14_000, (answer) => {
    if (!Array.isArray(answer.products)) return failure(502, 'upstream_unreadable');
    // Filters before cutting, so an entry that is no object does not take one of the ten places.
    const products = answer.products.filter(isRecord).slice(0, PAGE).map(product);
    const count = Number(answer.count);
    // With a count of 31, page 3 has more (31 > 30) and page 4 has not. A count that is missing or
    // zero leaves it to whether this page is full. Page 20 never has more, because page 21 would
    // be refused.
    const hasMore = page < 20 && (count ? count > page * PAGE : products.length === PAGE);
    return reply({ products, hasMore }, 'public, max-age=3600');
  });
}

type Json = Record<string, unknown>;

const isRecord = (value: unknown): value is Json =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const pick = (source: Json, names: string[]): Json =>
  Object.fromEntries(names.filter((name) => name in source).map((name) => [name, source[name]]));

/**
 * The filtered `nutriments` has to come after the spread, which already brought in the unfiltered
 * one.
 */
const product = (source: Json): Json => ({
  ...pick(source, fields),
  nutriments: isRecord(source.nutriments) ? pick(source.nutriments, nutriments) : {},
});

const reply = (value: unknown, caching: string, status = 200): Response =>
  Response.json(value, { status, headers: { 'Cache-Control': caching } });

const failure = (status: number, code: string): Response => reply({ code }, 'no-store', status);

/**
 * Turns every outcome into a response: `read` only gets a JSON object, and whatever throws here,
 * `read` included, ends in the catch. The time limit covers reading the body too, not just waiting
 * for the headers.
 */
async function ask(
  address: URL,
  patience: number,
  read: (answer: Json) => Response,
): Promise<Response> {
  try {
    const response = await fetch(address, {
      headers: { Accept: 'application/json', 'User-Agent': 'Tavomi/1.0 (personal coach)' },
      redirect: 'error',
      signal: AbortSignal.timeout(patience),
    });
    // These two come before the `ok` check, which would turn them into a 502.
    if (response.status === 404) return failure(404, 'product_not_found');
    if (response.status === 429) return failure(429, 'busy');
    if (!response.ok) return failure(502, 'upstream_failed');
    const answer: unknown = JSON.parse(await limitedText(response));
    return isRecord(answer) ? read(answer) : failure(502, 'upstream_unreadable');
  } catch (error) {
    const late = error instanceof Error && error.name === 'TimeoutError';
    return late ? failure(504, 'too_slow') : failure(502, 'upstream_failed');
  }
}

async function limitedText(response: Response): Promise<string> {
  const parts: Uint8Array[] = [];
  let size = 0;
  for await (const part of response.body as unknown as AsyncIterable<Uint8Array>) {
    size += part.length;
    // Checked before the part is kept; throwing also ends the reading, and `ask` answers 502.
    if (size > LARGEST_ANSWER) throw new Error('The product database answered too much');
    parts.push(part);
  }
  // Joined before decoding, because a character of several bytes can be split over two parts.
  return Buffer.concat(parts).toString('utf8');
}
