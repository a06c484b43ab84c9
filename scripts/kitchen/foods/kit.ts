// Every ingredient as cut and cooked. A piece is a shape, a paint rule and its weight.
import {
  box,
  clamp,
  cut,
  disc,
  ellipsoid,
  hex,
  type Mesh,
  merge,
  mix,
  noise,
  type Random,
  type RGB,
  sculpt,
  sheet,
  smooth,
  sphere,
  strand,
  type V3,
} from '../geometry';

export type Piece = {
  grams: number; // weight of one piece: decides how many there are
  make: (r: Random) => Mesh;
  flat?: boolean; // falls lying down instead of tumbling
  soft?: number; // collider size; below 1 lets leaves and berries nestle
};

export const paints = Object.fromEntries(
  Object.entries({
    tomato: '#d8260f',
    tomatoFlesh: '#ec4a2b',
    tomatoGel: '#e8752a',
    seed: '#f7d98a',
    green: '#4f8f1f',
    deepGreen: '#2c6b1c',
    lime: '#a9cf4a',
    paleGreen: '#d9e8a0',
    cream: '#fff3d8',
    white: '#fffaf0',
    yolk: '#ffab0a',
    brown: '#8a4512',
    gold: '#dc9434',
    dark: '#3a1c0c',
    salmon: '#fb8257',
    fat: '#ffcfae',
    potato: '#fbc966',
    avocado: '#e3df74',
    carrot: '#f9801c',
    red: '#d61f12',
    yellow: '#ffc21a',
    purple: '#7d2456',
    crust: '#a9591d',
    crumb: '#f8deaa',
    blue: '#33406f',
    rasp: '#d81e45',
  }).map(([k, v]) => [k, hex(v)]),
) as Record<string, RGB>;
export const P = paints;
export const spots = (x: number, y: number, z: number, f: number) =>
  0.5 + 0.5 * noise(x * f + 7, y * f + 3, z * f);
export const roast = (c: RGB, x: number, y: number, z: number, much: number): RGB =>
  mix(
    mix(c, P.gold, clamp(much * 1.2 * spots(x, y, z, 1.7))),
    P.brown,
    clamp(much * 1.6 * (spots(x, y, z, 2.6) - 0.45)),
  );

// --- families: one function for many vegetables ---
export const slice =
  (R: number, h: number, face: (r: number, a: number) => RGB, skin: RGB, browned = 0) =>
  (r: Random) => {
    const s = r.range(0, 99),
      w = r.range(0.92, 1.05);
    return sculpt(
      [R * 1.1, R * 1.1, h],
      40,
      (x, y, z) => disc(x * w, y, z + 0.03 * noise(x + s, y), R, h, h * 0.5),
      (x, y, z) => {
        const q = Math.hypot(x * w, y) / R;
        return roast(
          mix(face(q, Math.atan2(y, x)), skin, smooth(0.9, 0.95, q)),
          x + s,
          y,
          z,
          browned * (1 - 0.6 * smooth(0.9, 0.95, q)),
        );
      },
    );
  };
export const cube =
  (a: number, c: RGB, browned: number, rough = 0.02, r0 = 0.14) =>
  (r: Random) => {
    const s = r.range(0, 99),
      k: V3 = [a * r.range(0.85, 1.15), a * r.range(0.85, 1.1), a * r.range(0.8, 1)];
    return sculpt(
      [k[0] + 0.1, k[1] + 0.1, k[2] + 0.1],
      26,
      (x, y, z) =>
        box(x, y, z, ...k, a * r0 * 2) +
        rough * noise(x * 4 + s, y * 4, z * 4) +
        rough * 2 * noise(x * 1.6 + s, y * 1.6, z * 1.6),
      (x, y, z) => roast(c, x + s, y, z, browned),
    );
  };
export const stick =
  (len: number, w: number, c: RGB, inner: RGB, bend = 0.3) =>
  (r: Random) => {
    const s = r.range(0, 99),
      b = bend * r.range(0.5, 1.4);
    return sculpt(
      [len + 0.1, w + 0.1, w * 0.6 + b + 0.1],
      44,
      (x, y, z) => box(x, y, z - b * (1 - (x / len) ** 2) + b / 2, len, w, w * 0.42, w * 0.3),
      (x, y, z) =>
        mix(
          inner,
          c,
          smooth(
            -0.15,
            0.05,
            z - b * (1 - (x / len) ** 2) + b / 2 + 0.04 * noise(x * 3 + s, y * 3),
          ),
        ),
    );
  };
export const bean =
  (a: number, b: number, c: RGB, c2: RGB, bend = 0.5, look = 'moist') =>
  (r: Random) => {
    const s = r.range(0, 99);
    return sculpt(
      [a * 1.2, b * 1.6, b * 1.3],
      20,
      (x, y, z) => ellipsoid(x, y + (bend * x * x) / a - bend * a * 0.3, z, a, b, b * 0.9),
      (x, y, z) => mix(c, c2, spots(x + s, y, z, 1.5)),
      look,
    );
  };
export const leaf =
  (len: number, wide: number, c: RGB, rib: RGB, ruffle: number, curl: number) => (r: Random) => {
    const s = r.range(0, 99),
      k = curl * r.range(0.6, 1.5);
    return sheet(
      30,
      44,
      (u, v) => {
        const q = u * 2 - 1,
          w =
            wide *
            Math.sin(Math.PI * clamp(v * 0.94 + 0.05)) ** 0.7 *
            (1 + 0.14 * noise(v * 9 + s, q > 0 ? 3 : 7) * Math.abs(q));
        const edge = q * q;
        return [
          q * w,
          (v - 0.5) * len,
          k * (edge * wide * 0.55 + (v - 0.5) ** 2 * len * 0.7) +
            ruffle * edge * noise(v * 7 + s, q * 2, s) +
            0.03 * Math.abs(noise(q * 6, v * 10 + s)),
        ];
      },
      (u, v) => {
        const q = Math.abs(u * 2 - 1),
          vein =
            smooth(0.12, 0.02, q) +
            0.35 * smooth(0.8, 1, Math.cos((v * 7 - q * 2.2) * 2 * Math.PI));
        return mix(mix(c, rib, clamp(vein)), rib, smooth(0.35, 0, v) * 0.8);
      },
      'leaf',
    );
  };
