// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { StrengthDraft } from '../../logbook/types';
import { app } from '../../modules/app';
import { CLOCKS_KEY, changeClock, forgetClocks } from './clocks';

// Keeping a clock also tells this module a moment later; the stub takes that call.
vi.mock('../../agenda/sessions/active-workout', () => ({
  TavoActiveWorkout: { changed: vi.fn() },
}));

it('forgets the clocks of an account whose workouts are gone already, and no other', () => {
  const train = (account: string, id: string) => {
    Object.assign(app, { user: () => ({ id: account }), logbook: TrainingCore.fresh });
    // Changing a clock notes the account as its owner, and forgetting goes by that note without
    // looking in the logbook.
    changeClock({ id } as StrengthDraft, (clock) => {
      clock.elapsed = 60;
    });
  };
  train('one', 'a');
  train('other', 'b');
  forgetClocks('one');
  // Read from storage, since the removal must be written too.
  expect(Object.keys(JSON.parse(localStorage.getItem(CLOCKS_KEY)!))).toEqual(['b']);
});
