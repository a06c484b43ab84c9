import './coach.css';
import { closeButton, dialogOf } from '../../../kit/dialog';
import { fill, html, type Markup } from '../../../kit/markup';
import { TavoExerciseCards } from '../../exercises/browser';
import { hooks } from './hooks';

/** How the dialog looks while it shows one kind of screen. */
interface Mode {
  /** Behind the name of the application in the top bar. */
  label: string;
  classes: readonly string[];
}

const modes = {
  wizard: { label: 'Persoonlijk profiel', classes: ['coach-fullscreen', 'is-full'] },
  editor: { label: 'Schema bewerken', classes: [] },
  layout: { label: 'Mijn trainingsindeling', classes: [] },
  picker: { label: 'Oefenbibliotheek', classes: ['exercise-browser-dialog'] },
  library: { label: 'Oefenbibliotheek', classes: ['exercise-browser-dialog'] },
} as const satisfies Record<string, Mode>;
type ModeName = keyof typeof modes;

interface Shown {
  mode: ModeName;
  /** What Escape and the back gesture do; they close the dialog when this is left out. */
  leave?: () => void;
  /** After the dialog closed, whatever closed it. */
  closed?: () => void;
}
let shown: Shown = { mode: 'library' };

/** Whoever closed the coach once isn't asked again by itself until the page is loaded anew. */
const reminded = new Set<string | undefined>();
export const wasReminded = (account: string | undefined): boolean => reminded.has(account);

/** One dialog for everything the coach asks and shows; each screen fills it anew. */
const dialog = dialogOf({
  id: 'coach-dialog',
  title: 'coach-title',
  module: 'training',
  question: true,
  leave() {
    reminded.add(hooks().identity());
    if (shown.leave) shown.leave();
    else close();
  },
  closed() {
    TavoExerciseCards.close();
    shown.closed?.();
  },
});

export const topBar = (mode: ModeName, way: Markup = closeButton()): Markup => html`
  <div class="coach-bar">
    <p class="kicker"><strong translate="no">Tavomi.</strong> <span aria-hidden="true">/</span> <span>${modes[mode].label}</span></p>
    ${way}
  </div>`;

/** Where a screen says what went wrong. */
export const alertLine = (): Markup =>
  html`<p class="coach-error notice is-danger" role="alert" hidden></p>`;

/** Shows a screen with a frame of its own, in the open dialog or by opening it. */
export function showBare(next: Shown, content: Markup): HTMLDialogElement {
  // A browser lives only in the screen that opened it.
  TavoExerciseCards.close();
  dialog.fail('');
  shown = next;
  const { element } = dialog;
  element.className = ['coach-dialog', ...modes[next.mode].classes].join(' ');
  fill(element, content);
  dialog.open();
  return element;
}

/** Shows a screen, which holds an alert line, and answers the dialog. */
export const show = (
  mode: ModeName,
  title: string | Markup,
  body: Markup,
  closed?: () => void,
): HTMLDialogElement =>
  showBare(
    { mode, ...(closed && { closed }) },
    html`${topBar(mode)}
      <h2 id="coach-title" tabindex="-1">${title}</h2>
      ${body}`,
  );

/** The open dialog, while it shows this kind of screen. */
export const showing = (mode: ModeName): HTMLDialogElement | undefined =>
  dialog.isOpen && shown.mode === mode ? dialog.element : undefined;

export const element = (): HTMLDialogElement => dialog.element;
export const isOpen = (): boolean => dialog.isOpen;
export const close = (): void => dialog.close();
export const leave = (): void => dialog.leave();

/** Tells in the dialog what went wrong; the next screen begins without it. */
export function showFailure(message: string): void {
  dialog.fail(message);
  if (message) dialog.element.querySelector('.coach-error')?.scrollIntoView({ block: 'nearest' });
}
