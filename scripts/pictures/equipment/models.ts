/*
 * Describes gym equipment as plain data: lists of simple solids with a size, a place and a colour
 * name, and no drawing code. Small helpers make single solids, larger ones such as the plates,
 * legs, bench and tower combine them, and the table at the end puts together one list per
 * equipment key. render.ts turns each list into JSON and hands it to studio.js, which builds
 * meshes from it and takes the picture. The pieces must therefore stay free of functions and class
 * instances, and a new kind, colour or axis needs its counterpart in studio.js.
 */
import type { EquipmentKey } from '../../../src/training/exercises';

/**
 * Used for more than positions: sizes, turns and scales are triples in the same x, y, z order.
 */
export type Place = readonly [x: number, y: number, z: number];
/**
 * These names are the keys of the materials in studio.js, where the real colour, roughness and
 * metalness are set. A name added here needs a material there, because the mesh looks it up by
 * this key.
 */
export type Colour = 'iron' | 'steel' | 'pad' | 'teal' | 'lime' | 'pale';
/**
 * For a rod this is the direction of its length; for a ring it is the line through its hole, so a
 * ring with axis x sits flat against the face of a plate on an x bar.
 */
type Axis = 'x' | 'y' | 'z';

/** Simple bodies, in centimetres, y up. `turn` is in degrees about each axis. */
export type Piece = { colour: Colour; at?: Place; turn?: Place } & (
  | { kind: 'box'; size: Place; round?: number }
  | { kind: 'rod'; radius: number; length: number; axis: Axis; sides?: number }
  | { kind: 'ring'; radius: number; thick: number; axis: Axis; arc?: number }
  | { kind: 'ball'; radius: number; scale?: Place }
  | { kind: 'pipe'; points: readonly Place[]; radius: number; curved?: boolean; closed?: boolean }
  | { kind: 'group'; pieces: readonly Piece[] }
);

/**
 * `at` is the middle of the box, not a corner: a post 150 high that stands on the floor has y =
 * 75. An omitted `round` stays out of the piece, so studio.js picks a radius from the sides, while
 * an explicit 0 is kept.
 */
const box = (colour: Colour, size: Place, at: Place, turn?: Place, round?: number): Piece => ({
  kind: 'box',
  colour,
  size,
  at,
  ...(turn && { turn }),
  ...(round !== undefined && { round }),
});
/**
 * The rod is centred on `at` and reaches half its length to both sides: length 16 along x at the
 * origin runs from -8 to 8.
 */
const rod = (
  colour: Colour,
  radius: number,
  length: number,
  axis: Axis,
  at: Place = [0, 0, 0],
): Piece => ({
  kind: 'rod',
  colour,
  radius,
  length,
  axis,
  at,
});
/**
 * Straight stretches from point to point with sharp corners. The helper sets no `at`, so the
 * points are coordinates of the model, or of the group the pipe is put in.
 */
const pipe = (colour: Colour, radius: number, ...points: Place[]): Piece => ({
  kind: 'pipe',
  colour,
  radius,
  points,
});
/**
 * Like pipe, but a smooth curve is laid through the points. It passes through them and may swing a
 * little outside the straight lines between them.
 */
const curve = (colour: Colour, radius: number, ...points: Place[]): Piece => ({
  kind: 'pipe',
  colour,
  radius,
  points,
  curved: true,
});
/**
 * The scale stretches the ball about its own middle, axis by axis. The kettlebell uses 0.95 on y:
 * radius 12 becomes 11.4 upwards, so with its middle at 12 it reaches from 0.6 to 23.4.
 */
const ball = (colour: Colour, radius: number, at: Place, scale?: Place): Piece => ({
  kind: 'ball',
  colour,
  radius,
  at,
  ...(scale && { scale }),
});
/**
 * The pieces keep coordinates of their own; the group is turned about its origin first and then
 * moved to `at`. In landmine the plates at x = 104 are turned by 26 degrees and moved by (-46,
 * 13), which puts them near x = 47.5, y = 58.6. The colour is there only because the type asks for
 * one: each piece inside is drawn in its own.
 */
const group = (pieces: readonly Piece[], at: Place, turn: Place = [0, 0, 0]): Piece => ({
  kind: 'group',
  colour: 'iron',
  pieces,
  at,
  turn,
});

