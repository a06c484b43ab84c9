// One person, one or two devices, up to three windows on each, and everything that can go wrong between
// them, in an order that a seed decides. After a change to saving or syncing try many more than the usual:
//
//   SEED=1000 RUNS=5000 npx vitest run --project rules src/shell/histories.test.ts
//
// With RUNS=1 a history tells its steps.

import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createWriter } from '../cloud/client/changes';
import { callMadeUp } from '../cloud/client/made-up-cloud';
import type { CloudFailure, CloudLogbook } from '../cloud/client/types';
import { type ConsentReceipt, TavoPrivacyCore } from '../cloud/consent/privacy-core';
import { TrainingCore } from '../logbook';
import type { Logbook } from '../logbook/types';
import { chance } from '../training/plan/made-up-people';
import { type Change, replaceBy } from './change';
import { startState } from './state';
import { createSync, type Sync } from './sync';

const FIRST = Number(process.env.SEED ?? 1);
const RUNS = Number(process.env.RUNS ?? 300);

const STEPS = 30;
/** Within this time all windows of a device have heard of a change, and of what others made of it. */
const HEARING = 1000;
/** Longer than the longest pause after failures. */
const CALM = 330_000;
/** Messages between windows and calls to the cloud that one thing a person does may bring about. */
const RESTLESS = 1500;

const user = { id: 'ada', email: 'ada@example.nl' };

const failure = (flags: Partial<CloudFailure>): CloudFailure =>
  Object.assign(new Error('Het lukte niet.'), flags);
const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
const later = (milliseconds: number) => new Promise<void>((end) => setTimeout(end, milliseconds));
const never = new Promise<never>(() => {});

// Entries are favourites of the form "name-value", which outlast consent. A weight stands for all health data.
const listOf = (logbook: unknown): string[] =>
  (logbook as Logbook | undefined)?.recipeFavorites ?? [];
const nameOf = (entry: string): string => entry.split('-')[0]!;
const entryIn = (list: readonly string[], name: string) => list.find((one) => nameOf(one) === name);
const hasHealth = (logbook: unknown): boolean =>
  Boolean((logbook as Logbook | undefined)?.weights.length);

/** Done a second time it makes a second entry, which no check refuses. */
const add =
  (name: string): Change =>
  ({ recipeFavorites: list }) =>
    void list.push(`${name}-${entryIn(list, name) ? 'again' : 1}`);

/** Gives an entry a value in its place, or removes it. */
const put =
  (name: string, entry: string | undefined): Change =>
  (next) => {
    const list = next.recipeFavorites;
    const place = list.findIndex((one) => nameOf(one) === name);
    list.splice(place < 0 ? list.length : place, 1, ...(entry ? [entry] : []));
  };

function changed(logbook: Logbook, change: Change): Logbook {
  const next = structuredClone(logbook);
  change(next);
  return TrainingCore.validate(next);
}

/** Something that the person did: to one entry, or with a backup to all. */
interface Deed {
  name: string | undefined;
  /** What the entries that it concerns became; one that is missing was removed. */
  list: readonly string[];
  tab: Tab;
  at: number;
  /** The person gave it up, or was told that it could not be kept. */
  mayGo: boolean;
}

/** The account in the cloud, as the database keeps it. */
class Cloud {
  row: CloudLogbook = { revision: 0 };
  consent: ConsentReceipt['status'] = 'granted';
  /** Its last versions, newest first. */
  recent: { text: string; revision: number; by: Device | undefined; deeds: Deed[] }[] = [];

  keep(payload: Logbook, by?: Device): number {
    const revision = this.row.revision + 1;
    const before = this.consent === 'withdrawn' ? [] : this.recent.slice(0, 19);
    this.row = { payload: structuredClone(payload), revision };
    this.recent = [
      { text: JSON.stringify(payload), revision, by, deeds: by?.unsent.slice() ?? [] },
      ...before,
    ];
    return revision;
  }
  write(payload: Logbook, expected: number, by: Device): number {
    if (this.consent === 'withdrawn' && hasHealth(payload)) throw failure({ privacy: true });
    if (expected !== this.row.revision) throw failure({ conflict: true, code: '40001' });
    return this.keep(payload, by);
  }
}

