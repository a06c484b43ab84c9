// @vitest-environment happy-dom
import { beforeEach, expect, test } from 'vitest';
import { addDays, day } from '../ground/days';
import { profileCard } from '../home/home';
import { setDialogContext } from '../kit/dialog';
import { TrainingCore } from '../logbook';
import type { Logbook } from '../logbook/types';
import { app } from '../modules/app';
import { TavoModules } from '../modules/registry';
import { followProfile } from '../nutrition/energy/follow';
import { withoutGoal } from '../nutrition/energy/goal';
import { goalsCard } from '../nutrition/energy/goal-form';
import { openSetup } from '../nutrition/energy/setup';
import { changed } from '../shell/change';
import { furnish } from '../shell/room-calls';
import { saveCoaching } from '../training/plan/coach/plan-store';
import { health } from '../training/plan/coach/wizard/health';
import { begin, goTo, healthIn, keepTalk } from '../training/plan/coach/wizard/talk-core';
import { PelaCoachCore } from '../training/plan/coach-core';
import { planWhenFree } from '../training/plan/when-free';
import { removeSituation, shareSituation, situationOf } from './changes-core';
import { TavoLifeCore } from './life-core';

const today = day();
let logbook: Logbook;

beforeEach(() => {
  furnish([{ derive: planWhenFree }, { derive: followProfile }]);
  logbook = TrainingCore.validate({
    ...TrainingCore.fresh(),
    modulePreferences: TavoModules.preferences(TavoModules.ids),
  });
  TavoModules.configure(
    () => logbook,
    () => false,
  );
  setDialogContext({ account: () => 'w', isOn: () => true });
  const nothing = () => {};
  Object.assign(app, { redraw: nothing, remind: nothing, notify: nothing, navigate: nothing });
  Object.assign(app, { locked: () => false, features: () => [], asks: () => true });
  Object.assign(app, { logbook: () => logbook, user: () => ({ id: 'w' }) });
  app.commit = (change) => {
    logbook = changed(logbook, change);
    return true;
  };
});

/** Answers the coach; without an answer the question stays as it stands. The rest may be for later. */
function coach(medical?: boolean, leavesAt?: '1' | '2'): void {
  const talk = begin(logbook, { diary: true, recipes: false });
  const person = { sex: 'female', age: 35, height: 170, weight: 76, activity: 'light' } as const;
  const goal = talk.intake.pregnant ? 'health' : 'loss';
  Object.assign(talk.intake, { ...person, goal, targetWeight: 70 });
  const form = document.createElement('form');
  form.innerHTML = String(health.draw(talk));
  if (medical !== undefined)
    form.querySelector<HTMLInputElement>(`[name="medical"][value="${medical}"]`)!.checked = true;
  health.read!(new FormData(form), talk, form);
  const heard = healthIn(logbook);
  goTo(talk, leavesAt ?? '2');
  if (leavesAt) app.commit((next) => keepTalk(next, talk, heard));
  else saveCoaching(PelaCoachCore.generate(talk.intake, today), talk);
}

const typed = { targetWeight: '70', height: '170', weight: '76' };
const chosen = { goal: 'loss', sex: 'female', activity: 'light' };

interface Told {
  medical?: boolean;
  pregnant?: boolean;
  breastfeeding?: string;
  age?: string;
}

/** Answers the questions about calories, one step after another, and perhaps anew before they close. */
function calories(...rounds: Told[]): void {
  openSetup();
  for (const told of rounds.length > 0 ? rounds : [{}]) answer(told);
  document.querySelector<HTMLElement>('#calorie-setup [data-dialog-leave]')!.click();
}

function answer({ age = '35', ...told }: Told): void {
  const dialog = document.querySelector<HTMLElement>('#calorie-setup')!;
  const change = (input: HTMLInputElement) =>
    input.dispatchEvent(new Event('change', { bubbles: true }));
  for (let step = 0; step < 4; step++) {
    for (const [name, value] of Object.entries({
      pregnant: false,
      breastfeeding: 'none',
      ...chosen,
      ...told,
    })) {
      const input = dialog.querySelector<HTMLInputElement>(`[name="${name}"][value="${value}"]`);
      if (!input) continue;
      input.checked = true;
      change(input);
    }
    for (const [name, value] of Object.entries({ ...typed, age })) {
      const input = dialog.querySelector<HTMLInputElement>(`[name="${name}"]`);
      if (!input) continue;
      input.value = value;
      change(input);
    }
    dialog
      .querySelector('form')!
      .dispatchEvent(new Event('submit', { bubbles: true, cancelable: true }));
  }
}

const situation =
  (told: 'unknown' | 'none' | 'pregnant', on = today) =>
  () => {
    const form = { situation: told, breastfeeding: 'none', dueDate: '', endedDate: '' } as const;
    const profile = situationOf({ ...form, followup: false, consent: true }, on);
    app.commit((next) => shareSituation(next, profile, on));
  };
const removed = () => app.commit((next) => removeSituation(next, today));
const resumed = () =>
  app.commit((next) => {
    next.trainingPause!.active = false;
  });
const sixteen = () =>
  app.commit((next) => {
    next.coaching!.intake.age = 16;
  });
