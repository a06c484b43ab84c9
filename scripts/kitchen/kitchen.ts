// The worktop: things are put down, dropped, sprinkled or poured, and gravity arranges them.
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import RAPIER from '@dimforge/rapier3d-compat';
import { pieces, shelves } from './foods';
import {
  clamp,
  hex,
  lerp,
  type Mesh,
  mix,
  noise,
  type Random,
  type RGB,
  random,
  sheet,
  type V3,
} from './geometry';
import { cache, sourceMark } from './store';

const shelf = new Map<string, Mesh[]>(); // pieces are modelled once for all dishes
const nameSeed = (s: string) =>
  [...s].reduce((h, c) => Math.imul(h ^ c.charCodeAt(0), 16777619), 5381) >>> 0;
const kept = join(cache, 'pieces');
mkdirSync(kept, { recursive: true });
const marks = new Map(
  Object.entries(shelves).flatMap(([file, list]) => {
    const mark = sourceMark(file);
    return Object.keys(list).map((name) => [name, mark]);
  }),
);
/** Three versions of each piece are enough to look individual; all processes share them. */
function shaped(name: string, n: number): Mesh {
  const piece = pieces[name];
  if (!piece) throw new Error(`No piece called "${name}"`);
  const made = shelf.get(name) ?? [];
  shelf.set(name, made);
  const file = join(kept, `${name}-${n}-${marks.get(name)}`);
  if (!made[n] && existsSync(file)) made[n] = deserialize(readFileSync(file));
  if (!made[n]) {
    made[n] = piece.make(random(nameSeed(name) + n));
    writeFileSync(`${file}.${process.pid}`, serialize(made[n]));
    renameSync(`${file}.${process.pid}`, file);
  }
  return made[n]!;
}
/** Sauce clings in patches. */
function coated(mesh: Mesh, [color, much]: Coat, s: number): Mesh {
  const c = hex(color),
    colors = mesh.colors.slice();
  for (let i = 0; i < colors.length; i += 3) {
    const x = mesh.verts[i]!,
      y = mesh.verts[i + 1]!,
      z = mesh.verts[i + 2]!,
      t = clamp(much + 0.45 * much * (noise(x * 1.6 + s, y * 1.6, z * 1.6) + 0.4));
    for (let j = 0; j < 3; j++) colors[i + j] = lerp(colors[i + j]!, c[j]!, t);
  }
  return { ...mesh, colors, look: mesh.look === 'leaf' ? 'leaf' : 'wet' };
}

export type Quat = [number, number, number, number]; // x y z w
export type Item = { mesh: number; pos: V3; quat: Quat };
export type Coat = [color: string, much: number];
export type Area = { x: number; y: number; rx: number; ry: number; square?: boolean };

export const FLAT: Quat = [0, 0, 0, 1];
/** Turn b first, then a. */
export const times = (a: Quat, b: Quat): Quat => [
  a[3] * b[0] + a[0] * b[3] + a[1] * b[2] - a[2] * b[1],
  a[3] * b[1] - a[0] * b[2] + a[1] * b[3] + a[2] * b[0],
  a[3] * b[2] + a[0] * b[1] - a[1] * b[0] + a[2] * b[3],
  a[3] * b[3] - a[0] * b[0] - a[1] * b[1] - a[2] * b[2],
];
export const yaw = (a: number): Quat => [0, 0, Math.sin(a / 2), Math.cos(a / 2)];
export const tilt = (a: number, dir: number): Quat => [
  Math.cos(dir) * Math.sin(a / 2),
  Math.sin(dir) * Math.sin(a / 2),
  0,
  Math.cos(a / 2),
];

/** The outermost points in 40 directions: a light body for the fall. */
function outline(v: number[]) {
  const out: number[] = [];
  for (let d = 0; d < 40; d++) {
    const z = 1 - (d + 0.5) / 20,
      q = Math.sqrt(1 - z * z),
      x = Math.cos(d * 2.4) * q,
      y = Math.sin(d * 2.4) * q;
    let best = 0,
      far = -1e9;
    for (let i = 0; i < v.length; i += 3) {
      const f = v[i] * x + v[i + 1] * y + v[i + 2] * z;
      if (f > far) {
        far = f;
        best = i;
      }
    }
    out.push(v[best], v[best + 1], v[best + 2]);
  }
  return new Float32Array(out);
}

