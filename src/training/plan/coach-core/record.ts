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
import { TavoTrainingWeek } from '../../week/week-core';
import { hasOldSetCounts, MOST_GENERATED_SETS } from '../old-set-counts';
import { TavoStrengthLayout } from '../split-core';
import { candidates, duration, repTarget, unsuitableInPregnancy } from './exercises';
import { areMinutes, validateIntake } from './intake';
import { retitle } from './sessions';
import {
  type Asked,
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

function validateAsked(asked: Asked): void {
  const isKnown =
    isRecord(asked) &&
    areMinutes(asked.minutes) &&
    isList(asked.kept, planLetters.length) &&
    all(asked.kept, (place) => isWhole(place, 0, asked.minutes.length - 1)) &&
    distinct(asked.kept, (place) => place);
  if (!isKnown) throw new Error('Ongeldige training in je schema.');
  TavoStrengthLayout.validate(asked);
  const { fixed } = asked;
  TavoTrainingWeek.validate({ weekPreferences: { ...TavoTrainingWeek.defaults(), fixed } });
}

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
  for (const { asked } of Object.values(plans)) if (asked !== undefined) validateAsked(asked);
  if (record.intake.medicalAssumed !== startDate) delete record.intake.medicalAssumed;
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

/**
 * In a pregnancy an older plan may hold what is left out by now: the closest movement takes its place.
 * Null where there is none.
 */
function suitItems(items: readonly PlanItem[], intake: Intake): (PlanItem | null)[] {
  const suits = ({ id }: PlanItem) => !unsuitableInPregnancy(PelaLibrary.byId.get(id)!);
  if (!intake.pregnant || items.every(suits)) return [...items];
  const fitting = candidates(intake);
  // Whoever may not train yet has no use for another plan.
  if (fitting.length === 0) return [...items];
  const used = new Set(items.map(({ id }) => id));
  return items.map((item) => {
    if (suits(item)) return item;
    const { group, pattern } = PelaLibrary.byId.get(item.id)!;
    const free = fitting.filter((one) => one.pattern === pattern && !used.has(one.id));
    const other = free.find((one) => one.group === group) ?? free[0];
    if (!other) return null;
    used.add(other.id);
    return { ...item, id: other.id, reps: repTarget(other, intake) };
  });
}

const weekOn = ({ startDate }: Coaching, day: DayString): number =>
  Math.max(1, Math.floor((ordinal(day) - ordinal(startDate)) / 7) + 1);
const blockOn = (record: Coaching, day: DayString): number =>
  Math.floor((weekOn(record, day) - 1) / record.intake.cycleWeeks);

/** What is trained on a day for each item of the stored plan. */
function itemsOn(record: Coaching, stored: Plan, day: DayString): (PlanItem | null)[] {
  const block = blockOn(record, day);
  const items = block
    ? rotateItems(stored, record.intake, block)
    : stored.items.map((item) => ({ ...item }));
  return suitItems(items, record.intake);
}

/** The session as it is trained on a day; null without a plan for the letter. */
export function plan(record: Coaching, letter: PlanLetter, day: DayString): PlanOnDay | null {
  const stored = record.plans[letter];
  if (!stored) return null;
  const { cycleWeeks } = record.intake;
  const block = blockOn(record, day);
  const all = itemsOn(record, stored, day);
  const items = all.filter((item) => item !== null);
  return {
    ...stored,
    title: TavoStrengthLayout.title(stored, letter, record.plans),
    items,
    estimated: duration(items),
    changed: all.filter((item, index) => item?.id !== stored.items[index]?.id).length,
    week: weekOn(record, day),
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
  const stored = record.plans[letter];
  return stored?.items[itemsOn(record, stored, day).findIndex((item) => item?.id === id)];
}
