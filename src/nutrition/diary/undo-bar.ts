import { afterFrame, isLaidOut, notify, tell } from '../../kit/dom';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { undoable } from './session';

/** The way back from the last change; it stays until the next one. What was done is told beside it. */
export function undoBar(): Markup | false {
  const undo = undoable();
  return (
    undo !== undefined &&
    html`<p class="undo-bar">${say(...undo.label)}<button type="button" data-diary-undo>${say('Ongedaan maken', 'Undo')}</button></p>`
  );
}

/** What stands below this lies behind the navigation of a phone. */
const NAVIGATION = 68;

/** Says that something was added; only aloud while the bar that takes it back is in sight. */
export const tellAdded = (text: string): void =>
  afterFrame(() => {
    const isSeen = [...document.querySelectorAll('.undo-bar')].some((bar) => {
      const { top, bottom } = bar.getBoundingClientRect();
      return isLaidOut(bar) && top >= 0 && bottom <= innerHeight - NAVIGATION;
    });
    if (isSeen) tell(text);
    else notify(text);
  });
