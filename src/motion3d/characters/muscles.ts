/*
 * Works out how strongly each point of a skinned body lights up for an exercise, capped at 1. The
 * skin weights say which bones move a point, and the joints' rest positions say where on the body
 * it lies; `regions` multiplies the two into soft-edged areas, and `working` picks the area for
 * the exercise's group and family. Nothing here depends on the current pose.
 */
import type { SkinnedMesh } from 'three';
import type { Exercise } from '../../training/exercises';
import { ramp, type Vec } from '../poses/vectors';

const bell = (value: number, middle: number, width: number): number =>
  Math.exp(-(((value - middle) / width) ** 2));

/** How much a point belongs to each region: `part` tells by how much a bone moves it. */
function regions([x, y, z]: Vec, part: (bone: string) => number, joint: (bone: string) => Vec) {
  // Both sides share the measures of the left one, and the distance from the middle drops its
  // sign, so the body must be symmetrical about x = 0.
  const wide = Math.abs(x);
  const [, hipY, hipZ] = joint('thigh_l');
  const kneeZ = joint('calf_l')[2];
  const [shoulderX, shoulderY, shoulderZ] = joint('upperarm_l');
  const arm = () => part('upperarm') + part('upperarm_root');
  // Measures 0 at the hip and 1 at 0.43 below it, with the peak halfway: with the hip at 0.9, a
  // point at 0.685 gives 0.5, where the bell is 1.
  const thigh = () => part('thigh') * bell((hipY - y) / 0.43, 0.5, 0.34);
  const shin = (middle: number) => part('calf') * bell((hipY - 0.43 - y) / 0.43, middle, 0.3);
  const trunk = () => ramp(0.24, 0.19, wide);
  const upper = () => arm() * bell((wide - shoulderX) / 0.285, 0.5, 0.3);
  return {
    thighFront: () => thigh() * ramp(-0.01, 0.05, z - hipZ),
    thighBack: () => thigh() * ramp(0.01, -0.05, z - hipZ),
    glutes: () =>
      (part('thigh') + part('pelvis')) *
      bell(y, hipY - 0.05, 0.085) *
      ramp(-0.02, -0.09, z - hipZ) *
      ramp(0.24, 0.16, wide),
    calf: () => shin(0.42) * ramp(0, -0.05, z - kneeZ),
    shinFront: () => shin(0.45) * ramp(0, 0.04, z - kneeZ),
    chest: () =>
      trunk() * bell(y, shoulderY - 0.095, 0.065) * ramp(0.02, 0.09, z) * ramp(0.19, 0.12, wide),
    abs: () =>
      trunk() * bell(y, shoulderY - 0.31, 0.12) * ramp(0.02, 0.08, z) * ramp(0.13, 0.07, wide),
    back: () =>
      trunk() * bell(y, shoulderY - 0.2, 0.17) * ramp(-0.02, -0.08, z) * ramp(0.21, 0.15, wide),
    shoulders: () =>
      (arm() + part('clavicle')) *
      bell(wide, shoulderX + 0.02, 0.065) *
      bell(y, shoulderY + 0.01, 0.07),
    biceps: () => upper() * ramp(-0.005, 0.04, z - shoulderZ),
    triceps: () => upper() * ramp(0.005, -0.04, z - shoulderZ),
  };
}

type Regions = ReturnType<typeof regions>;

function working({ group, family }: Exercise, at: Regions): number {
  switch (group) {
    case 'thighs': {
      const behind = ['hinge', 'legcurl', 'slidecurl'].includes(family);
      // The glutes join in at half their strength, and `max` keeps them from adding to the thigh
      // where the two overlap.
      return Math.max(behind ? at.thighBack() : at.thighFront(), at.glutes() / 2);
    }
    case 'calves':
      return family === 'tibialis' ? at.shinFront() : at.calf();
    default:
      return at[group]();
  }
}

/** For every point of the body how much it is lit: the muscles that the exercise trains. */
export function muscles(body: SkinnedMesh, exercise: Exercise): Float32Array {
  const { bones } = body.skeleton;
  const { position, skinIndex, skinWeight } = body.geometry.attributes;
  const joints = new Map(
    bones.map(({ name }, index) => {
      // Inverting a bone's bind inverse gives the joint's place in the last column, in the same
      // space as the points. The clone is needed because `invert` changes the matrix, which
      // skinning still uses.
      const { elements } = body.skeleton.boneInverses[index]!.clone().invert();
      return [name, [elements[12]!, elements[13]!, elements[14]!] as Vec];
    }),
  );
  // `thigh_l` and `thigh_r` both count as `thigh`, while a longer name such as `upperarm_root`
  // stays apart.
  const names = bones.map(({ name }) => name.replace(/_[lr]$/, ''));
  const lit = new Float32Array(position!.count);
  for (let point = 0; point < lit.length; point++) {
    const part = (bone: string): number => {
      let sum = 0;
      for (let place = 0; place < 4; place++)
        if (names[skinIndex!.getComponent(point, place)] === bone)
          sum += skinWeight!.getComponent(point, place);
      return sum;
    };
    const at: Vec = [position!.getX(point), position!.getY(point), position!.getZ(point)];
    lit[point] = Math.min(
      1,
      working(
        exercise,
        regions(at, part, (bone) => joints.get(bone)!),
      ),
    );
  }
  return lit;
}
