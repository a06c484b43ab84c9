import './focus.css';
import { TavoChime } from '../../agenda/alerts/chime';
import { TavoActiveWorkout } from '../../agenda/sessions/active-workout';
import { dialogOf } from '../../kit/dialog';
import { fill, html } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say } from '../../language';
import type { ExerciseSet, StrengthDraft } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoInjuryCore } from '../safety/injury-core';
import { isBlocked } from '../safety/notices';
import { addRestMinute, changeClock } from './clocks';
import {
  addSet,
  chooseIncrease,
  currentClock,
  currentDraft,
  startClock,
  startRest,
  stopRest,
  tickRow,
} from './current';
import { fillDials, listenToDials, mistake } from './dials';
import { isComplete, openRow } from './draft-core';
import { foot, head, type Place, sets } from './focus-view';
import { openHelp } from './help';
import { USUAL } from './next-time';
import { restScreen, tellRest, tickRest } from './rest';
import { showClock } from './time';

/** A press this soon after a button changed was meant for the one that stood there before. */
const SETTLES = 500;

/** What the dialog shows; `step` is what the next time adds once that is switched on. */
let at = { draft: '', index: 0, row: 0, chosen: false, all: false, step: USUAL };
/** What stands under the thumb, and since when. */
let under = { kind: '', since: 0 };

const shownSet = (): ExerciseSet | undefined => currentDraft().sets[at.index];

export const isHeld = ({ exercise }: ExerciseSet): boolean =>
  TavoInjuryCore.conflicts(app.logbook(), exercise).length > 0;

/** The exercise to go on with; -1 when everything is done. */
export const nextExercise = ({ sets }: StrengthDraft): number =>
  sets.findIndex((set) => !isHeld(set) && !isComplete(set));

/** The next exercise in a direction that no injury holds back. */
function neighbour(step: number): number | undefined {
  const { sets } = currentDraft();
  let index = at.index + step;
  while (sets[index] && isHeld(sets[index]!)) index += step;
  return sets[index] ? index : undefined;
}

const place = (): Place => ({
  ...at,
  count: currentDraft().sets.length,
  resting: currentClock().rest > 0 && !at.all,
  hasPrevious: neighbour(-1) !== undefined,
  hasNext: neighbour(1) !== undefined,
});

const part = (element: Element, name: string): HTMLElement =>
  element.querySelector<HTMLElement>(`.focus-${name}`)!;

function draw(element: HTMLDialogElement): void {
  const set = shownSet();
  if (!set) return;
  if (!element.querySelector('.focus-main'))
    fill(
      element,
      html`<header class="focus-head on-deep"></header><section class="focus-main"></section><footer class="focus-foot"></footer>`,
    );
  at.row = Math.min(at.row, set.rows.length - 1);
  const now = place();
  const hadFocus = element.contains(document.activeElement);
  element.classList.toggle('is-resting', now.resting);
  element.classList.toggle('on-deep', now.resting);
  element.classList.toggle('is-complete', !now.resting && !at.all && isComplete(set));
  redraw(part(element, 'head'), head(set, now));
  part(element, 'main').setAttribute('aria-label', say('Sets invoeren', 'Enter sets'));
  redraw(part(element, 'main'), now.resting ? restScreen(set) : sets(set, now));
  redraw(part(element, 'foot'), foot(set, now));
  const kind = part(element, 'acts').dataset.kind ?? '';
  if (kind !== under.kind) under = { kind, since: performance.now() };
  fillDials(element, set);
  showClock();
  if (now.resting) tickRest(element);
  // The button that was pressed went with its set: whoever uses keys goes on with the next one.
  if (hadFocus && !element.contains(document.activeElement))
    element.querySelector<HTMLElement>('.focus-act')?.focus({ preventScroll: true });
}

/** The set to do, or the last one when all are done. */
const rowOf = (set: ExerciseSet): number => (isComplete(set) ? set.rows.length - 1 : openRow(set));

const toOwnSet = (): void => {
  const set = shownSet();
  if (set) at = { ...at, row: rowOf(set), chosen: false, all: false };
};

function complete(row: number): void {
  const done = shownSet()?.rows[row]?.done;
  // What stands there and can't be kept is never passed over.
  if (!done && mistake(dialog.element, row)) return;
  tickRow(at.index, row, !done);
  if (done) at = { ...at, row, chosen: false };
  else if (!at.all || currentClock().rest) toOwnSet();
}

