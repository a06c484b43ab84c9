import type { DayString } from '../../../ground/days';
import { type GroupKey, PelaLibrary } from '../../exercises';
import { TavoTrainingWeek } from '../../week/week-core';
import { TavoStrengthLayout } from '../split-core';
import { askedFor, withOnly } from './asked';
import { duration } from './exercises';
import { generate, retitle } from './sessions';
import {
  type Asked,
  type Coaching,
  type Intake,
  type Plan,
  type PlanItem,
  type Plans,
  planLetters,
} from './types';

/** With more sessions a week the muscles need the days between those that they have. */
const MOST_WHOLE_BODY = 3;
const LEAST_SETS = 2;
/** A session with fewer exercises is hardly worth coming for. */
const LEAST_EXERCISES = 3;
/** With so many minutes left over, fewer exercises are too little to come for. */
const MUCH_LEFT_OVER = 10;

/** What was done about sessions in which too little fits. */
type Remedy = 'whole-body' | 'fewer';

export interface Proposal {
  /** Its intake tells what the plans were made for, which the remedy may have changed. */
  record: Coaching;
  remedy?: Remedy;
  /** With fewer sessions: what was asked for. */
  asked?: Asked;
}

const groupOf = ({ id }: PlanItem): GroupKey => PelaLibrary.byId.get(id)!.group;
const isEmpty = ({ items }: Plan): boolean => items.length === 0;
const some = (plans: Plans, test: (plan: Plan) => boolean): boolean =>
  Object.values(plans).some(test);

/** Nearly nothing is left of it, or getting ready takes longer than training. */
const isSlight = ({ items, minutes }: Plan): boolean =>
  items.length < 2 || duration(items) < minutes / 2;

/** How many sessions hold something, yet too little to come for. */
const poorIn = ({ plans }: Coaching): number =>
  Object.values(plans).filter(
    ({ items, minutes }) =>
      items.length > 0 &&
      items.length < LEAST_EXERCISES &&
      minutes - duration(items) >= MUCH_LEFT_OVER,
  ).length;

/** The same sessions for the whole body; in a split of somebody's own only the empty ones. */
function wholeBody(intake: Intake, plans: Plans): Intake {
  const changed = structuredClone(intake);
  const { layout, mode } = { layout: changed.strengthLayout, mode: changed.strengthLayout?.mode };
  if (layout && mode === 'custom') {
    const rows = TavoStrengthLayout.arrangement(intake, 'full');
    layout.sessions.forEach((session, index) => {
      if (isEmpty(plans[planLetters[index]!]!)) session.groups = rows[index]!;
    });
  } else TavoStrengthLayout.resize(changed, intake.minutes.length).template = 'full';
  return changed;
}

/** The record with only these sessions, by their place. */
function keepOnly(record: Coaching, kept: readonly number[]): Coaching {
  const plans: Plans = {};
  kept.forEach((place, index) => {
    plans[planLetters[index]!] = record.plans[planLetters[place]!]!;
  });
  retitle(plans);
  return { ...record, plans, intake: withOnly(record.intake, kept) };
}

/** The sets that one session or a whole week gives a muscle. */
const setsOf = (group: GroupKey, ...plans: Plan[]): number =>
  plans
    .flatMap(({ items }) => items.filter((item) => groupOf(item) === group))
    .reduce((sum, { sets }) => sum + sets, 0);

/**
 * Takes a set, or the last ones, from the session that trains a muscle most. Sessions keep so many
 * exercises; false when nothing can go.
 */
function takeSet(plans: readonly Plan[], group: GroupKey, exercises: number): boolean {
  const [most] = plans
    .flatMap((plan) => {
      const mayGo = ({ locked }: PlanItem) => !locked && plan.items.length > exercises;
      const item = plan.items.findLast(
        (one) => groupOf(one) === group && (one.sets > LEAST_SETS || mayGo(one)),
      );
      return item ? [{ plan, item, sets: setsOf(group, plan) }] : [];
    })
    .sort((a, b) => b.sets - a.sets || b.plan.items.length - a.plan.items.length);
  if (!most) return false;
  const { plan, item } = most;
  if (item.sets > LEAST_SETS) item.sets--;
  else plan.items = plan.items.filter((one) => one !== item);
  return true;
}

/**
 * The time that a sore place leaves free is no reason to give the other muscles more than they get in the
 * same week without complaints. Only in a week of few sessions that may leave too little to come for: there
 * every muscle keeps two sets a session, and every session three exercises.
 */
