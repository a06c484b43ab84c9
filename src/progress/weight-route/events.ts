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

function validate(list: unknown): RouteEvent[] | undefined {
  if (list === undefined) return undefined;
  if (!isList(list, 200) || !all(list, validEvent)) throw new Error('Ongeldige doelgeschiedenis.');
  return list as RouteEvent[];
}

export const TavoWeightRoute = { validate };
