// Follows a plan: fills the vessel, lets the pieces fall, garnishes and lays the table.
import RAPIER from '@dimforge/rapier3d-compat';
import { pieces } from './foods';
import {
  clamp,
  cut,
  ellipsoid,
  hex,
  type Mesh,
  merge,
  mix,
  noise,
  type RGB,
  random,
  sculpt,
  sheet,
  smooth,
  strand,
  type V3,
} from './geometry';
import { type Area, FLAT, type Item, Kitchen, type Quat, tilt, times, yaw } from './kitchen';
import type { Move, Part, Plan, Spot } from './plan';
import { fork, napkin, pita, spoon, tortilla } from './props';
import { type Vessel, vessels } from './vessels';

export interface Scene {
  meshes: Mesh[];
  items: Item[];
  table: RGB;
  view: { distance: number; tilt: number; turn: number; height: number; blur: number };
}
interface Job {
  k: Kitchen;
  v: Vessel;
  plan: Plan;
  /** Height of the liquid, when there is one. */
  level: number;
  /** Seeds and herbs lie on the liquid, pieces sink in. */
  after: (() => void)[];
}

export const seedOf = (text: string) =>
  [...text].reduce((h, c) => Math.imul(h ^ c.charCodeAt(0), 16777619), 2166136261) >>> 0;

export async function cook(plan: Plan): Promise<Scene> {
  await RAPIER.init();
  const k = new Kitchen(random(seedOf(plan.id)));
  const [body, rim, table, cloth] = plan.colors;
  const v: Vessel = vessels[plan.vessel](body, rim);
  k.put(v.mesh);
  if (v.extra) k.put(v.extra, [0, 0, 0], FLAT, false);
  const job: Job = { k, v, plan, level: 0, after: [] };
  for (const move of plan.moves) make(job, move);
  settle(job);
  const view = layTable(job, cloth);
  const scene = { meshes: k.meshes, items: k.items, table: hex(table), view };
  k.world.free();
  return scene;
}

function settle({ k, after }: Job) {
  k.settle();
  for (const act of after.splice(0)) act();
}

function areaOf({ v }: Job, { x = 0, y = 0, r = 0.85 }: Spot): Area {
  const [a, b] = [v.radius * v.shape[0], v.radius * v.shape[1]];
  return { x: x * a, y: y * b, rx: r * a, ry: r * b, square: v.square && r > 0.6 };
}

function make(job: Job, m: Move): void {
  const { k } = job;
  switch (m.do) {
    case 'liquid':
      liquid(job, m);
      return;
    case 'mound':
      mound(job, m);
      return;
    case 'nest':
      nest(job, m);
      return;
    case 'toss': {
      const area = areaOf(job, m);
      m.parts
        .flatMap((p) =>
          Array.from({ length: p.count }, (_, n) => ({
            p,
            order: (p.order ?? 0) * 1.2 + (n + k.r()) / p.count,
          })),
        )
        .sort((a, b) => a.order - b.order)
        .forEach(({ p }) => {
          k.drop(p.piece, area, undefined, p.coat);
        });
      return;
    }
    case 'parts':
      sectors(job, m);
      return;
    case 'lay': {
      const { x, y } = areaOf(job, m);
      if (m.fixed) {
        settle(job);
        const mesh = k.variant(m.piece, m.coat),
          low = k.meshes[mesh]!.verts.reduce((l, v, i) => (i % 3 === 2 ? Math.min(l, v) : l), 0);
        const under = [0, 1, 2, 3, 4, 5].map(
          (n) => k.height(x + 1.8 * Math.cos(n), y + 1.8 * Math.sin(n)).z,
        );
        const z = (Math.max(...under) + under.reduce((a, b) => a + b, 0) / 6) / 2 - low;
        const pos: V3 = [x, y, z],
          quat = times(tilt(0.09, k.r() * 6.3), yaw(m.turn ?? 0));
        k.items.push({ mesh, pos, quat });
        k.collide(k.meshes[mesh]!, pos, quat);
        return;
      }
      k.drop(m.piece, { x, y, rx: 0.05, ry: 0.05 }, m.turn ?? k.r.range(-0.2, 0.2), m.coat, true);
      return;
    }
    case 'settle':
      settle(job);
      return;
    case 'pour': {
      settle(job);
      const a = areaOf(job, m);
      k.pour(
        hex(m.color),
        hex(m.color2),
        { x: a.x, y: a.y, rx: m.size, ry: m.size },
        m.thick ?? 0.4,
        m.look ?? 'sauce',
        m.lumps ?? 0.25,
      );
      return;
    }
    case 'drizzle':
      settle(job);
      drizzle(job, m);
      return;
    case 'scatter':
      settle(job);
      k.sprinkle(m.piece, m.count, areaOf(job, m), m.sink ?? 0, m.above ? job.level + 0.15 : -9);
      return;
    case 'roll':
      roll(job, m.filling);
      return;
    case 'pocket':
      pocket(job, m.filling);
      return;
    case 'cup': {
      const { x, y } = areaOf(job, m),
        R = 2.5,
        z = job.v.floor,
        c = hex(m.color),
        c2 = hex(m.color2),
        s = k.r() * 9;
      k.put(
        sculpt(
          [R + 0.2, R + 0.2, 1.5],
          60,
          (a, b, h) =>
            cut(
              ellipsoid(a, b, h - 1.2, R, R, 2.4),
              Math.max(h - 1.1, -ellipsoid(a, b, h - 1.2, R - 0.25, R - 0.25, 2.1)),
              0.08,
            ),
          () => hex('#f7f0e2'),
          'glaze',
        ),
        [x, y, z + 1.25],
      );
      k.put(
        sheet(
          40,
          20,
          (u, q) => {
            const a = u * 2 * Math.PI,
              d = q * (R - 0.15);
            return [Math.cos(a) * d, Math.sin(a) * d, 0.6 + 0.18 * Math.sin(d * 2.6 + a + s)];
          },
          (_u, _q, [a, b]) => mix(c, c2, 0.5 + 0.5 * noise(a * 2 + s, b * 2)),
          'cream',
        ),
        [x, y, z + 1.25],
        FLAT,
        false,
      );
      return;
    }
    case 'beside': {
      const side = k.r() < 0.5 ? -1 : 1;
      for (let n = 0; n < m.count; n++)
        k.put(
          k.meshes[k.variant(m.piece)]!,
          [side * (job.v.radius + 5.4 + n * 0.9), -6.2 + n * 2.6, 0.95 + n * 0.55],
          times(tilt(n * 0.22, 0.4), yaw(side * 0.5 + n * 0.3)),
          false,
        );
    }
  }
}

