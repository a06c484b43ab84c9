import { say, TavoI18n } from '../language';
import type { ModuleId } from '../modules/registry';
import { TavoIcons } from './icons';
import { html, type Markup } from './markup';
import { showModally } from './modal';
import { findAgain } from './redraw';

export interface DialogOptions {
  id: string;
  /** The id of the heading that names the dialog; `<id>-title` when left out. */
  title?: string;
  className?: string;
  /** `false` when the texts are in the language of the moment already (`say`). */
  translate?: false;
  /**
   * A dialog shows something of the account it was opened for: nobody else can open it, and it
   * closes when the account changes. With `anyone` it outlives that, and opens without an account.
   */
  anyone?: true;
  /** The module it belongs to: it does not open while that is off, and closes when it goes off. */
  module?: ModuleId;
  /** The whole screen of a phone; wider screens show the usual dialog. */
  fullScreen?: true;
  /** It shows a training or a dish that is going on: what leads back there is hidden meanwhile. */
  session?: true;
  /** It asks what the application needs to know; the next thing to ask comes once it closes. */
  question?: true;
  /**
   * What Escape, the back gesture and a press on `closeButton` do: they close the dialog when this
   * is left out. With `false` there is no way around an answer.
   */
  leave?: (() => void) | false;
  /** A press outside the dialog leaves it too. */
  outside?: true;
  /** What has the focus at first; the heading when left out. */
  focus?: string;
  /** What gets the focus at the end, when that is not what had it before. */
  returnTo?: () => HTMLElement | null;
  /**
   * Draws everything in the dialog, with `redraw` so that what was typed stays: at each opening (in
   * an empty one), after a change of language and at each `draw()`.
   */
  draw?: (element: HTMLDialogElement) => void;
  /** Once, for the listeners. */
  made?: (element: HTMLDialogElement) => void;
  /** After each closing, whatever closed it. */
  closed?: () => void;
}

export interface Dialog {
  readonly element: HTMLDialogElement;
  readonly isOpen: boolean;
  /** Whether an action runs that must not be left alone. */
  readonly isBusy: boolean;
  /** Draws it, shows it and gives it the focus. Answers `false` when it may not open now. */
  open(): boolean;
  /** Draws it anew when it is open. */
  draw(): void;
  /** Closes it without asking `leave`. */
  close(): void;
  /** Does what Escape does. */
  leave(): void;
  /** Shows a sentence in its `role="alert"` line and reads it aloud; an empty one hides the line. */
  fail(text: string): void;
  /** Does something at once; a failure is told in the dialog, where everything that was typed stays. */
  attempt(action: () => unknown): void;
  /**
   * Runs one action at a time. Until it ends nothing in the dialog can be pressed and it can't be
   * left; a change of account still closes it. When it fails, `explain` gives the sentence to show.
   * Answers whether it succeeded in a dialog that is still open for the same person.
   */
  during(action: () => Promise<unknown>, explain: (error: unknown) => string): Promise<boolean>;
}

interface DialogContext {
  /** The signed-in account. */
  account(): string | undefined;
  isOn(module: ModuleId): boolean;
  /** A dialog that is a `question` closed. */
  asked?(): void;
}

let context: DialogContext = { account: () => undefined, isOn: () => true };

/** Told once by the application: dialogs look here whose they are. */
export const setDialogContext = (next: DialogContext): void => {
  context = next;
};

interface OpenDialog {
  element: HTMLDialogElement;
  session: boolean;
  belongs(): boolean;
  close(): void;
  leave(): void;
}

/** In the order in which they were opened. */
const opened = new Set<OpenDialog>();

/** Whether a dialog shows a session that is going on. */
export const isSessionShown = (): boolean => [...opened].some(({ session }) => session);

/** Closes what was opened for another account, or for a module that is off now. */
export function closeForeignDialogs(): void {
  for (const one of [...opened].reverse()) if (!one.belongs()) one.close();
}

/** Those that have shown something of an account. */
const personal = new Set<Dialog>();

/** Leaves nothing of an account in any dialog. One whose action led here ends by itself. */
export function emptyDialogs(): void {
  for (const dialog of personal) if (!dialog.isBusy) dialog.close();
  for (const { isOpen, element } of personal) if (!isOpen) element.replaceChildren();
}

