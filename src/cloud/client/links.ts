/*
 * Turns an invitation or recovery link in the address into a session that owes a password, and
 * clears that debt once a password is stored. Loading the module in a browser moves the link into
 * memory; beginning exchanges it for a session, or restores the session after a reload, and
 * finishing sends the password. What is pending lives in two places, the link here and
 * passwordSetup on the session, so finishing is refused while a link is still held.
 */
import { nativeShell } from '../../device/native';
import { call, cloudFailure } from './request';
import {
  accept,
  callSignedIn,
  currentSession,
  logout,
  restore,
  settlePassword,
  storedSession,
} from './session';
import type { CloudFailure, InvitedUser, LinkKind, User } from './types';

/** A one-time link as it arrived; held in memory until it is used or dropped. */
interface Link {
  kind: LinkKind;
  access: string | null;
  refresh: string | null;
  expires: string | null;
  /**
   * The address carried an error, so the link is refused without asking the service.
   */
  invalid: boolean;
}

const SHORTEST = 12;
const parameters = [
  'auth',
  'type',
  'error',
  'error_code',
  'error_description',
  'access_token',
  'refresh_token',
  'expires_in',
  'expires_at',
  'token_type',
];

let link: Link | undefined;
/** The password that was sent last without hearing whether it was stored. */
let unheard: string | undefined;

const failure = (code: string): CloudFailure => cloudFailure(code, { code });

/** Takes the credentials out of the address before anything else can see or keep them. */
function capture(): void {
  const fragment = new URLSearchParams(location.hash.slice(1));
  const query = new URLSearchParams(location.search);
  const type = fragment.get('type') ?? query.get('type');
  const invalid = fragment.has('error') || query.has('error');
  const asked = type === 'invite' || type === 'recovery' || query.get('auth') === 'invite';
  if (!asked && !invalid) return;
  link = {
    kind: type === 'recovery' ? 'recovery' : 'invite',
    access: fragment.get('access_token'),
    refresh: fragment.get('refresh_token'),
    expires: fragment.get('expires_in'),
    invalid,
  };
  // The fragment is dropped whole, but the query keeps what is not listed:
  // '?view=diary&auth=invite' becomes '?view=diary'. Replacing the history entry, instead of
  // adding one, keeps Back from returning to the tokens.
  for (const name of parameters) query.delete(name);
  const rest = query.toString();
  history.replaceState(history.state, '', location.pathname + (rest && `?${rest}`));
}

export const invitationPending = (): boolean =>
  !nativeShell() && (link !== undefined || currentSession()?.passwordSetup !== undefined);

async function open({ kind, access, refresh, expires, invalid }: Link): Promise<void> {
  if (invalid || !access || !refresh) throw failure('invite_expired');
  const user = (await call('/auth/v1/user', { token: access })) as Partial<User> | undefined;
  if (!user?.id || !user.email) throw failure('invite_expired');
  // Compared after the request, with no await before accept, so nothing else on this page can sign
  // in between the two.
  const signedIn = storedSession()?.user.id;
  if (signedIn && signedIn !== user.id) throw failure('invite_account_changed');
  accept({
    access_token: access,
    refresh_token: refresh,
    expires_in: expires ?? undefined,
    user: { id: user.id, email: user.email },
    passwordSetup: kind,
  });
  // Dropped only after success; a request that failed leaves the link for another try.
  link = undefined;
}

export async function beginInvitation(): Promise<InvitedUser> {
  if (!invitationPending()) throw failure('invite_missing');
  if (link) await open(link);
  else await restore();
  const session = currentSession();
  if (!session?.passwordSetup) throw failure('invite_expired');
  return { ...session.user, kind: session.passwordSetup };
}

async function choose(password: string, user: User): Promise<Partial<User> | undefined> {
  try {
    const request = { method: 'PUT', body: { password } } as const;
    return (await callSignedIn('/auth/v1/user', request)) as Partial<User> | undefined;
  } catch (error) {
    const { network, code } = error as CloudFailure;
    // The service refuses a password equal to the current one. If that is the one whose answer got
    // lost, the earlier request did arrive, and the owner stands in for its answer.
    if (code === 'same_password' && password === unheard) return user;
    if (network) unheard = password;
    throw error;
  }
}

export async function finishInvitation(password: string): Promise<User> {
  const owner = currentSession();
  if (!owner?.passwordSetup || link) throw failure('invite_missing');
  if (typeof password !== 'string' || password.length < SHORTEST)
    throw failure('invite_password_short');
  const { id } = owner.user;
  const answer = await choose(password, owner.user);
  // The account can change while the password is on its way, so the answer, the memory and the
  // storage must all name the owner. A missing id counts as a change too.
  const same = [answer?.id, currentSession()?.user.id, storedSession()?.user.id];
  if (same.some((one) => one !== id)) throw failure('invite_account_changed');
  settlePassword();
  unheard = undefined;
  return owner.user;
}

export async function cancelInvitation(): Promise<void> {
  link = undefined;
  // Only a session that owes a password is ended; an ordinary one stays signed in.
  if (currentSession()?.passwordSetup) await logout();
}

if (typeof window !== 'undefined' && !nativeShell()) capture();
