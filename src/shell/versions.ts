// Windows of one browser keep the same logbook, and hear of each other's changes a moment later. So each
// change has a number of its own, and a logbook tells which ones it goes on from.

/** What a window tells of the logbook that it keeps. */
export interface Version {
  /** The change it ends with. */
  edit: number;
  /** Changes before that which it goes on from, or which the user gave up. */
  seen: readonly number[];
  revision: number;
  dirty: boolean;
}

/** How many changes are remembered: far more than two windows can miss of each other. */
export const MEMORY = 100;

/** What is older than everything it remembers, it has forgotten: it did not miss it. */
export const knows = ({ edit, seen }: Version, change: number): boolean =>
  edit === change || seen.includes(change) || (seen.length >= MEMORY && change < Math.min(...seen));

/** Everything that a version goes on from, itself included, newest last. */
export const changesOf = ({ edit, seen }: Version): number[] => [...seen, edit];

/** Whether one version goes on from the other, which didn't know that yet. */
export const goesOn = (one: Version, from: Version): boolean =>
  knows(one, from.edit) && !knows(from, one.edit);

/** Which of two versions stays when nothing has to be brought over: both windows come to the same answer. */
export function supersedes(one: Version, other: Version): boolean {
  if (goesOn(one, other) || goesOn(other, one)) return goesOn(one, other);
  // What the cloud doesn't hold exists here only.
  if (one.dirty !== other.dirty) return one.dirty;
  if (one.revision !== other.revision) return one.revision > other.revision;
  return one.edit > other.edit;
}
