/*
 * Reads and changes the recipe preferences and the household in the logbook. Every change runs
 * through keep, which commits quietly, so a caller has to redraw its own forms and learns from the
 * returned boolean whether to do so. Diets and exclusions come in as plain text and are held
 * against a list before anything is committed.
 */
import { day } from '../../ground/days';
import { recipeExclusions } from '../../logbook/small-records';
import type {
  Household,
  Logbook,
  RecipeDiet,
  RecipeExclusion,
  RecipePreferences,
} from '../../logbook/types';
import { app } from '../../modules/app';
import { RecipeBook } from '../library/book';

/** What somebody never wants to see. */
export function current(): RecipePreferences {
  // The stored preferences are cloned, so altering the result cannot change the logbook outside a
  // commit. The defaults are handed out without being stored.
  const { recipePreferences } = app.logbook();
  return recipePreferences
    ? structuredClone(recipePreferences)
    : { version: 1, introduced: false, diet: 'all', exclude: [] };
}

/** The screens that show it are drawn by whoever asks. */
const keep = (change: (next: Logbook) => void): boolean =>
  app.commit(change, { quiet: true, afterPaint: true });

/**
 * The numbers are not checked here; takeFamily does that before it calls this.
 */
export const keepHousehold = (household: Household): boolean =>
  keep((next) => {
    // Spread over the old household, so a field that the new one lacks keeps its value.
    next.mealHousehold = { ...next.mealHousehold, ...household };
  });

const keepPreferences = (change: (preferences: RecipePreferences) => void): boolean =>
  keep((next) => {
    // The first choice creates the record with introduced still false: choosing something does not
    // end the first questions, only introduce does.
    next.recipePreferences ??= { version: 1, introduced: false, diet: 'all', exclude: [] };
    change(next.recipePreferences);
  });

export const chooseDiet = (diet: string): boolean =>
  ['all', 'vegetarian', 'vegan'].includes(diet) &&
  keepPreferences((preferences) => {
    // The cast leans on the list above, which has let only these three values through.
    preferences.diet = diet as RecipeDiet;
  });

/** Leaves a kind of food or an allergen out, or no longer. */
export function toggleExclusion(value: string): boolean {
  const id = value as RecipeExclusion;
  if (!recipeExclusions.includes(id)) return false;
  // Decided before the commit from what holds now. With vis and kip left out, pressing vis makes
  // this false and leaves only kip.
  const isOut = !current().exclude.includes(id);
  return keepPreferences((preferences) => {
    // Taking the id out first keeps it from ever standing in the list twice.
    const others = preferences.exclude.filter((one) => one !== id);
    preferences.exclude = isOut ? [...others, id] : others;
  });
}

export const introduce = (): boolean =>
  keepPreferences((preferences) => {
    preferences.introduced = true;
  });

/** Favourites and planned meals that somebody does not want to see any more; they are kept. */
export function affected(): { favourites: number; meals: number } {
  const { recipeFavorites, agenda } = app.logbook();
  const isHidden = (id: string): boolean => {
    // A recipe that the book cannot find counts as visible, so the numbers may be too low until
    // the recipes are loaded.
    const recipe = RecipeBook.find(id);
    return recipe !== undefined && RecipeBook.isExcluded(recipe);
  };
  const today = day();
  // Meals of today still count, earlier ones do not.
  const planned = agenda?.meals.filter(({ date }) => date >= today) ?? [];
  return {
    favourites: recipeFavorites.filter(isHidden).length,
    meals: planned.filter(({ recipe }) => isHidden(recipe)).length,
  };
}
