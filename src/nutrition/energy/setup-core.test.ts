import { describe, expect, test } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { PelaCoachCore } from '../../training/plan/coach-core';
import type { Intake } from '../../training/plan/coach-core/types';
import { derive } from './known';
import { type Answers, asked, intakeOf, known, startAnswers } from './setup-core';

function logbookOf(more?: Partial<Intake>): Logbook {
  const logbook = TrainingCore.fresh();
  const body = { sex: 'female', age: 30, height: 170, weight: 60, activity: 'light' };
  const intake = { ...PelaCoachCore.defaults(), ...body, ...more };
  if (more) logbook.coaching = { intake } as never;
  return logbook;
}

function questions(logbook: Logbook, answers: Answers = {}): string[][] {
  const facts = known(logbook);
  return asked(facts, { ...startAnswers(facts), ...answers }).filter((group) => group.length > 0);
}

describe('only what the logbook does not know is asked', () => {
  test('of a stranger everything that counts, in four subjects', () => {
    expect(questions(logbookOf())).toEqual([
      ['goal'],
      ['age', 'sex'],
      ['weight', 'height', 'activity'],
      ['medical', 'pregnant', 'breastfeeding'],
    ]);
    expect(questions(logbookOf(), { goal: 'loss', sex: 'male' })).toEqual([
      ['goal', 'targetWeight'],
      ['age', 'sex'],
      ['weight', 'height', 'activity'],
      ['medical'],
    ]);
  });

  test('of a known person three things', () => {
    const situation = ['medical', 'pregnant', 'breastfeeding'];
    expect(questions(logbookOf({ goal: 'health' }))).toEqual([situation]);
    expect(questions(logbookOf({ goal: 'strength', sex: 'unspecified' }))).toEqual([
      ['sex'],
      situation,
    ]);
    const settled = logbookOf({ goal: 'loss', targetWeight: 55 });
    settled.healthProfile = { situation: 'none', breastfeeding: 'none' } as never;
    expect(questions(settled)).toEqual([['medical']]);
  });
});

test('what the coach heard halfway stands until it is told anew', () => {
  const logbook = logbookOf({ age: 35 });
  const intake = { ...logbook.coaching!.intake, age: 17, medical: true };
  logbook.onboarding = { version: 1, training: { intake } as never };
  expect(questions(logbook)[0]).toEqual(['age']);
  const answers = startAnswers(known(logbook), { age: '35', medical: 'false' });
  expect(answers).toMatchObject({ age: '17', medical: 'true' });
});

test('a known target is calculated as the profile does it, its pace included', () => {
  const logbook = logbookOf({ goal: 'loss', weight: 80, targetWeight: 65, pace: 0.25 });
  const answers = { medical: 'false', pregnant: 'false', breastfeeding: 'none' };
  const intake = intakeOf(known(logbook), answers, undefined);
  expect(PelaCoachCore.calories(intake).suggested).toBe(derive(logbook)?.kcal);
  expect(derive(logbook)?.kcal).toBeGreaterThan(1500);
});

test('hidden questions answer nothing', () => {
  const facts = known(logbookOf());
  const typed: Answers = {
    goal: 'health',
    targetWeight: '50',
    sex: 'male',
    pregnant: 'true',
    breastfeeding: 'mixed',
    medical: 'false',
    age: '40',
    weight: '80,5',
    height: '180',
  };
  expect(intakeOf(facts, typed, undefined)).toMatchObject({
    targetWeight: null,
    pregnant: false,
    breastfeeding: 'none',
    weight: 80.5,
  });
});
