import { accountKey } from './record';

// The service may refuse a session that this device kept because the account was deleted elsewhere.
// Nobody can sign in to it then, so that its logbook could never be cleared from here.

/** Holds the last one only: a session of somebody else, refused before, may merely have expired. */
const KEY = 'tavomi-refused';

export function noteRefused(account: string): void {
  try {
    localStorage.setItem(KEY, account);
  } catch {
    // A full device tells it with the next refusal, or not at all.
  }
}

/** They signed in after all, or nothing is left of them. */
export const forgetRefused = (account: string): void => {
  if (localStorage.getItem(KEY) === account) localStorage.removeItem(KEY);
};

/** The account of the last refusal, while this device keeps its logbook. */
export function refusedAccount(): string | undefined {
  try {
    const account = localStorage.getItem(KEY);
    return account && localStorage.getItem(accountKey(account)) ? account : undefined;
  } catch {
    return undefined;
  }
}