export const tomatoFace = (q: number, a: number): RGB => {
  const chamber =
    smooth(0.28, 0.36, q) * smooth(0.82, 0.74, q) * smooth(0.1, 0.35, Math.abs(Math.sin(a * 1.5)));
  const seed =
    chamber * smooth(0.55, 0.8, Math.sin(a * 13)) * smooth(0.45, 0.5, q) * smooth(0.74, 0.68, q);
  return mix(mix(P.tomatoFlesh, P.tomatoGel, chamber * 0.9), P.seed, seed);
};
export const ball =
  (R: number, c: (x: number, y: number, z: number) => RGB, bumps = 0, look = 'food') =>
  (r: Random) => {
    const s = r.range(0, 99);
    return sculpt(
      [R * 1.15, R * 1.15, R * 1.15],
      bumps ? 64 : 30,
      (x, y, z) =>
        sphere(x, y, z, R) +
        bumps * noise(x * 3 + s, y * 3, z * 3) +
        bumps * 0.6 * noise(x * 8 + s, y * 8, z * 8),
      (x, y, z) => c(x + s, y, z),
      look,
    );
  };

/** A soft lump: torn cheese, mince, scrambled egg, cooked fruit. */
export const lump =
  (
    a: number,
    b: number,
    c: number,
    rough: number,
    paint: (x: number, y: number, z: number) => RGB,
    look = 'food',
    cells = 26,
  ) =>
  (r: Random) => {
    const s = r.range(0, 99),
      k: V3 = [a * r.range(0.8, 1.15), b * r.range(0.85, 1.15), c * r.range(0.85, 1.1)];
    return sculpt(
      [k[0] + rough * 1.8, k[1] + rough * 1.8, k[2] + rough * 1.8],
      cells,
      (x, y, z) =>
        ellipsoid(x, y, z, ...k) +
        rough * noise(x * 1.7 + s, y * 1.7, z * 1.7) +
        rough * 0.5 * noise(x * 4.5 + s, y * 4.5, z * 4.5),
      (x, y, z) => paint(x + s, y, z),
      look,
    );
  };
export const two = (a: string, b: string, f = 1.6) => {
  const A = hex(a),
    B = hex(b);
  return (x: number, y: number, z: number) => mix(A, B, spots(x, y, z, f));
};
/** One segment of a round fruit: skin outside, flesh on both cuts. */
export const segment =
  (
    R: number,
    open: number,
    skin: (x: number, y: number, z: number) => RGB,
    flesh: (q: number, a: number) => RGB,
    core = 0,
    look = 'moist',
  ) =>
  (r: Random) => {
    const s = r.range(0, 99),
      off = R * 0.55;
    const side = (x: number, y: number) => Math.abs(y) * Math.cos(open) - x * Math.sin(open);
    return sculpt(
      [R * 1.02, R, R * 1.02],
      52,
      (x, y, z) => {
        const X = x + off;
        const d = cut(ellipsoid(X, y, z, R, R, R * 0.95), side(X, y), 0.14);
        return core ? cut(d, core - Math.hypot(X, z * 0.7), 0.15) : d;
      },
      (x, y, z) => {
        const X = x + off,
          q = Math.hypot(X, y, z / 0.95) / R;
        return q > 0.95 ? skin(x + s, y, z) : flesh(q, Math.atan2(z, X));
      },
      look,
    );
  };
/** A wavy ribbon: ham, smoked salmon, bacon, shavings. */
export const ribbon =
  (
    len: number,
    wide: number,
    wave: number,
    waves: number,
    paint: (u: number, v: number, s: number) => RGB,
    look = 'moist',
  ) =>
  (r: Random) => {
    const s = r.range(0, 99),
      w = waves * r.range(0.8, 1.2);
    const face = (lift: number) =>
      sheet(
        22,
        46,
        (u, v) => {
          const q = u * 2 - 1,
            ease = Math.min(1, 5 * Math.min(v, 1 - v)) ** 0.5;
          return [
            q * wide * (0.85 + 0.15 * noise(v * 4 + s, u)) * (0.6 + 0.4 * ease),
            (v - 0.5) * len,
            wave * Math.sin(v * w * 2 * Math.PI + q * 0.7 + s) * (0.7 + 0.3 * q) + lift,
          ];
        },
        (u, v) => paint(u, v, s),
        look,
      );
    return merge([face(0), face(0.1)]);
  };
export const shred =
  (len: number, w: number, a: string, b: string, curl = 0.5, look = 'moist') =>
  (r: Random) => {
    const s = r.range(0, 99),
      l = len * r.range(0.6, 1.2),
      c = mix(hex(a), hex(b), r());
    return strand(
      Array.from({ length: 12 }, (_, i): V3 => {
        const t = i / 11 - 0.5;
        return [t * l, curl * noise(t * 3 + s, 1), 0.3 * curl * (1 + noise(t * 3 + s, 5))];
      }),
      (t) => w * (0.55 + 0.45 * Math.sin(Math.PI * clamp(t, 0.03, 0.97))),
      () => c,
      look,
    );
  };
