import { say, TavoI18n } from '../../language';
import type { LibraryRecipe } from '../../recipes/library/book';
import { longClock } from '../sessions/long-clock';
import type { CookingTimer } from '../sessions/session-core/record';
import { stepTimers } from '../sessions/session-core/step-timers';

const { t } = TavoI18n;

/** The sentences of a step, in the language of the moment. */
export const sentences = (step: string): string[] =>
  t(step)
    .split(/(?<=[.!?])\s+/)
    .map((sentence) => sentence.trim())
    .filter(Boolean);

/** Not one of those that the recipe names itself. */
export const isCustom = ({ id }: CookingTimer, recipe: LibraryRecipe | undefined): boolean =>
  recipe !== undefined && !stepTimers(recipe.steps).some((timer) => timer.id === id);

/** A timer is called what the user called it, or after the sentence that names its time. */
export function timerName(timer: CookingTimer, recipe: LibraryRecipe | undefined): string {
  if (timer.name) return timer.name;
  if (isCustom(timer, recipe))
    return `${say('Eigen timer', 'Custom timer')} · ${longClock(timer.seconds)}`;
  const position = Number(timer.id.split('-').at(-1)) || 0;
  const named = sentences(recipe?.steps[timer.step] ?? '').flatMap((sentence) =>
    stepTimers([sentence]).map(() => sentence),
  );
  return named[position] ?? say('Recepttimer', 'Recipe timer');
}

export const timerTitle = (): string => say('Kookwekker klaar', 'Cooking timer ready');

const AMOUNT = /^([\d.,½¼¾⅓⅔]+)(?=[^\s\d.,½¼¾⅓⅔])/;

/** One line of the page of a recipe: its amount and its name, with a space between them. */
const lineOf = (item: Element): string =>
  [...item.children]
    .map((part) => (part.querySelector('.ingredient-name') ?? part).textContent!.trim())
    .filter(Boolean)
    .join(' ')
    .replace(/\s+/g, ' ')
    .replace(AMOUNT, '$1 ');

/** The ingredients as the page of a recipe shows them now. */
export const ingredientsOnPage = (): string[] =>
  [...document.querySelectorAll('#recipe-ingredient-list > *')].map(lineOf);
