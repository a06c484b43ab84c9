import { say } from '../../language';
import type { BodyPoint } from '../body/body-core';
import type { Figure } from './figure';
import { blend, buildOf, deform, noGrowth } from './shape';

type Side = 'left' | 'right';

/** Where a measuring point lies, and at which side its name stands. */
const anchors: Readonly<Record<BodyPoint, readonly [x: number, y: number, z: number, side: Side]>> =
  {
    chest: [-0.09, 1.27, 0.18, 'left'],
    arm: [0.24, 1.24, 0.1, 'right'],
    waist: [-0.12, 1.08, 0.15, 'left'],
    hips: [0.14, 0.88, 0.15, 'right'],
    thigh: [-0.12, 0.74, 0.12, 'left'],
  };

/** The body vertex that stays with each measuring point. */
export function pointsOn({ parts, model }: Figure): [BodyPoint, number][] {
  const { mesh } = parts[0]!;
  const body = blend(mesh, model, buildOf(null, model));
  deform(body, noGrowth, model, body);
  return Object.entries(anchors).map(([id, [x, y, z]]) => {
    let nearest = 0;
    let least = Number.POSITIVE_INFINITY;
    for (let at = 0; at < body.length; at += 3) {
      const far = (body[at]! - x) ** 2 + (body[at + 1]! - y) ** 2 + (body[at + 2]! - z) ** 2;
      if (far < least) [least, nearest] = [far, at];
    }
    return [id as BodyPoint, nearest];
  });
}

/** Puts the button of a point on its place in the picture, with the name where there is room. */
export function placePoint(
  button: HTMLElement,
  id: BodyPoint,
  [left, top]: readonly [number, number],
  width: number,
  isHidden: boolean,
): void {
  const label = button.firstElementChild?.clientWidth ?? 0;
  let [, , , side] = anchors[id];
  if (side === 'right' && left + 14 + label > width - 6) side = 'left';
  if (side === 'left' && left - 14 - label < 6) side = 'right';
  button.dataset.labelSide = side;
  button.style.left = `${left}px`;
  button.style.top = `${top}px`;
  button.style.visibility = isHidden ? 'hidden' : 'visible';
}

/** The figure is turned with the arrow keys, and tells which side is seen. */
export function figureLabel(canvas: HTMLCanvasElement): void {
  const label = say(
    'Draaibaar 3D-lichaam. Meetpunten kun je aanzetten met de knop boven het model.',
    'Rotatable 3D body. Measuring points can be switched on with the button above the model.',
  );
  const attributes = { role: 'slider', 'aria-label': label, 'aria-valuemin': '0' };
  for (const [name, value] of Object.entries({ ...attributes, 'aria-valuemax': '359' }))
    canvas.setAttribute(name, value);
}

export const sideName = (degrees: number): string =>
  [
    say('van voren', 'from the front'),
    say('linkerkant', 'left side'),
    say('van achteren', 'from behind'),
    say('rechterkant', 'right side'),
  ][Math.round(degrees / 90) % 4]!;
