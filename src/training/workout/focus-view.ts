/*
 * Turns one exercise of the running workout into markup: a head, a body of sets and a foot with
 * the main button. Nothing here keeps state or changes the draft; each function reads the set and
 * the Place it is given, so the same input gives the same choice of parts. Buttons carry data
 * attributes, and the press table in focus.ts looks these up, acts and draws again. Body and foot
 * each weigh resting, complete, chosen and all for themselves, so a change to what one of these
 * means has to be made in both.
 */
import { TavoContentInfo } from '../../kit/content-notes';
import { shortDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { numberText } from '../../kit/numbers';
import { say, TavoI18n } from '../../language';
import type { ExerciseSet } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoExercisePresentation } from '../exercises/presentation';
import { PelaCoachCore } from '../plan/coach-core';
import { previous } from './current';
import { setFields } from './dials';
import { canAddRow, doneRows, hintOf, isComplete } from './draft-core';
import { nextTime } from './next-time';
import { symbols } from './symbols';
import { aimOf, nameOf, resultOf, setOf, titleOf } from './words';

/** What is looked at in the workout. */
export interface Place {
  /** The exercise, and how many there are. */
  index: number;
  /**
   * Also the divisor of the progress line in the bar, so it must be above zero.
   */
  count: number;
  /**
   * Counted from zero within set.rows. The card reads that row without a check, so the caller
   * keeps it in range; focus.ts lowers it to the last row before drawing.
   */
  row: number;
  /** The row was chosen, and not simply the next one to do. */
  chosen: boolean;
  /** All sets under each other. */
  all: boolean;
  /**
   * Set by focus.ts only when the rest clock is above zero and the list of all sets is closed.
   * With that list open a rest can run on while this is false.
   */
  resting: boolean;
  /** Another exercise lies before it, and after it. */
  hasPrevious: boolean;
  /**
   * When false, the forward button stays but gets another label, and pressing it closes the dialog
   * instead of opening an exercise.
   */
  hasNext: boolean;
}

/**
 * The line counts the exercise on screen as reached: index 2 of 8 gives 3 / 8 in text and a width
 * of 37.5%, and the last exercise fills it to 100.0%.
 */
const bar = ({ index, count }: Place): Markup => html`
  <div class="focus-bar">
    <button type="button" class="button is-plain is-small" data-workout-close>${TavoIcons.icon('chevron-left')}${say('Overzicht', 'Overview')}</button>
    <span class="numbers"><span class="focus-word">${say('Oefening', 'Exercise')} </span>${index + 1} / ${count}</span>
    <span class="focus-clock numbers">${TavoIcons.icon('clock', { size: 18 })}<span data-workout-time>00:00</span></span>
  </div>
  <svg class="focus-line" width="100%" height="4" aria-hidden="true"><rect width="${(((index + 1) / count) * 100).toFixed(1)}%" height="4" rx="2"/></svg>`;

/**
 * The picture and the setup button depend on what the presentation knows about the exercise.
 * Without a description both are left out, while the technique button stays.
 */
