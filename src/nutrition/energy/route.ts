import { addDays, type DayString, day, ordinal, validDate } from '../../ground/days';
import { say } from '../../language';
import { aimsTooLow, hasNoPace } from './aim';
import {
  arrival,
  comfortablePace,
  DAYS,
  dateLabel,
  dirOf,
  type EnergyIntake,
  generalCap,
  isForeseeable,
  isKnown,
  isSlight,
  paceCap,
  postpartum,
  round,
  rules,
  safePace,
  shown,
  WEEKS_PER_MONTH,
  type WeightGoal,
  wholeDays,
} from './rules';

/** A goal still ahead; one whose date has passed is undated and overdue. */
export interface OpenGoal extends WeightGoal {
  overdue?: true;
}

export interface WeightRoute {
  goals: WeightGoal[];
  open: OpenGoal[];
  next: OpenGoal | null;
  /** There were goals, and all are behind. */
  reached: boolean;
}

/** How realistic one goal of the route is, judged from the goal before it. */
interface RouteStep {
  level: 'ok' | 'firm' | 'fast' | 'late' | 'undated';
  kg: number;
  date: DayString | null;
  /** Kilograms a week. */
  pace?: number;
  eta?: DayString;
  /** A date on which a goal that is too fast can be reached. */
  fix?: DayString;
}

export interface RouteLine extends RouteStep {
  /** The judgement in the language of the interface. */
  text: string;
}

/** What a route is read from. */
export type RouteIntake = Pick<
  EnergyIntake,
  | 'goal'
  | 'weight'
  | 'height'
  | 'targetWeight'
  | 'targetDate'
  | 'milestones'
  | 'reached'
  | 'pace'
  | 'postpartumMonths'
  | 'breastfeeding'
>;

export const daysBetween = (from: DayString, to: DayString): number => ordinal(to) - ordinal(from);

/** Earlier first, undated last. */
const byDate = (a: WeightGoal, b: WeightGoal): number => {
  const [first, second] = [a.date ?? '9999-99-99', b.date ?? '9999-99-99'];
  if (first === second) return 0;
  return first < second ? -1 : 1;
};

/** The dated goals in order, then the target weight unless a goal already reaches it. */
export function route(intake: RouteIntake, today: DayString = day()): WeightRoute {
  const direction = dirOf(intake);
  if (!direction || aimsTooLow(intake)) return { goals: [], open: [], next: null, reached: false };
  const { weight, targetWeight, targetDate, reached: behind = [] } = intake;
  const beyond = (kg: number, other: number): boolean => direction * (kg - other) > 0;
  const goals: WeightGoal[] = (intake.milestones ?? [])
    .filter(({ date, kg }) => isKnown(kg) && validDate(date))
    .map(({ date, kg }) => ({ date, kg }))
    .sort(byDate);
  if (isKnown(targetWeight) && goals.every(({ kg }) => beyond(targetWeight, kg))) {
    goals.push({ date: validDate(targetDate) ? targetDate : null, kg: targetWeight });
  }
  const open = goals
    .filter(({ kg }) => !isKnown(weight) || (beyond(kg, weight) && !behind.includes(kg)))
    .map((goal): OpenGoal => {
      const overdue = goal.date !== null && goal.date <= today;
      return overdue ? { kg: goal.kg, date: null, overdue } : goal;
    })
    .sort((a, b) => byDate(a, b) || direction * (a.kg - b.kg));
  const reached = isKnown(weight) && goals.length > 0 && open.length === 0;
  return { goals, open, next: open[0] ?? null, reached };
}

/** A step with the day on which it is really reached, at the pace that the daily target is made for. */
interface Course {
  step: RouteStep;
  there?: DayString;
}

/** Judges every goal ahead, each from the weight and date of the one before it. */
export function courseOf(intake: RouteIntake, today: DayString = day()): Course[] {
  const direction = dirOf(intake);
  const { weight, reached = [] } = intake;
  if (!direction || !isKnown(weight)) return [];
  const muscle = direction > 0;
  const cap = muscle ? rules.muscle.cap : paceCap(intake);
  const base = muscle ? rules.muscle.pace : safePace(intake);
  const comfortable = muscle ? rules.muscle.pace : comfortablePace(intake);
  let from = { kg: weight, date: today };
  let there = from;
  /** Where the goal is reached when it is gone for at a pace, and not before it was planned. */
  const arrive = (kg: number, pace: number, planned = today): DayString => {
    const days = wholeDays(Math.max(0, direction * (kg - there.kg)) / pace);
    const [, date = planned] = [addDays(there.date, days), planned].sort();
    there = { kg, date };
    return date;
  };
  return route(intake, today)
    .goals.filter(({ kg }) => direction * (kg - weight) > 0 && !reached.includes(kg))
    .map(({ kg, date }): Course => {
      if (!date) {
        const eta = arrive(kg, base);
        from = { kg, date: eta };
        return { step: { level: 'undated', kg, date, pace: base, eta }, there: eta };
      }
      if (date <= today) return { step: { level: 'late', kg, date } };
      // A goal that is planned before the one that comes first can only be judged from today.
      const since = from.date < date ? from : { kg: weight, date: today };
      const weeks = daysBetween(since.date, date) / DAYS;
      // A goal may also hold or regain weight: that asks for no pace.
      const pace = Math.max(0, round((direction * (kg - since.kg)) / weeks, 2));
      from = { kg, date };
      if (pace > cap) {
        const eta = arrive(kg, comfortable);
        return { step: { level: 'fast', kg, date, pace, eta, fix: eta } };
      }
      const level = pace > comfortable ? 'firm' : 'ok';
      return { step: { level, kg, date, pace }, there: arrive(kg, cap, date) };
    });
}

