// Runs in the browser that takes the pictures; see render.ts.
import { Fog, PerspectiveCamera, Vector3 } from 'three';
import { Character } from '../../../src/motion3d/characters';
import { worksBehind } from '../../../src/motion3d/demos';
import { type PoseRecord, TavoMotion3DCore } from '../../../src/motion3d/poses';
import { Apparatus } from '../../../src/motion3d/viewer/apparatus';
import { outline, Stage } from '../../../src/motion3d/viewer/stage';

const { demos, pose } = TavoMotion3DCore;
/** The start of the movement on the left, its end on the right. */
const [width, height, gap] = [960, 640, 6];
/**
 * With these numbers each pose gets (960 - 6) / 2 = 477 pixels. The second one starts at 477 + 6 =
 * 483, so a strip of 6 pixels stays white between them.
 */
const half = (width - gap) / 2;

const stage = new Stage(false);
stage.renderer.setPixelRatio(2);
// Together with the pixel ratio of 2 this draws at 954 by 1280 pixels, which `photograph` scales
// down to 477 by 640 for smoother edges. The `false` leaves the canvas style alone.
stage.renderer.setSize(half, height, false);
const person = new Character(
  demos.get('thighs_01')!.exercise,
  document.title === 'female' ? 'female' : 'male',
);
const apparatus = new Apparatus();
stage.scene.add(person.group, apparatus.group);

/** Some movements show most between their ends. */
const moments: Readonly<Record<string, readonly [number, number]>> = {
  biceps_18: [0, 0.42],
  abs_24: [0.25, 0.75],
};

/** Where both poses just fit. What only the apparatus needs may stick out. */
function look(id: string, poses: readonly PoseRecord[]): PerspectiveCamera {
  const inside = poses.map((one) => ({
    ...one,
    props: one.props.filter(({ kind }) => kind === 'bar' || kind === 'rackbar'),
  }));
  const points = outline(inside);
  const upright = poses.every(({ front }) => front[2] > 0.5);
  const isLow = points.every(({ y }) => y < 1.1);
  const behind = upright && worksBehind(demos.get(id)!.exercise);
  // A unit vector from the subject towards the camera. Low poses are seen from higher up, and the
  // sign of z moves the camera to the other side for upright work behind the body.
  const from = new Vector3(0.74, isLow ? 0.45 : 0.2, behind ? -0.67 : 0.67).normalize();
  const right = new Vector3(0, 1, 0).cross(from).normalize();
  const up = from.clone().cross(right);

  // Projects each point on a unit axis and gives the middle and length of the stretch they cover.
  const span = (along: Vector3) => {
    const places = points.map((point) => point.dot(along));
    const [least, most] = [Math.min(...places), Math.max(...places)];
    return { middle: (least + most) / 2, size: most - least };
  };
  const [across, above, deep] = [span(right), span(up), span(from)];
  const camera = new PerspectiveCamera(20, half / height, 0.5, 60);
  // Pi / 18 is 10 degrees, half of the camera's vertical angle of 20; the two must change
  // together.
  const slope = Math.tan(Math.PI / 18);
  // Distance from the centre to the camera. Half the depth is added so that the nearest points fit
  // too. A height of 1.6 asks for 2 / (2 * 0.176), about 5.7, before that.
  const far =
    deep.size / 2 +
    Math.max((across.size + 0.3) / (2 * slope * camera.aspect), (above.size + 0.4) / (2 * slope));
  const centre = new Vector3()
    .addScaledVector(right, across.middle)
    .addScaledVector(up, above.middle)
    .addScaledVector(from, deep.middle);
  camera.position.copy(from).multiplyScalar(far).add(centre);
  camera.lookAt(centre);
  const fog = stage.scene.fog as Fog;
  // The fog is tied to the distance, so the subject looks equally clear however far off the camera
  // stands.
  stage.scene.fog = new Fog(fog.color, far + 1.5, far + 6);
  return camera;
}

/** A small sign that points from the start to the end. */
function sign(context: CanvasRenderingContext2D): void {
  const [x, y] = [width / 2, height / 2];
  context.fillStyle = '#b9f578';
  context.beginPath();
  context.arc(x, y, 22, 0, 2 * Math.PI);
  context.fill();
  context.strokeStyle = '#10292f';
  Object.assign(context, { lineWidth: 4, lineCap: 'round', lineJoin: 'round' });
  context.beginPath();
  context.moveTo(x - 4, y - 9);
  context.lineTo(x + 5, y);
  context.lineTo(x - 4, y + 9);
  context.stroke();
}

Object.assign(globalThis, {
  ready: person.ready,
  photograph(id: string): string {
    const poses = (moments[id] ?? [0, 1]).map((phase) => pose(id, phase));
    // One camera for both poses keeps their scale and position comparable.
    const camera = look(id, poses);
    const picture = document.createElement('canvas');
    Object.assign(picture, { width, height });
    const context = picture.getContext('2d')!;
    context.fillStyle = '#ffffff';
    context.fillRect(0, 0, width, height);
    context.imageSmoothingQuality = 'high';
    person.show(demos.get(id)!.exercise);
    poses.forEach((one, index) => {
      person.update(one);
      apparatus.update(person.props(one));
      // Both poses share one canvas, so each must be copied before the next render overwrites it.
      stage.renderer.render(stage.scene, camera);
      context.drawImage(stage.canvas, index * (half + gap), 0, half, height);
    });
    sign(context);
    return picture.toDataURL('image/webp', 0.82).split(',')[1]!;
  },
});
