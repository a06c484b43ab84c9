import {
  box,
  cut,
  disc,
  ellipsoid,
  hex,
  join,
  mix,
  noise,
  type Random,
  sculpt,
  smooth,
  strand,
  type V3,
} from '../geometry';
import {
  ball,
  cube,
  lump,
  P,
  type Piece,
  ribbon,
  roast,
  shred,
  slice,
  spots,
  stick,
  two,
} from './kit';

/** A fried white fish fillet that flakes. */
const fillet = (a: string, b: string, brown: string) => (r: Random) => {
  const s = r.range(0, 9),
    A = hex(a),
    B = hex(b),
    C = hex(brown);
  const line = (x: number, y: number, z: number) => {
    const t = (x * 0.85 + 0.25 * y * y - 0.2 * z + 0.2 * noise(x + s, y)) * 1.05;
    return Math.abs(t - Math.round(t));
  };
  return sculpt(
    [5.9, 3.2, 1.9],
    110,
    (x, y, z) =>
      box(x, y * (1 + 0.05 * x), z * (1 + 0.05 * y) + 0.012 * x * x, 5, 2.35, 1.05, 0.8) +
      0.13 * smooth(0.11, 0, line(x, y, z)) +
      0.05 * noise(x * 2 + s, y * 2, z * 2),
    (x, y, z) =>
      mix(
        mix(A, B, smooth(0.14, 0, line(x, y, z))),
        C,
        0.95 * smooth(0.25, 0.7, spots(x + s, y, z, 0.9)) * smooth(0, 0.7, z),
      ),
    'moist',
  );
};
const fishChunk = (a: string, b: string, brown: string, much: number) => (r: Random) => {
  const s = r.range(0, 99),
    A = hex(a),
    B = hex(b),
    C = hex(brown);
  const line = (x: number, y: number) => {
    const t = (x + 0.3 * y * y) * 1.5 + s;
    return Math.abs(t - Math.round(t));
  };
  return sculpt(
    [1.85, 1.5, 1.2],
    48,
    (x, y, z) =>
      box(x, y * (1 + 0.12 * x), z * (1 + 0.15 * y), 1.4, 1.05, 0.72, 0.5) +
      0.13 * smooth(0.14, 0, line(x, y)) +
      0.12 * noise(x * 1.5 + s, y * 1.5, z * 1.5),
    (x, y, z) =>
      mix(
        mix(A, B, smooth(0.2, 0.04, line(x, y))),
        C,
        much * smooth(0.4, 0.8, spots(x + s, y, z, 1.4)) * (z > 0.2 ? 1 : 0.3),
      ),
    'moist',
  );
};

