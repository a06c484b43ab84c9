import { confirm } from './confirm';
import {
  clearError,
  dateText,
  enhance,
  isPicker,
  openPicker,
  ownParts,
  refresh,
  showError,
  translateErrors,
} from './fields';
import { followKeyboard, revealField } from './reveal';
import { closeSheet, isSheetOpen, setContext } from './sheet';

const watched = {
  subtree: true,
  childList: true,
  characterData: true,
  attributes: true,
  attributeFilter: [
    ...['disabled', 'readonly', 'required', 'min', 'max', 'step', 'value', 'selected'],
    ...['hidden', 'open', 'label', 'aria-label'],
  ],
};

const isOwn = (node: Node): boolean =>
  Boolean((node instanceof Element ? node : node.parentElement)?.closest(ownParts));

const isNews = ({ target, type, addedNodes, removedNodes }: MutationRecord): boolean =>
  !isOwn(target) &&
  (type !== 'childList' || ![...addedNodes, ...removedNodes].every((node) => isOwn(node)));

function start(): void {
  enhance();
  new MutationObserver((changes) => {
    if (changes.some(isNews)) enhance();
  }).observe(document.body, watched);

  document.addEventListener('reset', () => setTimeout(enhance));
  document.addEventListener('invalid', showError, true);
  for (const type of ['input', 'change']) {
    document.addEventListener(
      type,
      ({ target }) => {
        clearError(target);
        if (isPicker(target)) refresh(target);
      },
      true,
    );
  }
  // A label hands its click to the field, and the field's own chooser must not open.
  document.addEventListener('click', (event) => {
    if (!isPicker(event.target)) return;
    event.preventDefault();
    openPicker(event.target);
  });
  document.addEventListener('focusin', ({ target }) => {
    if (!isPicker(target)) return;
    enhance();
    target.focus();
  });
  window.addEventListener('tavomi-language', () => {
    closeSheet();
    enhance();
    translateErrors();
  });
  window.addEventListener('popstate', () => closeSheet());
  window.addEventListener('pagehide', () => closeSheet());
  followKeyboard();
}

/** Pickers, questions and field errors, the same on every screen and device. */
export const TavoControls = {
  /** Brings every list, date and time field up to date; runs by itself when the page changes. */
  enhance,
  open: openPicker,
  close: (): void => closeSheet(),
  /** Whether a picker or a question is open. */
  isOpen: isSheetOpen,
  /** Asks a Dutch question that has an English twin; see `confirm`. */
  confirm,
  /** `context` lists what must stay the same for an open sheet to keep its meaning. */
  configure(options: { context?: () => readonly unknown[] }): void {
    if (options.context) setContext(options.context);
  },
  dateText,
  revealField,
  start,
};
