import { beforeEach, describe, expect, it, test } from 'vitest';
import { addDays, day } from '../../../ground/days';
import { copy } from '../../../ground/settled';
import { TrainingCore } from '../../../logbook';
import type { Logbook } from '../../../logbook/types';
import { app } from '../../../modules/app';
import { TavoModules } from '../../../modules/registry';
import { TavoTrainingWeek, type WeekPreferences } from '../../week/week-core';
import { type Coaching, type Intake, PelaCoachCore } from '../coach-core';
import { saveCoaching } from './plan-store';
import { begin, type Talk } from './wizard/talk-core';

const today = day();
let logbook: Logbook;

beforeEach(() => {
  logbook = TrainingCore.validate({
    ...TrainingCore.fresh(),
    modulePreferences: TavoModules.preferences(TavoModules.ids),
  });
  TavoModules.configure(
    () => logbook,
    () => false,
  );
  Object.assign(app, { user: () => undefined, logbook: () => logbook, notify: () => {} });
  app.commit = (change) => {
    const next = copy(logbook);
    change(next);
    logbook = TrainingCore.validate(next);
    return true;
  };
});

function plan(changes: Partial<Intake> = {}, week: Partial<WeekPreferences> = {}): Coaching {
  const sports = { strength: [45, 45], running: [30] };
  const weekPreferences = { ...TavoTrainingWeek.defaults(), ...week };
  const intake = { ...PelaCoachCore.defaults(), sports, minutes: sports.strength, weekPreferences };
  return PelaCoachCore.generate({ ...intake, equipment: ['db', 'bench'], ...changes }, today);
}
const talkOf = (changes: Partial<Talk>): Talk => ({
  ...begin(logbook, { diary: false, recipes: false }),
  ...changes,
});
const slot = (task: string, weekday: number) => ({ task, weekday, time: '18:30' });

describe('the agenda', () => {
  const slots = [slot('A', 6), slot('B', 6), slot('extra', 6)];

  it('moves to the days of the new week and keeps its times', () => {
    logbook.agenda = { version: 1, slots, meals: [], reminders: false };
    saveCoaching(plan({}, { fixed: [{ task: 'A', weekday: 1 }] }));
    const [a, b, extra] = logbook.agenda!.slots;
    expect(a).toEqual(slot('A', 1));
    expect(b!.time).toBe('18:30');
    expect(b!.weekday).not.toBe(6);
    expect(extra).toEqual(slot('extra', 6));
  });

  it('loses what has no day any more', () => {
    logbook.agenda = { version: 1, slots, meals: [], reminders: false };
    saveCoaching(plan({}, { days: [0], dayMinutes: { 0: 60 } }));
    expect(logbook.agenda!.slots.map(({ task }) => task)).toEqual(['A', 'extra']);
    saveCoaching(plan({}, { mode: 'flexible', fixed: [{ task: 'A', weekday: 1 }] }));
    expect(logbook.agenda!.slots).toEqual([]);
    expect(logbook.coaching!.intake.weekPreferences!.fixed).toEqual([]);
  });
});

describe('the weight route', () => {
  const past = { date: addDays(today, -30), kg: 80 };
  const ahead = { date: addDays(today, 60), kg: 76 };
  const end = { goal: 'loss' as const, targetWeight: 70, targetDate: addDays(today, 200) };

  test.each([
    [
      'is the one that was talked about',
      true,
      end,
      [past, { date: addDays(today, 90), kg: 74.5 }, { date: end.targetDate, kg: 70 }],
    ],
    ['stays when it was not talked about', false, end, [past, ahead]],
    ['stays for a goal without a weight', true, {}, [past, ahead]],
  ])('%s', (_, routeEdited, goal, milestones) => {
    logbook.profile.milestones = [past, ahead];
    const routeRows = [{ date: addDays(today, 90), kg: '74,5' }];
    saveCoaching(plan(goal), talkOf({ routeEdited, routeRows }));
    expect(logbook.profile.milestones).toEqual(milestones);
  });
});

it('replaces a typed calorie target only for a new aim that the coach heard', () => {
  const kcalAfter = (targetWeight: number, talk?: Talk) => {
    logbook.tracker.goals = { ...logbook.tracker.goals, kcal: 2110, kcalSource: 'manual' };
    saveCoaching(plan({ goal: 'loss', weight: 80, targetWeight }), talk);
    return logbook.tracker.goals.kcal;
  };
  expect(kcalAfter(72)).toBe(2110);
  expect(kcalAfter(72, talkOf({}))).toBe(2110);
  expect(kcalAfter(70, talkOf({}))).toBe(1625);
});

it('ends the conversation, but not the one about calories', () => {
  const talk = talkOf({});
  logbook.onboarding = { version: 1, training: talk, nutrition: { answers: {}, step: 1 } };
  saveCoaching(plan(), talk);
  expect(logbook.onboarding).toEqual({ version: 1, nutrition: { answers: {}, step: 1 } });
});

it('chooses benchmarks with the first plan, and keeps them in the next', () => {
  saveCoaching(plan(), talkOf({}));
  const anchors = logbook.strengthIndex!.periods[0]!.anchors.map(({ id }) => id);
  expect(anchors).toHaveLength(3);
  saveCoaching(plan({ experience: 'regular' }));
  const locked = Object.values(logbook.coaching!.plans).flatMap(({ items }) =>
    items.filter(({ locked }) => locked).map(({ id }) => id),
  );
  expect(locked).toEqual(expect.arrayContaining(anchors));
  expect(logbook.strengthIndex!.periods).toHaveLength(1);
});
