import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { createWriter } from '../cloud/client/changes';
import { callMadeUp } from '../cloud/client/made-up-cloud';
import { cloudFailure, TOO_LARGE } from '../cloud/client/request';
import type { CloudFailure, CloudLogbook } from '../cloud/client/types';
import type { ConsentReceipt } from '../cloud/consent/privacy-core';
import { storable } from '../device/digest';
import { TrainingCore } from '../logbook';
import { sampleLogbook } from '../logbook/sample';
import type { Logbook } from '../logbook/types';
import { chance } from '../training/plan/made-up-people';
import { accountKey, UnreadableRecord } from './record';
import { type ShellState, startState } from './state';
import { type Ahead, createSync, type Sync } from './sync';

const user = { id: 'ada', email: 'ada@example.nl' };
const key = accountKey(user.id);

const failure = (flags: Partial<CloudFailure>) => cloudFailure('Het lukte niet.', flags);
const offline = () => failure({ network: true });

/** So long after a change it is written to where a browser that is ended finds it again. */
const SECOND_COPY = 300;

/** The account's row in the cloud: a write counts only when it is based on the newest revision. */
class Cloud {
  row: CloudLogbook = { revision: 0 };
  writes: { at: number; expected: number }[] = [];

  reads = 0;

  read(): CloudLogbook {
    this.reads++;
    return structuredClone(this.row);
  }
  write(payload: Logbook, expected: number): number {
    this.writes.push({ at: Date.now(), expected });
    if (expected !== this.row.revision) throw failure({ conflict: true, code: '40001' });
    this.row = { payload: JSON.parse(storable(payload)), revision: expected + 1 };
    return this.row.revision;
  }
}

/** What a device keeps; it can be full. */
class Store {
  /** The tabs that hear of what another stored or could not store, a moment later. */
  listeners: Tab[] = [];
  delay = () => 5;
  /** Ends once what the browser had not written to the disk can be read. */
  complete = Promise.resolve();
  values = new Map<string, string>();
  full = false;
  getItem = (name: string) => this.values.get(name) ?? null;
  removeItem = (name: string) => void this.values.delete(name);
  setItem = (name: string, text: string) => {
    if (this.full) throw new Error('QuotaExceededError');
    this.values.set(name, text);
  };
}

/** One open page of the application, without a document. */
class Tab {
  shell: ShellState = startState();
  sync: Sync;
  /** What was entered in it. */
  entered: string[] = [];
  /** The procedures with which it saved. */
  called: string[] = [];
  messages: string[] = [];
  reports: string[] = [];
  drawn = 0;
  left = false;
  closed = false;
  wiped = false;
  consent: ConsentReceipt['status'] = 'granted';
  restricted = false;
  /** How long the question about consent takes. */
  asking = 0;
  /** How a call to the cloud travels: the default arrives at once and is answered. */
  travel: <T>(call: () => T) => Promise<T> = async (call) => call();

  constructor(
    readonly cloud: Cloud,
    readonly store = new Store(),
  ) {
    const write = createWriter((procedure, parameters) => {
      this.called.push(procedure);
      return this.travel(() =>
        callMadeUp(procedure, parameters, cloud.row, (logbook, expected) =>
          cloud.write(logbook, expected),
        ),
      );
    });
    this.sync = createSync(this.shell, {
      storage: {
        get complete() {
          return store.complete;
        },
        getItem: store.getItem,
        removeItem: store.removeItem,
        setItem: (name, text) => {
          store.setItem(name, text);
          this.tell(text, true);
        },
      },
      cloud: {
        read: () => this.travel(() => cloud.read()),
        revision: () => this.travel(() => cloud.row.revision),
        write,
      },
      consent: {
        ask: async () => this.receipt(),
        prepare: async (_, __, asked) => {
          if (this.asking) await new Promise((later) => setTimeout(later, this.asking));
          const receipt = (await asked) ?? this.receipt();
          this.restricted = receipt.status === 'withdrawn';
          return receipt;
        },
        restricted: () => this.restricted,
      },
      showStatus: () => {},
      draw: () => void this.drawn++,
      notify: (message) => void this.messages.push(message),
      report: (_, error) => void this.reports.push((error as Error).message),
      pauseTraining: () => {},
      wipe: async () => {
        await this.travel(() => {}).catch(() => {});
        this.wiped = true;
        store.removeItem(key);
      },
      leave: () => {
        this.left = true;
      },
      changed(logbook, change) {
        const next = structuredClone(logbook);
        change(next);
        return TrainingCore.validate(next);
      },
      tell: (_, text) => this.tell(text, false),
    });
  }

  tell(text: string, isStored: boolean): void {
    for (const tab of this.store.listeners)
      if (tab !== this)
        setTimeout(() => tab.shell.user && tab.sync.follow(text, isStored), this.store.delay());
  }

  receipt = (): ConsentReceipt => ({
    version: 'health-logbook-2026-09-10',
    status: this.consent,
  });

  /** As after a reload: the first questions leave while the session is still being checked. */
  async restore(): Promise<this> {
    const ahead = this.sync.lookAhead(user);
    await this.travel(() => {}).catch(() => {});
    return this.enter(await ahead);
  }

