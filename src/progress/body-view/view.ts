/*
 * Runs the body screen and keeps the cards, the slider and the figure at one place on the
 * timeline. `session` clears what no longer fits before a redraw; `draw` then gathers the moments,
 * writes the markup and puts the figure in it. After that the slider, the playback and the presses
 * change the variables of this module and call `update`, which brings the screen in line. The
 * figure loads by itself and stays in `mounted` across redraws, so late answers are checked
 * against it.
 */
import { writeText } from '../../kit/dom';
import './body-view.css';
import { TavoLog } from '../../cloud/telemetry/log';
import { type DayString, day } from '../../ground/days';
import { shortDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { later } from '../../kit/later';
import { html } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say } from '../../language';
import { accountId, app } from '../../modules/app';
import type { Screen } from '../../modules/feature';
import { type Moment, TavoBodyCore } from '../body/body-core';
import { placeOn, snapshot } from '../body/timeline-core';
import type { BodyFigure, BodyState } from '../body-viewer';
import { amount } from '../charts/amount';
import { forgetCharts, startCharts } from '../charts/chart';
import {
  compareBy,
  compareExercise,
  forgetComparison,
  historyPart,
  liftedIn,
  measureRows,
  trainingPart,
} from './cards';
import { shownModel } from './choices';
import { figureSettings, makeHost, markPoints, showProblem, stage } from './stage';

startCharts();

/**
 * Only `mount` loads this, so a screen without a model does not ask for the viewer.
 */
const viewer = later(async () => (await import('../body-viewer')).TavoBodyViewer);

/** Milliseconds for the whole timeline, however many moments it has. */
const playTime = 6000;

/**
 * Undefined while the screen is not there; `update` then returns at once.
 */
let root: HTMLElement | undefined;
/** Whose body is shown. */
let account: string | undefined;
/**
 * The order matters: `time` counts places in this list, and its first and last are shown as the
 * ends of the timeline.
 */
let moments: Moment[] = [];
/** Gathered once: a timeline that plays asks for it at every moment. */
let lifted: ReturnType<typeof liftedIn>;
/** A place on the timeline: 1.5 lies halfway between the second and the third moment. */
let time = 0;
/**
 * The id of a measuring point, matched with both the buttons on the figure and the cards beside
 * it; empty for none.
 */
let selected = '';
let showPoints = false;
let compare = false;
/** The figure turns by itself. */
let turns = false;

/**
 * `figure` is absent while the viewer loads, though the host is already on the screen. The object
 * itself serves as the token by which a load sees whether it is still wanted.
 */
interface Mounted {
  host: HTMLElement;
  model: BodyState['profile'];
  figure?: BodyFigure;
}
let mounted: Mounted | undefined;
/**
 * Undefined when nothing plays. `last` is the time of the previous frame and is absent before the
 * first one.
 */
let playing: { frame: number; last?: number } | undefined;
/** What the cards beside the figure were drawn for. */
let drawnFor: string | undefined;

const isCalm = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches;

function stateOf(profile: BodyState['profile']): BodyState {
  const { baseline, values, fat, fatBaseline } = snapshot(moments, time);
  const height = TavoBodyCore.height(app.logbook());
  return { baseline, values, fat, fatBaseline, height, profile, compare, showPoints };
}

const write = (name: string, text: string): void =>
  writeText(root?.querySelector(`[data-body-out="${name}"]`), text);

function press(action: string, isPressed: boolean): void {
  root?.querySelector(`[data-body-act="${action}"]`)?.setAttribute('aria-pressed', `${isPressed}`);
}

/** The cards tell what was known at the nearest moment. */
function drawCards(until: DayString | undefined): void {
  // An empty key means drawn without any moment, while undefined in `drawnFor` forces a new
  // drawing. A playing timeline comes here on every frame, but the cards change only when the
  // nearest date does.
  const key = until ?? '';
  if (!root || drawnFor === key) return;
  drawnFor = key;
  // Dates are compared as text, so a `DayString` has to sort in order of time.
  const known = moments.filter(({ date }) => !until || date <= until);
  redraw(root.querySelector('.body-measures')!, measureRows(known));
  const place = root.querySelector<HTMLElement>('.body-training')!;
  place.hidden = !lifted;
  redraw(place, html`${lifted && trainingPart(lifted, until ?? day())}`);
}

