/*
 * Sends requests to one running server and follows accounts and sessions from invitation to
 * sign-out. The server, its database and the collected links last for the whole run, so each test
 * makes accounts under addresses of its own. Time moves in two ways: one helper pushes the stored
 * token times back, for rules that compare rows, while a fake Date serves the rules that the
 * server keeps in memory. Limits are tried by repeating requests, with a forwarded address where a
 * test needs several visitors.
 */
import {
  afterAll,
  afterEach,
  beforeAll,
  beforeEach,
  describe,
  expect,
  onTestFinished,
  test,
  vi,
} from 'vitest';
import { type RunningServer, startServer } from '.';
import { Client, PASSWORD } from './test-client';

let server: RunningServer;
/**
 * Only a resend request delivers a link; an invitation returns its link to the caller. The last
 * test reads positions 0 and 1, so an earlier test that has a mail delivered would shift them.
 */
const links: string[] = [];
beforeAll(async () => {
  server = await startServer({ deliver: (_, link) => links.push(link) });
});
afterAll(() => server.close());

const refused = (status: number, code: string) => ({ status, body: { code } });
const accessOf = async (client: Client, link: string): Promise<string> =>
  (await client.open(link)).get('access_token')!;
/**
 * Takes the token as an argument instead of reading the client's session, so that a test can
 * replay an old one.
 */
const refresh = (client: Client, refresh_token: string) =>
  client.send('POST', '/auth/v1/token?grant_type=refresh_token', { refresh_token });

test('an invitation makes an account, once', async () => {
  const link = await server.invite(' Anna@Example.nl ');
  const client = new Client(server);
  // A mail program that looks whether the link works must not use it up.
  expect((await fetch(link, { method: 'HEAD', redirect: 'manual' })).status).toBe(404);
  const found = await client.open(link);
  expect(Object.fromEntries(found)).toMatchObject({
    expires_in: '3600',
    token_type: 'bearer',
    type: 'invite',
  });
  // The first opening deleted the row of this one-time token, so the second finds nothing and gets
  // the error in the fragment.
  expect(Object.fromEntries(await client.open(link))).toEqual({
    error: 'access_denied',
    error_code: 'otp_expired',
  });

  client.session = {
    access_token: found.get('access_token')!,
    refresh_token: found.get('refresh_token')!,
    expires_in: 3600,
    user: { id: '', email: '' },
  };
  const anna = { id: expect.any(String), email: 'anna@example.nl' };
  expect(await client.send('GET', '/auth/v1/user')).toMatchObject({ status: 200, body: anna });
  const choose = (password: unknown) => client.send('PUT', '/auth/v1/user', { password });
  // Eleven characters, one short of the minimum of twelve. A list counts as empty text, so it is
  // refused on length too. Neither uses up one of the ten changes, because the length is checked
  // first.
  expect(await choose('elf tekens.')).toMatchObject(refused(422, 'weak_password'));
  expect(await choose(['een lijst, geen tekst'])).toMatchObject(refused(422, 'weak_password'));
  expect(await choose(PASSWORD)).toMatchObject({ status: 200, body: anna });
  // The first choice had no stored password to be compared with; this one is hashed against what
  // was just stored.
  expect(await choose(PASSWORD)).toMatchObject(refused(422, 'same_password'));

  const phone = new Client(server);
  const wrong = {
    status: 400,
    body: { code: 'invalid_credentials', error_code: 'invalid_credentials' },
  };
  // A zero character turns the whole address into empty text before the query, so the answer is an
  // ordinary refusal and not a database error.
  expect(await phone.signIn('an\0na@example.nl')).toMatchObject(wrong);
  expect(await phone.signIn('ANNA@example.nl')).toMatchObject({
    status: 200,
    body: { expires_in: 3600, user: anna },
  });
  await expect(server.invite('anna@example.nl')).rejects.toThrow('already has an account');
});

test('a reset link replaces the password and signs out every other device', async () => {
  await server.account('reset@example.nl', PASSWORD);
  const old = new Client(server);
  await old.signIn('reset@example.nl');

  const fresh = new Client(server);
  const found = await fresh.open(await server.recover('reset@example.nl'));
  expect(found.get('type')).toBe('recovery');
  // Only the access token matters for the change. It names the session that the link began, which
  // is the one session that the change spares; the old device's row is deleted.
  fresh.session = { ...old.session!, access_token: found.get('access_token')! };
  const password = 'een heel ander wachtwoord';
  expect((await fresh.send('PUT', '/auth/v1/user', { password })).status).toBe(200);

  expect(await old.logbook()).toMatchObject(refused(401, 'PGRST301'));
  expect(await old.signIn('reset@example.nl')).toMatchObject(refused(400, 'invalid_credentials'));
  expect((await old.signIn('reset@example.nl', password)).status).toBe(200);
});

