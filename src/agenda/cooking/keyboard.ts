/** Less than this is a browser's own bar. */
const KEYBOARD = 120;

/** Keeps the field that is typed in above the keyboard of a phone, which lies over the page. */
export function clearKeyboard(dialog: HTMLElement): void {
  const view = globalThis.visualViewport;
  if (!view) return;
  const reveal = () => {
    const field = dialog.querySelector<HTMLElement>('[data-cook-custom] input:focus');
    const height = field ? Math.max(0, innerHeight - view.height) : 0;
    dialog.style.setProperty('--cook-keyboard', `${height}px`);
    if (height >= KEYBOARD) field?.scrollIntoView({ block: 'center' });
  };
  view.addEventListener('resize', reveal);
  dialog.addEventListener('focusout', () => setTimeout(reveal));
}
