import './coach.css';
import { closeButton, dialogOf } from '../../../kit/dialog';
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

/** One dialog for everything the coach asks and shows; each screen fills it anew. */
const dialog = dialogOf({
  id: 'coach-dialog',
  title: 'coach-title',
  module: 'training',
  closed: () => TavoExerciseCards.close(),
});

const topBar = ({ label }: Mode): Markup => html`
  <div class="coach-bar">
    <p class="kicker"><strong translate="no">Tavomi.</strong> <span aria-hidden="true">/</span> <span>${label}</span></p>
    ${closeButton()}
  </div>`;

/** Shows a screen, in the open dialog or by opening it, and answers the dialog. */
export function show(name: keyof typeof modes, title: string, body: Markup): HTMLDialogElement {
  const mode = modes[name];
  // A browser lives only in the screen that opened it.
  TavoExerciseCards.close();
  dialog.fail('');
  const { element } = dialog;
  element.className = ['coach-dialog', ...mode.classes].join(' ');
  fill(
    element,
    html`${topBar(mode)}
      <h2 id="coach-title" tabindex="-1">${title}</h2>
      ${body}
      <p class="coach-error notice is-danger" role="alert" hidden></p>`,
  );
  dialog.open();
  return element;
}

export const isOpen = (): boolean => dialog.isOpen;

/** Tells in the dialog what went wrong; the next screen begins without it. */
export function showFailure(message: string): void {
  dialog.fail(message);
  dialog.element.querySelector('.coach-error')?.scrollIntoView({ block: 'nearest' });
}
