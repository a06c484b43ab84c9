import { nativeShell } from '../../device/native';
import { keepText } from '../../device/second-copy';
import { type CallOptions, call, configured } from './request';
import type { CloudFailure, LinkKind, User } from './types';

interface Session {
  access_token: string;
  refresh_token: string;
  /** Milliseconds since the epoch. */
  expires_at: number;
  user: User;
  /** A password still has to be chosen after following a link. */
  passwordSetup?: LinkKind;
}

const KEY = 'morsk-auth';
const REFRESH_BEFORE = 60_000;

/** Inside a phone app that signs in by itself, no token is kept on the page's storage. */
const keepsOwnSession = (): boolean => !nativeShell()?.session;

let session: Session | undefined;
/** The refresh token that the device still holds, because it refused the newer ones of this page. */
let outdated: string | undefined;
let refreshing: { owner: string; done: Promise<void> } | undefined;

function parse(text: string | null): Session | undefined {
  const value = JSON.parse(text ?? 'null') as Session | null;
  return value?.user?.id && value.refresh_token ? value : undefined;
}

/** What the device holds now: another tab may have refreshed, signed in or signed out. */
function readSession(): Session | undefined {
  if (!keepsOwnSession()) return session;
  let stored: Session | undefined;
  try {
    stored = parse(localStorage.getItem(KEY));
  } catch {
    return session;
  }
  if (!session || stored?.user.id !== session.user.id) return stored;
  // Their times don't tell which is newer: a clock may have been put right in between.
  return stored.refresh_token === outdated ? session : stored;
}

function store(): void {
  if (!keepsOwnSession()) return;
  try {
    keepText(KEY, session ? JSON.stringify(session) : null);
    sessionStorage.removeItem(KEY);
    outdated = undefined;
  } catch (cause) {
    outdated = tokenOnDevice();
    throw new Error(
      'Je browser kan de login niet bewaren. Controleer of websiteopslag is toegestaan.',
      { cause },
    );
  }
}

function tokenOnDevice(): string | undefined {
  try {
    return parse(localStorage.getItem(KEY))?.refresh_token;
  } catch {
    return undefined;
  }
}

/** For moments at which a full storage must not undo what the service already accepted. */
function storeIfPossible(): void {
  try {
    store();
  } catch {
    // Tried again with the next token.
  }
}

/** Ends the session of one account; what another tab stored since for another stays. */
function drop(owner: string): void {
  const stored = readSession();
  if (session?.user.id === owner) session = undefined;
  if (stored?.user.id === owner) storeIfPossible();
}

/** The account is gone, and its sessions with it. The phone app ends its own. */
export function forget(): void {
  if (session && keepsOwnSession()) drop(session.user.id);
}

interface SignInAnswer {
  access_token?: string | undefined;
  refresh_token?: string | undefined;
  expires_in?: number | string | undefined;
  user?: Partial<User> | undefined;
  passwordSetup?: LinkKind;
}

function adopt(answer: SignInAnswer | undefined): void {
  const { access_token, refresh_token, expires_in, user } = answer ?? {};
  if (!access_token || !refresh_token || !user?.id) throw new Error('Ongeldige aanmeldreactie.');
  const passwordSetup =
    answer?.passwordSetup ?? (session?.user.id === user.id ? session.passwordSetup : undefined);
  session = {
    access_token,
    refresh_token,
    expires_at: Date.now() + (Number(expires_in) || 3600) * 1000,
    user: { id: user.id, email: user.email ?? '' },
    ...(passwordSetup && { passwordSetup }),
  };
}

export function accept(answer: SignInAnswer | undefined): void {
  adopt(answer);
  store();
}

/**
 * Takes up what this device holds now; answers whether its access token lasts for a while. One that the
 * service refused doesn't, whatever the clock of this device says.
 */
function takeUp(owner: string, refused?: string): boolean {
  session = readSession();
  if (session?.user.id !== owner) throw new Error('Je account is gewijzigd. Log opnieuw in.');
  if (outdated) storeIfPossible();
  return session.access_token !== refused && session.expires_at >= Date.now() + REFRESH_BEFORE;
}

async function refresh(owner: string, refused?: string): Promise<void> {
  if (takeUp(owner, refused)) return;
  const spent = session?.refresh_token;
  let answer: unknown;
  try {
    answer = await call('/auth/v1/token?grant_type=refresh_token', {
      method: 'POST',
      body: { refresh_token: spent },
    });
  } catch (error) {
    // Another tab may have spent it, whose newer tokens arrive here only now.
    if ((error as CloudFailure).authentication) await storageSettled();
    const late = readSession();
    if (late?.user.id !== owner || late.refresh_token === spent) throw error;
    session = late;
    return;
  }
  const stored = readSession();
  if (stored?.user.id !== owner) throw new Error('Je bent uitgelogd.');
  if (stored.refresh_token !== spent) {
    session = stored;
    return;
  }
  adopt(answer as SignInAnswer | undefined);
  storeIfPossible();
}

/** One tab sees what another stored only after a moment. */
const storageSettled = () => new Promise((settled) => setTimeout(settled, 200));

/** One tab at a time, so that nobody spends a refresh token that is already used. */
function inTurn(task: () => Promise<void>): Promise<void> {
  const locks = globalThis.navigator?.locks;
  if (!locks) return task();
  return new Promise((done, failed) => {
    const turn = async () => {
      const before = session?.refresh_token;
      await task().then(done, failed);
      if (session?.refresh_token !== before) await storageSettled();
    };
    locks.request('pelaro-auth-refresh', turn).catch(failed);
  });
}

