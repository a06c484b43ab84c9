/** Tells the styles of the page which dialog lies over it: asking the whole page costs at each change. */
function tell(): void {
  const last = [...document.querySelectorAll('dialog:modal')].at(-1);
  const { dataset } = document.documentElement;
  if (last) dataset.modal = last.id;
  else delete dataset.modal;
}

/** The one way to lay a dialog over the page. */
export function showModally(dialog: HTMLDialogElement): void {
  dialog.showModal();
  tell();
  dialog.addEventListener('close', tell, { once: true });
}
