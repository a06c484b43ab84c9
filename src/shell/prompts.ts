import { TavoAttention } from '../agenda/attention/attention';
import { maybeAppIntro } from '../home/app-intro';
import { TavoModulesUI } from '../modules';
import { TavoModules } from '../modules/registry';
import { features } from './features';
import { shell } from './state';

/**
 * What may still be asked or told once the modules are chosen, in this order: the questions of the
 * training plan, of the calorie target and of the recipes, the tour, the choice of strength
 * benchmarks and the outcome of a weight route. Each answers whether it opened something, so that one
 * run opens at most one.
 */
const prompts: readonly (() => boolean)[] = [() => maybeAppIntro()];

/** Questions that were left halfway wait on Home; nothing else is asked until then. */
function halfway(): boolean {
  const { onboarding } = shell.state;
  const waits = (module: string, answers: unknown) =>
    answers !== undefined && TavoModules.enabled(shell.state, module);
  return (
    waits('training', onboarding?.training) ||
    waits('diary', onboarding?.nutrition) ||
    (features.recipeQuestions?.pending() ?? false)
  );
}

/** Asks the first thing that is still open, unless the user is busy with something else. */
export function remind(): void {
  if (document.querySelector('#tavo-picker[open]') || TavoModulesUI.maybe()) return;
  if (!shell.user || document.hidden || document.querySelector('dialog[open]')) return;
  if (halfway() || prompts.some((prompt) => prompt())) return;
  TavoAttention.refresh();
}
