const leaving = new WeakMap<Element, () => void>();

/**
 * A browser closes on a second Escape whatever "cancel" says, unless the key itself is taken. The
 * focus may be outside the dialog by then, when its button was switched off.
 */
function takeEscape(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  const top = [...document.querySelectorAll('dialog:modal')].at(-1);
  const leave = top && leaving.get(top);
  if (!leave) return;
  event.preventDefault();
  leave();
}

/**
 * A modal dialog whose texts stand in both languages side by side. A request to close it (Escape,
 * the back gesture) runs `leave` instead, because these dialogs may be waiting for an answer.
 */
export function modal(id: string, titleId: string, leave: () => void): HTMLDialogElement {
  const dialog = document.createElement('dialog');
  dialog.id = id;
  dialog.translate = false;
  dialog.setAttribute('aria-labelledby', titleId);
  dialog.addEventListener('cancel', (event) => {
    if (event.target !== dialog) return;
    event.preventDefault();
    leave();
  });
  leaving.set(dialog, leave);
  document.addEventListener('keydown', takeEscape);
  document.body.append(dialog);
  return dialog;
}

/** The line of a dialog that reads a failure aloud; an empty text hides it. */
export function showError(dialog: Element | undefined, text: string): void {
  const line = dialog?.querySelector<HTMLElement>('[role=alert]');
  if (!line) return;
  line.textContent = text;
  line.hidden = text === '';
}