function stage(set: ExerciseSet): Markup {
  const shown = TavoExercisePresentation.describe(set.exercise, set);
  // An exercise without a definition or target gets the general strength training label above its
  // name.
  const target = TavoExercisePresentation.definition(set.exercise)?.target;
  const rows = set.rows.length;
  // Without an earlier workout the line with its date is left out. The spaces in the date become
  // no-break spaces, so that a narrow screen doesn't split it over two lines.
  const last = previous(set);
  return html`
    <div class="focus-stage">
      <div class="focus-name">
        <p class="kicker">${target ? TavoI18n.t(target) : say('Krachttraining', 'Strength training')}</p>
        <h2 id="workout-exercise-title" tabindex="-1">${titleOf(set)}</h2>
        <p class="focus-aim">${rows} ${rows === 1 ? 'set' : 'sets'} · ${aimOf(set)}</p>
        ${last && html`<p class="small muted">${say('Vorige training', 'Previous workout')} · ${shortDay(last.session.date).replaceAll(' ', '\u00a0')}</p>`}
      </div>
      ${
        shown &&
        html`<figure class="focus-figure">
          <img src="${shown.image}" alt="${nameOf(set)}" width="1200" height="800" decoding="async">
          <figcaption>${TavoContentInfo.link(say('AI-illustratie', 'AI illustration'), 'trainingsbeelden')}</figcaption>
        </figure>`
      }
      <div class="focus-help">
        <button type="button" data-exercise-help="technique">${TavoIcons.icon('play', { size: 18 })}<span>${say('Techniek bekijken', 'View technique')}</span></button>
        ${shown?.setupLabel && html`<button type="button" data-exercise-help="setup">${TavoIcons.icon('dumbbell', { size: 18 })}<span>${TavoI18n.t(shown.setupLabel)}</span></button>`}
      </div>
    </div>`;
}

/**
 * A row of buttons, one for each set, numbered from one for the reader while data-select-set
 * carries the index from zero. A done set shows its result, even when it is the current one;
 * otherwise the current set reads as up next and the rest as to do. Pressing one ends a running
 * rest and marks the row as chosen, which keeps the card unfolded.
 */
function dots(set: ExerciseSet, place: Place): Markup {
  const { rows, timed } = set;
  return html`
    <div class="focus-dots" role="group" aria-label="${say('Kies een set', 'Choose a set')}">
      ${rows.map((row, index) => {
        const current = index === place.row;
        const told = () => {
          if (row.done) return resultOf(row, timed);
          return current ? say('Aan de beurt', 'Up next') : say('Nog te doen', 'To do');
        };
        return html`<button type="button" class="set-dot ${row.done && 'is-done'}" data-select-set="${index}" aria-pressed="${String(current)}" aria-label="Set ${index + 1}${row.done && say(', afgerond', ', completed')}"><span class="set-mark">${row.done ? symbols.done() : index + 1}</span><span class="set-told numbers">${told()}</span></button>`;
      })}
      ${canAddRow(set) && html`<button type="button" class="set-dot is-add" data-add-set aria-label="${say('Extra set toevoegen', 'Add another set')}" title="${say('Extra set toevoegen', 'Add another set')}"><span class="set-mark">${TavoIcons.icon('plus', { size: 22, stroke: 2.4 })}</span></button>`}
    </div>`;
}

/**
 * Carries the same attribute as the button that completes a set. The handler looks at the row
 * itself and flips it, so on a done row this press takes the tick away again.
 */
const reopen = (row: number): Markup =>
  html`<button type="button" class="button is-small set-complete" data-complete="${row}" aria-pressed="true">${TavoIcons.icon('check', { size: 18, stroke: 2.6 })}${say('Set gedaan', 'Set done')}</button>`;

/** The set that is trained or looked at, in numbers that are read at arm's length. */
function card(set: ExerciseSet, place: Place): Markup {
  const { rows, timed } = set;
  // The assertion holds only because the row was brought within range before drawing.
  const row = rows[place.row]!;
  const title = html`<strong>${setOf(place.row, rows.length)}</strong>`;
  // With everything done and no set picked by hand, one line with the result is enough. Choosing a
  // dot sets chosen, and then the same row comes back with its fields to correct it.
  if (isComplete(set) && !place.chosen)
    return html`<div class="set-card is-folded"><p>${title} · <span class="numbers">${resultOf(row, timed)}</span></p>${reopen(place.row)}</div>`;
  const last = previous(set);
  // Compared by position: with three sets last time, the fourth set now finds nothing and shows a
  // dash. The dash also stands for a row that wasn't done or has no reps. When there is no
  // previous workout at all, the whole remark is missing.
  const before = last?.exercise.rows[place.row];
  return html`
    <div class="set-card">
      <p class="set-title">${title}${
        before?.done && before.reps !== ''
          ? html`<span class="numbers">${say('Vorige keer', 'Last time')} · ${resultOf(before, timed)}</span>`
          : last && html`<span class="numbers">${say('Vorige keer', 'Last time')} · —</span>`
      }</p>
      ${setFields(set, place.row, true)}
      ${row.done && reopen(place.row)}
    </div>`;
}

