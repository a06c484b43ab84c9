/*
 * Turns the computed joints of an exercise into SVG markup for one moment of its movement. `frame`
 * limits the phase, asks `figureAt` for the joints, and joins the output of small helpers that
 * each build one kind of element. SVG paints in document order, so the order inside that template
 * is also the depth: floor and apparatus first, then the cable, the far limbs, the near limbs and
 * trunk, and finally the target mark and the loads. Colours are left to the `is-…` classes.
 */
import { html, type Markup } from '../../../kit/markup';
import type { Exercise } from '..';
import { type Figure, figureAt } from './complete';
import { type LoadKind, mix, off, type Point, type Shape } from './pose';

/**
 * Rounds to hundredths to keep path strings short: [33.3333, 8] becomes "33.33,8".
 */
const at = ([x, y]: Point): string => `${Math.round(x * 100) / 100},${Math.round(y * 100) / 100}`;

const stroke = (from: Point, to: Point, width: number, role: string): Markup =>
  html`<path class="figure-line is-${role}" d="M${at(from)}L${at(to)}" stroke-width="${width}"/>`;

/**
 * Without a rim the condition gives `false`, and the template is relied on to leave that out, so
 * no stroke width is written.
 */
const disc = ([x, y]: Point, radius: number, role: string, rim = 0): Markup =>
  html`<circle class="figure-fill is-${role}" cx="${x}" cy="${y}" r="${radius}"${rim > 0 && html` stroke-width="${rim}"`}/>`;

const ring = ([x, y]: Point, radius: number, width: number, role: string): Markup =>
  html`<circle class="figure-line is-${role}" cx="${x}" cy="${y}" r="${radius}" stroke-width="${width}"/>`;

const rectangle = ([x, y]: Point, [width, height]: Point, radius: number, role: string): Markup =>
  html`<rect class="figure-fill is-${role}" x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}"/>`;

/**
 * There is no default case, so under strict checks the compiler rejects a new shape kind until it
 * gets a case here.
 */
function drawShape(shape: Shape): Markup {
  switch (shape.kind) {
    case 'line':
      return stroke(shape.from, shape.to, shape.width, shape.role);
    case 'disc':
      return disc(shape.at, shape.radius, shape.role, shape.rim);
    case 'ring':
      return ring(shape.at, shape.radius, shape.width, shape.role);
    case 'box':
      return rectangle(shape.at, shape.size, shape.radius, shape.role);
    case 'text':
      return html`<text class="figure-fill is-${shape.role}" x="${shape.at[0]}" y="${shape.at[1]}" font-size="10">${shape.text}</text>`;
  }
}

/**
 * Drawn around the origin, where the hand holds it. The plates are strokes 7 wide: for `db` the
 * right one covers x 6.5 to 13.5 and hides the handle's end at 12, while for `bar` the handle at
 * 29 sticks out past the plate's edge at 26.5.
 */
const barWithPlates = (reach: number, plates: number): Markup =>
  html`${stroke([-reach, 0], [reach, 0], 5, 'handle')}${stroke([-plates, -9], [-plates, 9], 7, 'load')}${stroke([plates, -9], [plates, 9], 7, 'load')}`;

/**
 * Built once and reused in every frame; `drawLoads` moves them into place with a transform, so
 * their coordinates are relative to the grip.
 */
const loads: Readonly<Record<Exclude<LoadKind, 'none'>, Markup>> = {
  plate: html`${disc([0, 0], 12, 'load', 2)}${disc([0, 0], 3, 'hub')}`,
  kettlebell: html`${disc([0, 10], 12, 'load')}<path class="figure-line is-load" d="M-6,2V-7Q0,-14 6,-7V2" stroke-width="4"/>`,
  bar: barWithPlates(29, 23),
  db: barWithPlates(12, 10),
};

function drawLoads({ loadKind: kind, loadAt, otherHand, secondLoad }: Figure, onHips: boolean) {
  // Also narrows the type: `loads` has no entry for 'none'.
  if (kind === 'none') return undefined;
  const load = (place: Point) =>
    html`<g data-load="${kind}" transform="translate(${at(place)})">${loads[kind]}</g>`;
  // The pad is 30 wide and starts 15 to the left, so it is centred under the load. It comes first
  // in the group, so the load is painted over it.
  const first = onHips
    ? html`<g data-hip-load="true">${rectangle(off(loadAt, -15, 1), [30, 7], 3, 'hip-pad')}${load(loadAt)}</g>`
    : load(loadAt);
  return [first, secondLoad && load(otherHand)];
}

/** Toes stay down while heels rise, and the other way round. */
function drawFeet(
  { family, equipment }: Exercise,
  { foot, otherFoot, toe, toes }: Figure,
  phase: number,
) {
  // An explicit toe wins over the rules by family below.
  if (toe) return stroke(foot, toe, 6, 'near');
  // The ankle stays and the toes rise by 13 over the movement: an ankle at [137, 216] has its toes
  // end at [151, 203].
  if (family === 'tibialis') return stroke(foot, off(foot, 14, -13 * phase), 6, 'near');
  // The toes are pinned at y 222, just above the floor, so a rising ankle tilts the foot. On a leg
  // press the foot isn't on the floor and gets the plain one below.
  if (['calf', 'seatedcalf'].includes(family) && !equipment.includes('legpress')) {
    return [
      stroke(otherFoot, [otherFoot[0] + 13, 222], 5, 'far'),
      stroke(foot, [foot[0] + 13, 222], 6, 'near'),
    ];
  }
  return stroke(foot, off(foot, toes === 'left' ? -9 : 9, 0), 6, 'near');
}

/** One frame of the figure, for the drawing group of a view box of 330 by 245. */
export function frame(exercise: Exercise, phase: number): Markup {
  // Limited once here, so that the joints and the feet use the same phase.
  const t = Math.min(1, Math.max(0, phase));
  const figure = figureAt(exercise, t);
  const { head, shoulder, hip, elbow, hand, knee, foot, cable } = figure;
  return html`${stroke([24, 225], [310, 225], 2, 'floor')}${figure.equipment.map(drawShape)}${
    cable &&
    html`<g data-cable="true">${stroke(cable.from, cable.to, 2.5, 'cable')}${disc(cable.from, 6, 'anchor')}${ring(cable.to, 5, 3, 'grip')}</g>`
  }<g data-far-leg="true">${stroke(hip, figure.otherKnee, 7, 'far')}${stroke(figure.otherKnee, figure.otherFoot, 7, 'far')}${disc(figure.otherKnee, 4.5, 'far')}</g><g data-far-arm="true">${stroke(shoulder, figure.otherElbow, 6, 'far')}${stroke(figure.otherElbow, figure.otherHand, 6, 'far')}</g>${stroke(hip, knee, 9, 'near')}${stroke(knee, foot, 9, 'near')}${disc(knee, 4.5, 'near')}${stroke(shoulder, hip, 14, 'body')}${stroke(shoulder, mix(head, shoulder, 0.6), 7, 'body')}${stroke(shoulder, elbow, 8, 'near')}${stroke(elbow, hand, 8, 'near')}${disc(elbow, 4.5, 'near')}${disc(head, 12, 'body')}${drawFeet(exercise, figure, t)}${disc(figure.target, 8, 'target', 1.5)}${drawLoads(figure, exercise.family === 'bridge')}`;
}
