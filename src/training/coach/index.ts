import { close, createDialog, isOpen, showFailure } from './dialog';
import { type CoachHooks, hooks, setHooks } from './hooks';
import { libraryButton, openLibrary } from './library';

/** What a press on a button does, by its attribute; the buttons also stand outside the dialog. */
const presses: readonly (readonly [attribute: string, action: (value: string) => unknown])[] = [
  ['data-coach-close', close],
  ['data-coach-library', openLibrary],
];

function tell(error: unknown): void {
  const { message } = error as Error;
  if (isOpen()) showFailure(message);
  else hooks().notify(message);
}

async function press(button: Element): Promise<void> {
  for (const [attribute, action] of presses) {
    const value = button.getAttribute(attribute);
    if (value !== null) await action(value);
  }
}

/** The personal training plan: everything that is asked for it and shown of it. */
export const PelaCoach = {
  configure(given: CoachHooks): void {
    setHooks(given);
    createDialog();
    document.addEventListener('click', ({ target }) => {
      const button = target instanceof Element && target.closest('button');
      if (button) press(button).catch(tell);
    });
  },
  libraryButton,
};
