import { type DayString, day, fromOrdinal, monday, ordinal } from '../../ground/days';
import type { Logbook, SetRow, StrengthSession } from '../../logbook/types';
import { PelaLibrary } from '../exercises';
import type { StrengthAnchor } from './anchors';
import { current, type StrengthPeriod } from './record';

export interface StrengthWeek {
  /** The Monday. */
  date: DayString;
  /** 100 in the first complete week; null in a week that lacks a benchmark. */
  strength: number | null;
  /** The mean set of each benchmark; null without one. */
  values: (number | null)[];
  /** How many benchmarks were trained. */
  matched: number;
  exercises: number;
  periodId: string;
}

/** What a working set is worth; nothing when it wasn't done the way the benchmark asks. */
function worth({ done, warmup, kg, reps }: SetRow, mode: StrengthAnchor['mode'], each: number) {
  if (!done || warmup || typeof kg !== 'number' || typeof reps !== 'number') return undefined;
  if (!(reps > 0) || !(kg >= 0) || (kg === 0) !== (mode === 'body')) return undefined;
  return mode === 'body' ? reps : kg * each * reps;
}

/** The working sets of one benchmark in a week. */
interface Collected {
  sum: number;
  count: number;
}

function collect(session: StrengthSession, period: StrengthPeriod, week: Collected[]): void {
  for (const set of session.sets) {
    if (set.benchmarkPeriod !== period.id || set.timed || set.legacy) continue;
    const place = period.anchors.findIndex(
      ({ id, variant }) => id === set.exercise && variant === set.variant,
    );
    const anchor = period.anchors[place];
    const collected = week[place];
    if (!anchor || !collected) continue;
    const pair = session.dumbbellEach && PelaLibrary.byId.get(anchor.id)?.dumbbells === 2;
    for (const row of set.rows) {
      const value = worth(row, anchor.mode, pair ? 2 : 1);
      if (value === undefined) continue;
      collected.sum += value;
      collected.count++;
    }
  }
}

const mean = ({ sum, count }: Collected): number | null => (count ? sum / count : null);

const isComplete = (values: readonly (number | null)[]): values is number[] =>
  !values.includes(null);

type Measured = Pick<Logbook, 'sessions' | 'strengthIndex'>;

/**
 * Sample sessions have a measuring period that nothing but they tell of, so that it goes with them
 * and the person's own periods stay as they are.
 */
function samplePeriod({ sessions }: Measured): StrengthPeriod | undefined {
  const samples = sessions.filter(({ devSample }) => devSample);
  const marked = samples.flatMap(({ sets }) => sets.filter((set) => set.benchmarkPeriod));
  const id = marked[0]?.benchmarkPeriod;
  const devSample = samples[0]?.devSample;
  if (!id || !devSample) return undefined;
  const anchors = new Map<string, StrengthAnchor>();
  for (const { exercise, variant, rows } of marked) {
    const mode = rows.every(({ kg }) => kg === 0) ? 'body' : 'load';
    anchors.set(exercise, { id: exercise, variant, mode });
  }
  const [startDate = ''] = samples.map(({ date }) => date).sort();
  return { id, startDate, startedAt: 0, anchors: [...anchors.values()], devSample };
}

/** The measuring period to show: that of the sample data while there is any, else the present one. */
export const shown = (state: Measured): StrengthPeriod | undefined =>
  samplePeriod(state) ?? current(state);

/** Every week of a period, with the index where all benchmarks were trained. */
export function series(
  state: Measured,
  today: DayString = day(),
  period: StrengthPeriod | undefined = shown(state),
): StrengthWeek[] {
  if (!period) return [];
  const { sessions, strengthIndex } = state;
  const { id, anchors, startDate, startedAt } = period;
  const next = period.devSample
    ? undefined
    : strengthIndex?.periods.find((one) => one.startedAt > startedAt);
  const until = next?.startedAt ?? Number.POSITIVE_INFINITY;
  const endDay = next ? day(new Date(next.startedAt)) : today;
  const last = endDay < today ? endDay : today;

  const first = ordinal(monday(startDate));
  const weekOf = (date: DayString): number => Math.floor((ordinal(date) - first) / 7);
  const weeks = Array.from({ length: Math.max(0, weekOf(last) + 1) }, (): Collected[] =>
    anchors.map(() => ({ sum: 0, count: 0 })),
  );
  for (const session of sessions) {
    const { date, createdAt, devSample } = session;
    if (devSample !== period.devSample || date < startDate || date > last) continue;
    if (createdAt < startedAt || createdAt >= until) continue;
    const week = weeks[weekOf(date)];
    if (week) collect(session, period, week);
  }

  let baseline: number[] | undefined;
  return weeks.map((collected, week) => {
    const date = fromOrdinal(first + 7 * week);
    const values = collected.map(mean);
    let strength: number | null = null;
    if (isComplete(values)) {
      baseline ??= values;
      const base = baseline;
      const shares = values.map((value, place) => value / base[place]!);
      strength = (100 * shares.reduce((sum, share) => sum + share, 0)) / shares.length;
    }
    const matched = values.filter((value) => value !== null).length;
    return { date, strength, values, matched, exercises: anchors.length, periodId: id };
  });
}
