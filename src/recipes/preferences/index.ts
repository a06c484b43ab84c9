/*
 * Makes the preferences form work in the dialog, on the card above the recipes, in the settings
 * and on the coach pages. A press or a typed number goes through choices.ts into the logbook,
 * after which showChoices redraws every form on the page. The dialog shows either the whole form
 * or one of two first questions, depending on step, which is also kept per account so that
 * somebody can go on later. Finishing marks the person as introduced and clears both step and
 * touched.
 */
import '../library/parts.css';
import { closeButton, dialogOf } from '../../kit/dialog';
import { afterFrame } from '../../kit/dom';
import { html, type Markup } from '../../kit/markup';
import { readNumber } from '../../kit/numbers';
import { redraw } from '../../kit/redraw';
import { cardTitle } from '../../kit/settings-card';
import { say } from '../../language';
import { app } from '../../modules/app';
import type { Action, CoachPage } from '../../modules/feature';
import { RecipeBook } from '../library/book';
import { PelaNutrition } from '../library/nutrition-core';
import { keepPlace } from '../library/stepper';
import { chooseDiet, introduce, keepHousehold, toggleExclusion } from './choices';
import { form, formContent, type Part, type Surface } from './form';
import { canEdit, isIntroduced, keepStep, type Step, stepLeft } from './place';

/** Something was chosen since the questions were last finished. */
let touched = false;

/**
 * The flag belongs to the module and not to an account. Apart from finish, this is the only way to
 * clear it.
 */
export const forgetTouched = (): void => {
  touched = false;
};

/** Every form on the page shows what holds, and so do the recipes. */
function showChoices(): void {
  // The host says by its own attributes what it holds; without prefOnly the part is undefined and
  // both are drawn. Only the content is replaced, so the host can be found again next time.
  for (const host of document.querySelectorAll<HTMLElement>('[data-pref-form]')) {
    const { prefForm, prefOnly } = host.dataset;
    redraw(host, formContent(prefForm as Surface, prefOnly as Part | undefined));
  }
  if (app.view() === 'snacks') app.redraw();
}

/** What falls under the choices only shows once the recipes are there. */
function fetchChosen(): void {
  const { recipeFavorites, agenda } = app.logbook();
  // The recipes are needed here only to tell which favourites and meals are hidden, so with
  // neither there is nothing to fetch.
  const isAnyChosen = recipeFavorites.length > 0 || (agenda?.meals.length ?? 0) > 0;
  if (isAnyChosen && RecipeBook.recipes().length === 0)
    RecipeBook.load().then(showChoices, () => {});
}

/** The first questions are answered, or not wanted. */
function finish(): void {
  // The kept step goes and introduced is set before any redraw, so that what is drawn next no
  // longer counts the questions as open. Somebody who skips without choosing anything gets no
  // message.
  if (!canEdit()) return;
  keepStep(undefined);
  step = undefined;
  introduce();
  if (touched)
    app.notify(
      say(
        'Bewaard. Aanpassen kan altijd via het tandwiel naast het zoekveld.',
        'Saved. You can always change this via the gear next to the search box.',
      ),
    );
  touched = false;
  if (app.view() === 'snacks') app.redraw();
  // Elsewhere only planned dishes may get a warning, which the next question need not wait for.
  else afterFrame(() => app.redraw());
}

/**
 * Gives null on a page without the gear, so whoever uses it must allow for that.
 */
const gear = (): HTMLElement | null => document.querySelector('button[data-recipe-preferences]');

// ---- The dialog

/** Which of the first questions it asks; none when it was opened by the gear. */
let step: Step | undefined;

/**
 * Has no button to save, because each change is kept the moment it is made; both buttons only
 * close.
 */
const plain = (): Markup => html`
  <div class="dialog-head">
    <h2 id="recipe-preferences-title" tabindex="-1">${say('Receptvoorkeuren', 'Recipe preferences')}</h2>
    ${closeButton('data-pref-close')}
  </div>
  <div class="dialog-body">${form('dialog')}</div>
  <div class="dialog-foot"><button type="button" class="button is-primary" data-pref-close>${say('Klaar', 'Done')}</button></div>`;

/**
 * Steps count from 0, so step 1 reads 2/2 and is the only one with a way back.
 */