class Device {
  tabs: Tab[] = [];
  text: string | null = null;
  /** What a browser that is killed finds again. */
  disk: string | null = null;
  online = true;
  full = false;
  /** The last thing that was to be stored did not fit. */
  behind = false;
  /** The second copy of a killed browser has yet to answer. */
  missing = false;
  complete = Promise.resolve();
  /** What was done here and is not known to be in the cloud. */
  unsent: Deed[] = [];
  /** What it tried to write since then, and as which revision. */
  tried: string[] = [];

  constructor(readonly name: string) {}

  /** The windows in which the account stands. */
  get ready(): Tab[] {
    return this.tabs.filter((tab) => tab.shell.user);
  }
  get stored(): Logbook | undefined {
    return JSON.parse(this.text ?? '{}').data;
  }
}

/** One open page of the application, without a document. */
class Tab {
  shell = startState();
  sync: Sync;
  closed = false;
  restricted = false;
  /** The way back from the last thing that was done in it. */
  undo: { name: string; entry: string | undefined } | undefined;
  /** When the last message reaches it: they keep their order. */
  heardBy = 0;

  constructor(
    readonly story: Story,
    readonly device: Device,
    readonly name: string,
  ) {
    const { cloud } = story;
    const receipt = (): ConsentReceipt => ({
      version: TavoPrivacyCore.VERSION,
      status: cloud.consent,
    });
    const remove = () => {
      if (!this.closed) device.text = null;
    };
    const writer = createWriter((procedure, parameters) =>
      this.travel(() => {
        const answer = callMadeUp(procedure, parameters, cloud.row, (logbook, base) =>
          cloud.write(logbook, base, device),
        );
        const whole = procedure === 'save_morsk_logbook';
        story.met.add(whole ? 'a whole write' : answer ? 'changes' : 'changes without a place');
        return answer;
      }),
    );
    const line = {
      read: () => this.travel(() => story.read(this)),
      revision: () => this.travel(() => cloud.row.revision),
      write: (logbook: Logbook, base: number, known?: CloudLogbook) => {
        device.tried.push(`${base + 1} ${JSON.stringify(logbook)}`);
        return writer(logbook, base, known);
      },
    };
    this.sync = createSync(this.shell, {
      storage: {
        get complete() {
          return device.complete;
        },
        getItem: () => device.text,
        removeItem: remove,
        setItem: (_, text) => {
          if (this.closed || text === device.text) return;
          device.behind = device.full;
          if (device.full) throw new Error('QuotaExceededError');
          device.text = text;
          this.tell(text, true);
        },
      },
      cloud: line,
      consent: {
        ask: () => this.travel(receipt),
        prepare: async (_, __, asked = this.travel(receipt)) => {
          const known = this.restricted ? 'withdrawn' : 'granted';
          const answer = await asked.catch((): ConsentReceipt => ({ ...receipt(), status: known }));
          this.restricted = answer.status === 'withdrawn';
          return answer;
        },
        restricted: () => this.restricted,
      },
      showStatus: () => {},
      draw: () => {},
      notify: () => {},
      report: () => {},
      pauseTraining: () => {},
      wipe: async () => remove(),
      leave: () => {},
      changed,
      tell: (_, text) => this.tell(text, false),
    });
  }

  /** A call to the cloud. One that has left may arrive after its page was closed. */
  async travel<T>(call: () => T): Promise<T> {
    const { story, device } = this;
    if (this.closed || !story.count()) return never;
    const lose = () => (this.closed ? never : Promise.reject(failure({ network: true })));
    await later(story.latency());
    if (!device.online || story.drops()) return lose();
    const answer = (async () => call())();
    answer.catch(() => {});
    await later(story.latency());
    return this.closed || !device.online || story.drops() ? lose() : answer;
  }

  tell(text: string, isStored: boolean): void {
    for (const tab of this.device.tabs) {
      if (tab === this || this.closed || !this.story.count()) continue;
      tab.heardBy = Math.max(tab.heardBy, Date.now() + this.story.lag());
      setTimeout(() => tab.sync.follow(text, isStored), tab.heardBy - Date.now());
    }
  }

