/*
 * Draws the figure in a WebGL scene and lets the visitor turn it by pointer, keys or automatic
 * rotation. Input, a new state, a resize and a restored context all end in #redraw, which marks
 * the picture as changed and asks for one animation frame; #step then moves the controls and #draw
 * brings figure, outline, spoken angle and point buttons up to date. Frames stop by themselves
 * once nothing moves. The geometries share their arrays with the figure, so after each update they
 * only need to be sent to the GPU again. dispose() ends listeners, timers and frames before it
 * frees the scene.
 */
import {
  BackSide,
  BufferAttribute,
  BufferGeometry,
  DirectionalLight,
  DoubleSide,
  DynamicDrawUsage,
  HemisphereLight,
  LinearFilter,
  type Material,
  Mesh,
  MeshBasicMaterial,
  MeshPhysicalMaterial,
  MeshStandardMaterial,
  NotEqualStencilFunc,
  PerspectiveCamera,
  PlaneGeometry,
  ReplaceStencilOp,
  RingGeometry,
  Scene,
  ShadowMaterial,
  Spherical,
  SRGBColorSpace,
  Texture,
  Vector3,
  type WebGLRenderer,
} from 'three';
import { OrbitControls } from 'three/addons/controls/OrbitControls.js';
import { endRenderer, free } from '../../kit/scene';
import type { BodyPoint } from '../body/body-core';
import { type BodyState, blond, type Figure, type Part } from './figure';
import { figureLabel, placePoint, pointsOn, sideName } from './points';
import { drawnScale } from './shape';

/** Milliseconds that a lost picture gets to come back. */
const PATIENCE = 4000;
/**
 * The camera starts a little above its target and about 3.85 away, within the distances that the
 * controls allow.
 */
const front = { position: new Vector3(0, 1.03, 3.85), target: new Vector3(0, 0.9, 0) };

/**
 * Shorts have three colours because their mesh is split in groups, and the materialIndex of a
 * group picks from this list.
 */
const fabrics = {
  female: { top: '#30383d', shorts: ['#30383d', '#282e33', '#282e33'] },
  male: { top: '#30383d', shorts: ['#07575c', '#064248', '#c1f383'] },
} as const;

function textureOf(picture: ImageBitmap, renderer: WebGLRenderer): Texture {
  const texture = new Texture(picture);
  texture.colorSpace = SRGBColorSpace;
  texture.anisotropy = Math.min(8, renderer.capabilities.getMaxAnisotropy());
  // The picture was turned while it was read.
  texture.flipY = false;
  // Without this flag three.js never uploads the picture.
  texture.needsUpdate = true;
  return texture;
}

/** Makes the strands blond, from dark to light as they were drawn. */
function bleach(material: MeshStandardMaterial): void {
  // toFixed gives every number a decimal point, so that 1 is written as 1.000 in the shader.
  const colour = (values: readonly number[]) => `vec3(${values.map((one) => one.toFixed(3))})`;
  // The new lines come after the map is applied, so they see the colour of the strand. The root
  // lifts the dark tones: a brightness of 0.1 gives sqrt(0.25) = 0.5, halfway between dark and
  // light, and from 0.4 on a strand is fully light.
  material.onBeforeCompile = (shader) => {
    shader.fragmentShader = shader.fragmentShader.replace(
      '#include <map_fragment>',
      `#include <map_fragment>
      float shine = clamp(sqrt(2.5 * dot(diffuseColor.rgb, vec3(0.2126, 0.7152, 0.0722))), 0.0, 1.0);
      diffuseColor.rgb = mix(${colour(blond.dark)}, ${colour(blond.light)}, shine);`,
    );
  };
}

/**
 * Shorts get a list of materials, the other parts a single one. A part without a picture keeps a
 * null map and shows its plain colour.
 */
