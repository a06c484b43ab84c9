/*
 * Pins what the library derives from its table: the exercises are built once, tallied by one
 * property at a time and compared with fixed totals, after which single exercises are checked for
 * the rules that meet in them. The totals are exact, so adding, moving or renaming a row, or
 * changing a rule, shows up as a shifted count. A number should be altered only when that shift
 * was intended.
 */
import { describe, expect, test } from 'vitest';
import { type Exercise, PelaLibrary } from '.';

/**
 * Reading `all` and `byId` runs their getters, so the whole library is built here, before the
 * first test. `apparatusOf` can be taken loose because it does not use `this`.
 */
const { all, byId, apparatusOf } = PelaLibrary;
/**
 * Tallies by the text of the value: true is counted under "true" and 1 under "1", which match the
 * plain keys of the expected records. A value that does not occur gets no entry at all, not a 0.
 */
const count = (key: (exercise: Exercise) => unknown) => {
  const counts: Record<string, number> = {};
  for (const exercise of all)
    counts[String(key(exercise))] = (counts[String(key(exercise))] ?? 0) + 1;
  return counts;
};

describe('the exercise table', () => {
  test('holds 25 exercises per group under lasting ids, each name once', () => {
    expect(all).toHaveLength(225);
    // Names must be unique because `definition` falls back on a search by name and takes the first
    // match.
    expect(new Set(all.map(({ name }) => name)).size).toBe(225);
    // Checks the number of groups as well as their size: eight groups, or 26 and 24 in two of
    // them, would fail though the total might still be 225.
    expect(Object.values(count(({ group }) => group))).toEqual(Array(9).fill(25));
    // Ids that logbooks and other rules name.
    expect(
      ['chest_01', 'back_25', 'thighs_18', 'glutes_04', 'triceps_25', 'abs_25'].map(
        (id) => byId.get(id)?.name,
      ),
    ).toEqual([
      'Dumbbell bench press',
      'Bird dog',
      'Leg extension',
      'Hip thrust op bankje',
      'Bodyweight triceps extension in rack',
      'Ab wheel rollout vanaf knieën',
    ]);
    // An id of a starter plan is no key of the library; `definition` in the presentation
    // translates it.
    expect(byId.get('lowrow')).toBeUndefined();
  });

  // Comparing sets works both ways: a key that the table uses but the lists lack fails, and so
  // does a listed key that no exercise uses.
  test('names only known families and equipment, and uses all of them', () => {
    expect(new Set(all.map(({ family }) => family))).toEqual(
      new Set(Object.keys(PelaLibrary.families)),
    );
    expect(new Set(all.flatMap(({ equipment }) => equipment))).toEqual(
      new Set(Object.keys(PelaLibrary.equipment)),
    );
  });

  // Each row adds up to 225. The counts also show which rule goes first: 53 exercises need no
  // equipment but only 36 are "body", as the other 17 belong to the abs group and are "core". Of
  // the 25 in that group, 20 have 6–12 repetitions and the 5 timed ones have 15–40 seconds.
  test.each<[string, (exercise: Exercise) => unknown, Record<string, number>]>([
    ['kind', (e) => e.kind, { compound: 69, isolation: 95, body: 36, core: 25 }],
    ['apparatus', (e) => e.apparatus, { free: 183, cable: 36, machine: 6 }],
    ['level', (e) => e.level, { 1: 126, 2: 92, 3: 7 }],
    ['timed', (e) => e.timed, { true: 5, false: 220 }],
    ['perSide', (e) => e.perSide, { true: 73, false: 152 }],
    ['dumbbells', (e) => e.dumbbells, { 0: 157, 1: 30, 2: 38 }],
    ['supine', (e) => e.supine, { true: 46, false: 179 }],
    ['prone', (e) => e.prone, { true: 4, false: 221 }],
    ['range', (e) => `${e.min}–${e.max}`, { '8–15': 100, '10–15': 100, '6–12': 20, '15–40': 5 }],
    [
      'pattern',
      (e) => e.pattern,
      {
        push: 38,
        pull: 28,
        shoulder: 11,
        squat: 21,
        hinge: 24,
        hip: 5,
        calf: 25,
        arm: 47,
        core: 26,
      },
    ],
    ['bare', (e) => e.equipment.length === 0, { true: 53, false: 172 }],
    ['source', (e) => 'source' in e, { true: 5, false: 220 }],
  ])('derives %s', (_name, key, expected) => {
    expect(count(key)).toEqual(expected);
  });

  // Exercises in which rules meet. `abs_09` stays "core" despite its two dumbbells, because the
  // group is looked at before the equipment. `abs_17` and `abs_19` share a group, yet the first
  // has 15–40 seconds and the second 6–12 repetitions, since timing is tested before the group.
  // The two load texts depend on which weight a hip-loaded bridge needs.
  test.each<[string, Partial<Exercise>]>([
    ['chest_08', { perSide: true, dumbbells: 1, kind: 'compound', apparatus: 'free' }],
    ['thighs_14', { perSide: true, kind: 'body' }],
    ['glutes_19', { perSide: false, kind: 'compound' }],
    ['abs_09', { kind: 'core', dumbbells: 2 }],
    ['abs_17', { timed: true, perSide: true, min: 15, max: 40 }],
    ['abs_19', { timed: false, perSide: true, min: 6, max: 12 }],
    ['biceps_07', { perSide: true, dumbbells: 1 }],
    ['triceps_20', { apparatus: 'free' }],
    ['glutes_03', { load: 'Noteer het totale gewicht van stang en schijven.' }],
    ['glutes_05', { load: 'Noteer het gewicht van de dumbbell.' }],
  ])('%s', (id, expected) => {
    // Compares only the fields named in the row; an id that does not exist gives undefined and
    // fails.
    expect(byId.get(id)).toMatchObject(expected);
  });

  test('a machine outranks a cable, nothing is free', () => {
    // The cable key comes first here on purpose: the result must follow from the kind of key, not
    // from its place in the list.
    expect(apparatusOf(['low', 'legpress'])).toBe('machine');
    expect(apparatusOf([])).toBe('free');
  });
});
