/*
 * Builds the markup around the 3D figure, and the host element the figure itself is drawn in.
 * `stage` picks between the figure, a note that it is off and an invitation. The markup leaves
 * named gaps (`data-body-out`, `data-body-place`) that the view fills after each draw, while the
 * host is a real element which the view holds on to and puts back, so its functions change the DOM
 * directly.
 */
import { writeText } from '../../kit/dom';
import { TavoIcons } from '../../kit/icons';
import { fill, html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import type { Logbook } from '../../logbook/types';
import { TavoBodyCore } from '../body/body-core';
import { amount } from '../charts/amount';
import { enableButton, modelField, shownModel, switch3D } from './choices';

/**
 * One list both makes the buttons in `makeHost` and finds them again in `markPoints`, so every
 * lookup there has its button.
 */
const { points } = TavoBodyCore;
/**
 * Hidden from screen readers, as the heading below it already says 3D.
 */
const tag = html`<span class="badge is-accent" aria-hidden="true">3D</span>`;

/** The place of the figure; the view fills in what changes along the timeline. */
function figure(logbook: Logbook, count: number): Markup {
  const height = TavoBodyCore.height(logbook);
  // Everything but 'female' is labelled male, which holds because `stage` comes here only when a
  // model is shown.
  const model =
    shownModel(logbook) === 'female'
      ? say('Vrouwelijk model', 'Female model')
      : say('Mannelijk model', 'Male model');
  // One moment or none leaves nothing to play, compare or slide along. With three moments the
  // slider runs from 0 to 2, and its step of 0.01 lets it rest between two of them.
  const alone = count < 2 && html` disabled`;
  // Each `data-body-act` has to be a key of `actions` in the view, and each `data-body-out` a name
  // that the view writes to. The slider's value is left out, since `update` sets it.
  return html`
    <section class="card body-stage" aria-label="${say('Lichaamsvisualisatie', 'Body visualisation')}">
      <div class="card-head">
        <h2>${say('Jouw ontwikkeling', 'Your development')}</h2>
        <span class="row">
          <button type="button" class="chip" data-body-act="points" aria-pressed="false">${say('Meetpunten', 'Measuring points')}</button>
          <button type="button" class="chip" data-body-hide aria-label="${say('3D-weergave uitzetten', 'Turn off the 3D view')}">${say('3D uit', '3D off')}</button>
        </span>
      </div>
      <div class="body-scene">
        <p class="body-date" data-body-out="date"></p>
        <div data-body-place></div>
      </div>
      <div class="body-camera">
          <button type="button" class="icon-button" data-body-act="front" aria-label="${say('Vooraanzicht herstellen', 'Reset front view')}">${TavoIcons.icon('refresh', { size: 20 })}</button>
          <button type="button" class="chip" data-body-act="turn" aria-pressed="false">${say('Draaien', 'Rotate')}</button>
          <button type="button" class="chip" data-body-act="compare" aria-pressed="false"${alone}>${say('Vergelijk met start', 'Compare with start')}</button>
      </div>
      <p class="small muted body-caption">${model}${height !== null && ` · ${amount(height)} cm`}<span data-body-out="fat"></span> · ${say('Zijwaarts slepen draait het model', 'Drag sideways to turn the model')}</p>
      <div class="body-timeline">
        <div class="row is-apart"><strong data-body-out="period"></strong><button type="button" class="button is-small" data-body-act="play" aria-pressed="false"${alone}>${say('Afspelen', 'Play')}</button></div>
        <input type="range" min="0" max="${Math.max(0, count - 1)}" step="0.01" aria-label="${say('Meetmoment op de tijdlijn', 'Measurement on timeline')}"${alone}>
        <p class="row is-apart small muted"><span data-body-out="first"></span><span data-body-out="last"></span></p>
      </div>
    </section>`;
}

/**
 * The button goes through `data-body-show` to `show3D`, whereas the invitation submits a form.
 */
const offNote = (): Markup => html`
  <section class="card is-flat stack">
    <p class="muted">${say('3D-weergave staat uit. Je meetmomenten werken gewoon door; aanzetten kan hier of via Instellingen → Onderdelen & weergave.', 'The 3D view is off. Your measurements keep working; turn it on here or under Settings → Features & display.')}</p>
    <div><button type="button" class="button is-small" data-body-show>${say('3D aanzetten', 'Turn on 3D')}</button></div>
  </section>`;

/**
 * Submitting ends in `accept3D`, as the form in the settings does. The decline button has its own
 * type, as a plain button inside a form would submit it.
 */
const invitation = (logbook: Logbook): Markup => html`
  <section class="card is-tint stack">
    <div class="row">${TavoIcons.tile('body', 'brand')}${tag}</div>
    <div>
      <h2>${say('Zie je verandering in 3D.', 'See your change in 3D.')}</h2>
      <p class="muted">${say('Optioneel: een illustratief lichaamsmodel dat met je omtrekken, vetpercentage en lengte meebeweegt. Je metingen hieronder werken ook zonder.', 'Optional: an illustrative body model that follows your circumferences, body fat and height. Your measurements below work without it too.')}</p>
    </div>
    <form class="stack" id="body-offer-form">
      ${modelField('body-offer-model', logbook)}
      <div class="row is-wrap">${enableButton()}<button type="button" class="button is-plain" data-body-decline>${say('Nu niet, verberg dit', 'Not now, hide this')}</button></div>
    </form>
    <p class="small muted">${say('Het model is een illustratie, geen lichaamsscan. Verborgen? Aanzetten kan altijd via Instellingen → Onderdelen & weergave.', 'The model is an illustration, not a body scan. Hidden it? You can turn it on any time under Settings → Features & display.')}</p>
  </section>`;

/** The figure, or the way to it. */
export function stage(logbook: Logbook, count: number): Markup {
  // A shown model comes first, so a declined offer no longer counts once the figure is on. A
  // logbook without `bodyProgress` gets the invitation.
  if (shownModel(logbook)) return figure(logbook, count);
  return logbook.bodyProgress?.offerHidden ? offNote() : invitation(logbook);
}

export function figureSettings(logbook: Logbook): Markup | false {
  const height = TavoBodyCore.height(logbook);
  // Gives `false` without a model, so these settings appear only along with the figure.
  return (
    shownModel(logbook) !== undefined &&
    html`
      <details class="card fold body-settings" id="body-settings">
        <summary>${say('Instellingen van de 3D-weergave', '3D view settings')}</summary>
        <div class="stack">
          ${modelField('body-model', logbook, html`data-body-model data-at-once`)}
          <p class="small muted">${
            height === null
              ? say(
                  'Zonder lengte gebruikt het model 172 cm.',
                  'Without a height the model uses 172 cm.',
                )
              : say(
                  `Lengte voor het model: ${amount(height)} cm.`,
                  `Height for the model: ${amount(height)} cm.`,
                )
          } ${say('Je lengte wijzig je bij een meetmoment.', 'Change your height in a measurement.')}</p>
          ${switch3D(say('Uitzetten bewaart je metingen; je kunt de 3D-weergave altijd weer aanzetten.', 'Turning it off keeps your measurements; you can turn the 3D view on again anytime.'))}
        </div>
      </details>`
  );
}

/** Holds the figure with its measuring points, and outlives every redraw of the screen. */
export function makeHost(): HTMLElement {
  // Made as an element and not as markup, so that the view can keep a reference and move it into a
  // fresh place with the figure still inside.
  const host = document.createElement('div');
  host.className = 'body-host';
  // The points start hidden and nameless; `markPoints` shows them and writes the name into the
  // empty span. The status line stands ready for the loading text, a note or a problem.
  fill(
    host,
    html`
      <p class="body-status" role="status"><span class="spinner"></span><span>${say('Je 3D-model wordt geladen…', 'Loading your 3D model…')}</span></p>
      ${points.map(({ id }) => html`<button type="button" class="body-point" data-body-point="${id}" aria-pressed="false" hidden><span></span></button>`)}`,
  );
  return host;
}

/** Also names them anew when the language changed. */
export function markPoints(host: HTMLElement, isShown: boolean, selected: string): void {
  // Runs on every `update`, thus also on each frame of a playing timeline. An empty `selected`
  // means that no point is chosen, and every button is then unpressed.
  for (const { id, nl, en } of points) {
    const button = host.querySelector<HTMLButtonElement>(`[data-body-point="${id}"]`)!;
    button.hidden = !isShown;
    button.setAttribute('aria-pressed', String(id === selected));
    writeText(button.firstElementChild, say(nl, en));
  }
}

export function showProblem(host: HTMLElement, text: string): void {
  // Uses the status line that is there, replacing the spinner, and makes a new one only if the
  // host has none. The button leads to `retry` in the view, which throws this host away and draws
  // again.
  let status = host.querySelector('.body-status');
  if (!status) {
    status = document.createElement('p');
    status.className = 'body-status';
    status.setAttribute('role', 'status');
    host.append(status);
  }
  fill(
    status,
    html`<span>${text}</span> <button type="button" class="button is-small" data-body-act="retry">${say('Opnieuw proberen', 'Retry')}</button>`,
  );
}
