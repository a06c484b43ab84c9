import { clock } from '../../../ground/clock';

/** The clock of a sport. Moments in milliseconds, lengths in seconds. */
interface SportClock {
  running?: boolean;
  /** When it was last started. */
  start: number;
  /** Counted before that; once stopped, everything. */
  elapsed?: number;
  /** Of a stopped clock: what it had counted before it was last started. */
  elapsedBeforeRun?: number;
}

/** Minutes as "m:ss"; what is no length counts as none. */
export const formatDuration = (minutes: number): string =>
  clock(minutes > 0 && Number.isFinite(minutes) ? minutes : 0);

/** The minutes in "12,5", "12:30" or "1:02:30"; NaN for anything else. */
export function parseDuration(typed: string): number {
  const text = typed.trim().replace(',', '.');
  const [, minutes, seconds] = /^(\d{1,3}):([0-5]?\d)$/.exec(text) ?? [];
  if (minutes) return Number(minutes) + Number(seconds) / 60;
  const long = /^(\d{1,2}):([0-5]?\d):([0-5]?\d)$/.exec(text);
  if (long) return Number(long[1]) * 60 + Number(long[2]) + Number(long[3]) / 60;
  return /^\d{1,3}(\.\d{1,2})?$/.test(text) ? Number(text) : Number.NaN;
}

/** Rounded to hundredths. Fails with "duration" when nobody trains that long or that briefly. */
export function correctedMinutes(minutes: number, most = 600): number {
  if (!(minutes >= 1 && minutes <= most)) throw new Error('duration');
  return Math.round(minutes * 100) / 100;
}

/** How long a stopped sport lasted when it ended at `end`. Fails with "end" or "duration". */
export function minutesAtEnd(sport: SportClock, end: number, now = Date.now()): number {
  if (!(end >= sport.start && end <= now)) throw new Error('end');
  return correctedMinutes(((sport.elapsedBeforeRun ?? 0) + (end - sport.start) / 1000) / 60);
}

/** The seconds on a clock. */
export function elapsed(sport: SportClock, now = Date.now()): number {
  const run = sport.running ? Math.max(0, now - sport.start) / 1000 : 0;
  return Math.max(0, sport.elapsed ?? 0) + run;
}
