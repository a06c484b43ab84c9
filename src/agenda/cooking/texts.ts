import { say, TavoI18n } from '../../language';
import type { LibraryRecipe } from '../../recipes/library/book';
import { eatersText, oneOf } from '../../recipes/library/words';
import { longClock } from '../sessions/long-clock';
import type { CookingSession, CookingTimer } from '../sessions/session-core/record';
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

export const timerTitle = (): string => say('Kookwekker klaar', 'Cooking timer done');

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

/** A number of the other language: "1.5" and "1,5" change places. */
const otherMarks = (text: string): string =>
  text.replace(/(?<=\d)[.,](?=\d)/g, (mark) => (mark === '.' ? ',' : '.'));

/** A line as it was noted in Dutch: a phrase inside it is found, but "el" is too short for one. */
function inEnglish(line: string): string {
  const [, amount, unit, rest] = line.match(/^([\d.,½¼¾⅓⅔]+) (\S+)(?: (.+))?$/) ?? [];
  return amount ? [otherMarks(amount), t(unit), t(rest)].filter(Boolean).join(' ') : t(line);
}

function madeInEnglish(quantity: string): string {
  const one = Object.values(oneOf).find(([dutch]) => quantity === `Voor 1 ${dutch}`);
  if (one) return `For 1 ${one[1]}`;
  const [, adults, children] = quantity.match(/^(\d+) volwassenen? \+ (\d+) kind(?:eren)?$/) ?? [];
  if (!adults) return t(quantity.replace(/^Voor /, 'For '));
  return eatersText(Number(adults), Number(children))[1];
}

type Words = Pick<CookingSession, 'ingredients' | 'quantity' | 'substitutions'>;

/** What a dish was begun with, in the language of the moment. */
export function wordsOf(session: CookingSession): Words {
  const { dutch, ingredients, quantity, substitutions } = session;
  if (TavoI18n.language() === 'nl') return dutch ?? session;
  if (dutch) return session;
  return {
    ingredients: ingredients.map(inEnglish),
    quantity: madeInEnglish(quantity),
    ...(substitutions && { substitutions: substitutions.map((line) => t(line)) }),
  };
}

/** The same in Dutch, when the page speaks English: who changes the language has no other source. */
export function dutchOnPage({ ingredientChanges = [] }: LibraryRecipe): CookingSession['dutch'] {
  if (TavoI18n.language() === 'nl') return undefined;
  const lines = document.querySelectorAll<HTMLElement>('#recipe-ingredient-list > *');
  return {
    ingredients: [...lines].map(({ dataset }) => otherMarks(dataset.dutch ?? '')),
    quantity: document.getElementById('recipe-yield-label')?.dataset.dutch ?? '',
    substitutions: ingredientChanges.map(({ from, to }) => `${from} → ${to}`),
  };
}
