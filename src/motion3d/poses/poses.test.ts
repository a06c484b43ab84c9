import { expect, test } from 'vitest';
import { TavoMotion3DCore } from '.';
import type { Vec } from './vectors';

const { demos, phaseAt, phaseOneWay, pose, secondsAt } = TavoMotion3DCore;
const near = (point: Vec | undefined, expected: Vec): void => {
  for (const [index, value] of expected.entries()) expect(point?.[index]).toBeCloseTo(value, 3);
};
const kinds = (id: string, phase = 0) => pose(id, phase).props.map(({ kind }) => kind);

test('a movement waits at both ends, and comes back slower than it went', () => {
  const phases = [-1, 0, 1.45, 2.5, 3, 4.35, 5.6, 6.4].map((at) => phaseAt(at).toFixed(4));
  expect(phases.map(Number)).toEqual([0.1355, 0, 0.5, 1, 1, 0.5, 0, 0]);
  expect([0.2, 2.85, 5.4, 6.1].map((at) => phaseOneWay(at).toFixed(2))).toEqual([
    ...['0.00', '0.50', '1.00', '0.00'],
  ]);
  expect(secondsAt(0.5, false)).toBeCloseTo(1.45);
  expect(secondsAt(1, true)).toBeCloseTo(5.4);
});

test('a free squat sinks between the feet, and a press ends above the shoulders', () => {
  const squat = pose('thighs_01', 1);
  near(squat.hip, [0, 0.5496, -0.2214]);
  near(squat.legs[1].knee, [0.235, 0.4795, 0.1909]);
  near(squat.head, [0, 1.098, 0.1458]);
  near(pose('chest_01', 1).arms[1].wrist, [0.28, 1.06, -0.49]);
  expect(pose('squat2', 1)).toEqual({ ...squat, id: 'squat2' });
});

test('a phase outside the movement stops at its end', () => {
  expect(pose('glutes_06', 2)).toEqual(pose('glutes_06', 1));
  expect(pose('glutes_06', Number.NaN)).toEqual(pose('glutes_06', 0));
  expect(() => pose('unicorn', 0)).toThrow('Onbekende 3D-oefening');
});

test.each([
  ['chest_01', ['bench', 'db', 'db']],
  ['chest_08', ['db']],
  ['thighs_18', ['bench', 'lever']],
  ['glutes_06', ['bench', 'bar']],
  ['shoulders_09', ['landmine']],
  ['shoulders_14', ['cable', 'stirrup']],
  ['glutes_11', ['post', 'cable', 'cuff']],
  ['chest_25', ['cable', 'stirrup', 'cable', 'stirrup']],
  ['back_19', ['rackbar', 'band', 'band']],
  ['abs_15', []],
])('%s is done with %j', (id, expected) => expect(kinds(id)).toEqual(expected));

test('there is a figure for each exercise of the library and of the starter plans', () => {
  expect(demos.size).toBe(240);
  expect([...demos].filter(([, { cycle }]) => cycle).map(([id]) => id)).toEqual(['biceps_18']);
});
