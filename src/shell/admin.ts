import { MorskCloud } from '../cloud/client';
import { features } from './features';
import { render } from './render';
import { shell } from './state';

/** The server confirmed that this account is an administrator. */
let admin: string | undefined;

export const isAdmin = (): boolean => admin !== undefined && admin === shell.user?.id;

/** Asks the server anew whether the signed-in account is an administrator. */
export async function refreshAdmin(): Promise<void> {
  const account = shell.user?.id;
  admin = undefined;
  if (!account || !features.adminPage) return;
  const confirmed = await MorskCloud.isAdmin().catch(() => false);
  if (!confirmed || shell.user?.id !== account || admin === account) return;
  admin = account;
  if (shell.view === 'data') render();
}
