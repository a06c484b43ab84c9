// Windows of one browser keep the same logbook, and each hears a moment later what another one kept. This
// is the rule by which they come to the same again; `follow.ts` does what it says.

import type { Logbook } from '../../logbook/types';
import type { Change } from '../change';
import type { Loaded, Own, Past } from './past';
import {
  changesOf,
  goesOn,
  knows,
  markOf,
  type Standing,
  supersedes,
  type Version,
} from './versions';

/** What another window keeps. */
export interface Theirs extends Version {
  data: Logbook;
}

interface Outcome extends Standing {
  /** Something that stood here is in neither logbook any more. */
  givesUp: boolean;
}

/** With which logbook this window goes on, and how that stands with the cloud. */
export type Meeting = Outcome &
  (
    | { keeps: 'mine' | 'same' | 'theirs' }
    /** Theirs, with what was changed here done `again`: then it goes on `from` the changes of both. */
    | { keeps: 'both'; again: readonly Change[]; from: readonly number[] }
  );

/** Whether a version is no older than the one of the cloud with which this window began. */
export const isSince = ({ revision, sent }: Version, loaded: Loaded): boolean =>
  revision >= loaded.revision || sent.includes(markOf(loaded));

/** Whether the cloud has all of theirs, and what stands here goes on from that. */
const isBehind = (theirs: Version, mine: Version): boolean =>
  !theirs.dirty && theirs.revision < mine.revision + Number(mine.dirty);

/** On a full device another window finds in the cloud what was sent from here. */
const isFromHere = (theirs: Theirs, mine: Version): boolean =>
  mine.dirty &&
  !theirs.dirty &&
  !knows(theirs, mine.edit) &&
  mine.sent.includes(markOf({ payload: theirs.data, revision: theirs.revision }));

/** Whether the other window doesn't know of something that was changed here. */
const lacks = (theirs: Version, { edit, changes, revision }: Own): boolean =>
  changes.length > 0 &&
  !knows(theirs, edit) &&
  (revision === undefined || theirs.revision < revision);

const isReplacement = ({ changes }: Own): boolean => changes.some(({ replaces }) => replaces);

/** Compares the logbook here with another window's; `own` and `loaded` are what this one remembers. */
export function meet(
  mine: Version,
  theirs: Theirs,
  { own, loaded }: Pick<Past, 'own' | 'loaded'>,
): Meeting {
  const newest = Math.max(mine.revision, theirs.revision);
  const awaited = mine.sent.filter((mark) => Number.parseInt(mark, 10) > theirs.revision);
  const sent = [...new Set([...theirs.sent, ...awaited])];
  const stays: Meeting = {
    keeps: 'mine',
    revision: mine.revision,
    dirty: mine.dirty,
    sent: mine.sent,
    givesUp: false,
  };

  // Only what is known of the cloud can differ.
  if (theirs.edit === mine.edit)
    return theirs.revision < mine.revision
      ? stays
      : { ...stays, keeps: 'same', revision: newest, dirty: theirs.dirty, sent };

  // The other window had not heard yet of what was entered here, and wrote over it.
  if (isFromHere(theirs, mine)) return { ...stays, revision: newest, sent };
  if (goesOn(mine, theirs)) {
    // What another device sent may have reached only that window. The cloud refuses to have that overwritten
    // as long as nothing is taken over here, and the user is asked.
    const hasAll = changesOf(theirs).every((change) => knows(mine, change));
    if (!hasAll) return stays;
    return { ...stays, revision: mine.dirty ? newest : mine.revision, sent };
  }

  // Something was entered in the other window, or in both at once.
  const isNext = goesOn(theirs, mine);
  if (!isNext && isBehind(theirs, mine)) return stays;
  const missing = isNext ? [] : own.filter((one) => lacks(theirs, one));
  if (missing.length === 0 && !supersedes(theirs, mine)) return stays;
  // An imported backup would take the place of what another device sent: the cloud has to refuse it, so
  // that the user is asked. Where that window has unsent changes too, neither would ever give way.
  const isNews = theirs.revision > mine.revision && !theirs.dirty;
  if (isNews && missing.some(isReplacement)) return stays;

  // Everything that stands here came from there, also by way of the cloud, or is done again.
  const shared = loaded && isSince(theirs, loaded) ? loaded.changes : [];
  const isWhole = changesOf(mine).every(
    (change) =>
      knows(theirs, change) || shared.includes(change) || own.some(({ edit }) => edit === change),
  );
  const outcome = {
    revision: isWhole ? newest : theirs.revision,
    dirty: theirs.dirty,
    sent: isWhole ? sent : theirs.sent,
    givesUp: !isWhole,
  };
  if (missing.length === 0) return { ...outcome, keeps: 'theirs' };
  const brought = isWhole ? changesOf(mine) : missing.map(({ edit }) => edit);
  return {
    ...outcome,
    keeps: 'both',
    dirty: true,
    again: missing.flatMap(({ changes }) => changes),
    from: [...changesOf(theirs), ...brought],
  };
}
