// Windows of one browser keep the same logbook, and hear of each other's changes a moment later. So each
// change has a number of its own, and a logbook tells which ones it goes on from.

import type { CloudLogbook } from '../../cloud/client/types';
import { fingerprint } from '../../device/digest';

/** How a logbook stands with the cloud. */
export interface Standing {
  /** The version of the cloud that it goes on from. */
  revision: number;
  /** It holds something that the cloud has not accepted. */
  dirty: boolean;
  /** Marks of writes that the cloud has not answered: each a revision and a fingerprint. */
  sent: readonly string[];
}

/** What a window tells of the logbook that it keeps, beside what stands in it. */
export interface Version extends Standing {
  /** The change it ends with. */
  edit: number;
  /** Changes before that which it goes on from, or which the user gave up. */
  seen: readonly number[];
}

/** Only here is changed how a logbook stands with the cloud: one of the three rarely changes alone. */
export function stand(shell: Standing, { revision, dirty, sent }: Standing): void {
  Object.assign(shell, { revision, dirty, sent });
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

/**
 * Of two at once, what somebody enters is greater than what the cloud brings. It follows the clock, so
 * that a change in a logbook that is far behind is not taken for one that was forgotten.
 */
export const nextEdit = (last = 0, isEntered = false): number =>
  Math.floor(Math.max(last + 1, Date.now() / 100)) + (Math.random() + Number(isEntered)) / 2;

/** Tells a write from every other: the same logbook as another revision is where somebody went back to. */
export const markOf = ({ payload, revision }: CloudLogbook): string =>
  `${revision} ${fingerprint(payload)}`;
