/*
 * Records failures of the application, cleans and limits them, and sends them in batches to a
 * collector. `error` leads through `record`, which filters and counts before an item enters
 * `queue` and its copy in `localStorage`. `plan` then sets the single timer that runs `flush`, and
 * a sent batch is taken out once the collector accepted it. Counts and retry times belong to the
 * page, while the queue, the day count and the session id outlive it. Failures can be recorded
 * before `configure`, but uncaught ones are heard only after it.
 */
import { MORSK_CONFIG, safeAddress } from '../../device/config';
import { djb2, sha256 } from '../../device/digest';
import { hearFaults } from '../../device/faults';
import { nativeShell, shellVersion } from '../../device/native';
import { isPage } from '../../device/stranger';
import { MorskCloud } from '../client';
import { TavoMetrics } from './metrics';
import { type Frame, frames, scrub, scrubUrl } from './scrub';

/**
 * Values are text only, already scrubbed or cut to length.
 */
type Context = Record<string, string>;

interface Entry {
  /** ISO, UTC. */
  timestamp: string;
  value: string;
  context: Context;
}

interface ExceptionItem extends Entry {
  type: 'exception';
  /**
   * Together with the first frame this helps to tell one failure from another in `keyOf`.
   */
  name: string;
  frames: Frame[];
}

/**
 * Made from a value that is no error, so there is no name and no stack to keep.
 */
interface MessageItem extends Entry {
  type: 'log';
}

type LogItem = ExceptionItem | MessageItem;

interface LogHooks {
  /** The signed-in account. */
  identity(): string | undefined;
  version?(): string;
}

/**
 * Gathered once for each `flush` and shared by all batches of that run.
 */
interface Metadata {
  name: string;
  version: string;
  environment: string;
  session: string;
  page: string;
  platform: string;
  os: string;
  mobile: boolean;
  userAgent: string;
  language: string;
  /** Pseudonymous, and only of people who take part in the statistics. */
  user?: string | null;
}

const QUEUE_KEY = 'tavomi-log-queue-v1';
const SESSION_KEY = 'tavomi-log-session-v1';
const DAY_KEY = 'tavomi-log-day-v1';

/**
 * When it is full, the oldest records make way for new ones.
 */
const QUEUE = 50;
/**
 * The third of a kind is marked `repeated`, and from the fourth on they are only counted.
 */
const PER_ERROR = 3;
const PER_PAGE = 60;
const PER_DAY = 150;
/**
 * A full queue of 50 goes out as 20, 20 and 10.
 */
const BATCH = 20;
const SEND_AT_ONCE = 10;
/**
 * Starts anew with each record, so failures that come close together share a batch.
 */
const SEND_DELAY = 5000;
const START_DELAY = 3000;
const ONLINE_DELAY = 1000;
/**
 * Indexed by the failures in a row: one minute, then five, then fifteen for each further one.
 */
const RETRY_DELAYS = [60_000, 300_000, 900_000];
const TIME_OUT = 15_000;
const CONTEXT_KEYS = 12;

/**
 * Stays undefined until `configure`, and records may come before that.
 */
let hooks: LogHooks | undefined;
let queue: LogItem[] = [];
let loaded = false;
let watching = false;
const counts = new Map<string, number>();
let accepted = 0;
let suppressed = 0;
/**
 * There is one timer at most. A new plan replaces it.
 */
let planned: ReturnType<typeof setTimeout> | undefined;
let sending = false;
let failures = 0;
/**
 * In milliseconds since 1970. Until then `flush` refuses, whoever calls it.
 */
let retryAt = 0;
/**
 * Once set it stays for the life of the page, also past midnight.
 */
let session = '';
let hashOf: { account: string; hash: string } | undefined;
/** Each error object counts once, however many places report it. */
const seen = new WeakSet<object>();

/**
 * The UTC date, so the limits of a day end at midnight UTC and not at local midnight.
 */
const today = (): string => new Date().toISOString().slice(0, 10);

/**
 * Missing, unreadable and blocked all come back as null. What does come back may have any shape,
 * so callers check it.
 */
function stored(key: string): unknown {
  try {
    return JSON.parse(localStorage.getItem(key) ?? 'null');
  } catch {
    return null;
  }
}

