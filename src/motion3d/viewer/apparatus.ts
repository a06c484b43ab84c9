import {
  BufferAttribute,
  BufferGeometry,
  CylinderGeometry,
  Group,
  Mesh,
  MeshStandardMaterial,
  type Object3D,
  SphereGeometry,
  TorusGeometry,
} from 'three';
import { RoundedBoxGeometry } from 'three/addons/geometries/RoundedBoxGeometry.js';
import { bodyFrame, ezBarPoints, frame } from '../characters/turns';
import type { Prop, PropKind } from '../poses/record';
import {
  across,
  add,
  cross,
  distance,
  dot,
  mid,
  mix,
  mul,
  sub,
  unit,
  type Vec,
} from '../poses/vectors';

const material = (color: string, roughness: number, metalness = 0): MeshStandardMaterial =>
  new MeshStandardMaterial({ color, roughness, metalness });

/** One set for a viewer, freed with everything in its scene. */
const makeMaterials = () => ({
  metal: material('#9bb6b9', 0.32, 0.65),
  frame: material('#325861', 0.65, 0.3),
  pad: material('#203f49', 0.94),
  rubber: material('#0d6d79', 0.76),
  accent: material('#8ddeaa', 0.75),
  cable: material('#b4cbc9', 0.4, 0.4),
});
type Materials = ReturnType<typeof makeMaterials>;

const upward: Vec = [0, 1, 0];
const sideways: Vec = [1, 0, 0];
const onFloor = ([x, , z]: Vec, height = 0.02): Vec => [x, height, z];

type Surface = keyof Materials;
/** Places the parts of one piece of apparatus. */
type Place = (prop: Prop) => void;

/** A piece of apparatus in the making: its parts hang in one group. */
class Piece {
  readonly group = new Group();
  constructor(readonly materials: Materials) {}

  add<Part extends Object3D>(part: Part, at?: Vec): Part {
    if (at) part.position.set(...at);
    this.group.add(part);
    return part;
  }

  mesh(geometry: BufferGeometry, surface: Surface, at?: Vec): Mesh {
    const mesh = new Mesh(geometry, this.materials[surface]);
    mesh.castShadow = true;
    mesh.receiveShadow = true;
    return this.add(mesh, at);
  }

  box(size: Vec, surface: Surface, at?: Vec): Mesh {
    return this.mesh(new RoundedBoxGeometry(...size, 2, Math.min(...size) / 5), surface, at);
  }

  /** Lies along X. */
  roll(radius: number, length: number, surface: Surface, at?: Vec): Mesh {
    const geometry = new CylinderGeometry(radius, radius, length, 28);
    return this.mesh(geometry.rotateZ(-Math.PI / 2), surface, at);
  }

  ring(radius: number, tube: number, surface: Surface, at?: Vec): Mesh {
    return this.mesh(new TorusGeometry(radius, tube, 10, 28), surface, at);
  }

  /** Stretches between two points. */
  rod(radius: number, surface: Surface): (a: Vec, b: Vec) => void {
    const mesh = this.mesh(new CylinderGeometry(radius, radius, 1, 16), surface);
    return (a, b) => {
      mesh.position.set(...mid(a, b));
      mesh.scale.set(1, Math.max(1e-4, distance(a, b)), 1);
      along(mesh, sub(b, a));
    };
  }

  /** A weight on a bar, with its collar. */
  disc(radius: number, thick: number, x: number): Mesh {
    this.roll(0.026, thick + 0.012, 'accent', [x, 0, 0]);
    return this.roll(radius, thick, 'rubber', [x, 0, 0]);
  }
}

/** Turns the Y axis of a part. */
function along(part: Object3D, way: Vec): void {
  const y = unit(way);
  part.quaternion.copy(bodyFrame(y, Math.abs(y[2]) > 0.9 ? sideways : [0, 0, 1]));
}

/** Turns the X axis of a part, its Y axis as near upright as that allows. */
function acrossTo(part: Object3D, way: Vec, up: Vec = upward): void {
  const x = unit(way);
  let y = across(up, x);
  if (dot(y, y) < 1e-4) y = across([0, 0, 1], x);
  y = unit(y);
  part.quaternion.copy(frame(x, y, unit(cross(x, y))));
}

/** For weights that lie along X: where the pose wants them. */
const held =
  (group: Group): Place =>
  ({ at, axis, vertical }) => {
    group.position.set(...at!);
    acrossTo(group, vertical ? upward : axis && dot(axis, axis) > 1e-3 ? axis : sideways);
  };