  async enter(ahead?: Ahead): Promise<this> {
    const opening = await this.sync.open(user, () => !this.closed, ahead);
    if (this.closed) return this;
    this.sync.adopt(user, opening!);
    if (!opening!.kept) this.sync.cache();
    if (this.shell.dirty && !this.shell.conflict) void this.sync.sync();
    return this;
  }

  /** Makes a change and saves, as every feature does. */
  change(change: (next: Logbook) => void): void {
    this.shell.state = structuredClone(this.shell.state);
    change(this.shell.state);
    this.sync.save([change]);
  }

  add(entry: string): void {
    this.entered.push(entry);
    this.change((next) => void next.recipeFavorites.push(entry));
  }

  close(): void {
    this.closed = true;
    clearTimeout(this.shell.syncTimeout);
    this.shell.user = undefined;
    this.shell.key = 'closed';
  }
}

/** Calls take two seconds to reach the cloud, which may refuse them. */
const arrivesLate =
  (refused = false): Tab['travel'] =>
  async (call) => {
    await new Promise((later) => setTimeout(later, 2000));
    if (refused) throw failure({ authentication: true, status: 401 });
    return call();
  };

const stored = (store: Store) => JSON.parse(store.getItem(key) ?? 'null');
const entries = (logbook: unknown): string[] =>
  (logbook as Logbook | undefined)?.recipeFavorites ?? [];