function keep(key: string, value: unknown): void {
  try {
    if (value === undefined) localStorage.removeItem(key);
    else localStorage.setItem(key, JSON.stringify(value));
  } catch {
    // A full or closed storage must not turn one failure into two.
  }
}

const keepQueue = () => keep(QUEUE_KEY, queue.length > 0 ? queue : undefined);

/** Puts what an earlier page could not send in front. */
function load(): void {
  if (loaded) return;
  // Set before reading, so a stored queue that can't be used isn't tried again.
  loaded = true;
  const left = stored(QUEUE_KEY);
  if (!Array.isArray(left)) return;
  // An item without these fields would make `payload` or its callers stumble, so it is dropped.
  const sound = left.filter((item) => item?.type && item.value && item.context) as LogItem[];
  queue = [...sound, ...queue].slice(-QUEUE);
}

/**
 * The fields are unknown because any object with a text as `message` passes for a failure.
 */
interface Failure {
  name?: unknown;
  message: string;
  stack?: unknown;
  network?: unknown;
  status?: unknown;
  code?: unknown;
  conflict?: unknown;
}

/**
 * An error from another frame is no instance of this page's `Error`, so the shape counts too.
 */
const isFailure = (value: unknown): value is Failure =>
  value instanceof Error ||
  (typeof value === 'object' &&
    value !== null &&
    typeof (value as Partial<Failure>).message === 'string');

/**
 * `JSON.stringify` gives undefined for undefined and for functions. `String` then supplies the
 * text.
 */
const textOf = (value: unknown): string =>
  typeof value === 'string' ? value : (JSON.stringify(value) ?? String(value));

/**
 * These must be in lower case, because the text is lowered before the comparison.
 */
const NETWORK_TEXTS = [
  'network_unavailable',
  'failed to fetch',
  'load failed',
  'networkerror',
  'net::err_',
  'network request failed',
  'connection appears to be offline',
  'niet bereikbaar',
  'not reachable',
  'timed out',
  'timeouterror',
  'err_internet_disconnected',
];

/** A lost connection is no fault of the application: it works on and syncs later. */
function isNetwork(error: unknown): boolean {
  // The mark set by the caller decides first. The texts are for errors of the browser itself,
  // which lack it.
  if (isFailure(error) && error.network) return true;
  const text = (isFailure(error) ? error.message : textOf(error)).toLowerCase();
  return NETWORK_TEXTS.some((part) => text.includes(part));
}

/**
 * Putting off the consent question ends in an error with this code. It is a choice of the user,
 * not a fault.
 */
const isCancelled = (error: unknown): boolean =>
  isFailure(error) && (error.code === 'privacy_cancelled' || error.name === 'AbortError');

function kindOf(error: unknown): string {
  if (!isFailure(error)) return 'message';
  if (error.network) return 'network';
  return error.status ? 'http' : 'js';
}

function contextOf(scope: string, error: unknown, given: unknown): Context {
  const reporter = (
    given && typeof given === 'object' && !Array.isArray(given) ? given : {}
  ) as Record<string, unknown>;
  // `kind` is taken apart because it has its own limit of 30 characters and a fallback.
  const { kind, ...others } = reporter;
  const context: Context = {
    scope: String(scope || 'app').slice(0, 60),
    kind: String(kind || kindOf(error)).slice(0, 30),
  };
  const add = (name: string, value: unknown) => {
    const key = name.slice(0, 30);
    if (value === undefined || value === null) return;
    // At the limit a new key is refused, but one that is already there can still change.
    if (!(key in context) && Object.keys(context).length >= CONTEXT_KEYS) return;
    context[key] = scrub(textOf(value), 200);
  };
  for (const [key, value] of Object.entries(others)) add(key, value);
  // The error comes after the reporter, so its own code wins over one that was given. Zero and
  // empty values are left out.
  if (isFailure(error)) {
    add('status', error.status || undefined);
    add('code', error.code || undefined);
    if (error.conflict) add('conflict', 'yes');
  }
  return context;
}

/**
 * Scrubbing happens here, before the item reaches the queue, so the stored copy holds the cleaned
 * text too.
 */
