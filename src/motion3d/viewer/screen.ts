/*
 * Builds the HTML round the 3D canvas from a demonstration, without attaching any behaviour. The
 * classes and `data-m3` attributes are the link with the viewer, which finds the controls by them,
 * adds the listeners and later changes labels and pressed states; renaming one here breaks that
 * lookup. The play label serves both the first, paused layout and each later change of playback.
 */
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import type { Demo } from '../demos';
import type { View } from './stage';

const { icon } = TavoIcons;

/**
 * The record type demands a name for each `View`. The keys become `data-m3-view` values that go to
 * `setView`, so only the names can be translated; the order here is the order of the buttons.
 */
const viewNames: Record<View, string> = {
  angle: '3/4',
  side: 'Zij',
  front: 'Vooraanzicht',
  back: 'Achter',
};

/** Everything round the canvas, in Dutch: it is translated with the page. */
export const screen = ({ exercise, start, end }: Demo, lite: boolean): Markup => html`
  <div class="m3-stage">
    <div class="m3-canvas" role="img" aria-label="Interactieve 3D-demonstratie van ${exercise.name}"></div>
    <p class="m3-hint">Sleep om te draaien · knijp om te zoomen</p>
    <button type="button" class="icon-button m3-over m3-enlarge" aria-label="3D-demonstratie vergroten">${icon('external')}</button>
    <div class="m3-views" role="group" aria-label="Kijkrichting">
      ${Object.entries(viewNames).map(([view, name]) => html`<button type="button" data-m3-view="${view}" aria-pressed="false">${name}</button>`)}
      <button type="button" data-m3-reset aria-label="Camera herstellen">${icon('refresh', { size: 18 })}</button>
    </div>
  </div>
  <div class="m3-panel">
    <div class="m3-playback">
      <button type="button" class="button is-primary m3-play" aria-pressed="false">${playLabel(false)}</button>
      <p class="m3-phase"><small>Beweging</small><strong></strong></p>
      <button type="button" class="button m3-speed" aria-label="Afspeelsnelheid: normaal">1×</button>
    </div>
    <input type="range" min="0" max="100" step="1" value="0" aria-label="Bewegingsfase">
    <div class="m3-ends">
      <button type="button" data-m3-seek="0">${start}</button>
      <button type="button" data-m3-seek="1">${end}</button>
    </div>
    <div class="m3-playback">
      <button type="button" class="chip m3-muscles" aria-pressed="true">Doelspieren</button>
      <span class="small muted">${exercise.target}</span>
    </div>
  </div>
  <figcaption class="small muted">
    <button type="button" class="m3-lite">${lite ? 'Lichtere 3D actief' : 'Problemen met 3D? Probeer lichtere weergave'}</button>
    <span>Gestileerde beweging. Lees ook de uitvoering voor greep, instelling en houding.</span>
    ${exercise.perSide && html`<span>Eén kant getoond; doe ook de andere kant.</span>`}
  </figcaption>`;

/**
 * Names what a press will do, not the current state: while playing it shows the pause icon and
 * `Pauzeren`.
 */
export const playLabel = (playing: boolean): Markup =>
  html`${icon(playing ? 'pause' : 'play', { size: 18 })}<span>${playing ? 'Pauzeren' : 'Afspelen'}</span>`;

/**
 * The viewer uses `m3-recovery` to prevent a second message and to remove this one, and binds the
 * first button inside it.
 */
export const recovery = (sentence: string, advice: string, button: string): Markup =>
  html`<div class="m3-recovery" role="status">
    <strong>${sentence}</strong>
    <p>${advice}</p>
    <button type="button" class="button is-primary">${button}</button>
  </div>`;