/** How high does this many millilitres stand? */
function levelOf(v: Vessel, ml: number) {
  let z = v.floor;
  for (let left = ml; left > 0 && v.inner(z + 0.1) > 0 && z < 12; z += 0.1)
    left -= (v.square ? 3.6 : Math.PI) * v.inner(z) ** 2 * v.shape[0] * v.shape[1] * 0.1;
  return z;
}

function liquid(job: Job, m: Extract<Move, { do: 'liquid' }>) {
  const { k, v } = job;
  const c = hex(m.color),
    c2 = hex(m.color2),
    s = k.r() * 50,
    thick = m.swirl ?? 0;
  const top = levelOf(v, m.ml),
    R = v.inner(top) + 0.08,
    power = v.square ? 7 : 2;
  job.level = top;
  const swirl = (x: number, y: number) =>
    Math.sin(Math.hypot(x, y) * 2.1 + Math.atan2(y, x) + 1.5 * noise(x * 0.3 + s, y * 0.3));
  const crust = [hex('#c98530'), hex('#8a4512')] as const;
  const face = sheet(
    120,
    60,
    (a, q) => {
      const C = Math.cos(a * 2 * Math.PI),
        S = Math.sin(a * 2 * Math.PI),
        edge = (Math.abs(C) ** power + Math.abs(S) ** power) ** (-1 / power);
      const x = C * edge * q * R * v.shape[0],
        y = S * edge * q * R * v.shape[1];
      return [
        x,
        y,
        top +
          thick * 0.5 * (1 - q ** 2.4) +
          (thick * 0.22 * swirl(x, y) +
            0.05 * noise(x * 1.3 + s, y * 1.3) +
            (m.browned ? 0.12 * noise(x * 2 + s, y * 2) : 0)) *
            smooth(1, 0.85, q),
      ];
    },
    (_a, q, [x, y]) => {
      const plain = mix(
        c,
        c2,
        clamp(0.45 + 0.8 * noise(x * 0.7 + s, y * 0.7) + 0.25 * noise(x * 4, y * 4)),
      );
      if (!m.browned) return plain;
      const heat =
        noise(x * 0.8 + s, y * 0.8) + 0.5 * noise(x * 2.2, y * 2.2 + s) + 0.5 * smooth(0.75, 1, q);
      return mix(
        mix(plain, crust[0], clamp(m.browned * smooth(0, 0.6, heat))),
        crust[1],
        clamp(m.browned * 0.8 * smooth(0.55, 1.1, heat)),
      );
    },
    m.look ?? 'sauce',
  );
  k.put(face, [0, 0, 0], FLAT, false);
  if (job.plan.vessel === 'glass' || job.plan.vessel === 'jar')
    // the side of the drink, seen through the glass
    k.put(
      sheet(
        80,
        30,
        (a, h) => {
          const z = v.floor + (top - v.floor) * h,
            r = v.inner(z) - 0.04;
          return [Math.cos(a * 2 * Math.PI) * r, Math.sin(a * 2 * Math.PI) * r, z];
        },
        (_a, _h, q) => mix(c, c2, clamp(0.45 + 0.8 * noise(q[0] * 0.7 + s, q[1] * 0.7, q[2]))),
        m.look ?? 'sauce',
      ),
      [0, 0, 0],
      FLAT,
      false,
    );
  k.collide(face, [0, 0, -(m.sink ?? 0.45)]); // pieces sink in a little,
  job.after.push(() => k.collide(face)); // seeds and herbs do not
}

