/*
 * Checks how written instructions get into the exercises and how an exercise, under any id a
 * workout may hold, becomes what the screen shows. Made-up steps stand in for the real texts, so
 * the outcome depends on the joining and not on the wording. The first group fills copies, the
 * second fills the shared library once while the tests are being collected, before any of them
 * runs. The pictures are checked against the files on disk.
 */
import { existsSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { type Exercise, PelaLibrary } from '.';
import { TavoExerciseImageFiles } from './images.generated';
import { smallPicture, TavoExercisePresentation } from './presentation';
import type { ExerciseSteps, StepPair } from './steps';
import { addTexts } from './texts';

const { definition, describe: describeExercise, setupNotes } = TavoExercisePresentation;
/**
 * The second text of each pair carries an exclamation mark, so taking the wrong one of the two
 * would show in the result.
 */
const five = ['een', 'twee', 'drie', 'vier', 'vijf'].map((step): StepPair => [step, `${step}!`]);
/**
 * Gives every exercise the same five steps, and the one left out only four: an entry that is too
 * short has to count as missing too.
 */
const table = (leaveOut?: string) =>
  Object.fromEntries(
    PelaLibrary.all.map(({ id }) => [id, id === leaveOut ? five.slice(0, 4) : five]),
  ) as unknown as ExerciseSteps;

describe('written instructions', () => {
  test('reach every exercise, its own cue before that of its family', () => {
    // Copies, because `addTexts` writes into the objects it is given and the library's own are
    // shared with the other tests.
    const exercises = PelaLibrary.all.map((exercise): Exercise => ({ ...exercise }));
    addTexts(exercises, table());
    // The condition ends in the cue itself, so an empty cue counts as a failure just as a wrong
    // number of steps does.
    expect(exercises.every(({ steps, focusCue }) => steps.length === 5 && focusCue)).toBe(true);
    // Three of the five steps, the first text of each pair, joined by spaces.
    expect(exercises[0]!.tip).toBe('een twee drie');
    const cue = (id: string) => exercises.find((exercise) => exercise.id === id)!.focusCue;
    // `calves_21` must not show the cue that `calves_20` shares with `calves_01`, so a cue of its
    // own has to win over the shared one.
    expect(cue('calves_21')).not.toBe(cue('calves_20'));
    expect(cue('calves_20')).toBe(cue('calves_01'));
  });

  test('a gap is named and costs only its own exercise', () => {
    // The steps are emptied because the shared exercises have already been filled when this test
    // runs; the copies would otherwise hide the gap.
    const exercises = PelaLibrary.all.map((exercise): Exercise => ({ ...exercise, steps: [] }));
    expect(() => addTexts(exercises, table('back_07'))).toThrow(
      'Uitgeschreven stappen ontbreken: back_07',
    );
    // Exercises after the gap are filled as well, so the error may only be thrown once the whole
    // list has been gone through.
    expect(exercises.filter(({ steps }) => steps.length === 0).map(({ id }) => id)).toEqual([
      'back_07',
    ]);
  });
});

describe('an exercise as the workout shows it', () => {
  // Runs during collection, so the steps are there for each test below. It fills the very objects
  // that `describeExercise` looks up, since `byId` is built from `all`.
  addTexts(PelaLibrary.all, table());

  // The columns are the id asked for, the id it resolves to, the label, the keys of the expected
  // notes and the number of set-up steps. `sidebridge` gives `abs_17` and not the `abs_19` of the
  // starter list, because the presentation overrides that entry. `glutes_04` has two steps as a
  // bridge. A band needs laying out but no adjusting, so `abs_21` gets the other label.
  test.each<[string, string, string | undefined, string[], number]>([
    ['lowrow', 'back_01', 'Apparaat instellen', ['low', 'handle'], 1],
    ['sidebridge', 'abs_17', undefined, [], 1],
    ['glutes_04', 'glutes_04', 'Materiaal & opstelling', ['bench'], 2],
    ['glutes_22', 'glutes_22', 'Materiaal & opstelling', ['db'], 1],
    ['thighs_18', 'thighs_18', 'Apparaat instellen', ['legext'], 1],
    ['abs_21', 'abs_21', 'Materiaal & opstelling', ['band'], 1],
  ])('%s', (id, resolved, label, notes, steps) => {
    const description = describeExercise(id)!;
    expect(description.id).toBe(resolved);
    expect(description.setupLabel).toBe(label);
    // Keys are turned into their sentences here, so a row may name only keys that have a note;
    // equipment without one is left out of the description.
    expect(description.setupChecks).toEqual(
      notes.map((key) => setupNotes[key as keyof typeof setupNotes]),
    );
    expect(description.setupSteps).toHaveLength(steps);
    // The fallback path in `describe` ends in .png and does not match, so these exercises must be
    // present in the generated list of images.
    expect(description.image).toMatch(
      new RegExp(`^assets/exercises/webp/${resolved}-[0-9a-f]{12}\\.webp$`),
    );
  });

  test('has a picture in both sizes', () => {
    // The small file is not listed anywhere: its name is derived from the large one by putting
    // "-small" before ".webp".
    const files = Object.values(TavoExerciseImageFiles).flatMap((file) => [
      file,
      smallPicture(file),
    ]);
    // The paths are relative, so the tests have to run from the project's root. Comparing the list
    // of absent files with an empty one makes a failure name them.
    expect(files.filter((file) => !existsSync(`public/${file}`))).toEqual([]);
  });

  test('is found by its name when the id is unknown', () => {
    // "old" is neither a library id nor a starter id, which leaves the name as the last resort.
    expect(definition('old', { name: 'Goblet squat' })?.id).toBe('thighs_02');
    expect(definition('old')).toBeUndefined();
    // On the plain object of starter ids this name yields an inherited function. No exercise is
    // stored under that, so the answer must still be undefined.
    expect(describeExercise('constructor')).toBeUndefined();
  });

  // The three numbers add up to 225. The 42 equal the 36 cable and 6 machine exercises that the
  // library's tests count, and the 53 are those that need no equipment.
  test('set-up labels: 42 to adjust, 130 to lay out, 53 without equipment', () => {
    const labels = PelaLibrary.all.map(({ id }) => describeExercise(id)!.setupLabel);
    expect(labels.filter((label) => label === 'Apparaat instellen')).toHaveLength(42);
    // The 130 to lay out need no check of their own: they are what remains of 225 after 42 and 53,
    // as there are only two labels.
    expect(labels.filter((label) => !label)).toHaveLength(53);
  });
});
