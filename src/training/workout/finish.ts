/*
 * Asks how a workout went, then adds it to the past sessions or keeps it as a draft. openFinish
 * notes the draft's id in finishing, and remember, submit and followFinish compare it with the
 * current draft, so that an ending does not land in another workout. Effort, symptoms and notes go
 * into the draft while they are filled in; duration and date wait in typed until the form is
 * submitted. From there submit checks the fields and hands them to saveSession or keepAsDraft,
 * which finish through leave once the workout is stored.
 */
import './finish.css';
import { parseDuration } from '../../agenda/sessions/session-core/durations';
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { TavoMetricsCore } from '../../cloud/telemetry/metrics-core';
import { isWhole } from '../../ground/checks';
import { clock as clockText } from '../../ground/clock';
import { type DayString, day, validDate } from '../../ground/days';
import { TavoControls } from '../../kit/controls';
import { closeButton, dialogOf } from '../../kit/dialog';
import { html, type Markup } from '../../kit/markup';
import { numberText } from '../../kit/numbers';
import { redraw } from '../../kit/redraw';
import { route } from '../../kit/route';
import { say, TavoI18n } from '../../language';
import type { Effort, StrengthDraft, StrengthSession } from '../../logbook/types';
import { accountId, app, type Going } from '../../modules/app';
import { unsaved } from '../../modules/unsaved';
import { type EffortChoice, effortChoice } from '../effort-choice';
import { seconds } from './clock-core';
import { changeClock, dropClock } from './clocks';
import { changeDraft, currentClock, currentDraft, forgetShown } from './current';
import { completed, total } from './draft-core';
import { closeFocus } from './focus';

/** What is told at the end of a workout; the duration in seconds. */
interface Ending {
  date: DayString;
  effort: Effort;
  symptoms: boolean;
  notes: string;
  duration: number;
}

/**
 * In seconds: the 600 minutes that the message in read names, so the two must change together.
 */
const LONGEST = 36_000;
const efforts: readonly EffortChoice<Effort>[] = [
  ['licht', 'Makkelijk', 'Easy'],
  ['goed', 'Goed te doen', 'Manageable'],
  ['zwaar', 'Zwaar', 'Hard'],
];

const HEIGHT = 190;
const SUMMIT = 0.66;
/**
 * Heights count downwards, so the 70 at the summit is the highest point; far from it the line
 * nears 180, still within HEIGHT. The left slope is a little steeper than the right. At the left
 * edge, 0, the result is about 177.5.
 */
const summit = (at: number): number =>
  70 + 110 * (1 - Math.exp(-(((at - SUMMIT) / (at < SUMMIT ? 0.34 : 0.42)) ** 2)));

/** The summit, or as far up as the workout came. */
function view(share: number): Markup {
  // The walk begins a little way in, even with nothing done: a share of 0 gives 0.08, a half 0.37
  // and a full workout 0.66, the summit itself.
  const at = SUMMIT * (0.12 + 0.88 * share);
  // The pole is 56 long, so lifting the flag by 56 puts its foot on the line.
  const flag = html`<svg x="${(at * 100).toFixed(1)}%" y="${(summit(at) - 56).toFixed(1)}" width="44" height="58" overflow="visible"><path class="flag-cloth" d="M0 2c10-5 18 5 30 0v22c-12 5-20-5-30 0Z"/><path class="flag-pole" d="M0 0v56"/></svg>`;
  // Eleven rays, 18 degrees apart, form a half circle above the sun; the sine is negated because y
  // grows downwards. They start at radius 54 and end at 72 and 62 in turn.
  const rays = Array.from({ length: 11 }, (_, index) => {
    const angle = (Math.PI * index) / 10;
    const [x, y] = [Math.cos(angle), -Math.sin(angle)];
    const far = index % 2 ? 62 : 72;
    return `M${(x * 54).toFixed(1)} ${(y * 54).toFixed(1)}L${(x * far).toFixed(1)} ${(y * far).toFixed(1)}`;
  }).join('');
  const sky = html`${
    share === 1 &&
    html`<svg class="sunrise" x="${SUMMIT * 100}%" y="74" overflow="visible"><circle class="sky-glow" r="46"/><circle class="sky-sun" r="34"/><path class="sky-rays" d="${rays}"/></svg>`
  }${flag}`;
  return route(HEIGHT, summit, [], { sky, walked: at });
}

