/*
 * Works out how fast a body weight may change and what that means in kilocalories a day. `route`
 * orders the goals and finds the next one, `plan` turns that into a weekly pace under a cap, and
 * `deficit` or `surplusPlan` turns the pace into energy. `routeSteps` judges the goals one after
 * another, and `timeline` combines both views into an end date. Nothing is kept between calls;
 * `today` is a parameter that falls back to the local day. Signs come from `dirOf`, so loss and
 * gain share the same comparisons.
 */
import { TavoI18n } from '../app/i18n';
import { addDays, type DayString, day as localDay, ordinal, validDate } from '../app/logbook/days';
import type { Goal, Intake } from '../training/coach-core/types';

export interface WeightGoal {
  date: DayString | null;
  kg: number;
}

/** An intake completed with what the logbook knows: weight, height and dated weight goals. */
export interface EnergyIntake extends Intake {
  milestones?: readonly WeightGoal[];
}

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

/**
 * `plan` adds 'milestone-fast' together with a second note that names the limit which held the
 * pace back. 'floor' comes from `deficit` alone.
 */
export type PaceNote =
  'milestone-fast' | 'muscle' | 'share' | 'postpartum' | 'breastfeeding' | 'overdue' | 'floor';

/** All paces are kilograms a week. */
export interface PacePlan extends WeightRoute {
  pace: number;
  /** What the next dated goal needs. */
  required: number | null;
  cap: number;
  notes: PaceNote[];
}

/**
 * The pace here belongs to the final `kcal`, so it can be lower than what `plan` gave when the
 * calorie floor cut the deficit.
 */
export interface DeficitPlan extends Omit<PacePlan, 'goals'> {
  /** Kilocalories a day below the needs. */
  kcal: number;
  floor: number;
}

export interface SurplusPlan extends PacePlan {
  /** Kilocalories a day above the needs. */
  kcal: number;
}

export interface Timeline {
  pace: number;
  weeks: number;
  eta: DayString;
}

/**
 * 'ok' is up to the comfortable pace, 'firm' lies between that and the cap, and 'fast' is above
 * the cap. 'late' has a date that is today or earlier, and 'undated' has none.
 */
export type RouteLevel = 'ok' | 'firm' | 'fast' | 'late' | 'undated';

/** How realistic one goal of the route is, judged from the goal before it. */
export interface RouteStep {
  level: RouteLevel;
  kg: number;
  date: DayString | null;
  pace?: number;
  eta?: DayString;
  /** A date on which a goal that is too fast can be reached. */
  fix?: DayString;
}

const rules = {
  /** Energy of a kilogram of body fat, by rule of thumb. */
  kcalPerKg: 7000,
  pace: 0.5,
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
} as const;

const DAYS = 7;
/**
 * A daily deficit of 500 kcal gives 500 × 7 / 7000 = 0.5 kg a week; `deficitOfPace` is the exact
 * inverse.
 */
const paceOfDeficit = (kcal: number): number => (kcal * DAYS) / rules.kcalPerKg;
const deficitOfPace = (pace: number): number => (pace * rules.kcalPerKg) / DAYS;
/**
 * 300 kcal a day comes to 0.3 kg a week, and the lactation limit of 500 kcal below to 0.5.
 */
const gentlePace = paceOfDeficit(rules.gentleDeficit);
const lactationPace = paceOfDeficit(rules.lactationDeficit);

const isNumber = (value: unknown): value is number => Number.isFinite(value);
/**
 * Tests the shape of the text, not the calendar; `route` asks `validDate` before it uses a date.
 */
const isDate = (value: unknown): value is DayString =>
  typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value);
const round = (value: number, decimals: number): number =>
  Math.round(value * 10 ** decimals) / 10 ** decimals;
const daysBetween = (from: DayString, to: DayString): number => ordinal(to) - ordinal(from);
/** Weeks as whole days, rounded up, but never for a rounding error of the computer. */
const wholeDays = (weeks: number): number => Math.ceil(weeks * DAYS - 1e-6);

/**
 * Gives back the same object or throws a Dutch sentence. Null and undefined count as not filled
 * in, so they pass for each of the three fields.
 */
