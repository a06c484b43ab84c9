import type { DayString } from '../../ground/days';
import { type BodyPoint, type Moment, TavoBodyCore } from './body-core';

export interface Measured {
  date: DayString;
  value: number;
}

/** What was known of a body at one place on the timeline. */
interface BodySnapshot {
  /** The first value of each point. */
  baseline: Partial<Record<BodyPoint, number>>;
  values: Partial<Record<BodyPoint, number>>;
  /** Of the nearest moment. */
  date: DayString | null;
  fat: number | null;
  fatBaseline: number | null;
}

/** Every value of one point, or of body fat. */
export const pointHistory = (moments: readonly Moment[], id: BodyPoint | 'fat'): Measured[] =>
  moments.flatMap(({ date, values, fat }) => {
    const value = id === 'fat' ? fat : values[id];
    return value === undefined ? [] : [{ date, value }];
  });

/** A place on the timeline as a number that exists on it. */
export const placeOn = (moments: readonly Moment[], time: number): number =>
  Math.min(Math.max(0, moments.length - 1), Math.max(0, Number.isNaN(time) ? 0 : time));

/**
 * The body at a place on the timeline, which may lie between two moments. A value moves on only when
 * it was measured at the next moment; until then it holds, so that nothing is made up.
 */
export function snapshot(moments: readonly Moment[], time: number): BodySnapshot {
  const place = placeOn(moments, time);
  const from = moments[Math.floor(place)];
  const to = moments[Math.ceil(place)];
  if (!from || !to) return { baseline: {}, values: {}, date: null, fat: null, fatBaseline: null };

  const known = (id: BodyPoint | 'fat') => {
    const history = pointHistory(moments, id);
    const current = history.findLast(({ date }) => date <= from.date)?.value;
    if (current === undefined) return undefined;
    const next = history.find(({ date }) => date === to.date)?.value ?? current;
    return {
      first: history[0]!.value,
      value: current + (next - current) * (place - Math.floor(place)),
    };
  };
  const baseline: BodySnapshot['baseline'] = {};
  const values: BodySnapshot['values'] = {};
  for (const id of TavoBodyCore.ids) {
    const found = known(id);
    if (!found) continue;
    baseline[id] = found.first;
    values[id] = found.value;
  }
  const fat = known('fat');
  return {
    baseline,
    values,
    date: moments[Math.round(place)]!.date,
    fat: fat?.value ?? null,
    fatBaseline: fat?.first ?? null,
  };
}
