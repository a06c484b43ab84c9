/** A point in metres or a direction: the floor is y = 0, a standing figure faces +Z, its left is +X. */
export type Vec = readonly [x: number, y: number, z: number];

export const add = (a: Vec, b: Vec): Vec => [a[0] + b[0], a[1] + b[1], a[2] + b[2]];
export const sub = (a: Vec, b: Vec): Vec => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
export const mul = (v: Vec, k: number): Vec => [v[0] * k, v[1] * k, v[2] * k];
export const dot = (a: Vec, b: Vec): number => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const cross = (a: Vec, b: Vec): Vec => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
export const len = (v: Vec): number => Math.hypot(...v);
export const distance = (a: Vec, b: Vec): number => len(sub(a, b));
/** The zero vector stays as it is. */
export const unit = (v: Vec): Vec => mul(v, 1 / (len(v) || 1));
export const mix = (a: Vec, b: Vec, t: number): Vec => add(mul(a, 1 - t), mul(b, t));
export const mid = (a: Vec, b: Vec): Vec => mix(a, b, 0.5);
/** What is left of `v` across the unit direction `axis`. */
export const across = (v: Vec, axis: Vec): Vec => sub(v, mul(axis, dot(v, axis)));

export const clamp = (value: number, low = 0, high = 1): number =>
  Math.min(high, Math.max(low, value));
/** 0 at `from` and before it, 1 at `to` and past it, smooth between; `from` may be the larger one. */
export function ramp(from: number, to: number, value: number): number {
  const u = clamp((value - from) / (to - from));
  return u * u * (3 - 2 * u);
}

/** Turned about the X axis: forward becomes down, so a standing leg swings back. */
export const turnX = ([x, y, z]: Vec, angle: number): Vec => {
  const [c, s] = [Math.cos(angle), Math.sin(angle)];
  return [x, y * c - z * s, y * s + z * c];
};
/** Turned about the Z axis: a standing leg swings out to +X. */
export const turnZ = ([x, y, z]: Vec, angle: number): Vec => {
  const [c, s] = [Math.cos(angle), Math.sin(angle)];
  return [x * c - y * s, x * s + y * c, z];
};

/** The knee or elbow of a limb from `a` to `b`, on the side of `hint`. */
export function joint(a: Vec, b: Vec, first: number, second: number, hint: Vec): Vec {
  const apart = distance(a, b);
  const axis = unit(sub(b, a));
  const along = (first * first - second * second + apart * apart) / (2 * (apart || 1));
  const height = Math.sqrt(Math.max(0, first * first - along * along));
  return add(add(a, mul(axis, along)), mul(unit(across(hint, axis)), height));
}
