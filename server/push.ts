import webPush, { type PushSubscription } from 'web-push';
import type { Database } from './database';
import { logFault } from './http';

export interface PushSettings {
  vapid: { publicKey: string; privateKey: string };
  /** Address at which push services can reach whoever runs this server. */
  contact: string;
  /** Stands in for every push service; only for trying things out on one machine. */
  pushService?: string | undefined;
}

const LONGEST_SLEEP = 60_000;
const RETRY = 15_000;
/** The hour, in UTC, of the daily look for accounts without a recent weigh-in. */
const REMINDER_HOUR = 9;

type Outcome = 'sent' | 'gone' | 'failed';

/** Sends cooking timers when they are due, and once a day the reminder to weigh in. */
export class Pusher {
  #timer: ReturnType<typeof setTimeout> | undefined;
  #round: Promise<void> | undefined;
  #again = false;
  #stopped = false;
  #remindedOn = '';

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
  }

  async #work(): Promise<number> {
    const today = new Date().toISOString().slice(0, 10);
    if (this.#remindedOn !== today && new Date().getUTCHours() >= REMINDER_HOUR) {
      await this.remind(today);
      await this.database.query('select public.morsk_forget_old_events()');
      this.#remindedOn = today;
    }
    const retry = await this.#ring();
    const { rows } = await this.database.query<{ wait: number | null }>(
      `select extract(epoch from min(due_at) - now())::float * 1000 as wait
        from public.morsk_timer_pushes where due_at > now()`,
    );
    return Math.min(retry ? RETRY : LONGEST_SLEEP, Math.max(0, rows[0]?.wait ?? LONGEST_SLEEP));
  }

  /** Answers whether something is left to try again. */
  async #ring(): Promise<boolean> {
    // A cooking alarm that comes much too late only startles.
    await this.database.query(
      "delete from public.morsk_timer_pushes where due_at < now() - interval '10 minutes'",
    );
    const { rows } = await this.database.query<{
      user_id: string;
      timer_id: string;
      title: string;
      body: string;
      due: string;
      devices: PushSubscription[];
    }>(
      `select user_id, timer_id, title, body, due_at::text as due,
          array(select subscription from public.morsk_push_subscriptions device
            where device.user_id = timer.user_id) as devices
        from public.morsk_timer_pushes timer where due_at <= now()`,
    );
    const done = await Promise.all(
      rows.map(async ({ user_id, timer_id, title, body, due, devices }) => {
        const message = { type: 'cooking-timer', timerId: timer_id, title, body };
        const outcomes = await Promise.all(devices.map((device) => this.#send(device, message)));
        if (outcomes.includes('failed') && !outcomes.includes('sent')) return false;
        // Set anew meanwhile, it has another time and stays.
        await this.database.query(
          `delete from public.morsk_timer_pushes
            where user_id = $1 and timer_id = $2 and due_at = $3::timestamptz`,
          [user_id, timer_id, due],
        );
        return true;
      }),
    );
    return done.includes(false);
  }

  async remind(today: string): Promise<void> {
    const { rows } = await this.database.query<{
      endpoint: string;
      subscription: PushSubscription;
    }>('select * from public.morsk_weekly_reminders($1::date)', [today]);
    await Promise.all(
      rows.map(async ({ endpoint, subscription }) => {
        if ((await this.#send(subscription, { type: 'weekly-check-in' })) !== 'sent') return;
        await this.database.query(
          'update public.morsk_push_subscriptions set reminded_on = $2::date where endpoint = $1',
          [endpoint, today],
        );
      }),
    );
  }

  async #send(device: PushSubscription, message: object): Promise<Outcome> {
    const { vapid, contact, pushService } = this.settings;
    try {
      const address = new URL(device.endpoint);
      if (!pushService && !isPublic(address)) return 'gone';
      const { headers, body } = webPush.generateRequestDetails(device, JSON.stringify(message), {
        vapidDetails: { subject: contact, ...vapid },
        TTL: 600,
        urgency: 'high',
      });
      const response = await fetch(pushService ? new URL(address.pathname, pushService) : address, {
        method: 'POST',
        headers: headers as Record<string, string>,
        body: new Uint8Array(body),
        redirect: 'error',
        signal: AbortSignal.timeout(10_000),
      });
      if (response.ok) return 'sent';
      if (response.status !== 404 && response.status !== 410) return 'failed';
    } catch {
      return 'failed';
    }
    await this.database.query('delete from public.morsk_push_subscriptions where endpoint = $1', [
      device.endpoint,
    ]);
    return 'gone';
  }
}

/** The address comes from a browser; it must not make this server call machines around it. */
const isPublic = ({ protocol, hostname }: URL): boolean =>
  protocol === 'https:' &&
  /^([a-z0-9-]+\.)+[a-z]{2,}$/.test(hostname) &&
  !/\.(local|internal|lan|home|localhost)$/.test(hostname);
