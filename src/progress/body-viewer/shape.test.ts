/*
 * Checks that body shapes follow the measurements, on the mesh files read from disk. The size
 * cases go through shape(), which blends a build, lets the tape find the growth and deforms the
 * whole body; they then read the result with the same tape or compare its surface with the body
 * before growth. The body mesh is loaded once and shared, so no case may write to it. Covered
 * skin, unpacking and the build scale are checked apart from that.
 */
import { readFileSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import { type BodyPoint, TavoBodyCore } from '../body/body-core';
import { type BodyModel, decode, uncovered } from './mesh';
import { blend, buildOf, deform, normals, Tape, tapeScale } from './shape';

/**
 * The path is relative, so the tests must run from the folder that holds `public`.
 */
const read = (name: string) =>
  decode(JSON.parse(readFileSync(`public/assets/body/${name}-morphs.json`, 'utf8')));
const mesh = read('body');

interface Person {
  fat: number | null;
  height: number | null;
  values: Partial<Record<BodyPoint, number>>;
}

/**
 * follow() moves only the vertices near the rings, so deform() is run again here for the whole
 * body. round() turns metres on the figure back into the person's centimetres: at 185 cm the scale
 * is 185 / 172 = 1.076, so a ring of 0.669 m reads about 72.
 */
function shape(model: BodyModel, { fat, height, values }: Person) {
  const blended = blend(mesh, model, buildOf(fat, model));
  const tape = new Tape(blended, mesh, model);
  const growth = tape.follow(values, tapeScale(height));
  const positions = new Float32Array(blended.length);
  deform(blended, growth, model, positions);
  const round = (id: BodyPoint) => 100 * tapeScale(height) * tape.measure(id, positions, growth);
  return { blended, positions, round };
}

const measured = (chest: number, arm: number, waist: number, hips: number, thigh: number) => ({
  chest,
  arm,
  waist,
  hips,
  thigh,
});
const people: [string, BodyModel, Person][] = [
  ['slim woman', 'female', { fat: 19, height: 170, values: measured(82, 24, 62, 88, 50) }],
  ['slim man', 'male', { fat: 10, height: 185, values: measured(90, 28, 72, 90, 50) }],
  ['heavy woman', 'female', { fat: 44, height: 165, values: measured(122, 42, 118, 132, 78) }],
  ['heavy man', 'male', { fat: 38, height: 178, values: measured(128, 42, 134, 124, 72) }],
  ['muscular woman', 'female', { fat: 18, height: 168, values: measured(96, 33, 70, 98, 62) }],
  ['muscular man', 'male', { fat: 11, height: 180, values: measured(118, 43, 84, 102, 66) }],
  ['man who only measured his waist', 'male', { fat: null, height: 178, values: { waist: 130 } }],
  ['small woman', 'female', { fat: null, height: 145, values: measured(78, 23, 64, 84, 46) }],
];

// Only entered values are compared, in centimetres. For the man with just a waist, the other rings
// may end up anywhere.
it.each(people)('has the tape of a %s read what was measured', (_, model, person) => {
  const { round } = shape(model, person);
  for (const [id, value] of Object.entries(person.values))
    expect(Math.abs(round(id as BodyPoint) - value), id).toBeLessThan(1);
});

describe('a body of every size that can be entered', () => {
  const { points, heightRange } = TavoBodyCore;
  const all = (end: 'min' | 'max') =>
    Object.fromEntries(points.map((point) => [point.id, point[end]]));
  // The tape is not compared for these: follow() keeps a ring between 0.65 and 1.8 times its own
  // size and draws neighbours nearer to each other, so such values need not be reached.
  const sizes: [string, Person][] = [
    ['the smallest', { fat: 3, height: heightRange.min, values: all('min') }],
    ['the largest', { fat: 70, height: heightRange.max, values: all('max') }],
    ['values that contradict', { fat: 20, height: 172, values: measured(220, 10, 30, 240, 15) }],
    [
      'values that contradict otherwise',
      { fat: 20, height: 172, values: measured(30, 90, 220, 30, 140) },
    ],
  ];
  it.each(
    (['female', 'male'] as const).flatMap((model) =>
      sizes.map(([name, person]) => [model, name, person] as const),
    ),
  )('stays whole: %s, %s', (model, _, person) => {
    const { blended, positions } = shape(model, person);
    const directions = (of: Float32Array) => {
      const into = new Float32Array(of.length);
      normals(of, mesh, into, new Float32Array(of.length));
      return into;
    };
    const [before, after] = [directions(blended), directions(positions)];
    // Counts vertices whose direction turned by more than 90 degrees. At most one in 200 may do
    // so.
    let turned = 0;
    for (let at = 0; at < before.length; at += 3) {
      const along =
        before[at]! * after[at]! +
        before[at + 1]! * after[at + 1]! +
        before[at + 2]! * after[at + 2]!;
      // NaN < 0 is false, so without this check a broken vertex would pass uncounted.
      expect(along).not.toBeNaN();
      if (along < 0) turned++;
    }
    // A surface that folds into itself shows its inside; the skin of an armpit does so a little.
    expect(turned).toBeLessThan(before.length / 3 / 200);
  });
});

it('hides only the skin that lies wholly under a garment', () => {
  const shorts = read('shorts-finished');
  for (const model of ['female', 'male'] as const) {
    const seen = uncovered(mesh, [shorts], model);
    expect(seen.length % 3).toBe(0);
    expect(seen.length).toBeLessThan(mesh.indices.length);
    expect(seen.length).toBeGreaterThan(mesh.indices.length / 2);
  }
});

it('unpacks numbers as they were packed', () => {
  const { positions, uv, indices, sourceVertex } = decode({
    format: 'tavomi-body-int16-v1',
    scale: 0.0001,
    indexType: 16,
    sourceType: 32,
    uv: '//8AAA==',
    indices: 'AAABAAIA',
    sourceVertex: 'AQAAAAABAAA=',
    positions: { femaleAverage: 'ECfw2AAA' } as never,
  });
  // Positions are 32-bit floats, which cannot hold most decimal fractions exactly, hence the
  // rounding before comparing.
  expect([...positions.femaleAverage].map((value) => Number(value.toFixed(4)))).toEqual([1, -1, 0]);
  expect([...uv]).toEqual([1, 0]);
  expect([...indices]).toEqual([0, 1, 2]);
  expect([...sourceVertex]).toEqual([1, 256]);
});

// Below average the distance is divided by average - fit, above it by heavy - average: a woman of
// 45 percent gives (45 - 27) / 13 = 1.38, cut to 1.3. Without a percentage the build is fixed.
it.each([
  ['female', null, 0.24],
  ['female', 27, 0],
  ['female', 18, -1],
  ['female', 45, 1.3],
  ['male', 25.5, 0.5],
] as const)('builds a %s of %s percent', (model, fat, build) => {
  expect(buildOf(fat, model)).toBe(build);
});
