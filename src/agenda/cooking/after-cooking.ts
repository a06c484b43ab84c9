/*
 * Asks after cooking whether a portion was eaten, and reminds of it later if wanted. Completing a
 * dish opens the dialog, whose choice is saved as an event in the diary record; once that event is
 * due, a card above the screen offers to log or dismiss it. The dish in hand lives in one module
 * variable, set before the dialog opens. Reading or changing events first passes the same test of
 * account, availability and privacy.
 */
import './after-cooking.css';
import { TavoPrivacy } from '../../cloud/consent/privacy';
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { nativeShell } from '../../device/native';
import { day } from '../../ground/days';
import { closeButton, dialogOf } from '../../kit/dialog';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { accountId, app } from '../../modules/app';
import { recipeOpen } from '../../nutrition/feature';
import { type LibraryRecipe, RecipeBook } from '../../recipes/library/book';
import { type CookingEvent, TavoCookingCore } from './cooking-core';
import { dishOrTable } from './picture';

const { t } = TavoI18n;

export const canRemind = (): boolean =>
  accountId() !== undefined &&
  TavoCookingCore.available(app.logbook()) &&
  !TavoPrivacy.restricted();

/**
 * Only a stored false turns reminders off; a record without the cooking field counts as on.
 */
export const remindsAfterCooking = (): boolean => app.logbook().tracker.cooking?.enabled !== false;

export function setReminders(on: boolean): void {
  if (canRemind()) app.commit(({ tracker }) => TavoCookingCore.setEnabled(tracker, on));
}

type Choice = 'log' | 'later' | 'skip';

/**
 * Set by completed, and read by both the drawing and the saving of the dialog.
 */
let cooked: LibraryRecipe | undefined;

const hint = (): string =>
  nativeShell()
    ? say(
        'Android kan je ook buiten de app herinneren, als meldingen zijn toegestaan.',
        'Android can remind you outside the app when notifications are allowed.',
      )
    : say(
        'In de webapp zie je de herinnering wanneer Tavomi open is of zodra je terugkomt.',
        'In the web app, the reminder appears while Tavomi is open or when you return.',
      );

const dialog = dialogOf({
  id: 'cooking-dialog',
  title: 'cooking-title',
  translate: false,
  draw(element) {
    // When reminders are off the box is drawn disabled and unticked, so save reads it as not
    // wanted, and a button to the settings appears instead.
    const on = remindsAfterCooking();
    const button = (choice: Choice, look: string, text: string) =>
      html`<button type="button" class="button ${look}" data-cooking-save="${choice}">${text}</button>`;
    redraw(
      element,
      html`
      <header class="cooked-head">
        ${cooked && dishOrTable(cooked)}
        ${closeButton()}
        <div><h2 id="cooking-title" tabindex="-1">${say('Je gerecht is klaar', 'Your food is ready')}</h2>
          <p>${t(cooked?.name)}</p></div>
      </header>
      <div class="dialog-body">
        <p>${say('Heb je ervan gegeten? Zet je eigen portie in je dagboek.', 'Had some? Add your own portion to your diary.')}</p>
        <label class="check"><input type="checkbox" data-cooking-remind ${on ? 'checked' : 'disabled'}>
          <span>${say('Herinner me over 2 uur als ik nog geen portie heb toegevoegd.', 'Remind me in 2 hours if I haven’t logged a portion.')}
            <small>${hint()}</small></span></label>
        ${
          !on &&
          html`<button type="button" class="button is-plain" data-view="data" data-focus-target="settings-nutrition-goals" data-dialog-leave>${say('Kookherinneringen inschakelen bij Instellingen →', 'Enable cooking reminders in Settings →')}</button>`
        }
        <p class="notice is-danger" role="alert" hidden></p>
      </div>
      <footer class="dialog-foot is-stacked">
        ${button('log', 'is-primary', say('Nu portie toevoegen', 'Log a portion now'))}
        ${button('later', '', say('Klaar, ik voeg later toe', 'Done, I’ll log it later'))}
        ${button('skip', 'is-plain', say('Voor later of voor iemand anders · geen herinnering', 'For later or someone else · no reminder'))}
        <button type="button" class="button is-plain" data-dialog-leave>${say('Annuleren', 'Cancel')}</button>
      </footer>`,
    );
  },
  made: (element) =>
    element.addEventListener('click', ({ target }) => {
      // One listener on the dialog serves the buttons inside it, also after a redraw. closest
      // finds the button when the click lands on something within it, and gives null for clicks
      // elsewhere.
      const choice = (target as Element).closest<HTMLElement>('[data-cooking-save]');
      if (choice) void save(choice.dataset.cookingSave as Choice);
    }),
});

