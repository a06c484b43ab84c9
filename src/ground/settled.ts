// What was noted in the past stays as it is: a finished workout or a logged meal is replaced or
// removed, never edited. So when a logbook is read or saved, each such record is frozen with
// everything in it, and only therefore may a check remember its verdict and a copy share the record:
// nothing can have changed since. Everything else (drafts, preferences, the plan) is edited in place
// and looked at every time.

type Check = (value: unknown) => boolean;

/** Settled records with the check they passed. */
const settled = new WeakMap<object, Check>();
/** What passed a check while `settle` runs. */
let passed: [record: object, check: Check][] | undefined;
/** What is accepted now passed the same checks before it was written. */
let known = false;

function freeze(value: object): void {
  for (const key in value) {
    const field: unknown = value[key as keyof typeof value];
    // Most fields are numbers and texts; a call for each would take most of the time.
    if (typeof field === 'object' && field !== null) freeze(field);
  }
  Object.freeze(value);
}

/** What `trust` put off. */
let owed: (() => void) | undefined;

/** Settles what was trusted, before anything is copied or judged by what is settled. */
export function settleTrusted(): void {
  const due = owed;
  owed = undefined;
  due?.();
}

/**
 * Takes over a value that certainly is as it was when `accept` passed it. Settling all of it takes a
 * slow phone longer than drawing a screen, so that waits until somebody needs it.
 */
export function trust<T>(value: T, accept: (value: T) => void): T {
  owed = () => settle(() => accept(value), true);
  return value;
}

/** The check of one record of history, run once for a settled one. */
export function once(check: Check): Check {
  return (value) => {
    if (settled.get(value as object) === check) return true;
    if (!known && !check(value)) return false;
    passed?.push([value as object, check]);
    return true;
  };
}

/**
 * Settles every record of history that passes its check in `accept`, once all of it has passed. Who
 * reads or saves a logbook takes it through here:
 *
 *     shell.state = settle(() => TrainingCore.validate(next));
 *
 * Only new records cost anything. When `accept` throws, nothing is frozen: what was refused can be
 * mended and offered again.
 *
 * Records that certainly are as they were when they passed (`checked`) are not looked into again.
 */
export function settle<T>(accept: () => T, checked = false): T {
  settleTrusted();
  const outer = passed;
  const before = known;
  known = checked;
  const mine: typeof passed = [];
  passed = mine;
  let accepted: T;
  try {
    accepted = accept();
  } finally {
    passed = outer;
    known = before;
  }
  for (const [record, check] of mine) {
    freeze(record);
    settled.set(record, check);
  }
  return accepted;
}

/**
 * A deep copy of plain data that shares the settled records, and so costs a fraction of a full one.
 * To change a record of history in it, put a new one in its place.
 */
export function copy<T>(value: T): T {
  settleTrusted();
  return copyOf(value);
}

function copyOf<T>(value: T): T {
  if (typeof value !== 'object' || value === null || settled.has(value)) return value;
  if (Array.isArray(value)) return value.map(copyOf) as T;
  const fields = Object.entries(value).map(([key, field]) => [key, copyOf(field)]);
  return Object.fromEntries(fields) as T;
}