/** As if so much time had passed since. */
const later = (time: string) =>
  server.db.query(
    `update auth.refresh_tokens
      set spent_at = spent_at - $1::interval, created_at = created_at - $1::interval`,
    [time],
  );

test('a refresh token works until the next one is used, and late reuse ends the session', async () => {
  await server.account('tokens@example.nl', PASSWORD);
  const client = new Client(server);
  await client.signIn('tokens@example.nl');
  const first = client.session!.refresh_token;

  // The answer may get lost, and two tabs may ask at once.
  const answers = await Promise.all([refresh(client, first), refresh(client, first)]);
  // All three get the same next token, because it is derived from the old one with the server's
  // key. The old one stays usable as long as no other token of the session was spent after it.
  for (const answer of [...answers, await refresh(client, first)])
    expect(answer).toMatchObject({ status: 200, body: { user: { email: 'tokens@example.nl' } } });
  expect((await refresh(client, answers[0].body.refresh_token)).status).toBe(200);
  // The next token has now been spent later than the first. The first was itself spent less than a
  // minute ago, so it is refused but the session survives, as the logbook call shows.
  expect(await refresh(client, first)).toMatchObject(refused(400, 'refresh_token_already_used'));
  expect((await client.logbook()).status).toBe(200);
  expect(await refresh(client, 'never given')).toMatchObject(
    refused(400, 'refresh_token_not_found'),
  );

  // Moves the times of every token in the table, not just this client's. The first token now
  // counts as long past, and the same replay that was merely refused before ends the session.
  await later('1 hour');
  expect(await refresh(client, first)).toMatchObject(refused(400, 'refresh_token_already_used'));
  expect(await client.logbook()).toMatchObject(refused(401, 'PGRST301'));
});

test('a phone whose renewal was never answered is still signed in after a month', async () => {
  await server.account('tunnel@example.nl', PASSWORD);
  const phone = new Client(server);
  await phone.signIn('tunnel@example.nl');
  const kept = phone.session!.refresh_token;
  const lost = await refresh(phone, kept);
  await later('1 month');
  const found = await refresh(phone, kept);
  // Equal because the next token is computed and not drawn at random: a lost answer can be given
  // again, and no second line of tokens starts.
  expect(found.body.refresh_token).toBe(lost.body.refresh_token);
  expect((await refresh(phone, found.body.refresh_token)).status).toBe(200);
});

test('who copied a token and its owner do not both go on', async () => {
  await server.account('copied@example.nl', PASSWORD);
  const owner = new Client(server);
  await owner.signIn('copied@example.nl');
  const renew = async (token: string) => {
    await later('1 hour');
    return refresh(owner, token);
  };
  const copy = owner.session!.refresh_token;
  const [ofOwner, ofThief] = [await renew(copy), await renew(copy)];
  // Until one of them stays away for longer than the other.
  let token = ofOwner.body.refresh_token;
  // Both hold the same token, say T1, since both renewed the same one. The owner spends T1 and
  // then T2, and ends with T3.
  for (let time = 0; time < 2; time += 1) token = (await renew(token)).body.refresh_token;
  // T1 was spent two hours ago and T2 one hour ago, so T1 is no longer the last one spent. Being
  // long past as well, it takes the session with it, and T3 fails next.
  expect(await renew(ofThief.body.refresh_token)).toMatchObject(
    refused(400, 'refresh_token_already_used'),
  );
  expect((await renew(token)).status).toBe(400);
  expect((await owner.logbook()).status).toBe(401);
});