function materialOf(
  { name, picture }: Part,
  { model }: Figure,
  renderer: WebGLRenderer,
): Material | Material[] {
  const map = picture ? textureOf(picture, renderer) : null;
  const cloth = (color: string) =>
    new MeshStandardMaterial({ color, roughness: 0.88, side: DoubleSide });
  switch (name) {
    case 'body':
      return new MeshPhysicalMaterial({
        map,
        roughness: 0.67,
        clearcoat: 0.03,
        clearcoatRoughness: 0.8,
      });
    case 'eyes':
      // From afar the white round an iris would run into it.
      if (map) Object.assign(map, { generateMipmaps: false, minFilter: LinearFilter });
      return new MeshStandardMaterial({
        map,
        color: '#cdc8c4',
        roughness: 0.45,
        alphaTest: 0.5,
      });
    // alphaTest drops pixels that are too transparent instead of blending them, so overlapping
    // strands need no sorting.
    case 'hair': {
      const isLong = model === 'female';
      const hair = new MeshStandardMaterial({
        map,
        side: DoubleSide,
        roughness: isLong ? 0.78 : 0.87,
        alphaTest: isLong ? 0.4 : 0.45,
      });
      if (isLong) bleach(hair);
      return hair;
    }
    case 'top':
      return cloth(fabrics[model].top);
    case 'shorts':
      return fabrics[model].shorts.map(cloth);
  }
}

/**
 * BufferAttribute keeps a reference to the array it gets. The figure must therefore write new
 * positions and normals into these same arrays, as replacing them would leave the picture
 * unchanged.
 */
function geometryOf(part: Part, indices = part.mesh.indices): BufferGeometry {
  const geometry = new BufferGeometry();
  const moving = (values: Float32Array) =>
    new BufferAttribute(values, 3).setUsage(DynamicDrawUsage);
  geometry.setAttribute('position', moving(part.positions));
  geometry.setAttribute('normal', moving(part.normals));
  geometry.setAttribute('uv', new BufferAttribute(part.mesh.uv, 2));
  geometry.setIndex(new BufferAttribute(indices, 1));
  // A mesh with a list of materials draws only its groups, so a part without groups of its own
  // gets one that spans all indices.
  const whole = { start: 0, count: indices.length, materialIndex: 0 };
  for (const { start, count, materialIndex } of part.mesh.materialGroups ?? [whole])
    geometry.addGroup(start, count, materialIndex);
  return geometry;
}

/**
 * Only positions and normals change with the body; texture coordinates and indices are uploaded
 * once.
 */
function renew(geometry: BufferGeometry): void {
  for (const name of ['position', 'normal']) geometry.attributes[name]!.needsUpdate = true;
}

function furnish(scene: Scene): void {
  scene.add(new HemisphereLight('#fff8ef', '#879c8e', 1.6));
  const lamp = (color: string, strength: number, x: number, y: number, z: number) => {
    const made = new DirectionalLight(color, strength);
    made.position.set(x, y, z);
    scene.add(made);
    return made;
  };
  const key = lamp('#fff7ed', 2.4, -3, 7, 4);
  key.castShadow = true;
  // The window is measured once, when the stage is built; a later resize keeps this shadow size.
  const size = Math.min(innerWidth, innerHeight) < 700 ? 1024 : 2048;
  key.shadow.mapSize.set(size, size);
  // Only what lies within this box casts a shadow, so it has to enclose the figure at its largest
  // scale.
  Object.assign(key.shadow.camera, { left: -1.5, right: 1.5, top: 2, bottom: -1.5 });
  Object.assign(key.shadow, { normalBias: 0.006, bias: -0.0003, radius: 4 });
  lamp('#e3edff', 1.4, 3, 2, -1);
  lamp('#ffffff', 0.4, 0, 1, 5);

  // Planes and rings are made upright, so they are laid flat here. Their slightly different
  // heights keep shadow and circle from flickering through each other.
  const floor = (geometry: BufferGeometry, material: Material, height: number) => {
    const mesh = new Mesh(geometry, material);
    mesh.rotation.x = -Math.PI / 2;
    mesh.position.y = height;
    scene.add(mesh);
    return mesh;
  };
  const shadow = new ShadowMaterial({ color: '#415343', opacity: 0.08 });
  floor(new PlaneGeometry(20, 20), shadow, -0.006).receiveShadow = true;
  const line = new MeshBasicMaterial({ color: '#aec599', transparent: true, opacity: 0.4 });
  line.side = DoubleSide;
  floor(new RingGeometry(0.4, 0.404, 100), line, -0.002);
}

