import { say, TavoI18n } from '../../language';
import { fill, html } from '../markup';
import { closeSheet, openSheet } from './sheet';

interface Question {
  title: string;
  text: string;
  /** What the button says that answers yes. */
  proceed: string;
  /** It takes something away for good, and looks like it. */
  loses?: boolean;
}

/** Asks a question. Answers true only when it is agreed to while nothing behind it changed. */
export function ask({ title, text, proceed, loses }: Question): Promise<boolean> {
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
            <button type="button" class="button is-primary${loses && ' is-danger'}">${proceed}</button>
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

/**
 * Asks a Dutch question that has an English twin; "Doorgaan" answers yes. Where that can't be undone,
 * `loss` is what the button says instead, such as "Training verwijderen".
 */
export const confirm = (message: string, loss?: string): Promise<boolean> =>
  ask({
    title: loss
      ? say('Dit kun je niet terugdraaien', 'This cannot be undone')
      : say('Even controleren', 'Please confirm'),
    text: TavoI18n.t(message),
    proceed: loss ?? say('Doorgaan', 'Continue'),
    loses: loss !== undefined,
  });
