import { expect, test } from 'vitest';
import { TavoMotion3DCore } from '../../src/motion3d/poses';
import { faultsOf } from './figures';

// Joints, feet, hands, loads and the floor, at twenty moments of every movement.
test.each(['female', 'male'] as const)(
  'the %s figure does every exercise as a person can',
  (sex) => {
    const faults = [...TavoMotion3DCore.demos.keys()].flatMap((id) => faultsOf(id, sex));
    expect(faults).toEqual([]);
  },
);
