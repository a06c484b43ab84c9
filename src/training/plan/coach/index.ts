import { TavoIcons } from '../../../kit/icons';
import { later } from '../../../kit/later';
import { html, type Markup } from '../../../kit/markup';
import { say } from '../../../language';
import { accountId, app } from '../../../modules/app';
import { TavoModules } from '../../../modules/registry';
import { PelaLibrary } from '../../exercises';
import { openSport } from '../../sports/clocks';
import { type CoachHooks, hooks, setHooks } from './hooks';

type Screens = typeof import('./screens');

const screens = later(async () => {
  const arrived = await import('./screens');
  arrived.start();
  return arrived;
});

/** What a press on a button does, by its attribute; the buttons also stand outside the dialog. */
const presses: readonly (readonly [
  attribute: string,
  action: (screens: Screens, value: string) => unknown,
])[] = [
  ['data-review-adjust', ({ adjust }, key) => adjust(key)],
  ['data-coach-later', ({ leave }) => leave()],
  ['data-coach-intake', () => openWizard()],
  ['data-coach-close', ({ leave }) => leave()],
  ['data-coach-prev', ({ back }) => back()],
  ['data-strength-layout', ({ openLayout }) => openLayout()],
  ['data-coach-library', ({ browse }) => browse('library')],
  ['data-coach-edit', ({ openEditor }, letter) => openEditor(letter)],
  ['data-coach-add', ({ pick }) => pick()],
  ['data-coach-editor-back', ({ backToEditor }) => backToEditor()],
  ['data-coach-remove', ({ remove }, index) => remove(index)],
  ['data-coach-up', ({ moveUp }, index) => moveUp(index)],
];

function tell(error: unknown): void {
  const { message } = error as Error;
  if (screens.part?.isOpen()) screens.part.showFailure(message);
  else hooks().notify(message);
}

async function press(button: Element): Promise<void> {
  const asked = accountId();
  for (const [attribute, action] of presses) {
    const value = button.getAttribute(attribute);
    if (value !== null) await screens.use((part) => asked === accountId() && action(part, value));
  }
}

/** The way to every exercise, for the screens about training. */
const libraryButton = (): Markup =>
  html`<button type="button" class="button is-small" translate="no" data-coach-library>${TavoIcons.icon('dumbbell')}<span>${say('Alle', 'All')} ${PelaLibrary.all.length} ${say('oefeningen', 'exercises')}</span></button>`;

function openWizard(): void {
  const asked = accountId();
  screens
    .use(async (part) => {
      await part.fetchPages();
      if (asked === accountId()) part.openWizard();
    })
    .catch(tell);
}

/** The personal training plan: everything that is asked for it and shown of it. */
export const PelaCoach = {
  configure(given: CoachHooks): void {
    setHooks(given);
    document.addEventListener('click', ({ target }) => {
      const button = target instanceof Element && target.closest('button');
      if (button) press(button).catch(tell);
    });
  },

  /** Asks the questions of the plan by itself, once for each visit; answers whether it does. */
  maybe(): boolean {
    const { coaching, onboarding } = app.logbook();
    if (!TavoModules.active('training') || !accountId()) return false;
    if (coaching?.complete || onboarding?.training || document.querySelector('dialog[open]'))
      return false;
    if (screens.part?.wasReminded(accountId())) return false;
    openWizard();
    return true;
  },

  /** Opens the questions, where they were left. */
  openWizard,
  /** Does what Escape does, when anything of the coach is open. */
  leave: (): void => screens.part?.leave(),

  /**
   * For the situation dialog, when it opens: what it calls once it closed, with whether it saved, so
   * that the questions under it go on. Nothing while none are open.
   */
  beginHealthEdit: (): ((saved: boolean) => void) | null => screens.part?.beginHealthEdit() ?? null,

  /** Called on every redraw of the application. */
  session: (): void => screens.part?.session(),
  forget: (): void => screens.part?.forget(),
  libraryButton,
  /** Opens the clock and the form of a sport session. */
  openSport: (task: string): void => openSport(task),
};
