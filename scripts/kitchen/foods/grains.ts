import {
  box,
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
  sculpt,
  sheet,
  smooth,
  sphere,
} from '../geometry';
import { ball, bean, cube, lump, P, type Piece, roast, slice, spots, two } from './kit';

/** A slice of an oval loaf. */
const loaf = (a: number, b: number, h: number, crumb: string, toast: number) => (r: Random) => {
  const s = r.range(0, 99),
    c = hex(crumb),
    edge = (x: number, y: number) => ellipsoid(x, y * (1 + 0.1 * smooth(-1, -3, y)), 0, a, b, 9);
  return sculpt(
    [a + 0.25, b + 0.35, h + 0.2],
    96,
    (x, y, z) =>
      cut(edge(x, y), Math.abs(z) - h, 0.25) +
      0.06 * noise(x * 3 + s, y * 3, z * 3) +
      0.13 * smooth(0.35, 0.7, noise(x * 1.9 + s, y * 2.3, z * 2)),
    (x, y, z) =>
      mix(
        roast(c, x + s, y, z, toast),
        mix(P.crust, P.brown, spots(x, y, z, 1)),
        smooth(-0.45, -0.2, edge(x, y)),
      ),
  );
};
const muffin = (crumb: string, top: string, paper = true): Piece => ({
  grams: 60,
  flat: true,
  make: (r) => {
    const s = r.range(0, 99),
      C = hex(crumb),
      T = hex(top),
      K = hex('#f3e6d0');
    const cup = (x: number, y: number, z: number) =>
      Math.max(
        Math.hypot(x, y) - 2.15 - z * 0.2 + (paper ? 0.07 * Math.cos(Math.atan2(y, x) * 26) : 0),
        Math.abs(z + 1) - 1.4,
      );
    const dome = (x: number, y: number, z: number) =>
      ellipsoid(x, y, z - 0.5, 2.8, 2.8, 1.5) +
      0.14 * noise(x * 1.6 + s, y * 1.6, z * 1.6) +
      0.05 * noise(x * 5 + s, y * 5, z * 5);
    return sculpt(
      [3.1, 3.1, 2.5],
      90,
      (x, y, z) => join(cup(x, y, z), dome(x, y, z), 0.1),
      (x, y, z) =>
        dome(x, y, z) < cup(x, y, z) + 0.02
          ? mix(C, T, clamp(0.3 + 0.8 * noise(x * 1.4 + s, y * 1.4, z) + 0.3 * z))
          : paper
            ? K
            : mix(C, T, 0.3),
    );
  },
});
const ballOf = (a: string, b: string, fleck: string): Piece => ({
  grams: 24,
  make: ball(
    1.75,
    (x, y, z) => mix(two(a, b, 2)(x, y, z), hex(fleck), smooth(0.72, 0.8, spots(x, y, z, 4.5))),
    0.09,
  ),
});

/** A slice of a small loaf cake, flecked with what was baked in. */
const cakeSlice = (crumb: string, crust: string, fleck: string): Piece => ({
  grams: 60,
  flat: true,
  make: (r) => {
    const s = r.range(0, 99),
      [C, K, F] = [crumb, crust, fleck].map(hex),
      edge = (x: number, y: number) =>
        join(
          box(x, y + 0.8, 0, 3.9 + 0.09 * y, 2.6, 9, 0.5),
          ellipsoid(x, y - 1.4, 0, 3.9, 2.1, 9),
          0.5,
        );
    return sculpt(
      [4.6, 3.8, 1.1],
      90,
      (x, y, z) =>
        cut(edge(x, y), Math.abs(z) - 0.85, 0.15) + 0.06 * noise(x * 3 + s, y * 3, z * 3),
      (x, y, z) =>
        mix(
          mix(
            mix(C, K, 0.25 * spots(x + s, y, z, 2)),
            F,
            0.9 * smooth(0.68, 0.76, spots(x + s, y, z, 2.1)),
          ),
          K,
          smooth(-0.35, -0.12, edge(x, y)),
        ),
    );
  },
});
const squareCake = (crumb: string, top: string, fleck: string): Piece => ({
  grams: 65,
  flat: true,
  make: (r) => {
    const s = r.range(0, 99),
      [C, T, F] = [crumb, top, fleck].map(hex);
    return sculpt(
      [2.9, 2.9, 1.75],
      84,
      (x, y, z) =>
        box(x, y, z, 2.6, 2.5, 1.45, 0.22) +
        0.05 * noise(x * 3 + s, y * 3, z * 3) +
        0.1 * smooth(0.6, 1.2, z) * noise(x * 1.3 + s, y * 1.3),
      (x, y, z) =>
        mix(
          mix(
            mix(C, T, 0.3 * spots(x + s, y, z, 2)),
            mix(T, C, 0.4 * spots(x + s, y, 0, 1.2)),
            smooth(1.05, 1.3, z),
          ),
          F,
          0.9 * smooth(0.68, 0.76, spots(x + s, y, z, 1.9)),
        ),
    );
  },
});

