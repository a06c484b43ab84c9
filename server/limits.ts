import { setTimeout } from 'node:timers/promises';
import { Refusal } from './http';

/** Ends early when `over` does, and keeps no process from ending. */
export const pause = (milliseconds: number, over?: AbortSignal): Promise<void> =>
  setTimeout(milliseconds, undefined, { ref: false, ...(over && { signal: over }) }).catch(
    () => {},
  );

/** Who would use more keys at once than this has its oldest ones forgotten. */
const MOST_KEYS = 10_000;

/** Keeps it as the newest, and no more than memory is meant for. */
export function remember<T>(known: Map<string, T>, key: string, value: T): void {
  known.delete(key);
  known.set(key, value);
  if (known.size > MOST_KEYS) known.delete(known.keys().next().value!);
}

/** How much each key may take within a moving stretch of time. */
export class Limiter {
  readonly #taken = new Map<string, { at: number; amount: number }[]>();

  constructor(
    readonly most: number,
    readonly withinMs: number,
  ) {}

  #recent(key: string) {
    const from = Date.now() - this.withinMs;
    return (this.#taken.get(key) ?? []).filter(({ at }) => at > from);
  }

  /** What counts for this key now. */
  taken(key: string): number {
    return this.#recent(key).reduce((sum, { amount }) => sum + amount, 0);
  }

  /** True when so much more is allowed; it then counts until `forgive`. */
  take(key: string, amount = 1): boolean {
    if (this.taken(key) + amount > this.most) return false;
    remember(this.#taken, key, [...this.#recent(key), { at: Date.now(), amount }]);
    return true;
  }

  forgive(key: string): void {
    this.#taken.get(key)?.pop();
  }
}

/** Whoever asked and left still stands in the row. */
const MOST_WAITING = 5000;

/** So many at once for each key; the others wait. */
export class Turns<Key = string> {
  readonly #lanes = new Map<Key, { busy: number; waiting: (() => void)[]; last?: boolean }>();

  constructor(
    readonly atOnce: number,
    /** Who came last goes first, then who came first: no crowd before or after somebody holds them up. */
    readonly latestFirst = false,
  ) {}

  async take<T>(key: Key, work: () => Promise<T>): Promise<T> {
    const lane = this.#lanes.get(key) ?? { busy: 0, waiting: [] };
    this.#lanes.set(key, lane);
    if (lane.busy < this.atOnce) lane.busy += 1;
    else if (lane.waiting.length < MOST_WAITING)
      await new Promise<void>((turn) => lane.waiting.push(turn));
    else throw new Refusal(429, 'over_request_rate_limit');
    try {
      return await work();
    } finally {
      lane.last = this.latestFirst && !lane.last;
      const next = lane.last ? lane.waiting.pop() : lane.waiting.shift();
      if (next) next();
      else {
        lane.busy -= 1;
        if (lane.busy === 0) this.#lanes.delete(key);
      }
    }
  }
}
