// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setDialogContext } from '../../kit/dialog';
import { TrainingCore } from '../../logbook';
import { app } from '../../modules/app';
import { askForGoal } from './goal-form';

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
