import { collectionMeals } from './collection/meals';
import { collectionSnacks } from './collection/snacks';
import { curatedDinners } from './curated';
import { breakfasts } from './daily/breakfasts';
import { lunches } from './daily/lunches';
import { plantDinners } from './plant';
import { beefDinners } from './rich/beef';
import { chickenDinners } from './rich/chicken';
import { fishDinners } from './rich/fish';
import { porkDinners } from './rich/pork';
import { veganDinners } from './rich/vegan';
import { vegetarianDinners } from './rich/vegetarian';
import { curatedSnacks } from './snacks';
import { wordPairs } from './words';
import { phrasesOf, type Text, type WrittenRecipe } from './writing';

// People know the recipes by their place as well: new ones go to the end of their file.

export const writtenSnacks: readonly WrittenRecipe[] = [...curatedSnacks, ...collectionSnacks];

export const writtenMeals: readonly WrittenRecipe[] = [
  ...curatedDinners,
  ...collectionMeals,
  ...plantDinners,
  ...beefDinners,
  ...porkDinners,
  ...chickenDinners,
  ...fishDinners,
  ...vegetarianDinners,
  ...veganDinners,
  ...breakfasts,
  ...lunches,
];

/** Every Dutch text of the recipes with its English twin, each once. */
export const recipePhrases = (): Map<string, string> =>
  new Map<string, string>([
    ...wordPairs,
    ...[...writtenSnacks, ...writtenMeals].flatMap<Text>(phrasesOf),
  ]);
