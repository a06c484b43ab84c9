import { isBoolean, isRecord } from '../../ground/checks';

/** The clock of one strength draft. It lives on this device; seconds, and moments in milliseconds. */
export interface WorkoutClock {
  /** Before the present run. */
  elapsed: number;
  /** When the present run began. */
  start: number;
  running: boolean;
  /** When the rest ends; 0 without one. */
  rest: number;
  /** 0 once a rest is over. */
  restRemaining?: number;
  /** How long the present rest is in all. */
  restDuration?: number;
  /** Begun and not finished, also while it is paused. */
  sessionActive?: boolean;
  /** Stopped from elsewhere: its duration waits to be checked. */
  review?: boolean;
  /** The exercise that was open last. */
  exercise?: number;
  /** When it was last started or looked into. */
  touched?: number;
  /** The account on whose workout it runs. */
  owner?: string;
  /** Counts what the phone app changed. */
  nativeRevision?: number;
}

/** By the id of the draft. */
export type WorkoutClocks = Record<string, WorkoutClock>;

const REST = 60;
export const LONGEST_REST = 180;
const DAY = 86_400;
/** A chime that comes later than this only startles. */
const CHIME_WITHIN = 5000;

const isClock = (value: unknown): value is WorkoutClock =>
  isRecord(value) &&
  [value.elapsed, value.start, value.rest].every(Number.isFinite) &&
  isBoolean(value.running);

/** The clock of a draft as it is kept, or a new one that goes on from what was counted before. */
export const clockOf = (kept: unknown, pausedSeconds?: unknown): WorkoutClock =>
  isClock(kept)
    ? kept
    : {
        elapsed: Number.isFinite(pausedSeconds) ? (pausedSeconds as number) : 0,
        start: 0,
        running: false,
        rest: 0,
      };

/** The device put its clock back: what was counted until then stays, and a rest goes on. */
export function moveBack(clock: WorkoutClock, back: number): void {
  for (const moment of ['start', 'rest', 'touched'] as const)
    if (clock[moment]) clock[moment] -= back;
}

/** What a device kept; anything unreadable is no clock at all. */
export function readClocks(text: string | null, now = Date.now()): WorkoutClocks {
  try {
    const kept: unknown = JSON.parse(text || '{}');
    if (!isRecord(kept)) return {};
    // Put back while no page was open: it went on until something was last done at least.
    for (const clock of Object.values(kept))
      if (isClock(clock) && clock.running && clock.start > now)
        moveBack(clock, Math.max(clock.start, clock.touched ?? 0) - now);
    return kept as WorkoutClocks;
  } catch {
    return {};
  }
}

/** How long the workout has lasted. */
export function seconds({ elapsed, start, running }: WorkoutClock, now = Date.now()): number {
  // A device that puts its clock right takes away nothing that was counted before.
  const total = elapsed + (running ? Math.max(0, now - start) / 1000 : 0);
  return Math.min(DAY, Math.max(0, total));
}

/** What is left of the rest, or what a next one begins with. */
export function restLeft({ rest, restRemaining }: WorkoutClock, now = Date.now()): number {
  if (rest) return Math.max(0, (rest - now) / 1000);
  return Number.isFinite(restRemaining) ? restRemaining! : REST;
}

/** "01:05"; minutes go on beyond an hour. */
export function timeLabel(value: number): string {
  const whole = Math.max(0, Math.ceil(value));
  const two = (part: number): string => String(part).padStart(2, '0');
  return `${two(Math.floor(whole / 60))}:${two(whole % 60)}`;
}

export function run(clock: WorkoutClock, now = Date.now()): void {
  clock.sessionActive = true;
  clock.review = false;
  clock.touched = now;
  if (clock.running) return;
  clock.start = now;
  clock.running = true;
  // A rest that was over before the break is no news any more.
  if (!clock.rest) delete clock.restRemaining;
}

export function pause(clock: WorkoutClock, now = Date.now()): void {
  if (!clock.running) return;
  clock.elapsed = seconds(clock, now);
  clock.start = 0;
  clock.running = false;
}

export function beginRest(clock: WorkoutClock, now = Date.now()): void {
  clock.sessionActive = true;
  clock.rest = now + REST * 1000;
  clock.restRemaining = REST;
  clock.restDuration = REST;
}

export function endRest(clock: WorkoutClock): void {
  clock.rest = 0;
  clock.restRemaining = 0;
}

/** Adds a minute, up to three in all; false when it is that long already. */
export function extendRest(clock: WorkoutClock, now = Date.now()): boolean {
  const left = clock.rest ? restLeft(clock, now) : 0;
  if (left >= LONGEST_REST) return false;
  const next = Math.min(LONGEST_REST, left + REST);
  clock.sessionActive = true;
  clock.restDuration =
    left > 0 ? Math.min(LONGEST_REST, Math.max(clock.restDuration ?? REST, left) + REST) : REST;
  clock.rest = now + next * 1000;
  clock.restRemaining = next;
  return true;
}

/** Its time has come, or the device put its clock back: no rest ends that far away. */
export const isRestOver = ({ rest }: WorkoutClock, now = Date.now()): boolean =>
  rest > 0 && (rest <= now || rest - now > LONGEST_REST * 1000);

/** Ends a rest whose time has come: with a chime, or in silence when that was a while ago. */
export function endDueRest(clock: WorkoutClock, now = Date.now()): 'chime' | 'silent' | undefined {
  if (!isRestOver(clock, now)) return undefined;
  const late = Math.abs(now - clock.rest);
  endRest(clock);
  return late < CHIME_WITHIN ? 'chime' : 'silent';
}

/** Something was done in this workout, so it is never built anew by itself. */
export const hasRun = (clock: WorkoutClock | undefined): boolean =>
  clock !== undefined && (clock.running || clock.elapsed > 0 || clock.rest > 0);
