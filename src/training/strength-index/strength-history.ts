import { type DayString, monday } from '../../ground/days';
import type { ExerciseSet, Logbook } from '../../logbook/types';

/** Per measure (an exercise done one way, with or without weight) the worth of every set. */
type Measures = Map<string, number[]>;

function collect(set: ExerciseSet, measures: Measures): void {
  for (const { done, kg, reps } of set.rows) {
    if (!done || typeof kg !== 'number' || typeof reps !== 'number') continue;
    if (!(reps > 0) || !(kg >= 0)) continue;
    const key = JSON.stringify([set.exercise, set.variant, kg === 0]);
    const values = measures.get(key) ?? [];
    values.push(kg === 0 ? reps : kg * reps);
    measures.set(key, values);
  }
}

const mean = (values: readonly number[]): number =>
  values.reduce((sum, value) => sum + value, 0) / values.length;

/**
 * The combined index of everything that was trained, from before there were benchmarks: 100 in the
 * first week, then by how much each exercise changed since it was last done. An exercise that isn't
 * repeated counts as unchanged. Weeks in which nothing can be compared are left out.
 */
export function strengthHistory(
  { sessions }: Pick<Logbook, 'sessions'>,
  today: DayString,
): { date: DayString; strength: number }[] {
  const weeks = new Map<DayString, Measures>();
  for (const { date, sets } of sessions) {
    if (date > today) continue;
    const week = monday(date);
    const measures = weeks.get(week) ?? new Map();
    weeks.set(week, measures);
    for (const set of sets) if (!set.timed) collect(set, measures);
  }
  const last = new Map<string, number>();
  const rows: { date: DayString; strength: number }[] = [];
  let strength = 100;
  for (const [date, measures] of [...weeks].sort(([a], [b]) => (a < b ? -1 : 1))) {
    const known = last.size;
    let matched = 0;
    let change = 0;
    for (const [key, values] of measures) {
      const value = mean(values);
      const before = last.get(key);
      if (before !== undefined) {
        matched++;
        change += Math.log(value / before);
      }
      last.set(key, value);
    }
    if (matched) strength *= Math.exp(change / known);
    if (matched || (!known && measures.size)) rows.push({ date, strength });
  }
  return rows;
}