/** What a part of a minute comes to on a clock: 1,32 is 1:19. Whole minutes say enough themselves. */
function onClock(duration: string): string {
  // A text with a colon already reads like a clock and gets no translation. NaN fails the
  // comparison below and shows nothing either.
  const minutes = duration.includes(':') ? 0 : parseDuration(duration);
  return minutes > 0 && !Number.isInteger(minutes) ? `= ${clockText(minutes)}` : '';
}

/** How long it took and when it was, where that was typed: the rest of the form is part of the workout. */
type Typed = Partial<Record<'duration' | 'date', string>>;
const kept = unsaved<Typed>('finish');
let typed: Typed = {};

/** What was typed counts until the workout goes on. */
const about = (): unknown => [currentDraft().id, currentClock().touched];

function form(draft: StrengthDraft): Markup {
  const clock = currentClock();
  const done = completed(draft);
  // Without a done set there is no session to make, so the main button keeps the draft. The submit
  // listener makes the same choice, and the label has to agree with it.
  const keeps = done === 0;
  // Hundredths of a minute are fine enough to get the same second back: 79 seconds shows as 1.32,
  // and read rounds 1.32 × 60 = 79.2 to 79.
  const minutes = Math.round((seconds(clock) / 60) * 100) / 100;
  // What was typed goes before the clock and the draft's date. A field that was emptied stays
  // empty, since the defaults replace just undefined.
  const { duration = numberText(minutes), date = draft.date } = typed;
  const keep = say('Als concept bewaren', 'Keep as draft');
  return html`
    <header class="finish-head on-deep">
      <div class="dialog-head">
        <h2 id="finish-workout-title" tabindex="-1">${say('Training afronden', 'Finish workout')}</h2>
        ${closeButton()}
      </div>
      <p class="finish-count"><strong class="numbers">${done} / ${total(draft)}</strong> ${say('sets gedaan', 'sets completed')}</p>
      ${view(done / total(draft))}
    </header>
    <form id="finish-workout" novalidate>
      ${effortChoice(efforts, draft.effort)}
      <div class="fields">
        <div class="field">
          <label for="finish-duration">${say('Duur (minuten)', 'Duration (minutes)')}</label>
          <span class="with-unit"><input id="finish-duration" name="duration" type="text" inputmode="decimal" autocomplete="off" required value="${duration}"><span class="numbers" data-finish-time>${onClock(duration)}</span></span>
        </div>
        <div class="field">
          <label for="finish-date">${say('Datum', 'Date')}</label>
          <input id="finish-date" name="date" type="date" required max="${day()}" value="${date}">
        </div>
      </div>
      <p class="small muted">${say(
        'Vergeten te stoppen? Pas de duur aan voordat je opslaat.',
        'Forgot to stop? Adjust the duration before saving.',
      )}</p>
      <label class="check"><input type="checkbox" name="symptoms" ${draft.symptoms && html`checked`}><span>${say('Pijn of druk gemerkt', 'Pain or pressure noticed')}</span></label>
      <div class="field">
        <label for="finish-notes">${say('Notities', 'Notes')}</label>
        <textarea id="finish-notes" name="notes" rows="3" maxlength="2000" placeholder="${say('Hoe ging het?', 'How did it go?')}">${draft.notes}</textarea>
      </div>
      <footer class="dialog-foot">
        <p class="notice is-danger" role="alert" hidden></p>
        ${
          clock.review && !keeps
            ? html`<button type="button" class="button" data-keep-draft>${keep}</button>`
            : html`<button type="button" class="button" data-dialog-leave>${say('Annuleren', 'Cancel')}</button>`
        }
        <button type="submit" class="button is-primary">${keeps ? keep : say('Training afronden', 'Finish workout')}</button>
      </footer>
    </form>`;
}

/** The workout that is being finished. */
let finishing = '';

