import { plain } from '../../ground/text';
import { TavoI18n } from '../../language';
import type { RecipePreferences } from '../../logbook/types';
import type { NutrientSet } from '../../nutrition/diary/diary-core';
import type { LibraryRecipe } from './book';
import { hiddenBy, matches, matchesSource, proteinSource } from './dietary-core';
import { PelaNutrition } from './nutrition-core';

export const kinds = ['all', 'meals', 'snacks', 'breakfast', 'lunch'] as const;
export type Kind = (typeof kinds)[number];

export const orders = ['name', 'time', 'active', 'kcal', 'protein'] as const;
export type Order = (typeof orders)[number];

export interface Filters {
  kind: Kind;
  query: string;
  /** Of a snack; empty for all of them. */
  category: string;
  source: string;
  /** Minutes, kcal and grams of protein; 0 sets no limit. */
  time: number;
  basis: 'total' | 'active';
  kcal: number;
  protein: number;
  avoided: readonly string[];
  favourites: boolean;
  order: Order;
}

export const noFilters: Omit<Filters, 'kind'> = {
  query: '',
  category: '',
  source: 'all',
  time: 0,
  basis: 'total',
  kcal: 0,
  protein: 0,
  avoided: [],
  favourites: false,
  order: 'name',
};

export type Nutrients = Readonly<Record<keyof NutrientSet, number | null>>;

const unknown = Object.fromEntries(PelaNutrition.keys.map((key) => [key, null])) as Nutrients;

/** The nutrients of a part of a recipe. */
export function nutrientsOf(recipe: LibraryRecipe, share: number): Nutrients {
  try {
    return PelaNutrition.totals(recipe, share);
  } catch (error) {
    // What a newer version put in place of a line may be a food that this one does not know.
    if (recipe.ingredientChanges?.length) return unknown;
    throw error;
  }
}

const servings = new WeakMap<LibraryRecipe, Nutrients>();

export function perServing(recipe: LibraryRecipe): Nutrients {
  let known = servings.get(recipe);
  if (!known) {
    known = nutrientsOf(recipe, 1 / recipe.yield);
    servings.set(recipe, known);
  }
  return known;
}

interface Times {
  active: number | null;
  wait: number | null;
  total: number | null;
}

const minutes = (value: unknown): number | null =>
  typeof value === 'number' && value >= 0 && value < Number.POSITIVE_INFINITY ? value : null;

export function recipeTime(recipe: { active?: unknown; wait?: unknown }): Times {
  const [active, wait] = [minutes(recipe.active), minutes(recipe.wait)];
  return { active, wait, total: active === null || wait === null ? null : active + wait };
}

export const isOfKind = ({ type, meal }: LibraryRecipe, kind: Kind): boolean =>
  kind === 'all' || type === kind || meal === kind;

const texts = new WeakMap<LibraryRecipe, { language: string; text: string }>();

function searchText(recipe: LibraryRecipe): string {
  const language = TavoI18n.language();
  const known = texts.get(recipe);
  if (known?.language === language) return known.text;
  const { name, nameEn = '', description, ingredients } = recipe;
  const written = [name, ...ingredients.map((line) => line.name)];
  const shown = language === 'nl' ? [] : written.map(TavoI18n.t);
  const text = plain([...written, nameEn, description, ...shown].join(' '));
  texts.set(recipe, { language, text });
  return text;
}

/** Whether a recipe holds every word that somebody looks for, in whichever language they read it. */
export function holds(query: string): (recipe: LibraryRecipe) => boolean {
  const words = plain(query).split(/\s+/).filter(Boolean);
  return (recipe) => words.every((word) => searchText(recipe).includes(word));
}

/** Reads the recipes for the search while nobody needs the page, so that the first key answers at once. */
export function readAhead(recipes: readonly LibraryRecipe[]): void {
  let next = 0;
  const read = (idle?: IdleDeadline): void => {
    const isFree = () => (idle ? idle.timeRemaining() > 2 : next % 40 !== 0);
    do searchText(recipes[next++]!);
    while (next < recipes.length && isFree());
    if (next < recipes.length) wait(read);
  };
  // Some browsers don't tell when they are idle.
  const wait = window.requestIdleCallback ?? ((go: () => void) => setTimeout(go, 50));
  if (recipes.length > 0) wait(read);
}

