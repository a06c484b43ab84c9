// Plates, bowls and pans: a profile turned round, or round a rounded rectangle.
import {
  box,
  clamp,
  hex,
  type Mesh,
  merge,
  mix,
  noise,
  type RGB,
  sculpt,
  sheet,
  strand,
  type V3,
} from './geometry';

/**
 * Measurements share the mesh's units, with the underside of the vessel at height 0. radius and
 * inner are given before the stretch, so a point on the wall along x lies at inner(z) * shape[0].
 */
export type Vessel = {
  mesh: Mesh;
  floor: number; // height of the inside bottom
  /**
   * Chosen by hand for each vessel, not derived from the profile. The bowl's 6.9 matches its wall
   * at a height of about 3.15, far above the floor.
   */
  radius: number; // usable inside radius
  shape: [number, number]; // stretch in x and y
  inner: (z: number) => number; // inside radius at a height
  /**
   * Kept apart from mesh, and used for more than handles: the tart tin puts its wrap here and the
   * tray its paper.
   */
  extra?: Mesh; // a handle
  /**
   * Set by hand next to the exponent given to made, which shapes the mesh but leaves no trace in
   * the result.
   */
  square?: boolean;
};

/** Profile points run from the outer foot over the rim to the inside centre: [radius, height]. */
function turn(
  profile: [number, number][],
  color: RGB,
  rim: RGB,
  look: string,
  square = 0,
  shape: [number, number] = [1, 1],
): Mesh {
  // Holds six samples for each stretch between two profile points, plus the last point: the
  // plate's 10 points become 55. At both ends the missing neighbour is replaced by the end point
  // itself.
  const fine: [number, number][] = [];
  for (let i = 0; i < profile.length - 1; i++)
    for (let k = 0; k < 6; k++) {
      // Catmull-Rom keeps corners soft
      const p = [
          profile[Math.max(0, i - 1)],
          profile[i],
          profile[i + 1],
          profile[Math.min(profile.length - 1, i + 2)],
        ],
        t = k / 6;
      fine.push(
        [0, 1].map(
          (c) =>
            0.5 *
            (2 * p[1][c] +
              (p[2][c] - p[0][c]) * t +
              (2 * p[0][c] - 5 * p[1][c] + 4 * p[2][c] - p[3][c]) * t * t +
              (3 * p[1][c] - p[0][c] - 3 * p[2][c] + p[3][c]) * t ** 3),
        ) as [number, number],
      );
    }
  // The loop stops at t = 5/6 of the last stretch, so without this the surface would end short of
  // the centre and leave a hole.
  fine.push(profile[profile.length - 1]);
  // Taken from the smoothed points because the curve can rise a little above the highest profile
  // point. The rim colour begins 0.16 below this height, with noise making its edge uneven.
  const top = Math.max(...fine.map((p) => p[1]));
  return sheet(
    120,
    fine.length - 1,
    (u, v) => {
      // Rounding picks an existing sample, so smoothing happens only in the loop above.
      const [r, z] = fine[Math.round(v * (fine.length - 1))],
        a = u * 2 * Math.PI,
        c = Math.cos(a),
        s = Math.sin(a);
      // Superellipse with exponent 2 + square. With square 0 the divisor is 1 and the outline is a
      // circle. With square 5 the exponent is 7: at 45 degrees the divisor is about 0.78, which
      // pushes the corner out to 1.28 r, while the points on the axes stay at r.
      const k =
        r / (Math.abs(c) ** (2 + square) + Math.abs(s) ** (2 + square)) ** (1 / (2 + square));
      return [k * c * shape[0], k * s * shape[1], z];
    },
    (u, v, p) => mix(color, rim, clamp((p[2] - top + 0.16) * 12 + 0.3 * noise(u * 40, v))),
    look,
  );
}
/**
 * Walks the straight lines between the profile points, not the smoothed curve, so results can
 * differ slightly from the mesh. For the plate, z = 0.9 falls between [9.3, 1.15] and [8.3, 0.65],
 * halfway, and gives 8.8.
 */
