import { Resolver } from 'node:dns/promises';
import * as http from 'node:http';
import * as https from 'node:https';
import { BlockList, isIPv6, type LookupFunction } from 'node:net';
import webPush, { type PushSubscription } from 'web-push';
import type { Database, Queries } from './database';
import { logFault } from './http';
import { pause, Turns } from './limits';

interface PushSettings {
  vapid: { publicKey: string; privateKey: string };
  /** Address at which push services can reach whoever runs this server. */
  contact: string;
  /** Stands in for every push service; only for trying things out on one machine. */
  pushService?: string | undefined;
  /** Milliseconds after which to look again for timers that nobody announced. */
  lookEvery?: number;
}

const LONGEST_SLEEP = 60_000;
const RETRY = 15_000;
/** The hour, in UTC, of the daily look for accounts without a recent weigh-in. */
const REMINDER_HOUR = 9;

type Outcome = 'sent' | 'gone' | 'failed';

interface Timer {
  user_id: string;
  timer_id: string;
  title: string;
  body: string;
  due: string;
}

interface Device {
  user_id: string;
  subscription: PushSubscription;
}

/** Sends cooking timers when they are due, and once a day the reminder to weigh in. */
export class Pusher {
  #timer: ReturnType<typeof setTimeout> | undefined;
  #round: Promise<void> | undefined;
  #again = false;
  #stopped = false;
  /** Timers whose message is on its way or waits for another try. */
  readonly #ringing = new Map<string, Promise<boolean>>();
  /** As many as an account has devices: one that doesn't answer holds up nobody else's. */
  readonly #turns = new Turns(20);
  #remindedOn = '';
  #reminding: Promise<void> | undefined;

  constructor(
    readonly database: Database,
    readonly settings: PushSettings,
  ) {}

  /** Looks again now; to be called whenever a timer was set. */
  wake(): void {
    if (this.#stopped) return;
    if (this.#round) {
      this.#again = true;
      return;
    }
    clearTimeout(this.#timer);
    this.#round = this.#work()
      .catch((error) => {
        logFault('Push messages failed:', error);
        return RETRY;
      })
      .then((sleep) => {
        this.#round = undefined;
        if (this.#stopped) return;
        this.#timer = setTimeout(() => this.wake(), this.#again ? 0 : sleep);
        this.#again = false;
      });
  }

  async stop(): Promise<void> {
    this.#stopped = true;
    clearTimeout(this.#timer);
    await this.#round;
    await Promise.all([this.#reminding, ...this.#ringing.values()]);
  }

  /** With no more rights than the sender of a hosted project has. */
  #query: Queries['query'] = (statement, values) =>
    this.database.transaction(async (queries) => {
      await queries.query('set local role service_role');
      return queries.query(statement, values);
    });

  async #work(): Promise<number> {
    const today = new Date().toISOString().slice(0, 10);
    if (this.#remindedOn !== today && new Date().getUTCHours() >= REMINDER_HOUR) {
      // Beside the timers, which can't wait until everybody is reminded.
      this.#reminding ??= this.#daily(today);
    }
    // Asked first: what becomes due between these two questions is then in both.
    const { rows } = await this.#query<{ wait: number | null }>(
      `select extract(epoch from min(due_at) - now())::float * 1000 as wait
        from public.morsk_timer_pushes where due_at > now()`,
    );
    await this.#ringDue();
    const longest = this.settings.lookEvery ?? LONGEST_SLEEP;
    return Math.min(longest, Math.max(0, rows[0]?.wait ?? longest));
  }

  async #daily(today: string): Promise<void> {
    let failed = false;
    const report = (what: string) => (error: unknown) => {
      failed = true;
      logFault(what, error);
    };
    await this.remind(today).catch(report('The daily reminder failed:'));
    await this.#forget().catch(report('Removing old usage records failed:'));
    if (!failed) this.#remindedOn = today;
    this.#reminding = undefined;
  }

  /** Day by day: the arrears of months would not go within the time limit of one statement. */
  async #forget(): Promise<void> {
    for (;;) {
      const { rows } = await this.#query<{ more: boolean }>(
        'select public.morsk_forget_old_events(1) as more',
      );
      if (!rows[0]!.more || this.#stopped) return;
    }
  }

  /** Starts each message and waits for none: a device may take long to answer. */
  async #ringDue(): Promise<void> {
    // A cooking alarm that comes much too late only startles.
    await this.#query(
      "delete from public.morsk_timer_pushes where due_at < now() - interval '10 minutes'",
    );
    const { rows } = await this.#query<Timer>(
      `select user_id, timer_id, title, body, due_at::text as due
        from public.morsk_timer_pushes where due_at <= now()`,
    );
    const nameOf = ({ user_id, timer_id, due }: Timer) => JSON.stringify([user_id, timer_id, due]);
    const timers = rows.filter((timer) => !this.#ringing.has(nameOf(timer)));
    if (timers.length === 0) return;
    const { rows: devices } = await this.#query<Device>(
      `select user_id, subscription from public.morsk_push_subscriptions
        where user_id = any ($1::uuid[])`,
      [[...new Set(timers.map(({ user_id }) => user_id))]],
    );
    for (const timer of timers) {
      const name = nameOf(timer);
      const own = devices.filter(({ user_id }) => user_id === timer.user_id);
      const ringing = this.#ring(timer, own).catch((error) => {
        logFault('A cooking alarm failed:', error);
        return false;
      });
      this.#ringing.set(name, ringing);
      void ringing.then(async (done) => {
        if (!done) await pause(RETRY);
        this.#ringing.delete(name);
        if (!done) this.wake();
      });
    }
  }

  /** Answers false when it has to be tried again. */
  async #ring({ user_id, timer_id, title, body, due }: Timer, devices: Device[]): Promise<boolean> {
    const message = { type: 'cooking-timer', timerId: timer_id, title, body };
    const outcomes = await Promise.all(
      devices.map(({ subscription }) => this.#send(user_id, subscription, message)),
    );
    if (outcomes.includes('failed') && !outcomes.includes('sent')) return false;
    // Set anew meanwhile, it has another time and stays.
    await this.#query(
      `delete from public.morsk_timer_pushes
        where user_id = $1 and timer_id = $2 and due_at = $3::timestamptz`,
      [user_id, timer_id, due],
    );
    return true;
  }

  async remind(today: string): Promise<void> {
    let after = '00000000-0000-0000-0000-000000000000';
    while (!this.#stopped) {
      const { rows } = await this.#query<{ account: string; devices: PushSubscription[] }>(
        'select * from public.morsk_weekly_reminders($1::date, $2::uuid)',
        [today, after],
      );
      if (rows.length === 0) return;
      after = rows.at(-1)!.account;
      const devices = rows.flatMap((row) => row.devices);
      const outcomes = await Promise.all(
        devices.map((device) => this.#send('', device, { type: 'weekly-check-in' })),
      );
      const reached = devices.filter((_, index) => outcomes[index] === 'sent');
      await this.#query(
        'update public.morsk_push_subscriptions set reminded_on = $2::date where endpoint = any ($1)',
        [reached.map(({ endpoint }) => endpoint), today],
      );
    }
  }

  #send(account: string, device: PushSubscription, message: object): Promise<Outcome> {
    return this.#turns.take(account, () => this.#deliver(device, message));
  }

  async #deliver(device: PushSubscription, message: object): Promise<Outcome> {
    if (this.#stopped) return 'failed';
    const { vapid, contact, pushService } = this.settings;
    try {
      const address = new URL(device.endpoint);
      if (!pushService && !isPublic(address)) return 'gone';
      const { headers, body } = webPush.generateRequestDetails(device, JSON.stringify(message), {
        vapidDetails: { subject: contact, ...vapid },
        TTL: 600,
        urgency: 'high',
      });
      const status = await (pushService
        ? post(new URL(address.pathname, pushService), { headers }, body)
        : post(address, { headers, lookup }, body));
      if (status >= 200 && status < 300) return 'sent';
      if (status !== 404 && status !== 410) return 'failed';
    } catch {
      return 'failed';
    }
    await this.#query('delete from public.morsk_push_subscriptions where endpoint = $1', [
      device.endpoint,
    ]);
    return 'gone';
  }
}

