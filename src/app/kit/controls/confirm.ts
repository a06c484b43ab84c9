/*
 * Wraps a sheet with two buttons in a promise. The promise's own resolver goes along as `answer`,
 * so it's the closing of the sheet that settles the question.
 */
import { say, TavoI18n } from '../../i18n';
import { fill, html } from '../markup';
import { closeSheet, openSheet } from './sheet';

/** Asks a question. Answers true only when "Doorgaan" is pressed while nothing behind it changed. */
export function confirm(message: string): Promise<boolean> {
  return new Promise((answer) => {
    openSheet({
      title: say('Even controleren', 'Please confirm'),
      className: 'tavo-confirm',
      description: TavoI18n.t(message),
      returnTo: document.activeElement,
      answer,
      draw(body) {
        fill(
          body,
          html`<footer class="tavo-picker-foot">
            <button type="button" class="button">${say('Annuleren', 'Cancel')}</button>
            <button type="button" class="button is-primary">${say('Doorgaan', 'Continue')}</button>
          </footer>`,
        );
        // Taken by their order in the markup: swapping the two buttons there would make
        // "Annuleren" the one that answers true.
        const [cancel, proceed] = body.querySelectorAll('button');
        cancel!.addEventListener('click', () => closeSheet());
        proceed!.addEventListener('click', () => closeSheet(true));
        return cancel!;
      },
    });
  });
}