export const grains: Record<string, Piece> = {
  rice: { grams: 0.03, flat: true, make: bean(0.46, 0.17, P.white, hex('#fff4de'), 0.1, 'moist') },
  bread: {
    grams: 45,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      const outline = (x: number, y: number) =>
        join(
          box(x, y + 0.7, 0, 4.3, 4, 9, 1.1),
          join(
            ellipsoid(x - 2, y - 2.6, 0, 2.9, 2.3, 9),
            ellipsoid(x + 2, y - 2.6, 0, 2.9, 2.3, 9),
            0.8,
          ),
          0.5,
        );
      return sculpt(
        [5.2, 5.4, 0.95],
        96,
        (x, y, z) =>
          cut(outline(x, y), Math.abs(z) - 0.75, 0.3) +
          0.07 * noise(x * 3 + s, y * 3, z * 3) +
          0.09 * smooth(0.3, 0.7, noise(x * 2.2 + s, y * 2.2, z * 2)),
        (x, y, z) =>
          mix(
            roast(hex('#e9c592'), x + s, y, z, 0.5),
            mix(P.crust, P.brown, spots(x, y, z, 1)),
            smooth(-0.42, -0.2, outline(x, y)),
          ),
      );
    },
  },

  brownRice: {
    grams: 0.03,
    flat: true,
    make: bean(0.46, 0.17, hex('#f3dfb4'), hex('#dcbc85'), 0.1, 'moist'),
  },
  bulgur: {
    grams: 0.03,
    flat: true,
    make: (r) =>
      sculpt(
        [0.3, 0.25, 0.2],
        10,
        (x, y, z) => box(x, y, z, 0.23, 0.18, 0.13, 0.09),
        two(r() < 0.5 ? '#dca75a' : '#c68a3e', '#efc682', 4),
      ),
  },
  couscous: {
    grams: 0.02,
    flat: true,
    make: (r) =>
      sculpt(
        [0.2, 0.2, 0.2],
        9,
        (x, y, z) => sphere(x, y, z, 0.155),
        two(r() < 0.5 ? '#f7d489' : '#e9ba64', '#ffe5a8', 4),
      ),
  },
  quinoa: {
    grams: 0.02,
    flat: true,
    make: (r) =>
      sculpt(
        [0.24, 0.24, 0.16],
        10,
        (x, y, z) => ellipsoid(x, y, z, 0.2, 0.2, 0.12),
        r() < 0.2 ? () => hex('#a5512c') : two('#f6e6bd', '#e2c78c', 5),
      ),
  },
  penne: {
    grams: 4.2,
    flat: true,
    make: (r) => {
      const c = mix(hex('#f9cb88'), hex('#efb769'), r()),
        n = r.range(0, 9);
      return sculpt(
        [2.7, 0.75, 0.75],
        70,
        (x, y, z) =>
          cut(
            cut(
              cut(
                Math.hypot(y, z) - 0.62 + 0.03 * Math.cos(Math.atan2(z, y) * 14 + n),
                0.42 - Math.hypot(y, z),
                0.05,
              ),
              Math.abs(x + y * 0.9) - 2,
              0.08,
            ),
            Math.abs(x) - 2.6,
            0.05,
          ),
        (_x, y, z) => mix(mix(c, P.brown, 0.35), c, smooth(0.4, 0.55, Math.hypot(y, z))),
        'smooth',
      );
    },
  },
  fusilli: {
    grams: 4,
    flat: true,
    make: (r) => {
      const a = r.range(0, 6),
        A = hex('#ffd592'),
        B = hex('#e9ae62');
      return sculpt(
        [2.2, 0.75, 0.75],
        60,
        (x, y, z) => {
          const t = x * 2.7 + a,
            c = Math.cos(t),
            s = Math.sin(t);
          return 0.7 * box(x, y * c + z * s, z * c - y * s, 2, 0.66, 0.15, 0.12);
        },
        (_x, y, z) => mix(B, A, smooth(0.15, 0.55, Math.hypot(y, z))),
        'smooth',
      );
    },
  },
  shell: {
    grams: 4,
    flat: true,
    soft: 0.9,
    make: (r) => {
      const c = mix(hex('#fbd08c'), hex('#eebb72'), r());
      return sculpt(
        [1.5, 1.1, 1],
        48,
        (x, y, z) =>
          cut(
            cut(
              ellipsoid(x, y, z, 1.35, 0.95, 0.85) + 0.03 * Math.cos(y * 16),
              -ellipsoid(x, y, z, 1.2, 0.8, 0.7),
              0.04,
            ),
            Math.abs(y) * -1 + 0.22 - Math.max(0, -z) * 9,
            0.08,
          ),
        () => c,
        'smooth',
      );
    },
  },
  gnocchi: {
    grams: 6,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [1.5, 1, 0.95],
        48,
        (x, y, z) =>
          ellipsoid(x, y, z, 1.25, 0.82, 0.75) + 0.05 * Math.cos(x * 11) * (z > 0 ? 1 : 0.2),
        (x, y, z) => roast(hex('#fbe0a0'), x + s, y, z, 0.35),
        'smooth',
      );
    },
  },
  sourdough: { grams: 40, flat: true, make: loaf(5.4, 3.7, 0.85, '#eed3a0', 0.45) },
  ciabatta: { grams: 40, flat: true, make: loaf(5.2, 3.1, 1, '#f9e3b6', 0.35) },
  breadCube: { grams: 3, make: cube(0.85, hex('#e9b768'), 0.75, 0.08, 0.08) },
  bunBottom: {
    grams: 30,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [5, 5, 1.1],
        90,
        (x, y, z) => disc(x, y, z, 4.6, 0.85, 0.6) + 0.05 * noise(x + s, y, z),
        (x, y, z) =>
          mix(
            mix(hex('#c9772c'), hex('#e0a04e'), spots(x, y, z, 0.8)),
            roast(hex('#fbe3b0'), x + s, y, z, 0.35),
            smooth(0.5, 0.7, z) * smooth(4.5, 4.2, Math.hypot(x, y)),
          ),
      );
    },
  },
  bunTop: {
    grams: 30,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99),
        seeds = Array.from({ length: 60 }, (_, i) => {
          const q = Math.sqrt((i + 0.5) / 60) * 3.6,
            a = i * 2.4 + r.range(-0.3, 0.3);
          return [Math.cos(a) * q, Math.sin(a) * q];
        });
      return sculpt(
        [5, 5, 2.4],
        96,
        (x, y, z) =>
          cut(ellipsoid(x, y, z + 1, 4.7, 4.7, 3), -(z + 0.9), 0.5) + 0.04 * noise(x + s, y, z),
        (x, y, z) =>
          mix(
            mix(
              hex('#b3601f'),
              hex('#dd9644'),
              spots(x, y, z, 0.6) * 0.6 + smooth(0.8, -0.8, z) * 0.5,
            ),
            hex('#fff0cf'),
            z > 0 && seeds.some((q) => Math.hypot(x - q[0]!, (y - q[1]!) * 1.5) < 0.19) ? 0.95 : 0,
          ),
        'smooth',
      );
    },
  },
  pancake: {
    grams: 55,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [4.9, 4.9, 0.6],
        96,
        (x, y, z) => disc(x, y, z, 4.5 + 0.15 * noise(Math.atan2(y, x) + s, 1), 0.42, 0.35),
        (x, y, z) =>
          mix(
            mix(hex('#c47a2c'), hex('#e0a24c'), spots(x + s, y, 0, 0.9)),
            hex('#fbdc9a'),
            smooth(4.0, 4.4, Math.hypot(x, y)) * (Math.abs(z) < 0.35 ? 1 : 0.5),
          ),
        'food',
      );
    },
  },
  crispPancake: {
    grams: 18,
    flat: true,
    make: slice(2.6, 0.45, () => hex('#e9b35a'), hex('#c57c2e'), 0.8),
  },
  cookie: {
    grams: 30,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [3.3, 3.3, 0.95],
        80,
        (x, y, z) =>
          cut(ellipsoid(x, y, z + 0.4, 3, 3, 1.1), -(z + 0.5), 0.2) +
          0.12 * noise(x * 2.6 + s, y * 2.6, z * 2.6) +
          0.06 * noise(x * 6 + s, y * 6, z),
        (x, y, z) =>
          mix(
            roast(hex('#dfa45a'), x + s, y, z, 0.45),
            hex('#f6dca4'),
            0.8 * smooth(0.66, 0.74, spots(x + s, y, z, 3.2)),
          ),
      );
    },
  },
  cracker: {
    grams: 14,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [3.1, 2.3, 0.4],
        90,
        (x, y, z) =>
          box(
            x + 0.1 * noise(y * 2 + s, 1),
            y + 0.1 * noise(x * 2 + s, 5),
            z - 0.05 * noise(x * 0.7 + s, y),
            2.8,
            2,
            0.2,
            0.12,
          ) +
          0.09 * noise(x * 5 + s, y * 5, z),
        (x, y, z) => {
          const k = spots(x + s, y, 0, 3.6);
          return k > 0.68
            ? hex('#7d8a42')
            : k < 0.3
              ? hex('#f6e2b4')
              : k < 0.42
                ? hex('#7a4420')
                : mix(hex('#c08a48'), hex('#9a6228'), spots(x, y + s, z, 2));
        },
      );
    },
  },
  oatCracker: {
    grams: 12,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return slice(
        2.4,
        0.28,
        (q, a) =>
          mix(
            hex('#e2b46c'),
            hex('#f7e0ac'),
            smooth(0.6, 0.7, spots(Math.cos(a) * q * 3 + s, Math.sin(a) * q * 3, 0, 2.4)),
          ),
        hex('#c08a44'),
        0.3,
      )(r);
    },
  },
  muffin: muffin('#dba050', '#b3681f'),
  muffinGreen: muffin('#d9b45c', '#a9752a'),
  muffinDark: muffin('#7a4322', '#4a2412'),
  scone: muffin('#ecc47c', '#c98a3c', false),
  pitaChip: {
    grams: 5,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99),
        R = 2.6;
      return sculpt(
        [2.6, 2.4, 0.55],
        60,
        (x, y, z) =>
          cut(
            Math.max(y - 1.2, -y * 0.5 + Math.abs(x) * 0.87 - 1.2),
            Math.abs(z - 0.04 * x * x + 0.12 * y) - 0.16,
            0.08,
          ) +
          0.02 * noise(x * R + s, y * 3),
        (x, y, z) => roast(hex('#e9b765'), x + s, y, z, 0.7),
      );
    },
  },
  crispSlice: {
    grams: 3,
    flat: true,
    soft: 0.9,
    make: (r) => {
      const s = r.range(0, 99),
        a = r.range(0.06, 0.14),
        f = (l: number) =>
          sheet(
            40,
            14,
            (u, v) => {
              const A = u * 2 * Math.PI,
                q = v * 2.1 * (1 + 0.05 * noise(Math.cos(A) + s, Math.sin(A))),
                x = Math.cos(A) * q,
                y = Math.sin(A) * q;
              return [x, y, a * x * x - a * 0.5 * y * y + 0.12 * noise(x + s, y) + l];
            },
            (u, v) =>
              mix(
                roast(hex('#f2852a'), u * 6 + s, v * 4, 0, 0.5),
                hex('#a04a1c'),
                smooth(0.86, 0.96, v),
              ),
          );
      return merge([f(0), f(0.12)]);
    },
  },
  rollSlice: {
    grams: 22,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99),
        R = 2.1;
      return sculpt(
        [2.3, 2.3, 1.3],
        84,
        (x, y, z) => disc(x, y, z, R, 1.1, 0.12) + 0.03 * noise(x * 4 + s, y * 4, z * 3),
        (x, y, z) => {
          const q = Math.hypot(x, y),
            a = Math.atan2(y, x),
            t = (q / 0.62 - a / 6.283 + 9) % 1;
          if (q > R - 0.12 && Math.abs(z) < 1) return roast(hex('#f3d79c'), x + s, y, z, 0.3);
          return t < 0.3
            ? hex('#f4dba6')
            : t < 0.52
              ? hex('#ecca8a')
              : spots(x + s, y, 0, 2) > 0.62
                ? hex('#f28a24')
                : spots(x, y + s, 0, 2.4) > 0.5
                  ? hex('#3f7f22')
                  : hex('#dcebaa');
        },
      );
    },
  },
  granola: {
    grams: 3,
    make: lump(
      0.9,
      0.75,
      0.55,
      0.2,
      (x, y, z) =>
        mix(
          roast(hex('#d9a050'), x, y, z, 0.5),
          hex('#f7e0ac'),
          smooth(0.6, 0.72, spots(x, y, z, 4)),
        ),
      'food',
      26,
    ),
  },
  ballPale: ballOf('#d9b477', '#e9cd98', '#fff2d0'),
  ballOrange: ballOf('#d98436', '#efa552', '#fff0d4'),
  ballDark: ballOf('#3a1c10', '#54291a', '#7a4428'),
  ballCarrot: ballOf('#a5672c', '#c98a42', '#f28a24'),
  ballGreen: ballOf('#7a8a34', '#9aa848', '#e2dcae'),
  bark: {
    grams: 40,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99),
        k = [0, 1, 2, 3, 4].map((i) => [i * 1.257 + r.range(-0.25, 0.25), r.range(2.4, 3.5)]);
      return sculpt(
        [4.6, 4.6, 0.6],
        96,
        (x, y, z) =>
          cut(
            Math.max(...k.map(([a, d]) => x * Math.cos(a!) + y * Math.sin(a!) - d!)),
            Math.abs(z) - 0.4,
            0.1,
          ) +
          0.02 * noise(x * 2 + s, y * 2, z),
        (x, y) => {
          const k2 = spots(x + s, y, 0, 1.1);
          return mix(
            mix(hex('#fffaf2'), hex('#f6a6b6'), smooth(0.55, 0.66, k2)),
            hex('#c91f47'),
            smooth(0.66, 0.74, k2),
          );
        },
        'cream',
      );
    },
  },

  cakePlain: cakeSlice('#ecc27c', '#b97a34', '#c98f4a'),
  cakeOrange: cakeSlice('#e39a45', '#a9622a', '#f47c1a'),
  cakeDark: cakeSlice('#5a3018', '#3a1c0e', '#2a120a'),
  cakeBerry: cakeSlice('#e9bd7e', '#b97a34', '#a82a4a'),
  cakeGreen: cakeSlice('#d9b96a', '#a9742f', '#5f8a2c'),
  cakeBlue: cakeSlice('#e6bd80', '#b97a34', '#3a3a72'),
  squarePlain: squareCake('#edc57e', '#cf8f3e', '#b0702c'),
  squareBerry: squareCake('#edc57e', '#cf8f3e', '#b3224a'),
  squareOrange: squareCake('#e6a04a', '#c27a30', '#f0801c'),
  brownie: squareCake('#4a2414', '#3a1a0e', '#5e3420'),
  oatBar: {
    grams: 45,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [4.3, 1.9, 1.2],
        96,
        (x, y, z) =>
          box(x, y, z, 3.9, 1.5, 0.85, 0.25) +
          0.13 * noise(x * 2.6 + s, y * 2.6, z * 2.6) +
          0.06 * noise(x * 6 + s, y * 6, z * 6),
        (x, y, z) => {
          const k = spots(x + s, y, z, 3);
          return k > 0.7
            ? hex('#f6dfae')
            : k < 0.26
              ? hex('#7a4320')
              : mix(hex('#d09a4c'), hex('#b3752e'), spots(x, y + s, z, 1.6));
        },
      );
    },
  },
  eggMuffin: {
    grams: 70,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [2.9, 2.9, 2.1],
        84,
        (x, y, z) =>
          join(
            Math.max(Math.hypot(x, y) - 2.2 - z * 0.2, Math.abs(z + 0.3) - 1.5),
            ellipsoid(x, y, z - 0.7, 2.5, 2.5, 0.9),
            0.3,
          ) +
          0.09 * noise(x * 1.8 + s, y * 1.8, z * 1.8),
        (x, y, z) => {
          const k = spots(x + s, y, z, 1.7);
          return mix(
            k > 0.74 ? hex('#4f8a2a') : k < 0.24 ? hex('#d9391c') : hex('#ffd766'),
            hex('#c98230'),
            0.7 * smooth(0.5, 0.8, spots(x, y + s, z, 1.1)) * smooth(0.2, 0.9, z),
          );
        },
        'moist',
      );
    },
  },
  lolly: {
    grams: 60,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [6.6, 2, 0.9],
        110,
        (x, y, z) =>
          Math.min(
            box(x + 1.6, y, z, 4.2, 1.75, 0.75, 0.7) + 0.03 * noise(x * 2 + s, y * 2, z),
            box(x - 4, y, z, 2.3, 0.42, 0.13, 0.12),
          ),
        (x, y, z) =>
          x > 2.65
            ? hex('#e3c08a')
            : mix(hex('#fffaf2'), hex('#f9e3e0'), smooth(0.5, 0.8, spots(x + s, y, z, 1.2))),
        'cream',
      );
    },
  },
  cucumberThick: {
    grams: 16,
    flat: true,
    make: slice(
      2,
      0.5,
      (q, a) =>
        mix(
          mix(hex('#e4efb4'), P.lime, smooth(0.55, 0.95, q)),
          P.white,
          0.5 * smooth(0.3, 0.7, Math.sin(a * 9)) * smooth(0.25, 0.35, q) * smooth(0.62, 0.5, q),
        ),
      P.deepGreen,
    ),
  },
  greenPatty: {
    grams: 32,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [2.9, 2.9, 0.85],
        76,
        (x, y, z) => disc(x, y, z, 2.6, 0.6, 0.45) + 0.1 * noise(x * 2.4 + s, y * 2.4, z * 2.4),
        (x, y, z) =>
          mix(
            roast(hex('#d9a852'), x + s, y, z, 0.75),
            hex('#3f7424'),
            smooth(0.55, 0.68, spots(x + s, y, z, 2.4)),
          ),
      );
    },
  },
  flatbread: {
    grams: 70,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      return sculpt(
        [8, 8, 0.5],
        120,
        (x, y, z) =>
          disc(
            x,
            y,
            z - 0.12 * smooth(6, 7.4, Math.hypot(x, y)) - 0.05 * noise(x * 0.7 + s, y * 0.7),
            7.5 + 0.12 * noise(Math.atan2(y, x) * 2 + s, 1),
            0.24,
            0.2,
          ),
        (x, y, z) =>
          mix(
            mix(hex('#f6dca8'), hex('#e6bd7a'), spots(x + s, y, 0, 0.7)),
            hex('#a4612a'),
            0.85 * smooth(0.66, 0.84, spots(x, y + s, z, 1.1)) +
              0.5 * smooth(6.8, 7.5, Math.hypot(x, y)),
          ),
        'dough',
      );
    },
  },
  stuffedPotato: {
    grams: 200,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99),
        hull = (x: number, y: number, z: number) =>
          ellipsoid(x, y, z, 5.6, 2.7, 2.4) + 0.12 * noise(x * 0.8 + s, y, z),
        slit = (x: number, y: number) => Math.abs(y) - 1.15 * (1 - (x / 4.9) ** 2),
        pulp = (x: number, y: number, z: number) =>
          Math.max(hull(x, y, z) + 0.1, slit(x, y) - 0.1) +
          0.16 * noise(x * 2.5 + s, y * 2.5, z * 2);
      return sculpt(
        [5.9, 3, 2.7],
        100,
        (x, y, z) =>
          Math.min(cut(hull(x, y, z), -Math.max(slit(x, y), 0.9 - z), 0.2), pulp(x, y, z)),
        (x, y, z) =>
          pulp(x, y, z) < 0.03 && z > 0.4
            ? two('#f7913a', '#ffae5c', 2)(x + s, y, z)
            : mix(hex('#a9522c'), hex('#7f3a20'), spots(x + s, y, z, 1.3)),
      );
    },
  },
};
