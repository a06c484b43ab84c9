import { elapsed } from '../../agenda/sessions/session-core/durations';
import { isRecord } from '../../ground/checks';
import { day } from '../../ground/days';
import type { ActivityDraft, SportTaskId } from '../../logbook/types';
import { TavoCheckInCore } from '../safety/check-in-core';
import { PelaSports, type Sport } from './sports';

export type SportForm = ActivityDraft['draft'];

/** The clock and the form of one sport session. Moments in milliseconds, lengths in seconds. */
export interface SportSession extends ActivityDraft {
  owner: string;
  task: SportTaskId;
  /** Names the session in notifications and on the phone. */
  id: string;
  running: boolean;
  /** When it was last started, 0 when it never was or training was paused. */
  start: number;
  /** It was stopped, and its duration waits to be checked. */
  review: boolean;
  /** What it had counted before it was last started. */
  elapsedBeforeRun?: number;
  stoppedAt?: number;
}

/** By account, week and task. */
export type SportClocks = Record<string, SportSession>;

const LONGEST = 86_400;
export const MANAGEABLE = 'Goed te doen';

const DISTANCE = ['running', 'walk', 'cycling', 'rowing', 'swimming'];
export const hasDistance = (sport: string): boolean => DISTANCE.includes(sport);
/** In minutes. */
export const longest = (sport: string): number => (sport === 'running' ? 300 : 600);
export const lighterTarget = (minutes: number): number => Math.max(1, Math.round(minutes * 0.8));

/** The sport of a task of the week; nothing for strength and for what is no such task. */
export function sportOf(task: string): Sport | undefined {
  const [, id = ''] = /^sport_([a-z]+)_[0-5]$/.exec(task) ?? [];
  return id !== 'strength' && Object.hasOwn(PelaSports.byId, id) ? PelaSports.byId[id] : undefined;
}

const text = (value: unknown): string => (typeof value === 'string' ? value : '');
const moment = (value: unknown): number =>
  typeof value === 'number' && Number.isFinite(value) && value > 0 ? value : 0;

/** A clock in shape, whatever it was made from. */
export function shaped(found: unknown, owner: string, task: SportTaskId): SportSession {
  const clock = isRecord(found) ? found : {};
  const form = isRecord(clock.draft) ? clock.draft : {};
  const start = moment(clock.start);
  const checkIn = clock.checkIn as SportSession['checkIn'];
  return {
    owner,
    task,
    id: text(clock.id) || crypto.randomUUID(),
    elapsed: moment(clock.elapsed),
    running: clock.running === true && start > 0,
    start,
    source: clock.source === 'timer' ? 'timer' : 'manual',
    review: clock.review === true,
    elapsedBeforeRun: moment(clock.elapsedBeforeRun),
    stoppedAt: moment(clock.stoppedAt),
    updatedAt: moment(clock.updatedAt),
    draft: {
      date: text(form.date) || day(),
      minutes: text(form.minutes),
      distance: text(form.distance),
      effort: text(form.effort) || MANAGEABLE,
      notes: text(form.notes),
    },
    ...(checkIn && TavoCheckInCore.validate(checkIn) && { checkIn }),
  };
}

/** The clocks that a device kept; what can't be read is left out. */
export function readSportClocks(kept: string | null): SportClocks {
  const found: unknown = JSON.parse(kept || '{}');
  if (!isRecord(found)) return {};
  return Object.fromEntries(
    Object.entries(found).flatMap(([key, clock]) =>
      isRecord(clock) && typeof clock.owner === 'string' && typeof clock.task === 'string'
        ? [[key, shaped(clock, clock.owner, clock.task)]]
        : [],
    ),
  );
}

/** Runs, or waits for its duration to be checked. */
export const isLive = ({ running, review }: Partial<SportSession>): boolean =>
  running === true || review === true;

/** Nothing was measured or typed. */
export const isIdle = (clock: ActivityDraft & Partial<SportSession>): boolean =>
  !isLive(clock) &&
  clock.elapsed === 0 &&
  !clock.draft.minutes &&
  !clock.draft.distance &&
  !clock.draft.notes;

/**
 * The clock to go on with: that of this device, or the one kept in the logbook when that is newer.
 * What runs or waits to be checked is never given up. A session that was only looked at on an earlier
 * day starts anew, with the date of today and without the check-in of then.
 */
export function clockToOpen(
  local: SportSession | undefined,
  kept: ActivityDraft | undefined,
  owner: string,
  task: SportTaskId,
  now = Date.now(),
): SportSession {
  const takesKept =
    kept && (!local || (!isLive(local) && (isIdle(local) || kept.updatedAt > local.updatedAt)));
  const clock = shaped(takesKept ? structuredClone(kept) : local, owner, task);
  const seen = clock.updatedAt ? day(new Date(clock.updatedAt)) : clock.draft.date;
  if (isIdle(clock) && seen !== day(new Date(now)))
    return { ...shaped({}, owner, task), updatedAt: now };
  return clock.updatedAt ? clock : { ...clock, updatedAt: now };
}

/** Stops a clock, so that its duration can be checked. */
export function stopForReview(clock: SportSession, now = Date.now()): void {
  if (clock.running) {
    clock.elapsedBeforeRun = clock.elapsed;
    clock.elapsed = elapsed(clock, now);
    clock.running = false;
    clock.stoppedAt = now;
  }
  clock.review = true;
  clock.updatedAt = now;
}

export const asDraft = ({
  elapsed: seconds,
  updatedAt,
  source,
  draft,
  checkIn,
}: SportSession): ActivityDraft => ({
  elapsed: Math.min(LONGEST, Math.max(0, seconds)),
  updatedAt,
  source,
  draft: { ...draft },
  ...(checkIn && { checkIn: structuredClone(checkIn) }),
});

/** Stops the clocks because training pauses; answers what the logbook has to keep of them, by task. */
export function park(
  clocks: readonly SportSession[],
  kept: Readonly<Record<SportTaskId, ActivityDraft>> = {},
  now = Date.now(),
): Record<SportTaskId, ActivityDraft> {
  const drafts: Record<SportTaskId, ActivityDraft> = {};
  for (const clock of clocks) {
    if (clock.running) {
      clock.elapsed = Math.min(LONGEST, elapsed(clock, now));
      Object.assign(clock, { running: false, start: 0, updatedAt: now });
    }
    const known = kept[clock.task];
    if (known && known.updatedAt >= clock.updatedAt) continue;
    clock.updatedAt ||= now;
    drafts[clock.task] = asDraft(clock);
  }
  return drafts;
}

/** Whole seconds as "27:05", with two-digit hours in front from one hour on. */
export function timerText(seconds: number): string {
  const whole = Math.floor(Math.max(0, seconds));
  const parts = [Math.floor(whole / 60) % 60, whole % 60];
  if (whole >= 3600) parts.unshift(Math.floor(whole / 3600));
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}

/** The present one first: what runs, then what was started last. */
export const byPresence = (one: SportSession, other: SportSession): number =>
  Number(other.running) - Number(one.running) || other.start - one.start;
