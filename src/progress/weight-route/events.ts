import { all, isList, isRecord } from '../../ground/checks';
import type { DayString } from '../../ground/days';

/** What became of one goal on the weight route. */
export interface RouteEvent {
  kg: number;
  date: DayString | null;
  outcome: 'reached' | 'missed';
  /** The day on which the outcome was recorded. */
  on: DayString;
  /** The latest weigh-in at that moment. */
  weight?: number | null;
}

/** Older ones make room. */
export const MOST_EVENTS = 200;

const isDay = (value: unknown): boolean =>
  typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value);

function validEvent(value: unknown): boolean {
  return (
    isRecord(value) &&
    Number.isFinite(value.kg) &&
    (value.date === null || isDay(value.date)) &&
    (value.outcome === 'reached' || value.outcome === 'missed') &&
    isDay(value.on) &&
    (value.weight === undefined || value.weight === null || Number.isFinite(value.weight))
  );
}

export function validateRouteEvents(list: unknown): RouteEvent[] | undefined {
  if (list === undefined) return undefined;
  if (!isList(list, MOST_EVENTS) || !all(list, validEvent))
    throw new Error('Ongeldige doelgeschiedenis.');
  return list as RouteEvent[];
}
