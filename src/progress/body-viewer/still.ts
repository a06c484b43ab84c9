/*
 * Draws the figure on a plain 2D canvas by working out every pixel itself. State changes, resizes
 * and turns go through one frame request, so several of them share one drawing. A drawing first
 * updates the figure, then projects the corners of its triangles to the picture and fills these
 * against a depth buffer, and last puts the image on the canvas and the buttons in their places.
 * The view angle, the state and the depth buffer are shared between these steps, so the buffer
 * must be renewed before painting starts.
 */
import type { BodyPoint } from '../body/body-core';
import { type BodyState, blond, type Figure, type Part } from './figure';
import { figureLabel, placePoint, pointsOn, sideName } from './points';
import { drawnScale } from './shape';

/** Where the eye is, in metres, and how wide it sees: as in the moving picture. */
const eye = { height: 0.95, distance: 3.85, view: Math.tan((17 * Math.PI) / 180) };
/** From where the light comes. */
const light = [-0.35, 0.6, 0.72] as const;
/**
 * Colours for parts without a picture, chosen by the model of the figure.
 */
const cloth = { female: [48, 56, 61], male: [7, 87, 92] } as const;
const before = [143, 207, 106] as const;

type Colour = readonly [red: number, green: number, blue: number];

/**
 * Needs a colour or a texture, since the painter reads the tint without checking; a texture wins
 * when both are given.
 */
interface Paint {
  colour?: Colour;
  texture?: ImageData;
  /** Drawn without light and shade. */
  isFlat?: boolean;
}

/**
 * An ImageBitmap does not give out its pixels, so it is drawn on a canvas of its own size and read
 * back from there.
 */
function pixels(picture: ImageBitmap): ImageData {
  const canvas = document.createElement('canvas');
  canvas.width = picture.width;
  canvas.height = picture.height;
  const context = canvas.getContext('2d')!;
  context.drawImage(picture, 0, 0);
  return context.getImageData(0, 0, canvas.width, canvas.height);
}

/** As the moving picture does it, which reckons with light as it is and not as it is shown. */
function bleach({ data }: ImageData): void {
  const [from, to] = [blond.dark, blond.light];
  for (let at = 0; at < data.length; at += 4) {
    // Undoes the display curve, so brightness is weighed in linear light; the last line of the
    // outer loop applies the curve again. Alpha is left alone.
    const [red, green, blue] = [0, 1, 2].map((channel) => (data[at + channel]! / 255) ** 2.2);
    // The root lifts dark strands: a brightness of 0.1 gives √0.25 = 0.5, halfway between the two
    // tones, and from 0.4 on the light tone is reached.
    const shine = Math.min(1, Math.sqrt(2.5 * (0.2126 * red! + 0.7152 * green! + 0.0722 * blue!)));
    for (let channel = 0; channel < 3; channel++) {
      const value = from[channel]! + (to[channel]! - from[channel]!) * shine;
      data[at + channel] = 255 * value ** (1 / 2.2);
    }
  }
}

/** Stands in where a browser has no 3D: one side at a time, drawn without the graphics card. */
export class Still {
  readonly #canvas = document.createElement('canvas');
  readonly #size: ResizeObserver;
  readonly #paints: Map<Part, Paint>;
  readonly #points: [BodyPoint, number][];
  /**
   * Whole turns are taken off, so this stays from 0 up to, but not including, 360.
   */
  #degrees = 0;
  /**
   * The pending frame request, or 0 when there is none.
   */
  #frame = 0;
  /**
   * One over the distance for each pixel: greater is nearer, and 0 means nothing was drawn there
   * yet.
   */
  #depth = new Float32Array();

  constructor(
    readonly host: HTMLElement,
    readonly figure: Figure,
    private state: BodyState,
  ) {
    this.#paints = new Map(
      figure.parts.map((part): [Part, Paint] => {
        if (!part.picture) return [part, { colour: cloth[figure.model] }];
        const texture = pixels(part.picture);
        // Changes the pixels in place, which leaves the picture of the figure as it was because
        // the texture is a copy.
        if (part.name === 'hair' && figure.model === 'female') bleach(texture);
        return [part, { texture }];
      }),
    );
    this.#points = pointsOn(figure);
    figureLabel(this.#canvas);
    this.#canvas.tabIndex = 0;
    this.#canvas.addEventListener('keydown', (event) => {
      // Home turns back by the present angle and so ends at 0. Other keys give undefined and keep
      // their normal effect.
      const turn = { ArrowLeft: -45, ArrowRight: 45, Home: -this.#degrees }[event.key];
      if (turn === undefined) return;
      event.preventDefault();
      this.#turn(turn);
    });
    host.prepend(this.#canvas);
    this.#size = new ResizeObserver(this.#ask);
    this.#size.observe(host);
    this.#draw();
  }

