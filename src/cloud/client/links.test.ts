// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const anna = { id: 'anna', email: 'anna@example.org' };
const reply = vi.fn<(path: string, options: RequestInit) => readonly [number, unknown?]>();
/**
 * Carries no type, so that each case can say in the fragment or in the query what sort of link it
 * is.
 */
const tokens = 'access_token=a&refresh_token=r&expires_in=3600';

/**
 * Puts the address in place before the import, because the link is read once, while the module
 * loads. Resetting the modules makes a second visit act as a reload: a link held in memory is
 * gone, while localStorage stays.
 */
async function visit(address: string) {
  history.replaceState(null, '', address);
  vi.resetModules();
  return (await import('.')).MorskCloud;
}
const address = () => location.pathname + location.search + location.hash;
/**
 * Called before visit, so that the newly loaded modules find the session. Without passwordSetup
 * the key drops out of the JSON, which makes it an ordinary session that owes nothing.
 */
const signedIn = (user: object, passwordSetup?: string) =>
  localStorage.setItem(
    'morsk-auth',
    JSON.stringify({
      access_token: 'x',
      refresh_token: 'y',
      expires_at: Date.now() + 600_000,
      user,
      passwordSetup,
    }),
  );

beforeEach(() => {
  localStorage.clear();
  reply.mockReset();
  reply.mockReturnValue([200, anna]);
  vi.stubGlobal('MORSK_CONFIG', {
    supabaseUrl: 'https://ab.supabase.co',
    supabasePublishableKey: 'sb_publishable_x',
    environment: 'test',
  });
  // Only the path reaches reply, without its query. A reply that throws rejects the fetch, which
  // is how a test loses the connection.
  vi.stubGlobal('fetch', async (url: string, options: RequestInit) => {
    const [status, body] = reply(new URL(url).pathname, options);
    return new Response(body === undefined ? null : JSON.stringify(body), { status });
  });
});
afterEach(() => vi.unstubAllGlobals());

// Only parameters of the link disappear: view=diary stays where auth=invite goes. The last address
// holds no link, so even its fragment must survive.
test.each([
  [`/?view=diary&auth=invite#${tokens}&type=invite`, '/?view=diary', true],
  [`/?type=invite#${tokens}`, '/', true],
  ['/#error=access_denied&error_code=otp_expired', '/', true],
  ['/?error=access_denied&view=home', '/?view=home', true],
  ['/?view=diary#part', '/?view=diary#part', false],
])('the address %s becomes %s', async (before, after, pending) => {
  const cloud = await visit(before);
  expect(address()).toBe(after);
  expect(cloud.invitationPending()).toBe(pending);
});

test('a link opens its account, which owes a password until it is set', async () => {
  let cloud = await visit(`/#${tokens}&type=invite`);
  expect(await cloud.beginInvitation()).toEqual({ ...anna, kind: 'invite' });
  // The question is asked with the token from the link, since there is no session yet.
  expect(reply.mock.calls[0]![1].headers).toMatchObject({ Authorization: 'Bearer a' });

  // After this reload the link is no longer in memory, so pending rests on the passwordSetup that
  // was stored with the session.
  cloud = await visit('/');
  expect(cloud.invitationPending()).toBe(true);
  expect(await cloud.beginInvitation()).toEqual({ ...anna, kind: 'invite' });
  const calls = reply.mock.calls.length;
  // Eleven characters, one below the minimum of twelve. The length is checked before anything is
  // sent, so the number of calls may not grow.
  await expect(cloud.finishInvitation('11 letters.')).rejects.toMatchObject({
    code: 'invite_password_short',
  });
  expect(reply).toHaveBeenCalledTimes(calls);
  expect(await cloud.finishInvitation('12 letters..')).toEqual(anna);
  expect(cloud.invitationPending()).toBe(false);
  expect((await visit('/')).invitationPending()).toBe(false);
});

test('a refused password can be chosen again', async () => {
  const cloud = await visit(`/#${tokens}&type=recovery`);
  await cloud.beginInvitation();
  // No earlier password is waiting for its answer here, so same_password is passed on as a real
  // refusal. The session still owes a password, which leaves room for the second attempt.
  reply.mockReturnValueOnce([422, { code: 'same_password' }]);
  await expect(cloud.finishInvitation('a long password')).rejects.toMatchObject({
    code: 'same_password',
  });
  expect(await cloud.finishInvitation('another password')).toEqual(anna);
});

test('a password whose answer got lost was chosen all the same', async () => {
  const cloud = await visit(`/#${tokens}&type=invite`);
  await cloud.beginInvitation();
  // The lost answer makes the module remember 'a long password'. From then on the service refuses
  // everything as same_password, and only the remembered text may count as stored; 'another
  // password' must still fail.
  reply.mockImplementationOnce(() => {
    throw new TypeError('Failed to fetch');
  });
  await expect(cloud.finishInvitation('a long password')).rejects.toMatchObject({ network: true });
  reply.mockReturnValue([422, { code: 'same_password' }]);
  await expect(cloud.finishInvitation('another password')).rejects.toMatchObject({ status: 422 });
  expect(await cloud.finishInvitation('a long password')).toEqual(anna);
  expect(cloud.invitationPending()).toBe(false);
});

// The first two fail before a request is made: one carries an error, the other lacks a refresh
// token. The third gets an answer without an email address.
test.each<[string, string, readonly [number, unknown?]]>([
  ['spent', '/#error=access_denied', [200, anna]],
  ['half', '/#type=invite&access_token=a', [200, anna]],
  ['without a person', `/#${tokens}&type=invite`, [200, { id: 'anna' }]],
])('a link that is %s has expired', async (_, link, answer) => {
  reply.mockReturnValue(answer);
  const cloud = await visit(link);
  await expect(cloud.beginInvitation()).rejects.toMatchObject({ code: 'invite_expired' });
});

test('a link never replaces the account that is signed in', async () => {
  signedIn({ id: 'ben', email: 'ben@example.org' });
  const cloud = await visit(`/#${tokens}&type=invite`);
  // The token belongs to anna while ben is stored. Cancelling then drops just the link, because
  // the session of ben owes no password.
  await expect(cloud.beginInvitation()).rejects.toMatchObject({ code: 'invite_account_changed' });
  await cloud.cancelInvitation();
  expect(cloud.user()?.id).toBe('ben');
  expect(cloud.invitationPending()).toBe(false);
});

test('going back to signing in ends a session that owes a password', async () => {
  signedIn(anna, 'invite');
  const cloud = await visit('/');
  await cloud.cancelInvitation();
  expect(localStorage.getItem('morsk-auth')).toBeNull();
});

test('inside a phone app the address stays as it is', async () => {
  // Stubbed before the visit, because loading the module already decides whether the address is
  // read.
  vi.stubGlobal('PelaNative', {});
  const cloud = await visit(`/#${tokens}&type=invite`);
  expect(address()).toContain('access_token=a');
  expect(cloud.invitationPending()).toBe(false);
});