/** Rice, bulgur, mash: a heap, across the vessel or on one side. */
function mound(job: Job, m: Extract<Move, { do: 'mound' }>) {
  const { k, v } = job,
    { r = 0.9 } = m,
    a = areaOf(job, m),
    s = k.r() * 50;
  const full = r >= 0.9 && !m.x && !m.y,
    dark = m.grain === 'brownLentil' ? 0.3 : m.grain ? 0.65 : 1,
    c = hex(m.color).map((q) => q * dark) as RGB,
    c2 = hex(m.color2 ?? m.color).map((q) => q * dark) as RGB;
  const base = full ? levelOf(v, m.ml * 0.8) : Math.max(v.floor - 0.3, job.level - 1.2);
  const [rx, ry] = full
    ? [v.inner(base) * v.shape[0] * 1.01, v.inner(base) * v.shape[1] * 1.01]
    : [a.rx, a.ry];
  const height = full
    ? 1.2
    : clamp((m.ml * 1.3) / (rx * ry * Math.PI), 1, m.mash ? 3.6 : 2.3) +
      Math.max(0, job.level - base) * 0.6;
  const power = v.square && full ? 7 : 2;
  const face = sheet(
    110,
    50,
    (t, q) => {
      const C = Math.cos(t * 2 * Math.PI),
        S = Math.sin(t * 2 * Math.PI),
        edge = (Math.abs(C) ** power + Math.abs(S) ** power) ** (-1 / power);
      const wobble = full ? 1 : 1 + 0.1 * noise(C * 1.6 + s, S * 1.6),
        x = a.x + C * edge * q * rx * wobble,
        y = a.y + S * edge * q * ry * wobble;
      const peaks = m.mash
        ? 0.3 *
            Math.sin(
              Math.hypot(x - a.x, y - a.y) * 2.4 +
                Math.atan2(y - a.y, x - a.x) * 1 +
                noise(x * 0.5 + s, y * 0.5),
            ) +
          0.16 * noise(x * 1.6 + s, y * 1.6)
        : 0.22 * noise(x * 0.9 + s, y * 0.9);
      return [x, y, base + height * (1 - q ** (full ? 2.4 : 2.6)) + peaks * smooth(1, 0.8, q)];
    },
    (_t, _q, [x, y]) => mix(c, c2, clamp(0.5 + 0.9 * noise(x * 1.1 + s, y * 1.1))),
    m.mash ? 'cream' : 'food',
  );
  k.put(face);
  if (!m.grain) return;
  const small = /couscous|quinoa|bulgur/.test(m.grain),
    many = small ? 5200 : m.grain === 'brownLentil' ? 1000 : 3600;
  k.sprinkle(
    m.grain,
    Math.round(full ? many : (many / 110) * rx * ry),
    { ...a, rx: rx * 0.99, ry: ry * 0.99, square: v.square && full },
    small ? 0.03 : m.grain === 'brownLentil' ? -0.1 : 0.02,
    full ? -9 : Math.max(v.floor + 0.1, job.level + 0.05),
  );
}