/** A flat strap round two points, drawn anew for every pose. */
function strap(piece: Piece): { mesh: Mesh; place: Place } {
  const steps = 64;
  const geometry = new BufferGeometry();
  const points = new BufferAttribute(new Float32Array(steps * 4 * 3), 3);
  const faces: number[] = [];
  for (let step = 0; step < steps; step++)
    for (let corner = 0; corner < 4; corner++) {
      const [a, b] = [step * 4 + corner, step * 4 + ((corner + 1) % 4)];
      const [c, d] = [a, b].map((point) => (point + 4) % (steps * 4)) as [number, number];
      faces.push(a, b, c, b, d, c);
    }
  geometry.setAttribute('position', points);
  geometry.setIndex(faces);
  const mesh = piece.mesh(geometry, 'accent');
  mesh.frustumCulled = false;
  return {
    mesh,
    place({ a, b, front = [0, 0, 1], radius = 0.073 }) {
      const length = unit(sub(b!, a!));
      const high = unit(across(front, length));
      const wide = unit(cross(high, length));
      const centre = mid(a!, b!);
      const half = distance(a!, b!) / 2;
      for (let step = 0; step < steps; step++) {
        const angle = (2 * Math.PI * step) / steps;
        const [c, s] = [Math.cos(angle), Math.sin(angle)];
        const out = add(mul(length, c), mul(high, s));
        const line = add(add(centre, mul(length, Math.sign(c) * half)), mul(out, radius));
        [
          [1, 1],
          [1, -1],
          [-1, -1],
          [-1, 1],
        ].forEach(([x, y], corner) => {
          const point = add(line, add(mul(wide, 0.018 * x!), mul(out, 0.004 * y!)));
          points.setXYZ(step * 4 + corner, ...point);
        });
      }
      points.needsUpdate = true;
      geometry.computeVertexNormals();
    },
  };
}

const pole =
  (radius: number, surface: Surface) =>
  (piece: Piece): Place => {
    const stretch = piece.rod(radius, surface);
    return ({ a, b }) => stretch(a!, b!);
  };

const slab =
  (surface: Surface, size?: Vec) =>
  (piece: Piece): Place => {
    const mesh = piece.box([1, 1, 1], surface);
    return (prop) => {
      mesh.position.set(...prop.at!);
      mesh.scale.set(...(size ?? prop.size!));
    };
  };

