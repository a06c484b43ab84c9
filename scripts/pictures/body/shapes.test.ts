import { readFileSync } from 'node:fs';
import { describe, expect, it } from 'vitest';

const builds = ['Average', 'Heavy', 'Fit'] as const;
const sexes = ['female', 'male'] as const;
const height = { female: 1.605_42, male: 1.748_13 };
const names = ['body', 'eyes', 'ponytail', 'short01', 'bra', 'shorts-finished'] as const;

const numbers = (text: string, bits: number): number[] => {
  const bytes = Buffer.from(text, 'base64');
  return Array.from({ length: (8 * bytes.length) / bits }, (_, at) =>
    bytes.readUIntLE((at * bits) / 8, bits / 8),
  );
};
const metres = (text: string, step: number): number[] =>
  numbers(text, 16).map((value) => (value < 0x8000 ? value : value - 0x10000) * step);

const files = Object.fromEntries(
  names.map((name) => [
    name,
    JSON.parse(readFileSync(`public/assets/body/${name}-morphs.json`, 'utf8')),
  ]),
);

describe.each(names)('the file of %s', (name) => {
  const file = files[name];
  it('holds what it says', () => {
    const indices = numbers(file.indices, file.indexType);
    const source = numbers(file.sourceVertex, file.sourceType);
    expect(file).toMatchObject({ format: 'tavomi-body-int16-v1', scale: 0.0001 });
    expect(indices).toHaveLength(3 * file.triangles);
    expect(source).toHaveLength(file.vertices);
    expect(numbers(file.uv, 16)).toHaveLength(2 * file.vertices);
    expect(new Set(indices).size).toBe(file.vertices);
    expect(Math.max(...indices)).toBe(file.vertices - 1);
    for (const sex of sexes)
      for (const build of builds)
        expect(numbers(file.positions[sex + build], 16)).toHaveLength(3 * file.vertices);
  });

  it('keeps points that are one place together in every shape', () => {
    const source = numbers(file.sourceVertex, file.sourceType);
    const first = new Map<number, number>();
    const twins = source.map((place, vertex) => {
      if (!first.has(place)) first.set(place, vertex);
      return first.get(place)!;
    });
    for (const text of Object.values<string>(file.positions)) {
      const at = metres(text, file.scale);
      const apart = at.map((value, i) =>
        Math.abs(value - at[3 * twins[Math.floor(i / 3)]! + (i % 3)]!),
      );
      expect(apart.reduce((most, value) => Math.max(most, value))).toBeLessThan(0.000_15);
    }
  });
});

it.each(['bra', 'shorts-finished'])('%s hides skin that exists', (name) => {
  const skin = new Set(numbers(files.body.sourceVertex, 16));
  const hidden: number[] = files[name].deleteBodySourceVertices;
  expect(hidden.length).toBeGreaterThan(300);
  expect(hidden.filter((place) => !skin.has(place))).toEqual([]);
});

it('gives every triangle of the shorts one material', () => {
  const { materialGroups, triangles } = files['shorts-finished'];
  let end = 0;
  for (const { start, count } of materialGroups) {
    expect(start).toBe(end);
    end += count;
  }
  expect(end).toBe(3 * triangles);
  expect(
    new Set(materialGroups.map((group: { materialIndex: number }) => group.materialIndex)),
  ).toEqual(new Set([0, 1, 2]));
});

describe.each(sexes)('the %s body', (sex) => {
  const shape = Object.fromEntries(
    builds.map((build) => [build, metres(files.body.positions[sex + build], 0.0001)]),
  );

  it('stands on the floor at its own height', () => {
    const up = shape.Average!.filter((_, at) => at % 3 === 1);
    expect(Math.min(...up)).toBeCloseTo(0, 3);
    expect(Math.max(...up)).toBeCloseTo(height[sex], 3);
  });

  // Only these points are measured and moved: a gap in a ring would make a dent, or a wrong size.
  it.each([-1, -0.5, 0, 0.24, 0.6, 1, 1.3])('has whole rings and free thighs at %f', (build) => {
    const other = shape[build < 0 ? 'Fit' : 'Heavy']!;
    const scale = 1.72 / height[sex];
    const at = shape.Average!.map(
      (value, axis) => (value + (other[axis]! - value) * Math.abs(build)) * scale,
    );
    const points = Array.from({ length: at.length / 3 }, (_, vertex) => ({
      x: at[3 * vertex]!,
      y: at[3 * vertex + 1]!,
      z: at[3 * vertex + 2]!,
    }));
    const half = sex === 'female' ? 0.1665 : 0.185_15;
    const rings: [string, number, (x: number) => boolean][] = [
      ['chest', 1.27, (x) => Math.abs(x) < half - 0.005],
      ['waist', 1.08, (x) => Math.abs(x) < 0.25],
      ['hips', 0.88, (x) => Math.abs(x) < 0.25],
      ['thigh', 0.74, (x) => x > 0.01 && x < 0.3],
      ['arm', 1.24, (x) => x > half + 0.02],
    ];
    for (const [name, y, belongs] of rings) {
      const ring = points.filter((point) => Math.abs(point.y - y) <= 0.012 && belongs(point.x));
      const middle = (axis: 'x' | 'z') =>
        (Math.min(...ring.map((point) => point[axis])) +
          Math.max(...ring.map((point) => point[axis]))) /
        2;
      const [x, z] = [middle('x'), middle('z')];
      const angles = ring
        .map((point) => Math.atan2(point.z - z, point.x - x))
        .sort((one, next) => one - next);
      const gaps = angles.map((angle, i) => (angles[i + 1] ?? angles[0]! + 2 * Math.PI) - angle);
      expect(Math.max(...gaps), name).toBeLessThan(Math.PI / 4);
    }
    // No arm or hand among the points of the hips: the trunk ends well before them.
    for (const y of [1.08, 0.88])
      for (const { x } of points.filter((point) => Math.abs(point.y - y) <= 0.012))
        expect(Math.abs(x) < 0.225 || Math.abs(x) > 0.25).toBe(true);
    const thighs = points.filter(({ y }) => y > 0.5 && y < 0.78);
    expect(Math.min(...thighs.map(({ x }) => Math.abs(x)))).toBeGreaterThan(0.006);
  });
});