/**
 * Mirrored by running both sides through side = -1 and 1. A head is centred 11 out and 8 long, so
 * it covers 7 to 15; the lime cap, 0.8 thick at 15.2, sticks out 0.6 beyond it. Six sides make the
 * head hexagonal, and they are added by spreading because rod takes no such argument.
 */
const dumbbell: readonly Piece[] = [
  rod('steel', 1.8, 16, 'x'),
  ...[-1, 1].flatMap((side): Piece[] => [
    { ...rod('iron', 7, 8, 'x', [side * 11, 0, 0]), sides: 6 } as Piece,
    rod('lime', 4.6, 0.8, 'x', [side * 15.2, 0, 0]),
  ]),
];
/**
 * A disc across the x axis with a lime ring on both faces and a hub 0.8 longer on either side. For
 * x = 48, radius 22 and thickness 4, the rings lie at x = 50 and 46 with radius 15.84. The middle
 * is at height 0, so a plate that has to stand on the floor is put in a group raised by its
 * radius, as in plates.
 */
const plate = (x: number, radius: number, thick = 4): Piece[] => [
  rod('iron', radius, thick, 'x', [x, 0, 0]),
  {
    kind: 'ring',
    colour: 'lime',
    radius: radius * 0.72,
    thick: 0.9,
    axis: 'x',
    at: [x + thick / 2, 0, 0],
  },
  {
    kind: 'ring',
    colour: 'lime',
    radius: radius * 0.72,
    thick: 0.9,
    axis: 'x',
    at: [x - thick / 2, 0, 0],
  },
  rod('steel', 3.6, thick + 1.6, 'x', [x, 0, 0]),
];
/**
 * One support: a post with a foot across it. Both are centred at half their own height, so they
 * stand on y = 0 and the post ends at exactly `height`.
 */
const legs = (x: number, height: number, width = 34): Piece[] => [
  box('steel', [5, height, 5], [x, height / 2, 0]),
  box('steel', [6, 5, width], [x, 2.5, 0]),
];
/** A padded bench with an optional raised or lowered back. */
const bench = (back = 0): Piece[] => [
  ...legs(-34, 38),
  ...legs(34, 38),
  box('steel', [72, 5, 7], [0, 34, 0]),
  ...(back === 0
    ? [box('teal', [112, 9, 28], [0, 43, 0])]
    : [
        box('teal', [40, 9, 28], [-34, 43, 0]),
        group(
          [box('teal', [76, 9, 28], [39, 0, 0]), box('lime', [3, 9.4, 28.4], [74, 0, 0])],
          [-12, 43, 0],
          [0, 0, back],
        ),
        pipe('steel', 2.4, [26, 34, 0], [24, 43 + Math.tan((back * Math.PI) / 180) * 36 - 6, 0]),
      ]),
];
/** A cable tower; the pulley hangs at this height. */
const tower = (x: number, pulley: number, carriage = false): Piece[] => [
  box('steel', [7, 150, 7], [x, 75, -8]),
  box('steel', [7, 150, 7], [x, 75, 22]),
  box('steel', [9, 7, 46], [x, 150, 7]),
  box('steel', [44, 6, 46], [x + 6, 3, 7]),
  ...[18, 26, 34, 42, 50].map((y) => box('iron', [14, 7, 22], [x, y, 7])),
  ...(carriage ? [box('lime', [14, 20, 16], [x + 4, pulley, 7])] : []),
  { kind: 'rod', colour: 'lime', radius: 6, length: 4, axis: 'z', at: [x + 13, pulley, 7] },
];
/**
 * `at` is the middle of the bar that the hand holds. The strap rises to a point 20 above it, and
 * that is where a cable has to end.
 */
const grip = (at: Place): Piece =>
  group([pipe('pale', 1.6, [-12, 0, 0], [0, 20, 0], [12, 0, 0]), rod('teal', 4, 30, 'x')], at);
/**
 * Runs a cable from the wheel of a tower to a grip. It starts at x + 17 because tower puts its
 * wheel at x + 13, and it ends 20 above `to`, at the tip of the strap. Give it the same x and
 * height as the tower: in high, both get -20 and 138, so the cable goes from (-3, 138, 7) to (34,
 * 104, 7) and the bar hangs at (34, 84, 7).
 */