/** What the buttons of the dialog do, by their attribute; `false` leaves it as it is drawn. */
const presses: Readonly<Record<string, (value: string) => unknown>> = {
  'data-complete': (row) => complete(Number(row)),
  'data-select-set'(row) {
    if (currentClock().rest) stopRest();
    at = { ...at, row: Number(row), chosen: true, all: false };
  },
  'data-add-set'() {
    const count = shownSet()?.rows.length ?? 0;
    if (addSet(at.index)) at = { ...at, row: count, chosen: true, all: false };
  },
  'data-all-sets'() {
    at = { ...at, all: !at.all };
    part(dialog.element, 'main').scrollTop = 0;
  },
  'data-own-set': toOwnSet,
  'data-manual-rest'() {
    at = { ...at, all: false };
    startRest();
  },
  'data-restart-rest': startRest,
  'data-skip-rest'() {
    stopRest();
    toOwnSet();
  },
  'data-add-rest': () => addRestMinute(currentDraft()),
  'data-workout-sound'() {
    TavoChime.toggle();
    TavoActiveWorkout.changed();
  },
  'data-increase'(kg) {
    at.step = Number(kg) || shownSet()?.nextIncrease || at.step;
    chooseIncrease(at.index, kg === 'again' ? at.step : Number(kg));
  },
  'data-exercise-help': (kind) => openHelp(kind === 'setup' ? 'setup' : 'technique', at.index),
  'data-workout-close': () => dialog.close(),
  'data-workout-next'(step) {
    const next = neighbour(Number(step));
    if (next !== undefined) openExercise(next);
    else {
      dialog.close();
      // What the button promised; the page behind is drawn first.
      queueMicrotask(() => document.getElementById('save-session')?.focus({ preventScroll: true }));
    }
  },
};

const openMenu = (): HTMLDetailsElement | null => dialog.element.querySelector('.focus-menu[open]');

/** Escape folds the menu first, and only then leaves the exercise. */
function leave(): void {
  const menu = openMenu();
  if (menu) {
    menu.open = false;
    menu.querySelector('summary')?.focus();
  } else dialog.close();
}

function press({ target }: Event): void {
  const menu = openMenu();
  if (menu && target instanceof Element && !target.closest('summary')) menu.open = false;
  const button = target instanceof Element && target.closest('button');
  if (!button) return;
  if (button.closest('.focus-acts') && performance.now() - under.since < SETTLES) return;
  const name = Object.keys(presses).find((attribute) => button.hasAttribute(attribute));
  if (!name) return;
  const { rest } = currentClock();
  presses[name]!(button.getAttribute(name)!);
  dialog.draw();
  const { rest: next } = currentClock();
  if (next && next !== rest) tellRest();
}

/** Without a connection a picture that was never seen before doesn't come. */
function missPicture({ target }: Event): void {
  const figure = target instanceof HTMLImageElement && target.closest('.focus-figure');
  if (!figure) return;
  target.hidden = true;
  fill(
    figure.querySelector('figcaption')!,
    html`${say('Afbeelding niet beschikbaar', 'Image unavailable')}`,
  );
}

const dialog = dialogOf({
  id: 'workout-exercise',
  translate: false,
  module: 'training',
  session: true,
  // The button that began the workout has gone; the exercise has its place behind the dialog.
  returnTo: () =>
    document.querySelector<HTMLElement>(`[data-workout-open="${at.index}"]:not(:disabled)`) ??
    document.getElementById('page-title'),
  draw,
  leave,
  made(element) {
    element.addEventListener('click', press);
    element.addEventListener('error', missPicture, true);
    listenToDials(element, () => ({ index: at.index, drawn: dialog.draw }));
  },
  closed() {
    at = { ...at, draft: '' };
    // The exercises behind it have moved on.
    queueMicrotask(() => app.view() === 'training' && app.redraw());
    TavoActiveWorkout.refresh();
  },
});

/** Opens one exercise at its next set, and starts the clock. */
export function openExercise(index: number): void {
  const set = currentDraft().sets[index];
  if (!set || isBlocked(set.exercise) || !startClock()) return;
  const draft = currentDraft();
  at = { draft: draft.id, index, row: rowOf(set), chosen: false, all: false, step: USUAL };
  dialog.element.replaceChildren();
  if (!dialog.open()) return;
  dialog.element.querySelector('.focus-main')?.scrollTo(0, 0);
  changeClock(draft, (clock) => {
    clock.exercise = index;
    clock.touched = Date.now();
  });
  TavoActiveWorkout.refresh();
}

/** Follows what changed behind the dialog, and closes it when its workout is gone. */
export function drawFocus(): void {
  if (!dialog.isOpen) return;
  if (currentDraft().id === at.draft && shownSet()) dialog.draw();
  else dialog.close();
}

/** Counts on, and goes to the next set when the rest is over. */
export function tickFocus(): void {
  if (!dialog.isOpen) return;
  const { resting } = place();
  const rested = dialog.element.classList.contains('is-resting');
  if (resting && rested) tickRest(dialog.element);
  if (resting === rested) return;
  if (rested) toOwnSet();
  dialog.draw();
}

export const closeFocus = (): void => dialog.close();
export const isFocusOpen = (): boolean => dialog.isOpen;