export const protein: Record<string, Piece> = {
  salmon: {
    grams: 130,
    flat: true,
    make: (r) => {
      const s = r.range(0, 9);
      const line = (x: number, y: number, z: number) => {
        const t = (x * 1.1 + 0.22 * y * y - 0.25 * z + 0.12 * noise(x + s, y)) * 1.15;
        return Math.abs(t - Math.round(t));
      };
      return sculpt(
        [5.9, 3.2, 2.1],
        120,
        (x, y, z) =>
          box(
            x,
            y * (1 + 0.035 * x),
            z * (1 + 0.06 * y) + 0.035 * x * x * 0.3,
            5.1,
            2.35,
            1.15,
            0.75,
          ) +
          0.1 * smooth(0.13, 0, line(x, y, z)) +
          0.03 * noise(x * 2, y * 2, z * 2),
        (x, y, z) => {
          const c = mix(
            mix(P.salmon, hex('#f4693c'), spots(x, y, z, 0.8)),
            P.fat,
            0.85 * smooth(0.14, 0.05, line(x, y, z)),
          );
          return mix(
            c,
            hex('#c8692a'),
            0.75 * smooth(0.45, 0.95, spots(x, y, z, 1.3)) * smooth(0.2, 0.9, z) +
              0.35 * smooth(2, 2.4, Math.abs(y)),
          );
        },
        'moist',
      );
    },
  },
  chicken: {
    grams: 14,
    flat: true,
    soft: 0.95,
    make: (r) => {
      const s = r.range(0, 99),
        L = r.range(1.9, 2.4); // slice of fried breast
      const body = (x: number, y: number) => ellipsoid(x, y + 0.08 * x * x, 0, L, 1.15, 9);
      return sculpt(
        [L + 0.2, 1.6, 0.5],
        50,
        (x, y, z) =>
          cut(body(x, y), Math.abs(z) - 0.38, 0.16) + 0.03 * noise(x * 3 + s, y * 5, z * 3),
        (x, y, z) =>
          mix(
            mix(hex('#fbe6c0'), hex('#eac48c'), spots(x + s, y * 3, z, 1.6)),
            mix(P.gold, P.brown, spots(x + s, y, z, 3)),
            smooth(-0.26, -0.08, body(x, y) + 0.05 * noise(x * 4, y * 4)),
          ),
      );
    },
  },
  chickenCube: {
    grams: 11,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [1.75, 1.35, 1.15],
        44,
        (x, y, z) =>
          box(x, y, z, 1.35, 0.95, 0.75, 0.55) +
          0.16 * noise(x * 1.3 + s, y * 1.3, z * 1.3) +
          0.04 * noise(x + s, y * 5, z * 5),
        (x, y, z) =>
          mix(
            mix(hex('#f8e0ba'), hex('#eecb98'), spots(x * 0.6 + s, y * 4, z * 4, 1.2)),
            mix(P.gold, P.brown, spots(x + s, y, z, 2)),
            0.9 * smooth(0.42, 0.72, spots(x + s, y, z, 1.1)) * smooth(0.1, 0.5, Math.abs(z)),
          ),
        'moist',
      );
    },
  },
  tofu: { grams: 11, flat: true, make: cube(1.05, hex('#f6cf86'), 0.95, 0.015, 0.13) },
  feta: { grams: 5, make: cube(0.8, P.white, 0, 0.05, 0.08) },
  eggHalf: {
    grams: 27,
    flat: true,
    make: () =>
      sculpt(
        [2.8, 2.4, 2.1],
        64,
        (x, y, z) =>
          join(
            cut(ellipsoid(x, y * (1 + 0.06 * x), z, 2.6, 2, 2), z - 0.5, 0.14),
            ellipsoid(x + 0.25, y, z - 0.42, 1.15, 1.15, 0.2),
            0.05,
          ),
        (x, y, z) =>
          mix(
            P.white,
            mix(P.yolk, hex('#ff8a00'), smooth(0.9, 0.2, Math.hypot(x + 0.25, y))),
            z > 0.3 ? smooth(1.2, 1.1, Math.hypot(x + 0.25, y)) : 0,
          ),
        'moist',
      ),
  },
  friedEgg: {
    grams: 55,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      const R = (x: number, y: number) =>
        3.15 + 0.6 * noise(Math.cos(Math.atan2(y, x)) * 1.4 + s, Math.sin(Math.atan2(y, x)) * 1.4);
      return sculpt(
        [4, 4, 1.4],
        90,
        (x, y, z) =>
          join(
            disc(
              (x / R(x, y)) * 3.7,
              (y / R(x, y)) * 3.7,
              z + 0.45 + 0.1 * noise(x + s, y),
              3.7,
              0.32,
              0.3,
            ),
            ellipsoid(x - 0.2, y, z, 1.4, 1.4, 1),
            0.25,
          ),
        (x, y, _z) => {
          const q = Math.hypot(x - 0.2, y),
            e = Math.hypot(x, y) / R(x, y);
          return mix(
            mix(P.white, hex('#e0a04a'), 0.8 * smooth(0.93, 1, e + 0.03 * noise(x * 4, y * 4))),
            mix(hex('#ff9500'), P.yolk, q / 1.4),
            smooth(1.42, 1.32, q),
          );
        },
        'wet',
      );
    },
  },

  chickenBreast: {
    grams: 115,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [5.3, 3.4, 1.7],
        90,
        (x, y, z) =>
          ellipsoid(x, y * (1 - 0.07 * x) + 0.04 * x * x, z, 5, 2.6, 1.35) +
          0.1 * noise(x * 0.9 + s, y, z),
        (x, y, z) =>
          mix(
            mix(
              mix(hex('#e6b47c'), hex('#bb7236'), spots(x + s, y, z, 1.1)),
              hex('#5e2f16'),
              z > 0.2 ? 0.8 * smooth(0.8, 0.95, Math.abs(Math.sin((x - y * 0.7) * 1.7))) : 0,
            ),
            hex('#f3dab2'),
            smooth(0, -0.7, z) * 0.7,
          ),
        'moist',
      );
    },
  },
  chickenThigh: {
    grams: 75,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [4, 3.2, 1.7],
        80,
        (x, y, z) =>
          ellipsoid(x, y, z, 3.5, 2.5, 1.2) +
          0.28 * noise(x * 0.8 + s, y * 0.8, z) +
          0.08 * noise(x * 2.5 + s, y * 2.5, z),
        (x, y, z) => roast(hex('#dc9a48'), x + s, y, z, 0.95),
        'moist',
      );
    },
  },
  chickenStrip: {
    grams: 9,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [2.6, 0.95, 0.8],
        46,
        (x, y, z) =>
          ellipsoid(x, y + 0.08 * x * x - 0.1, z, 2.4, 0.72, 0.6) +
          0.08 * noise(x * 2 + s, y * 2, z * 2),
        (x, y, z) => roast(hex('#f0c687'), x + s, y, z, 0.8),
        'moist',
      );
    },
  },
  chickenPoached: {
    grams: 8,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [2.3, 0.95, 0.8],
        46,
        (x, y, z) =>
          ellipsoid(x, y + 0.08 * x * x - 0.1, z, 2.1, 0.72, 0.55) +
          0.06 * noise(x * 1.5 + s, y * 6, z * 6),
        two('#fbe8c8', '#efcf9f', 2),
        'moist',
      );
    },
  },
  turkeySlice: {
    grams: 60,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [4.6, 3.4, 0.8],
        80,
        (x, y, z) => ellipsoid(x, y, z, 4.2, 2.8, 0.6) + 0.12 * noise(x + s, y, z),
        (x, y, z) => roast(hex('#e9b76c'), x + s, y, z, 0.8),
        'moist',
      );
    },
  },
  mince: {
    grams: 2.4,
    make: lump(
      0.75,
      0.62,
      0.55,
      0.2,
      (x, y, z) => mix(hex('#6e3f24'), hex('#93603c'), spots(x, y, z, 2)),
      'moist',
      20,
    ),
  },
  vegMince: {
    grams: 2.4,
    make: lump(0.7, 0.6, 0.5, 0.2, (x, y, z) => roast(hex('#b07a40'), x, y, z, 0.6), 'moist', 20),
  },
  meatball: {
    grams: 24,
    make: ball(
      1.75,
      (x, y, z) => mix(hex('#6f3c20'), hex('#a3683a'), spots(x, y, z, 1.6)),
      0.1,
      'moist',
    ),
  },
  vegBall: {
    grams: 24,
    make: ball(
      1.7,
      (x, y, z) =>
        mix(
          roast(hex('#c08a44'), x, y, z, 0.9),
          hex('#5f7a2c'),
          0.7 * smooth(0.72, 0.8, spots(x, y, z, 4)),
        ),
      0.1,
    ),
  },
  steak: {
    grams: 110,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [5, 3.6, 1.4],
        90,
        (x, y, z) =>
          cut(
            ellipsoid(x, y * (1 + 0.05 * x), 0, 4.6, 3.1, 9) + 0.2 * noise(x * 0.7 + s, y * 0.7),
            Math.abs(z) - 0.95,
            0.4,
          ),
        (x, y, z) =>
          mix(
            mix(hex('#6a3820'), hex('#8f5632'), spots(x + s, y, z, 1.4)),
            hex('#32170c'),
            z > 0.4 ? 0.75 * smooth(0.75, 0.95, Math.abs(Math.sin((x + y * 0.6) * 1.6))) : 0,
          ),
        'moist',
      );
    },
  },
  steakSlice: {
    grams: 13,
    flat: true,
    soft: 0.95,
    make: (r) => {
      const s = r.range(0, 99),
        L = r.range(2.2, 2.7);
      const body = (x: number, y: number) =>
        box(x, y, 0, L, 0.95, 9, 0.6) + 0.06 * noise(x + s, y * 2);
      return sculpt(
        [L + 0.2, 1.2, 0.5],
        50,
        (x, y, z) => cut(body(x, y), Math.abs(z) - 0.27, 0.12),
        (x, y, _z) =>
          mix(
            mix(hex('#cc7f6c'), hex('#8f583e'), smooth(-0.8, -0.3, body(x, y))),
            hex('#43210f'),
            smooth(-0.25, -0.08, body(x, y)),
          ),
        'moist',
      );
    },
  },
  beefStrip: {
    grams: 7,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [2.4, 0.9, 0.7],
        40,
        (x, y, z) =>
          ellipsoid(x, y + 0.1 * x * x - 0.15, z, 2.2, 0.66, 0.45) +
          0.08 * noise(x * 2 + s, y * 2, z * 2),
        (x, y, z) => roast(hex('#84492c'), x + s, y, z, 0.7),
        'moist',
      );
    },
  },
  stewMeat: {
    grams: 18,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [1.75, 1.5, 1.4],
        44,
        (x, y, z) =>
          box(x, y, z, 1.4, 1.15, 1.05, 0.5) +
          0.12 * noise(x * 1.4 + s, y * 1.4, z * 1.4) +
          0.05 * noise(x + s, y * 6, z * 6),
        (x, y, z) => mix(hex('#6a3820'), hex('#9a5a38'), spots(x * 0.5 + s, y * 3, z * 3, 1.4)),
        'wet',
      );
    },
  },
  porkSlice: {
    grams: 20,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [2.5, 2.4, 0.8],
        56,
        (x, y, z) =>
          cut(ellipsoid(x, y, 0, 2.2, 2, 9) + 0.1 * noise(x + s, y), Math.abs(z) - 0.55, 0.22),
        (x, y, z) =>
          mix(
            roast(hex('#ecbf8a'), x + s, y, z, 0.45),
            hex('#8f5226'),
            smooth(1.75, 2.05, Math.hypot(x, y * 1.1)),
          ),
        'moist',
      );
    },
  },
  porkChop: {
    grams: 115,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [5.2, 3.5, 1.2],
        90,
        (x, y, z) =>
          cut(ellipsoid(x, y + 0.05 * x * x - 0.4, 0, 4.7, 2.6, 9), Math.abs(z) - 0.8, 0.4),
        (x, y, z) =>
          mix(
            roast(hex('#dfa258'), x + s, y, z, 0.9),
            hex('#f7e0b0'),
            0.7 * smooth(1.7, 2.1, y + 0.05 * x * x - 0.4),
          ),
        'moist',
      );
    },
  },
  patty: {
    grams: 110,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [4.6, 4.6, 1.1],
        100,
        (x, y, z) =>
          disc(x, y, z, 4.2, 0.85, 0.5) +
          0.12 * noise(x * 2 + s, y * 2, z * 2) +
          0.08 * noise(x * 5 + s, y * 5, z * 5),
        (x, y, z) => mix(hex('#5f331c'), hex('#8f5630'), spots(x + s, y, z, 1.8)),
        'moist',
      );
    },
  },
  vegPatty: {
    grams: 110,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [4.6, 4.6, 1.1],
        100,
        (x, y, z) =>
          disc(x, y, z, 4.2, 0.85, 0.5) +
          0.1 * noise(x * 2 + s, y * 2, z * 2) +
          0.1 * noise(x * 5 + s, y * 5, z * 5),
        (x, y, z) =>
          mix(
            roast(hex('#d79c4a'), x + s, y, z, 0.9),
            hex('#f2d795'),
            0.6 * smooth(0.7, 0.8, spots(x + s, y, z, 3)),
          ),
        'food',
      );
    },
  },
  tofuSlab: {
    grams: 60,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [3.6, 2.8, 0.9],
        70,
        (x, y, z) => box(x, y, z, 3.4, 2.6, 0.7, 0.25) + 0.03 * noise(x * 2 + s, y * 2, z * 2),
        (x, y, z) => roast(hex('#f3c878'), x + s, y, z, 0.95),
      );
    },
  },
  tofuCrumb: {
    grams: 2.5,
    make: lump(0.75, 0.62, 0.55, 0.18, two('#fbe3a2', '#f0c766'), 'food', 20),
  },
  salmonChunk: { grams: 15, make: fishChunk('#fb8a5e', '#ffd2b0', '#d97a3a', 0.5) },
  cod: { grams: 125, flat: true, make: fillet('#faecd2', '#d9c09a', '#c98432') },
  codChunk: { grams: 14, make: fishChunk('#fbf1dd', '#dcc7a2', '#cf923f', 0.8) },
  mackerel: {
    grams: 110,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [6.2, 2.4, 1.2],
        110,
        (x, y, z) => ellipsoid(x, y * (1 + 0.05 * x), z, 5.9, 2, 0.85),
        (x, y, z) =>
          z < 0
            ? hex('#e9d2b4')
            : mix(
                mix(
                  hex('#b9b29a'),
                  hex('#3a4a52'),
                  smooth(0.2, 0.9, Math.sin(x * 3 + 1.6 * Math.sin(y * 2.2 + s))) *
                    smooth(-0.5, 0.4, y),
                ),
                hex('#c98b3c'),
                0.45 * spots(x + s, y, z, 1),
              ),
        'wet',
      );
    },
  },
  tuna: {
    grams: 9,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [1.5, 1.2, 1],
        40,
        (x, y, z) =>
          box(x, y * (1 + 0.25 * x), z, 1.2, 0.8, 0.42, 0.3) +
          0.24 * noise(x * 1.5 + s, y * 1.5, z * 1.5) +
          0.12 * noise(x * 0.8 + s, y * 5, z * 3),
        (x, y, z) => mix(hex('#e6cbab'), hex('#b98a66'), spots(x * 0.5 + s, y * 4, z * 2, 1.2)),
        'moist',
      );
    },
  },
  shrimp: {
    grams: 3,
    flat: true,
    soft: 0.9,
    make: (r) => {
      const R = 0.85,
        s = r.range(0, 9),
        path = Array.from(
          { length: 22 },
          (_, i): V3 => [Math.cos((i / 21) * 4.3) * R, Math.sin((i / 21) * 4.3) * R, 0.1],
        );
      return strand(
        path,
        (t) => 0.4 * (1 - t * 0.62) * Math.min(1, 0.3 + t * 8) * (1 + 0.1 * Math.cos(t * 40)),
        (t) => mix(hex('#ffb391'), hex('#f0683c'), smooth(0.2, 0.9, Math.sin(t * 40 + s))),
        'wet',
      );
    },
  },
  smokedSalmon: {
    grams: 12,
    flat: true,
    soft: 0.7,
    make: ribbon(
      6.5,
      1.5,
      0.65,
      1.7,
      (u, v, s) =>
        mix(hex('#fa6a3a'), hex('#ffb48f'), smooth(0.6, 0.95, Math.sin((v * 9 + u * 2.5) * 3 + s))),
      'wet',
    ),
  },
  ham: {
    grams: 9,
    flat: true,
    soft: 0.7,
    make: ribbon(
      6,
      1.4,
      0.6,
      1.6,
      (u, v, s) =>
        mix(
          mix(hex('#f7a99a'), hex('#ee8d80'), spots(u * 3 + s, v * 6, 0, 1)),
          hex('#fff0e0'),
          smooth(0.9, 0.97, u),
        ),
      'moist',
    ),
  },
  hamStrip: { grams: 3, flat: true, make: stick(1.9, 0.38, hex('#ee8f82'), hex('#f9b3a5'), 0.3) },
  bacon: {
    grams: 8,
    flat: true,
    soft: 0.85,
    make: ribbon(
      7,
      0.95,
      0.35,
      2.5,
      (u, v, s) =>
        mix(
          hex('#9a2f1a'),
          hex('#f2c084'),
          smooth(0.45, 0.75, 0.5 + 0.5 * Math.sin(u * 11 + noise(v * 5 + s, 1))),
        ),
      'wet',
    ),
  },
  baconBit: {
    grams: 1,
    flat: true,
    make: (r) => {
      const s = r.range(0, 9);
      return sculpt(
        [0.8, 0.5, 0.3],
        26,
        (x, y, z) => box(x, y, z, 0.65, 0.34, 0.18, 0.1) + 0.05 * noise(x * 3 + s, y * 3, z),
        (_x, y) => mix(hex('#a3341c'), hex('#f0b878'), smooth(0.2, 0.7, Math.sin(y * 9 + s))),
        'wet',
      );
    },
  },
  chorizo: {
    grams: 4,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return slice(
        1.45,
        0.2,
        (q, a) =>
          mix(
            hex('#b9260f'),
            hex('#f6b88a'),
            smooth(0.66, 0.76, spots(Math.cos(a) * q * 2 + s, Math.sin(a) * q * 2, 0, 2.6)),
          ),
        hex('#8a1c0c'),
        0.25,
      )(r);
    },
  },
  scramble: { grams: 7, make: lump(1.3, 1.05, 0.75, 0.32, two('#ffd04a', '#ffe38c'), 'wet', 32) },
  omelette: {
    grams: 130,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99),
        fold = (x: number, y: number, z: number, a: number, b: number, h: number) =>
          cut(cut(ellipsoid(x, y + 1.9, 0, a, b, 9), -(y + 1.9), 0.5), Math.abs(z - h) - 0.5, 0.4);
      return sculpt(
        [6.2, 3.6, 1.6],
        100,
        (x, y, z) =>
          join(
            fold(x, y, z, 5.6, 4.6, -0.5),
            fold(x, y, z + 0.1 * noise(x * 0.8 + s, y), 5.3, 4.1, 0.5),
            0.12,
          ),
        (x, y, z) =>
          mix(hex('#ffd366'), hex('#d9933a'), 0.85 * smooth(0.4, 0.8, spots(x + s, y, z, 1))),
        'moist',
      );
    },
  },
  poachedEgg: {
    grams: 50,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [3, 3, 1.5],
        70,
        (x, y, z) =>
          join(
            ellipsoid(x, y, z + 0.3, 2.6, 2.4, 0.65) + 0.25 * noise(x * 1.2 + s, y * 1.2),
            ellipsoid(x, y, z, 1.5, 1.5, 1.05),
            0.6,
          ),
        (x, y, z) =>
          mix(
            hex('#fffaf0'),
            hex('#ffb62a'),
            0.95 * smooth(1.25, 0.95, Math.hypot(x, y)) * (z > 0 ? 1 : 0),
          ),
        'wet',
      );
    },
  },
  mozzarella: {
    grams: 9,
    soft: 0.9,
    make: lump(1.3, 1.1, 0.75, 0.16, two('#fffdf6', '#fff3df'), 'cream', 30),
  },
  cheeseCube: { grams: 4, make: cube(0.75, hex('#ffcf4a'), 0, 0.01, 0.1) },
  cheeseSlice: {
    grams: 20,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99),
        holes = Array.from({ length: 5 }, () => [
          r.range(-3, 3),
          r.range(-2, 2),
          r.range(0.2, 0.42),
        ]);
      return sculpt(
        [4.3, 4.3, 0.4],
        130,
        (x, y, z) =>
          holes.reduce(
            (solid, [hx, hy, size]) => cut(solid, size! - Math.hypot(x - hx!, y - hy!), 0.1),
            box(x, y, z - 0.05 * noise(x * 0.5 + s, y * 0.5), 3.9, 2.9, 0.15, 0.1),
          ),
        (x, y) =>
          mix(
            mix(hex('#ffd257'), hex('#ffdf80'), spots(x + s, y, 0, 0.8)),
            hex('#e39a2a'),
            smooth(2.68, 2.8, y),
          ),
        'moist',
      );
    },
  },
  cheeseShred: { grams: 0.25, flat: true, make: shred(1.7, 0.09, '#ffd45c', '#ffe494', 0.35) },
  parmesan: {
    grams: 0.8,
    flat: true,
    soft: 0.8,
    make: ribbon(
      2.4,
      0.65,
      0.2,
      0.8,
      (u, v, s) => mix(hex('#fff0c2'), hex('#f2d488'), spots(u * 2 + s, v * 2, 0, 2)),
      'food',
    ),
  },
  curd: { grams: 1, make: ball(0.42, two('#fffef8', '#fff5e2'), 0, 'cream') },
};
