import { forgetAnswers } from '../../../../life/changes-core';
import { TavoLifeCore } from '../../../../life/life-core';
import type { Logbook, TrainingOnboarding } from '../../../../logbook/types';
import { TavoCalorieTarget } from '../../../../nutrition/energy';
import { PelaSports } from '../../../sports/sports';
import { TavoTrainingWeek, type WeekSlot } from '../../../week/week-core';
import { type Goal, type Intake, PelaCoachCore } from '../../coach-core';

/** What was answered so far and where the conversation is: the draft in the logbook has this form. */
export type Talk = TrainingOnboarding;

/** Pages of rooms that may be off. */
export interface Rooms {
  diary: boolean;
  recipes: boolean;
}

const interludes = ['rhythm', 'nutrition', 'family', 'food'] as const;
type Interlude = (typeof interludes)[number];
export type Stage = '0-0' | '0-1' | '0-2' | '0-3' | '1' | '2' | '3' | '4' | '5' | '6' | Interlude;
const isInterlude = (value: string): value is Interlude =>
  (interludes as readonly string[]).includes(value);

/** Every question and page, in order. */
export function stagesOf(goal: Goal, { diary, recipes }: Rooms): Stage[] {
  const aims = TavoCalorieTarget.asks(goal) !== 'none';
  return [
    '0-0',
    '0-1',
    ...(aims ? (['0-2', '0-3'] as const) : []),
    ...(['1', '2', '3', 'rhythm', '4', '5'] as const),
    ...(diary ? (['nutrition'] as const) : []),
    ...(recipes ? (['family', 'food'] as const) : []),
    '6',
  ];
}

export const stageOf = ({ interlude, step, firstPart }: Talk): Stage =>
  interlude || ((step === 0 ? `0-${firstPart}` : String(step)) as Stage);

/** Puts a conversation at a stage; the pages between count for the step they lead to. */
export function goTo(talk: Talk, stage: Stage): void {
  if (isInterlude(stage)) {
    talk.interlude = stage;
    talk.step = stage === 'rhythm' ? 4 : 6;
    return;
  }
  const [step, part = '0'] = stage.split('-');
  Object.assign(talk, { interlude: '', step: Number(step), firstPart: Number(part) });
}

/** The stage so many places on; the ends hold. */
export function neighbour(talk: Talk, rooms: Rooms, direction: 1 | -1): Stage {
  const stages = stagesOf(talk.intake.goal, rooms);
  const place = stages.indexOf(stageOf(talk)) + direction;
  return stages[Math.min(Math.max(place, 0), stages.length - 1)]!;
}

/** What is known of somebody who comes for the first time. Not known yet is null, as in a draft. */
const newcomer = (): Intake =>
  ({
    ...PelaCoachCore.defaults(),
    sex: 'unspecified',
    age: null,
    height: null,
    weight: null,
    activity: null,
    sports: { strength: [30, 30], running: [25] },
    openTime: ['running'],
  }) as unknown as Intake;

/** Gives an intake without preferences for the week those that its agenda shows. */
export function seedWeek(intake: Intake, slots: readonly WeekSlot[] = []): void {
  if (intake.weekPreferences) return;
  const tasks = new Set(TavoTrainingWeek.tasks(intake, {}).map(({ id }) => id));
  intake.weekPreferences = {
    ...TavoTrainingWeek.defaults(),
    fixed: slots
      .filter(({ task }) => tasks.has(task))
      .map(({ task, weekday }) => ({ task, weekday })),
  };
}

/** Fills what older plans and imported drafts lack and later questions read. */
function complete(intake: Intake, logbook: Logbook): Intake {
  intake.sports ??= {
    ...(intake.minutes.length > 0 && { strength: [...intake.minutes] }),
    ...(intake.running > 0 && { running: [25] }),
  };
  seedWeek(intake, logbook.agenda?.slots);
  return intake;
}

function tellMedical(intake: Intake): void {
  intake.medical = true;
  delete intake.medicalAssumed;
}

