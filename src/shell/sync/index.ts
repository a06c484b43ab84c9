// How a glass of water travels that is entered without a connection in one of two windows:
//
// 1. `save` gives the change a number and stores the logbook on this device (`device.ts`).
// 2. The other window hears that (`follow.ts`). `meeting.ts` decides how both come to the same logbook: here
//    it goes on from the one with the glass. Had something been entered there at the same moment, the window
//    that misses a change of its own does it again on top of the other's.
// 3. Sending begins 0.9 seconds after the last change (`send.ts`), fails, and is tried again after 3, 6, 12
//    seconds … (`requests.ts`). The other window tries too, from 5 seconds on, in case this one is closed: who
//    comes second finds the own logbook in the cloud.
// 4. The cloud takes a logbook only when it goes on from the newest version there. Had another device sent
//    something meanwhile, nothing is merged or sent any more: the user chooses.
// 5. Other devices find the glass when they look for news (`refresh.ts`) or open the account (`open.ts`;
//    `opening.ts` decides between what is here and what is there).
//
// Each mark answers one question. With the logbook are stored (`versions.ts`):
//   revision  Which version of the cloud does it go on from?
//   dirty     Does it hold something that the cloud has not accepted?
//   sent      Which writes has the cloud not answered? Found there, they are no other device's.
//   edit      Which change does it end with? Each has a number, whichever window it was made in.
//   seen      Which changes came before that? It tells what two windows have missed of each other.
// A window remembers until the account is left (`past.ts`):
//   own       What was changed here? Where another window missed it, it is done again there.
//   loaded    Which version of the cloud did it begin with? Who has that needs none of its changes.
//   inCloud   What does the cloud hold? Only what changed since then is sent (`cloud/client/changes.ts`).
//   givenUp   Was something given up here? Then the answer to an earlier write is about the past.

import { TOO_LARGE } from '../../cloud/client/request';
import type { User } from '../../cloud/client/types';
import { TavoPrivacyCore } from '../../cloud/consent/privacy-core';
import { canLighten } from '../../logbook/lighter';
import type { Change } from '../change';
import { accountKey, UnreadableRecord, type WrittenLogbook } from '../record';
import { createDevice, writtenOf } from './device';
import { createFollower } from './follow';
import { createOpener } from './open';
import type { Opening } from './opening';
import type { Shell, Surroundings } from './parts';
import { begin, note } from './past';
import { createRefresher } from './refresh';
import { createRequests, SAVE_DELAY } from './requests';
import { createSender } from './send';
import { stand } from './versions';

export type { Ahead } from './open';

/** Sending the largest logbook keeps a phone busy: between the taps of a workout it waits. */
const CALM_DELAY = 5000;

/** Moves an unreadable text out of the way; a move always fits, where a copy might not. */
function setAside(storage: Surroundings['storage'], key: string, text: string): void {
  storage.removeItem(key);
  try {
    storage.setItem(`${key}-unreadable-${Date.now()}`, text);
  } catch (error) {
    storage.setItem(key, text);
    throw new UnreadableRecord(text, error);
  }
}

export function createSync(shell: Shell, around: Surroundings) {
  const device = createDevice(shell, around);
  const requests = createRequests(shell, around, () => void sync());
  const parts = { shell, around, device, requests };
  const send = createSender(parts);
  const { keepRecipes, refreshCloud } = createRefresher(parts);

  /** Sends the logbook to the cloud, or looks there for news when there is nothing to send. */
  async function sync(): Promise<void> {
    device.settle();
    if (!shell.user || shell.busy || shell.conflict || shell.corrupt || shell.syncIssue) return;
    if (!shell.dirty) return refreshCloud();
    if (!writtenOf(shell).fits) return tellTooLarge();
    const wait = requests.pauseLeft();
    if (wait > 0) return requests.schedule(wait);
    return send();
  }

  /**
   * What the cloud would refuse isn't sent. No timer has to try it again: whatever makes room is a change,
   * after which it is looked at anew.
   */
  function tellTooLarge(): void {
    // The next change still makes room by itself.
    if (shell.cloudMessage === TOO_LARGE || canLighten(shell.state)) return;
    shell.cloudMessage = TOO_LARGE;
    // It goes as soon as it fits, and this sentence with it.
    shell.syncNotBefore = 0;
    around.showStatus();
  }

  /**
   * Every change of the logbook ends here; `written` is its text, where that is at hand. More changes
   * follow shortly when it is not `final`.
   */
  function save(changes: readonly Change[], written?: WrittenLogbook, final = true): void {
    const restricted = around.consent.restricted();
    if (restricted) shell.state = TavoPrivacyCore.recipes(shell.state);
    stand(shell, { ...shell, dirty: shell.user !== undefined });
    note(shell, changes);
    device.cache(restricted ? undefined : written);
    if (shell.user && !shell.conflict) requests.schedule(final ? SAVE_DELAY : CALM_DELAY);
  }

  /** Makes an account with its logbook the one that is signed in. */
  function adopt(user: User, opening: Opening): void {
    const key = accountKey(user.id);
    if (opening.unreadable) setAside(around.storage, key, opening.unreadable);
    clearTimeout(shell.syncTimeout);
    shell.user = user;
    shell.key = key;
    shell.state = opening.data;
    stand(shell, { ...opening, sent: opening.sent ?? [] });
    shell.edit = opening.edit ?? 0;
    shell.seen = opening.seen ?? [];
    begin(shell);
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

  return {
    ...createOpener(around),
    adopt,
    save,
    cache: device.cache,
    sync,
    refreshCloud,
    keepRecipes,
    follow: createFollower(parts),
  };
}

export type Sync = ReturnType<typeof createSync>;