const dialog = dialogOf({
  id: 'finish-workout-dialog',
  title: 'finish-workout-title',
  translate: false,
  module: 'training',
  draw: (element) => redraw(element, form(currentDraft())),
  made(element) {
    // This button is no submit button, so its click is caught here. It keeps the draft even when
    // sets are done.
    element.addEventListener('click', ({ target }) => {
      if (target instanceof Element && target.closest('[data-keep-draft]')) submit(keepAsDraft);
    });
    element.addEventListener('input', remember);
    element.addEventListener('submit', (event) => {
      event.preventDefault();
      event.stopPropagation();
      submit(completed(currentDraft()) > 0 ? saveSession : keepAsDraft);
    });
  },
  // Once this is cleared, a late event no longer takes the current draft for the one being
  // finished.
  closed() {
    finishing = '';
  },
});

/** What is told stays in the workout, whatever happens to the page before it is saved. */
function remember({ target }: Event): void {
  const fields = new FormData(dialog.element.querySelector('form')!);
  dialog.element.querySelector('[data-finish-time]')!.textContent = onClock(
    String(fields.get('duration')),
  );
  // The form may still be open over a workout that has changed; its fields must not be written
  // into the new one.
  if (currentDraft().id !== finishing) return;
  const { name, value } = target as HTMLInputElement;
  // These two leave before changeDraft, so the draft keeps its own date until the ending is
  // stored.
  if (name === 'duration' || name === 'date') {
    typed[name] = value;
    kept.keep(typed);
    return;
  }
  // All three are read from the form again, whichever field changed.
  changeDraft((draft) => {
    draft.effort = String(fields.get('effort')) as Effort;
    draft.symptoms = fields.has('symptoms');
    draft.notes = String(fields.get('notes'));
  });
}

/** What stands in the form, or the sentence that tells what to mend. */
function read(element: HTMLFormElement): Ending {
  const fields = new FormData(element);
  const text = (name: string) => String(fields.get(name) ?? '');
  // Minutes become whole seconds: 1.5 gives 90, and 600 gives exactly LONGEST, which is still
  // allowed.
  const duration = Math.round(parseDuration(text('duration')) * 60);
  if (!isWhole(duration, 0, LONGEST))
    throw new Error(
      say(
        'Controleer je trainingsduur: 0 tot 600 minuten.',
        'Check your workout duration: 0 to 600 minutes.',
      ),
    );
  const date = text('date');
  // The form has novalidate, so its required and max stop nothing and the check is made here.
  // Dates written as year, month, day can be compared as text.
  if (!validDate(date) || date > day())
    throw new Error(
      say('Controleer de datum: uiterlijk vandaag.', 'Check the date: no later than today.'),
    );
  return {
    date,
    effort: text('effort') as Effort,
    symptoms: fields.has('symptoms'),
    notes: text('notes'),
    duration,
  };
}

function submit(save: (ending: Ending) => unknown): void {
  // Another workout may have taken its place since the dialog opened; the form then closes without
  // storing anything.
  if (currentDraft().id !== finishing) {
    dialog.close();
    return;
  }
  const explain = (error: unknown) => TavoI18n.t((error as Error).message);
  try {
    // Fields that are switched off, as they are while it saves, tell nothing.
    const ending = read(dialog.element.querySelector('form')!);
    // An error in save becomes a rejected promise that the catch below would miss, so during is
    // given explain as well.
    void dialog.during(async () => save(ending), explain);
  } catch (error) {
    dialog.fail(explain(error));
  }
}

/** Asks, and answers whether the same workout still stands there. */
async function agrees(question: string): Promise<boolean> {
  // Both are noted before the question, because the account or the workout may change while it
  // stands open. A yes then no longer counts.
  const { id } = currentDraft();
  const account = accountId();
  return (
    (await TavoControls.confirm(question)) && accountId() === account && currentDraft().id === id
  );
}