function normalize(scope: string, error: unknown, context?: unknown): LogItem {
  const timestamp = new Date().toISOString();
  const where = contextOf(scope, error, context);
  if (!isFailure(error))
    return { type: 'log', timestamp, value: scrub(textOf(error)), context: where };
  return {
    type: 'exception',
    timestamp,
    name: String(error.name || 'Error').slice(0, 60),
    value: scrub(error.message),
    frames: frames(error.stack),
    context: where,
  };
}

/**
 * Equal keys count as the same failure. The time is left out, as it would make each one unique.
 * The text `same` in scope `a` gives `a|log|same||`, with the empty ends for the missing frame.
 */
function keyOf(item: LogItem): string {
  const [first] = item.type === 'exception' ? item.frames : [];
  const name = item.type === 'exception' ? item.name : 'log';
  const value = item.value.slice(0, 120);
  return [item.context.scope, name, value, first?.filename, first?.lineno].join('|');
}

function countedToday(): number {
  const record = stored(DAY_KEY) as { day?: unknown; count?: unknown } | null;
  // A record of another day counts as zero, so nothing has to clear it at midnight.
  return record?.day === today() && typeof record.count === 'number' ? record.count : 0;
}

function record(scope: string, error: unknown, context?: unknown): boolean {
  // Comes before any counting, so a lost connection uses up none of the limits.
  if (isNetwork(error) || isCancelled(error)) return false;
  if (typeof error === 'object' && error !== null) {
    // An error that was reported where it was caught and then thrown on would otherwise be
    // recorded twice. Plain texts can't be remembered this way and rely on the count per key.
    if (seen.has(error)) return false;
    seen.add(error);
  }
  const item = normalize(scope, error, context);
  if (environment() === 'development') console.error('[TavoLog]', item.context.scope, error);

  const key = keyOf(item);
  const count = (counts.get(key) ?? 0) + 1;
  // Refused ones count as well, so a key that passed its limit stays shut until `reset`.
  counts.set(key, count);
  const day = countedToday();
  // `day` holds what was accepted before this one, so the 150th still passes with 149.
  if (count > PER_ERROR || accepted >= PER_PAGE || day >= PER_DAY) {
    suppressed++;
    return false;
  }
  accepted++;
  keep(DAY_KEY, { day: today(), count: day + 1 });
  if (count === PER_ERROR) item.context.repeated = 'yes';

  // Must come before the item is added and stored, or `keepQueue` would overwrite what an earlier
  // page left.
  load();
  queue = [...queue, item].slice(-QUEUE);
  keepQueue();
  plan(queue.length >= SEND_AT_ONCE ? 0 : SEND_DELAY);
  return true;
}

/** Records one failure. A report never disturbs the code that makes it. */
function error(scope: string, failure: unknown, context?: Record<string, unknown>): boolean {
  try {
    return record(scope, failure, context);
  } catch {
    return false;
  }
}

/**
 * Without a usable address records are still kept and stored, but `plan` and `flush` do nothing.
 */
const enabled = (): boolean => safeAddress(MORSK_CONFIG.faroUrl);

function environment(): string {
  if (MORSK_CONFIG.environment) return MORSK_CONFIG.environment;
  const host = globalThis.location?.hostname ?? '';
  // A page opened from a file has an empty host name and counts as local.
  const local = ['', 'localhost', '127.0.0.1'].includes(host) || host.endsWith('.local');
  return local ? 'development' : 'production';
}

function version(): string {
  try {
    // An empty version falls through to the next source, and a hook that throws must not stop the
    // batch.
    return hooks?.version?.() || shellVersion() || 'web';
  } catch {
    return 'web';
  }
}

/** One id for a device and a day: the collector counts its use by session. */
function sessionId(): string {
  if (session) return session;
  const record = stored(SESSION_KEY) as { day?: unknown; id?: unknown } | null;
  if (record?.day === today() && typeof record.id === 'string' && record.id) {
    session = record.id;
    return session;
  }
  // `randomUUID` exists only in a secure context, so elsewhere a random part and the time make the
  // id.
  session =
    globalThis.crypto?.randomUUID?.() ??
    Math.random().toString(36).slice(2) + Date.now().toString(36);
  keep(SESSION_KEY, { day: today(), id: session });
  return session;
}

