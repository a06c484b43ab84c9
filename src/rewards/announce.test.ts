// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import { TavoMetrics } from '../cloud/telemetry/metrics';
import { addDays, day, monday } from '../ground/days';
import { copy } from '../ground/settled';
import { TrainingCore } from '../logbook';
import type { Logbook } from '../logbook/types';
import { app } from '../modules/app';
import type { View } from '../modules/registry';
import { earned } from './earned';
import { feature } from './feature';

/**
 * The stubbed app reads these through functions, so a test that assigns a new value changes what
 * the code sees at once.
 */
let logbook: Logbook;
let view: View;
let catchingUp = false;
/**
 * Replaces the real call, so nothing is sent and told can read what would have been.
 */
const track = vi.spyOn(TavoMetrics, 'track').mockReturnValue(true);
// Runs idle work from an ordinary timer, which settled can wait for.
Object.assign(window, { requestIdleCallback: (look: () => void) => setTimeout(look) });

/**
 * Plays the part of a save: change a copy, derive the rewards, validate, then look for news.
 * derive must run while logbook still holds the old state, as it compares the two.
 */
function commit(change: (next: Logbook) => void): boolean {
  const next = copy(logbook);
  change(next);
  feature.derive(next, logbook);
  logbook = TrainingCore.validate(next);
  feature.afterRedraw(view);
  return true;
}
/**
 * The date doubles as the id, so this is meant for one drink a day.
 */
const drink = (date: string) =>
  commit(({ tracker }) => tracker.water.push({ id: date, date, ml: 2000 }));

const toast = () => document.getElementById('reward-toast');
const told = () => track.mock.calls.map(([event, properties]) => [event, properties?.kind]);
/** Everything that waited for a quiet moment has had its turn. */
const settled = async () => {
  // One turn is not enough, because a timer may start a promise that sets yet another timer.
  for (let turn = 0; turn < 5; turn++) await new Promise((done) => setTimeout(done, 5));
};

beforeEach(async () => {
  const today = day();
  logbook = TrainingCore.fresh();
  view = 'diary';
  // Six days in a row up to yesterday, and 29 in all.
  const ago = [1, 2, 3, 4, 5, 6, ...Array.from({ length: 23 }, (_, index) => 10 + 2 * index)];
  // The first 6 are consecutive; the other 23 run from 10 to 54 days ago in steps of two, so they
  // add to the total without making a longer streak.
  for (const days of ago)
    logbook.tracker.water.push({ id: `${days}`, date: addDays(today, -days), ml: 2000 });
  Object.assign(app, {
    logbook: () => logbook,
    user: () => ({ id: 'ada' }),
    locked: () => false,
    catchingUp: () => catchingUp,
    view: () => view,
    redraw: () => {},
    commit,
  });
  // The empty commit lets derive note the badges these 29 days already earned. The calls are
  // cleared last, so each test counts only its own.
  feature.forget();
  commit(() => {});
  await settled();
  track.mockClear();
});

test('what was earned before is no news; two badges of one save are one message', async () => {
  expect(toast()).toBeNull();
  // Today makes the streak 7 days and the total 30, which earns two badges in one save.
  drink(day());
  await expect.poll(() => toast()?.textContent).toContain('2 nieuwe beloningen');
  expect(toast()?.textContent).toContain('Druppel voor druppel');
  expect(told()).toEqual([
    ['reward_unlocked', 'water'],
    ['reward_unlocked', 'water'],
  ]);
  expect(logbook.rewards?.seen).toEqual(['water-streak-1', 'water-streak-7', 'water-total-30']);
  // After the toast is dismissed, a fresh look must not bring it back.
  feature.presses['data-reward-toast']();
  feature.afterRedraw(view);
  await settled();
  expect(toast()).toBeNull();
});

test('nobody is disturbed in a workout or a dialog', async () => {
  view = 'training';
  drink(day());
  await settled();
  expect(toast()).toBeNull();
  // Leaving the workout makes the open dialog the only thing still in the way.
  view = 'diary';
  const dialog = document.createElement('dialog');
  dialog.open = true;
  document.body.append(dialog);
  feature.afterRedraw(view);
  await settled();
  expect(toast()).toBeNull();
  // Nothing was noted either, which is why the same badges can still be told once the dialog is
  // gone.
  expect(told()).toEqual([]);
  dialog.remove();
  feature.afterRedraw(view);
  await expect.poll(toast).not.toBeNull();
});

test('what another device may have told already waits for its logbook', async () => {
  catchingUp = true;
  drink(day());
  await settled();
  // Only the badge from the setup is there: noting the new ones now would keep them from being
  // told later.
  expect(logbook.rewards?.seen).toEqual(['water-streak-1']);
  catchingUp = false;
  // Nothing triggers a new look here, so the test waits for the retry, which comes after a second.
  await expect.poll(toast, { timeout: 3000 }).not.toBeNull();
});

test('without celebrations new badges are noted and nothing is shown', async () => {
  commit(({ rewards }) => {
    rewards!.celebrations = false;
  });
  drink(day());
  await expect.poll(() => logbook.rewards?.seen.length).toBe(3);
  // Both badges are still tracked; only the toast is left out.
  expect(told()).toHaveLength(2);
  expect(toast()).toBeNull();
});

test('while training is paused a week asks for nothing, and a completed one stays complete', () => {
  // A function, because every commit replaces the logbook and an array read earlier would be
  // stale.
  const tasks = () => logbook.rewards!.weeks.at(-1)!.tasks;
  const pause = (active: boolean) =>
    commit((next) => {
      next.trainingPause = {
        version: 1,
        active,
        started: day(),
        until: '',
        remind: false,
        token: 'a',
      };
    });
  expect(tasks()).toEqual(['A', 'B', 'run']);
  pause(true);
  expect(tasks()).toEqual([]);
  pause(false);
  // Completes the week with a run today and both A and B skipped, so the next pause finds nothing
  // left to drop.
  commit((next) => {
    next.runs.push({ id: 'r', date: day(), minutes: 20, notes: '', symptoms: false });
    next.weekly = Object.fromEntries(
      logbook.rewards!.weeks.map(({ week }) => [week, { extra: false, skipped: ['A', 'B'] }]),
    );
  });
  pause(true);
  expect(tasks()).toEqual(['A', 'B', 'run']);
});

test('a new week has its trainings before anything is saved in it', () => {
  // Only last week is stored, so the 3 trainings expected below must be worked out for the current
  // week without a commit.
  const week = addDays(monday(day()), -7);
  const rewards = { ...logbook.rewards!, weeks: [{ week, tasks: ['A', 'B', 'run'] }] };
  logbook = { ...logbook, rewards };
  expect(earned().currentWeek).toMatchObject({ total: 3, done: 0, status: 'pending' });
});

test('a fault in the rewards never keeps anybody from saving', () => {
  const next = copy(logbook);
  // Breaks the logbook on purpose, so that working out the rewards runs into a fault. derive has
  // to swallow it and leave the earlier rewards as they were.
  next.tracker.goals = undefined as never;
  expect(() => feature.derive(next, logbook)).not.toThrow();
  expect(next.rewards).toEqual(logbook.rewards);
});
