import type { CloudClient, CloudFailure, CloudLogbook, User } from '../cloud/client/types';
import { type ConsentReceipt, TavoPrivacyCore } from '../cloud/consent/privacy-core';
import { fingerprint } from '../device/digest';
import { nativeShell } from '../device/native';
import { copy } from '../ground/settled';
import { TrainingCore } from '../logbook';
import type { Logbook } from '../logbook/types';
import type { Change } from './change';
import {
  accountKey,
  type LocalRecord,
  localRead,
  readRecord,
  recordText,
  UnreadableRecord,
  type WrittenLogbook,
  writeLogbook,
} from './record';
import type { ShellState } from './state';
import { changesOf, goesOn, knows, MEMORY, supersedes, type Version } from './versions';

const SAVE_DELAY = 900;
/** Sending the largest logbook keeps a phone busy: between the taps of a workout it waits. */
const CALM_DELAY = 5000;
const FOLLOW_DELAY = 5000;
const FIRST_WAIT = 3000;
/** A connection that stays silent for so long keeps nobody from the logbook on this device. */
const PATIENCE = 4000;
const LONGEST_WAIT = 300_000;

/** What saving and syncing need of the page around them. */
interface Surroundings {
  storage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> & {
    /** Ends once everything that was stored can be read. */
    complete?: Promise<void>;
  };
  cloud: Pick<CloudClient, 'read' | 'revision' | 'write'>;
  consent: {
    ask(): Promise<ConsentReceipt>;
    /** `asked` is the answer to a question that left earlier. */
    prepare(
      accountId: string,
      logbook?: Logbook,
      asked?: Promise<ConsentReceipt>,
    ): Promise<ConsentReceipt>;
    restricted(): boolean;
  };
  showStatus(): void;
  draw(): void;
  notify(message: string): void;
  report(scope: string, error: unknown, context: Record<string, string>): void;
  pauseTraining(): void;
  /** Consent turned out to be withdrawn on another device: push off, device data wiped. */
  wipe(accountId: string): Promise<void>;
  /** The user put off the choice about consent, which signed them out. */
  leave(): void;
  /** The user had the cloud's logbook take the place of this one. */
  replaced?(): void;
  /** The logbook with a change; throws when that has no place in it. */
  changed(logbook: Logbook, change: Change): Logbook;
  /** Tells the other windows what did not fit on the device; without a text it asks them for that. */
  tell(key: string, text: string): void;
}

/** Which logbook an account starts with on this device. */
interface Opening extends LocalRecord {
  conflict: boolean;
  /** Neither this device nor the cloud knows a logbook of the account. */
  brandNew: boolean;
  /** The device holds exactly this already. */
  kept: boolean;
  /** The text of an unreadable local copy, which the cloud copy replaces. */
  unreadable: string | undefined;
}

/** `isBase`: unsent changes of this device go on from exactly this, so it wasn't read. */
interface CloudAnswer extends CloudLogbook {
  isBase?: boolean;
}

/** What this device keeps of an account. */
interface DeviceCopy {
  text?: string | null | undefined;
  local?: LocalRecord | undefined;
  unreadable?: UnreadableRecord | undefined;
}

/** What was read and asked about an account while its session was still being checked. */
export interface Ahead {
  id: string;
  device: DeviceCopy;
  /** The phone app only knows whole reads. */
  revision: Promise<number> | undefined;
  consent: Promise<ConsentReceipt>;
  /** Ends when the connection stayed silent while this device has a logbook of the account. */
  silence: Promise<void>;
}

const STILL_TO_SEND = 'Nieuwe wijzigingen worden nog verstuurd.';

/** For the log; people read what it means for them. */
const ODD_ANSWER = 'Ongeldige synchronisatiereactie.';
const told = ({ message }: Error): string =>
  message === ODD_ANSWER
    ? 'Synchroniseren is niet gelukt. Je invoer staat veilig op dit apparaat; we proberen het straks opnieuw.'
    : message;

/**
 * Of two at once, what somebody enters is greater than what the cloud brings. It follows the clock, so
 * that a change in a logbook that is far behind is not taken for one that was forgotten.
 */
