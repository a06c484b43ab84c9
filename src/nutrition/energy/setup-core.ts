import { type DayString, day } from '../../ground/days';
import { TavoLifeCore } from '../../life/life-core';
import type { Logbook } from '../../logbook/types';
import { activities } from '../../training/plan/coach-core/intake';
import type { Intake } from '../../training/plan/coach-core/types';
import { currentHeight, currentWeight, milestonesOf, reachedGoals } from './known';
import { asks, type EnergyIntake, has, type WeightGoal } from './rules';

const groups = [
  ['goal', 'targetWeight'],
  ['age', 'sex'],
  ['weight', 'height', 'activity'],
  ['medical', 'pregnant', 'breastfeeding'],
] as const;
export type Question = (typeof groups)[number][number];
export type Answers = Partial<Record<Question, string>>;

/** What the logbook tells already, so that nobody is asked twice. */
export interface Known {
  values: Answers;
  /** The stored target weight belongs to the goal: its date, milestones and pace count too. */
  target: boolean;
  /** The stored situation says that there is no pregnancy, recovery or breastfeeding. */
  situation: boolean;
  intake: Intake | undefined;
  /** What the coach heard, also in questions that were left halfway. */
  heard: readonly Intake[];
  milestones: readonly WeightGoal[];
  reached: readonly number[];
}

const goals: readonly unknown[] = ['health', 'strength', 'muscle', 'loss'];
const text = (value: number | null): string | undefined =>
  value === null ? undefined : String(value);

export function known(logbook: Logbook, today: DayString = day()): Known {
  const intake = logbook.coaching?.intake;
  const heard = TavoLifeCore.coachHeard(logbook);
  const body = intake ?? { weight: null, height: null };
  const hasGoal = intake !== undefined && goals.includes(intake.goal);
  const target = hasGoal && asks(intake.goal) !== 'none' && has(intake);
  const values: Answers = {};
  const tell = (question: Question, value: string | undefined): void => {
    if (value !== undefined) values[question] = value;
  };
  tell('weight', text(currentWeight(logbook, body, today)));
  tell('height', text(currentHeight(logbook, body)));
  if (intake) {
    // Nobody stays young: that is asked anew.
    if (Number.isInteger(intake.age) && !heard.some(TavoLifeCore.isYoung))
      tell('age', String(intake.age));
    if (intake.sex !== 'unspecified') tell('sex', intake.sex);
    if (intake.activity && Object.hasOwn(activities, intake.activity))
      tell('activity', intake.activity);
    if (hasGoal) tell('goal', intake.goal === 'strength' ? 'health' : intake.goal);
    if (target) tell('targetWeight', String(intake.targetWeight));
  }
  return {
    values,
    target,
    situation: logbook.healthProfile !== undefined,
    intake,
    heard,
    milestones: milestonesOf(logbook),
    reached: intake ? reachedGoals(logbook, intake, today) : [],
  };
}

/** What stands in the form at first: what was told to the coach stands until somebody says otherwise. */
export function startAnswers({ intake, heard }: Known, draft: Answers = {}): Answers {
  const young = heard.findLast(TavoLifeCore.isYoung);
  return {
    goal: 'health',
    ...(intake?.sex === 'unspecified' && { sex: 'unspecified' }),
    ...draft,
    ...(young && { age: String(young.age) }),
    ...(heard.some(TavoLifeCore.toldMedical) && { medical: 'true' }),
    ...(intake?.pregnant && { pregnant: 'true' }),
    ...(TavoLifeCore.isFeeding(intake?.breastfeeding) && { breastfeeding: intake.breastfeeding }),
  };
}

const answerOf = ({ values }: Known, answers: Answers, question: Question): string =>
  values[question] ?? answers[question] ?? '';

const goalOf = (facts: Known, answers: Answers): 'health' | 'loss' | 'muscle' =>
  (answerOf(facts, answers, 'goal') || 'health') as 'health';

/** Whether a question has to be answered now; it depends on the other answers. */
function isAsked(facts: Known, answers: Answers, question: Question): boolean {
  if (question in facts.values) return false;
  if (question === 'targetWeight') return asks(goalOf(facts, answers)) !== 'none';
  if (question === 'pregnant' || question === 'breastfeeding')
    return !facts.situation && answerOf(facts, answers, 'sex') !== 'male';
  return true;
}

/** The questions in the order in which they are asked, by the subject they belong to. */
export const asked = (facts: Known, answers: Answers): Question[][] =>
  groups.map((group) => group.filter((question) => isAsked(facts, answers, question)));

/** The target weight is optional for who builds muscle. */
export const isOptional = (facts: Known, answers: Answers, question: Question): boolean =>
  question === 'targetWeight' && asks(goalOf(facts, answers)) === 'optional';

/** What the calculation works with. */
export function intakeOf(
  facts: Known,
  answers: Answers,
  life: Logbook['healthProfile'],
): EnergyIntake {
  const given = (question: Question): string =>
    question in facts.values || isAsked(facts, answers, question)
      ? answerOf(facts, answers, question)
      : '';
  const number = (question: Question): number => Number(given(question).replace(',', '.'));
  const { intake, target, milestones, reached } = facts;
  const goal = goalOf(facts, answers);
  const breastfeeding = life?.breastfeeding === 'unknown' ? 'none' : life?.breastfeeding;
  return {
    goal,
    sex: given('sex'),
    activity: given('activity'),
    age: number('age'),
    height: number('height'),
    weight: number('weight'),
    targetWeight: goal !== 'health' && given('targetWeight') ? number('targetWeight') : null,
    medical: given('medical') === 'true',
    pregnant: life ? life.situation === 'pregnant' : given('pregnant') === 'true',
    breastfeeding: breastfeeding ?? (given('breastfeeding') || 'none'),
    ...(target && {
      targetDate: intake?.targetDate ?? null,
      milestones,
      reached,
      ...(intake?.pace && { pace: intake.pace }),
    }),
    ...(typeof intake?.postpartumMonths === 'number' && {
      postpartumMonths: intake.postpartumMonths,
    }),
  } as EnergyIntake;
}

/** A stored situation may speak against any automatic number. */
export const mustWait = (logbook: Logbook): boolean => TavoLifeCore.calorieReview(logbook);
