import {
  type ActiveSport,
  type SportSessions,
  TavoSessions,
  type TrainingClaim,
} from '../../agenda/sessions/sessions';
import { TavoPrivacy } from '../../cloud/consent/privacy';
import { keepText } from '../../device/second-copy';
import { monday } from '../../ground/days';
import { watchClock } from '../../ground/set-back';
import { later } from '../../kit/later';
import { TavoLifeCore } from '../../life/life-core';
import { openLife } from '../../life/open';
import type { SportTaskId } from '../../logbook/types';
import { accountId, app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import {
  byPresence,
  clockToOpen,
  isIdle,
  isLive,
  park,
  readSportClocks,
  type SportClocks,
  type SportSession,
  sportOf,
  stopForReview,
} from './clock-core';

/** Holds the sport clocks of this device, whoever they belong to. */
export const SPORT_CLOCKS_KEY = 'pelaro-sport-clocks-v1';

/** The screen with the clock and the form. */
export const screen = later(() => import('./session'));

let known: SportClocks | undefined;
const putBack = watchClock();

function clocks(): SportClocks {
  if (known) return known;
  try {
    known = readSportClocks(localStorage.getItem(SPORT_CLOCKS_KEY));
  } catch {
    known = {};
  }
  return known;
}

/** Another tab changed a clock. */
export function followSportClocks(): void {
  known = undefined;
  // It knows the time of the device.
  putBack();
  screen.part?.follow();
}

export function keepSportClocks(): void {
  try {
    keepText(SPORT_CLOCKS_KEY, JSON.stringify(clocks()));
  } catch {
    // They go on in memory, and are written again at the next change.
  }
}

/** The device may put its clock back: what was counted until then stays. */
export function followTime(): void {
  const back = putBack();
  const running = back ? own().filter((clock) => clock.running) : [];
  if (running.length === 0) return;
  for (const clock of running) clock.start -= back;
  keepSportClocks();
}

const own = (): SportSession[] => {
  const account = accountId();
  return account === undefined ? [] : Object.values(clocks()).filter((c) => c.owner === account);
};
const live = (): SportSession[] =>
  TavoModules.enabled(app.logbook(), 'training') ? own().filter(isLive).sort(byPresence) : [];

/** The clock of a task as it is now; another tab may have replaced it. */
export const sportClock = (task: SportTaskId): SportSession | undefined =>
  own().find((clock) => clock.task === task);

/** Whether a session of a task was begun: here, or on the device that left it in the logbook. */
export function isSportBegun(task: SportTaskId): boolean {
  const kept = app.logbook().activityDrafts?.[task];
  return [sportClock(task), kept].some((session) => session && !isIdle(session));
}

/** Finds or makes the clock of a task. It stays the same one across midnight and the week's end. */
export function openClock(account: string, task: SportTaskId): SportSession {
  const all = clocks();
  const key =
    Object.keys(all).find((name) => all[name]!.owner === account && all[name]!.task === task) ??
    `${account}-${monday()}-${task}`;
  const clock = clockToOpen(all[key], app.logbook().activityDrafts?.[task], account, task);
  all[key] = clock;
  keepSportClocks();
  return clock;
}

export function dropSportClock(task: SportTaskId): void {
  const clock = sportClock(task);
  for (const [key, one] of Object.entries(clocks())) if (one === clock) delete clocks()[key];
  keepSportClocks();
}

/** The device keeps nothing of this account any more. */
export function forgetSportClocks(account: string): void {
  for (const [key, { owner }] of Object.entries(clocks()))
    if (owner === account) delete clocks()[key];
  keepSportClocks();
}

/** Stops every clock, and keeps what they hold in the logbook so that another device can go on. */
export function pauseSports(): void {
  screen.part?.close();
  const mine = own();
  if (mine.length === 0) return;
  const drafts = park(mine, app.logbook().activityDrafts);
  if (Object.keys(drafts).length === 0) return;
  keepSportClocks();
  // Without consent no health data is written any more.
  if (TavoPrivacy.restricted()) return;
  app.commit(
    (next) => {
      next.activityDrafts = { ...next.activityDrafts, ...drafts };
    },
    { afterPaint: true },
  );
}

/** A sport is being done right now. */
export const sportRuns = (): boolean => own().some(({ running }) => running);

const nameOf = ({ task }: SportSession): string => sportOf(task)?.name ?? 'Sport';

function activeSession(): ActiveSport | undefined {
  const [clock] = live();
  if (!clock) return undefined;
  const { id, owner: account, running, start, stoppedAt } = clock;
  const until = running ? start : stoppedAt || Date.now();
  return {
    ...({ kind: 'sport', id, account, running, timers: [] } as const),
    name: nameOf(clock),
    startedAt: until - clock.elapsed * 1000,
  };
}

/** What every display of live sessions knows of other sports. */
export const sportSessions: SportSessions = {
  sessionDescriptors: () =>
    live().map(
      (clock): TrainingClaim => ({
        kind: 'sport',
        id: clock.id,
        account: clock.owner,
        name: nameOf(clock),
        running: clock.running,
        review: clock.review,
        startedAt: clock.start,
      }),
    ),
  activeSession,
  stopSession(id, show = true) {
    const clock = own().find((one) => one.id === id);
    if (!clock) return;
    stopForReview(clock);
    keepSportClocks();
    if (show) openSport(clock.task, true);
    TavoSessions.refresh();
  },
  resumeSession(id = activeSession()?.id) {
    const clock = live().find((one) => one.id === id);
    if (clock) openSport(clock.task);
  },
  close: () => screen.part?.close(),
};

/** Opens the clock and the form of a sport session of the week. */
export function openSport(task: SportTaskId, review = false): void {
  const account = accountId();
  if (!account || !sportOf(task) || !TavoModules.enabled(app.logbook(), 'training')) return;
  // The plan was made for another situation.
  if (TavoLifeCore.needsReview(app.logbook())) {
    openLife('health');
    return;
  }
  void screen.use(({ open }) => {
    if (accountId() === account) open(task, review);
  });
}
