import { TavoIcons } from '../../kit/icons';
import { fill, html } from '../../kit/markup';
import { showModally } from '../../kit/modal';

/** Shows an element of the page on the whole screen, and puts it back when that is closed. */
export function enlarge(element: HTMLElement, name: string, closed: () => void): () => void {
  const place = document.createElement('div');
  place.className = 'm3-restore-slot';
  const dialog = document.createElement('dialog');
  dialog.className = 'motion3d-dialog';
  dialog.setAttribute('aria-label', `${name} in 3D`);
  fill(
    dialog,
    html`<header><h2>${name}</h2>
      <button type="button" class="icon-button" aria-label="3D-demonstratie sluiten">${TavoIcons.icon('close')}</button>
    </header>`,
  );
  element.replaceWith(place);
  dialog.append(element);
  document.body.append(dialog);

  const pages = [document.documentElement, document.body];
  const scrolled = pages.map(({ style }) => style.overflow);
  for (const { style } of pages) style.overflow = 'hidden';

  let open = true;
  const close = (): void => {
    if (!open) return;
    open = false;
    left.disconnect();
    pages.forEach(({ style }, index) => {
      style.overflow = scrolled[index]!;
    });
    if (place.isConnected) place.replaceWith(element);
    dialog.close();
    dialog.remove();
    closed();
  };
  // Another account, or a finished workout, takes away the screen that the figure belongs to.
  const left = new MutationObserver(() => {
    if (!place.isConnected) close();
  });
  left.observe(document.body, { childList: true, subtree: true });
  dialog.addEventListener('close', close);
  dialog.querySelector('button')!.addEventListener('click', close);
  showModally(dialog);
  return close;
}
