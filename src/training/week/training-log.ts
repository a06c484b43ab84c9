/*
 * Shows the training log in a dialog, and adds and deletes what stands in it. Drawing reads the
 * logbook afresh: strength sessions in one column, runs with their form in the other, other
 * activities below. A session is drawn as a closed fold and filled by unfold once it opens.
 * Changes go through app.commit and are followed by a new drawing of the dialog, in that order. A
 * run that came from an activity has the id "activity-" plus that activity's id, and both delete
 * functions rely on this to remove the pair together.
 */
import './training-log.css';
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { TavoMetricsCore } from '../../cloud/telemetry/metrics-core';
import { clock } from '../../ground/clock';
import { addDays, byDate, type DayString, day, validDate } from '../../ground/days';
import { TavoControls } from '../../kit/controls';
import { shortDay } from '../../kit/dates';
import { closeButton, dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { fill, html, type Markup } from '../../kit/markup';
import { numberField, readNumber } from '../../kit/numbers';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { formatNumber } from '../../language/numbers';
import { TrainingCore } from '../../logbook';
import type { ExerciseSet, Logbook, Run, StrengthSession } from '../../logbook/types';
import { app } from '../../modules/app';
import { typedIn } from '../../modules/unsaved';
import { shownTitle } from '../plan/shown-title';
import { activityHistory } from '../sports/history';
import { recent } from '../sports/recent';
import { afterRun, tellKept } from '../sports/running-advice';
import { looseRuns } from '../sports/sport-tasks';
import { weekOf } from './week-items';

const { t } = TavoI18n;
/**
 * Function declarations are hoisted, so draw and unfold can be named here although they stand
 * further down.
 */
const dialog = dialogOf({
  id: 'training-log-dialog',
  title: 'training-log-title',
  module: 'training',
  draw,
  made(element) {
    // This event does not bubble.
    element.addEventListener(
      'toggle',
      ({ target }) => {
        // Closing a fold fires the same event, hence the look at open. The listener sits on the
        // dialog's element in the capture phase, so it also serves folds drawn later.
        if (target instanceof HTMLDetailsElement && target.open) unfold(target);
      },
      true,
    );
  },
});

/**
 * Each exercise in sets has its own rows, and a row is one set as the reader counts it. Two
 * exercises of 3 rows with one row undone give 5 here and 6 in allRows, shown as "5/6 sets".
 */
const doneRows = ({ sets }: StrengthSession): number =>
  sets.reduce((sum, { rows }) => sum + rows.filter(({ done }) => done).length, 0);
const allRows = ({ sets }: StrengthSession): number =>
  sets.reduce((sum, { rows }) => sum + rows.length, 0);

const number = (value: number): string => formatNumber(value);
/**
 * An empty field was never filled in and shows as a question mark; a real 0 stays 0.
 */
const filled = (value: number | ''): string => (value === '' ? '?' : number(value));

/**
 * Only rows marked done are listed, such as "20 kg × 8 reps · ? kg × 10 reps". With none done the
 * joined text is empty and "not done" takes over. A timed exercise keeps its seconds in the reps
 * field, so only the unit changes.
 */
function exerciseLine({ name, variant, timed, rows }: ExerciseSet): Markup {
  const unit = timed ? 'sec' : 'reps';
  const done = rows.filter((row) => row.done);
  const text =
    done.map(({ kg, reps }) => `${filled(kg)} kg × ${filled(reps)} ${unit}`).join(' · ') ||
    say('niet gedaan', 'not done');
  return html`<li><strong>${t(name)}</strong> <span class="muted">(${t(variant)})</span><br><span class="numbers">${text}</span></li>`;
}

/**
 * Draws only the summary. The div with class stack must stay truly empty, without even a space,
 * because unfold looks for it with :empty. The duration is in seconds: 1830 becomes 30.5 and shows
 * as 31 min; a missing or zero duration is left out.
 */
function sessionCard(session: StrengthSession): Markup {
  const { id, date, week, duration, symptoms } = session;
  const facts = [
    shortDay(date),
    `Week ${week}`,
    `${doneRows(session)}/${allRows(session)} sets`,
    ...(duration ? [`${Math.round(duration / 60)} min`] : []),
    ...(symptoms ? [say('klachten genoteerd', 'symptoms noted')] : []),
  ];
  return html`
    <details class="fold log-session" data-history-session="${id}" data-fold="${id}" tabindex="-1" translate="no">
      <summary>
        ${TavoIcons.tile('dumbbell', 'strength', { className: 'is-small', size: 18 })}
        <span class="list-text"><strong>${shownTitle(TrainingCore.sessionTitle(session))}</strong><small>${facts.join(' · ')}</small></span>
      </summary>
      <div class="stack"></div>
    </details>`;
}

const sessionDetails = ({ id, sets, notes }: StrengthSession): Markup => html`
  <ul class="log-exercises">${sets.map(exerciseLine)}</ul>
  ${notes && html`<p class="log-notes">${notes}</p>`}
  <button type="button" class="button is-danger is-small" data-delete-session="${id}">${say('Training verwijderen', 'Delete workout')}</button>`;

/** A log of years opens fast because a workout is only drawn once it is unfolded. */
function unfold(fold: Element): void {
  // A fold that was filled before has no empty stack, so opening it again, or calling this twice,
  // does nothing. An id that is no longer in the logbook leaves the fold empty.
  const place = fold.querySelector('.stack:empty');
  const id = fold.getAttribute('data-history-session');
  const session = app.logbook().sessions.find((one) => one.id === id);
  if (place && session) fill(place, sessionDetails(session));
}

function runRow({ id, date, minutes, distanceKm, notes, symptoms }: Run): Markup {
  const on = shortDay(date);
  const facts = [`${clock(minutes)} min`];
  // A run without a distance has no pace, and this test also keeps the division from being by null
  // or zero. For 30 minutes over 5 km the pace is clock(6), in minutes per kilometre.
  if (distanceKm) {
    facts.push(`${number(distanceKm)} km`, `${clock(minutes / distanceKm)} min/km`);
  }
  // Empty notes and absent symptoms drop out in the filter, so no loose dot is left and the line
  // disappears if both are missing.
  const remarks = [notes, symptoms && say('Klachten genoteerd', 'Symptoms noted')];
  const below = remarks.filter(Boolean).join(' · ');
  return html`
    <li class="list-row" data-history-run="${id}" tabindex="-1" translate="no">
      ${TavoIcons.tile('run', 'cardio', { className: 'is-small', size: 18 })}
      <span class="list-text"><strong>${on}</strong><small class="numbers">${facts.join(' · ')}</small>${below && html`<small class="log-notes">${below}</small>`}</span>
      <button type="button" class="icon-button" data-delete-run="${id}" aria-label="${say('Verwijderen', 'Delete')} · ${on}">${TavoIcons.icon('close')}</button>
    </li>`;
}

/**
 * Today, or the day on which somebody began to fill in the form that stands there. A day of their own
 * choice stays by itself, and is gone once the run is saved.
 */
function dayOf(id: string): DayString {
  // Looks at the form as it stands in the document before the new drawing. On the first drawing
  // there is none, and today is used.
  const date = document.querySelector<HTMLInputElement>(`#${id}-date`);
  const isBegun =
    date?.form &&
    Object.entries(typedIn(date.form)).some(([name, text]) => name !== 'date' && text);
  // The default is the date the form was last drawn with, not the one picked since. With minutes
  // typed at 23:50 and a redraw at 00:10, the form keeps the day before. A changed date alone
  // doesn't count as begun.
  return isBegun ? date.defaultValue : day();
}

/** The fields of a run; the help belongs to the distance. */
export function runFields(
  id: string,
  help: Markup,
  minutesLabel: string,
  notesLabel: string,
): Markup {
  // The id only keeps labels and help texts of several forms apart. The names date, minutes,
  // distance, notes and symptoms are the same in each form, and saveRun reads by them, so change
  // them in both places. Limits set here are checked again there.
  return html`
    <div class="fields">
      <div class="field"><label for="${id}-date">${say('Datum', 'Date')}</label><input type="date" id="${id}-date" name="date" required max="${day()}" value="${dayOf(id)}"></div>
      <div class="field"><label for="${id}-minutes">${minutesLabel}</label>${numberField({ id: `${id}-minutes`, name: 'minutes', least: 1, most: 300, more: html`required` })}</div>
    </div>
    <div class="field">
      <label for="${id}-distance">${say('Afstand (km, optioneel)', 'Distance (km, optional)')}</label>
      ${numberField({ id: `${id}-distance`, name: 'distance', least: 0.01, most: 100, more: html`placeholder="${say('Bijvoorbeeld 3,5', 'For example 3.5')}" aria-describedby="${id}-help"` })}
      <p class="small" id="${id}-help">${help}</p>
    </div>
    <div class="field"><label for="${id}-notes">${notesLabel}</label><textarea id="${id}-notes" name="notes" maxlength="2000"></textarea></div>
    <label class="check"><input type="checkbox" name="symptoms">${say('Klachten tijdens of na het lopen', 'Symptoms during or after the run')}</label>`;
}

function sessionsColumn(): Markup {
  // Copied first, because sort works in place and would reorder the logbook itself. Days compare
  // correctly as text, and createdAt puts the later of two workouts on one day on top.
  const sessions = [...app.logbook().sessions].sort(
    (one, other) => other.date.localeCompare(one.date) || other.createdAt - one.createdAt,
  );
  const count = sessions.length;
  // Counts over all sessions, not just the ones that recent chooses to show.
  const sets = sessions.reduce((sum, session) => sum + doneRows(session), 0);
  return html`
    <section class="stack" aria-labelledby="log-sessions">
      <div translate="no">
        <h3 id="log-sessions">${count === 0 ? say('Krachttrainingen', 'Strength workouts') : count === 1 ? say('1 krachttraining', '1 strength workout') : say(`${count} krachttrainingen`, `${count} strength workouts`)}</h3>
        ${count > 0 && html`<p class="muted">${sets === 1 ? say('1 set gedaan', '1 set done') : say(`${number(sets)} sets gedaan`, `${number(sets)} sets done`)}</p>`}
      </div>
      ${
        count > 0
          ? recent('log-sessions', sessions, (some) => html`<div>${some.map(sessionCard)}</div>`)
          : html`<div class="empty">${TavoIcons.tile('dumbbell', 'strength', { className: 'is-large', size: 28 })}<p>${say('Nog geen trainingen opgeslagen. Je eerste training is een goed begin.', 'No workouts saved yet. Your first one is a good start.')}</p></div>`
      }
    </section>`;
}

function runsColumn(): Markup {
  // A copy again, newest day first. Sorting is stable, so runs of the same day stay in the order
  // in which they are stored.
  const runs = [...app.logbook().runs].sort((one, other) => other.date.localeCompare(one.date));
  return html`
    <section class="stack" aria-labelledby="log-runs">
      <div>
        <h3 id="log-runs">${say('Je loopmomenten', 'Your runs')}</h3>
        <p class="muted">${say('Noteer de totale duur, inclusief wandelpauzes, en hoe het ging.', 'Note the total time, walking breaks included, and how it went.')}</p>
      </div>
      <form class="stack" id="run-form">
        ${runFields(
          'run',
          html`${say('Afstand en totale tijd gaan over hetzelfde loopmoment, wandelpauzes meegerekend. Je snelheid en tempo worden voor je berekend.', 'Distance and total time belong to the same run, walking breaks included. Your speed and pace are worked out for you.')}`,
          say('Minuten', 'Minutes'),
          say('Notities', 'Notes'),
        )}
        <button type="submit" class="button is-primary is-wide">${say('Loopmoment opslaan', 'Save run')}</button>
      </form>
      ${runs.length > 0 && recent('log-runs', runs, (some) => html`<ul class="list">${some.map(runRow)}</ul>`)}
    </section>`;
}

/**
 * Used for opening as well as after each change, so it must take everything from the present
 * logbook and remember nothing itself.
 */
function draw(element: HTMLElement): void {
  redraw(
    element,
    html`
      <header class="dialog-head">
        <h2 id="training-log-title" tabindex="-1">${say('Trainingslogboek', 'Training log')}</h2>
        ${closeButton()}
      </header>
      <div class="log-columns">${sessionsColumn()}${runsColumn()}</div>
      ${activityHistory()}`,
  );
}

/** Where the log tells of a task of this week. */
function entryOf(task: string): string | undefined {
  // Returns a selector for the row or fold, or undefined if nothing was logged between this Monday
  // and Sunday, both included. It relies on the data-history attributes that the rows are drawn
  // with.
  const { monday } = weekOf(app.logbook());
  const sunday = addDays(monday, 6);
  const isNow = ({ date }: { date: DayString }) => date >= monday && date <= sunday;
  // A plan letter can be trained more than once in a week; the newest workout is taken. The filter
  // has already made a new array, so sorting leaves the logbook alone.
  if (/^[A-F]$/.test(task)) {
    const [newest] = app
      .logbook()
      .sessions.filter((session) => session.plan === task && isNow(session))
      .sort((one, other) => other.date.localeCompare(one.date) || other.createdAt - one.createdAt);
    return newest && `[data-history-session="${newest.id}"]`;
  }
  if (task.startsWith('sport_')) {
    // A logbook may have no activities yet. If none fits the task, a run that looseRuns assigns to
    // it is tried instead.
    const [newest] = (app.logbook().activities ?? [])
      .filter((activity) => activity.task === task && isNow(activity))
      .sort((one, other) => other.date.localeCompare(one.date));
    if (newest) return `[data-history-activity="${newest.id}"]`;
    const run = looseRuns(app.logbook(), monday).get(task);
    return run && `[data-history-run="${run.id}"]`;
  }
  // The remaining tasks are told apart by position: in the order of byDate the first run of the
  // week belongs to the weekly task and the second to "extra". With a single run "extra" finds
  // nothing.
  const runs = app.logbook().runs.filter(isNow).sort(byDate);
  const run = runs[task === 'extra' ? 1 : 0];
  return run && `[data-history-run="${run.id}"]`;
}

/** Opens the log at its top, or at what was done for a task of this week. */
export function openTrainingLog(task?: string): void {
  // The log must be open, and thus drawn, before entries can be looked up in it.
  if (!dialog.open()) return;
  const { element } = dialog;
  // Takes away the mark of an earlier visit, also when the log now opens without a task.
  for (const old of element.querySelectorAll('.history-selected'))
    old.classList.remove('history-selected');
  const selector = task && entryOf(task);
  const entry = selector && element.querySelector<HTMLElement>(selector);
  if (!entry) return;
  if (entry instanceof HTMLDetailsElement) {
    // Filled here and not left to the toggle event, which comes only after this function has
    // finished; scrolling would then centre a fold that still has to grow. The later event finds
    // nothing left to fill.
    unfold(entry);
    entry.open = true;
  }
  // The entry may lie inside a closed fold of earlier items. That one has to open first, because
  // hidden content can't take focus or be scrolled to.
  const earlier = entry.closest<HTMLDetailsElement>('.log-earlier');
  if (earlier) earlier.open = true;
  entry.classList.add('history-selected');
  // Focus without scrolling leaves the position to the next line, which centres the entry. The
  // tabindex of -1 on rows and folds is what lets them take focus from code.
  entry.focus({ preventScroll: true });
  entry.scrollIntoView({ block: 'center', behavior: 'instant' });
}

/**
 * Commit comes before the drawing, or the dialog would still show the old logbook.
 */
function change(alter: (next: Logbook) => void): void {
  app.commit(alter);
  dialog.draw();
}

/**
 * Nothing is touched until the question is answered with yes.
 */
export async function deleteSession(id: string): Promise<void> {
  if (
    !(await TavoControls.confirm(
      say('Deze opgeslagen training verwijderen?', 'Delete this saved workout?'),
      say('Training verwijderen', 'Delete workout'),
    ))
  )
    return;
  change((next) => {
    next.sessions = next.sessions.filter((session) => session.id !== id);
  });
}

/** A run may have come from a sport session, which then goes with it. */
export async function deleteRun(id: string): Promise<void> {
  if (
    !(await TavoControls.confirm(
      say('Dit loopmoment verwijderen?', 'Delete this run?'),
      say('Loopmoment verwijderen', 'Delete run'),
    ))
  )
    return;
  change((next) => {
    next.runs = next.runs.filter((run) => run.id !== id);
    // A run typed in by hand has a random id without the prefix and matches no activity. The &&=
    // leaves a logbook without activities as it is, where a plain call would fail.
    next.activities &&= next.activities.filter((activity) => `activity-${activity.id}` !== id);
  });
}

/** A run stands in the running log too, and leaves it with its activity. */
export async function deleteActivity(id: string): Promise<void> {
  const sure = await TavoControls.confirm(
    say('Dit sportmoment verwijderen?', 'Delete this workout?'),
    say('Verwijder', 'Delete'),
  );
  if (!sure) return;
  // The mirror of deleteRun: the activity goes by its own id and its run by the prefixed one. Both
  // happen in one commit, so neither is left behind alone.
  change((next) => {
    next.activities &&= next.activities.filter((activity) => activity.id !== id);
    next.runs = next.runs.filter((run) => run.id !== `activity-${id}`);
  });
}

/** Keeps the run in a form of the log or of the running page. */
export function saveRun(form: HTMLFormElement): void {
  // All checks come before the first change, so a thrown error leaves both the logbook and the
  // typed form as they were.
  const entered = new FormData(form);
  const date = String(entered.get('date'));
  // A missing number becomes 0 and then fails the range below. That range is written as a negation
  // so that NaN is refused too; 1 and 300 themselves are accepted.
  const minutes = readNumber(entered.get('minutes')) ?? 0;
  if (!validDate(date) || date > day() || !(minutes >= 1 && minutes <= 300))
    throw new Error('Controleer datum en duur.');
  // No distance is kept as null and is fine, but an entered 0 is not the same: it stays 0 and is
  // refused, as is anything above 100.
  const distanceKm = readNumber(entered.get('distance')) ?? null;
  if (distanceKm !== null && !(distanceKm > 0 && distanceKm <= 100))
    throw new Error('Controleer de afstand.');
  const run: Run = {
    id: crypto.randomUUID(),
    date,
    minutes,
    notes: String(entered.get('notes')),
    symptoms: entered.has('symptoms'),
    distanceKm,
  };
  // Asked before the commit, while the logbook doesn't hold this run yet; moving it down would let
  // the run be compared with itself.
  const remark = afterRun(run);
  app.commit((next) => void next.runs.push(run));
  // First, or the log would take the typed run over into its new form.
  form.reset();
  dialog.draw();
  TavoMetrics.track('sport_logged', {
    sport: 'running',
    minutes_bucket: TavoMetricsCore.bucketMinutes(minutes),
  });
  // Only the form of the running page leads back to the week; after saving in the log, the reader
  // stays there.
  if (form.id === 'run-session-form') app.navigate('home');
  tellKept(
    say('Loopmoment opgeslagen en verwerkt in je weeklijst.', 'Run saved and added to your week.'),
    remark,
  );
}
