import {
  createHash,
  createHmac,
  randomBytes,
  type ScryptOptions,
  scrypt,
  timingSafeEqual,
} from 'node:crypto';
import { promisify } from 'node:util';
import type { Database, Queries } from './database';
import { type Answer, answerJson, Refusal } from './http';
import { Limiter, pause, remember, Turns } from './limits';

export interface Caller {
  /** The account's id. */
  sub: string;
  email: string;
  session_id: string;
  role: 'authenticated';
}

interface User {
  id: string;
  email: string;
  encrypted_password: string | null;
  email_confirmed_at: Date | null;
}

interface AuthSettings {
  tokenKey: string;
  accessTokenSeconds: number;
  /** How much a guess at a password costs: a power of two. */
  passwordWork: number;
  /** Says where a link leads that would otherwise travel by mail. */
  deliver(email: string, link: string): void;
  url(): string;
}

type LinkKind = 'invite' | 'recovery' | 'signup';

interface AuthRequest {
  method: string;
  path: string;
  query: URLSearchParams;
  body: Record<string, unknown>;
  token: string | undefined;
  address: string;
}

const MINUTE = 60_000;
const LINK_DAYS = { invite: 7, recovery: 1, signup: 7 };
const SHORTEST_PASSWORD = 12;
/** The longest an address can be. */
const LONGEST_ADDRESS = 320;
/** How much longer an answer takes for each wrong guess at one account, wherever it came from. */
const GUESS_DELAY = 30;
/** Between two answers to one address about tokens that nobody was given. */
const MADE_UP_DELAY = 5;

const digest = (token: string): Buffer => createHash('sha256').update(token).digest();
const newToken = (): string => randomBytes(32).toString('base64url');
/** The database keeps no zero characters, and no address or password of ours holds one. */
const text = (value: unknown): string =>
  typeof value === 'string' && !value.includes('\0') ? value : '';
const normalise = (email: unknown): string => {
  const address = text(email).trim().toLowerCase();
  return address.length > LONGEST_ADDRESS ? '' : address;
};

const derive = promisify<string, Buffer, number, ScryptOptions, Buffer>(scrypt);
/** The same four threads read the files of pages. */
const hashing = new Turns(2);
const passwordKey = (password: string, salt: Buffer, work: number): Promise<Buffer> =>
  hashing.take('', () =>
    derive(password, salt, 32, { N: work, r: 8, p: 1, maxmem: 1024 * work * 2 }),
  );

async function hashPassword(password: string, work: number): Promise<string> {
  const salt = randomBytes(16);
  const key = await passwordKey(password, salt, work);
  return ['scrypt', work, salt.toString('base64'), key.toString('base64')].join('$');
}

/** Takes as long without a stored password, so that the time doesn't tell who has an account. */
async function passwordFits(
  password: string,
  stored: string | null | undefined,
  usualWork: number,
): Promise<boolean> {
  const [, work = usualWork, salt = '', key = ''] = (stored ?? '').split('$');
  const given = await passwordKey(password, Buffer.from(salt, 'base64'), Number(work));
  const expected = Buffer.from(key, 'base64');
  return expected.length === given.length && timingSafeEqual(expected, given);
}

export class Auth {
  readonly #wrongPasswords = new Limiter(10, 5 * MINUTE);
  readonly #wrongFromAddress = new Limiter(100, 5 * MINUTE);
  readonly #wrongFromAnywhere = new Limiter(100, 60 * MINUTE);
  readonly #newPasswords = new Limiter(10, 5 * MINUTE);
  /**
   * One password at a time from each address and for each account: others don't wait for a crowd there.
   * The owner doesn't either, who comes after the guesses that were there before.
   */
  readonly #ofAddress = new Turns(1, true);
  readonly #ofAccount = new Turns(1, true);
  /** What anybody may ask: the database never has more than a few before it from one address. */
  readonly #questions = new Turns(8, true);
  readonly #madeUp = new Turns(1, true);
  /** Once an hour is usual; each leaves a token behind. */
  readonly #renewals = new Limiter(100, 60 * MINUTE);
  readonly #mails = new Limiter(1, MINUTE);
  /** The newest access token that each session was seen to use, and since when. */
  readonly #newest = new Map<string, { issued: number; since: number }>();

  constructor(
    readonly database: Database,
    readonly settings: AuthSettings,
  ) {}

