/*
 * Pins the year plan as it comes out of `TrainingCore`: the exercises for a letter and week, the
 * rotation for weeks outside the plan, and whether fallbacks, library texts and English
 * translations fit together. Most of it only reads shared tables, but the library test writes into
 * entries of `PelaLibrary` and leaves them changed for whatever runs after it in this file.
 */
import { describe, expect, test } from 'vitest';
import { TavoEnglish } from '../../language/english';
import { TrainingCore } from '../../logbook';
import { PelaLibrary } from '../exercises';
import { fixedExercises } from './fixed-exercises';

/**
 * Keeps the order of the session, so the joined strings below check the order as well as the
 * choice.
 */
const names = (letter: 'A' | 'B', week: number) =>
  TrainingCore.planForWeek(letter, week).exercises.map(({ id }) => id);

test.each([
  ['A', 1, 'squat2 lowrow incline curl kneelift'],
  ['A', 8, 'squat2 lowrow incline curl kneelift'],
  ['B', 9, 'squat2 pulldown_single incline extension birddog'],
  ['A', 52, 'squat2 lowrow incline curl deadbug_reach'],
] as const)('plan %s of week %i', (letter, week, expected) => {
  expect(names(letter, week).join(' ')).toBe(expected);
});

test('the rotation is the first before the plan and the last after it', () => {
  // Week -3 gives position -1, which is raised to 0; week 60 gives 7, which is lowered to 6, the
  // rotation that starts at 49.
  expect(
    [-3, 0, 1, 8, 9, 49, 52, 60].map((week) => TrainingCore.rotationForWeek(week).start),
  ).toEqual([1, 1, 1, 1, 9, 49, 49, 49]);
});

describe('the exercises', () => {
  test('lead to an alternative without one, and say so', () => {
    for (const [id, { fallback, easy }] of Object.entries(fixedExercises)) {
      // Holds both ways: a text that promises an alternative needs a `fallback`, and a `fallback`
      // needs the text.
      expect(/kies dan het alternatief: /.test(easy), id).toBe(fallback !== undefined);
      let last = id;
      // Follows the fallbacks to the end of the chain. A circle among them would keep this loop
      // running forever.
      for (let next = fallback; next; next = fixedExercises[next].fallback) last = next;
      if (fallback) expect(['kneelift', 'lowrow', 'pulldown2']).toContain(last);
    }
  });

  test('show the instructions of the library once those have arrived', () => {
    const paused = TrainingCore.exercises.get('lowrow_pause')!;
    const bridge = TrainingCore.exercises.get('sidebridge')!;
    expect(paused.tip).toBe(fixedExercises.lowrow_pause.tip);

    const arrive = (id: string, texts: object) => Object.assign(PelaLibrary.byId.get(id)!, texts);
    arrive('back_03', { steps: ['Ga zitten.'], tip: 'Ga zitten.', focusCue: 'Schouders laag.' });
    // No steps arrive for this one: its cue must come through while its tip stays the fixed one.
    arrive('abs_19', { tip: 'Ga liggen.', focusCue: 'Heup hoog.' });
    expect(paused).toMatchObject({ steps: ['Ga zitten.'], tip: 'Ga zitten.' });
    expect(paused.focusCue).toBe('Schouders laag.');
    expect(bridge).toMatchObject({ focusCue: 'Heup hoog.', tip: fixedExercises.sidebridge.tip });
  });
});

test('everything in the plan can be said in English', () => {
  const known = new Set(TavoEnglish.map(([dutch]) => dutch));
  // The lookbehind leaves the punctuation on the sentence, as the Dutch keys have it: "Ga zitten.
  // Adem uit." becomes two texts, each with its full stop.
  const sentences = (text: string) => text.split(/(?<=[.!?]) /);
  const missing = [
    ...Object.values(fixedExercises).flatMap(({ name, area, tip, easy, load }) => [
      name,
      area,
      ...[tip, easy, load].flatMap(sentences),
    ]),
    ...Object.values(TrainingCore.plans).flatMap(({ title, subtitle }) => [title, subtitle]),
    ...TrainingCore.rotations.map(({ title }) => title),
    ...TrainingCore.blocks.flatMap(([, , title, advice]) => [title, advice]),
  ].filter((text) => !known.has(text));
  // Comparing with an empty list makes a failure show the untranslated texts themselves.
  expect(missing).toEqual([]);
});
