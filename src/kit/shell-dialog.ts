import './shell-dialog.css';
import { byId } from './dom';
import { TavoIcons } from './icons';
import { html, type Markup } from './markup';

/** A dialog of the shell: made at its first use and kept, drawn anew for each opening. */
export interface ShellDialog {
  element(): HTMLDialogElement;
  isOpen(): boolean;
  show(): void;
  close(): void;
}

export const closeButton = (attribute: string): Markup =>
  html`<button type="button" class="icon-button" ${attribute} aria-label="Sluiten">${TavoIcons.icon('close')}</button>`;

/** The focus returns to where it was, or to the page's title when that is gone. */
export function dialogFor(
  id: string,
  titleId: string,
  on: { made?(element: HTMLDialogElement): void; closed?(): void } = {},
): ShellDialog {
  let element: HTMLDialogElement | undefined;
  let origin: HTMLElement | undefined;

  function make(): HTMLDialogElement {
    const made = document.createElement('dialog');
    made.id = id;
    made.setAttribute('aria-labelledby', titleId);
    made.addEventListener('close', ({ target }) => {
      if (target !== made) return;
      on.closed?.();
      // What opened the dialog may have been drawn anew since.
      const back = origin?.isConnected
        ? origin
        : document.getElementById(origin?.id || 'page-title');
      (back ?? byId('page-title')).focus({ preventScroll: true });
    });
    document.body.append(made);
    on.made?.(made);
    return made;
  }

  return {
    element() {
      element ??= make();
      return element;
    },
    isOpen: () => element?.open === true,
    show() {
      if (!element || element.open) return;
      const { activeElement } = document;
      origin = activeElement instanceof HTMLElement ? activeElement : undefined;
      element.showModal();
    },
    close: () => element?.close(),
  };
}
