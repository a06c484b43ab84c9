import './add.css';
import { dialogOf } from '../../../kit/dialog';
import { TavoIcons } from '../../../kit/icons';
import { html, type Markup } from '../../../kit/markup';
import { redraw } from '../../../kit/redraw';
import { say } from '../../../language';
import type { MealName } from '../diary-core';
import type { Item } from '../products';
import type { EntrySource } from '../record';
import { endForm } from '../session';
import { setDraft } from './draft';

type Action = (value: string, element: HTMLElement) => unknown;

/** One form of the diary's dialog. */
export interface Step {
  /** Names the look of the dialog. */
  look?: string;
  draw(): Markup;
  /** After each drawing, for parts that draw themselves. */
  drawn?(): void;
  /** By an attribute of the button. */
  presses?: Readonly<Record<string, Action>>;
  /** Something was typed or chosen. */
  input?(field: HTMLInputElement): void;
  submit?(form: HTMLFormElement): unknown;
  /** Instead of closing the dialog. */
  leave?(): void;
  closed?(): void;
}

/** What the first step showed, to return to it. */
export interface View {
  text: string;
  category: string | undefined;
  visible: number;
}

export interface AmountOptions {
  source?: EntrySource;
  /** What the first step showed; nothing when the person did not come from there. */
  back?: View;
  /** The dish that was cooked, for its reminder. */
  cookId?: string | undefined;
  date?: string;
  meal?: MealName;
  /** Begins with the weight of one piece. */
  byPiece?: boolean;
}

/** The steps lead to each other; `index.ts` puts them here. */
interface Steps {
  choose(meal: MealName, view?: Partial<View>, focus?: string): void;
  amount(item: Item, options?: AmountOptions): void;
  composer(id?: string): void;
  ownProduct(id?: string): void;
}
export const steps = {} as Steps;

let current: Step | undefined;

const dialog = dialogOf({
  id: 'diary-dialog',
  className: 'food-sheet',
  translate: false,
  module: 'diary',
  question: true,
  draw(element) {
    if (!current) return;
    redraw(element, current.draw());
    current.drawn?.();
  },
  leave: () => (current?.leave ? current.leave() : dialog.close()),
  closed() {
    const last = current;
    current = undefined;
    setDraft(undefined);
    endForm();
    last?.closed?.();
  },
  made(element) {
    element.addEventListener('click', ({ target }) => {
      const button = target instanceof Element && target.closest<HTMLElement>('button');
      if (button) press(button);
    });
    element.addEventListener('input', ({ target }) => current?.input?.(target as HTMLInputElement));
    element.addEventListener('change', ({ target }) =>
      current?.input?.(target as HTMLInputElement),
    );
    element.addEventListener('submit', (event) => {
      event.preventDefault();
      dialog.attempt(() => current?.submit?.(event.target as HTMLFormElement));
    });
  },
});

function press(button: HTMLElement): void {
  for (const [name, action] of Object.entries(current?.presses ?? {}))
    if (button.hasAttribute(name)) {
      dialog.attempt(() => action(button.getAttribute(name)!, button));
      return;
    }
}

/** Shows a step in place of the one that is open. */
export function show(step: Step, focus?: string): void {
  const last = current;
  current = step;
  if (dialog.isOpen) {
    if (last !== step) last?.closed?.();
    dialog.fail('');
    dialog.element.replaceChildren();
  }
  dialog.element.className = `food-sheet ${step.look ?? ''}`;
  dialog.open();
  dialog.element.scrollTop = 0;
  if (focus) dialog.element.querySelector<HTMLElement>(focus)?.focus({ preventScroll: true });
}

export const isShown = (step: Step): boolean => current === step;
export const sheet = (): HTMLElement => dialog.element;
export const close = (): void => dialog.close();
export const drawAgain = (): void => dialog.draw();

/** Where a failure is told; every step has one, above its strong button. */
export const failure = (): Markup => html`<p class="notice is-warning" role="alert" hidden></p>`;

/** The head of a step without a picture. */
export const head = (
  title: Markup | string,
  kicker?: Markup | string,
  text?: string,
): Markup => html`
  <header class="dialog-head">
    <div>${kicker && html`<p class="kicker">${kicker}</p>`}<h2 id="diary-dialog-title" tabindex="-1">${title}</h2>${text && html`<p class="muted">${text}</p>`}</div>
    ${closeCross()}
  </header>`;

/** Another attribute is for a step that leaves in a way of its own. */
export const closeCross = (attribute = 'data-dialog-leave'): Markup =>
  html`<button type="button" class="icon-button is-filled" ${attribute} aria-label="${say('Sluiten', 'Close')}">${TavoIcons.icon('close', { size: 22 })}</button>`;
