import { addDays, type DayString, monday } from '../../ground/days';
import type { Logbook } from '../../logbook/types';
import { TavoModules } from '../../modules/registry';
import { hasDistance } from '../../training/sports/clock-core';
import { TavoStrengthIndex } from '../../training/strength-index';
import { strengthHistory } from '../../training/strength-index/strength-history';
import { PelaProgressCore } from './progress-core';

/** What a sport can be followed by. */
export type SportMetric = 'distance' | 'minutes' | 'count' | 'totalMinutes' | 'speed' | 'pace';

/** The sessions of one sport in one week; without a distance some metrics are unknown. */
export interface SportWeek extends Record<'minutes' | 'count' | 'totalMinutes', number> {
  /** The Monday. */
  date: DayString;
  /** Sessions with a distance. */
  distanceCount: number;
  /** Kilometres of a session, or metres for swimming. */
  distance: number | null;
  speed: number | null;
  /** Minutes for a kilometre, or for 100 metres of swimming. */
  pace: number | null;
}

interface SportRecord {
  date: DayString;
  minutes: number;
  distance: number | null;
}

export const metricsOf = (sport: string): readonly SportMetric[] =>
  hasDistance(sport)
    ? ['distance', 'minutes', 'count', 'totalMinutes', 'speed', 'pace']
    : ['minutes', 'count', 'totalMinutes'];

/** A run from the sport dialog is kept twice, as an activity and as a run; it counts once. */
export function sportRecords(
  { activities = [], runs }: Pick<Logbook, 'activities' | 'runs'>,
  sport: string,
  today: DayString,
): SportRecord[] {
  const isRunning = sport === 'running';
  const mirrored = new Set(isRunning ? runs.map(({ id }) => id) : []);
  const records: SportRecord[] = activities.filter(
    (one) => one.sport === sport && !mirrored.has(`activity-${one.id}`),
  );
  if (isRunning)
    for (const { date, minutes, distanceKm } of runs)
      records.push({ date, minutes, distance: distanceKm ?? null });
  return records.filter(({ date, minutes }) => date <= today && minutes > 0);
}

function summarise(date: DayString, records: readonly SportRecord[], sport: string): SportWeek {
  const measured = records.filter(({ distance }) => distance !== null && distance > 0);
  const sum = (list: readonly SportRecord[]) =>
    list.reduce((total, { minutes }) => total + minutes, 0);
  const km = measured.reduce((total, { distance }) => total + distance!, 0);
  const isSwimming = sport === 'swimming';
  const totalMinutes = sum(records);
  return {
    date,
    count: records.length,
    distanceCount: measured.length,
    totalMinutes,
    minutes: totalMinutes / records.length,
    distance: km > 0 ? (km / measured.length) * (isSwimming ? 1000 : 1) : null,
    speed: km > 0 ? (km / sum(measured)) * 60 : null,
    pace: km > 0 ? sum(measured) / km / (isSwimming ? 10 : 1) : null,
  };
}

/** The weeks in which a sport was done, oldest first. */
export function sportSeries(
  logbook: Pick<Logbook, 'activities' | 'runs'>,
  sport: string,
  today: DayString,
): SportWeek[] {
  const weeks = new Map<DayString, SportRecord[]>();
  for (const record of sportRecords(logbook, sport, today)) {
    const week = monday(record.date);
    const records = weeks.get(week);
    if (records) records.push(record);
    else weeks.set(week, [record]);
  }
  return [...weeks]
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .map(([date, records]) => summarise(date, records, sport));
}

/** The weeks of the present strength index, or of the one from before there were benchmarks. */
export const strengthSeries = (
  logbook: Logbook,
  today: DayString,
): { date: DayString; strength: number | null; matched?: number }[] =>
  TavoStrengthIndex.shown(logbook)
    ? TavoStrengthIndex.series(logbook, today)
    : strengthHistory(logbook, today);

/** The mean of each week's weigh-ins; these are in order of time. */
export function weightSeries(
  weighIns: readonly { date: DayString; kg: number }[],
): { date: DayString; kg: number }[] {
  const weeks: { date: DayString; kg: number }[] = [];
  let [end, count, sum]: [DayString, number, number] = ['', 0, 0];
  for (const { date, kg } of weighIns) {
    if (date > end) {
      const start = monday(date);
      end = addDays(start, 6);
      [count, sum] = [0, 0];
      weeks.push({ date: start, kg });
    }
    count++;
    sum += kg;
    weeks.at(-1)!.kg = sum / count;
  }
  return weeks;
}

/** Every week up to now, at most so many; those in which nothing was noted hold only their date. */
export function windowRows<Row extends { date: DayString }>(
  rows: readonly Row[],
  today: DayString,
  range: number | 'all',
): (Row | { date: DayString })[] {
  const end = monday(today);
  const first = rows[0]?.date ?? end;
  const earliest = range === 'all' ? first : addDays(end, -7 * (range - 1));
  const [, start = end] = [first, earliest].sort();
  const known = new Map(rows.map((row) => [row.date, row]));
  const weeks: (Row | { date: DayString })[] = [];
  for (let date = start; date <= end; date = addDays(date, 7))
    weeks.push(known.get(date) ?? { date });
  return weeks;
}

/** The charts that somebody has, by what they do and by what is on. */
export function chartsOf(logbook: Logbook): string[] {
  const { coaching, activities = [], sessions, runs } = logbook;
  const chosen = new Set([
    ...(coaching ? Object.keys(coaching.intake.sports ?? {}) : ['strength', 'running']),
    ...activities.map(({ sport }) => sport),
    ...(sessions.length > 0 ? ['strength'] : []),
    ...(runs.length > 0 ? ['running'] : []),
    ...['weight', 'calories', 'water'],
  ]);
  const moduleOf = (id: string) => {
    if (id === 'weight') return 'progress';
    return id === 'calories' || id === 'water' ? 'diary' : 'training';
  };
  return PelaProgressCore.ids.filter(
    (id) =>
      chosen.has(id) &&
      TavoModules.enabled(logbook, 'progress') &&
      TavoModules.enabled(logbook, moduleOf(id)),
  );
}