/** A short name that always means the same account and can't be led back to it. */
async function hashed(account: string | null | undefined): Promise<string | null> {
  if (!account) return null;
  // Only the last account is remembered, which saves a digest for each `flush`.
  if (hashOf?.account === account) return hashOf.hash;
  const text = `kabrune:${account}`;
  // Sixteen hex digits of the SHA-256, or the djb2 value where no digest can be made. The two
  // differ, so one account has another name on a device without SHA-256.
  const hash = (await sha256(text))?.slice(0, 16) ?? djb2(text);
  hashOf = { account, hash };
  return hash;
}

async function userField(): Promise<string | null> {
  try {
    // Asked at each sending, so records made before someone opted out go without a name as well.
    if (TavoMetrics.optedOut()) return null;
    return await hashed(hooks?.identity() || MorskCloud.user()?.id);
  } catch {
    // In doubt the batch goes without a name instead of not at all.
    return null;
  }
}

function metadata(user: string | null): Metadata {
  const shell = nativeShell();
  return {
    name: 'tavomi',
    version: version(),
    environment: environment(),
    session: sessionId(),
    page: scrubUrl(globalThis.location?.href ?? ''),
    platform: shell ? (shell.platform ?? 'android') : 'web',
    os: navigator.platform ?? '',
    mobile: navigator.maxTouchPoints > 0,
    userAgent: navigator.userAgent.slice(0, 200),
    language: navigator.language.slice(0, 10),
    user,
  };
}

/** One batch in the form that the collector accepts. */
function payload(items: readonly LogItem[], given: Partial<Metadata> = {}) {
  // The defaults let a payload be built from items alone.
  const { version = 'web', user } = given;
  // The collector takes errors and messages in separate lists. A list that would be empty is left
  // out.
  const exceptions = items.filter((item) => item.type === 'exception');
  const logs = items.filter((item) => item.type === 'log');
  return {
    meta: {
      sdk: { name: 'tavomi-logger', version: '1' },
      app: {
        name: given.name ?? 'tavomi',
        version,
        environment: given.environment ?? 'production',
      },
      session: { id: given.session ?? '' },
      page: { url: given.page ?? '' },
      browser: {
        name: given.platform ?? 'web',
        version,
        os: given.os ?? '',
        mobile: given.mobile ?? false,
        userAgent: given.userAgent ?? '',
        language: given.language ?? '',
      },
      ...(user && { user: { id: user } }),
    },
    ...(exceptions.length > 0 && {
      exceptions: exceptions.map(({ name, value, timestamp, frames, context }) => ({
        type: name,
        value,
        timestamp,
        stacktrace: { frames },
        context,
      })),
    }),
    ...(logs.length > 0 && {
      logs: logs.map(({ value, timestamp, context }) => ({
        message: value,
        level: 'error',
        timestamp,
        context,
      })),
    }),
  };
}

function plan(delay: number): void {
  if (!enabled()) return;
  clearTimeout(planned);
  // A new record can't shorten the pause after a failure: with 40 seconds left, a delay of 5
  // becomes 40.
  planned = setTimeout(flush, Math.max(delay, retryAt - Date.now()));
}

async function send(items: readonly LogItem[], about: Metadata, keepalive: boolean) {
  const response = await fetch(MORSK_CONFIG.faroUrl, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'X-Faro-Session-Id': about.session },
    body: JSON.stringify(payload(items, about)),
    credentials: 'omit',
    keepalive,
    signal: AbortSignal.timeout(TIME_OUT),
  });
  // `fetch` also resolves for a 503, and a network's sign-in page may answer 200. Without this
  // check such a batch would leave the queue unsent.
  if (!response.ok || isPage(response)) throw new Error(`collector answered ${response.status}`);
}

