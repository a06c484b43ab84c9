/*
 * Draws the workout screen: a header with the clock and a route of progress, notices, the list of
 * exercises and the finishing buttons. A draw reads the logbook, the draft and the clock afresh
 * and puts all markup into the section at once. Only then does draw call the clock, the exercise
 * focus and the dialogs for finishing and swapping, so that they follow the draft just drawn. A
 * draft without exercises gets a card instead and skips most of these steps.
 */
import './overview.css';
import { day } from '../../ground/days';
import { shortDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { route, type Stop } from '../../kit/route';
import { say } from '../../language';
import { TrainingCore } from '../../logbook';
import type { ExerciseSet, StrengthDraft } from '../../logbook/types';
import { app } from '../../modules/app';
import type { Screen } from '../../modules/feature';
import { TavoExercisePresentation } from '../exercises/presentation';
import { shownTitle } from '../plan/shown-title';
import type { DayPlan } from '../preparation-core/plan';
import { onHoldCard, workoutNote } from '../safety/notices';
import { againstRunning } from '../sports/running-core';
import { askBeforeWorkout, lighterNote } from './check-in';
import { hasRun } from './clock-core';
import { currentClock, currentDraft } from './current';
import { completed, doneRows, isComplete, splitTitle, total } from './draft-core';
import { followFinish } from './finish';
import { drawFocus, isHeld, nextExercise, tickFocus } from './focus';
import { followSwap } from './swap';
import { symbols } from './symbols';
import { showClock } from './time';
import { aimOf, nameOf, titleOf } from './words';

const HEIGHT = 112;
/** The workout climbs, set by set. */
const slope = (at: number): number => 84 - 46 * at + 7 * Math.sin(at * 10 - 1);

/** The way of all sets, with a stop after each exercise and the person where they are. */
function way(draft: StrengthDraft): Markup {
  // Positions count sets, not exercises, and lie between 0.06 and 0.94 to leave a margin at both
  // ends. With exercises of 3, 4 and 3 sets the stops come at 0.324, 0.676 and 0.94. The division
  // needs at least one set; draw turns away a draft without exercises before it gets here.
  const all = total(draft);
  let before = 0;
  const stops = draft.sets.map((set): Stop => {
    before += set.rows.length;
    return { at: 0.06 + (0.88 * before) / all, state: isComplete(set) ? 'done' : 'ahead' };
  });
  const done = completed(draft);
  // Counts finished sets wherever they are, so exercises done out of order can leave a done stop
  // beyond this point: with only the last three of ten sets done this is 0.324, while the stop at
  // 0.94 is already done.
  const here = 0.06 + (0.88 * done) / all;
  return route(HEIGHT, slope, [...stops, { at: here, state: 'here' }], { walked: here });
}

/**
 * The week of the plan goes before the one kept in the draft. The toggle and the state line start
 * out empty, and draw calls showClock once they are in place.
 */
const hero = (draft: StrengthDraft, { week }: DayPlan): Markup => {
  const [title, subtitle] = splitTitle(shownTitle(TrainingCore.sessionTitle(draft)));
  return html`
    <header class="workout-head on-deep">
      <div class="workout-bar">
        <button type="button" class="button is-plain is-small" data-view="tasks">${TavoIcons.icon('chevron-left')}${say('Trainingen', 'Workouts')}</button>
        <span class="badge">Week ${week ?? draft.week}</span>
      </div>
      <h2>${title}</h2>
      ${subtitle && html`<p class="workout-sub">${subtitle}</p>`}
      <div class="workout-clock">
        <div>
          <p class="kicker">${say('Trainingstijd', 'Workout duration')}</p>
          <p class="workout-time numbers" data-workout-time role="timer">00:00</p>
          <p class="workout-state" data-workout-state></p>
        </div>
        <button type="button" class="workout-toggle" data-workout-clock data-workout-sun></button>
      </div>
      ${way(draft)}
    </header>`;
};

const picture = (id: string): Markup | undefined => {
  const image = TavoExercisePresentation.describe(id)?.image;
  return image
    ? html`<img src="${image}" alt="" width="1200" height="800" loading="lazy" decoding="async">`
    : undefined;
};

/**
 * The index is the place in draft.sets, and the open and swap buttons carry it, so the list must
 * keep the draft's order. If now matches no index, such as -1, no exercise is highlighted.
 */
function item(set: ExerciseSet, index: number, now: number): Markup {
  const held = isHeld(set);
  const complete = isComplete(set);
  const name = nameOf(set);
  // A function because the label has two places: within the text for a held exercise, after it for
  // the others.
  const state = () => {
    if (held)
      return html`<span class="item-held">${say('Tijdelijk overgeslagen', 'Temporarily skipped')}</span>`;
    if (complete)
      return html`<span class="item-state is-done">${TavoIcons.icon('check', { size: 18, stroke: 3, label: say('Afgerond', 'Completed') })}</span>`;
    return html`<span class="item-state numbers">${doneRows(set)} / ${set.rows.length}</span>`;
  };
  // Held wins over done, and done over being next. A held exercise can't be opened, but its swap
  // button stays usable so it can be replaced.
  const look = held ? 'is-held' : complete ? 'is-done' : index === now ? 'is-now on-deep' : '';
  return html`
    <li class="item ${look}">
      <button type="button" class="item-open" data-workout-open="${index}" ${held && html`disabled`}>
        <span class="item-picture">${picture(set.exercise)}<b class="numbers">${index + 1}</b></span>
        <span class="item-text"><strong>${titleOf(set)}</strong><small>${set.rows.length} × ${aimOf(set)}</small>${held && state()}</span>
        ${!held && state()}
      </button>
      <button type="button" class="icon-button" data-workout-swap="${index}" aria-label="${say(`${name} wisselen`, `Swap ${name}`)}" title="${say('Oefening wisselen', 'Swap exercise')}">${symbols.swap()}</button>
    </li>`;
}

/**
 * Skipping is left out of the advice when againstRunning holds for today.
 */
const warmUp = (): Markup => html`
  <details class="fold workout-warm" data-fold="warm-up">
    <summary><span class="row">${TavoIcons.icon('flame')}${say('5 min rustig opwarmen', '5 min easy warm-up')}</span></summary>
    <p>${
      againstRunning(app.logbook(), day())
        ? say(
            'Bijvoorbeeld 5 minuten wandelen of fietsen, daarna een lichte set van je eerste oefening.',
            'For example 5 minutes of walking or cycling, then one light set of your first exercise.',
          )
        : say(
            'Bijvoorbeeld 5 minuten wandelen, fietsen of touwtjespringen, daarna een lichte set van je eerste oefening.',
            'For example 5 minutes of walking, cycling or skipping, then one light set of your first exercise.',
          )
    }</p>
  </details>`;

/** Tells about a workout that was not begun today. */
function notice({ sets, date }: StrengthDraft): Markup | false {
  // An older plan is told before an older date, never both. A workout of today without legacy sets
  // gives false, which drops the whole notice below.
  const text = () => {
    if (sets.some(({ legacy }) => legacy))
      return say(
        'Je hebt nog een begonnen training uit je vorige schema.',
        'You still have a workout in progress from your previous plan.',
      );
    return (
      date !== day() &&
      say(
        `Deze training is begonnen op ${shortDay(date)}.`,
        `This workout was started on ${shortDay(date)}.`,
      )
    );
  };
  const told = text();
  return (
    told !== false &&
    html`<div class="notice workout-notice"><p>${told}</p><button type="button" class="button is-small" data-new-draft>${say('Nieuwe training', 'New workout')}</button></div>`
  );
}

function foot(draft: StrengthDraft): Markup {
  const done = completed(draft);
  // The check on done keeps 0 out of 0 from passing as finished. At most one button is primary:
  // the clock at 0 of 12 while it stands still, neither at 5 of 12 while it runs, and the finish
  // button at 12 of 12.
  const finishes = done > 0 && done === total(draft);
  const begins = !finishes && !currentClock().running;
  return html`
    <footer class="workout-foot">
      <button type="button" class="button ${begins && 'is-primary'}" data-workout-clock data-workout-act></button>
      ${done > 0 && html`<button type="button" class="button ${finishes && 'is-primary'}" id="save-session">${say('Training afronden', 'Finish workout')}</button>`}
    </footer>`;
}

function draw(section: HTMLElement): void {
  section.translate = false;
  const logbook = app.logbook();
  const letter = app.plan();
  const draft = currentDraft();
  // Without a draft to go by, the card uses the plan letter of the app. The focus is still drawn,
  // but the clock and the check-in are left alone.
  if (draft.sets.length === 0) {
    redraw(section, onHoldCard(TrainingCore.planFor(logbook, letter)));
    drawFocus();
    return;
  }
  // Takes the plan and date from the draft, because a workout begun on another day can still be
  // open.
  const plan = TrainingCore.planFor(logbook, draft.plan, draft.date);
  const note = workoutNote(plan, draft);
  const now = nextExercise(draft);
  // A finished set counts as begun even if the clock never ran.
  const begun = hasRun(currentClock()) || completed(draft) > 0;
  redraw(
    section,
    html`
      ${hero(draft, plan)}
      ${notice(draft)}
      ${lighterNote(draft)}
      ${note && html`<section class="notice is-warning workout-note">${TavoIcons.icon('shield')}<div><strong>${say('Let op', 'Please note')}</strong>${note}</div></section>`}
      ${!begun && warmUp()}
      <div class="row is-apart">
        <h2>${say('Je oefeningen', 'Your exercises')}</h2>
        <span class="workout-count numbers" id="set-count" role="status">${completed(draft)} / ${total(draft)} ${say('sets klaar', 'sets done')}</span>
      </div>
      <ol class="workout-items">${draft.sets.map((set, index) => item(set, index, now))}</ol>
      ${begun && warmUp()}
      <div class="workout-end">
        <p class="muted">${say('Je invoer wordt tussendoor bewaard.', 'Your entries are saved as you go.')}</p>
        ${begun && html`<button type="button" class="button is-plain is-small is-danger" data-workout-discard>${say('Training afbreken en invoer wissen', 'Abandon workout and clear entries')}</button>`}
      </div>
      ${foot(draft)}`,
  );
  // These come after redraw because they go by what now stands there. followSwap, for one, closes
  // its dialog when the exercise it was opened for is no longer at that place.
  drawFocus();
  followFinish();
  followSwap();
  showClock();
  tickFocus();
  askBeforeWorkout(draft);
}

/** A strength workout: its clock and its exercises. */
export const training: Screen = {
  title: 'Krachttraining',
  draw,
  scrollKey: () => `training-${app.plan()}`,
};
