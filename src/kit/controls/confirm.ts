import { say, TavoI18n } from '../../language';
import { fill, html } from '../markup';
import { closeSheet, openSheet } from './sheet';

interface Question {
  title: string;
  text: string;
  /** What the button says that answers yes. */
  proceed: string;
}

/** Asks a question. Answers true only when it is agreed to while nothing behind it changed. */
export function ask({ title, text, proceed }: Question): Promise<boolean> {
  return new Promise((answer) => {
    openSheet({
      title,
      className: 'tavo-confirm',
      description: text,
      returnTo: document.activeElement,
      answer,
      draw(body) {
        fill(
          body,
          html`<footer class="tavo-picker-foot">
            <button type="button" class="button">${say('Annuleren', 'Cancel')}</button>
            <button type="button" class="button is-primary">${proceed}</button>
          </footer>`,
        );
        const [cancel, agree] = body.querySelectorAll('button');
        cancel!.addEventListener('click', () => closeSheet());
        agree!.addEventListener('click', () => closeSheet(true));
        return cancel!;
      },
    });
  });
}

/** Asks a Dutch question that has an English twin; "Doorgaan" answers yes. */
export const confirm = (message: string): Promise<boolean> =>
  ask({
    title: say('Even controleren', 'Please confirm'),
    text: TavoI18n.t(message),
    proceed: say('Doorgaan', 'Continue'),
  });