  async answer(request: AuthRequest): Promise<Answer> {
    const { method, path, query, body, address } = request;
    const grant = query.get('grant_type');
    if (method === 'POST' && path === '/token' && grant === 'password')
      return this.#signIn(request);
    if (method === 'POST' && path === '/token' && grant === 'refresh_token')
      return this.#refresh(text(body.refresh_token), address);
    if (method === 'POST' && path === '/resend') return this.#resend(request);
    if (method === 'GET' && path === '/verify')
      return this.#verify(text(query.get('token')), address);
    if (path !== '/user' && path !== '/logout') throw new Refusal(404, 'not_found');

    const caller = await this.#questions.take(address, () => this.caller(request.token));
    if (method === 'GET' && path === '/user')
      return answerJson({ id: caller.sub, email: caller.email });
    if (method === 'PUT' && path === '/user') return this.#changePassword(caller, body.password);
    if (method === 'POST' && path === '/logout') {
      await this.#end(caller.session_id);
      return {};
    }
    throw new Refusal(405, 'method_not_allowed');
  }

  /** What a token says, provided that it is ours, still in time and in nobody else's hands. */
  async claims(token: string | undefined): Promise<Caller> {
    const [head = '', claims = '', signature = ''] = (token ?? '').split('.');
    const expected = this.#sign(`${head}.${claims}`);
    const given = Buffer.from(signature, 'base64url');
    if (given.length !== expected.length || !timingSafeEqual(given, expected))
      throw new Refusal(401, 'PGRST301', 'The access token is missing or not valid');
    const caller = JSON.parse(Buffer.from(claims, 'base64url').toString('utf8'));
    if (caller.exp * 1000 <= Date.now())
      throw new Refusal(401, 'PGRST301', 'The access token has expired');
    if (this.#isShared(caller.session_id, caller.iat * 1000)) {
      await this.#end(caller.session_id);
      throw sessionEnded();
    }
    return caller;
  }

  /**
   * A device goes on from one access token to the next, and all its windows with it. Whoever still uses
   * an older one has a newer one beside it that somebody else renewed: one of the two is a copy.
   */
  #isShared(session: string, issued: number): boolean {
    const newest = this.#newest.get(session);
    // One that a clock gave before it was put back says nothing.
    if (newest && newest.issued >= issued && newest.issued <= Date.now())
      return newest.issued - issued > MINUTE && Date.now() - newest.since > MINUTE;
    remember(this.#newest, session, { issued, since: Date.now() });
    return false;
  }

