import { TavoAttention } from '../agenda/attention/attention';
import { TavoControls } from '../kit/controls';
import { TavoModulesUI } from '../modules';
import { promptNames } from '../modules/places';
import { TavoModules } from '../modules/registry';
import { questionsWait } from '../nutrition/energy/goal';
import { features, isTraining } from './room-calls';
import { shell } from './state';

/** Questions that were left halfway wait on Home; nothing else is asked until then. */
export function halfway(): boolean {
  const talk = shell.state.onboarding?.training;
  return (
    (talk !== undefined && TavoModules.enabled(shell.state, 'training')) ||
    questionsWait(shell.state) ||
    features().some((room) => room.halfway?.())
  );
}

/** Asks the first thing that is still open, unless the user is busy with something else. */
export function remind(): void {
  if (TavoControls.isOpen() || TavoModulesUI.maybe()) return;
  if (!shell.user || document.hidden || document.querySelector('dialog[open]')) return;
  // Nobody who trains is called away by a question.
  if (isTraining()) return;
  if (halfway()) return;
  if (promptNames.some((name) => features().some((room) => room.prompts?.[name]?.()))) return;
  TavoAttention.refresh();
}
