import { notify } from '../kit/dom';
import { TavoScrollMemory } from '../kit/scroll';
import type { Action, Feature } from '../modules/feature';
import { TavoModules } from '../modules/registry';
import { features } from './room-calls';
import { shell } from './state';
import { revealTarget, switchView } from './travel';
import { screenOf } from './views';

/** A brand link or a navigation entry; what shows one thing of a screen leads back to the screen. */
function goTo(view: string, { dataset }: HTMLElement): void {
  const focus = dataset.focusTarget;
  const shown = TavoScrollMemory.current();
  const same = TavoModules.resolve(shell.state, view) === shell.view && !focus;
  switchView(view, { focus });
  if (same && TavoScrollMemory.current() === shown) TavoScrollMemory.top();
}

const own: Readonly<Record<string, Action>> = {
  'data-view': goTo,
  'data-focus-target'(target, { dataset }) {
    if (dataset.view) return;
    const { part } = screenOf(shell.view);
    if (part?.reveal) part.reveal(target);
    else revealTarget(target, false);
  },
};

/** Whatever goes wrong is told in the sentence that the error carries. */
const tell = (error: unknown): void => notify((error as Error).message);

/** Runs what the rooms do for an element, in their order. */
async function run(kind: 'presses' | 'changes', element: HTMLElement): Promise<void> {
  const given = features().map((room: Feature) => room[kind] ?? {});
  for (const actions of kind === 'presses' ? [own, ...given] : given)
    for (const [name, action] of Object.entries(actions)) {
      const isId = name.startsWith('#');
      if (isId ? element.id === name.slice(1) : element.hasAttribute(name))
        await action(isId ? '' : element.getAttribute(name)!, element);
    }
}

export function listen(): void {
  document.addEventListener('click', (event) => {
    const { target } = event;
    const element =
      target instanceof Element && target.closest<HTMLElement>('button, a[data-view]');
    if (!element) return;
    if (element.tagName === 'A') event.preventDefault();
    run('presses', element).catch(tell);
  });
  document.addEventListener('submit', (event) => {
    event.preventDefault();
    const form = event.target as HTMLFormElement;
    // A field named "id" would hide the form's own.
    const id = form.getAttribute('id') ?? '';
    for (const { forms } of features())
      if (forms && Object.hasOwn(forms, id)) Promise.resolve(form).then(forms[id]).catch(tell);
  });
  document.addEventListener('change', ({ target }) => {
    if (target instanceof HTMLElement) run('changes', target).catch(tell);
  });
}
