import type { CloudLogbook } from '../../cloud/client/types';
import type { Logbook } from '../../logbook/types';
import type { Change } from '../change';
import type { WrittenLogbook } from '../record';
import type { Shell } from './parts';
import { changesOf, MEMORY, nextEdit } from './versions';

/** One save in this window: its number, and how to make the same change in another logbook. */
export interface Own {
  edit: number;
  changes: readonly Change[];
  /** The first revision of the cloud that has it. */
  revision?: number;
}

/** The version of the cloud with which a window began, and the changes that led to it. */
export interface Loaded extends CloudLogbook {
  changes: readonly number[];
}

/** What a window remembers of its logbook beside what is stored, until the account is left. */
export interface Past {
  /** What was changed in this window, oldest first. */
  own: readonly Own[];
  /** Nothing when it began with unsent changes. */
  loaded?: Loaded | undefined;
  /** What the cloud holds, as far as this window knows: only what changed since then has to be sent. */
  inCloud?: CloudLogbook | undefined;
  /** How often something that stood here was given up: what was sent before that is another logbook. */
  givenUp: number;
  /** What was stored last, and after which change: writing a large logbook again takes a while. */
  stored?: { sequence: number; state: Logbook; written: WrittenLogbook };
}

export const startPast = (): Past => ({ own: [], givenUp: 0 });

/** Notes that the logbook was changed, beginning from everything that it went on from. */
export function note(
  shell: Shell,
  changes: readonly Change[],
  from: readonly number[] = changesOf(shell),
): void {
  shell.sequence++;
  shell.seen = [...new Set(from)].sort((one, other) => one - other).slice(-MEMORY);
  shell.edit = nextEdit(Math.max(...from), true);
  shell.past.own = [...shell.past.own, { edit: shell.edit, changes }].slice(-MEMORY);
}

/** Notes that the cloud has these changes at a revision, unless an earlier one had them. */
export function confirm(own: readonly Own[], revision: number): void {
  for (const one of own) one.revision ??= revision;
}

/** The window begins with the logbook that stands there now. */
export function begin(shell: Shell): void {
  const { state: payload, revision, dirty, past } = shell;
  past.own = [];
  past.loaded = dirty ? undefined : { payload, revision, changes: changesOf(shell) };
  past.inCloud = past.loaded;
}

/** Another logbook came in its place: what was changed before is in that, or was given up. */
export function beginAnew(shell: Shell): void {
  shell.seen = changesOf(shell).slice(-MEMORY);
  shell.edit = nextEdit(shell.edit);
  begin(shell);
}