  async enter(isReload: boolean): Promise<void> {
    const ahead = isReload ? await this.sync.lookAhead(user) : undefined;
    const opening = await this.sync.open(user, () => !this.closed, ahead);
    if (!opening) return;
    this.sync.adopt(user, opening);
    if (!opening.kept) this.sync.cache();
    if (this.shell.dirty && !this.shell.conflict) void this.sync.sync();
  }

  close(): void {
    this.closed = true;
    clearTimeout(this.shell.syncTimeout);
    Object.assign(this.shell, { user: undefined, key: 'closed' });
    this.device.tabs = this.device.tabs.filter((tab) => tab !== this);
  }
}

/** One history. Each has only some of the troubles, so that none of them hides the others. */
class Story {
  cloud = new Cloud();
  devices: Device[];
  deeds: Deed[] = [];
  backups: Logbook[] = [];
  steps: string[] = [];
  faults = new Set<string>();
  /** What it came across, of the things that the histories are there for. */
  met = new Set<string>();
  next: () => number;
  has: Record<string, boolean>;
  windows: number;
  isCalm = true;
  /** A question is in order: another device wrote, or this one could not note what it sent. */
  mayAsk: boolean;
  traffic = 0;
  names = 0;
  start = Date.now();

  constructor(seed: number) {
    this.next = chance(seed).next;
    this.devices = (this.chance(0.5) ? ['A'] : ['A', 'B']).map((name) => new Device(name));
    this.mayAsk = this.devices.length > 1;
    this.windows = this.pick([1, 2, 2, 3]);
    const odds = {
      used: 0.6,
      slow: 0.3,
      drops: 0.4,
      offline: 0.6,
      together: 0.5,
      many: 0.15,
      closing: 0.5,
      killed: 0.35,
      full: 0.25,
      backups: 0.4,
      withdrawal: 0.12,
    };
    this.has = Object.fromEntries(
      Object.entries(odds).map(([name, odd]) => [name, this.chance(odd)]),
    );
  }

  chance = (odd: number): boolean => this.next() < odd;
  pick = <T>(list: readonly T[]): T => list[Math.floor(this.next() * list.length)]!;
  latency = (): number => 10 + this.next() * (this.has.slow && !this.isCalm ? 3000 : 300);
  lag = (): number => 1 + Math.floor(this.next() * 150);
  drops = (): boolean => this.has.drops! && !this.isCalm && this.chance(0.15);

  count(): boolean {
    if (++this.traffic > RESTLESS) this.faults.add('never comes to rest');
    return this.traffic <= RESTLESS;
  }

  say(step: string): void {
    this.traffic = 0;
    this.steps.push(`${((Date.now() - this.start) / 1000).toFixed(2)} ${step}`);
  }

  /** Who finds the own logbook in the cloud has nothing to send, and nothing to hold against others. */
  read({ device, shell }: Tab): CloudLogbook {
    const [{ text, by }] = this.cloud.recent as [Cloud['recent'][0]];
    const own = shell.user ? shell.state : device.stored;
    if (by !== device && text === JSON.stringify(own)) this.giveUp(device);
    return structuredClone(this.cloud.row);
  }

  // What the person does.

  do(tab: Tab, name: string | undefined, change: Change, what: string): void {
    const { shell, device } = tab;
    const before = listOf(shell.state);
    shell.state = changed(shell.state, change);
    const list = listOf(shell.state);
    tab.undo = name === undefined ? undefined : { name, entry: entryIn(before, name) };
    const isUnaware = (one: Tab) => this.cloud.consent === 'withdrawn' && !one.restricted;
    const mayGo = device.tabs.some(isUnaware);
    const deed = { name, list, tab, at: Date.now(), mayGo };
    this.deeds.push(deed);
    device.unsent.push(deed);
    this.say(`${tab.name} ${what} ${name ?? ''}: ${list}`);
    tab.sync.save([change]);
  }

