/*
 * Puts drawn figures on the page and plays them, all driven by one shared frame loop. `drawn`
 * gives the markup in its start pose, `connect` finds the controls in that markup and ties them to
 * a state, and `mountDrawn` decides which states the loop looks at. States are remembered by
 * element, so mounting again keeps a figure playing and adds no second set of listeners. The
 * exported object prefers a 3D figure where one is supported and uses the drawing otherwise.
 */
import { fill, html, type Markup } from '../../../kit/markup';
import { TavoMotion3D } from '../../../motion3d';
import { PelaLibrary } from '..';
import { frame } from './draw';
import { frameLoop, onShow } from './loop';
import './figures.css';

/** There and back again. */
const cycle = 5000;

/**
 * `start` is on the clock of `performance.now()`, the same one animation frames report.
 */
interface Playing {
  element: Element;
  playing: boolean;
  start: number;
  draw(phase: number): void;
}

let figures: Playing[] = [];
/**
 * Held weakly, so a figure that was removed from the page can be collected along with its state.
 */
const known = new WeakMap<Element, Playing>();

/**
 * A figure out of sight is skipped but stays marked as playing, so it goes on once the loop is
 * woken. When nothing moved, the result `false` ends the loop.
 */
const loop = frameLoop((now) => {
  const moving = figures.filter(({ element, playing }) => playing && onShow(element));
  // The cosine slows down at both ends: the phase is 0.5 after 1250 ms, 1 after 2500 and 0 again
  // after 5000.
  for (const { start, draw } of moving) {
    // A frame may carry a time from just before the press.
    draw((1 - Math.cos((2 * Math.PI * Math.max(0, now - start)) / cycle)) / 2);
  }
  return moving.length > 0;
});

/**
 * The data attributes, the single `g` and the range input are what `connect` searches for; change
 * them together.
 */
export function drawn(id: string): Markup {
  const exercise = PelaLibrary.byId.get(id);
  if (!exercise) return html``;
  return html`<figure class="library-motion" data-lib-motion="${id}">
    <svg viewBox="0 0 330 245" role="img" aria-label="Schematische beweging: ${exercise.name}"><g>${frame(exercise, 0)}</g></svg>
    <div class="lib-motion-controls">
      <button type="button" class="button is-small" data-lib-play aria-pressed="false">Afspelen</button>
      <label><span>Beweging</span><input type="range" min="0" max="100" value="0" aria-label="Bewegingsfase"></label>
    </div>
    <figcaption><i class="lib-motion-legend" aria-hidden="true"></i><span>${exercise.target}</span>. <span>Groen markeert de doelspier; grijs is het achterste lichaamsdeel of steunmateriaal. Lees ook de uitvoering hieronder; greep en kleine rotaties zijn schematisch.</span>${exercise.perSide && html` <span>Doe beide kanten.</span>`}</figcaption>
  </figure>`;
}

function connect(element: Element): Playing | undefined {
  const exercise = PelaLibrary.byId.get(element.getAttribute('data-lib-motion') ?? '');
  const drawing = element.querySelector('svg > g');
  const slider = element.querySelector<HTMLInputElement>('input[type=range]');
  const button = element.querySelector<HTMLButtonElement>('[data-lib-play]');
  if (!exercise || !drawing || !slider || !button) return undefined;

  const state: Playing = {
    element,
    playing: false,
    start: 0,
    // Setting the value from code fires no input event, so this doesn't trigger the listener that
    // pauses.
    draw(phase) {
      fill(drawing, frame(exercise, phase));
      slider.value = String(phase * 100);
    },
  };
  const play = (playing: boolean) => {
    state.playing = playing;
    button.textContent = playing ? 'Pauzeren' : 'Afspelen';
    button.setAttribute('aria-pressed', String(playing));
  };
  // Dragging takes over from the animation, so it pauses first; otherwise the next frame would
  // move the slider away.
  slider.addEventListener('input', () => {
    play(false);
    fill(drawing, frame(exercise, Number(slider.value) / 100));
  });
  button.addEventListener('click', () => {
    play(!state.playing);
    if (!state.playing) return;
    // Pressing play starts again from the first pose, also after a pause.
    state.start = performance.now();
    // Mounting another part of the page may have taken this state off the list.
    if (!figures.includes(state)) figures.push(state);
    state.draw(0);
    loop.wake();
  });
  return state;
}

/** Brings the figures in a part of the page to life; call it again when that part was rebuilt. */
export function mountDrawn(container: ParentNode = document): void {
  // Stopped before the list is replaced; it is woken below if a figure in this container was still
  // playing.
  loop.stop();
  figures = [];
  for (const element of container.querySelectorAll('[data-lib-motion]')) {
    const state = known.get(element) ?? connect(element);
    if (!state) continue;
    known.set(element, state);
    figures.push(state);
  }
  if (figures.some(({ playing }) => playing)) loop.wake();
}

// Runs on import, so the 3D module knows the drawing to fall back on before a figure is asked for.
TavoMotion3D.fallBackOn({ figure: drawn, mount: mountDrawn });

/** The moving figure of any exercise of the library: a person in 3D, or a drawing where that can't be. */
export const PelaLibraryMotion = {
  frame,
  figure: (id: string): Markup => (TavoMotion3D.supports(id) ? TavoMotion3D.figure(id) : drawn(id)),
  mount(container: ParentNode = document): void {
    mountDrawn(container);
    TavoMotion3D.mount(container);
  },
};