const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'], now: 1_790_000_000_000 });
});
afterEach(() => {
  vi.clearAllTimers();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

describe('saving', () => {
  it('writes to the device at once and to the cloud once, 900 ms after the last change', async () => {
    const tab = await new Tab(new Cloud()).enter();
    const start = Date.now();
    tab.add('soep');
    expect(stored(tab.store)).toMatchObject({ dirty: true, revision: 0 });
    await wait(500);
    tab.add('salade');
    await wait(10_000);
    expect(tab.cloud.writes).toEqual([{ at: start + 1400, expected: 0 }]);
    expect(stored(tab.store)).toEqual({
      data: tab.shell.state,
      revision: 1,
      dirty: false,
      edit: tab.shell.edit,
      seen: tab.shell.seen,
    });
  });

  it('waits longer after each failure, and new input does not shorten that', async () => {
    const tab = await new Tab(new Cloud()).enter();
    const attempts: number[] = [];
    tab.travel = async () => {
      attempts.push(Date.now());
      throw failure({ status: 500 });
    };
    tab.add('soep');
    await wait(1_500_000);
    const waits = attempts.slice(1).map((at, index) => (at - attempts[index]!) / 1000);
    expect(waits.slice(0, 9)).toEqual([3, 6, 12, 24, 48, 96, 192, 300, 300]);
    const count = attempts.length;
    tab.add('salade');
    await wait(5000);
    expect(attempts.length).toBe(count);
  });

  it('waits for no clock that was set back', async () => {
    const tab = await new Tab(new Cloud()).enter();
    const { travel } = tab;
    tab.travel = () => Promise.reject(offline());
    tab.add('soep');
    await wait(1000);
    tab.travel = travel;
    vi.setSystemTime(Date.now() - 86_400_000);
    tab.add('salade');
    await wait(10_000);
    expect(entries(tab.cloud.row.payload)).toEqual(['soep', 'salade']);
  });

  it('sends what was saved while a write or a slow refresh was under way', async () => {
    const tab = await new Tab(new Cloud()).enter();
    tab.travel = async (call) => {
      await new Promise((later) => setTimeout(later, 4000));
      return call();
    };
    tab.add('during-nothing');
    await wait(1000);
    tab.add('during-the-write');
    await wait(10_000);
    expect(entries(tab.cloud.row.payload)).toEqual(['during-nothing', 'during-the-write']);
    void tab.sync.refreshCloud();
    await wait(100);
    tab.add('during-the-refresh');
    await wait(12_000);
    expect(entries(tab.cloud.row.payload)).toContain('during-the-refresh');
    expect(tab.messages).toEqual([]);
  });

  it('fetches the logbook only when the cloud holds another one', async () => {
    const cloud = new Cloud();
    const tab = await new Tab(cloud).enter();
    tab.add('here');
    await wait(1000);
    tab.close();
    cloud.reads = 0;
    const again = await new Tab(cloud, tab.store).enter();
    await again.sync.refreshCloud();
    expect([entries(again.shell.state), cloud.reads]).toEqual([['here'], 0]);

    const other = await new Tab(cloud).enter();
    other.add('there');
    await wait(1000);
    cloud.reads = 0;
    await again.sync.refreshCloud();
    expect([entries(again.shell.state), cloud.reads]).toEqual([['here', 'there'], 1]);
  });

  it('asks all its questions at once, so that a quick first entry comes after the news', async () => {
    const cloud = new Cloud();
    const phone = await new Tab(cloud).enter();
    phone.add('before');
    await wait(1000);
    const laptop = await new Tab(cloud).enter();
    phone.add('elsewhere');
    await wait(1000);
    laptop.asking = 500;
    laptop.travel = async (call) => {
      await new Promise((later) => setTimeout(later, 500));
      return call();
    };
    void laptop.sync.refreshCloud();
    await wait(1100);
    laptop.add('here');
    await wait(3000);
    expect(laptop.shell.conflict).toBe(false);
    expect(entries(cloud.row.payload)).toEqual(['before', 'elsewhere', 'here']);
  });

  it('goes on with unsent changes without fetching what they were based on', async () => {
    const cloud = new Cloud();
    const before = await new Tab(cloud).enter();
    before.add('soep');
    await wait(2000);
    before.add('salade');
    before.close();

    cloud.reads = 0;
    const after = await new Tab(cloud, before.store).enter();
    expect([after.shell.dirty, after.shell.conflict]).toEqual([true, false]);
    await wait(2000);
    expect([cloud.reads, entries(cloud.row.payload)]).toEqual([0, ['soep', 'salade']]);
  });

  it('says nothing about a lost connection and keeps everything on the device', async () => {
    const tab = await new Tab(new Cloud()).enter();
    tab.travel = () => Promise.reject(offline());
    for (let index = 0; index < 10; index++) {
      tab.add(`entry-${index}`);
      await wait(2000);
    }
    expect(tab.messages).toEqual([]);
    expect(entries(stored(tab.store).data)).toHaveLength(10);
    tab.travel = async (call) => call();
    await wait(300_000);
    expect(entries(tab.cloud.row.payload)).toHaveLength(10);
  });

  it('keeps on the device what did not fit there, once there is room again', async () => {
    const tab = await new Tab(new Cloud()).enter();
    tab.store.full = true;
    tab.add('soep');
    await wait(1000);
    expect(stored(tab.store)?.data.recipeFavorites ?? []).toEqual([]);
    tab.store.full = false;
    await tab.sync.refreshCloud();
    expect(stored(tab.store)).toEqual({
      data: tab.shell.state,
      revision: 1,
      dirty: false,
      edit: tab.shell.edit,
      seen: tab.shell.seen,
    });

    // Without a connection after a reload, it goes on from there and disagrees with nobody.
    tab.close();
    const again = new Tab(tab.cloud, tab.store);
    again.travel = () => Promise.reject(offline());
    await again.enter();
    again.add('salade');
    again.travel = async (call) => call();
    await wait(10_000);
    expect(again.shell.conflict).toBe(false);
    expect(entries(tab.cloud.row.payload)).toEqual(['soep', 'salade']);
  });

  it('tells once that the session ended, and nothing about a refresh that merely failed', async () => {
    const tab = await new Tab(new Cloud()).enter();
    tab.travel = () => Promise.reject(failure({ status: 503 }));
    await tab.sync.refreshCloud();
    expect(tab.messages).toEqual([]);
    tab.travel = () => Promise.reject(failure({ status: 401, authentication: true }));
    for (let minute = 0; minute < 3; minute++) await tab.sync.refreshCloud();
    expect(tab.messages).toHaveLength(1);
    expect(tab.shell.syncIssue).toBe('auth');
  });

  it.each([
    ['tells that a proxy takes less than the cloud', 'Opslaan lukt nu niet.', 1],
    ['leaves it to a line on the page that a logbook is too large', TOO_LARGE, 0],
  ])('%s', async (_, message, times) => {
    const tab = await new Tab(new Cloud()).enter();
    tab.travel = () => Promise.reject(cloudFailure(message, { status: 413 }));
    tab.add('soep');
    await wait(1000);
    expect(tab.messages).toEqual(Array(times).fill(message));
    expect(tab.shell.cloudMessage).toBe(message);
  });

  it('says that all is well again after a refresh that failed', async () => {
    const tab = await new Tab(new Cloud()).enter();
    tab.travel = () => Promise.reject(offline());
    await tab.sync.refreshCloud();
    expect(tab.shell.cloudMessage).toBe('Het lukte niet.');
    tab.travel = async (call) => call();
    await tab.sync.refreshCloud();
    expect(tab.shell.cloudMessage).toBe('Alles gesynchroniseerd.');
  });

  it('loads the cloud version after the request that runs, when the user asks for it', async () => {
    const tab = await new Tab(new Cloud()).enter();
    tab.travel = async (call) => {
      const answer = call();
      await new Promise((later) => setTimeout(later, 2000));
      return answer;
    };
    void tab.sync.refreshCloud();
    await wait(1000);
    tab.cloud.row = {
      payload: { ...TrainingCore.fresh(), recipeFavorites: ['there'] },
      revision: 1,
    };
    const loaded = tab.sync.refreshCloud(true);
    await wait(4000);
    await loaded;
    expect(tab.shell.cloudMessage).toBe('Cloudversie geladen.');
    expect(entries(tab.shell.state)).toEqual(['there']);
  });

  it.each([
    ['the revision that it goes on from', 1],
    ['no revision, as of a page in the place of the service', undefined],
    ['another text', 'ok'],
  ])('takes no answer for saved with %s, and waits as after any failure', async (_, answer) => {
    const tab = await new Tab(new Cloud()).enter();
    tab.add('salade');
    await wait(1000);
    const attempts: number[] = [];
    tab.cloud.write = () => {
      attempts.push(Date.now());
      return answer as number;
    };
    tab.add('soep');
    await wait(1000);
    expect(tab.reports).toEqual(['Ongeldige synchronisatiereactie.']);
    expect(tab.messages).toEqual([expect.stringContaining('Je invoer staat veilig')]);
    expect(tab.shell.cloudMessage).toBe(tab.messages[0]);
    expect(tab.shell).toMatchObject({ dirty: true, revision: 1 });
    await wait(50_000);
    const waits = attempts.slice(1).map((at, index) => (at - attempts[index]!) / 1000);
    expect(waits).toEqual([3, 6, 12, 24]);
  });
});

it('sends nothing that can not fit, says so, and goes on as soon as it fits', async () => {
  const cloud = new Cloud();
  const tab = await new Tab(cloud).enter();
  const runs = Array.from({ length: 930 }, (_, index) => ({
    id: `run${index}`,
    date: '2026-08-01',
    minutes: 20,
    notes: 'x'.repeat(2000),
    symptoms: false,
  }));
  tab.change((next) => void next.runs.push(...runs));
  await wait(600_000);
  tab.add('soep');
  await wait(600_000);
  const told = expect.stringContaining('te groot voor de cloud');
  expect([tab.called, tab.messages, tab.shell.cloudMessage]).toEqual([[], [], told]);
  tab.close();

  const again = await new Tab(cloud, tab.store).enter();
  await wait(600_000);
  expect([again.called, again.messages, again.shell.cloudMessage]).toEqual([[], [], told]);
  const beside = await new Tab(cloud, tab.store).enter();
  await wait(1000);
  expect(beside.shell.cloudMessage).toEqual(told);
  tab.store.listeners = [again, beside];
  again.change((next) => void next.runs.splice(0, 50));
  await wait(1000);
  expect(cloud.row.payload).toMatchObject({ recipeFavorites: ['soep'], runs: { length: 880 } });
  expect(again.shell.dirty).toBe(false);
  expect(beside.shell).toMatchObject({ dirty: false, cloudMessage: '' });
});

describe('two devices that disagree', () => {
  it('stops the one that was late, keeps its input and asks', async () => {
    const cloud = new Cloud();
    const [one, other] = [await new Tab(cloud).enter(), await new Tab(cloud).enter()];
    one.add('from-one');
    await wait(1000);
    other.add('from-the-other');
    await wait(1000);
    expect(other.shell).toMatchObject({ conflict: true, dirty: true });
    const { length } = cloud.writes;
    other.add('later');
    await wait(600_000);
    expect(cloud.writes).toHaveLength(length);
    expect(entries(stored(other.store).data)).toEqual(['from-the-other', 'later']);

    await other.sync.refreshCloud(true);
    expect(entries(other.shell.state)).toEqual(['from-one']);
    expect(other.shell).toMatchObject({ conflict: false, dirty: false });
  });

  it('loads no version over what was entered since the user chose that', async () => {
    const cloud = new Cloud();
    const tab = await new Tab(cloud).enter();
    tab.travel = arrivesLate();
    void tab.sync.refreshCloud();
    const loading = tab.sync.refreshCloud(true);
    await wait(1000);
    tab.add('meanwhile');
    await wait(20_000);
    await loading;
    expect(entries(tab.shell.state)).toEqual(['meanwhile']);
  });

  it('finds the disagreement again when the account is entered', async () => {
    const cloud = new Cloud();
    cloud.row = { payload: TrainingCore.fresh(), revision: 5 };
    const store = new Store();
    const data = { ...TrainingCore.fresh(), recipeFavorites: ['mine'] };
    store.setItem(key, JSON.stringify({ data, revision: 4, dirty: true }));
    const tab = await new Tab(cloud, store).enter();
    tab.add('more');
    await wait(60_000);
    expect(tab.shell.conflict).toBe(true);
    expect(cloud.writes).toEqual([]);
    expect(entries(stored(store).data)).toEqual(['mine', 'more']);
  });

  it('goes on from its own write when the answer to it got lost, but not over another', async () => {
    const cloud = new Cloud();
    const tab = await new Tab(cloud).enter();
    const { travel } = tab;
    const loseAnswer = async () => {
      tab.travel = async (call) => {
        call();
        throw offline();
      };
      await wait(1000);
      tab.travel = travel;
    };
    tab.add('sent');
    await loseAnswer();
    tab.add('after-that');
    await wait(10_000);
    expect(tab.shell).toMatchObject({ conflict: false, dirty: false, revision: 2 });
    expect(entries(cloud.row.payload)).toEqual(['sent', 'after-that']);

    tab.add('sent-again');
    await loseAnswer();
    const other = await new Tab(cloud).enter();
    other.add('from-the-other');
    await wait(10_000);
    // That the cloud once held this logbook doesn't tell who put it there.
    expect(tab.shell).toMatchObject({ conflict: true, dirty: true });
    expect(entries(cloud.row.payload)).toContain('from-the-other');
  });

  it('knows its own write again when the page closed before the answer came', async () => {
    const cloud = new Cloud();
    const tab = await new Tab(cloud).enter();
    // The cloud keeps half an emoji as another sign.
    const weights = [{ id: 'half \ud83c', date: '2026-09-01', kg: 70 }];
    tab.shell.state = { ...tab.shell.state, weights };
    tab.travel = async (call) => {
      call();
      throw offline();
    };
    tab.add('sent');
    await wait(1000);
    tab.add('after-that');
    tab.close();
    expect(cloud.row.revision).toBe(1);
    const next = await new Tab(cloud, tab.store).enter();
    await wait(1000);
    expect(next.shell).toMatchObject({ conflict: false, dirty: false, revision: 2 });
    expect(entries(cloud.row.payload)).toEqual(['sent', 'after-that']);
    // Only the first has to be a whole logbook: from the refusal on it knows what the cloud holds.
    expect(next.called).toEqual(['save_morsk_logbook', 'save_morsk_logbook_changes']);
  });
});

describe('after a browser was ended', () => {
  it('asks when going on from rescued entries gives up what another device sent', async () => {
    const cloud = new Cloud();
    const tab = await new Tab(cloud).enter();
    tab.add('before');
    await wait(1000);
    const ended = new Tab(cloud);
    ended.store.setItem(key, tab.store.getItem(key)!);
    ended.travel = () => Promise.reject(offline());
    await ended.enter();
    ended.add('rescued');
    ended.close();

    (await new Tab(cloud).enter()).add('elsewhere');
    await wait(1000);
    await tab.sync.refreshCloud();
    tab.add('here');
    await wait(1000);
    const older = tab.store.getItem(key)!;
    tab.sync.follow(ended.store.getItem(key)!, false);
    // A window that has yet to hear of the rescue still tells of the cloud's newest version.
    tab.sync.follow(older);
    await wait(10_000);
    expect(entries(tab.shell.state)).toEqual(['before', 'rescued', 'here']);
    expect(tab.shell.conflict).toBe(true);
    expect(entries(cloud.row.payload)).toEqual(['before', 'elsewhere', 'here']);
  });

  it('has what two windows entered at once, as soon as the second copy has anything of it', async () => {
    const one = await new Tab(new Cloud()).enter();
    const two = await new Tab(one.cloud, one.store).enter();
    one.store.listeners = [one, two];
    one.store.delay = () => 200;
    one.add('soep');
    two.add('salade');
    await wait(SECOND_COPY);
    expect(entries(stored(one.store).data).sort()).toEqual(['salade', 'soep']);
  });
});

describe('two tabs that write at once', () => {
  const slowly = async <T>(call: () => T): Promise<T> => {
    const answer = call();
    await new Promise((later) => setTimeout(later, 100));
    return answer;
  };

  it('keep what is entered in one while the other notes an answer of the cloud', async () => {
    const cloud = new Cloud();
    const one = await new Tab(cloud).enter();
    const two = await new Tab(cloud, one.store).enter();
    one.add('soep');
    two.sync.follow();
    one.travel = slowly;
    await wait(950);
    two.sync.follow();
    two.add('salade');
    await wait(100);
    expect(entries(stored(one.store).data)).toEqual(['soep']);
    two.sync.follow();
    one.sync.follow();
    await wait(10_000);
    for (const { shell } of [one, two]) {
      expect(entries(shell.state)).toEqual(['soep', 'salade']);
      expect(shell.conflict).toBe(false);
    }
    expect(entries(cloud.row.payload)).toEqual(['soep', 'salade']);
  });

  it('add to what the other just loaded from another device', async () => {
    const cloud = new Cloud();
    const one = await new Tab(cloud).enter();
    const two = await new Tab(cloud, one.store).enter();
    (await new Tab(cloud).enter()).add('elsewhere');
    await wait(1000);
    two.add('here');
    await one.sync.refreshCloud();
    expect(entries(stored(one.store).data)).toEqual(['elsewhere']);
    two.sync.follow();
    await wait(1000);
    expect(two.shell.conflict).toBe(false);
    expect(entries(cloud.row.payload)).toEqual(['elsewhere', 'here']);
  });

  it.each([
    ['make room where both together fill the logbook', 672, false],
    ['leave finished workouts as they are where there is room', 30, true],
  ])('%s', async (_, days, isKept) => {
    const cloud = new Cloud();
    const payload = TrainingCore.validate(sampleLogbook(days));
    cloud.row = { payload, revision: 1 };
    const one = await new Tab(cloud).enter();
    const two = await new Tab(cloud, one.store).enter();
    one.store.listeners = [one, two];
    const notes = 'x'.repeat(1900);
    const run = { date: '2026-08-01', minutes: 20, notes, symptoms: false };
    for (const [index, tab] of [one, two].entries())
      tab.change(
        ({ runs }) => void runs.push({ ...run, id: `${index}a` }, { ...run, id: `${index}b` }),
      );
    await wait(10_000);
    const sent = cloud.row.payload as Logbook;
    expect(sent.runs.map(({ id }) => id).sort()).toEqual([
      ...payload.runs.map(({ id }) => id).sort(),
      ...['0a', '0b', '1a', '1b'],
    ]);
    expect(JSON.stringify(sent.sessions) === JSON.stringify(payload.sessions)).toBe(isKept);
    for (const { shell } of [one, two])
      expect(shell).toMatchObject({ dirty: false, state: { runs: { length: sent.runs.length } } });
  });
});

describe('entering an account', () => {
  const record = (changes: object) => {
    const store = new Store();
    const data = { ...TrainingCore.fresh(), recipeFavorites: ['here'] };
    store.setItem(key, JSON.stringify({ data, revision: 0, dirty: false, ...changes }));
    return store;
  };

  it('keeps a clean copy while the cloud has none, so that a first choice is not lost', async () => {
    const tab = new Tab(new Cloud(), record({}));
    const opening = await tab.sync.open(user, () => true);
    expect(opening).toMatchObject({ brandNew: false, dirty: false, revision: 0 });
    expect(entries(opening?.data)).toEqual(['here']);
  });

  it('goes on from this device without a connection, and not at all without a copy', async () => {
    const tab = new Tab(new Cloud(), record({ revision: 3 }));
    tab.travel = () => Promise.reject(offline());
    await tab.enter();
    expect(entries(tab.shell.state)).toEqual(['here']);
    const empty = new Tab(new Cloud());
    empty.travel = tab.travel;
    await expect(empty.enter()).rejects.toMatchObject({ network: true });
  });

  it('waits four seconds for a silent connection, and hears the answer later', async () => {
    const cloud = new Cloud();
    const before = await new Tab(cloud).enter();
    before.add('here');
    await wait(1000);
    before.close();
    const other = await new Tab(cloud).enter();
    other.add('there');
    await wait(1000);

    const tab = new Tab(cloud, before.store);
    let answer = () => {};
    const answered = new Promise<void>((arrives) => {
      answer = arrives;
    });
    tab.travel = (call) => answered.then(call);
    const ahead = tab.sync.lookAhead(user);
    let isOpen = false;
    const opening = ahead
      .then((begun) => tab.enter(begun))
      .then(() => {
        isOpen = true;
      });
    await wait(3900);
    expect(isOpen).toBe(false);
    await wait(200);
    await opening;
    expect(entries(tab.shell.state)).toEqual(['here']);

    answer();
    await tab.sync.refreshCloud();
    expect(entries(tab.shell.state)).toEqual(['here', 'there']);
  });

  it('takes over what another tab stored while the session was being checked', async () => {
    const cloud = new Cloud();
    const store = record({ revision: 3 });
    cloud.row = { payload: stored(store).data, revision: 3 };
    const tab = new Tab(cloud, store);
    tab.travel = async (call) => {
      const answer = call();
      await new Promise((later) => setTimeout(later, 100));
      return answer;
    };
    const entering = tab.restore();
    await wait(50);
    const other = await new Tab(cloud, store).enter();
    other.add('there');
    await wait(2000);
    await entering;
    expect(entries(tab.shell.state)).toEqual(['here', 'there']);
    await wait(10_000);
    expect(entries(cloud.row.payload)).toEqual(['here', 'there']);
  });

  it.each([
    ['no JSON', '{"data":'],
    [
      'a negative revision',
      JSON.stringify({ data: TrainingCore.fresh(), revision: -1, dirty: true }),
    ],
    ['"dirty" as text', JSON.stringify({ data: TrainingCore.fresh(), revision: 1, dirty: 'true' })],
    ['no logbook', JSON.stringify({ data: { version: 2 }, revision: 1, dirty: true })],
  ])('sets an unreadable copy (%s) aside and uses the cloud', async (_, text) => {
    const cloud = new Cloud();
    const store = new Store();
    store.setItem(key, text);
    await expect(new Tab(cloud, store).enter()).rejects.toThrow(UnreadableRecord);
    expect(store.getItem(key)).toBe(text);

    cloud.row = { payload: { ...TrainingCore.fresh(), recipeFavorites: ['cloud'] }, revision: 2 };
    const tab = await new Tab(cloud, store).enter();
    expect(entries(tab.shell.state)).toEqual(['cloud']);
    expect([...store.values.values()]).toContain(text);
    expect(stored(store).revision).toBe(2);
  });

  it('drops a write whose account was left meanwhile', async () => {
    const cloud = new Cloud();
    const tab = await new Tab(cloud).enter();
    tab.travel = arrivesLate();
    tab.add('sent');
    await wait(1500);
    Object.assign(tab.shell, startState());
    await wait(5000);
    expect(tab.shell).toMatchObject({ revision: 0, dirty: false, busy: false });
    const again = await new Tab(cloud, tab.store).enter();
    await wait(1000);
    expect(again.shell).toMatchObject({ conflict: false, dirty: false, revision: 1 });
  });
});

describe('an answer that comes after the account was left', () => {
  const refresh = (tab: Tab) => void tab.sync.refreshCloud();

  it.each<[string, Partial<Tab>, (tab: Tab) => void]>([
    ['with another logbook', { travel: arrivesLate() }, refresh],
    ['that refuses to read', { travel: arrivesLate(true) }, refresh],
    ['that refuses to write', { travel: arrivesLate(true) }, (tab) => tab.add('ada')],
    ['that consent was withdrawn', { asking: 2000, consent: 'withdrawn' }, refresh],
  ])('%s changes nothing for who came next', async (_, answer, ask) => {
    const cloud = new Cloud();
    const tab = await new Tab(cloud).enter();
    cloud.row = { payload: { ...TrainingCore.fresh(), recipeFavorites: ['ada'] }, revision: 3 };
    Object.assign(tab, answer);
    ask(tab);
    await wait(1500);
    const state = { ...TrainingCore.fresh(), weights: [{ date: '2026-09-01', kg: 70 }] };
    const bob = { id: 'bob', email: 'bob@example.nl' };
    // Bob's logbook has seen as many changes as Ada's had.
    const { sequence } = tab.shell;
    const key = accountKey(bob.id);
    Object.assign(tab.shell, startState(), { user: bob, key, state, sequence });
    const { cloudMessage } = tab.shell;
    await wait(10_000);
    expect(tab.shell).toMatchObject({ user: bob, revision: 0, syncIssue: '', cloudMessage });
    expect(tab.shell.state).toBe(state);
    expect(tab.messages).toEqual([]);
    expect(tab.wiped).toBe(false);
  });
});

describe('consent', () => {
  const full = () => ({
    ...TrainingCore.fresh(),
    recipeFavorites: ['soep'],
    weights: [{ date: '2026-09-01', kg: 70 }],
  });

  it('leaves only recipes once it is withdrawn, even when the cloud cannot be read', async () => {
    const cloud = new Cloud();
    cloud.row = { payload: full(), revision: 3 };
    const tab = await new Tab(cloud).enter();
    expect(tab.shell.state.weights).toHaveLength(1);
    tab.consent = 'withdrawn';
    tab.travel = () => Promise.reject(offline());
    await tab.sync.refreshCloud();
    expect(tab.wiped).toBe(true);
    expect(tab.shell.state.weights).toEqual([]);
    expect(stored(tab.store).data.weights).toEqual([]);
    tab.travel = async (call) => call();
    cloud.row.revision = 4;
    await tab.sync.refreshCloud();
    expect(tab.shell).toMatchObject({
      revision: 4,
      state: { weights: [], recipeFavorites: ['soep'] },
    });
  });

  it('leaves only recipes in the other window too, while the connection is silent', async () => {
    const cloud = new Cloud();
    cloud.row = { payload: full(), revision: 3 };
    const one = await new Tab(cloud).enter();
    const two = await new Tab(cloud, one.store).enter();
    one.store.listeners = [one, two];
    for (const tab of [one, two]) tab.travel = () => new Promise(() => {});
    one.restricted = true;
    void one.sync.keepRecipes();
    await wait(1000);
    two.add('salade');
    await wait(1000);
    for (const logbook of [stored(one.store).data, one.shell.state, two.shell.state])
      expect(logbook).toMatchObject({ weights: [], recipeFavorites: ['soep', 'salade'] });
  });

  it('takes only recipes from a second copy that was written before the withdrawal', async () => {
    const cloud = new Cloud();
    cloud.row = { payload: full(), revision: 3 };
    const ended = await new Tab(cloud).enter();
    ended.travel = () => Promise.reject(offline());
    ended.add('salade');
    // The disk is one entry behind.
    const store = new Store();
    store.setItem(key, ended.store.getItem(key)!);
    ended.add('noten');
    ended.close();

    const tab = new Tab(cloud, store);
    tab.consent = 'withdrawn';
    await tab.enter();
    const missed = ended.store.getItem(key)!;
    store.setItem(key, missed);
    tab.sync.follow(missed);
    for (const logbook of [tab.shell.state, stored(store).data])
      expect(logbook).toMatchObject({ weights: [], recipeFavorites: ['soep', 'salade', 'noten'] });
  });

  it('keeps a favourite that was added without a connection', async () => {
    const cloud = new Cloud();
    cloud.row = { payload: full(), revision: 3 };
    const tab = new Tab(cloud);
    tab.consent = 'withdrawn';
    await tab.enter();
    tab.travel = () => Promise.reject(offline());
    tab.add('salade');
    tab.close();
    const next = new Tab(cloud, tab.store);
    next.consent = 'withdrawn';
    await next.enter();
    await wait(1000);
    expect(entries(cloud.row.payload)).toEqual(['soep', 'salade']);
  });

  it('signs out when the choice is put off', async () => {
    const tab = await new Tab(new Cloud()).enter();
    tab.travel = () => Promise.reject(failure({ code: 'privacy_cancelled' }));
    await tab.sync.refreshCloud();
    expect(tab).toMatchObject({ left: true, messages: [] });
  });
});

describe('anything in any order', () => {
  // Others than these are worth a try after a change: SEED=1000 RUNS=2000.
  const first = Number(process.env.SEED ?? 1);
  const runs = Number(process.env.RUNS ?? 300);

  it(`loses no entry that was reported as saved, in ${runs} runs of two devices`, async () => {
    let conflicts = 0;
    let syncedRuns = 0;
    let killed = 0;
    for (let seed = first; seed < first + runs; seed++) {
      const next = chance(seed).next;
      vi.spyOn(Math, 'random').mockImplementation(chance(-seed).next);
      const pick = <T>(list: readonly T[]): T => list[Math.floor(next() * list.length)]!;
      const cloud = new Cloud();
      /** Entries that the user was told are saved, and those in backups made before giving up a version. */
      const saved = new Set<string>();
      const backups = new Set<string>();
      let online = true;

      const travel = async <T>(call: () => T): Promise<T> => {
        const luck = next();
        await new Promise((later) => setTimeout(later, next() * 3000));
        if (!online || luck < 0.1) throw offline();
        const answer = call();
        await new Promise((later) => setTimeout(later, next() * 3000));
        if (luck < 0.25) throw offline();
        return answer;
      };
      const stores = [new Store(), new Store()];
      /** Those that were full: what was sent then may not be noted there, so it looks like another device's. */
      const forgetful = new Set<Store>();
      for (const store of stores) store.delay = () => next() * 200;
      // The second device has two tabs open.
      const tabs: Tab[] = [];
      const open = async (index: number) => {
        const store = stores[Math.min(index, 1)]!;
        const tab = new Tab(cloud, store);
        tab.travel = travel;
        tabs[index] = tab;
        store.listeners = tabs.filter((other) => other.store === store);
        const entering = (next() < 0.5 ? tab.restore() : tab.enter()).catch(() => undefined);
        await wait(next() * 15_000);
        void entering;
      };
      for (const index of [0, 1, 2]) await open(index);

      /** Ends the browser of a device, whose disk is behind; a second copy tells what it missed, later. */
      const disks = stores.map(() => new Map<string, string>());
      const kill = async (device: number) => {
        killed++;
        const store = stores[device]!;
        // What was entered since the second copy was written is gone, from one window as from two that have
        // yet to hear of each other.
        await wait(SECOND_COPY);
        const missed = store.getItem(key);
        const mine = device === 0 ? [0] : [1, 2];
        for (const index of mine) tabs[index]!.close();
        store.values = new Map(disks[device]);
        const behind = store.getItem(key);
        const answered = new Promise((answer) => setTimeout(answer, next() * 8000)).then(() => {
          if (missed === null || missed === behind) return;
          const isUntouched = store.getItem(key) === behind;
          if (isUntouched) store.values.set(key, missed);
          for (const tab of store.listeners)
            if (tab.shell.user) tab.sync.follow(missed, isUntouched);
        });
        const patience = new Promise<void>((ended) => setTimeout(ended, 3000));
        store.complete = Promise.race([answered, patience]);
        for (const index of mine) await open(index);
        await wait(8000);
      };

      for (let step = 0; step < 30; step++) {
        const index = pick([0, 1, 2]);
        const tab = tabs[index]!;
        const action = next();
        if (next() < 0.1)
          for (const [at, store] of stores.entries()) disks[at] = new Map(store.values);
        if (action < 0.35) {
          if (tab.shell.user) tab.add(`${seed}-${step}`);
        } else if (action < 0.42) {
          // Neither window has heard of the other's change yet.
          for (const one of [tabs[1]!, tabs[2]!])
            if (one.shell.user) one.add(`${seed}-${step}-${tabs.indexOf(one)}`);
        } else if (action < 0.45) {
          const device = pick([0, 1]);
          if (!stores[device]!.full) await kill(device);
        } else if (action < 0.55) {
          tab.close();
          await open(index);
        } else if (action < 0.65) {
          online = !online;
        } else if (action < 0.7) {
          const store = pick(stores);
          store.full = next() < 0.5;
          if (store.full) forgetful.add(store);
        } else if (action < 0.8 && tab.shell.conflict) {
          for (const entry of entries(tab.shell.state)) backups.add(entry);
          const loading = tab.sync.refreshCloud(true);
          await wait(20_000);
          await loading;
        } else {
          void tab.sync.sync();
        }
        if (tab.shell.user && tab.shell.storageOK)
          for (const entry of entries(tab.shell.state)) saved.add(entry);
        await wait(next() * 8000);
        // Nobody is asked to choose where another device changed nothing.
        const known = entries(tab.shell.state);
        if (tab.shell.conflict && !forgetful.has(tab.store)) {
          expect(
            entries(cloud.row.payload).filter((entry) => !known.includes(entry)),
            `seed ${seed}`,
          ).not.toEqual([]);
        }
      }

      const kept = new Set([
        ...entries(cloud.row.payload),
        ...backups,
        ...stores.flatMap((store) => entries(stored(store)?.data)),
      ]);
      // Who has a full device and no connection still has the windows that are open.
      const standing = tabs.filter(({ shell }) => shell.user);
      for (const { entered } of standing) for (const entry of entered) saved.add(entry);
      for (const { shell } of standing) for (const entry of entries(shell.state)) kept.add(entry);
      const lost = [...saved].filter((entry) => !kept.has(entry));
      expect(lost, `seed ${seed}`).toEqual([]);

      // With a connection everything that is in no conflict ends in the cloud.
      online = true;
      for (const store of stores) store.full = false;
      for (const tab of tabs) tab.travel = async (call) => call();
      for (const tab of tabs) {
        if (!tab.shell.user) continue;
        await wait(700_000);
        await tab.sync.sync();
      }
      for (const tab of tabs) {
        if (!tab.shell.user) continue;
        if (tab.shell.conflict) conflicts++;
        else {
          syncedRuns++;
          expect(tab.shell, `seed ${seed}`).toMatchObject({ dirty: false });
          for (const entry of entries(tab.shell.state))
            expect(entries(cloud.row.payload), `seed ${seed}`).toContain(entry);
        }
      }
      for (const tab of tabs) tab.close();
      vi.clearAllTimers();
    }
    if (runs < 100) return;
    // The runs meet both ends, otherwise they prove nothing.
    expect(conflicts).toBeGreaterThan(20);
    expect(syncedRuns).toBeGreaterThan(100);
    expect(killed).toBeGreaterThan(50);
  });
});
