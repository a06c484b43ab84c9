/*
 * Plays the phone app around the pages of a browser context and records where a page breaks the
 * agreed form of messages. A script in each page builds the object `PelaNative`, whose functions
 * send their arguments as JSON to `#answer` in the test process. That checks the call, runs the
 * matching operation and sends back an answer or an error, which the page's side returns or
 * throws. State such as the user, the workout and the sessions lives in the `PhoneApp` object, so
 * it outlasts a page. `surround` has to run before a page opens, and tests read `faults` and
 * `heard` afterwards.
 */
import type { BrowserContext } from 'playwright-core';
import type { User } from '../../src/cloud/client/types';
import type { NativeShell, TimerReadiness } from '../../src/device/native';
import { isBoolean, isRecord, isText, isWhole } from '../../src/ground/checks';
import { TrainingCore } from '../../src/logbook';
import type { Logbook } from '../../src/logbook/types';
import type { App } from './app';

type Operation = Exclude<keyof NativeShell, 'platform' | 'version' | 'bridge'>;

/** The phone's copy of the workout, with the marks of the page's snapshot. */
export interface PhoneWorkout {
  /**
   * Must be the id of the user last given to `setUser`; another one is noted as a fault.
   */
  account: string;
  draftId: string;
  plan: string;
  exercise: number;
  /**
   * Goes up with each change made on the phone, so that an older message of the page can be told
   * from a newer one.
   */
  nativeRevision: number;
  /**
   * A moment in milliseconds, whereas `restDuration` is in seconds: `addMinute` adds 60,000 to the
   * one and 60 to the other.
   */
  restEnd: number;
  restDuration: number;
  startedAt: number;
  running: boolean;
  sound: boolean;
  language: string;
}

export interface PhoneSession {
  kind: string;
  account: string;
  id: string;
  timers: { id: string; end: number; name: string }[];
}

/**
 * Rounded before the check, so a fraction of a millisecond is not held against a moment.
 */
const isMoment = (value: unknown): boolean => isWhole(Math.round(Number(value)), 0, 1e14);
const isLanguage = (value: unknown): boolean => value === 'nl' || value === 'en';
const isPlan = (value: unknown): boolean => /^[A-F]$/.test(String(value));
const isName = (value: unknown): boolean => isText(value, 200) && value !== '';

type Form = Record<string, (value: unknown) => boolean>;

/** What is wrong with a record: a field too many, too few, or of another kind. */
function misfits(value: unknown, form: Form): string[] {
  if (!isRecord(value)) return ['is no record'];
  // The names of both sides are joined, so a surplus field fails for want of a check and a missing
  // one because its check gets `undefined`. Against `accountForm`, `{ id: 'a', extra: 1 }` gives
  // `its extra` and `its email`.
  const names = new Set([...Object.keys(value), ...Object.keys(form)]);
  return [...names].filter((name) => !form[name]?.(value[name])).map((name) => `its ${name}`);
}

const workoutForm: Form = {
  account: isName,
  draftId: isName,
  plan: isPlan,
  exercise: (value) => isWhole(value, 0, 17),
  nativeRevision: (value) => isWhole(value, 0, 1e9),
  restEnd: isMoment,
  restDuration: (value) => isWhole(Math.round(Number(value)), 1, 180),
  startedAt: isMoment,
  running: isBoolean,
  sound: isBoolean,
  language: isLanguage,
};

/**
 * Made anew for each session, because the form depends on its kind: `name` is required for sport
 * and a field too many for cooking.
 */
const sessionForm = ({ kind }: PhoneSession): Form => ({
  kind: (value) => value === 'cooking' || value === 'sport',
  account: isName,
  id: isName,
  startedAt: isMoment,
  running: isBoolean,
  timers: (value) =>
    Array.isArray(value) &&
    value.every(
      (timer) =>
        misfits(timer, { id: isName, end: (end) => Number(end) > 0, name: isName }).length === 0,
    ),
  language: isLanguage,
  ...(kind === 'sport' && { name: isName }),
});

const accountForm: Form = { id: isName, email: isName };

/** Later ones overtake earlier ones. */
const delays = [120, 0, 300, 20, 0];

interface Options {
  /** Operations that an older phone app doesn't have yet. */
  without?: readonly Operation[];
  /** The phone blocks notifications. */
  silent?: boolean;
}

/**
 * The phone's side of the application: it keeps what the page tells it while pages come and go, signs in
 * by itself, and notes every message that has another form than the two agreed on. Its answers come late
 * and out of order, some fail, and its operations know nothing apart from their object.
 */
export class PhoneApp {
  readonly faults: string[] = [];
  /** Every operation that was called, in order. */
  readonly heard: Operation[] = [];
  user: User | undefined;
  logbook: Logbook | undefined;
  sessions: PhoneSession[] | undefined;
  /**
   * `undefined` until the page has said anything about it, `null` once it has said that there is
   * none.
   */
  workout: PhoneWorkout | null | undefined;
  silent: boolean;
  /** Operations that fail the next time. */
  readonly failing = new Set<Operation>();

