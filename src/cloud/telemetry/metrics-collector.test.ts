// @vitest-environment happy-dom
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { MorskCloud } from '../client';
import { TavoMetricsCollector } from './metrics-collector';

/**
 * The signed-in account as the collector's identity hook reports it; reassigning it simulates a
 * switch of account in the middle of a request.
 */
let account: string | undefined;
const granted = { granted: true };
/**
 * Screens are listed by their view and other events by their name, so one list shows the order of
 * a mixed queue.
 */
const names = () => TavoMetricsCollector.queued().map(({ event, props }) => props.view ?? event);

beforeAll(() => {
  // The fake timers have to be in place before configure, which starts the sending interval;
  // otherwise advancing the clock would not trigger it.
  vi.useFakeTimers();
  TavoMetricsCollector.configure({ identity: () => account });
});
afterAll(() => vi.useRealTimers());

beforeEach(async () => {
  account = 'anna';
  vi.spyOn(MorskCloud, 'metricsConsent').mockResolvedValue(granted);
  vi.spyOn(MorskCloud, 'trackEvents').mockResolvedValue(1);
  await TavoMetricsCollector.prepare('anna');
});
afterEach(() => {
  // The collector's state lives in its module and is shared by these tests, so consent, queue and
  // running send are dropped after each one.
  TavoMetricsCollector.reset();
  vi.restoreAllMocks();
});

test('nothing is collected without consent', async () => {
  // Consent needs the boolean true: the text 'true', an absent field and an absent receipt all
  // count as a refusal.
  for (const receipt of [{ granted: 'true' }, {}, undefined]) {
    vi.mocked(MorskCloud.metricsConsent).mockResolvedValue(receipt);
    expect(await TavoMetricsCollector.prepare('anna')).toBe(false);
    expect(TavoMetricsCollector.track('water_added')).toBe(false);
  }
  vi.mocked(MorskCloud.metricsConsent).mockRejectedValue(new Error());
  expect(await TavoMetricsCollector.prepare('anna')).toBe(false);
  expect(TavoMetricsCollector.pending()).toBe(0);
});

test('a late answer for an earlier account switches nothing on', async () => {
  const late = TavoMetricsCollector.prepare('anna');
  // prepare has already asked for anna but is still waiting, so its answer meets another account
  // and is discarded.
  account = 'ben';
  expect(await late).toBe(false);
  const outdated = TavoMetricsCollector.prepare('ben');
  // Here the account still matches; it is the generation raised by reset that makes the answer
  // outdated.
  TavoMetricsCollector.reset();
  expect(await outdated).toBe(false);
  expect(TavoMetricsCollector.enabled()).toBe(false);
});

test('an opening and a screen count once, until something came between', () => {
  for (const view of ['a', 'a', 'b', 'a']) TavoMetricsCollector.track('view', { view });
  expect(TavoMetricsCollector.track('app_open')).toBe(true);
  expect(TavoMetricsCollector.track('app_open')).toBe(false);
  expect(names()).toEqual(['a', 'b', 'a', 'app_open']);

  const show = (visibility: string) => {
    Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  };
  // A send that never settles keeps the queue empty after the first hiding and makes later flushes
  // return at once, so the new opening stays visible in the queue.
  vi.mocked(MorskCloud.trackEvents).mockReturnValue(new Promise(() => {}));
  show('hidden');
  vi.advanceTimersByTime(30 * 60_000);
  show('visible');
  expect(names()).toEqual([]);
  show('hidden');
  // Exactly thirty minutes away is not yet a long absence; one millisecond more is.
  vi.advanceTimersByTime(30 * 60_000 + 1);
  show('visible');
  expect(names()).toEqual(['app_open']);
});

test('twenty events go at once; what fails waits in front for the next half minute', async () => {
  const send = vi.mocked(MorskCloud.trackEvents);
  send.mockRejectedValueOnce(new Error());
  for (let count = 0; count < 20; count++) TavoMetricsCollector.track('water_added');
  expect(send).toHaveBeenCalledTimes(1);
  TavoMetricsCollector.track('weight_logged');
  // Lets the rejection be handled: the twenty failed events return in front of the one tracked
  // meanwhile, giving 21.
  await vi.advanceTimersByTimeAsync(0);
  expect(names()).toHaveLength(21);
  expect(names().at(-1)).toBe('weight_logged');
  await vi.advanceTimersByTimeAsync(30_000);
  expect(send.mock.calls[1]![0]).toHaveLength(21);
  expect(TavoMetricsCollector.pending()).toBe(0);
});

test('a choice empties the queue, also of what is on its way', async () => {
  const choice = vi.spyOn(MorskCloud, 'setMetricsConsent').mockResolvedValue(granted);
  let fail = (_: Error) => {};
  vi.mocked(MorskCloud.trackEvents).mockReturnValue(
    new Promise((_, reject) => {
      fail = reject;
    }),
  );
  TavoMetricsCollector.track('water_added');
  const sending = TavoMetricsCollector.flush();
  const first = TavoMetricsCollector.setOptOut(false);
  expect(await TavoMetricsCollector.setOptOut(true)).toBe(false);
  expect(await first).toBe(true);
  // The send fails only after the choice has raised the generation, so its events must not come
  // back into the queue.
  fail(new Error());
  await sending;
  expect(TavoMetricsCollector.pending()).toBe(0);
  expect(choice).toHaveBeenCalledTimes(1);

  vi.mocked(MorskCloud.trackEvents).mockResolvedValue(1);
  TavoMetricsCollector.track('water_added');
  expect(await TavoMetricsCollector.flush()).toBe(true);
  // The server refuses although consent was requested, so the choice fails and collection stays
  // off.
  choice.mockResolvedValue({ granted: false });
  await expect(TavoMetricsCollector.setOptOut(false)).rejects.toThrow('metrics_choice_failed');
  expect(TavoMetricsCollector.optedOut()).toBe(true);
});
