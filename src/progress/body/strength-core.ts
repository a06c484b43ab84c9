import { byDate, type DayString } from '../../ground/days';
import type { Logbook } from '../../logbook/types';
import { type GroupKey, PelaLibrary } from '../../training/exercises';
import type { BodyPoint } from './body-core';

/** The muscles that shape what is measured at each point. */
const musclesOf: Readonly<Record<BodyPoint, readonly GroupKey[]>> = {
  chest: ['chest', 'back'],
  arm: ['biceps', 'triceps', 'shoulders'],
  waist: [],
  hips: ['glutes'],
  thigh: ['thighs'],
};

/** Exercises of the starter plans, which the library does not hold. */
const starterExercises: ReadonlyMap<string, GroupKey> = new Map([
  ...(['squat', 'squat2', 'curl', 'extension', 'legcurl', 'legext'] as const).map(
    (id) => [id, 'thighs'] as const,
  ),
  ...(['lowrow', 'lowrow_single', 'lowrow_pause', 'pulldown', 'pulldown2'] as const).map(
    (id) => [id, 'back'] as const,
  ),
  ...(['pulldown_single', 'pulldown_pause', 'birddog'] as const).map((id) => [id, 'back'] as const),
  ['incline', 'chest'],
  ['deadbug', 'abs'],
  ['glutebridge', 'glutes'],
]);

interface Lifted {
  date: DayString;
  kg: number;
  reps: number;
}

/** Everything that was lifted with one variant of one exercise. */
export interface TrainingGroup {
  key: string;
  id: string;
  name: string;
  variant: string;
  rows: Lifted[];
}

interface SeriesPoint extends Lifted {
  value: number;
}

/** Sets with a weight are compared at the same repetitions, those without by their repetitions. */
export type Comparison = 'bodyweight' | number;

/** What was trained of the muscles round a point, or of those round any point. */
export function training(
  logbook: Pick<Logbook, 'sessions'>,
  point: BodyPoint | null,
  today: DayString,
): TrainingGroup[] {
  const wanted = new Set(point ? musclesOf[point] : Object.values(musclesOf).flat());
  const groups = new Map<string, TrainingGroup>();
  const sessions = logbook.sessions
    .filter(({ devSample, date }) => !devSample && date <= today)
    .sort(byDate);
  for (const { date, sets } of sessions)
    for (const { exercise: id, name, variant, timed, rows } of sets) {
      const known = PelaLibrary.byId.get(id);
      const muscle = known?.group ?? starterExercises.get(id);
      if (timed || !muscle || !wanted.has(muscle)) continue;
      const key = JSON.stringify([id, variant || '']);
      for (const { kg, reps, done } of rows) {
        if (!done || typeof kg !== 'number' || typeof reps !== 'number' || reps <= 0) continue;
        if (!groups.has(key))
          groups.set(key, {
            key,
            id,
            name: known?.name || name || id,
            variant: variant || '',
            rows: [],
          });
        groups.get(key)!.rows.push({ date, kg, reps });
      }
    }
  return [...groups.values()];
}

/** The best set of each day that can be compared with the others. */
export function series(group: TrainingGroup | undefined, by: Comparison): SeriesPoint[] {
  const best = new Map<DayString, SeriesPoint>();
  for (const row of group?.rows ?? []) {
    if (by === 'bodyweight' ? row.kg !== 0 : row.kg === 0 || row.reps !== by) continue;
    const value = by === 'bodyweight' ? row.reps : row.kg;
    if (value > (best.get(row.date)?.value ?? 0)) best.set(row.date, { ...row, value });
  }
  return [...best.values()];
}