  change(tab: Tab): void {
    const list = listOf(tab.shell.state);
    const kind = this.pick(['adds', 'adds', 'removes', 'edits', 'undoes']);
    // Mostly the newest, which leads back to an earlier logbook.
    const entry = this.chance(0.6) ? list.at(-1) : this.pick(list);
    if (kind === 'undoes' && tab.undo) {
      this.do(tab, tab.undo.name, put(tab.undo.name, tab.undo.entry), kind);
    } else if (entry && kind !== 'adds') {
      const name = nameOf(entry);
      const other = `${name}-${entry.endsWith('-1') ? 2 : 1}`;
      if (kind === 'removes') this.do(tab, name, put(name, undefined), kind);
      else this.do(tab, name, put(name, other), 'edits');
    } else {
      const name = `e${++this.names}`;
      this.do(tab, name, add(name), 'adds');
    }
  }

  /** More changes than a logbook remembers, as in one workout. */
  async many(tab: Tab): Promise<void> {
    const name = `e${++this.names}`;
    for (let count = 0; count < 110; count++) {
      this.do(tab, name, put(name, `${name}-${count}`), 'counts');
      if (count > 0 && count < 109) this.steps.pop();
      await wait(200);
    }
  }

  import(tab: Tab, backup: Logbook): void {
    if (!tab.shell.busy) this.do(tab, undefined, replaceBy(backup), 'imports');
  }

  giveUp(device: Device): void {
    for (const deed of device.unsent) deed.mayGo = true;
  }

  /** Loads the version of the cloud; who wants to keep their own brings that back as a backup. */
  async answer(tab: Tab, keepsOwn: boolean): Promise<void> {
    const { shell, device } = tab;
    const own = shell.state;
    this.met.add('a question');
    this.say(`${tab.name} loads the cloud version`);
    this.giveUp(device);
    await this.until(tab.sync.refreshCloud(true));
    await wait(HEARING);
    if (keepsOwn && !shell.conflict) this.import(tab, own);
  }

  async open(device: Device): Promise<void> {
    const tab = new Tab(this, device, `${device.name}${++this.names}`);
    // Without a connection it goes by the choice that this device heard last.
    tab.restricted = this.cloud.consent === 'withdrawn' && !hasHealth(device.stored);
    if (device.behind && device.tabs.length === 0) this.mayAsk = true;
    // Without consent an account is entered with what the cloud has, if that came from elsewhere.
    const { consent, recent } = this.cloud;
    if (consent === 'withdrawn' && (this.devices.length > 1 || !recent[0]!.by)) this.giveUp(device);
    this.say(`${tab.name} opens`);
    device.tabs.push(tab);
    await this.until(tab.enter(this.chance(0.5)).catch(() => tab.close()));
    if (device.behind) await wait(HEARING);
  }

  /** A page that is hidden sends what it has, and may be gone the next moment. */
  async close(tab: Tab): Promise<void> {
    this.say(`${tab.name} closes`);
    if (tab.shell.dirty) void tab.sync.sync();
    await wait(this.pick([0, 10, 100]));
    if (tab.device.behind) this.giveUp(tab.device);
    tab.close();
  }

  /** The browser ends with its disk behind; the second copy tells what that missed, sooner or later. */
  async kill(device: Device): Promise<void> {
    this.say(`${device.name} is killed`);
    this.met.add('a killed browser');
    const { text: missed, disk } = device;
    for (const tab of device.tabs) tab.close();
    device.text = disk;
    device.missing = true;
    const answered = later(this.pick([100, 5000, 9000])).then(() => {
      this.say(`${device.name} reads its second copy`);
      device.missing = false;
      if (missed === null || missed === disk) return;
      const isUntouched = device.text === disk;
      if (isUntouched) device.text = missed;
      for (const tab of device.tabs) tab.sync.follow(missed, isUntouched);
    });
    device.complete = Promise.race([answered, later(3000)]);
    await this.open(device);
    if (this.windows > 1 && this.chance(0.3)) await this.open(device);
    const tab = this.pick(device.ready) as Tab | undefined;
    while (tab && device.missing && this.chance(0.6)) {
      this.change(tab);
      await wait(this.next() * 2000);
    }
    await this.until(answered);
    await wait(HEARING);
    device.disk = device.text;
  }

  withdraw(): void {
    this.say('consent is withdrawn elsewhere');
    this.met.add('a withdrawal');
    this.mayAsk = true;
    this.cloud.consent = 'withdrawn';
    this.cloud.keep(TavoPrivacyCore.recipes(this.cloud.row.payload as Logbook));
    for (const device of this.devices) this.giveUp(device);
  }

