import type { MetricsHooks } from './metrics-collector';
import type { EventName, Properties } from './metrics-core';

type Collector = typeof import('./metrics-collector')['TavoMetricsCollector'];

let hooks: MetricsHooks | undefined;
let collector: Collector | undefined;

/**
 * The collector comes as files of its own, which a start without a connection or a blocker may lack:
 * nothing is counted then.
 */
async function load(): Promise<Collector | undefined> {
  try {
    const { TavoMetricsCollector } = await import('./metrics-collector');
    if (hooks) TavoMetricsCollector.configure(hooks);
    collector = TavoMetricsCollector;
  } catch {
    // The next question tries again.
  }
  return collector;
}

/** Optional usage statistics: off until the server says that the account has agreed. */
export const TavoMetrics = {
  configure(given: MetricsHooks): void {
    hooks = given;
    collector?.configure(given);
  },

  /** Asks whether the account agreed; nothing is collected before the answer. */
  async prepare(accountId: string): Promise<boolean> {
    return (await (collector ?? (await load()))?.prepare(accountId)) ?? false;
  },

  async setOptOut(optOut: boolean): Promise<boolean> {
    const ready = collector ?? (await load());
    if (!ready) throw new Error('metrics_choice_failed');
    return ready.setOptOut(optOut);
  },

  track: (event: EventName, properties?: Properties): boolean =>
    collector?.track(event, properties) ?? false,
  enabled: (): boolean => collector?.enabled() ?? false,
  optedOut: (): boolean => !TavoMetrics.enabled(),
  flush: async (): Promise<boolean> => collector?.flush() ?? false,
  reset: (): void => collector?.reset(),
};
