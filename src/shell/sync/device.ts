import { nativeShell } from '../../device/native';
import { recordText, type WrittenLogbook, writeLogbook } from '../record';
import type { Shell, Surroundings } from './parts';

/** The logbook as text, mostly as it was stored last: writing a large one again takes a while. */
export function writtenOf({ past, sequence, state }: Shell): WrittenLogbook {
  const { stored } = past;
  const isSame = stored?.sequence === sequence && stored.state === state;
  return isSame ? stored.written : writeLogbook(state);
}

/** Keeps the logbook on this device. */
export function createDevice(shell: Shell, around: Surroundings) {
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
        around.storage.setItem(shell.key, text);
        shell.past.stored = { sequence, state, written };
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

  /** Writes what is known of the cloud. */
  const cacheMarks = (): void => void cache(writtenOf(shell));

  /** What did not fit on the device is owed to it: a reload without a connection would miss it. */
  function settle(): void {
    if (shell.user && !shell.storageOK) cache();
  }

  return { cache, cacheMarks, settle };
}

export type Device = ReturnType<typeof createDevice>;
