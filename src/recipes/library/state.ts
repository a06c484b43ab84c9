import type { Household } from '../../logbook/types';
import { app } from '../../modules/app';
import { type LibraryRecipe, RecipeBook } from './book';
import { type Filters, type Kind, kinds, noFilters, type Person, sourcesOf } from './finder';

const PAGE = 24;

/** How somebody left the library: for as long as the page lives and they are signed in. */
const fresh = () => ({
  /** The recipe that is open. */
  open: undefined as string | undefined,
  filters: { ...noFilters, kind: 'all' } as Filters,
  /** How many cards are shown. */
  shown: PAGE,
  filtersOpen: false,
  /** Pieces to make of a snack, by recipe. */
  quantities: new Map<string, number>(),
  /** Recipes for which somebody does not want their household to become the usual one. */
  quiet: new Set<string>(),
});

export let view = fresh();

export const forgetView = (): void => {
  view = fresh();
};

export const more = (): void => {
  view.shown += PAGE;
};

/** Sets filters; the list begins at its top again. */
export function filter(next: Partial<Filters>): void {
  Object.assign(view.filters, next);
  view.shown = PAGE;
}

export const person = (): Person => {
  const { recipeFavorites, recipePreferences } = app.logbook();
  return { favourites: recipeFavorites, preferences: recipePreferences };
};

export const isKind = (name: string | undefined): name is Kind => kinds.includes(name as Kind);

/** Shows recipes of another kind. Snacks are measured otherwise, so their limits don't go along. */
export function chooseKind(kind: Kind): void {
  const { kind: old } = view.filters;
  if (kind === old) return;
  filter({ kind, category: '' });
  if (kind === 'snacks' || old === 'snacks') filter({ kcal: 0, protein: 0 });
  settleFilters();
}

/** Takes back filters that can't be chosen any more, because what they tell is never shown at all. */
export function settleFilters(): void {
  const { kind, source, avoided } = view.filters;
  const { preferences } = person();
  const never: readonly string[] = preferences?.exclude ?? [];
  if (avoided.some((id) => never.includes(id)))
    filter({ avoided: avoided.filter((id) => !never.includes(id)) });
  if (source !== 'all' && !sourcesOf(RecipeBook.recipes(), kind, preferences).has(source))
    filter({ source: 'all' });
}

export const openRecipe = (): LibraryRecipe | undefined =>
  view.open === undefined ? undefined : RecipeBook.find(view.open);

export const householdOf = (recipe: LibraryRecipe): Household =>
  RecipeBook.households.get(recipe.id) ?? app.logbook().mealHousehold;

/** The portions or pieces that a recipe is shown for. */
export const quantityOf = (recipe: LibraryRecipe): number =>
  view.quantities.get(recipe.id) ?? recipe.yield;
