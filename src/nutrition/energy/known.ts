import { type DayString, day } from '../../ground/days';
import type { Logbook } from '../../logbook/types';
import {
  type CalorieEstimate,
  calories,
  type NoCalorieEstimate,
} from '../../training/plan/coach-core/calories';
import type { Intake } from '../../training/plan/coach-core/types';
import {
  type EnergyIntake,
  heightRange,
  inRange,
  isDate,
  isKnown,
  paceOfDeficit,
  weightRange,
} from './rules';

type Weighed = Pick<Logbook, 'weights'>;
type Known = Weighed & Pick<Logbook, 'profile' | 'bodyProgress'>;

/** What the profile itself says the daily target should be. */
export interface DerivedGoal {
  kcal: number | null;
  result: CalorieEstimate | NoCalorieEstimate | null;
  /** Something is missing or invalid, so nothing could be calculated. */
  incomplete: boolean;
}

/** The last weigh-in up to a day as it was noted, however unlikely; nobody weighs what samples do. */
export function latestWeight({ weights }: Weighed, today: DayString = day()): number | null {
  let latest: Logbook['weights'][number] | undefined;
  for (const one of weights) {
    if (!one.devSample && one.date <= today && (!latest || one.date >= latest.date)) latest = one;
  }
  return isKnown(latest?.kg) ? latest.kg : null;
}

const firstWithin = (
  values: readonly (number | null | undefined)[],
  range: readonly [number, number],
): number | null => values.find((value) => isKnown(value) && inRange(value, range)) ?? null;

/** The weight to plan with; a mistyped one is passed over. */
export const currentWeight = (
  logbook: Known,
  intake: Pick<Intake, 'weight'>,
  today: DayString = day(),
): number | null =>
  firstWithin(
    [latestWeight(logbook, today), logbook.profile.startWeight, intake.weight],
    weightRange,
  );

export const currentHeight = (
  { bodyProgress }: Pick<Logbook, 'bodyProgress'>,
  intake: Pick<Intake, 'height'>,
): number | null => firstWithin([bodyProgress?.height, intake.height], heightRange);

/** The intake with the weight, height and weight goals that the logbook knows. */
export const fullIntake = (
  logbook: Known,
  intake: Intake,
  today: DayString = day(),
): EnergyIntake => ({
  ...structuredClone(intake),
  weight: currentWeight(logbook, intake, today),
  height: currentHeight(logbook, intake),
  milestones: logbook.profile.milestones.filter(({ date, kg }) => isKnown(kg) && isDate(date)),
});

/** The daily target that follows from the profile; null without one. */
export function derive(
  logbook: Known & Pick<Logbook, 'coaching'>,
  today: DayString = day(),
): DerivedGoal | null {
  const intake = logbook.coaching?.intake;
  if (!intake || !['loss', 'muscle', 'health', 'strength'].includes(intake.goal)) return null;
  try {
    const result = calories(fullIntake(logbook, intake, today), today);
    return { kcal: result.suggested, result, incomplete: false };
  } catch {
    return { kcal: null, result: null, incomplete: true };
  }
}

/** The weekly weight loss that the lowest healthy target leaves; undefined where it limits nothing. */
export function slowedPace(intake: EnergyIntake, today: DayString = day()): number | undefined {
  try {
    const result = calories(intake, today);
    const limits = result.suggested !== null && result.notes.includes('floor');
    return limits ? paceOfDeficit(result.deficit) : undefined;
  } catch {
    // Something is still missing.
    return undefined;
  }
}
