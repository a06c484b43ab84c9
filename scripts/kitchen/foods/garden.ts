import {
  box,
  capsule,
  clamp,
  cut,
  disc,
  ellipsoid,
  hex,
  join,
  merge,
  mix,
  noise,
  type Random,
  type RGB,
  sculpt,
  smooth,
  sphere,
  strand,
  type V3,
} from '../geometry';
import {
  ball,
  bean,
  cube,
  leaf,
  lump,
  P,
  type Piece,
  ribbon,
  roast,
  segment,
  shred,
  slice,
  spots,
  stick,
  tomatoFace,
  two,
} from './kit';

/** A floret of broccoli or cauliflower. */
const floret = (low: string, high: string, stalk: string, browned: number) => (r: Random) => {
  const buds = Array.from({ length: 17 }, (_, i) => {
    const h = 1 - ((i + 0.5) / 17) * 0.95,
      a = i * 2.4 + r.range(-0.2, 0.2),
      q = Math.sqrt(1 - h * h);
    return [Math.cos(a) * q * 1.35, Math.sin(a) * q * 1.35, h * 0.95 + 0.35, r.range(0.5, 0.66)];
  });
  const arms: V3[] = [0, 1, 2, 3].map((i) => [
      Math.cos(i * 1.6) * 0.9,
      Math.sin(i * 1.6) * 0.9,
      0.5,
    ]),
    s = r.range(0, 99);
  const crown = (x: number, y: number, z: number) =>
    Math.min(...buds.map((b) => sphere(x - b[0], y - b[1], z - b[2], b[3]))) +
    0.11 * noise(x * 6, y * 6, z * 6);
  const stem = (x: number, y: number, z: number) =>
    arms.reduce(
      (d, a) => join(d, capsule(x, y, z, [0, 0, -0.9], a, 0.42, 0.3), 0.2),
      capsule(x, y, z, [0, 0, -1.5], [0, 0, -0.6], 0.5, 0.5),
    );
  const [a, b, c] = [low, high, stalk].map(hex);
  return sculpt(
    [2.3, 2.3, 2.8],
    72,
    (x, y, z) => join(crown(x, y, z), stem(x, y, z), 0.1),
    (x, y, z) => {
      const top = crown(x, y, z) < stem(x, y, z) + 0.03;
      return roast(
        top ? mix(a, b, clamp(0.35 + 0.5 * noise(x * 6, y * 6, z * 6) + 0.35 * (z - 0.8))) : c,
        x + s,
        y,
        z,
        browned * (top ? 1 : 0.5),
      );
    },
  );
};

/** A round vegetable cut in half or quarters along its length, then sliced. */
const halfMoon =
  (R: number, h: number, face: (q: number) => RGB, skin: RGB, browned = 0) =>
  (r: Random) => {
    const s = r.range(0, 99);
    return sculpt(
      [R, R, h + 0.05],
      38,
      (x, y, z) => cut(disc(x, y + R * 0.45, z, R, h, h * 0.5), -(y + R * 0.45), 0.1),
      (x, y, z) => {
        const q = Math.hypot(x, y + R * 0.45) / R;
        return roast(mix(face(q), skin, smooth(0.9, 0.95, q)), x + s, y, z, browned);
      },
      'moist',
    );
  };
/** Half a pepper or courgette, hollowed and filled. */
const boat =
  (
    skin: string,
    rim: string,
    fill: (x: number, y: number, z: number) => RGB,
    a: number,
    b: number,
    c: number,
    grain: number,
  ) =>
  (r: Random) => {
    const s = r.range(0, 99),
      hull = (x: number, y: number, z: number) =>
        ellipsoid(x, y * (1 + 0.03 * x), z, a, b, c) +
        0.06 * Math.cos(Math.atan2(y, x) * 4) * (a < 5.2 ? 1 : 0);
    const open = (x: number, y: number, z: number) =>
      cut(cut(hull(x, y, z), z - 0.35, 0.25), -(hull(x, y, z) + 0.42), 0.2);
    const load = (x: number, y: number, z: number) =>
      Math.max(hull(x, y, 0) + 0.5, z - 0.15 - 0.9 * smooth(-0.3, -2.2, hull(x, y, 0)), -z - 0.6) +
      grain * noise(x * 3.4 + s, y * 3.4, z * 3.4) +
      grain * 0.5 * noise(x * 7 + s, y * 7, z * 7);
    const S = hex(skin),
      R = hex(rim);
    return sculpt(
      [a + 0.25, b + 0.3, c + 0.9],
      110,
      (x, y, z) => Math.min(open(x, y, z), load(x, y, z)),
      (x, y, z) =>
        load(x, y, z) < open(x, y, z)
          ? fill(x + s, y, z)
          : mix(roast(S, x + s, y, z, 0.25), R, smooth(0.12, 0.3, z)),
      'moist',
    );
  };
