import {
  BackSide,
  Box3,
  type BufferGeometry,
  CircleGeometry,
  DirectionalLight,
  Fog,
  HemisphereLight,
  type Material,
  Mesh,
  MeshBasicMaterial,
  MeshStandardMaterial,
  PerspectiveCamera,
  PlaneGeometry,
  RingGeometry,
  Scene,
  SphereGeometry,
  Vector3,
  type WebGLRenderer,
} from 'three';
import { OrbitControls } from 'three/addons/controls/OrbitControls.js';
import { endRenderer, free, rendererOf } from '../../kit/scene';
import type { PoseRecord } from '../poses/record';
import { add, mul, sub, unit, type Vec } from '../poses/vectors';

export const views = ['angle', 'side', 'front', 'back'] as const;
export type View = (typeof views)[number];

const sideways: Vec = [1, 0, 0];
/** Pieces of apparatus that belong in the picture; others may stick out of it. */
const framed = new Set(['cable', 'band', 'rackbar', 'suspension', 'landmine']);

/** The points that a picture of these poses must hold. */
export function outline(poses: readonly PoseRecord[]): Vector3[] {
  const points: Vec[] = [];
  for (const { head, hip, arms, legs, props } of poses) {
    points.push(head, hip);
    for (const { shoulder, elbow, wrist } of arms) {
      // A hand goes on past the wrist, and may hold something.
      points.push(shoulder, elbow, add(wrist, mul(unit(sub(wrist, elbow)), 0.15)));
      points.push(add(wrist, [0.12, 0, 0]), add(wrist, [-0.12, 0, 0]));
    }
    for (const leg of legs) points.push(leg.hip, leg.knee, leg.ankle);
    for (const { kind, a, b, anchor, at, axis = sideways } of props) {
      if (framed.has(kind)) for (const point of [a, b, anchor, at]) if (point) points.push(point);
      if (kind === 'bar') points.push(add(at!, mul(axis, 0.7)), sub(at!, mul(axis, 0.7)));
    }
  }
  return points.map((point) => new Vector3(...point));
}

function light(scene: Scene, colour: string, strength: number, from: Vec): DirectionalLight {
  const lamp = new DirectionalLight(colour, strength);
  lamp.position.set(...from);
  scene.add(lamp);
  return lamp;
}

/** The room round the figure, as light or dark as the page. */
const rooms = {
  light: { far: '#d5e5e2', floor: '#c3d9d5', platform: '#d6e8e4', edge: '#8fb9b3', sky: 1.5 },
  dark: { far: '#14323a', floor: '#1f4a52', platform: '#2a5a62', edge: '#4f8a8f', sky: 1.2 },
};

function furnish(scene: Scene): void {
  const room = rooms[document.documentElement.dataset.theme === 'dark' ? 'dark' : 'light'];
  // As bright as the floor in the distance, so that no horizon shows.
  const surroundings = new MeshBasicMaterial({ color: room.far, side: BackSide, fog: false });
  // Fog reaches the screen in its own colour, and so does this.
  surroundings.toneMapped = false;
  scene.add(new Mesh(new SphereGeometry(30, 16, 12), surroundings));
  scene.fog = new Fog(room.far, 7, 13);
  scene.add(new HemisphereLight('#ffffff', '#9db8b5', room.sky));
  const key = light(scene, '#fff3e2', 2.3, [-2.4, 4.8, 3.4]);
  key.castShadow = true;
  key.shadow.mapSize.set(1024, 1024);
  Object.assign(key.shadow.camera, { left: -2.1, right: 2.1, top: 2.4, bottom: -2.1, near: 0.1 });
  key.shadow.camera.far = 10;
  Object.assign(key.shadow, { normalBias: 0.03, bias: -0.0002, radius: 4 });
  light(scene, '#e2fffa', 1.2, [1.6, 3, -3]);
  light(scene, '#ffffff', 0.6, [3.2, 1.4, 2.4]);

  const ground = (geometry: BufferGeometry, material: Material, height: number): Mesh => {
    const mesh = new Mesh(geometry, material);
    mesh.rotation.x = -Math.PI / 2;
    mesh.position.y = height;
    scene.add(mesh);
    return mesh;
  };
  const matt = (color: string) => new MeshStandardMaterial({ color, roughness: 0.95 });
  ground(new PlaneGeometry(60, 60), matt(room.floor), -0.012).receiveShadow = true;
  ground(new CircleGeometry(1.2, 64), matt(room.platform), -0.002).receiveShadow = true;
  const edge = new MeshBasicMaterial({ color: room.edge, transparent: true, opacity: 0.65 });
  ground(new RingGeometry(1.21, 1.214, 128), edge, 0.001);
}

