import { backendAddress, MORSK_CONFIG, publishableKey } from '../../device/config';
import { storable } from '../../device/digest';
import { reportFault } from '../../device/faults';
import { nativeShell } from '../../device/native';
import { isPage } from '../../device/stranger';
import type { CloudFailure } from './types';

export interface CallOptions {
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  body?: unknown;
  token?: string | undefined;
  /** It still arrives when the page ends meanwhile; only for a few kilobytes. */
  keepalive?: boolean;
  /** An older database doesn't know this procedure, which is no fault: there is another way. */
  isNew?: boolean;
}

export const cloudFailure = (message: string, flags: Partial<CloudFailure>): CloudFailure =>
  Object.assign(new Error(message), flags);

const TIME_OUT = 15_000;
/** Bytes a millisecond that a weak connection still sends; a year of entries takes a while there. */
const SLOWEST = 50;
/** A text of so many characters is handed over as a file, which keeps the page busy a third as long. */
const LARGE = 50_000;
const settings = { ...MORSK_CONFIG };

export const configured = (): boolean =>
  backendAddress(settings.supabaseUrl) && publishableKey(settings.supabasePublishableKey);

const WRONG_PASSWORD = 'Inloggen lukt niet. Controleer e-mailadres en wachtwoord.';
const authTexts = new Map([
  ['signup_disabled', 'Nieuwe accounts zijn nog niet ingeschakeld.'],
  [
    'email_not_confirmed',
    'Bevestig eerst je e-mailadres. Je kunt hieronder een nieuwe bevestigingsmail aanvragen.',
  ],
  ['weak_password', 'Kies een sterker wachtwoord. Gebruik minimaal 8 tekens.'],
  [
    'email_address_not_authorized',
    'De mailservice staat dit e-mailadres nog niet toe. De beheerder moet de e-mailinstellingen controleren.',
  ],
  [
    'over_email_send_rate_limit',
    'Er zijn te veel e-mails aangevraagd. Wacht even en probeer later opnieuw.',
  ],
  ['email_address_invalid', 'Controleer of je e-mailadres klopt.'],
  ['invalid_credentials', WRONG_PASSWORD],
]);

function authMessage(path: string, code: string, status: number): string | undefined {
  if (!path.startsWith('/auth/v1/')) return undefined;
  const known = authTexts.get(code);
  if (known) return known;
  if (status === 429) return 'Te veel pogingen. Wacht even en probeer opnieuw.';
  if (status >= 500)
    return 'De aanmeldservice kan je verzoek nu niet verwerken. Probeer later opnieuw.';
  return path.startsWith('/auth/v1/token') ? WRONG_PASSWORD : undefined;
}

const sessionCodes = [
  'PGRST301',
  'PGRST302',
  'refresh_token_not_found',
  'refresh_token_already_used',
];

export const TOO_LARGE =
  'Je logboek is te groot voor de cloud. Op dit apparaat blijft alles bewaard. Download een back-up via Instellingen en verwijder daarna oude trainingen of maaltijden.';

function refusal(path: string, status: number, answer: unknown): CloudFailure {
  const body = (answer ?? {}) as Record<string, unknown>;
  const code = String(body.error_code || body.code || body.error || '');
  const privacy = String(body.message).toLowerCase() === 'health_consent_required';
  const conflict = code === '40001';
  const authentication = !privacy && (status === 401 || sessionCodes.includes(code));
  let message =
    authMessage(path, code, status) ??
    (authentication
      ? 'Je sessie is verlopen. Log opnieuw in om je bewaarde invoer te synchroniseren.'
      : 'Opslaan lukt nu niet. Je lokale invoer blijft bewaard. Probeer later opnieuw.');
  // The service's own words. A proxy that takes no long texts answers 413 too, where deleting workouts is no help.
  if (/^(logbook|request)_too_large$/.test(String(body.message))) message = TOO_LARGE;
  if (conflict)
    message =
      'Er zijn lokale wijzigingen en een nieuwere cloudversie. Kies welke versie je wilt gebruiken.';
  if (privacy)
    message =
      'Controleer je toestemming voor je persoonlijke logboek. Je lokale invoer blijft bewaard.';
  return cloudFailure(message, { conflict, privacy, authentication, status, code });
}

/** The path as it may be logged: without any value that names a person or a device. */
export const routeOf = (path: string): string =>
  path.replace(/\?.*$/s, '').replace(/\/eq\.[^/]*/g, '');

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The text of an answer; `arrives` hears of every part, so that only silence is taken for a failure. */
async function textOf(response: Response, arrives: () => void): Promise<string> {
  if (!response.body) return response.text();
  const reader = response.body.getReader();
  const decoder = new TextDecoder();
  let text = '';
  for (;;) {
    const { done, value } = await reader.read();
    if (done) return text + decoder.decode();
    text += decoder.decode(value, { stream: true });
    arrives();
  }
}

/** One call to the service. Resolves to the answer's data, or nothing when it has none. */
export async function call(path: string, options: CallOptions = {}): Promise<unknown> {
  const { method = 'GET', body, token, keepalive = false, isNew = false } = options;
  const shell = nativeShell();
  if (shell?.request) return shell.request({ path, method, body });
  if (!configured()) throw new Error('Vul eerst de publieke Supabase-instellingen in config in.');

  const report = (error: unknown, context: Record<string, string>) =>
    reportFault('cloud', error, { ...context, path: routeOf(path), method });
  const headers: Record<string, string> = {
    apikey: settings.supabasePublishableKey,
    'Content-Type': 'application/json',
  };
  if (token) headers.Authorization = `Bearer ${token}`;

  const cancel = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = (patience = TIME_OUT) => {
    clearTimeout(timer);
    timer = setTimeout(() => cancel.abort(), patience);
  };
  const sent = body === undefined ? null : storable(body);
  wait(TIME_OUT + (sent?.length ?? 0) / SLOWEST);
  let response: Response;
  let text: string;
  try {
    response = await fetch(settings.supabaseUrl.replace(/\/$/, '') + path, {
      method,
      headers,
      body: sent && sent.length > LARGE ? new Blob([sent]) : sent,
      credentials: 'omit',
      cache: 'no-store',
      keepalive,
      signal: cancel.signal,
    });
    wait();
    text = await textOf(response, wait);
    if (response.ok && isPage(response)) throw new TypeError('A page instead of an answer');
  } catch (cause) {
    // A browser's own text ("Failed to fetch") is no sentence for the user.
    const late = cancel.signal.aborted;
    const error = cloudFailure(
      late
        ? 'De verbinding duurt te lang. Je invoer blijft lokaal bewaard.'
        : 'Geen verbinding. Je invoer blijft lokaal bewaard.',
      { network: true, cause },
    );
    report(error, late ? { kind: 'network', what: 'timeout' } : { kind: 'network' });
    throw error;
  } finally {
    clearTimeout(timer);
  }

  const answer = parse(text);
  if (response.ok) return answer;
  const error = refusal(path, response.status, answer);
  if (!error.conflict && !error.privacy && !(isNew && error.code === 'PGRST202'))
    report(error, { kind: path.startsWith('/auth/') ? 'auth' : 'db' });
  // A proxy before the service writes a page too when somebody has to sign in or sends too much.
  const isStranger = isPage(response) && !error.authentication && response.status !== 413;
  // A service that has enough to do, a gateway that can't reach it, or a network that lets nobody
  // through yet: for who opens the page, the same as no connection.
  if ([429, 502, 503, 504, 511].includes(response.status) || isStranger) error.network = true;
  throw error;
}