/** Sends what waits; answers whether anything was accepted. */
async function flush(keepalive = false): Promise<boolean> {
  // `sending` keeps two runs from sending the same items, and the pause also holds when the page
  // is hidden.
  if (!enabled() || sending || queue.length === 0 || Date.now() < retryAt) return false;
  // Set before the first `await`, or a second call could slip in while the account is hashed.
  sending = true;
  let any = false;
  try {
    const about = metadata(await userField());
    // The queue is read anew each round, so records that arrive during a request go along.
    while (queue.length > 0) {
      const chunk = queue.slice(0, BATCH);
      await send(chunk, about, keepalive === true);
      any = true;
      // Goes by the items and not by their number, because a full queue may have dropped its
      // oldest meanwhile. With 50 waiting and one added during the request, 31 remain unsent;
      // cutting off the first 20 would lose one of them.
      queue = queue.filter((item) => !chunk.includes(item));
      // Stored after each batch, so a page that closes halfway doesn't leave accepted records to
      // be sent again.
      keepQueue();
    }
    failures = 0;
    retryAt = 0;
  } catch {
    // The first failure finds 0 and waits one minute, the second five, and from the third on the
    // index stays at the last entry.
    const delay = RETRY_DELAYS[Math.min(failures, RETRY_DELAYS.length - 1)]!;
    failures++;
    retryAt = Date.now() + delay;
    plan(delay);
  } finally {
    sending = false;
  }
  // True as soon as one batch was accepted, even if a later one failed.
  return any;
}

function captureError(event: ErrorEvent): void {
  const { target, message } = event;
  // The same event name serves failed loads, with the element as target, and script errors, with
  // the window as target.
  if (target instanceof Element) {
    const address = target.getAttribute('src') ?? target.getAttribute('href');
    if (!address || !target.matches('script, link')) return;
    const failed = new Error(`Failed to load ${target.tagName.toLowerCase()} ${scrubUrl(address)}`);
    failed.name = 'ResourceError';
    error('resource', failed, { kind: 'resource' });
    return;
  }
  if (message?.includes('ResizeObserver loop')) return;
  // `event.error` can be empty, as for a script from another origin, and then the event itself has
  // to supply the details.
  error('window', event.error ?? errorOf(event), { kind: 'js' });
}

function errorOf({ message, filename, lineno, colno }: ErrorEvent): Error {
  const made = new Error(message || 'Unknown error');
  // Written in the form that `frames` reads, so the record points to where it failed and not to
  // this function.
  made.stack = filename ? `    at ${filename}:${lineno || 0}:${colno || 0}` : '';
  return made;
}

function captureRejection({ reason }: PromiseRejectionEvent): void {
  let failure: unknown = reason;
  // A real error goes on untouched, so `seen` recognises it if it was reported before.
  if (!isFailure(reason)) {
    failure = new Error(textOf(reason ?? 'Unhandled rejection'));
    // The stack is emptied because it would name this handler as the place of the failure.
    Object.assign(failure as Error, { name: 'UnhandledRejection', stack: '' });
  }
  error('promise', failure, { kind: 'promise' });
}

function watch(): void {
  // A second `configure` changes the hooks but adds no second set of listeners.
  if (watching || typeof window === 'undefined') return;
  watching = true;
  // Failed loads of page elements don't bubble, so they are heard on the way down.
  window.addEventListener('error', captureError, true);
  window.addEventListener('unhandledrejection', captureRejection);
  document.addEventListener('visibilitychange', () => {
    // A hidden page may be closed without further notice. `keepalive` lets the request outlast it.
    if (document.visibilityState === 'hidden') void flush(true);
  });
  window.addEventListener('pagehide', () => void flush(true));
  window.addEventListener('online', () => {
    // Ends the pause but not the count of failures, so another failure waits as long as it would
    // have before.
    retryAt = 0;
    plan(ONLINE_DELAY);
  });
}

function configure(given: LogHooks): void {
  hooks = given;
  load();
  watch();
  // Covers what an earlier page left as well as what was recorded before this call.
  if (queue.length > 0) plan(START_DELAY);
}

function reset(): void {
  clearTimeout(planned);
  queue = [];
  // Marked as loaded so that a later record doesn't read the storage again. The day count, the
  // session and the errors already seen stay as they are.
  loaded = true;
  keepQueue();
  counts.clear();
  accepted = 0;
  suppressed = 0;
  failures = 0;
  retryAt = 0;
}

// Runs on import, so this doesn't wait for `configure`.
hearFaults(error);

export const TavoLog = {
  configure,
  error,
  flush,
  reset,
  pending: () => queue.length,
  // A copy, so a caller can't change records that still have to be sent.
  queued: () => structuredClone(queue),
  suppressed: () => suppressed,
  enabled,
  environment,
  scrub,
  scrubUrl,
  frames,
  normalize,
  payload,
  hashed,
  QUEUE_KEY,
};
