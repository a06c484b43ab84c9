// Runs in the browser that takes the pictures; see render.ts.
import * as THREE from 'three';
import { RoomEnvironment } from 'three/addons/environments/RoomEnvironment.js';
import { RoundedBoxGeometry } from 'three/addons/geometries/RoundedBoxGeometry.js';

/**
 * alpha leaves the background transparent, and preserveDrawingBuffer keeps the finished frame
 * readable for the copy made at the end of photograph.
 */
const renderer = new THREE.WebGLRenderer({
  antialias: true,
  alpha: true,
  preserveDrawingBuffer: true,
});
// The ratio 440 to 360 comes back in the framing and, halved, in the small canvas of photograph;
// change them together or the model gets distorted.
renderer.setSize(440, 360);
renderer.toneMapping = THREE.ACESFilmicToneMapping;
renderer.toneMappingExposure = 0.8;
/**
 * Made once and shared by the pictures: a blurred room that gives the metal something to reflect.
 */
const studio = new THREE.PMREMGenerator(renderer).fromScene(new RoomEnvironment(), 0.04).texture;

const material = (color, roughness, metalness) =>
  new THREE.MeshStandardMaterial({ color, roughness, metalness });
const materials = {
  iron: material('#3f5f68', 0.5, 0.35),
  steel: material('#9db8bd', 0.28, 0.75),
  pad: material('#24434b', 0.7, 0),
  teal: material('#1f7f89', 0.55, 0.05),
  lime: material('#a8ec5c', 0.5, 0),
  pale: material('#d5e5e6', 0.5, 0.2),
};

/**
 * A cylinder is made along y and a torus around z, so they need different quarter turns to reach
 * the same axis; y is no turn for a rod, and z none for a ring.
 */
const towards = { x: [0, 0, Math.PI / 2], y: [0, 0, 0], z: [Math.PI / 2, 0, 0] };
const around = { x: [0, Math.PI / 2, 0], y: [Math.PI / 2, 0, 0], z: [0, 0, 0] };

function geometry(piece) {
  switch (piece.kind) {
    case 'box':
      // Without a radius of its own a box gets 1.6, or a third of its shortest side if that is
      // less, so thin boxes keep flat faces: a side of 1.6 gives about 0.53.
      return new RoundedBoxGeometry(
        ...piece.size,
        4,
        piece.round ?? Math.min(1.6, ...piece.size.map((side) => side / 3)),
      );
    case 'rod':
      return new THREE.CylinderGeometry(
        piece.radius,
        piece.radius,
        piece.length,
        piece.sides ?? 40,
      );
    case 'ring':
      return new THREE.TorusGeometry(piece.radius, piece.thick, 14, 56);
    case 'ball':
      return new THREE.SphereGeometry(piece.radius, 48, 32);
    case 'pipe': {
      const points = piece.points.map((point) => new THREE.Vector3(...point));
      let path = new THREE.CatmullRomCurve3(points, piece.closed ?? false);
      // A smooth curve would round off the bends of a bar or frame, so a plain pipe is joined from
      // straight lines instead.
      if (!piece.curved) {
        path = new THREE.CurvePath();
        for (let index = 1; index < points.length; index++) {
          path.add(new THREE.LineCurve3(points[index - 1], points[index]));
        }
      }
      return new THREE.TubeGeometry(path, 90, piece.radius, 14, piece.closed ?? false);
    }
  }
}

/**
 * The holder takes the place and turn of the piece, while the mesh inside takes the axis and
 * scale. The two rotations thus stay apart: a rod is first laid along its axis and then turned.
 * Groups call build again for their pieces.
 */
function build(piece) {
  const holder = new THREE.Group();
  holder.position.set(...(piece.at ?? [0, 0, 0]));
  holder.rotation.set(...(piece.turn ?? [0, 0, 0]).map((degrees) => (degrees * Math.PI) / 180));
  if (piece.kind === 'group') holder.add(...piece.pieces.map(build));
  else {
    const mesh = new THREE.Mesh(geometry(piece), materials[piece.colour]);
    if (piece.axis) mesh.rotation.set(...(piece.kind === 'ring' ? around : towards)[piece.axis]);
    if (piece.scale) mesh.scale.set(...piece.scale);
    holder.add(mesh);
  }
  return holder;
}

/** A picture of the model from above and aside, as large as it fits. */
globalThis.photograph = (pieces) => {
  const scene = new THREE.Scene();
  scene.environment = studio;
  const light = new THREE.DirectionalLight('#ffffff', 2.2);
  light.position.set(-2, 4, 3);
  const model = new THREE.Group();
  model.add(...pieces.map(build));
  scene.add(light, model);

  const camera = new THREE.OrthographicCamera();
  camera.position.set(0.62, 0.5, 1).multiplyScalar(1000);
  camera.lookAt(0, 0, 0);
  // The loop below reads the inverse camera matrix and the world matrices before anything is
  // rendered, so they have to be brought up to date by hand.
  camera.updateMatrixWorld();
  scene.updateMatrixWorld(true);
  const bounds = new THREE.Box3();
  const point = new THREE.Vector3();
  // Measures vertex by vertex as the camera sees them, which frames a slanted model more tightly
  // than turning its box would.
  model.traverse((part) => {
    if (!part.isMesh) return;
    const { position } = part.geometry.attributes;
    for (let index = 0; index < position.count; index++) {
      point.fromBufferAttribute(position, index).applyMatrix4(part.matrixWorld);
      bounds.expandByPoint(point.applyMatrix4(camera.matrixWorldInverse));
    }
  });
  const centre = bounds.getCenter(new THREE.Vector3());
  const size = bounds.getSize(new THREE.Vector3());
  // Half the height of the view, with 0.53 instead of 0.5 leaving a small margin. A model 110 wide
  // and 60 high needs 110 × 360 / 440 = 90, so half is 47.7 and the view is 95.4 high and 116.6
  // wide.
  const half = 0.53 * Math.max(size.y, (size.x * 360) / 440);
  Object.assign(camera, {
    left: centre.x - (half * 440) / 360,
    right: centre.x + (half * 440) / 360,
    top: centre.y + half,
    bottom: centre.y - half,
    near: 1,
    far: 3000,
  });
  camera.updateProjectionMatrix();
  renderer.render(scene, camera);

  // Half the size, so that edges are smooth.
  const canvas = document.createElement('canvas');
  canvas.width = 220;
  canvas.height = 180;
  const context = canvas.getContext('2d');
  context.imageSmoothingQuality = 'high';
  context.drawImage(renderer.domElement, 0, 0, 220, 180);
  // Cuts off the head of the data URL, because render.ts decodes bare base64.
  return canvas.toDataURL('image/webp', 0.86).split(',')[1];
};
