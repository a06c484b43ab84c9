/*
 * Loads a skinned human model, gives it two shoes and shows it in a pose with the muscles of an
 * exercise tinted. Exercise, highlight and pose may all be set before the model has arrived: they
 * are kept in fields, and the load puts them on when it ends. The tint comes from a per-point
 * attribute that `show` fills and a shared uniform that `highlight` switches. `update` reads the
 * current exercise for the way the palms face, so call `show` before `update` when both change.
 */
import { BufferAttribute, Color, Group, type MeshStandardMaterial, SkinnedMesh } from 'three';
import { GLTFLoader } from 'three/addons/loaders/GLTFLoader.js';
import { fetchFile } from '../../device/stranger';
import type { Exercise } from '../../training/exercises';
import type { PoseRecord, Prop } from '../poses/record';
import { muscles } from './muscles';
import { palmsUp } from './palms';
import { Rig } from './rig';
import { Shoe } from './shoe';

export type Body = 'female' | 'male';

const downloads = new Map<Body, Promise<ArrayBuffer>>();

/** Once for each character; a failed download is tried again. */
function download(body: Body): Promise<ArrayBuffer> {
  const known = downloads.get(body);
  if (known) return known;
  const coming = fetchFile(`/assets/motion3d/human-${body}.glb`).then((answer) => {
    if (!answer.ok) throw new Error(`3D-model niet geladen (${answer.status})`);
    return answer.arrayBuffer();
  });
  downloads.set(body, coming);
  // A failure clears the entry, so the next call starts a new request; callers that already hold
  // `coming` still get the rejection.
  coming.catch(() => downloads.delete(body));
  return coming;
}

/** Mixes the accent into the colour of the skin and the clothes, where the muscle is lit. */
function light(material: MeshStandardMaterial): { value: number } {
  // The uniform keeps this very object, so writing its `value` later changes the next frame
  // without compiling the shader again.
  const strength = { value: 1 };
  material.onBeforeCompile = (shader) => {
    shader.uniforms.litStrength = strength;
    shader.uniforms.litColour = { value: new Color('#b9f578') };
    shader.vertexShader = shader.vertexShader
      .replace('#include <common>', '#include <common>\nattribute float lit;\nvarying float vLit;')
      .replace('#include <begin_vertex>', '#include <begin_vertex>\nvLit = lit;');
    // The mix comes after the texture colour and before the lighting, so lit muscles still take
    // shadows. A point with `lit` 1 gets 82% accent, one with 0.5 gets 41%.
    shader.fragmentShader = shader.fragmentShader
      .replace(
        '#include <common>',
        '#include <common>\nuniform float litStrength;\nuniform vec3 litColour;\nvarying float vLit;',
      )
      .replace(
        '#include <map_fragment>',
        '#include <map_fragment>\ndiffuseColor.rgb = mix(diffuseColor.rgb, litColour, 0.82 * vLit * litStrength);',
      );
  };
  return strength;
}

/** The person who shows an exercise. */
export class Character {
  readonly group = new Group();
  readonly ready: Promise<void>;
  readonly #shoes = [new Shoe(-1), new Shoe(1)] as const;
  #exercise: Exercise;
  #body: SkinnedMesh | undefined;
  #rig: Rig | undefined;
  #pose: PoseRecord | undefined;
  #lit = true;
  #strength: { value: number } | undefined;

  constructor(exercise: Exercise, body: Body) {
    this.#exercise = exercise;
    for (const { group } of this.#shoes) {
      group.visible = false;
      this.group.add(group);
    }
    this.ready = this.#load(body);
  }

  async #load(body: Body): Promise<void> {
    const bytes = await download(body);
    const { scene } = await new GLTFLoader().parseAsync(bytes, '');
    scene.traverse((mesh) => {
      if (!(mesh instanceof SkinnedMesh)) return;
      mesh.castShadow = true;
      mesh.receiveShadow = true;
      // Culling goes by a bounding sphere that does not follow each pose, so a body that moves out
      // of it could vanish while in view.
      mesh.frustumCulled = false;
      if (mesh.name !== 'body') return;
      this.#body = mesh;
      this.#strength = light(mesh.material);
      this.highlight(this.#lit);
    });
    this.show(this.#exercise);
    this.#rig = new Rig(scene);
    this.group.add(scene);
    // A pose that came in during the load was only stored, as `#rig` was not there yet.
    if (this.#pose) this.update(this.#pose);
  }

  /** Lights the muscles of another exercise, and holds things as it asks. */
  show(exercise: Exercise): void {
    this.#exercise = exercise;
    if (!this.#body) return;
    const lit = new BufferAttribute(muscles(this.#body, exercise), 1);
    this.#body.geometry.setAttribute('lit', lit);
  }

  update(pose: PoseRecord): void {
    this.#pose = pose;
    if (!this.#rig) return;
    this.#rig.apply(pose, palmsUp(this.#exercise));
    this.#shoes.forEach((shoe, index) => {
      shoe.group.visible = true;
      shoe.place(pose.legs[index]!);
    });
  }

  /** The apparatus of a pose, in the hands once they are there. */
  props = (pose: PoseRecord): Prop[] => this.#rig?.props(pose) ?? pose.props;

  highlight(on: boolean): void {
    this.#lit = on;
    if (this.#strength) this.#strength.value = on ? 1 : 0;
  }
}
