/*
 * Offers to put the app's widget on the home screen, with a drawn example of how it looks. The
 * offer opens only while TavoWidgetOffer says it is pending, and either button stores an answer
 * for the account, which ends it. Adding goes through the native shell and falls back to written
 * instructions when that fails. Both paths close the dialog and then refresh the attention list.
 */
import './widget-dialog.css';
import { TavoAttention } from '../agenda/attention/attention';
import { nativeShell } from '../device/native';
import { closeButton, dialogOf } from '../kit/dialog';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { say } from '../language';
import { accountId, app } from '../modules/app';
import { answerWidget, TavoWidgetOffer } from './widget-offer';

/**
 * Empty elements that stand for the other app icons: eight in the grid and four in the dock.
 */
const blank = (count: number): Markup[] => Array.from({ length: count }, () => html`<i></i>`);

/**
 * The figures passed in are examples. The caller formats them, because Dutch writes 1.240 where
 * English writes 1,240.
 */
const block = (name: string, figure: string, unit: string): Markup =>
  html`<span class="${name}"><strong>${figure}</strong><small>${unit}</small><b></b></span>`;

/** How it looks among the other icons of a phone. */
const preview = (): Markup => html`
  <div class="widget-phone" aria-hidden="true">
    <p><span>9:41</span><span>▾ ▮</span></p>
    <div class="widget-strip">
      <span><img src="/icons/tavomi-mark.png" alt="" width="32" height="32"><strong>Tavomi</strong></span>
      ${block('is-energy', say('1.240', '1,240'), say('kcal gegeten', 'kcal eaten'))}
      ${block('is-water', '750', say('ml water over', 'ml water left'))}
    </div>
    <div class="widget-icons">${blank(8)}</div>
    <div class="widget-icons is-dock">${blank(4)}</div>
  </div>`;

const dialog = dialogOf({
  id: 'widget-offer',
  translate: false,
  outside: true,
  draw: (element) =>
    redraw(
      element,
      html`
      <header class="dialog-head">
        <div><p class="kicker">TAVOMI · WIDGET</p>
          <h2 id="widget-offer-title" tabindex="-1">${say('Widget op je startscherm', 'Widget on your home screen')}</h2></div>
        ${closeButton()}
      </header>
      <div class="dialog-body">
        <p>${say(
          'Calorieën en water van vandaag in één oogopslag, zonder de app te openen. Maak hem hoger voor je volgende training en snelknoppen.',
          "Today's calories and water at a glance, without opening the app. Make it taller for your next workout and quick buttons.",
        )}</p>
        ${preview()}
      </div>
      <footer class="dialog-foot is-stacked">
        <button type="button" class="button is-primary" data-widget-add>${say('Toevoegen aan startscherm', 'Add to home screen')}</button>
        <button type="button" class="button is-plain" data-widget-no>${say('Nee, bedankt', 'No, thanks')}</button>
      </footer>`,
    ),
  // Only these two buttons store an answer from inside the dialog. The add action runs without
  // being awaited, as it handles a failed pin itself.
  made: (element) =>
    element.addEventListener('click', ({ target }) => {
      const pressed = (selector: string) => (target as Element).closest(selector) !== null;
      if (pressed('[data-widget-no]')) declineWidget();
      else if (pressed('[data-widget-add]')) void add();
    }),
});

/**
 * The account is noted before the wait, because somebody can sign out or switch while the phone
 * asks for confirmation. The answer then still goes to the account that pressed the button.
 */
async function add(): Promise<void> {
  const account = accountId();
  let message = say(
    'Bevestig het toevoegen op je startscherm.',
    'Confirm adding it on your home screen.',
  );
  let answer: 'added' | 'manual' = 'added';
  await dialog.during(
    async () => {
      // Missing when there is no native shell or when the shell has no pinWidget.
      const pin = nativeShell()?.pinWidget;
      try {
        // Sends a missing function down the same path as a failed one. The error has no message on
        // purpose: an empty text is falsy, so the instructions for adding the widget by hand are
        // shown. An error that does carry a message shows that instead.
        if (!pin) throw new Error();
        await pin();
      } catch (error) {
        // This also counts as an answer, so the offer doesn't come back after the instructions
        // were given.
        answer = 'manual';
        message =
          (error as Error | undefined)?.message ||
          say(
            'Houd je startscherm ingedrukt en kies Widgets → Tavomi.',
            'Long-press your home screen and choose Widgets → Tavomi.',
          );
      }
    },
    () => '',
  );
  // Stored before the account check below, or the answer would be lost after a switch.
  answerWidget(answer, account);
  // The message and the refresh belong to the account that started this, so another account
  // doesn't get to see them.
  if (accountId() !== account) return;
  dialog.close();
  app.notify(message);
  TavoAttention.refresh();
}

/** Shows the offer, unless it was answered before. */
export const offerWidget = (): boolean => TavoWidgetOffer.pending() && dialog.open();

/**
 * The answer is written before the refresh, so anything that asks about the offer from then on can
 * find it.
 */
export function declineWidget(): void {
  answerWidget('no');
  dialog.close();
  TavoAttention.refresh();
}
