// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TavoControls } from '../../kit/controls';
import { setDialogContext } from '../../kit/dialog';
import { TrainingCore } from '../../logbook';
import { MorskCloud } from '../client';
import { TavoPrivacy } from './privacy';
import { TavoPrivacyCore } from './privacy-core';

const HOUR = 3_600_000;
const { VERSION } = TavoPrivacyCore;
/**
 * The `network` mark is what lets `prepare` fall back on the stored choice. An error without it is
 * thrown on.
 */
const offline = Object.assign(new Error('offline'), { network: true });

// The clock stands still, so an age in hours is exact to the millisecond.
beforeEach(() => {
  vi.useFakeTimers();
  localStorage.clear();
  vi.spyOn(MorskCloud, 'user').mockReturnValue({ id: 'anna', email: 'anna@example.org' });
});
afterEach(() => {
  // The decision lives in the module and would otherwise carry over into the next test.
  TavoPrivacy.reset();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

// A stored choice opens an account for 24 hours: 23 is within, 25 is past, and -1 gives a negative
// age, which is refused too. A stored `pending` is no choice, and a failure that carries a status
// instead of `network` doesn't even look at the store.
test.each<[string, string, hours: number, Error, enters: boolean]>([
  ['granted', VERSION, 23, offline, true],
  ['withdrawn', VERSION, 23, offline, true],
  ['granted', VERSION, 25, offline, false],
  ['granted', VERSION, -1, offline, false],
  ['pending', VERSION, 1, offline, false],
  ['granted', 'an older text', 1, offline, false],
  ['granted', VERSION, 1, Object.assign(new Error(), { status: 500 }), false],
])('%s for %s, heard %i hours ago', async (status, version, hours, failure, enters) => {
  const record = { value: { status, version }, checkedAt: Date.now() - hours * HOUR };
  localStorage.setItem('tavomi-privacy-anna', JSON.stringify(record));
  vi.spyOn(MorskCloud, 'privacy').mockRejectedValue(failure);
  const entered = TavoPrivacy.prepare('anna');
  if (enters) expect(await entered).toEqual(record.value);
  else await expect(entered).rejects.toBe(failure);
  // After a failed entry there is no decision, so even a stored `withdrawn` would restrict
  // nothing.
  expect(TavoPrivacy.restricted()).toBe(enters && status === 'withdrawn');
  // Only the server's own answer starts the day anew.
  expect(JSON.parse(localStorage.getItem('tavomi-privacy-anna')!)).toEqual(record);
});

test('an answer of the server is kept for a start without a connection', async () => {
  const receipt = { status: 'granted', version: VERSION };
  const ask = vi.spyOn(MorskCloud, 'privacy').mockResolvedValue(receipt);
  await TavoPrivacy.prepare('anna');
  ask.mockRejectedValue(offline);
  // The record is now 23 hours old, one hour short of its end.
  vi.advanceTimersByTime(23 * HOUR);
  expect(await TavoPrivacy.prepare('anna')).toEqual(receipt);
  // The key holds the account, so what was stored for one says nothing about another and the
  // failure comes through.
  await expect(TavoPrivacy.prepare('ben')).rejects.toBe(offline);
});

/** What another window of this device heard, so many hours ago. */
function hear(status: string, hours = 0): void {
  const record = { value: { status, version: VERSION }, checkedAt: Date.now() - hours * HOUR };
  localStorage.setItem('tavomi-privacy-anna', JSON.stringify(record));
}

// `hear` gets the status alone, so its record is zero hours old. In that case the store says
// `granted` before this window has asked.
test.each([
  ['on another device', () => {}],
  ['in another window', hear],
])('consent that was given again %s shows at once', async (_, before) => {
  const refresh = vi.fn();
  // `keep` uses no other hook than `refresh`, so the rest can stay out.
  TavoPrivacy.configure({ refresh } as never);
  const ask = vi.spyOn(MorskCloud, 'privacy');
  // `drawn` is the running total of calls. The first answer has nothing before it, the second
  // follows `withdrawn` and redraws, and the third follows `granted` and adds none.
  for (const [status, drawn] of [
    ['withdrawn', 0],
    ['granted', 1],
    ['granted', 1],
  ] as const) {
    before(status);
    ask.mockResolvedValue({ status, version: VERSION });
    await TavoPrivacy.prepare('anna');
    expect(refresh).toHaveBeenCalledTimes(drawn);
  }
});

// A clock that was set back makes what was heard lie ahead.
test.each([0, 25, -2])(
  'a choice of %i hours ago in another window counts here too',
  async (hours) => {
    const ask = vi.spyOn(MorskCloud, 'privacy');
    ask.mockResolvedValue({ status: 'withdrawn', version: VERSION });
    await TavoPrivacy.prepare('anna');
    expect(TavoPrivacy.restricted()).toBe(true);
    // The account is open here, so the age of the record doesn't matter and `granted` lifts the
    // restriction even at 25 hours.
    hear('granted', hours);
    expect(TavoPrivacy.restricted()).toBe(false);

    ask.mockResolvedValue({ status: 'granted', version: VERSION });
    await TavoPrivacy.prepare('anna');
    hear('withdrawn', hours);
    // Without a connection `prepare` takes the stored `withdrawn` over the `granted` it held
    // itself, again at whatever age.
    ask.mockRejectedValue(offline);
    await TavoPrivacy.prepare('anna');
    expect(TavoPrivacy.restricted()).toBe(true);
  },
);

test('a device without room keeps no consent that was withdrawn', async () => {
  vi.spyOn(MorskCloud, 'privacy').mockResolvedValue({ status: 'withdrawn', version: VERSION });
  // This has to come before `setItem` is made to fail, because `hear` writes with it.
  hear('granted');
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('QuotaExceededError');
  });
  // `keep` removes the old record before it writes. If it didn't, the `granted` that stayed behind
  // would cancel the restriction.
  await TavoPrivacy.prepare('anna');
  expect(TavoPrivacy.restricted()).toBe(true);
});

