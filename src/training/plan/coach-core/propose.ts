import type { DayString } from '../../../ground/days';
import { type GroupKey, PelaLibrary } from '../../exercises';
import { TavoStrengthLayout } from '../split-core';
import { duration } from './exercises';
import { generate, retitle } from './sessions';
import {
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
  /** With fewer sessions: which of those that were asked for stayed, by their place. */
  kept?: readonly number[];
}

const groupOf = ({ id }: PlanItem): GroupKey => PelaLibrary.byId.get(id)!.group;
const isEmpty = ({ items }: Plan): boolean => items.length === 0;
const some = (plans: Plans, test: (plan: Plan) => boolean): boolean =>
  Object.values(plans).some(test);

/** Complaints leave so little of a session that getting ready takes longer than training. */
const isThin = ({ items, minutes }: Plan): boolean => duration(items) < minutes / 2;

const isWorthwhile = ({ items, minutes }: Plan): boolean =>
  items.length >= LEAST_EXERCISES ||
  (items.length > 0 && minutes - duration(items) < MUCH_LEFT_OVER);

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

/** The answers with only these sessions, by their place in the week; the rest of the week stays. */
function withOnly(intake: Intake, kept: readonly number[]): Intake {
  const { strengthLayout, weekPreferences, sports } = intake;
  const minutes = kept.map((index) => intake.minutes[index]!);
  const letterOf = (task: string) => kept.findIndex((index) => planLetters[index] === task);
  return {
    ...intake,
    minutes,
    ...(sports && { sports: { ...sports, strength: minutes } }),
    ...(strengthLayout && {
      strengthLayout: {
        ...strengthLayout,
        sessions: kept.map((index) => strengthLayout.sessions[index]!),
      },
    }),
    ...(weekPreferences && {
      weekPreferences: {
        ...weekPreferences,
        fixed: weekPreferences.fixed.flatMap((one) => {
          if (!(planLetters as readonly string[]).includes(one.task)) return [one];
          const letter = planLetters[letterOf(one.task)];
          return letter ? [{ ...one, task: letter }] : [];
        }),
      },
    }),
  };
}

/** The answers as they were given, before complaints took sessions out of the week. */
export function asAsked({ asked, ...intake }: Intake): Intake {
  if (!asked || asked.kept.length !== intake.minutes.length) return intake;
  const { minutes: now, sports, strengthLayout: _, weekPreferences, ...others } = intake;
  const minutes = asked.minutes.map((before, place) => now[asked.kept.indexOf(place)] ?? before);
  const placeOf = (task: string) =>
    planLetters[asked.kept[(planLetters as readonly string[]).indexOf(task)] ?? -1];
  return {
    ...others,
    minutes,
    ...(sports && { sports: { ...sports, strength: [...minutes] } }),
    ...(weekPreferences && {
      weekPreferences: {
        ...weekPreferences,
        fixed: weekPreferences.fixed.map((one) => ({
          ...one,
          task: placeOf(one.task) ?? one.task,
        })),
      },
    }),
  };
}

/** The record without its empty sessions, which also leave the week. */
function withoutEmpty(record: Coaching): Proposal {
  const planOf = (place: number) => record.plans[planLetters[place]!]!;
  const kept = [...record.intake.minutes.keys()].filter((place) => !isEmpty(planOf(place)));
  const plans: Plans = {};
  kept.forEach((place, index) => {
    plans[planLetters[index]!] = planOf(place);
  });
  retitle(plans);
  const intake = withOnly(record.intake, kept);
  return { record: { ...record, plans, intake }, remedy: 'fewer', kept };
}

/** Every other session, of which those with the most time: the muscles rest on the days between. */
function everyOther({ minutes }: Intake): number[] {
  const from = (first: number) => [...minutes.keys()].filter((place) => place % 2 === first);
  const time = (places: number[]) => places.reduce((sum, place) => sum + minutes[place]!, 0);
  return time(from(1)) > time(from(0)) ? from(1) : from(0);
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

const allSets = ({ plans }: Coaching): number =>
  Object.values(plans)
    .flatMap(({ items }) => items)
    .reduce((sum, { sets }) => sum + sets, 0);

/** Calves and a crunch alone are no strength training. */
const isTraining = ({ items }: Plan): boolean =>
  items.some((item) => !['calves', 'abs'].includes(groupOf(item)));

function emptied(record: Coaching): Coaching {
  const plans = structuredClone(record.plans);
  for (const plan of Object.values(plans)) plan.items = [];
  retitle(plans);
  return { ...record, plans };
}

/**
 * A plan to be kept. Complaints, equipment or time may leave nothing for some sessions of a split: then
 * up to three whole-body sessions are proposed, and else the sessions that do hold something. Where
 * complaints leave more than three sessions too little to come for, half of them train the whole body,
 * unless the sessions that were asked for hold more and are at least half full.
 * Only when nothing at all can be made every session is empty.
 */
export function propose(answers: Intake, startDate: DayString): Proposal {
  const intake = structuredClone(answers);
  delete intake.asked;
  delete intake.strengthLayout?.template;
  const hurts = intake.pain.length > 0;
  const isOwn = intake.strengthLayout?.mode === 'custom';
  const isFew = intake.minutes.length <= MOST_WHOLE_BODY;
  const { strengthBenchmarks: _, ...others } = intake;
  const healthy = hurts && propose({ ...others, pain: [] }, startDate).record.plans;
  const make = (from: Intake): Coaching => {
    const made = generate(from, startDate);
    if (!healthy) return made;
    return isOwn || some(made.plans, isTraining) ? spare(made, healthy, isFew) : emptied(made);
  };
  const record = make(intake);
  const isPoor = (plan: Plan) =>
    isEmpty(plan) || (hurts && !isOwn && (isThin(plan) || !isWorthwhile(plan)));
  if (!some(record.plans, isPoor)) return { record };
  const exercises = ({ plans }: Coaching) =>
    Object.values(plans).reduce((sum, { items }) => sum + items.length, 0);
  if (!hurts || isFew) {
    const whole = make(wholeBody(intake, record.plans));
    const isBetter = exercises(whole) > exercises(record) || (hurts && some(record.plans, isEmpty));
    if (isBetter && !some(whole.plans, isEmpty)) return { record: whole, remedy: 'whole-body' };
  } else if (!isOwn && some(record.plans, (plan) => !isEmpty(plan) && !isWorthwhile(plan))) {
    const kept = everyOther(intake);
    const fuller = make(wholeBody(withOnly(intake, kept), {}));
    const isSlight = (plan: Plan) => plan.items.length < 2 || isThin(plan);
    const holdsMore = allSets(record) > allSets(fuller) && !some(record.plans, isSlight);
    fuller.intake.asked = { minutes: intake.minutes, kept };
    if (!holdsMore && !some(fuller.plans, isEmpty))
      return { record: fuller, remedy: 'fewer', kept };
  }
  const isHopeless = Object.values(record.plans).every(isEmpty);
  if (isHopeless || !some(record.plans, isEmpty)) return { record };
  const fewer = withoutEmpty(record);
  if (hurts && !isOwn)
    fewer.record.intake.asked = { minutes: intake.minutes, kept: [...fewer.kept!] };
  return fewer;
}
