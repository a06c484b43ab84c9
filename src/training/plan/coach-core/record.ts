import {
  all,
  distinct,
  isBoolean,
  isList,
  isRecord,
  isText,
  isWhole,
} from '../../../ground/checks';
import { type DayString, ordinal, validDate } from '../../../ground/days';
import { type Exercise, type GroupKey, PelaLibrary } from '../../exercises';
import { hasOldSetCounts, MOST_GENERATED_SETS } from '../old-set-counts';
import { TavoStrengthLayout } from '../split-core';
import { candidates, duration, repTarget } from './exercises';
import { validateIntake } from './intake';
import { retitle } from './sessions';
import {
  type Coaching,
  type Intake,
  type Plan,
  type PlanItem,
  type PlanLetter,
  type PlanOnDay,
  planLetters,
} from './types';

const MOST_ITEMS = 18;
/** How many exercises change from one block to the next. */
const MOST_ROTATED = 2;

const validItem = (value: unknown): boolean =>
  isRecord(value) &&
  typeof value.id === 'string' &&
  PelaLibrary.byId.has(value.id) &&
  isWhole(value.sets, 1, 5) &&
  isWhole(value.reps, 1, 100) &&
  isBoolean(value.locked);

const validPlan = (value: unknown): boolean =>
  isRecord(value) &&
  [value.autoTitle, value.ownSets].every((flag) => flag === undefined || isBoolean(flag)) &&
  isText(value.title, 80) &&
  isWhole(value.minutes, 15, 120) &&
  isList(value.items, MOST_ITEMS) &&
  all(value.items, validItem) &&
  distinct(value.items as PlanItem[], ({ id }) => id);

/** Brings old set counts up to date, unless the person set them by hand. */
function normaliseSets({ items, ownSets }: Plan): void {
  if (ownSets || !hasOldSetCounts(items.map(({ id, sets }) => [id, sets]))) return;
  for (const item of items) item.sets = Math.min(item.sets, MOST_GENERATED_SETS);
}

/** Checks a plan record and brings its automatic titles and set counts up to date, in place. */
export function validate(record: Coaching | null | undefined): Coaching | null {
  if (record === null || record === undefined) return null;
  if (!isRecord(record)) throw new Error('Ongeldig persoonlijk schema.');
  validateIntake(record.intake);
  const { version, complete, startDate, plans } = record;
  if (version !== 1 || complete !== true || !validDate(startDate) || !isRecord(plans)) {
    throw new Error('Ongeldig persoonlijk schema.');
  }
  const valid = Object.entries(plans).every(
    ([letter, plan]) => (planLetters as readonly string[]).includes(letter) && validPlan(plan),
  );
  if (!valid) throw new Error('Ongeldige training in je schema.');
  retitle(plans);
  Object.values(plans).forEach(normaliseSets);
  return record;
}

/** Other exercises for the same muscles and the same movement, in turn by block. */
function rotateItems(plan: Plan, intake: Intake, block: number): PlanItem[] {
  const items = plan.items.map((item) => ({ ...item }));
  const fitting = new Map<GroupKey, Exercise[]>();
  let changed = 0;
  for (let index = items.length - 1; index >= 0 && changed < MOST_ROTATED; index--) {
    const item = items[index];
    const current = item && PelaLibrary.byId.get(item.id);
    if (!current || item.locked) continue;
    const { group, pattern } = current;
    if (!fitting.has(group)) fitting.set(group, candidates(intake, group));
    const choices = (fitting.get(group) ?? []).filter(
      (exercise) => exercise.pattern === pattern && !items.some(({ id }) => id === exercise.id),
    );
    const choice = choices[(block - 1) % choices.length];
    if (!choice) continue;
    items[index] = { ...item, id: choice.id, reps: repTarget(choice, intake) };
    if (duration(items) <= plan.minutes) changed++;
    else items[index] = item;
  }
  return items;
}

/** The session as it is trained on a day; null without a plan for the letter. */
export function plan(record: Coaching, letter: PlanLetter, day: DayString): PlanOnDay | null {
  const stored = record.plans[letter];
  if (!stored) return null;
  const { cycleWeeks } = record.intake;
  const week = Math.max(1, Math.floor((ordinal(day) - ordinal(record.startDate)) / 7) + 1);
  const block = Math.floor((week - 1) / cycleWeeks);
  const items = block
    ? rotateItems(stored, record.intake, block)
    : stored.items.map((item) => ({ ...item }));
  return {
    ...stored,
    title: TavoStrengthLayout.title(stored, letter, record.plans),
    items,
    estimated: duration(items),
    changed: items.filter(({ id }, index) => id !== stored.items[index]?.id).length,
    week,
    rotation: {
      start: block * cycleWeeks + 1,
      end: (block + 1) * cycleWeeks,
      title: 'Persoonlijk oefenblok',
    },
  };
}

/**
 * The item of the stored plan for which an exercise is trained on a day, whether it is that item's
 * own exercise or was rotated in for it. Nothing for an exercise from outside the plan.
 */
export function storedItem(
  record: Coaching,
  letter: PlanLetter,
  day: DayString,
  id: string,
): PlanItem | undefined {
  const index = plan(record, letter, day)?.items.findIndex((item) => item.id === id) ?? -1;
  return record.plans[letter]?.items[index];
}
