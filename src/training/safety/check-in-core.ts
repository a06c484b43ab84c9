import { all, hasKey, isList, isNumber, isRecord, isText, isWhole } from '../../ground/checks';
import type { ExerciseSet, StrengthDraft } from '../../logbook/types';
import { asPrepared } from '../workout/untouched-rows';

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

/** One row fewer, but never none. */
const lighterCount = ({ rows }: ExerciseSet): number => Math.max(1, rows.length - 1);

const sum = (values: readonly number[]): number => values.reduce((total, one) => total + one, 0);

/** How many sets a strength workout has, and how many when it is made lighter. */
const totals = ({ sets }: Pick<StrengthDraft, 'sets'>): { standard: number; lighter: number } => ({
  standard: sum(sets.map(({ rows }) => rows.length)),
  lighter: sum(sets.map(lighterCount)),
});

/** Whether nothing has been entered yet. */
const untouched = (draft: Pick<StrengthDraft, 'notes' | 'sets' | 'checkIn'>): boolean =>
  !draft.notes && draft.sets.every((set) => asPrepared(set, draft));

/** Takes the last set off every exercise; false when that isn't possible any more. */
function reduce(draft: StrengthDraft, answers: CheckIn['answers'] = {}): boolean {
  const { standard, lighter } = totals(draft);
  if (!untouched(draft) || lighter === standard || draft.checkIn?.choice === 'lighter') {
    return false;
  }
  const original = draft.sets.map(({ exercise, rows }) => ({ id: exercise, count: rows.length }));
  for (const set of draft.sets) set.rows = set.rows.slice(0, lighterCount(set));
  draft.checkIn = { choice: 'lighter', at: Date.now(), answers: { ...answers }, original };
  return true;
}

/** Gives a lighter workout its usual number of sets back. */
function restore(draft: StrengthDraft): boolean {
  const { checkIn, sets } = draft;
  if (checkIn?.choice !== 'lighter' || !validate(checkIn)) return false;
  for (const set of sets) {
    const count = checkIn.original?.find(({ id }) => id === set.exercise)?.count ?? 0;
    while (set.rows.length < count) set.rows.push({ kg: '', reps: '', done: false });
  }
  draft.checkIn = { ...checkIn, choice: 'standard' };
  return true;
}

/** What the answers advise; after a warm-up only how the person feels then tells tiredness. */
function recommendation(answers: CheckIn['answers'] = {}): 'ready' | 'motivation' | 'recovery' {
  const { sleep, energy, motivation, recheck } = answers;
  const tired = recheck ? recheck === 'low' : sleep === 'low' || energy === 'low';
  if (tired) return 'recovery';
  return motivation === 'low' ? 'motivation' : 'ready';
}

export const TavoCheckInCore = {
  validate,
  totals,
  untouched,
  reduce,
  restore,
  recommendation,
};
