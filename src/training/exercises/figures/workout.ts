/*
 * Draws a side view of an exercise as SVG and, once mounted, moves it between its two end
 * positions. A figure starts as plain markup in its first pose; mounting finds its parts by class
 * and data attributes, ties the buttons to a `Running` record and lets one shared frame loop
 * advance those that play and can be seen. On each frame elapsed time goes through `phase` to a
 * position from 0 to 1, which `picture` turns into markup that replaces the drawing. The markup
 * must be in the page before mounting, and a new mount replaces the list of figures that the loop
 * serves.
 */
import { fill, html, type Markup } from '../../../kit/markup';
import { TavoMotion3D } from '../../../motion3d';
import { drawn, mountDrawn } from '.';
import { frameLoop, onShow } from './loop';
import { mix, type Point } from './pose';
import { type StarterMotion, starterMotions } from './starter-motions';
import { type Limb, type StarterPose, starterPose } from './starter-pose';

/**
 * Two decimals keep the markup short, as it is rebuilt on each frame: [34, 215] becomes
 * "34.00,215.00".
 */
const at = ([x, y]: Point): string => `${x.toFixed(2)},${y.toFixed(2)}`;
const path = (points: readonly Point[], width: number, role: string): Markup =>
  html`<polyline class="figure-line is-${role}" points="${points.map(at).join(' ')}" stroke-width="${width}"/>`;
/**
 * With `rim` left at 0 the template gets `false` in place of a stroke width, so the disc sets no
 * width of its own.
 */
const disc = ([x, y]: Point, radius: number, role: string, rim = 0): Markup =>
  html`<circle class="figure-fill is-${role}" cx="${x.toFixed(2)}" cy="${y.toFixed(2)}" r="${radius}"${rim > 0 && html` stroke-width="${rim}"`}/>`;
const slab = (x: number, y: number, width: number, height: number, radius: number): Markup =>
  html`<rect class="figure-fill is-block" x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}"/>`;

/** The pad lies behind the shin of a leg curl and in front of that of a leg extension. */
function drawLever([, knee, ankle]: Limb): Markup {
  // The direction of the shin, from which its length and the sideways shift of the pad follow.
  // Knee and ankle must differ, as equal points give a length of 0 and a pad at NaN.
  const [dx, dy] = [ankle[0] - knee[0], ankle[1] - knee[1]];
  const length = Math.hypot(dx, dy);
  const [x, y] = mix(knee, ankle, 0.82);
  // Shifts the pad 7 units at a right angle to the shin, whatever its slope. A shin straight down
  // (dx 0, dy 50, length 50) gives x + 7; one pointing right (dx 50, dy 0) gives y - 7.
  const pad: Point = [x + (7 * dy) / length, y - (7 * dx) / length];
  return html`${path([knee, pad], 4, 'lever')}${disc(knee, 5, 'lever-pivot', 2)}${disc(pad, 8, 'lever-pad')}`;
}

/**
 * The ground is always drawn, the rest only when the pose has it. Bench supports stand 12 units in
 * from both ends, so a bench at x 100 with width 80 gets them at 112 and 168; they come before the
 * slab, which covers their tops. The rope runs from the pulley to the last point of the arm and so
 * follows it in each frame.
 */
function drawApparatus({ mat, bench, cable, arm }: StarterPose): Markup {
  return html`${path(
    [
      [34, 215],
      [326, 215],
    ],
    2,
    'ground',
  )}${mat && slab(62, 209, 251, 7, 3.5)}${
    bench &&
    html`${[bench.x + 12, bench.x + bench.w - 12].map((x) =>
      path(
        [
          [x, bench.y],
          [x, 213],
        ],
        6,
        'support',
      ),
    )}${slab(bench.x, bench.y - 3, bench.w, 9, 4)}`
  }${
    cable &&
    html`${path(
      [
        [cable[0] - 12, 22],
        [cable[0] - 12, 211],
      ],
      8,
      'column',
    )}${disc(cable, 7, 'pulley', 3)}${path([cable, arm[2]], 2, 'rope')}`
  }`;
}

/**
 * Here `phase` is a number from 0 to 1 that hides the function of the same name; callers pass the
 * `t` which that function returns.
 */
function picture(entry: StarterMotion, phase: number): Markup {
  const pose = starterPose(entry.kind, phase);
  const { shoulder, hip, head, leg, arm } = pose;
  // SVG paints in order, so this sequence is the depth of the drawing: apparatus and back limbs
  // first, then trunk, front limbs and head, with the lever and the joints on top. Moving a piece
  // changes what it covers.
  return html`${drawApparatus(pose)}${path(pose.backLeg, 10, 'back-limb')}${path(pose.backArm, 8, 'back-limb')}${path([shoulder, head], 7, 'skin')}${path([shoulder, hip], 17, 'shirt')}${path(leg, 10, 'shirt')}${path(arm, 8, 'sleeve')}${disc(head, 12, 'skin')}${pose.machine && drawLever(leg)}${disc(leg[1], 3, 'joint')}${disc(arm[1], 3, 'joint')}`;
}

