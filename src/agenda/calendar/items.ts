/*
 * Turns one occurrence, a meal or a training, into the parts that the agenda shows of it: colour,
 * icon, title, line below and warning. Everything is worked out anew from the item, the recipe
 * book and the language, and nothing is kept, so the same item may look different once the recipes
 * have been loaded.
 */
import { day } from '../../ground/days';
import { type IconName, TavoIcons, type Tone } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import { pictureOf } from '../../recipes/catalogue/pictures';
import type { Recipe } from '../../recipes/catalogue/recipe';
import { RecipeBook } from '../../recipes/library/book';
import { excludedText } from '../../recipes/library/words';
import { type AgendaOccurrence, type MealMoment, PelaAgendaCore } from './agenda-core';
import { sportName } from './agenda-core/occurrences';

const { t } = TavoI18n;

/** The sport of a training: "strength" for a plan letter. */
function sportOf(task: string): string {
  if (/^[A-F]$/.test(task)) return 'strength';
  // The middle part names the sport: sport_yoga_5 gives yoga. Whatever is left, such as run and
  // extra, counts as running.
  return task.startsWith('sport_') ? task.split('_')[1]! : 'running';
}

/**
 * Three colours in all: food for meals, strength for strength training, and cardio for every other
 * sport.
 */
export const toneOf = (item: AgendaOccurrence): Tone =>
  item.kind === 'meal' ? 'food' : sportOf(item.task) === 'strength' ? 'strength' : 'cardio';

export const iconOf = (item: AgendaOccurrence): IconName =>
  item.kind === 'meal'
    ? PelaAgendaCore.mealSlots[PelaAgendaCore.mealSlot(item)].icon
    : TavoIcons.sport(sportOf(item.task));

export const titleOf = (item: AgendaOccurrence): string =>
  t(
    item.kind === 'meal' ? PelaAgendaCore.mealSlots[PelaAgendaCore.mealSlot(item)].name : item.name,
  );

/**
 * Undefined both when the recipe is gone and when the recipes have not been loaded; callers that
 * need the difference look at the length of the list.
 */
export const recipeOf = ({ recipe }: Pick<MealMoment, 'recipe'>) => RecipeBook.find(recipe);

/** Stands with a dish that was planned before somebody told that they avoid it. */
export function warningOf(item: AgendaOccurrence): Markup | false | undefined {
  // Only from today on, since a meal of the past can no longer be changed for another. The result
  // is false or undefined when there is nothing to warn about.
  const recipe = item.kind === 'meal' && item.date >= day() && recipeOf(item);
  return (
    recipe &&
    RecipeBook.isExcluded(recipe) &&
    html`<small class="is-warning">${excludedText()}</small>`
  );
}

/** The dish itself; the sign of its meal until the recipe is there. */
export function dishPicture(
  recipe: Pick<Recipe, 'id' | 'name'> | undefined,
  icon: IconName,
): Markup {
  // Without a recipe, or with one that has no picture, this is empty and the icon takes its place.
  const photo = recipe && pictureOf(recipe);
  return photo
    ? html`<img class="agenda-dish" src="/${photo.thumb}" alt="" width="56" height="56" loading="lazy" decoding="async">`
    : TavoIcons.tile(icon, 'food');
}

/** "2 volw. · 1 kind." */
const eaters = ({ adults, children }: Pick<MealMoment, 'adults' | 'children'>): string =>
  [
    `${adults} ${say('volw.', adults === 1 ? 'adult' : 'adults')}`,
    ...(children > 0 ? [`${children} ${say('kind.', children === 1 ? 'child' : 'children')}`] : []),
  ].join(' · ');

/** What stands under the title of an item. */
export function subtitleOf(item: AgendaOccurrence): string {
  if (item.kind === 'meal') {
    const gone = say('Maaltijd niet meer beschikbaar', 'Meal no longer available');
    // Until the recipes are there nobody knows whether it is gone.
    const name = recipeOf(item)?.name ?? (RecipeBook.recipes().length > 0 ? gone : '…');
    return `${t(name)} · ${eaters(item)}`;
  }
  const sport = sportOf(item.task);
  const label =
    sport === 'strength' ? say('Krachttraining', 'Strength training') : t(sportName(sport));
  // Parts that do not apply are false and fall out before joining. A sport equal to the title is
  // not repeated, and skipped goes before moved. A strength training of 30 minutes from the
  // history can read "Demo · Krachttraining · 30 min".
  return [
    item.historical && 'Demo',
    label !== titleOf(item) && label,
    item.open ? say('Vrije duur', 'No fixed duration') : `${item.minutes} min`,
    item.skipped
      ? say('Overgeslagen', 'Skipped')
      : item.moved && say('deze week verplaatst', 'moved this week'),
  ]
    .filter(Boolean)
    .join(' · ');
}
