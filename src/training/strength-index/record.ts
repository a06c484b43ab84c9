import { all, type Fields, isList, isNumber, isRecord, isText } from '../../ground/checks';
import { type DayString, day, validDate } from '../../ground/days';
import { copy } from '../../ground/settled';
import type { Logbook, Sample } from '../../logbook/types';
import { type StrengthAnchor, signature, validateAnchors } from './anchors';
import { strengthHistory } from './strength-history';

/** A measuring period; it ends when the next one starts. */
export interface StrengthPeriod extends Sample {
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

export function validate(record: unknown): StrengthIndexRecord | undefined {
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

export const current = ({
  strengthIndex,
}: Pick<Logbook, 'strengthIndex'>): StrengthPeriod | undefined => strengthIndex?.periods.at(-1);

/**
 * Begins a measuring period with these benchmarks; the current ones go on as they are. The plans
 * still have to make room for them: see `pinPlans`.
 */
export function start(
  logbook: Logbook,
  anchors: readonly StrengthAnchor[],
  now: number = Date.now(),
): Logbook {
  validateAnchors(anchors);
  const next = copy(logbook);
  const previous = current(next);
  if (previous && signature(previous.anchors) === signature(anchors)) return next;
  const { coaching } = next;
  const plans = Object.values(coaching?.complete ? coaching.plans : {});
  if (!coaching || !plans.length) {
    throw new Error('Stel eerst je persoonlijke krachttrainingen in.');
  }
  const isAnchor = (list: readonly StrengthAnchor[], id: string): boolean =>
    list.some((anchor) => anchor.id === id);
  for (const item of plans.flatMap(({ items }) => items)) {
    if (previous && isAnchor(previous.anchors, item.id) && !isAnchor(anchors, item.id)) {
      item.locked = false;
    }
  }
  // A clock that was put back must not make a period start before the one it follows.
  const startedAt = Math.max(now, (previous?.startedAt ?? -1) + 1);
  const startDate = day(new Date(startedAt));
  // Sample data may go again; what is kept here stays.
  const sessions = logbook.sessions.filter(({ devSample }) => !devSample);
  next.strengthIndex ??= {
    version: 1,
    legacy: strengthHistory({ sessions }, startDate),
    periods: [],
  };
  next.strengthIndex.periods.push({
    id: `strength-${startedAt}`,
    startDate,
    startedAt,
    anchors: structuredClone([...anchors]),
  });
  validate(next.strengthIndex);
  coaching.intake.strengthBenchmarks = structuredClone([...anchors]);
  return next;
}
