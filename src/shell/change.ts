import { copy, settle } from '../ground/settled';
import { TrainingCore } from '../logbook';
import { canLighten, lighten } from '../logbook/lighter';
import type { Logbook } from '../logbook/types';
import { type WrittenLogbook, writeLogbook } from './record';
import { features } from './room-calls';

/** What is done to a copy of the logbook. It may be done again, in the logbook that another window left. */
export interface Change {
  (next: Logbook): void;
  /** It puts another logbook in the place of everything there was. */
  replaces?: true;
}

/** A logbook with a change, checked. */
export function changed(logbook: Logbook, change: Change): Logbook {
  const next = copy(logbook);
  change(next);
  for (const room of features()) room.derive?.(next, logbook);
  return settle(() => TrainingCore.validate(next));
}

/** A logbook with the changes that led to it, ready to be kept. */
interface Measured {
  logbook: Logbook;
  changes: readonly Change[];
  written: WrittenLogbook;
}

/** Measures a logbook. One that is too large first lets go of what nobody reads any more. */
export function measured(logbook: Logbook, changes: readonly Change[]): Measured {
  const written = writeLogbook(logbook);
  if (written.fits || !canLighten(logbook)) return { logbook, changes, written };
  return measured(changed(logbook, lighten), [...changes, lighten]);
}

export function replaceBy(logbook: Logbook): Change {
  const change: Change = (next) => {
    for (const field of Object.keys(next)) delete next[field as keyof Logbook];
    Object.assign(next, copy(logbook));
  };
  change.replaces = true;
  return change;
}
