// @vitest-environment happy-dom
import { beforeEach, expect, it } from 'vitest';
import { type Coaching, type Intake, PelaCoachCore } from '../plan/coach-core';
import { TavoTrainingWeek } from './week-core';
import { TavoTrainingWeekUI } from './week-view';

let host: HTMLElement;
let coaching: Coaching;

// Using the form changes the intake itself, so each test gets a new plan and a new host.
beforeEach(() => {
  document.body.innerHTML = '<main></main>';
  host = document.querySelector('main')!;
  const sports = { strength: [45, 45], running: [30], cycling: [30] };
  // The form has no field for `preferredOff`; it is here to show that a change leaves such a
  // preference alone.
  const weekPreferences = { ...TavoTrainingWeek.defaults(), preferredOff: [6] };
  const intake: Intake = { ...PelaCoachCore.defaults(), equipment: ['db', 'bench'] };
  Object.assign(intake, { sports, minutes: sports.strength, weekPreferences });
  coaching = PelaCoachCore.generate(intake, '2026-01-05');
  TavoTrainingWeekUI.mount(host, coaching.intake, coaching.plans);
});

const field = (name: string) => host.querySelector<HTMLInputElement>(`[name="${name}"]`)!;
function set(name: string, value: string | boolean): void {
  if (typeof value === 'boolean') field(name).checked = value;
  else field(name).value = value;
  // The listeners sit on the host, so the event has to bubble up to reach them.
  field(name).dispatchEvent(new Event('change', { bubbles: true }));
}
/**
 * Read anew each time, because every accepted change puts a new preferences object in the intake.
 */
const preferences = () => coaching.intake.weekPreferences!;

it('keeps at least one day', () => {
  for (const day of [1, 2, 3, 4, 5, 6]) set(`week-available-${day}`, false);
  expect(preferences().days).toEqual([0]);
  // Clearing the last day is refused: the tick returns, a message appears and the stored
  // preferences stay as they were.
  set('week-available-0', false);
  expect(field('week-available-0').checked).toBe(true);
  expect(host.textContent).toContain('Kies minstens één beschikbare dag.');
  expect(preferences()).toMatchObject({ days: [0], preferredOff: [6] });
});

it('shows what fits nowhere, and says so', () => {
  // Four sessions of 45, 45, 30 and 30 minutes compete for one day of 60. The two short ones fill
  // it, which leaves 2 without a place.
  preferences().days = [0];
  preferences().dayMinutes = { 0: 60 };
  TavoTrainingWeekUI.mount(host, coaching.intake, coaching.plans);
  expect(host.querySelectorAll('.is-loose li')).toHaveLength(2);
  expect(host.textContent).toContain('Niet elke training past binnen je beschikbare dagen');
});

it('fixes a day and frees it again', () => {
  set('week-fixed-A', '2');
  expect(preferences().fixed).toEqual([{ task: 'A', weekday: 2 }]);
  set('week-fixed-A', '');
  expect(preferences().fixed).toEqual([]);
  // Cycling was not touched, yet it is stored as well, since the selects of all sports are read at
  // every change.
  set('week-intensity-running', 'hard');
  expect(preferences().intensities).toEqual({ running: 'hard', cycling: 'normal' });
});

it('has only the reason for somebody who may not train now', () => {
  coaching.intake.age = 17;
  TavoTrainingWeekUI.mount(host, coaching.intake, coaching.plans);
  expect(host.textContent?.trim()).toBe(
    'Dit automatische schema is bedoeld voor volwassenen vanaf 18 jaar.',
  );
});
