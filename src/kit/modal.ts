/** Tells the styles of the page which dialog lies over it: asking the whole page costs at each change. */
function tell(): void {
  const last = [...document.querySelectorAll('dialog:modal')].at(-1);
  const { dataset } = document.documentElement;
  if (last) dataset.modal = last.id;
  else delete dataset.modal;
}

/** The second tap of a double tap comes within this time, and this near. */
const MOMENT = 400;
const NEAR = 24;

/** For a moment nothing happens where somebody pressed; what opened since is meant to be pressed. */
function shield(pressed: MouseEvent, under: readonly Element[]): void {
  const stop = (event: MouseEvent) => {
    const dialog = (event.target as Element).closest('dialog');
    const [x, y] = [event.clientX - pressed.clientX, event.clientY - pressed.clientY];
    // A key presses without a place.
    if (event.detail === 0 || Math.hypot(x, y) > NEAR || (dialog && !under.includes(dialog)))
      return;
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  for (const type of ['mousedown', 'click'] as const) {
    document.addEventListener(type, stop, true);
    setTimeout(() => document.removeEventListener(type, stop, true), MOMENT);
  }
}

/** The one way to lay a dialog over the page. */
export function showModally(dialog: HTMLDialogElement): void {
  const under = [...document.querySelectorAll('dialog:modal')];
  let pressed: MouseEvent | undefined;
  const note = (event: MouseEvent) => {
    pressed = event;
  };
  dialog.showModal();
  tell();
  dialog.addEventListener('pointerdown', note, true);
  const closed = () => {
    if (dialog.open) return;
    dialog.removeEventListener('pointerdown', note, true);
    dialog.removeEventListener('close', closed);
    tell();
    if (pressed) shield(pressed, under);
  };
  dialog.addEventListener('close', closed);
}