test('a late failure for an account that left restricts nobody else', async () => {
  const value = { status: 'withdrawn', version: VERSION };
  localStorage.setItem('tavomi-privacy-anna', JSON.stringify({ value, checkedAt: Date.now() }));
  // The account changes while the request is under way. `prepare` still answers with the stored
  // choice, but doesn't make it the decision of the page.
  vi.spyOn(MorskCloud, 'privacy').mockImplementation(async () => {
    vi.spyOn(MorskCloud, 'user').mockReturnValue({ id: 'ben', email: 'ben@example.org' });
    throw offline;
  });
  await TavoPrivacy.prepare('anna');
  expect(TavoPrivacy.restricted()).toBe(false);
});

test('consent is not withdrawn under a sync that began while the question was open', async () => {
  let syncing = false;
  setDialogContext({ account: () => 'anna', isOn: () => true });
  TavoPrivacy.configure({
    identity: () => 'anna',
    read: TrainingCore.fresh,
    // Read anew at each call, so it turns true in the middle of the withdrawal.
    locked: () => syncing,
    refresh: () => {},
    resetHealth: async () => {},
    clear: async () => {},
  });
  vi.spyOn(MorskCloud, 'privacy').mockResolvedValue({ status: 'granted', version: VERSION });
  const choose = vi.spyOn(MorskCloud, 'setPrivacy').mockRejectedValue(offline);
  // The sync begins before the answer is given, so a check made only before the question would
  // miss it.
  vi.spyOn(TavoControls, 'confirm').mockImplementation(async () => {
    syncing = true;
    return true;
  });
  await TavoPrivacy.prepare('anna');
  await TavoPrivacy.open();
  document.querySelector<HTMLButtonElement>('[name=withdraw]')!.click();
  await vi.waitFor(() =>
    expect(document.querySelector('[role=alert]')!.textContent).toContain('Niet afgerond.'),
  );
  // The message only says that it wasn't finished. This shows that the withdrawal was never sent.
  expect(choose).not.toHaveBeenCalled();
});
