import { fetchFile } from '../../device/stranger';

export type BodyModel = 'female' | 'male';
type Build = 'Average' | 'Heavy' | 'Fit';
type Morph = `${BodyModel}${Build}`;

interface Faces {
  format?: string;
  materialGroups?: { start: number; count: number; materialIndex: number }[];
  /** Places of the body that lie under a garment, by their number in `sourceVertex`. */
  deleteBodySourceVertices?: number[];
  masks?: Partial<Record<BodyModel, number[]>>;
}

/** One part of the figure in all its builds, which share everything but the positions. */
export interface BodyMesh extends Faces {
  /** Metres: x, y and z of every vertex. */
  positions: Record<Morph, Float32Array>;
  uv: Float32Array;
  indices: Uint16Array | Uint32Array;
  /** The same number for vertices that are one place of the surface, split for the texture. */
  sourceVertex: Uint16Array | Uint32Array;
}

interface Packed extends Faces {
  scale: number;
  indexType: 16 | 32;
  sourceType: 16 | 32;
  positions: Record<Morph, string>;
  uv: string;
  indices: string;
  sourceVertex: string;
}

const bytes = (text: string): DataView<ArrayBuffer> =>
  new DataView(Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0)).buffer);

function wholes(text: string, bits: number): Uint16Array | Uint32Array {
  const view = bytes(text);
  return bits === 32
    ? Uint32Array.from({ length: view.byteLength / 4 }, (_, at) => view.getUint32(4 * at, true))
    : Uint16Array.from({ length: view.byteLength / 2 }, (_, at) => view.getUint16(2 * at, true));
}

function coordinates(text: string, scale: number): Float32Array {
  const view = bytes(text);
  const length = view.byteLength / 2;
  return Float32Array.from({ length }, (_, at) => view.getInt16(2 * at, true) * scale);
}

/** Unpacks a file; one that is not packed is used as it is. */
export function decode(file: Packed | BodyMesh): BodyMesh {
  if (file.format !== 'tavomi-body-int16-v1') return file as BodyMesh;
  const packed = file as Packed;
  const positions = Object.entries(packed.positions).map(([morph, text]) => [
    morph,
    coordinates(text, packed.scale),
  ]);
  return {
    ...packed,
    positions: Object.fromEntries(positions),
    uv: Float32Array.from(wholes(packed.uv, 16), (value) => value / 65_535),
    indices: wholes(packed.indices, packed.indexType),
    sourceVertex: wholes(packed.sourceVertex, packed.sourceType),
  };
}

async function part(name: string, signal: AbortSignal): Promise<Response> {
  const answer = await fetchFile(`/assets/body/${name}`, { signal });
  if (!answer.ok) throw new Error(`Model ontbreekt: ${name}`);
  return answer;
}

export const fetchMesh = async (name: string, signal: AbortSignal): Promise<BodyMesh> =>
  decode(await (await part(name, signal)).json());

export async function fetchPicture(name: string, signal: AbortSignal): Promise<ImageBitmap> {
  const picture = await (await part(name, signal)).blob();
  return createImageBitmap(picture, {
    imageOrientation: 'flipY',
    premultiplyAlpha: 'none',
    colorSpaceConversion: 'none',
  });
}

/** The triangles of the body that no garment covers. */
export function uncovered(
  body: BodyMesh,
  garments: readonly BodyMesh[],
  model: BodyModel,
): BodyMesh['indices'] {
  const covered = new Set(
    garments.flatMap(
      ({ masks, deleteBodySourceVertices }) => masks?.[model] ?? deleteBodySourceVertices ?? [],
    ),
  );
  const { indices, sourceVertex } = body;
  const isCovered = (corner: number) => covered.has(sourceVertex[indices[corner]!]!);
  return indices.filter((_, corner) => {
    const first = corner - (corner % 3);
    return !(isCovered(first) && isCovered(first + 1) && isCovered(first + 2));
  });
}
