/** The public settings of one deployment; never a key with more rights than any visitor has. */
interface Configuration {
  /** Address of the database and sign-in service: the base of every call. */
  supabaseUrl: string;
  supabasePublishableKey: string;
  /** Public key for web push, base64url; empty while web push is not set up. */
  vapidPublicKey: string;
  /** Where error records go; empty: nowhere. */
  faroUrl: string;
  /** Where the collected errors and figures can be looked into; empty: nowhere. */
  dashboardUrl: string;
  /** Name in error records; worked out from the page's host when empty. */
  environment: string;
  /** Where people can ask for access and help. */
  contactEmail: string;
}

export const MORSK_CONFIG: Configuration = {
  supabaseUrl: '',
  supabasePublishableKey: '',
  vapidPublicKey: '',
  faroUrl: '',
  dashboardUrl: '',
  environment: '',
  contactEmail: 'hulp@tavomi.example',
  // Set by the classic script /config.js, which runs before every module.
  ...(globalThis as { MORSK_CONFIG?: Partial<Configuration> }).MORSK_CONFIG,
};

const loopback = /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?(\/|$)/;

/** Encrypted on the way, or never leaving this machine. */
export const safeAddress = (address: string): boolean =>
  address.startsWith('https://') || loopback.test(address);

/** A hosted project, the server that also serves this page, or one on this machine. */
export function backendAddress(address: string): boolean {
  if (/^https:\/\/[a-z0-9-]+\.supabase\.co\/?$/.test(address)) return true;
  const origin = address.replace(/\/$/, '');
  if (!/^https?:\/\/[^/?#@]+$/.test(origin)) return false;
  return loopback.test(origin) || origin === globalThis.location?.origin;
}

export const publishableKey = (key: string): boolean => /^sb_publishable_[A-Za-z0-9_-]+$/.test(key);
