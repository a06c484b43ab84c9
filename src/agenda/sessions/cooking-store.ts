import { keepText } from '../../device/second-copy';
import { isRecord } from '../../ground/checks';
import { type CookingSession, validCooking } from './session-core/record';

/** Holds what every account of this device is cooking. */
export const COOKING_KEY = 'tavomi-cooking-sessions-v1';

type Sessions = Record<string, unknown>;

/** What this device refused to keep; it then lives as long as the page. */
const unsaved = new Map<string, CookingSession | undefined>();
let known: Sessions | undefined;

function read(): Sessions {
  let sessions: Sessions = {};
  try {
    const kept: unknown = JSON.parse(localStorage.getItem(COOKING_KEY) ?? '{}');
    if (isRecord(kept)) sessions = kept;
  } catch {
    // Unreadable, which is no more than nothing on the stove.
  }
  for (const [account, session] of unsaved) sessions[account] = session;
  return sessions;
}

/** Another tab may have stopped a timer or finished the dish. */
export function followCooking(): void {
  known = undefined;
}

export function cookingOf(account: string): CookingSession | undefined {
  known ??= read();
  const session = known[account];
  return validCooking(session, account) ? session : undefined;
}

/**
 * Keeps what `change` makes of the session as it is now, in whichever tab it was changed last, and
 * leaves those of other accounts alone.
 */
export function changeCooking(
  account: string,
  change: (session: CookingSession | undefined) => CookingSession | undefined,
): CookingSession | undefined {
  known = read();
  const session = cookingOf(account);
  const next = change(session);
  if (next === session && (next || !(account in known))) return next;
  const { [account]: _, ...others } = known;
  known = next ? { ...others, [account]: next } : others;
  try {
    keepText(COOKING_KEY, JSON.stringify(known));
    unsaved.clear();
  } catch {
    unsaved.set(account, next);
  }
  return next;
}