/** The lit floor that a figure stands on, and the camera that goes round it. */
export class Stage {
  readonly scene = new Scene();
  readonly renderer: WebGLRenderer;
  readonly controls: OrbitControls;
  readonly #camera = new PerspectiveCamera(35, 1, 0.3, 40);
  readonly #centre = new Vector3();
  readonly #size = new Vector3();
  #behind = false;

  /** Fails where the browser has no 3D. */
  constructor(light: boolean) {
    this.renderer = rendererOf({ light });
    furnish(this.scene);

    this.controls = new OrbitControls(this.#camera, this.canvas);
    Object.assign(this.controls, {
      enablePan: false,
      minDistance: 1.8,
      maxDistance: 6,
      minPolarAngle: 0.15,
      maxPolarAngle: Math.PI / 2 - 0.04,
      rotateSpeed: 0.65,
      zoomSpeed: 0.65,
    });
    // The page still scrolls under a finger that moves up or down.
    this.canvas.style.touchAction = 'pan-y';
  }

  get canvas(): HTMLCanvasElement {
    return this.renderer.domElement;
  }

  get #isLow(): boolean {
    return this.#size.y < 1.2;
  }

  /** Keeps the whole movement in the picture; `behind` looks at the back of who stands upright. */
  frame(poses: readonly PoseRecord[], behind = false): void {
    this.#behind = behind && poses.every(({ front }) => front[2] > 0.5);
    const box = new Box3().setFromPoints(outline(poses)).expandByScalar(0.15);
    box.getCenter(this.#centre);
    box.getSize(this.#size);
    this.controls.target.copy(this.#centre);
  }

  look(view: View): void {
    const { x: width, y: height, z: depth } = this.#size;
    const far = Math.max(2.5, 2.15 * height, 1.6 * width, 1.6 * depth);
    const from: Record<View, Vec> = {
      angle: [0.7 * far, this.#isLow ? 1.1 : 0.7, (this.#behind ? -0.78 : 0.78) * far],
      side: [far, 0.5, 0.04],
      front: [0.01, 0.5, far],
      back: [0.01, 0.5, -far],
    };
    this.#camera.position.copy(this.#centre).add(new Vector3(...from[view]));
    this.controls.update();
  }

  /** A narrow stage sees as much from side to side as a wide one. */
  resize(width: number, height: number): void {
    this.renderer.setSize(width, height, false);
    const wide = Math.max(1, ((this.#isLow ? 1 : 0.7) * height) / width);
    this.#camera.aspect = width / height;
    // The buttons below leave the figure free.
    this.#camera.setViewOffset(width, height, 0, 0.07 * height, width, height);
    this.#camera.fov = (360 / Math.PI) * Math.atan(Math.tan((17.5 * Math.PI) / 180) * wide);
    this.#camera.updateProjectionMatrix();
  }

  render(): void {
    this.renderer.render(this.scene, this.#camera);
  }

  /** Gives all memory back at once. */
  dispose(): void {
    this.controls.dispose();
    free(this.scene);
    endRenderer(this.renderer);
  }
}
