import { TavoChime } from '../../agenda/alerts/chime';
import { isLeftToOthers, ringOnce } from '../../agenda/alerts/in-turn';
import { TavoActiveWorkout } from '../../agenda/sessions/active-workout';
import { TavoSessions } from '../../agenda/sessions/sessions';
import { TavoPrivacy } from '../../cloud/consent/privacy';
import { keepText } from '../../device/second-copy';
import { watchClock } from '../../ground/set-back';
import { say } from '../../language';
import type { PlanLetter, StrengthDraft } from '../../logbook/types';
import { accountId, app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import {
  clockOf,
  endDueRest,
  extendRest,
  isRestOver,
  moveBack,
  pause,
  readClocks,
  seconds,
  type WorkoutClock,
  type WorkoutClocks,
} from './clock-core';

/** Holds the clocks of every strength workout on this device, whoever it belongs to. */
export const CLOCKS_KEY = 'pelaro-clocks-v1';
/** Where an earlier version kept them as long as the tab lived. */
const OLD_KEY = 'morsk-clocks';

let known: WorkoutClocks | undefined;
const putBack = watchClock();

export function clocks(): WorkoutClocks {
  if (known) return known;
  try {
    known = readClocks(localStorage.getItem(CLOCKS_KEY) || sessionStorage.getItem(OLD_KEY));
  } catch {
    known = {};
  }
  return known;
}

/** Another tab changed a clock. */
export function followClocks(): void {
  known = undefined;
  // It knows the time of the device.
  putBack();
}

function followTime(): void {
  const back = putBack();
  if (!back) return;
  for (const [, clock] of withClock()) moveBack(clock, back);
  keepClocks();
}

export function keepClocks(): void {
  try {
    keepText(CLOCKS_KEY, JSON.stringify(clocks()));
  } catch {
    // They go on in memory, and are written again at the next change.
  }
  tell();
}

let telling: ReturnType<typeof setTimeout> | undefined;
/** What else shows the workout follows once the press was answered. */
function tell(): void {
  if (telling) return;
  telling = setTimeout(() => {
    telling = undefined;
    TavoActiveWorkout.changed();
  });
}

/** The clock of a draft; one that never ran goes on from the time that was noted in the draft. */
export const clockFor = ({ id, pausedSeconds }: StrengthDraft): WorkoutClock =>
  clockOf(clocks()[id], pausedSeconds);

export function changeClock(draft: StrengthDraft, change: (clock: WorkoutClock) => void): void {
  const clock = clockFor(draft);
  change(clock);
  put(draft, clock);
  keepClocks();
}

export function dropClock(id: string): void {
  if (!(id in clocks())) return;
  delete clocks()[id];
  keepClocks();
}

const drafts = (): StrengthDraft[] => Object.values(app.logbook().drafts);
const withClock = (): [StrengthDraft, WorkoutClock][] =>
  drafts().flatMap((draft) => (clocks()[draft.id] ? [[draft, clockFor(draft)]] : []));

/** Ends every rest whose time has come, with a sound when that was just now. */
export function endRests(): void {
  if (!TavoModules.enabled(app.logbook(), 'training')) return;
  followTime();
  for (const [draft, kept] of withClock()) {
    const { rest } = kept;
    if (!isRestOver(kept) || isLeftToOthers(rest)) continue;
    changeClock(draft, (clock) => {
      if (endDueRest(clock) === 'chime' && !TavoActiveWorkout.nativeAlerts())
        ringOnce('rest', `${draft.id}-${rest}`, rest);
    });
    app.notify(
      say(
        'Je rust is voorbij. Ga verder als je er klaar voor bent.',
        "Your rest is over. Continue when you're ready.",
      ),
    );
  }
}

export function addRestMinute(draft: StrengthDraft): void {
  if (!TavoSessions.allowTraining('strength', draft.id)) return;
  TavoChime.unlock();
  changeClock(draft, extendRest);
}

export function addRestTo(letter: PlanLetter): void {
  const draft = app.logbook().drafts[letter];
  if (draft && clocks()[draft.id]) addRestMinute(draft);
}

/** Whose clock it is outlives the workout in the logbook, which may be gone when a device is cleared. */
function put({ id }: StrengthDraft, clock: WorkoutClock): void {
  const owner = accountId();
  if (owner) clock.owner = owner;
  clocks()[id] = clock;
}

/** Stops the other clocks: one workout is trained at a time. */
export function pauseOthers(id: string): void {
  for (const [draft, clock] of withClock()) {
    if (draft.id === id) continue;
    pause(clock);
    clock.rest = 0;
    put(draft, clock);
  }
}

/** Stops every clock, and notes its time in the draft so that another device can go on from it. */
export function pauseWorkouts(): void {
  const stopped = withClock().filter(
    ([{ pausedSeconds = 0 }, { running, rest, elapsed }]) =>
      running || rest || elapsed !== pausedSeconds,
  );
  if (stopped.length === 0) return;
  for (const [draft, clock] of stopped) {
    pause(clock);
    clock.rest = 0;
    put(draft, clock);
  }
  keepClocks();
  // Without consent no health data is written any more; the logbook is about to lose its workouts.
  if (TavoPrivacy.restricted()) return;
  const times = new Map(stopped.map(([{ id }, clock]) => [id, clock.elapsed]));
  app.commit(
    ({ drafts }) => {
      for (const draft of Object.values(drafts)) {
        const time = times.get(draft.id);
        if (time !== undefined) draft.pausedSeconds = time;
      }
    },
    { afterPaint: true },
  );
}

/** Something is being trained right now. */
export const trains = (): boolean => withClock().some(([, { running }]) => running);

/** The device keeps nothing of this account any more. */
export function forgetClocks(account: string): void {
  for (const [id, { owner }] of Object.entries(clocks()))
    if (owner === account) delete clocks()[id];
  keepClocks();
}

export const clockTime = (clock: WorkoutClock): number => seconds(clock);
