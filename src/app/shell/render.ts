import { TavoAttention } from '../../agenda/attention';
import { TavoModules } from '../../life/modules-core';
import { TavoModulesUI } from '../../life/modules-ui';
import { TavoExerciseCards } from '../../training/library-ui';
import { TavoScrollMemory } from '../kit/scroll';
import { renderAuth } from './auth';
import { byId } from './dom';
import { shell } from './state';
import { status } from './status';
import { pauseModuleTraining } from './training';
import { addressOf, isView, screenOf, showSection } from './views';

/** The modules may have changed since the view was chosen: another one may have to take its place. */
function settleView(): void {
  const allowed = TavoModules.resolve(shell.state, shell.view);
  const view = isView(allowed) ? allowed : 'home';
  const moved = view !== shell.view;
  shell.view = view;
  if (shell.user && (moved || history.state?.view !== view))
    history.replaceState({ view }, '', addressOf(view));
}

/** The dialogs that show something of a module. */
const moduleDialogs = {
  training: ['coach-dialog', 'training-log-dialog', 'week-pause-dialog'],
  progress: ['weight-dialog'],
} as const;

function closeDialogs(): void {
  for (const [module, ids] of Object.entries(moduleDialogs)) {
    if (TavoModules.enabled(shell.state, module)) continue;
    for (const id of ids) document.querySelector<HTMLDialogElement>(`#${id}`)?.close();
  }
}

/**
 * Brings the page in line with the shell's state. Every change of the logbook ends here, so nothing
 * else has to keep the page up to date. The steps depend on their order.
 */
export function render(): void {
  settleView();
  TavoModulesUI.session();
  TavoExerciseCards.session();
  if (shell.user && !TavoModules.enabled(shell.state, 'training')) pauseModuleTraining();
  document.body.dataset.view = shell.view;
  renderAuth();
  TavoAttention.refresh();
  if (!shell.user) return;
  closeDialogs();

  const screen = screenOf(shell.view);
  byId('page-title').textContent = screen.title;
  byId('page-intro').textContent = screen.intro ?? '';
  const section = showSection(shell.view);
  TavoScrollMemory.keep(() => screen.draw(section));
  TavoModulesUI.prune(section);
  TavoModulesUI.navigation(shell.view);
  status();
  shell.renderedView = shell.view;
}
