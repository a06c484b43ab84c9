// Which logbook an account opens with. The rule only; `open.ts` asks the device and the cloud for theirs.

import type { CloudLogbook } from '../../cloud/client/types';
import { TavoPrivacyCore } from '../../cloud/consent/privacy-core';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import type { LocalRecord, UnreadableRecord } from '../record';
import { MEMORY, markOf, nextEdit } from './versions';

/** What this device keeps of an account. */
export interface DeviceCopy {
  text?: string | null | undefined;
  local?: LocalRecord | undefined;
  unreadable?: UnreadableRecord | undefined;
}

/** `isBase`: unsent changes of this device go on from exactly this, so it wasn't read. */
export interface CloudAnswer extends CloudLogbook {
  isBase?: boolean;
}

/** Which logbook an account starts with on this device. */
export interface Opening extends LocalRecord {
  conflict: boolean;
  /** Neither this device nor the cloud knows a logbook of the account. */
  brandNew: boolean;
  /** The device holds exactly this already. */
  kept: boolean;
  /** The text of an unreadable local copy, which the cloud copy replaces. */
  unreadable: string | undefined;
}

const sameLogbook = (one: Logbook, other: Logbook): boolean =>
  JSON.stringify(one) === JSON.stringify(other);

/** The cloud's logbook, which may be the very one that was read from this device. */
function logbookOf(answer?: CloudAnswer, local?: LocalRecord): Logbook | undefined {
  if (!answer?.payload) return undefined;
  return answer.payload === local?.data ? local.data : TrainingCore.migrate(answer.payload);
}

/** Whether the cloud holds a write of this device whose answer never arrived. */
const isOwnWrite = (local?: LocalRecord, answer?: CloudAnswer): boolean =>
  Boolean(answer?.payload && local?.dirty && local.sent?.includes(markOf(answer)));

/**
 * Unsent changes of this device come first, otherwise the cloud's logbook. Without an `answer` of the
 * cloud the copy on this device stands in for it. `restricted`: without consent only recipes are kept.
 */
export function chooseOpening(
  { local, unreadable }: DeviceCopy,
  answer: CloudAnswer | undefined,
  restricted: boolean,
): Opening | undefined {
  const revision = answer ? answer.revision : (local?.revision ?? 0);
  const isOwn = isOwnWrite(local, answer);
  // Looking into a large logbook takes a slow phone seconds: not when this device wrote it.
  const found = isOwn && !restricted ? undefined : logbookOf(answer, local);
  if (unreadable?.text && !found) throw unreadable;

  const allowed = (logbook: Logbook) => (restricted ? TavoPrivacyCore.recipes(logbook) : logbook);
  const inCloud = found && allowed(found);
  // What was entered before the withdrawal is not wanted back.
  const isWanted = !restricted || isOwn || local?.revision === revision;
  const onDevice = local && isWanted ? { ...local, data: allowed(local.data) } : undefined;

  const opening = {
    revision,
    dirty: false,
    conflict: false,
    brandNew: false,
    kept: false,
    // Also of what is given up: another window would do it again.
    edit: nextEdit(local?.edit),
    seen: [...(local?.seen ?? []), local?.edit ?? 0].slice(-MEMORY),
    unreadable: unreadable?.text || undefined,
  };
  // Written again, it would seem newer than a second copy that is still being read.
  const asItStands = (record: LocalRecord) => ({ ...opening, ...record, kept: !restricted });

  if (!answer) return onDevice && asItStands(onDevice);
  if (onDevice?.dirty) {
    const { data } = onDevice;
    if (inCloud && sameLogbook(data, inCloud)) return { ...opening, data: inCloud };
    // What the cloud holds of this device may be all there is: sending finds that out.
    if (answer.isBase || isOwn) return asItStands(onDevice);
    // The cloud had it and lost it.
    if (!inCloud && onDevice.revision > 0) return { ...opening, data, dirty: true };
    return { ...opening, ...onDevice, conflict: onDevice.revision !== revision };
  }
  if (inCloud && inCloud === onDevice?.data) return asItStands(onDevice);
  const known = inCloud ?? onDevice?.data;
  if (known) return { ...opening, data: known };
  return { ...opening, data: allowed(TrainingCore.fresh()), brandNew: !restricted };
}
