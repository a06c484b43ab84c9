import { distinct, isList, isRecord } from '../app/logbook/checks';

/** The logbook field `chartPreferences`. */
export interface ChartPreferences {
  /** Ids of the charts the person put away. */
  hidden: string[];
}

function validatePreferences(value: unknown): ChartPreferences {
  if (value === undefined) return { hidden: [] };
  if (
    !isRecord(value) ||
    !isList(value.hidden, 14) ||
    !value.hidden.every((id) => typeof id === 'string' && /^[a-z]{1,20}$/.test(id)) ||
    !distinct(value.hidden, (id) => id)
  )
    throw new Error('Ongeldige grafiekvoorkeuren.');
  return value as unknown as ChartPreferences;
}

export const PelaProgressCore = { validatePreferences };