/** Noodles: arcs laid over a dome. */
function nest(job: Job, p: Extract<Move, { do: 'nest' }>) {
  const { k, v } = job,
    { r } = k,
    wide = 2.6 + Math.sqrt(p.grams) * 0.37;
  // The lowest strands lie where the vessel is wide enough for them.
  let low = Math.max(v.floor, job.level - 1.2);
  while (v.inner(low) < wide * 1.1 && low < v.floor + 2) low += 0.1;
  const R = Math.min(wide, v.inner(low) / 1.1),
    H = p.grams / (R * R * 1.9),
    w = p.thick,
    c = hex(p.color),
    c2 = hex(p.color2);
  const ground = Math.max(low, job.level - H * 0.75);
  const dome = (x: number, y: number) => ground + H * Math.max(0, 1 - (Math.hypot(x, y) / R) ** 3);
  const strands = Array.from({ length: 170 }, (_, n) => {
    const dir = r() * 6.3,
      far = R * Math.sqrt(r()) * 0.55,
      loop = r.range(0.35, 0.95) * (R - far),
      start = r() * 6.3,
      length = r.range(2.5, 5.5),
      s = r() * 99,
      tone = r();
    const path = Array.from({ length: 30 }, (_, j): V3 => {
      const t = start + (j / 29) * length,
        q = loop * (1 + 0.16 * noise(t * 1.1, s)),
        x = Math.cos(dir) * far + Math.cos(t) * q,
        y = Math.sin(dir) * far + Math.sin(t) * q;
      return [
        x,
        y,
        dome(x, y) +
          w +
          (n / 170) * 0.9 * (1 - (0.5 * Math.hypot(x, y)) / R) +
          0.18 * noise(t * 1.7, s + 5),
      ];
    });
    return strand(
      path,
      () => w,
      () => mix(c, c2, tone),
      'smooth',
    );
  });
  const bed = (lift: number) =>
    sheet(
      40,
      20,
      (a, q) => {
        const x = Math.cos(a * 2 * Math.PI) * q * R * 0.93,
          y = Math.sin(a * 2 * Math.PI) * q * R * 0.93;
        return [x, y, dome(x, y) + lift];
      },
      () => c2,
      'smooth',
    );
  k.put(merge([bed(0.1), ...strands]), [0, 0, 0], FLAT, false);
  k.collide(bed(0.95)); // one smooth body instead of all strands
}

/** Each food has its own part of the circle. */
function sectors(
  job: Job,
  { parts, from, arc = 2 * Math.PI, out = 0.58 }: Extract<Move, { do: 'parts' }>,
) {
  const { k } = job,
    whole = areaOf(job, { r: 0.82 });
  const weight = (p: Part) => Math.max(p.count * pieces[p.piece]!.grams, 35) ** 0.7;
  const total = parts.reduce((n, p) => n + weight(p), 0);
  const on = (a: number, r: number): Area => ({
    x: Math.cos(a) * whole.rx * out,
    y: Math.sin(a) * whole.ry * out,
    rx: whole.rx * r,
    ry: whole.ry * r,
  });
  let at = from ?? k.r() * 6.3;
  for (const p of parts) {
    const share = (weight(p) / total) * arc,
      mid = at + share / 2;
    for (let n = 0; n < p.count; n++)
      if (p.fan)
        k.drop(
          p.piece,
          on(at + share * (0.1 + (0.8 * (n + 0.5)) / p.count), 0.01),
          mid + Math.PI / 2,
          p.coat,
        );
      else k.drop(p.piece, on(mid, clamp(share * 0.2, 0.12, 0.42)), undefined, p.coat);
    at += share;
  }
}

/** A thin zigzag of sauce that follows what lies below. */
function drizzle(job: Job, m: Extract<Move, { do: 'drizzle' }>) {
  const { k } = job,
    { r } = k,
    a = areaOf(job, { r: 0.6, ...m }),
    turn = r() * 3,
    c = hex(m.color),
    w = clamp(0.13 + m.ml * 0.006, 0.16, 0.34);
  const rows = clamp(Math.round(m.ml / 3), 4, 7),
    N = 150 * 2;
  const path = Array.from({ length: N }, (_, i): V3 => {
    const t = i / (N - 1),
      across = Math.sin(t * rows * Math.PI) * 0.95,
      along = (t - 0.5) * 1.8,
      keep = Math.sqrt(Math.max(0.1, 1 - along * along));
    const u = across * keep,
      v = along,
      x = a.x + a.rx * (u * Math.cos(turn) - v * Math.sin(turn)),
      y = a.y + a.ry * (u * Math.sin(turn) + v * Math.cos(turn));
    return [x, y, k.height(x, y).z];
  });
  for (let pass = 0; pass < 5; pass++) {
    const o = path.map((p) => p[2]);
    for (let i = 2; i < N - 2; i++)
      path[i]![2] = Math.max(o[i]!, (o[i - 2]! + o[i - 1]! + o[i]! + o[i + 1]! + o[i + 2]!) / 5);
  }
  const s = r() * 50;
  k.put(
    strand(
      path.map(([x, y, z]): V3 => [x, y, z + 0.05]),
      (t) => w * (0.85 + 0.3 * noise(t * 30 + s, 1)) * Math.min(1, 12 * Math.min(t, 1 - t) + 0.2),
      () => c,
      m.look ?? 'cream',
    ),
    [0, 0, 0],
    FLAT,
    false,
  );
}

