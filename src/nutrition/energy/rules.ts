import { type DayString, ordinal } from '../../ground/days';
import { say, TavoI18n } from '../../language';
import { formatNumber } from '../../language/numbers';
import type { Goal, Intake } from '../../training/plan/coach-core/types';

export interface WeightGoal {
  date: DayString | null;
  kg: number;
}

/** An intake completed with what the logbook knows: weight, height and dated weight goals. */
export interface EnergyIntake extends Intake {
  milestones?: readonly WeightGoal[];
  /** Weight goals that were reached, and from which the weight only swings. */
  reached?: readonly number[];
}

/** Energy in kilocalories a day, paces in kilograms a week. */
export const rules = {
  /** Energy of a kilogram of body fat, by rule of thumb. */
  kcalPerKg: 7000,
  pace: 0.5,
  /** Of the body weight, a week. */
  paceShare: 0.01,
  minBmi: 18.5,
  floors: { female: 1200, male: 1500, lactation: 1800 },
  gentleDeficit: 300,
  postpartumMonths: 2,
  lactation: { exclusive: 500, partial: 250 },
  lactationDeficit: 500,
  surplus: 250,
  muscle: { pace: 0.1, cap: 0.125, surplus: [150, 350] },
  muscleMax: 1.1,
  longRoadWeeks: 52,
  fastMilestone: 1,
  /** Of a weight that was reached: meals, water and a cycle move a body this far without a change. */
  swing: 0.02,
  /** A smaller deficit drowns in the error of the estimate. */
  leastDeficit: 100,
} as const;

/** The weight loss that can be chosen, in kilograms a week. */
export const paces = [
  [0.25, 'Rustig · 0,25 kg per week', 'Gentle · 0.25 kg per week'],
  [0.5, 'Aanbevolen · 0,5 kg per week', 'Recommended · 0.5 kg per week'],
  [0.75, 'Stevig · 0,75 kg per week', 'Ambitious · 0.75 kg per week'],
] as const;

export const DAYS = 7;
export const WEEKS_PER_MONTH = 4.345;

export const paceOfDeficit = (kcal: number): number => (kcal * DAYS) / rules.kcalPerKg;
export const deficitOfPace = (pace: number): number => (pace * rules.kcalPerKg) / DAYS;
/** Weight loss so slow that it takes hardly any deficit, and is no pace to speak of. */
export const isSlight = (pace: number): boolean =>
  pace > 0 && round(pace, 2) < paceOfDeficit(rules.leastDeficit);
const gentlePace = paceOfDeficit(rules.gentleDeficit);
const lactationPace = paceOfDeficit(rules.lactationDeficit);

export const isKnown = (value: unknown): value is number => Number.isFinite(value);
export const round = (value: number, decimals: number): number =>
  Math.round(value * 10 ** decimals) / 10 ** decimals;
/** Weeks as whole days, rounded up, but never for a rounding error of the computer. */
export const wholeDays = (weeks: number): number => Math.ceil(weeks * DAYS - 1e-6);

/** Whether a value looks like a day; the calendar isn't asked. */
export const isDate = (value: unknown): value is DayString =>
  typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value);

/** Such as "3 maart 2026", in the language of the interface. */
export const dateLabel = (date: DayString): string =>
  new Date(`${date}T12:00:00`).toLocaleDateString(TavoI18n.locale(), {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
  });

const TWO_YEARS = 730;
export const isForeseeable = (date: DayString, today: DayString): boolean =>
  ordinal(date) - ordinal(today) <= TWO_YEARS;

/** When something is reached. A date years away would promise what nobody can know. */
export const arrival = (date: DayString, today: DayString): string =>
  isForeseeable(date, today)
    ? `${say('rond', 'around')} ${dateLabel(date)}`
    : say('over meer dan twee jaar', 'in more than two years');

/** A number as it is shown, with at most so many decimals. */
export const shown = (value: number, decimals = 0): string => formatNumber(value, decimals);

/** Returns the same intake, or throws what is wrong with its target. */
export function validate<I extends Pick<Intake, 'targetWeight' | 'pace' | 'targetDate'>>(
  intake: I,
): I {
  const { targetWeight = null, pace = null, targetDate = null } = intake ?? {};
  if (targetWeight !== null && !(isKnown(targetWeight) && inRange(targetWeight, weightRange))) {
    throw new Error('Controleer je streefgewicht: 35 tot 300 kg.');
  }
  if (pace !== null && !paces.some(([value]) => value === pace)) {
    throw new Error('Kies een tempo van 0,25, 0,5 of 0,75 kg per week.');
  }
  if (targetDate !== null && !isDate(targetDate)) {
    throw new Error('Controleer de datum bij je streefgewicht.');
  }
  return intake;
}

