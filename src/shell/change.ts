import { copy, settle } from '../ground/settled';
import { TrainingCore } from '../logbook';
import type { Logbook } from '../logbook/types';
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

export function replaceBy(logbook: Logbook): Change {
  const change: Change = (next) => {
    for (const field of Object.keys(next)) delete next[field as keyof Logbook];
    Object.assign(next, copy(logbook));
  };
  change.replaces = true;
  return change;
}
