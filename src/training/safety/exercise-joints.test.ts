/*
 * Pins the joint tables to known results: how many library exercises stay free for each region,
 * and the exact joints of five exercises. A change to the library or to an id list can shift these
 * counts.
 */
import { describe, expect, it } from 'vitest';
import { PelaLibrary } from '../exercises';
import { TavoInjuryCore } from './injury-core';

// Back and neck leave nothing, as every exercise loads the trunk at least as support.
describe('which exercises an injury leaves', () => {
  it.each([
    ['shoulder', 28],
    ['elbow', 44],
    ['wrist', 49],
    ['back', 0],
    ['hip', 33],
    ['knee', 27],
    ['ankle', 38],
    ['leg', 22],
    ['neck', 0],
  ] as const)('%s: %i of 225', (region, left) => {
    const free = PelaLibrary.all.filter(
      ({ id }) => !TavoInjuryCore.affects({ region }, TavoInjuryCore.load(id)),
    );
    expect(free).toHaveLength(left);
  });

  it.each([
    ['chest_11', ['shoulder', 'elbow', 'wrist'], ['back', 'neck', 'hip', 'knee', 'ankle']],
    ['chest_07', ['shoulder', 'elbow', 'wrist'], ['back', 'neck']],
    ['thighs_02', ['hip', 'knee', 'ankle'], ['back', 'neck', 'shoulder', 'elbow', 'wrist']],
    ['back_17', ['shoulder', 'elbow', 'wrist'], ['back', 'neck']],
    ['abs_07', ['back'], ['neck', 'shoulder']],
  ])('%s', (id, direct, support) => {
    const load = TavoInjuryCore.load(id);
    // Sorted on both sides, because the order of joints has no meaning.
    expect([...(load?.direct ?? [])].sort()).toEqual([...direct].sort());
    expect([...(load?.support ?? [])].sort()).toEqual([...support].sort());
  });

  it('judges a starter plan by its library exercise and an unknown one as affected', () => {
    expect(TavoInjuryCore.load('sidebridge')).toBe(TavoInjuryCore.load('abs_19'));
    // A plain object inherits this name, so a careless lookup would find something.
    expect(TavoInjuryCore.load('constructor')).toBeNull();
    expect(TavoInjuryCore.affects({ region: 'ankle' }, null)).toBe(true);
  });
});