function validate<I extends Pick<Intake, 'targetWeight' | 'pace' | 'targetDate'>>(intake: I): I {
  const { targetWeight, pace, targetDate } = intake ?? {};
  if (
    targetWeight !== undefined &&
    targetWeight !== null &&
    !(isNumber(targetWeight) && targetWeight >= 35 && targetWeight <= 300)
  ) {
    throw new Error('Controleer je streefgewicht: 35 tot 300 kg.');
  }
  if (pace !== undefined && pace !== null && pace !== 0.25 && pace !== 0.5 && pace !== 0.75) {
    throw new Error('Kies een tempo van 0,25, 0,5 of 0,75 kg per week.');
  }
  if (targetDate !== undefined && targetDate !== null && !isDate(targetDate)) {
    throw new Error('Controleer de datum bij je streefgewicht.');
  }
  return intake;
}

const has = (intake: Pick<Intake, 'targetWeight'>): boolean => isNumber(intake.targetWeight);
const lactating = ({ breastfeeding }: Pick<Intake, 'breastfeeding'>): boolean =>
  breastfeeding === 'exclusive' || breastfeeding === 'mixed';
/**
 * Months 0 and 1 count. A missing or fractional number isn't an integer and gives false.
 */
const postpartum = ({ postpartumMonths }: Pick<Intake, 'postpartumMonths'>): boolean =>
  Number.isInteger(postpartumMonths) && (postpartumMonths ?? 0) < rules.postpartumMonths;

function milkExtra({ breastfeeding }: Pick<Intake, 'breastfeeding'>): number {
  if (breastfeeding === 'exclusive') return rules.lactation.exclusive;
  return breastfeeding === 'mixed' ? rules.lactation.partial : 0;
}

/**
 * Lactation goes before sex with 1800 kcal. Any sex other than 'male', also an unknown one, gets
 * the floor of 1200.
 */
function floorFor(intake: Pick<Intake, 'breastfeeding' | 'sex'>): number {
  if (lactating(intake)) return rules.floors.lactation;
  return intake.sex === 'male' ? rules.floors.male : rules.floors.female;
}

/**
 * Multiplying a weight difference by this sign makes progress positive both ways: from 80 to 75 kg
 * for loss is -1 × -5 = 5. The 0 of other goals makes `route` and `routeSteps` return nothing to
 * work toward.
 */
const dirOf = (intake: { goal: Goal }): -1 | 0 | 1 => {
  if (intake.goal === 'loss') return -1;
  return intake.goal === 'muscle' ? 1 : 0;
};

const paceOf = ({ pace }: Pick<Intake, 'pace'>): number =>
  pace === 0.25 || pace === 0.5 || pace === 0.75 ? pace : rules.pace;

/**
 * One percent of the weight, at most 1 kg a week: 70 kg gives 0.7 and 120 kg gives 1. A missing
 * weight counts as 0, so the cap is 0 too.
 */
const generalCap = ({ weight }: Pick<Intake, 'weight'>): number =>
  Math.min((weight ?? 0) * rules.paceShare, rules.fastMilestone);

/** The fastest weight loss that is ever planned. */
function paceCap(intake: EnergyIntake): number {
  // Postpartum is tested before lactation because its limit is the stricter one. At 70 kg the
  // general cap is 0.7, which becomes 0.5 when breastfeeding and 0.3 in the first months after
  // birth.
  const cap = generalCap(intake);
  if (postpartum(intake)) return round(Math.min(cap, gentlePace), 2);
  return round(lactating(intake) ? Math.min(cap, lactationPace) : cap, 2);
}

/**
 * Follows the same order as `paceCap`, so the note names the limit that was really applied; change
 * them together. At 45 kg the share of 0.45 is below the lactation pace of 0.5, so the answer is
 * 'share' even when breastfeeding.
 */
function bindingLimit(intake: EnergyIntake): PaceNote {
  const cap = generalCap(intake);
  if (postpartum(intake) && gentlePace <= cap) return 'postpartum';
  return lactating(intake) && lactationPace <= cap ? 'breastfeeding' : 'share';
}