export class Kitchen {
  meshes: Mesh[] = [];
  items: Item[] = [];
  falling: { item: Item; body: RAPIER.RigidBody }[] = [];
  stock = new Map<string, number>();
  hulls = new Map<number, Float32Array>();
  world = new RAPIER.World({ x: 0, y: 0, z: -250 });
  constructor(public r: Random) {
    this.world.lengthUnit = 2;
  }

  /** A fixed thing that others can rest on. */
  put(mesh: Mesh, pos: V3 = [0, 0, 0], quat: Quat = FLAT, solid = true) {
    this.items.push({ mesh: this.meshes.push(mesh) - 1, pos, quat });
    if (solid) this.collide(mesh, pos, quat);
  }
  collide(mesh: Mesh, pos: V3 = [0, 0, 0], quat: Quat = FLAT) {
    const tris: number[] = [];
    for (let i = 0; i < mesh.faces.length; i += 4) {
      const [a, b, c, d] = mesh.faces.slice(i, i + 4);
      tris.push(a, b, c, a, c, d);
    }
    this.world.createCollider(
      RAPIER.ColliderDesc.trimesh(new Float32Array(mesh.verts), new Uint32Array(tris))
        .setTranslation(...pos)
        .setRotation({ x: quat[0], y: quat[1], z: quat[2], w: quat[3] })
        .setFriction(0.9),
    );
    this.world.step();
  }
  variant(name: string, coat?: Coat) {
    const n = Math.floor(this.r() * 3),
      key = `${name} ${n} ${coat ?? ''}`;
    let index = this.stock.get(key);
    if (index === undefined) {
      const mesh = shaped(name, n);
      index = this.meshes.push(coat ? coated(mesh, coat, n * 7) : mesh) - 1;
      this.stock.set(key, index);
    }
    return index;
  }
  /** Height and slope of whatever lies at x, y. */
  height(x: number, y: number) {
    const hit = this.world.castRayAndGetNormal(
      new RAPIER.Ray({ x, y, z: 40 }, { x: 0, y: 0, z: -1 }),
      60,
      true,
    );
    return hit ? { z: 40 - hit.timeOfImpact, n: hit.normal } : { z: 0, n: { x: 0, y: 0, z: 1 } };
  }
  spot(a: Area): [number, number] {
    if (a.square) return [a.x + a.rx * this.r.range(-1, 1), a.y + a.ry * this.r.range(-1, 1)];
    const q = Math.sqrt(this.r()),
      t = this.r() * 2 * Math.PI;
    return [a.x + a.rx * q * Math.cos(t), a.y + a.ry * q * Math.sin(t)];
  }
  /** Lets one piece fall; settle() then fixes all of them. */
  drop(name: string, area: Area, turn?: number, coat?: Coat, careful = false) {
    const piece = pieces[name]!,
      mesh = this.variant(name, coat),
      [x, y] = this.spot(area),
      { r } = this;
    const quat = piece.flat
      ? times(tilt(careful ? 0 : r.range(0, 0.35), r() * 6.3), yaw(turn ?? r() * 6.3))
      : times(tilt(r() * 3, r() * 6.3), yaw(r() * 6.3));
    const v = this.meshes[mesh].verts,
      k = piece.soft ?? 0.97;
    if (!this.hulls.has(mesh)) this.hulls.set(mesh, outline(v));
    const hull = this.hulls.get(mesh)!.map((h) => h * k),
      low = Math.max(...hull);
    const body = this.world.createRigidBody(
      RAPIER.RigidBodyDesc.dynamic()
        .setTranslation(x, y, this.height(x, y).z + (piece.flat ? low * 0.5 : low) + 0.3)
        .setRotation({ x: quat[0], y: quat[1], z: quat[2], w: quat[3] })
        .setLinearDamping(1.5)
        .setAngularDamping(5)
        .setCcdEnabled(true),
    );
    this.world.createCollider(
      RAPIER.ColliderDesc.convexHull(hull)!.setFriction(0.9).setRestitution(0),
      body,
    );
    const item: Item = { mesh, pos: [x, y, 0], quat };
    this.items.push(item);
    this.falling.push({ item, body });
    for (let i = 0; i < (piece.grams < 2 ? 2 : 6); i++) this.world.step();
  }
  settle() {
    for (let i = 0; i < 90; i++) this.world.step();
    for (const { item, body } of this.falling) {
      const p = body.translation(),
        q = body.rotation();
      item.pos = [p.x, p.y, p.z];
      item.quat = [q.x, q.y, q.z, q.w];
      body.setBodyType(RAPIER.RigidBodyType.Fixed, false);
    }
    this.items = this.items.filter((i) => i.pos[2] > -1);
    this.falling = [];
  }
  /** Small things stick where they land, following the slope. */
  sprinkle(name: string, count: number, area: Area, sink = 0, above = -9) {
    for (let i = 0; i < count; i++) {
      const [x, y] = this.spot(area),
        { z, n } = this.height(x, y),
        slope = Math.acos(clamp(n.z, -1, 1));
      if (slope > 1.1 || z < above) continue;
      const quat = times(
        tilt(slope + this.r.range(-0.2, 0.2), Math.atan2(n.x, -n.y)),
        yaw(this.r() * 6.3),
      );
      this.items.push({ mesh: this.variant(name), pos: [x, y, z + 0.09 - sink], quat });
    }
  }
  /** Sauce drapes over whatever lies below. */
  pour(
    color: RGB,
    light: RGB,
    area: Area,
    thick: number,
    look = 'sauce',
    lumps = 0.25,
    edgeOf = -9,
  ) {
    const N = Math.max(area.rx, area.ry) < 3 ? 70 : 110,
      s = this.r() * 50,
      h: number[] = [],
      off = new Set<number>(); // off: beyond the sauce, or below the slice it lies on
    const xy = (u: number, v: number) => [
      area.x + (u * 2 - 1) * area.rx * 1.3,
      area.y + (v * 2 - 1) * area.ry * 1.3,
    ];
    for (let j = 0; j <= N; j++)
      for (let i = 0; i <= N; i++) {
        const [x, y] = xy(i / N, j / N);
        h.push(this.height(x, y).z);
        if (h[h.length - 1] < edgeOf) off.add(h.length - 1);
      }
    for (let pass = 0; pass < (look === 'cream' ? 34 : 7); pass++) {
      const o = [...h];
      for (let j = 1; j < N; j++)
        for (let i = 1; i < N; i++) {
          const k = j * (N + 1) + i;
          h[k] = Math.max(
            o[k] - 0.1,
            (o[k] * 2 + o[k - 1] + o[k + 1] + o[k - N - 1] + o[k + N + 1]) / 6,
          );
        }
    }
    const mesh = sheet(
      N,
      N,
      (u, v) => {
        const [x, y] = xy(u, v),
          a = Math.atan2(v - 0.5, u - 0.5),
          q = Math.hypot(u * 2 - 1, v * 2 - 1) * 1.3;
        const edge = 1 + 0.22 * noise(Math.cos(a) * 2 + s, Math.sin(a) * 2),
          body = 1 - (q / edge) ** 4;
        const at = Math.round(v * N) * (N + 1) + Math.round(u * N);
        if (body < -0.4) off.add(at);
        return [
          x,
          y,
          h[at] +
            (body > 0
              ? thick * Math.sqrt(body) + lumps * body * noise(x * 1.8 + s, y * 1.8)
              : -0.6 + Math.max(-1, body)),
        ];
      },
      (_u, _v, p) => mix(color, light, clamp(0.5 + 0.9 * noise(p[0] * 1.5 + s, p[1] * 1.5))),
      look,
    );
    mesh.faces = mesh.faces.filter(
      (_, i, f) => ![0, 1, 2, 3].some((c) => off.has(f[i - (i % 4) + c])),
    );
    this.put(mesh);
  }
}