/** Answers the status. What else a device of somebody's own making says, without end, is not read. */
const post = (address: URL, options: https.RequestOptions, body: Buffer): Promise<number> =>
  new Promise((answered, failed) => {
    const { request } = address.protocol === 'https:' ? https : http;
    const signal = AbortSignal.timeout(10_000);
    const sending = request(address, { ...options, method: 'POST', signal }, (response) => {
      answered(response.statusCode!);
      response.destroy();
    });
    sending
      .on('information', () => sending.destroy())
      .on('error', failed)
      .end(body);
  });

/** This machine and those around it, which a public name may lead to as well. */
const around = new BlockList();
for (const network of [
  ...['0.0.0.0/8', '10.0.0.0/8', '100.64.0.0/10', '127.0.0.0/8', '169.254.0.0/16'],
  ...['172.16.0.0/12', '192.168.0.0/16', '::/127', 'fc00::/7', 'fe80::/10'],
]) {
  const [start = '', length] = network.split('/');
  around.addSubnet(start, Number(length), isIPv6(start) ? 'ipv6' : 'ipv4');
}

async function ask(how: 'resolve4' | 'resolve6', name: string): Promise<string[]> {
  // A new one each time: it never learns that this machine has another name server since.
  const names = new Resolver({ timeout: 2000, tries: 2 });
  for (let left = names.getServers(); ; names.setServers(left))
    try {
      return await names[how](name);
    } catch (error) {
      // One that refuses ends the row: then those after it are asked.
      left = left.slice(1);
      if (!left[0] || !/REFUSED|SERVFAIL|NOTIMP/.test((error as NodeJS.ErrnoException).code!))
        return [];
    }
}

/**
 * The system looks up a few names at a time for this whole process: some that nobody tells would hold up
 * every other message, and the products too.
 */
const lookup: LookupFunction = async (name, { all }, found) => {
  const [old, recent] = await Promise.all([ask('resolve4', name), ask('resolve6', name)]);
  const addresses = [
    ...old.map((address) => ({ address, family: 4 })),
    ...recent.map((address) => ({ address, family: 6 })),
  ].filter(({ address, family }) => !around.check(address, `ipv${family === 6 ? 6 : 4}`));
  if (!addresses[0]) found(new Error(`No public address of ${name}`), '');
  else if (all) found(null, addresses);
  else found(null, addresses[0].address, addresses[0].family);
};

/** The address comes from a browser; it must not make this server call machines around it. */
const isPublic = ({ protocol, hostname }: URL): boolean =>
  protocol === 'https:' &&
  /^([a-z0-9-]+\.)+[a-z]{2,}$/.test(hostname) &&
  !/\.(local|internal|lan|home|localhost)$/.test(hostname);