/** The dated goals in order, then the target weight unless a goal already reaches it. */
function route(intake: EnergyIntake, today: DayString = localDay()): WeightRoute {
  const direction = dirOf(intake);
  if (!direction) return { goals: [], open: [], next: null, reached: false };
  const { weight, targetWeight, targetDate } = intake;
  const beyond = (kg: number, other: number): boolean => direction * (kg - other) > 0;
  const goals: WeightGoal[] = (intake.milestones ?? [])
    .filter(({ date, kg }) => isNumber(kg) && validDate(date))
    .map(({ date, kg }) => ({ date, kg }))
    .sort((a, b) => ((a.date ?? '') < (b.date ?? '') ? -1 : 1));
  // With no milestones `every` is true, so a lone target weight becomes the route. For loss with
  // milestones of 78 and 74 kg, a target of 75 is left out because 74 already goes further; an
  // equal weight is left out as well.
  if (isNumber(targetWeight) && goals.every(({ kg }) => beyond(targetWeight, kg))) {
    goals.push({ date: validDate(targetDate) ? targetDate : null, kg: targetWeight });
  }
  const last = '9999-99-99';
  // Without a known weight no goal can be called reached, so they all stay open. A goal dated
  // today already counts as overdue and loses its date, which makes `plan` fall back to the usual
  // pace.
  const open = goals
    .filter(({ kg }) => !isNumber(weight) || beyond(kg, weight))
    .map(
      (goal): OpenGoal =>
        goal.date && goal.date <= today ? { kg: goal.kg, date: null, overdue: true } : goal,
    )
    .sort((a, b) => {
      // Undated goals get the latest possible date and sort to the end. On equal dates the nearest
      // weight comes first: for loss, 78 goes before 75.
      const [first, second] = [a.date ?? last, b.date ?? last];
      if (first !== second) return first < second ? -1 : 1;
      return direction * (a.kg - b.kg);
    });
  const reached = isNumber(weight) && goals.length > 0 && open.length === 0;
  return { goals, open, next: open[0] ?? null, reached };
}

/** The weekly pace toward the next goal, within what is safe. */
function plan(intake: EnergyIntake, today: DayString = localDay()): PacePlan {
  const onRoute = route(intake, today);
  const { next } = onRoute;
  const muscle = intake.goal === 'muscle';
  const cap = muscle ? rules.muscle.cap : paceCap(intake);
  const notes: PaceNote[] = [];
  const limit = (): PaceNote => (muscle ? 'muscle' : bindingLimit(intake));
  if (next?.date) {
    // Counts at least one week, so a goal three days away isn't blown up into a huge weekly pace.
    const weeks = Math.max(1, daysBetween(today, next.date) / DAYS);
    const required = round((dirOf(intake) * (next.kg - (intake.weight ?? 0))) / weeks, 2);
    // `required` keeps what the date asks while `pace` stays under the cap. From 80 to 75 kg in 14
    // days requires 2.5, but the plan keeps to 0.8 and adds 'milestone-fast' and 'share'.
    if (required > cap) notes.push('milestone-fast', limit());
    return { ...onRoute, pace: Math.max(0, Math.min(required, cap)), required, cap, notes };
  }
  // Without a date the chosen pace leads, and it can meet the cap too: 0.75 at 70 kg becomes 0.7
  // with a note.
  const base = muscle ? rules.muscle.pace : paceOf(intake);
  if (base > cap) notes.push(limit());
  if (next?.overdue) notes.push('overdue');
  return { ...onRoute, pace: Math.max(0, Math.min(base, cap)), required: null, cap, notes };
}

/** The daily deficit for weight loss; `base` is what the person needs, milk included. */
function deficit(intake: EnergyIntake, base: number, today: DayString = localDay()): DeficitPlan {
  const floor = floorFor(intake);
  const { goals: _, notes, ...paced } = plan(intake, today);
  let kcal = deficitOfPace(paced.pace);
  // With a need of 1600 kcal, a floor of 1200 and a pace of 0.5, the deficit of 500 shrinks to 400
  // and the pace to 0.4. A need already below the floor gives a deficit of 0, not a negative one.
  if (base - kcal < floor) {
    kcal = Math.max(0, base - floor);
    notes.push('floor');
  }
  return { ...paced, kcal: Math.round(kcal), pace: round(paceOfDeficit(kcal), 2), floor, notes };
}

function surplusPlan(intake: EnergyIntake, today: DayString = localDay()): SurplusPlan {
  const paced = plan(intake, today);
  const [least, most] = rules.muscle.surplus;
  // The usual pace of 0.1 gives 250 kcal. The cap of 0.125 gives 312.5, which rounds to 325 in
  // steps of 25, and slower paces stop at 150.
  const kcal = (paced.pace / rules.muscle.pace) * rules.surplus;
  const bounded = Math.round(Math.min(most, Math.max(least, kcal)) / 25) * 25;
  return { ...paced, kcal: paced.reached ? 0 : bounded };
}