const coachYes = () => coach(true);
const coachNo = () => coach(false);
const coachOn = () => coach();
const coachHalfway =
  (medical: boolean, at: '1' | '2' = '2') =>
  () =>
    coach(medical, at);
const foodYes = () => calories({ medical: true });
const foodNo = () => calories({ medical: false });
const foodNoYes = () => calories({ medical: false }, { medical: true });
const foodYesNo = () => calories({ medical: true }, { medical: false });
const foodOn = () => calories();
const foodSeen = () => {
  openSetup();
  document.querySelector<HTMLElement>('#calorie-setup [data-dialog-leave]')!.click();
};
const foodPregnant = () => calories({ medical: false, pregnant: true });
/** Too short for the benchmark exercises that the first plan came with. */
const quarterOfAnHour = () =>
  app.commit(({ coaching }) => {
    Object.assign(coaching!.intake, { minutes: [15], sports: { strength: [15] } });
  });
/** It writes that there is a condition while the situation isn't known, whatever it hears. */
const olderCoach = () =>
  app.commit((next) => {
    next.coaching = { ...next.coaching!, startDate: addDays(today, 1) };
  });
const trainingOff = () =>
  app.commit((next) => {
    next.modulePreferences = TavoModules.preferences(['diary', 'progress']);
  });

test.each<[string, (() => unknown)[], string | undefined]>([
  ['told with food, and the coach leaves it', [foodYes, coachOn], 'medical'],
  ['told with food, and taken back at the coach', [foodYes, coachNo], undefined],
  ['told to the coach, and left with food', [coachYes, foodOn], 'medical'],
  ['told to the coach, and taken back with food', [coachYes, foodNo], undefined],
  ['told to the coach halfway, and taken back with food', [coachHalfway(true), foodNo], undefined],
  ['the same without training', [coachYes, trainingOff, foodNo], undefined],
  [
    'told to the coach last, and left there',
    [coachNo, foodNo, coachHalfway(true, '1'), foodOn],
    'medical',
  ],
  [
    'told with food while the coach waits with a "no"',
    [coachYes, coachHalfway(false), foodOn, coachOn],
    'medical',
  ],
  [
    'told to the coach halfway, and taken back there',
    [coachHalfway(true), foodSeen, coachHalfway(false, '1')],
    undefined,
  ],
  ['an age of long ago', [coachNo, sixteen, foodOn], undefined],
  ['the same, told with food', [() => calories({ age: '17', medical: false }), foodOn], undefined],
  ['the same halfway, and then the rest', [foodYes, coachHalfway(false), coachOn], undefined],
  ['told with food after the coach', [coachNo, foodYes], 'medical'],
  ['told with food while the coach waits', [coachHalfway(false), foodYes, coachOn], 'medical'],
  ['and the coach again', [coachNo, foodYes, coachOn], 'medical'],
  ['told, and a situation not', [coachYes, situation('unknown'), situation('none')], 'medical'],
  ['told while that was unknown', [situation('unknown'), coachYes, situation('none')], 'medical'],
  ['only a situation not told', [coachNo, situation('unknown')], 'untold'],
  ['and corrected', [coachNo, situation('unknown'), situation('none')], undefined],
  ['after the coach', [situation('unknown'), coachOn, situation('none')], undefined],
  [
    'after the coach of an older version',
    [coachNo, situation('unknown'), olderCoach, situation('none')],
    'medical',
  ],
  [
    'the same without training',
    [coachNo, situation('unknown'), trainingOff, situation('none')],
    undefined,
  ],
  ['a pregnancy removed', [coachNo, situation('pregnant'), removed], 'untold'],
  [
    'and the coach after it',
    [coachNo, situation('pregnant'), removed, resumed, coachOn],
    undefined,
  ],
  ['and food after it', [coachNo, situation('pregnant'), removed, foodNo], undefined],
  [
    'a condition, and a removal',
    [coachYes, situation('none'), removed, resumed, coachOn],
    'medical',
  ],
  ['a pregnancy told with food', [foodPregnant, coachOn], 'situation'],
  ['and over', [foodPregnant, coachOn, foodNo], undefined],
  ['and corrected', [foodPregnant, coachOn, situation('none')], undefined],
])('what was told last counts: %s', (_, doors, care) => {
  for (const door of doors) door();
  expect(TavoLifeCore.care(logbook)).toBe(care);
  const { kcal } = logbook.tracker.goals;
  if (care) expect(kcal).toBeNull();
  // Whoever is left in peace finds the way to change it.
  const isWay = care === 'medical' ? 'data-calorie-estimate' : 'data-life="health"';
  expect(String(goalsCard()).includes(`class="button is-small" ${isWay}>`)).toBe(!!care);
});

test('of any two words about a condition the last one counts', () => {
  const yes = { coachYes, foodYes, foodNoYes, coachHalfwayYes: coachHalfway(true) };
  const words = { coachNo, foodNo, foodYesNo, ...yes };
  const start = logbook;
  const wrong: string[] = [];
  for (const [first, say] of Object.entries(words))
    for (const [last, sayLast] of Object.entries(words)) {
      logbook = start;
      say();
      sayLast();
      const isTold = last in yes;
      const isHeard = TavoLifeCore.care(logbook) === 'medical';
      if (isHeard !== isTold || (isTold && logbook.tracker.goals.kcal !== null))
        wrong.push(`${first}, ${last}`);
    }
  expect(wrong).toEqual([]);
});

