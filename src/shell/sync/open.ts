import type { CloudFailure, User } from '../../cloud/client/types';
import type { ConsentReceipt } from '../../cloud/consent/privacy-core';
import { nativeShell } from '../../device/native';
import type { Logbook } from '../../logbook/types';
import { accountKey, localRead, UnreadableRecord } from '../record';
import { type CloudAnswer, chooseOpening, type DeviceCopy, type Opening } from './opening';
import type { Surroundings } from './parts';
import { askRevision, isLatest } from './requests';

/** A connection that stays silent for so long keeps nobody from the logbook on this device. */
const PATIENCE = 4000;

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

/** An answer to what was asked ahead. What a silent connection owes counts as unanswered. */
function inTime<T>(answer: Promise<T>, { silence }: Ahead): Promise<T> {
  const silent = silence.then((): never => {
    throw Object.assign(
      new Error('De verbinding duurt te lang. Je invoer blijft lokaal bewaard.'),
      { network: true },
    );
  });
  const soon = Promise.race([answer, silent]);
  // It is asked for later, if at all.
  soon.catch(() => {});
  return soon;
}

/** Whether the copy on this device may stand in for the cloud that could not be read. */
function standsIn({ network, status = 0 }: CloudFailure): boolean {
  if (network) return true;
  return nativeShell() !== undefined && ![400, 401, 403].includes(status);
}

/** Reads the device's copy, unless that is still what it was. */
function readDevice(
  storage: Surroundings['storage'],
  key: string,
  last: DeviceCopy = {},
): DeviceCopy {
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

/** The cloud copy; nothing when the copy on this device has to stand in for it. */
async function readCloud(
  cloud: Surroundings['cloud'],
  { local, unreadable }: DeviceCopy,
  asked?: Promise<number>,
): Promise<CloudAnswer | undefined> {
  try {
    if (local && (await isLatest(local.revision, cloud, asked))) {
      const { data, revision, dirty } = local;
      return dirty ? { revision, isBase: true } : { payload: data, revision };
    }
    return await cloud.read();
  } catch (cause) {
    if (local && standsIn(cause as CloudFailure)) return undefined;
    throw unreadable?.text ? unreadable : cause;
  }
}

/** Finds the logbook with which an account opens. Nothing here knows which one is open now. */
export function createOpener({
  storage,
  cloud,
  consent,
}: Pick<Surroundings, 'storage' | 'cloud' | 'consent'>) {
  /**
   * Begins with what `open` will need. The requests travel together with the check of the session,
   * and the logbook is read meanwhile; nothing of it counts before the session is confirmed.
   */
  async function lookAhead({ id }: User): Promise<Ahead> {
    const questions = { consent: consent.ask(), revision: askRevision(cloud) };
    // Who opens the account hears of a failure; when nobody does there is nothing to tell.
    for (const question of Object.values(questions)) question?.catch(() => {});
    // They have to leave before this thread is busy with reading.
    await new Promise((left) => setTimeout(left));
    const device = readDevice(storage, accountKey(id));
    // Counted from here: while this thread was reading it heard no answers.
    const silence = new Promise<void>((ended) => {
      if (device.local) setTimeout(ended, PATIENCE);
    });
    return { id, device, ...questions, silence };
  }

  /** Answers nothing when the attempt is no longer the `current` one. */
  async function open(
    { id }: User,
    current: () => boolean,
    ahead?: Ahead,
  ): Promise<Opening | undefined> {
    // What was read ahead is read again when this brings something newer.
    await storage.complete;
    const key = accountKey(id);
    const early = ahead?.id === id ? ahead : undefined;
    let device = readDevice(storage, key, early?.device);
    let answer = await readCloud(cloud, device, early?.revision && inTime(early.revision, early));
    if (!current()) return undefined;

    const offered = device.local?.data ?? (answer?.payload as Logbook | undefined);
    const question = early && inTime(early.consent, early);
    const { status } = await consent.prepare(id, offered, question).catch((failure) => {
      // Nothing on this device tells the choice: the answer has to be waited for after all.
      if (!early || !failure.network) throw failure;
      return consent.prepare(id, offered, early.consent);
    });
    const restricted = status === 'withdrawn';
    if (!current()) return undefined;
    if (restricted) {
      answer = (await readCloud(cloud, device)) ?? answer;
      if (!current()) return undefined;
    }

    for (;;) {
      const asked = device.local?.revision;
      device = readDevice(storage, key, device);
      const { local } = device;
      if (!answer || (local?.revision === asked && !(answer.isBase && !local?.dirty)))
        return chooseOpening(device, answer, restricted);
      // Another tab saved during the waits, and may know a newer cloud copy.
      answer = await readCloud(cloud, device);
      if (!current()) return undefined;
    }
  }

  return { lookAhead, open };
}