/** What to say after a dish was noted. */
function outcome(choice: Choice, event: CookingEvent, wanted: boolean, allowed: boolean): string {
  if (choice === 'skip') return say('Bewaard zonder herinnering.', 'Saved without a reminder.');
  // Comes before the questions about reminders: with a portion already in the diary, whether one
  // was wanted or allowed no longer matters.
  if (TavoCookingCore.covered(app.logbook().tracker, event))
    return say('Je portie staat al in je dagboek.', 'Your portion is already in your diary.');
  if (!wanted) return say('Gerecht bewaard zonder herinnering.', 'Dish saved without a reminder.');
  return allowed
    ? say('Herinnering bewaard voor over 2 uur.', 'Reminder saved for 2 hours from now.')
    : say(
        'Android-meldingen staan uit. De herinnering blijft in de app zichtbaar.',
        'Android notifications are off. The reminder will still appear in the app.',
      );
}

async function save(choice: Choice): Promise<void> {
  // Held in a local, since another dish may take the variable's place during the waits below.
  const recipe = cooked;
  if (!recipe || !canRemind()) return;
  const account = accountId();
  const ticked = dialog.element.querySelector<HTMLInputElement>('[data-cooking-remind]')!.checked;
  // Skipping overrules the tick, so that choice never asks for notification permission.
  const wanted = choice !== 'skip' && ticked;
  let allowed = true;
  let event: CookingEvent | undefined;
  const saved = await dialog.during(
    async () => {
      if (wanted) {
        // Only a plain false counts as refused. In a browser there is no shell, the result is
        // undefined, and allowed stays true.
        allowed = (await nativeShell()?.enableCookingReminders?.()) !== false;
        if (allowed) TavoMetrics.track('notifications_enabled', { kind: 'cooking' });
      }
      // Asking for permission can take long, so account and consent are tested again before
      // writing. Returning here leaves event empty, which stops the rest of save below.
      if (accountId() !== account || !canRemind()) return;
      app.commit(
        ({ tracker }) => {
          event = TavoCookingCore.finish(tracker, recipe.id, day(), { remind: wanted });
          // A skipped dish is still recorded, but dismissed in the same commit.
          if (choice === 'skip') TavoCookingCore.dismiss(tracker, event.id);
        },
        // It leaves the logbook by itself within a day or two.
        { always: true },
      );
    },
    () => say('Opslaan lukte niet. Probeer opnieuw.', 'Could not save. Please try again.'),
  );
  // Keeps the dialog open when saving failed or nothing was recorded, so the choice isn't lost.
  if (!saved || !event) return;
  dialog.close();
  // The event's id goes along with the recipe, just as when the diary is opened from the card.
  if (choice === 'log') recipeOpen(recipe.id, event.id);
  else app.notify(outcome(choice, event, wanted, allowed));
  showReminder();
}

/** A dish is ready: asks for its portion, now or in two hours. */
export function completed(id: string): void {
  // An unknown id clears the variable, and the dialog stays shut.
  cooked = RecipeBook.find(id);
  if (cooked && canRemind()) dialog.open();
}

// ---- The reminder.

const dueEvent = (): CookingEvent | undefined =>
  canRemind()
    ? TavoCookingCore.pending(app.logbook().tracker).find(({ dueAt }) => dueAt <= Date.now())
    : undefined;

const card = (event: CookingEvent, recipe: LibraryRecipe): Markup => html`
  ${TavoIcons.tile('cook', 'food')}
  <div><strong>${say('Je portie nog toevoegen?', 'Still want to log your portion?')}</strong><p class="muted">${t(recipe.name)}</p></div>
  <div class="row">
    <button type="button" class="button is-small is-primary" data-cooking-log="${event.id}">${say('Portie toevoegen', 'Log a portion')}</button>
    <button type="button" class="button is-small is-plain" data-cooking-dismiss="${event.id}">${say('Niet nodig', 'No thanks')}</button>
  </div>`;

/** The card above every screen while a portion waits to be noted. */
export function showReminder(): void {
  // Takes the first pending event whose time has come: a dish cooked at 12:00 can show from 14:00.
  // One card is shown at a time, even when more dishes wait.
  const event = dueEvent();
  const recipe = event && RecipeBook.find(event.recipeId);
  const shown = document.getElementById('cooking-reminder-card');
  // A recipe that can't be found has no name to show, so its card goes too.
  if (!event || !recipe) {
    shown?.remove();
    return;
  }
  // Reuses the card that is already there, so repeated calls refresh it rather than stack up a
  // second one.
  const place = shown ?? document.createElement('aside');
  if (!shown) {
    place.id = 'cooking-reminder-card';
    place.className = 'card';
    place.translate = false;
    document.getElementById('main')?.prepend(place);
  }
  redraw(place, card(event, recipe));
}

/** Opens the diary for the portion of a dish that waits for it. */
export function openEvent(id: string): void {
  // Looks among all pending events without asking whether they are due, so this also works within
  // the two hours. An id that is no longer pending does nothing.
  const event =
    canRemind() && TavoCookingCore.pending(app.logbook().tracker).find((one) => one.id === id);
  if (!event) return;
  TavoMetrics.track('cooking_reminder_used');
  recipeOpen(event.recipeId, event.id);
}

export function dismissReminder(id: string): void {
  if (!canRemind()) return;
  app.commit(({ tracker }) => TavoCookingCore.dismiss(tracker, id));
  // Draws at once, so the next due dish takes the place of this one, or the card disappears.
  showReminder();
}