/** The picture of the figure, drawn only when something moved. */
export class Stage {
  readonly #renderer: WebGLRenderer;
  readonly #scene = new Scene();
  readonly #camera = new PerspectiveCamera(31, 1, 0.05, 30);
  readonly #controls: OrbitControls;
  readonly #meshes: Mesh[];
  readonly #outline: Mesh[];
  /**
   * The number is an offset into the positions array, three per vertex, and not a vertex index.
   */
  readonly #points: [BodyPoint, number][];
  readonly #end = new AbortController();
  readonly #size: ResizeObserver;
  readonly #calm = matchMedia('(prefers-reduced-motion: reduce)');
  /**
   * Zero means that no frame has been asked for.
   */
  #frame = 0;
  #changed = true;
  #lost: ReturnType<typeof setTimeout> | undefined;

  constructor(
    readonly host: HTMLElement,
    readonly figure: Figure,
    private state: BodyState,
    renderer: WebGLRenderer,
    fail: (error: unknown) => void,
  ) {
    this.#renderer = renderer;
    furnish(this.#scene);
    this.#meshes = figure.parts.map((part) => {
      // The body may leave out triangles by its own index list, which still refers to the same
      // vertices.
      const seen = part.name === 'body' ? figure.seen : part.mesh.indices;
      const mesh = new Mesh(geometryOf(part, seen), materialOf(part, figure, this.#renderer));
      mesh.castShadow = true;
      mesh.receiveShadow = part.name !== 'top' && part.name !== 'shorts';
      return mesh;
    });
    // Both outline meshes share this geometry, so renewing it through the first one serves the
    // second too.
    const start = geometryOf(figure.start);
    const veil = (opacity: number, more: object) =>
      new MeshBasicMaterial({
        color: '#8fcf6a',
        transparent: true,
        depthWrite: false,
        opacity,
        ...more,
      });
    // Eyes and mouth fold behind the face: without the mask they would tint it several times.
    const once = {
      stencilWrite: true,
      stencilRef: 1,
      stencilFunc: NotEqualStencilFunc,
      stencilZPass: ReplaceStencilOp,
    };
    // The first veil is hidden wherever the drawn body stands in front, so it shows where the
    // start figure reaches further out. The second ignores depth and tints the whole start figure,
    // and the stencil lets it touch each pixel once. That needs a renderer with a stencil buffer;
    // without one the stencil test always passes.
    this.#outline = [
      new Mesh(start, veil(0.34, { side: BackSide })),
      new Mesh(start, veil(0.14, { depthTest: false, ...once })),
    ];
    // three.js draws transparent objects after the opaque ones and applies this order among them:
    // the first veil comes before the floor, the second after it.
    this.#outline[0]!.renderOrder = -1;
    this.#outline[1]!.renderOrder = 2;
    for (const mesh of [...this.#meshes, ...this.#outline]) {
      // Culling relies on a bounding sphere that is not recomputed when the vertices move, so a
      // grown body could vanish at the edge of the view.
      mesh.frustumCulled = false;
      this.#scene.add(mesh);
    }
    // Points are found on the first part and later read from it, so the body has to stay first in
    // `parts`.
    this.#points = pointsOn(figure);

    this.#controls = new OrbitControls(this.#camera, this.#canvas);
    Object.assign(this.#controls, {
      enablePan: false,
      minDistance: 2.5,
      maxDistance: 5,
      minPolarAngle: 0.36 * Math.PI,
      maxPolarAngle: 0.57 * Math.PI,
      enableDamping: !this.#calm.matches,
      dampingFactor: 0.09,
      rotateSpeed: 0.65,
      autoRotateSpeed: 0.8,
    });
    // Has to follow the making of the controls, because they set the touch action of the canvas to
    // none and #wire replaces that.
    this.#wire(fail);
    this.#size = new ResizeObserver(this.#resize);
    this.#size.observe(host);
    this.reset();
    this.#resize();
    this.#draw();
  }

