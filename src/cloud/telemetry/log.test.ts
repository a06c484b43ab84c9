// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';

/**
 * Answers in place of `fetch` and remembers each request, so a test can read what would have left
 * the device.
 */
const collect = vi.fn<(url: string, options: RequestInit) => Promise<Response>>();
/**
 * Limits go by the UTC day, so a fixed moment keeps a test from crossing midnight by chance.
 */
const start = Date.parse('2026-09-21T14:13:20.000Z');
const MINUTE = 60_000;

/**
 * Acts as a page load: the module starts with empty counts, queue and session, while
 * `localStorage` keeps what the earlier page left. Both imports follow one reset, so `metrics` is
 * the same object that the log asks.
 */
async function page() {
  vi.resetModules();
  const { TavoLog } = await import('./log');
  const { TavoMetrics } = await import('./metrics');
  return { log: TavoLog, metrics: TavoMetrics };
}
/**
 * Refused requests are in here as well, since the mock records a call before its answer.
 */
const batches = () => collect.mock.calls.map(([, { body }]) => JSON.parse(String(body)));
const failure = (message: string, more: object = {}) => Object.assign(new Error(message), more);

beforeEach(() => {
  vi.useFakeTimers({ now: start });
  localStorage.clear();
  collect.mockReset();
  // `mockReset` also takes away the answer, so it is given again for each test.
  collect.mockImplementation(async () => new Response(null, { status: 202 }));
  vi.stubGlobal('fetch', collect);
  // An environment other than `development` also keeps `record` from writing to the console.
  vi.stubGlobal('MORSK_CONFIG', {
    faroUrl: 'https://collector.example/collect/0a',
    environment: 'test',
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

// Forty characters of `x_-9` count as a token, and so do 32 of lower-case hex, while the same 32
// in upper case stay as they are.
test.each([
  [
    'Authorization: BEARER   abc.DEF-12= at /x?code=99&view=a#token=zz',
    'Authorization: BEARER [redacted] at /x?code=[redacted]&view=a#token=[redacted]',
  ],
  ['mail anna.b+c@mail.example.org now', 'mail [email] now'],
  ['id 11111111-2222-4333-8444-55555555555a!', 'id [uuid]!'],
  [`a ${'x_-9'.repeat(10)} b`, 'a [token] b'],
  [`${'0a'.repeat(16)} ${'0A'.repeat(16)}`, `[token] ${'0A'.repeat(16)}`],
  [undefined, ''],
])('%s leaves the device as %s', async (text, clean) => {
  expect((await page()).log.scrub(text)).toBe(clean);
});

test('long texts are cut to the limit, addresses lose their query', async () => {
  const { log } = await page();
  // The text has 600 characters. The ellipsis counts within the limit of 500.
  expect(log.scrub('ab '.repeat(200))).toHaveLength(500);
  expect(log.scrub('ab '.repeat(200)).endsWith('…')).toBe(true);
  expect(log.scrubUrl('https://a.example:8/p/q?id=1#x')).toBe('https://a.example:8/p/q');
  expect(log.scrubUrl('p/q.js?id=1')).toBe('/p/q.js');
});

test('stack frames of either form', async () => {
  const { log } = await page();
  // The first two places have the form of Chromium, the next two that of Firefox and Safari. A
  // place without a function gets `?`, and lines without a place are left out.
  const stack = `Error: x
    at Object.save (https://a.example/app.js?v=1:10:5)
    at https://a.example/app.js:11:6
load@https://a.example/b.js:3:4
@/c.js:1:2
nothing here`;
  expect(log.frames(stack)).toEqual([
    { function: 'Object.save', filename: 'https://a.example/app.js', lineno: 10, colno: 5 },
    { function: '?', filename: 'https://a.example/app.js', lineno: 11, colno: 6 },
    { function: 'load', filename: 'https://a.example/b.js', lineno: 3, colno: 4 },
    { function: '?', filename: '/c.js', lineno: 1, colno: 2 },
  ]);
  expect(log.frames('a@/x.js:1:2\n'.repeat(30))).toHaveLength(20);
});

test('an account has one pseudonym, with or without SHA-256', async () => {
  const account = '11111111-2222-4333-8444-555555555555';
  expect(await (await page()).log.hashed(account)).toBe('14be077cc4e27d9d');
  // Without `subtle` there is no SHA-256, and the shorter djb2 value takes over.
  vi.stubGlobal('crypto', {});
  // A new page is needed because the module remembers the hash of the last account and would
  // answer with the first one.
  const { log } = await page();
  expect(await log.hashed(account)).toBe('2d55bd48');
  expect(await log.hashed('')).toBeNull();
});

test('a record says where and what, within bounds', async () => {
  const { log } = await page();
  // Scope, kind, code and list take four of the twelve places, so `k0` to `k7` fit and `k8` to
  // `k14` drop out. The null takes no place. The status and the conflict of the error come last
  // and find it full, but its code replaces `mine` because that key is there already.
  const given = Object.fromEntries(Array.from({ length: 15 }, (_, place) => [`k${place}`, place]));
  const item = log.normalize('sync', failure('No', { status: 409, code: 'x', conflict: true }), {
    kind: 'sync',
    nothing: null,
    code: 'mine',
    list: [1],
    ...given,
  });
  expect(Object.keys(item.context)).toHaveLength(12);
  expect(item.context).toMatchObject({ scope: 'sync', kind: 'sync', code: 'x', list: '[1]' });
  // An empty scope becomes `app`, and a plain text becomes a message without name or frames.
  expect(log.normalize('', 'text')).toEqual({
    type: 'log',
    timestamp: '2026-09-21T14:13:20.000Z',
    value: 'text',
    context: { scope: 'app', kind: 'message' },
  });
  expect(log.normalize('a', failure('x', { status: 500 })).context.kind).toBe('http');
});

describe('what is recorded', () => {
  test('no lost connections, no cancelled choices, each error object once', async () => {
    const { log } = await page();
    for (const error of [
      failure('x', { network: true }),
      failure('TypeError: FAILED to fetch'),
      failure('x', { code: 'privacy_cancelled' }),
      failure('x', { name: 'AbortError' }),
      'request timed out',
    ])
      expect(log.error('a', error)).toBe(false);
    // These were turned away before any counting. Only what runs into a limit is suppressed.
    expect(log.suppressed()).toBe(0);
    // A frozen error shows that being seen is remembered outside the object.
    const frozen = Object.freeze(failure('real'));
    expect(log.error('a', frozen)).toBe(true);
    // The scope differs, so the key would too. It is the object itself that is recognised.
    expect(log.error('promise', frozen)).toBe(false);
    expect(log.pending()).toBe(1);
  });

  test('three of the same, sixty of a page, a hundred and fifty of a day', async () => {
    let { log } = await page();
    // Equal texts are not recognised as one object, so they get as far as the limit of three.
    const reports = [1, 2, 3, 4].map(() => log.error('a', 'same'));
    expect(reports).toEqual([true, true, true, false]);
    expect(log.queued().map(({ context }) => context.repeated)).toEqual([
      undefined,
      undefined,
      'yes',
    ]);
    expect(log.suppressed()).toBe(1);

    // Each text is different, which leaves only the limits of the page and the day to stop them.
    const burst = (name: string) =>
      Array.from({ length: 70 }, (_, place) => log.error('a', `${name} ${place}`)).filter(Boolean)
        .length;
    // Three of the sixty were used above, so 57 remain and the day stands at 60.
    expect(burst('first')).toBe(57);
    ({ log } = await page());
    // A new page may record sixty again, which brings the day to 120.
    expect(burst('second')).toBe(60);
    ({ log } = await page());
    // The day has 30 left of its 150, fewer than the page would allow.
    expect(burst('third')).toBe(30);
    // No timer has run, so nothing was sent and the queue holds its newest fifty.
    expect(log.pending()).toBe(50);
    // Midnight in UTC starts a new day count, and the page limit is the first to stop the records
    // again.
    vi.setSystemTime(Date.parse('2026-09-22T00:00:00.000Z'));
    ({ log } = await page());
    expect(burst('fourth')).toBe(60);
  });
});

describe('sending', () => {
  test('five seconds after the last record, or at once from the tenth', async () => {
    const { log } = await page();
    log.error('a', failure('one'));
    await vi.advanceTimersByTimeAsync(4000);
    // The second record starts the wait anew: sending moves from second 5 to second 9.
    log.error('a', 'two');
    await vi.advanceTimersByTimeAsync(4999);
    expect(collect).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    const [batch] = batches();
    expect(batch).toMatchObject({
      meta: { sdk: { name: 'tavomi-logger' }, app: { name: 'tavomi', environment: 'test' } },
      exceptions: [{ type: 'Error', value: 'one' }],
      logs: [{ message: 'two', level: 'error' }],
    });
    // Without an account the field is absent, not null.
    expect(batch.meta.user).toBeUndefined();
    expect(collect.mock.calls[0]![1]).toMatchObject({
      credentials: 'omit',
      headers: { 'X-Faro-Session-Id': batch.meta.session.id },
    });
    // An empty queue removes its key instead of storing an empty list.
    expect(localStorage.getItem(log.QUEUE_KEY)).toBeNull();

    // The tenth sets the delay to zero, but the timer can't run before the loop ends, so all
    // eleven go in one batch.
    for (let count = 0; count < 11; count++) log.error('a', `more ${count}`);
    await vi.advanceTimersByTimeAsync(0);
    expect(batches()[1].logs).toHaveLength(11);
  });

  test('a silent collector is asked after 1, 5, 15 and 15 minutes; records stay', async () => {
    const { log } = await page();
    // Only a configured log listens for `online`.
    log.configure({ identity: () => undefined });
    const html = { headers: { 'Content-Type': 'text/html' } };
    collect.mockResolvedValue(new Response(null, { status: 503 }));
    // The first answer has status 200 but is a web page, as a network with a sign-in gives. It
    // must count as a failure just like the 503.
    collect.mockResolvedValueOnce(new Response('<p>Sign in to this network</p>', html));
    log.error('a', 'kept');
    await vi.advanceTimersByTimeAsync(5000);
    for (const [attempt, minutes] of [1, 5, 15, 15].entries()) {
      expect(collect).toHaveBeenCalledTimes(attempt + 1);
      await vi.advanceTimersByTimeAsync(minutes * MINUTE - 1);
      expect(collect).toHaveBeenCalledTimes(attempt + 1);
      await vi.advanceTimersByTimeAsync(1);
    }
    collect.mockImplementation(async () => new Response(null, { status: 202 }));
    // The fifth attempt has just failed too, with 15 minutes to wait. Coming online cancels that
    // wait and sends after one second.
    window.dispatchEvent(new Event('online'));
    await vi.advanceTimersByTimeAsync(1000);
    expect(log.pending()).toBe(0);
  });

  test('what one page could not send, the next one does', async () => {
    // Without an address nothing is sent, yet the record is stored for a later page.
    vi.stubGlobal('MORSK_CONFIG', { environment: 'test' });
    const { log } = await page();
    log.error('a', 'left');
    await vi.advanceTimersByTimeAsync(MINUTE);
    expect(collect).not.toHaveBeenCalled();
    expect(log.enabled()).toBe(false);

    vi.stubGlobal('MORSK_CONFIG', { faroUrl: 'https://collector.example/', environment: 'test' });
    const { log: next } = await page();
    // Recorded before `configure`, it still lands behind `left`, because the stored queue is
    // loaded before a record is added.
    next.error('a', 'early');
    next.configure({ identity: () => undefined });
    // `configure` replaces the wait of five seconds by one of three.
    await vi.advanceTimersByTimeAsync(3000);
    expect(batches()[0].logs.map(({ message }: { message: string }) => message)).toEqual([
      'left',
      'early',
    ]);
  });

  test('a batch names the account only while it takes part in the statistics', async () => {
    const { log, metrics } = await page();
    const optedOut = vi.spyOn(metrics, 'optedOut').mockReturnValue(false);
    log.configure({ identity: () => '11111111-2222-4333-8444-555555555555' });
    log.error('a', 'one');
    await log.flush();
    // The choice is asked for at each sending, so it holds from the next batch on.
    optedOut.mockReturnValue(true);
    log.error('a', 'two');
    await log.flush();
    expect(batches().map(({ meta }) => meta.user)).toEqual([{ id: '14be077cc4e27d9d' }, undefined]);
  });
});

test('uncaught failures of the page are recorded by themselves', async () => {
  const { log } = await page();
  log.configure({ identity: () => undefined });
  // A failed load doesn't bubble in a browser either. The log hears it because it listens in the
  // capture phase.
  const raise = (element: Element | Window, name: string, more: object = {}) =>
    element.dispatchEvent(Object.assign(new Event(name, { bubbles: false }), more));
  const add = (tag: string, attribute: string) => {
    const element = document.createElement(tag);
    element.setAttribute(attribute, 'https://a.example/x?token=1');
    document.body.append(element);
    return element;
  };
  // Only scripts and style sheets count, and a missing image is passed over.
  raise(add('img', 'src'), 'error');
  raise(window, 'error', { message: 'ResizeObserver loop completed' });
  expect(log.pending()).toBe(0);
  raise(add('link', 'href'), 'error');
  // There is no `error` on this event, so one is made from its message and place.
  raise(window, 'error', { message: 'Oops', filename: 'https://a.example/a.js', lineno: 3 });
  raise(window, 'unhandledrejection', { reason: 'told' });
  // A rejection without a reason still gets a text, or the record would have no value.
  raise(window, 'unhandledrejection', { reason: undefined });
  expect(
    log
      .queued()
      .map((item) => [item.context.scope, item.type === 'exception' && item.name, item.value]),
  ).toEqual([
    ['resource', 'ResourceError', 'Failed to load link https://a.example/x'],
    ['window', 'Error', 'Oops'],
    ['promise', 'UnhandledRejection', 'told'],
    ['promise', 'UnhandledRejection', 'Unhandled rejection'],
  ]);
});
