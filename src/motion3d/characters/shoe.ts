/*
 * Builds the mesh of a sports shoe from tables of cross-sections and sets it on a leg. The tables
 * are split at the hinge line, smoothed into closely spaced rings and joined into coloured tubes,
 * while the rim, laces and stripe take their places from the same upper table. The toe half hangs
 * in a group of its own, whose origin is the hinge, so bending is a single rotation. The geometry
 * is built once in the constructor; after that, place only moves and turns the two groups.
 */
import {
  BufferAttribute,
  BufferGeometry,
  CatmullRomCurve3,
  Color,
  Group,
  type Material,
  Mesh,
  MeshStandardMaterial,
  SphereGeometry,
  TubeGeometry,
  Vector3,
} from 'three';
import { RoundedBoxGeometry } from 'three/addons/geometries/RoundedBoxGeometry.js';
import type { Leg } from '../poses/record';
import { mul, sub, unit } from '../poses/vectors';
import { foot, footForward } from './foot';
import { shoeFrame } from './rig';
import { turned, undone, upward } from './turns';

/** A slice across the shoe: its place from heel to toe, half width, middle height and half height. */
type Slice = readonly [z: number, width: number, middle: number, height: number];

/**
 * Slices must run from heel to toe with rising z, because sliceAt and refined work with the gaps
 * between neighbours. The half sizes of 0.0005 at both ends draw the tube almost to a point, so it
 * needs no caps.
 */
const sole: readonly Slice[] = [
  [-0.068, 0.0005, 0.018, 0.0005],
  [-0.067, 0.008, 0.018, 0.006],
  [-0.064, 0.018, 0.018, 0.012],
  [-0.056, 0.036, 0.018, 0.012],
  [-0.03, 0.044, 0.018, 0.012],
  [0, 0.047, 0.019, 0.013],
  [0.045, 0.051, 0.02, 0.014],
  [0.095, 0.056, 0.02, 0.014],
  [0.135, 0.058, 0.02, 0.014],
  [0.175, 0.051, 0.02, 0.014],
  [0.205, 0.034, 0.018, 0.012],
  [0.217, 0.02, 0.017, 0.01],
  [0.221, 0.008, 0.017, 0.006],
  [0.222, 0.0005, 0.017, 0.0005],
];
const upper: readonly Slice[] = [
  [-0.064, 0.0005, 0.072, 0.0005],
  [-0.063, 0.01, 0.072, 0.02],
  [-0.061, 0.018, 0.072, 0.038],
  [-0.055, 0.033, 0.071, 0.043],
  [-0.03, 0.042, 0.069, 0.043],
  [0, 0.046, 0.068, 0.042],
  [0.045, 0.05, 0.064, 0.04],
  [0.095, 0.056, 0.057, 0.034],
  [0.135, 0.057, 0.048, 0.027],
  [0.175, 0.048, 0.037, 0.017],
  [0.205, 0.031, 0.03, 0.01],
  [0.213, 0.016, 0.028, 0.008],
  [0.216, 0.006, 0.027, 0.004],
  [0.217, 0.0005, 0.027, 0.0005],
];
/**
 * Exponents of the ring outline |x/width|^n + |y/height|^n = 1. An exponent of 2 gives an ellipse,
 * and higher ones push the outline toward a rectangle.
 */
const boxy = 4;
const round = 2.7;
const rimHeight = 0.1;

const colours = {
  upper: '#e6ede9',
  accent: '#174f58',
  midsole: '#f4f7f5',
  outsole: '#5f7975',
  inside: '#1d3136',
  rim: '#d3ddd8',
  lime: '#b9f578',
};

const linear = (a: Slice, b: Slice, share: number): Slice =>
  a.map((value, place) => value + (b[place]! - value) * share) as unknown as Slice;

function sliceAt(slices: readonly Slice[], z: number): Slice {
  // Skipping index 0 keeps a slice before the found one, and a z outside the table is extended
  // from the nearest pair. For the sole at z 0.07, the slices at 0.045 and 0.095 give a share of
  // 0.5 and a half width of 0.0535.
  const next = slices.findIndex(([place], index) => index > 0 && place >= z);
  const end = next < 0 ? slices.length - 1 : next;
  const [a, b] = [slices[end - 1]!, slices[end]!];
  return linear(a, b, (z - a[0]) / (b[0] - a[0]));
}

