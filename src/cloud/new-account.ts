const KEY = 'tavomi-new-account';

/** Whoever just chose a password goes on in a fresh page, and doesn't type the address again. */
export function keepAddress(email: string): void {
  try {
    sessionStorage.setItem(KEY, email);
  } catch {
    // It is typed once more.
  }
}

export function takeAddress(): string {
  try {
    const email = sessionStorage.getItem(KEY) ?? '';
    sessionStorage.removeItem(KEY);
    return email;
  } catch {
    return '';
  }
}
