import type { DayString } from '../../../ground/days';
import { TavoStrengthLayout } from '../split-core';
import { duration } from './exercises';
import { generate, retitle } from './sessions';
import { type Coaching, type Intake, type Plan, type Plans, planLetters } from './types';

/** What was done about sessions in which too little fits. */
type Remedy = 'whole-body' | 'fewer';

export interface Proposal {
  /** Its intake tells what the plans were made for, which the remedy may have changed. */
  record: Coaching;
  remedy?: Remedy;
}

const isEmpty = ({ items }: Plan): boolean => items.length === 0;
const some = (plans: Plans, test: (plan: Plan) => boolean): boolean =>
  Object.values(plans).some(test);

/** Complaints leave so little of a session that getting ready takes longer than training. */
const isThin = ({ items, minutes }: Plan): boolean => duration(items) < minutes / 2;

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

/** The record without its empty sessions, which also leave the week. */
function withoutEmpty(record: Coaching): Coaching {
  const { intake } = record;
  const kept = intake.minutes.flatMap((_, index) => {
    const plan = record.plans[planLetters[index]!];
    return plan && !isEmpty(plan) ? [{ index, plan }] : [];
  });
  const letterOf = (task: string) => kept.findIndex(({ index }) => planLetters[index] === task);
  const plans: Plans = {};
  kept.forEach(({ plan }, index) => {
    plans[planLetters[index]!] = plan;
  });
  const minutes = kept.map(({ plan }) => plan.minutes);
  const { strengthLayout, weekPreferences, sports } = intake;
  retitle(plans);
  return {
    ...record,
    plans,
    intake: {
      ...intake,
      minutes,
      ...(sports && { sports: { ...sports, strength: minutes } }),
      ...(strengthLayout && {
        strengthLayout: {
          ...strengthLayout,
          sessions: kept.map(({ index }) => strengthLayout.sessions[index]!),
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
    },
  };
}

/**
 * A plan to be kept. Complaints, equipment or time may leave nothing for some sessions of a split: then
 * the same number of whole-body sessions is proposed, and else the sessions that do hold something.
 * Only when nothing at all can be made every session is empty.
 */
export function propose(answers: Intake, startDate: DayString): Proposal {
  const intake = structuredClone(answers);
  delete intake.strengthLayout?.template;
  const record = generate(intake, startDate);
  const isOwn = intake.strengthLayout?.mode === 'custom';
  const isPoor = (plan: Plan) =>
    isEmpty(plan) || (!isOwn && intake.pain.length > 0 && isThin(plan));
  if (!some(record.plans, isPoor)) return { record };
  const whole = generate(wholeBody(intake, record.plans), startDate);
  const exercises = ({ plans }: Coaching) =>
    Object.values(plans).reduce((sum, { items }) => sum + items.length, 0);
  if (!some(whole.plans, isEmpty) && exercises(whole) > exercises(record))
    return { record: whole, remedy: 'whole-body' };
  const isHopeless = Object.values(record.plans).every(isEmpty);
  return isHopeless || !some(record.plans, isEmpty)
    ? { record }
    : { record: withoutEmpty(record), remedy: 'fewer' };
}
