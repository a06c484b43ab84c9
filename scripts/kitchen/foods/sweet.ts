import {
  box,
  capsule,
  cut,
  ellipsoid,
  hex,
  join,
  mix,
  noise,
  sculpt,
  smooth,
  sphere,
} from '../geometry';
import {
  ball,
  bean,
  cube,
  lump,
  P,
  type Piece,
  roast,
  segment,
  shred,
  slice,
  spots,
  two,
} from './kit';

export const sweet: Record<string, Piece> = {
  blueberry: {
    grams: 1.6,
    flat: true,
    make: (r) => {
      const R = r.range(0.68, 0.85);
      return sculpt(
        [R + 0.1, R + 0.1, R + 0.1],
        34,
        (x, y, z) => {
          const k = Math.hypot(x, y),
            a = Math.atan2(y, x);
          return cut(
            sphere(x, y, z * 1.08, R),
            0.22 + 0.07 * Math.cos(a * 5) - Math.hypot(k, (z - R * 0.95) * 1.2),
            0.06,
          );
        },
        (x, y, z) =>
          mix(
            mix(hex('#2c3566'), hex('#6b7bb0'), spots(x, y, z, 1.8) * 0.8),
            hex('#171a38'),
            smooth(0.34, 0.2, Math.hypot(x, y, z - R)),
          ),
        'smooth',
      );
    },
  },
  raspberry: {
    grams: 4,
    flat: true,
    soft: 0.9,
    make: (_r) => {
      const dots = Array.from({ length: 44 }, (_, i) => {
        const h = 1 - ((i + 0.5) / 44) * 1.75,
          a = i * 2.39996,
          q = Math.sqrt(1 - h * h);
        return [Math.cos(a) * q * 0.82, Math.sin(a) * q * 0.82, h * 0.98];
      });
      return sculpt(
        [1.15, 1.15, 1.3],
        50,
        (x, y, z) =>
          dots.reduce(
            (d, p) => Math.min(d, sphere(x - p[0], y - p[1], z - p[2], 0.235)),
            ellipsoid(x, y, z, 0.82, 0.82, 0.95),
          ),
        (x, y, z) =>
          mix(hex('#a80f2e'), hex('#f0426a'), smooth(0.85, 1.2, Math.hypot(x, y, z * 0.86))),
        'moist',
      );
    },
  },
  strawberry: {
    grams: 8,
    flat: true,
    soft: 0.9,
    make: () => {
      // halved lengthwise
      const body = (x: number, y: number, z: number) =>
        ellipsoid(x, y * (1 + 0.22 * x), z * (1 + 0.2 * x), 1.75, 1.35, 1.35);
      return sculpt(
        [1.95, 1.8, 1.8],
        56,
        (x, y, z) =>
          cut(body(x, y, z), z - 0.12, 0.1) +
          0.05 *
            smooth(0.75, 0.95, Math.sin(x * 7) * Math.sin(Math.atan2(y, z) * 8)) *
            (z < 0 ? 1 : 0),
        (x, y, z) => {
          const b = body(x, y, 0);
          return z > 0.03
            ? mix(
                mix(
                  hex('#fff0dc'),
                  hex('#f7775c'),
                  smooth(-1.2, -0.35, b + 0.1 * Math.sin(Math.atan2(y, x + 1.2) * 16)),
                ),
                P.red,
                smooth(-0.32, -0.06, b),
              )
            : mix(
                hex('#d0150f'),
                hex('#f5c860'),
                smooth(0.8, 0.95, Math.sin(x * 7) * Math.sin(Math.atan2(y, z) * 8)),
              );
        },
        'wet',
      );
    },
  },
  banana: {
    grams: 7,
    flat: true,
    make: slice(
      1.45,
      0.3,
      (q, a) =>
        mix(
          hex('#ffeac0'),
          hex('#c99b52'),
          0.7 * smooth(0.32, 0.2, q) * smooth(0.2, 0.8, Math.abs(Math.sin(a * 1.5))),
        ),
      hex('#f8d48c'),
    ),
  },
  lemon: {
    grams: 12,
    flat: true,
    make: slice(
      2.1,
      0.2,
      (q, a) =>
        mix(
          hex('#ffe04a'),
          P.cream,
          Math.max(
            smooth(0.84, 0.88, q),
            smooth(0.13, 0.06, Math.abs(Math.sin(a * 4)) * q),
            smooth(0.14, 0.08, q),
          ),
        ),
      hex('#fbc40f'),
    ),
  },
  almond: {
    grams: 1.2,
    flat: true,
    make: bean(1.1, 0.58, hex('#8f5226'), hex('#b5753c'), 0, 'food'),
  },
  almondFlake: {
    grams: 0.15,
    flat: true,
    make: () =>
      sculpt(
        [0.95, 0.55, 0.07],
        36,
        (x, y, z) =>
          cut(ellipsoid(x, y * (1 + 0.2 * x), 0, 0.85, 0.46, 9), Math.abs(z) - 0.045, 0.04),
        (x, y) =>
          mix(
            hex('#fdebc8'),
            hex('#b5793b'),
            smooth(0.75, 1, Math.hypot(x / 0.85, (y * (1 + 0.2 * x)) / 0.46)),
          ),
      ),
  },
  oat: {
    grams: 0.05,
    flat: true,
    make: () =>
      sculpt(
        [0.45, 0.32, 0.08],
        16,
        (x, y, z) => ellipsoid(x, y, z, 0.42, 0.28, 0.07),
        () => hex('#efd3a0'),
      ),
  },
  pumpkinSeed: {
    grams: 0.15,
    flat: true,
    make: bean(0.52, 0.25, hex('#62752f'), hex('#8d9a4c'), 0, 'smooth'),
  },
  sesame: {
    grams: 0.01,
    flat: true,
    make: bean(0.2, 0.12, hex('#fff0cc'), hex('#f3d79c'), 0, 'food'),
  },
  blackSesame: {
    grams: 0.01,
    flat: true,
    make: bean(0.2, 0.12, hex('#2a2420'), hex('#453a33'), 0, 'food'),
  },
  coconut: {
    grams: 0.01,
    flat: true,
    make: () =>
      sculpt(
        [0.3, 0.09, 0.05],
        16,
        (x, y, z) => ellipsoid(x, y, z, 0.3, 0.08, 0.045),
        () => P.white,
      ),
  },
  chilli: {
    grams: 0.02,
    flat: true,
    make: () =>
      sculpt(
        [0.2, 0.16, 0.05],
        10,
        (x, y, z) => box(x, y, z, 0.13, 0.1, 0.04, 0.02),
        () => hex('#c9230c'),
      ),
  },
  energyBall: {
    grams: 24,
    make: ball(
      1.75,
      (x, y, z) =>
        mix(
          mix(hex('#6b3f22'), hex('#96602f'), spots(x, y, z, 2)),
          hex('#e8c88e'),
          smooth(0.72, 0.8, spots(x, y, z, 4.5)),
        ),
      0.09,
    ),
  },

  apple: {
    grams: 150,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [4.4, 4.4, 4.4],
        100,
        (x, y, z) => {
          // Broad shoulders, a narrower foot and a hollow where the stalk stands.
          const far = Math.hypot(x, y),
            angle = Math.atan2(far, z),
            hollow =
              0.3 * Math.exp(-((angle / 0.42) ** 2)) +
              0.12 * Math.exp(-(((Math.PI - angle) / 0.4) ** 2));
          const flesh =
            Math.hypot(far, z) -
            3.7 * (1 - hollow) * (1 + 0.06 * Math.cos(angle)) +
            0.05 * noise(x + s, y, z);
          return Math.min(flesh * 0.8, capsule(x, y, z, [0, 0, 2], [0.4, 0.15, 4.1], 0.14));
        },
        (x, y, z) => {
          if (Math.hypot(x, y) < 0.62 && z > 2.75) return hex('#6b4526');
          const blush = smooth(0.3, 0.75, spots(x * 0.5 + s, y * 0.5, z * 0.12, 1));
          return mix(
            mix(hex('#e9a93c'), hex('#bd1d1d'), 0.35 + 0.65 * blush),
            hex('#b5b43c'),
            smooth(1.6, 0.5, Math.hypot(x, y)) * 0.7,
          );
        },
        'wet',
      );
    },
  },
  appleWedge: {
    grams: 14,
    flat: true,
    soft: 0.9,
    make: segment(
      2.5,
      0.42,
      (x, y, z) =>
        mix(hex('#c9201c'), hex('#f0b03a'), smooth(0.55, 0.85, spots(x, y * 0.3, z, 1.1))),
      (q) => mix(hex('#fff4d2'), hex('#f7e3a8'), smooth(0.3, 0.7, q)),
      0.45,
    ),
  },
  appleGreen: {
    grams: 14,
    flat: true,
    soft: 0.9,
    make: segment(
      2.5,
      0.42,
      two('#8fc02f', '#b8d85a'),
      (q) => mix(hex('#fdf8dc'), hex('#f3ecb4'), smooth(0.3, 0.7, q)),
      0.45,
    ),
  },
  appleCube: {
    grams: 3,
    make: (r) => {
      const a = r.range(0.65, 0.8);
      return sculpt(
        [a + 0.05, a + 0.05, a + 0.05],
        24,
        (x, y, z) => box(x, y, z, a, a * 0.9, a * 0.9, 0.12),
        (_x, _y, z) => mix(hex('#fff1c8'), hex('#c9261c'), smooth(a * 0.66, a * 0.8, z)),
        'moist',
      );
    },
  },
  appleSoft: {
    grams: 3.4,
    make: (r) => {
      const a = r.range(0.72, 0.88);
      return sculpt(
        [a + 0.08, a + 0.08, a + 0.08],
        24,
        (x, y, z) => box(x, y, z, a, a * 0.9, a * 0.85, 0.3),
        (x, y, z) =>
          roast(mix(hex('#f3cb78'), hex('#c05a2a'), smooth(a * 0.66, a * 0.8, z)), x, y, z, 0.5),
        'wet',
      );
    },
  },
  appleGrated: { grams: 0.6, flat: true, make: shred(2.4, 0.12, '#fdf2cc', '#e9dca0') },
  pearWedge: {
    grams: 15,
    flat: true,
    soft: 0.9,
    make: (r) => {
      const s = r.range(0, 99),
        body = (x: number, y: number, z: number) =>
          join(sphere(x + 0.9, y, z, 1.75), sphere(x - 1.5, y, z, 0.95), 1.6),
        open = 0.5;
      return sculpt(
        [3, 1.9, 1.9],
        56,
        (x, y, z) =>
          cut(body(x, y, z - 0.9), Math.abs(y) * Math.cos(open) + (z - 0.9) * Math.sin(open), 0.12),
        (x, y, z) =>
          mix(
            two('#fff5d6', '#f6e7b2')(x, y, z),
            mix(hex('#c3c24a'), hex('#a98a3a'), spots(x + s, y, z, 2)),
            smooth(-0.14, -0.04, body(x, y, z - 0.9)),
          ),
        'moist',
      );
    },
  },
  peachWedge: {
    grams: 16,
    flat: true,
    soft: 0.9,
    make: segment(
      2.5,
      0.42,
      two('#e2502a', '#fbb04a', 0.8),
      (q) => mix(hex('#d9501f'), hex('#ffb84a'), smooth(0.3, 0.55, q)),
      0.75,
      'wet',
    ),
  },
  mangoCube: { grams: 6, make: cube(0.9, hex('#ffae1c'), 0, 0.02, 0.14) },
  kiwi: {
    grams: 9,
    flat: true,
    make: slice(
      1.9,
      0.24,
      (q, a) =>
        mix(
          mix(
            hex('#f7f6cc'),
            mix(hex('#7fb52a'), hex('#a9d04a'), 0.5 + 0.5 * Math.sin(a * 22)),
            smooth(0.2, 0.36, q),
          ),
          hex('#1c1a10'),
          smooth(0.3, 0.7, Math.sin(a * 15)) * smooth(0.34, 0.4, q) * smooth(0.6, 0.52, q),
        ),
      hex('#8a6a34'),
    ),
  },
  raisin: {
    grams: 0.6,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [0.72, 0.5, 0.42],
        24,
        (x, y, z) => ellipsoid(x, y, z, 0.58, 0.38, 0.3) + 0.07 * noise(x * 5 + s, y * 5, z * 5),
        two('#4a2416', '#7a3f22', 2),
        'moist',
      );
    },
  },
  apricot: {
    grams: 7,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [1.7, 1.5, 0.7],
        40,
        (x, y, z) => ellipsoid(x, y, z, 1.4, 1.2, 0.48) + 0.1 * noise(x * 2.4 + s, y * 2.4, z),
        two('#ef7d16', '#fba63a', 1.4),
        'moist',
      );
    },
  },
  apricotBit: { grams: 2, make: cube(0.55, hex('#f0841c'), 0, 0.05, 0.2) },
  date: {
    grams: 20,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [2.2, 1.25, 1.2],
        56,
        (x, y, z) => ellipsoid(x, y, z, 2, 1, 0.95) + 0.06 * noise(x * 1.4 + s, y * 4, z * 4),
        two('#5a2a14', '#8a4a22', 1.4),
        'wet',
      );
    },
  },
  filledDate: {
    grams: 26,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99),
        body = (x: number, y: number, z: number) =>
          ellipsoid(x, y, z, 2.2, 1.2, 1.05) + 0.05 * noise(x * 1.4 + s, y * 4, z * 4),
        fill = (x: number, y: number, z: number) =>
          ellipsoid(x, y, z - 0.62, 1.75, 0.62, 0.62) + 0.05 * noise(x * 3 + s, y * 3, z);
      return sculpt(
        [2.4, 1.4, 1.4],
        70,
        (x, y, z) =>
          Math.min(
            cut(body(x, y, z), -(Math.abs(y) - 0.45) - Math.max(0, 0.2 - z) * 9, 0.15),
            fill(x, y, z),
          ),
        (x, y, z) =>
          fill(x, y, z) < 0.04
            ? mix(hex('#d8954a'), hex('#3a1a0e'), smooth(0.15, 0.4, Math.sin(x * 5 + y * 2 + s)))
            : two('#5a2a14', '#8a4a22', 1.4)(x, y, z),
        'wet',
      );
    },
  },
  walnut: {
    grams: 2.2,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [1.35, 1.1, 0.7],
        50,
        (x, y, z) =>
          join(
            ellipsoid(x, y - 0.42, z, 1.1, 0.5, 0.46),
            ellipsoid(x, y + 0.42, z, 1.1, 0.5, 0.46),
            0.25,
          ) +
          0.13 * noise(x * 3.4 + s, y * 3.4, z * 3) +
          0.05 * Math.sin(x * 8 + s),
        two('#c08a4c', '#8f5a2a', 2.4),
      );
    },
  },
  cashew: {
    grams: 1.5,
    flat: true,
    make: (r) => {
      const c = mix(hex('#f6dca6'), hex('#e3b264'), r());
      return sculpt(
        [1.25, 0.95, 0.5],
        40,
        (x, y, z) => {
          const a = Math.atan2(y + 0.45, x),
            q = Math.hypot(x, y + 0.45);
          return Math.hypot(q - 0.75, z, Math.max(0, Math.abs(a - 1.57) - 1.15) * 0.8) - 0.36;
        },
        () => c,
        'smooth',
      );
    },
  },
  hazelnut: {
    grams: 1.2,
    make: (r) =>
      sculpt(
        [0.8, 0.75, 0.85],
        32,
        (x, y, z) => ellipsoid(x, y, z, 0.62, 0.62, 0.68),
        (x, y, z) =>
          mix(
            two('#b4713a', '#d29a5c', 3)(x, y, z),
            hex('#f0d7a8'),
            smooth(-0.3, -0.5, z) * r.range(0.8, 0.8),
          ),
      ),
  },
  pistachio: {
    grams: 0.6,
    flat: true,
    make: bean(0.72, 0.36, hex('#8fae3a'), hex('#8a5a56'), 0, 'food'),
  },
  peanutBit: {
    grams: 0.4,
    flat: true,
    make: lump(0.38, 0.32, 0.25, 0.05, two('#e3b169', '#c78a3c'), 'food', 14),
  },
  nutBit: {
    grams: 0.4,
    flat: true,
    make: lump(0.42, 0.34, 0.28, 0.1, two('#c08a4c', '#f0d2a0', 3), 'food', 16),
  },
  chocolate: { grams: 1.5, flat: true, make: cube(0.45, hex('#3a1a0e'), 0, 0.05, 0.06) },
  chocolateShard: { grams: 0.2, flat: true, make: shred(0.9, 0.11, '#3a1a0e', '#54281a', 0.2) },
  chia: {
    grams: 0.004,
    flat: true,
    make: bean(0.13, 0.1, hex('#3a3432'), hex('#6f665e'), 0, 'moist'),
  },
  spice: {
    grams: 0.004,
    flat: true,
    make: bean(0.09, 0.07, hex('#a9541c'), hex('#c9762c'), 0, 'food'),
  },
  cocoaDust: {
    grams: 0.004,
    flat: true,
    make: bean(0.09, 0.07, hex('#4a2414'), hex('#6a3a20'), 0, 'food'),
  },
  zest: { grams: 0.02, flat: true, make: shred(0.7, 0.05, '#ffd21c', '#f6b90f', 0.3) },
  sunflowerSeed: {
    grams: 0.06,
    flat: true,
    make: bean(0.42, 0.19, hex('#c9bd9a'), hex('#a5987a'), 0, 'food'),
  },
  linseed: {
    grams: 0.01,
    flat: true,
    make: bean(0.24, 0.13, hex('#8a4a1c'), hex('#a9682c'), 0, 'smooth'),
  },
  lime: {
    grams: 12,
    flat: true,
    make: slice(
      1.8,
      0.2,
      (q, a) =>
        mix(
          hex('#b4d64a'),
          hex('#f2f7cf'),
          Math.max(
            smooth(0.84, 0.88, q),
            smooth(0.13, 0.06, Math.abs(Math.sin(a * 4)) * q),
            smooth(0.14, 0.08, q),
          ),
        ),
      hex('#4f9a1c'),
    ),
  },
  limeWedge: {
    grams: 10,
    flat: true,
    make: segment(
      2,
      0.5,
      two('#4f9a1c', '#6fb52c'),
      (q, a) =>
        mix(
          hex('#c3dd62'),
          hex('#f4f8d4'),
          Math.max(smooth(0.82, 0.88, q), smooth(0.94, 0.99, Math.cos(a * 8))),
        ),
      0,
      'wet',
    ),
  },
  lemonWedge: {
    grams: 12,
    flat: true,
    make: segment(
      2.2,
      0.5,
      two('#ffcf14', '#ffdd3c'),
      (q, a) =>
        mix(
          hex('#ffe96a'),
          hex('#fff8d8'),
          Math.max(smooth(0.82, 0.88, q), smooth(0.94, 0.99, Math.cos(a * 8))),
        ),
      0,
      'wet',
    ),
  },
  popcorn: {
    grams: 0.35,
    flat: true,
    soft: 0.9,
    make: (r) => {
      const b = Array.from({ length: 7 }, () => [
        r.range(-0.6, 0.6),
        r.range(-0.6, 0.6),
        r.range(-0.45, 0.5),
        r.range(0.38, 0.58),
      ]);
      return sculpt(
        [1.4, 1.4, 1.3],
        44,
        (x, y, z) =>
          b.reduce((d, q) => join(d, sphere(x - q[0]!, y - q[1]!, z - q[2]!, q[3]!), 0.12), 9) +
          0.04 * noise(x * 4, y * 4, z * 4),
        (x, y, z) =>
          mix(
            hex('#fffaf0'),
            hex('#ffcf6a'),
            smooth(0.55, 0.1, Math.hypot(x, y, z)) + 0.35 * spots(x, y, z, 2),
          ),
        'food',
      );
    },
  },
};
