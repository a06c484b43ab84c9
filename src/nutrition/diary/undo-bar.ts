import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { undoable } from './session';

/** The way back from the last change; it stays until the next one. */
export function undoBar(): Markup | false {
  const undo = undoable();
  return (
    undo !== undefined &&
    html`<p class="undo-bar" role="status">${say(...undo.label)}<button type="button" data-diary-undo>${say('Ongedaan maken', 'Undo')}</button></p>`
  );
}