const isBetween = (): boolean => !Number.isInteger(time);

/** Brings everything in line with the place on the timeline. */
function update(): void {
  if (!root) return;
  // Rounds to the nearest moment, and halfway to the later one: 1.4 gives the second moment, 1.5
  // the third. Without moments this is undefined.
  const nearest = moments[Math.round(time)];
  drawCards(nearest?.date);
  // Comes after `drawCards`, which may have put in new cards that do not carry the class yet.
  for (const card of root.querySelectorAll<HTMLElement>('[data-body-card]'))
    card.classList.toggle('is-selected', showPoints && card.dataset.bodyCard === selected);
  // What follows needs the figure card with its slider, which is drawn only when a model is shown.
  if (!mounted) return;

  const on = nearest
    ? shortDay(nearest.date)
    : say('Voeg je eerste meting toe', 'Add your first measurement');
  const text = isBetween()
    ? say('Overgang tussen metingen', 'Transition between measurements')
    : on;
  write('date', text);
  const slider = root.querySelector<HTMLInputElement>('.body-timeline input')!;
  // Setting the value from code fires no input event, so playback is not stopped by its own
  // slider.
  slider.value = String(time);
  slider.setAttribute('aria-valuetext', text);
  press('points', showPoints);
  press('compare', compare);
  press('turn', turns);
  const state = stateOf(mounted.model);
  const fat = say(TavoBodyCore.fat.nl, TavoBodyCore.fat.en).toLowerCase();
  write('fat', state.fat === null ? '' : ` · ${fat} ${amount(state.fat)}%`);
  markPoints(mounted.host, showPoints, selected);
  // While the viewer loads there is no figure to tell; `mount` hands it the state of that moment
  // once it is created.
  mounted.figure?.update(state);
}

/**
 * These texts change only when the moments do, so they stay out of `update`. With a single moment
 * the last date is left empty, as it would repeat the first.
 */
function writeTimeline(): void {
  const [first] = moments;
  const last = moments.at(-1);
  write(
    'period',
    !first
      ? say('Hier begint jouw verhaal', 'Your story starts here')
      : moments.length === 1
        ? say('Je startpunt is vastgelegd', 'Your starting point is saved')
        : say('Van toen naar nu', 'From then to now'),
  );
  write('first', first ? shortDay(first.date) : say('Je startpunt', 'Your starting point'));
  write('last', last && moments.length > 1 ? shortDay(last.date) : '');
}

// --- The figure -------------------------------------------------------------

/** Ends the figure, also one that is still on its way. */
function dispose(): void {
  stop();
  turns = false;
  mounted?.figure?.destroy();
  mounted?.host.remove();
  // A load still under way sees from this that it is no longer wanted, and leaves without drawing.
  mounted = undefined;
}

/** Nothing of an account stays when it is left. */
export function forget(): void {
  dispose();
  forgetCharts();
}

