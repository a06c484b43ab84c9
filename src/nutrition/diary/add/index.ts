import { html } from '../../../kit/markup';
import { say } from '../../../language';
import { app } from '../../../modules/app';
import { help } from '../../balance/explain';
import { loadFoods } from '../../foods';
import { type MealName, PelaDiaryCore } from '../diary-core';
import { diaryRecipes } from '../recipes';
import { selectDay, shownDay } from '../session';
import { amount, editEntry, recipePortion } from './amount';
import { choose, currentView } from './choose';
import { composer } from './dish';
import { setDraft } from './draft';
import { newProduct, ownProduct } from './own-product';
import { quick } from './quick';
import { close, failure, head, isShown, show, steps } from './steps';
import { water } from './water-popup';

Object.assign(steps, { choose, amount, composer, ownProduct });

/** Food is of today when it is added from Home, whatever day Home shows. */
function startFrom(): void {
  if (app.view() === 'home') selectDay();
  setDraft(undefined);
}

export function addFood(meal: MealName = 'Tussendoor', text = ''): void {
  startFrom();
  choose(meal, { text });
}

export const addToMeal = (meal: string): void => addFood(meal as MealName);

/** How to read the diary, for the day that Home shows. */
export function showHelp(): void {
  const { tracker } = app.logbook();
  const totals = PelaDiaryCore.totals(tracker, shownDay());
  show({
    draw: () => html`
      ${head(say('Zo lees je jouw dagboek', 'How to read your diary'))}
      <div class="dialog-body">${help(totals, tracker.goals)}</div>${failure()}`,
    presses: { 'data-view': close },
  });
}

export {
  close,
  currentView,
  editEntry,
  isShown,
  newProduct,
  ownProduct,
  quick,
  recipePortion,
  show,
  water,
};

/** The steps need the products; the recipes may follow. */
export async function ready(): Promise<void> {
  diaryRecipes.load().catch(() => {});
  await loadFoods();
}
