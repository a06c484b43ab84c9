import { TavoPrivacyCore } from '../../cloud/consent/privacy-core';
import { type Change, measured } from '../change';
import { type LocalRecord, localRead, readRecord } from '../record';
import { isSince, meet, type Theirs } from './meeting';
import type { Parts } from './parts';
import { confirm, note } from './past';
import { SAVE_DELAY } from './requests';
import { changesOf, nextEdit, stand, type Version } from './versions';

const FOLLOW_DELAY = 5000;

/** What another window told of its logbook. Older versions of the application only count. */
function theirsOf(record: LocalRecord, mine: Version): Theirs {
  const { edit = nextEdit(mine.edit), sent = [] } = record;
  const { seen = edit > mine.edit ? changesOf(mine) : [] } = record;
  return { ...record, edit, seen, sent };
}

/** With another base or with marks that were missing here, the cloud may not be at odds after all. */
const tellsMore = (theirs: Version, mine: Version): boolean =>
  theirs.revision !== mine.revision || theirs.sent.some((mark) => !mine.sent.includes(mark));

/** Takes over what other windows kept. */
export function createFollower({ shell, around, device, requests }: Parts) {
  function read(text?: string): LocalRecord | undefined {
    try {
      return text === undefined ? localRead(around.storage, shell.key) : readRecord(text);
    } catch {
      return undefined;
    }
  }

  /** Goes on from the logbook of another window as it is. */
  function settle(isStored: boolean): void {
    const { revision, dirty } = shell;
    shell.conflict &&= dirty;
    if (!dirty) {
      confirm(shell.past.own, revision);
      shell.past.inCloud = { payload: shell.state, revision };
      // What failed here, or was too large, arrived from there.
      shell.cloudMessage = '';
    }
    // Told again, what doesn't fit would go back and forth for ever.
    // Where another window found room, this one's warning is out of date.
    if (!isStored || !shell.storageOK) device.cache(undefined, false);
    clearTimeout(shell.syncTimeout);
    // The other window sends its changes itself, unless it is closed before that.
    if (dirty && !shell.conflict) requests.schedule(Math.max(FOLLOW_DELAY, requests.pauseLeft()));
    around.draw();
  }

  function doAgain(changes: readonly Change[]): void {
    for (const change of changes)
      try {
        shell.state = around.changed(shell.state, change);
      } catch {
        // It has no place in the other logbook.
      }
  }

  /**
   * Another window kept this logbook, or an earlier browser did: go on from there, or the next save here
   * would undo it. What neither knew of the other is done again. `isStored` tells whether the device has
   * the text already; an empty one asks for what did not fit there.
   */
  return function follow(text?: string, isStored = true): void {
    if (!shell.user || shell.corrupt) return;
    if (text === '') {
      device.settle();
      return;
    }
    const record = read(text);
    if (!record) return;
    const { past } = shell;
    const theirs = theirsOf(record, shell);
    if (around.consent.restricted()) {
      // What was entered before the withdrawal is not wanted back.
      if (past.loaded && !isSince(theirs, past.loaded)) return;
      theirs.data = TavoPrivacyCore.recipes(record.data);
      // Nor may it stay on the device.
      isStored &&= JSON.stringify(theirs.data) === JSON.stringify(record.data);
    }
    if (shell.conflict && tellsMore(theirs, shell)) {
      shell.conflict = false;
      requests.schedule(FOLLOW_DELAY);
    }

    const meeting = meet(shell, theirs, past);
    stand(shell, meeting);
    if (meeting.givesUp) past.givenUp++;
    switch (meeting.keeps) {
      case 'mine':
        device.cache();
        return;
      case 'same':
        // The device has yet to hear of marks that only this window had.
        settle(isStored && meeting.sent.length <= theirs.sent.length);
        return;
      case 'theirs':
        Object.assign(shell, { state: theirs.data, edit: theirs.edit, seen: theirs.seen });
        shell.sequence++;
        settle(isStored);
        return;
      case 'both': {
        shell.state = theirs.data;
        doAgain(meeting.again);
        // Each fitted, but together they may be too large.
        const { logbook, written } = measured(shell.state, []);
        shell.state = logbook;
        note(shell, [], meeting.from);
        device.cache(written);
        if (!shell.conflict) requests.schedule(SAVE_DELAY);
        around.draw();
      }
    }
  };
}