  get #canvas(): HTMLCanvasElement {
    return this.#renderer.domElement;
  }

  #wire(fail: (error: unknown) => void): void {
    const { signal } = this.#end;
    const canvas = this.#canvas;
    // The page still scrolls under a finger that moves up or down, and under a wheel.
    canvas.style.touchAction = 'pan-y';
    canvas.addEventListener(
      'wheel',
      (event) => {
        // Runs in the capture phase, before the controls see the event, so they zoom only with
        // Ctrl or Cmd held. The default is not prevented, which leaves the page free to scroll.
        if (!event.ctrlKey && !event.metaKey) event.stopImmediatePropagation();
      },
      { signal, capture: true },
    );
    canvas.tabIndex = 0;
    figureLabel(canvas);
    canvas.addEventListener('keydown', this.#key, { signal });
    this.host.prepend(canvas);
    this.#controls.addEventListener('start', this.#ask);
    // Without its gentle end a turn is over before the next frame asks for it.
    this.#controls.addEventListener('change', this.#redraw);
    document.addEventListener('visibilitychange', this.#redraw, { signal });
    canvas.addEventListener(
      'webglcontextlost',
      (event) => {
        // A browser restores a lost context only if the default of this event is prevented.
        event.preventDefault();
        clearTimeout(this.#lost);
        this.#lost = setTimeout(() => fail(new Error('webgl')), PATIENCE);
      },
      { signal },
    );
    canvas.addEventListener(
      'webglcontextrestored',
      () => {
        clearTimeout(this.#lost);
        this.#redraw();
      },
      { signal },
    );
  }

  #key = (event: KeyboardEvent): void => {
    const turns: Record<string, readonly [round: number, up: number, closer: number]> = {
      ArrowLeft: [-1, 0, 1],
      ArrowRight: [1, 0, 1],
      ArrowUp: [0, -1, 1],
      ArrowDown: [0, 1, 1],
      '+': [0, 0, 0.9],
      '=': [0, 0, 0.9],
      '-': [0, 0, 1.1],
    };
    const turn = turns[event.key];
    // Combinations with a modifier and unknown keys are left to the browser.
    if (event.ctrlKey || event.metaKey || event.altKey || (!turn && event.key !== 'Home')) return;
    event.preventDefault();
    // One press turns 15 degrees round or 5 degrees up or down, so 24 presses make a full circle.
    if (turn) this.#turn((turn[0] * Math.PI) / 12, (turn[1] * Math.PI) / 36, turn[2]);
    else this.reset();
  };

  #turn(round: number, up: number, closer: number): void {
    const { position } = this.#camera;
    const { target, minPolarAngle, maxPolarAngle } = this.#controls;
    const place = new Spherical().setFromVector3(position.clone().sub(target));
    place.theta += round;
    // The angle is limited here, the distance by the next update of the controls: five quick
    // presses of + bring 3.85 to about 2.27, which is then set back to 2.5.
    place.phi = Math.min(maxPolarAngle, Math.max(minPolarAngle, place.phi + up));
    place.radius *= closer;
    position.setFromSpherical(place).add(target);
    this.#redraw();
  }

  #resize = (): void => {
    const { clientWidth: width, clientHeight: height } = this.host;
    // A host that is not laid out has no size, and 0 / 0 would spoil the camera. The observer
    // calls again once there is one.
    if (!width || !height) return;
    this.#renderer.setSize(width, height, false);
    this.#camera.aspect = width / height;
    this.#camera.fov = width < 430 ? 34 : 31;
    this.#camera.updateProjectionMatrix();
    this.#redraw();
  };

  #ask = (): void => {
    // However often this is called, at most one frame is pending, and none is asked for after
    // dispose().
    if (!this.#end.signal.aborted) this.#frame ||= requestAnimationFrame(this.#step);
  };
  #redraw = (): void => {
    this.#changed = true;
    this.#ask();
  };

  #step = (): void => {
    // Cleared first, because update() can fire a change that asks for the next frame while this
    // one still runs.
    this.#frame = 0;
    const moved = this.#controls.update();
    // In a hidden page #changed stays true, and the picture is drawn when the page becomes
    // visible.
    if ((moved || this.#changed) && !document.hidden) this.#draw();
    if (moved || this.#controls.autoRotate) this.#ask();
  };

  #draw(): void {
    this.#changed = false;
    const { state, figure } = this;
    // Geometry and scale are touched only when the figure reports a change; turning the camera
    // just renders again.
    if (figure.update(state)) {
      for (const { geometry } of this.#meshes) renew(geometry);
      const scale = drawnScale(state.height);
      for (const mesh of [...this.#meshes, ...this.#outline]) mesh.scale.setScalar(scale);
    }
    if (state.compare && figure.updateStart(state)) renew(this.#outline[0]!.geometry);
    for (const mesh of this.#outline) mesh.visible = state.compare;
    this.#renderer.render(this.#scene, this.#camera);
    this.#tellView();
    if (state.showPoints) this.#placePoints();
  }

  #tellView(): void {
    // The angle runs from -180 to 180 and is brought to 0 up to 359: -90 becomes 270, which
    // sideName() calls the right side.
    const degrees = (Math.round((this.#controls.getAzimuthalAngle() * 180) / Math.PI) + 360) % 360;
    this.#canvas.setAttribute('aria-valuenow', String(degrees));
    this.#canvas.setAttribute('aria-valuetext', sideName(degrees));
  }

  #placePoints(): void {
    const { clientWidth: width, clientHeight: height } = this.host;
    const scale = drawnScale(this.state.height);
    const { positions } = this.figure.parts[0]!;
    for (const [id, at] of this.#points) {
      const button = this.host.querySelector<HTMLElement>(`[data-body-point="${id}"]`);
      if (!button) continue;
      // The stored positions are unscaled, since the scale sits on the mesh, so it is applied here
      // by hand.
      const place = new Vector3().fromArray(positions, at).multiplyScalar(scale);
      place.z += 0.012;
      // Taken before project(), which overwrites `place` with screen coordinates.
      const toCamera = this.#camera.position.clone().sub(place).normalize();
      place.project(this.#camera);
      const left = (0.5 * place.x + 0.5) * width;
      // Hidden once the camera is clearly behind the point, by about 15 degrees, or when the point
      // lies past the far plane. Parts of the body in between are not considered.
      const isHidden = toCamera.z < -0.25 || place.z > 1;
      placePoint(button, id, [left, (0.5 - 0.5 * place.y) * height], width, isHidden);
    }
  }

  update(state: BodyState): void {
    this.state = state;
    this.#redraw();
  }

  /** Who wants no motion gets the next side instead. */
  rotate(): boolean {
    // Returns whether the figure now keeps turning, so a single step of 45 degrees gives false.
    if (this.#calm.matches) {
      this.#turn(Math.PI / 4, 0, 1);
      return false;
    }
    this.#controls.autoRotate = !this.#controls.autoRotate;
    this.#ask();
    return this.#controls.autoRotate;
  }

  reset(): void {
    this.#controls.autoRotate = false;
    this.#camera.position.copy(front.position);
    this.#controls.target.copy(front.target);
    // Needed after moving the camera by hand: the controls turn it towards the target again.
    this.#controls.update();
    this.#redraw();
  }

  dispose(): void {
    // Comes first, so that nothing that follows can ask for a new frame.
    this.#end.abort();
    clearTimeout(this.#lost);
    cancelAnimationFrame(this.#frame);
    this.#size.disconnect();
    this.#controls.dispose();
    free(this.#scene);
    endRenderer(this.#renderer);
  }
}
