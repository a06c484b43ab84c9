import './coach.css';
import { showError } from '../../../kit/dialog';
import { TavoIcons } from '../../../kit/icons';
import { fill, html, type Markup } from '../../../kit/markup';
import { TavoExerciseCards } from '../../exercises/browser';

/** How the dialog looks while it shows one kind of screen. */
interface Mode {
  /** Behind the name of the application in the top bar. */
  label: string;
  classes: readonly string[];
}

const modes = {
  library: { label: 'Oefenbibliotheek', classes: ['exercise-browser-dialog'] },
} as const satisfies Record<string, Mode>;

let dialog: HTMLDialogElement;

/** One dialog for everything the coach asks and shows; each screen fills it anew. */
export function createDialog(): void {
  dialog = document.createElement('dialog');
  dialog.id = 'coach-dialog';
  dialog.setAttribute('aria-labelledby', 'coach-title');
  dialog.addEventListener('close', () => {
    // The event comes later than the closing: another screen may be open by now.
    if (!dialog.open) TavoExerciseCards.close();
  });
  document.body.append(dialog);
}

const topBar = ({ label }: Mode): Markup => html`
  <div class="coach-bar">
    <p class="kicker"><strong translate="no">Tavomi.</strong> <span aria-hidden="true">/</span> <span>${label}</span></p>
    <button type="button" class="icon-button" data-coach-close aria-label="Sluiten">${TavoIcons.icon('close')}</button>
  </div>`;

/** Shows a screen, in the open dialog or by opening it, and answers the dialog. */
export function show(name: keyof typeof modes, title: string, body: Markup): HTMLDialogElement {
  const mode = modes[name];
  // A browser lives only in the screen that opened it.
  TavoExerciseCards.close();
  dialog.className = ['coach-dialog', ...mode.classes].join(' ');
  fill(
    dialog,
    html`${topBar(mode)}
      <h2 id="coach-title">${title}</h2>
      ${body}
      <p class="coach-error notice is-danger" role="alert" hidden></p>`,
  );
  if (!dialog.open) dialog.showModal();
  dialog.scrollTop = 0;
  return dialog;
}

export const close = (): void => dialog.close();
export const isOpen = (): boolean => dialog.open;

/** Tells in the dialog what went wrong; the next screen begins without it. */
export function showFailure(message: string): void {
  showError(dialog, message);
  dialog.querySelector('.coach-error')?.scrollIntoView({ block: 'nearest' });
}
