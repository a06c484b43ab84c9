import type { DiaryEntry } from './diary-core';

/** Ties a portion to its recipe; when it was noted tells which cooked dish it answers. */
export function linkRecipe(entry: DiaryEntry, recipeId: string, cookId?: string): void {
  entry.recipeId = recipeId;
  entry.loggedAt = Date.now();
  if (cookId) entry.cookId = cookId;
}