export const routeSteps = (intake: RouteIntake, today: DayString = day()): RouteStep[] =>
  courseOf(intake, today).map(({ step }) => step);

/** Whether a goal asks for more weight loss a week than eating enough leaves. */
export const isBeyond = ({ pace = 0 }: RouteStep, possible: number): boolean =>
  pace > round(possible, 2);

/** What is said of a goal that eating enough leaves no room for. */
function slowed({ kg, date }: RouteStep, possible: number): string {
  const goal = date
    ? say(`${shown(kg, 1)} kg op ${dateLabel(date)}`, `${shown(kg, 1)} kg on ${dateLabel(date)}`)
    : `${shown(kg, 1)} kg`;
  const rate = shown(possible, 2);
  return possible === 0
    ? say(
        `${goal}: daarvoor zou je minder moeten eten dan gezond is. Als je genoeg eet, blijft je gewicht ongeveer gelijk. Met meer beweging ontstaat er wel ruimte om af te vallen.`,
        `${goal}: that would mean eating less than is healthy. When you eat enough, your weight stays about the same. Moving more does make room to lose weight.`,
      )
    : say(
        `${goal}: daarvoor zou je minder moeten eten dan gezond is. Als je genoeg eet, val je ongeveer ${rate} kg per week af. Met meer beweging of een doel dichterbij kom je verder.`,
        `${goal}: that would mean eating less than is healthy. When you eat enough, you lose about ${rate} kg per week. Moving more, or choosing a nearer goal, will get you further.`,
      );
}

function judgement(step: RouteStep, intake: RouteIntake, today: DayString): string {
  const { level, pace = 0 } = step;
  const muscle = dirOf(intake) > 0;
  const kg = shown(step.kg, 1);
  const date = step.date && dateLabel(step.date);
  const eta = step.eta && arrival(step.eta, today);
  const monthly = shown(pace * WEEKS_PER_MONTH, 1);
  const rate = muscle
    ? say(`${monthly} kg per maand`, `${monthly} kg per month`)
    : `${shown(pace, 2)} kg per week`;
  switch (level) {
    case 'undated':
      return say(
        `${kg} kg zonder datum: bij ${rate} ben je er ${eta}.`,
        `${kg} kg without a date: at ${rate} you get there ${eta}.`,
      );
    case 'late':
      return say(
        `${kg} kg op ${date}: die datum is voorbij. Kies een nieuwe datum, dan klopt je caloriedoel weer.`,
        `${kg} kg on ${date}: that date has passed. Choose a new date so your calorie target is right again.`,
      );
    case 'fast': {
      if (muscle) {
        return say(
          `${kg} kg op ${date} vraagt ${rate}. Spiermassa groeit hooguit ongeveer 0,5 kg per maand; sneller aankomen wordt vooral vet. Haalbaar ${eta}, bij 0,4 kg per maand.`,
          `${kg} kg on ${date} needs ${rate}. Muscle grows at most about 0.5 kg per month; gaining faster is mostly fat. Achievable ${eta}, at 0.4 kg per month.`,
        );
      }
      const cap = shown(paceCap(intake), 2);
      const calm = shown(comfortablePace(intake), 2);
      const limit = capReason(intake);
      return say(
        `${kg} kg op ${date} vraagt ${rate}. Meer dan ${cap} kg per week (${limit}) kost spieren en is lastig vol te houden. Haalbaar ${eta}, bij ${calm} kg per week.`,
        `${kg} kg on ${date} needs ${rate}. More than ${cap} kg per week (${limit}) costs muscle and is hard to keep up. Achievable ${eta}, at ${calm} kg per week.`,
      );
    }
    case 'firm':
      return muscle
        ? say(
            `${kg} kg op ${date}: ${rate}. Stevig maar haalbaar; iets meer tijd houdt de aanwas schoner.`,
            `${kg} kg on ${date}: ${rate}. Ambitious but achievable; a little more time keeps the gain leaner.`,
          )
        : say(
            `${kg} kg op ${date}: ${rate}. Stevig maar haalbaar; iets meer tijd houdt het makkelijker vol.`,
            `${kg} kg on ${date}: ${rate}. Ambitious but achievable; a little more time makes it easier to keep up.`,
          );
    case 'ok':
      if (!muscle && isSlight(pace))
        return say(
          `${kg} kg op ${date}: daarvoor is nauwelijks een tekort nodig.`,
          `${kg} kg on ${date}: that takes hardly any deficit.`,
        );
      return say(
        `${kg} kg op ${date}: ${rate}, realistisch en goed vol te houden.`,
        `${kg} kg on ${date}: ${rate}, realistic and easy to keep up.`,
      );
  }
}

/** Why weight loss may not go faster. */
function capReason(intake: RouteIntake): string {
  if (paceCap(intake) >= round(generalCap(intake), 2)) {
    return say('1% van je gewicht', '1% of your weight');
  }
  return postpartum(intake)
    ? say('zo kort na je zwangerschap', 'so soon after your pregnancy')
    : say('bij borstvoeding', 'while breastfeeding');
}

/**
 * The judgement of every goal ahead, in words. `possible` is the weekly weight loss that eating enough
 * leaves, where that is less than was planned.
 */
export function routeFeedback(
  intake: EnergyIntake,
  today: DayString = day(),
  possible = Number.POSITIVE_INFINITY,
): RouteLine[] {
  if (hasNoPace(intake)) return [];
  return routeSteps(intake, today).map((step): RouteLine => {
    const { fix, ...rest } = step;
    if (dirOf(intake) < 0 && isBeyond(step, possible))
      return { ...rest, level: 'firm', text: slowed(step, possible) };
    const text = judgement(step, intake, today);
    return fix && isForeseeable(fix, today) ? { ...step, text } : { ...rest, text };
  });
}