/** Judges every goal ahead, each from the weight and date of the one before it. */
function routeSteps(intake: EnergyIntake, today: DayString = localDay()): RouteStep[] {
  const direction = dirOf(intake);
  const { weight } = intake;
  if (!direction || !isNumber(weight)) return [];
  const muscle = direction > 0;
  const cap = muscle ? rules.muscle.cap : paceCap(intake);
  const base = muscle ? rules.muscle.pace : Math.min(paceOf(intake), cap);
  const comfortable = muscle ? rules.muscle.pace : rules.pace;
  // The point from which the next goal is judged; it moves along inside the `map` below, so the
  // goals must be handled in route order.
  let from = { kg: weight, date: today };
  return route(intake, today)
    .goals.filter(({ kg }) => direction * (kg - weight) > 0)
    .map(({ kg, date }): RouteStep => {
      const gap = direction * (kg - from.kg);
      // A late goal leaves `from` where it is, so the next goal is still measured from the last
      // point that counts.
      if (date && date <= today) return { level: 'late', kg, date };
      // An undated goal gets a date from the base pace: 3 kg at 0.5 takes 6 weeks, so 42 days
      // after the previous point.
      if (!date) {
        const eta = addDays(from.date, wholeDays(gap / base));
        from = { kg, date: eta };
        return { level: 'undated', kg, date, pace: base, eta };
      }
      // Two goals on the same date would divide by zero, hence at least one day.
      const weeks = Math.max(1 / DAYS, daysBetween(from.date, date) / DAYS);
      const pace = round(gap / weeks, 2);
      // The alternative date uses the comfortable pace, never above the cap. From 80 to 76 kg in
      // 28 days needs 1 kg a week against a cap of 0.8, so the level is 'fast' and `fix` lies 56
      // days ahead, at 0.5.
      const eta = addDays(from.date, wholeDays(gap / Math.min(comfortable, cap)));
      // The next goal is judged from this date even if this one is too fast, so each step is
      // measured on its own stretch.
      from = { kg, date };
      if (pace > cap) return { level: 'fast', kg, date, pace, eta, fix: eta };
      return { level: pace > comfortable ? 'firm' : 'ok', kg, date, pace };
    });
}

/** When the target weight is reached at a daily change of so many kilocalories. */
function timeline(
  intake: EnergyIntake,
  adjustment: number,
  today: DayString = localDay(),
): Timeline | null {
  const { weight, targetWeight } = intake;
  if (!isNumber(weight) || !isNumber(targetWeight)) return null;
  const direction = dirOf(intake);
  const gap = direction * (targetWeight - weight);
  // The adjustment carries its own sign: -500 for loss becomes a change of 500. A change against
  // the goal, or none, gives no timeline.
  const change = direction * adjustment;
  if (gap <= 0 || change <= 0) return null;
  const planned = plan(intake, today).pace;
  // Loss follows from the kilocalories that are really cut, while muscle gain keeps the planned
  // pace, since its surplus is bounded and rounded.
  const pace = direction > 0 ? planned : paceOfDeficit(change);
  const steps = routeSteps(intake, today);
  const last = steps.at(-1);
  const onTime = steps.every(({ level }) => level !== 'fast' && level !== 'late');
  // A deficit that the calorie floor made smaller doesn't reach the goals on their dates.
  const asPlanned = pace > planned - 0.001;
  // When the steps are feasible and the pace is kept, the date of the last goal is the answer,
  // rather than an earlier or later one computed from the pace.
  if (last?.date && onTime && asPlanned) {
    const weeks = round(daysBetween(today, last.date) / DAYS, 1);
    return { pace: round(pace, 2), weeks, eta: last.date };
  }
  // The lower bound of 0.01 keeps a tiny pace from giving an endless number of weeks. A gap of 5
  // kg at 0.5 gives 10 weeks, so 70 days.
  const weeks = gap / Math.max(pace, 0.01);
  return { pace: round(pace, 2), weeks: round(weeks, 1), eta: addDays(today, wholeDays(weeks)) };
}

/** Such as "3 maart 2026", in the language of the interface. */
const dateLabel = (date: DayString): string =>
  new Date(`${date}T12:00:00`).toLocaleDateString(TavoI18n.locale(), {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
  });

export const TavoCalorieTarget = {
  rules,
  has,
  isDate,
  dateLabel,
  paceOf,
  dirOf,
  lactating,
  milkExtra,
  postpartum,
  floorFor,
  paceCap,
  validate,
  route,
  plan,
  deficit,
  surplusPlan,
  routeSteps,
  timeline,
};
