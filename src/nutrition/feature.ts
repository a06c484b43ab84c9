import { addDays, type DayString, day, validDate } from '../ground/days';
import { whenIdle } from '../kit/dom';
import { later } from '../kit/later';
import { app, askWith, within } from '../modules/app';
import type { Action, Feature } from '../modules/feature';
import { TavoModules } from '../modules/registry';
import { diaryCard } from './diary/home-card';
import { diaryRecipes } from './diary/recipes';
import { addWater, removeRecord, undoLast } from './diary/record';
import { endUndo, selectDay, selectedDay, session, showDay, shownDay } from './diary/session';
import { followProfile } from './energy/follow';
import { adoptGoal, declineGoal, goalPending, mayAsk, noteAsked } from './energy/goal';
import { numberIn } from './fields';

/** The questions about the daily target, and the form that sets it. */
const goals = later(() => import('./energy/questions'));

/** Everything that adds to the diary; it comes with the products. */
const adding = later(async () => {
  const part = await import('./diary/add');
  await part.ready();
  return part;
});

let preparing = false;

/** After a failure (no connection yet) a later redraw tries again. */
function prepare(): void {
  if (preparing) return;
  preparing = true;
  const load = (): void => {
    adding.load().catch(() => {
      preparing = false;
    });
  };
  whenIdle(load, 5000);
}

const isPast = (date: unknown): date is DayString => validDate(date) && date <= day();

/** Another day on the page; a day that can't be shown changes nothing. */
function goTo(date: string): void {
  if (isPast(date)) selectDay(date);
  app.redraw();
}

function openDiary(date: DayString): void {
  adding.part?.close();
  selectDay(date);
  app.navigate('diary');
}

function addWaterOfForm(form: HTMLFormElement): void {
  const ml = numberIn(form, 'ml')!;
  form.reset();
  addWater(ml, selectedDay());
}

const fold: Action = (meal, element) => {
  session().folds.set(meal, element.getAttribute('aria-expanded') !== 'true');
  app.redraw();
};

/** Water stands on the page of the day; older links still ask for it by its own name. */
const page = later(async () => (await import('./diary/page')).diaryScreen);

/** A portion needs its recipe, which may be on its way. */
const portions = later(async () => {
  const [{ recipePortion }] = await Promise.all([adding.load(), diaryRecipes.load()]);
  return recipePortion;
});

const addPortion = (recipeId: string, cookId?: string): unknown =>
  within(portions, (recipePortion) => recipePortion(recipeId, cookId))('', document.body);

/** What somebody eats and drinks, and the energy they aim for. */
export const feature = {
  screens: { diary: page, water: page },
  home: { diary: diaryCard },
  settings: later(async () => (await import('./settings')).nutritionSettings),
  presses: {
    'data-diary-add': within(adding, ({ addFood }) => addFood()),
    'data-diary-meal': within(adding, ({ addToMeal }, meal) => addToMeal(meal)),
    'data-nutrition-search': within(adding, ({ addFood }, text) => addFood('Tussendoor', text)),
    'data-diary-custom': within(adding, ({ newProduct }) => newProduct()),
    'data-diary-quick': within(adding, ({ quick }) => quick()),
    'data-diary-edit': within(adding, ({ editEntry }, id) => editEntry(id)),
    'data-diary-scan': within(adding, ({ scan }) => scan()),
    'data-log-recipe': (id) => addPortion(id),
    'data-dashboard-water': within(adding, ({ water }) => water()),
    'data-nutrition-help': within(adding, ({ showHelp }) => showHelp()),

    'data-diary-remove': (id) => removeRecord('entries', id),
    'data-water-remove': (id) => removeRecord('water', id),
    'data-water-quick': (ml) => addWater(Number(ml), selectedDay()),
    'data-diary-undo': undoLast,
    'data-diary-fold': fold,
    'data-diary-to-water': () => app.reveal('diary-water'),

    'data-calorie-estimate': within(goals, ({ openSetup }) => openSetup()),
    'data-calorie-adopt': adoptGoal,

    'data-diary-date': goTo,
    'data-diary-shift': (days) => goTo(addDays(selectedDay(), Number(days))),
    'data-diary-history': () => openDiary(app.view() === 'home' ? shownDay() : selectedDay()),
    'data-diary-week-day': (date) => isPast(date) && openDiary(date),
    'data-dashboard-day-shift'(days) {
      showDay(addDays(shownDay(), Number(days)));
      app.redraw();
    },
    'data-dashboard-day-today'() {
      showDay();
      app.redraw();
    },
  },
  changes: {
    'data-diary-date-field': (_, field) => goTo((field as HTMLInputElement).value),
    'data-diary-jump': (_, field) => goTo((field as HTMLSelectElement).value),
  },
  forms: {
    'diary-water-form': addWaterOfForm,
    'diary-settings-goals-form': (form) => goals.use(({ saveGoals }) => saveGoals(form)),
  },
  prompts: {
    nutrition: () =>
      mayAsk() &&
      askWith(goals, ({ askForGoal }) => {
        noteAsked();
        askForGoal();
      }),
  },
  attention: { goal: goalPending },
  attentionActions: {
    goal: (action) =>
      action === 'open' ? goals.use(({ askForGoal }) => askForGoal()) : declineGoal(),
  },
  derive: followProfile,
  forget: endUndo,
  replaced: endUndo,
  // A press on "add" opens at once: what it needs came while nobody asked for anything.
  afterRedraw(view) {
    adding.part?.followDay();
    if (adding.part || !app.user() || !TavoModules.active('diary')) return;
    if (view === 'home' || view === 'diary') prepare();
  },
} as const satisfies Feature;

/** Logs a portion of a recipe, from its page or after cooking it; answers whether the diary is on. */
export function recipeOpen(recipeId: string, cookId?: string): boolean {
  if (!TavoModules.active('diary')) return false;
  Promise.resolve(addPortion(recipeId, cookId)).catch((error: Error) => app.notify(error.message));
  return true;
}