/** Slices every few millimetres on a smooth line through the given ones. */
function refined(slices: readonly Slice[]): Slice[] {
  const out: Slice[] = [];
  for (let index = 1; index < slices.length; index++) {
    const [a, b] = [slices[index - 1]!, slices[index]!];
    const before = slices[index - 2] ?? a;
    const after = slices[index + 1] ?? b;
    const count = Math.max(1, Math.round((b[0] - a[0]) / 0.004));
    for (let step = 0; step < count; step++) {
      const f = step / count;
      const curved = (k: number): number => {
        const [p, s, e, q] = [before[k]!, a[k]!, b[k]!, after[k]!];
        return (
          0.5 *
          (2 * s +
            (e - p) * f +
            (2 * p - 5 * s + 4 * e - q) * f ** 2 +
            (-p + 3 * s - 3 * e + q) * f ** 3)
        );
      };
      // z advances evenly and only the other three values follow the curve, so the rings stay in
      // order. The lower limit stops a half size from dipping to zero or below near the tips,
      // which would turn a ring inside out.
      out.push([
        a[0] + (b[0] - a[0]) * f,
        Math.max(0.0005, curved(1)),
        curved(2),
        Math.max(0.0005, curved(3)),
      ]);
    }
  }
  // Each span leaves out its own end, since the next one starts there, so the last slice is added
  // here.
  return [...out, slices.at(-1)!];
}

const around = 40;

/** A tube of squarish rings, coloured by where its points are; `toe` moves it to its own hinge. */
function tube(
  slices: readonly Slice[],
  power: number,
  colour: (y: number, z: number) => string,
  toe: boolean,
): BufferGeometry {
  const points: number[] = [];
  const tints: number[] = [];
  const faces: number[] = [];
  // Raises the sine or cosine to 2 / power but keeps its sign. For power 4, 0.707 at 45 degrees
  // becomes 0.841, which moves the corner outward.
  const bent = (value: number) => Math.sign(value) * Math.abs(value) ** (2 / power);
  const tint = new Color();
  refined(slices).forEach(([z, width, middle, height], ring) => {
    for (let step = 0; step <= around; step++) {
      const angle = (step * 2 * Math.PI) / around;
      const y = middle + height * bent(Math.sin(angle));
      points.push(
        width * bent(Math.cos(angle)),
        toe ? y - foot.flexHeight : y,
        toe ? z - foot.flex : z,
      );
      tints.push(...tint.set(colour(y, z)).toArray());
      if (ring === 0 || step === around) continue;
      // p lies in the ring before and q at the same step in this ring: ring 1, step 0 joins points
      // 0, 1, 41 and 42. This corner order makes the faces point outward as long as z rises.
      const p = (around + 1) * (ring - 1) + step;
      const q = p + around + 1;
      faces.push(p, p + 1, q, p + 1, q + 1, q);
    }
  });
  const geometry = new BufferGeometry();
  geometry.setAttribute('position', new BufferAttribute(new Float32Array(points), 3));
  geometry.setAttribute('color', new BufferAttribute(new Float32Array(tints), 3));
  geometry.setIndex(faces);
  geometry.computeVertexNormals();
  return geometry;
}

const upperColour = (y: number, z: number): string => {
  if (z <= 0.057 && y >= rimHeight - 0.003) return colours.inside;
  return (z < -0.02 && y < 0.094) || z > 0.18 ? colours.accent : colours.upper;
};
const soleColour = (y: number): string => (y < 0.011 ? colours.outsole : colours.midsole);

/**
 * Solves the outline of the upper for x at a given height, with 0 above or below it, where the
 * root would otherwise fail. At z 0 and y 0.1 the result is about 0.036.
 */
function halfWidth(z: number, y: number): number {
  const [, width, middle, height] = sliceAt(upper, z);
  return width * Math.max(0, 1 - Math.abs((y - middle) / height) ** round) ** (1 / round);
}

