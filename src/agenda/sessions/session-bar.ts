/*
 * Shows the live training and the dish as a chip in the top bar, or as a floating panel of rows
 * where no top bar is laid out. Each drawBar builds the rows afresh, training first, and passes
 * them to show for either place. That compares the markup without its clock texts to what the
 * place held last, and rebuilds only on a difference. The panel is made when first needed and kept
 * from then on, hidden while it has no use.
 */
import './session-bar.css';
import { isSessionShown } from '../../kit/dialog';
import { isLaidOut, writeText } from '../../kit/dom';
import { type IconName, TavoIcons } from '../../kit/icons';
import { fill, html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import { isOver, leftOf, recipeOf } from '../cooking/timers';
import { longClock } from './long-clock';
import { type SessionKind, TavoSessions } from './sessions';

/**
 * In milliseconds. It is both the rest that fills the whole ring and the point from which no
 * minute can be added.
 */
const LONGEST_REST = 180_000;

interface Row {
  kind: SessionKind;
  label: string;
  /** Dutch. */
  name: string;
  /**
   * Kept out of the structure that show() compares, so that a tick rebuilds nothing.
   */
  value: string;
  /** What is left of the time that is waited for, from 1 to 0. */
  left: number;
  /**
   * Only a strength training that needs no review has one.
   */
  button?: Markup | undefined;
}

const icons: Record<SessionKind, IconName> = {
  cooking: 'cook',
  strength: 'dumbbell',
  sport: 'run',
};

/**
 * Rounded up to whole seconds and never below zero: 61,200 ms to go reads 01:02, and a moment that
 * has passed reads 00:00.
 */
const left = (end: number, now: number): string => longClock((end - now) / 1000);

/**
 * `rest` is negative when no rest is going on, which leaves the button enabled.
 */
function restButton(rest: number): Markup {
  const full = rest >= LONGEST_REST;
  const text = full ? say('Max. 3 min', 'Max. 3 min') : say('+1 min rust', '+1 min rest');
  return html`<button type="button" class="button is-small" data-active-add-rest ${full && 'disabled'}>${text}</button>`;
}

/**
 * Only the first claim counts, and it gets no row while its own screen is showing.
 */
function trainingRow(now: number): Row | undefined {
  const [claim] = TavoSessions.trainingClaims();
  if (!claim || TavoSessions.onScreen(claim)) return undefined;
  const { kind, name, review, restEnd = 0, ready, seconds = 0 } = claim;
  const check = say('Duur controleren', 'Review duration');
  // The order decides: a review goes before a rest, and a rest before the time trained. A sport
  // counts up from its start, or asks for a review once it no longer runs.
  const value = () => {
    if (kind === 'sport') {
      const sport = TavoSessions.activeSport();
      return sport?.running ? longClock((now - sport.startedAt) / 1000) : check;
    }
    if (review) return check;
    if (restEnd > now) return `${say('Rust', 'Rest')} ${left(restEnd, now)}`;
    const time = longClock(seconds);
    return ready ? `${say('Rust klaar', 'Rest finished')} · ${time}` : time;
  };
  return {
    kind,
    label: say('Actieve training', 'Active workout'),
    name,
    value: value(),
    left: restEnd > now ? Math.min(1, (restEnd - now) / LONGEST_REST) : 0,
    button: kind === 'strength' && !review ? restButton(restEnd - now) : undefined,
  };
}

function cookingRow(now: number): Row | undefined {
  const dish = TavoSessions.current();
  const recipe = dish && recipeOf(dish);
  // Without its recipe a dish has no name to show, so it gets no row.
  if (!recipe) return undefined;
  // Timers that still run go before those that are over, then the earliest end goes first. With
  // ends 5 seconds ago, in 90 and in 30 seconds, the one with 30 is shown. An end of 0 doesn't
  // take part, and filter() makes a new array, so the sort leaves the dish's own order alone.
  const [first] = dish.timers
    .filter(({ end }) => end > 0)
    .sort((a, b) => Number(isOver(a, now)) - Number(isOver(b, now)) || a.end - b.end);
  const value = () => {
    // Steps count from 0 in the session and from 1 on screen.
    if (!first) return `${say('Stap', 'Step')} ${dish.step + 1}`;
    return isOver(first, now) ? say('Timer klaar', 'Timer done') : left(first.end, now);
  };
  return {
    kind: 'cooking',
    label:
      recipe.type === 'snacks'
        ? say('Aan het bereiden', 'Preparing a snack')
        : say('Aan het koken', 'Cooking in progress'),
    name: recipe.name,
    value: value(),
    left: first ? (isOver(first, now) ? 1 : leftOf(first, now)) : 0,
  };
}

const rowsNow = (now = Date.now()): Row[] =>
  [trainingRow(now), cookingRow(now)].filter((row) => row !== undefined);

/**
 * show() finds the texts by this attribute and pairs them with the rows by position, so each row
 * must have exactly one.
 */
const value = (text: string): Markup => html`<span class="numbers" data-live-value>${text}</span>`;

const row = ({ kind, label, name, button }: Row, text: string): Markup => html`
  <div class="session-row">
    <button type="button" data-session-return="${kind}">
      <span class="session-ring">${TavoIcons.icon(icons[kind], { size: 22 })}</span>
      <span class="session-text"><small><b>${TavoI18n.t(name)}</b> ${label}</small>${value(text)}</span>
      <span aria-hidden="true">↗</span>
    </button>
    ${button}
  </div>`;

/**
 * With two rows the chip names neither, but its clock is still that of the first, the training.
 */
function chip(rows: readonly Row[], text: string): Markup | undefined {
  const [first, second] = rows;
  if (!first) return undefined;
  const two = say('2 actief', '2 active');
  const what = second
    ? two
    : first.kind === 'cooking'
      ? say('Aan het koken', 'Cooking in progress')
      : first.label;
  return html`
    <button type="button" class="live-chip" data-live-chip="${second ? '' : first.kind}"
      aria-label="${what} · ${say('open het actiecentrum', 'open the action centre')}">
      <span class="live-mark" aria-hidden="true"></span>
      ${second ? html`<span>${two}</span>` : TavoIcons.icon(icons[first.kind], { size: 18 })}
      ${value(text)}
    </button>`;
}

/**
 * Held by element, so a place that was replaced in the page has no entry and is filled again.
 */
const drawn = new WeakMap<Element, string>();

/** A clock that ticks changes its own text only, so that the button under a finger stays. */
function show(
  place: HTMLElement,
  rows: readonly Row[],
  draw: (value: (row: Row) => string) => Markup | undefined,
): void {
  // Drawn with empty texts: going from 00:59 to 00:58 gives the same string, while a new row,
  // another language or a rest button that becomes disabled gives a different one.
  const structure = String(draw(() => '') ?? '');
  if (drawn.get(place) !== structure) {
    fill(place, draw(({ value }) => value) ?? html``);
    drawn.set(place, structure);
    return;
  }
  for (const [index, text] of [...place.querySelectorAll('[data-live-value]')].entries())
    writeText(text, rows[index]!.value);
}

let panel: HTMLElement | undefined;

function makePanel(): HTMLElement {
  const element = document.createElement('aside');
  element.id = 'active-sessions';
  element.translate = false;
  document.body.append(element);
  return element;
}

/** The chip in the top bar; where no top bar is, the same floats above the page. */
export function drawBar(): void {
  const rows = rowsNow();
  const covered = isSessionShown();
  const top = document.getElementById('topbar');
  const place = document.getElementById('live-chip');
  if (place) {
    show(place, rows, (text) => chip(rows, rows[0] ? text(rows[0]) : ''));
    place.hidden = rows.length === 0 || covered;
    top?.classList.toggle('has-session', !place.hidden);
  }
  // A top bar that is in the page but not laid out counts as absent.
  const floats = rows.length > 0 && !covered && !(top && isLaidOut(top));
  // As long as the panel was never needed, none is made. Once it exists the rest must run even
  // when it doesn't float, to hide it and take back the room it had.
  if (!panel && !floats) return;
  panel ??= makePanel();
  panel.hidden = !floats;
  panel.ariaLabel = say('Actieve activiteiten', 'Active activities');
  show(panel, rows, (text) => html`${rows.map((one) => row(one, text(one)))}`);
  // Set after show(), which may have replaced the rings, and outside the markup, so that a moving
  // ring causes no rebuild. A rest with 45 of 180 seconds left gives 0.250.
  for (const [index, ring] of panel.querySelectorAll<HTMLElement>('.session-ring').entries())
    ring.style.setProperty('--left', rows[index]!.left.toFixed(3));
  // The page begins below it.
  document.body.classList.toggle('has-sessions', floats);
  // Measured last, when the rows are in place and the panel is visible, because a hidden one has
  // no height.
  document.body.style.setProperty('--sessions-height', `${floats ? panel.offsetHeight : 0}px`);
}
