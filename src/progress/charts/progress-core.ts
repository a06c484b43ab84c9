import { all, distinct, isList, isRecord } from '../../ground/checks';
import { PelaSports } from '../../training/sports/sports';

/** The logbook field `chartPreferences`. */
export interface ChartPreferences {
  /** Ids of the charts the person put away. */
  hidden: string[];
}

/** Every chart, in the order in which they are shown. */
const ids: readonly string[] = [
  'calories',
  'water',
  ...PelaSports.all.map((sport) => sport.id),
  'weight',
];

function validatePreferences(value: unknown): ChartPreferences {
  if (value === undefined) return { hidden: [] };
  const valid =
    isRecord(value) &&
    isList(value.hidden, ids.length) &&
    all(value.hidden, (id) => ids.includes(id as string)) &&
    distinct(value.hidden, (id) => id);
  if (!valid) throw new Error('Ongeldige grafiekvoorkeuren.');
  return value as unknown as ChartPreferences;
}

export const PelaProgressCore = { ids, validatePreferences };