function opening(): TubeGeometry {
  const sides: [number, number][] = [];
  for (let z = -0.061; z <= 0.045; z += 0.008) {
    const wide = halfWidth(z, rimHeight);
    if (wide > 0.004) sides.push([wide, z]);
  }
  // Read before reverse, which turns the array round in place; afterwards at(-1) gives the heel
  // end for the closing point.
  const last = sides.at(-1)![1];
  const curve = new CatmullRomCurve3(
    [
      ...sides.map(([x, z]) => new Vector3(x, rimHeight, z)),
      new Vector3(0, rimHeight, last + 0.006),
      ...sides.reverse().map(([x, z]) => new Vector3(-x, rimHeight, z)),
      new Vector3(0, 0.104, sides.at(-1)![1] - 0.004),
    ],
    true,
    'catmullrom',
    0.3,
  );
  return new TubeGeometry(curve, 64, 0.006, 10, true);
}

const plain = (color: string, roughness: number): Material =>
  new MeshStandardMaterial({ color, roughness });

/** A sports shoe that bends at the ball of the foot. */
export class Shoe {
  readonly group = new Group();
  readonly #toes = new Group();

  constructor(readonly sign: number) {
    // The toe tubes are shifted by the opposite amount, so with no rotation they lie where the
    // table puts them.
    this.#toes.position.set(0, foot.flexHeight, foot.flex);
    this.group.add(this.#toes);
    const shell = new MeshStandardMaterial({ vertexColors: true, roughness: 0.82 });
    const accent = plain(colours.accent, 0.75);
    for (const [slices, power, colour] of [
      [upper, round, upperColour],
      [sole, boxy, soleColour],
    ] as const) {
      // Both halves get this same blended slice as their end, so their outlines meet at the hinge.
      const crease = sliceAt(slices, foot.flex);
      const heel = [...slices.filter(([z]) => z < foot.flex), crease];
      const toes = [crease, ...slices.filter(([z]) => z > foot.flex)];
      this.#add(tube(heel, power, colour, false), shell);
      this.#add(tube(toes, power, colour, true), shell, this.#toes);
    }
    this.#add(opening(), plain(colours.rim, 0.85));
    const tongue = this.#add(new SphereGeometry(1, 20, 12), accent);
    tongue.scale.set(0.03, 0.009, 0.034);
    tongue.position.set(0, 0.093, 0.06);
    tongue.rotation.x = 0.72;
    [0.062, 0.081, 0.1, 0.119].forEach((z, place) => {
      const [, , middle, height] = sliceAt(upper, z);
      const lace = this.#add(new RoundedBoxGeometry(0.046, 0.004, 0.006, 2, 0.002), accent);
      lace.position.set(0, middle + height + 0.001, z);
      lace.rotation.set(-0.35, 0, place % 2 ? 0.08 : -0.08);
    });
    const stripe = this.#add(
      new RoundedBoxGeometry(0.004, 0.014, 0.07, 2, 0.002),
      plain(colours.lime, 0.8),
    );
    stripe.position.set(sign * (halfWidth(0.09, 0.052) + 0.001), 0.052, 0.09);
    stripe.rotation.x = 0.16;
  }

  #add(geometry: BufferGeometry, material: Material, to = this.group): Mesh {
    const mesh = new Mesh(geometry, material);
    mesh.castShadow = true;
    mesh.receiveShadow = true;
    to.add(mesh);
    return mesh;
  }

  place(leg: Leg): void {
    const normal = unit(leg.footUp ?? upward);
    const turn = shoeFrame(leg.sign, normal, footForward(leg));
    // The shoe's own y 0 is at the sole, hence the step from the ankle down along the foot's
    // normal.
    this.group.position.set(...sub(leg.ankle, mul(normal, foot.sole)));
    this.group.quaternion.copy(turn);
    // toeUp is given in world directions, so the turn of the shoe is taken off first. What remains
    // is an angle about x: an up of (0, cos a, sin a) gives a, and without toeUp it is 0.
    const up = leg.toeUp ? turned(leg.toeUp, undone(turn)) : upward;
    this.#toes.rotation.x = Math.atan2(up[2], up[1]);
  }
}
