// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const KEY = 'morsk-auth';
const now = 1_790_000_000_000;
type Answer = readonly [status: number, body?: unknown];
type Service = (
  path: string,
  body: Record<string, string>,
  token: string,
) => Answer | Promise<Answer>;
let service: Service;
const calls: string[] = [];

/** Each tab runs its own copy of the modules over the same storage. */
async function tab() {
  vi.resetModules();
  const { MorskCloud } = await import('.');
  const { token } = await import('./session');
  return { ...MorskCloud, token };
}

const user = (id: string) => ({ id, email: `${id}@example.org` });
const answer = (id: string, number: number, expires_in?: number) => ({
  access_token: `access-${number}`,
  refresh_token: `refresh-${number}`,
  expires_in,
  user: user(id),
});
const stored = () => JSON.parse(localStorage.getItem(KEY) ?? 'null');
const store = (id: string, number: number, secondsLeft: number) =>
  localStorage.setItem(
    KEY,
    JSON.stringify({ ...answer(id, number), expires_at: now + secondsLeft * 1000 }),
  );
const otherTabChanged = () =>
  window.dispatchEvent(Object.assign(new Event('storage'), { key: KEY }));

/** Refresh tokens work once. */
function rotating(secondsValid = 3600): Service {
  let current = 1;
  return (path, { refresh_token }) => {
    if (!path.includes('refresh_token')) return [200, user('anna')];
    if (refresh_token !== `refresh-${current}`)
      return [400, { code: 'refresh_token_already_used' }];
    return [200, answer('anna', ++current, secondsValid)];
  };
}

beforeEach(() => {
  vi.useFakeTimers({ now, toFake: ['Date'] });
  localStorage.clear();
  sessionStorage.clear();
  calls.length = 0;
  vi.stubGlobal('MORSK_CONFIG', {
    supabaseUrl: 'https://ab.supabase.co',
    supabasePublishableKey: 'sb_publishable_x',
    environment: 'test',
  });
  vi.stubGlobal('fetch', async (address: string, { body, headers }: RequestInit) => {
    const path = address.replace('https://ab.supabase.co', '');
    calls.push(path);
    const token = String((headers as Record<string, string>).Authorization);
    const [status, data] = await service(path, JSON.parse(String(body ?? '{}')), token);
    return new Response(data === undefined ? null : JSON.stringify(data), { status });
  });
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('signing in keeps the session for an hour when the answer does not say', async () => {
  service = () => [200, answer('anna', 1, 0)];
  const { login } = await tab();
  expect(await login('anna@example.org', 'secret')).toEqual(user('anna'));
  expect(stored()).toMatchObject({ expires_at: now + 3_600_000, user: user('anna') });
  service = () => [200, { access_token: 'x', user: user('ben') }];
  await expect(login('ben@example.org', 'secret')).rejects.toThrow('Ongeldige aanmeldreactie.');
  expect(stored().user.id).toBe('anna');
});

test('a token is refreshed in its last minute, once for all who ask', async () => {
  service = rotating();
  store('anna', 1, 61);
  expect(await (await tab()).token()).toBe('access-1');
  expect(calls).toEqual([]);
  store('anna', 1, 59);
  const { token } = await tab();
  expect(await Promise.all([token(), token(), token()])).toEqual(Array(3).fill('access-2'));
  expect(calls).toHaveLength(1);
  expect(stored().refresh_token).toBe('refresh-2');
});

test('a clock that was ahead and is put right costs nobody the session', async () => {
  const spend = rotating();
  service = (path, body, token) => {
    if (path.includes('refresh_token')) return spend(path, body, token);
    return token === 'Bearer access-1' ? [401, { code: 'PGRST301' }] : [200, [{ revision: 7 }]];
  };
  // By the clock of then it lasts for two days more.
  store('anna', 1, 172_800);
  const [one, other] = [await tab(), await tab()];
  expect(await Promise.all([one.revision(), one.revision()])).toEqual([7, 7]);
  expect(stored()).toMatchObject({ refresh_token: 'refresh-2', expires_at: now + 3_600_000 });
  otherTabChanged();
  expect(await other.revision()).toBe(7);
  expect(calls.filter((path) => path.includes('refresh_token'))).toHaveLength(1);
});

test('a start with such a clock keeps the session, also where the sign-in service forbids', async () => {
  const spend = rotating();
  service = (path, body, token) =>
    token === 'Bearer access-1' ? [403, { error_code: 'bad_jwt' }] : spend(path, body, token);
  store('anna', 1, 172_800);
  expect((await (await tab()).restore())?.id).toBe('anna');
  expect(stored().refresh_token).toBe('refresh-2');
});

test('what stays refused is asked twice, and signs nobody out', async () => {
  const spend = rotating();
  service = (path, body, token) =>
    path.includes('refresh_token') ? spend(path, body, token) : [401, { code: 'PGRST301' }];
  store('anna', 1, 600);
  const { revision, user: who } = await tab();
  await expect(revision()).rejects.toMatchObject({ authentication: true });
  expect(calls).toHaveLength(3);
  expect(who()?.id).toBe('anna');
  expect(stored().refresh_token).toBe('refresh-2');
});

test('a token that can not be renewed either means signing in again, not a wrong password', async () => {
  service = (path) => (path.includes('refresh_token') ? [400, {}] : [401, { code: 'PGRST301' }]);
  store('anna', 1, 600);
  const { revision } = await tab();
  await expect(revision()).rejects.toMatchObject({
    authentication: true,
    message: expect.stringContaining('Log opnieuw in'),
  });
});

test('a call that was refused is never repeated for whoever signed in since', async () => {
  store('anna', 1, 600);
  const { write, login } = await tab();
  const written: string[] = [];
  let refuse = (_: Answer) => {};
  service = (path, _, token) => {
    if (path.includes('grant_type')) return [200, answer('ben', 5)];
    if (written.push(token) > 1) return [200, 2];
    return new Promise((answered) => {
      refuse = answered;
    });
  };
  const late = write({} as never, 1).catch((error: Error) => error);
  await vi.waitFor(() => expect(written).toHaveLength(1));
  await login('ben@example.org', 'secret');
  refuse([401, { code: 'PGRST301' }]);
  expect(await late).toBeInstanceOf(Error);
  expect(written).toEqual(['Bearer access-1']);
});

test('tokens that another tab stored meanwhile win over the late answer', async () => {
  store('anna', 1, 0);
  service = () => {
    store('anna', 7, 3600);
    return [200, answer('anna', 2)];
  };
  expect(await (await tab()).token()).toBe('access-7');
  expect(stored().refresh_token).toBe('refresh-7');
});

test('whoever signs in does not wait for the refresh of somebody before', async () => {
  store('anna', 1, 0);
  let answerAnna = (_: Answer) => {};
  service = (path) =>
    path.includes('refresh_token')
      ? new Promise((answered) => {
          answerAnna = answered;
        })
      : [200, answer('ben', 5)];
  const { token, login } = await tab();
  const late = token().catch((error: Error) => error.message);
  await vi.waitFor(() => expect(calls).toHaveLength(1));
  await login('ben@example.org', 'secret');
  expect(await token()).toBe('access-5');
  answerAnna([200, answer('anna', 2)]);
  expect(await late).toBe('Je bent uitgelogd.');
  expect(stored().user.id).toBe('ben');
});

test('a page that comes back from the history knows who is signed in now', async () => {
  store('anna', 1, 600);
  const { user: who } = await tab();
  store('ben', 1, 600);
  window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
  expect(who()?.id).toBe('ben');
});

test('a full storage does not lock anybody out', async () => {
  service = rotating(30);
  store('anna', 1, 0);
  const { token, user: who } = await tab();
  const device = localStorage;
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => device.getItem(key),
    setItem() {
      throw new DOMException('', 'QuotaExceededError');
    },
  });
  // Each answer is valid for less than a minute, so every request spends a token.
  expect(await token()).toBe('access-2');
  expect(await token()).toBe('access-3');
  expect(stored().refresh_token).toBe('refresh-1');
  vi.stubGlobal('localStorage', device);
  expect(await token()).toBe('access-4');
  expect(stored().refresh_token).toBe('refresh-4');
  expect(who()?.id).toBe('anna');
});