/** A conversation as it begins, or as it was left on this or another device. */
export function begin(logbook: Logbook, rooms: Rooms): Talk {
  const draft = logbook.onboarding?.training;
  const { coaching } = logbook;
  const known = structuredClone(
    draft?.intake ?? (coaching ? PelaCoachCore.asAsked(coaching) : newcomer()),
  );
  // Told since in the questions about calories.
  const isNews =
    logbook.onboarding?.nutrition?.answers.medical === 'true' && !TavoLifeCore.toldMedical(known);
  if (isNews) tellMedical(known);
  const intake = complete(TavoLifeCore.applyIntake(logbook, known), logbook);
  const talk: Talk = {
    step: 0,
    firstPart: 0,
    interlude: '',
    routeRows: null,
    routeEdited: false,
    reviewedSex: null,
    originalSex: coaching?.intake.sex ?? null,
    goalSwitched: false,
    ...structuredClone(draft),
    intake,
  };
  if (known.goal === 'loss' && intake.goal !== 'loss') talk.goalSwitched = true;
  // Whoever was past that question sees it again.
  if (isNews && talk.step > 1) goTo(talk, '1');
  const stage = stageOf(talk);
  // Its room went off, or the goal has fewer questions now.
  if (!stagesOf(intake.goal, rooms).includes(stage)) goTo(talk, talk.interlude ? '6' : '0-0');
  return talk;
}

/** What the logbook knows of somebody's health; another device may tell it more meanwhile. */
export const healthIn = ({ healthProfile, coaching, onboarding }: Logbook): string => {
  const answers = onboarding?.nutrition?.answers;
  const { pregnant, postpartumMonths, breastfeeding, medical, pain } = coaching?.intake ?? {};
  return JSON.stringify([
    healthProfile,
    ...[pregnant, postpartumMonths, breastfeeding, medical, pain],
    ...[answers?.medical, answers?.pregnant],
  ]);
};

/**
 * Keeps a conversation as it is. Whoever went on from the question about a condition answered it anew: of
 * `health`, which the conversation reckons with, nothing else has to be remembered.
 */
export function keepTalk(next: Logbook, talk: Talk, health: string): void {
  if (talk.step > 1 && healthIn(next) === health) forgetAnswers(next, ['medical']);
  next.onboarding = { version: 1, ...next.onboarding, training: structuredClone(talk) };
}

/** The same conversation with what became known of somebody's health; no complaint gets lost. */
export function withHealth(talk: Talk, logbook: Logbook, rooms: Rooms): Talk {
  const training = structuredClone(talk);
  const { intake } = training;
  const known = logbook.coaching?.intake;
  if (known) {
    const { pregnant, pregnancyWeek, postpartumMonths, breastfeeding } = known;
    Object.assign(intake, { pregnant, pregnancyWeek, postpartumMonths, breastfeeding });
    if (TavoLifeCore.toldMedical(known)) tellMedical(intake);
    intake.pain = [...new Set([...intake.pain, ...known.pain])];
  }
  const next = begin(
    { ...logbook, onboarding: { version: 1, ...logbook.onboarding, training } },
    rooms,
  );
  // What was agreed with a care provider was about another situation.
  next.intake.cleared = false;
  return next;
}

/** Which sports with how many sessions; what was known of their time stays. */
export function chooseSports(intake: Intake, counts: Readonly<Record<string, number>>): void {
  const before = intake.sports ?? {};
  const sports: Record<string, number[]> = {};
  for (const { id, defaultMinutes } of PelaSports.all) {
    const count = counts[id];
    if (!count) continue;
    const known = before[id] ?? [];
    sports[id] = Array.from(
      { length: Math.min(count, 6) },
      (_, session) => known[session] ?? known.at(-1) ?? defaultMinutes,
    );
  }
  const open = Object.keys(sports).filter(
    (id) =>
      PelaSports.byId[id]?.timing === 'open' && (!before[id] || PelaCoachCore.openTime(intake, id)),
  );
  intake.sports = sports;
  intake.openTime = open;
  followSports(intake);
}

/** "40 min", or "20–40 min" when not every session takes as long. */
export function lengths(sessions: readonly number[]): string {
  const [least, most] = [Math.min(...sessions), Math.max(...sessions)];
  return least === most ? `${least} min` : `${least}–${most} min`;
}

/** What repeats the sessions of the sports elsewhere in the intake. */
export function followSports(intake: Intake): void {
  const { strength = [], running = [] } = intake.sports ?? {};
  intake.minutes = [...strength];
  if (strength.length > 0) delete intake.missesStrength;
  intake.running = Math.min(running.length, 2) as Intake['running'];
  if (intake.strengthLayout?.sessions.length !== strength.length)
    PelaCoachCore.layout.resize(intake, strength.length);
}