const pulled = (x: number, from: number, to: Place): Piece[] => [
  pipe('pale', 1.3, [x + 17, from, 7], [to[0], to[1] + 20, to[2]]),
  grip(to),
];

/**
 * The record type makes the compiler refuse a missing equipment key, and render.ts uses the key as
 * file name. Models need not stand on y = 0 or share a scale, because the camera fits itself to
 * each one. In double the right tower is spelled out, since tower puts its wheel on the +x side
 * and this one faces inwards: 62 - 13 = 49. The rings of the ball follow its surface: at height
 * 12, 18 below the middle, the radius is √(900 - 324) = 24.
 */
export const models: Readonly<Record<EquipmentKey, readonly Piece[]>> = {
  db: [group(dumbbell, [0, 7, 8], [0, 28, 0]), group(dumbbell, [3, 7, -13], [0, -22, 0])],
  kettlebell: [
    ball('iron', 12, [0, 12, 0], [1, 0.95, 1]),
    curve('steel', 2.2, [-7, 19, 0], [-9, 29, 0], [0, 34, 0], [9, 29, 0], [7, 19, 0]),
    { kind: 'ring', colour: 'lime', radius: 12, thick: 0.9, axis: 'y', at: [0, 11, 0] },
  ],
  bar: [
    rod('steel', 1.7, 130, 'x'),
    ...plate(-48, 22),
    ...plate(-42, 17),
    ...plate(48, 22),
    ...plate(42, 17),
  ],
  ez: [
    pipe(
      'steel',
      1.8,
      [-62, 0, 0],
      [-26, 0, 0],
      [-18, 6, 0],
      [-8, -3, 0],
      [0, 3, 0],
      [8, -3, 0],
      [18, 6, 0],
      [26, 0, 0],
      [62, 0, 0],
    ),
    ...plate(-44, 16),
    ...plate(44, 16),
  ],
  plates: [
    group(plate(0, 22, 5), [-9, 22, -5], [0, -62, 0]),
    group(plate(0, 16, 5), [13, 16, 12], [0, -62, 0]),
  ],
  bench: bench(),
  incline: bench(46),
  decline: [
    ...legs(-34, 50),
    ...legs(34, 30),
    group([box('teal', [112, 9, 28], [0, 0, 0])], [0, 46, 0], [0, 0, -14]),
    pipe('steel', 2.4, [-50, 54, 0], [-60, 74, 0]),
    rod('lime', 5, 40, 'z', [-60, 74, 0]),
    rod('iron', 5, 40, 'z', [-68, 50, 0]),
  ],
  rack: [
    ...[-1, 1].flatMap((z) => [
      ...[-1, 1].map((x) => box('steel', [7, 190, 7], [x * 42, 95, z * 46])),
      box('steel', [92, 7, 7], [0, 188, z * 46]),
      box('steel', [92, 7, 7], [0, 4, z * 46]),
      box('lime', [84, 6, 6], [0, 70, z * 46]),
      box('iron', [14, 6, 7], [50, 128, z * 46]),
      box('iron', [4, 14, 7], [57, 132, z * 46]),
    ]),
    box('steel', [7, 7, 92], [-42, 188, 0]),
    box('steel', [7, 7, 92], [42, 188, 0]),
  ],
  legcurl: [
    ...legs(-34, 38),
    ...legs(26, 38),
    box('teal', [100, 9, 28], [-8, 43, 0]),
    pipe('steel', 3, [46, 40, 0], [74, 56, 0]),
    pipe('steel', 3, [46, 40, 0], [62, 18, 0]),
    rod('lime', 6, 38, 'z', [74, 58, 0]),
    rod('iron', 6, 38, 'z', [62, 16, 0]),
    rod('steel', 2, 40, 'z', [56, 30, 14]),
    { kind: 'rod', colour: 'iron', radius: 14, length: 4, axis: 'z', at: [56, 30, 28] },
  ],
  legext: [
    ...legs(-20, 38),
    ...legs(22, 38),
    box('teal', [60, 9, 34], [0, 43, 0]),
    group([box('teal', [9, 62, 34], [0, 31, 0])], [-32, 46, 0], [0, 0, 12]),
    pipe('steel', 3, [32, 40, 0], [50, 10, 0]),
    rod('lime', 6.5, 42, 'z', [52, 10, 0]),
    rod('steel', 2.2, 34, 'z', [42, 28, 12]),
    { kind: 'rod', colour: 'iron', radius: 15, length: 4, axis: 'z', at: [42, 28, 28] },
  ],
  high: [...tower(-20, 138), ...pulled(-20, 138, [34, 84, 7])],
  low: [...tower(-20, 16), ...pulled(-20, 16, [40, 62, 7])],
  adjustable: [...tower(-20, 92, true), ...pulled(-20, 92, [38, 62, 7])],
  double: [
    ...tower(-62, 128),
    ...[-8, 22].map((z) => box('steel', [7, 150, 7], [62, 75, z])),
    box('steel', [44, 6, 46], [56, 3, 7]),
    ...[18, 26, 34, 42].map((y) => box('iron', [14, 7, 22], [62, y, 7])),
    box('steel', [130, 7, 9], [0, 152, 7]),
    { kind: 'rod', colour: 'lime', radius: 6, length: 4, axis: 'z', at: [49, 128, 7] },
    ...pulled(-62, 128, [-20, 70, 7]),
    pipe('pale', 1.3, [45, 128, 7], [20, 90, 7]),
    grip([20, 70, 7]),
  ],
  handle: [
    { kind: 'ring', colour: 'steel', radius: 3, thick: 0.9, axis: 'z', at: [0, 26, 0] },
    pipe('pale', 1.3, [0, 23, 0], [-9, 0, 0]),
    pipe('pale', 1.3, [0, 23, 0], [9, 0, 0]),
    rod('teal', 2.6, 20, 'x'),
    rod('lime', 3.1, 1.8, 'x', [-10, 0, 0]),
    rod('lime', 3.1, 1.8, 'x', [10, 0, 0]),
  ],
  rope: [
    { kind: 'ring', colour: 'steel', radius: 3.4, thick: 1, axis: 'z', at: [0, 34, 0] },
    curve('teal', 2.2, [0, 31, 0], [-5, 24, 0], [-9, 12, 2], [-11, 0, 3]),
    curve('teal', 2.2, [0, 31, 0], [5, 24, 0], [9, 12, 2], [11, 0, 3]),
    ball('lime', 4, [-11, -2, 3]),
    ball('lime', 4, [11, -2, 3]),
    rod('steel', 3, 4, 'y', [0, 29, 0]),
  ],
  ankle: [
    { kind: 'ring', colour: 'teal', radius: 8, thick: 1.4, axis: 'y', at: [0, -3, 0] },
    { kind: 'ring', colour: 'teal', radius: 8, thick: 1.4, axis: 'y', at: [0, -1, 0] },
    { kind: 'ring', colour: 'lime', radius: 8, thick: 1.4, axis: 'y', at: [0, 1, 0] },
    { kind: 'ring', colour: 'teal', radius: 8, thick: 1.4, axis: 'y', at: [0, 3, 0] },
    { kind: 'ring', colour: 'steel', radius: 2.6, thick: 0.7, axis: 'z', at: [11.5, 0, 0] },
    box('iron', [3, 5, 5], [8.8, 0, 0]),
  ],
  band: [
    {
      kind: 'pipe',
      colour: 'lime',
      radius: 1.7,
      curved: true,
      closed: true,
      points: [
        [-22, 0, 4],
        [-14, 3, 14],
        [0, 6, 3],
        [14, 3, -10],
        [23, 0, 0],
        [13, 0, 12],
        [0, 1, 0],
        [-13, 0, -9],
      ],
    },
  ],
  pullup: [
    box('steel', [7, 120, 9], [-52, 60, 0]),
    box('steel', [7, 120, 9], [52, 60, 0]),
    box('steel', [111, 7, 9], [0, 122, 0]),
    rod('iron', 2.6, 100, 'x', [0, 100, 8]),
    rod('lime', 3.6, 18, 'x', [-24, 100, 8]),
    rod('lime', 3.6, 18, 'x', [24, 100, 8]),
  ],
  step: [
    box('teal', [72, 7, 30], [0, 15, 0]),
    box('lime', [73, 1.6, 31], [0, 11, 0]),
    box('iron', [16, 10, 28], [-26, 5, 0]),
    box('iron', [16, 10, 28], [26, 5, 0]),
  ],
  ball: [
    ball('teal', 30, [0, 30, 0]),
    ...[12, 24, 36, 48].map(
      (y): Piece => ({
        kind: 'ring',
        colour: y === 36 ? 'lime' : 'steel',
        radius: Math.sqrt(900 - (y - 30) ** 2),
        thick: 0.6,
        axis: 'y',
        at: [0, y, 0],
      }),
    ),
  ],
  slider: [
    ...(
      [
        [-12, 0, 6],
        [12, 0, -6],
      ] as const
    ).flatMap((at): Piece[] => [
      rod('iron', 11, 1.6, 'y', at),
      rod('teal', 9.4, 1, 'y', [at[0], 1.2, at[2]]),
      {
        kind: 'ring',
        colour: 'lime',
        radius: 10.4,
        thick: 0.6,
        axis: 'y',
        at: [at[0], 0.9, at[2]],
      },
    ]),
  ],
  abwheel: [
    rod('iron', 10, 3.6, 'x', [-2.6, 10, 0]),
    rod('iron', 10, 3.6, 'x', [2.6, 10, 0]),
    { kind: 'ring', colour: 'lime', radius: 7.2, thick: 0.7, axis: 'x', at: [4.6, 10, 0] },
    rod('steel', 1.4, 36, 'x', [0, 10, 0]),
    rod('teal', 2.3, 11, 'x', [-13, 10, 0]),
    rod('teal', 2.3, 11, 'x', [13, 10, 0]),
  ],
  landmine: [
    box('iron', [26, 4, 26], [-46, 2, 0]),
    rod('lime', 5, 14, 'y', [-46, 9, 0]),
    group([rod('steel', 2, 126, 'x', [60, 0, 0]), ...plate(104, 20)], [-46, 13, 0], [0, 0, 26]),
  ],
  suspension: [
    rod('steel', 2.6, 30, 'x', [0, 92, 0]),
    pipe('teal', 1.7, [0, 90, 0], [0, 76, 0]),
    ...[-1, 1].flatMap((side): Piece[] => [
      pipe('teal', 1.5, [0, 76, 0], [side * 20, 22, 0]),
      pipe('pale', 1.1, [side * 20, 22, 0], [side * 20 - 8, 6, 0]),
      pipe('pale', 1.1, [side * 20, 22, 0], [side * 20 + 8, 6, 0]),
      rod('lime', 2.5, 18, 'x', [side * 20, 6, 0]),
    ]),
  ],
  calfmachine: [
    box('steel', [92, 6, 8], [4, 3, 0]),
    box('steel', [7, 40, 7], [-28, 22, 0]),
    box('teal', [34, 8, 32], [-28, 45, 0]),
    box('steel', [7, 78, 7], [42, 40, 0]),
    pipe('steel', 3, [42, 74, 0], [10, 70, 0]),
    rod('lime', 7, 40, 'z', [10, 68, 0]),
    box('iron', [18, 10, 36], [16, 9, 0]),
    { kind: 'rod', colour: 'iron', radius: 15, length: 4, axis: 'z', at: [42, 70, 12] },
    { kind: 'rod', colour: 'iron', radius: 15, length: 4, axis: 'z', at: [42, 70, -12] },
  ],
  legpress: [
    box('steel', [130, 6, 8], [0, 3, 22]),
    box('steel', [130, 6, 8], [0, 3, -22]),
    group([box('teal', [56, 9, 36], [0, 0, 0])], [-52, 34, 0], [0, 0, -48]),
    box('teal', [34, 9, 36], [-24, 16, 0]),
    pipe('steel', 3, [-6, 8, 24], [62, 88, 24]),
    pipe('steel', 3, [-6, 8, -24], [62, 88, -24]),
    pipe('steel', 3, [62, 88, 24], [62, 4, 24]),
    pipe('steel', 3, [62, 88, -24], [62, 4, -24]),
    group([box('lime', [6, 44, 52], [0, 0, 0])], [28, 60, 0], [0, 0, -42]),
    ...[-1, 1].map(
      (side): Piece => ({
        kind: 'rod',
        colour: 'iron',
        radius: 17,
        length: 5,
        axis: 'z',
        at: [44, 68, side * 34],
      }),
    ),
  ],
};