let ranks = { language: '', from: 0, places: new Map<string, number>() };

/** Where each recipe stands in the alphabet; comparing names at every key would take most of the time. */
function placesOf(recipes: readonly LibraryRecipe[]): ReadonlyMap<string, number> {
  const language = TavoI18n.language();
  if (ranks.language === language && ranks.from === recipes.length) return ranks.places;
  const { compare } = new Intl.Collator(TavoI18n.locale());
  const named = recipes.map(({ id, name }) => ({ id, name: TavoI18n.t(name) }));
  named.sort((one, other) => compare(one.name, other.name));
  const places = new Map(named.map(({ id }, place) => [id, place]));
  ranks = { language, from: recipes.length, places };
  return places;
}

/** What the recipes are ordered by; the lowest goes first and what is unknown last. */
const keys: Record<Order, (recipe: LibraryRecipe) => number | null> = {
  name: () => 0,
  time: (recipe) => recipeTime(recipe).total,
  active: (recipe) => recipeTime(recipe).active,
  kcal: (recipe) => perServing(recipe).kcal,
  protein(recipe) {
    const { protein } = perServing(recipe);
    return protein === null ? null : -protein;
  },
};

export interface Person {
  favourites: readonly string[];
  preferences: RecipePreferences | undefined;
}

const within = (value: number | null, most: number): boolean =>
  most === 0 || (value !== null && value <= most);

/** The recipes that fit, in order, and how many more there are that the person never wants to see. */
export function find(
  recipes: readonly LibraryRecipe[],
  filters: Filters,
  { favourites, preferences }: Person,
): { found: LibraryRecipe[]; hidden: number } {
  const { kind, category, source, time, basis, kcal, protein, avoided, order } = filters;
  const isSought = holds(filters.query);
  const chosen = filters.favourites && new Set(favourites);
  const fits = (recipe: LibraryRecipe): boolean =>
    isOfKind(recipe, kind) &&
    (!chosen || chosen.has(recipe.id)) &&
    (!category || recipe.category === category) &&
    within(recipeTime(recipe)[basis], time) &&
    (kcal === 0 || within(perServing(recipe).kcal, kcal)) &&
    (protein === 0 || (perServing(recipe).protein ?? -1) >= protein) &&
    matchesSource(recipe, source) &&
    matches(recipe, 'all', avoided) &&
    isSought(recipe);
  const fitting = recipes.filter(fits);
  const shown = fitting.filter((recipe) => !hiddenBy(recipe, preferences));
  const places = placesOf(recipes);
  const sorted = shown
    .map((recipe) => ({ recipe, key: keys[order](recipe), place: places.get(recipe.id)! }))
    .sort(
      (one, other) =>
        (one.key ?? Number.POSITIVE_INFINITY) - (other.key ?? Number.POSITIVE_INFINITY) ||
        one.place - other.place,
    );
  return { found: sorted.map(({ recipe }) => recipe), hidden: fitting.length - shown.length };
}

/** The sources of protein that somebody can choose from among the recipes of a kind. */
export function sourcesOf(
  recipes: readonly LibraryRecipe[],
  kind: Kind,
  preferences: RecipePreferences | undefined,
): ReadonlySet<string> {
  const found = new Set<string>(['all']);
  for (const recipe of recipes)
    if (isOfKind(recipe, kind) && !hiddenBy(recipe, preferences)) found.add(proteinSource(recipe));
  if (found.has('vegan')) found.add('vega');
  const { diet = 'all', exclude = [] } = preferences ?? {};
  for (const source of exclude) found.delete(source);
  if (diet !== 'all') for (const meat of ['kip', 'rund', 'varken', 'vis']) found.delete(meat);
  if (diet === 'vegan') found.delete('vega');
  return found;
}
