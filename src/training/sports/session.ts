import { writeText } from '../../kit/dom';
import './session.css';
import {
  correctedMinutes,
  elapsed,
  formatDuration,
  minutesAtEnd,
  parseDuration,
} from '../../agenda/sessions/session-core/durations';
import { TavoSessions } from '../../agenda/sessions/sessions';
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { TavoMetricsCore } from '../../cloud/telemetry/metrics-core';
import { nativeShell } from '../../device/native';
import { day, validDate } from '../../ground/days';
import { TavoControls } from '../../kit/controls';
import { dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { fill, html, type Markup } from '../../kit/markup';
import { numberField, readNumber } from '../../kit/numbers';
import { say, TavoI18n } from '../../language';
import type { Activity, Run, SportTaskId } from '../../logbook/types';
import { accountId, app } from '../../modules/app';
import { type EffortChoice, effortChoice } from '../effort-choice';
import { TavoCheckIn } from '../safety/check-in';
import {
  asDraft,
  hasDistance,
  isIdle,
  lighterTarget,
  longest,
  MANAGEABLE,
  type SportForm,
  type SportSession,
  sportOf,
  stopForReview,
  timerText,
} from './clock-core';
import { dropSportClock, keepSportClocks, openClock, sportClock } from './clocks';
import { afterRun, beforeRun, beforeSport, tellKept } from './running-advice';

const { t } = TavoI18n;
const USUAL_MINUTES = 25;
const SHORTEST = 60;

const efforts: readonly EffortChoice[] = [
  ['Rustig', 'Rustig', 'Easy'],
  [MANAGEABLE, 'Goed te doen', 'Manageable'],
  ['Zwaar', 'Zwaar', 'Hard'],
];

/** The task on the screen. */
let task: SportTaskId = '';
/** Its clock as it is now; nothing once it was saved, abandoned, or belongs to somebody else. */
const current = (): SportSession | undefined => sportClock(task);

/** What the plan says of this session. */
function planned(): { minutes: number; open: boolean } {
  const [, sport = '', session] = task.split('_');
  const intake = app.logbook().coaching?.intake;
  return {
    minutes: intake?.sports?.[sport]?.[Number(session)] ?? USUAL_MINUTES,
    // The fixed plan builds its runs up over the year.
    open: intake ? intake.openTime?.includes(sport) === true : sport === 'running',
  };
}

const isLighter = ({ checkIn }: SportSession): boolean => checkIn?.choice === 'lighter';
const target = (clock: SportSession): number =>
  (isLighter(clock) && clock.checkIn?.targetMinutes) || planned().minutes;

const reviewPart = (): Markup => html`
  <section class="card is-tint stack sport-review" aria-labelledby="sport-review-title" hidden>
    <h3 id="sport-review-title" tabindex="-1">${say('Controleer je trainingstijd', 'Review your workout time')}</h3>
    <p>${say(
      'Klopt de duur hieronder? Tik dan op Activiteit bewaren. Vergeten te stoppen? Pas de duur aan of kies wanneer je werkelijk bent gestopt.',
      'Is the duration below right? Then tap Save activity. Forgot to stop? Adjust the duration or choose when you actually stopped.',
    )}</p>
    <fieldset class="sport-end" data-sport-end>
      <legend class="small">${say('Werkelijke eindtijd · optioneel', 'Actual end time · optional')}</legend>
      <div class="fields">
        <div class="field"><label for="sport-end-date">${say('Datum', 'Date')}</label><input type="date" id="sport-end-date" max="${day()}"></div>
        <div class="field"><label for="sport-end-time">${say('Tijd', 'Time')}</label><input type="time" id="sport-end-time"></div>
      </div>
    </fieldset>
    <button type="button" class="button" data-sport="keep">${say('Als concept bewaren', 'Keep as draft')}</button>
  </section>`;

/** The duration gets the whole keyboard: a phone's keypad for numbers has no colon. */
function formPart({ draft }: SportSession, sport: string, minutes: number): Markup {
  const optional = html`<span class="muted">${say('optioneel', 'optional')}</span>`;
  return html`
    <form id="sport-form" class="stack" novalidate>
      <div class="sport-form-head"><h3>${say('Je activiteit', 'Your activity')}</h3><span class="badge" data-sport-source></span></div>
      <div class="fields">
        <div class="field">
          <label for="sport-minutes">${say('Duur (min:sec)', 'Duration (min:sec)')}</label>
          <input type="text" id="sport-minutes" name="minutes" class="numbers" autocomplete="off" maxlength="8" required aria-description="${say('Minuten en seconden, bijvoorbeeld 27:05', 'Minutes and seconds, for example 27:05')}" placeholder="${say('Bijv.', 'E.g.')} ${minutes}:00" value="${draft.minutes}">
        </div>
        <div class="field">
          <label for="sport-date">${say('Datum', 'Date')}</label>
          <input type="date" id="sport-date" name="date" required max="${day()}" value="${draft.date}">
        </div>
      </div>
      ${
        hasDistance(sport) &&
        html`<div class="field">
          <label for="sport-distance">${say('Afstand (km)', 'Distance (km)')} ${optional}</label>
          ${numberField({ id: 'sport-distance', name: 'distance', least: 0.01, most: 100, more: html`placeholder="${say('Bijv.', 'E.g.')} ${sport === 'swimming' ? say('0,5', '0.5') : say('3,5', '3.5')}"` })}
        </div>`
      }
      ${effortChoice(efforts, draft.effort)}
      <details class="fold"${draft.notes && html` open`}>
        <summary><span>${say('Notitie toevoegen', 'Add note')} ${optional}</span></summary>
        <textarea name="notes" rows="3" maxlength="1000" aria-label="${say('Notities', 'Notes')}" placeholder="${say('Hoe ging het?', 'How did it go?')}">${draft.notes}</textarea>
      </details>
      <button type="button" class="button is-plain" data-sport="abandon" hidden>${say('Training afbreken en niet bewaren', 'Abandon workout without saving')}</button>
      <footer class="dialog-foot is-stacked">
        <p class="notice is-danger" role="alert" hidden></p>
        <button type="submit" class="button is-primary">${TavoIcons.icon('check')}${say('Activiteit bewaren', 'Save activity')}</button>
      </footer>
    </form>`;
}

/** What to mind in this sport. */
const remark = (sport: string, minutes: number): string =>
  sport === 'running' ? beforeRun(minutes) : beforeSport(sport);

function content(clock: SportSession): Markup {
  const { id, name, focus, benefit, needs, steps } = sportOf(task)!;
  const { open } = planned();
  const minutes = target(clock);
  const advice = remark(id, open ? 0 : minutes);
  return html`
    <div class="sport-bar on-deep">
      <button type="button" class="button is-plain" data-dialog-leave aria-label="${say('Sluiten', 'Close')}">${TavoIcons.icon('chevron-left')}${say('Overzicht', 'Overview')}</button>
      <span>${say('Activiteit', 'Activity')}</span>
      <span class="numbers" data-sport-top-time aria-hidden="true">00:00</span>
    </div>
    <header class="sport-head on-deep is-deep">
      <h2 id="sport-title" tabindex="-1">${t(name.split(' · ')[0])}</h2>
      <p class="sport-planned">${TavoIcons.icon(TavoIcons.sport(id))}<span>${
        open
          ? say('Vrije duur · bouw rustig op', 'No fixed duration · build up gently')
          : html`<b class="numbers">${minutes}</b> ${say('min gepland', 'min planned')}`
      } · ${t(focus)}</span></p>
      ${
        isLighter(clock) &&
        html`<p class="sport-lighter">${say('Vandaag een korter tijdsdoel.', 'A shorter target for today.')} <button type="button" class="button is-small" data-sport="restore">${say('Standaarddoel herstellen', 'Restore standard target')}</button></p>`
      }
      ${advice && html`<p class="sport-advice">${advice}</p>`}
      <section class="sport-timer" aria-label="${say('Optionele trainingstimer', 'Optional workout timer')}">
        <p class="small">${say('Trainingstijd', 'Workout time')} · ${say('Optioneel', 'Optional')}</p>
        <p class="sport-time numbers" role="timer" aria-live="off" aria-label="${say('Verstreken trainingstijd', 'Elapsed workout time')}"></p>
        <button type="button" class="button is-primary is-wide" data-sport="toggle"></button>
        <p class="small" role="status" data-sport-status></p>
        <button type="button" class="button is-small" data-sport="measured" hidden>${say('Gemeten tijd gebruiken', 'Use measured time')}</button>
      </section>
    </header>
    <div class="sport-body stack">
      ${reviewPart()}
      ${formPart(clock, id, minutes)}
      <details class="fold">
        <summary>${say('Uitvoering & tips', 'Technique & tips')}</summary>
        <div class="stack is-tight">
          <h4>${say('Waarom', 'Why')}</h4><p>${t(benefit)}</p>
          <h4>${say('Wat je nodig hebt', 'What you need')}</h4><p>${t(needs)}</p>
          <h4>${say('Zo doe je het', 'How to do it')}</h4><p>${t(steps)}</p>
        </div>
      </details>
    </div>`;
}

const dialog = dialogOf({
  id: 'sport-session',
  title: 'sport-title',
  translate: false,
  module: 'training',
  fullScreen: true,
  session: true,
  draw(element) {
    const clock = current();
    if (!clock) return;
    fill(element, content(clock));
    write(clock.draft);
    update();
  },
  made(element) {
    element.addEventListener('input', listen);
    element.addEventListener('change', listen);
    element.addEventListener('click', ({ target }) => {
      const button = target instanceof Element && target.closest<HTMLElement>('[data-sport]');
      if (button) void actions[button.dataset.sport!]?.();
    });
    element.addEventListener('submit', (event) => {
      event.preventDefault();
      event.stopPropagation();
      save();
    });
  },
  closed() {
    TavoCheckIn.cancel();
    TavoSessions.refresh();
    // Its card tells whether it was begun.
    if (app.view() === 'tasks') app.redraw();
  },
});

const part = <Found extends HTMLElement = HTMLElement>(selector: string): Found | null =>
  dialog.element.querySelector<Found>(selector);

const names = ['date', 'minutes', 'distance', 'notes'] as const;

/** Says what is wrong, where it is seen. */
function refuse(text: string): void {
  dialog.fail(text);
  part('[role="alert"]')?.scrollIntoView({ block: 'nearest' });
}

/** Puts the form of the clock in the fields, except where somebody types. */
function write(draft: SportForm): void {
  for (const name of names) {
    const field = part<HTMLInputElement>(`#sport-form [name="${name}"]`);
    if (field && field !== document.activeElement && field.value !== draft[name])
      field.value = draft[name];
  }
  const effort = part<HTMLInputElement>(`[name="effort"][value="${CSS.escape(draft.effort)}"]`);
  if (effort) effort.checked = true;
}

/** Changes the clock, keeps it on the device and shows it. */
function change(alter: (clock: SportSession) => void): void {
  const clock = current();
  if (!clock) return;
  alter(clock);
  clock.updatedAt = Date.now();
  keepSportClocks();
  update();
}

/** What is typed is kept at once, so that a closed page loses nothing. */
function listen({ target }: Event): void {
  if (!(target instanceof HTMLElement)) return;
  if (target.closest('[data-sport-end]')) {
    const [date, time] = [endField('date'), endField('time')];
    if (time.value && !date.value) date.value = day();
    if (time.value && date.value) endAt(new Date(`${date.value}T${time.value}`).getTime());
    return;
  }
  const form = target.closest<HTMLFormElement>('#sport-form');
  if (!form) return;
  const fields = new FormData(form);
  const text = (name: string) => String(fields.get(name) ?? '');
  change((clock) => {
    for (const name of names) clock.draft[name] = text(name);
    clock.draft.effort = text('effort') || clock.draft.effort;
    if ((target as HTMLInputElement).name === 'minutes') clock.source = 'manual';
  });
}

const endField = (kind: 'date' | 'time') => part<HTMLInputElement>(`#sport-end-${kind}`)!;
let ended = 0;

/** The training ended earlier than its clock was stopped. */
function endAt(end: number): void {
  const clock = current();
  if (!clock || end === ended) return;
  ended = end;
  try {
    const minutes = correctedMinutes(minutesAtEnd(clock, end), longest(sportOf(task)!.id));
    dialog.fail('');
    change(({ draft }) => {
      draft.minutes = formatDuration(minutes);
      draft.date = day(new Date(end));
      clock.source = 'manual';
      write(draft);
    });
  } catch {
    refuse(
      say(
        'Kies een eindtijd na je laatste start en niet in de toekomst, of vul de duur zelf in.',
        'Choose an end time after your last start and not in the future, or enter the duration yourself.',
      ),
    );
  }
}

function status({ running, source }: SportSession, seconds: number): string {
  if (running)
    return say(
      'Timer loopt door als je dit scherm sluit.',
      'The timer keeps running when you close this screen.',
    );
  if (seconds > 0 && seconds < SHORTEST)
    return say(
      'Korter dan 1 minuut. Ga verder of vul zelf je duur in.',
      'Less than 1 minute. Continue or enter your duration yourself.',
    );
  if (seconds > 0)
    return source === 'timer'
      ? say('Timer gestopt. Je duur staat hieronder.', 'Timer stopped. Your duration is below.')
      : say(
          'Timer gestopt. Je eigen duur blijft staan.',
          'Timer stopped. Your own duration stays.',
        );
  return say(
    'Gebruik de timer of vul hieronder je duur in.',
    'Use the timer or enter your duration below.',
  );
}

const tell = (selector: string, text: string): void => writeText(part(selector), text);

function show(selector: string, shown: boolean): void {
  const place = part(selector);
  if (place && place.hidden === shown) place.hidden = !shown;
}

function update(): void {
  const clock = current();
  if (!clock) return;
  const seconds = elapsed(clock);
  const { running, source, draft } = clock;
  for (const place of ['.sport-time', '[data-sport-top-time]']) tell(place, timerText(seconds));
  tell(
    '[data-sport="toggle"]',
    running
      ? say('Stop training', 'Stop workout')
      : seconds >= 1
        ? say('Verder trainen', 'Resume workout')
        : say('Start training', 'Start workout'),
  );
  dialog.element.classList.toggle('is-running', running);
  show('.sport-review', clock.review);
  const minutes = part<HTMLInputElement>('#sport-minutes');
  if (minutes && source === 'timer' && seconds >= SHORTEST) {
    draft.minutes = formatDuration(seconds / 60);
    if (minutes.value !== draft.minutes) minutes.value = draft.minutes;
  }
  tell('[data-sport-status]', status(clock, seconds));
  show('[data-sport="measured"]', source === 'manual' && seconds >= SHORTEST);
  show('[data-sport="abandon"]', !isIdle(clock));
  tell(
    '[data-sport-source]',
    source === 'timer'
      ? say('Via timer · aanpasbaar', 'Via timer · adjustable')
      : say('Zelf invullen', 'Enter yourself'),
  );
}

function revealReview(): void {
  part('.sport-review')?.scrollIntoView({ block: 'center' });
  part('#sport-review-title')?.focus({ preventScroll: true });
}

function stop(): void {
  ended = 0;
  change(stopForReview);
  revealReview();
  TavoSessions.refresh();
}

function toggle(): void {
  const clock = current();
  if (!clock) return;
  if (clock.running) {
    stop();
    return;
  }
  if (!TavoSessions.allowTraining('sport', clock.id)) return;
  if (clock.elapsed === 0) TavoMetrics.track('workout_started', { kind: 'sport' });
  change((now) => {
    Object.assign(now, { start: Date.now(), running: true, review: false });
    if (!now.draft.minutes) now.source = 'timer';
  });
  // The phone may refuse; the clock runs all the same.
  Promise.resolve(nativeShell()?.enableWorkout?.()).catch(() => {});
  TavoSessions.refresh();
}

function leaveFor(message: string, remark?: string): void {
  dialog.close();
  app.navigate('home');
  tellKept(message, remark);
}

/** Takes a change of the logbook, or shows why it can't be taken. */
function commit(alter: Parameters<typeof app.commit>[0]): boolean {
  try {
    const saved = app.commit(alter, { quiet: true });
    if (!saved) refuse(reopen());
    return saved;
  } catch (error) {
    refuse(t((error as Error).message));
    return false;
  }
}

const reopen = (): string =>
  say(
    'Open de activiteit opnieuw vanuit je eigen account.',
    'Open the activity again from your own account.',
  );

/** Keeps the time for later, on every device, and leaves room for another training. */
function keep(): void {
  const clock = current();
  if (!clock?.review) return;
  const minutes = parseDuration(clock.draft.minutes || '0');
  if (!(minutes >= 0 && minutes <= longest(sportOf(task)!.id))) {
    refuse(say('Controleer eerst je duur.', 'Review your duration first.'));
    return;
  }
  const kept: SportSession = {
    ...clock,
    elapsed: minutes * 60,
    source: 'manual',
    review: false,
    running: false,
    updatedAt: Date.now(),
  };
  // The clock is put away only once the logbook has it.
  const saved = commit((next) => {
    next.activityDrafts = { ...next.activityDrafts, [task]: asDraft(kept) };
  });
  if (!saved) return;
  Object.assign(clock, kept);
  keepSportClocks();
  dialog.close();
  app.redraw();
  app.notify(
    say(
      'Training als concept bewaard. Je kunt nu een andere starten.',
      'Workout saved as a draft. You can now start another.',
    ),
  );
}

async function abandon(): Promise<void> {
  const clock = current();
  const sure = await TavoControls.confirm(
    say(
      'Deze training afbreken? De timer en je invoer worden niet bewaard. Eerder bewaarde activiteiten blijven staan.',
      'Abandon this workout? The timer and your entries will not be saved. Previously saved activities stay.',
    ),
    say('Training afbreken', 'Abandon workout'),
  );
  if (!sure || !clock || !dialog.isOpen || current()?.id !== clock.id) return;
  if (app.logbook().activityDrafts?.[task] && !commit(dropKept(task))) return;
  dropSportClock(task);
  TavoMetrics.track('workout_abandoned', { kind: 'sport' });
  leaveFor(
    say('Training afgebroken. Er is niets bewaard.', 'Workout abandoned. Nothing was saved.'),
  );
}

const dropKept =
  (done: SportTaskId): Parameters<typeof app.commit>[0] =>
  (next) => {
    const { [done]: _, ...others } = next.activityDrafts ?? {};
    next.activityDrafts = others;
  };

/** The minutes that were typed, or the sentence that tells how. */
function readMinutes({ draft }: SportSession, sport: string): number {
  const minutes = Math.round(parseDuration(draft.minutes) * 100) / 100;
  if (minutes >= 1 && minutes <= longest(sport)) return minutes;
  throw new Error(
    say(
      'Vul je duur in als minuten:seconden, bijvoorbeeld 27:05.',
      'Enter your duration as minutes:seconds, for example 27:05.',
    ),
  );
}

function save(): void {
  const clock = current();
  if (!clock) {
    refuse(reopen());
    return;
  }
  // The time is looked at once before it counts.
  if (clock.running || (clock.elapsed > 0 && !clock.review)) {
    stop();
    return;
  }
  update();
  dialog.fail('');
  const form = part<HTMLFormElement>('#sport-form')!;
  if (!form.reportValidity()) return;
  const { id: sport } = sportOf(task)!;
  const { draft } = clock;
  let minutes: number;
  try {
    minutes = readMinutes(clock, sport);
    if (!validDate(draft.date) || draft.date > day())
      throw new Error(
        say('Controleer de datum: uiterlijk vandaag.', 'Check the date: no later than today.'),
      );
  } catch (error) {
    refuse((error as Error).message);
    return;
  }
  const { date, effort, notes } = draft;
  const distance = hasDistance(sport) ? (readNumber(draft.distance) ?? null) : null;
  const activity: Activity = {
    id: crypto.randomUUID(),
    task,
    sport,
    date,
    minutes,
    distance,
    effort,
    notes,
  };
  const run: Run = {
    id: `activity-${activity.id}`,
    date,
    minutes,
    notes,
    distanceKm: distance,
    symptoms: false,
  };
  const remark = sport === 'running' ? afterRun(run) : undefined;
  const saved = commit((next) => {
    next.activities = [...(next.activities ?? []), activity];
    if (sport === 'running') next.runs.push(run);
    if (next.activityDrafts) dropKept(task)(next);
  });
  if (!saved) return;
  dropSportClock(task);
  TavoMetrics.track('sport_logged', {
    sport,
    minutes_bucket: TavoMetricsCore.bucketMinutes(minutes),
  });
  leaveFor(say('Activiteit bewaard.', 'Activity saved.'), remark);
}

const actions: Record<string, () => unknown> = {
  toggle,
  keep,
  abandon,
  measured: () =>
    change((clock) => {
      clock.source = 'timer';
    }),
  restore() {
    change((clock) => {
      if (clock.checkIn) clock.checkIn = { ...clock.checkIn, choice: 'standard' };
    });
    dialog.draw();
  },
};

/** Asks how somebody feels before the first minute. */
function askBefore(): void {
  const account = accountId();
  const { id } = current()!;
  const { minutes, open } = planned();
  const lighter = lighterTarget(minutes);
  const alive = () => accountId() === account && dialog.isOpen && current()?.id === id;
  const started = () => !isIdle(current()!);
  TavoCheckIn.request({
    key: `${account}:sport:${id}`,
    kind: 'sport',
    alive,
    started,
    read: () => current()?.checkIn,
    write(record) {
      if (alive())
        change((clock) => {
          clock.checkIn = record;
        });
    },
    summary: open ? say('Vrije duur', 'No fixed duration') : `${minutes} → ${lighter} min`,
    canReduce: !open && minutes > 1,
    apply(choice, answers) {
      if (!alive() || started()) return false;
      change((clock) => {
        clock.checkIn = {
          choice,
          at: Date.now(),
          answers,
          ...(choice === 'lighter' && { targetMinutes: lighter }),
        };
      });
      dialog.draw();
      return true;
    },
  });
}

/** Opens a session; after a stop from elsewhere its duration is shown to be checked. */
export function open(next: SportTaskId, review: boolean): void {
  task = next;
  ended = 0;
  openClock(accountId()!, next);
  if (!dialog.open()) return;
  TavoSessions.refresh();
  if (review) revealReview();
  else askBefore();
}

export const close = (): void => dialog.close();

export function tick(): void {
  if (dialog.isOpen && current()?.running) update();
}

/** Another tab changed the clocks. */
export function follow(): void {
  if (!dialog.isOpen) return;
  const clock = current();
  if (clock) {
    write(clock.draft);
    update();
  } else dialog.close();
}