describe('while time passes', () => {
  // Takes fractions of a minute, and negative numbers to put the clock back.
  const pass = (minutes: number) => vi.setSystemTime(Date.now() + minutes * 60_000);
  // Only Date is replaced. Real timers must go on, or pauses and requests that the tests await
  // might not finish.
  beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
  afterEach(() => void vi.useRealTimers());

  /** Another window, browser or thief with what the device holds. */
  const copyOf = (client: Client) => {
    const copy = new Client(server);
    // Both share one session object for now. A renewal puts a new object in its place and leaves
    // this one alone, so the copy keeps the older tokens.
    copy.session = client.session;
    return copy;
  };
  const renew = async (client: Client) => {
    const { status, body } = await refresh(client, client.session!.refresh_token);
    if (status === 200) client.session = body;
    return status;
  };
  const signedIn = async (name: string) => {
    await server.account(`${name}@example.nl`, PASSWORD);
    const client = new Client(server);
    await client.signIn(`${name}@example.nl`);
    return client;
  };
  const use = async (client: Client) => (await client.logbook()).status;

  test('owner and thief who both renew every hour are both signed out', async () => {
    const owner = await signedIn('hourly');
    const thief = copyOf(owner);
    pass(59);
    expect([await renew(owner), await use(owner)]).toEqual([200, 200]);
    pass(30);
    expect([await renew(thief), await use(thief)]).toEqual([200, 200]);
    pass(2);
    // The owner's access token is from minute 59 and the newest from minute 89, first seen two
    // minutes ago. Both gaps exceed one minute, so the session ends at the owner's call, and the
    // thief's call finds it gone.
    expect([await use(owner), await use(thief)]).toEqual([401, 401]);
    expect([await renew(owner), await renew(thief)]).toEqual([400, 400]);
  });

  test('a phone in a tunnel, or one that lost what it had stored, goes on', async () => {
    const phone = await signedIn('underground');
    for (let trip = 0; trip < 3; trip += 1) {
      pass(59);
      const before = copyOf(phone);
      // The first answer gets lost; the second is used for a while, and is gone with the browser.
      await refresh(phone, phone.session!.refresh_token);
      pass(5);
      expect([await renew(phone), await use(phone)]).toEqual([200, 200]);
      pass(20);
      expect(await use(phone)).toBe(200);
      // Back to the tokens from before the trip. That refresh token was still the last one spent,
      // because its successor was never used, so it renews once more.
      phone.session = before.session;
      expect([await renew(phone), await use(phone)]).toEqual([200, 200]);
      pass(5);
      expect(await use(phone)).toBe(200);
    }
  });

  test.each([2, 30])(
    'a clock that was %i hours ahead for a while signs nobody out',
    async (hours) => {
      const phone = await signedIn(`ahead${hours}`);
      pass(10 + hours * 60);
      expect([await renew(phone), await use(phone)]).toEqual([200, 200]);
      pass(30);
      expect([await renew(phone), await use(phone)]).toEqual([200, 200]);
      // The three steps add up to 50 minutes of true time: 10 + 30 + 10, with the hours ahead
      // cancelled out.
      pass(10 - hours * 60);
      // Half-hour turns that run past the moment the wrong clock had reached. For 2 hours ahead,
      // that was minute 160; eight turns from minute 50 end at minute 290.
      for (let time = 0; time < 2 * hours + 4; time += 1) {
        expect([await use(phone), await renew(phone), await use(phone)]).toEqual([200, 200, 200]);
        pass(30);
        expect(await use(phone)).toBe(200);
      }
    },
  );

  test('nor does such a clock give a stolen token another life', async () => {
    const phone = await signedIn('ahead-copied');
    const copies = [copyOf(phone)];
    pass(120);
    for (let time = 0; time < 2; time += 1) {
      expect(await renew(phone)).toBe(200);
      copies.push(copyOf(phone));
      pass(30);
    }
    // Back to the moment of signing in: 120 + 30 + 30 - 180 = 0.
    pass(-180);
    expect(await renew(phone)).toBe(200);
    // The third copy is left out: it holds the token that the phone has just spent, which as the
    // last one spent would still be answered.
    for (const thief of copies.slice(0, 2)) expect(await renew(thief)).toBe(400);
  });

  test('two windows that renewed at the same moment keep their own tokens', async () => {
    const left = await signedIn('windows');
    const right = copyOf(left);
    pass(59);
    await renew(left);
    // A call that began before is still under way.
    expect([await use(left), await use(right)]).toEqual([200, 200]);
    // Twelve seconds. Access tokens issued less than a minute apart are not taken for a copy, so
    // both windows go on however long they take turns.
    pass(0.2);
    await renew(right);
    for (let time = 0; time < 5; time += 1) {
      expect([await use(right), await use(left)]).toEqual([200, 200]);
      pass(10);
    }
  });
});

