/*
 * Checks the rig against the skeleton of the female model, with poses from the motion core.
 * `skeleton` rebuilds the bones from the model file without meshes or a loader; the tests then
 * pose them and measure how far hands and held things are from where they belong. The last test
 * covers the joint calculation on its own.
 */
import { readFileSync } from 'node:fs';
import { Bone, Object3D } from 'three';
import { expect, it, test } from 'vitest';
import { TavoMotion3DCore } from '../poses';
import { distance, joint } from '../poses/vectors';
import { Rig } from './rig';

interface Node {
  name: string;
  translation?: [number, number, number];
  rotation?: [number, number, number, number];
  children?: number[];
}

/** The skeleton that people see, without its skin. */
function skeleton(without?: string): Object3D {
  const file = readFileSync(
    new URL('../../../public/assets/motion3d/human-female.glb', import.meta.url),
  );
  // A binary glTF file has a 12-byte header, then the length of the JSON chunk at byte 12, its
  // type at 16 and the JSON itself from 20.
  const { nodes, skins, scenes } = JSON.parse(
    file.toString('utf8', 20, 20 + file.readUInt32LE(12)),
  );
  const made = (nodes as Node[]).map(({ name, translation, rotation }, index) => {
    // The node left out stays in the tree as a plain object, so its children still hang in place
    // and only the bone is missing.
    const isBone = skins[0].joints.includes(index) && name !== without;
    const part = isBone ? new Bone() : new Object3D();
    part.name = name;
    if (translation) part.position.set(...translation);
    if (rotation) part.quaternion.set(...rotation);
    return part;
  });
  // Children are given as indexes and may come later in the list, so linking waits until every
  // node is made.
  (nodes as Node[]).forEach(({ children = [] }, index) => {
    for (const child of children) made[index]!.add(made[child]!);
  });
  return new Object3D().add(...scenes[0].nodes.map((root: number) => made[root]!));
}

it.each(['thigh_r', 'Head'])('refuses a skeleton without %s', (name) => {
  expect(() => new Rig(skeleton(name))).toThrow(`Skeleton misses bone ${name}`);
});

it.each([
  ['a push-up', 'chest_11'],
  ['a pull-up', 'back_17'],
  ['a kettlebell', 'glutes_23'],
])('brings both hands to what they hold or rest on: %s', (_, id) => {
  const rig = new Rig(skeleton());
  for (const phase of [0, 0.5, 1]) {
    const pose = TavoMotion3DCore.pose(id, phase);
    rig.apply(pose, false);
    // The pull stops once a hand is within 0.001, so 0.005 leaves some room; a hand without a pin
    // counts as 0.
    expect(Math.max(...rig.missing(pose))).toBeLessThan(0.005);
  }
});

test('what is held moves from the wrist into the hand, and the pose stays as it was', () => {
  const rig = new Rig(skeleton());
  const pose = TavoMotion3DCore.pose('biceps_01', 0.5);
  const before = JSON.stringify(pose);
  expect(rig.props(pose)).toEqual(pose.props);
  rig.apply(pose, true);
  const held = rig.props(pose).filter(({ kind }) => kind === 'db');
  expect(held).toHaveLength(2);
  for (const { at } of held) {
    const away = Math.min(...pose.arms.map(({ wrist }) => distance(wrist, at!)));
    expect(away).toBeGreaterThan(0.04);
    expect(away).toBeLessThan(0.15);
  }
  expect(JSON.stringify(pose)).toBe(before);
});

test('a limb whose ends meet still has a joint somewhere', () => {
  expect(joint([0, 1, 0], [0, 1, 0], 0.3, 0.3, [0, 0, 1]).every(Number.isFinite)).toBe(true);
});