async function mount(model: BodyState['profile']): Promise<void> {
  const own: Mounted = { host: makeHost(), model };
  // Set before the first wait, so a redraw during loading finds it and does not start a second
  // figure.
  mounted = own;
  root!.querySelector('[data-body-place]')!.replaceChildren(own.host);
  const isWanted = () => mounted === own && own.host.isConnected;
  try {
    const { mount: draw } = await viewer.load();
    if (!isWanted()) return;
    // The state is taken after loading, so it includes a slider moved in the meantime.
    own.figure = draw(own.host, {
      ...stateOf(model),
      onReady(isStill) {
        if (mounted !== own) return;
        const status = own.host.querySelector('.body-status')!;
        status.textContent = isStill
          ? say(
              'Deze browser toont geen bewegend 3D. Je ziet een stilstaand beeld; Draaien laat de volgende kant zien.',
              'This browser cannot show moving 3D. You see a still picture; Rotate shows the next side.',
            )
          : '';
        status.classList.toggle('is-note', isStill);
      },
      onError(error) {
        TavoLog.error('progress3d', error, { kind: 'viewer' });
        if (mounted !== own) return;
        showProblem(
          own.host,
          say(
            '3D is nu niet beschikbaar. Je metingen blijven hieronder bereikbaar.',
            '3D is unavailable. Your measurements remain available below.',
          ),
        );
      },
    });
  } catch {
    // Reached when the viewer's code does not arrive or `draw` throws. A model file that fails
    // comes through `onError`, since the viewer catches errors of its own loading.
    if (isWanted())
      showProblem(
        own.host,
        say(
          'Het model kon niet laden. Controleer je verbinding.',
          'The model could not load. Check your connection.',
        ),
      );
  }
}

/** Keeps the figure that is there, with its camera, as long as it is of the same person. */
function placeFigure(): void {
  const model = shownModel(app.logbook());
  // Also ends the figure when the 3D view was turned off, as the model is then undefined.
  if (mounted && mounted.model !== model) dispose();
  if (!model) return;
  const place = root!.querySelector('[data-body-place]')!;
  // A redraw may bring a new, empty place. The host is moved there only if it is elsewhere, which
  // spares taking it out for nothing.
  if (!mounted) void mount(model);
  else if (mounted.host.parentElement !== place) place.replaceChildren(mounted.host);
}

// --- Playing ----------------------------------------------------------------

function showPlaying(): void {
  const button = root?.querySelector('[data-body-act=play]');
  if (!button) return;
  button.setAttribute('aria-pressed', String(playing !== undefined));
  button.textContent = playing ? say('Pauzeren', 'Pause') : say('Afspelen', 'Play');
}

function stop(): void {
  if (!playing) return;
  cancelAnimationFrame(playing.frame);
  playing = undefined;
  showPlaying();
}

function play(): void {
  if (moments.length < 2) return;
  const last = moments.length - 1;
  // Kept apart from `time`, which is rounded down when motion is unwanted. Adding to the rounded
  // value would lose each frame's small gain, and playback would never reach the next moment.
  let exact = 0;
  time = 0;
  const step = (now: number): void => {
    if (!playing) return;
    // The first frame only notes its time. With four moments `last` is 3, so a frame of 16 ms adds
    // 3 × 16 / 6000 = 0.008, and the end comes after 6 seconds.
    if (playing.last !== undefined) exact += (last * (now - playing.last)) / playTime;
    playing.last = now;
    const next = Math.min(last, exact);
    // Who wants no motion sees one moment after the other.
    time = isCalm() ? Math.floor(next) : next;
    update();
    // Checked after `update`, so the last moment is drawn before playback ends.
    if (exact >= last) stop();
    else playing.frame = requestAnimationFrame(step);
  };
  playing = { frame: requestAnimationFrame(step) };
  update();
  showPlaying();
}

// Browsers hold back frames in a hidden tab. Without this stop, the first frame after returning
// would count the whole absence and jump ahead.
document.addEventListener('visibilitychange', () => {
  if (document.hidden) stop();
});

// --- Presses ----------------------------------------------------------------

const actions: Readonly<Record<string, () => void>> = {
  points() {
    showPoints = !showPoints;
    update();
  },
  compare() {
    compare = !compare;
    update();
  },
  turn() {
    // The figure answers whether it now turns; without a figure the button stays unpressed.
    turns = mounted?.figure?.rotate() ?? false;
    update();
  },
  front() {
    mounted?.figure?.reset();
    turns = false;
    update();
  },
  play: () => (playing ? stop() : play()),
  retry() {
    // Has to come before the redraw: `placeFigure` would otherwise keep the failed host, as its
    // model is unchanged.
    dispose();
    app.redraw();
  },
};

export const act = (action: string): void => actions[action]?.();