test('two lines of tokens, as earlier versions gave them, end when both are used', async () => {
  await server.account('forked@example.nl', PASSWORD);
  const owner = new Client(server);
  await owner.signIn('forked@example.nl');
  const { body } = await refresh(owner, owner.session!.refresh_token);
  await later('1 hour');
  // Stores the hash of a token that the server never gave out, in the form in which it looks
  // tokens up. It has to exist before the owner's next renewal, so that this renewal counts as
  // later than it.
  await server.db.query(
    `insert into auth.refresh_tokens (token_hash, session_id)
      select sha256('other line'), id from auth.sessions where user_id = $1`,
    [owner.session!.user.id],
  );
  await later('1 hour');
  expect((await refresh(owner, body.refresh_token)).status).toBe(200);
  await later('1 hour');
  expect((await refresh(owner, 'other line')).status).toBe(400);
  expect((await owner.logbook()).status).toBe(401);
});

test('signing out ends only the own session', async () => {
  await server.account('out@example.nl', PASSWORD);
  const [phone, laptop] = [new Client(server), new Client(server)];
  await phone.signIn('out@example.nl');
  await laptop.signIn('out@example.nl');
  expect((await phone.send('POST', '/auth/v1/logout?scope=local')).status).toBe(204);
  expect((await phone.send('GET', '/auth/v1/user')).status).toBe(401);
  // Not found rather than already used: the refresh token disappeared together with its session.
  expect(await refresh(phone, phone.session!.refresh_token)).toMatchObject(
    refused(400, 'refresh_token_not_found'),
  );
  expect((await laptop.send('GET', '/auth/v1/user')).status).toBe(200);
});

test('no token, a forged one and an expired one are refused', async () => {
  const id = await server.account('forged@example.nl', PASSWORD);
  const client = new Client(server);
  expect(await client.logbook()).toMatchObject(refused(401, 'PGRST301'));
  await client.signIn('forged@example.nl');

  const [head, , signature] = client.session!.access_token.split('.');
  // The account is real and the expiry far ahead, so only the signature, made over other claims,
  // can be the reason for the refusal.
  const claims = Buffer.from(JSON.stringify({ sub: id, exp: 9e9 })).toString('base64url');
  client.session!.access_token = `${head}.${claims}.${signature}`;
  expect(await client.logbook()).toMatchObject(refused(401, 'PGRST301'));

  // With zero seconds a token expires at the second it is issued, and the check counts that moment
  // itself as too late.
  const brief = await startServer({ accessTokenSeconds: 0 });
  onTestFinished(() => brief.close());
  await brief.account('late@example.nl', PASSWORD);
  const late = new Client(brief);
  await late.signIn('late@example.nl');
  expect(await late.logbook()).toMatchObject(refused(401, 'PGRST301'));
  expect(await new Client({ url: server.url, publishableKey: 'x' }).signIn('a')).toMatchObject(
    refused(401, 'invalid_api_key'),
  );
});

test('guessing is cut off, per person', async () => {
  await server.account('guessed@example.nl', PASSWORD);
  await server.account('other@example.nl', PASSWORD);
  const client = new Client(server);
  for (let attempt = 0; attempt < 10; attempt += 1)
    expect(await client.signIn('guessed@example.nl', 'raden')).toMatchObject(
      refused(400, 'invalid_credentials'),
    );
  // Even the right password is refused, because the limit is checked before the password. It
  // counts address and account together, so the other account can still sign in from here.
  expect((await client.signIn('guessed@example.nl')).status).toBe(429);
  expect((await client.signIn('other@example.nl')).status).toBe(200);
});

test('people behind one proxy do not pay for who guesses there', async () => {
  await server.account('proxied@example.nl', PASSWORD);
  const signIn = async (visitor: string, password: string) => {
    const { status } = await fetch(`${server.url}/auth/v1/token?grant_type=password`, {
      method: 'POST',
      headers: { apikey: server.publishableKey, 'X-Forwarded-For': visitor },
      body: JSON.stringify({ email: 'proxied@example.nl', password }),
    });
    return status;
  };
  // What a visitor writes there itself comes first, and counts for nothing.
  for (let attempt = 0; attempt < 10; attempt += 1)
    expect(await signIn(`${attempt}, 192.0.2.1`, 'raden')).toBe(400);
  // The ten guesses differed only in the first part of the header, so they counted as one visitor.
  expect(await signIn('192.0.2.1', PASSWORD)).toBe(429);
  expect(await signIn('192.0.2.2', PASSWORD)).toBe(200);
});