const wilted = (a: string, b: string, len: number, wide: number) =>
  leaf(len, wide, hex(a), hex(b), 0.9, 0.9);
const moon = (q: number) => mix(hex('#f3eba6'), P.lime, smooth(0.6, 1, q) * 0.7);

export const garden: Record<string, Piece> = {
  tomatoHalf: {
    grams: 9,
    flat: true,
    soft: 0.95,
    make: (r) => {
      // cherry tomato
      const R = r.range(1.25, 1.45);
      return sculpt(
        [R, R, R * 1.15],
        48,
        (x, y, z) => cut(ellipsoid(x, y, z, R, R, R * 1.1), z - 0.25, 0.12),
        (x, y, z) =>
          z > 0.17
            ? mix(
                tomatoFace(Math.hypot(x, y) / R, Math.atan2(y, x)),
                P.tomato,
                smooth(0.86, 0.93, Math.hypot(x, y) / R),
              )
            : P.tomato,
        'wet',
      );
    },
  },
  tomatoWedge: {
    grams: 28,
    soft: 0.9,
    make: () => {
      const R = 2.9,
        wedge = 0.62;
      const side = (x: number, y: number) =>
        Math.max(Math.abs(y) * Math.cos(wedge) - x * Math.sin(wedge), -9);
      return sculpt(
        [R, R, R],
        64,
        (x, y, z) => cut(ellipsoid(x + 1.4, y, z, R, R, R * 0.86), side(x + 1.4, y), 0.15),
        (x, y, z) => {
          const q = Math.hypot(x + 1.4, y, z / 0.86) / R;
          return q > 0.93 ? P.tomato : tomatoFace(q, Math.atan2(z, x + 1.4) * 1.3 + 0.9);
        },
        'wet',
      );
    },
  },
  cucumber: {
    grams: 9,
    flat: true,
    make: slice(
      1.9,
      0.24,
      (q, a) =>
        mix(
          mix(hex('#e4efb4'), P.lime, smooth(0.55, 0.95, q)),
          P.white,
          0.7 * smooth(0.3, 0.7, Math.sin(a * 9)) * smooth(0.25, 0.35, q) * smooth(0.62, 0.5, q),
        ),
      P.deepGreen,
    ),
  },
  zucchini: {
    grams: 12,
    flat: true,
    make: slice(
      1.8,
      0.36,
      (q) => mix(hex('#f3eba6'), P.lime, smooth(0.6, 1, q) * 0.7),
      P.deepGreen,
      0.55,
    ),
  },
  aubergine: {
    grams: 16,
    flat: true,
    make: slice(2.3, 0.42, () => hex('#efd79c'), hex('#3b1638'), 0.85),
  },
  carrotSlice: {
    grams: 5,
    flat: true,
    make: slice(
      1.15,
      0.25,
      (q) => mix(hex('#ffa33c'), P.carrot, smooth(0.35, 0.5, q)),
      hex('#ee6d10'),
    ),
  },
  carrotCube: { grams: 1.6, make: cube(0.5, P.carrot, 0, 0.01) },
  carrotStick: { grams: 3, flat: true, make: stick(2.5, 0.32, P.carrot, P.carrot, 0.2) },
  pepperRed: { grams: 6, flat: true, make: stick(2.3, 0.55, P.red, hex('#f0603a'), 0.6) },
  pepperYellow: { grams: 6, flat: true, make: stick(2.3, 0.55, P.yellow, hex('#ffd95c'), 0.6) },
  potato: {
    grams: 30,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99),
        a = r.range(2, 2.4);
      return sculpt(
        [a + 0.2, 1.9, 1.8],
        42,
        (x, y, z) =>
          cut(ellipsoid(x, y, z, a, 1.65, 1.6) + 0.06 * noise(x + s, y, z), z - 0.35, 0.25),
        (x, y, z) =>
          mix(
            roast(P.potato, x + s, y, z, 0.62),
            mix(hex('#c98a3c'), P.brown, 0.6 * spots(x + s, y, z, 2)),
            z > 0.1 ? smooth(-0.2, -0.08, ellipsoid(x, y, 0, a, 1.65, 9)) : 1,
          ),
      );
    },
  },
  broccoli: { grams: 16, flat: true, soft: 0.85, make: floret('#2f6d16', '#79ad35', '#a9c862', 0) },
  broccoliRoast: {
    grams: 14,
    flat: true,
    soft: 0.85,
    make: floret('#2f6010', '#6f9a2c', '#b2b75a', 0.6),
  },
  cauliflower: {
    grams: 16,
    flat: true,
    soft: 0.85,
    make: floret('#f1ddb0', '#fff6de', '#efe3b4', 0.05),
  },
  cauliflowerRoast: {
    grams: 15,
    flat: true,
    soft: 0.85,
    make: floret('#eecb8a', '#fff0cc', '#ead79a', 0.75),
  },
  cauliflowerCurry: {
    grams: 15,
    flat: true,
    soft: 0.85,
    make: floret('#e0a52a', '#ffd766', '#e8c45a', 0.35),
  },
  pea: {
    grams: 0.5,
    make: ball(0.42, (x, y, z) => mix(hex('#6fb52a'), P.lime, 0.5 * spots(x, y, z, 2)), 0, 'moist'),
  },
  corn: { grams: 0.4, make: bean(0.48, 0.36, P.yellow, hex('#ffda55'), 0) },
  snowPea: {
    grams: 4,
    flat: true,
    make: (r) => {
      const s = r.range(0, 9);
      return sculpt(
        [3, 0.8, 0.5],
        60,
        (x, y, z) =>
          ellipsoid(
            x,
            y + 0.03 * x * x - 0.1,
            z,
            2.9,
            0.68,
            0.2 + 0.1 * Math.max(0, Math.cos(x * 3.4 + s)),
          ),
        (x, y) => mix(hex('#5fa524'), P.lime, 0.4 * spots(x, y, 0, 2)),
        'moist',
      );
    },
  },
  onionRing: {
    grams: 2,
    flat: true,
    soft: 0.8,
    make: (r) => {
      const R = r.range(0.9, 1.7),
        w = r.range(0.8, 1);
      return sculpt(
        [R * 1.27 + 0.2, R * 1.27 + 0.2, 0.25],
        56,
        (x, y, z) => Math.hypot(Math.hypot(x * w, y) - R, z * 0.75) - 0.13,
        (x, y) =>
          mix(hex('#f6dbe6'), hex('#a3336f'), smooth(R - 0.06, R + 0.1, Math.hypot(x * w, y))),
        'moist',
      );
    },
  },
  springOnion: {
    grams: 0.4,
    flat: true,
    make: (r) => {
      const R = r.range(0.34, 0.5);
      return sculpt(
        [0.6, 0.6, 0.25],
        26,
        (x, y, z) => Math.max(Math.abs(Math.hypot(x, y) - R) - 0.09, Math.abs(z) - 0.16),
        (x, y) => mix(hex('#dcecaa'), hex('#5c9e28'), smooth(R - 0.04, R + 0.06, Math.hypot(x, y))),
      );
    },
  },
  lettuce: {
    grams: 5,
    flat: true,
    soft: 0.62,
    make: leaf(6.4, 2.5, hex('#6fae2b'), hex('#cfe08a'), 1.0, 0.55),
  },
  rocket: {
    grams: 2,
    flat: true,
    soft: 0.6,
    make: leaf(5, 1.1, hex('#3f8420'), hex('#a5cb5c'), 0.5, 0.5),
  },
  spinach: {
    grams: 3,
    flat: true,
    soft: 0.6,
    make: leaf(3.6, 1.4, hex('#2f7420'), hex('#7fb04a'), 0.35, 0.4),
  },
  olive: {
    grams: 4,
    make: () =>
      sculpt(
        [1.1, 0.85, 0.85],
        34,
        (x, y, z) => cut(ellipsoid(x, y, z, 1.05, 0.78, 0.78), 0.27 - Math.hypot(y, z), 0.1),
        (x, y, z) => mix(hex('#2a1626'), hex('#5a2f45'), spots(x, y, z, 1.4)),
        'wet',
      ),
  },
  avocado: {
    grams: 14,
    flat: true,
    soft: 0.85,
    make: (r) => {
      const t = 0.3,
        pit = r.range(1.15, 1.4); // one lengthwise slice
      const body = (x: number, y: number) =>
        join(sphere(x + 0.6, y, 0, 2.0), sphere(x - 1.5, y, 0, 1.25), 1.4);
      return sculpt(
        [3, 2.2, t + 0.05],
        60,
        (x, y, z) =>
          cut(
            cut(cut(body(x, y), Math.abs(z) - t, 0.14), pit - Math.hypot(x + 0.6, y - 0.2), 0.14),
            -y - 0.1,
            0.15,
          ),
        (x, y) =>
          mix(
            mix(hex('#f2e68c'), hex('#c5d257'), smooth(-0.75, -0.2, body(x, y))),
            hex('#6f9a2c'),
            smooth(-0.22, -0.02, body(x, y)),
          ),
      );
    },
  },
  chickpea: {
    grams: 1.4,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [0.85, 0.75, 0.75],
        36,
        (x, y, z) =>
          join(ellipsoid(x, y, z, 0.66, 0.62, 0.6), sphere(x - 0.6, y, z - 0.1, 0.14), 0.25) +
          0.07 * smooth(0.1, 0, Math.abs(y)) * smooth(-0.1, 0.5, x),
        (x, y, z) => mix(hex('#f2c677'), hex('#d9973f'), spots(x + s, y, z, 1.6)),
        'smooth',
      );
    },
  },
  lentil: {
    grams: 0.08,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [0.36, 0.36, 0.2],
        12,
        (x, y, z) => ellipsoid(x, y, z, 0.33, 0.33, 0.16),
        () => mix(hex('#f08a2a'), hex('#b9571a'), spots(s, 0, 0, 1)),
        'moist',
      );
    },
  },
  kidneyBean: { grams: 1.5, make: bean(0.85, 0.45, hex('#7a1a1c'), hex('#a02c2a')) },
  basil: {
    grams: 0.5,
    flat: true,
    soft: 0.7,
    make: leaf(2.7, 0.95, hex('#3c8a1e'), hex('#6fae3c'), 0.1, 0.55),
  },
  parsley: {
    grams: 0.15,
    flat: true,
    make: (r) =>
      merge(
        [-0.9, 0, 0.9].map((a) => {
          const m = leaf(1.05, 0.34, hex('#3a8a22'), hex('#66a83a'), 0.12, 0.4)(r);
          for (let i = 0; i < m.verts.length; i += 3) {
            const x = m.verts[i],
              y = m.verts[i + 1] + 0.5;
            m.verts[i] = x * Math.cos(a) + y * Math.sin(a);
            m.verts[i + 1] = y * Math.cos(a) - x * Math.sin(a);
          }
          return m;
        }),
      ),
  },
  rosemary: {
    grams: 0.8,
    flat: true,
    soft: 0.7,
    make: (r) =>
      merge([
        strand(
          [
            [-2, 0, 0],
            [-0.6, 0.1, 0.05],
            [0.8, 0, 0.1],
            [2, 0.2, 0.1],
          ],
          () => 0.07,
          () => hex('#7a6a3a'),
        ),
        ...Array.from({ length: 34 }, (_, i) => {
          const x = -1.8 + i * 0.115,
            a = i * 2.4,
            l = r.range(0.6, 0.85),
            q: V3 = [x + l * 0.6, Math.cos(a) * l * 0.8, 0.1 + Math.abs(Math.sin(a)) * l * 0.5];
          return strand(
            [[x, 0, 0.06], [(x + q[0]) / 2, q[1] * 0.5, q[2] * 0.6], q],
            (t) => 0.065 * (1 - t * 0.7),
            () => mix(hex('#3f6b3a'), hex('#86a36a'), r() * 0.6),
          );
        }),
      ]),
  },
  dill: {
    grams: 0.4,
    flat: true,
    make: (r) =>
      merge(
        Array.from({ length: 40 }, (_, i) => {
          const x = (i >> 1) * 0.1 - 0.9,
            s = i % 2 ? 1 : -1,
            l = r.range(0.25, 0.95);
          return strand(
            [
              [x, 0, 0.05],
              [x + 0.25, s * l * 0.6, 0.12],
              [x + 0.5, s * l, 0.08 + r() * 0.1],
            ],
            () => 0.028,
            () => hex('#4a8f2c'),
          );
        }).concat(
          strand(
            [
              [-1.4, 0, 0],
              [0, 0.05, 0.08],
              [1.1, 0, 0.1],
            ],
            () => 0.05,
            () => hex('#5f9f38'),
          ),
        ),
      ),
  },

  greenBean: {
    grams: 4,
    flat: true,
    make: (r) => {
      const b = r.range(0.1, 0.5),
        s = r.range(0, 9),
        l = r.range(2.3, 3.1);
      const mid = (x: number) => b * (x / l) ** 2;
      return sculpt(
        [l + 0.4, b + 0.5, 0.45],
        60,
        (x, y, z) =>
          capsule(x, y - mid(x) + b / 2, z, [-l, 0, 0], [l, 0, 0], 0.33) +
          0.02 * Math.cos(x * 5 + s),
        two('#3f8a1e', '#6cae35', 2),
        'moist',
      );
    },
  },
  greenBeanCut: {
    grams: 2.4,
    flat: true,
    make: (r) =>
      sculpt(
        [1.8, 0.5, 0.5],
        40,
        (x, y, z) => box(x, y, z, r.range(1.5, 1.5), 0.33, 0.33, 0.3),
        (x, y, z) =>
          mix(two('#3f8a1e', '#6cae35', 2)(x, y, z), P.paleGreen, smooth(1.38, 1.46, Math.abs(x))),
        'moist',
      ),
  },
  kale: {
    grams: 4,
    flat: true,
    soft: 0.6,
    make: leaf(4, 1.5, hex('#2f6b2a'), hex('#8fb56a'), 1.5, 0.5),
  },
  kaleSoft: { grams: 6, flat: true, soft: 0.6, make: wilted('#28581c', '#5e8c3a', 3, 1.1) },
  kaleChip: {
    grams: 1.6,
    flat: true,
    soft: 0.7,
    make: leaf(4.2, 1.7, hex('#3d6a24'), hex('#8a9a4a'), 1.7, 0.6),
  },
  spinachSoft: { grams: 8, flat: true, soft: 0.6, make: wilted('#1f5c17', '#4f8a2c', 2.9, 1.1) },
  mushroom: {
    grams: 5,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99),
        t = 0.24;
      const shape = (x: number, y: number) =>
        join(
          cut(ellipsoid(x, y - 0.2, 0, 1.7, 1.25, 9), -(y + 0.1), 0.2),
          box(x, y + 0.7, 0, 0.42, 0.9, 9, 0.15),
          0.2,
        );
      return sculpt(
        [1.8, 1.75, t + 0.05],
        46,
        (x, y, z) => cut(shape(x, y), Math.abs(z) - t, 0.12),
        (x, y, z) =>
          roast(
            mix(
              mix(
                hex('#f2dfbd'),
                hex('#b98a5a'),
                smooth(0.3, 0.05, Math.abs(y + 0.02)) * smooth(0.4, 0.6, Math.abs(x)) * 0.9,
              ),
              hex('#9a6a3a'),
              smooth(-0.2, -0.04, shape(x, y)),
            ),
            x + s,
            y,
            z,
            0.5,
          ),
        'moist',
      );
    },
  },
  mushroomRaw: {
    grams: 5,
    flat: true,
    make: (r) =>
      sculpt(
        [1.8, 1.75, 0.3],
        46,
        (x, y, z) =>
          cut(
            join(
              cut(ellipsoid(x, y - 0.2, 0, 1.7, 1.25, 9), -(y + 0.1), 0.2),
              box(x, y + 0.7, 0, 0.42, 0.9, 9, 0.15),
              0.2,
            ),
            Math.abs(z) - r.range(0.2, 0.2),
            0.1,
          ),
        two('#fff4e0', '#ecd6b4'),
      ),
  },
  potatoBoiled: {
    grams: 26,
    make: lump(1.75, 1.5, 1.35, 0.1, two('#f9dc83', '#f3cf68'), 'smooth', 48),
  },
  potatoCube: { grams: 9, make: cube(0.95, hex('#fbd278'), 0.7, 0.03) },
  potatoSlice: {
    grams: 9,
    flat: true,
    make: slice(1.9, 0.25, () => hex('#fbd88a'), hex('#e0a54f'), 0.65),
  },
  sweetPotatoCube: { grams: 10, make: cube(1.0, hex('#f58a2c'), 0.5, 0.03) },
  sweetPotatoSlice: {
    grams: 10,
    flat: true,
    make: slice(1.9, 0.3, () => hex('#f7953a'), hex('#a94f2c'), 0.5),
  },
  sweetPotatoWedge: {
    grams: 18,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [3.2, 1.2, 1.2],
        60,
        (x, y, z) =>
          cut(
            cut(ellipsoid(x, y, z - 0.5, 3.1, 1.5, 1.5), z - 0.35 - y * 0.5, 0.12),
            z - 0.35 + y * 0.5,
            0.12,
          ),
        (x, y, z) =>
          mix(
            roast(hex('#f8943a'), x + s, y, z, 0.55),
            hex('#a5532e'),
            smooth(-0.15, -0.03, ellipsoid(x, y, z - 0.5, 3.1, 1.5, 1.5)) * 0.8,
          ),
      );
    },
  },
  pumpkinCube: { grams: 10, make: cube(1.0, hex('#ffa01f'), 0.45, 0.03) },
  tomatoCube: {
    grams: 5,
    soft: 0.9,
    make: lump(0.95, 0.85, 0.75, 0.1, two('#d32c10', '#f0603a'), 'wet'),
  },
  tomatoSlice: { grams: 18, flat: true, make: slice(2.9, 0.25, tomatoFace, P.tomato) },
  tomatoRoast: {
    grams: 24,
    soft: 0.9,
    make: segment(
      2.6,
      0.62,
      (x, y, z) => roast(hex('#d4300f'), x, y, z, 0.4),
      (q, a) => tomatoFace(q, a * 1.3 + 0.9),
      0,
      'wet',
    ),
  },
  cucumberHalf: {
    grams: 5,
    flat: true,
    make: halfMoon(1.9, 0.2, (q) => mix(hex('#e9f2bd'), P.lime, smooth(0.6, 0.95, q)), P.deepGreen),
  },
  cucumberCube: {
    grams: 3,
    make: (r) => {
      const a = r.range(0.62, 0.78);
      return sculpt(
        [a + 0.05, a + 0.05, a + 0.05],
        24,
        (x, y, z) => box(x, y, z, a, a * 0.9, a * 0.9, 0.12),
        (x, _, z) => mix(hex('#dfedaa'), P.deepGreen, smooth(a * 0.7, a * 0.85, z + 0.02 * x)),
        'moist',
      );
    },
  },
  cucumberStick: {
    grams: 7,
    flat: true,
    make: stick(3.2, 0.55, hex('#2c6b1c'), hex('#dcebaa'), 0.05),
  },
  cucumberRibbon: {
    grams: 3,
    flat: true,
    soft: 0.7,
    make: ribbon(6, 0.9, 0.5, 1.4, (u) =>
      mix(hex('#e6f0b8'), P.deepGreen, smooth(0.75, 0.95, Math.abs(u * 2 - 1))),
    ),
  },
  zucchiniHalf: { grams: 7, flat: true, make: halfMoon(1.9, 0.32, moon, P.deepGreen, 0.45) },
  zucchiniCube: {
    grams: 5,
    make: (r) => {
      const s = r.range(0, 99),
        a = 0.8;
      return sculpt(
        [a + 0.05, a + 0.05, a + 0.05],
        26,
        (x, y, z) => box(x, y, z, a, a * 0.9, a * 0.85, 0.2),
        (x, y, z) =>
          roast(mix(hex('#eee89a'), P.deepGreen, smooth(a * 0.6, a * 0.78, z)), x + s, y, z, 0.4),
        'moist',
      );
    },
  },
  zucchiniRibbon: {
    grams: 4,
    flat: true,
    soft: 0.7,
    make: ribbon(6.5, 0.95, 0.6, 1.5, (u) =>
      mix(hex('#eef0b0'), hex('#3d7a20'), smooth(0.72, 0.95, Math.abs(u * 2 - 1))),
    ),
  },
  carrotStickBig: {
    grams: 8,
    flat: true,
    make: stick(3.3, 0.5, hex('#f9801c'), hex('#ffa23f'), 0.05),
  },
  carrotRoast: {
    grams: 8,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [2.4, 0.85, 0.85],
        46,
        (x, y, z) => capsule(x, y, z, [-1.7, 0, 0], [1.7, 0, 0], 0.75, 0.5),
        (x, y, z) => roast(P.carrot, x + s, y, z, 0.35),
        'moist',
      );
    },
  },
  carrotGrated: { grams: 0.6, flat: true, make: shred(2.6, 0.11, '#fb8a22', '#ffab4a') },
  beetGrated: { grams: 0.6, flat: true, make: shred(2.6, 0.11, '#8a1c4a', '#b02c62') },
  pepperGreen: {
    grams: 6,
    flat: true,
    make: stick(2.3, 0.55, hex('#3d8a1c'), hex('#8fc050'), 0.6),
  },
  pepperOrange: {
    grams: 6,
    flat: true,
    make: stick(2.3, 0.55, hex('#fb7d0e'), hex('#ffad4a'), 0.6),
  },
  pepperCube: { grams: 3, flat: true, make: stick(0.85, 0.75, P.red, hex('#f0603a'), 0.12) },
  pepperCubeYellow: {
    grams: 3,
    flat: true,
    make: stick(0.85, 0.75, P.yellow, hex('#ffd95c'), 0.12),
  },
  pepperStickBig: { grams: 8, flat: true, make: stick(3.2, 0.6, P.red, hex('#f0603a'), 0.5) },
  pepperRoast: {
    grams: 8,
    flat: true,
    soft: 0.8,
    make: ribbon(
      4.4,
      0.7,
      0.3,
      0.8,
      (u, v, s) => mix(hex('#b3160a'), hex('#e04a22'), spots(u * 3 + s, v * 5, 0, 1)),
      'wet',
    ),
  },
  onionSoft: {
    grams: 2,
    flat: true,
    soft: 0.7,
    make: shred(3.6, 0.2, '#e9b565', '#b9772c', 1.6, 'wet'),
  },
  onionRaw: {
    grams: 1.2,
    flat: true,
    soft: 0.7,
    make: (r) => {
      const R = r.range(1, 1.7),
        a0 = r() * 6,
        l = r.range(1.4, 2.4);
      return strand(
        Array.from(
          { length: 14 },
          (_, i): V3 => [Math.cos(a0 + (i / 13) * l) * R, Math.sin(a0 + (i / 13) * l) * R, 0.1],
        ),
        () => 0.13,
        (_, a) => mix(hex('#f6dbe6'), hex('#a3336f'), a < 0.5 ? 0.9 : 0.2),
        'moist',
      );
    },
  },
  onionWedge: {
    grams: 16,
    flat: true,
    soft: 0.9,
    make: (r) => {
      const s = r.range(0, 99);
      return segment(
        2.2,
        0.55,
        (x, y, z) => roast(hex('#d9a45a'), x + s, y, z, 0.7),
        (q) =>
          roast(
            mix(hex('#f7e2b4'), hex('#d9a860'), smooth(0.4, 0.8, Math.sin(q * 26))),
            q * 4 + s,
            0,
            0,
            0.35,
          ),
      )(r);
    },
  },
  onionBit: { grams: 0.5, flat: true, make: cube(0.32, hex('#f2d79a'), 0.3, 0.02) },
  kidney: { grams: 1.5, make: bean(0.9, 0.48, hex('#7a1a1c'), hex('#a02c2a')) },
  whiteBean: { grams: 1.4, make: bean(0.9, 0.5, hex('#fbecc6'), hex('#efd7a2'), 0.4, 'smooth') },
  blackBean: { grams: 1, make: bean(0.72, 0.42, hex('#1c1416'), hex('#3a2a2c'), 0.4, 'smooth') },
  edamame: { grams: 1, make: bean(0.78, 0.48, hex('#7dbb2f'), hex('#a5d35a'), 0.1, 'smooth') },
  brownLentil: {
    grams: 0.12,
    flat: true,
    make: (r) =>
      sculpt(
        [0.42, 0.42, 0.32],
        14,
        (x, y, z) => ellipsoid(x, y, z, 0.38, 0.38, 0.27),
        r() < 0.4
          ? two('#8a6a34', '#a5813f')
          : r() < 0.5
            ? two('#5f4a26', '#7a6236')
            : two('#a98a4c', '#c4a366'),
      ),
  },
  crispChickpea: {
    grams: 1.2,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [0.85, 0.75, 0.75],
        32,
        (x, y, z) =>
          join(ellipsoid(x, y, z, 0.62, 0.58, 0.56), sphere(x - 0.56, y, z - 0.1, 0.14), 0.25) +
          0.06 * noise(x * 4 + s, y * 4, z * 4),
        (x, y, z) => roast(hex('#d98a32'), x + s, y, z, 0.75),
      );
    },
  },
  caper: { grams: 0.5, make: ball(0.35, two('#66722a', '#8f9a48', 3), 0, 'moist') },
  oliveGreen: {
    grams: 4,
    make: () =>
      sculpt(
        [1.1, 0.85, 0.85],
        34,
        (x, y, z) => cut(ellipsoid(x, y, z, 1.05, 0.78, 0.78), 0.27 - Math.hypot(y, z), 0.1),
        two('#8a9030', '#b0b04a'),
        'wet',
      ),
  },
  chives: {
    grams: 0.05,
    flat: true,
    make: (r) =>
      strand(
        [
          [-0.4, 0, 0.03],
          [0, r.range(-0.05, 0.05), 0.06],
          [0.4, 0, 0.03],
        ],
        () => 0.085,
        () => hex(r() < 0.5 ? '#3f8a24' : '#62a53a'),
      ),
  },
  herbSpeck: {
    grams: 0.03,
    flat: true,
    make: () =>
      sculpt(
        [0.2, 0.1, 0.05],
        10,
        (x, y, z) => box(x, y, z, 0.16, 0.06, 0.03, 0.02),
        () => hex('#5c6f2e'),
      ),
  },
  stuffedPepper: {
    grams: 260,
    flat: true,
    make: boat('#d8230f', '#ef5a30', two('#e7c07a', '#c65a2a', 2.6), 4.9, 3.3, 2.3, 0.26),
  },
  stuffedPepperYellow: {
    grams: 260,
    flat: true,
    make: boat('#ffb414', '#ffd050', two('#e7c07a', '#c65a2a', 2.6), 4.9, 3.3, 2.3, 0.26),
  },
  stuffedCourgette: {
    grams: 230,
    flat: true,
    make: boat('#3b7420', '#d8dc84', two('#ecd08a', '#c9733a', 2.6), 6.6, 2.1, 1.7, 0.22),
  },
};