  #ask = (): void => {
    // While a request is pending its number is not 0, so no second one is made.
    this.#frame ||= requestAnimationFrame(this.#draw);
  };

  #turn(degrees: number): void {
    // Adding 360 keeps a turn to the left from going negative: 0 − 45 + 360 = 315. It suffices
    // because no turn here goes further back than the present angle or 45 degrees.
    this.#degrees = (this.#degrees + degrees + 360) % 360;
    this.#ask();
  }

  #draw = (): void => {
    // Cleared before anything can return early; otherwise a host without size would block all
    // later requests.
    this.#frame = 0;
    const { host, figure, state } = this;
    const fine = Math.min(2, devicePixelRatio);
    const [width, height] = [host.clientWidth, host.clientHeight].map((size) =>
      Math.round(size * fine),
    );
    // An image of zero width or height cannot be created. The resize observer asks again once the
    // host has a size.
    if (!width || !height) return;
    figure.update(state);
    Object.assign(this.#canvas, { width, height });
    const context = this.#canvas.getContext('2d')!;
    const image = context.createImageData(width, height);
    this.#depth = new Float32Array(width * height);
    if (state.compare) {
      figure.updateStart(state);
      // The earlier figure goes first and the depth is then wiped, so the present one covers it
      // wherever they overlap, even where the earlier one was nearer. What remains visible is the
      // part outside the present outline.
      this.#paint(image, figure.start, { colour: before, isFlat: true });
      this.#depth.fill(0);
    }
    for (const [part, paint] of this.#paints) {
      const indices = part.name === 'body' ? figure.seen : part.mesh.indices;
      this.#paint(image, part, paint, indices);
    }
    context.putImageData(image, 0, 0);
    this.#canvas.setAttribute('aria-valuenow', String(this.#degrees));
    this.#canvas.setAttribute('aria-valuetext', sideName(this.#degrees));
    // The buttons are laid out in CSS pixels, so they get the size of the host and not the finer
    // size of the canvas.
    if (state.showPoints) this.#placePoints(host.clientWidth, host.clientHeight);
  };

  /** Turns a place to the eye: left and top in the picture, and how near it is. */
  #project(
    positions: Float32Array,
    at: number,
    width: number,
    height: number,
  ): [left: number, top: number, near: number] {
    const scale = drawnScale(this.state.height);
    const angle = (-this.#degrees * Math.PI) / 180;
    const [x, y, z] = [positions[at]!, positions[at + 1]!, positions[at + 2]!];
    const across = scale * (x * Math.cos(angle) + z * Math.sin(angle));
    const away = eye.distance - scale * (z * Math.cos(angle) - x * Math.sin(angle));
    // Pixels per metre at this distance. With a height of 800 and a distance of 3.85 this is about
    // 340, so a point at eye height lands on row 400 and the ground about 323 rows lower.
    const size = height / (2 * eye.view * away);
    return [width / 2 + across * size, height / 2 - (scale * y - eye.height) * size, 1 / away];
  }

  #paint(
    { data, width, height }: ImageData,
    { mesh, positions, normals }: Part,
    { colour, texture, isFlat = false }: Paint,
    indices = mesh.indices,
  ): void {
    const angle = (-this.#degrees * Math.PI) / 180;
    const [sine, cosine] = [Math.sin(angle), Math.cos(angle)];
    const count = positions.length / 3;
    // Four numbers per vertex: left, top, nearness and shade. They are worked out once, as
    // triangles share their corners.
    const seen = new Float32Array(4 * count);
    for (let vertex = 0; vertex < count; vertex++) {
      const [left, top, near] = this.#project(positions, 3 * vertex, width, height);
      const [x, y, z] = [normals[3 * vertex]!, normals[3 * vertex + 1]!, normals[3 * vertex + 2]!];
      // The normal is turned by the same angle as the positions, so the light stays fixed while
      // the figure turns.
      const facing =
        light[0] * (x * cosine + z * sine) + light[1] * y + light[2] * (z * cosine - x * sine);
      seen.set([left, top, near, isFlat ? 1 : 0.62 + 0.5 * Math.max(0, facing)], 4 * vertex);
    }
    for (let corner = 0; corner < indices.length; corner += 3) {
      const a = indices[corner]!;
      const b = indices[corner + 1]!;
      const c = indices[corner + 2]!;
      const [ax, ay] = [seen[4 * a]!, seen[4 * a + 1]!];
      const [bx, by] = [seen[4 * b]!, seen[4 * b + 1]!];
      const [cx, cy] = [seen[4 * c]!, seen[4 * c + 1]!];
      // Twice the area, with a sign that depends on the order of the corners. Dividing by it makes
      // the shares positive inside for either order; zero would divide by nothing.
      const area = (bx - ax) * (cy - ay) - (by - ay) * (cx - ax);
      if (area === 0) continue;
      const bottom = Math.min(height - 1, Math.floor(Math.max(ay, by, cy)));
      const right = Math.min(width - 1, Math.floor(Math.max(ax, bx, cx)));
      for (let row = Math.max(0, Math.ceil(Math.min(ay, by, cy))); row <= bottom; row++)
        for (let left = Math.max(0, Math.ceil(Math.min(ax, bx, cx))); left <= right; left++) {
          // The share of each corner in this pixel. For corners (0,0), (4,0) and (0,4) the area is
          // 16, and left 1, row 2 gives 0.25 for b, 0.5 for c and 0.25 for a.
          const ofB = ((left - ax) * (cy - ay) - (row - ay) * (cx - ax)) / area;
          const ofC = ((bx - ax) * (row - ay) - (by - ay) * (left - ax)) / area;
          const ofA = 1 - ofB - ofC;
          // Neighbours share their edge: a little too much leaves no hole between them.
          if (ofA < -0.002 || ofB < -0.002 || ofC < -0.002) continue;
          const mix = (values: Float32Array, each: number, offset: number) =>
            ofA * values[each * a + offset]! +
            ofB * values[each * b + offset]! +
            ofC * values[each * c + offset]!;
          const place = row * width + left;
          const near = mix(seen, 4, 2);
          // On equal depth what was drawn first stays.
          if (near <= this.#depth[place]!) continue;
          let tint = colour;
          if (texture) {
            const u = Math.min(texture.width - 1, Math.floor(mix(mesh.uv, 2, 0) * texture.width));
            const v = Math.min(texture.height - 1, Math.floor(mix(mesh.uv, 2, 1) * texture.height));
            const from = 4 * (v * texture.width + u);
            // A mostly transparent texel is a hole. It must be skipped before the depth is
            // written, or it would hide what lies behind it.
            if (texture.data[from + 3]! < 110) continue;
            tint = [texture.data[from]!, texture.data[from + 1]!, texture.data[from + 2]!];
          }
          this.#depth[place] = near;
          const shade = mix(seen, 4, 3);
          for (let channel = 0; channel < 3; channel++)
            data[4 * place + channel] = tint![channel]! * shade;
          data[4 * place + 3] = isFlat ? 110 : 255;
        }
    }
  }

  #placePoints(width: number, height: number): void {
    const { positions } = this.figure.parts[0]!;
    const isBehind = this.#degrees > 100 && this.#degrees < 260;
    // Here the second value is already an offset into the positions, so it is not multiplied by
    // three as a vertex number is.
    for (const [id, at] of this.#points) {
      const button = this.host.querySelector<HTMLElement>(`[data-body-point="${id}"]`);
      const [left, top] = this.#project(positions, at, width, height);
      if (button) placePoint(button, id, [left, top], width, isBehind);
    }
  }

  update(state: BodyState): void {
    this.state = state;
    this.#ask();
  }

  /** The next side; nothing turns by itself. */
  rotate(): boolean {
    this.#turn(45);
    return false;
  }

  reset(): void {
    this.#turn(-this.#degrees);
  }

  dispose(): void {
    // Without this a pending frame would still draw after the canvas is gone.
    cancelAnimationFrame(this.#frame);
    this.#size.disconnect();
    this.#canvas.remove();
  }
}