export function choosePoint(id: string): void {
  // Choosing the same point again clears it. `update` then marks the card, which the scrolling
  // below looks up by its class.
  selected = selected === id ? '' : id;
  update();
  root
    ?.querySelector('[data-body-card].is-selected')
    ?.scrollIntoView({ block: 'nearest', behavior: isCalm() ? 'auto' : 'smooth' });
}

function drawCardsAnew(): void {
  // Another exercise or comparison changes the cards but not their date, so the key is cleared to
  // get past the check in `drawCards`.
  drawnFor = undefined;
  update();
}

export function chooseExercise(field: HTMLElement): void {
  compareExercise((field as HTMLSelectElement).value);
  drawCardsAnew();
}

export function chooseComparison(field: HTMLElement): void {
  compareBy((field as HTMLSelectElement).value);
  drawCardsAnew();
}

// --- The screen -------------------------------------------------------------

/** Before every redraw: another account or another screen ends what was shown. */
export function session(): void {
  const isOther = accountId() !== account;
  if (isOther) {
    selected = '';
    showPoints = compare = false;
    forgetComparison();
    account = accountId();
  }
  // The same person on the same screen keeps everything, including the figure. Going to another
  // screen ends the figure but not the chosen point, which only another account resets.
  if (!isOther && app.view() === 'body') return;
  dispose();
  root?.remove();
  root = undefined;
  moments = [];
  lifted = undefined;
}

function makeRoot(section: HTMLElement): HTMLElement {
  const made = document.createElement('div');
  made.className = 'body-view';
  made.translate = false;
  made.addEventListener('input', ({ target }) => {
    // The listener sits on the root, so it keeps working when a redraw replaces the slider; other
    // fields are passed over.
    if (!(target instanceof HTMLInputElement) || target.type !== 'range') return;
    // Otherwise the next frame would overwrite the place somebody just chose.
    stop();
    time = placeOn(moments, Number(target.value));
    update();
  });
  section.replaceChildren(made);
  return made;
}

export const body: Screen = {
  title: 'Mijn ontwikkeling',
  back: ['progress', 'Terug naar Voortgang', 'Back to Progress'],
  draw(section) {
    stop();
    if (!root?.isConnected) root = makeRoot(section);
    const logbook = app.logbook();
    moments = TavoBodyCore.moments(logbook, day());
    lifted = liftedIn(logbook, day());
    // Every draw starts at the latest moment, or at 0 when there is none.
    time = Math.max(0, moments.length - 1);
    compare = false;
    const has3D = shownModel(logbook) !== undefined;
    redraw(
      root,
      html`
        <div class="body-head">
          <div class="row is-apart">
            <p class="small muted">${say('Gewicht, omtrekken en vetpercentage in één meetmoment.', 'Weight, circumferences and body fat in one measurement.')}</p>
            <button type="button" class="button is-small is-primary" data-add-weight="body">${TavoIcons.icon('plus', { size: 20 })}${say('Meetmoment', 'Measurement')}</button>
          </div>
        </div>
        <div class="body-main">${stage(logbook, moments.length)}</div>
        <div class="body-side">
          <section class="card stack is-tight" aria-labelledby="body-measures-title">
            <h2 class="kicker" id="body-measures-title">${say('JE METINGEN', 'YOUR MEASUREMENTS')}</h2>
            <div class="body-measures"></div>
          </section>
          <section class="card stack body-training"></section>
        </div>
        <div class="body-foot">
          <p class="small muted">${has3D && `${say('Illustratie op basis van je omtrekken, vetpercentage en lengte. Geen scan.', 'An illustration based on your circumferences, body fat and height. Not a scan.')} `}${say('Ontbrekende metingen krijgen geen verzonnen waarde.', 'Missing measurements are never invented.')}</p>
          ${historyPart(moments)}
          ${figureSettings(logbook)}
        </div>`,
    );
    // The figure comes first, because `update` skips the slider and the texts around it until
    // `mounted` is set. The cards come last and are forced, since the markup above leaves them
    // empty even when the date is the same.
    placeFigure();
    writeTimeline();
    showPlaying();
    drawCardsAnew();
  },
};
