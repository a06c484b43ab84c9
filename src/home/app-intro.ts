/*
 * Runs the introduction in one dialog, made at the first showing and used again afterwards.
 * `showAppIntro` opens it on the overview; from there a click on a marked button goes through
 * `presses`, which draws another step or finishes. `step` remembers where the reader is, and
 * `draw` is the one place that changes it.
 */
import { modal } from '../kit/dialog';
import { fill } from '../kit/markup';
import { TavoModules } from '../modules/registry';
import { features } from '../shell/features';
import { hasSeen, markSeen } from '../shell/introductions';
import { remind } from '../shell/prompts';
import { shell } from '../shell/state';

let dialog: HTMLDialogElement | undefined;
const OVERVIEW = -1;
let step = OVERVIEW;

function draw(next: number): void {
  const { tour } = features;
  const pages = TavoModules.catalogue.filter(({ id }) => TavoModules.active(id));
  if (!dialog || !tour || (next !== OVERVIEW && pages.length === 0)) return;
  // Past the last page nothing moves: with 3 pages, a next from step 2 asks for 3 and stays at 2.
  // The overview goes round the clamp, which would turn its -1 into 0.
  step = next === OVERVIEW ? next : Math.max(0, Math.min(next, pages.length - 1));
  fill(dialog, step === OVERVIEW ? tour.overview(pages) : tour.page(pages[step]!, pages, step));
  dialog.scrollTop = 0;
  dialog.querySelector<HTMLElement>('#app-intro-title')?.focus({ preventScroll: true });
}

function finish(): void {
  markSeen('tour');
  dialog?.close();
  remind();
}

/**
 * Back has to stop at 0 by itself, since `draw(-1)` would mean the overview.
 */
const presses: readonly (readonly [selector: string, action: () => void])[] = [
  ['[data-intro-details]', () => draw(0)],
  ['[data-intro-next]', () => draw(step + 1)],
  ['[data-intro-back]', () => draw(Math.max(0, step - 1))],
  ['[data-intro-finish]', finish],
];

function build(): HTMLDialogElement {
  const made = modal('app-intro', 'app-intro-title', finish);
  made.addEventListener('click', ({ target }) => {
    const pressed = presses.find(
      ([selector]) => target instanceof Element && target.closest(selector),
    );
    pressed?.[1]();
  });
  return made;
}

/** Shows what the chosen modules do, from the overview on. */
export function showAppIntro(): void {
  if (!features.tour) return;
  dialog ??= build();
  // Opening comes before drawing, as a title in a closed dialog cannot take the focus.
  if (!dialog.open) dialog.showModal();
  draw(OVERVIEW);
}

/** Shows the tour to an account that has never seen it; answers whether it opened. */
export function maybeAppIntro(): boolean {
  if (!features.tour || !shell.user || hasSeen('tour')) return false;
  showAppIntro();
  return true;
}