const fillMouth = (k: Kitchen, filling: Part[], most: number) =>
  filling
    .flatMap((p) =>
      Array<Part>(pieces[p.piece]!.grams > 20 ? 1 : clamp(Math.ceil(p.count / 2), 2, most)).fill(p),
    )
    .sort(() => k.r() - 0.5);

/** Two halves of a roll with the filling looking out of the cut end. */
function roll({ k, v }: Job, parts: Part[]) {
  const { r } = k,
    z = v.floor + 2.5;
  for (const [x, y, turn] of [
    [-3.4, 0.2, -0.95],
    [4.8, 0.5, -0.75],
  ] as const) {
    const quat = times(yaw(turn - Math.PI / 2), tilt(-0.12, Math.PI / 2)); // the roll lies along its own x axis
    k.put(tortilla(r), [x, y, z], quat, false);
    const filling = fillMouth(k, parts, 6);
    filling.forEach((p, n) => {
      const q = 1.75 * Math.sqrt((n + 0.5) / filling.length),
        across = Math.cos(n * 2.4) * q,
        up = Math.sin(n * 2.4) * q;
      place(k, p, [x, y, z], quat, [2.6 - up * 0.75 + r.range(-0.3, 0.25), across, up]);
    });
  }
}
/** Two halves of a pitta, open at the top, leaning on each other. */
function pocket({ k, v }: Job, parts: Part[]) {
  const { r } = k;
  for (const [x, y, turn] of [
    [-5.2, -1.1, 0.2],
    [5.3, -1.8, -0.24],
  ] as const) {
    const quat = times(yaw(turn), tilt(1.62, 0)),
      at: V3 = [x, y, v.floor + 3.5]; // the mouth looks up and at the camera
    k.put(pita(r), at, quat, false);
    const filling = fillMouth(k, parts, 7);
    filling.forEach((p, n) => {
      place(k, p, at, quat, [
        ((n + 0.5) / filling.length - 0.5) * 9,
        r.range(0.5, 1.9),
        r.range(-0.7, 0.9),
      ]);
    });
  }
}
function place(k: Kitchen, p: Part, at: V3, quat: Quat, local: V3) {
  const { r } = k,
    [a, b, c] = times(times(quat, [...local, 0]), [-quat[0], -quat[1], -quat[2], quat[3]]);
  const along = /lettuce|spinach|kale/.test(p.piece) ? yaw(Math.PI / 2) : FLAT;
  k.items.push({
    mesh: k.variant(p.piece, p.coat),
    pos: [at[0] + a, at[1] + b, at[2] + c],
    quat: times(times(quat, tilt(r() * 6.3, 0)), times(tilt(r.range(-0.3, 0.3), 1.5), along)),
  });
}

/** Napkin, cutlery, and the camera as close as the dish allows. */
function layTable({ k, v, plan }: Job, cloth: string): Scene['view'] {
  const { r } = k,
    side = r() < 0.5 ? -1 : 1,
    size = (c: number) => v.mesh.verts.reduce((m, x, i) => (i % 3 === c ? Math.max(m, x) : m), 0);
  let wide = size(0),
    deep = size(1),
    tall = size(2);
  if (plan.vessel === 'board') {
    wide = 11.4;
    deep = 7.4;
    tall = 3.4;
  } // the board may run out of the picture
  else if (!/ovenDish|pan|tray/.test(plan.vessel)) {
    k.put(
      napkin(r, hex(cloth)),
      [side * wide * 0.75, -deep * 0.25, 0],
      yaw(side * r.range(0.15, 0.5)),
      false,
    );
    if (plan.cutlery !== 'none')
      k.put(
        plan.cutlery === 'spoon' ? spoon() : fork(),
        [side * (wide + 1.9), -1, 0.6],
        yaw(Math.PI / 2 - side * 0.12),
        false,
      );
  }
  const distance = Math.max((deep * 1.54 + tall * 0.64) * 3.95, wide * 5, 46);
  return {
    distance,
    tilt: plan.vessel === 'glass' || plan.vessel === 'jar' ? 32 : r.range(47, 56),
    turn: r.range(-8, 8),
    height: tall * 0.45,
    blur: 0.12,
  };
}
