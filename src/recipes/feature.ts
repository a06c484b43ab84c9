/*
 * Ties the recipes to the rest of the app: it hands over screens, presses, forms and hooks, while
 * much of the code behind them sits in dynamic imports. A press goes by its data attribute through
 * `within` to a handler in the part concerned. Hooks that may run before a part has loaded read
 * `.part` with `?.` and then do nothing. The diary gets its recipes through a small cache, which
 * stays empty until the finder is loaded.
 */
import { later } from '../kit/later';
import { app, askWith, within } from '../modules/app';
import type { Feature } from '../modules/feature';
import { type DiaryRecipe, provideRecipes } from '../nutrition/diary/recipes';
import { pictureOf } from './catalogue/pictures';
import { recipesCard, switchCard } from './home-card';
import { type LibraryRecipe, RecipeBook } from './library/book';
import { isDue, isPutOff } from './preferences/place';

const preferences = later(() => import('./preferences'));
const replacing = later(() => import('./library/replace'));
const hiding = later(() => import('./hide-card'));
const finder = later(() => import('./library/finder'));
/** The screens of the library; they come with the recipes. */
const library = later(async () => {
  // The screen is handed over only once the book and the finder are there too; if one of the three
  // fails, the whole load fails.
  const [part] = await Promise.all([import('./library/screen'), RecipeBook.load(), finder.load()]);
  return part;
});

const buttons = [
  ...(['back', 'kind', 'favourites', 'favourite', 'filters', 'chip', 'unfilter', 'clear'] as const),
  ...(['reset', 'more', 'step', 'yield', 'usual'] as const),
].map((name) => `data-recipe-${name}`);

/**
 * The handler is looked up when the press comes: 'data-recipe-back' runs
 * `presses['data-recipe-back']` of the screen, and a name without a handler there does nothing.
 */
const presses = Object.fromEntries(
  ['data-snack', ...buttons].map((name) => [
    name,
    within(library, (part, value, button) => part.presses[name]?.(value, button)),
  ]),
);

const preferencePresses = Object.fromEntries(
  [
    ...['data-recipe-preferences', 'data-recipe-onboarding'],
    ...['later', 'back', 'next', 'close', 'done', 'chip', 'step'].map(
      (name) => `data-pref-${name}`,
    ),
  ].map((name) => [
    name,
    within(preferences, (part, value, button) => part.presses[name]?.(value, button)),
  ]),
);

const replacementPresses = Object.fromEntries(
  [
    'data-replace-ingredient',
    ...['food', 'online', 'scan', 'restore'].map((name) => `data-replacement-${name}`),
  ].map((name) => [
    name,
    within(replacing, (part, value, button) => part.presses[name]?.(value, button)),
  ]),
);

/**
 * The check comes first: when nothing is due, this is false without turning to the preferences
 * part.
 */
const askPreferences = (): boolean =>
  isDue() && askWith(preferences, ({ openQuestions }) => openQuestions());

const forDiary = (recipe: LibraryRecipe): DiaryRecipe => ({
  id: recipe.id,
  name: recipe.name,
  nameEn: recipe.nameEn,
  type: recipe.type,
  picture: pictureOf(recipe)?.thumb,
  // Worked out on request, not for the whole list at once. The `!` holds because `diaryRecipes`
  // makes these entries only when the finder is loaded.
  perServing: () => finder.part!.perServing(recipe),
});

/**
 * The last list with the array it was made from. The two arrays are compared by identity, so a
 * change inside the same array would not be noticed.
 */
let offered: { from: readonly LibraryRecipe[]; list: readonly DiaryRecipe[] } = {
  from: [],
  list: [],
};

/** What the diary offers; nothing until the nutrients can be worked out. */
function diaryRecipes(): readonly DiaryRecipe[] {
  // Without the finder this is a new empty array at each call, so the empty list is replaced as
  // soon as recipes can be given.
  const from = finder.part ? RecipeBook.recipes() : [];
  if (offered.from !== from) offered = { from, list: from.map(forDiary) };
  return offered.list;
}

/** The cookbook: what there is to eat, for whom it is cooked and what is never shown. */
export const feature = {
  screens: { snacks: later(async () => (await library.load()).recipesScreen) },
  home: { recipes: recipesCard },
  settings: later(async () => (await import('./settings')).recipeSettings),
  prompts: { recipes: askPreferences },
  halfway: isPutOff,
  coachPages: {
    family: later(async () => (await preferences.load()).coachPages.family),
    food: later(async () => (await preferences.load()).coachPages.food),
  },
  presses: {
    ...presses,
    ...preferencePresses,
    ...replacementPresses,
    'data-home-recipes-hide': within(hiding, ({ askToHide }) => askToHide()),
    'data-home-recipes-answer': within(hiding, ({ hide }, answer) => hide(answer)),
  },
  changes: {
    'data-recipe-order': within(library, ({ changes }, value, field) =>
      changes['data-recipe-order']!(value, field),
    ),
    'data-home-recipes': switchCard,
    '#replacement-unit': () => replacing.part?.settleUnit(),
  },
  forms: {
    'recipe-replacement-form': (form) => replacing.use(({ save }) => save(form)),
  },
  events: {
    input({ target }) {
      if (target instanceof Element && target.matches('[data-pref-family]'))
        preferences.part?.typed(target);
    },
  },
  travel(place) {
    if (app.view() === 'snacks') library.part?.follow(place);
  },
  parameters: ['snack', 'recipeKind'],
  afterRedraw(view) {
    // The page was opened with the address of a recipe.
    if (view !== 'snacks' || !library.part) return;
    // Reached only with the library loaded: an earlier redraw returns above without touching the
    // parameters, which leaves them for a later one.
    const [snack, recipeKind] = [app.takeParameter('snack'), app.takeParameter('recipeKind')];
    if (!snack && !recipeKind) return;
    // A parameter that is absent or empty leaves its key out of the place altogether.
    const place = { ...(snack && { snack }), ...(recipeKind && { recipeKind }) };
    app.navigate('snacks', { place, replace: true });
  },
  // A part that was never loaded has nothing to forget and is not fetched for it; the households
  // are cleared in either case.
  forget() {
    RecipeBook.households.clear();
    library.part?.forgetView();
    preferences.part?.forgetTouched();
  },
  start: {
    // The diary waits for the finder as well as the book, because `perServing` reads the finder
    // directly.
    PelaSnacks: () =>
      provideRecipes({
        load: () => Promise.all([RecipeBook.load(), finder.load()]),
        all: diaryRecipes,
      }),
  },
} as const satisfies Feature;