function spare(record: Coaching, healthy: Plans, isFew: boolean): Coaching {
  const plans = structuredClone(record.plans);
  const week = Object.values(plans);
  const least = isFew ? LEAST_SETS * week.length : 0;
  for (const group of TavoStrengthLayout.groups) {
    const most = Math.max(least, setsOf(group, ...Object.values(healthy)));
    while (setsOf(group, ...week) > most && takeSet(week, group, isFew ? LEAST_EXERCISES : 0));
  }
  retitle(plans);
  // Very short sessions may have no muscle in common. Then the little that can be done is right.
  return week.every(isEmpty) ? record : { ...record, plans };
}

/** Calves and a crunch alone are no strength training. */
const isTraining = ({ items }: Plan): boolean =>
  items.some((item) => !['calves', 'abs'].includes(groupOf(item)));

/**
 * Half of the sessions, to train the whole body in: those with a day of rest between the days that were
 * chosen for them, and of these the ones with the most time.
 */
function half({ minutes, weekPreferences }: Intake): number[] {
  const days = new Map(weekPreferences?.fixed.map(({ task, weekday }) => [task, weekday]));
  const isClose = (one: number, other: number): boolean => {
    const [here, there] = [days.get(planLetters[one]!), days.get(planLetters[other]!)];
    return here !== undefined && there !== undefined && TavoTrainingWeek.distance(here, there) < 2;
  };
  const choices = Array.from({ length: 2 ** minutes.length }, (_, bits) => {
    const places = [...minutes.keys()].filter((place) => bits & (1 << place));
    const time = places.reduce((sum, place) => sum + minutes[place]!, 0);
    const close = places.filter((one) =>
      places.some((other) => one < other && isClose(one, other)),
    );
    return { places, time, close: close.length };
  }).filter(({ places }) => places.length === Math.ceil(minutes.length / 2));
  return choices.sort((a, b) => a.close - b.close || b.time - a.time)[0]!.places;
}

/**
 * A plan to be kept. Complaints, equipment or time may leave nothing for some sessions of a split: then
 * up to three whole-body sessions are proposed, and else the sessions that do hold something. Where
 * complaints leave more than three sessions too little to come for, half of them train the whole body,
 * unless the sessions that were asked for are at least half full: those hold more together.
 * Only when nothing at all can be made every session is empty.
 */
export function propose(answers: Intake, startDate: DayString): Proposal {
  const intake = structuredClone(answers);
  delete intake.strengthLayout?.template;
  const hurts = intake.pain.length > 0;
  const isOwn = intake.strengthLayout?.mode === 'custom';
  const isFew = intake.minutes.length <= MOST_WHOLE_BODY;
  const { strengthBenchmarks: _, ...others } = intake;
  const healthy = hurts && propose({ ...others, pain: [] }, startDate).record.plans;
  const make = (from: Intake): Coaching => {
    const made = generate(from, startDate);
    if (!healthy) return made;
    if (isOwn || some(made.plans, isTraining)) return spare(made, healthy, isFew);
    for (const plan of Object.values(made.plans)) plan.items = [];
    retitle(made.plans);
    return made;
  };
  const changed = (record: Coaching, remedy: Remedy, kept: number[]): Proposal => {
    const asked = askedFor(intake, kept);
    if (hurts && (remedy === 'fewer' || isOwn)) record.plans.A!.asked = asked;
    return remedy === 'fewer' ? { record, remedy, asked } : { record, remedy };
  };
  const places = [...intake.minutes.keys()];
  const record = make(intake);
  if (!some(record.plans, hurts && !isOwn ? isSlight : isEmpty)) return { record };
  const exercises = ({ plans }: Coaching) =>
    Object.values(plans).reduce((sum, { items }) => sum + items.length, 0);
  if (!hurts || isFew) {
    const whole = make(wholeBody(intake, record.plans));
    const isBetter = exercises(whole) > exercises(record) || (hurts && some(record.plans, isEmpty));
    if (isBetter && !some(whole.plans, isEmpty)) return changed(whole, 'whole-body', places);
  } else if (!isOwn && poorIn(record) > 0) {
    const kept = half(intake);
    const fuller = make(wholeBody(withOnly(intake, kept), {}));
    if (poorIn(fuller) <= poorIn(record) && !some(fuller.plans, isEmpty))
      return changed(fuller, 'fewer', kept);
  }
  const filled = places.filter((place) => !isEmpty(record.plans[planLetters[place]!]!));
  if (filled.length === 0 || filled.length === places.length) return { record };
  return changed(keepOnly(record, filled), 'fewer', filled);
}
