import { all, hasKey, isList, isNumber, isRecord, isText, isWhole } from '../app/logbook/checks';

export type CheckInAnswer = 'good' | 'low';

/** What the short check-in before a training left behind. */
export interface CheckIn {
  choice: 'warming' | 'review' | 'standard' | 'lighter' | 'skipped';
  at: number;
  answers?: Partial<Record<'sleep' | 'energy' | 'motivation' | 'recheck', CheckInAnswer>>;
  /** Set counts before a strength session was made lighter. */
  original?: { id: string; count: number }[];
  /** Seconds of warm-up left. */
  remaining?: number;
  /** When the warm-up timer last started; 0 while it is paused. */
  startedAt?: number;
  /** Shortened time of a lighter sport session. */
  targetMinutes?: number;
}

const choices = { warming: 1, review: 1, standard: 1, lighter: 1, skipped: 1 };
const questions = { sleep: 1, energy: 1, motivation: 1, recheck: 1 };

const within = (value: unknown, most: number): boolean =>
  value === undefined || isNumber(value, 0, most);

const validAnswers = (value: unknown): boolean =>
  isRecord(value) &&
  Object.entries(value).every(
    ([key, answer]) => hasKey(questions, key) && (answer === 'good' || answer === 'low'),
  );

const validCount = (value: unknown): boolean =>
  isRecord(value) && isText(value.id, 50) && isWhole(value.count, 1, 5);

function validate(record: unknown): boolean {
  if (record === undefined) return true;
  return (
    isRecord(record) &&
    hasKey(choices, record.choice) &&
    isNumber(record.at, 0, Number.MAX_VALUE) &&
    (record.answers === undefined || validAnswers(record.answers)) &&
    (record.original === undefined ||
      (isList(record.original, 18) && all(record.original, validCount))) &&
    within(record.remaining, 300) &&
    within(record.startedAt, 1e14) &&
    within(record.targetMinutes, 600)
  );
}

export const TavoCheckInCore = { validate };
