import { addDays, byDate, type DayString, day, ordinal } from '../../ground/days';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook, Milestone, WeighIn } from '../../logbook/types';
import { hasNoPace } from '../../nutrition/energy/aim';
import { fullIntake, isShortOf, weighedUntil, workedTo } from '../../nutrition/energy/known';
import { route } from '../../nutrition/energy/route';
import { comfortablePace, DAYS, dirOf, rules, wholeDays } from '../../nutrition/energy/rules';
import { slowedPace } from '../../training/plan/coach-core/calories';
import { MOST_EVENTS, type RouteEvent, validateRouteEvents } from './events';
import { isAimless } from './summary';

/** What became of a goal, as it is told. */
export interface Outcome extends RouteEvent {
  weight: number | null;
  /** Days between the weigh-in and the date of a goal that was reached; null without a date. */
  early?: number | null;
}

const LATEST = '9999-12-31';

/**
 * The goals of the weight route that were reached or whose date has passed, and were not noted yet. A
 * goal with a date is judged by the last weigh-in up to that date: what came later takes nothing away.
 */
export function check(logbook: Logbook, today: DayString = day()): Outcome[] {
  const intake = logbook.coaching?.intake;
  const direction = intake ? dirOf(intake) : 0;
  if (!intake || direction === 0 || isAimless(logbook, today)) return [];
  const known = fullIntake(logbook, intake, today);
  // Nobody is praised for a weight, or sent on to one, who should not aim for it now.
  if (hasNoPace({ ...known, pregnant: false })) return [];
  const { routeEvents = [] } = logbook.profile;
  // Nor is anybody told which date passed in a pregnancy.
  const told = TavoLifeCore.ownSince(logbook);
  const weighed = weighedUntil(logbook, today);
  const latest = weighed.at(-1)?.kg ?? null;
  const isNoted = (kg: number, date: DayString | null) =>
    routeEvents.some((event) => event.kg === kg && event.date === date);

  return route({ ...known, weight: null }, today).goals.flatMap(({ kg, date }): Outcome[] => {
    if (isNoted(kg, date) || (date !== null && date < told)) return [];
    const before = weighed.filter((one) => one.date <= (date ?? LATEST));
    const isThere = (one: WeighIn) => !isShortOf(kg, direction, one.kg);
    const isPast = date !== null && date < today;
    const judged = before.slice(-1).find(isThere);
    if (judged && workedTo(logbook, kg, direction, judged.date)) {
      const early = date === null ? null : ordinal(date) - ordinal(judged.date);
      return [{ kg, date, outcome: 'reached', on: today, weight: judged.kg, early }];
    }
    return isPast ? [{ kg, date, outcome: 'missed', on: today, weight: latest }] : [];
  });
}

/** Notes outcomes in a logbook that is being changed. */
export function record(next: Logbook, outcomes: readonly Outcome[]): Logbook {
  const noted = outcomes.map(
    ({ kg, date, outcome, on, weight }): RouteEvent => ({ kg, date, outcome, on, weight }),
  );
  const events = [...(next.profile.routeEvents ?? []), ...noted].slice(-MOST_EVENTS);
  next.profile.routeEvents = validateRouteEvents(events)!;
  return next;
}

/**
 * Replaces the weigh-ins of some days. A goal that only a mistyped weight had reached is still ahead, and
 * is celebrated when it is really reached.
 */
export function correctWeighIns(
  next: Logbook,
  days: readonly (DayString | undefined)[],
  right?: WeighIn,
): void {
  const wrong = next.weights.filter(({ date }) => days.includes(date));
  next.weights = next.weights.filter(({ date }) => !days.includes(date));
  if (right) {
    const stored = wrong.find(({ date, devSample }) => date === right.date && !devSample);
    next.weights.push({ ...stored, ...right });
  }
  const { routeEvents } = next.profile;
  const direction = next.coaching ? dirOf(next.coaching.intake) : 0;
  if (!routeEvents || direction === 0) return;
  next.profile.routeEvents = routeEvents.flatMap((event) => {
    const { kg, date, outcome, on, weight } = event;
    if (outcome !== 'reached' || !wrong.some((one) => one.kg === weight && one.date <= on))
      return [event];
    // Reached from the other side, it was the goal of an earlier plan.
    if (isShortOf(kg, direction, weight)) return [event];
    const last = date !== null && date < on ? date : on;
    const judged = weighedUntil(next, last).at(-1);
    const isThere = (one: WeighIn) => !isShortOf(kg, direction, one.kg);
    if (judged && isThere(judged)) return [{ ...event, weight: judged.kg }];
    // A later weigh-in may have reached it as well.
    const later = weighedUntil(next, date ?? LATEST).find((one) => one.date > on && isThere(one));
    return later ? [{ ...event, on: later.date, weight: later.kg }] : [];
  });
}

/** A goal whose date passed while the weight is there: a new date makes it one that was reached. */
export function isThere(logbook: Logbook, { kg, weight }: Aim, today: DayString = day()): boolean {
  const direction = dirOf(logbook.coaching!.intake);
  return (
    weight !== null && !isShortOf(kg, direction, weight) && workedTo(logbook, kg, direction, today)
  );
}

type Aim = Pick<Outcome, 'kg' | 'weight'>;

/** Kilograms a week that a new date counts on: calm, and within what is safe for this person; 0 without room. */
export function calmPace(logbook: Logbook, today: DayString = day()): number {
  const { intake } = logbook.coaching!;
  if (intake.goal === 'muscle') return rules.muscle.pace;
  const known = fullIntake(logbook, intake, today);
  // Without a known weight there is no limit to go by.
  const most = comfortablePace(known) || rules.pace;
  return Math.min(most, slowedPace(known) ?? most);
}

/** A day on which a missed goal can be reached, at least a week ahead. */
export function achievable(
  logbook: Logbook,
  { kg, weight }: Aim,
  today: DayString = day(),
): DayString {
  const { intake } = logbook.coaching!;
  const from = fullIntake(logbook, intake, today).weight ?? weight ?? kg;
  const distance = dirOf(intake) * (kg - from);
  const pace = calmPace(logbook, today);
  // Without room to lose weight only who is there already gets a date.
  return addDays(today, Math.max(DAYS, pace > 0 ? wholeDays(distance / pace) : 0));
}

/** The first day from a date on that no other goal has. */
export function freeDay(
  milestones: readonly Milestone[],
  { kg, date }: Pick<Outcome, 'kg' | 'date'>,
  wanted: DayString,
): DayString {
  const taken = new Set(
    milestones.filter((one) => one.kg !== kg || one.date !== date).map((one) => one.date),
  );
  let free = wanted;
  while (taken.has(free)) free = addDays(free, 1);
  return free;
}

/** Gives a goal another date; every other goal keeps its own. */
export function moveGoal(
  next: Logbook,
  goal: Pick<Outcome, 'kg' | 'date'>,
  wanted: DayString,
): DayString {
  const { milestones } = next.profile;
  const date = freeDay(milestones, goal, wanted);
  const moved = milestones.find((one) => one.kg === goal.kg && one.date === goal.date);
  if (moved) moved.date = date;
  else milestones.push({ date, kg: goal.kg });
  milestones.sort(byDate);
  const intake = next.coaching?.intake;
  if (intake && dirOf(intake) !== 0 && intake.targetWeight === goal.kg) intake.targetDate = date;
  return date;
}
