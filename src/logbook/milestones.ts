import { all, distinct, type Fields, isList, isNumber, isRecord } from '../ground/checks';
import { addMonths, day, validDate } from '../ground/days';
import type { Logbook, Milestone, Profile } from './types';

const MESSAGE = 'Vul voor elke mijlpaal een geldig gewicht en een unieke datum in.';

/** Target weights of the first version, by the months after the start they were meant for. */
const firstGoals = [
  ['goal5', 5],
  ['goal12', 12],
] as const;

const isWeight = (value: unknown): value is number => isNumber(value, 20, 400);

export function validateMilestones(list: unknown): Milestone[] {
  const valid =
    isList(list, 30) &&
    all(list, (item) => isRecord(item) && validDate(item.date) && isWeight(item.kg)) &&
    distinct(list as Milestone[], (milestone) => milestone.date);
  if (!valid) throw new Error(MESSAGE);
  return list as Milestone[];
}

function fromFirstGoals(profile: Fields): Milestone[] {
  // Nobody chose these: they were the first version's defaults.
  if (profile.goal5 === 75 && profile.goal12 === 70) return [];
  return firstGoals.flatMap(([field, months]) => {
    const kg = profile[field];
    if (!isWeight(kg) || kg === profile.startWeight) return [];
    if (!validDate(profile.startDate)) throw new Error(MESSAGE);
    return [{ date: addMonths(profile.startDate, months), kg }];
  });
}

/** Completes and sorts the profile's milestones in place. */
export function normalizeMilestones(profile: Fields | Profile): Profile {
  const fields = profile as Fields;
  if (fields.milestones === undefined) fields.milestones = fromFirstGoals(fields);
  validateMilestones(fields.milestones).sort((a, b) => (a.date < b.date ? -1 : 1));
  delete fields.goal5;
  delete fields.goal12;
  return profile as Profile;
}

/** A point of the weight route; `measured` is known of the first one only. */
type GoalPoint = Milestone & { measured?: boolean };

/** The weight route: where it started, then the milestones. */
export function goalPoints({
  profile,
  weights,
}: Pick<Logbook, 'profile' | 'weights'>): GoalPoint[] {
  const { startDate, startWeight, milestones } = profile;
  const today = day();
  let first: Milestone | undefined;
  for (const weighIn of weights) {
    const counts = weighIn.date >= startDate && weighIn.date <= today;
    if (counts && (!first || weighIn.date < first.date)) first = weighIn;
  }
  if (first) return [{ date: first.date, kg: first.kg, measured: true }, ...milestones];
  if (startWeight === null) return [...milestones];
  return [{ date: startDate, kg: startWeight, measured: false }, ...milestones];
}