/**
 * Milliseconds for the way there, and again for the way back. It is also the moment at which the
 * end position is first reached, which the end pose button relies on.
 */
const rise = 2000;

/** Where the movement is after so many milliseconds of playing, and what to say there. */
function phase(elapsed: number, entry: StarterMotion): { t: number; label: string } {
  // How long the end position is held. Without a pause a round is 2000 there, 400 held, 2000 back
  // and 600 at rest, 5000 in all; with one it is 2000, 1000, 2000 and 1000, so 6000. Changing a
  // part here shortens or lengthens the rest unless the round below changes too.
  const hold = entry.pause ? 1000 : 400;
  const time = elapsed % (entry.pause ? 6000 : 5000);
  // Time since the hold ended, negative until then. At 2100 without a pause it is -300, so the
  // figure is still held.
  const back = time - rise - hold;
  // Stays 0 for the rest at the end of a round, which none of the branches below covers.
  let t = 0;
  // Half a cosine wave starts and stops without a jerk: 0 ms gives 0, 500 about 0.15, 1000 gives
  // 0.5, and the speed is zero at both ends.
  if (time < rise) t = (1 - Math.cos((Math.PI * time) / rise)) / 2;
  else if (back < 0) t = 1;
  else if (back < rise) t = (1 + Math.cos((Math.PI * back) / rise)) / 2;
  // The text changes halfway, not at the end positions: after 1000 ms on the way there, and 1000
  // ms into the way back.
  return { t, label: t < 0.5 ? entry.a : entry.b };
}

function drawnOfWorkout(id: string, name: string): Markup {
  // A plain lookup would also find inherited names such as "constructor" and take a function for
  // an entry.
  const entry = Object.hasOwn(starterMotions, id) ? starterMotions[id] : undefined;
  if (!entry) return drawn(id);
  // `connect` looks for these class names and for `data-motion` and `data-pose`, so they must
  // change together. The first pose and its text are already in the markup, which makes the figure
  // readable before it is mounted.
  return html`<figure class="exercise-motion" data-motion="${id}">
    <div class="motion-heading"><strong>BEWEGING IN BEELD</strong><span>${entry.side ? 'Eén kant getoond' : 'Voorbeeld'}</span></div>
    <svg class="motion-stage" viewBox="0 0 360 232" role="img" aria-label="Schematische demonstratie van ${name}"><g class="motion-drawing">${picture(entry, 0)}</g></svg>
    <p class="motion-phase">${entry.a}</p>
    <div class="motion-controls">
      <button type="button" class="button is-small motion-play" aria-pressed="false">Afspelen</button>
      <button type="button" class="button is-small is-plain" data-pose="0">Beginhouding</button>
      <button type="button" class="button is-small is-plain" data-pose="1">Eindhouding</button>
    </div>
    <figcaption><span>${entry.cue}</span>${entry.side && html` <span>Doe ook de andere kant.</span>`}<small>${
      entry.machine
        ? 'Bankje schematisch: stel je eigen hefboom in volgens de handleiding.'
        : 'Schematische beweging; lees ook de uitvoering hieronder.'
    }</small></figcaption>
  </figure>`;
}

/**
 * State of one mounted figure. `playing` is what the buttons asked for and `visible` what the
 * observer saw; they are kept apart so that a figure scrolled out of view halts and later goes on
 * without being started again.
 */
interface Running {
  element: Element;
  playing: boolean;
  /**
   * True until the observer first reports, so a new figure does not wait for that.
   */
  visible: boolean;
  /** Counts only while the figure can be seen. */
  elapsed: number;
  draw(): void;
}

/**
 * The figures of the latest mount, the only ones the loop advances.
 */
let figures: Running[] = [];
/**
 * Lets a second mount find the record of an element again, so its buttons do not get a second set
 * of listeners. The weak keys do not keep removed elements in memory.
 */
const known = new WeakMap<Element, Running>();
let observer: IntersectionObserver | undefined;
/**
 * Time of the previous frame in which something moved; undefined after standing still or a new
 * mount.
 */
let last: number | undefined;

/**
 * Adds the time since the previous frame to each moving figure, with at most 100 ms: a 16 ms frame
 * adds 16, one that comes after five seconds adds 100. The first frame after standing still adds
 * 0.
 */