test('signing out elsewhere is noticed, and ends the next request', async () => {
  service = rotating();
  store('anna', 1, 600);
  const changed = vi.fn();
  const { token, user: who } = await tab();
  window.addEventListener('pelaro-auth-changed', changed);
  localStorage.removeItem(KEY);
  await expect(token()).rejects.toThrow('Je account is gewijzigd. Log opnieuw in.');
  await expect(token()).rejects.toThrow('Log eerst in.');
  expect(who()).toBeUndefined();
  store('ben', 1, 600);
  otherTabChanged();
  expect(changed).toHaveBeenCalled();
  expect(who()?.id).toBe('ben');
  window.removeEventListener('pelaro-auth-changed', changed);
});

test.each<[string, Answer | 'offline', string | undefined, kept: boolean]>([
  ['accepted', [200, user('anna')], 'anna', true],
  ['offline', 'offline', 'anna', true],
  ['refused', [401], undefined, false],
  ['forbidden', [403], undefined, false],
  ['out of order', [500], undefined, true],
  ['answered for somebody else', [200, user('ben')], undefined, true],
])('restoring a session that is %s', async (_, reply, id, kept) => {
  service = () => {
    if (reply === 'offline') throw new TypeError('Failed to fetch');
    return reply;
  };
  store('anna', 1, 600);
  const { restore } = await tab();
  const restored = await restore().catch(() => undefined);
  expect(restored?.id).toBe(id);
  expect(stored()?.user.id).toBe(kept ? 'anna' : undefined);
});

test.each(['restore', 'logout'] as const)(
  'a late %s leaves the session of whoever signed in since',
  async (operation) => {
    store('anna', 1, 600);
    const cloud = await tab();
    service = () => {
      store('ben', 5, 600);
      return [401];
    };
    await cloud[operation]().catch(() => undefined);
    expect(stored().user.id).toBe('ben');
  },
);

test.each<[string, Answer | 'offline', fails: boolean]>([
  ['accepted', [204], false],
  ['refused because the account is gone', [403, { code: 'user_not_found' }], false],
  ['refused because the session is gone', [401], false],
  ['out of order', [500], true],
  ['offline', 'offline', true],
])('signing out always ends the session: %s', async (_, reply, fails) => {
  store('anna', 1, 600);
  service = () => {
    if (reply === 'offline') throw new TypeError('Failed to fetch');
    return reply;
  };
  const { logout, user: who } = await tab();
  expect(
    await logout().then(
      () => false,
      () => true,
    ),
  ).toBe(fails);
  expect(who()).toBeUndefined();
  expect(stored()).toBeNull();
});

test('a session of an older version moves along; a phone app keeps its own', async () => {
  service = rotating();
  store('anna', 1, 600);
  sessionStorage.setItem(KEY, localStorage.getItem(KEY)!);
  localStorage.removeItem(KEY);
  expect((await tab()).user()?.id).toBe('anna');
  expect(stored().user.id).toBe('anna');
  expect(sessionStorage.length).toBe(0);
  vi.stubGlobal('PelaNative', { session: async () => user('ben') });
  const cloud = await tab();
  expect(stored()).toBeNull();
  expect(await cloud.restore()).toEqual(user('ben'));
  expect(stored()).toBeNull();
});
