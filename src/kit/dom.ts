import { TavoI18n } from '../language';

/** An element of the page's own frame, which is always there. */
export const byId = <E extends HTMLElement = HTMLElement>(id: string): E =>
  document.getElementById(id) as E;

/**
 * Writes a text when it is another one: a clock that ticks then lays out nothing between its seconds, and
 * what is read aloud is read once.
 */
export function writeText(element: Element | null | undefined, text: string): void {
  if (element && element.textContent !== text) element.textContent = text;
}

/**
 * Gives a heading other words, and answers it. A screen reader that is sent to a heading whose words have
 * just changed says the old ones, so other words come with another heading.
 */
export function rename(heading: HTMLElement, words: string): HTMLElement {
  if (heading.textContent === words) return heading;
  const next = heading.cloneNode() as HTMLElement;
  next.textContent = words;
  const hadFocus = document.activeElement === heading;
  heading.replaceWith(next);
  if (hadFocus) next.focus({ preventScroll: true });
  return next;
}

/** Whether it takes part in the page: what is folded or on another screen keeps its boxes. */
export const isLaidOut = (element: Element): boolean =>
  element.isConnected &&
  !element.parentElement?.closest('details:not([open]), .screen[hidden]') &&
  element.getClientRects().length > 0;

/** Does what can wait until the frame that is being made is seen. */
export const afterFrame = (action: () => unknown): void =>
  void requestAnimationFrame(() => setTimeout(action));

/** Does what nobody waits for once the page has nothing else to do, at the latest after `timeout`. */
export function whenIdle(action: () => unknown, timeout = 1500): void {
  // Some browsers don't tell when they are idle.
  if ('requestIdleCallback' in window) requestIdleCallback(() => void action(), { timeout });
  else setTimeout(action, 200);
}

let toast: HTMLElement | undefined;
let hide: ReturnType<typeof setTimeout> | undefined;

const onTop = (): Element | undefined => [...document.querySelectorAll('dialog:modal')].at(-1);

/**
 * Behind a modal dialog nothing is seen or read aloud, so a message moves into the one on top, and
 * out of it when that closes.
 */
function place(message: HTMLElement): void {
  const dialog = onTop();
  const host = dialog ?? document.body;
  if (message.parentElement !== host) host.append(message);
  dialog?.addEventListener(
    'close',
    () => {
      if (!message.hidden && message.parentElement === dialog) place(message);
    },
    { once: true },
  );
  // Older browsers show it inside the dialog's own edges.
  if (message.popover && !message.matches(':popover-open')) message.showPopover();
}

/** How long a screen reader needs to notice a place that has just appeared. */
const NOTICED = 150;
/** How long a message stays. */
const READ = 5000;

/**
 * Shows a message; a new one takes the place of the last. A dialog that it has to stand in may speak for
 * itself, so it is put into the language of the moment here. Screen readers only tell of words that come
 * into a place they know, so for them it arrives a moment later.
 */
export function notify(text: string, duration = READ): void {
  const message = TavoI18n.t(text);
  toast ??= byId('toast');
  const shown = toast;
  const seen = document.createElement('span');
  seen.setAttribute('aria-hidden', 'true');
  seen.textContent = message;
  shown.replaceChildren(seen);
  setTimeout(() => {
    if (seen.parentNode === shown) shown.textContent = message;
  }, NOTICED);
  shown.hidden = false;
  place(shown);
  clearTimeout(hide);
  hide = setTimeout(() => {
    shown.hidden = true;
  }, duration);
}

let voice: HTMLElement | undefined;
let telling: ReturnType<typeof setTimeout> | undefined;

/**
 * Says to a screen reader alone what everybody else sees change, in the language of the moment. Of what is
 * told in quick succession it says the last.
 */
export function tell(text: string): void {
  voice ??= document.createElement('p');
  const spoken = voice;
  spoken.className = 'visually-hidden';
  spoken.role = 'status';
  spoken.translate = false;
  spoken.textContent = '';
  if (spoken.parentElement !== (onTop() ?? document.body)) place(spoken);
  clearTimeout(telling);
  telling = setTimeout(() => {
    spoken.textContent = text;
    // Whoever reads on through the page doesn't meet it there.
    telling = setTimeout(() => spoken.replaceChildren(), READ);
  }, NOTICED);
}

/** Takes the last messages off the page, with their words. */
export function endMessage(): void {
  clearTimeout(telling);
  voice?.replaceChildren();
  if (!toast) return;
  toast.hidden = true;
  toast.replaceChildren();
}