const loop = frameLoop((now) => {
  // After a gap the figure goes on where it was.
  const passed = last === undefined ? 0 : Math.min(100, now - last);
  const moving = figures.filter(
    ({ element, playing, visible }) => playing && visible && onShow(element),
  );
  for (const running of moving) {
    running.elapsed += passed;
    running.draw();
  }
  // Forgotten once nothing moves, so that the time spent idle is not added when the loop wakes.
  last = moving.length > 0 ? now : undefined;
  return moving.length > 0;
});

/**
 * Attaches listeners and therefore must run once per element, which `known` sees to. Gives
 * undefined when the entry or a needed part is absent, before any listener is added, and the mount
 * then passes over that element.
 */
function connect(element: Element): Running | undefined {
  const entry = starterMotions[element.getAttribute('data-motion') ?? ''];
  const drawing = element.querySelector('.motion-drawing');
  const line = element.querySelector('.motion-phase');
  const button = element.querySelector('.motion-play');
  if (!entry || !drawing || !line || !button) return undefined;

  // Not read back from the page, where it may stand in English.
  let shown = entry.a;
  const running: Running = {
    element,
    playing: false,
    visible: true,
    elapsed: 0,
    // Replaces the drawing on each call but writes the text only when it changes, so a translation
    // put in its place on the page is not overwritten in every frame.
    draw() {
      const { t, label } = phase(running.elapsed, entry);
      fill(drawing, picture(entry, t));
      if (label === shown) return;
      shown = label;
      line.textContent = label;
    },
  };
  // Keeps the state, the button's text and `aria-pressed` in step, so playing should be changed
  // through here only. Pausing need not stop the loop: its next frame finds the figure no longer
  // playing.
  const play = (playing: boolean) => {
    running.playing = playing;
    button.textContent = playing ? 'Pauzeren' : 'Afspelen';
    button.setAttribute('aria-pressed', String(playing));
    if (playing) loop.wake();
  };
  button.addEventListener('click', () => play(!running.playing));
  for (const choice of element.querySelectorAll('[data-pose]')) {
    choice.addEventListener('click', () => {
      // Pausing comes first, or the next frame would move the figure out of the chosen pose.
      play(false);
      // `rise` falls at the start of the hold, where `phase` gives exactly 1; 0 gives the starting
      // position. Playing on from there continues the round from that moment.
      running.elapsed = choice.getAttribute('data-pose') === '1' ? rise : 0;
      // Drawn directly, because the loop passes over paused figures.
      running.draw();
    });
  }
  // Starts by itself unless the visitor prefers reduced motion, in which case the play button
  // still works. The preference is read once, when the element is connected.
  play(!matchMedia('(prefers-reduced-motion: reduce)').matches);
  return running;
}

/**
 * May be called again after the page changes. Figures outside `container` drop out of the loop,
 * while those met before keep their position and whether they were playing.
 */
function mountDrawnOfWorkout(container: ParentNode = document): void {
  mountDrawn(container);
  observer?.disconnect();
  // The loop stops and the last time is cleared before the list is rebuilt, so the first frame of
  // the new list adds no time.
  loop.stop();
  last = undefined;
  figures = [];
  observer = new IntersectionObserver((entries) => {
    for (const { target, isIntersecting } of entries) {
      const running = known.get(target);
      if (running) running.visible = isIntersecting;
    }
    // Wakes the loop for figures that come into view; if they only left, one frame finds nothing
    // moving and it rests again.
    loop.wake();
  });
  for (const element of container.querySelectorAll('.exercise-motion')) {
    // A known element keeps its record and listeners; only a new one is connected.
    const running = known.get(element) ?? connect(element);
    if (!running) continue;
    known.set(element, running);
    figures.push(running);
    observer.observe(element);
  }
  if (figures.length > 0) loop.wake();
}

// Runs on import. Markup and mount are handed over as a pair, since a figure that is not mounted
// has buttons that do nothing.
TavoMotion3D.fallBackOn({ figure: drawnOfWorkout, mount: mountDrawnOfWorkout });

/** The moving figure of any exercise of a workout, those of the starter plans included. */
export const ExerciseMotion = {
  /** Nothing for an unknown exercise. */
  figure: (id: string, name: string): Markup =>
    TavoMotion3D.supports(id) ? TavoMotion3D.figure(id) : drawnOfWorkout(id, name),
  /** Brings every figure in a part of the page to life. */
  mount(container: ParentNode = document): void {
    // Both kinds are mounted because `figure` chooses per exercise, so one container can hold
    // drawn and 3D figures side by side.
    mountDrawnOfWorkout(container);
    TavoMotion3D.mount(container);
  },
  catalog: starterMotions,
  pose: starterPose,
  picture,
  phase,
};
