// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { CloudFailure } from './types';

/**
 * Ends in a slash while the paths start with one, so that joining them is tested as well.
 */
const base = 'https://ab-1.supabase.co/';
const service = vi.fn<typeof fetch>();

/**
 * Loads both modules after the same reset, so that the log read by a test is the one that call
 * writes to.
 */
async function fresh() {
  vi.resetModules();
  const { call, routeOf } = await import('./request');
  const { TavoLog } = await import('../telemetry/log');
  return { call, routeOf, TavoLog };
}

beforeEach(() => {
  localStorage.clear();
  service.mockReset();
  vi.stubGlobal('fetch', service);
  vi.stubGlobal('MORSK_CONFIG', {
    supabaseUrl: base,
    supabasePublishableKey: 'sb_publishable_x',
    environment: 'test',
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const generic = 'Opslaan lukt nu niet. Je lokale invoer blijft bewaard. Probeer later opnieuw.';
const wrongPassword = 'Inloggen lukt niet. Controleer e-mailadres en wachtwoord.';
const conflict =
  'Er zijn lokale wijzigingen en een nieuwere cloudversie. Kies welke versie je wilt gebruiken.';
const consent =
  'Controleer je toestemming voor je persoonlijke logboek. Je lokale invoer blijft bewaard.';
const expired = 'Je sessie is verlopen. Log opnieuw in om je bewaarde invoer te synchroniseren.';
const tooLarge = expect.stringContaining('Je logboek is te groot voor de cloud.');
const signIn = '/auth/v1/token?grant_type=password';
const data = '/rest/v1/rpc/save_morsk_logbook';

// Each row gives the path, status, body, expected message, expected flags and the number of
// reports in the log. The same status can mean different things: a 401 that asks for consent is no
// expired session, and a 400 is one when its code says so. A conflict and a missing consent are
// ordinary outcomes and are not reported.
test.each<[string, number, object | string, string, Partial<CloudFailure>, reports: number]>([
  [data, 409, { code: '40001' }, conflict, { conflict: true, authentication: false }, 0],
  [
    data,
    401,
    { message: 'HEALTH_CONSENT_REQUIRED' },
    consent,
    { privacy: true, authentication: false },
    0,
  ],
  [data, 401, 'no json', expired, { authentication: true, code: '' }, 1],
  [data, 400, { code: 'PGRST302' }, expired, { authentication: true }, 1],
  [data, 413, { code: '54000', message: 'logbook_too_large' }, tooLarge, { status: 413 }, 1],
  [data, 413, { message: 'request_too_large' }, tooLarge, { status: 413 }, 1],
  [data, 503, {}, generic, { authentication: false, network: true, status: 503 }, 1],
  [data, 429, {}, generic, { network: true, status: 429 }, 1],
  [signIn, 400, { error: 'something_new' }, wrongPassword, { code: 'something_new' }, 1],
  [signIn, 429, {}, 'Te veel pogingen. Wacht even en probeer opnieuw.', { status: 429 }, 1],
  [
    signIn,
    503,
    {},
    'De aanmeldservice kan je verzoek nu niet verwerken. Probeer later opnieuw.',
    {},
    1,
  ],
  [
    '/auth/v1/token?grant_type=refresh_token',
    400,
    { error_code: 'refresh_token_not_found' },
    wrongPassword,
    { authentication: true },
    1,
  ],
  ['/auth/v1/user', 422, { code: 'same_password' }, generic, { code: 'same_password' }, 1],
])('a refusal of %s with %i %j', async (path, status, body, message, flags, reports) => {
  const { call, TavoLog } = await fresh();
  // A text is sent as it is, so 'no json' really cannot be parsed; the failure then has an empty
  // code and goes by its status.
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  service.mockResolvedValue(new Response(text, { status }));
  // A call that succeeds must fail the test here, instead of passing undefined on as the failure.
  const failure: CloudFailure = await call(path, { method: 'POST' }).then(
    () => expect.unreachable(),
    (error) => error,
  );
  // Some expected messages are matchers for a part of the text, which toBe would not accept.
  expect(failure.message).toEqual(message);
  expect(failure).toMatchObject(flags);
  expect(TavoLog.pending()).toBe(reports);
});

// Something between the page and the service answered with HTML. Even status 200 may then not
// count as saved. That case is not reported, while the two with an error status are.
test.each([
  [
    'that says all is well',
    200,
    { message: 'Geen verbinding. Je invoer blijft lokaal bewaard.' },
    0,
  ],
  ['of a filter', 403, { status: 403 }, 1],
  ['of a network to sign in to', 511, { status: 511 }, 1],
])('a page %s is no connection', async (_, status, more, reports) => {
  const { call, TavoLog } = await fresh();
  const headers = { 'Content-Type': 'text/html; charset=utf-8' };
  service.mockResolvedValue(new Response('<p>Sign in</p>', { status, headers }));
  await expect(call(data, { method: 'POST' })).rejects.toMatchObject({ network: true, ...more });
  expect(TavoLog.pending()).toBe(reports);
});

test('an older database that lacks a new procedure is no fault', async () => {
  const { call, TavoLog } = await fresh();
  // A body can be read only once, so each call needs a Response of its own.
  service.mockImplementation(async () => new Response('{"code":"PGRST202"}', { status: 404 }));
  // The caller announces that the procedure may be missing. It still gets the failure, to fall
  // back on, but nothing is logged; the same answer without isNew is.
  await expect(call('/rest/v1/rpc/x', { isNew: true })).rejects.toMatchObject({ code: 'PGRST202' });
  expect(TavoLog.pending()).toBe(0);
  await expect(call('/rest/v1/rpc/x')).rejects.toMatchObject({ code: 'PGRST202' });
  expect(TavoLog.pending()).toBe(1);
});

// These statuses keep their own meaning even as HTML: 401 is still an expired session. A bare 413
// gets the general message, because nothing in it says that the logbook was too large.
test.each([
  [401, expired],
  [413, generic],
])('a page with status %i is no lost connection', async (status, message) => {
  const { call } = await fresh();
  service.mockResolvedValue(
    new Response('<h1>No</h1>', { status, headers: { 'Content-Type': 'text/html' } }),
  );
  const failure: CloudFailure = await call(data, { method: 'POST' }).then(
    () => expect.unreachable(),
    (error) => error,
  );
  expect(failure).toMatchObject({ status, message });
  // The flag is absent here, not false, so code that tests it must treat both alike.
  expect(failure.network).toBeUndefined();
});

test('a call carries the key and the token, no cookies, and one slash', async () => {
  const { call } = await fresh();
  // Status 204 has no body, and call then gives undefined instead of failing to parse it.
  service.mockResolvedValue(new Response(null, { status: 204 }));
  expect(await call('/rest/v1/x', { method: 'DELETE', token: 't' })).toBeUndefined();
  const [address, options] = service.mock.calls[0]!;
  expect(address).toBe('https://ab-1.supabase.co/rest/v1/x');
  expect(options).toMatchObject({
    credentials: 'omit',
    headers: { apikey: 'sb_publishable_x', Authorization: 'Bearer t' },
  });
});

test('an answer that stops halfway is a lost connection, not an empty answer', async () => {
  vi.useFakeTimers();
  const { call, TavoLog } = await fresh();
  // The headers arrive at once with a good status, but the text ends only when the signal aborts
  // it.
  service.mockImplementation(async (_, options) => {
    const stalled = new Promise<string>((_, reject) =>
      options!.signal!.addEventListener('abort', () => reject(new DOMException('', 'AbortError'))),
    );
    return { ok: true, status: 200, text: () => stalled } as Response;
  });
  const failure = call('/rest/v1/x').catch((error) => error);
  await vi.advanceTimersByTimeAsync(14_999);
  // One millisecond before the limit of 15 seconds the timer must still run. Had it been cleared
  // when the headers came, the stalled text would hang for ever.
  expect(vi.getTimerCount()).toBe(1);
  await vi.advanceTimersByTimeAsync(1);
  expect(await failure).toMatchObject({
    network: true,
    message: 'De verbinding duurt te lang. Je invoer blijft lokaal bewaard.',
  });
  expect(TavoLog.pending()).toBe(0);
});

test('a weak connection gets the time that a large logbook takes, both ways', async () => {
  vi.useFakeTimers();
  const { call } = await fresh();
  const until = (signal: AbortSignal, time: number) =>
    new Promise<void>((done, stopped) => {
      setTimeout(done, time);
      signal.addEventListener('abort', () => stopped(new DOMException('', 'AbortError')));
    });
  // The headers take 30 seconds, then the three parts and the end take 10 seconds each, so a whole
  // answer needs 70.
  service.mockImplementation(async (_, options) => {
    await until(options!.signal!, 30_000);
    const parts = ['[', '1', ']'];
    const body = new ReadableStream({
      async pull(answer) {
        await until(options!.signal!, 10_000);
        const part = parts.shift();
        if (part) answer.enqueue(new TextEncoder().encode(part));
        else answer.close();
      },
    });
    return new Response(body);
  });
  // A body of a million characters stretches the time allowed, so this call lives through all 70
  // seconds. The small one has the ordinary 15 and is cut off before its headers arrive.
  const large = call('/rest/v1/x', { method: 'POST', body: 'x'.repeat(1_000_000) });
  const small = call('/rest/v1/x').catch((error) => error);
  await vi.advanceTimersByTimeAsync(80_000);
  expect(await large).toEqual([1]);
  expect(await small).toMatchObject({ network: true });
});

test('the log never learns an endpoint or an id', async () => {
  const { routeOf } = await fresh();
  // An endpoint sits in the query, which is dropped entirely; an id within the path is taken out
  // as a segment, and the rest closes up around it.
  expect(routeOf('/rest/v1/morsk_push_subscriptions?endpoint=eq.https%3A%2F%2Fx')).toBe(
    '/rest/v1/morsk_push_subscriptions',
  );
  expect(routeOf('/rest/v1/rows/eq.5/next')).toBe('/rest/v1/rows/next');
});

test('without settings nothing is sent, and the phone app carries calls by itself', async () => {
  vi.stubGlobal('MORSK_CONFIG', undefined);
  const { call } = await fresh();
  await expect(call('/rest/v1/x')).rejects.toThrow('Vul eerst de publieke');
  const request = vi.fn().mockResolvedValue([1]);
  // Set after the module was loaded, so call has to look for the app when it is used. The app then
  // gets the bare path and the body as an object, and missing settings no longer matter.
  vi.stubGlobal('PelaNative', { request });
  expect(await call('/rest/v1/x', { body: { a: 1 }, method: 'POST' })).toEqual([1]);
  expect(request).toHaveBeenCalledWith({ path: '/rest/v1/x', method: 'POST', body: { a: 1 } });
  expect(service).not.toHaveBeenCalled();
});

test('characters that the database refuses are replaced before they are sent', async () => {
  const { call } = await fresh();
  service.mockImplementation(async () => new Response());
  // The emoji takes two UTF-16 units, so cutting off the last one leaves half a pair, which is no
  // valid character.
  const cut = 'soep 🍲'.slice(0, -1);
  // Plain text with backslashes that merely looks like escapes, next to a complete emoji. It must
  // arrive unchanged, so a replacement that searched the finished JSON for such sequences too
  // simply would damage it.
  const typed = '\\ud83c \\\\u0000 🍲';
  await call('/rest/v1/x', { body: { [cut]: `a\0${cut}`, typed }, method: 'POST' });
  // Both the key and the value are repaired: the half pair and the null character each become one
  // replacement character.
  expect(JSON.parse(String(service.mock.lastCall![1]!.body))).toEqual({
    'soep \ufffd': 'a\ufffdsoep \ufffd',
    typed,
  });
});