/**
 * Every row has its own fields and tick, done or not, so sets can be filled in and ticked in any
 * order. The tick sends the row index, as the single card does.
 */
const allCards = (set: ExerciseSet): Markup => html`
  <ol class="set-list">
    ${set.rows.map(
      ({ done }, row) => html`
        <li class="${done && 'is-done'}">
          <b class="numbers">${row + 1}</b>
          ${setFields(set, row, false)}
          <button type="button" class="icon-button set-complete" data-complete="${row}" aria-pressed="${String(done)}" aria-label="Set ${row + 1} ${say('afgerond', 'completed')}">${symbols.done()}</button>
        </li>`,
    )}
  </ol>`;

/**
 * Two independent remarks, one about the set and one about the load.
 */
function advice(set: ExerciseSet): Markup | false {
  const exercise = TavoExercisePresentation.definition(set.exercise);
  const intake = app.logbook().coaching?.intake ?? PelaCoachCore.defaults();
  const load = PelaCoachCore.loadAdvice(exercise, intake);
  // An estimate has done its work once the first set is behind.
  const hint = set.estimate && doneRows(set) > 0 ? '' : hintOf(set);
  // With both texts empty this gives false instead of markup, so no empty box is drawn.
  return (
    (hint !== '' || load !== '') &&
    html`<div class="focus-hints">
      ${hint && html`<p>${TavoIcons.icon('info', { size: 18 })}<span>${TavoI18n.t(hint)}</span></p>`}
      ${load && html`<p>${TavoIcons.icon('target', { size: 18 })}<span>${TavoI18n.t(load)}</span></p>`}
    </div>`
  );
}

/**
 * Only the words change; the button has the same attribute in both cases, and focus.ts decides
 * what happens when there is no next exercise.
 */
const onward = ({ hasNext }: Place): string =>
  hasNext ? say('Volgende oefening', 'Next exercise') : say('Naar afronden', 'Finish workout');

/**
 * Shared by the two places that can end a rest, the main button and the small one below it, so
 * that both read the same.
 */
const toSet = (): string => say('Verder met je set', 'Continue your set');

/** What stands under the thumb. */
function action(set: ExerciseSet, place: Place): { kind: string; act: Markup } {
  // Built up front because two of the cases below use it, once alone and once beside the button
  // for more rest.
  const next = html`<button type="button" class="focus-act" data-workout-next="1">${onward(place)}${symbols.next()}</button>`;
  const more = html`<button type="button" class="focus-side" data-add-rest></button>`;
  // The order of these tests matters. A rest after the last set also meets the plain resting test
  // below, which would offer to continue a set although none is left to do.
  if (place.resting && isComplete(set)) return { kind: 'last-rest', act: html`${more}${next}` };
  if (place.resting)
    return {
      kind: 'rest',
      act: html`${more}<button type="button" class="focus-act" data-skip-rest>${toSet()}</button>`,
    };
  // Also applies when a done set was chosen by hand: once all sets are ticked, the way forward
  // stays under the thumb. In the list of all sets it gives way to the button that leads back.
  if (isComplete(set) && !place.all) return { kind: 'next', act: next };
  // The row on screen is already done while others are open, or the whole list is shown.
  // Completing makes no sense here, so the quiet button returns to the first thing to do.
  if (place.all || set.rows[place.row]?.done)
    return {
      kind: 'back',
      act: html`<button type="button" class="focus-act is-quiet" data-own-set>${say('Terug naar mijn set', 'Back to my set')}</button>`,
    };
  // What remains is an open row without rest. The press completes exactly the row that is drawn,
  // which may be a chosen one further on.
  return {
    kind: 'set',
    act: html`<button type="button" class="focus-act set-complete" data-complete="${place.row}" aria-pressed="false">${symbols.done()}${say('Set afronden', 'Complete set')}</button>`,
  };
}

