import { describe, expect, it } from 'vitest';
import { TrainingCore } from '../logbook';
import type { Logbook } from '../logbook/types';
import { begin } from '../training/plan/coach/wizard/talk-core';
import { PelaCoachCore } from '../training/plan/coach-core';
import {
  type PauseForm,
  pauseOf,
  removeSituation,
  type SituationForm,
  shareSituation,
  situationOf,
} from './changes-core';

const today = '2025-01-10';
const form = (more: Partial<SituationForm> = {}): SituationForm => ({
  situation: 'pregnant',
  dueDate: '2025-03-01',
  endedDate: '',
  breastfeeding: 'none',
  followup: false,
  consent: true,
  ...more,
});
const pause = (more: Partial<PauseForm>): PauseForm => ({
  duration: 'date',
  until: '',
  remind: true,
  ...more,
});

/** Somebody who boxes, with questions about a next plan left halfway. */
function boxer(): Logbook {
  const sports = { strength: [30], boxing: [45], kickboxing: [30] };
  const intake = { ...PelaCoachCore.defaults(), sports, minutes: [30] };
  const logbook: Logbook = {
    ...TrainingCore.fresh(),
    coaching: PelaCoachCore.generate({ ...intake, cleared: true }, today),
  };
  const training = begin(logbook, { diary: true, recipes: false });
  training.intake.cleared = true;
  const nutrition = { answers: { age: '30', pregnant: 'true', breastfeeding: 'mixed' }, step: 1 };
  return { ...logbook, onboarding: { version: 1, training, nutrition } };
}

describe('sharing a situation', () => {
  it('asks again four weeks after the due date, only when that was wanted', () => {
    expect(situationOf(form({ followup: true }), today).checkAfter).toBe('2025-03-29');
    expect(situationOf(form(), today).checkAfter).toBe('');
    const recovers = form({ situation: 'recovery', followup: true });
    expect(situationOf(recovers, today)).toMatchObject({ dueDate: '', checkAfter: '' });
    // Left open, breastfeeding is unlikely but around a birth.
    const left = (situation: 'none' | 'recovery') =>
      situationOf(form({ situation, breastfeeding: '' }), today).breastfeeding;
    expect([left('none'), left('recovery')]).toEqual(['none', 'unknown']);
  });

  it.each([
    ['Controleer de datum.', { dueDate: '2025-02-30' }],
    ['Controleer de datum.', { situation: 'recovery', endedDate: '2025-01-11' }],
    ['Vul een uitgerekende datum in voor deze vraag.', { dueDate: '', followup: true }],
    ['Geef toestemming om deze gegevens op te slaan.', { consent: false }],
  ] as const)('refuses with "%s": %o', (message, more) =>
    expect(() => situationOf(form(more), today)).toThrow(message),
  );

  it('takes boxing out of the plan and the unfinished questions, and an older agreement', () => {
    const next = boxer();
    shareSituation(next, situationOf(form(), today), today);
    for (const { intake } of [next.coaching!, next.onboarding!.training!]) {
      expect(Object.keys(intake.sports!)).toEqual(['strength']);
      expect(intake).toMatchObject({ pregnant: true, cleared: false });
    }
    expect(() => TrainingCore.validate(next)).not.toThrow();
  });

  it('leaves nothing behind when it is removed', () => {
    const next = boxer();
    shareSituation(next, situationOf(form({ breastfeeding: 'mixed' }), today), today);
    removeSituation(next, today);
    expect(next.healthProfile).toBeUndefined();
    for (const { intake } of [next.coaching!, next.onboarding!.training!])
      expect(intake).toMatchObject({
        pregnant: false,
        pregnancyWeek: 0,
        postpartumMonths: null,
        breastfeeding: 'none',
        medical: true,
        cleared: false,
      });
    expect(next.onboarding!.nutrition!.answers).toEqual({ age: '30' });
    expect(next.trainingPause).toMatchObject({ active: true, until: '', remind: false });
    expect(() => TrainingCore.validate(next)).not.toThrow();
  });
});

it.each([
  [{ duration: '1' }, '2024-01-31', '2024-02-29', true],
  [{ duration: 'indefinite', until: '2024-05-01' }, '2024-01-31', '', false],
  [{ until: '2024-01-31' }, '2024-01-31', '2024-01-31', true],
] as const)('pauses %o from %s until "%s"', (more, from, until, remind) =>
  expect(pauseOf(pause(more), from)).toMatchObject({ started: from, until, remind }),
);

it.each(['', '2024-01-30', 'straks'])('refuses a pause until "%s"', (until) =>
  expect(() => pauseOf(pause({ until }), '2024-01-31')).toThrow(
    'Kies vandaag of een latere datum.',
  ),
);