const nextEdit = (last = 0, isEntered = false): number =>
  Math.floor(Math.max(last + 1, Date.now() / 100)) + (Math.random() + Number(isEntered)) / 2;

/** Tells a write from every other: the same logbook as another revision is where somebody went back to. */
const markOf = ({ payload, revision }: CloudLogbook): string =>
  `${revision} ${fingerprint(payload)}`;

const sameLogbook = (one: Logbook, other: Logbook): boolean =>
  JSON.stringify(one) === JSON.stringify(other);

/**
 * The way of every change: at once to the device, shortly after to the cloud. There is no merging:
 * where two devices disagree nothing is written until the user has chosen.
 */
export function createSync(shell: ShellState, around: Surroundings) {
  const { storage, cloud, consent } = around;
  /** What was kept last, and after which change: writing a large logbook again takes a while. */
  let last: { sequence: number; state: Logbook; written: WrittenLogbook } | undefined;

  /** The text of the logbook, which is as it was when it was kept last. */
  const lastWritten = (): WrittenLogbook | undefined =>
    last?.sequence === shell.sequence && last.state === shell.state ? last.written : undefined;

  let handed: unknown[] = [];

  /** The phone app plans its reminders from a copy, which it gets once for each change. */
  function tellPhone(): void {
    const { state, dirty, user } = shell;
    const next = [state, dirty, user?.id];
    if (!user || next.every((part, index) => part === handed[index])) return;
    handed = next;
    nativeShell()?.snapshot?.(structuredClone(state), user.id, dirty);
  }

  /** Writes the logbook to the device, its text `known` or not; false when that did not succeed. */
  function cache(known?: WrittenLogbook, isNews = true): boolean {
    tellPhone();
    if (!shell.corrupt) {
      const { state, revision, dirty, sent, edit, seen, sequence } = shell;
      const rest = { revision, dirty, edit, seen, ...(sent.length > 0 && { sent }) };
      let text = '';
      try {
        const written = known ?? writeLogbook(state);
        text = recordText(written, rest);
        storage.setItem(shell.key, text);
        last = { sequence, state, written };
        shell.storageOK = true;
      } catch (error) {
        // It is tried again and again: telling it once is enough.
        if (shell.storageOK) around.report('storage', error, { kind: 'storage', what: 'cache' });
        shell.storageOK = false;
        if (shell.user && isNews && text) around.tell(shell.key, text);
      }
    }
    around.showStatus();
    return shell.storageOK && !shell.corrupt;
  }

  /** What did not fit on the device is owed to it: a reload without a connection would miss it. */
  function settleDevice(): void {
    if (shell.user && !shell.storageOK) cache();
  }

  /** How long the cloud is left alone after failures; nobody waits for a clock that was set back. */
  function pauseLeft(): number {
    const left = shell.syncNotBefore - Date.now();
    return left > LONGEST_WAIT ? 0 : left;
  }

  function schedule(delay: number): void {
    clearTimeout(shell.syncTimeout);
    shell.syncTimeout = setTimeout(() => void sync(), delay);
  }

  /** What was changed in this window, and since which revision the cloud has it. */
  let own: { edit: number; changes: readonly Change[]; revision?: number }[] = [];

  /** The version of the cloud with which this window began, and the changes that led to it. */
  let loaded: (CloudLogbook & { changes: readonly number[] }) | undefined;

  function forgetOwn(): void {
    const { state: payload, revision, dirty } = shell;
    own = [];
    loaded = dirty ? undefined : { payload, revision, changes: changesOf(shell) };
  }

  /** Notes that the logbook was changed, beginning from everything that it went on from. */
  function note(changes: readonly Change[], from: readonly number[] = changesOf(shell)): void {
    shell.sequence++;
    shell.seen = [...new Set(from)].sort((one, other) => one - other).slice(-MEMORY);
    shell.edit = nextEdit(Math.max(...from), true);
    own = [...own, { edit: shell.edit, changes }].slice(-MEMORY);
  }

  /**
   * Every change of the logbook ends here; `written` is its text, where that is at hand. More changes
   * follow shortly when it is not `final`.
   */
  function save(changes: readonly Change[], written?: WrittenLogbook, final = true): void {
    const restricted = consent.restricted();
    if (restricted) shell.state = TavoPrivacyCore.recipes(shell.state);
    shell.dirty = shell.user !== undefined;
    note(changes);
    cache(restricted ? undefined : written);
    if (shell.user && !shell.conflict) schedule(final ? SAVE_DELAY : CALM_DELAY);
  }

  /**
   * Marks what is being sent until the cloud acknowledges it. The mark is stored with the logbook, so
   * that this device knows a newer cloud copy as its own, also when the page closed before the answer.
   */
  function markSent(payload: Logbook, base: number): void {
    const mark = markOf({ payload, revision: base + 1 });
    if (shell.sent.includes(mark)) return;
    shell.sent = [...shell.sent, mark].slice(-50);
    cache(lastWritten());
  }

  /**
   * Writes to the cloud and answers the new revision. Answers nothing when the cloud turns out to hold
   * another write of this device, whose answer never arrived: the next attempt goes on from that.
   */
  async function send(payload: Logbook, base: number, outdated: () => boolean) {
    markSent(payload, base);
    try {
      return await cloud.write(payload, base);
    } catch (error) {
      if (!(error as CloudFailure).conflict) throw error;
      const copy = await cloud.read();
      if (outdated() || copy.revision <= base) throw error;
      // Writing it again would put devices that went on from it in the wrong.
      if (fingerprint(copy.payload) === fingerprint(payload)) return copy.revision;
      if (!shell.sent.includes(markOf(copy))) throw error;
      shell.revision = copy.revision;
      shell.cloudMessage = STILL_TO_SEND;
      cache(lastWritten());
      return undefined;
    }
  }

  const askRevision = (): Promise<number> | undefined =>
    nativeShell() ? undefined : cloud.revision();

  /** Whether the cloud still holds what this revision says. */
  const isLatest = async (revision: number, asked?: Promise<number>): Promise<boolean> =>
    revision > 0 && (await (asked ?? askRevision())) === revision;

  /** Ends together with the request that runs. */
  let request = Promise.resolve();
  let finish = () => {};

  function begin(): void {
    shell.busy = true;
    request = new Promise((resolve) => {
      finish = resolve;
    });
    around.showStatus();
  }

  /** A change that was made while a request ran is still to be sent. */
  function end(): void {
    shell.busy = false;
    finish();
    around.showStatus();
    if (shell.dirty && !shell.conflict && !shell.syncIssue)
      schedule(Math.max(SAVE_DELAY, pauseLeft()));
  }

  /** Notes why the cloud refused; the user resolves that, no timer does. */
  function blame(error: CloudFailure): void {
    shell.cloudMessage = told(error);
    if (error.privacy) shell.syncIssue = 'consent';
    else if (error.authentication || error.status === 401) shell.syncIssue = 'auth';
  }

  /** Sends the logbook to the cloud, or looks there for news when there is nothing to send. */
  async function sync(): Promise<void> {
    settleDevice();
    if (!shell.user || shell.busy || shell.conflict || shell.corrupt || shell.syncIssue) return;
    if (!shell.dirty) return refreshCloud();
    const wait = pauseLeft();
    if (wait > 0) return schedule(wait);

    const { key, revision: base, sequence } = shell;
    const [line, included] = [branch, own];
    // The account was left, or another tab's write was taken over: this answer is about the past.
    const outdated = () => shell.key !== key || shell.revision !== base || branch !== line;
    begin();
    try {
      const payload = TrainingCore.validate(copy(shell.state));
      const revision = await send(payload, base, outdated);
      if (outdated() || revision === undefined) return;
      if (!Number.isInteger(revision) || revision <= base) throw new Error(ODD_ANSWER);
      shell.revision = revision;
      shell.sent = [];
      for (const one of included) one.revision ??= revision;
      shell.dirty = shell.sequence !== sequence;
      shell.cloudMessage = shell.dirty ? STILL_TO_SEND : 'Alles gesynchroniseerd.';
      shell.syncFailures = 0;
      shell.syncNotBefore = 0;
      cache(lastWritten());
    } catch (cause) {
      if (outdated()) return;
      const error = cause as CloudFailure;
      if (!error.conflict && !error.privacy)
        around.report('sync', error, { kind: 'sync', what: 'write' });
      blame(error);
      if (error.conflict) shell.conflict = true;
      if (error.privacy) {
        around.pauseTraining();
        shell.cloudMessage =
          'Je toestemming moet worden gecontroleerd. Kies Synchronisatie herstellen.';
      }
      const pause = Math.min(LONGEST_WAIT, FIRST_WAIT * 2 ** Math.min(shell.syncFailures, 7));
      shell.syncNotBefore = Date.now() + pause;
      shell.syncFailures++;
      // Without a connection everything works on: the status line says enough.
      if (!error.network) around.notify(told(error));
    } finally {
      end();
    }
  }

  /** Makes the cloud copy the logbook when it differs, or always when the user asked for it. */
  async function refreshCloud(force = false): Promise<void> {
    settleDevice();
    const { sequence } = shell;
    while (force && shell.busy) await request;
    if (!shell.user || shell.busy) return;
    if (!force && (shell.dirty || shell.syncIssue)) return;
    const { id } = shell.user;
    const left = () => shell.user?.id !== id;
    begin();
    // Asked together: what is entered before the answer would be at odds with another device's.
    const asked = force || shell.revision === 0 ? undefined : askRevision();
    asked?.catch(() => {});
    try {
      const before = consent.restricted();
      const { status } = await consent.prepare(id, shell.state);
      if (left()) return;
      const restricted = status === 'withdrawn';
      if (restricted && !before) {
        around.pauseTraining();
        shell.state = TavoPrivacyCore.recipes(shell.state);
        shell.dirty = false;
        begunAnew();
        clearTimeout(shell.syncTimeout);
        await around.wipe(id);
        if (left()) return;
        cache();
        around.draw();
      }
      // A choice that was made just now also changed what the cloud holds.
      const answer = restricted === before ? asked : undefined;
      const latest = !force && (await isLatest(shell.revision, answer));
      const copy = latest ? { revision: shell.revision } : await cloud.read();
      if (left()) return;
      if (shell.sequence !== sequence) {
        // A refresh that nobody asked for gives way to what is being entered.
        if (!force) return;
        throw new Error('Er is tijdens het ophalen nieuwe invoer gedaan. Probeer opnieuw.');
      }
      if (force) around.replaced?.();
      if (force || copy.revision !== shell.revision) take(copy, restricted);
      else shell.cloudMessage = 'Alles gesynchroniseerd.';
    } catch (cause) {
      if (left()) return;
      const error = cause as CloudFailure;
      if (error.code === 'privacy_cancelled') return around.leave();
      blame(error);
      if (!error.privacy) around.report('sync', error, { kind: 'sync', what: 'refresh' });
      // What nobody asked for fails in silence, unless the user has to do something about it.
      if (force || shell.syncIssue) around.notify(error.message);
    } finally {
      end();
    }
  }

  function take({ payload, revision }: CloudLogbook, restricted: boolean): void {
    const logbook = payload ? TrainingCore.migrate(payload) : TrainingCore.fresh();
    shell.state = restricted ? TavoPrivacyCore.recipes(logbook) : logbook;
    shell.revision = revision;
    shell.dirty = false;
    shell.conflict = false;
    shell.corrupt = false;
    shell.syncIssue = '';
    shell.cloudMessage = 'Cloudversie geladen.';
    clearTimeout(shell.syncTimeout);
    shell.sent = [];
    begunAnew();
    cache();
    around.draw();
  }

  /** The logbook is another one: what was changed before is in it, or was given up. */
  function begunAnew(): void {
    shell.seen = changesOf(shell).slice(-MEMORY);
    shell.edit = nextEdit(shell.edit);
    forgetOwn();
  }

  /** Whether the copy on this device may stand in for the cloud that could not be read. */
  function standsIn({ network, status = 0 }: CloudFailure): boolean {
    if (network) return true;
    return nativeShell() !== undefined && ![400, 401, 403].includes(status);
  }

  /** Reads the device's copy, unless that is still what it was. */
  function readDevice(key: string, last: DeviceCopy = {}): DeviceCopy {
    let { text } = last;
    try {
      const now = storage.getItem(key);
      if (now === text) return last;
      text = now;
      return { text, local: localRead(storage, key) };
    } catch (error) {
      const unreadable =
        error instanceof UnreadableRecord ? error : new UnreadableRecord(text ?? '', error);
      return { text, unreadable };
    }
  }

  /**
   * Begins with what `open` will need. The requests travel together with the check of the session,
   * and the logbook is read meanwhile; nothing of it counts before the session is confirmed.
   */
  async function lookAhead({ id }: User): Promise<Ahead> {
    const questions = { consent: consent.ask(), revision: askRevision() };
    // Who opens the account hears of a failure; when nobody does there is nothing to tell.
    for (const question of Object.values(questions)) question?.catch(() => {});
    // They have to leave before this thread is busy with reading.
    await new Promise((left) => setTimeout(left));
    const device = readDevice(accountKey(id));
    // Counted from here: while this thread was reading it heard no answers.
    const silence = new Promise<void>((ended) => {
      if (device.local) setTimeout(ended, PATIENCE);
    });
    return { id, device, ...questions, silence };
  }

  /**
   * Finds the logbook with which an account starts: unsent changes of this device first, otherwise
   * the cloud copy. Answers nothing when the attempt is no longer the current one.
   */
  async function open(
    { id }: User,
    current: () => boolean,
    ahead?: Ahead,
  ): Promise<Opening | undefined> {
    // What was read ahead is read again when this brings something newer.
    await storage.complete;
    const key = accountKey(id);
    const early = ahead?.id === id ? ahead : undefined;
    let { text, local, unreadable }: DeviceCopy = early?.device ?? {};
    const readLocal = (): void => {
      ({ text, local, unreadable } = readDevice(key, { text, local, unreadable }));
    };
    readLocal();
    // What a silent connection owes counts as unanswered from here on.
    const silent = early?.silence.then((): never => {
      throw Object.assign(
        new Error('De verbinding duurt te lang. Je invoer blijft lokaal bewaard.'),
        { network: true },
      );
    });
    silent?.catch(() => {});
    const inTime = <T>(answer: Promise<T>): Promise<T> => {
      const soon = silent ? Promise.race([answer, silent]) : answer;
      // It is asked for later, if at all.
      soon.catch(() => {});
      return soon;
    };
    let asked = early?.revision && inTime(early.revision);

    /** The revision that this device knew when the cloud was asked. */
    let heard: number | undefined;
    /** The cloud copy; nothing when the copy on this device has to stand in for it. */
    const readCloud = async (): Promise<CloudAnswer | undefined> => {
      heard = local?.revision;
      try {
        const answer = asked;
        // What is read again is asked again.
        asked = undefined;
        if (local && (await isLatest(local.revision, answer))) {
          const { data, revision, dirty } = local;
          return dirty ? { revision, isBase: true } : { payload: data, revision };
        }
        return await cloud.read();
      } catch (cause) {
        if (local && standsIn(cause as CloudFailure)) return undefined;
        throw unreadable?.text ? unreadable : cause;
      }
    };

    let copy: CloudAnswer | undefined = await readCloud();
    if (!current()) return undefined;
    const offered = local?.data ?? (copy?.payload as Logbook | undefined);
    const question = early && inTime(early.consent);
    const { status } = await consent.prepare(id, offered, question).catch((failure) => {
      // Nothing on this device tells the choice: the answer has to be waited for after all.
      if (!early || !failure.network) throw failure;
      return consent.prepare(id, offered, early.consent);
    });
    const restricted = status === 'withdrawn';
    if (!current()) return undefined;
    if (restricted) {
      copy = (await readCloud()) ?? copy;
      if (!current()) return undefined;
    }
    for (;;) {
      readLocal();
      if (!copy || (local?.revision === heard && !(copy.isBase && !local?.dirty))) break;
      // Another tab saved during the waits, and may know a newer cloud copy.
      copy = await readCloud();
      if (!current()) return undefined;
    }

    // Nothing waits from here on.
    const revision = copy ? copy.revision : (local?.revision ?? 0);
    const payload = copy?.payload;
    const own = payload && local?.dirty && local.sent?.includes(markOf({ payload, revision }));
    // Looking into a large logbook takes a slow phone seconds: not when this device wrote it.
    let inCloud = payload === local?.data ? local?.data : undefined;
    if (payload && !inCloud && (!own || restricted)) inCloud = TrainingCore.migrate(payload);
    if (unreadable?.text && !inCloud) throw unreadable;
    // Also of what is given up: another window would do it again.
    const edit = nextEdit(local?.edit);
    const seen = [...(local?.seen ?? []), local?.edit ?? 0].slice(-MEMORY);
    if (restricted) {
      // What was entered before the withdrawal is not wanted back.
      const reduced = local && { ...local, data: TavoPrivacyCore.recipes(local.data) };
      local = own || reduced?.revision === revision ? reduced : undefined;
      inCloud &&= TavoPrivacyCore.recipes(inCloud);
    }

    const opening = {
      revision,
      dirty: false,
      conflict: false,
      brandNew: false,
      kept: false,
      edit,
      seen,
      unreadable: unreadable?.text || undefined,
    };
    // Written again, it would seem newer than a second copy that is still being read.
    if (!copy) return local && { ...opening, ...local, kept: !restricted };
    if (local?.dirty) {
      const { data } = local;
      if (inCloud && sameLogbook(data, inCloud)) return { ...opening, data: inCloud };
      // What the cloud holds of this device may be all there is: sending finds that out.
      if (copy.isBase || own) return { ...opening, ...local, kept: !restricted };
      if (!inCloud) return { ...opening, data, dirty: true };
      return { ...opening, ...local, conflict: local.revision !== revision };
    }
    if (inCloud && inCloud === local?.data) return { ...opening, ...local, revision, kept: true };
    if (inCloud) return { ...opening, data: inCloud };
    if (local) return { ...opening, data: local.data };
    const data = TrainingCore.fresh();
    return {
      ...opening,
      data: restricted ? TavoPrivacyCore.recipes(data) : data,
      brandNew: !restricted,
    };
  }

  /** Makes an account with its logbook the one that is signed in. */
  function adopt(user: User, opening: Opening): void {
    const key = accountKey(user.id);
    if (opening.unreadable) setAside(key, opening.unreadable);
    clearTimeout(shell.syncTimeout);
    shell.user = user;
    shell.key = key;
    shell.state = opening.data;
    shell.revision = opening.revision;
    shell.dirty = opening.dirty;
    shell.sent = opening.sent ?? [];
    shell.edit = opening.edit ?? 0;
    shell.seen = opening.seen ?? [];
    forgetOwn();
    shell.conflict = opening.conflict;
    shell.corrupt = false;
    shell.syncIssue = '';
    shell.syncFailures = 0;
    shell.syncNotBefore = 0;
    shell.cloudMessage = opening.conflict
      ? 'Er staan lokale wijzigingen en een nieuwere cloudversie. Exporteer eerst een back-up.'
      : 'Ingelogd; persoonlijk logboek geladen.';
    shell.sequence++;
    // Other windows may hold what did not fit on the device.
    around.tell(key, '');
  }

  /** Moves an unreadable text out of the way; a move always fits, where a copy might not. */
  function setAside(key: string, text: string): void {
    storage.removeItem(key);
    try {
      storage.setItem(`${key}-unreadable-${Date.now()}`, text);
    } catch (error) {
      storage.setItem(key, text);
      throw new UnreadableRecord(text, error);
    }
  }

  /** Another one whenever the logbook no longer goes on from what was sent. */
  let branch = 0;

  /** What this window changed and the other doesn't know. */
  const missingIn = (theirs: Version) =>
    own.filter(
      ({ edit, changes, revision = Number.POSITIVE_INFINITY }) =>
        changes.length > 0 && !knows(theirs, edit) && theirs.revision < revision,
    );

  /**
   * Another window kept this logbook, or an earlier browser did: go on from there, or the next save here
   * would undo it. What neither knew of the other is done again. `isStored` tells whether the device has
   * the text already.
   */
  function follow(text?: string, isStored = true): void {
    if (!shell.user || shell.corrupt) return;
    if (text === '') return void settleDevice();
    let record: LocalRecord | undefined;
    try {
      record = text === undefined ? localRead(storage, shell.key) : readRecord(text);
    } catch {
      return;
    }
    if (!record) return;
    const { edit = nextEdit(shell.edit), sent = [] } = record;
    // Older versions of the application only count.
    const { seen = edit > shell.edit ? changesOf(shell) : [] } = record;
    const theirs: Version = { ...record, edit, seen };
    const hasLoaded =
      loaded && (theirs.revision >= loaded.revision || sent.includes(markOf(loaded)));
    // What was entered before the withdrawal is not wanted back.
    if (consent.restricted() && loaded && !hasLoaded) return;
    const awaited = shell.sent.filter((mark) => Number.parseInt(mark, 10) > theirs.revision);
    const union = [...new Set([...sent, ...awaited])];
    // With another base or with marks that were missing here, the cloud may not be at odds after all.
    if (
      shell.conflict &&
      (sent.some((mark) => !shell.sent.includes(mark)) || theirs.revision !== shell.revision)
    ) {
      shell.conflict = false;
      schedule(FOLLOW_DELAY);
    }

    if (edit === shell.edit) {
      if (theirs.revision < shell.revision) return void cache();
      shell.sent = union;
      if (shell.sent.length > sent.length) isStored = false;
      settleOn(theirs, isStored);
      return;
    }
    // On a full device another window finds in the cloud what was sent from here.
    const isSent = () =>
      shell.sent.includes(markOf({ payload: record.data, revision: theirs.revision }));
    if (
      goesOn(shell, theirs) ||
      (shell.dirty && !theirs.dirty && !knows(theirs, shell.edit) && isSent())
    ) {
      // The other window had not heard yet of what was entered here, and wrote over it.
      if (shell.dirty) shell.revision = Math.max(shell.revision, theirs.revision);
      shell.sent = union;
      cache();
      return;
    }
    const isNext = goesOn(theirs, shell);
    const missing = isNext ? [] : missingIn(theirs);
    // All of it is in the cloud, and what stands here goes on from that.
    const isOld =
      !(isNext || theirs.dirty) && theirs.revision < shell.revision + Number(shell.dirty);
    if (isOld || (missing.length === 0 && !supersedes(theirs, shell))) return void cache();

    // Everything that stands here came from there, also by way of the cloud, or is done again.
    const shared = (hasLoaded && loaded?.changes) || [];
    const isWhole = changesOf(shell).every(
      (change) =>
        knows(theirs, change) || shared.includes(change) || own.some((one) => one.edit === change),
    );
    if (!isWhole) branch++;
    const revision = isWhole ? Math.max(shell.revision, theirs.revision) : theirs.revision;
    shell.sent = isWhole ? union : sent;
    shell.state = record.data;
    if (missing.length === 0) {
      Object.assign(shell, { edit, seen });
      shell.sequence++;
      settleOn({ ...theirs, revision }, isStored);
      return;
    }
    for (const change of missing.flatMap(({ changes }) => changes))
      try {
        shell.state = around.changed(shell.state, change);
      } catch {
        // It has no place in the other logbook.
      }
    const brought = isWhole ? changesOf(shell) : missing.map((one) => one.edit);
    note([], [...changesOf(theirs), ...brought]);
    Object.assign(shell, { revision, dirty: true });
    cache();
    if (!shell.conflict) schedule(SAVE_DELAY);
    around.draw();
  }

  /** Goes on from the logbook of another window as it is. */
  function settleOn({ revision, dirty }: Version, isStored: boolean): void {
    Object.assign(shell, { revision, dirty });
    shell.conflict &&= dirty;
    if (!dirty) for (const one of own) one.revision ??= revision;
    // Told again, what doesn't fit would go back and forth for ever.
    // Where another window found room, this one's warning is out of date.
    if (!isStored || !shell.storageOK) cache(undefined, false);
    clearTimeout(shell.syncTimeout);
    // The other window sends its changes itself, unless it is closed before that.
    if (dirty && !shell.conflict) schedule(Math.max(FOLLOW_DELAY, pauseLeft()));
    around.draw();
  }

  return { cache, save, sync, refreshCloud, lookAhead, open, adopt, follow };
}

export type Sync = ReturnType<typeof createSync>;
