// The service may refuse a session that this device kept because the account was deleted elsewhere.
// Nobody can sign in to it then, so that its logbook could never be cleared from here.

const PREFIX = 'tavomi-refused-';

export function noteRefused(account: string): void {
  try {
    localStorage.setItem(PREFIX + account, '1');
  } catch {
    // A full device tells it with the next refusal, or not at all.
  }
}

/** They signed in after all. */
export const forgetRefused = (account: string): void => localStorage.removeItem(PREFIX + account);

export function refusedAccounts(): string[] {
  try {
    return Object.keys(localStorage)
      .filter((key) => key.startsWith(PREFIX))
      .map((key) => key.slice(PREFIX.length));
  } catch {
    return [];
  }
}