test('guesses from everywhere lock nobody out, and one household counts as one', async () => {
  await server.account('known@example.nl', PASSWORD);
  await server.account('neighbour@example.nl', PASSWORD);
  const signIn = async (name: string, visitor: string, password: string) => {
    const { status } = await fetch(`${server.url}/auth/v1/token?grant_type=password`, {
      method: 'POST',
      headers: { apikey: server.publishableKey, 'X-Forwarded-For': visitor },
      body: JSON.stringify({ email: `${name}@example.nl`, password }),
    });
    return status;
  };
  // Each guess has an address of its own, so no limit per visitor is reached. The count over all
  // addresses only makes answers slower, and the owner still gets in afterwards.
  const guesses = Array.from({ length: 150 }, (_, at) =>
    signIn('known', `198.51.100.${at}`, 'raden'),
  );
  expect(new Set(await Promise.all(guesses))).toEqual(new Set([400]));
  expect(await signIn('known', '192.0.2.9', PASSWORD)).toBe(200);

  // Nor does a visitor who is called like the account.
  expect(await signIn('neighbour', 'neighbour@example.nl', 'raden')).toBe(400);
  // These addresses differ only in their last groups and share the first four, 2001:db8:0:0, so
  // they use up one allowance of ten. The address ending in 5:6:7:8 belongs with them; the one
  // with 1 as its fourth group does not.
  for (let guess = 1; guess <= 10; guess += 1)
    await signIn('neighbour', `2001:db8::${guess}:1`, 'raden');
  expect(await signIn('neighbour', '2001:db8:0:0:5:6:7:8', PASSWORD)).toBe(429);
  expect(await signIn('neighbour', '2001:db8:0:1::1', PASSWORD)).toBe(200);
});

test('a password is changed ten times in a row and no more, by each account', async () => {
  const [anna, bo] = [new Client(server), new Client(server)];
  for (const [client, email] of [
    [anna, 'often@example.nl'],
    [bo, 'once@example.nl'],
  ] as const) {
    await server.account(email, PASSWORD);
    await client.signIn(email);
  }
  const change = async (client: Client, password: string) =>
    (await client.send('PUT', '/auth/v1/user', { password })).status;
  // The passwords all differ, so none is refused for being the same. Changes are counted before
  // any hashing: of fifteen at once, ten go on and five get 429.
  const answers = await Promise.all(
    Array.from({ length: 15 }, (_, number) => change(anna, `nieuw wachtwoord ${number}`)),
  );
  expect(answers.filter((status) => status === 429)).toHaveLength(5);
  expect(await change(bo, 'een ander wachtwoord')).toBe(200);
});

test('an unconfirmed address has to be confirmed, by a mail asked for at most once a minute', async () => {
  await server.account('new@example.nl', PASSWORD, { confirmed: false });
  const client = new Client(server);
  expect(await client.signIn('new@example.nl')).toMatchObject(refused(400, 'email_not_confirmed'));
  const resend = (email: string) =>
    client.send('POST', '/auth/v1/resend', { type: 'signup', email });
  expect(await resend('new@example.nl')).toMatchObject({ status: 200, body: {} });
  expect(await resend('new@example.nl')).toMatchObject(refused(429, 'over_email_send_rate_limit'));
  // An unknown address gets the same answer as a known one, but no link, which the count below
  // confirms.
  expect(await resend('nobody@example.nl')).toMatchObject({ status: 200, body: {} });

  expect(links).toHaveLength(1);
  // This account already has a password, so the link only confirms the address and begins no
  // session; signing in is still needed.
  await client.open(links[0]!);
  expect((await client.signIn('new@example.nl')).status).toBe(200);

  // Anybody may ask for a mail to an invited person: the invitation itself goes on working.
  const invitation = await server.invite('invited@example.nl');
  await resend('invited@example.nl');
  client.session = { ...client.session!, access_token: await accessOf(client, invitation) };
  // Choosing a password deletes every link still open for the account, including the one mailed a
  // moment ago, so that one has expired below.
  await client.send('PUT', '/auth/v1/user', { password: PASSWORD });
  expect((await client.open(links[1]!)).get('error_code')).toBe('otp_expired');
});