/**
 * A browser closes on a second Escape whatever "cancel" says, unless the key itself is taken. The
 * focus may be outside the dialog by then, when its button was switched off.
 */
function takeEscape(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  const top = [...opened].at(-1);
  if (!top) return;
  const others = [...document.querySelectorAll('dialog:modal')].filter(
    (element) => ![...opened].some((one) => one.element === element),
  );
  // A sheet on top of the dialog closes by itself.
  if (others.length > 0) return;
  event.preventDefault();
  top.leave();
}

/** Whether a press is on what lies behind a dialog; its own edge counts as the dialog. */
function isOutside(element: HTMLDialogElement, { target, clientX, clientY }: MouseEvent): boolean {
  const { left, right, top, bottom } = element.getBoundingClientRect();
  const inside = clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
  return target === element && !inside;
}

/** Runs `leave` for a press outside; a drag that only ends there was not meant to close anything. */
export function leaveOutside(element: HTMLDialogElement, leave: () => void): void {
  let began = false;
  element.addEventListener('pointerdown', (event) => {
    began = isOutside(element, event);
  });
  element.addEventListener('click', (event) => {
    if (began && isOutside(element, event)) leave();
  });
}

/**
 * The cross in the head of a dialog. Any button with `data-dialog-leave` does the same; another attribute
 * is for a cross that does more than leave.
 */
export const closeButton = (attribute = 'data-dialog-leave'): Markup =>
  html`<button type="button" class="icon-button" translate="no" ${attribute} aria-label="${say('Sluiten', 'Close')}">${TavoIcons.icon('close')}</button>`;

const isReachable = (element: HTMLElement): boolean =>
  element.isConnected && !element.closest('[hidden], dialog:not([open])');

type Control = HTMLButtonElement | HTMLInputElement;

/**
 * The one way to make a dialog: named at the top of a module, made at its first use and kept.
 *
 *     const dialog = dialogOf({
 *       id: 'goal-dialog',
 *       translate: false,
 *       module: 'progress',
 *       draw: (element) => redraw(element, content()),
 *       made: (element) => element.addEventListener('click', press),
 *     });
 *     dialog.open();
 *
 * The content is a `.dialog-head` with an `h2 id="goal-dialog-title" tabindex="-1"` and
 * `closeButton()`, a `.dialog-body` and, when it has buttons, a `.dialog-foot`. Questions with two
 * answers are asked with `TavoControls.confirm` instead.
 */
