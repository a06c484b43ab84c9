import { day } from '../../../ground/days';
import { later } from '../../../kit/later';
import { html } from '../../../kit/markup';
import { say } from '../../../language';
import { accountId, app } from '../../../modules/app';
import { help } from '../../balance/explain';
import { loadFoods } from '../../foods';
import type { OwnProduct } from '../../foods/product';
import { type DiaryEntry, type MealName, PelaDiaryCore } from '../diary-core';
import { diaryRecipes } from '../recipes';
import { addEntry } from '../record';
import { formDay, selectDay, selectedDay, session, shownDay } from '../session';
import { tellAdded } from '../undo-bar';
import { amount, editEntry, recipePortion } from './amount';
import { choose, currentView, isChoosing } from './choose';
import { composer } from './dish';
import { setDraft } from './draft';
import { storedOf } from './outside';
import { newProduct, ownProduct } from './own-product';
import { quick } from './quick';
import { close, failure, head, show, steps } from './steps';
import { followDay, water } from './water-popup';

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
      <div class="dialog-body">${help(totals, tracker.goals, shownDay() === day())}</div>${failure()}`,
    presses: { 'data-view': close },
  });
}

export { close, editEntry, followDay, newProduct, quick, recipePortion, water };

const scanner = later(() => import('../../scan/scanner'));

/** Keeps what a package told, and what was eaten of it, in one change. */
function addScanned(product: OwnProduct, entry: DiaryEntry): void {
  const { name } = entry;
  addEntry(entry, 'scan', [`${name} toegevoegd.`, `${name} added.`], ({ foods }) => {
    const known = storedOf(foods, product);
    if (known) foods[foods.indexOf(known)] = { ...product, id: known.id };
    else foods.push(product);
  });
  tellAdded(say('Toegevoegd aan je dagboek.', 'Added to your diary.'));
}

/** The scanner takes the place of the steps; who leaves it without a product finds them as they were. */
export function scan(): void {
  const view = isChoosing() ? currentView() : undefined;
  const date = view ? formDay() : selectedDay();
  const meal = view ? session().meal : 'Tussendoor';
  const account = accountId();
  close();
  void scanner.use(({ openScanner }) => {
    if (account !== accountId()) return;
    openScanner({
      date,
      meal,
      add: addScanned,
      piece: (product, on, eaten) =>
        amount(
          { ...product, online: true },
          { source: 'scan', date: on, meal: eaten, byPiece: true },
        ),
      dismissed() {
        if (!view) return;
        selectDay(date);
        choose(meal, view, '[data-diary-scan]');
      },
    });
  });
}

/** The steps need the products; the recipes may follow. */
export async function ready(): Promise<void> {
  diaryRecipes.load().catch(() => {});
  await loadFoods();
}