test.each<[string, (() => unknown)[], () => unknown]>([
  ['a condition', [coachYes], foodNo],
  ['a condition, with hardly any time', [coachNo, quarterOfAnHour, coachYes], foodNo],
  ['a situation that was not told', [situation('unknown'), coachOn], situation('none')],
  ['a pregnancy told with food', [foodPregnant, coachOn], situation('none')],
])('whoever could have no plan gets one with the correction: %s', (_, doors, correct) => {
  for (const door of doors) door();
  expect(logbook.coaching!.plans).toEqual({});
  correct();
  expect(logbook.coaching!.plans.A!.items.length).toBeGreaterThan(0);
});

test('no target forgets the milk that was told of with food, before the coach came or after', () => {
  const feeds = () => calories({ breastfeeding: 'exclusive' });
  feeds();
  coachNo();
  const { kcal } = logbook.tracker.goals;
  expect(kcal).toBeGreaterThanOrEqual(1800);
  calories();
  expect(logbook.tracker.goals.kcal).toBeLessThan(1800);
  feeds();
  expect(logbook.tracker.goals.kcal).toBe(kcal);
});

test('a mother who wants no target is not asked to go on, also when she stops', () => {
  const isAsked = () => String(profileCard()).includes('data-calorie-estimate');
  trainingOff();
  calories({ breastfeeding: 'exclusive' });
  expect(isAsked()).toBe(true);
  withoutGoal();
  expect(isAsked()).toBe(false);
  situation('none')();
  expect(isAsked()).toBe(false);
});

test('no older version brings back a target that is withheld for what was told with food', () => {
  coachNo();
  const { goals } = logbook.tracker;
  foodYes();
  // It works out the target anew for who has one from the profile.
  expect(logbook.tracker.goals).toMatchObject({ kcal: null, kcalSource: 'manual' });
  foodNo();
  expect(logbook.tracker.goals).toEqual(goals);
});

test('nobody gets a plan for hiding a pregnancy that a midwife has yet to hear of', () => {
  coachNo();
  situation('pregnant')();
  const { intake } = logbook.coaching!;
  const talk = begin(logbook, { diary: true, recipes: false });
  const told = { ...intake, pain: ['knee' as const], medicalAdviceAccepted: true };
  saveCoaching(PelaCoachCore.generate(told, today), talk);
  for (const hide of [situation('unknown'), removed, resumed]) {
    hide();
    expect(logbook.coaching!.plans).toEqual({});
  }
  situation('none')();
  expect(logbook.coaching!.plans.A!.items.length).toBeGreaterThan(0);
});

const withoutPlanUnder18 = () =>
  app.commit(({ coaching }) => {
    Object.assign(coaching!, { plans: {}, intake: { ...coaching!.intake, age: 16 } });
  });
test.each<[string, (() => unknown)[], () => unknown]>([
  ['a pregnancy', [coachYes], foodPregnant],
  ['a condition', [coachNo, withoutPlanUnder18], foodYes],
])('nobody gets a plan with an answer that also tells of %s', (_, doors, answer) => {
  for (const door of doors) door();
  answer();
  expect(PelaCoachCore.blocked(logbook.coaching!.intake)).not.toBe('');
  expect(logbook.coaching!.plans).toEqual({});
  foodNo();
  expect(logbook.coaching!.plans.A!.items.length).toBeGreaterThan(0);
});

const ago = (days: number) => addDays(today, -days);
test.each<[string, (() => unknown)[], string]>([
  ['nothing that was only not said', [situation('unknown', ago(90)), situation('none')], ''],
  ['a pregnancy', [situation('pregnant', ago(90)), situation('none')], today],
  [
    'a pregnancy that went on unsaid',
    [situation('pregnant', ago(90)), situation('unknown', ago(60)), situation('none')],
    today,
  ],
  [
    'a pregnancy, and not what was unsaid long after it',
    [
      situation('pregnant', ago(90)),
      situation('none', ago(60)),
      situation('unknown', ago(30)),
      situation('none'),
    ],
    ago(60),
  ],
  ['no slip', [situation('pregnant'), situation('none')], ''],
  [
    'no confirmation',
    [situation('pregnant', ago(90)), situation('none', ago(9)), situation('none')],
    ago(9),
  ],
])('a weight is counted anew after %s', (_, doors, since) => {
  for (const door of doors) door();
  expect(TavoLifeCore.ownSince(logbook)).toBe(since);
});

test('a calculated target comes back with a correction', () => {
  coachNo();
  const { kcal } = logbook.tracker.goals;
  expect(kcal).toBeGreaterThan(1200);
  situation('unknown')();
  expect(logbook.tracker.goals.kcal).toBeNull();
  situation('none')();
  expect(logbook.tracker.goals.kcal).toBe(kcal);
});
