import { day, monday } from '../../ground/days';
import type { ExerciseSet, Logbook, StrengthDraft } from '../../logbook/types';
import { autoMode, groupOf, groups, signature, validateAnchors, weightIn } from './anchors';
import { autoAnchors, compound, recommend } from './choice';
import { pinPlans } from './pin';
import { current, start, validate } from './record';
import { series, shown } from './series';

export type { StrengthAnchor } from './anchors';
export type { StrengthIndexRecord } from './record';
export type { StrengthWeek } from './series';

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
    for (const row of set.rows) row.kg = weightIn(anchor.mode, row.kg);
  }
  return draft;
}

/** Follows a person's strength on three exercises that stay the same while the others rotate. */
export const TavoStrengthIndex = {
  group: groupOf,
  groups,
  day: (moment: number): string => day(new Date(moment)),
  week: monday,
  validateAnchors,
  validate,
  signature,
  current,
  shown,
  series,
  start,
  pinPlans,
  prepareDraft,
  autoMode,
  weightIn,
  autoAnchors,
  recommend,
  compound,
};
