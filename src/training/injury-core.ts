import {
  all,
  distinct,
  type Fields,
  isBoolean,
  isList,
  isNumber,
  isRecord,
} from '../app/logbook/checks';
import { type DayString, validDate } from '../app/logbook/days';

export type InjuryRegion =
  'shoulder' | 'elbow' | 'wrist' | 'back' | 'hip' | 'knee' | 'ankle' | 'leg' | 'neck';

export interface Injury {
  id: string;
  region: InjuryRegion;
  side: 'left' | 'right' | 'both';
  started: DayString;
  consentAt: DayString;
  /** Adapted strength training was discussed with a healthcare professional. */
  cleared: boolean;
  /** Alarm symptoms were reported. */
  needsCare: boolean;
  /** null while the injury is active. */
  ended: DayString | null;
  updatedAt: number;
}

/** The logbook field `injuries`. */
export interface Injuries {
  version: 1;
  entries: Injury[];
}

function validEntry(value: unknown): boolean {
  return (
    isRecord(value) &&
    typeof value.id === 'string' &&
    /^[\w-]{1,100}$/.test(value.id) &&
    /^(shoulder|elbow|wrist|back|hip|knee|ankle|leg|neck)$/.test(String(value.region)) &&
    /^(left|right|both)$/.test(String(value.side)) &&
    validDate(value.started) &&
    validDate(value.consentAt) &&
    isBoolean(value.cleared) &&
    isBoolean(value.needsCare) &&
    (value.ended === null || (validDate(value.ended) && value.ended >= value.started)) &&
    isNumber(value.updatedAt, 0, 1e15)
  );
}

function validate(record: unknown): void {
  if (record === undefined) return;
  const valid =
    isRecord(record) &&
    record.version === 1 &&
    isList(record.entries, 200) &&
    all(record.entries, validEntry) &&
    distinct(record.entries as Fields[], (entry) => entry.id);
  if (!valid) throw new Error('Ongeldige blessureregistratie.');
}

export const TavoInjuryCore = { validate };
