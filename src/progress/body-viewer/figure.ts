import type { BodyPoint } from '../body/body-core';
import { type BodyMesh, type BodyModel, fetchMesh, fetchPicture, uncovered } from './mesh';
import { blend, buildOf, deform, normals, Tape, tapeScale } from './shape';

/** What is known of a body, and what somebody wants to see of it. */
export interface BodyState {
  values: Partial<Record<BodyPoint, number>>;
  baseline: Partial<Record<BodyPoint, number>>;
  fat: number | null;
  fatBaseline: number | null;
  /** Centimetres. */
  height: number | null;
  /** Shows the first measured shape behind the present one. */
  compare: boolean;
  showPoints: boolean;
  profile: BodyModel;
}

type PartName = 'body' | 'eyes' | 'hair' | 'top' | 'shorts';

export interface Part {
  name: PartName;
  mesh: BodyMesh;
  positions: Float32Array;
  normals: Float32Array;
  picture?: ImageBitmap;
}

interface Shape {
  blended: Map<PartName, Float32Array>;
  tape: Tape;
}

/** Long hair, whose picture only tells how dark each strand is; light as it is before it is shown. */
export const blond = { dark: [0.24, 0.12, 0.045], light: [0.86, 0.67, 0.38] } as const;

/** So many shapes stay at hand: a timeline goes back and forth. */
const REMEMBERED = 6;

/** The figure as a surface, without a picture of it. */
export class Figure {
  readonly #shapes = new Map<string, Shape>();
  /** By the first of the parts that are shaped together. */
  readonly #shapedFor = new Map<Part, string>();
  readonly #sums: Float32Array;
  /** The triangles of the body that no garment covers. */
  readonly seen: BodyMesh['indices'];

  private constructor(
    readonly model: BodyModel,
    readonly parts: readonly Part[],
    /** The body at the start. */
    readonly start: Part,
  ) {
    let most = 0;
    for (const { mesh } of parts)
      for (const place of mesh.sourceVertex) most = Math.max(most, place);
    this.#sums = new Float32Array(3 * (most + 1));
    const garments = parts.filter(({ name }) => name === 'top' || name === 'shorts');
    this.seen = uncovered(
      start.mesh,
      garments.map(({ mesh }) => mesh),
      model,
    );
  }

  static async load(model: BodyModel, signal: AbortSignal): Promise<Figure> {
    const isWoman = model === 'female';
    const files: [PartName, string, string?][] = [
      ['body', 'body-morphs.json', `skin-${model}.webp`],
      ['eyes', 'eyes-morphs.json', 'brown_eye.webp'],
      isWoman
        ? ['hair', 'ponytail-morphs.json', 'ponytail-blonde.webp']
        : ['hair', 'short01-morphs.json', 'hair-short.webp'],
      ['shorts', 'shorts-finished-morphs.json'],
    ];
    if (isWoman) files.push(['top', 'bra-morphs.json']);
    const make = (name: PartName, mesh: BodyMesh): Part => {
      const { length } = mesh.positions.femaleAverage;
      const positions = new Float32Array(length);
      return { name, mesh, positions, normals: new Float32Array(length) };
    };
    const parts = await Promise.all(
      files.map(async ([name, shape, picture]) => {
        const [mesh, image] = await Promise.all([
          fetchMesh(shape, signal),
          picture ? fetchPicture(picture, signal) : undefined,
        ]);
        return { ...make(name, mesh), ...(image && { picture: image }) };
      }),
    );
    const body = parts[0]!;
    return new Figure(model, parts, make('body', body.mesh));
  }

  #shape(fat: number | null): Shape {
    const build = buildOf(fat, this.model);
    const key = String(build);
    const known = this.#shapes.get(key);
    if (known) return known;
    const blended = new Map(
      this.parts.map(({ name, mesh }) => [name, blend(mesh, this.model, build)]),
    );
    const shape = {
      blended,
      tape: new Tape(blended.get('body')!, this.parts[0]!.mesh, this.model),
    };
    this.#shapes.set(key, shape);
    if (this.#shapes.size > REMEMBERED) this.#shapes.delete(this.#shapes.keys().next().value!);
    return shape;
  }

  #follow(
    parts: readonly Part[],
    fat: number | null,
    values: BodyState['values'],
    height: number | null,
  ): boolean {
    const wanted = JSON.stringify([fat, values, height]);
    if (this.#shapedFor.get(parts[0]!) === wanted) return false;
    this.#shapedFor.set(parts[0]!, wanted);
    const { blended, tape } = this.#shape(fat);
    const growth = tape.follow(values, tapeScale(height));
    for (const part of parts) {
      deform(blended.get(part.name)!, growth, this.model, part.positions);
      normals(part.positions, part.mesh, part.normals, this.#sums);
    }
    return true;
  }

  /** Brings every part to what is known; answers whether that changed anything. */
  update({ values, fat, height }: BodyState): boolean {
    return this.#follow(this.parts, fat, values, height);
  }

  updateStart({ baseline, fatBaseline, height }: BodyState): boolean {
    return this.#follow([this.start], fatBaseline, baseline, height);
  }

  release(): void {
    for (const { picture } of this.parts) picture?.close();
  }
}
