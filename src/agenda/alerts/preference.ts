import { accountId } from '../../modules/app';

const keyOf = (account: string): string => `tavomi-timer-alerts-${account}`;

/** Whether the account wants to hear of its timers on this device; yes, until it says no. */
export function wantsAlerts(): boolean {
  const account = accountId();
  try {
    return !account || localStorage.getItem(keyOf(account)) !== 'off';
  } catch {
    return true;
  }
}

export function rememberAlerts(on: boolean): void {
  const account = accountId();
  if (!account) return;
  try {
    localStorage.setItem(keyOf(account), on ? 'on' : 'off');
  } catch {
    // It then stays as it was.
  }
}