  look(tab: Tab): void {
    this.say(`${tab.name} looks`);
    void tab.sync.sync();
  }

  async until(work: Promise<unknown>): Promise<void> {
    let isDone = false;
    void work.then(() => {
      isDone = true;
    });
    for (let turn = 0; !isDone && turn < 600; turn++) await wait(100);
    if (!isDone) this.faults.add('waits for ever');
  }

  async step(): Promise<void> {
    const { has } = this;
    const device = this.pick(this.devices);
    const tab = this.pick(device.ready) as Tab | undefined;
    if (!tab) return this.open(device);
    if (this.chance(0.2)) device.disk = device.text;
    if (this.chance(0.15)) this.backups.push(tab.shell.state);
    if (tab.shell.conflict && this.chance(0.6)) return this.answer(tab, this.chance(0.3));

    const toggle = (what: 'online' | 'full') => {
      device[what] = !device[what];
      this.say(`${device.name} is ${device[what] ? '' : 'not '}${what}`);
      if (device.online) for (const one of device.ready) void one.sync.sync();
    };
    const together = async () => {
      await wait(HEARING);
      // While three are joined, one may forget a write that is under way.
      if (device.ready.length > 2 && tab.shell.dirty) this.mayAsk = true;
      for (const one of device.ready) this.change(one);
      await wait(HEARING);
    };
    const leave = async () => {
      await wait(HEARING);
      if (this.chance(0.7)) this.change(tab);
      await this.close(tab);
    };
    const choices: [weight: number, may: unknown, act: () => unknown][] = [
      [8, true, () => this.change(tab)],
      [4, true, () => this.look(tab)],
      [3, device.tabs.length < this.windows, () => this.open(device)],
      [3, has.together, together],
      [2, has.closing, leave],
      [2, has.offline, () => toggle('online')],
      [2, has.full, () => toggle('full')],
      [1, has.many, () => this.many(tab)],
      [1, has.killed && !device.full && !device.behind, () => this.kill(device)],
      [1, has.backups && this.backups[0], () => this.import(tab, this.pick(this.backups))],
      [1, has.withdrawal && this.cloud.consent === 'granted', () => this.withdraw()],
    ];
    const acts = choices.flatMap(([weight, may, act]) => (may ? Array(weight).fill(act) : []));
    await this.pick(acts)();
  }

  // What has to hold.

  /** At any moment. */
  watch(): void {
    const { faults, cloud } = this;
    for (const device of this.devices) {
      for (const { shell, restricted } of device.ready) {
        const names = listOf(shell.state).map(nameOf);
        if (new Set(names).size < names.length) faults.add('an entry is doubled');
        if (shell.conflict && !this.mayAsk) faults.add('one device is asked to choose');
        // Of several windows one may not know of the withdrawal yet.
        if (restricted && this.windows === 1 && hasHealth(shell.state))
          faults.add('health data is back');
      }
      // A write can't be told from the very same logbook that another device made of the same version.
      for (const { text, revision, by, deeds } of cloud.recent)
        if (by !== device && device.tried.includes(`${revision} ${text}`))
          for (const deed of deeds) deed.mayGo = true;
      const isSent = ({ shell }: Tab) => shell.user && !shell.dirty;
      const isHeard = device.unsent.every(({ at }) => Date.now() - at > HEARING);
      if (device.tabs[0] && device.tabs.every(isSent) && isHeard && !device.behind) {
        device.unsent = [];
        device.tried = [];
      }
    }
  }

  /** With a connection everything is sent, also from a full device, or the person is asked. */
  async rest(): Promise<void> {
    this.isCalm = true;
    for (const device of this.devices) device.online = true;
    this.say('everything is online');
    await wait(CALM);
    this.watch();
    for (const { shell } of this.devices.flatMap((device) => device.ready))
      if (shell.dirty && !shell.conflict && !shell.syncIssue) this.faults.add('is never sent');
  }

