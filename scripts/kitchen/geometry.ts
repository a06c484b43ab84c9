// Small modelling kit. Units are centimetres, z is up, colours are linear RGB.
export type V3 = [number, number, number];
export type RGB = V3;
export type Mesh = { verts: number[]; faces: number[]; colors: number[]; look: string }; // faces: quads

export const clamp = (x: number, a = 0, b = 1) => Math.min(b, Math.max(a, x));
export const lerp = (a: number, b: number, t: number) => a + (b - a) * t;
export const smooth = (a: number, b: number, x: number) => {
  const t = clamp((x - a) / (b - a));
  return t * t * (3 - 2 * t);
};
export const mix = (a: RGB, b: RGB, t: number): RGB => [
  lerp(a[0], b[0], t),
  lerp(a[1], b[1], t),
  lerp(a[2], b[2], t),
];
export const hex = (s: string): RGB =>
  [1, 3, 5].map((i) => (parseInt(s.slice(i, i + 2), 16) / 255) ** 2.2) as RGB;

/** Seeded random numbers: the same recipe always gives the same picture. */
export function random(seed: number) {
  const next = () => {
    seed = (seed + 0x6d2b79f5) | 0;
    let t = Math.imul(seed ^ (seed >>> 15), 1 | seed);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  return Object.assign(next, { range: (a: number, b: number) => a + (b - a) * next() });
}
export type Random = ReturnType<typeof random>;

const hash = (x: number, y: number, z: number) => {
  let h = Math.imul(x, 374761393) ^ Math.imul(y, 668265263) ^ Math.imul(z, 1274126177);
  h = Math.imul(h ^ (h >>> 13), 1274126177);
  return ((h ^ (h >>> 16)) >>> 0) / 4294967296;
};
/** Smooth value noise in -1..1. */
export function noise(x: number, y: number, z = 0) {
  const X = Math.floor(x),
    Y = Math.floor(y),
    Z = Math.floor(z);
  const s = (t: number) => t * t * (3 - 2 * t);
  const u = s(x - X),
    v = s(y - Y),
    w = s(z - Z);
  const row = (j: number, k: number) => lerp(hash(X, Y + j, Z + k), hash(X + 1, Y + j, Z + k), u);
  return 2 * lerp(lerp(row(0, 0), row(1, 0), v), lerp(row(0, 1), row(1, 1), v), w) - 1;
}

// --- signed distances: negative inside ---
export const sphere = (x: number, y: number, z: number, r: number) => Math.hypot(x, y, z) - r;
export const ellipsoid = (x: number, y: number, z: number, a: number, b: number, c: number) => {
  const k = Math.hypot(x / a, y / b, z / c),
    g = Math.hypot(x / a / a, y / b / b, z / c / c);
  return g < 1e-9 ? -Math.min(a, b, c) : (k * (k - 1)) / g;
};
export const box = (
  x: number,
  y: number,
  z: number,
  a: number,
  b: number,
  c: number,
  r: number,
) => {
  const X = Math.abs(x) - a + r,
    Y = Math.abs(y) - b + r,
    Z = Math.abs(z) - c + r;
  return (
    Math.hypot(Math.max(X, 0), Math.max(Y, 0), Math.max(Z, 0)) + Math.min(0, Math.max(X, Y, Z)) - r
  );
};
/** Upright disc with rounded rim. */
export const disc = (x: number, y: number, z: number, R: number, h: number, r: number) => {
  const X = Math.hypot(x, y) - R + r,
    Z = Math.abs(z) - h + r;
  return Math.hypot(Math.max(X, 0), Math.max(Z, 0)) + Math.min(0, Math.max(X, Z)) - r;
};
export const capsule = (x: number, y: number, z: number, a: V3, b: V3, r: number, r2 = r) => {
  const d = [b[0] - a[0], b[1] - a[1], b[2] - a[2]],
    p = [x - a[0], y - a[1], z - a[2]];
  const t = clamp((p[0] * d[0] + p[1] * d[1] + p[2] * d[2]) / (d[0] ** 2 + d[1] ** 2 + d[2] ** 2));
  return Math.hypot(p[0] - d[0] * t, p[1] - d[1] * t, p[2] - d[2] * t) - lerp(r, r2, t);
};
/** Soft union and soft cut: the rounded joins that make shapes look hand-made. */
export const join = (a: number, b: number, k: number) => {
  const h = Math.max(k - Math.abs(a - b), 0) / k;
  return Math.min(a, b) - (h * h * k) / 4;
};
export const cut = (a: number, b: number, k: number) => -join(-a, -b, k);

/** Turns a distance function into a quad mesh (surface nets) and paints each point. */
export function sculpt(
  half: V3,
  cells: number,
  sdf: (x: number, y: number, z: number) => number,
  paint: (x: number, y: number, z: number) => RGB,
  look = 'food',
): Mesh {
  const step = (2 * Math.max(...half)) / cells;
  const n = half.map((h) => Math.ceil((2 * h) / step) + 4);
  const org = n.map((k) => (-(k - 1) * step) / 2);
  const at = (i: number, j: number, k: number) => i + n[0] * (j + n[1] * k);
  const d = new Float32Array(n[0] * n[1] * n[2]);
  const B = 4; // look closely only in blocks that the surface can cross
  for (let K = 0; K < n[2]; K += B)
    for (let J = 0; J < n[1]; J += B)
      for (let I = 0; I < n[0]; I += B) {
        const mid = sdf(
            org[0] + (I + 1.5) * step,
            org[1] + (J + 1.5) * step,
            org[2] + (K + 1.5) * step,
          ),
          far = Math.abs(mid) > 6 * step;
        for (let k = K; k < Math.min(K + B, n[2]); k++)
          for (let j = J; j < Math.min(J + B, n[1]); j++)
            for (let i = I; i < Math.min(I + B, n[0]); i++)
              d[at(i, j, k)] = far
                ? mid
                : sdf(org[0] + i * step, org[1] + j * step, org[2] + k * step);
      }
  for (let k = 0; k < n[2]; k++)
    for (let j = 0; j < n[1]; j++)
      for (let i = 0; i < n[0]; i++)
        if (
          d[at(i, j, k)] < 0 &&
          (!i || !j || !k || i === n[0] - 1 || j === n[1] - 1 || k === n[2] - 1)
        )
          throw new Error(`The shape outgrows its box ${half}`);
  const id = new Int32Array(d.length).fill(-1);
  const mesh: Mesh = { verts: [], faces: [], colors: [], look };
  for (let k = 0; k < n[2] - 1; k++)
    for (let j = 0; j < n[1] - 1; j++)
      for (let i = 0; i < n[0] - 1; i++) {
        let count = 0,
          x = 0,
          y = 0,
          z = 0;
        for (let e = 0; e < 12; e++) {
          // the cell's edges: 4 along each axis
          const axis = e >> 2,
            o = [0, 0, 0];
          o[(axis + 1) % 3] = e & 1;
          o[(axis + 2) % 3] = (e >> 1) & 1;
          const a = d[at(i + o[0], j + o[1], k + o[2])];
          const q = [...o];
          q[axis]++;
          const b = d[at(i + q[0], j + q[1], k + q[2])];
          if (a < 0 === b < 0) continue;
          o[axis] = a / (a - b);
          x += o[0];
          y += o[1];
          z += o[2];
          count++;
        }
        if (!count) continue;
        const p: V3 = [
          org[0] + (i + x / count) * step,
          org[1] + (j + y / count) * step,
          org[2] + (k + z / count) * step,
        ];
        id[at(i, j, k)] = mesh.verts.length / 3;
        mesh.verts.push(...p);
        mesh.colors.push(...paint(...p));
      }
  for (let k = 1; k < n[2] - 1; k++)
    for (let j = 1; j < n[1] - 1; j++)
      for (let i = 1; i < n[0] - 1; i++)
        for (let axis = 0; axis < 3; axis++) {
          const q = [i, j, k];
          q[axis]++;
          const a = d[at(i, j, k)] < 0,
            b = d[at(q[0], q[1], q[2])] < 0;
          if (a === b) continue;
          const u = [0, 0, 0],
            v = [0, 0, 0];
          u[(axis + 1) % 3] = 1;
          v[(axis + 2) % 3] = 1;
          const quad = [
            [0, 0],
            [1, 0],
            [1, 1],
            [0, 1],
          ].map(
            ([s, t]) =>
              id[at(i - s * u[0] - t * v[0], j - s * u[1] - t * v[1], k - s * u[2] - t * v[2])],
          );
          mesh.faces.push(...(a ? quad : quad.reverse()));
        }
  return mesh;
}

/** A sheet of nu x nv points; for leaves, liquids, cloth and turned vessels. */
export function sheet(
  nu: number,
  nv: number,
  point: (u: number, v: number) => V3,
  paint: (u: number, v: number, p: V3) => RGB,
  look = 'food',
): Mesh {
  const mesh: Mesh = { verts: [], faces: [], colors: [], look };
  for (let j = 0; j <= nv; j++)
    for (let i = 0; i <= nu; i++) {
      const p = point(i / nu, j / nv);
      mesh.verts.push(...p);
      mesh.colors.push(...paint(i / nu, j / nv, p));
      const a = j * (nu + 1) + i;
      if (i < nu && j < nv) mesh.faces.push(a, a + 1, a + nu + 2, a + nu + 1);
    }
  return mesh;
}

/** A round strand along a path. */
export function strand(
  path: V3[],
  radius: (t: number) => number,
  paint: (t: number, around: number) => RGB,
  look = 'food',
) {
  return sheet(
    8,
    path.length - 1,
    (u, v) => {
      const i = Math.round(v * (path.length - 1)),
        p = path[i];
      const a = path[Math.max(0, i - 1)],
        b = path[Math.min(path.length - 1, i + 1)];
      const t = [b[0] - a[0], b[1] - a[1], b[2] - a[2]],
        l = Math.hypot(...t) || 1,
        f = Math.hypot(t[0], t[1]) || 1;
      const side: V3 = [-t[1] / f, t[0] / f, 0];
      const up: V3 = [(-t[0] * t[2]) / f / l, (-t[1] * t[2]) / f / l, f / l];
      const r = radius(v),
        c = Math.cos(u * 2 * Math.PI) * r,
        s = Math.sin(u * 2 * Math.PI) * r;
      return [
        p[0] + side[0] * c + up[0] * s,
        p[1] + side[1] * c + up[1] * s,
        p[2] + side[2] * c + up[2] * s,
      ];
    },
    (u, v) => paint(v, u),
    look,
  );
}

export function merge(parts: Mesh[]): Mesh {
  const out: Mesh = { verts: [], faces: [], colors: [], look: parts[0].look };
  for (const m of parts) {
    const base = out.verts.length / 3;
    for (const v of m.verts) out.verts.push(v);
    for (const c of m.colors) out.colors.push(c);
    for (const f of m.faces) out.faces.push(f + base);
  }
  return out;
}