  #app: App;
  #without: readonly Operation[];
  #token = '';
  #signedIn: User | undefined;
  /**
   * The last snapshot as text, to notice one that is sent twice.
   */
  #copy = '';
  /**
   * Operations that have been called and not yet answered.
   */
  #busy = new Set<Operation>();
  #count = 0;

  constructor(app: App, { without = [], silent = false }: Options = {}) {
    this.#app = app;
    this.#without = without;
    this.silent = silent;
  }

  #fault(name: Operation, ...what: string[]): void {
    if (what.length > 0) this.faults.push(`${name}: ${what.join(', ')}`);
  }

  /** Asks the service in the page's place, with credentials that the page never sees. */
  async #ask(path: string, method: string, body?: unknown): Promise<unknown> {
    const { url, publishableKey } = this.#app.server;
    const response = await fetch(`${url}${path}`, {
      method,
      headers: {
        apikey: publishableKey,
        'Content-Type': 'application/json',
        ...(this.#token && { Authorization: `Bearer ${this.#token}` }),
      },
      ...(body !== undefined && { body: JSON.stringify(body) }),
    });
    // An answer without readable JSON becomes `undefined`. `Object` turns that into an empty
    // object below, so an error still gets its standard message.
    const answer = await response.json().catch(() => undefined);
    if (response.ok) return answer;
    const { code, message = 'Mislukt.' } = Object(answer);
    // The extra fields belong to the error object itself, so `#answer` can copy them for the page.
    throw Object.assign(new Error(message), {
      status: response.status,
      code,
      conflict: code === '40001',
      authentication: response.status === 401,
      privacy: message === 'health_consent_required',
    });
  }

  /**
   * The keys of this object are also the names that `surround` gives to the page, so an operation
   * added here appears there by itself. One that takes arguments needs its count in `#answer` too.
   */
  readonly #operations: Partial<Record<Operation, (...given: never[]) => unknown>> = {
    request: (call: { path: string; method: string; body?: unknown }) => {
      this.#fault(
        'request',
        ...misfits(call, {
          path: (path) => /^\/(auth|rest)\/v1\//.test(String(path)),
          method: (method) => ['GET', 'POST', 'PUT', 'DELETE'].includes(String(method)),
          body: () => true,
        }),
      );
      return this.#ask(call.path, call.method, call.body);
    },
    session: () => this.#signedIn ?? null,
    login: async (email: string, password: string) => {
      const answer = await this.#ask('/auth/v1/token?grant_type=password', 'POST', {
        email,
        password,
      });
      const { access_token, user } = answer as { access_token: string; user: User };
      this.#token = access_token;
      this.#signedIn = { id: user.id, email: user.email };
      return this.#signedIn;
    },
    logout: async () => {
      // The token goes with this request and is forgotten only after it succeeds. If the service
      // refuses, the phone stays signed in.
      await this.#ask('/auth/v1/logout?scope=local', 'POST');
      this.#token = '';
      this.#signedIn = undefined;
    },
    setUser: (user?: User) => {
      if (user) this.#fault('setUser', ...misfits(user, accountForm));
      this.user = user;
      // A page that opens an account begins anew.
      this.#copy = '';
    },
    snapshot: (logbook: Logbook, account: string, dirty: boolean) => {
      if (account !== this.user?.id) this.#fault('snapshot', 'of somebody else');
      if (!isBoolean(dirty)) this.#fault('snapshot', 'its third word');
      // The account and the third word count too: the same logbook with another `dirty` is no
      // repetition.
      const copy = JSON.stringify([logbook, account, dirty]);
      if (copy === this.#copy) this.#fault('snapshot', 'the same twice');
      this.#copy = copy;
      this.logbook = TrainingCore.validate(logbook);
    },
    activeSessions: (list: PhoneSession[]) => {
      for (const one of list) {
        this.#fault('activeSessions', ...misfits(one, sessionForm(one)));
        if (one.account !== this.user?.id) this.#fault('activeSessions', 'of somebody else');
      }
      this.sessions = list;
    },
    workout: (snapshot: PhoneWorkout | null) => {
      if (snapshot) {
        this.#fault('workout', ...misfits(snapshot, workoutForm));
        if (snapshot.account !== this.user?.id) this.#fault('workout', 'of somebody else');
      }
      // What was changed on the lock screen is newer than what the page knew.
      const isOlder = (snapshot?.nativeRevision ?? 0) < (this.workout?.nativeRevision ?? 0);
      // After `addMinute` the phone may be at revision 1 while the page still sends 0 for the same
      // draft; then the phone keeps its own. Another draft, or `null`, replaces it whatever the
      // revision.
      if (!(snapshot && isOlder && snapshot.draftId === this.workout?.draftId))
        this.workout = snapshot;
      // The page gets back what the phone now holds, which may be newer than what it sent.
      return { workout: this.workout, notifications: !this.silent, exact: true };
    },
    workoutState: () => ({ workout: this.workout ?? null }),
    enableWorkout: () => {},
    enableCookingReminders: () => !this.silent,
    timerAlertStatus: () => ({ permission: this.silent ? 'denied' : 'granted' }),
    timerReadiness: (): TimerReadiness => ({
      notifications: !this.silent,
      channel: true,
      exact: true,
      alarmVolume: true,
      dnd: true,
      battery: true,
      alarmClock: true,
    }),
    retryReminders: () => {},
    disableReminders: () => {},
    clearExports: () => {},
    pinWidget: () => {},
  };

  /**
   * Failures are returned as `{ error }` instead of thrown, so that their extra fields reach the
   * page, where the script of `surround` makes an error of them again.
   */
  async #answer(name: Operation, given: never[] | null): Promise<unknown> {
    if (!given) {
      this.#fault(name, 'called apart from its object');
      return { error: { message: 'Illegal invocation' } };
    }
    this.heard.push(name);
    // How many arguments each operation takes. `setUser` may have any number, and a name that
    // isn't listed takes none.
    const expected = {
      request: 1,
      login: 2,
      setUser: given.length,
      snapshot: 3,
      activeSessions: 1,
      workout: 1,
    };
    const count = expected[name as keyof typeof expected] ?? 0;
    if (given.length !== count) this.#fault(name, `${given.length} words`);
    const isOrdered = name === 'workout' || name === 'activeSessions';
    // The page has to wait for the answer to one of these two before it sends the next; answers
    // come out of order, so an older state could otherwise win.
    if (isOrdered && this.#busy.has(name)) this.#fault(name, 'before the last was answered');
    this.#busy.add(name);
    try {
      // `delete` tells whether the name was in the set, so an operation fails once and works again
      // after that. It fails before it runs, so nothing on the phone has changed.
      if (this.failing.delete(name)) throw new Error('De telefoon is even bezig.');
      const answer = await this.#operations[name]!(...given);
      const isTold = name === 'setUser' || name === 'snapshot';
      // The first answer waits 120 ms and the second 0, so the second can overtake it; the sixth
      // starts the row again. Operations that skip the wait don't move the count.
      if (!isTold)
        await new Promise((later) => setTimeout(later, delays[this.#count++ % delays.length]));
      return { answer };
    } catch (error) {
      // A spread leaves out the `message` of an error, which isn't enumerable, so it is added by
      // hand.
      return { error: { ...(error as object), message: (error as Error).message } };
    } finally {
      this.#busy.delete(name);
    }
  }

  /** Puts the phone app around every page of a device. */
  async surround(context: BrowserContext): Promise<void> {
    await context.exposeFunction('tellPhone', (name: Operation, given: never[] | null) =>
      this.#answer(name, given),
    );
    // An operation left out here doesn't exist on the page's object at all, so a page can find out
    // by looking for it.
    const names = Object.keys(this.#operations).filter(
      (name) => !this.#without.includes(name as Operation),
    );
    // This runs in every new page before the page's own scripts. It can't see anything of this
    // class, which is why the names are handed over as an argument.
    await context.addInitScript((operations) => {
      const phones = new WeakSet();
      const page = window as unknown as {
        tellPhone(
          name: string,
          given: unknown[] | null,
        ): Promise<{ answer: unknown; error?: Error }>;
        PelaNative: object;
      };
      const phone: Record<string, unknown> = { platform: 'android', version: '2.0.0' };
      for (const name of operations)
        phone[name] = async function (this: object, ...given: unknown[]) {
          // As a message it can hold no functions and no page.
          const message = phones.has(this) ? JSON.parse(JSON.stringify(given)) : null;
          const { answer, error } = await page.tellPhone(name, message);
          if (error) throw Object.assign(new Error(error.message), error);
          return answer;
        };
      // Only this object is in the set. A function taken off it and called alone has another
      // `this`, sends `null` and gets the error `Illegal invocation`, as with a real native
      // object.
      phones.add(phone);
      page.PelaNative = phone;
    }, names);
  }

  /** Somebody adds a minute of rest on the lock screen. */
  addMinute(): void {
    // There must be a workout already. It is replaced by a copy, so an object that was handed out
    // earlier keeps its values. A rest of 60 seconds becomes 120, and the higher revision protects
    // it from the page's next older message.
    const workout = this.workout!;
    this.workout = {
      ...workout,
      nativeRevision: workout.nativeRevision + 1,
      restEnd: workout.restEnd + 60_000,
      restDuration: workout.restDuration + 60,
    };
  }
}