  #end(session: string, queries: Queries = this.database): Promise<unknown> {
    return queries.query('delete from auth.sessions where id = $1', [session]);
  }

  /** Also asks whether the session still exists. */
  async caller(token: string | undefined): Promise<Caller> {
    const caller = await this.claims(token);
    const { rows } = await this.database.query('select from auth.sessions where id = $1', [
      caller.session_id,
    ]);
    if (rows.length === 0) throw sessionEnded();
    return caller;
  }

  async link(email: string, kind: LinkKind): Promise<string> {
    const user = await this.#user(email);
    if (!user) throw new Error(`There is no account for ${email}`);
    const token = newToken();
    await this.database.transaction(async (queries) => {
      await queries.query('delete from auth.one_time_tokens where expires_at < now()');
      await queries.query(
        `insert into auth.one_time_tokens values ($1, $2, $3, now() + make_interval(days => $4))`,
        [digest(token), user.id, kind, LINK_DAYS[kind]],
      );
    });
    return `${this.settings.url()}/auth/v1/verify?token=${token}&type=${kind}`;
  }

  async invite(email: string): Promise<string> {
    const address = normalise(email);
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(address))
      throw new Error(`This is not an e-mail address: ${email}`);
    if ((await this.#user(address))?.encrypted_password)
      throw new Error(`${address} already has an account; a new password needs a reset link`);
    await this.database.query(
      'insert into auth.users (email) values ($1) on conflict (email) do nothing',
      [address],
    );
    return this.link(address, 'invite');
  }

  async addAccount(email: string, password: string, confirmed: boolean): Promise<string> {
    const { rows } = await this.database.query<{ id: string }>(
      `insert into auth.users (email, encrypted_password, email_confirmed_at)
        values ($1, $2, case when $3 then now() end) returning id`,
      [normalise(email), await hashPassword(password, this.settings.passwordWork), confirmed],
    );
    return rows[0]!.id;
  }

  async #user(email: unknown): Promise<User | undefined> {
    const { rows } = await this.database.query<User>('select * from auth.users where email = $1', [
      normalise(email),
    ]);
    return rows[0];
  }

  async #signIn({ body, address }: AuthRequest): Promise<Answer> {
    const email = normalise(body.email);
    const person = `${address} ${email}`;
    if (!this.#wrongFromAddress.take(address) || !this.#wrongPasswords.take(person))
      throw new Refusal(429, 'over_request_rate_limit');
    // Only slower: a limit over all addresses would let anybody lock the owner out.
    const wrong = this.#wrongFromAnywhere.taken(email);
    const counted = this.#wrongFromAnywhere.take(email);
    await pause(GUESS_DELAY * wrong);
    const user = await this.#user(email);
    const fits = await this.#ofAddress.take(address, () =>
      this.#ofAccount.take(email, () => this.#fits(body.password, user)),
    );
    if (!fits || !user) throw new Refusal(400, 'invalid_credentials');
    this.#wrongFromAddress.forgive(address);
    this.#wrongPasswords.forgive(person);
    if (counted) this.#wrongFromAnywhere.forgive(email);
    if (!user.email_confirmed_at) throw new Refusal(400, 'email_not_confirmed');
    return answerJson(await this.database.transaction((queries) => this.#begin(queries, user)));
  }

  #fits(password: unknown, user: User | undefined): Promise<boolean> {
    return passwordFits(text(password), user?.encrypted_password, this.settings.passwordWork);
  }

  async #begin(queries: Queries, user: { id: string; email: string }) {
    const { rows } = await queries.query<{ id: string }>(
      'insert into auth.sessions (user_id) values ($1) returning id',
      [user.id],
    );
    await queries.query('update auth.users set last_sign_in_at = now() where id = $1', [user.id]);
    return this.#tokens(queries, user, rows[0]!.id, newToken());
  }

  async #tokens(
    queries: Queries,
    { id, email }: { id: string; email: string },
    session: string,
    refreshToken: string,
  ) {
    await queries.query(
      `insert into auth.refresh_tokens (token_hash, session_id) values ($1, $2)
        on conflict do nothing`,
      [digest(refreshToken), session],
    );
    const issued = Math.floor(Date.now() / 1000);
    const caller: Caller = { sub: id, email, session_id: session, role: 'authenticated' };
    const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
    const claims = { ...caller, iat: issued, exp: issued + this.settings.accessTokenSeconds };
    const signed = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
    return {
      access_token: `${signed}.${this.#sign(signed).toString('base64url')}`,
      token_type: 'bearer',
      expires_in: this.settings.accessTokenSeconds,
      refresh_token: refreshToken,
      user: { id, email },
    };
  }

  #sign(part: string): Buffer {
    return createHmac('sha256', this.settings.tokenKey).update(part).digest();
  }

  #nextToken(token: string): string {
    return this.#sign(`after ${token}`).toString('base64url');
  }

  /**
   * Asked before a transaction, which takes ten times as long. Whoever makes up thousands of tokens hears
   * of one after another, and keeps nobody waiting who was given theirs.
   */
  async #isKnown(table: 'refresh_tokens' | 'one_time_tokens', token: string, address: string) {
    const { rows } = await this.#questions.take(address, () =>
      this.database.query(`select from auth.${table} where token_hash = $1`, [digest(token)]),
    );
    if (rows.length === 0) await this.#madeUp.take(address, () => pause(MADE_UP_DELAY));
    return rows.length > 0;
  }

  async #refresh(token: string, address: string): Promise<Answer> {
    if (!(await this.#isKnown('refresh_tokens', token, address)))
      throw new Refusal(400, 'refresh_token_not_found');
    const answer = await this.#questions.take(address, () => this.#renew(token));
    if (answer instanceof Refusal) throw answer;
    return answerJson(answer);
  }

  #renew(token: string) {
    return this.database.transaction(async (queries) => {
      // By a clock that was put back since, a token was spent after everything that is still to come.
      // They keep their order: of all that were spent, only the last works again.
      await queries.query(
        `update auth.refresh_tokens token
          set spent_at = spent_at - (latest - now()) - interval '1 millisecond'
          from (select session_id, max(spent_at) as latest from auth.refresh_tokens
            where session_id = (select session_id from auth.refresh_tokens where token_hash = $1)
            group by session_id) line
          where token.session_id = line.session_id and latest > now()`,
        [digest(token)],
      );
      const { rows } = await queries.query<{
        id: string;
        email: string;
        session_id: string;
        usable: boolean;
        long_past: boolean;
      }>(
        `update auth.refresh_tokens token set spent_at = coalesce(token.spent_at, now())
          from auth.refresh_tokens before
            join auth.sessions session on session.id = before.session_id
            join auth.users account on account.id = session.user_id
          where token.token_hash = $1 and before.token_hash = token.token_hash
          returning account.id, account.email, token.session_id,
            not exists (select from auth.refresh_tokens other
              where other.session_id = before.session_id
                and other.spent_at > coalesce(before.spent_at, before.created_at)
            ) as usable,
            coalesce(before.spent_at, before.created_at) < now() - interval '1 minute' as long_past`,
        [digest(token)],
      );
      const found = rows[0];
      // The token that was spent last works again, however late: the answer to it may never have
      // arrived, or not have reached the disk before the browser ended, and somebody would have to sign
      // in anew. It gives the same next token, so that a copy makes no line of its own.
      if (found?.usable) {
        if (!this.#renewals.take(found.session_id))
          return new Refusal(429, 'over_request_rate_limit');
        return this.#tokens(queries, found, found.session_id, this.#nextToken(token));
      }
      // Two tabs at once are no theft. A token that turns up when others came after it may be one.
      if (found?.long_past) await this.#end(found.session_id, queries);
      return new Refusal(400, found ? 'refresh_token_already_used' : 'refresh_token_not_found');
    });
  }

  async #changePassword(caller: Caller, password: unknown): Promise<Answer> {
    if (text(password).length < SHORTEST_PASSWORD) throw new Refusal(422, 'weak_password');
    if (!this.#newPasswords.take(caller.sub)) throw new Refusal(429, 'over_request_rate_limit');
    const user = await this.#user(caller.email);
    const hash = await this.#ofAccount.take(caller.email, async () => {
      if (user?.encrypted_password && (await this.#fits(password, user)))
        throw new Refusal(422, 'same_password');
      return hashPassword(text(password), this.settings.passwordWork);
    });
    await this.database.transaction(async (queries) => {
      await queries.query('update auth.users set encrypted_password = $2 where id = $1', [
        caller.sub,
        hash,
      ]);
      // Links that were still on their way would only open the account to somebody else.
      await queries.query('delete from auth.one_time_tokens where user_id = $1', [caller.sub]);
      // Whoever knew the old password is signed out everywhere.
      await queries.query('delete from auth.sessions where user_id = $1 and id <> $2', [
        caller.sub,
        caller.session_id,
      ]);
    });
    return answerJson({ id: caller.sub, email: caller.email });
  }

  /** Answers the same whether or not the address is known. */
  async #resend({ body, address }: AuthRequest): Promise<Answer> {
    const email = normalise(body.email);
    if (!this.#mails.take(`${address} ${email}`))
      throw new Refusal(429, 'over_email_send_rate_limit');
    const user = await this.#questions.take(address, () => this.#user(email));
    if (user && !user.email_confirmed_at)
      this.settings.deliver(
        email,
        await this.link(email, user.encrypted_password ? 'signup' : 'invite'),
      );
    return answerJson({});
  }

  /** Where a link lands: on the application, with a session in the fragment that no server sees. */
  async #verify(token: string, address: string): Promise<Answer> {
    const isKnown = await this.#isKnown('one_time_tokens', token, address);
    const target = isKnown ? await this.#redeem(token) : expired();
    return { status: 303, headers: { Location: target ? `/#${target}` : '/' } };
  }

  #redeem(token: string): Promise<URLSearchParams | undefined> {
    return this.database.transaction(async (queries) => {
      const { rows } = await queries.query<{ id: string; email: string; kind: LinkKind }>(
        `delete from auth.one_time_tokens token using auth.users account
          where token_hash = $1 and expires_at > now() and account.id = token.user_id
          returning account.id, account.email, token.token_type as kind`,
        [digest(token)],
      );
      const user = rows[0];
      if (!user) return expired();
      await queries.query(
        'update auth.users set email_confirmed_at = coalesce(email_confirmed_at, now()) where id = $1',
        [user.id],
      );
      if (user.kind === 'signup') return undefined;
      const { access_token, refresh_token, expires_in } = await this.#begin(queries, user);
      return new URLSearchParams({
        access_token,
        refresh_token,
        expires_in: String(expires_in),
        token_type: 'bearer',
        type: user.kind,
      });
    });
  }
}

const expired = () => new URLSearchParams({ error: 'access_denied', error_code: 'otp_expired' });

export const sessionEnded = () => new Refusal(401, 'PGRST301', 'The session has ended');
