// Things around the food.
import {
  box,
  capsule,
  clamp,
  cut,
  ellipsoid,
  hex,
  join,
  type Mesh,
  merge,
  mix,
  noise,
  type Random,
  type RGB,
  sculpt,
  sheet,
  smooth,
} from './geometry';

/** Folded linen with a stripe near its edge. */
export function napkin(r: Random, color: RGB): Mesh {
  const s = r() * 99,
    stripe = mix(color, hex('#9a5a3c'), 0.45);
  const layer = (z: number, w: number, l: number) =>
    sheet(
      70,
      90,
      (u, v) => {
        const x = (u - 0.5) * w,
          y = (v - 0.5) * l,
          edge = smooth(0, 0.03, Math.min(u, 1 - u, v, 1 - v));
        return [
          x + 0.12 * noise(y * 0.4, s),
          y + 0.12 * noise(x * 0.4, s),
          (z + 0.06 * (1 + noise(x * 0.35 + s, y * 0.25))) * edge,
        ];
      },
      (_u, v) =>
        mix(
          color,
          stripe,
          smooth(0.012, 0.006, Math.abs(Math.abs(v - 0.5) - 0.42)) +
            smooth(0.007, 0.003, Math.abs(Math.abs(v - 0.5) - 0.395)),
        ),
      'cloth',
    );
  return merge([layer(0.1, 11, 17), layer(0.28, 10.7, 16.6)]);
}
const handle = (x: number, y: number, z: number) =>
  box(x + 4.2, y, z - 0.02 * (x + 4) ** 2 * 0.3, 5, 0.42 - 0.03 * x * 0.6, 0.13, 0.12);
/** Cutlery is the same on every table. */
function once(make: () => Mesh): () => Mesh {
  let made: Mesh | undefined;
  return () => {
    made ??= make();
    return made;
  };
}
export const spoon = once(() =>
  sculpt(
    [9.8, 2, 1.6],
    150,
    (x, y, z) =>
      join(
        handle(x, y, z),
        cut(
          ellipsoid(x - 3, y, z - 0.25, 2.9, 1.75, 0.75),
          -ellipsoid(x - 3, y, z - 0.55, 2.75, 1.6, 0.8),
          0.08,
        ),
        0.5,
      ),
    () => hex('#d9b27c'),
    'steel',
  ),
);
export const fork = once(() =>
  sculpt(
    [9.8, 2, 1.2],
    150,
    (x, y, z) => {
      const h = 0.05 * clamp(x - 1, 0, 9) * (4.5 - x) * 0.5,
        tines = Math.min(
          ...[-1, -0.34, 0.34, 1].map((t) =>
            capsule(x, y, z - h, [3, t * 0.95, 0], [6.2, t * 0.88, 0.1], 0.19, 0.12),
          ),
        );
      return join(
        join(handle(x, y, z), ellipsoid(x - 2.4, y, z - h, 1.5, 1.2, 0.16), 0.5),
        tines,
        0.12,
      );
    },
    () => hex('#d9b27c'),
    'steel',
  ),
);

/** Half a rolled tortilla: closed at the back, cut slantwise in front. */
export function tortilla(r: Random): Mesh {
  const s = r() * 99;
  return sculpt(
    [6.2, 3, 3],
    110,
    (x, y, z) => {
      const a = Math.atan2(z, y),
        q = Math.hypot(y, z),
        R = 2.45 + 0.05 * noise(x * 0.8 + s, a * 2);
      const outer = Math.max(capsule(x, y, z, [-3.4, 0, 0], [9, 0, 0], R), x - 2.4 + z * 0.75);
      const wall = cut(outer, -capsule(x, y, z, [-2.5, 0, 0], [9, 0, 0], R - 0.24), 0.08);
      const lap = Math.max(
        Math.abs(q - R - 0.05) - 0.1,
        Math.abs(a - 1.2) - 0.5,
        x - 2.4 + z * 0.75,
        -x - 3.6,
      ); // outer flap
      return join(wall, lap, 0.1);
    },
    (x, y, z) => {
      const t = noise(x * 1.1 + s, y * 1.1, z * 1.1) + 0.5 * noise(x * 3 + s, y * 3, z * 3);
      return mix(
        mix(hex('#f9e3b6'), hex('#eac88d'), 0.5 + 0.5 * noise(x, y, z)),
        hex('#a8642a'),
        0.75 * smooth(0.42, 0.85, t),
      );
    },
    'dough',
  );
}

/** Half a pitta as a pocket: round below, open at the straight edge (+y). */
export function pita(r: Random): Mesh {
  const s = r() * 99;
  const body = (x: number, y: number, z: number, k: number) =>
    Math.max(
      ellipsoid(x, y - 1.6, z, 6 - k, 5.6 - k, 1.75 + 0.25 * clamp(y + 2, 0, 4) - k),
      y - 1.6 + 0.12 * noise(x + s, z),
    );
  return sculpt(
    [6.3, 4.6, 3.1],
    110,
    (x, y, z) =>
      cut(
        body(x, y, z, 0) + 0.05 * noise(x * 1.3 + s, y * 1.3, z),
        -Math.max(ellipsoid(x, y - 1.6, z, 5.6, 5.2, 1.42 + 0.25 * clamp(y + 2, 0, 4)), -9),
        0.08,
      ),
    (x, y, z) => {
      const t = noise(x * 0.9 + s, y * 0.9, z * 0.9) + 0.5 * noise(x * 2.6 + s, y * 2.6, z * 2.6);
      return mix(
        mix(hex('#f3d39a'), hex('#e0b068'), 0.5 + 0.5 * noise(x, y, z)),
        hex('#a0602a'),
        0.8 * smooth(0.3, 0.85, t),
      );
    },
    'dough',
  );
}