/**
 * Writes the kind into data-kind, where focus.ts reads it after drawing. A changed kind starts a
 * pause of 500 ms in which presses on these main buttons are ignored, so actions that differ need
 * kinds that differ. The row below offers the next exercise only when the main button doesn't
 * already do so.
 */
export function foot(set: ExerciseSet, place: Place): Markup {
  const { kind, act } = action(set, place);
  return html`
    <div class="focus-acts" data-kind="${kind}">${act}</div>
    <div class="row focus-ways">
      <details class="focus-menu">
        <summary class="icon-button" aria-label="${say('Meer opties', 'More options')}" title="${say('Meer opties', 'More options')}">${symbols.more()}</summary>
        <div>
          ${place.hasPrevious && html`<button type="button" class="button is-plain" data-workout-next="-1">${TavoIcons.icon('chevron-left')}${say('Vorige oefening', 'Previous exercise')}</button>`}
          <button type="button" class="button is-plain" data-workout-close>${TavoIcons.icon('list')}${say('Overzicht', 'Overview')}</button>
          <button type="button" class="button is-plain is-danger" data-workout-discard>${TavoIcons.icon('close')}${say('Training afbreken', 'Abandon workout')}</button>
        </div>
      </details>
      ${place.resting && html`<button type="button" class="button is-plain is-small" data-browse-workout>${say('Even rondkijken', 'Explore the app')}</button>`}
      ${kind === 'last-rest' && html`<button type="button" class="button is-plain is-small" data-skip-rest>${toSet()}</button>`}
      ${!['next', 'last-rest'].includes(kind) && html`<button type="button" class="button is-plain is-small" data-workout-next="1">${onward(place)}${TavoIcons.icon('arrow-right', { size: 18 })}</button>`}
    </div>`;
}

/**
 * The middle part outside a rest; while resting, focus.ts draws the rest screen in its place.
 */
export function sets(set: ExerciseSet, place: Place): Markup {
  const complete = isComplete(set);
  // A single set has nothing to list, so the button for all sets only comes from two rows up.
  const many = set.rows.length > 1;
  // No carried choice counts as zero and hides the line. It also goes once the exercise is
  // complete, where the choice for the next workout takes over.
  const increase = set.carry?.increase ?? 0;
  return html`
    <div class="row is-apart focus-count">
      <h3>${complete && !place.all ? say('Oefening afgerond', 'Exercise completed') : say('Jouw sets', 'Your sets')}</h3>
      <span class="numbers" role="status">${doneRows(set)} / ${set.rows.length} ${say('afgerond', 'completed')}</span>
    </div>
    ${!place.all && dots(set, place)}
    ${increase > 0 && !complete && html`<p class="focus-raised">+ ${numberText(increase)} kg ${say('per set · jouw keuze van vorige keer', 'per set · your choice last time')}</p>`}
    ${place.all ? allCards(set) : card(set, place)}
    ${
      (!complete || place.all) &&
      html`<div class="row focus-more">
        ${many && !place.all && html`<button type="button" class="button is-plain is-small" data-all-sets aria-expanded="false">${TavoIcons.icon('list', { size: 18 })}${say('Alle sets bekijken', 'View all sets')}</button>`}
        <button type="button" class="button is-plain is-small" data-manual-rest>${TavoIcons.icon('timer', { size: 18 })}${say('Rust · 1 min', 'Rest · 1 min')}</button>
      </div>`
    }
    ${complete && !place.all && nextTime(set)}
    ${!complete && advice(set)}`;
}

/**
 * Drawn during a rest as well, unlike the sets, so the exercise and its help buttons stay within
 * reach.
 */
export const head = (set: ExerciseSet, place: Place): Markup => html`${bar(place)}${stage(set)}`;
