// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setDialogContext } from '../../kit/dialog';
import { TavoLifeCore } from '../../life/life-core';
import { TrainingCore } from '../../logbook';
import { app } from '../../modules/app';
import { mayAsk, setCalorieGoal } from './goal';
import { askForGoal, goalsCard } from './goal-form';

const remind = vi.fn();
const press = (selector: string): void =>
  document.querySelector<HTMLElement>(`#diary-dialog ${selector}`)!.click();

beforeEach(() => {
  const logbook = TrainingCore.fresh();
  Object.assign(app, { logbook: () => logbook, user: () => ({ id: 'w' }), remind });
  setDialogContext({ account: () => 'w', isOn: () => true });
  askForGoal();
});
afterEach(() => remind.mockReset());

test('nothing else is asked between the goal and its calculation', () => {
  press('[data-calorie-estimate]');
  expect(document.querySelector('#diary-dialog[open]')).toBeNull();
  expect(remind).not.toHaveBeenCalled();
});

test('whoever closes the question gets the next one', () => {
  press('[data-goal-close]');
  expect(remind).toHaveBeenCalledOnce();
});

test('who told of a condition in the questions can answer them again, and is not asked to', () => {
  const logbook = app.logbook();
  logbook.onboarding = { version: 1, nutrition: { answers: { medical: 'true' }, step: 0 } };
  const card = String(goalsCard());
  expect(card).toContain('past geen automatisch caloriedoel');
  expect(card).toContain('<button type="button" class="button is-small" data-calorie-estimate>');
  expect(mayAsk()).toBe(false);
  logbook.onboarding.nutrition!.answers.medical = 'false';
  expect(mayAsk()).toBe(true);
});

test.each([
  ['true', true],
  ['false', false],
])(
  'a condition told in the questions, %s, goes on to count with a typed target: %s',
  (medical, counts) => {
    const logbook = app.logbook();
    logbook.onboarding = { version: 1, nutrition: { answers: { medical }, step: 0 } };
    const commit = (change: (next: typeof logbook) => void) => change(logbook);
    Object.assign(app, { commit });
    setCalorieGoal(1700);
    expect(logbook.tracker.goals.kcal).toBe(1700);
    expect(TavoLifeCore.leftInPeace(logbook)).toBe(counts);
    expect(logbook.onboarding !== undefined).toBe(counts);
  },
);

test('a pregnant woman is told why there is no target, or that her own needs a look', () => {
  const logbook = app.logbook();
  Object.assign(logbook.tracker.goals, { kcal: 1500, kcalSource: 'profile' });
  expect(String(goalsCard())).toContain('verandert mee met je gewicht');
  logbook.healthProfile = { ...TavoLifeCore.health(logbook), situation: 'pregnant' };
  Object.assign(logbook.tracker.goals, { kcal: null });
  expect(String(goalsCard())).toContain('past geen automatisch caloriedoel');
  Object.assign(logbook.tracker.goals, { kcal: 1500, kcalSource: 'manual' });
  expect(String(goalsCard())).toContain('niet afgesproken met je zorgverlener');
});