const makers: Record<PropKind, (piece: Piece) => Place> = {
  bench(piece) {
    const pad = piece.box([1, 1, 1], 'pad');
    const ends = [0, 1].map(() => ({
      leg: piece.box([0.07, 1, 0.07], 'frame'),
      foot: piece.box([0.65, 0.045, 0.18], 'frame'),
    }));
    return ({ a, b, width = 0.4 }) => {
      const z = unit(sub(b!, a!));
      const x = unit(cross(upward, z));
      const y = cross(z, x);
      pad.scale.set(width, 0.1, distance(a!, b!) + 0.12);
      pad.quaternion.copy(frame(x, y, z));
      pad.position.set(...sub(mid(a!, b!), mul(y, 0.05)));
      [a!, b!].forEach((end, index) => {
        const { leg, foot } = ends[index]!;
        const height = Math.max(0.1, end[1] - 0.11);
        leg.scale.y = height;
        leg.position.set(...onFloor(end, height / 2));
        foot.position.set(...onFloor(end, 0.025));
        foot.scale.x = Math.min(1, (width + 0.08) / 0.65);
      });
    };
  },
  bar(piece) {
    piece.roll(0.014, 1.65, 'metal');
    const discs = [-0.64, 0.64].map((x) => piece.disc(1, 0.055, x));
    const pad = piece.roll(0.058, 0.4, 'pad');
    return (prop) => {
      const { radius = 0.16 } = prop;
      for (const disc of discs) disc.scale.set(1, radius, radius);
      pad.visible = Boolean(prop.pad);
      held(piece.group)(prop);
    };
  },
  db(piece) {
    piece.roll(0.014, 0.28, 'metal');
    for (const x of [-0.095, 0.095]) piece.disc(0.07, 0.055, x);
    return held(piece.group);
  },
  plate(piece) {
    piece.roll(0.14, 0.04, 'rubber');
    piece.roll(0.03, 0.046, 'metal');
    return held(piece.group);
  },
  kettlebell(piece) {
    piece.mesh(new SphereGeometry(0.09, 24, 16), 'rubber', [0, -0.075, 0]);
    piece.ring(0.06, 0.011, 'metal', [0, 0.02, 0]);
    return ({ at }) => piece.group.position.set(...at!);
  },
  ezbar(piece) {
    const parts = Array.from({ length: 10 }, () => piece.rod(0.014, 'metal'));
    const ends = [-1, 1].map((side) => {
      const group = piece.add(new Group());
      const end = new Piece(piece.materials);
      end.disc(0.12, 0.045, 0);
      group.add(end.group);
      return { group, side };
    });
    return ({ at, axis = sideways }) => {
      const points = ezBarPoints(at!, axis);
      parts.forEach((stretch, index) => {
        stretch(points[index]!, points[index + 1]!);
      });
      for (const { group, side } of ends) {
        group.position.set(...add(at!, mul(unit(axis), 0.5 * side)));
        acrossTo(group, axis);
      }
    };
  },
  cable(piece) {
    const line = piece.rod(0.004, 'cable');
    const column = piece.rod(0.021, 'frame');
    const pulley = piece.roll(0.04, 0.05, 'metal');
    return ({ a, b }) => {
      line(a!, b!);
      column(onFloor(a!), onFloor(a!, Math.max(1.5, a![1] + 0.1)));
      pulley.position.set(...a!);
    };
  },
  handle: pole(0.013, 'cable'),
  rope: pole(0.009, 'cable'),
  post: pole(0.012, 'cable'),
  landmine(piece) {
    const bar = piece.rod(0.015, 'cable');
    const plate = piece.roll(0.13, 0.045, 'rubber');
    const pivot = piece.box([0.16, 0.05, 0.16], 'frame');
    return ({ a, b, plates }) => {
      const way = unit(sub(b!, a!));
      bar(a!, b!);
      plate.position.set(...(plates === 'end' ? sub(b!, mul(way, 0.05)) : mix(a!, b!, 0.75)));
      acrossTo(plate, way);
      pivot.position.set(...onFloor(a!, 0.025));
    };
  },
  lmhandle(piece) {
    const ring = piece.ring(0.03, 0.008, 'metal');
    const stem = piece.rod(0.01, 'metal');
    return ({ at, axis = [0, 0, 1], drop = 0.14 }) => {
      ring.position.set(...at!);
      ring.quaternion.copy(bodyFrame(across(upward, unit(axis)), axis));
      stem(at!, sub(at!, [0, drop, 0]));
    };
  },
  band(piece) {
    const open = piece.add(new Group());
    const line = new Piece(piece.materials);
    open.add(line.group);
    const stretch = line.rod(0.007, 'accent');
    const closed = strap(piece);
    const anchor = piece.add(new Group());
    const stand = new Piece(piece.materials);
    anchor.add(stand.group);
    const post = stand.rod(0.023, 'frame');
    const base = stand.box([0.42, 0.04, 0.34], 'frame');
    const ring = stand.ring(0.028, 0.009, 'metal');
    return (prop) => {
      const { a, b, loop, anchored } = prop;
      open.visible = !loop;
      closed.mesh.visible = Boolean(loop);
      anchor.visible = Boolean(anchored);
      if (loop) closed.place(prop);
      else stretch(a!, b!);
      post(onFloor(a!), onFloor(a!, Math.max(1.55, a![1] + 0.1)));
      base.position.set(...onFloor(a!));
      ring.position.set(...a!);
    };
  },
  lever(piece) {
    const arm = piece.rod(0.023, 'frame');
    const pivot = piece.rod(0.03, 'frame');
    const pad = piece.roll(0.061, 0.67, 'pad');
    const disc = piece.roll(0.12, 0.05, 'rubber');
    return ({ a, b }) => {
      // Beside the leg, so that the shin moves free of it.
      const beside: Vec = [-0.36, 0, 0];
      arm(add(a!, beside), add(b!, beside));
      pivot(add(a!, beside), add(onFloor(a!, 0.04), beside));
      pad.position.set(...b!);
      disc.position.set(...add(mix(a!, b!, 0.7), [-0.4, 0, 0]));
    };
  },
  rackbar(piece) {
    const bar = piece.rod(0.016, 'metal');
    const uprights = [piece.rod(0.029, 'frame'), piece.rod(0.029, 'frame')];
    return ({ at }) => {
      const ends = [-0.68, 0.68].map((x) => add(at!, [x, 0, 0]));
      bar(ends[0]!, ends[1]!);
      uprights.forEach((stretch, index) => {
        stretch(onFloor(ends[index]!), add(ends[index]!, [0, 0.03, 0]));
      });
    };
  },
  suspension(piece) {
    const straps = [piece.rod(0.009, 'pad'), piece.rod(0.009, 'pad')];
    const handles = [0, 1].map(() => piece.roll(0.013, 0.13, 'rubber'));
    const top = piece.rod(0.028, 'frame');
    const uprights = [piece.rod(0.027, 'frame'), piece.rod(0.027, 'frame')];
    return ({ a, b, aAxis, bAxis, anchor }) => {
      [a!, b!].forEach((end, index) => {
        straps[index]!(anchor!, end);
        handles[index]!.position.set(...end);
        acrossTo(handles[index]!, (index ? bAxis : aAxis) ?? sideways);
      });
      const ends = [-0.65, 0.65].map((x) => add(anchor!, [x, 0, 0]));
      top(ends[0]!, ends[1]!);
      uprights.forEach((stretch, index) => {
        stretch(onFloor(ends[index]!), ends[index]!);
      });
    };
  },
  stirrup(piece) {
    piece.roll(0.012, 0.125, 'rubber');
    for (const side of [-1, 1]) piece.rod(0.005, 'metal')([side * 0.062, 0, 0], [0, 0, 0.072]);
    piece.ring(0.016, 0.005, 'metal', [0, 0, 0.078]).rotation.y = Math.PI / 2;
    return ({ at, axis = sideways, toward = upward }) => {
      const x = unit(axis);
      let z = across(sub(toward, at!), x);
      if (dot(z, z) < 1e-6) z = across(upward, x);
      z = unit(z);
      piece.group.position.set(...at!);
      piece.group.quaternion.copy(frame(x, cross(z, x), z));
    };
  },
  legpress(piece) {
    const rails = [-0.42, 0.42].map((x) => ({ x, stretch: piece.rod(0.022, 'frame') }));
    const base = piece.box([0.7, 0.06, 0.3], 'frame');
    const front = piece.box([0.16, 0.1, 0.6], 'frame');
    return ({ at, up, seat }) => {
      const way = unit(up!);
      for (const { x, stretch } of rails)
        stretch(
          add(add(seat!, mul(way, 0.3)), [x, -0.16, 0]),
          add(sub(at!, mul(way, 0.35)), [x, -0.16, 0]),
        );
      base.position.set(...onFloor(seat!, 0.03));
      front.position.set(at![0], 0.05, at![2] + 0.1);
    };
  },
  footplate(piece) {
    const plate = piece.box([0.7, 0.055, 0.55], 'pad');
    return ({ at, up = [0, 0.7, -0.7] }) => {
      plate.position.set(...at!);
      along(plate, up);
    };
  },
  calfmachine(piece) {
    const pads = [-0.19, 0.19].map((x) => ({ x, pad: piece.box([0.19, 0.075, 0.3], 'pad') }));
    const uprights = [-0.39, 0.39].map((x) => ({ x, stretch: piece.rod(0.027, 'frame') }));
    const top = piece.rod(0.027, 'frame');
    return ({ at }) => {
      const [, y, z] = at!;
      for (const { x, pad } of pads) pad.position.set(x, y + 0.0375, z);
      for (const { x, stretch } of uprights) stretch([x, 0.03, 0], [x, y + 0.6, 0]);
      top([-0.39, y + 0.6, 0], [0.39, y + 0.6, 0]);
    };
  },
  cuff(piece) {
    const cuff = piece.mesh(new CylinderGeometry(0.042, 0.04, 0.04, 24), 'pad');
    return ({ at, axis = upward }) => {
      cuff.position.set(...at!);
      along(cuff, axis);
    };
  },
  wheel(piece) {
    piece.roll(0.095, 0.085, 'rubber');
    piece.roll(0.018, 0.5, 'metal');
    return ({ at }) => piece.group.position.set(...at!);
  },
  ball(piece) {
    const ball = piece.mesh(new SphereGeometry(1, 32, 24), 'rubber');
    return ({ at, radius = 0.2 }) => {
      ball.position.set(...at!);
      ball.scale.setScalar(radius);
    };
  },
  wall(piece) {
    const wall = piece.box([1, 2.2, 0.025], 'frame');
    const glass = piece.materials.frame.clone();
    Object.assign(glass, { transparent: true, opacity: 0.12, depthWrite: false });
    wall.material = glass;
    wall.castShadow = false;
    return ({ at }) => wall.position.set(...at!);
  },
  step: slab('rubber'),
  slider: slab('rubber', [0.15, 0.018, 0.2]),
  mat: slab('pad', [0.7, 0.012, 1.85]),
};

/** Draws the apparatus of each pose; pieces are kept for as long as the list has the same kinds. */
export class Apparatus {
  readonly group = new Group();
  readonly #materials = makeMaterials();
  readonly #slots: { kind: PropKind; group: Group; place: Place }[] = [];

  update(props: readonly Prop[]): void {
    props.forEach((prop, index) => {
      let slot = this.#slots[index];
      if (slot?.kind !== prop.kind) {
        if (slot) this.#drop(slot.group);
        const piece = new Piece(this.#materials);
        slot = { kind: prop.kind, group: piece.group, place: makers[prop.kind](piece) };
        this.#slots[index] = slot;
        this.group.add(slot.group);
      }
      slot.group.visible = true;
      slot.place(prop);
    });
    for (const { group } of this.#slots.slice(props.length)) group.visible = false;
  }

  #drop(group: Group): void {
    group.removeFromParent();
    group.traverse((part) => {
      if (part instanceof Mesh) part.geometry.dispose();
    });
  }
}
