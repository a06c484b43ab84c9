/*
 * Draws the dialog in which a dish is cooked step by step, and handles its timers, alerts and
 * ending. The running dish lives in TavoSessions; now() joins it with its recipe, and draw()
 * builds the head, body and foot from that. A press goes through the table of data attributes to a
 * function that changes the session first and draws again after. start() makes a session, or lets
 * the guard dialog ask first when another dish is running, then opens the dialog and only then
 * asks the phone about ringing. Work that waits on something compares the account afterwards, and
 * sometimes the session too, since either may have changed meanwhile.
 */
import './cooking-mode.css';
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { TavoMetricsCore } from '../../cloud/telemetry/metrics-core';
import { nativeShell } from '../../device/native';
import { ask } from '../../kit/controls/confirm';
import { closeButton, dialogOf } from '../../kit/dialog';
import { tell } from '../../kit/dom';
import { type IconName, TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { numberField, readNumber } from '../../kit/numbers';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { accountId, app } from '../../modules/app';
import { type LibraryRecipe, RecipeBook } from '../../recipes/library/book';
import { excludedText } from '../../recipes/library/words';
import { isApplePhone, TavoChime, timerNote } from '../alerts/chime';
import { TavoTimerAlerts } from '../alerts/timer-alerts';
import { longClock } from '../sessions/long-clock';
import {
  type CookingSession,
  type CookingTimer,
  MOST_TIMERS,
} from '../sessions/session-core/record';
import { stepTimers } from '../sessions/session-core/step-timers';
import { TavoSessions } from '../sessions/sessions';
import { canRemind, completed } from './after-cooking';
import { alarmNote, askToRing, checkAlarms, openTimerSettings, wasChecked } from './alarm-check';
import { clearKeyboard } from './keyboard';
import { dishOrTable } from './picture';
import { dutchOnPage, ingredientsOnPage, isCustom, sentences, timerName, wordsOf } from './texts';
import { changeTimer, isOver, isRunning, recipeOf, settlePush, showTimes, stateOf } from './timers';

const { t } = TavoI18n;

/** The form for a timer of one's own is open. */
let adding = false;

/** The dish with its recipe, when both are there. */
function now(): { session: CookingSession; recipe: LibraryRecipe; step: number } | undefined {
  // Undefined when no dish is running or its recipe can't be found, and callers then do nothing.
  // The step is held to the last one: a stored step 7 in a recipe of five steps becomes 4, counted
  // from zero.
  const session = TavoSessions.current();
  const recipe = session && recipeOf(session);
  return recipe && { session, recipe, step: Math.min(session.step, recipe.steps.length - 1) };
}

// ---- What it looks like.

const isSnack = ({ type }: LibraryRecipe): boolean => type === 'snacks';

const hero = (recipe: LibraryRecipe): Markup => html`
  <header class="cook-hero">
    ${dishOrTable(recipe)}
    <button type="button" class="icon-button cook-leave" data-dialog-leave aria-label="${say('Even rondkijken', 'Browse the app')}">${TavoIcons.icon('close')}</button>
    <div>
      <p class="kicker">${isSnack(recipe) ? say('Bereiding', 'Preparation') : say('Kookmodus', 'Cooking mode')}</p>
      <h2 id="cooking-mode-title" tabindex="-1">${t(recipe.name)}</h2>
    </div>
  </header>`;

const stepWord = (): string => say('Stap', 'Step');

/**
 * Steps count from zero inside and from one on screen. With five steps, step 3 reads as 4 of 5
 * with 1 to go, and step 4 as the last step.
 */
function progress(total: number, step: number): Markup {
  const left = total - step - 1;
  return html`
    <nav class="cook-progress" aria-label="${say('Stappen', 'Steps')}">
      <p><strong>${stepWord()} ${step + 1} ${say('van', 'of')} ${total}</strong>
        <span>${left > 0 ? say(`Nog ${left} te gaan`, `${left} to go`) : say('Laatste stap', 'Last step')}</span></p>
      <div>${Array.from(
        { length: total },
        (_, index) =>
          html`<button type="button" data-cook-step="${index}" aria-label="${stepWord()} ${index + 1}" ${index < step && html`class="is-done"`} ${index === step && html`aria-current="step"`}></button>`,
      )}</div>
    </nav>`;
}

/**
 * The word on the button follows the state, but toggleTimer handles all three: stop and reset both
 * set the end to zero, start sets a new one.
 */
const press = (timer: CookingTimer): readonly [label: string, spoken: string] => {
  if (isRunning(timer)) return [say('Stoppen', 'Stop'), say('Timer stoppen', 'Stop timer')];
  if (isOver(timer)) return ['Reset', say('Timer resetten', 'Reset timer')];
  return ['Start', say('Timer starten', 'Start timer')];
};

/**
 * The chip of a timer points to this id with aria-describedby. It stays unique because a timer is
 * drawn either as a card on its own step or as a chip on the others, not both.
 */
const timeId = ({ id }: CookingTimer): string => `cook-time-${id}`;
/**
 * Draws the full length at first, whatever is left; draw() calls showTimes once the markup is in
 * place.
 */
const time = (timer: CookingTimer): Markup =>
  html`<strong class="numbers" id="${timeId(timer)}" data-cook-time="${timer.id}">${longClock(timer.seconds)}</strong>`;

function timerCard(timer: CookingTimer, recipe: LibraryRecipe): Markup {
  const [label, spoken] = press(timer);
  const name = timerName(timer, recipe);
  return html`
    <section class="cook-timer ${stateOf(timer)}" data-cook-state aria-label="${name}">
      <p>${name}</p>
      ${time(timer)}
      <button type="button" data-cook-timer="${timer.id}" aria-label="${spoken}">${label}</button>
      ${
        timer.range &&
        html`<small>${say(
          'Bovenkant van de aangegeven tijd; controleer tussendoor.',
          'Upper end of the stated range; check as you go.',
        )}</small>`
      }
      ${
        isCustom(timer, recipe) &&
        html`<button type="button" class="cook-remove" data-cook-remove="${timer.id}" aria-label="${say('Eigen timer verwijderen', 'Remove custom timer')}">${say('Verwijderen', 'Remove')}</button>`
      }
    </section>`;
}

/** Timers of other steps that run or rang, always in sight; a press leads to their step. */
function otherTimers(
  { timers }: CookingSession,
  recipe: LibraryRecipe,
  step: number,
): Markup | false {
  // The end stays above zero after a timer has rung, so a chip remains until somebody resets it.
  // Timers that were never started stay out.
  const others = timers.filter((timer) => timer.end > 0 && timer.step !== step);
  return (
    others.length > 0 &&
    html`
    <div class="cook-chips" role="group" aria-label="${say('Lopende kooktimers', 'Active cooking timers')}">${others.map(
      (timer) => {
        const name = timerName(timer, recipe);
        const where = `${stepWord()} ${timer.step + 1}`;
        return html`<button type="button" class="${stateOf(timer)}" data-cook-state data-cook-step="${timer.step}" title="${name}" aria-label="${name} · ${where.toLowerCase()}" aria-describedby="${timeId(timer)}">${time(timer)}<span>${where}</span></button>`;
      },
    )}</div>`
  );
}

/**
 * One place holds either the form or the button that opens it, depending on adding. The field
 * takes 0.1 to 2880 minutes, so from six seconds to 48 hours.
 */
const customTimer = (): Markup =>
  adding
    ? html`
      <form class="card stack cook-custom" data-cook-custom id="cook-custom">
        <label class="field"><span>${say('Naam (optioneel)', 'Name (optional)')}</span>
          <input name="timerName" maxlength="80" autocomplete="off" placeholder="${say('Bijv. aardappelen koken', 'E.g. boil potatoes')}"></label>
        <label class="field"><span>${say('Minuten', 'Minutes')}</span>
          ${numberField({ id: 'cook-minutes', name: 'minutes', value: 5, least: 0.1, most: 2880, more: html`required` })}</label>
        <div class="row">
          <button type="button" class="button" data-cook-custom-cancel>${say('Annuleren', 'Cancel')}</button>
          <button type="submit" class="button is-primary">${say('Timer toevoegen', 'Add timer')}</button>
        </div>
      </form>`
    : html`<button type="button" class="button is-plain cook-add" data-cook-custom-toggle>${TavoIcons.icon('timer')}+ ${say('Eigen timer', 'Custom timer')}</button>`;

/** Asked once a dish, at the first timer: right then it is clear what for. */
function alertPrompt({ alertsAsked, timers }: CookingSession): Markup | false {
  const { enabled, permission } = TavoTimerAlerts.status();
  // There is nothing left to ask when the browser can't notify, when it was refused, or when
  // alerts are on and allowed. Permission that is granted while the app's own switch is off still
  // leads to the question.
  const settled =
    permission === 'unsupported' ||
    permission === 'denied' ||
    (enabled && permission === 'granted');
  return (
    !settled &&
    !alertsAsked &&
    timers.some((timer) => isRunning(timer)) &&
    html`
    <div class="card is-tint stack is-tight" role="group" aria-label="${say('Melding bij het aflopen van de wekker', 'Notification when the timer ends')}">
      <p>${say(
        'Melding als de wekker afloopt? Zo mis je hem niet als je scherm uit staat.',
        'A notification when the timer ends? That way you will not miss it when your screen is off.',
      )}</p>
      <div class="row is-wrap">
        <button type="button" class="button is-small is-primary" data-cook-alerts="on">${say('Ja, meldingen aan', 'Yes, turn notifications on')}</button>
        <button type="button" class="button is-small is-plain" data-cook-alerts="later">${say('Nu niet', 'Not now')}</button>
      </div>
    </div>`
  );
}

/** Tells when a running timer might not be heard. */
function note({ timers }: CookingSession): Markup | false | undefined {
  // With no timer running there is nothing to miss, so no warning takes up room.
  if (!timers.some((timer) => isRunning(timer))) return false;
  const { platform, enabled, permission } = TavoTimerAlerts.status();
  // On Android the warning comes from the last phone check, and only if alerts are switched on.
  // Before that check there is no note, which is why callers draw again after checkAlarms.
  if (platform === 'android') return enabled && alarmNote();
  if (platform === 'ios') return false;
  // From here on it is the browser. A refusal gets instructions, because a page can't show the
  // permission question again once it was denied.
  if (permission === 'denied')
    return html`
      <div class="notice is-warning"><p>${say(
        'Meldingen staan uit voor Tavomi in je browser. Zet ze aan via het slotje/site-instellingen (Android Chrome: menu ⋮ → Site-instellingen → Meldingen) of gebruik de Android-app.',
        'Notifications are off for Tavomi in your browser. Turn them on via the padlock/site settings (Android Chrome: menu ⋮ → Site settings → Notifications) or use the Android app.',
      )}</p><button type="button" class="button is-small" data-cook-alerts="retry">${say('Opnieuw proberen', 'Try again')}</button></div>`;
  // Notifications are possible and not refused, so alertPrompt deals with the rest.
  if (permission !== 'unsupported') return false;
  return isApplePhone()
    ? timerNote(
        say(
          'Op iPhone werken meldingen alleen als Tavomi op je beginscherm staat. Tot dan hoor je de timer alleen zolang Tavomi open staat.',
          'On iPhone notifications only work when Tavomi is on your home screen. Until then the timer only rings while Tavomi is open.',
        ),
      )
    : TavoChime.note();
}

const fold = (
  id: string,
  icon: IconName,
  title: string,
  small: string | number,
  content: Markup,
): Markup => html`
  <details class="cook-fold" data-fold="${id}">
    <summary>${TavoIcons.icon(icon, { size: 22 })}<span><strong>${title}</strong><small>${small}</small></span>${TavoIcons.icon('chevron-down', { size: 16 })}</summary>
    ${content}
  </details>`;

const list = (lines: readonly string[]): Markup =>
  html`<ul>${lines.map((line) => html`<li>${line}</li>`)}</ul>`;

/**
 * Takes the held step from now() rather than session.step, so the text and the timer cards belong
 * to the same step. Ingredients and replacements come from the session by way of wordsOf, not
 * straight from the recipe.
 */
function body(session: CookingSession, recipe: LibraryRecipe, step: number): Markup {
  const { timers } = session;
  const { ingredients, quantity, substitutions = [] } = wordsOf(session);
  const lines = sentences(recipe.steps[step] ?? '');
  return html`
    ${RecipeBook.isExcluded(recipe) && html`<p class="notice is-warning">${excludedText()}</p>`}
    <ul class="cook-step" aria-live="off">${lines.map((line) => html`<li>${line}</li>`)}</ul>
    <div class="cook-timers">${timers.filter((timer) => timer.step === step).map((timer) => timerCard(timer, recipe))}</div>
    ${alertPrompt(session)}
    <div class="cook-others">${customTimer()}</div>
    ${note(session)}
    ${fold('ingredients', 'list', say('Ingrediënten', 'Ingredients'), quantity, list(ingredients))}
    ${
      substitutions.length > 0 &&
      fold(
        'substitutions',
        'leaf',
        say('Jouw vervangingen', 'Your replacements'),
        substitutions.length,
        html`${list(substitutions)}<p class="small muted">${say(
          'Gebruik deze ingrediënten in de stappen. Pas de bereiding en tijden aan waar nodig.',
          'Use these ingredients in the steps. Adjust preparation and timings where needed.',
        )}</p>`,
      )
    }
    <div class="cook-links">
      <button type="button" data-dialog-leave>${say('Even in de app rondkijken', 'Browse the app')}</button>
      <button type="button" data-cook-stop>${isSnack(recipe) ? say('Bereiding stoppen', 'Stop preparation') : say('Kookmoment stoppen', 'Stop cooking session')}</button>
    </div>`;
}

/**
 * On the first step the previous button carries step -1, but it is disabled and so can't be
 * pressed. On the last step the button to go on becomes the one that finishes.
 */
function foot(recipe: LibraryRecipe, step: number): Markup {
  const last = step === recipe.steps.length - 1;
  const done = isSnack(recipe)
    ? say('Klaar met bereiden', 'Finished preparing')
    : say('Klaar met koken', 'Finished cooking');
  return html`
    <button type="button" data-cook-step="${step - 1}" aria-label="${say('Vorige stap', 'Previous step')}" ${step === 0 && 'disabled'}>${TavoIcons.icon('arrow-right', { className: 'is-back', size: 24 })}<span>${say('Vorige', 'Previous')}</span></button>
    ${
      last
        ? html`<button type="button" class="cook-next" data-cook-finish>${done}${TavoIcons.icon('check', { size: 26 })}</button>`
        : html`<button type="button" class="cook-next" data-cook-step="${step + 1}">${say('Volgende stap', 'Next step')}${TavoIcons.icon('arrow-right', { size: 26 })}</button>`
    }`;
}

/** Each part is drawn by itself, so that the step doesn't move when a timer starts. */
const part = (element: Element, name: string): Element => element.querySelector(`.${name}`)!;

function draw(element: HTMLElement): void {
  const cooking = now();
  // Leaves the old content standing when there is no dish or recipe.
  if (!cooking) return;
  const { session, recipe, step } = cooking;
  // The three empty parts are made once. Later draws fill them separately and find them by class,
  // so these class names must stay in step with part().
  if (!element.firstElementChild)
    redraw(
      element,
      html`<div class="cook-head"></div><div class="cook-body"></div><footer class="cook-foot"></footer>`,
    );
  redraw(
    part(element, 'cook-head'),
    html`${hero(recipe)}<div class="cook-way">${otherTimers(session, recipe, step)}${progress(recipe.steps.length, step)}</div>`,
  );
  redraw(part(element, 'cook-body'), body(session, recipe, step));
  const bottom = part(element, 'cook-foot');
  // Has to be read before the foot is redrawn, as the focused button may be replaced then and the
  // focus lost.
  const goesOn = document.activeElement?.classList.contains('cook-next');
  redraw(bottom, foot(recipe, step));
  // The button behind it leads to another step now, but is still the one to go on with.
  if (goesOn) bottom.querySelector<HTMLElement>('.cook-next')?.focus({ preventScroll: true });
  showTimes();
}

// ---- What the buttons do.

function goTo(step: number): void {
  // An open form would otherwise move along to the next step, and its timer would be added there.
  adding = false;
  // The change must come before the draw, which reads the session afresh. Without a session the
  // callback hands back undefined and nothing is made.
  TavoSessions.change((session) => session && { ...session, step });
  dialog.draw();
  // The step scrolls by itself, or all of the dialog does.
  part(dialog.element, 'cook-body').scrollTop = 0;
  dialog.element.scrollTop = 0;
  tellStep();
}

/** A list that is read aloud as it changes comes in another order, so the step's own stays silent. */
function tellStep(): void {
  // Reads the step back through now(), so what is spoken is the held step that is also on screen.
  const cooking = now();
  if (cooking) tell(`${stepWord()} ${cooking.step + 1}. ${t(cooking.recipe.steps[cooking.step])}`);
}

function toggleTimer(id: string): void {
  // Any end above zero goes back to zero, whether the timer runs or has rung. Otherwise it starts
  // at full length: 300 seconds ends 300,000 ms from now. There is no pause that keeps the time
  // left.
  const timer = changeTimer(id, (one) => ({
    ...one,
    end: one.end > 0 ? 0 : Date.now() + one.seconds * 1000,
    done: false,
  }));
  const session = TavoSessions.current();
  dialog.draw();
  if (!timer || !session) return;
  // Nothing is awaited before this, so it still happens within the press; browsers commonly allow
  // sound only after a user gesture.
  TavoChime.unlock();
  settlePush(session, timer);
  // Only starting a timer calls for a check. The dialog was already drawn, so the timer shows at
  // once and a warning can follow when the phone has answered.
  if (timer.end > 0) void checkAlarms().then(dialog.draw);
}

const field = (selector: string): HTMLInputElement | null => dialog.element.querySelector(selector);

function openForm(): void {
  adding = true;
  // The field exists only after this draw, so focus and selection have to wait for it.
  dialog.draw();
  const minutes = field('[name=minutes]');
  minutes?.focus({ preventScroll: true });
  minutes?.select();
  const calm = matchMedia('(prefers-reduced-motion: reduce)').matches;
  minutes?.form?.scrollIntoView({ block: 'center', behavior: calm ? 'auto' : 'smooth' });
}

function closeForm(): void {
  adding = false;
  dialog.draw();
  // The focused control vanished with the form, so the focus goes to the button that took its
  // place.
  field('[data-cook-custom-toggle]')?.focus();
}

function addTimer(form: HTMLFormElement): void {
  const cooking = now();
  // Stops when the session has gone or a field is invalid; the browser then points out the field
  // itself.
  if (!cooking || !form.reportValidity()) return;
  // Counts every timer of the session, those from the recipe included.
  if (cooking.session.timers.length >= MOST_TIMERS) {
    app.notify(say('Maximaal 12 timers per kookmoment.', 'Up to 12 timers per cooking session.'));
    return;
  }
  const typed = new FormData(form);
  // Whole seconds are stored, so 2.5 minutes becomes 150. An unreadable number would count as
  // zero.
  const seconds = Math.round((readNumber(typed.get('minutes')) ?? 0) * 60);
  // Belongs to the step now on screen and runs from the moment it is added, unlike recipe timers,
  // which wait for a press.
  const timer: CookingTimer = {
    id: crypto.randomUUID(),
    step: cooking.step,
    name: String(typed.get('timerName')).trim().slice(0, 80),
    seconds,
    end: Date.now() + seconds * 1000,
    done: false,
  };
  // The new list goes into a new session object, which is returned here and passed on to
  // settlePush.
  const session = TavoSessions.change((one) => one && { ...one, timers: [...one.timers, timer] });
  // Cleared before closeForm redraws the dialog, while the form is certainly still there.
  form.reset();
  closeForm();
  if (session) settlePush(session, timer);
  void checkAlarms().then(dialog.draw);
}

function removeTimer(id: string): void {
  const cooking = now();
  const timer = cooking?.session.timers.find((one) => one.id === id);
  // Only timers of one's own can go; those that belong to the recipe stay, even if their id is
  // passed in.
  if (!cooking || !timer || !isCustom(timer, cooking.recipe)) return;
  TavoSessions.change(
    (one) => one && { ...one, timers: one.timers.filter((other) => other.id !== id) },
  );
  dialog.draw();
  // The timer is no longer in the session, so a copy with its end at zero is handed over to settle
  // it as stopped.
  settlePush(cooking.session, { ...timer, end: 0 });
  // The remove button is gone now, so the focus moves to whatever stands in the place for a custom
  // timer: the button or the open form.
  field('[data-cook-custom-toggle], [name=minutes]')?.focus();
}

/** Nothing of the dish stays, and none of its timers rings. */
function end(): void {
  // The session is cleared before the dialog closes, so what runs on closing already finds no
  // dish.
  TavoSessions.change(() => undefined);
  void TavoTimerAlerts.cancel();
  dialog.close();
  TavoSessions.refresh();
}

function finish(): void {
  const cooking = now();
  if (!cooking) return;
  // Kept before end() clears the session, because now() gives nothing after that and the recipe is
  // still needed below.
  const { recipe } = cooking;
  end();
  TavoMetrics.track('cooking_finished', {
    steps_bucket: TavoMetricsCore.bucketCount(recipe.steps.length),
  });
  if (canRemind()) completed(recipe.id);
  else app.notify(say('Klaar met koken. Eet smakelijk!', 'Cooking finished. Enjoy your food!'));
}

async function stop(): Promise<void> {
  // Remembered because the question can stay open for long. If another account or dish is there by
  // the time of the answer, a yes must not end that one.
  const [account, session] = [accountId(), TavoSessions.current()?.id];
  const yes = await ask({
    title: say('Dit kookmoment stoppen?', 'Stop this cooking session?'),
    text: say(
      'Timers en een eventuele herinnering voor dit kookmoment worden niet bewaard.',
      'Timers and a reminder for this session will not be saved.',
    ),
    proceed: say('Stoppen', 'Stop'),
  });
  if (yes && accountId() === account && TavoSessions.current()?.id === session) end();
}

async function answerAlerts(answer: string, button: HTMLButtonElement): Promise<void> {
  const [account, id] = [accountId(), TavoSessions.current()?.id];
  if (answer === 'later') {
    // Not now is stored in the session, so the question stays away for this dish and may return
    // with the next.
    TavoSessions.change((session) => session && { ...session, alertsAsked: true });
    dialog.draw();
    return;
  }
  // Keeps a second press from asking again while the permission question is open.
  button.disabled = true;
  try {
    const { permission, platform } = await TavoTimerAlerts.setEnabled(true);
    // The answer came for a dish or account that is no longer current, so neither a message nor a
    // draw follows.
    if (accountId() !== account || TavoSessions.current()?.id !== id) return;
    if (permission === 'granted')
      app.notify(
        say(
          'Meldingen staan aan voor je kookwekker.',
          'Notifications are on for your cooking timer.',
        ),
      );
    else if (permission === 'denied' && platform === 'android')
      nativeShell()
        ?.openNotificationSettings?.()
        .catch(() => {});
  } catch (error) {
    app.notify(t((error as Error).message));
  }
  // Also reached after a refusal or an error, so that the note below the timers rests on a new
  // reading.
  await checkAlarms();
  dialog.draw();
}

/**
 * Keyed by data attribute, with the attribute's value as the first argument. A new kind of button
 * needs its attribute here, or pressing it does nothing in this table.
 */
const presses: Readonly<Record<string, (value: string, button: HTMLButtonElement) => unknown>> = {
  'data-cook-step': (step) => goTo(Number(step)),
  'data-cook-timer': toggleTimer,
  'data-cook-remove': removeTimer,
  'data-cook-custom-toggle': openForm,
  'data-cook-custom-cancel': closeForm,
  'data-cook-finish': finish,
  'data-cook-stop': stop,
  'data-cook-alerts': answerAlerts,
  'data-timer-settings': openTimerSettings,
};

const dialog = dialogOf({
  id: 'cooking-mode',
  className: 'cooking',
  translate: false,
  module: 'recipes',
  session: true,
  draw,
  made(element) {
    clearKeyboard(element);
    // One listener on the dialog itself serves every button, also those that a later draw puts in.
    // Looking for the closest button makes a press on an icon or word inside it count.
    element.addEventListener('click', ({ target }) => {
      const button = target instanceof Element && target.closest('button');
      if (!button || !TavoSessions.current()) return;
      for (const [name, act] of Object.entries(presses)) {
        const value = button.getAttribute(name);
        // Compared with null because attributes such as data-cook-finish have an empty string as
        // value, which must still act.
        if (value !== null) void act(value, button);
      }
    });
    element.addEventListener('submit', (event) => {
      // Without this the browser would submit the form and leave the page.
      event.preventDefault();
      event.stopPropagation();
      addTimer(event.target as HTMLFormElement);
    });
    window.addEventListener('tavomi-timer-alerts', () => {
      // Whoever has alerts switched off has given an answer, so the question doesn't come up again
      // for this dish.
      if (!TavoTimerAlerts.status().enabled)
        TavoSessions.change((session) => session && { ...session, alertsAsked: true });
      dialog.draw();
    });
    document.addEventListener('visibilitychange', () => {
      const running = TavoSessions.current()?.timers.some((timer) => isRunning(timer));
      // Coming back from the phone settings shows at once whether the problem is solved. It
      // happens only with a running timer and an earlier reading, so returning to the app doesn't
      // start the first check.
      if (!document.hidden && running && wasChecked()) void checkAlarms().then(dialog.draw);
    });
  },
  closed() {
    // The next time the dialog opens, it begins without a half-filled form.
    adding = false;
    TavoSessions.refresh();
  },
});

/** What the dialog shows was ended or changed elsewhere. */
let shown: CookingSession | undefined;
/**
 * The id of the last dish seen, so the page behind is redrawn when a dish starts, ends or is
 * replaced, and not at each step or timer.
 */
let dish: string | undefined;
export function followDish(): void {
  const session = TavoSessions.current();
  if (dish !== session?.id) {
    dish = session?.id;
    // The page of its recipe offers to start it, or to go on.
    if (app.view() === 'snacks') app.redraw();
  }
  // Compares the objects themselves: the changes made here build a new session object, so the same
  // object means there is nothing new to draw.
  if (!dialog.isOpen || session === shown) return;
  shown = session;
  if (session) dialog.draw();
  else dialog.close();
}

/** Shows the dish that is on the stove. */
export async function openCooking(): Promise<void> {
  // Loading the recipes takes time, and another account may be in use by then; its dish must not
  // pop up by itself.
  const account = accountId();
  await RecipeBook.load();
  if (accountId() === account && now() && dialog.open()) tellStep();
  TavoSessions.refresh();
}

// ---- Starting.

/** The dish that waits behind the question about the other one. */
let waiting: LibraryRecipe | undefined;

/**
 * Asks what to do when another dish is still running. It shows both names, the running one from
 * now() and the new one from waiting.
 */
const guard = dialogOf({
  id: 'cooking-session-guard',
  translate: false,
  module: 'recipes',
  draw: (element) =>
    redraw(
      element,
      html`
      <header class="dialog-head">
        <div><p class="kicker">${say('Kookmodus', 'Cooking mode')}</p>
          <h2 id="cooking-session-guard-title" tabindex="-1">${say('Er loopt al een kookmoment', 'A cooking session is already running')}</h2></div>
        ${closeButton()}
      </header>
      <div class="dialog-body">
        <p><strong>${t(now()?.recipe.name)}</strong></p>
        <p>${say('Ga verder met dat gerecht, of stop het en begin met', 'Continue with that dish, or stop it and start')} <strong>${t(waiting?.name)}</strong>.
          ${say(
            'Bij stoppen vervallen de timers en de herinnering van het lopende kookmoment.',
            'Stopping discards the timers and the reminder of the running session.',
          )}</p>
      </div>
      <footer class="dialog-foot is-stacked">
        <button type="button" class="button is-primary" data-cook-guard="open">${say('Naar het lopende kookmoment', 'Go to the running session')}</button>
        <button type="button" class="button" data-cook-guard="replace">${say('Stoppen en dit gerecht starten', 'Stop it and start this dish')}</button>
        <button type="button" class="button is-plain" data-dialog-leave>${say('Annuleren', 'Cancel')}</button>
      </footer>`,
    ),
  made: (element) =>
    element.addEventListener('click', ({ target }) => {
      const answer = (target as Element).closest<HTMLElement>('[data-cook-guard]');
      if (!answer) return;
      // Taken out before closing, since closed() clears waiting and the dish to start would be
      // lost.
      const next = waiting;
      guard.close();
      // Replacing calls start again with replace set, which skips this question and ends the
      // running dish first.
      if (answer.dataset.cookGuard === 'open') void openCooking();
      else if (next) void start(next.id, true);
    }),
  closed() {
    waiting = undefined;
  },
});

/**
 * Ingredients and quantity are read from the page as it stands, so the recipe's page must be open
 * when this runs. They are kept in the session, so cooking goes on with these amounts after the
 * page has changed. All recipe timers begin stopped, with their end at zero.
 */
const newSession = (recipe: LibraryRecipe, account: string): CookingSession => ({
  id: crypto.randomUUID(),
  account,
  recipeId: recipe.id,
  startedAt: Date.now(),
  step: 0,
  ingredients: ingredientsOnPage(),
  quantity: document.getElementById('recipe-yield-label')?.textContent?.trim() ?? '',
  substitutions: (recipe.ingredientChanges ?? []).map(({ from, to }) => `${t(from)} → ${t(to)}`),
  dutch: dutchOnPage(recipe),
  timers: stepTimers(recipe.steps).map((timer) => ({ ...timer, end: 0, done: false })),
});

/** Starts cooking the recipe whose page is open, or goes on with it. */
export async function start(id: string, replace = false): Promise<void> {
  const account = accountId();
  await RecipeBook.load();
  const recipe = RecipeBook.find(id);
  // Checked after loading, so that no session is made for an account that has since signed out or
  // switched, or for a recipe that isn't there.
  if (!account || accountId() !== account || !recipe) return;
  const session = TavoSessions.current();
  // The same dish simply goes on, with its step and timers kept, even when replace is set.
  if (session?.recipeId === id) return openCooking();
  // Nothing has changed yet at this point: cancelling the question leaves the running dish as it
  // was.
  if (session && !replace) {
    waiting = recipe;
    guard.open();
    return;
  }
  // The old dish is ended first, so its timer alerts are cancelled before the new session takes
  // its place.
  if (session) end();
  TavoSessions.change(() => newSession(recipe, account));
  TavoMetrics.track('cooking_started', { category: recipe.type ?? 'snacks' });
  TavoChime.unlock();
  await openCooking();
  // These wait for each other, so the dialog is up before any question appears, and the check
  // reads the phone after the permission was answered.
  await askToRing();
  await checkAlarms();
  // The questions above can take long, so the account is compared once more before drawing the
  // result.
  if (accountId() !== account) return;
  dialog.draw();
  TavoSessions.refresh();
}