export function dialogOf(options: DialogOptions): Dialog {
  const { id, title = `${id}-title`, module } = options;
  let made: HTMLDialogElement | undefined;
  /** Another one for each opening, so that a late answer knows whether it is still awaited. */
  let opening: { account: string | undefined; origin: Element | null } | undefined;
  let busy = false;
  /** Stays in sight when the dialog is drawn anew. */
  let problem = '';
  let disabled: Control[] = [];

  const isAllowed = (): boolean =>
    (options.anyone || context.account() !== undefined) && (!module || context.isOn(module));

  const self: OpenDialog = {
    get element() {
      return element();
    },
    session: options.session === true,
    belongs: () =>
      isAllowed() && (options.anyone === true || context.account() === opening?.account),
    close,
    leave,
  };

  function make(): HTMLDialogElement {
    const dialog = document.createElement('dialog');
    dialog.id = id;
    dialog.className = options.className ?? '';
    dialog.classList.toggle('is-full', options.fullScreen === true);
    if (options.translate === false) dialog.translate = false;
    dialog.setAttribute('aria-labelledby', title);
    dialog.addEventListener('cancel', (event) => {
      if (event.target !== dialog) return;
      event.preventDefault();
      leave();
    });
    dialog.addEventListener('close', ({ target }) => {
      if (target !== dialog || dialog.open || !opening) return;
      // The browser closed it by force, which is no more than a wish to leave.
      if (!self.belongs()) return close();
      showModally(dialog);
      leave();
    });
    if (options.question) dialog.addEventListener('close', () => context.asked?.());
    dialog.addEventListener('click', ({ target }) => {
      if (target instanceof Element && target.closest('[data-dialog-leave]')) leave();
    });
    // The account may have changed since the last redraw.
    for (const type of ['click', 'change', 'submit'])
      dialog.addEventListener(type, refuseForeign, true);
    if (options.outside) leaveOutside(dialog, leave);
    document.addEventListener('keydown', takeEscape);
    window.addEventListener('tavomi-language', draw);
    document.body.append(dialog);
    return dialog;
  }

  function refuseForeign(event: Event): void {
    if (!opening || self.belongs()) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    close();
  }

  function element(): HTMLDialogElement {
    if (!made) {
      made = make();
      if (!options.anyone) personal.add(handle);
      options.made?.(made);
    }
    return made;
  }

  function draw(): void {
    if (!opening) return;
    options.draw?.(element());
    if (problem) showError(made, problem);
    if (busy) disable();
  }

  function open(): boolean {
    if (!isAllowed()) return false;
    if (!self.belongs()) close();
    const dialog = element();
    if (!opening) {
      opening = { account: context.account(), origin: document.activeElement };
      if (options.draw) dialog.replaceChildren();
      try {
        draw();
        showModally(dialog);
      } catch (error) {
        // What can't be drawn is not open, and may be tried again.
        opening = undefined;
        throw error;
      }
      opened.add(self);
    } else draw();
    dialog.scrollTop = 0;
    const first = options.focus && dialog.querySelector<HTMLElement>(options.focus);
    (first || document.getElementById(title))?.focus({ preventScroll: true });
    return true;
  }

  function close(): void {
    if (!opening) return;
    const { origin } = opening;
    opening = undefined;
    opened.delete(self);
    setBusy(false);
    fail('');
    element().close();
    giveBack(origin);
    options.closed?.();
  }

  /** What opened the dialog may have been drawn anew since, or be gone. */
  function giveBack(origin: Element | null): void {
    const wanted = options.returnTo ? options.returnTo() : origin;
    if (!wanted || wanted === document.body) return;
    const places = [
      wanted,
      findAgain(document.body, wanted),
      document.getElementById('page-title'),
    ];
    const place = places.find((one) => one instanceof HTMLElement && isReachable(one));
    (place as HTMLElement | undefined)?.focus({ preventScroll: true });
  }

  function leave(): void {
    if (!opening || busy || options.leave === false) return;
    if (options.leave) options.leave();
    else close();
  }

  function disable(): void {
    const controls = element().querySelectorAll<Control>('button, input, select, textarea');
    const free = [...controls].filter((control) => !control.disabled);
    for (const control of free) control.disabled = true;
    disabled = [...disabled, ...free];
  }

  function setBusy(next: boolean): void {
    if (busy === next) return;
    busy = next;
    element().setAttribute('aria-busy', String(next));
    if (next) disable();
    else {
      for (const control of disabled) control.disabled = false;
      disabled = [];
    }
  }

  function fail(text: string): void {
    problem = text;
    showError(made, text, text !== '');
  }

  function attempt(action: () => unknown): void {
    fail('');
    try {
      action();
    } catch (error) {
      fail(TavoI18n.t((error as Error).message));
    }
  }

  async function during(
    action: () => Promise<unknown>,
    explain: (error: unknown) => string,
  ): Promise<boolean> {
    const mine = opening;
    if (busy || !mine) return false;
    const focused = document.activeElement;
    fail('');
    setBusy(true);
    let failure: string | undefined;
    try {
      await action();
    } catch (error) {
      failure = explain(error);
    }
    if (opening !== mine) return false;
    if (!self.belongs()) {
      close();
      return false;
    }
    setBusy(false);
    fail(failure ?? '');
    // A control that is switched off loses the focus.
    if (focused instanceof HTMLElement && !element().contains(document.activeElement))
      (focused.isConnected ? focused : findAgain(element(), focused))?.focus();
    return failure === undefined;
  }

  const handle: Dialog = {
    get element() {
      return element();
    },
    get isOpen() {
      return opening !== undefined;
    },
    get isBusy() {
      return busy;
    },
    open,
    draw,
    close,
    leave,
    fail,
    attempt,
    during,
  };
  return handle;
}

/**
 * The line of a dialog that reads a failure aloud; an empty text hides it. What fails the same way `again`
 * comes in another line: words that stand there already are not read.
 */
function showError(dialog: Element | undefined, text: string, again = false): void {
  let line = dialog?.querySelector<HTMLElement>('[role=alert]');
  if (!line) return;
  if (again) {
    const next = line.cloneNode() as HTMLElement;
    line.replaceWith(next);
    line = next;
  }
  line.textContent = text;
  line.hidden = text === '';
}