  /** Every question is answered, and every window looks for news. */
  async settle(): Promise<void> {
    for (const device of this.devices) {
      device.full = false;
      if (!device.ready[0]) await this.open(device);
    }
    for (let round = 0; round < 3; round++)
      for (const tab of this.devices.flatMap((device) => device.ready)) {
        this.look(tab);
        await wait(10_000);
        this.watch();
        if (tab.shell.conflict || tab.shell.syncIssue) await this.answer(tab, false);
      }
  }

  /** What an entry may be in the end: as the last deed left it, or one at the same moment. */
  allowed(name: string): (string | undefined)[] {
    const deeds = this.deeds.filter((deed) => (deed.name ?? name) === name);
    const last = deeds.findLast((deed) => !deed.mayGo);
    if (!last) return [undefined, ...deeds.map(({ list }) => entryIn(list, name))];
    const isBeside = ({ tab, at }: Deed) =>
      tab !== last.tab && tab.device === last.tab.device && last.at - at < HEARING;
    return deeds
      .filter((deed, index) => index >= deeds.indexOf(last) || isBeside(deed))
      .map(({ list }) => entryIn(list, name));
  }

  judge(): void {
    const { faults, cloud } = this;
    const end = listOf(cloud.row.payload);
    this.say(`the cloud has ${end}`);
    for (const name of new Set(this.deeds.flatMap((deed) => deed.name ?? []))) {
      const allowed = this.allowed(name);
      if (allowed.includes(entryIn(end, name))) continue;
      faults.add('the last deed does not stand');
      this.say(`${name} should be ${allowed.map((one) => one ?? 'gone').join(' or ')}`);
    }
    for (const device of this.devices)
      for (const logbook of [device.stored, ...device.ready.map(({ shell }) => shell.state)]) {
        if (`${listOf(logbook)}` !== `${end}`) faults.add('differs from the cloud');
        if (cloud.consent === 'withdrawn' && hasHealth(logbook)) faults.add('health data stays');
      }
  }

  async run(): Promise<void> {
    this.say(`with ${Object.keys(this.has).filter((name) => this.has[name])}`);
    const weights = [{ date: '2026-09-01', kg: 70 }];
    this.cloud.keep(TrainingCore.validate({ ...TrainingCore.fresh(), weights }));
    for (const device of this.devices) {
      await this.open(device);
      // Every device that is in use has made more changes than it remembers.
      if (this.has.used) for (let count = 0; count < 110; count++) device.tabs[0]!.sync.save([]);
      await wait(3000);
      device.disk = device.text;
    }
    this.isCalm = false;
    for (let step = 0; step < STEPS && this.faults.size === 0; step++) {
      await this.step();
      await wait(this.pick([300, 1000, 2000, 8000]) * (0.5 + this.next()));
      this.watch();
    }
    if (this.faults.size === 0) await this.rest();
    if (this.faults.size === 0) await this.settle();
    if (this.faults.size === 0) this.judge();
  }
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it(`keeps the last thing that somebody did, once, and comes to rest, in ${RUNS} histories`, {
  timeout: 300_000 + 1000 * RUNS,
}, async () => {
  const failed: Record<string, number[]> = {};
  const met: Record<string, number> = {};
  const luck = vi.spyOn(Math, 'random');
  for (let seed = FIRST; seed < FIRST + RUNS; seed++) {
    vi.setSystemTime(1_790_000_000_000);
    luck.mockClear().mockImplementation(chance(-seed).next);
    const story = new Story(seed);
    await story.run();
    vi.clearAllTimers();
    if (RUNS === 1) process.stdout.write(`${story.steps.join('\n')}\n`);
    for (const fault of story.faults) failed[fault] = [...(failed[fault] ?? []), seed];
    for (const what of story.met) met[what] = (met[what] ?? 0) + 1;
  }
  const told = Object.entries(failed).map(
    ([fault, seeds]) => `${fault}: ${seeds.length} times, seeds ${seeds.slice(0, 10).join(' ')}`,
  );
  expect(told).toEqual([]);
  // Histories that meet none of this prove nothing.
  if (RUNS >= 100)
    expect(Object.keys(met)).toEqual(
      expect.arrayContaining([
        'a question',
        'a killed browser',
        'a withdrawal',
        'a whole write',
        'changes',
        'changes without a place',
      ]),
    );
});
