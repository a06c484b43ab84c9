import { all, type Fields, isList, isNumber, isRecord, isText } from '../app/logbook/checks';
import { type DayString, validDate } from '../app/logbook/days';
import type { ExerciseSet, Logbook, StrengthDraft } from '../app/logbook/types';
import {
  benchmarkGroup,
  benchmarkGroups,
  pinPlans,
  type StrengthAnchor,
  validateAnchors,
} from './benchmark-anchors';

export type { StrengthAnchor } from './benchmark-anchors';

/** A measuring period; it ends when the next one starts. */
export interface StrengthPeriod {
  id: string;
  startDate: DayString;
  startedAt: number;
  anchors: StrengthAnchor[];
}

/** The logbook field `strengthIndex`. */
export interface StrengthIndexRecord {
  version: 1;
  /** The earlier combined index, kept from the first period on. */
  legacy: { date: DayString; strength: number }[];
  periods: StrengthPeriod[];
}

const validLegacy = (value: unknown): boolean =>
  isRecord(value) &&
  validDate(value.date) &&
  isNumber(value.strength, Number.MIN_VALUE, Number.MAX_VALUE);

/** Checks the periods in order: each starts later than the one before and has its own id. */
function checkPeriods(periods: readonly unknown[]): void {
  const ids = new Set<unknown>();
  let previous = -1;
  for (const period of periods) {
    const { anchors, id, startDate, startedAt } = isRecord(period) ? period : ({} as Fields);
    validateAnchors(anchors);
    const valid =
      isText(id, 100) &&
      id !== '' &&
      !ids.has(id) &&
      validDate(startDate) &&
      isNumber(startedAt, 0, Number.MAX_VALUE) &&
      startedAt > previous;
    if (!valid) throw new Error('Ongeldige meetperiode.');
    ids.add(id);
    previous = startedAt;
  }
}

function validate(record: unknown): StrengthIndexRecord | undefined {
  if (record === undefined) return undefined;
  if (
    !isRecord(record) ||
    record.version !== 1 ||
    !isList(record.periods, 100) ||
    record.periods.length === 0 ||
    !isList(record.legacy, 5000) ||
    !all(record.legacy, validLegacy)
  )
    throw new Error('Ongeldige krachtindexgeschiedenis.');
  checkPeriods(record.periods);
  return record as unknown as StrengthIndexRecord;
}

const current = ({ strengthIndex }: Pick<Logbook, 'strengthIndex'>): StrengthPeriod | undefined =>
  strengthIndex?.periods.at(-1);

/** Done in another way before, so nothing from then may be compared. */
function startAnew(set: ExerciseSet): void {
  delete set.carry;
  set.previousKg = '';
  set.nextIncrease = 0;
  set.hint = 'Nieuwe meetuitvoering: vul je werksets opnieuw in.';
  set.rows = set.rows.map((row) => ({ ...row, kg: '', reps: '', done: false }));
}

/** Marks the benchmark exercises of a new draft and holds them to their one way of doing them. */
function prepareDraft(state: Pick<Logbook, 'strengthIndex'>, draft: StrengthDraft): StrengthDraft {
  const period = current(state);
  for (const set of draft.sets) {
    const anchor = period?.anchors.find(({ id }) => id === set.exercise);
    if (!period || !anchor) continue;
    set.benchmarkPeriod = period.id;
    if (set.variant !== anchor.variant) startAnew(set);
    set.variant = anchor.variant;
    for (const row of set.rows) {
      if (anchor.mode === 'body') row.kg = 0;
      else if (row.kg === 0) row.kg = '';
    }
  }
  return draft;
}

export const TavoStrengthIndex = {
  group: benchmarkGroup,
  groups: benchmarkGroups,
  validateAnchors,
  validate,
  current,
  prepareDraft,
  pinPlans,
};