const question = (at: Step): Markup => html`
  <div class="dialog-head">
    <div>
      <p class="kicker">${say('Jouw recepten', 'Your recipes')} · ${at + 1}/2</p>
      <h2 id="recipe-preferences-title" tabindex="-1">${
        at === 0
          ? say('Voor wie kook je?', 'Who are you cooking for?')
          : say('Wat past op jouw bord?', 'What do you like to eat?')
      }</h2>
    </div>
    <button type="button" class="button is-plain is-small" data-pref-later>${say('Later verder', 'Continue later')}</button>
  </div>
  <div class="dialog-body">${form('dialog', at === 0 ? 'family' : 'food')}</div>
  <div class="dialog-foot">${at === 1 && html`<button type="button" class="button" data-pref-back>${say('Terug', 'Back')}</button>`}<button type="button" class="button is-primary" data-pref-next>${
    at === 0 ? say('Verder', 'Continue') : say('Bewaar mijn voorkeuren', 'Save my preferences')
  }</button></div>`;

const dialog = dialogOf({
  id: 'recipe-preferences-dialog',
  title: 'recipe-preferences-title',
  translate: false,
  module: 'recipes',
  returnTo: gear,
  // Escape is no answer: who closes it that way is asked again.
  leave: () => (step === undefined ? dialog.close() : putOff()),
  draw(element) {
    // Drawn first with what is known; if recipes must still be loaded, showChoices fills in the
    // note afterwards.
    redraw(element, step === undefined ? plain() : question(step));
    fetchChosen();
  },
});

/**
 * Closing the plain dialog also settles the first questions for somebody who had not answered them
 * yet, since the whole form was in view.
 */
function close(): void {
  dialog.close();
  if (!isIntroduced()) finish();
}

/** What was answered is kept; the rest waits on Home. */
function putOff(): void {
  // Has to come before step is cleared: otherwise the fallback to 0 would send somebody who left
  // at the second question back to the first.
  keepStep(step ?? 0);
  step = undefined;
  dialog.close();
  app.navigate('home');
}

/**
 * Sets step before opening, because drawing the dialog reads it. The step is kept right away, so a
 * page that is closed halfway still resumes at this question.
 */
function ask(next: Step): void {
  step = next;
  keepStep(next);
  dialog.open();
}

/** Opens the first questions where they were left. */
export const openQuestions = (): void => {
  if (canEdit()) ask(stepLeft() ?? 0);
};

/**
 * Reads the mark that takeFamily leaves on the fields. Numbers it refuses stay in the field but
 * never reach the logbook, so this is the only sign of them.
 */
const isWrong = (host: Element): boolean => host.querySelector('[aria-invalid="true"]') !== null;

function next(): void {
  if (isWrong(dialog.element)) return;
  if (step === 0) {
    ask(1);
    return;
  }
  // Clears step and sets introduced before the dialog closes. The reminder waits for a later task,
  // when this press has been fully handled.
  finish();
  dialog.close();
  app.redraw();
  setTimeout(app.remind);
}

// ---- What is pressed and typed, wherever the form stands

function takeFamily(field: Element): void {
  // Looks no further than the form around the field, as another surface may show the same two
  // fields.
  const host = field.closest('[data-pref-form]')!;
  const fields = [...host.querySelectorAll<HTMLInputElement>('[data-pref-family]')];
  // Relies on adults coming first in the markup. A field that readNumber gives undefined for
  // becomes NaN.
  const [adults = Number.NaN, children = Number.NaN] = fields.map(({ value }) => readNumber(value));
  const household = { adults, children, childPortion: 0.5 } as const;
  let isRight = true;
  try {
    // Called only as a check: the result is dropped, and an exception means that the household is
    // not valid.
    PelaNutrition.familyUnits(household);
  } catch {
    isRight = false;
  }
  host.querySelector<HTMLElement>('[data-pref-error]')!.hidden = isRight;
  // Both fields are marked together, because the fault may lie in the two numbers combined, such
  // as no eaters at all.
  for (const one of fields) one.ariaInvalid = isRight ? null : 'true';
  // An invalid household leaves the stored one as it was, and a refused commit does not count as a
  // choice.
  if (!isRight || !keepHousehold(household)) return;
  touched = true;
  showChoices();
}

export const typed = (field: Element): void => {
  if (canEdit()) takeFamily(field);
};

/**
 * Asks at the moment of the press, since the right to edit may have gone after the button was
 * drawn.
 */
