/*
 * Builds a handful of foods from formulas instead of stored models. Each `make` gives `sculpt` a
 * box somewhat larger than the food, a function that is negative inside the shape and positive
 * outside, and a function that colours a point. In these formulas `Math.min` unites two shapes and
 * `Math.max` keeps their overlap. The random `s` shifts the noise and the spots, so pieces of one
 * kind differ while their measures stay the same.
 */
import {
  box,
  capsule,
  cut,
  disc,
  ellipsoid,
  hex,
  join,
  mix,
  noise,
  sculpt,
  smooth,
} from '../geometry';
import { type Piece, roast, spots, two } from './kit';

/** What only a few dishes need. */
export const special: Record<string, Piece> = {
  fries: {
    grams: 9,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      // The term in x squared bends the stick, by about 0.16 at its ends. From 2.3 outwards the
      // colour turns to a darker brown.
      return sculpt(
        [3.1, 0.75, 0.7],
        50,
        (x, y, z) =>
          box(x, y + 0.02 * x * x, z, 2.8, 0.48, 0.46, 0.14) +
          0.03 * noise(x * 2 + s, y * 3, z * 3),
        (x, y, z) =>
          mix(
            roast(hex('#ffcf6a'), x + s, y, z, 0.45),
            hex('#b9702a'),
            0.7 * smooth(2.3, 2.8, Math.abs(x)),
          ),
        'smooth',
      );
    },
  },
  rolledTortilla: {
    grams: 150,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      // The first shape is the closed roll, the second a thin shell just outside it, one radian
      // wide, which shows as the loose edge of the wrap. Past 5.35 the colour is that of the
      // filling, at the open ends.
      return sculpt(
        [5.9, 1.9, 1.8],
        100,
        (x, y, z) =>
          Math.min(
            Math.max(Math.hypot(y, z * 1.08) - 1.6 - 0.05 * noise(x + s, y), Math.abs(x) - 5.5),
            Math.max(
              Math.abs(Math.hypot(y, z * 1.08) - 1.68) - 0.08,
              Math.abs(Math.atan2(z, y) - 1.1) - 0.5,
              Math.abs(x) - 5.5,
            ),
          ),
        (x, y, z) =>
          Math.abs(x) > 5.35
            ? two('#b5552c', '#e2b35a', 2)(x, y + s, z)
            : mix(
                mix(hex('#f3d7a0'), hex('#e0b56e'), spots(x + s, y, z, 0.9)),
                hex('#a4612a'),
                0.8 * smooth(0.62, 0.82, spots(x, y + s, z, 1.2)),
              ),
        'dough',
      );
    },
  },
  tortillaSmall: {
    grams: 40,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      // The x squared term curls two sides up, by 0.55 at x = 5. The factor 0.9 shrinks the
      // distance but leaves the surface where it is.
      return sculpt(
        [5.5, 5.5, 0.9],
        110,
        (x, y, z) =>
          disc(
            x,
            y,
            z - 0.022 * x * x + 0.25 - 0.04 * noise(x + s, y),
            5.1 + 0.1 * noise(Math.atan2(y, x) * 2 + s, 1),
            0.17,
            0.14,
          ) * 0.9,
        (x, y, z) =>
          mix(
            mix(hex('#f7dfad'), hex('#e9c283'), spots(x + s, y, 0, 0.8)),
            hex('#a4612a'),
            0.85 * smooth(0.66, 0.84, spots(x, y + s, z, 1.3)),
          ),
        'dough',
      );
    },
  },
  quesadilla: {
    grams: 90,
    flat: true,
    make: (r) => {
      // `wedge` is a sector with its tip at x = -3.2, a radius of 7 and 0.62 radians to either
      // side, so it ends at x = 3.8.
      const s = r.range(0, 99),
        wedge = (x: number, y: number) =>
          Math.max(
            Math.hypot(x + 3.2, y) - 7,
            Math.abs(y) * Math.cos(0.62) - (x + 3.2) * Math.sin(0.62),
          );
      return sculpt(
        [4.1, 4.4, 1],
        100,
        (x, y, z) =>
          cut(
            wedge(x, y) + (Math.abs(z) < 0.4 ? 0.06 * noise(x * 4 + s, y * 4, z * 3) : 0),
            Math.abs(z) - 0.72,
            0.14,
          ),
        (x, y, z) => {
          const k = spots(x + s, y, z, 2.4);
          // The band between the two sheets shows filling: a `k` of 0.7 gives red, 0.2 green and
          // 0.5 yellow.
          return Math.abs(z) < 0.42
            ? k > 0.66
              ? hex('#d0301a')
              : k < 0.3
                ? hex('#4f8a2a')
                : hex('#ffcf5a')
            : mix(
                mix(hex('#f0cd90'), hex('#dcaa60'), spots(x + s, y, 0, 0.9)),
                hex('#9a5524'),
                0.85 * smooth(0.58, 0.8, spots(x, y + s, 0, 1.3)),
              );
        },
        'dough',
      );
    },
  },
  satay: {
    grams: 70,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99),
        lumps = [-3, -1, 1, 3].map((x) => [
          x + r.range(-0.15, 0.15),
          r.range(-0.15, 0.15),
          r.range(0.95, 1.15),
        ]);
      // The start value of 9 lies far outside, so the first lump replaces it.
      const meat = (x: number, y: number, z: number) =>
        lumps.reduce(
          (d, q) => join(d, ellipsoid(x - q[0]!, y - q[1]!, z, 1.12, q[2]!, 0.85), 0.2),
          9,
        ) +
        0.08 * noise(x * 2 + s, y * 2, z * 2);
      // The stick runs from -7.2 to 5.4 and so shows more on one side. Points within 0.05 of the
      // meat take its colour, since the surface lies near zero, not exactly on it.
      return sculpt(
        [7.6, 1.5, 1.2],
        120,
        (x, y, z) => Math.min(meat(x, y, z), capsule(x, y, z, [-7.2, 0, 0], [5.4, 0, 0], 0.14)),
        (x, y, z) =>
          meat(x, y, z) < 0.05
            ? mix(
                mix(hex('#c47a34'), hex('#8a4a1c'), spots(x + s, y, z, 1.3)),
                hex('#4a2410'),
                0.7 * smooth(0.62, 0.8, spots(x, y + s, z, 1.6)),
              )
            : hex('#e3c28a'),
        'wet',
      );
    },
  },
  schnitzel: {
    grams: 120,
    flat: true,
    make: (r) => {
      const s = r.range(0, 99);
      // The factor on y makes one end broader: at x = 4 the half width is about 2.4, at x = -4
      // about 1.6.
      return sculpt(
        [5.5, 3.9, 1],
        110,
        (x, y, z) =>
          ellipsoid(x, y * (1 - 0.05 * x), z, 5, 3.2, 0.72) +
          0.12 * noise(x * 0.8 + s, y * 0.8, z) +
          0.07 * noise(x * 4 + s, y * 4, z * 4),
        (x, y, z) => roast(hex('#d9963f'), x + s, y, z, 0.75),
      );
    },
  },
};
