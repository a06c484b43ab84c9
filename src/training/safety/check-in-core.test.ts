/*
 * Checks the rules behind the check-in without its dialog: which stored records are accepted, how
 * a strength draft loses a set per exercise and gets it back, and which advice follows from the
 * answers. `reduce` and `restore` change the draft they are given, so the tests build a new one
 * with `draft` and look at that same object afterwards.
 */
import { describe, expect, test } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { ExerciseSet, StrengthDraft } from '../../logbook/types';
import { type CheckIn, TavoCheckInCore } from './check-in-core';

const { validate, totals, untouched, reduce, restore, recommendation } = TavoCheckInCore;
/**
 * The smallest record with a choice that `validate` accepts; the cases below spread it and spoil
 * or add one field.
 */
const lighter: CheckIn = { choice: 'lighter', at: 0 };

/** A draft with so many rows for each exercise, the first with weights taken over. */
function draft(...counts: number[]): StrengthDraft {
  // Starts from a real draft so that the other fields are filled in, then replaces its sets. There
  // can be no more counts than the draft has exercises.
  const made = TrainingCore.draft('A', TrainingCore.fresh(), '2026-03-02');
  made.sets = counts.map((count, index): ExerciseSet => {
    const set = { ...made.sets[index]!, rows: [] };
    if (index > 0) {
      return {
        ...set,
        rows: Array.from({ length: count }, () => ({ kg: '', reps: '', done: false })),
      };
    }
    // The weights go up by row, 20, 21, 22, so that the test can see which row was dropped.
    const rows = Array.from({ length: count }, (_, row) => ({ kg: 20 + row, reps: 10 }));
    const carry = { sessionId: 'eerder', variant: 'standaard', rows, increase: 0 };
    // The rows are copies: changing one in a test must not change `carry` along with it, or the
    // difference from what was taken over would be lost.
    return { ...set, carry, rows: rows.map((row) => ({ ...row, done: false })) };
  });
  return made;
}

describe('the record', () => {
  // A record with one original set count, to try the limits of the id and the count.
  const count = (id: string, sets: number) => ({ ...lighter, original: [{ id, count: sets }] });
  test.each<[unknown, boolean]>([
    [undefined, true],
    [null, false],
    [[], false],
    [lighter, true],
    [{ ...lighter, choice: 'constructor' }, false],
    [{ ...lighter, at: '0' }, false],
    [{ ...lighter, at: Number.POSITIVE_INFINITY }, false],
    [{ ...lighter, answers: { sleep: 'low', recheck: 'good' } }, true],
    [{ ...lighter, answers: { sleep: 'fine' } }, false],
    [{ ...lighter, answers: { mood: 'good' } }, false],
    [{ ...lighter, answers: ['good'] }, false],
    [count('x'.repeat(50), 5), true],
    [count('x'.repeat(51), 5), false],
    [count('x', 0), false],
    [count('x', 6), false],
    [count('x', 2.5), false],
    [{ ...lighter, original: Array(19).fill({ id: 'x', count: 1 }) }, false],
    [{ ...lighter, remaining: 300, targetMinutes: 600, startedAt: 1e14 }, true],
    [{ ...lighter, remaining: 301 }, false],
    [{ ...lighter, targetMinutes: 601 }, false],
    [{ ...lighter, startedAt: -1 }, false],
  ])('%j: %s', (record, valid) => {
    // Limits are tried on both sides, such as an id of 50 and 51 characters. The choice
    // 'constructor' must fail although plain objects inherit that name.
    expect(validate(record)).toBe(valid);
  });
});

describe('a lighter workout', () => {
  test('loses the last set of every exercise and gets it back', () => {
    const workout = draft(3, 3, 1);
    // 3 + 3 + 1 = 7 sets; one fewer each, but at least one, gives 2 + 2 + 1 = 5.
    expect(totals(workout)).toEqual({ standard: 7, lighter: 5 });
    expect(reduce(workout, { sleep: 'low' })).toBe(true);
    expect(workout.sets.map(({ rows }) => rows.length)).toEqual([2, 2, 1]);
    expect(workout.sets[0]?.rows).toEqual([
      { kg: 20, reps: 10, done: false },
      { kg: 21, reps: 10, done: false },
    ]);
    expect(workout.checkIn).toMatchObject({ choice: 'lighter', answers: { sleep: 'low' } });
    expect(validate(workout.checkIn)).toBe(true);
    // A second call must not take off yet another set.
    expect(reduce(workout)).toBe(false);

    // Another exercise took the place of the second one.
    workout.sets[1] = { ...workout.sets[1]!, exercise: 'thighs_09' };
    // Counts are found by exercise id. The first exercise goes back from two rows to three; the
    // replaced one isn't in `original` and keeps its two.
    expect(restore(workout)).toBe(true);
    expect(workout.sets.map(({ rows }) => rows.length)).toEqual([3, 2, 1]);
    expect(workout.checkIn).toMatchObject({ choice: 'standard', answers: { sleep: 'low' } });
    expect(restore(workout)).toBe(false);
    // Nobody entered anything: tomorrow the workout may be built anew.
    expect(untouched(workout)).toBe(true);
    expect(TrainingCore.hasDraftInput(workout)).toBe(false);
  });

  test.each<[string, (workout: StrengthDraft) => unknown]>([
    ['only single sets', (workout) => Object.assign(workout, draft(1, 1))],
    ['notes', (workout) => Object.assign(workout, { notes: 'Moe' })],
    ['a ticked row', (workout) => Object.assign(workout.sets[1]!.rows[0]!, { done: true })],
    ['another weight', (workout) => Object.assign(workout.sets[0]!.rows[1]!, { kg: 25 })],
    ['typed repetitions', (workout) => Object.assign(workout.sets[1]!.rows[2]!, { reps: 8 })],
  ])('is not made with %s', (_, change) => {
    // Three sets each leave room for a lighter version, so the refusal comes from the change
    // alone.
    const workout = draft(3, 3);
    change(workout);
    // A deep copy, because the rows are changed in place and a shallow one would change along with
    // them.
    const before = structuredClone(workout);
    expect(reduce(workout)).toBe(false);
    expect(workout).toEqual(before);
  });
});

test.each<[CheckIn['answers'], string]>([
  [undefined, 'ready'],
  [{ sleep: 'low' }, 'recovery'],
  [{ energy: 'low', motivation: 'low' }, 'recovery'],
  [{ motivation: 'low' }, 'motivation'],
  [{ sleep: 'low', recheck: 'good' }, 'ready'],
  [{ motivation: 'low', recheck: 'good' }, 'motivation'],
  [{ sleep: 'good', energy: 'good', recheck: 'low' }, 'recovery'],
])('%j: %s', (answers, route) => {
  // A `recheck` outweighs sleep and energy in both directions, but leaves low motivation standing.
  expect(recommendation(answers)).toBe(route);
});