const editing =
  (action: Action): Action =>
  (...given) =>
    canEdit() && action(...given);

/**
 * Keyed by the data attribute of the pressed element. An action gets the value of that attribute
 * first and the element second.
 */
export const presses: Readonly<Record<string, Action>> = {
  'data-recipe-preferences'() {
    if (app.locked())
      app.notify(
        say(
          'Los eerst het opslag- of synchronisatieprobleem op.',
          'Resolve the storage or sync problem first.',
        ),
      );
    if (!canEdit()) return;
    // Makes the gear open the whole form, even when the first questions were left halfway.
    step = undefined;
    dialog.open();
  },
  'data-recipe-onboarding': openQuestions,
  'data-pref-later': editing(putOff),
  'data-pref-back': editing(() => ask(0)),
  'data-pref-next': editing(next),
  'data-pref-close': editing(close),
  'data-pref-done': editing(() => {
    // Finishing can take the card with the pressed button off the page, so focus moves to the gear
    // if there is one.
    finish();
    gear()?.focus({ preventScroll: true });
  }),
  'data-pref-chip': editing((group, { dataset: { value = '' } }) => {
    // An unknown value or a change that was not kept ends here, without a redraw.
    if (!(group === 'diet' ? chooseDiet(value) : toggleExclusion(value))) return;
    touched = true;
    showChoices();
  }),
  'data-pref-step': editing((name, button) => {
    const field = button.parentElement!.querySelector<HTMLInputElement>(`[name="${name}"]`)!;
    const typed = readNumber(field.value);
    const from = typed !== undefined && Number.isFinite(typed) ? typed : 0;
    // Something unreadable counts as 0, and the result stays within 0 to 12: from 12 a step of +1
    // stays at 12, from an empty field it gives 1.
    field.value = String(Math.min(12, Math.max(0, Math.round(from) + Number(button.dataset.by))));
    // Setting a value from code fires no input event, so takeFamily is called by hand.
    keepPlace(button, field.id, () => takeFamily(field));
  }),
};

// ---- The other places

/** Above the recipes, until somebody says for whom they cook or does not want to. */
export function firstTime(): Markup | false {
  // Once something is touched the card stays open and its button turns from Skip into Done; both
  // end in finish.
  if (!canEdit() || isIntroduced()) return false;
  return html`
    <section class="card is-tint first-time" aria-labelledby="recipe-first-time">
      <div><h2 id="recipe-first-time">${say('Even instellen', 'Quick setup')}</h2>
        <p>${say('Voor wie kook je en wat eet je niet?', 'Who are you cooking for and what do you avoid?')}</p></div>
      <button type="button" class="${touched ? 'button is-small is-primary' : 'button is-small'}" data-pref-done>${touched ? say('Klaar', 'Done') : say('Overslaan', 'Skip')}</button>
      <details class="fold" id="recipe-first-choices"${touched && html` open`}><summary>${say('Receptvoorkeuren', 'Recipe preferences')}</summary>${form('card')}</details>
    </section>`;
}

export function settingsCard(): Markup | false {
  if (!canEdit()) return false;
  // Does not wait for the recipes: when they arrive, showChoices finds the form by its attribute
  // and adds the note.
  fetchChosen();
  return html`
    <article class="card recipe-preferences-settings" translate="no">
      <details class="fold" data-fold="recipe-preferences">
        <summary>${cardTitle(
          ['cook', 'food'],
          say('Porties & uitsluitingen', 'Portions & exclusions'),
          say(
            'Je standaard porties en wat je niet eet. Die gerechten blijven verborgen in de recepten.',
            'Your default portions and what you don’t eat. Those dishes stay hidden in the recipes.',
          ),
        )}</summary>
        ${form('settings')}
      </details>
    </article>`;
}

/**
 * Only the food page has done, so the round is finished there and not after the family page. An
 * invalid household holds back ready.
 */
const coachPage = (part: Part, title: CoachPage['title']): CoachPage => ({
  title,
  draw(host) {
    redraw(host, form('coach', part));
    if (part === 'food') fetchChosen();
  },
  ready: (host) => !isWrong(host),
  ...(part === 'food' && { done: finish }),
});

export const coachPages = {
  family: coachPage('family', ['Voor wie kook je?', 'Who are you cooking for?']),
  food: coachPage('food', ['Wat past op jouw bord?', 'What do you like to eat?']),
};
