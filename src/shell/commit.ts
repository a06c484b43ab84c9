import { TavoPrivacy } from '../cloud/consent/privacy';
import { notify } from '../kit/dom';
import type { Logbook } from '../logbook/types';
import type { Obstacle, Terms } from '../modules/app';
import { type Change, changed, measured } from './change';
import { save } from './logbook';
import { type WrittenLogbook, writeLogbook } from './record';
import { render } from './render';
import { shell } from './state';
import { stand } from './sync/versions';

const obstacles: Record<Obstacle, () => boolean> = {
  syncing: () => shell.busy,
  conflict: () => shell.conflict,
  unreadable: () => shell.corrupt,
  'no consent': () => TavoPrivacy.restricted(),
};

/** A change that can't be taken now; its sentence says why. */
class Refusal extends Error {}

function tellRefusal(event: Event, error: unknown): void {
  if (!(error instanceof Refusal)) return;
  event.preventDefault();
  notify(error.message);
}

/** For the window: who presses a button hears of a refusal, also where nothing else tells it. */
export const refusalEvents: Record<string, (event: Event) => void> = {
  error: (event) => tellRefusal(event, (event as ErrorEvent).error),
  unhandledrejection: (event) => tellRefusal(event, (event as PromiseRejectionEvent).reason),
};

/** A row of quick taps is kept in one go, at most this long after the last and after the first. */
const AFTER_LAST = 300;
const AFTER_FIRST = 1500;
/** Long enough for the answer to be painted. */
const SOONEST = 50;
/** Saving takes at most a tenth of the time between taps: what a crash can take is as little as that allows. */
const SHARE = 10;
let calm = AFTER_LAST;

/** Changes that are in the logbook and not yet on the device. */
let waiting: { key: string; changes: Change[]; left: Logbook; since: number } | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let listens = false;

const isWaiting = (): boolean => waiting?.key === shell.key && shell.user !== undefined;

/** Another tab or the cloud may have replaced the logbook: the changes are made in the new one too. */
function replay(): boolean {
  if (!waiting || !isWaiting() || waiting.left === shell.state) return false;
  for (const change of waiting.changes)
    try {
      shell.state = changed(shell.state, change);
    } catch {
      // It has no place in the new logbook.
    }
  waiting.left = shell.state;
  return true;
}

/** Keeps on this device, and sends, what was changed with `afterPaint`. */
export function keepWaiting(): void {
  clearTimeout(timer);
  const replayed = replay();
  const made = isWaiting() && waiting?.changes;
  waiting = undefined;
  if (made) {
    const start = performance.now();
    const { logbook, changes, written } = measured(shell.state, made);
    shell.state = logbook;
    save(changes, written, false);
    calm = Math.min(AFTER_LAST, Math.max(SOONEST, SHARE * (performance.now() - start)));
  }
  if (replayed) render();
}

function keepSoon(change: Change): void {
  if (!listens) {
    listens = true;
    // A page that is hidden may be ended without another word.
    document.addEventListener('visibilitychange', () => document.hidden && keepWaiting());
    window.addEventListener('pagehide', keepWaiting);
  }
  const now = Date.now();
  if (!waiting || !isWaiting())
    waiting = { key: shell.key, changes: [], left: shell.state, since: now };
  waiting.changes.push(change);
  waiting.left = shell.state;
  // Nobody may take the cloud's copy for newer than this.
  stand(shell, { ...shell, dirty: true });
  shell.sequence++;
  clearTimeout(timer);
  timer = setTimeout(keepWaiting, Math.min(calm, waiting.since + AFTER_FIRST - now));
}

/** More than this leaves no room in a backup for what is never refused. */
const OVERFULL = 2_000_000;

/** Whether a change that doesn't fit the cloud is refused. */
function isTooMuch({ size }: WrittenLogbook, always: Terms['always']): boolean {
  if (always === true) return false;
  // What any change leads to: one may bring a plan along that nothing speaks against any more.
  const before = writeLogbook(changed(shell.state, () => {})).size;
  // Who deletes something need not make all the room at once.
  return always ? before > OVERFULL : size > before;
}

/** See `commit` of the application's interface for the rooms. */
export function commit(change: Change, terms: Terms = {}): boolean {
  if (!shell.user) return false;
  const { unless = [], because, always, quiet, afterPaint } = terms;
  if (unless.some((obstacle) => obstacles[obstacle]()))
    throw new Refusal(because ?? 'Los eerst het opslag- of synchronisatieprobleem op.');
  replay();
  const checked = changed(shell.state, change);
  if (afterPaint) {
    shell.state = checked;
    keepSoon(change);
    return true;
  }
  const earlier = isWaiting() ? waiting!.changes : [];
  const { logbook, changes, written } = measured(checked, [...earlier, change]);
  if (!written.fits && isTooMuch(written, always))
    throw new Refusal(
      'Je logboek is vol. Download een back-up via Instellingen en verwijder daarna oude trainingen of maaltijden.',
    );
  clearTimeout(timer);
  waiting = undefined;
  shell.state = logbook;
  save(changes, written);
  if (!quiet) render();
  return true;
}