/**
 * An access token that is valid for a while, and another one than was refused; nothing inside an app that
 * adds its own.
 */
export async function token(refused?: string): Promise<string | undefined> {
  if (nativeShell()?.request) return undefined;
  const owner = session?.user.id;
  if (!owner) throw new Error('Log eerst in.');
  if (refreshing?.owner !== owner) {
    if (takeUp(owner, refused)) return session!.access_token;
    const mine = {
      owner,
      done: inTurn(() => refresh(owner, refused)).finally(() => {
        if (refreshing === mine) refreshing = undefined;
      }),
    };
    refreshing = mine;
  }
  await refreshing.done;
  if (session?.user.id !== owner) throw new Error('Log opnieuw in.');
  return session.access_token;
}

/** The service no longer takes the token; its sign-in part says so in words of its own. */
const isRefused = ({ authentication, code }: CloudFailure): boolean =>
  authentication === true || code === 'bad_jwt';

/**
 * One call in the name of whoever is signed in. A clock that was put right since promises too much of a
 * token, so a refused one is renewed, once. Whoever signed in meanwhile has no part in it.
 */
export async function callSignedIn(
  path: string,
  options: Omit<CallOptions, 'token'> = {},
): Promise<unknown> {
  const owner = session?.user.id;
  const access = await token();
  try {
    return await call(path, { ...options, token: access });
  } catch (error) {
    if (!access || !isRefused(error as CloudFailure) || session?.user.id !== owner) throw error;
    const renewed = await token(access).catch((failure: CloudFailure) => {
      // Where the session can't go on, the first refusal says what that means.
      throw failure.status === 400 ? error : failure;
    });
    return call(path, { ...options, token: renewed });
  }
}

const signedInBy = (user: User | null | undefined): Session | undefined =>
  user?.id ? { access_token: '', refresh_token: '', expires_at: 0, user } : undefined;

export async function login(email: string, password: string): Promise<User> {
  const shell = nativeShell();
  if (shell?.login) session = signedInBy(await shell.login(email, password));
  else
    accept(
      (await call('/auth/v1/token?grant_type=password', {
        method: 'POST',
        body: { email, password },
      })) as SignInAnswer | undefined,
    );
  if (!session) throw new Error('Ongeldige aanmeldreactie.');
  return session.user;
}

export async function resendConfirmation(email: string): Promise<void> {
  const shell = nativeShell();
  const address = email.trim();
  if (shell?.resendConfirmation) await shell.resendConfirmation(address);
  else await call('/auth/v1/resend', { method: 'POST', body: { type: 'signup', email: address } });
}

export async function restore(): Promise<User | undefined> {
  const shell = nativeShell();
  if (shell?.session) {
    session = signedInBy(await shell.session());
    return session?.user;
  }
  if (!configured() || !session) return undefined;
  const { user } = session;
  try {
    const answer = (await callSignedIn('/auth/v1/user')) as User | undefined;
    if (answer?.id !== user.id) throw new Error('Accountcontrole mislukt.');
    return user;
  } catch (error) {
    const { network, status = 0 } = error as CloudFailure;
    // Starting without a connection keeps the sign-in.
    if (network && readSession()?.user.id === user.id) return user;
    if ([400, 401, 403].includes(status)) drop(user.id);
    throw error;
  }
}

/** The service no longer knows this session: that is what signing out was for. */
const alreadyOut = ({ authentication, status = 0 }: CloudFailure): boolean =>
  authentication === true || status === 401 || status === 403;

export async function logout(): Promise<void> {
  const shell = nativeShell();
  if (shell?.logout) {
    await shell.logout();
    session = undefined;
    return;
  }
  const owner = session?.user.id;
  if (!owner) return;
  try {
    await callSignedIn('/auth/v1/logout?scope=local', { method: 'POST' });
  } catch (error) {
    if (!alreadyOut(error as CloudFailure)) throw error;
  } finally {
    drop(owner);
  }
}

export const currentSession = (): Session | undefined => session;
export const storedSession = readSession;
export const user = (): User | undefined => session?.user;

/** The password was chosen; the session is like any other from now on. */
export function settlePassword(): void {
  if (!session) return;
  const { passwordSetup: _, ...settled } = session;
  session = settled;
  storeIfPossible();
}

/** Takes up the session that this device kept. */
function load(): void {
  try {
    if (keepsOwnSession()) {
      session = parse(localStorage.getItem(KEY));
      // Older versions kept it for one tab. Never write back what another tab may have refreshed.
      const moved = session ? undefined : parse(sessionStorage.getItem(KEY));
      if (moved) {
        session = moved;
        storeIfPossible();
      }
    } else {
      localStorage.removeItem(KEY);
    }
    sessionStorage.removeItem(KEY);
  } catch {
    // Unreadable: signed out.
  }
}

/** Follows what other tabs do with the session. */
function follow({ key }: Pick<StorageEvent, 'key'>): void {
  if (key !== null && key !== KEY) return;
  const before = session?.user.id;
  session = readSession();
  if (session?.user.id !== before) window.dispatchEvent(new Event('pelaro-auth-changed'));
}

if (typeof window !== 'undefined') {
  load();
  window.addEventListener('storage', follow);
  // The browser tells nothing to a page that it keeps for the way back.
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted) follow({ key: KEY });
  });
}
