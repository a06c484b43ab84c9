/*
 * Checks the real recipe catalogue and the checker itself. The first test expects neither errors
 * nor gaps in the snacks and meals together. The others spoil a copy of one pasta recipe and look
 * for the matching complaint. Findings pass through a filter that drops warnings, so a warning
 * does not fail a test.
 */
import { expect, test } from 'vitest';
import { writtenMeals, writtenSnacks } from '../../src/recipes/catalogue/data';
import type { WrittenRecipe } from '../../src/recipes/catalogue/writing';
import { checkRecipes, incomplete } from './recipes';

const errors = (recipes: readonly WrittenRecipe[]) =>
  checkRecipes(recipes).filter(({ level }) => level === 'error');

test('every recipe is whole, safe and true to its ingredients', () => {
  const all = [...writtenSnacks, ...writtenMeals];
  expect(errors(all)).toEqual([]);
  expect([...incomplete(all)]).toEqual([]);
});

const pasta = writtenMeals.find(({ id }) => id === 'meal-pasta-kip')!;
const [first, ...others] = pasta.steps;

// A row overrides a few fields of the pasta. Its message has to stand somewhere in the joined
// error texts, so other errors may appear beside it.
test.each<[string, Partial<WrittenRecipe>, RegExp]>([
  ['an allergen without a note', { allergens: [] }, /no note says gluten/],
  ['a note without an allergen', { allergens: ['Gluten (tarwe)', 'Pinda'] }, /says peanuts/],
  ['chicken that may be raw', { steps: [first!, first!, first!, first!] }, /is done/],
  ['a step longer than the dish', { active: 1, wait: 0 }, /longer than the 1 minutes/],
  [
    'work after serving',
    { steps: [first!, ['Serveer meteen.', 'Serve straight away.'], ...others.slice(1)] },
    /after serving/,
  ],
  ['a missing step', { steps: others }, /3, must be 4/],
  [
    'other numbers in English',
    { tip: ['Laat 5 minuten rusten.', 'Rest for 10 minutes.'] },
    /other numbers/,
  ],
  ['empty praise', { tip: ['Heerlijk met sla.', 'Good with salad.'] }, /"Heerlijk"/],
])('finds %s', (_name, spoiled, message) => {
  const found = errors([{ ...pasta, ...spoiled }]);
  expect(found.map(({ text }) => text).join('\n')).toMatch(message);
});

test('finds the same dish under two ids', () => {
  // The copy keeps its name, which makes the likeness an error. Under another name it would be a
  // warning, which `errors` drops.
  expect(errors([pasta, { ...pasta, id: 'meal-pasta-zalm' }]).map(({ text }) => text)).toContain(
    'much like meal-pasta-kip',
  );
});