/** Turns the workout into one of the past; false when that was not wanted after all. */
async function saveSession(ending: Ending): Promise<void> {
  const draft = currentDraft();
  const { id, plan } = draft;
  // Empty fields matter in ticked rows alone; a set that was skipped raises no question.
  const incomplete = draft.sets.some(({ rows }) =>
    rows.some(({ done, kg, reps }) => done && (kg === '' || reps === '')),
  );
  if (
    incomplete &&
    !(await agrees(
      say(
        'Er ontbreken gewichten of herhalingen bij afgevinkte sets. Toch opslaan? Ze tellen niet mee voor een verhogingsadvies.',
        'Some completed sets have no weight or reps. Save anyway? They will not count towards advice to go heavier.',
      ),
    ))
  )
    return;
  // Compared with the date in the form, not that of the draft, as the session is stored under the
  // former.
  const isTwice = app
    .logbook()
    .sessions.some((session) => session.plan === plan && session.date === ending.date);
  if (
    isTwice &&
    !(await agrees(
      say(
        'Deze training staat al op deze dag. Nog een aparte training opslaan?',
        'This workout is already logged on this day. Save another separate workout?',
      ),
    ))
  )
    return;

  // The whole logbook is checked first: what can't be saved stays a draft.
  const saved = app.commit(
    (next) => {
      // The draft is taken from the logbook being changed, not from the one read before the
      // questions. If another stands there by now, nothing is moved.
      const { [plan]: stored, ...others } = next.drafts;
      if (stored?.id !== id) return;
      const session: StrengthSession = {
        ...stored,
        ...ending,
        createdAt: Date.now(),
        dumbbellEach: true,
      };
      // Adding the session and removing the draft happen in one commit, so that the workout is not
      // left in both places or in neither.
      next.sessions.push(session);
      next.drafts = others;
    },
    { always: 'while a backup opens', quiet: true },
  );
  // Clock and draft are let go after the commit has succeeded; before that, a refusal would cost
  // the measured time.
  if (!saved) return;
  dropClock(id);
  forgetShown();
  TavoMetrics.track('workout_finished', {
    kind: 'strength',
    sets_bucket: TavoMetricsCore.bucketCount(completed(draft)),
    minutes_bucket: TavoMetricsCore.bucketMinutes(ending.duration / 60),
  });
  // There the day has its tick, and the next training stands ready.
  leave(say('Training bewaard; synchronisatie volgt.', 'Workout saved; sync will follow.'), {
    focus: 'home-week',
  });
}

/** Keeps the workout to go on with it later. */
function keepAsDraft({ duration, ...told }: Ending): void {
  // The duration goes in as pausedSeconds. Anything above 0 there makes isStarted true, so
  // draftFor still returns this draft on a later day.
  changeDraft((draft) => {
    Object.assign(draft, told, { pausedSeconds: duration });
  });
  // The clock stands still at the typed duration, not at what it had measured: after 40 minutes
  // were typed, it goes on from 2400 seconds. With review off, openFinish again needs a done set.
  changeClock(currentDraft(), (clock) => {
    Object.assign(clock, {
      elapsed: duration,
      start: 0,
      running: false,
      rest: 0,
      review: false,
      sessionActive: false,
    });
  });
  leave(say('Training als concept bewaard.', 'Workout saved as a draft.'));
}

function leave(message: string, going?: Going): void {
  // What was typed is forgotten here, once the ending is stored, and not in closed, which also
  // runs when the dialog is merely shut.
  kept.end();
  dialog.close();
  app.navigate('home', going);
  app.notify(message);
}

/** Asks how the workout was, once something was done in it or its clock was stopped from elsewhere. */
export function openFinish(): void {
  const draft = currentDraft();
  if (app.view() !== 'training' || (completed(draft) === 0 && !currentClock().review)) return;
  closeFocus();
  finishing = draft.id;
  // Must come before the dialog opens, as form takes the duration and date from typed.
  typed = kept.begin(about()) ?? {};
  // A dialog that did not open finishes nothing, so the id is taken back.
  if (!dialog.open()) finishing = '';
}

/** The screen behind it shows another workout by now. */
export function followFinish(): void {
  if (dialog.isOpen && currentDraft().id !== finishing) dialog.close();
}

export const closeFinish = (): void => dialog.close();
