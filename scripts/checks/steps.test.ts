/*
 * Checks the written exercise steps and shows that the checker notices faults. The real table must
 * give no errors; after that, single faults are put into the steps of `chest_01` and the report
 * must name them. Warnings are ignored.
 */
import { expect, test } from 'vitest';
import { PelaLibrary } from '../../src/training/exercises';
import { type StepPair, TavoExerciseSteps } from '../../src/training/exercises/steps';
import { checkSteps } from './steps';

const errors = (table: Readonly<Record<string, readonly StepPair[]>>) =>
  checkSteps(table).filter(({ level }) => level === 'error');

test('every exercise is explained in five steps of the right form', async () => {
  expect(errors(TavoExerciseSteps)).toEqual([]);
  // Awaited before the steps and cues of the library are read below.
  await PelaLibrary.texts();
  expect(PelaLibrary.all.every(({ steps, focusCue }) => steps.length === 5 && focusCue)).toBe(true);
});

test.each<[string, (steps: StepPair[]) => void, RegExp]>([
  ['a missing step', (steps) => steps.pop(), /4 steps/],
  ['a warning out of its place', (steps) => steps.reverse(), /"Let op:" opens step 4/],
  ['text that is too short', (steps) => steps.splice(1, 1, ['Duw.', 'Press.']), /characters/],
  [
    'markup',
    (steps) => steps.splice(1, 1, [`${steps[1]![0]} <b>Nu.</b>`, steps[1]![1]]),
    /not allowed/,
  ],
  ['an untranslated step', (steps) => steps.splice(1, 1, [steps[1]![0], steps[1]![0]]), /equals/],
])('finds %s', (_name, spoil, message) => {
  // A copy, because the spoilers change the list in place and the table is shared between tests.
  // Putting it back under the same key keeps the order of the table, so no order error mixes in.
  const steps = [...TavoExerciseSteps.chest_01!] as StepPair[];
  spoil(steps);
  const found = errors({ ...TavoExerciseSteps, chest_01: steps });
  expect(found.map(({ where, text }) => `${where}: ${text}`).join('\n')).toMatch(message);
});