const inside = (profile: [number, number][]) => (z: number) => {
  // Starts at the first of the highest points; from there heights may stay level or fall, but must
  // not rise again, or the search below would stop at the wrong stretch.
  const wall = profile.slice(
    profile.findIndex((p) => p[1] === Math.max(...profile.map((q) => q[1]))),
  ); // rim to centre, going down
  // A height above the rim is clamped to the rim's radius. The || 1 covers two points of equal
  // height, such as the lip of the glass at 11.2, where 0 / 0 would give NaN.
  for (let i = 0; i < wall.length - 1; i++)
    if (wall[i + 1][1] <= z)
      return (
        wall[i][0] +
        (wall[i + 1][0] - wall[i][0]) * clamp((wall[i][1] - z) / (wall[i][1] - wall[i + 1][1] || 1))
      );
  // Reached when z is below the inside bottom. At the bottom itself the result depends on its
  // form: the flat plate gives 7 at 0.55, but the small bowl slopes to its centre and gives 0 at
  // 0.6.
  return 0;
};
/**
 * The last profile point has to be the inside centre, because its height becomes the floor.
 */
const made = (
  profile: [number, number][],
  radius: number,
  color: string,
  rim: string,
  look = 'glaze',
  square = 0,
  shape: [number, number] = [1, 1],
): Vessel => ({
  mesh: turn(profile, hex(color), hex(rim), look, square, shape),
  floor: profile[profile.length - 1][1],
  radius,
  shape,
  inner: inside(profile),
});

/** The same vessel in another size. */
function sized(v: Vessel, k: number): Vessel {
  // Builds new vertices and leaves the given mesh as it was; its other fields are shared with the
  // copy.
  const scale = (m: Mesh): Mesh => ({ ...m, verts: m.verts.map((c) => c * k) });
  return {
    ...v,
    mesh: scale(v.mesh),
    floor: v.floor * k,
    radius: v.radius * k,
    // The height is converted to the old size before the lookup and the radius back afterwards.
    // For the pan at 0.86, a height of 1.72 is looked up as 2. shape is a ratio and needs no
    // scaling.
    inner: (z) => v.inner(z / k) * k,
    extra: v.extra && scale(v.extra),
  };
}

/**
 * satisfies checks each entry against the common signature while the object keeps its exact keys.
 * Entries that don't use the given colours still accept them, or leave the parameter out.
 */
