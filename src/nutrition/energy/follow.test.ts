import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { shareSituation, situationOf } from '../../life/changes-core';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { PelaCoachCore } from '../../training/plan/coach-core';
import type { Intake } from '../../training/plan/coach-core/types';
import { followProfile } from './follow';
import { derive } from './known';
import { isWithheld } from './withheld';

const today = '2026-03-02';
const notify = vi.fn();
let kept: Logbook;

beforeAll(() => {
  Object.assign(app, { logbook: () => kept, user: () => ({ id: 'w' }), notify });
});
beforeEach(() => notify.mockReset());

function person(more: Partial<Intake>, goals: Partial<Logbook['tracker']['goals']> = {}): Logbook {
  const logbook = TrainingCore.fresh();
  const intake = { ...PelaCoachCore.defaults(), sex: 'female', age: 30, height: 170, ...more };
  logbook.coaching = { intake: { ...intake, activity: 'light', weight: 80 } } as never;
  logbook.tracker.goals = { ...logbook.tracker.goals, ...goals };
  return logbook;
}

/** What is left after a change, with the sentence that was told. */
async function after(
  before: Logbook,
  change: (next: Logbook) => void,
  isAsked = false,
): Promise<Logbook['tracker']> {
  kept = structuredClone(before);
  change(kept);
  followProfile(kept, before, isAsked);
  await Promise.resolve();
  return kept.tracker;
}
const weighIn = (next: Logbook): void => void next.weights.push({ date: today, kg: 70 });
const note = (next: Logbook): void => {
  next.reminderDay = today;
};
const loss = { goal: 'loss', targetWeight: 65 } as const;

test('a target that follows the profile moves with a weigh-in, in the same save', async () => {
  const before = person(loss, { kcal: 1900, kcalSource: 'profile' });
  const { goals } = await after(before, weighIn);
  expect(goals).toMatchObject({ kcal: derive(kept)?.kcal, kcalSource: 'profile' });
  expect(notify.mock.calls[0]?.[0]).toContain('streefgewicht 65 kg');
});

test.each([
  ['a typed one', person(loss, { kcal: 1800, kcalSource: 'manual' }), weighIn],
  ['health', person({ goal: 'health' }), weighIn],
  ['nothing to do with it', person(loss), note],
])('%s stays as it is', async (_, before, change) => {
  expect((await after(before, change)).goals).toEqual(before.tracker.goals);
  expect(notify).not.toHaveBeenCalled();
});

test('who chose to go without a goal is not given one, until the coach hears a new aim', async () => {
  const before = person(loss);
  expect((await after(before, weighIn)).goals.kcal).not.toBeNull();
  before.tracker.goalSetupDone = true;
  expect((await after(before, weighIn)).goals.kcal).toBeNull();
  const aim = (next: Logbook) => void Object.assign(next.coaching!.intake, { targetWeight: 70 });
  expect((await after(before, aim)).goals.kcal).toBeNull();
  expect((await after(before, aim, true)).goals.kcal).not.toBeNull();
});

test('a typed target stays when the coach hears the same again, however that was stored', async () => {
  const older = person({ ...loss, pace: null }, { kcal: 1800, kcalSource: 'manual' });
  const answered = (next: Logbook) => {
    const { pace: _, ...intake } = next.coaching!.intake;
    next.coaching!.intake = intake as Intake;
  };
  expect((await after(older, answered, true)).goals.kcal).toBe(1800);
});

const told =
  (
    situation: 'none' | 'pregnant' | 'recovery' | 'unknown',
    breastfeeding: 'mixed' | 'none' = 'none',
  ) =>
  (next: Logbook) => {
    const form = { situation, breastfeeding, dueDate: '', endedDate: '', followup: false };
    shareSituation(next, situationOf({ ...form, consent: true }, today), today);
  };

test.each([
  ['pregnancy', told('pregnant')],
  ['recovery', told('recovery')],
  ['breastfeeding', told('none', 'mixed')],
  ['a situation that was not given', told('unknown')],
  [
    'an illness',
    ({ coaching }: Logbook) => void Object.assign(coaching!.intake, { medical: true }),
  ],
  ['youth', ({ coaching }: Logbook) => void Object.assign(coaching!.intake, { age: 17 })],
  ['underweight', (next: Logbook) => void next.weights.push({ date: today, kg: 50 })],
])('%s ends a calculated target and leaves a typed one', async (_, change) => {
  const typed = person(loss, { kcal: 1500, kcalSource: 'manual' });
  expect((await after(typed, change)).goals.kcal).toBe(1500);
  const { goals } = await after(person(loss, { kcal: 1500, kcalSource: 'profile' }), change);
  expect(goals.kcal).toBeNull();
  expect(isWithheld(goals)).toBe(true);
});

test('a target on the way to underweight ends at the next save, with the reason', async () => {
  const thin = person({ goal: 'loss', targetWeight: 50 }, { kcal: 1400, kcalSource: 'profile' });
  expect((await after(thin, note)).goals.kcal).toBeNull();
  expect(notify.mock.calls[0]?.[0]).toContain('onder de gezonde ondergrens van 18,5');
  const { goals } = await after(structuredClone(kept), (next) => {
    next.coaching!.intake.targetWeight = 60;
  });
  expect(goals.kcal).toBeGreaterThan(1200);
  const typed = person({ goal: 'loss', targetWeight: 50 }, { kcal: 1400, kcalSource: 'manual' });
  expect((await after(typed, note)).goals.kcal).toBe(1400);
});

test('a target comes back, brought up to date, once nothing speaks against it', async () => {
  const before = person(loss, { kcal: 1900, kcalSource: 'profile' });
  await after(before, told('none', 'mixed'));
  const { goals } = await after(structuredClone(kept), told('none'));
  expect(goals).toMatchObject({ kcal: derive(kept)?.kcal, kcalSource: 'profile' });
  expect(goals.kcal).toBeGreaterThan(1200);
});

test('a target worked out without a profile ends with a pregnancy too, and is asked for anew', async () => {
  const before = person(loss, { kcal: 1500, kcalSource: 'calculated' });
  before.coaching = null;
  before.tracker.goalSetupDone = true;
  expect((await after(before, told('pregnant'))).goals.kcal).toBeNull();
  const { goals, goalSetupDone } = await after(structuredClone(kept), told('none'));
  expect(goals.kcal).toBeNull();
  expect(isWithheld(goals)).toBe(false);
  expect(goalSetupDone).toBe(false);
});

test('a target worked out without a profile ends for who tells the coach of an eating disorder', async () => {
  const before = person({ goal: 'health' }, { kcal: 1500, kcalSource: 'calculated' });
  const tell = (next: Logbook) => {
    next.coaching!.intake.medical = true;
  };
  expect((await after(before, tell, true)).goals.kcal).toBeNull();
});

test('a new aim without a number says why', async () => {
  const aim = { targetWeight: 60, age: undefined };
  await after(person(loss), (next) => void Object.assign(next.coaching!.intake, aim), true);
  expect(notify.mock.calls[0]?.[0]).toContain('kon nog niet worden berekend');
});

test('a target that was withheld for a goal that was given up comes back', async () => {
  const before = person(loss, { kcal: null, kcalSource: 'profile' });
  before.tracker.goalSetupDone = true;
  before.profile.milestones = [{ date: '2020-01-01', kg: 40 }];
  before.coaching!.startDate = '2021-01-01';
  expect((await after(before, () => {})).goals.kcal).not.toBeNull();
});