type Range = readonly [least: number, most: number];
/** Kilograms that are taken seriously. */
export const weightRange: Range = [35, 300];
/** Centimetres. */
export const heightRange: Range = [130, 220];
export const inRange = (value: number, [least, most]: Range): boolean =>
  value >= least && value <= most;

/** How a goal asks for a target weight. */
export function asks(goal: Goal): 'required' | 'optional' | 'none' {
  if (goal === 'loss') return 'required';
  return goal === 'muscle' ? 'optional' : 'none';
}

export const has = (intake: Pick<Intake, 'targetWeight'>): intake is { targetWeight: number } =>
  isKnown(intake.targetWeight);

export const bmiOf = (kg: number | null, cm: number | null): number | null =>
  isKnown(kg) && isKnown(cm) && cm > 0 ? kg / (cm / 100) ** 2 : null;

/** A body mass index as it is told: one just under the limit is never rounded up to it. */
export const shownBmi = (bmi: number): string => shown(Math.floor(bmi * 10) / 10, 1);

export const lactating = ({ breastfeeding }: Pick<Intake, 'breastfeeding'>): boolean =>
  breastfeeding === 'exclusive' || breastfeeding === 'mixed';

/** The first months after a birth. */
export const postpartum = ({ postpartumMonths }: Pick<Intake, 'postpartumMonths'>): boolean =>
  Number.isInteger(postpartumMonths) && Number(postpartumMonths) < rules.postpartumMonths;

/** What making milk costs. */
export function milkExtra({ breastfeeding }: Pick<Intake, 'breastfeeding'>): number {
  if (breastfeeding === 'exclusive') return rules.lactation.exclusive;
  return breastfeeding === 'mixed' ? rules.lactation.partial : 0;
}

/** The lowest target that is ever proposed. */
export function floorFor(intake: Pick<Intake, 'breastfeeding' | 'sex'>): number {
  if (lactating(intake)) return rules.floors.lactation;
  return intake.sex === 'male' ? rules.floors.male : rules.floors.female;
}

/** Why weight loss can't be chosen, or the empty text. */
export const lossBlocked = ({ pregnant }: Pick<Intake, 'pregnant'>): string =>
  pregnant
    ? 'Tijdens een zwangerschap is afvallen geen doel in Tavomi. Je doel staat op Fitter worden; bespreek gewicht en voeding met je verloskundige of arts.'
    : '';

/** Where the goal takes the weight: down, up or nowhere. */
export function dirOf({ goal }: Pick<Intake, 'goal'>): -1 | 0 | 1 {
  if (goal === 'loss') return -1;
  return goal === 'muscle' ? 1 : 0;
}

export const paceOf = ({ pace }: Pick<Intake, 'pace'>): number =>
  paces.find(([value]) => value === pace)?.[0] ?? rules.pace;

type Capped = Pick<Intake, 'weight' | 'postpartumMonths' | 'breastfeeding'>;

/** The limit for everybody, before the ones after a birth. */
export const generalCap = ({ weight }: Pick<Intake, 'weight'>): number =>
  Math.min((weight ?? 0) * rules.paceShare, rules.fastMilestone);

/** The fastest weight loss that is ever planned. */
export function paceCap(intake: Capped): number {
  const cap = generalCap(intake);
  if (postpartum(intake)) return round(Math.min(cap, gentlePace), 2);
  return round(lactating(intake) ? Math.min(cap, lactationPace) : cap, 2);
}

/** Which limit makes the cap what it is. */
export function bindingLimit(intake: Capped): 'postpartum' | 'breastfeeding' | 'share' {
  const cap = generalCap(intake);
  if (postpartum(intake) && gentlePace <= cap) return 'postpartum';
  return lactating(intake) && lactationPace <= cap ? 'breastfeeding' : 'share';
}

export const safePace = (intake: Capped & Pick<Intake, 'pace'>): number =>
  Math.min(paceOf(intake), paceCap(intake));

/** The weight loss that a proposed date counts on: it can be kept up, and a bad week doesn't spoil it. */
export const comfortablePace = (intake: Capped): number => Math.min(rules.pace, paceCap(intake));
