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
  // A browser closes on a second Escape whatever "cancel" says, unless the key itself is taken.
  dialog.addEventListener('keydown', (event) => {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    event.preventDefault();
    leave();
  });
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