export const vessels = {
  plate: (color: string, rim: string) =>
    made(
      [
        [0, 0],
        [6.6, 0],
        [7.4, 0.3],
        [10.7, 1.5],
        [11, 1.75],
        [10.75, 1.9],
        [9.3, 1.15],
        [8.3, 0.65],
        [7, 0.55],
        [0, 0.55],
      ],
      8.6,
      color,
      rim,
    ),
  saucer: (color: string, rim: string) =>
    made(
      [
        [0, 0],
        [4.8, 0],
        [5.4, 0.3],
        [7.9, 1.3],
        [8.2, 1.55],
        [7.95, 1.7],
        [6.6, 1],
        [5.9, 0.6],
        [5, 0.5],
        [0, 0.5],
      ],
      6,
      color,
      rim,
    ),
  bowl: (color: string, rim: string) =>
    made(
      [
        [0.0, 0.0],
        [3.7, 0.0],
        [3.96, 0.52],
        [6.69, 1.89],
        [8.18, 4.47],
        [8.4, 5.16],
        [8.18, 5.29],
        [7.92, 4.82],
        [6.34, 2.24],
        [4.05, 0.95],
        [0.0, 0.69],
      ],
      6.9,
      color,
      rim,
    ),
  deepPlate: (color: string, rim: string) =>
    made(
      [
        [0.0, 0.0],
        [5.1, 0.0],
        [5.64, 0.47],
        [8.01, 2.38],
        [9.65, 2.94],
        [9.83, 3.13],
        [9.55, 3.23],
        [7.83, 2.66],
        [6.37, 1.14],
        [5.0, 0.76],
        [0.0, 0.71],
      ],
      7.5,
      color,
      rim,
    ),
  // Exponent 7 and the stretch of 1.3 by 0.95 make a rounded rectangle, longer in x.
  ovenDish: (color: string, rim: string) => {
    const v = made(
      [
        [0, 0],
        [8.2, 0],
        [8.7, 0.5],
        [9.2, 4.2],
        [9.7, 4.5],
        [9.6, 4.75],
        [9, 4.6],
        [8.6, 4],
        [8.1, 0.9],
        [7.6, 0.6],
        [0, 0.6],
      ],
      7.9,
      color,
      rim,
      'glaze',
      5,
      [1.3, 0.95],
    );
    // Half a ring in final coordinates, untouched by shape: it leaves the wall at x = 12, y = -3,
    // reaches x = 14 and returns at y = 3. The wall there is about 9.2 * 1.3 = 11.96, so a change
    // of profile or stretch means moving the ears too. s = -1 mirrors it.
    const ear = (s: number) =>
      strand(
        Array.from({ length: 17 }, (_, i) => {
          const a = (i / 16 - 0.5) * Math.PI;
          return [s * (12 + Math.cos(a) * 2), Math.sin(a) * 3, 4.1] as V3;
        }),
        () => 0.55,
        () => hex(color),
        'glaze',
      );
    return { ...v, square: true, mesh: merge([v.mesh, ear(1), ear(-1)]) };
  },
  pan: (color: string, rim: string) => {
    const v = made(
      [
        [0, 0],
        [8.2, 0],
        [9, 0.5],
        [11, 3.4],
        [11.2, 3.6],
        [10.9, 3.7],
        [8.6, 0.8],
        [7.8, 0.45],
        [0, 0.4],
      ],
      8.6,
      color,
      rim,
      'iron',
    );
    // Modelled lying along x around the origin, then moved into place by the loop below.
    const grip = sculpt(
      [6, 1.1, 0.7],
      60,
      (x, y, z) => box(x, y, z - 0.02 * x, 5.8, 0.95 - 0.05 * x * 0.5, 0.5, 0.45),
      () => hex('#9a6234'),
      'wood',
    );
    // Vertices are a flat list of x, y, z. Each is shifted outwards first and turned afterwards by
    // about 35 degrees around the pan's centre; in the other order the handle would no longer
    // point away from the middle.
    for (let i = 0; i < grip.verts.length; i += 3) {
      // handle points away to the right
      const x = grip.verts[i] + 16.4,
        y = grip.verts[i + 1];
      grip.verts[i] = x * 0.82 - y * 0.57;
      grip.verts[i + 1] = x * 0.57 + y * 0.82;
      grip.verts[i + 2] += 3.6;
    }
    // Scaling comes last, so the 16.4 and 3.6 above are in the pan's unscaled units and the handle
    // stays attached.
    return sized({ ...v, extra: grip }, 0.86);
  },
  // A solid slab without a profile, so it is put together without made. The floor is its upper
  // face: a box centred at 0.7 and reaching 0.7 up gives 1.4.
  board: (color: string) => ({
    mesh: sculpt(
      [12.6, 8.4, 1.6],
      160,
      (x, y, z) => box(x, y, z - 0.7, 12.2, 8, 0.7, 0.35),
      (x, y) => {
        // Noise that changes slowly along x and quickly along y draws out into streaks, the grain.
        const grain = noise(x * 0.12, y * 1.6) + 0.6 * noise(x * 0.3, y * 5);
        return mix(hex(color), hex('#8f5426'), clamp(0.32 + 0.34 * grain));
      },
      'wood',
    ),
    floor: 1.4,
    radius: 9,
    shape: [1.2, 0.8] as [number, number],
    // There is no wall to follow, so the height doesn't matter.
    inner: () => 9,
  }),
  glass: (_body: string, _rim: string) =>
    made(
      [
        [0, 0],
        [2.6, 0],
        [3, 0.3],
        [3.75, 10.8],
        [3.85, 11.2],
        [3.65, 11.2],
        [3.4, 7],
        [2.8, 0.9],
        [2.3, 0.7],
        [0, 0.7],
      ],
      3.2,
      '#ffffff',
      '#ffffff',
      'glass',
    ),
  /** A cup with an ear, on its saucer. */
  cup: (color: string, rim: string) => {
    const cup = made(
      [
        [0, 1],
        [2.3, 1],
        [2.8, 1.2],
        [4.1, 3.2],
        [4.5, 6.4],
        [4.6, 6.9],
        [4.4, 6.9],
        [4.2, 6.2],
        [3.8, 3.4],
        [2.5, 1.6],
        [0, 1.5],
      ],
      3.8,
      color,
      rim,
    );
    const saucer = made(
      [
        [0, 0],
        [3.6, 0],
        [4.2, 0.3],
        [7.3, 1.3],
        [7.6, 1.55],
        [7.35, 1.65],
        [4.4, 0.8],
        [0, 0.7],
      ],
      6,
      color,
      rim,
    );
    const ear = strand(
      Array.from({ length: 21 }, (_, i) => {
        const a = (i / 20 - 0.5) * Math.PI;
        return [4 + Math.cos(a) * 2.3, 0, 4.3 + Math.sin(a) * 1.7] as V3;
      }),
      () => 0.42,
      () => hex(color),
      'glaze',
    );
    // Spreading the cup first keeps its floor of 1.5, its radius and its inner; the saucer and the
    // ear add only to the mesh.
    return { ...cup, mesh: merge([cup.mesh, saucer.mesh, ear]) };
  },
  /** A small oval dish for one. */
  gratin: (color: string, rim: string) => {
    const v = made(
      [
        [0, 0],
        [6.6, 0],
        [7.2, 0.4],
        [8.3, 3.1],
        [8.8, 3.4],
        [8.7, 3.65],
        [8.1, 3.5],
        [7.6, 2.9],
        [6.7, 0.8],
        [6.2, 0.55],
        [0, 0.55],
      ],
      6.9,
      color,
      rim,
      'glaze',
      0,
      [1.25, 0.95],
    );
    // The ends sit at x = 10.1, less than the 8.3 * 1.25 = 10.4 of the wall on the axis, because
    // the oval has already curved back at y = 2.4.
    const ear = (s: number) =>
      strand(
        Array.from({ length: 17 }, (_, i) => {
          const a = (i / 16 - 0.5) * Math.PI;
          return [s * (10.1 + Math.cos(a) * 1.9), Math.sin(a) * 2.4, 3.1] as V3;
        }),
        () => 0.45,
        () => hex(color),
        'glaze',
      );
    return { ...v, mesh: merge([v.mesh, ear(1), ear(-1)]) };
  },
  /** A tart tin, lined with overlapping wraps whose edge turned brown. */
  tartTin: (_color: string, _rim: string) => {
    const v = made(
      [
        [0, 0],
        [8.6, 0],
        [8.9, 0.3],
        [9.6, 3],
        [9.9, 3.1],
        [9.7, 3.25],
        [9.35, 2.9],
        [8.7, 0.6],
        [8.3, 0.35],
        [0, 0.35],
      ],
      8.4,
      '#8d8f90',
      '#a9aaa8',
      'steel',
    );
    // Presses 40 flutes into the tin by moving each vertex along its radius, by up to 1.2 percent.
    // clamp(z) fades this out towards height 0, so the foot stays round. inner still describes the
    // tin without flutes.
    for (let i = 0; i < v.mesh.verts.length; i += 3) {
      const [x, y, z] = v.mesh.verts.slice(i, i + 3) as V3,
        k = 1 + 0.012 * Math.cos(Math.atan2(y, x) * 40) * clamp(z);
      v.mesh.verts[i] = x * k;
      v.mesh.verts[i + 1] = y * k;
    }
    const wrap = sheet(
      240,
      16,
      (u, q) => {
        // Each term has to meet itself where the sheet closes. sin(a * 2.5) is 0 at both ends and
        // its absolute value makes five arcs, sin(a * 17) has whole waves, and the noise is read
        // on a circle. The top lies at 3.5 to 3.95 before noise, above the tin's rim at 3.25.
        const a = u * 2 * Math.PI,
          top =
            3.5 +
            0.45 * Math.abs(Math.sin(a * 2.5)) +
            0.12 * noise(Math.cos(a) * 5, Math.sin(a) * 5),
          z = 0.5 + (top - 0.5) * q,
          r = 8.35 + 0.24 * z + 0.07 * Math.sin(a * 17) * q + 0.25 * q ** 4;
        return [Math.cos(a) * r, Math.sin(a) * r, z];
      },
      (u, q) =>
        mix(
          hex('#efcf94'),
          hex('#94501f'),
          clamp(q ** 5 + 0.5 * noise(Math.cos(u * 6.283) * 9, Math.sin(u * 6.283) * 9) * q),
        ),
      'dough',
    );
    // The wrap is a wall from height 0.5 upwards, so floor and inner remain those of the tin.
    return { ...v, extra: wrap };
  },
  /** An enamelled stewing pot. */
  pot: (color: string, rim: string) => {
    const v = made(
      [
        [0, 0],
        [7.2, 0],
        [8, 0.6],
        [8.5, 5.6],
        [8.8, 5.9],
        [8.6, 6.1],
        [8.1, 5.7],
        [7.6, 1.1],
        [6.9, 0.6],
        [0, 0.6],
      ],
      7.4,
      color,
      rim,
    );
    const ear = (s: number) =>
      strand(
        Array.from({ length: 17 }, (_, i) => {
          const a = (i / 16 - 0.5) * Math.PI;
          return [s * (8.3 + Math.cos(a) * 1.9), Math.sin(a) * 2.6, 4.9] as V3;
        }),
        () => 0.5,
        () => hex(color),
        'glaze',
      );
    return { ...v, mesh: merge([v.mesh, ear(1), ear(-1)]) };
  },
  /** A baking tray with paper. */
  tray: (_color: string, _rim: string) => {
    const v = made(
      [
        [0, 0],
        [8.6, 0],
        [9, 0.3],
        [9.6, 1.7],
        [9.9, 1.8],
        [9.8, 1.95],
        [9.2, 1.75],
        [8.7, 0.6],
        [8.2, 0.35],
        [0, 0.35],
      ],
      8.3,
      '#5b5f63',
      '#84898d',
      'iron',
      6,
      [1.28, 0.95],
    );
    const paper = sheet(
      60,
      40,
      (u, w) => {
        // e is 0 in the middle and 1 at the border. Past 0.93 the paper bends up, by 1.3 * 0.07 *
        // 6 = 0.55 at the very edge.
        const x = (u - 0.5) * 21.6,
          y = (w - 0.5) * 15.8,
          e = Math.max(Math.abs(u - 0.5), Math.abs(w - 0.5)) * 2;
        return [
          x,
          y,
          0.42 + 0.07 * (1 + noise(x * 0.5, y * 0.5)) + 1.3 * Math.max(0, e - 0.93) * 6,
        ];
      },
      () => hex('#f4e6cc'),
      'cloth',
    );
    // The floor is raised from the metal's 0.35 to about the height of the paper, and has to be
    // set before scaling: it ends as 0.45.
    return sized({ ...v, square: true, extra: paper, floor: 0.5 }, 0.9);
  },
  /** A dip in a small bowl, with what goes in it around. */
  dipPlate: (color: string, rim: string) => {
    // The two colours are swapped here, so the plate contrasts with the bowl standing on it.
    const plate = made(
      [
        [0, 0],
        [6.6, 0],
        [7.4, 0.3],
        [10.7, 1.5],
        [11, 1.75],
        [10.75, 1.9],
        [9.3, 1.15],
        [8.3, 0.65],
        [7, 0.55],
        [0, 0.55],
      ],
      8.6,
      rim,
      color,
    );
    const cup = made(
      [
        [0, 0.5],
        [2.4, 0.5],
        [2.7, 0.8],
        [4.1, 3.2],
        [4.3, 3.5],
        [4.15, 3.6],
        [3.9, 3.3],
        [2.7, 1.3],
        [2.2, 1],
        [0, 1],
      ],
      3.9,
      color,
      rim,
    );
    // floor and inner describe the small bowl, while radius and shape remain the plate's.
    return { ...plate, mesh: merge([plate.mesh, cup.mesh]), floor: 1, inner: cup.inner };
  },
  /** For ice: on a foot, and frosted from the freezer. */
  coupe: (_body: string, _rim: string) =>
    made(
      [
        [0, 0],
        [2.9, 0],
        [2.9, 0.7],
        [0.7, 1.25],
        [0.5, 3.2],
        [1.2, 3.9],
        [3.3, 4.7],
        [4.5, 6],
        [4.8, 6.9],
        [4.6, 6.9],
        [4.3, 6],
        [3.1, 4.9],
        [1.2, 4.25],
        [0, 4.15],
      ],
      4.4,
      '#bcd4dc',
      '#e6f0f2',
      'drink',
    ),
  // The neck is narrower than the body: inner gives 3.35 at 7.3 but 3.6 at 6.2. The radius of 3.3
  // stays below both.
  jar: (_body: string, _rim: string) =>
    made(
      [
        [0, 0],
        [3.3, 0],
        [3.8, 0.4],
        [3.9, 6.4],
        [3.6, 7.2],
        [3.75, 7.9],
        [3.55, 8],
        [3.35, 7.3],
        [3.6, 6.2],
        [3.55, 0.9],
        [3, 0.6],
        [0, 0.6],
      ],
      3.3,
      '#ffffff',
      '#ffffff',
      'glass',
    ),
  smallBowl: (color: string, rim: string) =>
    made(
      [
        [0, 0],
        [3.2, 0],
        [3.5, 0.4],
        [5.6, 1.9],
        [6.6, 4],
        [6.8, 4.5],
        [6.6, 4.6],
        [6.35, 4.1],
        [5.2, 2.1],
        [3.4, 0.8],
        [0, 0.6],
      ],
      5.6,
      color,
      rim,
    ),
} satisfies Record<string, (body: string, rim: string) => Vessel>;
